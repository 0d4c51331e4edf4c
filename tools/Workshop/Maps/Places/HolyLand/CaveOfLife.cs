using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Warm wax comes down the walls and winds through three halls. Goblins work beside it; kobolds come for the pool.</summary>
internal sealed partial class CaveOfLife() : MapPage(MapIds.CAVE_OF_LIFE, 36, 32)
{
    private static readonly Region
        PORCH = Region.Area("2.4,24 5,21 11,20.6 16,22 17,26 14,28.6 8.6,29! 8.6,34! 5.4,34! 5.4,29! 3,27.6"),
        WORKS = Region.Area("15,22 19,18.4 26,17.6 32,18.6 34,23 32,28 25,29.4 18,28"),
        FALLS = Region.Area("12,8 15,5 22,4.4 29,5 33,7.6 32.6,12 27,13.6 18,13.6 13,12.4"),
        BATH = Region.Area("2,9 4,6 9,5.6 11,8 10.6,14 7,15.6 2.6,14"),
        TUNNELS = Region.Stroke(3.2f, "30,19 30.5,12") | Region.Stroke(2.8f, "9,10.6 14,10.6"),
        WAX = Region.Box(17.4f, 2, 2.2f, 5) | Region.Box(23, 1.6f, 2.8f, 5) | Region.Oval(21.6f, 6.6f, 5.6f, 1.9f)
            | Region.Stroke(2.2f, "22,7 22.5,10 22.5,13") | Region.Box(21.4f, 15.6f, 2.2f, 4) | Region.Oval(22, 19.6f, 3, 1.3f)
            | Region.Stroke(2.2f, "21,19.6 17.6,22 17.5,25 17.5,27") | Region.Box(9, 18.4f, 1.6f, 3.4f) | Region.Oval(10, 21.8f, 2.6f, 1),
        POOL = Region.Oval(6, 10, 3.1f, 2.4f);

    protected override void Paint(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Cavern { Stone = Material.Earth }, PORCH | WORKS | FALLS | BATH | TUNNELS)
            .Lay(new Track("earth4", Going.Boards), Region.Oval(27, 24, 5, 3.2f))
            .Lay(new MoltenWax(), WAX)
            .Lay(new Pool { Lip = Material.Leather, Water = Material.Teal }, POOL)
            .Put(Bridges.Across(5), "15,25 20,11");

        // The porch
        land.Put("tallow column", "4,23 13,22 3,26 12,28")
            .Put("sign", "8,27")
            .Put("spilt seal", "6,24 11,25.4 13,26 9,23.6");

        // The works
        land.Put("great signet", "26,23")
            .Put("wax vat", "25,19 31,22 21,27")
            .Put("rack of wax sticks", "27,28 20,22")
            .Put(Cabinets.Counter(2, "stamper letters"), "31,25")
            .Put("boxes", "24,28")
            .Put("tallow column", "32,20 28,18");

        // The falls, and the way down to where it all comes from
        land.Put("stone stairs down", "15,7")
            .Put("tallow column", "13,8 28,6 32,9 18,12 26,12")
            .Put("sign", "17,9")
            .Put("spilt seal", "28,9 25,9.4 14,11.6 30,15");

        // The bath
        land.Put("parasol", "9,7").Put("towels", "8,14").Put("tallow column", "3,7 3,13");
        land.ShutHidingPlaces();
        land.Lamps = new()
        {
            Darkest = 4,
            Flames =
            [
                (21, 5, 1.5), (22, 11, 1), (22, 19, 1.1), (17, 24, 1), (10, 21, 1), (4, 24, 0.8), (27, 25, 1.1), (31, 21, 0.8), (30, 8, 0.9), (14, 8, 0.8),
                (4, 8, 0.9), (4, 13, 0.8), (12, 28, 0.7), (29, 17, 0.7),
            ],
        };
    }
}
