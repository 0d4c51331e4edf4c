using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Field;

internal static class Roofs
{
    /// <summary>
    /// Thatch on any outline: <paramref name="inside"/> is the shape, <paramref name="slope"/> tells how far down the roof
    /// a pixel lies, <paramref name="lean"/> the light on the plane there (-1 shade .. 1 lit).
    /// Courses about 11 px deep; each ends in ragged tips over the dark start of the next.
    /// </summary>
    public static void Thatch(Canvas c, Func<int, int, bool> inside, Func<int, int, double> slope, Func<int, int, double> lean, int seed, (int x, int y, int w, int h) patch = default)
    {
        Ink[] ramp = ["earth1", "earth2", "earth3", "gold4", "gold5", "gold6"];
        const double deep = 11;
        for (int y = 0; y < c.Height; y++)
            for (int x = 0; x < c.Width; x++)
            {
                if (!inside(x, y)) continue;
                double v = slope(x, y);
                // ragged ends: neighbouring straws end at different depths
                double rag = Noise.Hash(x / 2, 0, seed) * 2.2 + Noise.Hash(x, 1, seed) * 1.2 + (2 * Noise.At(x / 9.0, 0, seed, 99) - 1) * 1.2;
                double q = (v + rag) / deep;
                int course = (int)Math.Floor(q);
                double p = q - course;                                           // 0 top of the course .. 1 tips
                double l = 2.7 + lean(x, y) * .8;
                if (p < .10) l -= 1.9; else if (p < .24) l -= .9; else if (p > .78) l += .7;
                // straws: vertical strokes, three or four pixels long, one shade up or down
                double st = Noise.Hash(x, course * 5 + (int)(p * 3 + Noise.Hash(x, course, seed + 1)), seed + 2);
                if (st < .2) l -= 1; else if (st > .84) l += 1;
                // a mended place: fresh straw, its foot darker where it lies on the old
                int px = x - patch.x + (int)(rag * .8), py = (int)(v - patch.y + rag);
                if (px >= 0 && px < patch.w && py >= 0 && py < patch.h) l = py >= patch.h - 1 || px == patch.w - 1 ? 1.6 : Math.Max(l + 1, 3);
                c[x, y] = ramp[Math.Clamp((int)Math.Round(l), 1, 5)];
            }
    }

    /// <summary>The thick cut end of the straw along the lower border.</summary>
    public static void ThatchEdge(Canvas c)
    {
        for (int x = 0; x < c.Width; x++)
        {
            int y = c.Height - 1;
            while (y >= 0 && c[x, y].IsNone) y--;
            if (y < 4) continue;
            bool right = x > c.Width * 3 / 4;
            c[x, y] = "earth1";
            c[x, y - 1] = (x * 7 % 5) < 2 ? "earth1" : "earth2";
            c[x, y - 2] = (x * 3 % 5) < 2 ? "earth2" : right ? "earth2" : "earth3";
            c[x, y - 3] = right ? "earth3" : (x % 3) == 0 ? "gold4" : "gold5";
        }
    }

    /// <summary>The bound cap on the ridge: a light roll, a lattice of hazel rods, a scalloped skirt.</summary>
    public static void StrawRidge(Canvas c, int x0, int x1, int y0)
    {
        for (int x = x0; x <= x1; x++)
        {
            int i = x - x0, scallop = (i % 12) switch { 0 or 11 => 8, 1 or 10 => 9, 2 or 9 => 10, _ => 11 };
            int end = Math.Min(i, x1 - x);
            for (int j = end == 0 ? 3 : end == 1 ? 1 : 0; j < (end == 0 ? scallop - 2 : scallop); j++)
            {
                int s = j == 0 ? 5 : j < 3 ? 5 : 4;
                if (x > x1 - 9) s--;
                if (j == scallop - 1) s = 2;
                else if (j == 3 || j == 7) s = 2;
                else if (j is > 3 and < 7 && ((i + j) % 6 == 0 || (i - j + 60) % 6 == 0)) s = 2;
                c[x, y0 + j] = s == 2 ? "earth2" : "gold" + s;
            }
            if (!c[x, y0 + scallop].IsNone) c[x, y0 + scallop] = "earth3";
        }
    }

    /// <summary>The roof's shade on the wall: everything within <paramref name="deep"/> pixels under its border, dimmed once.</summary>
    public static void CastOn(Canvas wall, Canvas roof, int deep)
    {
        for (int x = 0; x < wall.Width; x++)
        {
            int y = wall.Height - 1;
            while (y >= 0 && roof[x, y].IsNone) y--;
            if (y < 0) continue;
            for (int k = 1; k <= deep; k++) if (!wall[x, y + k].IsNone) wall[x, y + k] = Light.Shadow[wall[x, y + k]];
        }
    }

    static readonly string[] tile = ["222221", "333332", "433332", "433322", "243321"];

    /// <summary>
    /// Clay tiles, 6 px wide and 5 px deep, every second course shifted by half. <paramref name="at"/> gives a pixel's place on the
    /// roof plane (u along the ridge, v down the slope) or null outside; <paramref name="lean"/> is added to the shade.
    /// </summary>
    public static void Tiles(Canvas c, Func<int, int, (int u, int v)?> at, Func<int, int, int> lean, int seed, Material clay = Material.Rust, Material old = Material.Leather)
    {
        for (int y = 0; y < c.Height; y++)
            for (int x = 0; x < c.Width; x++)
            {
                if (at(x, y) is not { } p) continue;
                int row = (int)Math.Floor(p.v / 5.0), u = p.u + (row & 1) * 3 + 600, col = u / 6;
                int s = tile[p.v - row * 5][u % 6] - '0';
                double h = Noise.Hash(col, row, seed);
                Material m = h < .06 ? old : clay;
                if (h > .9 && s is 3 or 4) s++;                        // a newer tile
                if (Noise.Hash(col, row, seed + 1) < .1 && s == 3) s--;  // a dull one
                c[x, y] = new Ink(m, Math.Clamp(s + lean(x, y), 1, 5));
            }
    }

    /// <summary>Half-round ridge tiles from left to right.</summary>
    public static void Ridge(Canvas c, int x0, int x1, int y, Material clay = Material.Rust)
    {
        for (int x = x0; x <= x1; x++)
        {
            int i = (x - x0) % 8;
            int[] col = i == 7 ? [2, 2, 1, 1, 1] : i == 0 ? [4, 5, 4, 3, 1] : i > 4 ? [3, 4, 3, 2, 1] : [4, 4, 4, 3, 1];
            for (int j = 0; j < 5; j++) c[x, y + j] = new Ink(clay, col[j]);
        }
    }
}
