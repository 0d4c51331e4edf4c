namespace Quillmere.Workshop.Kit;

/// <summary>
/// Leaf masses. Half the light comes from the ball under a leaf, half from the whole crown, so the big shape reads
/// first. Light is measured once for each clump of leaves, never for each pixel, and every clump has its own dark
/// lower right edge.
/// </summary>
public sealed class Foliage
{
    private static readonly string[][] _clumps =
    [
        [".xx..", "xxxx.", "xxxxo", ".xxoo", "..oo."],
        ["..xx.", ".xxxx", "xxxxo", "xxxo.", ".oo.."],
        [".xxx.", "xxxxo", "xxxoo", ".ooo."],
    ];

    /// <summary>Inks from dark to light, one more than there are steps.</summary>
    public required Ink[] Ramp { get; init; }

    /// <summary>Light needed for each next ink.</summary>
    public double[] Steps { get; init; } = [0.14, 0.36, 0.60, 0.84];

    /// <summary>The distance between clumps.</summary>
    public double Wide { get; init; } = 3.4;
    public double High { get; init; } = 2.6;

    /// <summary>How much of the light comes from the crown as a whole.</summary>
    public double Whole { get; init; } = 0.5;

    public int Seed { get; init; } = 1;

    public void Draw(Canvas canvas, params Ball[] balls)
    {
        var heap = new Heap(balls);
        var crown = new Canvas(canvas.Width, canvas.Height);
        for (int row = (int)(heap.Top / High) - 1; row <= heap.Bottom / High + 1; row++)
            for (int column = (int)(heap.Left / Wide) - 1; column <= heap.Right / Wide + 1; column++)
            {
                double x = (column + (row & 1) * 0.5 + (Noise.Hash(column, row, Seed) - 0.5) * 0.7) * Wide;
                double y = (row + (Noise.Hash(column, row, Seed + 1) - 0.5) * 0.7) * High;
                if (heap.LightAt(x, y) is not { } light)
                    continue;
                light = Soften(light) * (1 - Whole) + Soften(heap.LightOfWhole(x, y)) * Whole + (Noise.Hash(column, row, Seed + 2) - 0.5) * 0.13;
                Clump(crown, (int)Math.Round(x) - 2, (int)Math.Round(y) - 2, Steps.Count(step => light > step),
                    _clumps[(int)(Noise.Hash(column, row, Seed + 3) * _clumps.Length)]);
            }
        FillGaps(crown);
        canvas.Draw(crown, 0, 0);
    }

    private static double Soften(double light) => Math.Max(0, light * 0.62 + 0.36);

    private void Clump(Canvas crown, int left, int top, int shade, string[] rows)
    {
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < rows[y].Length; x++)
                if (rows[y][x] != '.')
                    crown[left + x, top + y] = Ramp[Math.Max(0, rows[y][x] == 'x' ? shade : shade - 1)];
    }

    /// <summary>Gaps between leaves that the sky cannot reach take the shade below their neighbour's.</summary>
    private void FillGaps(Canvas crown)
    {
        bool[,] open = new bool[crown.Width, crown.Height];
        var todo = new Stack<(int X, int Y)>();
        for (int x = 0; x < crown.Width; x++)
        {
            Reach(x, 0);
            Reach(x, crown.Height - 1);
        }
        for (int y = 0; y < crown.Height; y++)
        {
            Reach(0, y);
            Reach(crown.Width - 1, y);
        }
        while (todo.TryPop(out var spot))
        {
            Reach(spot.X + 1, spot.Y);
            Reach(spot.X - 1, spot.Y);
            Reach(spot.X, spot.Y + 1);
            Reach(spot.X, spot.Y - 1);
        }
        crown.Map((x, y, ink) => ink.IsNone && !open[x, y] ? Ramp[Math.Max(0, Array.IndexOf(Ramp, crown[x - 1, y]) - 1)] : ink);

        void Reach(int x, int y)
        {
            if (!crown.Holds(x, y) || open[x, y] || !crown[x, y].IsNone)
                return;
            open[x, y] = true;
            todo.Push((x, y));
        }
    }
}
