using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What grows or lies on a turf.</summary>
internal enum Tufts { Grass, LongGrass, Leaves, Clover, Stones, Drifts }

/// <summary>
/// Open ground in any colours: broad stretches of a lighter and a darker kind that fray into each other blade by blade, and small
/// tufts on all three.
/// </summary>
/// <param name="Plain">Most of it.</param>
/// <param name="Light">Dry, high or sunny stretches; no more than a shade away.</param>
/// <param name="Dark">Damp or shady ones.</param>
internal sealed record Sward(Ink Plain, Ink Light, Ink Dark, Tufts Tufts = Tufts.Grass)
{
    /// <summary>Of the tufts; without it they are a shade lighter than what they stand on.</summary>
    public Ink? Tips { get; init; }

    public Ink[] Flowers { get; init; } = [];
}

/// <inheritdoc cref="Sward"/>
internal sealed class Turf(Sward sward) : Ground
{
    private const int CELL = 14;

    /// <summary>'b' is the light part, 'a' its dark foot.</summary>
    private static readonly Dictionary<Tufts, string[]> DRAWINGS = new()
    {
        [Tufts.Grass] = ["b..\n.ba", "..b\nb.a\n.a.", "a.a\n.a.", "..b...\nb.b..b\nab.bab\n.aaba.", ".b..b..\n.ab.b.b\nb.abab.\n.aaaa.."],
        [Tufts.LongGrass] =
        [
            "..b\n.b.\n.a.\na..", "..b..b\n.b..b.\n.a.a..\na..a..", "...b...b\n..b..bb.\nb.b.b.b.\n.ba.a.a.\n.a.aaa..", "..b.b\n.b.b.\n.a.a.\naaa..",
        ],
        [Tufts.Leaves] = ["bb.\n.ba", ".b\nba", "bb...\nabb..\n.a..b\n...ba", ".bb..b.\nbba.bba\n.a...a."],
        [Tufts.Clover] = ["bb\naa", ".bb..\n.aabb\nbb.aa\naa...", "b.b.b\n.bbb.\nbabab\n.aaa.", "..b..\nb.b.b\nabbba\n.aaa."],
        [Tufts.Stones] = ["ba", "b.b\n.a.", ".bb.\nbbba\n.aa.", "bb...\naa.ba", "aaa...\n...aaa"],
        [Tufts.Drifts] = ["b", ".bbb..\na...aa", "..bbbb...\nbb....bb.\n.aaaa...a", "aa..\n..aa"],
    };

    /// <summary>From 0, bare, to 1, overgrown.</summary>
    public double Wild { get; init; } = 0.5;

    public override Terrain? Terrain => Maps.Terrain.Plain;

    public override void Paint(Canvas land, Field inside, int frame, int seed)
    {
        land.Map((x, y, old) => inside.Has(x, y) ? Stretch(x, y, seed)
            : inside[x, y] > -1.2f && !old.IsNone && old != sward.Plain && old != sward.Light && old != sward.Dark ? sward.Dark.Step(-1) : old);
        var dice = new Dice(seed);
        Canvas[] flowers = [.. sward.Flowers.Select(petal => Stamp.Draw($"p={petal} q={petal.Step(-1)} a={sward.Dark.Step(-1)}", "pp.\npq.\n.a."))];
        foreach (var on in new[] { sward.Plain, sward.Light, sward.Dark }.Distinct())
        {
            Canvas[] tufts = [.. DRAWINGS[sward.Tufts].Select(rows => Stamp.Draw($"a={on.Step(-1)} b={sward.Tips ?? on.Step(1)}", rows))];
            for (var y = 0; y < land.Height; y += CELL)
                for (var x = 0; x < land.Width; x += CELL)
                {
                    var rich = Noise.At(x / 52.0, y / 42.0, seed) + (Wild - 0.5) * 0.7;
                    var isInBloom = flowers.Length > 0 && rich is > 0.56 and < 0.66 && dice.Chance(0.4);
                    for (var i = rich > 0.68 || isInBloom ? 3 : rich > 0.48 || dice.Chance(0.25) ? 1 : 0; i > 0 && inside.Has(x, y); i--)
                    {
                        var mark = isInBloom
                            ? flowers[(int)(Noise.At(x / 90.0, y / 90.0, seed + 5) * flowers.Length)]
                            : dice.Pick<Canvas>(rich > 0.6 ? tufts : tufts.AsSpan(0, 2));
                        Mark(land, mark, x + dice.Roll(0, CELL - 3), y + dice.Roll(0, CELL - 3), on, dice.Chance(0.5));
                    }
                }
        }
    }

    private Ink Stretch(int x, int y, int seed)
    {
        var fray = sward.Tufts is Tufts.Grass or Tufts.LongGrass ? Noise.Hash(x, (y + x * 7) / 3, seed) * 0.035
            : sward.Tufts == Tufts.Drifts ? (x + y) % 2 * 0.012 : Noise.Hash(x / 3, y / 2, seed) * 0.045;
        return (Noise.Rough(x / 96.0, y / 60.0, seed + 1) + fray) switch { > 0.63 => sward.Light, < 0.41 => sward.Dark, _ => sward.Plain };
    }
}
