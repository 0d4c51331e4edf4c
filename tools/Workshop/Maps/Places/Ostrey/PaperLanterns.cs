/*
 * Draws strings of paper lanterns and records where they shine. Line, Tree and Garland make the
 * finished props: each starts a picture and passes it to Hang, which draws cord and lanterns and
 * adds a glow per lantern to the list it is given, while Post and Fir paint the supports. The list
 * holds pixel positions in that same picture, so a caller must hand both to the Thing if the
 * lanterns are to give light.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>The lanterns of the feast. Their paper is the colour of the sky, which is what the evening turns to gold.</summary>
internal static class PaperLanterns
{
    private const int TILE = Landscape.TILE, GLOW = 20, POST = 46;

    private static readonly Canvas[] _lanterns =
    [
        Stamp.Draw("a=sky5 b=sky4 c=sky3 r=blood3 k=night1", "...k...\n..rrr..\n.cbbbc.\ncbaabbc\ncbaabbc\ncbbbbcc\n.ccccc.\n..rrr..\n...r..."),
        Stamp.Draw("a=sky5 b=sky4 c=sky3 r=blood3 k=night1", "...k...\n.rrrrr.\n.cabbc.\n.caabc.\n.caabc.\n.cbbbc.\n.rrrrr."),
    ];

    /// <summary>Between two posts, so many tiles from the first to the last.</summary>
    public static Thing Line(int tiles)
    {
        var (picture, lamps) = (new Canvas(tiles * TILE, POST + 6), new List<(int, int, int)>());
        int left = TILE / 2, right = picture.Width - TILE / 2;
        Post(picture, left, POST);
        Post(picture, right, POST);
        Hang(picture, lamps, left, 5, right, 5, sag: 8);
        // The plan marks the two posts and leaves the tiles between as dots: 5 tiles give "#...#".
        // With fewer than 2 the dot count is negative and the string constructor throws.
        return new(picture) { Plan = [$"#{new string('.', tiles - 2)}#"], Foot = (0, picture.Height), Lamps = [.. lamps] };
    }

    /// <summary>A fir with four hoops, and a line to either side: eleven tiles, the mast on the sixth.</summary>
    public static Thing Tree()
    {
        // MIDDLE is the centre of the sixth of eleven cells just while TILE is 16, since 5.5 times
        // 16 is 88.
        const int MAST = 108, MIDDLE = 88;
        var (picture, lamps) = (new Canvas(2 * MIDDLE, MAST + 6), new List<(int, int, int)>());
        picture.Rect(MIDDLE - 4, MAST - 40, 8, 43, "earth1").Rect(MIDDLE - 3, MAST - 40, 5, 42, "earth3").Column(MIDDLE - 2, MAST - 40, 42, "earth4")
            .Rect(MIDDLE - 1, 4, 2, 12, "earth2").ShadeOval(MIDDLE + 4, MAST + 2, 16, 3);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            Post(picture, MIDDLE + side * 5 * TILE, POST);
            Hang(picture, lamps, MIDDLE + side * 5 * TILE, MAST - POST + 5, MIDDLE + side * 2, 8, sag: 7);
        }
        Fir(picture, lamps, MIDDLE, hoops: 4);
        picture.Draw(_lanterns[0], MIDDLE - 4, MAST - 22);
        lamps.Add((MIDDLE, MAST - 17, GLOW / 2));
        return new(picture) { Plan = ["#....#....#"], Foot = (0, picture.Height), Lamps = [.. lamps] };
    }

    /// <summary>Boughs, hoops and star, from the top of a picture downwards.</summary>
    public static Canvas Fir(Canvas picture, List<(int, int, int)> lamps, int middle, int hoops)
    {
        // Widest tier first, so that the one above overlaps its top. Four hoops have half widths
        // of 32, 25, 18 and 11, on rows 70, 55, 40 and 25.
        for (var hoop = hoops; hoop >= 1; hoop--)
        {
            int half = 4 + hoop * 7, y = 10 + hoop * 15;
            // The sides draw in one pixel for every two rows up, ragged in steps of four rows, and
            // the hem hangs 4 pixels lower in the middle. Snow gathers on the left because the
            // noise has less to beat there: about 0.53 at 32 pixels left of the middle, 0.91 at 32
            // right.
            picture.Map(middle - half, y - 22, 2 * half + 1, 27, (x, row, old) =>
                Math.Abs(x - middle) > half - (y - row) * 0.5 + row % 4 - 2 || row > y + 4 - Math.Abs(x - middle) * 4 / half ? old
                : Noise.At(x / 4.0, row / 2.0, hoop) > 0.72 + (x - middle) * 0.006 ? "stone6"
                : new Ink(Material.Teal, (x < middle ? 2 : 1) + (Noise.Hash(x, row / 3) < 0.25 ? 1 : 0)));
        }
        for (var hoop = 1; hoop <= hoops; hoop++)
        {
            int half = 4 + hoop * 7, y = 10 + hoop * 15;
            Hang(picture, lamps, middle - half, y, middle + half, y, sag: 4, apart: 11, isGreen: true);
        }
        return picture.Draw(Stamp.Draw("a=gold6 b=gold4", "...a...\n..aab..\naaaabbb\n.aabbb.\n.ab.bb."), middle - 4, 0);
    }

    /// <summary>Along the wall of a room.</summary>
    public static Thing Garland(int tiles)
    {
        var picture = new Canvas(tiles * TILE, 18);
        // The lamp list passed here is dropped, so a garland shows lanterns but records no glow.
        Hang(picture, [], 0, 0, picture.Width - 1, 0, sag: 6, isGreen: true);
        return new(picture) { Plan = ["."], Foot = (0, 44), IsFlat = true, Shines = true };
    }

    private static void Post(Canvas picture, int x, int high)
    {
        var top = picture.Height - 3 - high;
        picture.Rect(x - 2, top, 4, high, "earth1").Column(x - 1, top, high, "earth4").Column(x, top, high, "earth3").Rect(x - 2, top - 1, 4, 2, "stone6");
        for (var y = top + 6; y < top + high - 6; y += 7)
            picture.Line(x - 2, y + 2, x + 1, y, "blood4");
        picture.ShadeOval(x + 3, top + high, 6, 2);
    }

    /// <summary>
    /// A span shorter than apart makes count 0: the cord is still drawn, without lanterns.
    /// </summary>
    public static void Hang(Canvas picture, List<(int, int, int)> lamps, int x, int y, int toX, int toY, int sag, int apart = 15, bool isGreen = false)
    {
        for (var step = 0; step <= 400; step++)
        {
            // Along bends the straight line by 4 * part * (1 - part), which is 0 at both ends and
            // 1 halfway, where the cord hangs by the full sag.
            var (atX, atY) = Along(step / 400.0);
            picture.Column(atX, atY, isGreen ? 3 : 1, isGreen ? Noise.Hash(atX, 0) < 0.4 ? "leaf3" : "teal2" : "night1");
        }
        var count = (int)(double.Hypot(toX - x, toY - y) / apart);
        for (var i = 0; i < count; i++)
        {
            // The half step keeps lanterns off the ends: 90 pixels at 15 apart give 6 of them, at
            // 1/12, 3/12 and so on to 11/12.
            var (atX, atY) = Along((i + 0.5) / count);
            picture.Draw(_lanterns[i % 2], atX - 3, atY + 1);
            lamps.Add((atX, atY + 5, GLOW));
        }

        (int X, int Y) Along(double part) => ((int)Math.Round(x + (toX - x) * part), (int)(y + (toY - y) * part + sag * 4 * part * (1 - part)));
    }
}
