/*
 * Paints the pictures for a gallery: each painting of HallowPaintings in a gilded frame, one frame
 * around a merely primed canvas, and a large stone slab. Fill hands them to the asset folder under
 * their menu names. Framed builds the frame from outside to inside and sets the painting in last,
 * while Slab shapes its stone pixel by pixel from noise and then carves a border into it.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Gallery;

/// <summary>What hangs and stands in the gallery of House Hallow: eight small paintings, and a slab that nobody reads aloud.</summary>
public static class GalleryRoom
{
    /// <summary>
    /// The frame takes 4 pixels on each side, so the outer size follows from that of the paintings.
    /// </summary>
    private const int EDGE = 4, WIDE = HallowPaintings.WIDE + 2 * EDGE, HIGH = HallowPaintings.HIGH + 2 * EDGE;

    public static void Fill(AssetFolder assets)
    {
        assets.Picture("Menus/VampirePainting_Empty", Framed(HallowPaintings.Primed()));
        foreach (var (number, painting) in HallowPaintings.All.Index())
            assets.Picture($"Menus/VampirePainting_{painting.Name}", Framed(HallowPaintings.Picture(number)));
        assets.Picture("Menus/Stone Slab", Slab());
    }

    private static Canvas Framed(Canvas painting)
    {
        // Lit from the upper left: bright along the top and left, dark along the bottom and right,
        // which makes the frame stand out.
        var frame = new Canvas(WIDE, HIGH)
            .Fill("gold3")
            .Frame(0, 0, WIDE, HIGH, "night0")
            .Row(1, 1, WIDE - 2, "gold5")
            .Column(1, 1, HIGH - 2, "gold5")
            .Row(1, HIGH - 2, WIDE - 2, "gold1")
            .Column(WIDE - 2, 1, HIGH - 2, "gold1");
        // The inner rim lies one pixel outside the painting and has light and dark the other way
        // round, so the picture seems set in.
        frame.Frame(EDGE - 1, EDGE - 1, WIDE - 2 * EDGE + 2, HIGH - 2 * EDGE + 2, "gold1")
            .Row(EDGE - 1, HIGH - EDGE, WIDE - 2 * EDGE + 2, "gold5")
            .Column(WIDE - EDGE, EDGE - 1, HIGH - 2 * EDGE + 2, "gold5");
        // Corner studs come after both rims because they cover the pixels where these meet.
        foreach (var (x, y) in ((int, int)[])[(1, 1), (WIDE - 4, 1), (1, HIGH - 4), (WIDE - 4, HIGH - 4)])
            frame.Rect(x, y, 3, 3, "gold4")[x + 1, y + 1] = "gold6";
        return frame.Draw(painting, EDGE, EDGE);
    }

    /// <summary>Words will stand on it, in dark red, so its middle is calm and darker still.</summary>
    private static Canvas Slab()
    {
        const int WIDTH = 428, HEIGHT = 240, LEFT = 20, RIGHT = 408;
        var hall = new Canvas(WIDTH, HEIGHT).Map((x, y, _) => Noise.Rough(x / 50.0, y / 30.0, 2) < 0.5 ? "night0" : "night1");
        hall.Map((x, y, ink) =>
        {
            // Inside is the distance to the nearest side, less a ragged margin. The 8 added above
            // and below puts those edges beyond the canvas. At x 30, y 100 the left side is
            // nearest, at 10; with a margin of 7, inside is 3, which falls in the second band of
            // the rim.
            double edge = 5 + Noise.Rough(x / 16.0, y / 16.0, 9) * 7,
                fromLit = Math.Min(x - LEFT, y + 8),
                inside = Math.Min(fromLit, Math.Min(RIGHT - x, HEIGHT + 8 - y)) - edge;
            // Holds when the left or top side is the nearest one, so those rims are bright and the
            // others dark.
            bool isLit = fromLit - edge <= inside;
            double grain = Noise.Rough(x / 60.0, y / 16.0, 4);
            // The first arm that fits wins, so the rim goes before the side strips, and these
            // before the dark middle.
            return inside switch
            {
                < 0 => ink,
                < 2 => isLit ? "stone5" : "stone0",
                < 5 => isLit ? "stone4" : "stone1",
                _ when x < LEFT + 34 || x > RIGHT - 32 => "stone3",
                _ => Noise.Hash(x, y, 6) > 0.992 ? "stone2" : grain < 0.42 ? "stone0" : "stone1",
            };
        });
        // a border of quills, worn by a hundred years of not being understood
        for (int y = 16; y < HEIGHT - 16; y += 26)
            foreach (int x in (int[])[LEFT + 18, RIGHT - 29])
            {
                // Eight quills stand on each side, within the paler strips, where their dark lines
                // show.
                var quill = new Canvas(12, 24)
                    .Line(2, 22, 8, 4, "stone1")
                    .Line(3, 15, 2, 9, "stone1")
                    .Line(2, 9, 8, 1, "stone1")
                    .Line(8, 1, 9, 8, "stone1")
                    .Line(9, 8, 4, 16, "stone1");
                // The light copy, one pixel right and down, makes the line look cut in. It needs
                // the extra column and row of the 13 by 25 area, and the dark line is tested first
                // so that it stays whole.
                hall.Map(x, y, 13, 25, (i, j, ink) => quill.Has(i - x, j - y) ? "stone1" : quill.Has(i - x - 1, j - y - 1) ? "stone4" : ink);
            }
        return hall;
    }
}
