/*
 * Draws the lush plants offered by name in All, each on a canvas of its own that is outlined
 * before it becomes a Thing. Palm and Fern trace their leaves point by point along drooping
 * curves, Lily stacks flat areas, and HangingTree takes its crown from Foliage with a ramp of
 * Trees. Later strokes cover earlier ones, so the order of drawing is the order of depth. The seed
 * picks lean, colours or the place of ropes.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Everything that grows round the last pond, and is sweeter than it should be.</summary>
internal static class Jungle
{
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("palm", Palm),
        Stock.As("giant lily", seed => Lily(seed)),
        Stock.As("fern", Fern),
        Stock.As("hanging tree", HangingTree),
    ];

    private static Thing Palm(int seed)
    {
        var palm = new Canvas(76, 92);
        double lean = seed % 2 == 0 ? 8 : -7;
        for (var y = 26; y < 86; y++)
        {
            // The trunk bends more the higher it gets: with a lean of 8 it stands at 36 at the
            // foot, 38 halfway and 44 at the top.
            var x = 36 + (int)(lean * Math.Pow((86 - y) / 60.0, 1.5));
            palm.Row(x - 3, y, 6, y % 5 == 0 ? "earth1" : "earth3").Row(x - 3, y, 2, y % 5 == 0 ? "earth2" : "earth5").Row(x + 2, y, 1, "earth1");
        }
        // Must agree with the trunk's formula at row 26, or the leaves come loose from it.
        var (topX, topY) = (36 + lean, 26.0);
        for (var leaf = 0; leaf < 9; leaf++)
        {
            // Nine leaves fan from just below level on the left, through upright at leaf 4, to
            // just below level on the right; the seed tilts them all slightly.
            var turn = Math.PI * (1.02 - leaf * 0.13) + (seed % 3 - 1) * 0.05;
            for (var t = 0.0; t < 1; t += 0.02)
            {
                // The squared term bends the leaf down: the upright one climbs from row 26 to
                // about 20, then sinks to 24. Its half width grows from 1.7 to 4.6 before the
                // middle and closes to nothing at the tip.
                double x = topX + Math.Cos(turn) * t * 32, y = topY - Math.Sin(turn) * t * 22 + t * t * 20, half = 4.6 * Math.Sin(Math.PI * (0.12 + t * 0.88));
                // A step below one pixel leaves no gaps down the strip.
                for (var i = -half; i <= half; i += 0.7)
                    palm[(int)(x + i * 0.25), (int)(y + i)] = i < -half * 0.3 ? "moss5" : i < half * 0.35 ? "leaf4" : "leaf2";
                palm[(int)x, (int)y] = "moss5";
            }
        }
        foreach (var (x, y) in new[] { (-3, 4), (3, 5), (0, 7) })
            palm.Oval(topX + x, topY + y, 3, 3, "rust3").Oval(topX + x - 0.6, topY + y - 0.6, 1.6, 1.6, "rust5");
        return Thing.Standing(palm.Outline().ShadeOval(44, 86, 20, 5));
    }

    /// <summary>One could sleep in it. Somebody did, and smelled of it for years.</summary>
    private static Thing Lily(int seed)
    {
        var lily = new Canvas(44, 54);
        var petal = seed % 3 == 0 ? Material.Rose : seed % 3 == 1 ? Material.Violet : Material.Gold;
        lily.Area("21,50! 4,44 0,36! 10,38 20,46!", "leaf3")
            .Area("22,50! 36,46 43,38! 32,38 22,46!", "leaf2")
            .Rect(20, 26, 4, 25, "leaf3")
            .Column(20, 26, 25, "leaf5");
        // Petals go from the back to the front, and the front ones get lighter towards the heart,
        // which is stamped last.
        lily.Area("20,30! 6,26 2,10! 12,14 18,22!", new Ink(petal, 3))
            .Area("24,30! 38,26 42,10! 32,14 26,22!", new Ink(petal, 2))
            .Area("22,32! 10,24 14,4! 22,10 30,4! 34,24!", new Ink(petal, 4))
            .Area("22,30! 14,22 17,8! 22,12!", new Ink(petal, 5))
            .Area("22,31! 18,22 22,14 26,22!", new Ink(petal, 6));
        lily.Draw(Stamp.Draw("g=gold5 G=gold6", "G.g.G\n.g.g.\n..g.."), 20, 16);
        return Thing.Standing(lily.Outline().ShadeOval(24, 50, 13, 3));
    }

    private static Thing Fern(int seed)
    {
        var fern = new Canvas(34, 28);
        for (var blade = 0; blade < 9; blade++)
        {
            // Spreads nine fronds evenly from 0.08 to 0.92 of a half turn, so the middle one
            // stands upright.
            var turn = Math.PI * (0.08 + blade * 0.105);
            for (var t = 0.0; t < 1; t += 0.04)
            {
                double x = 16 + Math.Cos(turn) * t * 15, y = 25 - Math.Sin(turn) * t * 20 + t * t * 5;
                fern[(int)x, (int)y] = "leaf5";
                // Neighbouring fronds take turns in colour, which keeps them apart where they
                // cross near the root.
                fern[(int)x, (int)y + 1] = fern[(int)x - 1, (int)y + 1] = (blade + seed) % 2 == 0 ? "leaf3" : "moss4";
                if ((int)(t * 25) % 2 == 0)
                    fern[(int)x + 1, (int)y - 1] = "moss5";
            }
        }
        return Thing.Soft(fern.Outline());
    }

    /// <summary>A broad crown, and ropes of flowers down to the ground.</summary>
    private static Thing HangingTree(int seed)
    {
        var tree = new Canvas(96, 100);
        tree.Rect(42, 50, 10, 44, "earth3")
            .Column(42, 50, 44, "earth5")
            .Column(43, 50, 44, "earth4")
            .Column(50, 50, 44, "earth2")
            .Column(51, 50, 44, "earth1")
            .Area("42,80! 34,95! 47,92! 60,95! 52,80!", "earth3")
            .Area("42,80! 34,95! 42,93!", "earth4");
        // Comes after the trunk, so that leaves hide its flat top.
        new Foliage { Ramp = seed % 2 == 0 ? Trees.Dark : Trees.Green, Seed = seed * 3 + 1 }
            .Draw(tree, new(46, 28, 24), new(22, 36, 17, 4), new(70, 36, 17, 4), new(34, 46, 14, 8), new(58, 46, 14, 8));
        var dice = new Dice(seed + 11);
        for (var rope = 0; rope < 9; rope++)
        {
            // Ropes are nine columns apart and stray by two at most, so two of them never come
            // closer than five. They follow the crown and hang in front of it.
            int x = 10 + rope * 9 + dice.Roll(-2, 2), top = 46 + dice.Roll(-4, 5), length = dice.Roll(12, 30);
            Ink flower = dice.Pick<Ink>("rose5", "violet5", "gold5");
            // The sine sways the rope one column to either side, about once in thirteen rows, with
            // a flower on every fifth.
            for (var y = 0; y < length; y++)
                tree[x + (int)Math.Round(Math.Sin(y * 0.5)), top + y] = y % 5 == 4 ? flower : y % 2 == 0 ? "leaf4" : "leaf2";
            tree.Rect(x - 1, top + length, 3, 2, flower);
        }
        return Thing.Standing(tree.Outline().ShadeOval(52, 94, 26, 6));
    }
}
