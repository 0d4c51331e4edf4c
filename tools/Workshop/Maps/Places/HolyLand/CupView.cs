/*
 * Draws two pictures of the same cup on the same shore, one on cracked mud and one under water.
 * Pictures hands out each name with a function, so a canvas is painted when that function is
 * called. Bay does the composing: Shore paints what lies behind, Cup the thing in front, and
 * everything below the horizon is then worked out pixel by pixel by Water or Mud. The constants
 * tie the layers together, since reflections, ripples and shadow are measured from the same
 * horizon, foot and window.
 */
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.Title;
using static Quillmere.Workshop.Maps.RainView;

namespace Quillmere.Workshop.Maps;

/// <summary>Tova's cup on the bed of the bay, from as low down as a crab sees it.</summary>
internal static class CupView
{
    public const string EMPTY = "Cup Empty", FULL = "Cup Full";
    /// <summary>
    /// The row of the cup's rim in the finished picture. Bay draws the cup canvas from row FOOT -
    /// 80 = 68, and Cup centres its rim on row 16, which makes 84. Move either and this must
    /// follow.
    /// </summary>
    public const int BRIM = 84;

    /// <summary>
    /// WINDOW is the column of the lit window. Shore paints the panes around it and Water hangs the
    /// gold glitter under it, so both move together.
    /// </summary>
    private const int HORIZON = 104, MIDDLE = WIDE / 2, FOOT = 148, WINDOW = 96;

    private static readonly Tone _china = "night1 night3 night4 bone5 bone6 bone6", _paint = "blood1 blood2 blood3 blood3 blood4 blood5";

    public static IEnumerable<(string Name, Func<Canvas> Draw)> Pictures => [(EMPTY, () => Bay(isFull: false)), (FULL, () => Bay(isFull: true))];

    private static Canvas Bay(bool isFull)
    {
        var bay = Shore();
        // The copy keeps the shore as it was before the Map below paints over the lower part of
        // bay, and Water looks up its reflections in it.
        var shore = bay.Copy();
        // The cup gets a canvas of its own so that Water can ask for its mirror image apart from
        // the shore's. The model stands at 60,80 on its canvas, which puts its foot at MIDDLE,
        // FOOT.
        var near = new Canvas(WIDE, HIGH).Draw(Cup(isFull), MIDDLE - 60, FOOT - 80);
        if (isFull && Menagerie.Of("Mud Crab").Picture(1, 1, turned: true, asleep: true) is var crab)
            near.Draw(crab, MIDDLE + 62, FOOT + 2 - crab.Height);
        bay.Map(0, HORIZON, WIDE, HIGH - HORIZON, (x, y, _) => isFull ? Water(x, y) : Mud(x, y));
        return bay.Draw(isFull ? near : near.ShadeOval(MIDDLE + 12, FOOT - 2, 40, 6), 0, 0);

        // The first case that fits wins: ripples, the cup's and crab's reflection, window light,
        // the shore's reflection, plain water. Ripples are flat ovals 24 apart and 3 thick, so
        // between 34 and 110 they come at 48, 72 and 96. The noise they must beat grows from 0.24
        // at 48 to 0.48 at 96, which breaks up the outer ones. The window light is 7 wide to a
        // side at the horizon and 10 more fifty rows down, and noise under about 0.34 leaves a gap
        // in it.
        Ink Water(int x, int y)
        {
            var (ring, glitter) = (double.Hypot(x - MIDDLE, (y - FOOT + 3) * 5), Noise.At(x / 8.0, y, 8));
            return ring is > 34 and < 110 && ring % 24 < 3 && glitter > ring / 200 ? "water4"
                : y >= FOOT && Mirrored(near, FOOT, x, y) is { IsSolid: true } thing ? thing.Step(-2)
                : Math.Abs(x - WINDOW) / (7 + (y - HORIZON) / 5.0) < glitter * 1.6 - 0.55 ? glitter > 0.75 ? "gold6" : "gold5"
                : Mirrored(shore, HORIZON, x, y) is { IsNone: false, Shade: var shade } ? new Ink(Material.Water, Math.Clamp(shade - 1, 0, 3))
                : "water1";
        }
    }

    private static Ink Mud(int x, int y)
    {
        // Distance from a point left of the foot, with the width squeezed by 3.6 to make a flat
        // pool of light. The odd pixels of a checkerboard get 3 added, which dithers the borders:
        // at 24 the even pixels stay under 26 and take earth4, while the odd ones reach 27 and
        // take bone3.
        var light = double.Hypot((x - MIDDLE + 20) / 3.6, y - FOOT) + (x + y) % 2 * 3;
        Ink mud = light < 26 ? "earth4" : light < 40 ? "bone3" : light < 64 ? "night2" : "night1";
        // A pixel is a crack when its right or lower neighbour belongs to another flake. Failing
        // that, a change from the flake above gives a lit upper edge, which is left out near the
        // horizon where flakes are too small for it.
        return Flake(x, y) != Flake(x + 1, y) || Flake(x, y) != Flake(x, y + 1) ? mud.Step(y < HORIZON + 14 ? -1 : -2)
            : Flake(x, y) != Flake(x, y - 1) && y > HORIZON + 14 ? mud.Step(1)
            : mud;
    }

    /// <summary>Which flake of dried mud is seen at a place.</summary>
    private static (int, int) Flake(int x, int y)
    {
        // Perspective by division: a flake is about 11 pixels wide at the horizon, where near is
        // 16, and 40 at the foot, where near is 60. The logarithm makes the rows deepen at the
        // same rate, from 15.2 to 22.5 over that stretch. The added 16 keeps near above zero for
        // the division and the logarithm, even for the row above the horizon that Mud asks about.
        double near = y - HORIZON + 16, across = (x - MIDDLE) / near * 1.5 + 50, away = 5.5 * Math.Log(near);
        // Each cell holds one point, pushed about by two hashes, and the nearest point among the
        // nine cells around the pixel owns it. The same cell hashes alike each time, so
        // neighbouring pixels agree on where a flake ends.
        return Enumerable.Range(0, 9).Select(i => (X: (int)across + i % 3 - 1, Y: (int)away + i / 3 - 1))
            .MinBy(cell => double.Hypot(cell.X + Noise.Hash(cell.X, cell.Y, 1) - across, cell.Y + Noise.Hash(cell.X, cell.Y, 2) - away));
    }

    /// <summary>The cloud has got here. Under it are the quay, the well, and her house with its one lit window.</summary>
    private static Canvas Shore()
    {
        var shore = Sky.Paint(WIDE, HIGH, HORIZON, [(0, "water3"), (26, "water2"), (54, "water1")], 0);
        Bank(shore, -120, 420, 30, 45, 2, 11);
        Bank(shore, 160, 400, 36, 45, 2, 12);
        Bank(shore, -30, 230, 46, 30, 3, 13);
        Bank(shore, 260, 220, 60, 45, 3, 14);
        new Clouds(3) { Grain = 7 }.Draw(shore, ["night0", "night0", "teal0", "teal1"], 0.4, 96, new(26, 70, 17), new(10, 82, 14), new(42, 84, 12));
        return shore.Area("-4,92! 150,92! 190,99! 190,104! -4,104!", "night0").Row(0, 92, 150, "night2")
            .Rect(66, 74, 48, 18, "night0").Area("60,77! 68,60 76,56! 104,56! 112,60 120,77!", "night0").Rect(102, 50, 6, 8, "night0")
            .Rect(WINDOW - 5, 79, 11, 9, "gold5").Rect(WINDOW - 4, 80, 9, 4, "gold6").Column(WINDOW, 79, 9, "night0").Row(WINDOW - 5, 83, 11, "night0")
            .Rect(130, 85, 13, 7, "night0").Column(131, 76, 9, "night0").Column(141, 76, 9, "night0").Area("127,78! 136.5,71! 146,78!", "night0")
            .Rect(352, 76, 2, 28, "night0").Area("349,78! 353,71! 357,78!", "night0");
    }

    /// <summary>A child's, with a heart on it and a chip out of it.</summary>
    private static Canvas Cup(bool isFull)
    {
        var cup = new Model(120, 82).At(60, 80)
            .Limb(_china, "28,-52 4; 42,-54 4; 49,-44 4; 46,-31 3.6; 35,-22 3.4; 24,-20 3.4", "handle", -0.1f)
            .Part(_china, "-19,-8! 19,-8! 22,-2! 0,0 -22,-2!", "foot", 0.6f, -0.1f)
            .Part(_china, "-34,-64! 34,-64! 33,-40 28,-18 17,-6 0,-4 -17,-6 -28,-18 -33,-40", "bowl", 0.9f, 0.08f)
            .Part(_paint, "-3,-38! 3,-45 10,-42 9,-33 -3,-21! -15,-33 -16,-42 -9,-45", "heart", 0.3f, edge: Edge.None, casts: 0)
            .Stroke(_paint, 2, "-34,-58 -20,-52 0,-50 20,-52 34,-58", "bowl")
            .Finish();
        cup.Oval(60, 16, 35, 9.6, "night1").Oval(60, 16, 34, 8.6, "bone6").Oval(60, 16, 31, 6.6, isFull ? "water3" : "night3");
        if (!isFull)
            return cup.Oval(63, 18, 26, 4.6, "night4").Area("74,21! 81,20! 78,26!", "night4");
        // Testing for water3 keeps the ripples inside the oval just painted, and the china rim
        // around it is left alone.
        cup.Map(28, 9, 64, 14, (x, y, ink) => ink == "water3" && double.Hypot(x - 58, (y - 16) * 4.5) % 11 < 2.6 ? "sky6" : ink);
        // It runs over where the chip is.
        return cup.Area("73,21! 82,20! 81,34 80,52 75,68 75,80! 72,80! 72,66 77,50 77,34", (Ink)"water4")
            .Line(78, 23, 79, 46, "sky6").Line(77, 56, 73, 70, "sky6")
            .Oval(38, 34, 1.6, 2.6, "water4").Oval(34, 45, 1.4, 2, "water4");
    }
}
