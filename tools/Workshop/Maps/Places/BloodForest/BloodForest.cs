using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Leaves so thick that it is always dusk, and a house that has been at home to nobody for a hundred years.</summary>
internal sealed partial class BloodForest() : MapPage(243, 38, 40)
{
    private static readonly Region
        ROADS = Region.Stroke(2.4f, "18,42 18,35 16,30 17,25 19,20 19,12") | Region.Stroke(2, "17,26 10,25 4,22 -2,21.4") | Region.Stroke(2, "19,21 26,21.6 31,18 32.6,10 32.4,-2") | Region.Stroke(1.6f, "16.6,33 12,34.4"),
        DRIVE = Region.Oval(19, 14.4f, 8, 2.6f);

    protected override void Paint(Landscape land)
    {
        land.Lay(new Meadow { Wild = 0.62, Dye = Washes.RED_FLOOR }, Region.Everywhere).Lay(new Earth { Dye = Washes.RED_ROAD }, ROADS).Lay(new Flagstone { Dye = Washes.RED_ROAD }, DRIVE)
            .Lay(new Pool { Lip = Material.Stone, Water = Material.Blood, Shade = 3, IsBloody = true }, Region.Oval(27, 29, 4.4f, 2.4f) | Region.Oval(5, 30.4f, 2.6f, 1.6f));
        land.Put(Manor, 9, 11).Put(Castles.Tower(4, 96, 41, Material.Stone, spire: Material.Night, windows: 3), 7, 12).Put(Castles.Tower(4, 96, 42, Material.Stone, spire: Material.Night, windows: 3), 27, 12);
        land.Put("post pillar", "11,36").Put("lit lamp", "13,14 25,14 16,22 21,18 14,32 20,36 29,18 8,24").Put("sign", "20,32 6,20 30,23").Put("bench", "23,17 13,17");
        land.Fence(Fences.DryWall, "6,13 6,16 16,16").Fence(Fences.DryWall, "21,16 30,16 30,12");
        land.Grow(["red linden", "red tree", "red poplar", "red linden"], Region.Box(0, 24, 9, 14) | Region.Box(0, 10, 6, 9) | Region.Box(24, 22, 14, 5) | Region.Box(22, 33, 16, 7) | Region.Box(34, 2, 4, 18) | Region.Box(0, 0, 7, 8) | Region.Box(1, 37, 12, 4), 2.9);
        land.Put("red bush", "13,27 21,25 22,30 12,21 24,19 29,14 15,38 21,38").Put("red bush", "10,15 15,15 23,15 28,15").Put("red grass", "14,29 20,28 13,24 23,24 10,28 15,36 22,34 28,20 9,19").Put("mushrooms", "12,29 23,27 4,26 31,27").Put("small mushrooms", "13,30 24,32 8,33 34,22").Put("stump", "21,29 10,31").Put("rock", "14,19 29,25");
        land.Lamps = new() { Flames = [(13, 14, 0.8), (25, 14, 0.8), (16, 22, 1), (21, 18, 1), (14, 32, 1), (20, 36, 1), (29, 18, 1), (8, 24, 1), (19, 11, 0.9)], Glows = [(12, 29, 30, Material.Violet), (23, 27, 30, Material.Violet), (4, 26, 30, Material.Violet), (31, 27, 30, Material.Violet)], Darkest = 3 };
    }

    private static Thing Manor => new House(20, 40, storeys: 2, roof: new TileRoof(Material.Night, Material.Violet) { Height = 56 }) { Wall = Walls.Stones(Material.Stone, 7), IsTimbered = false }
        .Wing(9.5, 61, Openings.Door, Openings.Window, Openings.Attic, "teal>blood sky>gold").Window(1.4, dye: "teal>blood sky>gold", flowers: false).Window(4, dye: "teal>blood sky>gold", flowers: false).Window(15, dye: "teal>blood sky>gold", flowers: false).Window(17.6, dye: "teal>blood sky>gold", flowers: false)
        .Window(1.4, 42, "teal>blood sky>gold", flowers: false).Window(4, 42, "teal>blood sky>gold", flowers: false).Window(15, 42, "teal>blood sky>gold", flowers: false).Window(17.6, 42, "teal>blood sky>gold", flowers: false).Chimney(3).Chimney(16).Stand();
}

/// <summary>Five cousins live here, up to their knees in what they call leaves.</summary>
internal sealed partial class RedHollow() : MapPage(244, 30, 26)
{
    private static readonly Region
        RIM = Region.Area("-2,-2! 32,-2! 32,28! 24,28! 25,22 28,16 26,9 21,5.4 13,5 6,7 3,12 4,19 8,23 9,28! -2,28!"),
        GATE = Region.Box(26, 12, 5, 3);

    protected override void Paint(Landscape land)
    {
        land.Lay(new Meadow { Wild = 0.7, Dye = Washes.RED_FLOOR }, Region.Everywhere).Lay(new Earth { Dye = Washes.RED_ROAD }, Region.Stroke(2, "32,13.4 26,13.6 20,14 15,13"))
            .Lay(Leaves(), Region.Oval(12, 10, 5, 2.4f)).Lay(Leaves(), Region.Oval(20, 19, 4.6f, 2.2f)).Lay(Leaves(), Region.Oval(9, 18.4f, 3, 2.2f)).Lay(Leaves(), Region.Oval(20, 9, 2.4f, 1.4f))
            .Lay(new Terrace { Face = Rock.Face(Material.Violet), High = 22, Rim = "violet3", Ramps = GATE, Frayed = 3 }, RIM);
        land.Put("lit lamp", "15,15 24,12").Put("armchair", "14,16 17,15").Put("coffin", "7,14 12,7 23,17").Put("grandfather clock", "16,7").Put("small table", "16,17").Put("harp", "22,14").Put("candelabra", "11,15 18,12");
        land.Put("red linden", "1,8 27,6 28,22 2,24").Put("red tree", "5,4 22,2 29,11 0,17 26,27").Put("red poplar", "10,3 16,2 25,4 4,27").Put("red bush", "10,14 17,22 13,21 22,22 7,11 23,9 15,10").Put("red grass", "14,13 18,17 11,21 20,12 8,16 15,22").Put("mushrooms", "6,16 24,20 18,7").Put("small mushrooms", "13,19 10,8 21,16");
        land.Lamps = new() { Flames = [(15, 15, 1.2), (24, 12, 1), (11, 15, 0.9), (18, 12, 0.9)], Glows = [(6, 16, 34, Material.Violet), (24, 20, 34, Material.Violet), (18, 7, 34, Material.Violet)], Darkest = 3 };
        static Pool Leaves() => new() { Lip = Material.Violet, Water = Material.Blood, Shade = 3, IsBloody = true };
    }
}
