/*
 * Builds the archive's rooms and furnishes them. Paint lays floors first, from the hall up through
 * rugs to puddles, then sets out the shelves along the streets, the enquiry desk and the corner of
 * Lost Property. The positions are shared by hand with Play, which puts its signs, people and
 * doors on the same tiles.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Shelves like streets, with lamps at the corners. At the far end of the alphabet, everything that nobody came back for.</summary>
internal sealed partial class Archive() : MapPage(MapIds.ARCHIVE, 38, 27)
{
    /// <summary>
    /// Used for the wallpaper and for the room, which have to agree on how high the wall is.
    /// </summary>
    private const int HIGH = 64;

    /// <summary>
    /// One street down, one across and a round place where they meet. The street across begins at
    /// row 13, just below the blocks put at row 12, so their signs are read from it.
    /// </summary>
    private static readonly Region STREETS = Region.Box(16, 5, 6, 20) | Region.Box(2, 13, 34, 3) | Region.Oval(19, 15, 5, 3.6f);

    protected override void Paint(Landscape land)
    {
        // The streets are a chamber inside the hall: they get flagstones while the rest keeps its
        // parquet.
        var hall = new Room
        {
            Floor = Floors.Parquet(Material.Leather, 4), Wall = WallPapers.Castle(HIGH, Material.Teal), High = HIGH,
            Chambers = [(STREETS, Floors.Flags(Material.Stone, 4), null)],
        };
        // The hall's lower part ends at row 25 (21 + 4), where the way out lies and where Play has
        // its two steps. The puddles are laid last, over floor and rugs. They are indoors, so no
        // rain falls on them, and they are one shade darker than a street under water.
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(hall, Region.Box(2, 5, 34, 17) | Region.Box(10, 21, 18, 4) | Region.Oval(19, 20, 15, 5))
            .Lay(new Rug { Wool = Material.Teal, Weave = Weave.Lattice }, Region.Box(17.6f, 16.4f, 2.8f, 8.4f))
            .Lay(new Rug { Wool = Material.Blood, Weave = Weave.Medallion }, Region.Box(26.6f, 6.6f, 7.8f, 4.6f))
            .Lay(new Flood { IsRainedOn = false, Shade = 3 }, Region.Area("2,20 5,20.2 8,20.6 9,22! 2,22!") | Region.Oval(33, 14.6f, 2.4f, 1))
            .Put("way out", "18,25");

        // The streets
        land.Put("book wall", "2,5 5,5 8,5 11,5 14,5 21,5")
            .Put(Hangings.ArchedWindow(46, Material.Bone, isNight: true), "18,4 19.6,4")
            .Put(CityThings.Stacks(6, 4, "A-C"), 2, 12).Put(CityThings.Stacks(5, 4, "D-F"), 10, 12)
            .Put(CityThings.Stacks(4, 4, "H-K"), 4, 19).Put(CityThings.Stacks(4, 4, "L"), 10, 19)
            .Put(CityThings.Stacks(5, 4, "O-S"), 24, 19).Put(CityThings.Stacks(5, 4, "T-V"), 31, 19)
            .Put("lit lamp", "15,12 22,12 15,19 22,19 8,12 8,19 29,19 16,24 21,24 4,7 13,7 26,6 34,6")
            .Put("library ladder", "9,6").Put("pile of books", "2,7 17,5 20,5 14,19 23,19 2,16 35,21")
            .Put("drifting pages", "5,14 25,14 18,9 12,20");

        // Enquiries, and a place to wait
        land.Put(Cabinets.Counter(4, "book stamper - oil-lamp"), "17,15")
            .Put(new Table(3, "volumes oil-lamp book") { Seats = Sides.Ends, Cushions = Material.Teal }, "11,23")
            .Put(Seating.Pew(3), "24,23").Put("house plant", "27,23").Put("model of the sky", "18,7");

        // Lost Property
        land.Put(Doors.Arch(1), "30,4")
            .Put("parcel shelf", "24,5 33,5").Put("wrapped giraffe", "27,5").Put("wrapped double bass", "32,5")
            .Put("wall of parcels", "23,10").Put("brown parcels", "34,11").Put("wrapped rocking horse", "34,8")
            .Put("umbrella stand", "23,7 33,11").Put("umbrella heap", "26,11").Put("straw hat", "28,9").Put("slippers", "32,9").Put("sign", "28,12");
        // Called when all the furniture stands, since shelves and parcels are what makes the
        // hiding places.
        land.ShutHidingPlaces();
        // Only the gloom is set here; no flames are listed by position, as they are for the Water
        // Caves.
        land.Lamps = new() { Gloom = Gloom.Shade };
    }
}
