/*
 * Supplies pictures for caves as bare canvases, without plan or foot, so whoever places them has
 * to decide what blocks the way. The fixed ones are stamps, drawn once from rows of letters and
 * then shared; draw them onto another canvas rather than changing them. The methods paint a new
 * canvas at each call, from a size, a seed or a variant. They paint from back to front, as a later
 * pixel replaces an earlier one.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What stands in caves. Stone is always drawn in the stone ramp; the lantern tables colour it.</summary>
internal static class CaveThings
{
    /// <summary>A dripstone cone with rings; the left is lit.</summary>
    public static Canvas Stalagmite(int w, int h, int seed)
    {
        // The cone fills rows 1 to h and starts near column 2, so there is a free border for the
        // outline.
        var c = new Canvas(w + 6, h + 3);
        double cx = w / 2.0 + 2;
        for (int y = 0; y < h; y++)
        {
            // Half the width of this row. It grows almost evenly from tip to foot, the sine makes
            // the sides uneven by up to half a pixel, and 0.8 is the least, so that the tip
            // doesn't vanish.
            double t = (y + 1.0) / h, half = Math.Max(.8, w / 2.0 * Math.Pow(t, .95) + Math.Sin(y * .9 + seed) * .5);
            // Draws in the last two rows by 1 and 2 pixels, which rounds the foot.
            if (y > h - 3) half -= y - h + 3;
            for (int x = (int)Math.Round(cx - half); x < Math.Round(cx + half); x++)
            {
                // Position across the row, from about -1 at the left edge to 1 at the right,
                // whatever the width; the tones and rings below are measured in it.
                double k = (x + .5 - cx) / half;
                int s = k < -.4 ? 5 : k < .15 ? 4 : k < .6 ? 3 : 2;
                // Repeats every six rows. The term with k lifts a ring by 2.5 rows in the middle,
                // so that it looks wrapped round the cone. Seeds should be zero or more: a
                // negative remainder would count as a dark ring.
                double ring = (y + seed * 2 - (1 - k * k) * -2.5) % 6;
                // A dark line with a light one below it. With seed = 1 and k = 0, row 2 gives 0.5
                // and tone 4 drops to 3; row 3 gives 1.5 and it rises to 5. Left of -0.75 the dark
                // line is left out and the edge is lightened instead.
                if (ring < 1 && k > -.75) s = Math.Max(1, s - 1);
                else if (ring < 2 && k < .3) s = Math.Min(6, s + 1);
                c[x, y + 1] = "stone" + s;
            }
        }
        return c.Outline(1, 0);
    }

    /// <summary>
    /// 18 by 14 pixels, a big one and a small one in a single stamp, so they can't be placed apart.
    /// </summary>
    public static readonly Canvas Mushrooms = Stamp.Draw("k=water1 a=sky6 b=sky5 c=sky4 d=sky3 w=stone6 s=stone5 t=night4", """
        ......kkkkk.......
        ....kkaaabbkk.....
        ...kaawabbbcck....
        ..kaaaabbwbccdk...
        ..kabbbbbbcccdk...
        ...kkkdddddkkk....
        .....kwstkk.kkkk..
        .....kwstk.kaabbk.
        .kkk.kwstkkaabbcck
        kabbkkwsstkkkddkkk
        kkdkkkwsstk.kwtk..
        .kwk.kwsstk.kwtk..
        .kwk..kkkk...kk...
        ..k...............
        """);

    public static readonly Canvas SmallMushrooms = Stamp.Draw("k=water1 a=sky6 b=sky5 c=sky4 d=sky3 w=stone6 t=night4", """
        ..kkkk....
        .kaabbk...
        kaabbcck..
        .kkddkkkk.
        ..kwtkaabk
        ..kwtkkdkk
        ..kwtkkwk.
        ...kk..k..
        """);

    /// <summary>
    /// Uses the same violet key as TallCrystals; change both if the two groups are to match.
    /// </summary>
    public static readonly Canvas Crystals = Stamp.Draw("k=violet0 a=violet6 b=violet5 c=violet4 d=violet3 e=violet2", """
        .......k......
        ......kak.....
        ..k...kabk....
        .kak.kaabdk...
        .kabkkabbdk.k.
        .kabdkabcdkkak
        kaabdkabcdkabk
        kabcdkabcdkabd
        kabcdkabcekbcd
        .kbcekbcdekcdk
        ..kkkkkkkkkkk.
        """);

    /// <summary>A mine cart full of ore, on wheels that fit the rails.</summary>
    public static readonly Canvas Cart = Stamp.Draw("k=bone0 a=earth4 b=earth3 c=earth2 d=earth1 i=stone5 j=stone4 l=stone3 m=stone2 n=stone1 g=gold5 h=gold4 o=gold3 s=stone4 t=stone3 u=stone2 x=gold6", """
        ..........kkkk..kkk..........
        ......kkkkghokkksstkkk.......
        ....kkstukhookxgksttughkkk...
        ...kssttukkokkghoktuughhook..
        ..kkstuukghkkshookkukkhook.k.
        .kiiiiiiiiiiiiiiijjjjjjjjjlk.
        .kjllllllllllllllllmmmmmmmmk.
        ..kabbbbkabbbbkabbbbkabbbck..
        ..kabbbckabbbckabbbckabbcck..
        ..kkkkkkkkkkkkkkkkkkkkkkkkk..
        ..kibbbckibbbckibbbckibbclk..
        ..kjbbcckjbbcckjbbcckjbbclk..
        ...kkkkkkkkkkkkkkkkkkkkkkk...
        ...kabbbkabbbckabbbckabbck...
        ...kbbcckabccdkabccdkabcdk...
        ...kiiiiiiiiijjjjjjjjjjllk...
        ...kmmmmmmmmmmmmmmmmmmmmmk...
        ....kkkiijkkkkkkkkkkiijkkk...
        .....kijjlmk......kijjlmk....
        .....kjlklmk......kjlklmk....
        .....kllmmnk......kllmmnk....
        ......kkkkk........kkkkk.....
        """);

    /// <summary>Rails running left to right on worn sleepers.</summary>
    public static Canvas Rails(int v)
    {
        // One tile. The sleepers start at 1 and 9, eight apart, so the spacing carries on into the
        // next tile.
        var c = new Canvas(16, 16);
        foreach (int x in new[] { 1, 9 })
        {
            // Both x are odd, so the two sleepers are equally long: rows 3 to 13 for an even v, 2
            // to 14 for an odd one. The shadow at y1 + 1 then still fits in row 15.
            int y0 = 2 + (v + x) % 2, y1 = 14 - (v * 3 + x) % 2;
            for (int y = y0; y <= y1; y++)
            {
                c[x, y] = "earth4"; c[x + 1, y] = "earth3"; c[x + 2, y] = "earth3"; c[x + 3, y] = "earth2"; c[x + 4, y] = "earth0";
            }
            for (int i = 0; i < 5; i++) c[x + i, y1 + 1] = "earth0";
        }
        // Laid over the sleepers, and from edge to edge, so that neighbouring tiles join without a
        // gap.
        foreach (int y in new[] { 4, 11 })
            for (int x = 0; x < 16; x++) { c[x, y] = "stone5"; c[x, y + 1] = "stone3"; c[x, y + 2] = "stone0"; }
        return c;
    }

    /// <summary>Pit props: a timber frame round a dark gallery, 4 x 3 tiles.</summary>
    public static Canvas Gallery()
    {
        var c = new Canvas(64, 48);
        // The lighter part is the floor, which widens towards the viewer: 21 pixels in row 31, the
        // whole opening from row 43 on.
        for (int y = 8; y < 46; y++) for (int x = 10; x < 54; x++) c[x, y] = y > 30 && Math.Abs(x - 32) < y - 20 ? "stone1" : "stone0";
        // The posts overlap the edges of the dark opening, so no gap shows between them. The
        // remainder of 11 scatters darker flecks as grain, the same at each call.
        foreach (int x in new[] { 7, 50 })
            for (int y = 6; y < 46; y++)
                for (int i = 0; i < 7; i++) c[x + i, y] = "earth" + (i == 0 ? 4 : i < 4 ? (y * 5 + i * 3) % 11 == 0 ? 2 : 3 : i < 6 ? 2 : 1);
        // Painted after the posts, to lie on top of them and hide their upper ends.
        for (int x = 2; x < 62; x++)
            for (int i = 0; i < 7; i++) c[x, 4 + i] = "earth" + (i == 0 ? 5 : i < 3 ? 4 : i < 5 ? (x * 7 + i) % 13 == 0 ? 2 : 3 : 2);
        // The lintel's shadow, one row right below it, falling on the posts' inner edges too.
        for (int x = 12; x < 52; x++) c[x, 11] = "earth0";
        // A bright pixel and a dark one to its lower right make a bolt where post and lintel meet.
        foreach (int x in new[] { 9, 53 }) { c[x, 7] = "stone5"; c[x + 1, 8] = "stone2"; }
        return c.Outline(1, 0);
    }

    public static readonly Canvas Bat = Stamp.Draw("k=night0 a=night2 b=night3 e=gold5", """
        k..........k
        kk..k..k..kk
        kakkakkakkak
        .kaakeekaak.
        ..kkabbakk..
        ....kaak....
        .....kk.....
        """);

    /// <summary>
    /// Without an outline or a body, so that nothing but the two eyes shows in the dark.
    /// </summary>
    public static readonly Canvas Eyes = Stamp.Draw("e=gold5 f=gold4", """
        e...e
        f...f
        """);

    /// <summary>The end of the rails.</summary>
    public static readonly Canvas Buffer = Stamp.Draw("k=bone0 a=earth5 b=earth4 c=earth3 d=earth2 r=blood3 s=blood2", """
        kkkkkkkk
        kabbbbck
        krsrsrsk
        kbccccdk
        kkkkkkkk
        .kbckbck
        .kbckbck
        kkkkkkkk
        kabbbbck
        krsrsrsk
        kbccccdk
        kkkkkkkk
        .kcdkcdk
        .kkkkkkk
        """);

    /// <summary>A pickaxe leaning on something.</summary>
    public static readonly Canvas Pick = Stamp.Draw("k=bone0 a=stone6 b=stone4 c=stone3 w=earth4 v=earth2", """
        ...kkkkkk...
        .kkaaabbckk.
        kabkkwvkkkck
        kbk.kwvk.kck
        kk..kwvk..kk
        ....kwvk....
        ...kwvk.....
        ...kwvk.....
        ...kwvk.....
        ...kwvk.....
        ..kwvk......
        ..kwvk......
        ..kwvk......
        ..kkk.......
        """);

    /// <summary>A lamp on a hook; put it where it hangs.</summary>
    public static readonly Canvas Lamp = Stamp.Draw("k=gold0 a=gold6 b=gold5 c=gold4 d=gold2 i=stone2", """
        iiiii..
        ....i..
        ...ddd.
        ..kcccd
        ..kabbd
        ..kaabd
        ..kbbcd
        ...ddd.
        """);

    /// <summary>
    /// '~' is not in the key, so Stamp.Draw has to know it by itself, as it does '.'. The rows are
    /// 16 or 17 characters long.
    /// </summary>
    public static readonly Canvas Chest = Stamp.Draw("k=earth0 a=earth5 b=earth4 c=earth3 d=earth2 i=gold4 j=gold5 l=gold2", """
        ..kkkkkkkkkkk...
        .kjaaaajaaaaik..
        kjabbbbjbbbbcik.
        kibbbbbibbbccik.
        kibbcccicccccik.
        kkkkkkkkkkkkkkk~
        kijjjjkjjkjjiik~
        kibbbbkllkbbcik~~
        kibbbckkkkcccik~~
        kibccccccccddik~~
        killlllllllllik~
        .kkkkkkkkkkkkk~.
        """);

    public static readonly Canvas Bones = Stamp.Draw("k=bone1 a=bone6 b=bone5 c=bone4", """
        ..kkkkk.........
        .kaaabbk....kk..
        kaaaabbck..kabk.
        kakkbkkck.kabck.
        kabkbbkckkabck..
        .kabkbck.kbkk...
        ..kababk..k.....
        ...kkkk.........
        """);

    /// <summary>Crystals, a tall group.</summary>
    public static readonly Canvas TallCrystals = Stamp.Draw("k=violet0 a=violet6 b=violet5 c=violet4 d=violet3 e=violet2", """
        ........kk........
        .......kabk.......
        .......kabck......
        ......kaabck......
        ......kaabcdk.....
        ..kk..kaabcdk.....
        .kabk.kaabcdk.kk..
        .kabckkaabcdkkabk.
        .kabcdkaabcdkkabck
        kaabcdkaabcdkaabck
        kaabcdkaabcdkabcdk
        kabbcdkabbcdkabcdk
        kabccdkabccdekbcdk
        .kbcdekbccdeekcdek
        ..kcddekcddekkdek.
        ...kkkkkkkkkkkkk..
        """);
}
