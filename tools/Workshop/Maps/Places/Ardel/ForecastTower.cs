/*
 * Paints a tower as three oval floors, one above the other on a single page of 20 by 40 tiles,
 * with nothing between them. The static regions give the outline of each floor, and Paint lays
 * them as one room and furnishes them from the bottom up. The stairs put here are only pictures;
 * the Stairs calls in Play, at the same coordinates, do the moving.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Whoever forecasts has to see far, and to have warm socks.</summary>
internal sealed partial class ForecastTower() : MapPage(MapIds.FORECAST_TOWER, 20, 40)
{
    private const int HIGH = 42;

    /// <summary>
    /// Centre and radii in tiles: the ovals reach from row 29.8 to 37, from 18 to 25.2 and from 5
    /// to 12.2, which leaves at least 4.6 rows between two floors. The box added to GAUGES squares
    /// off its lower edge, where the way out is.
    /// </summary>
    private static readonly Region
        GAUGES = Region.Oval(10, 33.4f, 6.6f, 3.6f) | Region.Box(8, 35, 5, 2),
        LIBRARY = Region.Oval(10, 21.6f, 6.6f, 3.6f),
        MIRAS = Region.Oval(10, 8.6f, 6.8f, 3.6f);

    protected override void Paint(Landscape land)
    {
        // Floor and Wall hold for the whole tower, and Chambers lists the exceptions. A null there
        // keeps the common one: GAUGES changes only its floor, MIRAS only its wall, and LIBRARY,
        // not being listed, keeps both.
        var tower = new Room
        {
            Floor = Floors.Boards(),
            Wall = WallPapers.Castle(HIGH, shade: 4),
            High = HIGH,
            Frame = Material.Stone,
            Chambers = [(GAUGES, Floors.Tiles("bone4", "water3"), null), (MIRAS, null, WallPapers.Sprigs("night3", "gold5"))],
        };
        // Nothing goes down first, since it covers the whole page. The three floors are then laid
        // in one go, as they share one Room.
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(tower, GAUGES | LIBRARY | MIRAS)
            .Put(Doors.WayOut(3, Material.Stone), "9,37")
            .Put("stairs up", "13,32 6,20")
            .Put("stairs down", "12,22 13,8");

        // Below: the instruments
        land.Lay(new Rug { Wool = Material.Water, Trim = Material.Gold, Weave = Weave.Braided, Shade = 2 }, Region.Oval(10, 33.4f, 2.6f, 1.5f))
            .Put("rain gauge", "5,33 6,32 7,35 4,34")
            .Put("barometer", "7,29.2 11.2,28.9")
            .Put("tall window", "9.2,29")
            .Put("model of the sky", "9,32")
            .Put("umbrella heap", "12,35")
            .Put("umbrella stand", "13,35");

        // Half way up: what has been written about it
        land.Lay(new Rug { Wool = Material.Water, Trim = Material.Bone, Weave = Weave.Zigzag, Shade = 3 }, Region.Box(7.2f, 20.4f, 4.6f, 2.8f))
            .Put("bookshelf", "8,19 10,19")
            .Put("weather chart", "12.9,18.3")
            .Put("weather vane", "5,22")
            .Put(new Table(3, "book scrolls hourglass oil-lamp").Alone(), "8,24")
            .Put("stack of forms", "15,21")
            .Put("pile of books", "14,23 6,23.4 12,19.4")
            .Put("heap of paper", "11,24 14,20");

        // Mira's room
        land.Lay(new Rug { Wool = Material.Violet, Weave = Weave.Braided, Shade = 3 }, Region.Oval(10, 9.6f, 2.8f, 1.6f))
            .Put("violet bed", "5,8")
            .Put(Cabinets.Desk(2, "papers ink teacup"), "8,6")
            .Put("tall window", "9,4 11.4,4")
            .Put("barometer", "6.6,4.5")
            .Put("telescope", "11,7")
            .Put("chair from behind", "9,7")
            .Put("slippers", "5.4,9")
            .Put("pile of books", "7,6.4")
            .Put(Cabinets.Counter(2, "teapot linen"), "11,11")
            .Put("house plant", "15,10")
            .Put("umbrella stand", "4,10")
            .Put("rain gauge", "15,8");
        // Comes after the last Put, so that all the furniture is in place when it runs.
        land.ShutHidingPlaces();
        land.Lamps = new() { Gloom = Gloom.Shade };
    }
}
