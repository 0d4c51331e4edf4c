/*
 * Paints the flooded cellar, a 36 by 28 tile page on which dry landings stand in a pool that fills
 * the room. Paint lays the ground from the bottom up, then sets the book cases in the water, then
 * the furniture, and last the light. The scripted half of the class puts its foes, chests and
 * signs on these same tiles.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>The cellar of the archive, full to the third shelf. One swims from landing to landing, round the cases in the middle.</summary>
internal sealed partial class DrownedStacks() : MapPage(MapIds.DROWNED_STACKS, 36, 28)
{
    private const int HIGH = 64;

    /// <summary>
    /// Boxes are x, y, width, height, so the cellar covers columns 2 to 33 and rows 5 to 25. The
    /// five landings lie wholly inside it and reach its edges; one pushed past them would be laid
    /// outside the room.
    /// </summary>
    private static readonly Region
        CELLAR = Region.Box(2, 5, 32, 21),
        LANDINGS = Region.Box(27, 5, 7, 4) | Region.Box(2, 5, 8, 5) | Region.Box(27, 16, 7, 4) | Region.Box(13, 21, 10, 4) | Region.Box(2, 17, 6, 4);

    protected override void Paint(Landscape land)
    {
        // Later layers cover earlier ones: the pool floods the room's floor and the landings then
        // rise out of it. Laid before the pool, they would be under water. The pool is drawn in by
        // 0.12 of a tile from the room's edge.
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Room { Floor = Floors.Flags(), Wall = WallPapers.Bricks(Material.Teal), High = HIGH, Frame = Material.Stone }, CELLAR)
            .Lay(new Pool { IsBuilt = true, Water = Material.Teal, Lip = Material.Teal, Shade = 3 }, CELLAR.Grown(-0.12f))
            .Lay(new Kerb { Floor = Floors.Boards(Material.Earth, 3), Stone = Material.Earth }, LANDINGS)
            .Put(Doors.Arch(1), "30,4").Put(Doors.Shut(1, Material.Gold, Material.Stone), "5,4")
            .Put("torch", "28,4 32,4 3,4 7,4").Put("sewer grate", "13,4 21,4");

        // A wall of cases, and those that have drifted off their rails
        land.Put(Case(4, 4, ""), 16, 8).Put(Case(5, 3, "U"), 16, 11).Put(Case(5, 4, "V"), 15, 15).Put(Case(4, 3, "X"), 16, 18)
            .Put(Case(3, 3, ""), 10, 6).Put(Case(3, 3, ""), 24, 6)
            .Put(Case(5, 3, "Y"), 22, 12).Put(Case(4, 3, ""), 30, 13).Put(Case(3, 4, ""), 22, 18).Put(Case(6, 3, "Z"), 26, 24)
            .Put(Case(4, 3, "ZZ"), 10, 18).Put(Case(6, 3, ""), 2, 14).Put(Case(3, 3, ""), 12, 11).Put(Case(5, 3, ""), 5, 25);

        land.Put("lit lamp", "27,8 33,16 13,21 22,21 2,17 9,9")
            .Put("pile of books", "33,5 33,6 2,5 9,5 27,16 18,21 7,17")
            .Put(Cabinets.Desk(2, "papers taper"), "15,21").Put("sign", "32,8")
            .Put("floating lamp", "25,14 11,14 21,8 9,22 24,24 14,7")
            .Put("heap of forms", "29,16 4,17 7,5").Put("boxes", "31,16 20,21").Put("stack of forms", "13,24 22,24 27,5 27,19")
            .Put("umbrella stand", "32,5").Put("rope", "31,8 14,23 6,20").Put("stray letters", "28,18 16,23 3,7 5,19")
            .Put("punt", "2,23").Put("mooring post", "26,9 10,10 12,23")
            .Put("drifting pages", "21,7 27,11 25,20 9,20 9,12 10,6 31,21 2,22 27,14 13,13");
        land.Lamps = new() { Gloom = Gloom.Dusk };
    }

    /// <summary>
    /// Sets isDrowned for every case on this map, so that none of the calls above can leave it out.
    /// </summary>
    private static Thing Case(int tiles, int deep, string label) => CityThings.Stacks(tiles, deep, label, isDrowned: true);
}
