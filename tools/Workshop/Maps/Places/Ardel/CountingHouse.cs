/*
 * Paints the room in which the counting house scenes are played, on a page of 22 by 18 tiles.
 * Paint lays the ground first, then the walled room and its rug, and then puts the furniture down
 * by tile. Play uses the same coordinates for people, signs and exits, so neither side can be
 * rearranged alone.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Ledgers to the roof.</summary>
internal sealed partial class CountingHouse() : MapPage(MapIds.COUNTING_HOUSE, 22, 18)
{
    /// <summary>
    /// Serves both the damask and the room, so that the wallpaper is drawn exactly as tall as the
    /// wall it covers.
    /// </summary>
    private const int HIGH = 60;

    protected override void Paint(Landscape land)
    {
        // Nothing covers the whole page and therefore comes first; laid later, it would cover the
        // room. The rug follows the floor it lies on.
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Room { Floor = Floors.Parquet(Material.Leather, 4), Wall = WallPapers.Damask(HIGH, Material.Blood), High = HIGH, Border = "gold4" },
                Region.Box(2, 6, 18, 9))
            .Lay(new Rug { Weave = Weave.Medallion }, Region.Box(7.6f, 7.4f, 6.8f, 7.2f))
            .Put(Doors.WayOut(4), "9,15");

        // The bailiff, with the light behind him
        land.Put("ledger wall", "2,6 5,6 14,6 17,6")
            .Put(Hangings.ArchedWindow(42, Material.Bone, Material.Rust), "9.3,5 11.7,5")
            .Put("library ladder", "8,6")
            .Put(Cabinets.Desk(2, "book money ink"), "10,8")
            .Put(Cabinets.Drawers(1, "candlestick"), "9,8")
            .Put(Cabinets.Counter(2, "abacus -"), "12,8")
            .Put("scales", "13,8", lift: 11);

        // His clerks' desks, and what they count
        land.Put(new Table(3, "book money abacus oil-lamp") { Seats = Sides.South, Cushions = null }, "2,9")
            .Put(new Table(3, "oil-lamp money money volumes") { Seats = Sides.South, Cushions = null }, "17,9")
            .Put("heap of gold", "2,14 18,12")
            .Put("strongbox", "4,14 15,14")
            .Put("heap of sacks", "2,12")
            .Put("stack of forms", "6,14 6,9")
            .Put("coins", "4,13 17,12 19,14")
            .Put("number machine", "14,14");
        land.Lamps = new() { Gloom = Gloom.Shade };
    }
}
