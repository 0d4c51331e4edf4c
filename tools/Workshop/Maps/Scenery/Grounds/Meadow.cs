/*
 * Paints a flat green and scatters blades, tufts and flowers over it by cell. Paint lays the green
 * first, then walks the cells in a fixed order with one seeded dice, and a slow noise decides how
 * much grows in each. The local Put draws from that same dice, so the number and order of its
 * calls shape what later cells get.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A calm flat green with small clumps: warm light blades on a cool dark foot. Rich and plain stretches, so that the eye can rest.</summary>
internal sealed class Meadow : Ground
{
    private const int CELL = 16;
    private const string KEY = "a=leaf3 b=moss5 c=leaf5 w=bone6 y=gold5 v=violet4 r=rose4";

    private static readonly Ink GREEN = "leaf4";

    private static readonly Canvas[] _blades =
    [
        Stamp.Draw(KEY, "b..\n.ba"),
        Stamp.Draw(KEY, "..b\nb.a\n.a."),
        Stamp.Draw(KEY, "c.c\n.a."),
        Stamp.Draw(KEY, "a.a\n.a."),
    ];

    private static readonly Canvas[] _tufts =
    [
        Stamp.Draw(KEY, "..b...\nb.b..b\nab.bab\n.aaba.\n...a.."),
        Stamp.Draw(KEY, ".b..b..\n.ab.b.b\nb.abab.\n.aaaa.."),
        Stamp.Draw(KEY, "b...b\n.b.ba\n.aba.\n..a.."),
    ];

    private static readonly Canvas[] _flowers =
    [
        Stamp.Draw(KEY, "wy.\nww.\n.a."),
        Stamp.Draw(KEY, "yy.\nyya\n.a."),
        Stamp.Draw(KEY, "v.v\n.va\n.a."),
    ];

    /// <summary>From 0, a lawn, to 1, nobody has mown here since Tuesday.</summary>
    public double Wild { get; init; } = 0.5;

    public override Terrain? Terrain => Maps.Terrain.Plain;

    public override void Paint(Canvas land, Field inside, int frame, int seed)
    {
        // Up to 1.2 pixels outside, other painted ground gets a dark rim. Leaf and moss are left
        // alone, so no line is drawn between two greens.
        land.Map((x, y, old) =>
            inside.Has(x, y) ? GREEN : inside[x, y] > -1.2f && !old.IsNone && old.Material is not (Material.Leaf or Material.Moss) ? "leaf2" : old);
        var dice = new Dice(seed);
        for (var y = 0; y < land.Height; y += CELL)
            for (var x = 0; x < land.Width; x += CELL)
            {
                // Wild moves the noise by up to 0.35 either way. At 0, noise of 0.9 gives 0.55,
                // which is blades and perhaps a tuft; at 1 it gives 1.25, which is three tufts.
                var rich = Noise.At(x / 52.0, y / 42.0, seed) + (Wild - 0.5) * 0.7;
                if (rich > 0.68)
                    for (var i = 0; i < 3; i++)
                        Put(_tufts);
                else if (rich > 0.48)
                {
                    Put(dice.Chance(0.25) ? _tufts : _blades);
                    if (dice.Chance(0.6))
                        Put(_blades);
                }
                else if (dice.Chance(0.14))
                    Put(_blades);
                // The kind of flower comes from a slower noise, so nearby cells share one. The
                // factor 2.99 keeps the index at 2 or below even when the noise is 1.
                if (rich is > 0.56 and < 0.68 && dice.Chance(0.4))
                    for (var i = 0; i < 3; i++)
                        Put([_flowers[(int)(Noise.At(x / 90.0, y / 90.0, seed + 5) * 2.99)]]);

                void Put(Canvas[] drawings) =>
                    Mark(land, dice.Pick<Canvas>(drawings), x + dice.Roll(0, CELL - 4), y + dice.Roll(0, CELL - 4), GREEN, dice.Chance(0.5));
            }
    }
}
