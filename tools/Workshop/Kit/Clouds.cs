using System.Numerics;

namespace Quillmere.Workshop.Kit;

/// <summary>
/// Clouds and distant trees: a few large balls, covered with smaller lumps that tilt the surface. A clean-up melts
/// single pixels into their neighbours.
/// </summary>
public sealed class Clouds(int seed)
{
    private const int EMPTY = -1, PASSES = 4;

    /// <summary>Size of the lumps that cover the balls.</summary>
    public double Grain { get; init; } = 13;

    /// <summary>So many pixels its underside bulges, for one that is seen from near.</summary>
    public double Bulge { get; init; }

    /// <param name="fromDark">Four or five inks, from dark to light.</param>
    /// <param name="floor">The cloud is cut off level below this line.</param>
    public void Draw(Canvas canvas, Ink[] fromDark, double brightness, int floor, params Ball[] balls)
    {
        var heap = new Heap(balls);
        // Only round the heap: a sky is made of many small clouds. No lump stands out farther than this.
        int margin = (int)Grain + 2 * PASSES;
        int left = Math.Clamp((int)heap.Left - margin, 0, canvas.Width), top = Math.Clamp((int)heap.Top - margin, 0, canvas.Height);
        int wide = Math.Clamp((int)heap.Right + margin, left, canvas.Width) - left, high = Math.Clamp((int)heap.Bottom + margin, top, canvas.Height) - top;
        int[,] shades = new int[wide, high];
        for (int y = top; y < top + high; y++)
            for (int x = left; x < left + wide; x++)
                shades[x - left, y - top] = y > floor - Bulge * Math.Abs(Math.Sin(x / Grain + Noise.At(x / Grain, 0, seed) * 2)) ? EMPTY
                    : Shade(heap, x + 0.5, y + 0.5, brightness - (y - heap.Top) / (floor - heap.Top) * 0.5, fromDark.Length);
        for (int pass = 0; pass < PASSES; pass++)
            shades = Melt(shades, fromDark.Length);
        canvas.Map(left, top, wide, high, (x, y, ink) => shades[x - left, y - top] is var shade && shade == EMPTY ? ink : fromDark[shade]);
    }

    private int Shade(Heap heap, double x, double y, double brightness, int shades)
    {
        Vector2 large = Lump(x, y, Grain), small = Lump(x, y, Grain / 2);
        double swell = Grain * (0.26 * (0.5 - large.Length()) + 0.12 * (0.5 - small.Length()));
        if (heap.LightAt(x, y, swell) is not { } light)
            return EMPTY;
        light -= 0.55 * (large.X * 0.62 + large.Y * 0.78) + 0.30 * (small.X * 0.62 + small.Y * 0.78);
        return Math.Clamp((int)((light * 0.55 + brightness) * shades), 0, shades - 1);
    }

    /// <summary>Where we are on the little lump that covers this spot, from its middle, in lump sizes.</summary>
    private Vector2 Lump(double x, double y, double size)
    {
        var nearest = new Vector2(9, 9);
        int column = (int)Math.Floor(x / size), row = (int)Math.Floor(y / size);
        for (int j = row - 1; j <= row + 1; j++)
            for (int i = column - 1; i <= column + 1; i++)
            {
                var away = Shape.V(x / size - i - Noise.Hash(i, j, seed), y / size - j - Noise.Hash(i, j, seed + 1));
                if (away.Length() < nearest.Length())
                    nearest = away;
            }
        return nearest;
    }

    /// <summary>A pixel that has few neighbours of its own shade takes the shade most of them have.</summary>
    private static int[,] Melt(int[,] shades, int count)
    {
        int[,] result = (int[,])shades.Clone();
        int[] votes = new int[count + 1];
        for (int y = 1; y < shades.GetLength(1) - 1; y++)
            for (int x = 1; x < shades.GetLength(0) - 1; x++)
            {
                Array.Clear(votes);
                for (int j = -1; j <= 1; j++)
                    for (int i = -1; i <= 1; i++)
                        votes[shades[x + i, y + j] + 1]++;
                if (votes[shades[x, y] + 1] <= 4)
                    result[x, y] = Array.IndexOf(votes, votes.Max()) - 1;
            }
        return result;
    }
}
