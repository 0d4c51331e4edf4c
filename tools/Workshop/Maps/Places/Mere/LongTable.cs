/*
 * Dresses the dining hall for the night, with furniture where Play expects it: the desk at 11,4 is
 * under the day stamp, and the counter at 20,8 is the out tray.
 */
namespace Quillmere.Workshop.Maps;

/// <summary>Laid for a hundred years. The candles have waited, too.</summary>
internal sealed partial class LongTable() : MapPage(MapIds.LONG_TABLE, DiningHall.COLUMNS, DiningHall.ROWS)
{
    protected override void Paint(Landscape land) =>
        DiningHall.Furnish(land, "candlestick tureen wine candlestick roast vase candlestick wine tureen candlestick", isNight: true)
            .Put(Cabinets.Desk(2, "- -"), "11,4")
            .Put("cobweb", "2,4")
            .Put(Cabinets.Counter(2, "letters stamper taper"), "20,8")
            .Put("heap of sacks", "2,8");
}
