/*
 * Builds, once, a table that leads from a gathering node's number to the three pictures it can
 * show. Each entry hands Looks a drawing function, which is called with WHOLE, HALF and EMPTY in
 * turn, so the same number serves as argument to the artist and as index into the finished array.
 * The artists in Ores and Sunken draw on a blank Cell of a person's size.
 */
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Finds;

/// <summary>Every kind of find, by the number of its gathering node: whole, half picked, empty.</summary>
internal static class Growth
{
    public const int WHOLE = 0, HALF = 1, EMPTY = 2;

    /// <summary>
    /// Numbers such as 12, 18 and 22 have no entry, so indexing with them throws; ask with
    /// TryGetValue if a number may be unknown.
    /// </summary>
    public static readonly Dictionary<int, Canvas[]> All = new()
    {
        [2] = Looks(Greenery.AppleTree), [3] = Looks(Greenery.QuillReed), [4] = Looks(Greenery.Springwort),
        [5] = Looks(left => Ores.Vein("rust", "stone", left)), [6] = Looks(left => Ores.Vein("bone+1", "bone-1", left)),
        [7] = Looks(left => Sunken.Below("bottle", left)), [8] = Looks(left => Sunken.Above("clay", left)),
        [9] = Looks(left => Ores.Vein("leather-1", "stone-1", left)), [10] = Looks(Greenery.Redleaf), [11] = Looks(Greenery.NightMoss),
        [13] = Looks(left => Ores.Vein("stone+1", "stone-1", left)), [14] = Looks(left => Ores.Crystals("rose", "stone", left)),
        [15] = Looks(left => Sunken.Below("brass", left)), [16] = Looks(left => Sunken.Above("shell", left)),
        [17] = Looks(left => Ores.Crystals("bone+1", "earth", left)), [19] = Looks(Greenery.Lily), [20] = Looks(Greenery.Frostwort),
        [21] = Looks(left => Ores.Crystals("sky", "water", left)), [23] = Looks(left => Sunken.Above("coral", left)),
        [24] = Looks(left => Sunken.Below("plank", left)), [25] = Looks(Greenery.SunPetal), [27] = Looks(Greenery.Candles),
        [28] = Looks(left => Ores.Vein("gold+1", "night-1", left)), [30] = Looks(Greenery.Vellum), [31] = Looks(left => Sunken.Above("glass", left)),
        [32] = Looks(left => Sunken.Below("pearl", left)), [33] = Looks(Greenery.GooseBush),
    };

    /// <summary>
    /// The order must follow the constants: All[5][HALF] is right only because draw(HALF) stands
    /// second.
    /// </summary>
    private static Canvas[] Looks(Func<int, Canvas> draw) => [draw(WHOLE), draw(HALF), draw(EMPTY)];

    public static Canvas Cell() => new(Person.WIDTH, Person.HEIGHT);
}
