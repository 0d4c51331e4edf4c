/*
 * Collects the cells of one sheet while films are turned into records. CellsOf is asked for each
 * shot; it cuts a picture on first sight, remembers the pieces, and returns them shifted to the
 * shot's place. Cells are numbered in the order they are first met, so Picture is complete only
 * after the last film that shares the sheet has been converted.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Animations;

/// <summary>Cuts pictures of any size into the square cells that the game plays. Empty cells are left out, and equal ones kept once.</summary>
internal sealed class CellSheet
{
    public const int CELL = 96, COLUMNS = 5;

    private readonly List<Canvas> _cells = [];
    /// <summary>
    /// Places are relative to the picture's middle, so one cut serves every shot of it.
    /// </summary>
    private readonly Dictionary<Canvas, (int Cell, int X, int Y)[]> _cut = [];

    public IReadOnlyList<Canvas> Cells => _cells;

    public Canvas Picture => Canvas.Sheet(Math.Min(COLUMNS, _cells.Count), _cells);

    public IEnumerable<AnimationCellData> CellsOf(Shot shot)
    {
        // Cut is lazy and adds to _cells as it runs, so its result is stored as an array and not
        // run again.
        if (!_cut.TryGetValue(shot.Picture, out var pieces))
            _cut[shot.Picture] = pieces = [.. Cut(shot.Picture)];
        // The record counts the other way: an opacity of 0.8 becomes 20.
        int seeThrough = (int)MathF.Round(100 - shot.Opacity * 100);
        return pieces.Select(piece => new AnimationCellData { CellId = piece.Cell, X = shot.X + piece.X, Y = shot.Y + piece.Y, Opacity = seeThrough });
    }

    private IEnumerable<(int Cell, int X, int Y)> Cut(Canvas picture)
    {
        var (left, top, right, bottom) = Bounds(picture);
        // What fits into a cell keeps its middle, so that a sheet can be read by eye.
        if (picture is { Width: <= CELL, Height: <= CELL })
            (left, top) = (picture.Width / 2 - CELL / 2, picture.Height / 2 - CELL / 2);
        // A larger picture is cut from its first inked column and row: ink from 10 to 180 gives
        // cuts at 10 and 106.
        for (int y = top; y <= bottom; y += CELL)
            for (int x = left; x <= right; x += CELL)
                if (picture.Cut(x, y, CELL, CELL) is var cell && Bounds(cell).Right >= 0)
                    yield return (Keep(cell), x + CELL / 2 - picture.Width / 2, y + CELL / 2 - picture.Height / 2);
    }

    private int Keep(Canvas cell)
    {
        // Cells are only ever appended, so numbers already handed out stay valid.
        int known = _cells.FindIndex(other => AreEqual(cell, other));
        if (known < 0)
            _cells.Add(cell);
        return known < 0 ? _cells.Count - 1 : known;
    }

    private static bool AreEqual(Canvas a, Canvas b)
    {
        for (int y = 0; y < CELL; y++)
            for (int x = 0; x < CELL; x++)
                if (a[x, y] != b[x, y])
                    return false;
        return true;
    }

    /// <summary>
    /// Edges are inclusive. An empty picture gives -1 for Right, which Cut tests for.
    /// </summary>
    private static (int Left, int Top, int Right, int Bottom) Bounds(Canvas picture)
    {
        var (left, top, right, bottom) = (picture.Width, picture.Height, -1, -1);
        for (int y = 0; y < picture.Height; y++)
            for (int x = 0; x < picture.Width; x++)
                if (!picture[x, y].IsNone)
                    (left, top, right, bottom) = (Math.Min(left, x), Math.Min(top, y), Math.Max(right, x), Math.Max(bottom, y));
        return (left, top, right, bottom);
    }
}
