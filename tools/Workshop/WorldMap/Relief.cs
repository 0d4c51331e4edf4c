using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.WorldMap;

/// <summary>
/// Land with heights, seen from the south. It is painted row by row from the back to the front, so that hills hide what lies
/// behind them, and the light from the upper left shows which way a slope falls.
/// </summary>
internal sealed class Relief
{
    /// <summary>Slopes this steep, in pixels over four, are a shade or two lighter or darker.</summary>
    private const double GENTLE = 0.55, STEEP = 1.9;

    /// <summary>Mountains below the lower edge still rise into the picture.</summary>
    private const int BELOW = 60;

    private readonly int _width, _height;
    private readonly float[] _heights;
    private readonly List<(Canvas Picture, int X, int Y)> _standing = [];

    public Relief(int width, int height, Func<int, int, double> heightAt)
    {
        (_width, _height) = (width, height);
        float[] rough = [.. Enumerable.Range(0, width * (height + BELOW)).Select(i => (float)Math.Max(0, heightAt(i % width, i / width)))];
        _heights = [.. rough.Select((high, i) => i % width is 0 || i % width == width - 1 ? high : (rough[i - 1] + 2 * high + rough[i + 1]) / 4)];
    }

    public float HeightAt(int x, int y) => _heights[Math.Clamp(y, 0, _height + BELOW - 1) * _width + Math.Clamp(x, 0, _width - 1)];

    /// <summary>From -2, turned away from the sun, to 2.</summary>
    public int LightAt(int x, int y)
    {
        var slope = 0.8 * (HeightAt(x + 2, y) - HeightAt(x - 2, y)) + 0.45 * (HeightAt(x, y + 2) - HeightAt(x, y - 2)) + (Noise.Hash(x / 2, y, 17) - 0.5) * 0.5;
        return Math.Sign(slope) * (Math.Abs(slope) > STEEP ? 2 : Math.Abs(slope) > GENTLE ? 1 : 0);
    }

    /// <summary>Bare stone, and snow from a height on.</summary>
    public Ink Rock(int x, int y, double snowLine)
    {
        var light = LightAt(x, y);
        return HeightAt(x, y) > snowLine + Noise.At(x / 4.0, y / 5.0, 31) * 5
            ? light < 0 ? "sky5" : light == 0 ? "stone6" : "bone6"
            : new Ink(Material.Stone, 3 + light + (Noise.Hash(x / 2, y / 2, 32) < 0.14 ? -1 : 0));
    }

    /// <summary>Its foot in the middle of the last row.</summary>
    public void Stand(Canvas picture, int x, int y) => _standing.Add((picture, x, y));

    public Canvas Paint(Func<int, int, Ink> ground)
    {
        const int HIDDEN = 8;
        var (land, rows) = (new Canvas(_width, _height), new int[_width * _height]);
        var things = new Queue<(Canvas Picture, int X, int Y)>(_standing.OrderBy(thing => thing.Y));
        for (var y = 0; y < _height + BELOW; y++)
        {
            for (var x = 0; x < _width; x++)
            {
                var top = y - (int)HeightAt(x, y);
                if (top >= _height)
                    continue;
                // A ridge has a dark edge against whatever it hides.
                if (top > 0 && y - rows[(top - 1) * _width + x] > HIDDEN && land[x, top - 1] is { IsNone: false } behind)
                    land[x, top - 1] = behind.Step(-2);
                var ink = ground(x, y);
                for (var row = Math.Max(0, top); row <= Math.Min(y, _height - 1); row++)
                    (land[x, row], rows[row * _width + x]) = (ink, y);
            }
            while (things.TryPeek(out var thing) && thing.Y <= y)
                Draw(land, things.Dequeue());
        }
        return land;
    }

    private void Draw(Canvas land, (Canvas Picture, int X, int Y) thing)
    {
        var (picture, x, y) = thing;
        var (left, top) = (x - picture.Width / 2, y - (int)HeightAt(x, y) - picture.Height + 1);
        // whole villages throw no shade
        if (Enumerable.Range(0, picture.Width).Any(column => picture.Has(column, picture.Height - 1)))
            land.Map(left + 2, top + picture.Height - 3, picture.Width + 1, 3,
                (i, j, ink) => Math.Abs(i - x - 1.5) < picture.Width * 0.6 ? Light.Shadow[ink] : ink);
        land.Draw(picture, left, top);
    }
}

/// <summary>Mountains along a line: so high in its middle, and so wide. Spurs run down on both sides, and on hills they are broad and soft.</summary>
internal sealed class Ridge(string line, double high, double wide, int seed)
{
    private const double HILLS = 20;

    private readonly Vector2[] _line = Shape.Line(line);

    public double HeightAt(int x, int y)
    {
        var (far, along) = (double.MaxValue, 0);
        for (var i = 0; i < _line.Length; i++)
            if (Vector2.DistanceSquared(new(x, y), _line[i]) is var distance && distance < far)
                (far, along) = (distance, i);
        far = Math.Sqrt(far);
        if (far > wide)
            return 0;
        double ends = Math.Min(1, Math.Min(along + 2, _line.Length + 1 - along) / 7.0), peaks = 0.72 + 0.28 * Math.Sin(along * 0.9 + seed);
        double rise = high * ends * Math.Pow(1 - far / wide, 0.9);
        return high < HILLS ? rise * (0.35 + 0.65 * Noise.Rough(x / 30.0, y / 22.0, seed)) : rise * peaks * (0.4 + 0.45 * Fold(17, 15, 0) + 0.15 * Fold(7,
            6, 1));

        // A crest is where the noise turns round.
        double Fold(double across, double down, int turn) => 1 - Math.Abs(2 * Noise.At(x / across, y / down, seed + turn) - 1);
    }
}
