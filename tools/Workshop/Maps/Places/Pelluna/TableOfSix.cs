/*
 * Paints a dining room of small laid tables. Paint works from the bottom up: nothing, then the
 * room, then the rug, then doors, wall pieces and tables, and the beards last, because they rest
 * on tables that must already stand. DiningRoom and Laid keep no state, so another page can borrow
 * the same walls or tables.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>It lets no guest go, because nobody has ever said whether it was good.</summary>
internal sealed partial class TableOfSix() : MapPage(MapIds.TABLE_OF_SIX, 28, 17)
{
    private const int HIGH = 52;

    public static Room DiningRoom(Material wood, int shade) => new()
    {
        Floor = Floors.Parquet(wood, shade),
        Wall = WallPapers.Damask(HIGH, Material.Rose),
        High = HIGH,
        Border = "gold3",
    };

    public static Table Laid(string wares, Sides seats = Sides.Ends) => new(2, wares) { Cloth = Material.Bone, Seats = seats };

    protected override void Paint(Landscape land)
    {
        // The three shapes join into one floor. A box gives left, top, width and height, so 2 + 24
        // = 26 meets the corner at 26,12, and 8 + 12 = 20 with 12 + 3 = 15 meets the one at 20,15.
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(DiningRoom(Material.Leather, 3), Region.Box(2, 5, 24, 8) | Region.Area("2,12! 26,12! 20,15! 8,15!") | Region.Box(8, 12, 12, 3))
            .Lay(new Rug { Weave = Weave.Lattice }, Region.Box(12.4f, 5.3f, 3.2f, 9.4f))
            .Put(Doors.WayOut(2, light: Material.Night), "13,15");
        // The wall
        land.Put(Doors.Shut(2, Material.Blood, Material.Gold), "13,4").Put("sconce", "11.6,4 15.4,4")
            .Put(Hangings.ArchedWindow(isNight: true, stone: Material.Gold), "5,4 22.5,4").Put(Hangings.Painting(2, 3), "19,4")
            .Put(Cabinets.Dresser(3, "plates|glass wine"), "8,5")
            .Put("wine rack", "2,5")
            .Put("grandfather clock", "17,5")
            .Put("house plant", "25,5 8,14 19,14");
        // The guests, and the table that is kept free
        land.Put(Laid("- candlestick"), "3,8").Put(Laid("roast -"), "7,8").Put(Laid("- herring"), "19,8")
            .Put(Laid("gateau oil-lamp"), "5,11").Put(Laid("candlestick tart"), "21,11").Put(Laid("bowl vase"), "22,6")
            .Put(Cabinets.Counter(2, "wedge plates"), "9,14").Put(Cabinets.Desk(2, "book oil-lamp"), "17,14").Put("menu board", "11,14")
            .Put("candelabra", "25,12 25,8");
        land.ShutHidingPlaces();
        // A beard lies where the table's wares have a dash. "- candlestick" at 3,8 has it first,
        // so the beard goes to 3; "roast -" at 7,8 has it second, so 7 + 1 = 8. Move a table or
        // swap its wares and the beard must follow.
        land.Put(PellunaThings.Beard(Material.Stone, 84, -10), "3,8", lift: 1)
            .Put(PellunaThings.Beard(Material.Bone, 68, 26), "8,8", lift: 1)
            .Put(PellunaThings.Beard(Material.Stone, 74, -20), "19,8", lift: 1);
        land.Lamps = new() { Gloom = Gloom.Shade, Flames = [(13.5, 8, 1.2), (8, 9, 0.7), (19, 9, 0.7)] };
    }
}
