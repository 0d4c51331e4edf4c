using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>The side of a roof that we look at, from its ridge down to the eaves.</summary>
internal abstract class Roof
{
    /// <summary>Rows from the ridge to the eaves.</summary>
    public int Height { get; init; } = 50;

    /// <summary>The ends lean inwards by so many pixels towards the ridge.</summary>
    public int Hip { get; init; }

    /// <param name="door">Where the eaves lift a little, if this kind of roof does such a thing.</param>
    public abstract void Draw(Canvas canvas, int left, int right, int top, int door, int seed);

    /// <summary>The two planes over a front that looks at us: how far down the roof a place lies, and how far from the middle.</summary>
    public abstract void DrawPlanes(Canvas canvas, Func<int, int, (int U, int V)?> at, int middle, int seed);

    /// <summary>The shade on the wall: everything within so many pixels under the roof's border, dimmed once.</summary>
    public static void CastOn(Canvas wall, Canvas roof, int deep)
    {
        for (var x = 0; x < wall.Width; x++)
        {
            var y = wall.Height - 1;
            while (y >= 0 && roof[x, y].IsNone)
                y--;
            for (var below = y + 1; y >= 0 && below <= y + deep; below++)
                if (wall.Has(x, below))
                    wall[x, below] = Light.Shadow[wall[x, below]];
        }
    }

    protected int Inset(int row) => Hip * (Height - row) / Height;
}

/// <summary>Clay tiles, 6 pixels wide and 5 deep, every second course shifted by half; or slates, or wooden shingles in the same way.</summary>
internal sealed class TileRoof(Material clay = Material.Rust, Material old = Material.Leather) : Roof
{
    private static readonly string[] TILE = ["222221", "333332", "433332", "433322", "243321"];

    /// <summary>Something painted over the tiles. Their shading shows through.</summary>
    public (Canvas Picture, int X, int Y)? Painted { get; init; }

    public override void Draw(Canvas canvas, int left, int right, int top, int door, int seed)
    {
        var eaves = top + Height;
        Tile(canvas, (x, y) => y >= top && y < eaves && x >= left + Inset(y - top) && x <= right - Inset(y - top) ? (x - left, y - top) : null,
            x => x > right - 2 ? -1 : 0, seed);
        if (Painted is { } painted)
            for (var y = 0; y < painted.Picture.Height; y++)
                for (var x = 0; x < painted.Picture.Width; x++)
                    if (painted.Picture.Has(x, y))
                    {
                        int atX = left + painted.X + x, atY = top + painted.Y + y;
                        canvas[atX, atY] = new(painted.Picture[x, y].Material, Math.Clamp(painted.Picture[x, y].Shade + canvas[atX, atY].Shade - 3, 1, 6));
                    }
        for (var x = left + Hip; x <= right - Hip; x++)
        {
            int[] ridge = ((x - left) % 8) switch { 7 => [2, 2, 1, 1, 1], 0 => [4, 5, 4, 3, 1], > 4 => [3, 4, 3, 2, 1], _ => [4, 4, 4, 3, 1] };
            for (var j = 0; j < ridge.Length; j++)
                canvas[x, top - 3 + j] = new(clay, ridge[j]);
        }
        canvas.Row(left, eaves, right - left + 1, new(clay, 1));
    }

    public override void DrawPlanes(Canvas canvas, Func<int, int, (int U, int V)?> at, int middle, int seed) =>
        Tile(canvas, at, x => x < middle ? 1 : -1, seed);

    public void Tile(Canvas canvas, Func<int, int, (int U, int V)?> at, Func<int, int> lean, int seed) => canvas.Map((x, y, ink) =>
    {
        if (at(x, y) is not { } place)
            return ink;
        int row = (int)Math.Floor(place.V / 5.0),
            across = place.U + (row & 1) * 3 + 600,
            column = across / 6,
            shade = TILE[place.V - row * 5][across % 6] - '0';
        var chance = Noise.Hash(column, row, seed);
        if (chance > 0.9 && shade is 3 or 4)
            shade++;
        if (Noise.Hash(column, row, seed + 1) < 0.1 && shade == 3)
            shade--;
        return new(chance < 0.06 ? old : clay, Math.Clamp(shade + lean(x), 1, 5));
    });
}

/// <summary>
/// Straw in courses about 11 pixels deep; each ends in ragged tips over the dark start of the next. The ridge is bound
/// with hazel rods.
/// </summary>
internal sealed class Thatch : Roof
{
    private const double COURSE = 11;

    private static readonly Ink[] RAMP = ["earth1", "earth2", "earth3", "gold4", "gold5", "gold6"];

    public override void Draw(Canvas canvas, int left, int right, int top, int door, int seed)
    {
        double middle = (left + right) / 2.0, half = (right - left) / 2.0;
        double patchX = left + (right - left) * 0.2, patchY = Height * 0.5;
        canvas.Map((x, y, ink) =>
        {
            double sides = Side(y), eaves = Eaves(x);
            return y >= top && y < eaves && x >= left + sides && x <= right - sides
                ? Straw(x, y - eaves + Height + 4, x < left + sides + 6 ? 0.8 : x > right - sides - 11 ? -1.3 : 0.15)
                : ink;
        });
        CutEnds(canvas, left + (right - left) * 3 / 4);
        Ridge(canvas, left + 11, right - 11, top - 1);

        double Side(int y) => 12 * Math.Pow(Math.Max(0, (top + 46 - y) / 46.0), 2.4) + Math.Max(0, top + 5 - y) * 1.3;

        double Eaves(int x)
        {
            double away = (x - middle) / half, lift = Math.Abs(x - door) / 15.0;
            return top + Height + 8 + 2.5 * away * away - (lift < 1 ? 3 * (1 + Math.Cos(Math.PI * lift)) : 0);
        }

        Ink Straw(int x, double down, double lean)
        {
            // Neighbouring straws end at different depths.
            var rag = Noise.Hash(x / 2, 0, seed) * 2.2 + Noise.Hash(x, 1, seed) * 1.2 + (2 * Noise.At(x / 9.0, 0, seed) - 1) * 1.2;
            var course = (int)Math.Floor((down + rag) / COURSE);
            var part = (down + rag) / COURSE - course;
            var light = 2.7 + lean * 0.8 + part switch { < 0.10 => -1.9, < 0.24 => -0.9, > 0.78 => 0.7, _ => 0 };
            light += Noise.Hash(x, course * 5 + (int)(part * 3 + Noise.Hash(x, course, seed + 1)), seed + 2) switch { < 0.2 => -1, > 0.84 => 1, _ => 0 };
            // A mended place: fresh straw, its foot darker where it lies on the old.
            double patchAcross = x - patchX + rag * 0.8, patchDown = down - patchY + rag;
            if (patchAcross is >= 0 and < 17 && patchDown is >= 0 and < 13)
                light = patchDown >= 12 || patchAcross >= 16 ? 1.6 : Math.Max(light + 1, 3);
            return RAMP[Math.Clamp((int)Math.Round(light), 1, 5)];
        }
    }

    public override void DrawPlanes(Canvas canvas, Func<int, int, (int U, int V)?> at, int middle, int seed) =>
        throw new NotSupportedException("Straw bends round its corners: a thatched house has no wings.");

    private static void CutEnds(Canvas canvas, int shadyFrom)
    {
        for (var x = 0; x < canvas.Width; x++)
        {
            var y = canvas.Height - 1;
            while (y >= 0 && canvas[x, y].IsNone)
                y--;
            if (y < 4)
                continue;
            canvas[x, y] = "earth1";
            canvas[x, y - 1] = x * 7 % 5 < 2 ? "earth1" : "earth2";
            canvas[x, y - 2] = x * 3 % 5 < 2 || x > shadyFrom ? "earth2" : "earth3";
            canvas[x, y - 3] = x > shadyFrom ? "earth3" : x % 3 == 0 ? "gold4" : "gold5";
        }
    }

    private static void Ridge(Canvas canvas, int left, int right, int top)
    {
        for (var x = left; x <= right; x++)
        {
            int i = x - left, end = Math.Min(i, right - x), deep = (i % 12) switch { 0 or 11 => 8, 1 or 10 => 9, 2 or 9 => 10, _ => 11 };
            if (!canvas[x, top + deep].IsNone)
                canvas[x, top + deep] = "earth3";
            if (end == 0)
                deep -= 2;
            for (var j = end == 0 ? 3 : end == 1 ? 1 : 0; j < deep; j++)
                canvas[x, top + j] = j == deep - 1 || j is 3 or 7 || j is > 3 and < 7 && ((i + j) % 6 == 0 || (i - j + 60) % 6 == 0) ? "earth2"
                    : new Ink(Material.Gold, (j < 3 ? 5 : 4) - (x > right - 9 ? 1 : 0));
        }
    }
}
