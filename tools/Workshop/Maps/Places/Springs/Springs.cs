/*
 * Draws the Springs, a map of 40 by 30 tiles. The regions at the top say where terraces, stairs,
 * roads and water lie, and Paint lays materials over them, then puts down buildings, plants and
 * lamps. BathHouse and Duckboards build the two things made specially for this map. Doors, signs
 * and steps in Play rely on the places chosen here.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Three steaming terraces, one cold pool, and nobody has slept since the curtains went.</summary>
internal sealed partial class Springs() : MapPage(MapIds.SPRINGS, 40, 30)
{
    /// <summary>
    /// MIDDLE holds the whole of TOP, since both start above the map, and that makes three levels:
    /// down to about y 10, down to about 18, and the ground below. STAIRS have to straddle those
    /// edges; the box at y 8 to 12 does so for TOP. Outlines run two tiles past the map, so that no
    /// terrace ends inside its border.
    /// </summary>
    private static readonly Region
        TOP = Region.Area("-2,-2! 42,-2! 42,9! 33,9.4 27,10.4 20,9.6 12,10.6 6,9.4 -2,9.6!"),
        MIDDLE = Region.Area("-2,-2! 42,-2! 42,17! 36,17.2 30,18.4 22,17.4 14,18.6 8,17.4 -2,17.6!"),
        STAIRS = Region.Box(4, 8, 2, 4) | Region.Box(31, 8, 2, 4) | Region.Box(17, 16, 3, 4) | Region.Box(37, 15.5f, 2, 4),
        ROAD = Region.Stroke(2.2f, "-1,24 7,25.4 14,24.4 18,20.6 18.5,14 12,13.2 5,12.6 5,7 7,5.4 10,4")
            | Region.Stroke(2, "18,21.6 26,22.6 34,22.4 41,22")
            | Region.Stroke(2, "18.5,14 26,13.4 32,13 32,6 28,3 27,-2")
            | Region.Stroke(1.6f, "10,4 14,3.8 20,4 27,3.6")
            | Region.Oval(7.4f, 5.6f, 2, 1.4f),
        HOT = Region.Oval(13.4f, 7.6f, 4.2f, 1.9f) | Region.Oval(16.6f, 6.6f, 2.4f, 1.3f) | Region.Oval(25, 7.6f, 3.2f, 1.6f)
            | Region.Oval(10.6f, 15.6f, 3.8f, 1.4f) | Region.Oval(25.4f, 15.9f, 4.4f, 1.4f) | Region.Oval(27.6f, 20.6f, 2.6f, 0.9f),
        COLD = Region.Oval(35.4f, 13.4f, 3.6f, 3) | Region.Oval(27, 26.2f, 5.4f, 2.2f),
        BROOK = Region.Stroke(2.6f, "35.4,-2 35.6,4 35.9,8.6");

    protected override void Paint(Landscape land)
    {
        var spa = Country.Spa;
        var sinter = new Terrace { Face = Faces.Sinter, High = 22, Ramps = STAIRS, Stairs = Material.Bone, Frayed = 2.4f };
        // Same water and shade as the hot pools, because these falls join one pool to the next:
        // the first runs from y 8 to 15.6, from a pool on the top terrace to one on the middle.
        var overflow = new Waterfall { Water = Material.Teal, Shade = 5 };
        // Falls are laid after the pools so that their ends lie over the water. The rim leaves out
        // roads, stairs and brook, widened by half a tile, or it would close the ways off the map.
        land.Lay(spa.Ground, Region.Everywhere)
            .Lay(new Turf(new("earth6", "bone6", "earth5", Tufts.Drifts)), HOT.Grown(0.8f))
            .Lay(spa.Road, ROAD)
            .Lay(new Water(), BROOK)
            .Lay(sinter, MIDDLE)
            .Lay(sinter, TOP)
            .Lay(new Pool { Lip = Material.Earth, Bright = 2, Water = Material.Teal, Shade = 5, IsShallow = true }, HOT)
            .Lay(new Water(), COLD)
            .Lay(overflow, Region.Box(11.2f, 8, 1.7f, 7.6f) | Region.Box(25.2f, 8, 1.7f, 7.6f) | Region.Box(27.2f, 16, 1.7f, 4.6f))
            .Lay(new Waterfall(), Region.Box(34.8f, 7, 2.3f, 5.6f))
            .Rim(spa, land.Edge(1.2f) - (ROAD | STAIRS | BROOK).Grown(0.5f))
            .Put(Duckboards(), "11,13 25,13");

        // The baths
        land.Put(BathHouse, 6, 24)
            .Put("washing", "1,21")
            .Put("cask", "14,22")
            .Put("notice board", "17,26")
            .Put("parasol", "8,14 21,12 31,20 33,25")
            .Put("bench", "14,12 20,24")
            .Put("towels", "22,24 20,7")
            .Put("post pillar", "7,4")
            .Put("sign", "20,21 3,22 25,2");

        // What likes warm feet
        land.Put("cherry tree", "21,9 36,28")
            .Put("pine", "3,3 13,2 18,2 22,2 32,2 38,4")
            .Put("bush", "12,27 20,27")
            .Put("white boulder", "38,7 2,8 35,20")
            .Put("white bush", "2,12 29,8 15,16")
            .Put("rose bush", "15,20.4 22,25")
            .Put("reeds", "23,27.6 32,27 31.4,15 38,16")
            .Put("tall grass", "18,27 35,28 29,5 2,6")
            .Put("lily", "25,26 29,25.4");

        // Nobody swims up the rock behind the cold pool.
        for (var x = 33; x < 40; x++)
            land.Ways.Block(x, 10);
        // Called once the props above stand and row 10 is blocked; the lamp posts follow after it.
        land.ShutHidingPlaces();

        // Spa guests bathe late, the brochure says. It was printed a hundred years ago.
        land.Put("lamp post", "9,5 20,5 27,3 17,14 30,14 15,24 27,22 5,22 36,22 4,12")
            .AfterDark(night => night
                .Put("bathing light", "11,6 14,7 16,5.6 24,6.4 26,8 9,15.4 12,16 23,16 27,15.6 25.8,20 35.4,14 37,12 23.6,25.4 30,26 27,24.8")
                .Put("paper lantern", "21,9 36,28", lift: 20));
    }

    /// <summary>
    /// The door's 4 is counted from the left of the house, so at 6,24 it opens on 10,24, where Play
    /// has its Door.
    /// </summary>
    private static Thing BathHouse => new House(8, 31, roof: new TileRoof(Material.Sky, Material.Teal) { Height = 46 }) { Posts = [3, 5.6] }
        .Door(4, "rust>water").Window(1.6, dye: "teal>water").Window(6.4, dye: "teal>water").Put(Signs.Moon, 5, 16).Chimney(6).Stand();

    /// <summary>Boards over a runnel, two tiles each way.</summary>
    private static Thing Duckboards()
    {
        // The pattern repeats every five pixels: x = 5 gets shade 2, x = 6 gets 5, x = 8 gets 2 on
        // rows 3 and 19 only, and the rest 4. Below row 21 it is 2 throughout, as that test comes
        // first.
        var boards = new Canvas(42, 27)
            .Map(1, 1, 40, 24, (x, y, _) => new(Material.Earth, y > 21 || x % 5 == 0 ? 2 : x % 5 == 1 ? 5 : y is 3 or 19 && x % 5 == 3 ? 2 : 4));
        // Two tiles wide is enough: the falls that cross the road run from x 11.2 to 12.9 and from
        // 25.2 to 26.9, and the boards are put at 11 and 25.
        return Thing.Lying(boards.Outline()) with { Plan = ["__", "__"], Foot = (5, 25) };
    }
}
