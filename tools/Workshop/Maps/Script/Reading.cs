namespace Quillmere.Workshop.Maps;

/// <summary>A number that is only known while the game runs, for a variable to take: <c>Set(Count, Reading.Held(BOTTLE))</c>.</summary>
internal readonly record struct Reading(int Kind, int What, int Detail = 0)
{
    public static implicit operator Reading(int number) => new(0, number);

    public static implicit operator Reading(Variable variable) => new(1, variable.Id);

    /// <summary>Both ends can come up.</summary>
    public static Reading Chance(int least, int most) => new(3, least, most);

    /// <summary>How many are in the bag.</summary>
    public static Reading Held(int item) => new(4, item);

    public static Reading ExperienceOf(int member) => new(5, member, 1);

    /// <summary>The item's number.</summary>
    public static Reading WeaponOf(int member) => new(5, member, 10);

    public static Reading ColumnOf(int who) => new(6, who, 1);

    public static Reading RowOf(int who) => new(6, who, 2);

    /// <summary>In pixels, where somebody's feet are.</summary>
    public static Reading ScreenXOf(int who) => new(6, who, 4);

    public static Reading ScreenYOf(int who) => new(6, who, 5);
}
