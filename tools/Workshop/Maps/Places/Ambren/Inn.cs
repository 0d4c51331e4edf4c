/*
 * Paints the inn as a single room, with curtained beds along the top, milk on the left and a
 * fireside on the right. The ground, the room and the rug are laid in that order, each over the
 * one before, and the furniture is then put by tile.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Darkness by the hour, behind woollen curtains.</summary>
internal sealed partial class AmbrenInn() : MapPage(MapIds.INN, 19, 15)
{
    private const int HIGH = 40;

    protected override void Paint(Landscape land)
    {
        // The room fills columns 1 to 17 and rows 4 to 11, and the rug lies well inside it. The
        // way out at 8,12 is just below the floor; the exit steps in Play cover columns 8 to 10 of
        // that row and have to move with it.
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Room { Floor = Floors.Boards(), Wall = WallPapers.Stripes(Material.Rose, Material.Bone), High = HIGH }, Region.Box(1, 4, 17, 8))
            .Lay(new Rug { Wool = Material.Violet, Weave = Weave.Flowers }, Region.Box(6.4f, 7.2f, 5.2f, 3.8f))
            .Put("way out", "8,12");

        // Darkness by the hour
        land.Put("woollen curtain", "2.5,3 6.5,3")
            .Put("curtained window", "10.5,3")
            .Put(Seating.Bed(Material.Violet, hasCanopy: true), "2,5")
            .Put(Seating.Bed(Material.Water, hasCanopy: true), "6,5")
            .Put("rose bed", "10,5")
            .Put(Cabinets.Drawers(1, "hourglass"), "4,4 8,4");

        // Warm milk
        land.Put(Cabinets.Shelf(2, "jug mug|honeypot jug", boards: 2), "1,8")
            .Put(Cabinets.Counter(4, "mug - book hourglass"), "1,9")
            .Put(Cabinets.Counter(1, "vase", deep: 2), "4,11")
            .Put("cask", "1,11");

        // By the fire
        land.Put("portrait", "12.7,3")
            .Put("fireplace", "14,4")
            .Put("easy chair", "17,6")
            .Put(new Table(2, "mug loaf teapot") { Cloth = Material.Bone, Seats = Sides.Long | Sides.East }, "13,9")
            .Put("house plant", "17,11");
        land.ShutHidingPlaces();
        land.Lamps = new() { Gloom = Gloom.Day };
    }
}
