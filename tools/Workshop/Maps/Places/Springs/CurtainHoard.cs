using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Every curtain of the Springs, and behind them the best sleep in the land.</summary>
internal sealed partial class CurtainHoard() : MapPage(26, 28, 24)
{
    private static readonly Region
        HALL = Region.Area("4,9 6,6.4 11,5 17,5 22,6.4 24,9 23.4,12.4 19,14 15.4,14.6! 15.6,23! 12.4,23! 12.6,14.6! 9,14 4.6,12.4"),
        ALCOVES = Region.Oval(6, 17.8f, 3.9f, 2.7f) | Region.Oval(22, 17.8f, 3.9f, 2.7f) | Region.Stroke(2.4f, "8,18.6 13,19.4") | Region.Stroke(2.4f, "20,18.6 15,19.4");

    protected override void Paint(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Room { Floor = Floors.Trodden, Wall = Laundry.Hangings, Frame = Material.Violet }, HALL | ALCOVES);
        foreach (var (wool, x, y, wide, high) in (ReadOnlySpan<(Material, float, float, float, float)>)
            [(Material.Night, 5.4f, 8.6f, 6, 3.2f), (Material.Blood, 16.4f, 8.4f, 6, 3.4f), (Material.Violet, 9.6f, 10.6f, 8.8f, 3), (Material.Rose, 12.7f, 14.8f, 2.6f, 6.6f), (Material.Teal, 4, 16.8f, 4.4f, 2.4f), (Material.Rust, 19.8f, 16.8f, 4.4f, 2.4f), (Material.Blood, 10.4f, 7, 7.2f, 3.4f)])
            land.Lay(new Rug { Wool = wool }, Region.Box(x, y, wide, high));
        land.Put("taken bed", "5,9 7,10 20,10 22,9 4,18 21,18").Put("violet bed", "13,8").Put("heap of curtains", "9,13 17,13").Put("hung curtains", "8,16 18,16").Put("nightstand", "12,7 15,7").Put("slippers", "7,11 20,11 6,19 23,19").Put("sacks", "19,20").Put("crate", "11,6").Put("mat", "13.4,22").Put("toes", "8,6.4 19,6").Put("candle", "10,9 18,9 13,15 7,17 20,17");
        land.Lamps = new()
        {
            Darkest = 4,
            Flames = [(10, 9, 0.8), (18, 9, 0.8), (14, 7.4, 0.85), (13, 15, 0.7), (7, 17, 0.66), (20, 17, 0.66)],
        };
    }
}
