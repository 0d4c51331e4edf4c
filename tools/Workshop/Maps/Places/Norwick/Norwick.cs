/*
 * Draws the five maps numbered 101 to 105, which the exits and Go calls in the scripts use as
 * targets. Paint lays the ground first, each layer over the one before, and then puts things on it
 * by tile. The scripts name the same tiles for signs, chests and doors, and no code ties the two
 * together, so a thing that moves here has to be moved there as well.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Anchors and buoys in the grass. The sea went to have a look at something, and didn't come back.</summary>
internal sealed partial class NorwickPlains() : MapPage(101, 52, 34)
{
    /// <summary>
    /// The roads run past the edges of the 52 by 34 map, to -1 and 53 across and to -2 and 36 down,
    /// so that they don't stop short of the four exits. The thin stroke from 9,9 leads from the
    /// post pillar down to the main road.
    /// </summary>
    private static readonly Region
        ROADS = Region.Stroke(2.4f, "-1,20.4 8,20 16,18 24,18.4 33,18 42,19 53,19") | Region.Stroke(2, "24,18.4 23,11 25.4,4 25.4,-2") | Region.Stroke(2, "27,18.4 28.4,26 26.4,36") | Region.Stroke(1.6f, "9,9 11,13 12,19") | Region.Oval(9, 8.6f, 2, 1.4f),
        VILLAGE = Region.Oval(34, 11, 7, 2.4f);

    protected override void Paint(Landscape land)
    {
        land.Lay(new Meadow { Wild = 0.8, Dye = Washes.GOLDEN }, Region.Everywhere).Lay(new Earth { Dye = Washes.GOLDEN }, ROADS | VILLAGE)
            .Lay(new Silt(), Region.Area("36,25! 44,23.6 53,25! 53,36! 38,36! 34,31") | Region.Oval(6, 28, 4, 2))
            .Lay(new Plot { Crop = Plot.Pumpkins }, Region.Box(14, 6, 5, 4));
        // Doors, windows and chimneys are added to the house before OnStilts receives it, so the
        // stilts go under a finished house.
        land.Put(Shipping.OnStilts(new House(5, 61, roof: new TileRoof(Material.Teal) { Height = 40 }) { Wall = Walls.Boards(Material.Water, 4) }.Door(2, "rust>gold").Window(4, dye: "sky>gold").Chimney(1)), 28, 9)
            .Put(Shipping.OnStilts(new House(6, 62, roof: new TileRoof(Material.Rust) { Height = 42 }) { Wall = Walls.Boards(Material.Rose, 4) }.Door(3, "rust>teal").Window(1, dye: "sky>gold").Window(5, dye: "sky>gold")), 34, 8)
            .Put(Shipping.OnStilts(new House(5, 63, roof: new Thatch { Height = 38 }) { Wall = Walls.Boards(Material.Gold, 4) }.Door(1).Window(3, dye: "sky>gold").Chimney(4)), 41, 10);
        // Large things are read from the tile to their right: the anchor at 16,15 from 17,15, the
        // ribs at 12,27 from 13,27 and the stilted boat at 44,26 from 45,26.
        land.Put("post pillar", "9,7").Put("great anchor", "16,15 40,31").Put("tall buoy", "6,15 20,23 31,23 44,14 10,30 34,28").Put("ship's ribs", "12,27").Put("boat on stilts", "44,26").Put("boat", "36,27").Put("net", "33,14 40,14").Put("rope", "38,15 30,15").Put("barrel", "40,12 33,11").Put("crate", "27,11 34,13").Put("washing", "46,12");
        // The four signs stand on just the tiles that Play gives its directions for west, north,
        // south and east.
        land.Put("sign", "4,18 27,6 30,28 46,17").Put("bench", "31,16 37,16").Put("lit lamp", "31,13 38,12 14,20 24,22 22,8").Put("rowing boat", "3,28 47,31").Put("quills", "38,26 50,30 8,27").Put("reeds", "5,30 41,35 49,26 7,26");
        // Column 22 is left free from row 15 to 20, where the star scene has its steps.
        land.Put("golden tree", "2,5 17,3 48,6 4,12 21,31 50,14").Put("golden linden", "45,4 12,32 2,32").Put("golden bush", "13,13 22,14 33,21 28,31 8,23 18,27 42,20 47,21 16,22 29,4 20,8").Put("golden grass", "3,10 10,12 14,24 20,20 24,28 31,26 35,20 44,20 48,18 38,5 44,8 22,3 27,2 6,21 17,30 25,31 50,22").Put("rock", "21,25 32,31 6,33").Put("stump", "20,5");
    }
}

/// <summary>Nests as big as barns, made of love letters that were never sent.</summary>
internal sealed partial class CadmiaHollow() : MapPage(102, 30, 26)
{
    /// <summary>
    /// RIM goes round the outside of the map and turns inward at the bottom, between x 11.4 and 19,
    /// so it encloses a bowl that is open to the south. GATE covers that gap, and the steps back to
    /// the plains, columns 13 to 16 on row 25, lie within it.
    /// </summary>
    private static readonly Region
        RIM = Region.Area("-2,-2! 32,-2! 32,28! 19,28! 19.4,24 24,21 27,15 25,9 19,6 11,6 5,9 3,15 6,21 11,24 11.4,28! -2,28!"), GATE = Region.Box(11, 22, 8, 6);

    protected override void Paint(Landscape land)
    {
        land.Lay(new Meadow { Wild = 0.7, Dye = Washes.GOLDEN }, Region.Everywhere).Lay(new Earth { Dye = Washes.GOLDEN }, Region.Stroke(2.4f, "15,28 15,22 14,16 15,12") | Region.Oval(15, 16, 5, 2.4f))
            .Lay(new Terrace { Face = Rock.Face(Material.Leather), High = 22, Rim = "gold5", Ramps = GATE, Frayed = 3 }, RIM);
        // The letterbox, the hive at 12,21 and the small table have signs on their own tiles,
        // unlike the nests, which are met two tiles to the right.
        land.Put("paper nest", "8,13 18,12 12,9 20,19 5,18").Put("hive", "12,21 13,21 17,21").Put("bench", "16,20").Put("letterbox", "11,20").Put("small table", "18,20").Put("heap of paper", "10,15 17,15 14,18 21,14 8,20");
        land.Put("golden tree", "1,6 26,5 28,20 2,24").Put("golden linden", "24,2 4,3").Put("golden bush", "7,22 22,22 24,13 5,12 16,8").Put("golden grass", "10,18 19,16 22,17 13,13 7,16").Put("flower bed", "14,21");
    }
}

/// <summary>Full sail, in a meadow. They are waiting for the tide.</summary>
internal sealed partial class DryShip() : MapPage(103, 32, 20)
{
    protected override void Paint(Landscape land)
    {
        // The track comes in from x -1 at row 17 to meet the exit on the left edge, and the oval
        // widens it where the captain stands.
        land.Lay(new Meadow { Wild = 0.8, Dye = Washes.GOLDEN }, Region.Everywhere).Lay(new Earth { Dye = Washes.GOLDEN }, Region.Stroke(2.2f, "-1,17 8,17.4 16,18 22,18.4") | Region.Oval(18, 18, 5, 1.6f));
        land.Put("great ship", "6,15").Put("great anchor", "2,14").Put("rope", "7,17 27,16").Put("barrel", "10,17 11,17 24,17").Put("crate", "12,16.4 25,17").Put("lit lamp", "14,17 22,17").Put("tall buoy", "4,9 29,12").Put("pot on a fire", "8,19").Put("log seat", "5,18 11,19").Put("sign", "3,18").Put("net", "28,18").Put("washing", "29,16");
        land.Put("golden tree", "1,5 30,6").Put("golden bush", "3,11 29,9 30,14 13,19 1,19").Put("golden grass", "5,13 30,18 2,8 28,14 20,19 16,19 25,19");
    }
}

/// <summary>Loot, with labels.</summary>
internal sealed partial class BelowDecks() : MapPage(104, 32, 22)
{
    protected override void Paint(Landscape land)
    {
        var hold = new Room { Floor = Floors.Boards(Material.Earth, 3), Wall = WallPapers.Planks(Material.Earth, 3) };
        // Six boxes of x, y, width and height make one hold. From the crew's room at the upper
        // left a passage leads to the cannons, another goes down to the loot, and a third joins
        // the loot to the brig's room, where bars and a cell door close off columns 2 to 7 on rows
        // 14 and 15. The drain at 6,13 is therefore the prisoners' way out.
        land.Lay(new Nothing(), Region.Everywhere).Lay(hold, Region.Box(2, 5, 12, 6) | Region.Box(13, 8, 4, 2) | Region.Box(16, 5, 14, 6) | Region.Box(21, 10, 2, 4) | Region.Box(16, 14, 14, 5) | Region.Box(2, 14, 11, 5) | Region.Box(12, 16, 5, 2));
        // The brig
        land.Fence(Offices.Bars, "9,11 9,11").Fence(Offices.Bars, "2,16 5,16").Put("cell door", "6,16").Fence(Offices.Bars, "7,16 8,16").Fence(Offices.Bars, "8,14 8,15").Put("straw bed", "3,14").Put("low drain", "6,13").Put("cobweb", "2,14");
        land.Put("hammock", "3,6 6,6 9,6 3,9 7,9").Put("barrel", "12,6 13,6 2,18").Put("crate", "11,5 13,10 9,18 10,18").Put("cannon", "18,10 22,10 26,10").Put("porthole", "4,4 8,4 18,4 22,4 26,4 18,13 23,13").Put("anchor", "29,5").Put("rope", "16,10 29,10").Put("ladder up", "20,7");
        land.Put("chest", "17,15 19,15 21,15 24,15").Put("heap of parcels", "26,14").Put("strongbox", "17,18 27,18").Put("coins", "20,17 23,18 25,17").Put("armchair", "28,16").Put("lantern", "15,9 22,12 25,16 6,18 11,8").Put("portrait", "20,13 27,13").Put("small table", "29,17");
        // The first five flames sit on the tiles of the five lanterns put above, in the same
        // order, so a lantern that moves leaves its light behind unless its entry moves too. The
        // last three have no lantern.
        land.Lamps = new() { Flames = [(15, 9, 1.1), (22, 12, 1), (25, 16, 1.2), (6, 18, 1), (11, 8, 1.1), (24, 7, 1), (5, 8, 0.9), (18, 17, 0.9)], Darkest = 4 };
    }
}

/// <summary>A sweet jungle, round the last pond of a whole sea.</summary>
internal sealed partial class NiroThicket() : MapPage(105, 30, 28)
{
    protected override void Paint(Landscape land)
    {
        land.Lay(new Meadow { Wild = 0.95 }, Region.Everywhere).Lay(new Earth(), Region.Stroke(2, "15,-2 14,4 11,8 8,13 9,19 14,23 20,23") | Region.Stroke(1.6f, "11,8 18,6 24,9 25,15"))
            .Lay(new Water(), Region.Oval(17, 14.6f, 5.4f, 3.6f)).Lay(new Water { IsShallow = true }, Region.Oval(24, 20, 2.6f, 1.6f));
        land.Put("hanging tree", "2,7 26,6 4,20 27,18 12,27 22,27").Put("palm", "7,5 20,4 6,12 27,12 10,21 18,25 1,14").Put("giant lily", "12,11 22,11 13,18 21,18 9,15 5,24 25,23").Put("fern", "10,6 16,5 23,7 5,10 8,17 11,24 16,21 23,16 26,21 19,20 3,25 14,8 21,22").Put("lily", "15,13 18,15 20,13.4 16,16 24,20").Put("reeds", "11,14 22,14 14,17 20,17").Put("rose bush", "6,8 25,10 17,23").Put("lilac", "9,10 20,9 12,21").Put("tall grass", "7,19 15,10 24,13 18,19 8,23 2,17");
        // Keeps wild growth off the water and the paths. The pond's radii are 1.2 larger than in
        // the layer above and the strokes 1.4 wider, which leaves a clear margin. The points of
        // both paths are written out a second time here, so a path that changes has to change in
        // both places.
        land.Grow(["fern", "fern", "tall grass", "bush"], Region.Box(0, 0, 30, 28) - Region.Oval(17, 14.6f, 6.6f, 4.8f) - Region.Stroke(3.4f, "15,-2 14,4 11,8 8,13 9,19 14,23 20,23") - Region.Stroke(3, "11,8 18,6 24,9 25,15"), 2.6);
        // The buoy and the sign have to stay on 17,14 and 12,3, where Play gives them their texts.
        land.Put("mushrooms", "4,16 24,24 17,9").Put("small mushrooms", "10,12 22,20 6,15").Put("tall buoy", "17,14").Put("sign", "12,3").Put("rowing boat", "19,18");
    }
}
