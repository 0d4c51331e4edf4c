using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A thing where it was put.</summary>
/// <param name="X">The left edge of its picture, in pixels.</param>
/// <param name="Foot">The row of pixels that it stands on.</param>
internal readonly record struct Placed(Thing Thing, int X, int Y, int Foot, int FootRow, int FirstColumn, bool Flip)
{
    /// <summary>Where one passes under it, and stands before it and not behind.</summary>
    private readonly HashSet<(int X, int Y)> _shelter = Thing.IsFlat ? [] : Shelter(Thing, X, Y, FootRow, FirstColumn, Flip);

    /// <summary>Only from the evening on.</summary>
    public bool IsBroughtOut { get; init; }

    /// <summary>Where a column of its picture comes to lie.</summary>
    public int Across(int x) => X + (Flip ? Thing.Picture.Width - 1 - x : x);

    /// <summary>Whether its picture reaches onto a tile; a shadow doesn't count.</summary>
    public bool Touches(int column, int row)
    {
        int left = Math.Max(column * Landscape.TILE, X), right = Math.Min((column + 1) * Landscape.TILE, X + Thing.Picture.Width);
        int top = Math.Max(row * Landscape.TILE, Y), bottom = Math.Min((row + 1) * Landscape.TILE, Y + Thing.Picture.Height);
        for (var y = top; y < bottom; y++)
            for (var x = left; x < right; x++)
                if (Thing.Picture[Across(x - X) - X, y - Y].IsSolid)
                    return true;
        return false;
    }

    public (int X, int Y)[] SolidTiles
    {
        get
        {
            var (thing, left, foot, flip) = (Thing, FirstColumn, FootRow, Flip);
            return
            [
                .. from row in Enumerable.Range(0, thing.Plan.Length)
                   from column in Enumerable.Range(0, thing.Plan[row].Length)
                   where !thing.IsFlat && MarkAt(thing, column, row, flip) == '#'
                   select (left + column, foot - thing.Plan.Length + 1 + row),
            ];
        }
    }

    /// <summary>Whatever rises above the tiles it stands on covers those who are behind it, and nobody who is beside it.</summary>
    public Cover CoverAt(int x, int y, Ways ways)
    {
        int column = x >> 4, row = y >> 4;
        var mark = MarkAt(Thing, column - FirstColumn, row - FootRow + Thing.Plan.Length - 1, Flip);
        if (mark != '.' || IsBefore(column, row))
            return mark == 'o' ? Cover.Everybody : Cover.Nobody;
        return IsBefore(column, row + 1) && (ways.IsStanding(column, row + 1) || ways.IsDeep(column, row + 1)) ? Cover.WhoIsBehind : Cover.Everybody;
    }

    private bool IsBefore(int column, int row) => row >= FootRow || _shelter.Contains((column, row));

    /// <summary>Under the rim of a crown, a string of flags or the arm of a crane a body would be seen without its head. So one stands before it there.</summary>
    private static HashSet<(int X, int Y)> Shelter(Thing thing, int left, int top, int footRow, int firstColumn, bool flip)
    {
        var shelter = new HashSet<(int X, int Y)>();
        for (var column = left >> 4; column <= (left + thing.Picture.Width - 1) >> 4; column++)
            for (var row = top >> 4; row < footRow; row++)
                if ((IsOverhang(column) || IsLeftFree(column, row)) && Stature.LosesItsHead(Stature.Covered(column, row, Has)))
                    shelter.Add((column, row));
        return shelter;

        bool IsOverhang(int column) => Enumerable.Range(0, thing.Plan.Length).All(row => MarkAt(thing, column - firstColumn, row, flip) == '.');

        bool IsLeftFree(int column, int row) => row - footRow + thing.Plan.Length - 1 is >= 0 and var inPlan && MarkAt(thing, column - firstColumn, inPlan, flip) == '.';

        bool Has(int x, int y) => thing.Picture.Has(flip ? thing.Picture.Width - 1 - (x - left) : x - left, y - top);
    }

    private static char MarkAt(Thing thing, int column, int row, bool flip) =>
        row < 0 || row >= thing.Plan.Length || column < 0 || column >= thing.Plan[row].Length ? '.'
        : thing.Plan[row][flip ? thing.Plan[row].Length - 1 - column : column];
}

/// <summary>What of somebody on a tile there is to be hidden, as shares from 0 to 1.</summary>
internal static class Stature
{
    private const int TILE = Landscape.TILE, WIDE = 12, HEAD = 9, BODY = 11, FEET = 2, SUNK = 6;

    /// <param name="isSwimming">Then there is little more than the head to be seen.</param>
    public static (double Head, double Body) Covered(int column, int row, Func<int, int, bool> isCovered, bool isSwimming = false)
    {
        int left = column * TILE + (TILE - WIDE) / 2, neck = (row + 1) * TILE - FEET - BODY + (isSwimming ? SUNK : 0);
        var head = Share(neck - HEAD, HEAD);
        return (head, isSwimming ? head : Share(neck, BODY));

        double Share(int top, int high)
        {
            var covered = 0;
            for (var y = top; y < top + high; y++)
                for (var x = left; x < left + WIDE; x++)
                    covered += isCovered(x, y) ? 1 : 0;
            return covered / (double)(WIDE * high);
        }
    }

    /// <summary>Whether somebody on this row of tiles is as high as that.</summary>
    public static bool Reaches(int row, int y) => y >= (row + 1) * TILE - FEET - BODY - HEAD;

    public static bool LosesItsHead((double Head, double Body) covered) => covered.Head > 0.5 && covered.Body < 0.5;

    /// <summary>Feet below an awning are nobody's.</summary>
    public static bool IsHidden((double Head, double Body) covered) =>
        HEAD * covered.Head + BODY * covered.Body > 0.8 * (HEAD + BODY) || covered is { Head: > 0.9, Body: >= 0.5 };
}

/// <summary>Whom a pixel of a thing covers. Heads reach into the row above: who stands in the thing's own row is not behind it.</summary>
internal enum Cover : byte { Nobody, WhoIsBehind, Everybody }

/// <summary>A finished map: what lies below people, what stands among them, and what is above them all.</summary>
internal readonly record struct Painting(Canvas Below, Canvas Among, Canvas Above)
{
    /// <summary>As it is seen when nobody is there.</summary>
    public Canvas Whole => Below.Copy().Draw(Among, 0, 0).Draw(Above, 0, 0);

    public void Set(int x, int y, Ink ink, Cover cover)
    {
        if (cover == Cover.Nobody)
            Below[x, y] = ink;
        Among[x, y] = cover == Cover.WhoIsBehind ? ink : Ink.None;
        Above[x, y] = cover == Cover.Everybody ? ink : Ink.None;
    }
}

/// <summary>Several things that are put as one: a table with its chairs.</summary>
internal interface IArrangement
{
    void Arrange(Landscape land, double x, double y);
}
