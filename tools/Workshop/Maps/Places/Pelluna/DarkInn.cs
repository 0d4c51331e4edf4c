using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>An inn that used to sell the dark. Its best curtains would do for a stage.</summary>
internal sealed partial class DarkInn() : MapPage(MapIds.DARK_INN, 24, 15)
{
    private const int HIGH = 48;

    protected override void Paint(Landscape land)
    {
        var parlour = new Room
        {
            Floor = Floors.Boards(Material.Leather, 3),
            Wall = WallPapers.Stripes(Material.Violet, Material.Night),
            High = HIGH,
        };
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(parlour, Region.Box(2, 5, 20, 6) | Region.Box(2, 10, 17, 3))
            .Lay(new Rug { Wool = Material.Violet, Weave = Weave.Flowers }, Region.Box(10.6f, 8.3f, 2.8f, 4.3f))
            .Put(Doors.WayOut(2, light: Material.Night), "11,13");
        land.Put("inn stage", "8,7");
        // The house
        land.Put(Cabinets.Shelf(2, "bottle wine|mug jug|linen"), "2,5").Put(Cabinets.Counter(4, "mug oil-lamp abacus jug"), "2,7").Put("night window", "5,4")
            .Put(Seating.Bed(Material.Violet, hasCanopy: true), "17,6 20,6").Put("heap of curtains", "19,10").Put("casks", "2,10")
            .Put(new Table(3, "mug oil-lamp wine"), "7,9 14,9").Put(new Table(2, "taper mug"), "5,12 17,12");
        land.ShutHidingPlaces();
        land.Lamps = new() { Gloom = Gloom.Dusk, Flames = [(11.5, 6, 1.4)] };
    }
}
