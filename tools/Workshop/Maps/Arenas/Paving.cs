using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Pieces that lie close together: cobbles, boards, bricks, cracked mud.</summary>
internal sealed record Paving(Tone Tone, double Wide, double High)
{
    /// <summary>0 are straight rows, 1 are stones as they were found.</summary>
    public double Loose { get; init; }

    /// <summary>Part of a piece by which each second row is moved.</summary>
    public double Bond { get; init; } = 0.5;

    /// <summary>The gap, in pixels.</summary>
    public double Seam { get; init; } = 1;

    /// <summary>How differently light the pieces are.</summary>
    public double Mixed { get; init; } = 0.8;

    /// <summary>Edges that look at the light are lighter, the others darker.</summary>
    public double Raised { get; init; } = 0.7;

    /// <summary>For each second piece.</summary>
    public Tone? Other { get; init; }

    /// <summary>Small hollows all over a piece.</summary>
    public double Rough { get; init; } = 0.9;

    /// <summary>Long streaks along each piece, as in wood.</summary>
    public bool HasGrain { get; init; }

    /// <param name="size">Pixels for each unit, there.</param>
    public Ink At(double x, double y, double light, double size, int seed)
    {
        var row = (int)Math.Floor(y / High);
        double nearest = 99, second = 99, left = 0, up = 0;
        var piece = (Column: 0, Row: 0);
        if (Loose > 0)
        {
            var column = (int)Math.Floor(x / Wide);
            for (var j = row - 1; j <= row + 1; j++)
                for (var i = column - 1; i <= column + 1; i++)
                {
                    double dx = x / Wide - i - 0.5 - (Noise.Hash(i, j, seed) - 0.5) * Loose - (j & 1) * Bond + Bond / 2,
                    dy = y / High - j - 0.5 - (Noise.Hash(i, j, seed + 1) - 0.5) * Loose;
                    var away = Math.Sqrt(dx * dx + dy * dy);
                    if (away < nearest)
                        (second, nearest, left, up, piece) = (nearest, away, dx, dy, (i, j));
                    else
                        second = Math.Min(second, away);
                }
            if ((second - nearest) * Math.Min(Wide, High) * size < Seam)
                return Tone[0];
        }
        else
        {
            var along = x / Wide + (Bond < 0 ? Noise.Hash(row, 7, seed) : (row & 1) * Bond);
            piece = ((int)Math.Floor(along), row);
            (left, up) = (along - piece.Column - 0.5, y / High - row - 0.5);
            if ((0.5 - Math.Abs(left)) * Wide * size < Seam / 2 || (0.5 - Math.Abs(up)) * High * size < Seam / 2)
                return Tone[0];
        }
        var tone = Other != null && ((piece.Column + piece.Row) & 1) == 1 ? Other : Tone;
        light += (Noise.Hash(piece.Column, piece.Row, seed + 2) - 0.5) * Mixed;
        light += (Noise.At(x * 0.13, y * 0.2, seed + 5) + Noise.At(x * 0.31, y * 0.45, seed + 6) - 1) * Rough;
        if (HasGrain)
            light += Wide > High ? (Noise.At(x * 0.05, y * 0.9 / High * 6, seed + piece.Row) - 0.5) * 1.6
                : (Noise.At(x * 0.9 / Wide * 6, y * 0.05, seed + piece.Column) - 0.5) * 1.6;
        // One or two pixels of each edge catch the light or lose it.
        double fromLeft = (left + 0.5) * Wide * size, fromTop = (up + 0.5) * High * size, fromRight = (0.5 - left) * Wide * size,
        fromBottom = (0.5 - up) * High * size;
        if (Loose > 0)
            light -= (left * 0.9 + up * 1.2) * Raised * 1.6;
        else if (Math.Min(fromLeft, fromTop) < Seam / 2 + 1.2)
            light += Raised;
        else if (Math.Min(fromRight, fromBottom) < Seam / 2 + 1.2)
            light -= Raised;
        return tone[Math.Clamp((int)light, 1, Tone.STEPS - 1)];
    }
}
