using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// A region as its ground sees it: for every pixel the distance to the edge, and the edge frayed by noise that never
/// repeats. Positive is inside. It is measured tile by tile, when first asked for; far from the edge one measure serves a whole tile.
/// </summary>
/// <param name="rough">How many pixels the edge wanders.</param>
internal sealed class Field(Region region, int width, int height, float rough, int seed)
{
    private const int TILE = Landscape.TILE, COARSE = 4, ACROSS = TILE / COARSE + 1;

    /// <summary>So many tiles from the edge no ground cares how far exactly.</summary>
    private const float FAR = 2.5f;

    private static readonly float[] _farInside = Even(FAR * TILE), _farOutside = Even(-FAR * TILE);

    private readonly float[]?[] _tiles = new float[width / TILE * (height / TILE)][];

    public int Width => width;
    public int Height => height;

    /// <summary>How high over its foot the wall or cliff is that was painted at a place before; 0 on the flat.</summary>
    public Func<int, int, int> Rise { get; init; } = static (_, _) => 0;

    /// <summary>Beyond the map's edge everything goes on as it was.</summary>
    public float this[int x, int y]
    {
        get
        {
            (x, y) = (Math.Clamp(x, 0, width - 1), Math.Clamp(y, 0, height - 1));
            return Tile(x / TILE, y / TILE)[y % TILE * TILE + x % TILE];
        }
    }

    public bool Has(int x, int y) => this[x, y] > 0;

    /// <summary>How many rows up it is to the edge: 1 for the first row inside.</summary>
    public int Below(int x, int y, int most)
    {
        for (var up = 1; up <= most; up++)
            if (y - up >= 0 && !Has(x, y - up))
                return up;
        return most + 1;
    }

    /// <summary>How many rows it is from a place to the region, upwards (-1) or downwards (1); one more than the most if it is farther.</summary>
    public int RowsTo(int x, int y, int way, int most)
    {
        x = Math.Clamp(x, 0, width - 1);
        for (var rows = 1; rows <= most && y + rows * way is var at && at >= 0 && at < height; rows++)
        {
            var tile = Tile(x / TILE, at / TILE);
            if (tile == _farOutside)
                rows += way > 0 ? TILE - 1 - at % TILE : at % TILE;
            else if (tile[at % TILE * TILE + x % TILE] > 0)
                return rows;
        }
        return most + 1;
    }

    private float[] Tile(int column, int row) => _tiles[row * (width / TILE) + column] ??= Measure(column, row);

    private float[] Measure(int column, int row)
    {
        var middle = region.DepthAt(column + 0.5f, row + 0.5f);
        if (MathF.Abs(middle) > FAR)
            return middle > 0 ? _farInside : _farOutside;
        Span<float> coarse = stackalloc float[ACROSS * ACROSS];
        for (var i = 0; i < coarse.Length; i++)
            coarse[i] = region.DepthAt(column + i % ACROSS * COARSE / (float)TILE, row + i / ACROSS * COARSE / (float)TILE) * TILE;
        var depths = new float[TILE * TILE];
        for (var y = 0; y < TILE; y++)
            for (var x = 0; x < TILE; x++)
            {
                float u = (x % COARSE + 0.5f) / COARSE, v = (y % COARSE + 0.5f) / COARSE;
                var at = y / COARSE * ACROSS + x / COARSE;
                var depth = (coarse[at] * (1 - u) + coarse[at + 1] * u) * (1 - v) + (coarse[at + ACROSS] * (1 - u) + coarse[at + ACROSS + 1] * u) * v;
                if (rough > 0 && MathF.Abs(depth) < 12 + 2 * rough)
                    depth += rough * Fray(column * TILE + x, row * TILE + y);
                depths[y * TILE + x] = depth;
            }
        return depths;
    }

    private float Fray(int x, int y) => (float)(1.5 * (Noise.At(x / 4.2, y / 4.2, seed) - 0.5) + 2.1 * (Noise.At(x / 9.5, y / 9.5, seed + 3) - 0.5));

    private static float[] Even(float depth) => [.. Enumerable.Repeat(depth, TILE * TILE)];
}
