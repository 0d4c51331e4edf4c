/*
 * Paints two maps: a cliff of 30 by 70 tiles climbed by six flights of stairs, and the forge's
 * room of 24 by 16. The cliff's terraces, paths and stairs are worked out from STOREYS, which runs
 * from the foot up, while sheds and props stand at hand-set tiles that have to agree with that
 * table. Paint lays the ground, then puts stairs and props on it, and Sheds adds the buildings.
 * The room is done in one pass of floor, furniture and light.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>One long stair of sheds up a cliff, full of parcels for people who never came.</summary>
internal sealed partial class BrennasShop() : MapPage(51, 30, 70)
{
    /// <summary>
    /// WALL is the height of a terrace's face and STAIRS the height handed to Steps.Stone, so a
    /// flight is 6 taller than the wall it climbs.
    /// </summary>
    private const int WALL = 40, STAIRS = 46;

    /// <summary>Where each storey of the cliff ends, and where its stairs are, from the foot to the top.</summary>
    private static readonly (int Edge, int Stairs)[] STOREYS = [(59, 18), (49, 3), (39, 18), (29, 3), (19, 18), (9, 10)];

    protected override void Paint(Landscape land)
    {
        // The path ends at 19,63, under the middle of the two-tile flight that the second loop
        // puts at 18,61.
        land.Lay(new Meadow { Wild = 0.6 }, Region.Everywhere).Lay(new Earth(), Region.Stroke(2.2f, "12,72 12,66 15,64.6 19,63"));
        for (var i = 0; i < STOREYS.Length; i++)
        {
            var (edge, stairs) = STOREYS[i];
            // This storey's path has to lead to the column of the next flight. The top storey has
            // no next one and takes 11.
            var above = i + 1 < STOREYS.Length ? STOREYS[i + 1].Stairs : 11;
            // The area starts above the map, so it contains the areas of the storeys over it. On
            // odd storeys the part right of column 11 drops one tile further: edge 49 ends at 49
            // on the left and 50 on the right.
            var storey = Region.Area($"-2,-2! 32,-2! 32,{edge + i % 2}! {(i % 2 == 0 ? 14 : 11)},{edge + i % 2}! {(i % 2 == 0 ? 14 : 11)},{edge}! -2,{edge}!");
            // Adding 1 aims at the middle of a two-tile flight. On the first storey (edge 59,
            // stairs 18, next 3) the path goes from 19,58.6 up to 19,55.6, across to 4,54.4 and up
            // to 4,52, just below the flight at 3,51.
            land.Lay(new Earth(), Region.Stroke(2, $"{stairs + 1},{edge - 0.4} {stairs + 1},{edge - 3.4} {above + 1},{edge - 4.6} {above + 1},{edge - 7}"))
                .Lay(new Terrace { Face = Rock.Face(i % 2 == 0 ? Material.Teal : Material.Stone), High = WALL, Rim = "leaf5", Frayed = 1 }, storey);
        }
        // A flight is put two rows under its edge, so edge 59 gives row 61.
        for (var i = 0; i < STOREYS.Length; i++)
            land.Put(Steps.Stone(2, STAIRS, Material.Earth), STOREYS[i].Stairs, STOREYS[i].Edge + 2 + (i % 2 == 1 && STOREYS[i].Stairs > 10 ? 1 : 0));
        Sheds(land);
        // The lamps stand one row below the flights and beside them: flight 18,61 has 16,62,
        // flight 3,51 has 6,52. They must move with STOREYS.
        land.Put("post pillar", "15,66").Put("letterbox", "10,66").Put("sign", "9,67 21,54 7,44 21,34 7,24 16,14").Put("lit lamp", "16,62 6,52 16,42 6,32 16,22 8,12");
        land.Put("pine", "2,68 22,67 1,63 21,4 2,4 5,2 18,3 26,69 28,66 25,64 29,62 27,56 29,53 26,45 28,42 27,35 29,33 28,25 26,23 27,15 29,13 26,5 28,2 24,3")
            .Put("apple tree", "27,47 28,6").Put("lilac", "25,55 24,35 28,17").Put("heap of parcels", "25,57 25,27").Put("parcels", "26,37 24,17").Put("bush", "25,47 29,37 28,28").Put("bush", "5,65 20,69 7,62 23,57 1,57 22,47 1,37 23,27 1,17 14,5 22,8").Put("rose bush", "4,69 18,66").Put("tall grass", "7,69 17,69 12,56 9,46 13,36 10,26 12,16 6,7 19,7 15,2");
    }

    /// <summary>Every one was the last that would be needed.</summary>
    private static void Sheds(Landscape land)
    {
        // Sheds change sides on the way up to keep clear of the stairs: this one covers columns 3
        // to 8 while its storey's flight is at 18, the next covers 12 to 18 with the flight at 3.
        land.Put(Shed(6, 51, Material.Teal, new TileRoof(Material.Rust) { Height = 36 }), 3, 56).Put("heap of parcels", "10,56").Put("parcels", "15,55").Put("barrel", "2,57");
        land.Put(Shed(7, 52, Material.Rust, new TileRoof(Material.Teal, Material.Leaf) { Height = 38 }), 12, 46).Put("parcels", "8,46 20,47").Put("crate", "10,47").Put("umbrella heap", "20,44");
        land.Put(Shed(6, 53, Material.Leather, new Thatch { Height = 36 }), 4, 36).Put("heap of parcels", "11,36").Put("small parcel", "16,37 2,36").Put("rowing boat", "15,35");
        land.Put(Shed(7, 54, Material.Sky, new TileRoof(Material.Leather) { Height = 38 }), 12, 26).Put("parcels", "9,27").Put("heap of parcels", "18,27").Put("dress dummy", "10,25").Put("grandfather clock", "20,25");
        land.Put(Shed(6, 55, Material.Rose, new TileRoof(Material.Rust, Material.Rose) { Height = 36 }), 4, 16).Put("parcels", "11,16 14,17").Put("bathtub", "15,16").Put("cloth roll", "2,17");
        // The door offset 6 on a house put at column 12 gives column 18, the tile where Play has
        // its Door.
        land.Put(new House(9, 56, roof: new TileRoof(Material.Water, Material.Teal) { Height = 44 }) { Wall = Walls.Stones(Material.Stone, 5), IsTimbered = false }.Door(6, "rust>blood").Window(1.5, dye: "sky>gold").Window(4, dye: "sky>gold").Put(Signs.Hammer, 7.4, 16).Chimney(3).Stand(), 12, 7)
            .Put("anvil", "10,8").Put("logs", "21,8 22,8").Put("heap of parcels", "4,7");
    }

    /// <summary>
    /// The seed's parity decides the look: 52 is timbered with flowers at the window, 51 has
    /// neither. The door offset is an integer division, so widths 6 and 7 both give 2.
    /// </summary>
    private static Thing Shed(int wide, int seed, Material paint, Roof roof) =>
        new House(wide, seed, roof: roof) { Wall = Walls.Boards(paint, 4), IsTimbered = seed % 2 == 0 }.Door(wide / 2 - 1, "rust>earth").Window(wide - 2, dye: "sky>gold", flowers: seed % 2 == 0).Stand();
}

/// <summary>A forge under a hole in the roof. The stars come in.</summary>
internal sealed partial class BrennasWorkshop() : MapPage(52, 24, 16)
{
    protected override void Paint(Landscape land)
    {
        // The two boxes join into one floor: the room down to row 12, and a doorway three tiles
        // wide that reaches row 13.
        land.Lay(new Nothing(), Region.Everywhere).Lay(new Room { Floor = Floors.Boards(Material.Earth, 3), Wall = WallPapers.Planks(Material.Earth, 3) }, Region.Box(2, 5, 20, 8) | Region.Box(11, 12, 3, 2)).Lay(new Rug { Wool = Material.Rust }, Region.Box(14.5f, 8.6f, 4, 2.4f));
        land.Put("forge", "3,6").Put("anvil", "7,8").Put("grindstone", "9,6").Put("tool rack", "11,5 13,5").Put("workbench", "14,6").Put("barrel", "21,6 2,9").Put("parcels", "17,6 2,12 5,12").Put("rose bed", "20,8").Put("laid table", "15,10").Put("stool", "17,10").Put("wooden post", "6,11 18,12").Put("cobweb", "21,5").Put("mat", "11.4,13").Put("pot plant", "10,12").Put("postcards", "19,4").Put("pebbles", "9,9 10,10");
        // The flames belong to furniture put above: 4,6 is beside the forge at 3,6, and 15,10 is
        // the laid table.
        land.Lamps = new() { Flames = [(4, 6, 1.6), (15, 10, 0.9)], Shafts = [(10, 10)], Darkest = 4 };
    }
}
