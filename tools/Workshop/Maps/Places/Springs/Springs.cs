using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Three steaming terraces, one cold pool, and nobody has slept since the curtains went.</summary>
internal sealed partial class Springs() : MapPage(22, 40, 30)
{
    private static readonly Region
        TOP = Region.Area("-2,-2! 42,-2! 42,9! 33,9.4 27,10.4 20,9.6 12,10.6 6,9.4 -2,9.6!"),
        MIDDLE = Region.Area("-2,-2! 42,-2! 42,17! 36,17.2 30,18.4 22,17.4 14,18.6 8,17.4 -2,17.6!"),
        STAIRS = Region.Box(4, 8, 2, 4) | Region.Box(31, 8, 2, 4) | Region.Box(17, 16, 3, 4) | Region.Box(37, 15.5f, 2, 4),
        ROAD = Region.Stroke(2.2f, "-1,24 7,24.2 14,23 18,20.6 18.5,14 12,13.2 5,12.6 5,7 7,5.4 10,4") | Region.Stroke(2, "18,20.6 26,22 34,22.4 41,22") | Region.Stroke(2, "18.5,14 26,14 32,13 32,6 28,3 27.5,-2") | Region.Oval(7.4f, 5.6f, 2, 1.4f) | Region.Stroke(1.6f, "10,4 14,5 20,4.4 27,3.6");

    protected override void Paint(Landscape land)
    {
        var face = new Terrace { Face = Rock.Face(Material.Bone), High = 20, Rim = "bone6", Ramps = STAIRS, Stairs = Material.Bone, Frayed = 2.4f };
        land.Lay(new Meadow { Wild = 0.6 }, Region.Everywhere)
            .Lay(new Flagstone(), ROAD | Region.Oval(24, 13.6f, 9, 2.6f) | Region.Oval(12, 22.6f, 5, 2.8f))
            .Lay(new Water(), Region.Stroke(2.6f, "35.4,-2 35.6,4 35.4,9.2"))
            .Lay(face, MIDDLE).Lay(face, TOP)
            .Lay(Hot(), Region.Oval(14, 6.6f, 4.4f, 1.9f) | Region.Oval(22, 7.4f, 3, 1.4f))
            .Lay(Hot(), Region.Oval(10.6f, 15.2f, 3.8f, 1.5f) | Region.Oval(25, 15.6f, 4.6f, 1.5f))
            .Lay(new Water(), Region.Oval(35, 13.4f, 4.6f, 3) | Region.Oval(27, 26, 5.4f, 2.4f));
        land.Put("high waterfall", "34,10").Put("waterfall", "12,11 21,11 9,19 24,19");
        land.Put(BathHouse, 6, 24).Put("post pillar", "7,4").Put("parasol", "10,12 21,13 29,20 33,25").Put("bench", "14,13 28,12.8 20,24").Put("washing", "1,21").Put("barrel", "13,24 14,24").Put("towels", "15,22 30,15").Put("notice board", "15,25").Put("sign", "20,21 3,22 26,2");
        land.Put("white boulder", "1,13 38,7 20,12 37,19 2,8").Put("pine", "1,4 3,2 13,2 18,2 22,2 32,2 38,3 39,5 33,4").Put("green tree", "1,16 36,25 2,28 38,28 13,29").Put("linden", "21,28").Put("bush", "19,8 28,6 0,19 21,27 33,28 15,17 29,17").Put("white bush", "3,12 25,8 37,22").Put("reeds", "22,25 32,27 31,15 38,15").Put("rose bush", "12,20 36,21").Put("tall grass", "1,26 18,27 35,27 26,5 30,5 2,6 38,24").Put("lily", "25,26 29,25.4");
        // Nobody swims up the rock behind the cold pool.
        for (var x = 33; x < 40; x++)
            land.Ways.Block(x, 10);
        static Pool Hot() => new() { Lip = Material.Bone, Water = Material.Teal, Shade = 5, IsShallow = true };
    }

    private static Thing BathHouse => new House(8, 31, roof: new TileRoof(Material.Sky, Material.Teal) { Height = 46 }) { Posts = [3, 5.6] }
        .Door(4, "rust>water").Window(1.6, dye: "teal>water").Window(6.4, dye: "teal>water").Put(Signs.Moon, 5, 16).Chimney(6).Stand();
}
