/*
 * Draws four rooms on one tall page, 19 tiles wide and 68 high, stacked from top to bottom. Paint
 * first fills the page with Nothing, then lets one method per room lay its floor and walls and put
 * the furniture in. Coordinates belong to the whole page and not to the room, and the steps,
 * people and signs in Play repeat them. A room that is moved therefore needs its half of Play
 * moved as well.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// Three doors of Ambren and what is behind them, and the place under the inn that nobody has a door to. They lie so far apart
/// that one never sees the next.
/// </summary>
internal sealed partial class AmbrenIndoors() : MapPage(11, 19, 68)
{
    /// <summary>
    /// Wall height shared by the inn, the bakery and the tailor. The room under the inn gives its
    /// own, 22, to be little more than half as high.
    /// </summary>
    private const int HIGH = 40;

    /// <summary>
    /// The floors take rows 4 to 11, 24 to 31, 43 to 49 and 60 to 64, which leaves at least ten
    /// empty rows between one room and the next. Keep that distance when a room grows.
    /// </summary>
    protected override void Paint(Landscape land)
    {
        // Has to come first, since it covers the whole page and would lie over the rooms if it
        // were laid after them.
        land.Lay(new Nothing(), Region.Everywhere);
        Inn(land);
        Bakery(land);
        Tailor(land);
        UnderTheInn(land);
        // Set once for the page, so the four rooms share the same light.
        land.Lamps = new() { Gloom = Gloom.Day };
    }

    private static void Inn(Landscape land)
    {
        // A Box is left, top, width and height: this floor covers x 1 to 17 and y 4 to 11. What
        // hangs on the wall goes in row 3, above the floor, and the way out in row 12, below it.
        // The other rooms are built to the same pattern.
        land.Lay(new Room { Floor = Floors.Boards(), Wall = WallPapers.Stripes(Material.Rose, Material.Bone), High = HIGH }, Region.Box(1, 4, 17, 8))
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
    }

    /// <summary>
    /// The long counter starts at x 6 and names nine things for its nine tiles, a dash leaving one
    /// bare. The two dashes fall on x 9 and 10, so the counter is clear in front of the baker, who
    /// stands at 9,27. The short counter at x 14 carries on from its right end.
    /// </summary>
    private static void Bakery(Landscape land)
    {
        // The strewn colour is also one of the two tile colours, so it shows up on the leather
        // tiles and is lost on the bone ones.
        var floor = Floors.Strewn(Floors.Tiles("leather4", "bone6"), "bone6", 0.3);
        land.Lay(new Room { Floor = floor, Wall = WallPapers.Glazed(Material.Sky), High = HIGH }, Region.Box(2, 24, 15, 8))
            .Put("way out", "8,32")
            .Put("oven", "3,25")
            .Put("bread rack", "7,24 9,24 11,24")
            .Put("window", "14,23")
            .Put("heap of sacks", "15,25")
            .Put("sack", "13,24")
            .Put("logs", "2,27")
            .Put(new Table(2, "bowl buns") { Wood = Material.Earth }.Alone(), "3,28")
            .Put(Cabinets.Counter(9, "loaf buns tart - - gateau loaf buns money"), "6,28")
            .Put(Cabinets.Counter(1, "tart", deep: 2), "14,30")
            .Put(Stores.Bin(2, Material.Leather), "2,31")
            .Put("cask", "16,31")
            .Put("house plant", "7,31");
    }

    private static void Tailor(Landscape land)
    {
        // Found once and put three times, plain and in two dyes. The plain one at 11,44 is the one
        // the sign in Play calls Madame, so it has to keep that tile.
        var dummy = Stock.Find("dress dummy");
        land.Lay(new Room { Floor = Floors.Parquet(Material.Earth, 4), Wall = WallPapers.Sprigs("teal5", "rose3"), High = HIGH }, Region.Box(3, 43, 13, 7))
            .Lay(new Rug { Wool = Material.Teal, Weave = Weave.Braided, Trim = Material.Rose, Shade = 3 }, Region.Oval(9, 47.4f, 2.8f, 1.7f))
            .Put("way out", "7,50")
            .Put("cloth shelf", "3,43 5,43")
            .Put(Hangings.Window(curtains: Material.Rose), "8,42")
            .Put(Hangings.Hooks(3, "coat2 robe3 tunic1"), "10,42")
            .Put("wardrobe", "13,43")
            .Put(Cabinets.Drawers(1, "spools"), "15,43")
            .Put("sewing table", "7,44")
            .Put("chair from behind", "8,44.7")
            .Put(dummy, "11,44")
            .Put(dummy.Dyed("violet>blood"), "14,46")
            .Put(dummy.Dyed("violet>water"), "15,47")
            .Put(new Table(3, "linen spools papers curtain") { Runner = Material.Water }.Alone(), "3,47")
            .Put("cloth roll", "3,49")
            .Put(Seating.Sofa(2, Material.Rose), "12,49")
            .Put("house plant", "15,49");
    }

    /// <summary>A sailor has made it as much like a ship as he could.</summary>
    private static void UnderTheInn(Landscape land) => land
        .Lay(new Room { Floor = Floors.Strewn(Floors.Trodden, "gold4", 0.4), Wall = WallPapers.Hull(), High = 22 }, Region.Box(1, 60, 16, 5))
        .Lay(new Rug { Wool = Material.Water, Trim = Material.Bone, Weave = Weave.Stripes }, Region.Box(9.4f, 61.6f, 5.4f, 2.8f))
        .Put(Doors.WayOut(2), "4,65")
        .Put("casks", "1,60")
        .Put(Hangings.Hooks(3, "herring onions herring herring"), "4.4,59.5")
        .Put("anchor", "8,60")
        .Put("hammock", "10,61")
        .Put(Cabinets.Trunk(2), "12,60")
        .Put("cask", "15,60")
        .Put(new Table(2, "oil-lamp bottle cards").Alone(), "13,62")
        .Put("boxes", "15,64")
        .Put("rowing boat", "7,64")
        .Put("sack", "1,64")
        .Put("rope", "1,62")
        .Put("net", "2,63");
}
