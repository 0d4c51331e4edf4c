using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A thing where it was put.</summary>
/// <param name="X">The left edge of its picture, in pixels.</param>
/// <param name="Foot">The row of pixels that it stands on.</param>
internal readonly record struct Placed(Thing Thing, int X, int Y, int Foot, int FootRow, int FirstColumn, bool Flip)
{
    /// <summary>Where a column of its picture comes to lie.</summary>
    public int Across(int x) => X + (Flip ? Thing.Picture.Width - 1 - x : x);

    /// <summary>Whatever rises above the tiles it stands on.</summary>
    public bool HidesPeopleAt(int x, int y)
    {
        var plan = Thing.Plan;
        int column = (x >> 4) - FirstColumn, row = (y >> 4) - FootRow + plan.Length - 1;
        if (row >= plan.Length)
            return false;
        var mark = row < 0 || column < 0 || column >= plan[row].Length ? '.' : plan[row][Flip ? plan[row].Length - 1 - column : column];
        return mark == 'o' || mark == '.' && row < plan.Length - 1;
    }
}

/// <summary>Several things that are put as one: a table with its chairs.</summary>
internal interface IArrangement
{
    void Arrange(Landscape land, double x, double y);
}
