namespace Quillmere;

/// <summary>Pieces of sheets, cut once and shared.</summary>
internal static class SpriteCells
{
    private static readonly Dictionary<(string, string, Rect), Cell?> _cells = [];

    /// <param name="area">Counted from the sheet's lower left corner.</param>
    internal static Cell? Get(string folder, string sheet, Rect area)
    {
        if (!_cells.TryGetValue((folder, sheet, area), out var cell))
            _cells[(folder, sheet, area)] = cell = ResourceUtility.LoadEdition(folder, sheet) is { } texture ? new Cell(texture, area) : null;
        return cell;
    }

    internal static void StartOver() => _cells.Clear();
}
