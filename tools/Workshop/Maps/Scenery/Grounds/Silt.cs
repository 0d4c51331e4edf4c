/*
 * Paints dried mud with cracked plates and a few finds. Paint handles the border itself and leaves
 * the inner floor to Crack, which finds the nearest and second nearest plate for a pixel and
 * darkens the line between them. The finds are strewn afterwards with seeded dice, and are given
 * DRY, the ink that Crack returns for unbroken mud.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>The floor of a sea that went away: dry mud in plates, with a shell here and there.</summary>
internal sealed class Silt : Ground
{
    private const double WIDE = 15, HIGH = 10;
    private const int CELL = 28;

    private static readonly Ink DRY = "bone4";

    private static readonly Canvas[] _finds =
    [
        Stamp.Draw("a=bone6 b=rose5 c=bone2", ".aba\nabab\n.cc."),
        Stamp.Draw("a=bone6 b=bone5 c=bone2", ".a.\naba\n.c."),
        Stamp.Draw("a=leaf4 b=leaf3 c=moss5", "c..a..\nba.ab.\n.bab.."),
        Stamp.Draw("a=leaf4 b=leaf3 c=moss5", ".c..\na.ca\nbab."),
        Stamp.Draw("a=stone5 b=stone4 c=bone2", ".ab\nabb\n.cc"),
    ];

    /// <summary>Cracks are few where people walk.</summary>
    public double Cracked { get; init; } = 0.5;

    public override Terrain? Terrain => Maps.Terrain.Plain;

    public override void Paint(Canvas land, Field inside, int frame, int seed)
    {
        land.Map((x, y, old) =>
        {
            var depth = inside[x, y];
            // Outside, only grass or moss within 1.4 pixels is darkened. Inside, the upper and
            // left edges are darkest, as if the floor lay a little lower than its surroundings.
            return depth <= 0 ? depth > -1.4f && old.Material is (Material.Leaf or Material.Moss) ? "leaf3" : old
                : !inside.Has(x, y - 2) || !inside.Has(x - 2, y) ? "bone2" : depth < 2.4f ? "bone3" : Crack(x, y, seed);
        });
        var dice = new Dice(seed);
        for (var y = 0; y < land.Height; y += CELL)
            for (var x = 0; x < land.Width; x += CELL)
                if (dice.Chance(0.8))
                    Mark(land, dice.Pick<Canvas>(_finds), x + dice.Roll(0, CELL), y + dice.Roll(0, CELL), DRY, dice.Chance(0.5));
    }

    private Ink Crack(int x, int y, int seed)
    {
        // The cast cuts towards zero, which is the right cell only while x and y are not negative.
        int row = (int)(y / HIGH), column = (int)(x / WIDE);
        double best = 9, second = 9, down = 0;
        for (var j = row - 1; j <= row + 1; j++)
            for (var i = column - 1; i <= column + 1; i++)
            {
                double dx = x / WIDE - i - 0.15 - Noise.Hash(i, j, seed) * 0.7,
                    dy = y / HIGH - j - 0.15 - Noise.Hash(i, j, seed + 1) * 0.7,
                    away = Math.Sqrt(dx * dx + dy * dy);
                // Keeps the height relative to the nearest middle, which later tells the upper lip
                // of a plate from the lower.
                if (away < best)
                    (second, best, down) = (best, away, dy);
                else if (away < second)
                    second = away;
            }
        // Cracked is the share of the noise that counts as dry: at 0 the mud stays whole, and a
        // higher value spreads the cracks.
        var dry = Noise.At(x / 40.0, y / 34.0, seed + 4) < Cracked;
        // Under 0.09 is the crack itself, up to 0.2 its lip, lit only above the plate's middle.
        // Distances of 0.30 and 0.45 differ by 0.15, so that is a lip.
        return !dry || second - best > 0.2 ? DRY : second - best < 0.09 ? "bone3" : down < 0 ? "bone5" : DRY;
    }
}
