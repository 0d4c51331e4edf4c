using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Title;

/// <summary>
/// The sky: flat bands of colour. Where two bands meet, long level strokes of each lie in the other, so that no
/// edge is a ruler's and nothing is a gradient. What leaves the picture at one side comes in at the other, for it drifts.
/// </summary>
internal static class Sky
{
    public static Canvas Paint(int width, int height, int horizon, Hour hour) => Paint(width, height, horizon, hour.Sky, hour.Stars);

    /// <param name="bands">From the horizon upwards, with the height at which each begins.</param>
    public static Canvas Paint(int width, int height, int horizon, (int Height, Ink Ink)[] bands, int stars)
    {
        var sky = new Canvas(width, height);
        var dice = new Dice(11);
        sky.Rect(0, 0, width, horizon, bands[^1].Ink);
        for (int band = bands.Length - 2; band >= 0; band--)
        {
            var (edge, ink, above) = (horizon - bands[band + 1].Height, bands[band].Ink, bands[band + 1].Ink);
            sky.Rect(0, edge, width, horizon - edge, ink);
            int room = bands[band + 1].Height - bands[band].Height;
            Strokes(sky, dice, edge - 1, 14, 46, 0.75, ink);
            Strokes(sky, dice, edge - 3, 8, 26, 0.45, ink);
            if (room > 16)
                Strokes(sky, dice, edge - 6, 4, 14, 0.25, ink);
            Strokes(sky, dice, edge + 1, 8, 24, 0.4, above);
            if (room > 16)
                Strokes(sky, dice, edge + 4, 4, 12, 0.2, above);
        }
        for (int star = 0; star < stars; star++)
        {
            var (x, y) = (dice.Roll(1, width - 2), (int)(dice.Next() * dice.Next() * (horizon - 20)) + 2);
            sky[x, y] = dice.Pick<Ink>("night3", "night4", "night6");
            if (star % 14 == 0)
                sky[x - 1, y] = sky[x + 1, y] = sky[x, y - 1] = sky[x, y + 1] = "night3";
        }
        return sky;
    }

    /// <summary>Level strokes along a line, which they fill to a part; the line closes on itself.</summary>
    public static void Strokes(Canvas sky, Dice dice, int y, int shortest, int longest, double part, Ink ink)
    {
        for (int x = dice.Roll(0, longest); x < sky.Width + longest / 2;)
        {
            int length = dice.Roll(shortest, longest);
            for (int i = x; i < x + length; i++)
                sky[i % sky.Width, y] = ink;
            x += length + (int)(dice.Between(0.5, 1.5) * (shortest + longest) / 2 * (1 - part) / part);
        }
    }
}
