using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Field;

/// <summary>Grounds that people made: trodden earth, paving, planks, beds, hedges.</summary>
internal static class Paths
{
    private const int TILE = ChipsetLayout.TILE;
    private const string KEY = "a=earth6 b=earth4 c=earth3 g=leaf3 G=leaf4 m=moss5";

    private static readonly Canvas[] _marks =
    [
        Stamp.Draw(KEY, "bbbb.....\n.bbbbbbb.\n....bbbbb\n.....bb.."),
        Stamp.Draw(KEY, ".ab.....\n.bc..ab.\n.....cc."),
    ];

    /// <summary>Bright in the middle, darker at the rim, in the shade of the grass on the sunny side.</summary>
    public static Canvas Earth(Depth inside, int variant)
    {
        var tile = Paint((x, y) =>
        {
            double depth = inside(x, y), up = inside(x - 1.5, y - 2);
            return depth <= -1.6 ? Ink.None
                : depth <= 0 ? up < depth ? "leaf3" : Ink.None // the lip of the grass where it turns away from the light
                : up <= 0 ? "earth3"
                : depth < 2.2 + Grounds.Wave(x / 3.0, y / 3.0, 99, 4) ? "earth4" : "earth5";
        });
        return variant == 0 ? tile : tile.Draw(_marks[variant - 1], 3, 6);
    }

    /// <summary>Worn paving of whole stones; nine to a tile, for the pattern repeats.</summary>
    public static Canvas Cobbles(Depth inside, int variant) => Paint((x, y) =>
    {
        const int ACROSS = 3, ROWS = 4;
        const double WIDE = TILE / (double)ACROSS, HIGH = TILE / (double)ROWS;
        double best = 9, second = 9, toX = 0, toY = 0, middleX = 0, middleY = 0;
        var stone = 0;
        int column = (int)(x / WIDE), row = (int)(y / HIGH);
        for (var j = row - 2; j <= row + 2; j++)
            for (var i = column - 2; i <= column + 2; i++)
            {
                int a = (i + 2 * ACROSS) % ACROSS, b = (j + 2 * ROWS) % ROWS;
                double atX = (i + 0.5 + (j & 1) * 0.5 + (Noise.Hash(a, b, 1) - 0.5) * 0.4) * WIDE, atY = (j + 0.5 + (Noise.Hash(a, b, 2) - 0.5) * 0.3) * HIGH;
                double dx = (x + 0.5 - atX) / WIDE, dy = (y + 0.5 - atY) / HIGH, away = Math.Sqrt(dx * dx + dy * dy);
                if (away < best)
                    (second, best, toX, toY, stone, middleX, middleY) = (best, away, dx, dy, a * 7 + b + variant * 31, atX, atY);
                else if (away < second)
                    second = away;
            }
        // a stone belongs to the paving or it does not
        if (inside(Math.Clamp(middleX, 0, TILE - 1), Math.Clamp(middleY, 0, TILE - 1)) + (Noise.Hash(stone, 3) - 0.5) * 3 < -1)
            return Ink.None;
        if (second - best < 0.16)
            return inside(x, y) > -1.5 ? "earth4" : Ink.None;
        var light = -0.7 * toX - 0.9 * toY;
        var shade = light > 0.4 && Noise.Hash(stone, 4) > 0.6 ? 6 : light > -0.3 ? 5 : 4;
        return new Ink(Noise.Hash(stone, 5) < 0.14 ? Material.Stone : shade == 5 && Noise.Hash(stone, 5) > 0.7 ? Material.Earth : Material.Bone, shade);
    });

    /// <summary>Dug earth in furrows, for cabbages and whatever else grows at four o'clock.</summary>
    public static Canvas Furrows(Depth inside, int variant)
    {
        var tile = Paint((x, y) =>
        {
            var depth = inside(x, y);
            return depth <= -1 ? Ink.None : depth <= 0.6 ? "earth1" : (y % 4) switch { 0 => "earth1", 1 => "earth3", _ => "earth2" };
        });
        return variant == 0 ? tile : tile.Draw(variant == 1 ? Garden.Cabbage : Stamp.Draw("a=leaf5 b=leaf4 c=leaf3", ".a..a..a.\nabcabcabc\n.c..c..c."), 4, variant == 1 ? 4 : 6);
    }

    /// <summary>Boards on piles: a jetty where there is no water any more.</summary>
    public static Canvas Planks(Depth inside, int variant) => Paint((x, y) =>
    {
        double depth = inside(x, y), up = inside(x, y - 3);
        if (depth <= 0)
            return up > 0 ? x % 8 is 3 or 4 ? "earth1" : "earth0" : Ink.None;
        var board = y / 4;
        var tone = Noise.Hash(board, 3 + variant) < 0.3 ? 3 : 4;
        return inside(x, y + 1) <= 0 ? "earth2" : (y % 4) switch { 0 => new Ink(Material.Earth, tone + 1), 3 => "earth1", _ => Noise.Hash(x / 3, board, 8 + variant) < 0.12 ? new Ink(Material.Earth, tone - 1) : new Ink(Material.Earth, tone) };
    });

    /// <summary>A clipped hedge: light on top, dark towards us.</summary>
    public static Canvas Hedge(Depth inside, int variant) => Paint((x, y) =>
    {
        double depth = inside(x, y);
        if (depth <= -1)
            return Ink.None;
        int leaf = (int)(Noise.Hash((x + y / 2 % 2) / 2, y / 2, 5 + variant) * 10), front = 0;
        while (front < 6 && inside(x, y + front) > 0)
            front++;
        var shade = depth <= 0 ? 0 : front < 6 ? leaf < 3 ? 2 : 1 : inside(x, y - 2) <= 0 || inside(x - 2, y) <= 0 ? leaf < 5 ? 5 : 4 : leaf < 2 ? 4 : leaf < 8 ? 3 : 2;
        return shade >= 4 ? new Ink(Material.Moss, shade) : new Ink(Material.Leaf, shade);
    });

    internal static Canvas Paint(Func<int, int, Ink> ink) => new Canvas(TILE, TILE).Map((x, y, _) => ink(x, y));
}
