/*
 * Builds the outdoor page of the castle, with its ground, buildings, stalls, gardens and plants.
 * Paint lays the ground from the static regions, then hands the same Landscape to one helper after
 * another, and shuts the hiding places once everything stands. The helpers share no changing
 * state, but their hand-written cells have to agree with the regions and with one another. Hall
 * and the private properties each turn a House into a finished Thing, which a helper then puts on
 * the page.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Half a castle. The other half was sold, and is now gardens, a bath with a view, and several doors.</summary>
internal sealed partial class Castle() : MapPage(MapIds.ARDEL, 60, 36)
{
    /// <summary>
    /// Cells on a page 60 wide and 36 high. Several shapes run past its edges, to -2 or 38, so that
    /// no strip of meadow shows at the border. RING has to stand before PARADE, since static fields
    /// are filled in the order of the text. The paved lane from the hall covers rows 13 to 18 and
    /// RING begins at 20.1 - 3.1 = 17, so the two overlap by a row and leave no gap.
    /// </summary>
    private static readonly Region
        YARD = Region.Area("2.6,14! 35,14! 36,18 35,22 32,25 28,24 21,24 15,25.4 13.6,28.4 5,28.4 3.4,25 2.4,20"),
        RING = Region.Oval(16.5f, 20.1f, 4.7f, 3.1f),
        PARADE = RING | Region.Box(14.6f, 13, 3.8f, 5) | Region.Box(4, 13, 21, 2),
        SOLD_PAVING = Region.Box(26.4f, 13, 9.6f, 3.6f) | Region.Box(32.4f, 16, 3.6f, 2.4f),
        WALLOW = Region.Oval(24.6f, 34.6f, 2.6f, 1),
        ROADS = Region.Stroke(2.6f, "30.5,38 30.4,32 30,26 32,21 36,18 38.6,12 39,-2") | Region.Stroke(2, "33,20 40,20.4 47,20.6 52,19.8 55.4,18.8")
            | Region.Oval(55.6f, 18.5f, 2, 1.4f)
            | Region.Stroke(1.8f, "47,20 47.4,13") | Region.Stroke(1.6f, "13,27 13,31.4 20,32 30,31.4") | Region.Stroke(1.4f, "51.5,17 51.6,20"),
        MOAT = Region.Area("-2,15! 1.4,16 2,20 1.6,26 3,30 7,33.6 12,34.4 17,36 19,38! -2,38!"),
        BATH = Region.Box(41, 24, 5, 4), BEDROOM = Region.Box(46, 24, 6, 4), GREAT_HALL = Region.Box(41, 28, 11, 5);

    protected override void Paint(Landscape land)
    {
        // Later layers cover earlier ones, so the meadow goes first and the water last. The earth
        // of SOLD_PAVING already lies there when the cobbles come, which is why it is cut out of
        // YARD: uncut, the cobbles would hide it.
        land.Lay(new Meadow { Wild = 0.55 }, Region.Everywhere)
            .Lay(new Earth(), ROADS | SOLD_PAVING | WALLOW)
            .Lay(new Cobbles(), YARD - SOLD_PAVING)
            .Lay(new Flagstone { Stone = Material.Stone }, PARADE)
            .Lay(new Flagstone(), BATH | BEDROOM | GREAT_HALL)
            .Lay(new Plot(), Region.Box(51, 6, 6, 4) | Region.Box(35, 25, 4, 5) | Region.Box(54, 30, 5, 2))
            .Lay(new Plot { Crop = Plot.Pumpkins }, Region.Box(54, 32, 5, 2))
            .Lay(new Water(), MOAT);
        Keep(land);
        Market(land);
        Lanes(land);
        SoldRooms(land);
        Greenery(land);
        // Stays last, after every helper has put down its things.
        land.ShutHidingPlaces();
    }

    private static void Keep(Landscape land)
    {
        // Drawn once and hung four times: on the left wall, twice in the hall and on the tower at
        // 22.
        var banner = Castles.Banner(Material.Blood, "..ww..\n.wGGw.\nwGggGw\nwGggGw\n.wGGw.\n..ww..");
        var tag = YardThings.Tag;
        // The widths join up: 4 + 6 = 10, where the hall begins, and 10 + 13 = 23. That leaves two
        // cells open before the sold wall at 25, so whoever changes a width has to move the
        // neighbours too.
        land.Put(Castles.Wall(6, 62, 4, parts: [(banner, 2.6, 20)]), 4, 13)
            .Put(Hall(banner), 10, 13)
            .Put(Castles.Wall(8, 62, 5, sold: 6, parts: [(tag, 1.2, 36), (tag, 2.6, 18), (tag, 4.4, 12)]), 25, 13);
        // Towers stand one row lower than the walls, in front of the joints. The one at 8 spans 8
        // to 12 and hides the joint at 10; the one at 22 spans 22 to 26 and closes the gap from 23
        // to 25.
        land.Put(Castles.Tower(5, 96, 1, spire: Material.Water), 1, 14)
            .Put(Castles.Tower(4, 122, 2, spire: Material.Water), 8, 14)
            .Put(Castles.Tower(4, 122, 3, banner: banner), 22, 14)
            .Put("lamp post", "12,15 21,15");

        // The way down to the cells
        land.Put("stone stairs down", "6,15").Put("sign", "8,16");

        // Where the castle is being taken down
        land.Put("half a tower", "32,14")
            .Put("loaded crane", "27,11")
            .Put("stack of blocks", "31,9")
            .Put("bush", "31,6")
            .Put("ladder", "31,14")
            .Put("tool rack", "28,14")
            .Put(Stock.Find("stack of blocks").Dyed("bone>stone"), 27, 17)
            .Put("price on a stick", "33,17")
            .Put("rubble", "26,15 34,16 32,18")
            .Put("chips", "29,15 33,16 35,17");
    }

    private static void Market(Landscape land)
    {
        // A name fetches a thing from stock, and each pair of numbers after it sets down one more
        // of them.
        land.Put("founder's feet", "14,20").Put("notice board", "10,16").Put("flower pot", "3,15 13,14");

        // The street of stalls
        land.Put("bread cart", "21,20")
            .Put("fruit stall", "25,20")
            .Put("stone stall", "30,20")
            .Put("crate", "28,20")
            .Put("lamp post", "33,20 15,26 28,25")
            .Put("cabbage stall", "32,26")
            .Put("basket", "35,24")
            .Put("bunting", "28,31");

        // By the moat
        land.Put("fish stall", "3,20").Put("barrel", "6,20 6,19");
        land.Put("theatre", "5,27").Put(Nightlights.Unlit("bench"), "5,29").Put("bench", "9,29 7,31").Put("notice board", "12,27").Put("lamp post", "4,27");
        land.Uncover(8, 25, 1, 2);
    }

    /// <summary>
    /// The rail is open to the south, where the page ends, and its sides at 21 and 28 enclose
    /// WALLOW, which reaches from 22 to 27.2. In the east, hut, tower and cottage stand side by
    /// side: 40 + 5 = 45 and 45 + 4 = 49, with the cottage from 50. Players leaving the tower
    /// arrive at a fixed cell below its door, so moving it means changing that exit as well.
    /// </summary>
    private static void Lanes(Landscape land)
    {
        // South: what was built of the castle
        land.Put(StoneHouse, 16, 30)
            .Put(Pigsty, 22, 30)
            .Put("bench", "23,25")
            .Put("flower pot", "15,30 22,25")
            .Fence(Fences.Rail, "21,35 21,33 28,33 28,35")
            .Put("pig", "23,35")
            .Put("pig", "26,34.4", flip: true)
            .Put("sign", "32,33");

        // East: the new post, the forecaster, and Ros
        land.Put(HareExpress, 40, 18)
            .Put("letterbox", "39,18")
            .Put("brown parcel", "45,18")
            .Put(Castles.Tower(4, 150, 6, spire: Material.Sky, door: Openings.Door, windows: 4), 45, 13)
            .Put(Cottage, 50, 16)
            .Put("post pillar", "55,17")
            .Put("sign", "37,9 37,19 48,18");
    }

    private static void Greenery(Landscape land)
    {
        land.Put("green tree", "7,7 42,8 58,13 38,35 59,20")
            .Put("linden", "33,4 43,4 58,4")
            .Put("pine", "0,5 4,4 7,3 12,4 15,3 20,4 26,4 29,3 42,2 49,4 55,3 59,8")
            .Put("poplar", "36,8 49.6,10")
            .Put("bush", "40,22 12,33 34,35 44,35 49,35 51,35.4")
            .Put("white bush", "41,12 57,19 15,34 19,34")
            .Put("lilac", "37,22 34,31")
            .Put("tall grass", "43,5 52,12 56,13 18,35 36,32 40,34 47,34 55,35 40,6");
        // Set by hand along the curve of MOAT, so reeds, lilies and ducks have to move with it.
        land.Put("reeds", "2,22 4,30 8,33 14,35")
            .Put("lily", "0,20 1,28 4,33 9,35")
            .Put("duck", "1,24 6,35")
            .Put("stump", "57,10 37,31");
    }

    /// <summary>The walls are gone. The people who lived between them are not.</summary>
    private static void SoldRooms(Landscape land)
    {
        // The dry walls trace the edges of BATH, BEDROOM and GREAT_HALL and have to follow if
        // those change. The wall at 46 stops after row 25, which leaves rows 26 and 27 open
        // between bath and bedroom.
        land.Fence(Fences.DryWall, "41,23 52,23").Fence(Fences.DryWall, "41,24 41,32").Fence(Fences.DryWall, "46,24 46,25").Fence(Fences.DryWall, "42,28 44,28")
            .Fence(Fences.DryWall, "52,24 52,25").Fence(Fences.DryWall, "52,29 52,32");
        // The doors fill places that the walls leave free: 45,28 continues the wall from 42 to 44,
        // and 52,27 lies between the two pieces at 52.
        land.Put("lonely door", "45,28 52,27 46,32")
            .Put("bathtub", "43,26")
            .Put("towels", "45,25")
            .Put("violet bed", "48,26")
            .Put("drawers", "50,24")
            .Put("floor lamp", "47,24")
            .Put("stairs to nowhere", "42,31").Put("long table", "48,31");
        // The fence along 53 ends at row 26 and goes on at 28, so its gap at 27 lines up with the
        // door at 52,27.
        land.Fence(Fences.Picket, "53,22 53,26")
            .Fence(Fences.Picket, "53,28 59,28")
            .Fence(Fences.Picket, "57,22 59,22")
            .Put("apple tree", "59,25")
            .Put("flower bed", "55,26")
            .Put("rose bush", "54,25")
            .Put("bench", "54,27")
            .Put("hive", "58,27");
    }

    /// <summary>
    /// Parts are placed in cells across and pixels up. The banners at 2.9 and 9.1 and the attics at
    /// 4 and 8 all mirror around 6, where the portal and the rose window sit.
    /// </summary>
    private static Thing Hall(Canvas banner) => new House(13, 6, storeys: 3, roof: new TileRoof(Material.Water, Material.Stone) { Height = 54 })
    {
        Wall = Walls.Stones(Material.Stone, 7),
        IsTimbered = false,
    }
        .Put(Castles.Portal(46, 46, isOpen: true), 6, 0)
        .Put(Castles.RoseWindow(27), 6, 54)
        .Put(banner, 2.9, 20)
        .Put(banner, 9.1, 20)
        .Put(Openings.Attic, 4, 58)
        .Put(Openings.Attic, 8, 58)
        .Stand();

    /// <summary>The roof is in uniform too.</summary>
    private static Thing HareExpress
    {
        get
        {
            // Rows added on top of the picture to make room for the ears.
            const int EARS = 24;
            var hut = new House(5, 7, roof: new TileRoof(Material.Sky, Material.Water) { Height = 34 }) { Wall = Walls.Boards(Material.Sky, 4) }
                .Door(1, "rust>rust")
                .Put(Signs.Horn, 2.2, 14)
                .Stand();
            // Finds the roof's top pixel in the column 40 right of the foot, halfway between the
            // two ears, and shifts it to the taller canvas. First throws if that column is empty,
            // so a narrower hut needs another number here.
            var ridge = EARS + Enumerable.Range(0, hut.Picture.Height).First(y => hut.Picture.Has(hut.Foot.X + 40, y));
            var picture = new Canvas(hut.Picture.Width, hut.Picture.Height + EARS);
            // Each ear is centred 6 above the ridge and reaches 17 up. Even with the ridge at its
            // highest, row 24, the tip is at 24 - 6 - 17 = 1 and stays on the canvas.
            foreach (var x in (ReadOnlySpan<int>)[hut.Foot.X + 29, hut.Foot.X + 51])
                picture.Oval(x, ridge - 6, 6.4, 17, "bone5").Oval(x - 1, ridge - 6, 5, 16, "bone6").Oval(x, ridge - 4, 2.8, 13, "rose5");
            // The ears are outlined first and the hut is drawn over them, so the roof hides their
            // lower ends and no outline crosses it. As the hut sits 24 rows lower in the new
            // picture, foot and lamps move down by the same amount; the width is unchanged, so X
            // stays.
            return hut with
            {
                Picture = picture.Outline().Draw(hut.Picture, 0, EARS),
                Foot = (hut.Foot.X, hut.Foot.Y + EARS),
                Lamps = [.. hut.Lamps.Select(lamp => lamp with { Y = lamp.Y + EARS })],
            };
        }
    }

    private static Thing Cottage => new House(4, 8, roof: new Thatch { Height = 40 }).Door(1).Window(2.6).Stand();

    /// <summary>Built of castle, by people who like castles.</summary>
    private static Thing StoneHouse =>
        new House(5, 12, roof: new TileRoof(Material.Rust) { Height = 40 }) { Wall = Walls.Stones(Material.Stone, 6), IsTimbered = false }.Door(1, "rust>leaf")
        .Window(3, dye: "teal>leaf").Chimney(4).Stand();

    /// <summary>The pigs have the rose window of the north chapel.</summary>
    private static Thing Pigsty =>
        new House(5, 13, roof: new Thatch { Height = 34 }) { Wall = Walls.Stones(Material.Stone, 6), IsTimbered = false }
        .Put(Castles.RoseWindow(21), 1, 6)
        .Put(YardThings.PigInThePortal, 3, 0)
        .Stand();
}
