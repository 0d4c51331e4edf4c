/*
 * Paints the stone and water of caves and quarry in one grey family, for the tile set to recolour.
 * Mass, Step and Pool get a Depth and probe it at neighbouring pixels to learn which way an edge
 * faces. Face takes its tones from Shade, which works in coordinates of the whole three-tile wall,
 * and Shallows repaints what Pool returns.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Field;

/// <summary>Rock in a neutral grey; each place dyes it.</summary>
internal static class Rock
{
    private const int TILE = ChipsetLayout.TILE;

    /// <summary>Face stones repeat every three tiles.</summary>
    public const int COLUMNS = 3, HIGH = 2;

    /// <summary>Cave floor: calm, cracked, pebbles, a flat slab, gravel.</summary>
    public static Canvas Floor(int variant)
    {
        const string KEY = "a=stone4 b=stone2 c=stone5 d=stone1";
        var floor = new Canvas(TILE, TILE).Fill("stone3");
        return variant switch
        {
            1 => floor.Draw(Stamp.Draw(KEY, "bb........\n..bb...b..\n....bbb...\n....b..bb.\n...b.....b"), 3, 6),
            2 => floor.Draw(Stamp.Draw(KEY, ".ca......\ncaab..ca.\n.bb...bb.\n...ca....\n...bb...."), 4, 3),
            3 => floor.Draw(Stamp.Draw(KEY, "...aaaaaaa..\n.aaaaaaaaaab\naaaaaaaaaabb\naaaaaaaabbb.\n.bbbbbbbb..."), 2, 6),
            4 => floor.Draw(Stamp.Draw(KEY, "a..b..a...b.\nb.a...b.a...\n..b.a...b..a\na...b.a....b\nb.....b....."), 2, 9),
            _ => floor,
        };
    }

    /// <summary>The mountain from above: dark, with a rim that catches the light where its face begins.</summary>
    public static Canvas Mass(Depth inside, int variant) => Paths.Paint((x, y) =>
    {
        var depth = inside(x, y);
        if (depth <= -3.2)
            return inside(x, y + 3) <= -3.2 ? "stone2" : "stone1";
        var south = 0;
        // Distance down to the lower edge: 1 is the last row of the mass and gets the brightest
        // tone, and the rows above it darken. From 5 on the depth decides instead.
        while (south < 7 && inside(x, y + south) > -3.2)
            south++;
        return south == 1 ? "stone5" : south == 2 ? "stone4" : south < 5 ? "stone3" : depth < -1.8 ? "stone3" : depth < 0 ? "stone2" : variant == 2 && y % 11 == 4 && x is > 3 and < 12 ? "stone0" : "stone1";
    });

    /// <summary>
    /// A column of the wall below it: big upright buttresses first, lit on their left shoulder, then the broken faces of the
    /// stone; one light for each face, and cracks only where two faces meet at an angle.
    /// </summary>
    public static Canvas Face(int column)
    {
        var face = new Canvas(TILE, HIGH * TILE);
        return face.Map((x, y, _) =>
        {
            // The offset makes the columns parts of one pattern: column 1 starts at x 16, where
            // column 0 stops.
            var shade = Shade(column * TILE + x, y);
            if (y < 3)
                shade = Math.Max(1, shade - 2);
            return new Ink(Material.Stone, y == HIGH * TILE - 1 ? 0 : y > HIGH * TILE - 4 ? Math.Max(1, shade - 1) : shade);
        });
    }

    /// <summary>A low step in the floor: a lit rim, and a short dark face towards us.</summary>
    public static Canvas Step(Depth inside, int variant) => Paths.Paint((x, y) =>
    {
        var depth = inside(x, y);
        if (depth > 0)
            return inside(x, y + 1) <= 0 ? "stone5" : inside(x, y + 2) <= 0 || inside(x + 1, y) <= 0 || inside(x, y - 1) <= 0 ? "stone4" : Noise.Hash(x / 3, y / 2, variant) < 0.04 * variant ? "stone2" : "stone3";
        var up = 0;
        // Counts the pixels up to the top of the step. 1 to 4 form its face; anything farther
        // stays open, as do the pixels beside or behind the step, which find no top above them.
        while (up < 7 && inside(x, y - up) <= 0)
            up++;
        return up < 5 ? up is 1 or 4 ? "stone1" : "stone2" : Ink.None;
    });

    /// <summary>Still water under ground: a stone lip, deep colour, a few slow rings.</summary>
    public static Canvas Pool(Depth inside, int frame)
    {
        var pool = Paths.Paint((x, y) =>
        {
            var depth = inside(x, y);
            var up = 1;
            // Counts the water pixels up to the bank: 1 to 4 show the bank's face, 5 to 8 the
            // shadow under it, and 9 means that no bank is near.
            while (up < 9 && inside(x, y - up) > 0)
                up++;
            var shady = inside(x - 2.5, y - 1) < depth - 0.7;
            return depth <= -2 ? Ink.None
                : depth <= 0 ? shady ? depth > -1 ? "stone5" : "stone4" : depth > -1 ? "stone2" : "stone4"
                : up <= 4 ? up == 1 ? "stone1" : up == 4 ? "stone0" : "stone2"
                : up <= 6 || shady && depth < 1.5 ? "sky1" : up <= 8 || shady && depth < 3 ? "sky2"
                : !shady && depth < 1.1 ? "sky5" : "sky3";
        });
        var ring = Stamp.Draw("a=sky5 c=sky2", frame switch { 0 => ".aaaa...\ncc...aa.", 1 => "..aaaa..\n.cc..aa.", _ => "...aaa..\n..cc..a." });
        return pool[9, 9] == "sky3" && pool[4, 9] == "sky3" ? pool.Draw(ring, 4, 8 + frame % 2) : pool;
    }

    /// <summary>
    /// sky3 marks the open water that is replaced here, so a change of that ink in Pool must be
    /// made here too. The hash leaves out the frame, which keeps the stones still while the rings
    /// move.
    /// </summary>
    public static Canvas Shallows(Depth inside, int frame) => Pool(inside, frame).Map((x, y, ink) => ink == "sky3" ? Noise.Hash((x + 1) / 3, (y + 1) / 2, 21) < 0.3 ? "stone3" : "sky4" : ink);

    /// <summary>
    /// The streaks move two pixels to the left with each frame: in row 0 they cover x 0 to 2 at
    /// frame 0, and only x 0 at frame 1.
    /// </summary>
    public static Canvas Deep(int frame, bool rim) => Paths.Paint((x, y) => rim && Noise.Hash(x / 4, y, 31) < 0.5 ? "sky3" : (x + frame * 2 + y * 5) % 23 < 3 && y % 5 == 0 ? "sky3" : "sky2");

    private static int Shade(int x, int y)
    {
        // Cells of 12 x 9.5 pixels; this HIGH hides the constant of the class, which counts tiles.
        // Four cells across make 48 pixels, so wrapping i into k closes the pattern after three
        // tiles.
        const double WIDE = 12, HIGH = 9.5;
        double best = 99, second = 99, toX = 0, toY = 0;
        int face = 0, other = 0, column = (int)(x / WIDE), row = (int)(y / HIGH);
        for (var j = row - 1; j <= row + 1; j++)
            for (var i = column - 2; i <= column + 2; i++)
            {
                var k = (i % 4 + 4) % 4;
                double dx = (x - (i + 0.5 + (j & 1) * 0.5 + (Noise.Hash(k, j, 1) - 0.5) * 0.6) * WIDE) / WIDE, dy = (y - (j + 0.5 + (Noise.Hash(k, j, 2) - 0.5) * 0.6) * HIGH) / HIGH, away = dx * dx + dy * dy;
                if (away < best)
                    (second, other, best, toX, toY, face) = (best, face, away, dx, dy, k * 31 + j + 40);
                else if (away < second)
                    (second, other) = (away, k * 31 + j + 40);
            }
        int[] buttresses = [0, 15, 33, 48];
        var along = ((x + Grounds.Wave(0, y / 7.0, 99, 12) * 2.5) % 48 + 48) % 48;
        var buttress = along < buttresses[1] ? 0 : along < buttresses[2] ? 1 : 2;
        // t runs from 0 at the left edge of a buttress to 1 at its right. Its share of the light
        // is 0.1 at first, jumps to about 0.31 at t 0.12 and falls to -0.53: shades 3, 4 and 2 if
        // nothing else is added.
        var t = (along - buttresses[buttress]) / (buttresses[buttress + 1] - buttresses[buttress]);
        var light = (t < 0.12 ? 0.1 : 0.42 - t * 0.95) + (-0.55 * toX - 0.8 * toY) * 0.75 + (Noise.Hash(face, 5) - 0.5) * 0.35;
        var shade = light > 0.46 ? 5 : light > 0.12 ? 4 : light > -0.3 ? 3 : 2;
        // The distances are kept as squares, so the roots are taken before they are compared. A
        // gap under 0.1 is a seam between two faces, and the hash of the pair decides whether it
        // shows as a crack.
        if (Math.Sqrt(second) - Math.Sqrt(best) < 0.1 && (Noise.Hash(face, other) < 0.55 || t > 0.9))
            shade = Math.Max(1, shade - 2);
        // The last strip is the groove before the next buttress: at most 1 on even rows and 2 on
        // odd ones.
        return t > 0.93 ? Math.Min(shade, 1 + (y & 1)) : shade;
    }
}
