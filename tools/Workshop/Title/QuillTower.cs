/*
 * Paints the tower and, as a picture of its own, its panes. Build asks the feather about each
 * pixel and lets Barb colour the answer, with Shaft for what is left low down; the collar and the
 * door go on last because they cover both. Windows uses a canvas of the same size, so one offset
 * places either picture. Spine, shaft, walkway, door and panes are all placed from FOOT and move
 * sideways with it.
 */
using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Title;

/// <summary>
/// The old tower: a feather of stone that stands on its quill. Its courses run slanting away from the spine
/// like barbs, the storms have split it here and there, and someone still lights the windows.
/// </summary>
internal static class QuillTower
{
    private const int WIDTH = 66, HEIGHT = 134, FOOT = 27, COLLAR = 100;

    /// <summary>
    /// The top left corner of each pane. The rows are plain numbers, so a new curve of the spine or
    /// another COLLAR leaves them where they are.
    /// </summary>
    private static readonly (int X, int Y)[] _windows = [(FOOT + 13, 30), (FOOT - 1, 47), (FOOT + 7, 62), (FOOT - 4, 78), (FOOT + 1, 112)];
    private static readonly Material _warm = Material.Leather, _cool = Material.Night;

    /// <summary>With its windows dark; <see cref="Windows"/> lights them.</summary>
    public static Canvas Build()
    {
        var spine = Shape.Line(40, Shape.V(FOOT + 17, 12), Shape.V(FOOT + 6, 40), Shape.V(FOOT + 1, 70), Shape.V(FOOT, COLLAR + 2));
        var feather = new Feather(spine, 1.15, (root, lit) => (lit ? 14.5 : 17.5) * Feather.Leaf(root));
        var tower = new Canvas(WIDTH, HEIGHT);
        // Where the feather has a barb its answer stands, even the blank of a split. The shaft
        // gets only what the feather leaves free from row 92 down, so the two overlap above the
        // walkway.
        for (int y = 0; y < HEIGHT; y++)
            for (int x = 0; x < WIDTH; x++)
                tower[x, y] = feather.At(x + 0.5, y + 0.5) is { } barb ? Barb(barb) : y >= COLLAR - 8 ? Shaft(x + 0.5 - FOOT, y) : Ink.None;
        Collar(tower);
        tower.Draw(Stamp.Draw("o=night0 d=earth1 g=gold5 s=leather4 t=night2", """
            ..sooo..
            .sodddo.
            .soddgo.
            .sodddo.
            .sodddo.
            sssttttt
            """), FOOT - 4, HEIGHT - 7);
        return tower;
    }

    /// <summary>Where the panes are, for the hours at which someone is at home.</summary>
    public static Canvas Windows(Ink light, Ink glow)
    {
        var panes = new Canvas(WIDTH, HEIGHT);
        foreach (var (x, y) in _windows)
        {
            // The dark frame reaches one pixel beyond the pane on every side and must come first,
            // or it would cover the light.
            panes.Rect(x - 1, y - 1, 4, 5, new Ink(_cool, 0)).Rect(x, y, 2, 3, light);
            panes[x, y] = glow;
        }
        return panes;
    }

    private static Ink Barb(Feather.Barb barb)
    {
        // Asked before any colour is chosen, so that a gap cuts through rim and courses alike.
        if (Split(barb))
            return Ink.None;
        if (Math.Abs(barb.Side) < 1)
            return new Ink(_warm, barb.Lit ? 5 : 4);
        // Nineteen rounds of five courses. Root 0.5 gives 47.5, cut to 47, remainder 2: warm shade
        // 3 in the light, cool shade 1 out of it.
        int course = (int)(barb.Root * 19 * 5) % 5;
        bool rim = barb.Reach - Math.Abs(barb.Side) < 1.4;
        if (barb.Lit)
            return rim
                ? "gold6"
                : course switch { 0 => new Ink(_cool, 1), 1 => new Ink(_warm, barb.Out > 0.5 ? 5 : 4), 2 => new Ink(_warm, 3), _ => new Ink(_cool, 2) };
        return course switch { 0 => new Ink(_cool, 0), 1 => new Ink(_cool, rim ? 3 : 2), _ => new Ink(_cool, 1) };
    }

    /// <summary>
    /// Each gap is a narrow range of Root that opens beyond a certain Out. A lit barb at Root 0.47
    /// is missing at Out 0.5 but stands at Out 0.2.
    /// </summary>
    private static bool Split(Feather.Barb barb) => barb.Lit
        ? barb.Root is > 0.46 and < 0.48 && barb.Out > 0.35 || barb.Root is > 0.72 and < 0.745 && barb.Out > 0.6
        : barb.Root is > 0.34 and < 0.36 && barb.Out > 0.3 || barb.Root is > 0.60 and < 0.63 && barb.Out > 0.5
            || barb.Root is > 0.80 and < 0.82 && barb.Out > 0.4;

    private static Ink Shaft(double side, int y)
    {
        // Half the width: 5.6 down to row 122, then 0.4 more with each row, up to 10 at row 133.
        double half = 5.6 + Math.Max(0, y - 122) * 0.4;
        if (Math.Abs(side) > half)
            return Ink.None;
        // Adding 20 keeps the number above zero, as side never goes below -10 here. Around zero
        // the cast would give two columns the same number and double a joint.
        bool joint = y % 5 == 0 || y % 5 == 2 && (int)(side + 20) % 4 == 0;
        double across = (side + half) / (2 * half);
        return across switch
        {
            < 0.12 => "gold6",
            < 0.34 => new Ink(_warm, joint ? 3 : 4),
            < 0.50 => new Ink(_warm, joint ? 2 : 3),
            < 0.74 => new Ink(_cool, joint ? 1 : 2),
            _ => new Ink(_cool, joint ? 0 : 1),
        };
    }

    /// <summary>A walkway round the foot of the feather.</summary>
    private static void Collar(Canvas tower)
    {
        for (int x = -9; x <= 9; x++)
        {
            bool warm = x < -1;
            tower[FOOT + x, COLLAR] = warm ? "gold6" : new Ink(_cool, 3);
            tower[FOOT + x, COLLAR + 1] = warm ? new Ink(_warm, 3) : new Ink(_cool, 1);
            if (Math.Abs(x) < 8)
                tower[FOOT + x, COLLAR + 2] = new Ink(_cool, 0);
            // Posts stand at every third column from -9 to 9. The rails come afterwards and cover
            // their top pixels.
            if (x % 3 == 0)
                tower.Rect(FOOT + x, COLLAR - 3, 1, 3, warm ? new Ink(_warm, 4) : new Ink(_cool, 2));
        }
        tower.Rect(FOOT - 9, COLLAR - 3, 9, 1, new Ink(_warm, 5));
        tower.Rect(FOOT, COLLAR - 3, 10, 1, new Ink(_cool, 3));
    }
}
