/*
 * Paints water in two passes: first each pixel gets its ink from its depth in the field and its
 * place under the far bank, then ripples are laid over the result. The frame shifts noise, dashes
 * and ripples, while the seed keeps the layout, so the frames belong to one another. Shallow water
 * has a lower bank and takes its middle from Bed.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// A brook or a lake. The far bank shows its earth, the bank on the light's side throws shade on the water, the other one
/// ends in wet sand and broken foam.
/// </summary>
internal sealed class Water : Ground
{
    private const int CELL = 18;
    private const string KEY = "a=sky5 b=sky6 c=sky3";

    private static readonly Canvas[] _ripples =
    [
        Stamp.Draw(KEY, "..aabbaa.\ncc......c"),
        Stamp.Draw(KEY, ".aba...\nc...ccc"),
        Stamp.Draw(KEY, "ccc......\n..aaa.ccc\n.......a."),
        Stamp.Draw(KEY, "...ccccc.\n.aaa....."),
    ];

    public bool IsShallow { get; init; }

    public override bool Flows => true;

    public override Terrain? Terrain => IsShallow ? Maps.Terrain.Shallows : Maps.Terrain.DeepWater;

    public override void Paint(Canvas land, Field inside, int frame, int seed)
    {
        Ink open = "sky4";
        var bank = IsShallow ? 2 : 5;
        land.Map((x, y, old) =>
        {
            var depth = inside[x, y];
            if (depth <= -1.4f)
                return old;
            var shady = inside[x - 2, y - 1] < depth - 0.7f;
            if (depth <= 0)
                return shady ? "leaf2" : depth > -0.7f ? "earth3" : old;
            var up = inside.Below(x, y, 9);
            var foam = depth + (Noise.At(x / 6.0, y / 6.0, seed + frame) - 0.5) * 1.6;
            // The first test that holds wins. For deep water, bank is 5: rows 1 and 5 are its dark
            // borders, 2 to 4 its earth, 6 and 7 its shade, and 8 a broken line that moves with
            // the frame.
            return up <= bank ? up == 1 || up == bank ? "earth1" : Noise.Hash(x / 2, up / 2, 4) < 0.3 ? "earth3" : "earth2"
                : up <= bank + 2 ? "sky2"
                : up <= bank + 3 && (x + frame) % 5 > 1 ? "sky3"
                : shady && depth < 1.2f ? "sky1"
                : shady && depth < 3 ? "sky3"
                : !shady && foam < 1.1 ? Noise.Hash(x / 2, y / 2, 5 + frame) < 0.7 ? "sky6" : "sky5"
                : !shady && foam < 2.2 ? "sky5"
                : IsShallow ? Bed(x, y, frame, seed)
                : open;
        });
        var dice = new Dice(seed);
        for (var y = 0; y < land.Height; y += CELL)
            for (var x = 0; x < land.Width; x += CELL)
            {
                // Roll all four before testing still, and never by frame: otherwise the cells
                // after this one would jump about between frames. Kind 3 in frame 2 draws ripple
                // 1, four pixels further right.
                var (kind, atX, atY, still) = (dice.Roll(0, 3), x + dice.Roll(0, 8), y + dice.Roll(0, 10), dice.Chance(0.25));
                if (!still)
                    Mark(land, _ripples[(kind + frame) % _ripples.Length], atX + frame * 2, atY, open);
            }
    }

    /// <summary>One sees the stones through a hand of water.</summary>
    private static Ink Bed(int x, int y, int frame, int seed)
    {
        int column = x / 5, row = y / 3;
        var stone = Noise.Hash(column, row, seed);
        int left = x - column * 5, top = y - row * 3;
        // Stones fill only the first two rows of each three. Glints need y % 6 == 2, which is a
        // third row, so they never cross a stone.
        return stone < 0.42 && left is > 0 and < 4 && top < 2 ? stone < 0.2 ? top == 0 ? "teal5" : "teal4" : top == 0 ? "bone5" : "sky3"
            : (x + frame * 3 + y * 7) % 41 < 4 && y % 6 == 2 ? "sky6" : "sky5";
    }
}
