/*
 * Paints the post office, a room in the shape of an L on a map 26 wide and 20 high. Paint lays
 * floor and walls, then furnishes the sorting side, the counter across row 10 and the waiting side
 * below it. The two counters cover columns 2 to 16 and 19 to 23, and the gap at 17 and 18 is where
 * Play stands Ma and, later, the parcel.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Where everything that is written in Ambren waits for somebody to carry it. Blue and gold, like its front.</summary>
internal sealed partial class PostHouse() : MapPage(MapIds.POST_HOUSE, 26, 20)
{
    private const int HIGH = 42;

    /// <summary>
    /// The second box widens nothing; it carries the right-hand part down to row 17, from column 9
    /// on. BEFORE_THE_COUNTER is wider than the house and starts at 10.8, so the tiles begin under
    /// the counter's front edge.
    /// </summary>
    private static readonly Region HOUSE = Region.Box(2, 5, 22, 11) | Region.Box(9, 15, 15, 3), BEFORE_THE_COUNTER = Region.Box(0, 10.8f, 26, 9);

    protected override void Paint(Landscape land)
    {
        // The chamber changes the floor alone: its null stands where a wallpaper would go, and the
        // stripes run on.
        var room = new Room
        {
            Floor = Floors.Boards(),
            Wall = WallPapers.Stripes(Material.Gold, Material.Bone, Material.Water),
            High = HIGH,
            Chambers = [(BEFORE_THE_COUNTER, Floors.Tiles("bone5", "water3"), null)],
        };
        // The rug goes over the room's floor, so it has to be laid after it. The way out is at row
        // 18, just past the house, where Play has its three door steps from column 12.
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(room, HOUSE)
            .Lay(new Rug { Weave = Weave.Medallion }, Region.Box(11.4f, 11.5f, 4.2f, 6))
            .Put("way out", "12,18");

        // Where it is sorted
        land.Put("pigeonholes", "2,5 4,5 6,5 8,5 10,5")
            .Put("library ladder", "7,6")
            .Put("window", "13,4 18.4,4")
            .Put(Cabinets.Drawers(2, "teapot teacup"), "12,5")
            .Put("bookshelf", "15,5")
            .Put("heap of sacks", "17,5")
            .Put("stairs up", "21,5")
            .Put("sorting table", "4,8")
            .Put("stool", "8,8")
            .Put("row of parcels", "9,8")
            .Put("brown parcels", "22,8")
            .Put("sack", "2,8")
            .Put("stray letters", "2.6,6.4 14,7");

        // The counter
        land.Put(Cabinets.Counter(15, "letters - - papers ink - packet blue-packet - stamper - hand-bell - book money", Material.Water), "2,10")
            .Put(Cabinets.Counter(5, "packet - vase - letters", Material.Water), "19,10")
            .Put("scales", "4,10", lift: 11);

        // Where one waits, and writes
        land.Put("pew", "2,13")
            .Put("notice board", "6,13")
            .Put(new Table(2, "ink papers") { Seats = Sides.East }, "2,15")
            .Put(Seating.Sofa(3, Material.Blood), "20,13")
            .Put("house plant", "23,13 9,17 8,15")
            .Put("umbrella stand", "10,17")
            .Put("letterbox", "17,17")
            .Put("stairs down", "21,16")
            .Put("brown parcel", "23,17");
        land.Lamps = new() { Gloom = Gloom.Day };
    }
}
