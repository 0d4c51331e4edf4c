namespace Quillmere.Workshop.Lettering;

/// One letter on its grid. Rows count downwards and row 0 is the first one below the baseline,
/// so the feet of most letters stand on row -1.
public sealed class Glyph(int width, int top, int bottom)
{
    private readonly bool[,] _cells = new bool[width, bottom - top];

    public int Width => _cells.GetLength(0);
    public int Top { get; } = top;
    public int Bottom => Top + _cells.GetLength(1);
    public int Advance { get; init; }
    public int Left { get; init; }

    public bool this[int x, int y]
    {
        get => x >= 0 && x < Width && y >= Top && y < Bottom && _cells[x, y - Top];
        set => _cells[x, y - Top] = value;
    }

    public IEnumerable<(int X, int Y)> Filled()
    {
        for (int y = Top; y < Bottom; y++)
            for (int x = 0; x < Width; x++)
                if (this[x, y])
                    yield return (x, y);
    }
}
