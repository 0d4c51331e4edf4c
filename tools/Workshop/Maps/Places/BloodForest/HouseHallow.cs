/*
 * Furnishes one indoor map: a dining room, a hall, a music room and a kitchen on a grid 45 tiles
 * wide and 28 high. Paint lays the surfaces first, then the rugs over them, then doors, cobwebs
 * and furniture, and deals with hiding places and lighting last. DiningRoom is a helper that Paint
 * calls once for the top room. Furniture stands at literal tiles chosen to fit the room regions,
 * so moving a region means moving its contents too.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Grand, dusty, and laid for guests: a hall between music and kitchen, and behind the butler a table for twenty-four.</summary>
internal sealed partial class HouseHallow() : MapPage(MapIds.HALLOW_HOUSE, 45, 28)
{
    private const int HIGH = 46;

    /// <summary>
    /// Boxes are left, top, width and height. The second box of HALL covers rows 13 to 19, so it
    /// overlaps the last row of DINING and the first row of the hall proper; that overlap is what
    /// joins the two rooms.
    /// </summary>
    private static readonly Region
        DINING = Region.Box(11, 5, 23, 9),
        HALL = Region.Box(16, 19, 13, 7) | Region.Box(21, 13, 3, 7),
        MUSIC = Region.Box(3, 19, 12, 7),
        KITCHEN = Region.Box(30, 19, 11, 7);

    protected override void Paint(Landscape land)
    {
        var house = new Room
        {
            Floor = Floors.Marble("stone4", "violet3"),
            Wall = WallPapers.Damask(HIGH),
            High = HIGH,
            Border = "gold3",
            Chambers =
            [
                (DINING, Floors.Parquet(), null),
                (MUSIC, Floors.Parquet(Material.Earth), WallPapers.Damask(HIGH, Material.Teal)),
                (KITCHEN, Floors.Flags(), WallPapers.Glazed(Material.Violet)),
            ],
        };
        // Later layers cover earlier ones, so the empty ground goes down first. The extra box
        // spans x 14 to 30 and bridges the one-tile gaps at x 15 and x 29; without it the music
        // room and the kitchen would be cut off from the hall. The dining rug ends at 6.4 + 5.4 =
        // 11.8, where the runner begins, and the runner ends at 11.8 + 14.2 = 26, the row of the
        // way out.
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(house, DINING | HALL | MUSIC | KITCHEN | Region.Box(14, 23, 17, 2))
            .Lay(new Rug { Wool = Material.Violet, Weave = Weave.Flowers }, Region.Box(14.4f, 6.4f, 16.2f, 5.4f))
            .Lay(new Rug { Weave = Weave.Plain, Shade = 3 }, Region.Box(21.5f, 11.8f, 2, 14.2f))
            .Lay(new Rug { Wool = Material.Teal, Weave = Weave.Medallion }, Region.Box(5, 20.5f, 7, 4.5f))
            .Put(Doors.WayOut(3), "21,26")
            .Put(HallowThings.Cobweb(), "11,4 16,18 3,18 30,18")
            .Put(HallowThings.Cobweb(), "33,4 28,18 14,18", flip: true);
        DiningRoom(land);

        // The hall, where the heirlooms are for sale
        land.Put("large portrait", "26.5,18")
            .Put("sconce", "19,18 25,18")
            .Put(Stores.Column(44), "20,19 24,19")
            .Put(Cabinets.Counter(3, "candlestick hourglass phial vase"), "26,21")
            .Put(HallowThings.Coffin(Material.Teal), "16,19")
            .Put(HallowThings.Coffin(Material.Rose), "17.4,19")
            .Put("umbrella stand", "19,25 25,25")
            .Put(HallowThings.Sheeted(2, 20), "16,25 27,25");

        // Music, in a room where nobody has danced
        land.Put("dusk window", "5,18 9,18")
            .Put("piano", "6,21")
            .Put("harp", "11,20")
            .Put(Cabinets.Shelf(2, "books|scrolls"), "13,19")
            .Put(HallowThings.Sheeted(1, 30), "3,20")
            .Put(HallowThings.Sheeted(3, 20), "3,25")
            .Put(Seating.Sofa(2, Material.Blood), "11,25")
            .Put(new Table(1, "candlestick"), "4,22 10,25");

        // The kitchen of a house that eats nothing
        land.Put(Hearths.Range(3, "pot pan tureen"), "31,19")
            .Put(Cabinets.Dresser(3, "plates|teacup|glass"), "35,19")
            .Put(Hangings.Hooks(2, "ladle pan keys"), "39,18")
            .Put(new Table(4, "letters loaf taper letters") { Seats = Sides.Ends, Cushions = null }, "33,22")
            .Put(Doors.StairsDown(Material.Stone), "39,24")
            .Put("cask", "39,19 40,19")
            .Put(Stores.Bin(2, Material.Blood), "33,25")
            .Put("heap of sacks", "30,25");
        land.ShutHidingPlaces();
        land.Lamps = new() { Gloom = Gloom.Dusk };
    }

    /// <summary>
    /// Row 4 is the wall just above the floor, which starts at row 5. The table seats only its
    /// north side and its ends, so the south chairs are placed by hand; they leave x 20 to 24 open,
    /// facing the passage at x 21 to 23.
    /// </summary>
    private static void DiningRoom(Landscape land) => land
        .Put("dusk window", "15,4 19,4 25,4 29,4")
        .Put(Hearths.Fireplace(3, "candlestick vase candlestick"), "21,5")
        .Put("large portrait", "27,4")
        .Put(Doors.Shut(1, Material.Violet), "32,4")
        .Put(HallowThings.TallClock(), "13,5")
        .Put(new Table(13, "candlestick vase tureen candlestick roast vase candlestick gateau tureen candlestick")
        {
            Deep = 2, Cloth = Material.Bone, Runner = Material.Blood, Laid = "plate", Seats = Sides.North | Sides.Ends,
        }, "16,9")
        .Put(Seating.Chair(Direction.Up), "16,9.7 17,9.7 18,9.7 19,9.7 25,9.7 26,9.7 27,9.7 28,9.7")
        .Put(Cabinets.Drawers(3, "wine glass glass candlestick"), "11,13 31,13")
        .Put(HallowThings.Sheeted(1, 32), "11,5 33,10")
        .Put("candelabra", "11,9 19,13 25,13 33,7 14,6 30,6");
}
