/*
 * Paints the castle's halls: a great hall with a counter and a roped queue, and two side rooms
 * reached from its right-hand side. Paint lays the ground and the room, lets Windows, Waiting and
 * SideRooms furnish them, and only then shuts off tiles and sets the light. The people, signs and
 * doors of the play stand at the same tile positions as this furniture, so the two have to agree.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A queue for the form with which one joins the queue.</summary>
internal sealed partial class ArdelHalls() : MapPage(MapIds.ARDEL_HALLS, 44, 30)
{
    /// <summary>
    /// Used for the room and for two of its wallpapers, so that pattern and wall have one height.
    /// </summary>
    private const int HIGH = 50;

    /// <summary>
    /// The small boxes in HALL are openings: the way out at the bottom and two passages on the
    /// right. Each passage covers x 30 to 33 and so overlaps the first column of its side room; one
    /// tile shorter, it would only touch it. QUEUE is where the floor looks worn, and adds no
    /// ground of its own.
    /// </summary>
    private static readonly Region
        HALL = Region.Box(2, 6, 28, 20) | Region.Box(15, 25, 3, 2) | Region.Box(30, 13, 4, 2) | Region.Box(30, 23, 4, 2),
        ANTEROOM = Region.Box(33, 9, 9, 7),
        LODGING = Region.Box(33, 21, 9, 5),
        QUEUE = Region.Stroke(1.6f, "12,23.5 2.9,23 2.9,20 12.5,20 12.5,17 2.9,17 2.9,14 2.9,11 9.5,10");

    protected override void Paint(Landscape land)
    {
        var hall = new Room
        {
            Floor = Floors.Flags(Material.Stone, 4),
            Wall = WallPapers.Castle(HIGH, Material.Bone, 4),
            High = HIGH,
            Frame = Material.Stone,
            Border = "stone3",
            Worn = QUEUE,
            Chambers =
            [
                (Region.Box(2, 5, 28, 3.6f), Floors.Boards(Material.Leather), null),
                (ANTEROOM, Floors.Marble("bone6", "bone5"), WallPapers.Damask(HIGH, Material.Blood)),
                (LODGING, Floors.Parquet(), WallPapers.Sprigs("moss5", "rose3")),
            ],
        };
        // The rug starts at 8.6, where the boards behind the counter end (5 + 3.6), and is three
        // tiles wide like the doorway at 15.
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(hall, HALL | ANTEROOM | LODGING)
            .Lay(new Rug(), Region.Box(15, 8.6f, 3, 18))
            .Put(Doors.WayOut(3, Material.Stone), "15,27");
        // The two counters cover x 2 to 13 and 19 to 29. In their lists each dash is a bare tile,
        // and the grilles stand on such tiles: 3, 6 and 12, then 20, 23 and 26. The stamper comes
        // out at 9, at the window without a grille.
        Windows(land);
        Waiting(land);
        SideRooms(land);
        // Both calls that shut tiles come after the furnishing, so add new furniture above them.
        land.ShutHidingPlaces();
        // Covers row 7 from 2 to 29, the full width of the hall. The keeper's 9 is Dot's place and
        // must follow her if she moves.
        land.ShutBehindCounter(2, 29, 7, keeper: 9);
        land.Lamps = new()
        {
            Gloom = Gloom.Shade,
            Sunny = Region.Area("7.6,9! 10.4,9! 18,26! 14.6,26!") | Region.Area("20,9! 23,9! 30,24! 26,24!"),
        };
    }

    /// <summary>Seven windows. One is open.</summary>
    private static void Windows(Landscape land) => land
        .Put(Cabinets.Counter(12, "papers - - volumes - - ink stamper papers - - letters"), "2,8")
        .Put(Cabinets.Counter(11, "volumes - - teacup - - hourglass - - vase papers"), "19,8")
        .Put("grille", "3,8 6,8 12,8 20,8 23,8 26,8", lift: 13)
        .Put("banner", "4.5,5 10.5,5 22,5 27.5,5")
        .Put("tall window", "7,5 13,5 19.4,5 25,5")
        .Put("hall clock's face", "16,5")
        .Put("number seven", "9,5")
        .Put("heap of forms", "2,6 28,6")
        .Put("house plant", "14,9 18,9");

    /// <summary>
    /// The ropes make a zigzag. Those on rows 12 and 18 start at x 4 and leave 2 and 3 open; those
    /// on rows 15 and 21 stop at 11 and leave 12 open. Neighbouring ropes need their gaps at
    /// opposite ends, or the lanes could be crossed in a straight line.
    /// </summary>
    private static void Waiting(Landscape land)
    {
        // Where the carpet ends
        land.Fence(Offices.Rope, "14,8 18,8");

        // The queue
        land.Fence(Offices.Rope, "4,12 13,12 13,11")
            .Fence(Offices.Rope, "2,15 11,15")
            .Fence(Offices.Rope, "4,18 13,18 13,24")
            .Fence(Offices.Rope, "2,21 11,21")
            .Put("number machine", "14,24")
            .Put("tent", "3,25")
            .Put("pot on a fire", "7,25")
            .Put("log seat", "9,25")
            .Put("slippers", "5.6,25")
            .Put("easy chair", "10,17")
            .Put("small table", "11,17")
            .Put("stack of forms", "12,25 2,9");

        // Those who only sit
        land.Lay(new Rug { Wool = Material.Teal, Weave = Weave.Medallion, Shade = 3 }, Region.Box(19.6f, 11.2f, 8.8f, 6.4f))
            .Put("pew", "20,12 25,12 20,16 25,16")
            .Put("heap of forms", "19,19")
            .Put("house plant", "29,11 19,25")
            .Put("mountain of forms", "26,21")
            .Put(new Table(2, "ink papers ink") { Seats = Sides.South, Cushions = null }, "22,19")
            .Put("notice board", "20,24")
            .Put("pigeonholes", "24,24")
            .Put("stack of forms", "26,24 29,17 29,25");
    }

    private static void SideRooms(Landscape land)
    {
        // The door at 37,8 is only a picture; TheGoldDoor in the play makes it lead somewhere.
        land.Lay(new Rug { Weave = Weave.Medallion }, Region.Box(35.5f, 9.6f, 4, 5.4f))
            .Put(Doors.Shut(1, Material.Gold, Material.Gold).Dyed("gold>gold+1"), "37,8")
            .Put("sconce", "35.6,8 38.4,8")
            .Put("banner", "34,8 40,8")
            .Put("strongbox", "33,10 40,10")
            .Put("heap of gold", "40,15")
            .Put("easy chair", "41,12")
            .Put("coins", "33,15");

        land.Lay(new Rug { Wool = Material.Rose, Trim = Material.Bone, Weave = Weave.Braided, Shade = 3 }, Region.Oval(37, 24, 2.4f, 1.3f))
            .Put("bookshelf", "34,21")
            .Put("curtained window", "36.6,20")
            .Put("drawers", "38,21")
            .Put("stove", "40,21")
            .Put("easy chair", "36,23")
            .Put("rose bed", "40,25")
            .Put("bedside table", "39,25")
            .Put("house plant", "33,25");
    }
}
