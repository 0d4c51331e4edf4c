using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Things that stand about and tell who lives here.</summary>
internal static class Yard
{
    const string Wood = "k=earth1 w=earth5 v=earth4 u=earth3 t=earth2 ";

    /// <summary>A straw beehive on a stool.</summary>
    public static readonly Canvas Hive = Stamp.Draw(Wood + "a=gold5 b=gold4 c=earth3 o=earth0 y=gold5 e=bone0", """
        ......kkk........
        ....kkaabkk....y.
        ...kaaabbbck...e.
        ..kcccccccctk....
        ..kaaabbbbbck....
        .kaaaabbbbbcck...
        .kccccccccctck~..
        .kaaabbbbbbcck~~.
        .kaakoookbbcck~~.
        .kcckoookccttk~~.
        .kaabbbbbbbcck~~.
        kkkkkkkkkkkkkkk~~
        kwwvvvvvvvvvuuk~~
        kkkkkkkkkkkkkkk~~
        .kvk.......kuk~~.
        .kvk.......kuk~..
        .kkk.......kkk...
        """);

    /// <summary>Split logs.</summary>
    public static readonly Canvas Logs = Stamp.Draw(Wood + "a=gold5 b=earth4", """
        .....kkkk.kkkk.kkkk.....
        ....kaabkkaabkkaabkk....
        ....kabbkkabbkkabbkuk...
        ..kkkkbkkkkbkkkkbkkuk...
        .kaabkkaabkkaabkkaabk~..
        .kabbkkabbkkabbkkabbk~~.
        .kkbkkkkbkkkkbkkkkbkk~~.
        kaabkkaabkkaabkkaabkaabk
        kabbkkabbkkabbkkabbkabbk
        .kkkk.kkkk.kkkk.kkkkkkk~
        """);

    /// <summary>A ladder leaning to the right, 32 px long.</summary>
    public static Canvas Ladder()
    {
        var c = new Canvas(20, 36);
        for (int y = 1; y < 33; y++)
        {
            int x = 2 + (32 - y) / 5;
            if (y % 5 == 2) for (int i = 2; i < 9; i++) { c[x + i, y] = "earth5"; c[x + i, y + 1] = "earth2"; }
            c[x, y] = "earth5"; c[x + 1, y] = "earth3"; c[x + 8, y] = "earth4"; c[x + 9, y] = "earth2";
        }
        c.Outline(1, 0);
        return c.Shade((x, y) => y is > 30 and < 34 && x is > 3 and < 18);
    }

    /// <summary>A way sign at the crossing.</summary>
    public static readonly Canvas Sign = Stamp.Draw(Wood, """
        ......kkk......
        ......kwk......
        .kkkkkkvkkkkk..
        kwwwwwwwwwwwvk.
        kvtttvttvttvuuk
        kvuuuuuuuuuuuk.
        .kkkkkkvkkkkk..
        .kkkkkkvkkkkkk.
        kwwwwwwwwwwwwvk
        .kvttvtttvtuuk.
        ..kkkkkvkkkkk..
        ......kvk......
        ......kvk......
        ......kvk......
        ......kuk~~....
        .....kkukk~~~..
        ......kkk~~....
        """);

    public static readonly Canvas Duck = Stamp.Draw("k=bone1 a=bone6 b=bone5 c=stone5 g=leaf2 G=leaf3 y=gold4 s=sky3 f=sky5", """
        .kkk........
        kGGgk.......
        yGkgk....kk.
        yggkkkkkkak.
        .kaaabbabbk.
        .kaabbbbbck.
        f.kaabbcck.f
        .ff.ssss.ff.
        """);

    public static readonly Canvas Butterfly = Stamp.Draw("a=gold5 b=gold6 k=earth1", """
        bb.bb
        abkba
        .aka.
        """);

    public static readonly Canvas BlueButterfly = Stamp.Draw("a=water4 b=water6 k=night1", """
        b...b
        abkba
        .aka.
        """);

    /// <summary>A fruit stall under a striped awning, 3 x 4 tiles. The keeper stands behind the counter (row 52).</summary>
    public static Canvas Stall()
    {
        const int top = 44, foot = 56;
        var c = new Canvas(48, 64);
        foreach (int x in new[] { 3, 37 })
            for (int y = 14; y < foot; y++) { c[x, y] = "earth4"; c[x + 1, y] = "earth3"; c[x + 2, y] = "earth2"; }
        for (int x = 2; x < 41; x++)
        {
            c[x, top] = "earth5"; c[x, top + 1] = "earth4"; c[x, top + 2] = "earth1";
            for (int y = top + 3; y < foot; y++) c[x, y] = x % 8 == 1 ? "earth1" : x % 8 == 2 ? "earth4" : y > foot - 3 ? "earth2" : "earth3";
        }
        string[] fruit = ["blood", "gold", "leaf", "rose"];
        for (int k = 0; k < 4; k++) c.Rect(4 + k * 9, top - 4, 9, 4, fruit[k] + "2");
        for (int k = 0; k < 4; k++)
            for (int r = 0; r < 3; r++)
                for (int i = 0; i < 3 - (r == 2 ? 1 : 0); i++)
                {
                    int x = 4 + k * 9 + i * 3 + (r == 2 ? 1 : 0), y = top - 1 - r * 2, s = k == 1 ? 5 : 4;
                    c[x, y] = fruit[k] + (s + 1); c[x + 1, y] = fruit[k] + s; c[x, y + 1] = fruit[k] + s; c[x + 1, y + 1] = fruit[k] + (s - 1); c[x + 2, y + 1] = fruit[k] + (s - 2);
                }
        // awning: stripes that widen downwards, scalloped edge
        var roof = new Canvas(48, 64);
        for (int y = 3; y < 20; y++)
        {
            int inset = Math.Max(0, (15 - y) / 3);
            for (int x = inset; x < 43 - inset; x++)
            {
                int place = (int)((x - inset) * 43.0 / (43 - 2 * inset)), band = place / 5, i = place % 5;
                if (y == 19 && i is 0 or 4) continue;
                int s = y < 6 ? 1 : y >= 15 ? -1 : 0;
                roof[x, y] = band % 2 == 0 ? new Ink(Material.Blood, 4 + s) : new Ink(Material.Bone, s < 0 ? 5 : 6);
            }
        }
        Roof.CastOn(c, roof, 3);
        c.Draw(roof, 0, 0);
        c.Outline(1, 0);
        return c.Shade((x, y) => y > foot - 2 && y < foot + 4 && x > 4 && x < 47 - (foot + 3 - y) / 2);
    }
}
