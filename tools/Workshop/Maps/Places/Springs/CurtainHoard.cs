/*
 * Paints the den from the bottom up: nothing at all, then one cave, the rugs, the furniture, and a
 * dim light over the whole. The events in Play lie on the same coordinates, so the beds, the trunk
 * and the way out can't be moved here alone.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Every curtain of the Springs, and behind them the best sleep in the land.</summary>
internal sealed partial class CurtainHoard() : MapPage(MapIds.HOARD, 28, 24)
{
    /// <summary>
    /// HALL narrows to a neck from column 13 to 16, which gives the three tiles that Play lays its
    /// steps across. The two strokes in ALCOVES join the side rooms to that neck; without them, the
    /// sleepers there would be cut off. The thieves at 8,19 and 20,19 stand in these passages.
    /// </summary>
    private static readonly Region
        HALL = Region.Area("4,9 6,6.4 11,5 17,5 22,6.4 24,9 23.4,12.4 19,14 16,14.6! 16,22! 13,22! 13,14.6! 9,14 4.6,12.4"),
        ALCOVES = Region.Oval(6, 17.8f, 3.9f, 2.7f) | Region.Oval(22, 18.2f, 4.4f, 2.9f)
            | Region.Stroke(2.4f, "8,18.6 14,19.4") | Region.Stroke(2.4f, "20,19 15,20");

    protected override void Paint(Landscape land)
    {
        var cave = new Room { Floor = Floors.Flags(Material.Stone), Wall = Laundry.Hangings, Frame = Material.Night };
        // Hall and alcoves are joined before the room is laid, so that they make one cave and get
        // no wall where they overlap.
        land.Lay(new Nothing(), Region.Everywhere).Lay(cave, HALL | ALCOVES);

        // Every rug of the Springs, too, as they fell
        land.Lay(new Rug { Wool = Material.Water, Trim = Material.Bone, Weave = Weave.Zigzag, Shade = 3 }, Region.Box(5.2f, 9.4f, 6, 3))
            .Lay(new Rug { Wool = Material.Teal, Trim = Material.Rose, Weave = Weave.Braided, Shade = 3 }, Region.Oval(19.6f, 10.6f, 3.4f, 2.2f))
            .Lay(new Rug { Wool = Material.Rose, Weave = Weave.Stripes, Shade = 3 }, Region.Box(13.4f, 12, 2.2f, 9.8f))
            .Lay(new Rug { Weave = Weave.Medallion }, Region.Box(10.2f, 7.6f, 7.4f, 4.8f))
            .Lay(new Rug { Wool = Material.Moss, Weave = Weave.Braided, Shade = 3 }, Region.Oval(6.8f, 18.6f, 2.4f, 1.4f))
            .Lay(new Rug { Wool = Material.Violet, Weave = Weave.Flowers, Shade = 3 }, Region.Box(19.4f, 17.6f, 5.4f, 2.6f));

        // The best bed, and those who paid less
        land.Put(Seating.Bed(Material.Violet, hasCanopy: true), "13,8")
            .Put("taken bed", "5,9 7,10 20,10 22,9 4,18 21,18")
            .Put(Cabinets.Drawers(1, "candlestick"), "12,7")
            .Put(Cabinets.Drawers(1, "hourglass"), "15,7")
            .Put("bedside table", "9,9 19,9 6,17 23,17")
            .Put("slippers", "7,11 20,11 6,19 23,19");

        // The till, and what is still to be hung
        land.Put(Cabinets.Counter(2, "money taper book"), "16,13")
            .Put("heap of curtains", "8,13")
            .Put(Cabinets.Shelf(2, "bolts", boards: 2), "16,6")
            .Put("trunk", "10,6")
            .Put("heap of sacks", "19,17")
            .Put("dripstone", "8,16 23,12")
            .Put("candle", "13,16 12,20")
            .Put(Doors.WayOut(3, Material.Night, Material.Teal), "13,22");
        land.ShutHidingPlaces();
        land.Lamps = new() { Gloom = Gloom.Dusk };
    }
}
