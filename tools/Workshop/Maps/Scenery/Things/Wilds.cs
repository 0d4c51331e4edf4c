/*
 * Paints map things pixel by pixel and offers them as a table of names, each with a function that
 * turns a number into a finished Thing. A painter fills its own Canvas from back to front,
 * outlines it, adds ground shade if it has any, and returns it with its footing. Canvas methods
 * change the canvas in place and also return it, so calls can be chained or their results dropped.
 * No painter keeps anything between calls: a variant comes from the number passed in.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Larger things between the towns.</summary>
internal static class Wilds
{
    /// <summary>
    /// An entry that ignores its number gives one fixed picture. The others let it pick size,
    /// pattern or cloth: parasol 4 is Rose, parasol 5 is Teal.
    /// </summary>
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("pedlar's cart", _ => Cart()),
        Stock.As("stone crane", _ => Crane()),
        Stock.As("long ladder", _ => Ladder(34)),
        Stock.As("short ladder", _ => Ladder(22)),
        Stock.As("boulder", seed => Boulder(seed, Material.Stone)),
        Stock.As("white boulder", seed => Boulder(seed, Material.Bone)),
        Stock.As("red boulder", seed => Boulder(seed, Material.Rust)),
        Stock.As("stone blocks", seed => Blocks(seed, 3, Material.Bone)),
        Stock.As("stack of blocks", seed => Blocks(seed, 5, Material.Bone)),
        Stock.As("tent", _ => Tent()),
        Stock.As("parasol", seed => Parasol(seed % 2 == 0 ? Material.Rose : Material.Teal)),
    ];

    private static Thing Cart()
    {
        var cart = new Canvas(64, 52);
        cart.Area("6,12! 10,4 32,1 50,4 55,12! 55,30! 6,30!", "teal4").Area("44,3! 50,5 55,12! 55,30! 44,30!", "teal3");
        for (var x = 12; x < 54; x += 9)
            cart.Line(x, 3, x - 2, 30, "teal2");
        cart.Rect(4, 29, 54, 8, "earth3")
            .Row(4, 29, 54, "earth5")
            .Row(4, 36, 54, "earth1")
            .Rect(16, 16, 22, 13, "earth1")
            .Rect(18, 18, 5, 9, "blood4")
            .Rect(24, 20, 4, 7, "gold5")
            .Rect(29, 18, 3, 9, "leaf4")
            .Rect(33, 21, 4, 6, "violet4");
        foreach (var x in (ReadOnlySpan<int>)[14, 46])
        {
            // Each disc covers the middle of the one before, leaving a dark edge, a brown rim and
            // a dark hollow for the spokes. Wheels come after the body because their tops, near
            // row 31, overlap its lower boards.
            cart.Oval(x, 39, 8.5, 8.5, "earth1").Oval(x, 39, 7, 7, "earth3").Oval(x, 39, 5, 5, "earth1");
            cart.Line(x - 6, 39, x + 5, 39, "earth4").Line(x, 33, x, 44, "earth4").Rect(x - 1, 38, 3, 3, "gold4");
        }
        return new(cart.Outline().ShadeOval(34, 47, 28, 4)) { Plan = ["####"], Foot = (-1, 50) };
    }

    private static Thing Crane()
    {
        var crane = new Canvas(72, 84);
        // The area filled with Ink.None cuts the space between the legs out again. It must come
        // before the braces, or it would erase them.
        crane.Area("14,78! 20,22! 25,22! 31,78!", "earth4")
            .Area("18,78! 21,30! 24,30! 27,78!", Ink.None)
            .Area("8,30! 10,26! 60,4! 63,8! 12,33!", "earth4")
            .Line(11, 32, 62, 9, "earth2");
        // Whole-number division pulls the ends inward with height, following the legs: the brace
        // at row 70 runs from 15 to 29, the one at row 34 from 19 to 25.
        for (var y = 34; y < 76; y += 12)
            crane.Line(15 + (76 - y) / 10, y, 29 - (76 - y) / 10, y + 9, "earth3").Row(16, y + 10, 13, "earth2");
        crane.Rect(6, 28, 9, 8, "stone3")
            .Row(6, 28, 9, "stone5")
            .Column(60, 9, 36, "bone3")
            .Rect(50, 45, 20, 14, "bone5")
            .Row(50, 45, 20, "bone6")
            .Rect(66, 46, 4, 13, "bone4")
            .Row(50, 58, 20, "bone3")
            .Line(60, 38, 51, 45, "bone3")
            .Line(60, 38, 69, 45, "bone3");
        return new(crane.Outline().ShadeOval(27, 77, 16, 4)) { Plan = ["##"], Foot = (7, 82) };
    }

    /// <summary>Leaning on a face of rock.</summary>
    private static Thing Ladder(int high)
    {
        var ladder = new Canvas(16, high);
        // The first and last rows stay empty, which leaves the outline room. Height 22 gives rungs
        // at rows 2, 7, 12 and 17.
        for (var y = 1; y < high - 1; y++)
        {
            if (y % 5 is 2 or 3)
                ladder.Row(4, y, 8, y % 5 == 2 ? "earth5" : "earth2");
            (ladder[2, y], ladder[3, y], ladder[12, y], ladder[13, y]) = ("earth5", "earth3", "earth4", "earth2");
        }
        return new(ladder.Outline()) { Plan = ["."], Foot = (0, high), IsFlat = true };
    }

    private static Thing Boulder(int seed, Material stone)
    {
        // The remainders give widths of 22, 27 or 32 and heights of 18 or 23. The extra 8 and 4
        // pixels of canvas hold the shade, which lies 4 pixels to the right of the stone.
        int wide = 22 + seed % 3 * 5, high = 18 + seed % 2 * 5;
        var boulder = new Canvas(wide + 8, high + 4);
        boulder.Map((x, y, _) =>
        {
            // Inside the ellipse r is below 1, and the noise roughens that edge. For a height of
            // 18 the ellipse would reach past row 20, so the test on y cuts it flat at the ground.
            double dx = (x - wide / 2.0) / (wide / 2.0),
                dy = (y - high * 0.58) / (high * 0.55),
                r = dx * dx + dy * dy + (Noise.At(x / 5.0, y / 5.0, seed) - 0.5) * 0.35;
            if (r > 1 || y > high)
                return Ink.None;
            // Light falls from the upper left. With neutral noise, dx and dy of -0.6 give 0.72 and
            // shade 6, the centre gives 4, and 0.6 each gives 2. The other noise seed keeps
            // blotches from repeating the edge.
            var light = -0.5 * dx - 0.7 * dy + (Noise.At(x / 6.0, y / 5.0, seed + 3) - 0.5) * 0.9;
            return new(stone, light > 0.6 ? 6 : light > 0.15 ? 5 : light > -0.3 ? 4 : light > -0.65 ? 3 : 2);
        });
        return Thing.Standing(boulder.Outline().ShadeOval(wide / 2.0 + 4, high, wide / 2.0, 4), wide > 26 ? 2 : 1);
    }

    /// <summary>Squared and numbered. The numbers have faded.</summary>
    private static Thing Blocks(int seed, int wide, Material stone)
    {
        const int LONG = 15, HIGH = 9;
        var stack = new Canvas(wide * LONG + 14, 48);
        // Five wide with seed 0 gives rows of 5, 3 and 3 blocks; seed 1 gives 4, 4 and 2. Rows
        // must go from the ground up, since each front covers the tops of the blocks below it.
        for (var row = 0; row < (wide > 3 ? 3 : 2); row++)
            for (var i = 0; i < wide - row - (seed + row) % 2; i++)
            {
                int x = 2 + i * LONG + row * (LONG / 2), y = 43 - (row + 1) * HIGH;
                stack.Rect(x, y, LONG - 1, HIGH - 1, new(stone, 4))
                    .Rect(x, y - 4, LONG - 1, 4, new(stone, 5))
                    .Row(x, y - 4, LONG - 1, new(stone, 6))
                    .Row(x, y, LONG - 1, new(stone, 6))
                    .Column(x + LONG - 2, y + 1, HIGH - 2, new(stone, 3))
                    .Row(x, y + HIGH - 2, LONG - 1, new(stone, 3));
                stack.Column(x + LONG - 1, y - 4, HIGH + 3, new(stone, 1)).Row(x, y + HIGH - 1, LONG, new(stone, 1));
                if (Noise.Hash(i, row, seed) < 0.4)
                    stack.Row(x + 4, y + 3, 4, new(stone, 3));
            }
        return Thing.Standing(stack.Outline().ShadeOval(wide * LONG / 2.0 + 5, 42, wide * LONG / 2.0, 4), wide > 3 ? 4 : 3);
    }

    private static Thing Tent()
    {
        var tent = new Canvas(56, 46);
        tent.Area("24,3! 46,38! 3,38!", "bone5")
            .Area("24,3! 46,38! 30,38!", "bone4")
            .Area("24,10! 31,38! 17,38!", "earth1")
            .Area("24,3! 18,38! 14,38!", "blood4")
            .Area("24,3! 38,38! 34,38!", "blood3")
            .Line(24, 0, 24, 8, "earth3");
        // Outline and shade come before the copy so that the night picture has both. The gold then
        // goes on the copy alone, inside the opening, and day and night differ nowhere else.
        tent.Outline().ShadeOval(30, 39, 24, 4);
        // Somebody reads inside.
        var lit = tent.Copy().Area("24,12! 30,37! 18,37!", "gold5").Area("24,20! 28,37! 20,37!", "gold6");
        return new(tent) { Plan = ["###"], Foot = (0, 42), AtNight = lit, Lamps = [(24, 30, 44), (24, 18, 8)] };
    }

    private static Thing Parasol(Material cloth)
    {
        var parasol = new Canvas(44, 44).Column(20, 12, 27, "earth4").Column(21, 12, 27, "earth2");
        parasol.Map((x, y, ink) =>
        {
            double dx = (x - 20.5) / 20, dy = (y - 16) / 13.0;
            // Outside the dome the old ink is returned, which keeps the pole below row 16.
            if (dx * dx + dy * dy > 1 || y > 16)
                return ink;
            // Asin turns the place across the dome into an angle, so panels narrow towards the
            // sides. Adding 1.6, just over half of pi, keeps the sum positive; the middle gives
            // 4.16, panel 4, which is coloured.
            var panel = (int)Math.Floor((Math.Asin(Math.Clamp(dx / Math.Sqrt(Math.Max(0.01, 1 - dy * dy)), -1, 1)) + 1.6) * 2.6);
            return panel % 2 == 0 ? new(cloth, dx > 0.35 ? 3 : y < 8 ? 5 : 4) : new(Material.Bone, dx > 0.35 ? 5 : 6);
        });
        return Thing.Standing(parasol.Outline().ShadeOval(25, 39, 17, 4));
    }
}
