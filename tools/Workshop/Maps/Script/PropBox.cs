using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// Things that come, go or change while one looks: open chests, letters on the ground, the hands of clocks. A box is one sheet
/// of figures with a cell for each of its things, 96 at most. A region may have its own; the map room finds it.
/// Saves know a thing by its cell: newcomers go to the end.
/// </summary>
/// <param name="sheet">Begins with "Props".</param>
internal abstract class PropBox(string sheet)
{
    public const string PREFIX = "Props";

    protected const int WIDE = GameSprite.CHARSET_CELL_WIDTH, HIGH = GameSprite.CHARSET_CELL_HEIGHT, CELLS_A_FIGURE = STEPS * FACINGS;

    private const int FIGURES_IN_A_ROW = 4, ROWS = 2, STEPS = 3, FACINGS = 4;

    private static readonly Lazy<Dictionary<string, Cell>> _cells = new(() =>
        Kinds.OneOfEach<PropBox>().SelectMany(box => box.Cells()).ToDictionary(cell => cell.Name));

    public string Sheet => sheet;

    protected abstract IEnumerable<(string Name, Func<Canvas> Draw)> Things { get; }

    public static Cell Find(string name) => _cells.Value.GetValueOrDefault(name) ?? throw new KeyNotFoundException($"There is no prop called \"{name}\".");

    /// <summary>Things larger than a figure are put together from pieces, a tile wide and two high.</summary>
    public static (int Columns, int Rows) SizeOf(string name)
    {
        Find($"{name} 0,0");
        return (Enumerable.Range(0, int.MaxValue).First(column => !_cells.Value.ContainsKey($"{name} 0,{column}")),
            Enumerable.Range(0, int.MaxValue).First(row => !_cells.Value.ContainsKey($"{name} {row},0")));
    }

    /// <summary>Such a thing, put together.</summary>
    public static Canvas Whole(string name)
    {
        var (columns, rows) = SizeOf(name);
        var whole = new Canvas(columns * Landscape.TILE, rows * HIGH);
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
                whole.Draw(Find($"{name} {row},{column}").Draw(), column * Landscape.TILE - (WIDE - Landscape.TILE) / 2, whole.Height - (row + 1) * HIGH);
        return whole;
    }

    public Canvas Picture()
    {
        var picture = new Canvas(FIGURES_IN_A_ROW * STEPS * WIDE, ROWS * FACINGS * HIGH);
        foreach (var (_, _, figure, facing, step, draw) in Cells())
            picture.Draw(draw(), (figure % FIGURES_IN_A_ROW * STEPS + step) * WIDE, (figure / FIGURES_IN_A_ROW * FACINGS + (int)facing) * HIGH);
        return picture;
    }

    /// <summary>In the middle of its cell, so many pixels above the ground.</summary>
    protected static Canvas Low(Canvas picture, int up = 0) => new Canvas(WIDE, HIGH).Draw(picture, (WIDE - picture.Width) / 2, HIGH - picture.Height - 1 - up);

    /// <summary>The pieces of a large thing.</summary>
    protected static IEnumerable<(string Name, Func<Canvas> Draw)> Slices(string name, Canvas whole)
    {
        for (var row = 0; row * HIGH < whole.Height; row++)
            for (var column = 0; column * Landscape.TILE < whole.Width; column++)
            {
                int left = column * Landscape.TILE, top = whole.Height - (row + 1) * HIGH;
                yield return ($"{name} {row},{column}", () =>
                    new Canvas(WIDE, HIGH).Draw(whole.Cut(left, top, Landscape.TILE, HIGH), (WIDE - Landscape.TILE) / 2, 0));
            }
    }

    private IEnumerable<Cell> Cells() => Things.Select((thing, place) => place < ROWS * FIGURES_IN_A_ROW * CELLS_A_FIGURE
        ? new Cell(thing.Name, sheet, place / CELLS_A_FIGURE, (Direction)(place / STEPS % FACINGS), place % STEPS, thing.Draw)
        : throw new InvalidDataException($"\"{thing.Name}\" doesn't fit on the sheet \"{sheet}\". Begin another box."));

    internal sealed record Cell(string Name, string Sheet, int Figure, Direction Facing, int Step, Func<Canvas> Draw);
}
