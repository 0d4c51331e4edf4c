/*
 * Draws the small props of the plain as pixel pictures, each listed under a name. Things pairs the
 * names with functions, and nothing is drawn until one of these is called. Several props come in
 * twos that show the same plant in two states, such as reeds standing and flat. Shapes that need a
 * loop have helpers of their own, and every drawing passes through Low on its way out.
 */
using Quillmere.Workshop.Icons;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Sleepers, and plants with opinions about the weather.</summary>
internal sealed class NorwickProps() : PropBox("Props Norwick")
{
    /// <summary>
    /// Later shapes cover earlier ones, so Outline comes after the parts it should go round.
    /// OpenBud and Reeds bring their outline with them, while Flower leaves it to the caller.
    /// </summary>
    protected override IEnumerable<(string Name, Func<Canvas> Draw)> Things =>
    [
        ("thirsty bud", () => Low(new Canvas(20, 30).Oval(10, 26, 9, 3, "moss3").Area("10,1! 17,13 15,24 5,24 3,13", "rose3")
            .Area("10,2! 11,13 9,25! 4,21 4,12", "rose5").Line(10, 4, 11, 23, "rose2").Area("1,17! 10,26! 3,27", "moss4").Area("19,17! 10,26! 17,27", "moss3")
            .Outline(), -1)),
        ("open bud", () => Low(OpenBud(), -1)),
        ("staring flower", () => Low(Flower().Oval(10, 8, 5, 4.4, "bone6").Oval(9, 8, 2.6, 2.6, "gold4").Rect(8, 7, 2, 3, "night0").Outline(), -1)),
        ("dozing flower", () => Low(new Canvas(20, 12).Oval(10, 8, 9, 3, "leaf3").Oval(9, 6, 6, 4, "violet4").Row(6, 6, 6, "night0").Row(7, 7, 4, "violet2")
            .Outline())),
        ("standing reeds", () => Low(Reeds(lean: 0, high: 27), -1)),
        ("flat reeds", () => Low(Reeds(lean: 9, high: 6))),
        ("the tide", () => Low(new Canvas(24, 20).Oval(12, 15, 11, 4.4, "water2").Oval(12, 15.4, 9.6, 3.4, "water5")
            .Row(5, 15, 5, "sky6").Row(13, 17, 4, "sky6")
            .Rect(15, 1, 3, 14, "bone6").Row(15, 4, 2, "blood3").Row(15, 7, 2, "blood3").Row(15, 10, 2, "blood3").Column(18, 1, 14, "earth1"))),
        ("enclosed bee", () => Low(Stamp.Draw("k=night0 y=gold5 w=sky6 a=bone6", """
            ..ww..ww..
            .wwwwwwww.
            ..kkkkkk..
            .kyyyyyyk.
            kyakyyakyk
            kyyyyyyyyk
            .kkkkkkkk.
            ..kyyyyk..
            ...kkkk...
            """), 7)),
        ("shut envelope", () => Low(ItemSheet.Icon("exam-result"), 1)),
    ];

    private static Canvas OpenBud()
    {
        var bud = new Canvas(22, 17);
        // Seven petals 0.9 apart make 6.3, just over a full turn of 6.28, so the ring closes. As
        // seven is odd, the last petal and the first are neighbours of the same colour.
        for (var petal = 0; petal < 7; petal++)
            bud.Oval(11 + 6 * Math.Cos(petal * 0.9), 8.5 + 4.4 * Math.Sin(petal * 0.9), 4, 3, petal % 2 == 0 ? "rose5" : "rose4");
        // The heart goes on last, to cover the inner ends of the petals.
        return bud.Oval(11, 8.5, 3.4, 2.4, "gold5").Outline();
    }

    /// <summary>
    /// Hands back a stalk, two leaves and eight petals with nothing in the middle and no outline.
    /// The caller adds the eye first and the outline after it. The petals come after the stalk and
    /// hide its top.
    /// </summary>
    private static Canvas Flower()
    {
        var flower = new Canvas(20, 30).Rect(9, 12, 3, 16, "leaf4").Area("1,19! 10,25! 5,27", "leaf4").Area("19,18! 10,25! 16,26", "leaf3");
        for (var petal = 0; petal < 8; petal++)
            flower.Oval(10 + 6 * Math.Cos(petal * Math.PI / 4), 8.5 + 5 * Math.Sin(petal * Math.PI / 4), 2.8, 2.6, petal % 2 == 0 ? "violet5" : "violet4");
        return flower;
    }

    private static Canvas Reeds(int lean, int high)
    {
        var reeds = new Canvas(24, high + 6);
        // The bound shrinks with the lean, so that the tips stay on the canvas. Upright there are
        // six reeds, at 3 to 18. With a lean of 9 there are three, at 3, 6 and 9, whose tips end
        // at 12, 15 and 18.
        for (var x = 3; x < 21 - lean; x += 3)
        {
            // Makes uneven heights without dice: 3 * 7 % 4 is 1, so that tip is at 2, and the next
            // two are at 3 and 4. The result is always 1 to 4.
            var top = 1 + x * 7 % 4;
            // The head turns with the stalk: 2 wide and 6 high when upright, 4 wide and 2 high
            // when it leans.
            reeds.Line(x, high + 4, x + lean, top, "moss5").Line(x + 1, high + 4, x + 1 + lean, top, "moss3")
                .Rect(x + lean, top, lean > 0 ? 4 : 2, lean > 0 ? 2 : 6, "leather4");
        }
        return reeds.Outline();
    }
}
