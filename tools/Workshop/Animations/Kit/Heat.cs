using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Animations;

/// <summary>
/// Whatever shines is drawn as heat: strokes that melt into one outline, hottest where they are thickest. Places are counted from
/// the middle. Only at the end is the heat cut into the steps of a tone.
/// </summary>
internal sealed class Heat(int width = CellSheet.CELL, int height = CellSheet.CELL)
{
    private static readonly float[] _steps = [0, 0.17f, 0.38f, 0.6f, 0.82f];

    private readonly float[] _heat = new float[width * height];

    /// <summary>So many pictures; each is told how far the reel has come, from a little over 0 to a little under 1.</summary>
    public static Canvas[] Reel(int pictures, Tone tone, Action<Heat, float> draw, int width = CellSheet.CELL, int height = CellSheet.CELL) =>
        [.. Enumerable.Range(0, pictures).Select(i =>
        {
            var heat = new Heat(width, height);
            draw(heat, (i + 0.5f) / pictures);
            return heat.Paint(tone);
        })];

    public Heat Blob(Vector2 at, float radius, float power = 1, float flat = 1)
    {
        float reach = radius + 0.35f;
        if (radius <= 0)
            return this;
        var middle = at + new Vector2(width / 2, height / 2);
        for (int y = Math.Max(0, (int)(middle.Y - reach * flat)); y <= Math.Min(height - 1, middle.Y + reach * flat); y++)
            for (int x = Math.Max(0, (int)(middle.X - reach)); x <= Math.Min(width - 1, middle.X + reach); x++)
            {
                float far = new Vector2(x + 0.5f - middle.X, (y + 0.5f - middle.Y) / flat).Length() / reach;
                if (far < 1)
                    _heat[y * width + x] = MathF.Max(_heat[y * width + x], power * (1 - far * far * 0.45f - far * 0.55f));
            }
        return this;
    }

    /// <summary>Along a path from 0 to 1. Its half width is the thickest times the profile.</summary>
    public Heat Stroke(Func<float, Vector2> path, float thickest, Func<float, float> profile, float power = 1)
    {
        float length = Enumerable.Range(0, 12).Sum(i => Vector2.Distance(path(i / 12f), path((i + 1) / 12f)));
        int steps = 2 + (int)(length * 2);
        for (int i = 0; i <= steps; i++)
        {
            float part = MathF.Max(0, profile(i / (float)steps));
            Blob(path(i / (float)steps), thickest * part, power * (0.5f + 0.55f * part));
        }
        return this;
    }

    /// <summary>Pointed at both ends.</summary>
    public Heat Needle(Vector2 from, Vector2 to, float thickest, float power = 1) => Stroke(t => Vector2.Lerp(from, to, t), thickest, Ways.Swell, power);

    /// <summary>Broad at the root and pointed at the tip.</summary>
    public Heat Ray(Vector2 root, Vector2 tip, float thickest, float power = 1) => Stroke(t => Vector2.Lerp(root, tip, t), thickest, t => 1 - t, power);

    public Heat Ring(Vector2 at, float radius, float thickest, float flat = 1, float power = 1) =>
        Stroke(t => at + Ways.Toward(360 * t, radius, flat), thickest, _ => 1, power);

    /// <summary>Four long rays round a heart.</summary>
    public Heat Glint(Vector2 at, float size)
    {
        for (int i = 0; i < 4; i++)
            Ray(at, at + Ways.Toward(90 * i, size), 0.7f + size * 0.13f, 1.25f);
        return this;
    }

    /// <summary>Eats holes into it, as into a fire that goes out. With drift the holes travel upwards.</summary>
    public Heat Tear(float amount, float grain = 6, float drift = 0)
    {
        for (int i = 0; i < _heat.Length; i++)
            if (_heat[i] > 0)
                _heat[i] -= amount * (float)Noise.At(i % width / grain, (i / width + drift) / grain / 1.3, 5);
        return this;
    }

    public Canvas Paint(Tone tone) => new Canvas(width, height).Map((x, y, _) =>
    {
        int level = 0;
        while (level < _steps.Length && _heat[y * width + x] > _steps[level])
            level++;
        return level == 0 ? Ink.None : tone[level];
    });
}
