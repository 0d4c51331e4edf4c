/*
 * Paints the inside of the dome and sets out its furniture. Sky goes down first, LastStars darkens
 * it towards the sides, and the room is laid over both, so the dark frays only what lies outside
 * the walls. A framed piece of sky is then cut into the top of the wall. The signs in Play stand
 * on the cells of the desk, telescope, model and table put here, so those must move together.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Brass and charts, a hundred years old and used for one night. The stars stand round the wall in jars.</summary>
internal sealed partial class Observatory() : MapPage(MapIds.OBSERVATORY, 22, 17)
{
    private const int HIGH = 84;

    protected override void Paint(Landscape land)
    {
        var dome = new Room
        {
            Floor = Floors.Parquet(Material.Leather, 3), Wall = WallPapers.Panelled(Ribs, Material.Leather), High = HIGH, Frame = Material.Gold,
        };
        land.Lay(new OpenSky(), Region.Everywhere)
            .Lay(new LastStars(), Region.Everywhere)
            .Lay(dome, (Region.Oval(11, 10.4f, 9.6f, 5) & Region.Box(2, 6, 18, 9)) | Region.Box(9, 13, 4, 2))
            .Lay(new OpenSky { IsFramed = true }, Region.Oval(11, 4.4f, 4.6f, 3.3f) & Region.Box(0, 0, 22, 4.5f))
            .Put("brass zodiac", "6,9")
            .Put(Doors.WayOut(2, Material.Gold, Material.Sky), "10,15");

        land.Put("great telescope", "7,7")
            .Put("star chart", "3.6,5.4 17.4,5.4")
            .Put("model of the sky", "14,7")
            .Put(Cabinets.Desk(2, "scrolls oil-lamp ink"), "2,10")
            .Put(new Table(2, "teapot teacup candlestick") { Cloth = Material.Violet }, "18,10")
            .Put("pile of books", "4,8 17,8")
            .Put("candelabra", "6,7 13,6");
        land.ShutHidingPlaces();
        land.Lamps = new() { Gloom = Gloom.Shade };
    }

    /// <summary>
    /// The pattern repeats every 32 pixels: a rib three wide, then panel. At x 33, up 16 the
    /// remainders are 1 and 0, which gives a gold6 stud on the rib. The panels have a darker line
    /// every 28 rows and a few gold specks.
    /// </summary>
    private static Ink Ribs(int x, int up) => (x % 32) switch
    {
        0 => "gold5",
        1 or 2 => up % 8 == 0 ? "gold6" : "gold3",
        _ => Noise.Hash(x, up, 6) < 0.012 ? "gold5" : up % 28 == 0 ? "water1" : "water2",
    };

    /// <summary>Wide screens show the dark beside the map. Towards it the stars go out.</summary>
    private sealed class LastStars : Ground
    {
        private const int STEP = 6, TORN = 34;

        public override Gleam Gleam => Gleam.None;

        /// <summary>
        /// The distance to the nearer side, less a ragged offset, is cut into steps of six pixels.
        /// Step 0 and below is wholly dark, step 1 darkens three pixels in four, step 2 half, step
        /// 3 a quarter, and beyond that the sky stays. With an offset of 17, x 22 gives 5 / 6 = 0
        /// and x 40 gives 23 / 6 = 3.
        /// </summary>
        public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, sky) => ((Math.Min(x, land.Width - 1 - x) - (int)(Noise.Rough(x / 30.0, y / 22.0, seed) * TORN)) / STEP) switch
        {
            <= 0 => "night0",
            1 when x % 2 + y % 2 > 0 => "night0",
            2 when (x + y) % 2 == 0 => "night0",
            3 when x % 2 + y % 2 == 0 => "night0",
            _ => sky,
        });
    }
}
