/*
 * Paints the weather office: one hall with a counter across it, beds on the left and stairs on the
 * right. Paint lays the room and its rugs first and then puts the furniture on them, in groups by
 * use. Many places are shared with the events in Play, such as the stairs at 22,4 and the way out
 * at row 15, so furniture and events must be moved together.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A counter, a queue of small clouds, and stairs to a storey that has floated off.</summary>
internal sealed partial class WeatherOffice() : MapPage(MapIds.WEATHER_OFFICE, 27, 18)
{
    private const int HIGH = 46;

    /// <summary>
    /// A wide box above and a narrower one below it, with two ovals to round off the corners where
    /// they meet. The strip behind the counter ends at y 7.6, within the counter's row.
    /// </summary>
    private static readonly Region HALL = Region.Box(2, 4, 23, 7) | Region.Box(7, 10, 13, 5) | Region.Oval(7, 10.6f, 5, 3.3f) | Region.Oval(20, 10.6f, 5, 3.3f), BEHIND_THE_COUNTER = Region.Box(8, 3, 11, 4.6f);

    protected override void Paint(Landscape land)
    {
        // The chambers give parquet to the strip behind the counter and to both wings, and the
        // tiles show in what is left of the hall.
        var office = new Room
        {
            Floor = Floors.Tiles("bone5", "sky4"),
            Wall = WallPapers.Sprigs("sky4", "bone6"),
            High = HIGH,
            Chambers = [(BEHIND_THE_COUNTER | Region.Box(2, 3, 6, 8) | Region.Box(19, 3, 6, 8), Floors.Parquet(Material.Earth, 4), null)],
        };
        // Nothing goes down first, so that whatever is outside HALL stays empty. The long rug
        // leads from the door up to the counter.
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(office, HALL)
            .Lay(new Rug { Wool = Material.Water, Trim = Material.Bone, Weave = Weave.Zigzag, Shade = 3 }, Region.Box(12.2f, 8.2f, 2.6f, 6.8f))
            .Lay(new Rug { Wool = Material.Rose, Weave = Weave.Braided, Shade = 3 }, Region.Oval(5, 8, 2.2f, 1.4f))
            .Put(Doors.WayOut(3), "12,15");

        // The counter, and what is kept behind it
        land.Put(Cabinets.Counter(9, "papers stamper - hourglass - - ink letters oil-lamp"), "9,7")
            .Put(Jars.Rack(3, 1), "9,4")
            .Put(Jars.Rack(3, 4), "15,4")
            .Put("weather chart", "12.6,3")
            .Put("heap of forms", "8,7 18,7");

        // For those who wait
        land.Put(Seating.Bed(Material.Sky), "2,5")
            .Put(Seating.Bed(Material.Rose), "5,5")
            .Put("night window", "4,3")
            .Put("barometer", "7,3")
            .Put("floor lamp", "2,8")
            .Put(Cabinets.Desk(2, "tools jar taper"), "3,10")
            .Put(Seating.Pew(3), "8,11")
            .Put("umbrella stand", "10,14")
            .Put("house plant", "7,14 19,14")
            .Put("model of the sky", "7,13");

        // The way up, as far as it goes
        land.Put("stairs up", "22,4")
            .Put("night window", "20,3")
            .Put("sconce", "24,3")
            .Put(Jars.Great(Bottled.Rainbow), "23,7")
            .Put("heap of forms", "20,10")
            .Put("telescope", "19,5");
        land.ShutHidingPlaces();
        // One light by the counter and one on the way to the door; the rest is left in shade.
        land.Lamps = new() { Gloom = Gloom.Shade, Flames = [(13, 8, 1.5), (14, 12, 1.2)] };
    }
}
