/*
 * Turns outlines into a height map from which surface normals can be read, on a grid with several
 * samples to each unit of the outline. Include marks the cells inside, Inflate raises them, Press
 * adds ridges or grooves along a line, and Normal reads the slope. Press comes after Inflate,
 * whose closing square root would otherwise distort what was pressed.
 */
using System.Numerics;

namespace Quillmere.Workshop.Kit;

/// <summary>Heights over an outline: a tube gets a round section, a disc becomes a dome.</summary>
internal sealed class Cushion(int width, int height, int samples)
{
    private readonly bool[] _inside = new bool[width * height];
    private readonly float[] _heights = new float[width * height];

    public int Width => width;
    public int Height => height;
    public float Highest => _heights.Max();
    /// <summary>
    /// Only the flat index is checked, so x must stay below the width or the next row answers.
    /// </summary>
    public float this[int x, int y] => _heights[y * width + x];

    public bool Covers(int x, int y) => _inside[y * width + x];

    public void Include(Vector2[] outline, int left, int top)
    {
        var cuts = new List<float>();
        for (int j = 0; j < height; j++)
        {
            Shape.Cut(outline, top + (j + 0.5f) / samples, cuts);
            // A cell counts when its middle lies between two cuts: with left 0 and 4 samples, cuts
            // at 1 and 2 mark cells 4 to 7.
            for (int k = 0; k + 1 < cuts.Count; k += 2)
                for (int i = Math.Max(0, (int)MathF.Ceiling((cuts[k] - left) * samples - 0.5f)); i < width && left + (i + 0.5f) / samples < cuts[k + 1]; i++)
                    _inside[j * width + i] = true;
        }
    }

    /// <summary>A skin held at the rim and blown up from below, found by going over it again and again.</summary>
    public void Inflate()
    {
        float pressure = 2f / (samples * samples);
        int small = Math.Min(width, height);
        int rounds = Math.Clamp(small * 2, 30, 260);
        // Over-relaxation, a factor between 1 and 2, carries the rim's hold inwards in fewer
        // rounds.
        float haste = 2 / (1 + MathF.Sin(MathF.PI / Math.Max(8, small)));
        for (int round = 0; round < rounds; round++)
            for (int colour = 0; colour < 2; colour++)
                for (int j = 1; j < height - 1; j++)
                    for (int i = 1 + (j + colour & 1); i < width - 1; i += 2)
                    {
                        int k = j * width + i;
                        if (_inside[k])
                            _heights[k] += haste
                                * ((_heights[k - 1] + _heights[k + 1] + _heights[k - width] + _heights[k + width] + pressure) / 4 - _heights[k]);
                    }
        // Across a long strip the skin settles near r² - x², so its root is a half circle: 4 units
        // wide, 2 high.
        for (int k = 0; k < _heights.Length; k++)
            _heights[k] = MathF.Sqrt(MathF.Max(0, _heights[k]));
    }

    public void Press(Vector2[] line, int left, int top, float reach, float rise)
    {
        for (int j = 0; j < height; j++)
            for (int i = 0; i < width; i++)
                if (_inside[j * width + i])
                {
                    float away = Shape.Distance(new(left + (i + 0.5f) / samples, top + (j + 0.5f) / samples), line) / reach;
                    // Fades smoothly to nothing at the reach; halfway there, 0.5625 of the rise
                    // remains.
                    if (away < 1)
                        _heights[j * width + i] += rise * (1 - away * away) * (1 - away * away);
                }
    }

    public Vector3 Normal(int x, int y, float round)
    {
        float across = (this[Math.Min(x + 1, width - 1), y] - this[Math.Max(x - 1, 0), y]) * samples / 2;
        float down = (this[x, Math.Min(y + 1, height - 1)] - this[x, Math.Max(y - 1, 0)]) * samples / 2;
        return Vector3.Normalize(new(-across * round, -down * round, 1));
    }
}
