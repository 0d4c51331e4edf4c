using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// A region as its ground sees it: for every pixel the distance to the edge, and the edge frayed by noise that never
/// repeats. Positive is inside.
/// </summary>
internal sealed class Field
{
    public const float FAR = 99;

    private const int TILE = 16, COARSE = 4;

    private readonly float[] _depth;

    /// <param name="rough">How many pixels the edge wanders.</param>
    public Field(Region region, int width, int height, float rough, int seed)
    {
        (Width, Height) = (width, height);
        _depth = new float[width * height];
        int columns = width / COARSE + 2, rows = height / COARSE + 2;
        var coarse = new float[columns * rows];
        for (var y = 0; y < rows; y++)
            for (var x = 0; x < columns; x++)
                coarse[y * columns + x] = region.DepthAt(x * COARSE / (float)TILE, y * COARSE / (float)TILE) * TILE;
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
            {
                float u = (x + 0.5f) / COARSE, v = (y + 0.5f) / COARSE;
                int column = (int)u, row = (int)v, at = row * columns + column;
                u -= column;
                v -= row;
                var depth = (coarse[at] * (1 - u) + coarse[at + 1] * u) * (1 - v) + (coarse[at + columns] * (1 - u) + coarse[at + columns + 1] * u) * v;
                if (rough > 0 && MathF.Abs(depth) < 12 + 2 * rough)
                    depth += rough * Fray(x, y, seed);
                _depth[y * width + x] = depth;
            }
    }

    public int Width { get; }
    public int Height { get; }

    /// <summary>Beyond the map's edge everything goes on as it was.</summary>
    public float this[int x, int y] => _depth[Math.Clamp(y, 0, Height - 1) * Width + Math.Clamp(x, 0, Width - 1)];

    public bool Has(int x, int y) => this[x, y] > 0;

    /// <summary>How many rows up it is to the edge: 1 for the first row inside.</summary>
    public int Below(int x, int y, int most)
    {
        for (var up = 1; up <= most; up++)
            if (y - up >= 0 && !Has(x, y - up))
                return up;
        return most + 1;
    }

    private static float Fray(int x, int y, int seed) =>
        (float)(1.5 * (Noise.At(x / 4.2, y / 4.2, seed) - 0.5) + 2.1 * (Noise.At(x / 9.5, y / 9.5, seed + 3) - 0.5));
}
