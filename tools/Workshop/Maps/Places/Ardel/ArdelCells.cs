/*
 * Paints the debtors' cells at Ardel: three cells above a long passage, with a store and a sewer
 * below. Paint first lays the floors and walls, then passes the same Landscape through Cells,
 * Passage and Below, which add fences, furniture and smaller grounds on top, and sets the lamps
 * last. The regions and the tile positions written out in the three helpers describe one plan, so
 * a region that moves must take its things with it.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>For people who owe. They are free this evening.</summary>
internal sealed partial class ArdelCells() : MapPage(MapIds.ARDEL_CELLS, 34, 30)
{
    private const int HIGH = 40;

    /// <summary>
    /// The cells span rows 7 to 12 and the passage starts at row 12, so they share the row where
    /// the bars stand. Paint uses CELLS - PASSAGE for the strewn floor, which leaves row 12 with
    /// the passage's plain flags.
    /// </summary>
    private static readonly Region
        CELLS = Region.Box(3, 7, 6, 6) | Region.Box(11, 7, 6, 6) | Region.Box(19, 7, 6, 6),
        PASSAGE = Region.Box(3, 12, 28, 5) | Region.Box(27, 7, 4, 7) | Region.Box(24, 16, 7, 2),
        STORE = Region.Box(3, 21, 7, 6),
        SEWER = Region.Box(13, 22, 18, 5);

    protected override void Paint(Landscape land)
    {
        var flags = Floors.Flags();
        var dungeon = new Room
        {
            Floor = flags,
            Wall = WallPapers.Castle(HIGH),
            High = HIGH,
            Frame = Material.Stone,
            Chambers =
            [
                (CELLS - PASSAGE, Floors.Strewn(flags, "gold4", 0.7), null),
                (STORE, Floors.Boards(Material.Earth, 3), WallPapers.Bricks(Material.Rust)),
                (SEWER, Floors.Strewn(flags, "leaf3", 0.45), WallPapers.Bricks(Material.Teal)),
            ],
        };
        // Nothing goes down over the whole map first, because a later Lay covers an earlier one;
        // swapped, it would wipe out the dungeon.
        land.Lay(new Nothing(), Region.Everywhere).Lay(dungeon, CELLS | PASSAGE | STORE | SEWER);
        Cells(land);
        Passage(land);
        Below(land);
        // The two glows have the positions of the mushrooms at 30,25 and 13,26 in Below, so move
        // them together.
        land.Lamps = new() { Gloom = Gloom.Dusk, Glows = [(30, 25, 36, Material.Teal), (13, 26, 26, Material.Teal)] };
    }

    private static void Cells(Landscape land)
    {
        // Each cell is six tiles wide, and the fourth is left free of bars for the doorway. For
        // left = 3 the bars cover 3 to 5 and 7 to 8, and the doorway stands at 6.
        foreach (var left in (ReadOnlySpan<int>)[3, 11, 19])
            land.Fence(Offices.Bars, $"{left},12 {left + 2},12")
                .Fence(Offices.Bars, $"{left + 4},12 {left + 5},12")
                .Put("cell doorway", $"{left + 3},12")
                .Put("plank bed", $"{left},7");
        land.Put("barred window", "5.4,6 13.4,6 20,6");

        // One has packed, one leaned on a wall, one goes on forecasting.
        land.Put("tally marks", "3.6,6 7.4,6").Put("trunk", "7,8").Put("sack", "8,9");
        land.Put(Hangings.Hooks(2, "chain chain", Material.Stone), "15,6").Put("stone blocks", "14,8").Put("empty plate", "11.4,9");
        land.Put("weather chart", "22.6,6").Put(new Table(2, "papers ink taper").Alone(), "23,8").Put("umbrella stand", "19,9");
    }

    /// <summary>
    /// The rug must be laid before the scarf, whose first points lie on it. Yarn is put at 0,0
    /// because its points are already map tiles; any other place would shift the whole thread.
    /// </summary>
    private static void Passage(Landscape land)
    {
        land.Lay(new Rug { Weave = Weave.Braided, Wool = Material.Rose, Trim = Material.Teal }, Region.Oval(27.6f, 15.2f, 2.9f, 1.9f))
            .Lay(new Scarf(), Region.Stroke(0.5f, "28,14.4 25.6,14.4 23,15.6 20,15 17,15.9 14,15.2 11,15.8 8,15.1 6,16 4.6,16.6"))
            .Put(ArdelThings.Yarn("27.2,14 26,13.5 25,13.7 24,14.2 23,14.1 22,13.7 21,14.2 20.4,14 20.7,13.7 21,14 20,14.3 19,13.8 18.5,13 18.5,12"), 0, 0);
        land.Put("torch", "9,11 17,11 25.5,11")
            .Put("low drain", "10,11 18,11")
            .Put("stone stairs up", "28,7")
            .Put("sconce", "27,6 30,6")
            .Put(Cabinets.Counter(1, "spools"), "4,16")
            .Put("cask", "3,16 30,9")
            .Put(Seating.Pew(3), "11,16")
            .Put("brazier", "19,16");

        // The warder's corner
        land.Put(new Table(2, "teapot spools oil-lamp").Alone(), "27,14")
            .Put("chair from behind", "28,14.7")
            .Put("casks", "28,17")
            .Put("heap of sacks", "24,17");
    }

    private static void Below(Landscape land)
    {
        land.Put("low drain", "5,20")
            .Put("torch", "6.4,20")
            .Put(Cabinets.Shelf(2, "pickles jar|wine bottle|wedge loaf"), "8,21")
            .Put("cask", "3,21 3,22")
            .Put("bones", "4,25")
            .Put("stores", "7,26")
            .Put("sack", "3,26")
            .Put("cobweb", "3,19");

        // The two short arms join the channel to the grates above. A grate at 19 is two tiles
        // wide, so its middle is 20, which is also the middle of the arm from 19.2 to 20.8.
        land.Lay(new Pool { Water = Material.Teal, IsShallow = true, IsBuilt = true },
            Region.Box(13.1f, 24, 17.8f, 1.7f) | Region.Box(19.2f, 22, 1.6f, 3) | Region.Box(25.2f, 22, 1.6f, 3))
            .Put(ArdelThings.Yarn("15.5,22 15.7,22.9 16.5,23.3 17.6,23.4 19,23 20,23.4 21.4,23.3 23,22.8 24.6,23 26,23.5 27.4,23.3 29.2,23.6"), 0, 0)
            .Put("low drain", "15,21")
            .Put("sewer grate", "19,21 25,21")
            .Put("torch", "17,21 22.6,21 29,21")
            .Put("small mushrooms", "13,26 21,22 28,26")
            .Put("mushrooms", "30,25")
            .Put("box", "13,22")
            .Put("rubble", "16,26 27.4,22.4");
    }
}
