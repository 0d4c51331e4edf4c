using System.Numerics;

namespace Quillmere.Workshop.Kit;

/// <summary>A picture made of inks. Reading outside its edges finds nothing there, writing outside does nothing.</summary>
public sealed class Canvas(int width, int height)
{
    private readonly Ink[] _pixels = new Ink[width * height];

    public int Width => width;
    public int Height => height;

    /// <summary>Nothing has been drawn.</summary>
    public bool IsEmpty => Array.TrueForAll(_pixels, static ink => ink.IsNone);

    public Ink this[int x, int y]
    {
        get => Holds(x, y) ? _pixels[y * width + x] : Ink.None;
        set
        {
            if (Holds(x, y))
                _pixels[y * width + x] = value;
        }
    }

    public bool Holds(int x, int y) => (uint)x < (uint)width && (uint)y < (uint)height;

    /// <summary>Whether something solid is there; shadows and glows don't count.</summary>
    public bool Has(int x, int y) => this[x, y].IsSolid;

    public Canvas Fill(Ink ink)
    {
        Array.Fill(_pixels, ink);
        return this;
    }

    public Canvas Rect(int x, int y, int w, int h, Ink ink)
    {
        for (int j = y; j < y + h; j++)
            for (int i = x; i < x + w; i++)
                this[i, j] = ink;
        return this;
    }

    public Canvas Row(int x, int y, int length, Ink ink) => Rect(x, y, length, 1, ink);

    public Canvas Column(int x, int y, int length, Ink ink) => Rect(x, y, 1, length, ink);

    /// <summary>The border of a rectangle, one pixel wide.</summary>
    public Canvas Frame(int x, int y, int w, int h, Ink ink) =>
        Row(x, y, w, ink).Row(x, y + h - 1, w, ink).Column(x, y, h, ink).Column(x + w - 1, y, h, ink);

    public Canvas Line(int x, int y, int toX, int toY, Ink ink)
    {
        int dx = Math.Abs(toX - x), dy = -Math.Abs(toY - y), stepX = x < toX ? 1 : -1, stepY = y < toY ? 1 : -1, error = dx + dy;
        while (true)
        {
            this[x, y] = ink;
            if (x == toX && y == toY)
                return this;
            int twice = 2 * error;
            if (twice >= dy)
                (error, x) = (error + dy, x + stepX);
            if (twice <= dx)
                (error, y) = (error + dx, y + stepY);
        }
    }

    /// <summary>An ellipse round a centre. A pixel belongs to it when its middle does.</summary>
    public Canvas Oval(double x, double y, double rx, double ry, Ink ink)
    {
        for (int j = (int)Math.Floor(y - ry); j <= y + ry; j++)
            for (int i = (int)Math.Floor(x - rx); i <= x + rx; i++)
            {
                double dx = (i + 0.5 - x) / rx, dy = (j + 0.5 - y) / ry;
                if (dx * dx + dy * dy <= 1)
                    this[i, j] = ink;
            }
        return this;
    }

    /// <summary>Fills an outline: "0,4! 8,0! 8,9!" has sharp corners, a point without ! is rounded.</summary>
    public Canvas Area(string outline, Ink ink) => Area(Shape.Curve(outline), (_, _) => ink);

    public Canvas Area(ReadOnlySpan<Vector2> outline, Ink ink) => Area(outline, (_, _) => ink);

    public Canvas Area(ReadOnlySpan<Vector2> outline, Func<int, int, Ink> ink)
    {
        var (top, bottom) = (float.MaxValue, float.MinValue);
        foreach (var point in outline)
            (top, bottom) = (MathF.Min(top, point.Y), MathF.Max(bottom, point.Y));
        var cuts = new List<float>();
        for (int y = Math.Max(0, (int)MathF.Floor(top)); y <= Math.Min(height - 1, (int)bottom); y++)
        {
            Shape.Cut(outline, y + 0.5f, cuts);
            for (int i = 0; i + 1 < cuts.Count; i += 2)
                for (int x = (int)MathF.Ceiling(cuts[i] - 0.5f); x + 0.5f < cuts[i + 1]; x++)
                    this[x, y] = ink(x, y);
        }
        return this;
    }

    /// <summary>Lays another picture over this one, turned round or in other inks if wished. Its shadows darken what is below.</summary>
    public Canvas Draw(Canvas other, int x, int y, bool flip = false, InkTable? through = null)
    {
        for (int j = 0; j < other.Height; j++)
            for (int i = 0; i < other.Width; i++)
            {
                var ink = other[flip ? other.Width - 1 - i : i, j];
                if (ink.IsNone)
                    continue;
                if (through != null)
                    ink = through[ink];
                this[x + i, y + j] = ink == Ink.Shadow && Has(x + i, y + j) ? Light.Shadow[this[x + i, y + j]] : ink;
            }
        return this;
    }

    public Canvas Cut(int x, int y, int w, int h)
    {
        var piece = new Canvas(w, h);
        for (int j = 0; j < h; j++)
            for (int i = 0; i < w; i++)
                piece[i, j] = this[x + i, y + j];
        return piece;
    }

    public Canvas Copy()
    {
        var copy = new Canvas(width, height);
        _pixels.CopyTo(copy._pixels, 0);
        return copy;
    }

    public Canvas Flipped() => new Canvas(width, height).Draw(this, 0, 0, flip: true);

    /// <summary>The first row with anything in it, or the height if there is none.</summary>
    public int Top => Array.FindIndex(_pixels, static ink => !ink.IsNone) is >= 0 and var first ? first / width : height;

    /// <summary>Every pixel as a square.</summary>
    public Canvas Enlarged(int scale)
    {
        var large = new Canvas(width * scale, height * scale);
        return large.Map((x, y, _) => this[x / scale, y / scale]);
    }

    /// <summary>Looks at every pixel again.</summary>
    public Canvas Map(Func<int, int, Ink, Ink> ink)
    {
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
                this[x, y] = ink(x, y, this[x, y]);
        return this;
    }

    /// <summary>Looks again at the pixels of a rectangle.</summary>
    public Canvas Map(int left, int top, int w, int h, Func<int, int, Ink, Ink> ink)
    {
        for (int y = top; y < top + h; y++)
            for (int x = left; x < left + w; x++)
                this[x, y] = ink(x, y, this[x, y]);
        return this;
    }

    public Canvas Map(InkTable table) => Map((_, _, ink) => table[ink]);

    /// <summary>
    /// A line round everything drawn so far, in the dark shades of whatever it touches:
    /// <paramref name="lit"/> towards the light at the upper left, <paramref name="dark"/> away from it.
    /// </summary>
    public Canvas Outline(int lit = 1, int dark = 0) => Outline((left, above, right, below) =>
        !above.IsNone ? new(above.Material, dark) : !left.IsNone ? new(left.Material, dark)
        : !right.IsNone ? new(right.Material, lit) : new(below.Material, lit));

    /// <summary>A line of one ink round everything drawn so far. With corners it is thick enough for letters.</summary>
    public Canvas Outline(Ink ink, bool corners = false) => Outline((_, _, _, _) => ink, corners);

    private Canvas Outline(Func<Ink, Ink, Ink, Ink, Ink> ink, bool corners = false)
    {
        var drawn = Copy();
        Ink Solid(int x, int y) => drawn.Has(x, y) ? drawn[x, y] : Ink.None;
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
            {
                if (drawn.Has(x, y))
                    continue;
                Ink left = Solid(x - 1, y), above = Solid(x, y - 1), right = Solid(x + 1, y), below = Solid(x, y + 1);
                if (!(left.IsNone && above.IsNone && right.IsNone && below.IsNone)
                    || corners && (drawn.Has(x - 1, y - 1) || drawn.Has(x + 1, y - 1) || drawn.Has(x - 1, y + 1) || drawn.Has(x + 1, y + 1)))
                    this[x, y] = ink(left, above, right, below);
            }
        return this;
    }

    /// <summary>Equal cells side by side, row after row.</summary>
    public static Canvas Sheet(int columns, params IReadOnlyList<Canvas> cells)
    {
        int w = cells[0].Width, h = cells[0].Height;
        var sheet = new Canvas(w * columns, h * ((cells.Count + columns - 1) / columns));
        for (int i = 0; i < cells.Count; i++)
            sheet.Draw(cells[i], i % columns * w, i / columns * h);
        return sheet;
    }
}
