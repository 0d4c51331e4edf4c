/*
 * Draws the small props of the town and the road and lists them by name, each with a function that
 * makes its canvas. Many are stamps: a palette gives every letter a colour, and rows of letters
 * give the picture, with dots left empty. The lodger is put together in layers instead, pillow
 * first, then the man, then the blanket over him. The shadows of the standing stone are worked out
 * from the hour and cut into slices, which join the same list.
 */
using Quillmere.Workshop.Icons;
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Maps;

/// <summary>Small things of Ambren and the road north: a cat's, a chick's, a lodger's.</summary>
internal sealed class AmbrenProps() : PropBox("Props Ambren")
{
    /// <summary>
    /// Shared by both chicks, so a change of colour reaches the two pictures. The letters r, s and
    /// g occur only in the one with the coat.
    /// </summary>
    private const string CHICK = "k=night1 a=rose6 b=rose5 c=rose4 e=bone6 y=gold5 r=blood4 s=blood3 g=gold6";

    /// <summary>
    /// Only the three fur colours differ; outline and pink are added where the kittens are drawn,
    /// after a space that keeps the entries apart. The position in this array becomes part of the
    /// name, from "kitten 0" to "kitten 2", so reordering the coats changes which kitten a name
    /// brings.
    /// </summary>
    private static readonly string[] KITTENS = ["a=rust5 b=rust4 c=rust3", "a=bone6 b=bone5 c=stone4", "a=stone4 b=stone3 c=stone2"];

    /// <summary>
    /// The list is built anew at each read. The stamps wait inside their functions until they are
    /// asked for, but DialShadow makes its canvas while the list is being built.
    /// </summary>
    protected override IEnumerable<(string Name, Func<Canvas> Draw)> Things =>
    [
        ("bowl", () => Low(Stamp.Draw("k=water1 a=water5 b=water4 c=water3 m=bone6", """
            ..kkkkkk..
            .kmmmmmmk.
            kaammmmbck
            kabbbbbcck
            .kkkkkkkk.
            """), 3)),
        ("cat flap", () => Low(Stamp.Draw("k=earth0 a=gold5 b=gold3 w=earth4 v=earth3 l=gold6", """
            ...kkkkkkkk...
            ..kaaaaaaabk..
            .kakbkkkkbkbk.
            kakwwvwwvwwkbk
            kakwwvwwvwwkbk
            kakwwvwwvwwkbk
            kakwkvkkvkwkbk
            kakwwvkkvwwkbk
            kakwwvwwvwwkbk
            kakwwvwwvwwkbk
            kakllllllllkbk
            kkkkkkkkkkkkkk
            """))),
        .. KITTENS.Select((coat, i) => ($"kitten {i}", (Func<Canvas>)(() => Low(Stamp.Draw(coat + " k=night1 p=rose5", """
            .k...k.....
            kak.kak....
            kaakabk..k.
            kakakbk.kbk
            kaapbbkkkbk
            .kabbbbbck.
            .kabcbbcck.
            ..kkkkkkk..
            """), 3)))),
        ("cold chick", () => Low(Stamp.Draw(CHICK, """
            ....k.k...
            ...kkkk...
            ..kaabbk..
            .kekbekck.
            .kabyybck.
            ..kbbbck..
            .kabbbcck.
            kakabbckck
            .kkbbcckk.
            ...kkkk...
            ...y..y...
            """), 2)),
        ("chick in a coat", () => Low(Stamp.Draw(CHICK, """
            .....k.k....
            ....kkkk....
            ...kaabbk...
            ..kekbekck..
            ..kabyybck..
            .keeeeeeeek.
            krrgrgrgrssk
            krrrrrrrsssk
            krkgrgrgsksk
            .krrrrrsssk.
            .krgrgrgssk.
            .kkkkkkkkkk.
            ....y..y....
            """), 2)),
        ("button", () => Low(Stamp.Draw("k=gold1 a=gold6 b=gold5 c=gold4", "..kkkk..\n.kaabbk.\nkakbkbck\nkabbbbck\nkbkbkcck\n.kbccck.\n..kkkk.."), 4)),
        ("windfall", () => Low(ItemSheet.Icon("apple"), 1)),
        ("lodger", Lodger),
        ("note on a stool", () => Low(Stamp.Draw("k=earth0 a=leather5 b=leather4 c=leather3 w=bone6 v=bone4 i=water2 g=gold6 h=gold4", """
            ....vwwwwv.....
            ....vwiiwv.....
            ....vwwiwv.....
            ..kkvwwwwvkkkk.
            .kaavvvvvvaghbk
            .kbbbbbbbbbbbck
            ..kkkkkkkkkkkk.
            ...kbk....kbk..
            ...kbk....kbk..
            ...kck....kck..
            ...kk......kk..
            """))),
        .. DialShadow(5, tiles: 4, footX: 16), .. DialShadow(6, tiles: 2, footX: 16), .. DialShadow(7, tiles: 4, footX: 48),
    ];

    /// <summary>From the foot of the standing stone beside the Post Road to one of its hour stones.</summary>
    /// <param name="tiles">So many it lies on, side by side.</param>
    /// <param name="footX">The middle of the stone.</param>
    private static IEnumerable<(string Name, Func<Canvas> Draw)> DialShadow(int hour, int tiles, int footX)
    {
        const int FOOT = 13, BROAD = 9, NARROW = 4;
        // An hour is 30 degrees, counted from the top as on a clock. Hour 5 gives a sine of 0.5
        // and a cosine of about -0.87, hour 6 points straight down, and hour 7 mirrors hour 5.
        var (sin, cos) = Math.SinCos(hour * Math.PI / 6);
        // At 5 the tip lies 31 to the right of the foot, from 16 to 47, and at 7 as far to the
        // left, from 48 to 17. That is why those two need four tiles and different feet, while 6
        // manages with two.
        return Slices($"dial at {hour}", new Canvas(tiles * Landscape.TILE, 2 * HIGH).Shade((x, y) =>
        {
            // How far down the shadow this row is, 0 at the foot and 1 at the tip. At hour 6, row
            // 34 gives (34 - 13) / 42 = 0.5. The hour must lie between 3 and 9 for the shadow to
            // fall downwards; at either end the divisor is practically zero.
            var along = (y - FOOT) / (-cos * 42);
            // The middle line drifts sideways by up to 62 times the sine, and half the width
            // shrinks evenly from 9 to 4, so it is 6.5 halfway. Adding 0.5 measures from the
            // centre of the pixel.
            return along is > 0 and < 1 && Math.Abs(x + 0.5 - footX - sin * 62 * along) < BROAD + (NARROW - BROAD) * along;
        }));
    }

    /// <summary>In bed, where there is room for him.</summary>
    private static Canvas Lodger() => new Canvas(WIDE, HIGH)
        .Draw(new Canvas(20, 9).Rect(1, 1, 18, 7, "bone5").Row(1, 1, 18, "bone6").Outline(), 2, 14)
        .Draw(Townsfolk.PasserBy(28).Frame(Facing.Down, 1).Cut(0, 0, WIDE, 20), 0, 4)
        .Draw(new Canvas(22, 10)
            .Map((x, y, _) => x is 0 or 21 || y is 0 or 9 ? Ink.None : y < 3 ? "bone6" : (x / 4 + y / 3) % 2 == 0 ? "water3" : "water4")
            .Outline(), 1, 22);
}
