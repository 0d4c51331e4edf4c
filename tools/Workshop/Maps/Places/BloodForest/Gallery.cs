/*
 * Draws the gallery: Paint lays empty ground, then one walled room with its rugs and way out, then
 * the furniture, and sets the light last. The easels stand wherever the class's EASELS list puts
 * them, joined into one string of "x,y" places. The house's and the cellars' play code read this
 * class's IS_WANTED and LONG_LETTER to run the errand of the slab.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Three easels and a slab that nobody likes to read, under the eyes of the whole family.</summary>
internal sealed partial class Gallery() : MapPage(MapIds.GALLERY, 27, 17)
{
    private const int HIGH = 60;

    protected override void Paint(Landscape land)
    {
        var gallery = new Room { Floor = Floors.Marble("night3", "night2"), Wall = WallPapers.Damask(HIGH, Material.Blood), High = HIGH, Border = "gold4" };
        // Nothing covers the whole map first, since what is laid later lies on top. The room then
        // fills columns 4 to 22 and rows 6 to 14, which puts the way out, at row 15, just under
        // its floor.
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(gallery, Region.Box(4, 6, 19, 9))
            .Lay(new Rug { Weave = Weave.Plain, Shade = 3 }, Region.Box(12.5f, 7, 2, 8))
            .Lay(new Rug { Wool = Material.Violet, Weave = Weave.Medallion }, Region.Box(8.7f, 8.2f, 3.6f, 3))
            .Lay(new Rug { Wool = Material.Violet, Weave = Weave.Medallion }, Region.Box(14.7f, 8.2f, 3.6f, 3))
            .Put(Doors.WayOut(3), "12,15");

        land.Put("large portrait", "5,5 7,4.6 9,5 17,5 19,4.6 21,5")
            .Put("sconce", "11,4.6 15,4.6")
            .Put(HallowThings.Cobweb(), "4,4.1")
            .Put(HallowThings.Cobweb(), "22,4.1", flip: true)
            .Put(Stock.Find("slab") with { Flame = 1 }, "12,6")
            .Put(Stores.Column(56), "10,6 16,6")
            .Put(HallowThings.Easel() with { Flame = 0.8 }, string.Join(' ', EASELS.Select(easel => $"{easel.X},{easel.Y}")))
            .Put("candelabra", "4,8 22,8 10,14 16,14")
            .Put(HallowThings.Sheeted(1, 30), "4,11 22,6")
            .Put("statue", "4,6")
            .Put(Seating.Sofa(2, Material.Blood), "6,8 19,8")
            .Put(Seating.Sofa(2, Material.Violet), "7,14")
            .Put(Cabinets.Desk(2, "volumes ink papers"), "18,14");
        land.ShutHidingPlaces();
        land.Lamps = new() { Gloom = Gloom.Dusk };
    }
}
