/*
 * Paints the four indoor pages: halls, cells, counting house and tower. Each Paint begins with
 * Nothing everywhere, lays rooms on it, then puts in the furniture, and sets the light last. The
 * events in the other half of three of these classes and of the tower use the same cells for
 * doors, stairs, signs and counters, so a thing moved here has to be moved there too. Rooms that
 * do not touch are joined by events alone.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A queue for the form with which one joins the queue.</summary>
internal sealed partial class ArdelHalls() : MapPage(38, 44, 30)
{
    /// <summary>
    /// Goes to both the wallpaper and the room, so that the paper is as high as the wall it covers.
    /// </summary>
    private const int HIGH = 46;

    protected override void Paint(Landscape land)
    {
        // One Room serves for every floor below. Boxes joined with | become one shape, and where
        // they overlap there is an opening: the passage at 30,13 is 4 wide and reaches one cell
        // into the room that starts at 33. The doorway, rows 25 to 27, overlaps the hall by a row
        // and ends in the row where the exits lie.
        var hall = new Room { Floor = Floors.Marble("bone4", "stone3"), Wall = WallPapers.Castle(HIGH), High = HIGH, Frame = Material.Stone };
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(hall, Region.Box(2, 6, 28, 20) | Region.Box(15, 25, 3, 3) | Region.Box(33, 9, 9, 7) | Region.Box(30, 13, 4, 2) | Region.Box(33, 21, 9, 5) | Region.Box(30, 23, 4, 2))
            .Lay(new Rug(), Region.Box(15, 8, 3, 20)).Lay(new Rug(), Region.Box(35.5f, 10, 4, 5));
        // Nine windows. Two are open.
        land.Fence(Furniture.Counter(Material.Leather), "2,8 13,8").Fence(Furniture.Counter(Material.Leather), "19,8 29,8");
        // Windows share row 8 with the counter, and the lift raises them onto it.
        land.Put("grille", "3,8 6,8 12,8 20,8 23,8 26,8", lift: 9).Put("stamp window", "9,8", lift: 9);
        land.Put("banner", "5,5 11,5 21,5 27,5").Put("tall window", "8,5 14,5 18,5 24,5").Put("torch", "2,5 16,5 29,5");
        // The ropes leave their openings by turns on the left and on the right: rows 12 and 18
        // begin at 4, rows 15 and 21 end at 11. That makes the queue wind to and fro.
        land.Fence(Offices.Rope, "4,12 13,12").Fence(Offices.Rope, "2,15 11,15").Fence(Offices.Rope, "4,18 13,18").Fence(Offices.Rope, "2,21 11,21")
            .Fence(Offices.Rope, "13,12 13,10").Fence(Offices.Rope, "13,18 13,24");
        land.Put("number machine", "14,24").Put("bench", "20,12 23,12 26,12 20,16 23,16 26,16").Put("pot plant", "29,11 2,25 19,25 29,25 14,9 18,9").Put("notice board", "20,24")
            .Put("wall clock", "16,6").Put("cobweb", "2,6 29,6").Put("sacks", "26,24").Put("pigeonholes", "24,24");
        land.Put("gold door", "37,8").Put("strongbox", "33,10 40,10").Put("portrait", "35,8 39,8").Put("coins", "41,14 33,15").Put("banner", "33.6,8 41,8").Put("chair", "36,23")
            .Put("bookshelf", "34,21 36,21").Put("stove", "40,21").Put("rose bed", "40,24").Put("pot plant", "33,25").Put("floor lamp", "39,23").Put("drawers", "38,21");
        // The first three areas lean to the right like light from the windows above them; the last
        // is a plain box, so that whole room is bright.
        land.Lamps = new() { Sunny = Region.Area("7,7! 11,7! 17,15! 17,26! 9,15!") | Region.Area("18,7! 22,7! 29,16! 29,22!") | Region.Area("35.6,8.6! 39.4,8.6! 41,16! 37,16!") | Region.Box(33, 21, 9, 5) };
    }
}

/// <summary>For people who owe. They are free this evening.</summary>
internal sealed partial class ArdelCells() : MapPage(39, 34, 30)
{
    private const int HIGH = 36;

    protected override void Paint(Landscape land)
    {
        // The cells reach down to row 13 and the corridor starts at 12, so they share row 12,
        // where the bars stand. The two rooms from row 21 on touch neither the corridor nor each
        // other; only the drains lead there.
        var cell = new Room { Floor = Floors.Flags(), Wall = WallPapers.Castle(HIGH), High = HIGH, Frame = Material.Stone };
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(cell, Region.Box(3, 12, 28, 6) | Region.Box(3, 6, 6, 7) | Region.Box(11, 6, 6, 7) | Region.Box(19, 6, 6, 7) | Region.Box(27, 6, 4, 7))
            .Lay(cell, Region.Box(3, 21, 7, 6)).Lay(cell, Region.Box(13, 22, 18, 5));
        // Covers 14 to 30 in a room from 13 to 31, which leaves one dry column at either end.
        land.Lay(new Pool { Lip = Material.Stone, Water = Material.Teal, Shade = 2, IsShallow = true }, Region.Box(14, 24, 16, 1.4f));
        // Each cell is six wide, and its front is built from its left edge: for 11, bars at 11 to
        // 13, the door at 14 and bars at 15 and 16. The door column, left + 3, is where the
        // prisoners' talk is found. The fourth bay, at 27, holds the stairs and gets no bars.
        foreach (var left in (ReadOnlySpan<int>)[3, 11, 19])
            land.Fence(Offices.Bars, $"{left},12 {left + 2},12").Fence(Offices.Bars, $"{left + 4},12 {left + 5},12").Put("cell door", $"{left + 3},12")
                .Put("straw bed", $"{left},8").Put("empty plate", $"{left + 4},10").Put("tall window", $"{left + 3},5");
        land.Put("torch", "9,11 17,11 25,11 7,20 22,21").Put("stairs up", "28,7").Put("low drain", "10,11 18,11 5,20 15,21");
        land.Put("desk", "27,14").Put("chair", "28,15").Put("sewing table", "4,16").Put("barrel", "10,13 30,17").Put("cobweb", "8,6 16,6 24,6 30,22").Put("chest", "8,24")
            .Put("bones", "4,25").Put("small mushrooms", "3,23 20,23 28,26").Put("mushrooms", "30,25").Put("crate", "9,26 13,26").Put("sacks", "13,17");
        // Light is not taken from the things but written out again. Flames lie two rows below
        // their torches, as 9,11 gives 10,13, and the two glows repeat the cells of mushrooms, so
        // both lists have to be kept in step.
        land.Lamps = new() { Flames = [(10, 13, 1.3), (18, 13, 1.3), (26, 13, 1.3), (7, 22, 0.9), (22, 23, 1.2), (29, 8, 0.9)], Glows = [(30, 25, 36, Material.Teal), (3, 23, 26, Material.Teal)], Darkest = 4 };
    }
}

/// <summary>Ledgers to the roof.</summary>
internal sealed partial class CountingHouse() : MapPage(40, 22, 18)
{
    private const int HIGH = 60;

    protected override void Paint(Landscape land)
    {
        // The doorway is 4 wide from 9 and ends with row 15, matching the four exit cells at 9 to
        // 12.
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Room { Floor = Floors.Boards(Material.Leather), Wall = WallPapers.Castle(HIGH, Material.Earth), High = HIGH }, Region.Box(2, 6, 18, 9) | Region.Box(9, 14, 4, 2))
            .Lay(new Rug(), Region.Box(8.5f, 7.5f, 5, 8));
        // The desk, the scales, the number machine and the upper ledger walls have words or talk
        // tied to their cells.
        land.Put("ledger wall", "2,6 5,6 14,6 17,6").Put("tall window", "9,4 12,4").Put("ledger wall", "2,10 17,10").Put("library ladder", "8,6").Put("strongbox", "5,13 15,13")
            .Put("coins", "4,12 3,13 6,11 18,12 16,11 17,14 14,10 7,14 6,12 15,11").Put("desk", "10,8").Put("candle", "12,7 9,7").Put("scales", "13,8")
            .Put("number machine", "14,14");
        land.Lamps = new() { Sunny = Region.Area("8,5! 14,5! 17,13! 15,15! 9,15!") };
    }
}

/// <summary>Whoever forecasts has to see far, and to have warm socks.</summary>
internal sealed partial class ForecastTower() : MapPage(41, 20, 40)
{
    private const int HIGH = 40;

    protected override void Paint(Landscape land)
    {
        var room = new Room { Floor = Floors.Boards(Material.Earth), Wall = WallPapers.Castle(HIGH), High = HIGH, Frame = Material.Stone };
        // Three ovals, one for each storey, with Nothing between them: the top ends at 12.2 and
        // the middle begins at 18, then ends at 24.8 before the lowest begins at 30. Nobody can
        // walk from one to another. Only the lowest has a doorway, reaching down to the exits in
        // row 37.
        land.Lay(new Nothing(), Region.Everywhere).Lay(room, Region.Oval(10, 33.4f, 6.4f, 3.4f) | Region.Box(9, 36, 3, 2)).Lay(room, Region.Oval(10, 21.4f, 6.4f, 3.4f))
            .Lay(room, Region.Oval(10, 8.6f, 6.8f, 3.6f))
            .Lay(new Rug { Wool = Material.Violet }, Region.Oval(10, 9, 3, 1.6f));
        // The left cell of each flight, which is the x and y that Stairs is given.
        land.Put("stairs up", "13,32 6,20").Put("stairs down", "12,22 13,8");
        land.Put("rain gauge", "5,33 6,32 7,35 4,34").Put("umbrella heap", "12,35").Put("barometer", "7,30 10,30").Put("tall window", "8.4,30");
        land.Put("bookshelf", "8,19 10,19").Put("weather vane", "5,22").Put("sorting table", "8,24").Put("barometer", "12,18").Put("crate", "14,23");
        land.Put("violet bed", "5,8").Put("telescope", "11,7").Put("desk", "8,6").Put("tall window", "9.4,4 12,4").Put("pot plant", "15,10").Put("wardrobe", "6,6")
            .Put("umbrella stand", "4,10").Put("rain gauge", "15,8");
        // One slanting patch of sun for each storey, from the top down.
        land.Lamps = new() { Sunny = Region.Area("8,4! 13,4! 17,11! 8,12!") | Region.Area("6,17! 12,17! 16,24! 8,25!") | Region.Area("7,29! 11,29! 15,36! 8,37!") };
    }
}
