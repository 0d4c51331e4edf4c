using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Bedrooms, cut small into red rock, with paper on the walls. Somebody has dug through the wall of one.</summary>
internal sealed partial class KoboldDeep() : MapPage(27, 36, 32)
{
    private static readonly Region
        DIG = Region.Area("12,26.4 15,25 21,25 24.6,26.6 25.4,28.6 20.6,30 20.6,33! 16.4,33! 16.4,30 11.6,29"),
        DORMITORY = Region.Box(10, 14, 17, 8), DOORWAY = Region.Box(17, 21, 3, 5),
        WASHROOM = Region.Box(2, 14, 6, 6), KITCHEN = Region.Box(29, 14, 6, 6), NIBS = Region.Box(14, 4, 9, 6), CAPS = Region.Box(3, 4, 8, 5), CLOCK = Region.Box(26, 4, 8, 5),
        HALLS = Region.Box(7, 16, 4, 2) | Region.Box(26, 16, 4, 2) | Region.Box(17, 9, 3, 6) | Region.Box(5, 8, 2, 7) | Region.Box(31, 8, 2, 7);

    protected override void Paint(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere).Lay(new Cavern { Stone = Material.Leather }, DIG)
            .Lay(Papered(Material.Rose, Material.Leather), DORMITORY | DOORWAY | WASHROOM | KITCHEN | NIBS | CAPS | CLOCK | HALLS);
        foreach (var (wool, x, y, wide, high) in (ReadOnlySpan<(Material, float, float, float, float)>)
            [(Material.Blood, 17.2f, 14.4f, 2.6f, 12.4f), (Material.Teal, 15.4f, 6.6f, 4.4f, 2.6f), (Material.Water, 27.6f, 6, 4.6f, 2.4f)])
            land.Lay(new Rug { Wool = wool }, Region.Box(x, y, wide, high));

        // Forty beds would not fit. Twenty do; they sleep in shifts.
        land.Put("kobold in bed", "11,15 13,15 15,15 21,15 23,15 25,15 11,18 13,18 15,18 21,18 23,18 25,18 11,21 13,21 15,21 21,21 23,21 25,21").Put("slippers", "11,16 13,16.1 15,15.9 21,16 23,16 25,16.1 11,19 15,19 21,19 25,19");
        land.Put("washtub", "3,15").Put("towels", "6,15").Put("toothbrushes", "2,17").Put("barrel", "7,19 2,19").Put("stove", "29,15").Put("laid table", "31,17").Put("larder", "33,15").Put("stool", "33,17");
        land.Put("little bed", "16,6 20,6").Put("nightstand", "18,5").Put("wardrobe", "21,5").Put("portrait", "15,3").Put("nightcaps", "4,4 7,4").Put("drawers", "3,7").Put("great alarm clock", "29,5").Put("pot plant", "26,8 33,8");
        land.Put("pick", "23,27").Put("rubble", "13,27 21,28").Put("red boulder", "12,28 24,28").Put("candle", "12,17 24,17 12,20 24,20 18,5 5,18 32,16 6,6 28,7 15,28");
        land.Lamps = new()
        {
            Darkest = 4,
            Flames = [(12, 17, 0.66), (24, 17, 0.66), (12, 20, 0.6), (24, 20, 0.6), (18, 5, 0.85), (5, 18, 0.7), (32, 16, 0.8), (6, 6, 0.7), (28, 7, 0.75), (15, 28, 0.7)],
        };
    }

    private static Room Papered(Material light, Material dark) =>
        new() { Floor = Floors.Boards(Material.Leather, 3), Wall = WallPapers.Stripes(light, dark, Material.Rust), Frame = Material.Rust };
}
