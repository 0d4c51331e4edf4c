using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// Trodden earth: bright in the middle, darker at the rim, in the shade of the grass on
/// the sunny side. People stand out on it, so it stays plain.
/// </summary>
internal sealed class Earth : Ground
{
    private const int CELL = 24;
    private const string KEY = "a=earth6 b=earth4 c=earth3 g=leaf3 m=moss5";

    private static readonly Ink TRODDEN = "earth5";

    private static readonly Canvas[] _marks =
    [
        Stamp.Draw(KEY, ".aa.\nabbc\n.cc."),
        Stamp.Draw(KEY, ".ab.....\n.bc..ab.\n.....cc."),
        Stamp.Draw(KEY, "..bbbb...\nbbbbbbbb.\n.bbb.bbbb"),
        Stamp.Draw(KEY, "bbb....\n..bbbbb"),
        Stamp.Draw(KEY, "m..m.\ngm.gm\n.ggg."),
        Stamp.Draw(KEY, "bbbb.....\n.bbbbbbb.\n....bbbbb\n.....bb.."),
    ];

    public override Terrain? Terrain => Maps.Terrain.Plain;

    public override void Paint(Canvas land, Field inside, int frame, int seed)
    {
        land.Map((x, y, old) =>
        {
            float depth = inside[x, y], up = inside[x - 1, y - 2];
            return depth <= -1.6f ? old
                : depth <= 0 ? up < depth ? "leaf3" : old // the lip of the grass where it turns away from the light
                : up <= 0 ? "earth3"
                : depth < 2.2 + 2 * (Noise.At(x / 3.0, y / 3.0, seed) - 0.5) ? "earth4"
                : TRODDEN;
        });
        var dice = new Dice(seed);
        for (var y = 0; y < land.Height; y += CELL)
            for (var x = 0; x < land.Width; x += CELL)
                if (dice.Chance(0.55))
                    Mark(land, dice.Pick<Canvas>(_marks), x + dice.Roll(0, CELL - 8), y + dice.Roll(0, CELL - 4), TRODDEN, dice.Chance(0.5));
    }
}
