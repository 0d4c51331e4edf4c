/*
 * Draws doors, openings and stairs as flat pictures, each with a Plan for the tiles it takes and a
 * Foot to place it by. Shut and Arch both go through Framed, which draws the jamb, arch and sill
 * and asks a callback for the ink of each pixel in the opening; they then adjust the finished
 * Thing using 'with'. The way out and the stairs paint their own canvases.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Ways in and out of rooms, and up and down. Doors are put on the wall's lowest tile, right above the floor.</summary>
internal static class Doors
{
    private const int TILE = Landscape.TILE, JAMB = 4, HIGH = 30;

    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("door", _ => Shut()),
        Stock.As("double door", _ => Shut(2, Material.Blood, Material.Stone)),
        Stock.As("archway", _ => Arch(2)),
        Stock.As("way out", _ => WayOut(3)),
        Stock.As("stairs up", _ => StairsUp()),
        Stock.As("stairs down", _ => StairsDown()),
        Stock.As("stone stairs up", _ => StairsUp(Material.Stone)),
        Stock.As("stone stairs down", _ => StairsDown(Material.Stone)),
    ];

    public static Thing Shut(int tiles = 1, Material leaf = Material.Rust, Material frame = Material.Earth) => Framed(tiles, frame, (x, y, wide) =>
    {
        // A door of more than one tile has two leaves, hinged at the outer sides and mirrored. At
        // 32 pixels wide, columns 15 and 16 both give fromHinge 15 and toLatch 0, the dark line
        // where the leaves meet.
        var fromHinge = tiles > 1 ? Math.Min(x, wide - 1 - x) : x;
        var toLatch = tiles > 1 ? wide / 2 - 1 - fromHinge : wide - 1 - x;
        // The handle is tested before the hinge bands, and these before the boards, which repeat
        // every four pixels from the hinge.
        return toLatch is 2 or 3 && y is >= 16 and < 19 ? y == 16 ? "gold6" : "gold4"
            : y is 9 or 10 or 22 or 23 && toLatch > 4 ? y is 9 or 22 ? "stone3" : "stone1"
            : new Ink(leaf, toLatch == 0 || fromHinge % 4 == 3 ? 1 : fromHinge % 4 == 0 ? 3 : 2);
    }) with { Lids = [.. Enumerable.Range(0, tiles)] };

    /// <summary>An opening that one walks into; it is dark behind it.</summary>
    public static Thing Arch(int tiles = 1, Material frame = Material.Stone) =>
        Framed(tiles, frame, (x, y, _) => y + (x + y) % 2 > HIGH - 4 ? new Ink(frame, 2) : y + (x + y) % 2 > HIGH - 9 ? new Ink(frame, 1) : "night0")
            with { Plan = [new string('_', tiles)] };

    /// <summary>A gap in the front wall, put on the row below the floor: a sill, a mat, and the light of outside.</summary>
    public static Thing WayOut(int tiles, Material frame = Material.Earth, Material light = Material.Gold)
    {
        const int POST = 9, DEEP = 30;
        var wide = tiles * TILE;
        // From row 19 on, every other pixel counts as two rows lower, which frays the bands of
        // light into each other. In rows 28 and 29 those pixels reach 30 or more and stay empty,
        // so the lower end is ragged.
        var way = new Canvas(wide + 2 * POST, DEEP).Map(POST, 0, wide, DEEP, (x, y, _) => (y + (x + y) % 2 * (y > 18 ? 2 : 0)) switch
        {
            < 15 => y == 0 ? "bone5" : x % TILE == POST && y > 1 ? "bone3" : "bone4",
            15 => "bone2",
            < 20 => new Ink(light, 6),
            < 24 => new Ink(light, 5),
            < 27 => "earth3",
            < 30 => "night1",
            _ => Ink.None,
        });
        way.Rect(POST + 5, 3, wide - 10, 9, "earth2").Map(POST + 6, 4, wide - 12, 7, (x, y, _) => (x / 2 + y) % 2 == 0 ? "gold4" : "gold3");
        foreach (var x in (ReadOnlySpan<int>)[0, POST + wide])
            way.Rect(x, 0, POST, 26, new(frame, 0)).Rect(x + 1, 1, POST - 2, 24, new(frame, 2)).Rect(x + 1, 1, POST - 2, 12, new(frame, 4))
                .Row(x + 1, 1, POST - 2, new(frame, 5)).Column(x + 1, 13, 12, new(frame, 3));
        // Copied only when the picture is complete, so that day and night match in outline. Below
        // row 16 solid inks turn to night, three shades down but not under 1: light of shade 6
        // becomes 3. The empty pixels of the ragged end stay empty.
        var dark = way.Copy().Map(POST, 16, wide, DEEP - 16, (_, _, ink) => ink.IsSolid ? new(Material.Night, Math.Max(1, ink.Shade - 3)) : ink);
        return new(way) { Plan = [new string('_', tiles)], Foot = (POST, TILE), IsFlat = true, Shines = true, AtNight = dark };
    }

    /// <summary>Two tiles wide, against the wall and into the storey above.</summary>
    public static Thing StairsUp(Material stuff = Material.Earth)
    {
        const int STEP = 6, STEPS = 8, WIDE = 2 * TILE;
        var stairs = new Canvas(WIDE + 2, STEP * STEPS + 2);
        for (var step = 0; step < STEPS; step++)
        {
            // Step 0 is the lowest, at y = 43, and step 7 the highest, at y = 1. The first four
            // treads have shade 5; from there each is one darker, so that the stairs fade into the
            // storey above.
            int y = (STEPS - 1 - step) * STEP + 1, tread = 5 - Math.Max(0, step - 3);
            stairs.Rect(3, y, WIDE - 4, 3, new(stuff, tread)).Rect(3, y + 3, WIDE - 4, 3, new(stuff, tread - 2)).Row(3, y + 3, WIDE - 4, new(stuff, tread - 3));
        }
        foreach (var x in (ReadOnlySpan<int>)[1, WIDE - 2])
            stairs.Rect(x, 1, 3, STEP * STEPS, new(stuff, 2))
                .Rect(x, 1, 2, 36, new(stuff, 4))
                .Rect(x, 35, 3, 3, new(stuff, 6))
                .Column(x, 38, 11, new(stuff, 3));
        return new(stairs.Outline()) { Plan = ["##", "##", "[]"], Foot = (1, STEP * STEPS + 1), IsFlat = true };
    }

    /// <summary>A well of two by two tiles, with a rail round three sides.</summary>
    public static Thing StairsDown(Material stuff = Material.Earth)
    {
        const int RAIL = 7, WIDE = 2 * TILE;
        var stairs = new Canvas(WIDE + 2, WIDE + RAIL + 1).Rect(1, RAIL, WIDE, WIDE, "night1");
        // Here the steps go away from us downwards: each lies five rows higher in the picture and
        // is one shade darker. After every second one they narrow by a pixel on both sides, from
        // 26 to 24 to 22.
        for (var step = 0; step < 5; step++)
            stairs.Rect(4 + step / 2, RAIL + 27 - step * 5, 26 - step / 2 * 2, 5, new(stuff, 4 - step))
                .Row(4 + step / 2, RAIL + 27 - step * 5, 26 - step / 2 * 2, new(stuff, 5 - step));
        for (var x = 5; x < WIDE - 2; x += 4)
            stairs.Column(x, 3, RAIL, new(stuff, 4)).Column(x + 1, 3, RAIL, new(stuff, 2));
        // The rail is laid after the bars to cover their upper ends.
        stairs.Row(1, 1, WIDE, new(stuff, 5)).Row(1, 2, WIDE, new(stuff, 3));
        foreach (var x in (ReadOnlySpan<int>)[1, WIDE - 2])
            stairs.Rect(x, 1, 3, WIDE + RAIL - 1, new(stuff, 2)).Rect(x, 1, 2, WIDE - 3, new(stuff, 5)).Rect(x, WIDE - 4, 3, 3, new(stuff, 6));
        return new(stairs.Outline()) { Plan = ["##", "[]"], Foot = (1, WIDE + RAIL), IsFlat = true };
    }

    /// <param name="within">The ink of the opening: column, row, and how wide it is.</param>
    private static Thing Framed(int tiles, Material frame, Func<int, int, int, Ink> within)
    {
        const int ARCH = 8;
        var wide = tiles * TILE;
        // Tested from the smallest shape outwards, since each larger one contains those before it:
        // the opening, a dark line of one pixel, then the jamb.
        var door = new Canvas(wide + 2 * JAMB + 2, HIGH + 3).Map(1, 1, wide + 2 * JAMB, HIGH, (x, y, _) =>
            Inside(x, y, 0) ? within(x - 1 - JAMB, y, wide)
            : Inside(x, y, 1) ? new(frame, 0)
            : Inside(x, y, JAMB) ? new(frame, y % 7 == 0 && frame != Material.Earth ? 3 : x < wide ? 5 : 4) : Ink.None);
        door.Rect(JAMB - 1, HIGH, wide + 4, 2, "bone4").Row(JAMB - 1, HIGH, wide + 4, "bone5");
        return new(door.Outline()) { Plan = [new string('.', tiles)], Foot = (JAMB + 1, HIGH), IsFlat = true };

        // From row 12 down the second term is 0 and the sides are straight; above that the shape
        // is half an ellipse. In the middle the opening begins at row 5, as 7 / 7.5 is below 1,
        // and the jamb, grown by 4, at row 1.
        bool Inside(int x, int y, int grown) =>
            double.Hypot((x - 0.5 - JAMB - wide / 2.0) / (wide / 2.0 + grown), Math.Max(0, JAMB + ARCH - y) / (ARCH - 0.5 + grown)) < 1;
    }
}
