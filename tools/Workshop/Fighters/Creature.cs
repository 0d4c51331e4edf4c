using System.Drawing;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Fighters;

/// <summary>One who can't sleep, looking to the right.</summary>
/// <param name="Width">The room that the drawing counts in, from the upper left. Over 50 either way it needs a large place in a fight.</param>
/// <param name="Draw">Puts it into a cell; four steps make one breath.</param>
internal sealed record Creature(string Name, int Width, int Height, Func<Model, int, Model> Draw)
{
    public const int STEPS = 4, ICON = 18;

    /// <summary>The tallest that stand wherever the lot puts them. On the lowest place the gauges cover their last two rows.</summary>
    private const int TALLEST_OF_MANY = 60, COVERED = 2;

    /// <summary>The middle of its face, and how much around it is shown in the order of turns.</summary>
    public (float X, float Y, float Size) Face { get; init; } = (Width / 2f, Height / 2f, Math.Max(Width, Height));

    /// <summary>How much larger than it is drawn it stands in a fight.</summary>
    public float Size { get; init; } = 1;

    /// <summary>Milliseconds from step to step.</summary>
    public int Beat { get; init; } = 200;

    /// <summary>How much of the cell's width its shadow takes.</summary>
    public float Shadow { get; init; }

    /// <summary>Lends its face when a script changes this one: an arm that holds somebody, Maranda as the weather.</summary>
    public Creature? Changed { get; init; }

    /// <summary>How it lies on the map when it has dropped off at last. Without it, only the eyes are shut.</summary>
    public Func<Model, Model>? Asleep { get; init; }

    /// <summary>The drawing keeps its own room for the outline, so that a pixel of it is a pixel of the cell.</summary>
    public bool IsLifeSize { get; init; }

    /// <summary>What counts as itself, where the cell also holds air or tendrils: blows land and words appear here.</summary>
    public Rectangle? Body { get; init; }

    public int CellWidth => (int)MathF.Ceiling(Width * Size);
    public int CellHeight => (int)MathF.Ceiling(Height * Size);

    /// <summary>Where a hat would sit, from the middle of the cell.</summary>
    public (int X, int Y) Brow => ((int)(Face.X * Size) - CellWidth / 2, (int)((Face.Y - Face.Size / 2) * Size) - CellHeight / 2);

    /// <param name="zoom">1 is the size in a fight.</param>
    /// <param name="turned">It looks to the left.</param>
    public Canvas Picture(float zoom, int step, bool turned = false, bool asleep = false)
    {
        int wide = (int)MathF.Ceiling(CellWidth * zoom), high = (int)MathF.Ceiling(CellHeight * zoom);
        if (IsLifeSize)
            return Draw(new Model(wide, high, zoom, mirrored: turned), step).Finish();
        // Room for the outline, and at full size also for what sways out of the drawing.
        int margin = zoom < 1 ? 1 : 2;
        float scale = MathF.Min((wide - 2f * margin) / Width, (high - 2f * margin) / Height);
        var model = new Model(wide, high, scale, mirrored: turned, margin) { Sleeps = asleep };
        return (asleep && Asleep != null ? Asleep(model) : Draw(model, step)).Finish();
    }

    /// <summary>All steps side by side, as a fight shows them.</summary>
    public Canvas Strip()
    {
        Canvas[] steps = [.. Enumerable.Range(0, STEPS).Select(step => Picture(1, step))];
        // Their lowest row is left free.
        if (!IsLifeSize && CellHeight == TALLEST_OF_MANY && Array.Exists(steps, HasHiddenFeet))
            steps = Array.ConvertAll(steps, step => new Canvas(CellWidth, CellHeight).Draw(step, 0, 1 - COVERED));
        return Canvas.Sheet(STEPS, [.. steps.Select(OnTheGround)]);
    }

    public Canvas Icon()
    {
        float zoom = ICON / Face.Size;
        return Picture(zoom / Size, 0).Cut((int)(Face.X * zoom) - ICON / 2, (int)(Face.Y * zoom) - ICON / 2, ICON, ICON);
    }

    private static bool HasHiddenFeet(Canvas cell) => Enumerable.Range(0, cell.Width).Any(x => cell.Has(x, cell.Height - COVERED));

    private Canvas OnTheGround(Canvas cell)
    {
        float rx = cell.Width * Shadow / 2, ry = Math.Clamp(rx / 6, 2, 5);
        return Shadow > 0 ? cell.ShadeOval(cell.Width / 2f, cell.Height - ry, rx, ry) : cell;
    }
}
