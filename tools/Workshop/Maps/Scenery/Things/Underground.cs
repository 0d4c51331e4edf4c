/*
 * Paints dripstones, rails and timber supports as things for the map. The table offers the
 * dripstones and the two frames by name, while Rails is called directly because it needs a length
 * in tiles. Only the dripstones vary with the seed; the grain of the gallery's wood comes from
 * plain remainders and is the same each time.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What stands in caves and mines. Stone is always drawn in its own grey; the lamps colour it.</summary>
internal static class Underground
{
    /// <summary>
    /// Widths are 9, 12 or 15 and heights 16, 21, 26 or 31; seed 5 gives 15 by 21.
    /// </summary>
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("dripstone", seed => Thing.Standing(Cone(9 + seed % 3 * 3, 16 + seed % 4 * 5, seed))),
        Stock.As("gallery", _ => Gallery()),
        Stock.As("pit prop", _ => Prop()),
    ];

    /// <summary>Rails along a row of tiles, on worn sleepers.</summary>
    public static Thing Rails(int tiles)
    {
        var rails = new Canvas(tiles * Landscape.TILE, Landscape.TILE);
        // Sleepers lie eight pixels apart, and every second one starts a row lower. The pattern
        // repeats after 16 pixels.
        for (var x = 1; x < rails.Width; x += 8)
            rails.Rect(x, 2 + x / 8 % 2, 5, 12, "earth3").Column(x, 2, 12, "earth4").Column(x + 4, 2, 13, "earth0").Row(x, 14, 5, "earth0");
        foreach (var y in (ReadOnlySpan<int>)[4, 11])
            rails.Row(0, y, rails.Width, "stone5").Row(0, y + 1, rails.Width, "stone3").Row(0, y + 2, rails.Width, "stone0");
        return Thing.Lying(rails);
    }

    private static Canvas Cone(int wide, int high, int seed)
    {
        var cone = new Canvas(wide + 6, high + 3);
        var middle = wide / 2.0 + 2;
        for (var y = 0; y < high; y++)
        {
            // The cone widens downwards with a slight wobble and is at least 0.8 to each side. The
            // last two rows then lose 1 and 2 pixels per side to round the foot. If half reached
            // zero the inner loop would not run, so the division by it is not reached.
            var half = Math.Max(0.8, wide / 2.0 * Math.Pow((y + 1.0) / high, 0.95) + Math.Sin(y * 0.9 + seed) * 0.5) - Math.Max(0, y - high + 3);
            for (var x = (int)Math.Round(middle - half); x < Math.Round(middle + half); x++)
            {
                var across = (x + 0.5 - middle) / half;
                var shade = across < -0.4 ? 5 : across < 0.15 ? 4 : across < 0.6 ? 3 : 2;
                // Growth rings repeat every six rows and arch upwards in the middle, where 2.5 is
                // added. With seed 0 at the centre, row 4 gives 6.5 % 6 = 0.5, the dark line, and
                // row 5 gives 1.5, the light line below it.
                var ring = (y + seed * 2 + (1 - across * across) * 2.5) % 6;
                cone[x, y + 1] = new(Material.Stone,
                    ring < 1 && across > -0.75 ? Math.Max(1, shade - 1) : ring < 2 && across < 0.3 ? Math.Min(6, shade + 1) : shade);
            }
        }
        return cone.Outline();
    }

    /// <summary>A timber frame round the dark.</summary>
    private static Thing Gallery()
    {
        var frame = new Canvas(64, 48).Rect(10, 8, 44, 38, "stone0");
        // The floor widens by one pixel per side and row, from 22 wide to 50, as if it led
        // inwards. The posts drawn next cover its outer ends.
        for (var y = 31; y < 46; y++)
            frame.Row(32 - (y - 20), y, 2 * (y - 20), "stone1");
        foreach (var x in (ReadOnlySpan<int>)[7, 50])
            for (var i = 0; i < 7; i++)
                for (var y = 6; y < 46; y++)
                    frame[x + i, y] = new(Material.Earth, i switch { 0 => 4, < 4 => (y * 5 + i * 3) % 11 == 0 ? 2 : 3, < 6 => 2, _ => 1 });
        // The beam comes after the posts to hide their tops.
        for (var i = 0; i < 7; i++)
            for (var x = 2; x < 62; x++)
                frame[x, 4 + i] = new(Material.Earth, i switch { 0 => 5, < 3 => 4, < 5 => (x * 7 + i) % 13 == 0 ? 2 : 3, _ => 2 });
        return new(frame.Row(12, 11, 40, "earth0").Outline()) { Plan = ["#__#"], Foot = (0, 46) };
    }

    private static Thing Prop()
    {
        var prop = new Canvas(40, 44)
            .Rect(3, 6, 5, 36, "earth3")
            .Column(3, 6, 36, "earth4")
            .Column(7, 6, 36, "earth1")
            .Rect(32, 6, 5, 36, "earth3")
            .Column(32, 6, 36, "earth4")
            .Column(36, 6, 36, "earth1");
        // The picture is 40 wide and three 16-pixel tiles are 48, so a foot of -4 centres it.
        return new(prop.Rect(0, 2, 40, 6, "earth3").Row(0, 2, 40, "earth5").Row(0, 7, 40, "earth1").Outline()) { Plan = ["#.#"], Foot = (-4, 43) };
    }
}
