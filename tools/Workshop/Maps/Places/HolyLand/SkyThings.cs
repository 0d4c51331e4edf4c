/*
 * Draws the props of the sky map and the rock under floating land. All pairs a name with a
 * function from a seed to a Thing, and pages put the props up by that name; of the four, the
 * floating step alone makes use of its seed. Underside is a ground: Paint goes down each column
 * counting rows of land, and where the land stops, Depth works out how far the rock reaches and
 * Hang paints it.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What stands, flaps and floats above the clouds.</summary>
internal static class SkyThings
{
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("windsock", _ => Windsock()),
        Stock.As("floating step", FloatingStep),
        Stock.As("great letter scales", _ => Scales()),
        Stock.As("cloud store", _ => CloudStore()),
    ];

    private static Thing Windsock()
    {
        // The wave moves on by a quarter turn a frame, so it comes round after four; the loop is
        // smooth if FIRE_FRAMES is a multiple of four.
        Canvas[] frames = [.. Enumerable.Range(0, Landscape.FIRE_FRAMES).Select(frame =>
        {
            var pole = new Canvas(36, 44).Rect(29, 2, 2, 39, "bone6").Column(30, 2, 39, "bone4");
            // Sews the sock in columns from the pole at 28 to the left. It narrows from 9 pixels
            // to 3, changes colour after five columns, and swings more the further out it is: not
            // at all at the pole, up to 1.5 pixels at x 24.
            for (var x = 0; x < 25; x++)
                pole.Column(28 - x, 4 + x / 5 + (int)Math.Round(Math.Sin(x / 4.0 - frame * Math.PI / 2) * x / 16),
                    9 - x / 4, x / 5 % 2 == 0 ? "blood4" : "bone6");
            return pole.Outline();
        })];
        return Thing.Standing(frames[0]) with { Moves = frames[1..] };
    }

    /// <summary>The stairs came apart, and no two steps have agreed since.</summary>
    private static Thing FloatingStep(int seed)
    {
        // Moves the lowest point between 13 and 17, so neighbouring steps differ: seed 7 gives 15.
        var point = 13 + seed % 5;
        // Empty pixels stay empty, or the rock would fill the canvas. Bone gives way to night at
        // row 22 in even columns and 21 in odd ones, which makes the border ragged.
        var step = new Canvas(32, 36).Area($"3,13! 29,13! 26,20! 22,22! {point},33! 10,24! 6,21!", "bone3")
            .Map((x, y, ink) => ink.IsNone ? ink : new(y + x % 2 < 22 ? Material.Bone : Material.Night, Math.Max(2, Rock.Shade(x + 9 * seed, y))))
            .Rect(2, 3, 28, 7, "bone6").Rect(2, 10, 28, 4, "bone4").Row(2, 10, 28, "bone5").Line(5, 3, 7, 7, "bone4");
        // Each has kept its piece of the stair carpet, and the rod.
        step.Rect(10, 3, 12, 7, "blood4").Rect(10, 10, 12, 6 + seed % 3, "blood3").Column(11, 3, 13, "gold5").Column(20, 3, 13, "gold5").Row(8, 3, 16, "gold4");
        return Thing.Lying(step.Rect(24, 12, 3, 4, "moss4").Column(25, 16, 3, "moss3").Outline());
    }

    private static Thing Scales() => Thing.Standing(new Canvas(40, 46)
        .Rect(14, 20, 6, 16, "blood3").Column(14, 20, 16, "blood4").Rect(2, 35, 30, 4, "gold5").Rect(2, 39, 30, 3, "gold3")
        .Oval(17, 13, 12, 12, "blood4").Oval(17, 13, 10, 10, "gold5").Oval(17, 13, 8.5, 8.5, "bone6").Area("17,13! 23,7! 25.5,13! 23,19!", "rose5")
        .Line(17, 13, 11, 8, "night1").Rect(16, 12, 2, 2, "night1").Outline().ShadeOval(21, 42, 17, 3), 2);

    /// <summary>A jar as large as a house, with a roof for a lid. Its door is in the middle one of five tiles.</summary>
    private static Thing CloudStore()
    {
        // The jar begins at 6 and is 76 wide, so its middle is 44. The point of the roof, the
        // doorway and both lamps are set to that number and have to follow if the jar moves.
        var store = new Canvas(100, 124).Draw(Jars.Jar(Bottled.Rain, 76, 76, 0), 6, 24);
        store.Draw(Jars.Cloud(40, 24, Material.Violet), 9, 46).Draw(Jars.Cloud(34, 20, Material.Bone), 45, 56).Draw(Jars.Cloud(30, 18, Material.Rose), 20, 68);
        foreach (var x in (ReadOnlySpan<int>)[22, 43, 64])
            store.Column(x, 32, 66, "gold5").Column(x + 1, 32, 66, "gold3");
        // The roof has a canvas of its own, so that Map colours nothing but the roof. Every fifth
        // row is a seam, and the upright seams, seven apart, shift by three with each course of
        // tiles: x 0 and 7 in the first, 4 and 11 in the second.
        var roof = new Canvas(100, 40).Area("1,35! 24,22 44,2! 64,22 87,35! 44,39", "violet4")
            .Map((x, y, ink) => ink.IsNone ? ink : new(Material.Violet, (x < 36 + y / 4 ? 5 : 4) - (y % 5 == 0 || (x + y / 5 * 3) % 7 == 0 ? 1 : 0)));
        store.Draw(roof, 0, 0);
        Walls.Stones(Material.Bone)(store, 5, 94, 78, 26, 3);
        store.Rect(3, 92, 82, 3, "bone6").Rect(35, 96, 18, 24, "earth1").Draw(Openings.Door, 44 - Openings.Door.Width / 2, 120 - Openings.Door.Height);
        // Put at 5,11, the middle one of its five tiles is 7,11, which is where Play has the door.
        return new(store.Outline().ShadeWall(5, 82, 90, 119, 10)) { Plan = Thing.Solid(5, 3), Foot = (4, 121), Lids = [2], Lamps = [(44, 60, 64), (44, 100, 30)] };
    }
}

/// <summary>Land with nothing under it: the rock hangs below its edge and runs out in points. Lay its turf first.</summary>
internal sealed class Underside : Ground
{
    /// <summary>
    /// Caps what thickness adds: thick * thick / 230 passes 58 at 116 rows. The noise and the
    /// points come on top, so the rock can still hang lower than this.
    /// </summary>
    private const int DEEPEST = 58;

    public override float Rough => 0;

    public override void Paint(Canvas land, Field inside, int frame, int seed)
    {
        // The count starts anew in each column and after each stretch of land, so one islet above
        // another gets its own rock. Land that reaches the bottom of the canvas gets none.
        for (var x = 0; x < land.Width; x++)
            for (int y = 1, thick = 0; y < land.Height; y++)
            {
                if (inside.Has(x, y))
                    thick++;
                else if (thick > 0)
                {
                    Hang(land, inside, x, y, Depth(x, thick, seed));
                    thick = 0;
                }
            }
        // Colours the rim, less than 1.6 from the edge: gold where the land ends within two rows
        // below, moss elsewhere. The rest keeps its turf.
        land.Map((x, y, old) => inside.Has(x, y) && inside[x, y] < 1.6f ? inside.Has(x, y + 2) ? "moss2" : "gold6" : old);
    }

    /// <param name="thick">So many rows of land lie above.</param>
    private static int Depth(int x, int thick, int seed) =>
        (int)(Math.Min(DEEPEST, thick * thick / 230.0) * (0.45 + Noise.At(x / 19.0, 0, seed) * 0.6) + Math.Abs(x % 14 - 7) * 2.6 * Noise.At(x / 9.0, 1, seed));

    /// <summary>
    /// Paints downwards from the first row below the land and stops at the canvas edge or at other
    /// land, which it never covers. With deep 20, turf comes first, bone then turns to night
    /// between rows 11 and 14 in a chequered border, and rows 22 and 23 are the dark tip.
    /// </summary>
    private static void Hang(Canvas land, Field inside, int x, int edge, int deep)
    {
        var turf = 2 + (int)(Noise.At(x / 2.5, 0, 2) * 4);
        for (var down = 0; down <= deep + 3 && land.Holds(x, edge + down) && !inside.Has(x, edge + down); down++)
            land[x, edge + down] = down < turf ? "moss3" : down > deep + 1 ? "night1"
                : new Ink(down < deep * 0.55 + (x + down) % 2 * 3 ? Material.Bone : Material.Night, Math.Max(2, Rock.Shade(x, edge + down)));
    }
}
