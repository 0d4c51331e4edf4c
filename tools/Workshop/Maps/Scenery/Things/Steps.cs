/*
 * Builds stairs and ladders as flat things, drawn to a height in pixels but planned in whole
 * tiles. Both methods paint the steps or rungs first, then the side pieces over their ends, then
 * the shadow at the bottom. Adding 7 before the division rounds the height to tiles, and plan and
 * foot must use the same rounded number to stay aligned.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Ways up and down.</summary>
internal static class Steps
{
    /// <summary>Stone stairs in a wall; their upper edge lies on the wall's.</summary>
    public static Thing Stone(int wide, int high, Material stone = Material.Stone)
    {
        const int STEP = 5;
        var stairs = new Canvas(wide * Landscape.TILE, high + 4);
        for (var y = 0; y < high; y++)
        {
            // A step is five rows: a bright edge, three middling rows and a dark last one. The
            // lowest four rows lose one shade, so with high 20 row 16 gets 4 - 1 = 3.
            var shade = (y % STEP) switch { 0 => 6, STEP - 1 => 2, _ => 4 } - (y > high - STEP ? 1 : 0);
            stairs.Row(3, y, stairs.Width - 6, new(stone, shade));
        }
        foreach (var x in (ReadOnlySpan<int>)[0, stairs.Width - 4])
            stairs.Rect(x, 0, 4, high + 1, new(stone, 4))
                .Column(x, 0, high + 1, new(stone, 5))
                .Column(x + 3, 0, high + 1, new(stone, 2))
                .Row(x, high, 4, new(stone, 1));
        stairs.Row(0, high + 1, stairs.Width, Ink.Shadow).Row(2, high + 2, stairs.Width - 2, Ink.Shadow);
        return new(stairs)
        {
            Plan = [.. Enumerable.Repeat(new string('H', wide), (high + 7) / Landscape.TILE)],
            Foot = (0, (high + 7) / Landscape.TILE * Landscape.TILE),
            IsFlat = true,
        };
    }

    /// <summary>A ladder against a wall, one person wide; its upper end stands out over the edge.</summary>
    public static Thing Ladder(int high)
    {
        const int OVER = 6, STILE = 3, WIDE = Landscape.TILE;
        var ladder = new Canvas(WIDE, high + OVER + 4);
        for (var y = 4; y < high + OVER - 1; y += 5)
            ladder.Row(1, y, WIDE - 2, "earth5").Row(1, y + 1, WIDE - 2, "earth3").Row(2, y + 2, WIDE - 4, "earth1");
        foreach (var x in (ReadOnlySpan<int>)[1, WIDE - STILE - 1])
            ladder.Rect(x, 1, STILE, high + OVER - 1, "earth4")
                .Column(x, 1, high + OVER - 1, "earth5")
                .Column(x + 2, 1, high + OVER - 1, "earth2")
                .Row(x, 0, STILE, "earth1");
        ladder.Row(0, high + OVER, WIDE, Ink.Shadow).Row(1, high + OVER + 1, WIDE, Ink.Shadow);
        // With 16-pixel tiles, 40 pixels give 47 / 16 = 2 tiles, and 41 give 3.
        var tiles = (high + 7) / Landscape.TILE;
        // The foot is counted from the picture's top, so the part above the wall's edge is added.
        return new(ladder) { Plan = [.. Enumerable.Repeat("H", tiles)], Foot = (0, tiles * Landscape.TILE + OVER), IsFlat = true };
    }
}
