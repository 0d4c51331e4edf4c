using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Maps.OstreyThings;

namespace Quillmere.Workshop.Maps;

/// <summary>The same houses, the same tables, the same snowman, forty feet down and in ice. Somebody has dug out the street by hand.</summary>
internal sealed partial class UnderTheSnow() : OstreyPage(MapIds.UNDER_THE_SNOW, 36, 35)
{
    private static readonly Region
        SQUARE = Region.Area("4,8 10,7 18,6.6 26,7 32,8 33,11 30,13.6 22,14.4 13,14.4 6,13.6 3,11"),
        LANE = Region.Box(16, 12, 3, 12),
        STREET = Region.Area("2,22.4 8,22 16,22 24,22 32,22 34,25 33.4,30 29,33 21,32.6 15,30.4 9,31.6 3.4,30.4 1.6,26"),
        MELT = Region.Area("22,27.6 26,26.4 31,26.6 32.4,29 29,32 23,31.6 20.6,29.6");

    protected override void Paint(Landscape land)
    {
        var cave = new Room { Floor = Ice.At, Wall = WallPapers.Hewn(Material.Water, 0), Frame = Material.Water, High = 54, Frayed = 2 };
        land.Lay(new Glacier(), Region.Everywhere)
            .Lay(cave, SQUARE | LANE | STREET)
            .Lay(new Track("water4", Going.Setts), Region.Stroke(2.2f, "4.5,23.6 8,25.4 14,25.2 17.5,23.6 17.5,18 17.5,12") | Region.Oval(17.5f, 11, 7, 2.2f))
            .Lay(new Snow { Dye = Palette.Swap("stone>water") }, (SQUARE | STREET) & (Snow.Blown.Grown(0.5f) - (SQUARE | STREET | LANE).Grown(-1.7f)))
            .Lay(new Pool { Lip = Material.Sky, Water = Material.Water, Bright = 1 }, MELT);

        // The street
        land.Put(Doors.StairsUp(Material.Stone), "4,21")
            .Put(Frozen(Chalet(6, 1, Material.Teal).Door(3).Window(1, flowers: false).Window(4.6, flowers: false).Chimney(4).Stand()), 8, 22)
            .Put(Frozen(Chalet(6, 6, Material.Violet).Door(4).Window(1.6, flowers: false).Chimney(1).Stand()), 22, 22)
            .Put(Frozen(Stock.Find("snowman")), "10,28")
            .Put(Frozen(Stock.Find("sledge")), "12,29")
            .Put(Frozen(PaperLanterns.Line(6)), "19,25")
            .Put(Frozen(Stock.Find("well")), "5,27")
            .Put(Frozen(Stock.Find("barrel")), "28,22 29,22 14,22")
            .Put(Frozen(Stock.Find("snowy pine")), "32,22")
            .Put(Stock.Find("wheelbarrow").Dyed("leaf>stone moss>stone"), "8,27")
            .Put("stuck note", "6,24 13,25 17,22")
            .Put("ice spikes", "2,24 3,29 7,30 15,29 20,23 30,23 33,25 19,30 15,23")
            .Put("lantern", "6,23 14,27 21,26 29,25 16,20");

        // The square
        land.Put(Frozen(new House(11, 3, roof: new SnowRoof(Material.Blood) { Height = 50 }) { Wall = Walls.Boards(Material.Rust, 3) }
                .Wing(5, 57, Openings.Door, attic: Openings.Attic).Window(0.7).Window(2.2).Window(7.8).Window(9.3).Stand()), 4, 7)
            .Put(Frozen(Chalet(6, 4, Material.Water).Wing(2, 45, Openings.Door, attic: Openings.Attic).Window(4.5, flowers: false).Stand()), 25, 7)
            .Put("fallen bell", "16,8")
            .Put(Steps.Ladder(66) with { Plan = ["#"], Foot = (0, 78) }, "21,7")
            .Put(Frozen(new Table(4, "tureen bowl loaf bowl buns mug").Alone()), "9,11")
            .Put(Frozen(new Table(4, "gateau plates tart mug jug").Alone()), "23,11")
            .Put("ice spikes", "4,11 7,13 29,13 32,10 14,13 21,13")
            .Put("lantern", "13,9 28,10 6,9");
        land.ShutHidingPlaces();
        land.Lamps = new()
        {
            Gloom = Gloom.Dusk,
            Flames = [(6, 23, 1), (14, 27, 1.1), (21, 26, 1), (29, 25, 1.1), (16, 20, 0.9), (13, 9, 1), (28, 10, 1), (6, 9, 0.9), (17, 11, 1.2)],
        };
    }
}
