/*
 * Furnishes a dining hall on the landscape it is given and returns that same landscape. One flag,
 * isNight, decides the wallpaper, the windows, the plates and the gloom together, so both times of
 * day share one layout. The seat constants are public, so that sitters can be placed by the
 * numbers the chairs use.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>The hall with the Long Table, by candlelight and by morning. Twenty-four places, and whoever sits is seen on his chair.</summary>
internal static class DiningHall
{
    /// <summary>
    /// SEATS counts one side: columns 6 to 17, in rows 6 and 9, make the twenty-four. The chair at
    /// the table's left end comes on top of these.
    /// </summary>
    public const int COLUMNS = 24, ROWS = 16, FIRST_SEAT = 6, SEATS = 12, NORTH = 6, SOUTH = 9;

    private const int HIGH = 50;

    public static Landscape Furnish(Landscape land, string wares, bool isNight)
    {
        var hall = new Room
        {
            Floor = Floors.Parquet(Material.Earth, 4),
            Wall = WallPapers.Damask(HIGH, isNight ? Material.Teal : Material.Rose),
            High = HIGH,
            Border = "gold3",
        };
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(hall, Region.Box(2, 4, 20, 7) | Region.Oval(12, 9.6f, 10, 3.6f) | Region.Box(4, 10, 16, 3))
            .Lay(new Rug { Wool = Material.Teal, Trim = Material.Gold, Weave = Weave.Flowers }, Region.Box(4.4f, 5.7f, 15.2f, 5.2f))
            .Put(Doors.WayOut(2), "11,13");

        // The wall
        land.Put(Hangings.ArchedWindow(34, Material.Bone, isNight: isNight), "6,3 9,3 14,3 17,3")
            .Put(Hangings.Tapestry(2, Material.Water, "stamp-swallow", 26), "11,2.6")
            .Put(Doors.Shut(1, Material.Teal), "3,3")
            .Put(Cabinets.Dresser(2, "plates|teacup teapot"), "20,4")
            .Put("grandfather clock", "19,4")
            .Put("candelabra", "4,12 19,12 2,10 21,10")
            .Put("house plant", "8,12 15,12");

        // The table
        land.Put(new Table(SEATS, wares) { Deep = 2, Cloth = Material.Bone, Runner = Material.Blood, Laid = isNight ? "plate" : "" }.Alone(),
            FIRST_SEAT, SOUTH - 1);
        // These chairs are seen from behind, so their backs must cover whoever sits there. The
        // chair lies flat beneath the sitter, and Over repeats its solid ink above him. Over is
        // made from a copy, which leaves the chair's own picture out of the mapping.
        var back = Seating.Chair(Direction.Up, cushion: Material.Gold);
        for (var x = FIRST_SEAT; x < FIRST_SEAT + SEATS; x++)
            land.Put(Seating.Chair(Direction.Down, cushion: Material.Gold) with { IsFlat = true }, x, NORTH)
                .Put(back with { IsFlat = true, Over = back.Picture.Copy().Map((_, _, ink) => ink.IsSolid ? ink : Ink.None) }, x, SOUTH + 0.3);
        land.Put(Seating.Chair(Direction.Right, cushion: Material.Gold) with { IsFlat = true }, FIRST_SEAT - 1, SOUTH - 1);
        land.Lamps = new() { Gloom = isNight ? Gloom.Dusk : Gloom.Day };
        return land;
    }
}
