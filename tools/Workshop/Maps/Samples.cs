/*
 * Lays out small landscapes and hands back their pictures with names. Rooms walks a table of wall,
 * floor, frame and gloom and derives the rest of each room from its index; Grounds sends each
 * Country found by Stock through Of, which lays the same land for all of them. Both end in a lazy
 * Select, so a picture is drawn only when the sequence is walked, and again on a second walk.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Small pieces of land and of rooms, for the contact sheet.</summary>
internal static class Samples
{
    public static IEnumerable<(string Name, Canvas Picture)> Grounds() => Stock.Fields<Country>().Select(country => (country.Field.Name, Of(country.Value)));

    public static IEnumerable<(string Name, Canvas Picture)> Rooms()
    {
        // Shared by the papers that take a height and by the Room below, so that pattern and wall
        // agree.
        const int HIGH = 40;
        (string Name, Func<int, int, Ink> Wall, Func<int, int, Ink> Floor, Material Frame, Gloom Gloom)[] rooms =
        [
            ("Timbered Boards Day", WallPapers.Timbered(HIGH), Floors.Boards(), Material.Earth, Gloom.Day),
            ("Stripes Parquet Day", WallPapers.Stripes(Material.Rose, Material.Bone), Floors.Parquet(), Material.Leather, Gloom.Day),
            ("Glazed Tiles Shade", WallPapers.Glazed(Material.Teal), Floors.Tiles("leather4", "teal3"), Material.Bone, Gloom.Shade),
            ("Sprigs Chequers Shade", WallPapers.Sprigs("sky5", "rose3"), Floors.Chequers("bone5", "bone4"), Material.Earth, Gloom.Shade),
            ("Damask Marble Dusk", WallPapers.Damask(HIGH), Floors.Marble("bone4", "stone3"), Material.Night, Gloom.Dusk),
            ("Castle Flags Dusk", WallPapers.Castle(HIGH), Floors.Flags(Material.Bone), Material.Stone, Gloom.Dusk),
            ("Hull Boards Dusk", WallPapers.Hull(), Floors.Boards(Material.Earth, 3), Material.Leather, Gloom.Dusk),
            ("Logs Strewn Night", WallPapers.Logs(), Floors.Strewn(Floors.Flags(), "gold4"), Material.Earth, Gloom.Night),
            ("Hewn Trodden Night", WallPapers.Hewn(Material.Rust), Floors.Trodden, Material.Rust, Gloom.Night),
        ];
        Material[] wools = [Material.Blood, Material.Teal, Material.Water, Material.Rose];
        return rooms.Select((room, i) =>
        {
            // The cast needs Weave values that count up from 0 without gaps.
            var weave = (Weave)(i % Enum.GetValues<Weave>().Length);
            var land = new Landscape(12, 11, i) { Lamps = new() { Gloom = room.Gloom } };
            // Later layers cover earlier ones, so the room comes before its rug. At index 4 the
            // rug is Blood wool, a dresser stands at 1,3 and the table has no cloth.
            land.Lay(new Nothing(), Region.Everywhere)
                .Lay(new Room { Wall = room.Wall, Floor = room.Floor, Frame = room.Frame, High = HIGH }, Region.Box(1, 3, 10, 6))
                .Lay(new Rug { Weave = weave, Wool = wools[i % wools.Length] },
                    weave == Weave.Braided ? Region.Oval(8.5f, 7, 2, 1.4f) : Region.Box(6.5f, 5.6f, 4, 2.8f))
                .Put(i % 3 == 0 ? "fireplace" : i % 3 == 1 ? "dresser" : "stove", "1,3")
                .Put("door", "5,2")
                .Put(room.Gloom < Gloom.Dusk ? "curtained window" : "torch", "8,2")
                .Put(new Table(3, "jug candlestick tart") { Seats = Sides.Long, Cloth = i % 2 == 0 ? null : Material.Bone }, "2,6")
                .Put(Doors.WayOut(2, room.Frame), "5,9");
            return ($"{room.Name} {weave}", land.Picture());
        });
    }

    private static Canvas Of(Country country)
    {
        // The second stroke starts at 5,9.6, a point of the first, so the two join in a fork.
        var road = Region.Stroke(2, "-1,10 5,9.6 8,8 8,-1") | Region.Stroke(2, "5,9.6 10,10 20,9");
        var hill = Region.Area("2,2 4,-2 15,-2 17,2 15,4.6 11,4 7,4.4 3,4.2");
        // The waterfall spans rows 2.4 to 7.4, from the upper pool over the hill's edge to the
        // middle of the lower one. The rim leaves out the road, widened by 0.4, to keep the way
        // open.
        return new Landscape(19, 13, 1)
            .Lay(country.Ground, Region.Everywhere)
            .Lay(country.Road, road)
            .Lay(country.Cliff(24, stairs: Region.Box(7, 3, 2, 4)), hill)
            .Lay(new Pool { Shade = 4 }, Region.Oval(13, 2, 2, 1.1f) | Region.Oval(13, 7.4f, 2.4f, 1.1f))
            .Lay(new Waterfall(), Region.Box(12.2f, 2.4f, 1.6f, 5))
            .Rim(country, (Region.Box(-2, -2, 3.4f, 17) | Region.Box(-2, 11.6f, 23, 4)) - road.Grown(0.4f))
            .Picture();
    }
}
