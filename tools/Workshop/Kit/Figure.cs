using System.Numerics;

namespace Quillmere.Workshop.Kit;

/// <summary>
/// Puts forms, lines and stamps on top of each other and finishes the figure the way one would by hand: shadows
/// between parts, inner lines, an outline that is lighter towards the light, and no lonely pixels.
/// </summary>
public sealed class Figure(int width, int height)
{
    private readonly record struct Part(string Group, Edge Edge, int Casts, bool Outlined);

    private static readonly (int X, int Y)[] _sides = [(1, 0), (0, 1), (-1, 0), (0, -1)];

    private readonly Tone?[] _tones = new Tone?[width * height];
    private readonly int[] _levels = new int[width * height], _owners = new int[width * height];
    private readonly bool[] _details = new bool[width * height];
    private readonly List<Part> _parts = [new("", Edge.None, 0, false)];

    /// <summary>Draws everything larger or smaller. The figure is cut anew for every size, so it stays crisp: turn icons are made this way.</summary>
    public float Zoom { get; init; } = 1;

    /// <summary>Room on all sides, for the outline.</summary>
    public int Margin { get; init; }

    /// <summary>Turns the figure round, but not the light on it.</summary>
    public bool Mirrored { get; init; }

    /// <summary>Parts so far; handy for giving each a group of its own.</summary>
    public int Count => _parts.Count;

    public Figure Add(Form form)
    {
        _parts.Add(new(form.Group, form.Edge, form.Casts, true));
        form.Rasterise(Placed, Zoom, (x, y, level) => Set(x, y, form.Tone, level, detail: false));
        return this;
    }

    /// <summary>A line one pixel wide without corners. Within: only on that group. Bare: it gets no outline.</summary>
    public Figure Line(Tone tone, int level, Vector2[] line, string? within = null, bool bare = false, Edge edge = Edge.None)
    {
        _parts.Add(new(within ?? "", edge, 0, !bare));
        var spots = new List<(int X, int Y)>();
        for (int i = 0; i + 1 < line.Length; i++)
        {
            Vector2 from = Placed(line[i]), to = Placed(line[i + 1]);
            int steps = Math.Max(1, (int)((to - from).Length() * 4));
            for (int s = 0; s <= steps; s++)
            {
                var at = Vector2.Lerp(from, to, s / (float)steps);
                var spot = ((int)MathF.Floor(at.X), (int)MathF.Floor(at.Y));
                if (spots.Count == 0 || spots[^1] != spot)
                    spots.Add(spot);
            }
        }
        for (int i = 1; i + 1 < spots.Count; i++)
            if (Math.Abs(spots[i - 1].X - spots[i + 1].X) == 1 && Math.Abs(spots[i - 1].Y - spots[i + 1].Y) == 1)
                spots.RemoveAt(i);
        foreach (var (x, y) in spots)
            Set(x, y, tone, level, detail: true, within);
        return this;
    }

    /// <summary>
    /// Marks on a surface: + makes what is there one step lighter, - one step darker. The same scar, bristle or
    /// stitch works on every tone and in every light.
    /// </summary>
    public Figure Texture(string rows, string group, params ReadOnlySpan<Vector2> places)
    {
        string[] lines = Turned(rows);
        foreach (var place in places)
            for (int j = 0; j < lines.Length; j++)
                for (int i = 0; i < lines[j].Length; i++)
                {
                    int x = (int)Placed(place).X - (Mirrored ? lines[j].Length : 0) + i, y = (int)Placed(place).Y + j;
                    if (lines[j][i] is not ('+' or '-') || Owner(x, y) == 0 || _parts[Owner(x, y)].Group != group)
                        continue;
                    int k = y * width + x;
                    _levels[k] = Math.Clamp(_levels[k] + (lines[j][i] == '+' ? 1 : -1), 1, 5);
                    _details[k] = true;
                }
        return this;
    }

    /// <summary>What a group shows inside an outline takes another tone; its light stays.</summary>
    public Figure Mark(Tone tone, Vector2[] outline, string group)
    {
        var placed = Array.ConvertAll(outline, Placed);
        var cuts = new List<float>();
        for (int y = 0; y < height; y++)
        {
            Shape.Cut(placed, y + 0.5f, cuts);
            for (int i = 0; i + 1 < cuts.Count; i += 2)
                for (int x = (int)MathF.Round(cuts[i]); x + 0.5f < cuts[i + 1]; x++)
                    if (Owner(x, y) > 0 && _parts[Owner(x, y)].Group == group)
                        _tones[y * width + x] = tone;
        }
        return this;
    }

    /// <summary>Pixels written as text, with their upper left corner at a place. A character without a tone leaves what is there.</summary>
    public Figure Stamp(string rows, IReadOnlyDictionary<char, (Tone Tone, int Level)> key, Vector2 at,
        string? within = null, bool outlined = true, Edge edge = Edge.None, string group = "")
    {
        _parts.Add(new(within ?? group, edge, 0, outlined));
        string[] lines = Turned(rows);
        int left = (int)MathF.Round(Placed(at).X) - (Mirrored ? lines.Max(line => line.Length) : 0), top = (int)MathF.Round(Placed(at).Y);
        for (int j = 0; j < lines.Length; j++)
            for (int i = 0; i < lines[j].Length; i++)
                if (key.TryGetValue(lines[j][i], out var ink))
                    Set(left + i, top + j, ink.Tone, ink.Level, detail: true, within);
        return this;
    }

    public Canvas Finish(bool outline = true)
    {
        MeltLonelyPixels();
        var canvas = new Canvas(width, height);
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
                if (_tones[y * width + x] is { } tone)
                    canvas[x, y] = tone[_details[y * width + x] ? _levels[y * width + x] : Lit(x, y)];
        if (outline)
            Outline(canvas);
        return canvas;
    }

    private Vector2 Placed(Vector2 point) => new(Mirrored ? width - Margin - point.X * Zoom : Margin + point.X * Zoom, Margin + point.Y * Zoom);

    private string[] Turned(string rows)
    {
        string[] lines = Kit.Stamp.Rows(rows);
        int wide = lines.Max(line => line.Length);
        return Mirrored ? [.. lines.Select(line => string.Concat(line.PadRight(wide).Reverse()))] : lines;
    }

    private void Set(int x, int y, Tone tone, int level, bool detail, string? within = null)
    {
        if ((uint)x >= (uint)width || (uint)y >= (uint)height)
            return;
        int k = y * width + x;
        if (within != null && (_tones[k] == null || _parts[_owners[k]].Group != within))
            return;
        (_tones[k], _levels[k], _owners[k], _details[k]) = (tone, level, _parts.Count - 1, detail);
    }

    /// <summary>The part that a pixel shows; 0 where nothing is.</summary>
    private int Owner(int x, int y) => (uint)x < (uint)width && (uint)y < (uint)height && _tones[y * width + x] != null ? _owners[y * width + x] : 0;

    private int Lit(int x, int y)
    {
        int k = y * width + x;
        int me = _owners[k];
        int lit = Math.Max(1, _levels[k] - (InShadow(x, y, me) ? 1 : 0));
        foreach (var (dx, dy) in _sides)
        {
            int other = Owner(x + dx, y + dy);
            if (other <= me || _parts[other].Edge == Edge.None || _parts[other].Group != "" && _parts[other].Group == _parts[me].Group)
                continue;
            lit = Math.Min(lit, _parts[other].Edge == Edge.Soft ? Math.Max(1, _levels[k] - 1) : dx + dy > 0 ? 1 : 0);
        }
        return lit;
    }

    /// <summary>Whether a part that lies in front, up and to the left, throws its shadow here.</summary>
    private bool InShadow(int x, int y, int me)
    {
        for (int far = 1; far <= 3; far++)
            if (Throws(x - far, y - far, far) || Throws(x, y - far, far) || Throws(x - far, y - far + 1, far))
                return true;
        return false;

        bool Throws(int i, int j, int far)
        {
            int other = Owner(i, j);
            return other > me && _parts[other].Casts >= far && _parts[other].Group != _parts[me].Group;
        }
    }

    private void Outline(Canvas canvas)
    {
        bool Lined(int x, int y) => _parts[Owner(x, y)].Outlined;
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
            {
                if (_tones[y * width + x] != null)
                    continue;
                bool right = Lined(x + 1, y), below = Lined(x, y + 1), left = Lined(x - 1, y), above = Lined(x, y - 1);
                if (!(right || below || left || above))
                    continue;
                int k = above ? (y - 1) * width + x : left ? y * width + x - 1 : below ? (y + 1) * width + x : y * width + x + 1;
                canvas[x, y] = _tones[k]![!left && !above && _levels[k] >= 3 ? 1 : 0];
            }
    }

    /// <summary>A pixel that differs from all its neighbours in the same part joins them.</summary>
    private void MeltLonelyPixels()
    {
        for (int turn = 0; turn < 2; turn++)
        {
            int[] before = (int[])_levels.Clone();
            for (int y = 1; y < height - 1; y++)
                for (int x = 1; x < width - 1; x++)
                {
                    int k = y * width + x;
                    if (_tones[k] == null || _details[k])
                        continue;
                    int count = 0, same = 0, sum = 0;
                    foreach (var (dx, dy) in _sides)
                    {
                        int q = k + dy * width + dx;
                        if (_tones[q] != _tones[k] || _owners[q] != _owners[k] || _details[q])
                            continue;
                        count++;
                        sum += before[q];
                        same += before[q] == before[k] ? 1 : 0;
                    }
                    if (count >= 2 && same == 0)
                        _levels[k] = (int)MathF.Round(sum / (float)count);
                }
        }
    }
}
