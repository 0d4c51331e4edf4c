using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>The Long Table by day, with everybody at it. Its plates are props, for they are cleared.</summary>
internal sealed partial class Breakfast() : MapPage(MapIds.BREAKFAST, DiningHall.COLUMNS, DiningHall.ROWS)
{
    protected override bool SeesTheNight => false;

    protected override void Paint(Landscape land) =>
        DiningHall.Furnish(land, "teapot buns apples roast honeypot tureen - vase jug tart - -", isNight: false)
            .Put(Cabinets.Desk(2, "stamper vase"), "11,4")
            .Put(Cabinets.Counter(2, "jug pears wedge"), "20,8")
            .Put("umbrella stand", "14,12")
            .Put(Stores.Bin(2, Material.Blood), "2,8");
}
