using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Title;

/// <summary>What drifts over the sky. Every strip closes on itself, except the mist, which passes and comes again.</summary>
internal static class DriftingSky
{
    /// <summary>High, thin strokes, in a few loose bundles.</summary>
    public static Canvas Veil(Hour hour)
    {
        var veil = new Canvas(View.WIDTH, View.HEIGHT);
        var dice = new Dice(31);
        foreach (var (x, y, strokes) in new[] { (60, 30, 9), (250, 22, 7), (340, 58, 10), (150, 84, 8), (20, 110, 6), (290, 116, 7) })
            for (int n = 0; n < strokes; n++)
            {
                var (left, length) = (x + dice.Roll(-40, 40), dice.Roll(10, 54));
                for (int i = 0; i < length; i++)
                    veil[(left + i + View.WIDTH) % View.WIDTH, y + n - strokes / 2] = hour.Veil;
            }
        return veil;
    }

    /// <summary>The large clouds near the horizon.</summary>
    public static Canvas Bank(Hour hour) => Closed(canvas =>
    {
        new Clouds(4).Draw(canvas, hour.Cloud, 0.62, 126,
            new(330, 82, 17), new(350, 74, 19), new(374, 82, 20), new(306, 96, 17), new(404, 96, 20), new(284, 108, 12), new(430, 104, 18),
            new(340, 102, 20, 10), new(366, 104, 18, 10), new(318, 114, 14, 10), new(392, 113, 15, 10),
            new(296, 118, 10, 10), new(418, 118, 12, 8), new(262, 120, 7), new(274, 118, 9));
    });

    /// <summary>Small ones, higher up.</summary>
    public static Canvas Puffs(Hour hour) => Closed(canvas =>
    {
        var clouds = new Clouds(7);
        clouds.Draw(canvas, hour.Cloud, 0.66, 74, new(52, 62, 12), new(66, 58, 12), new(38, 67, 8),
            new(80, 65, 10), new(94, 69, 6), new(24, 70, 5), new(58, 69, 10, 6));
        clouds.Draw(canvas, hour.Cloud, 0.66, 104, new(232, 96, 8), new(244, 92, 9), new(258, 97, 7), new(222, 100, 4), new(270, 101, 4));
        clouds.Draw(canvas, hour.Cloud, 0.66, 44, new(372, 36, 8), new(386, 33, 9), new(398, 38, 6), new(360, 41, 4));
    });

    /// <summary>A wisp that passes in front of the tower.</summary>
    public static Canvas Mist(Hour hour, int seed)
    {
        const int WIDTH = 190, HEIGHT = 100;
        var mist = new Canvas(WIDTH, HEIGHT);
        var dice = new Dice(seed);
        for (int n = 0; n < 26; n++)
        {
            int length = dice.Roll(14, 70);
            int y = HEIGHT - 26 + (int)((dice.Next() + dice.Next() - 1) * 12) + seed % 2 * 10;
            mist.Row(dice.Roll(0, WIDTH - length), y, length, hour.Cloud[dice.Roll(2, 4)]);
        }
        return mist;
    }

    /// <summary>What is painted beyond the right edge comes in again at the left.</summary>
    internal static Canvas Closed(Action<Canvas> paint)
    {
        var wide = new Canvas(2 * View.WIDTH, View.HEIGHT);
        paint(wide);
        return wide.Cut(0, 0, View.WIDTH, View.HEIGHT).Draw(wide.Cut(View.WIDTH, 0, View.WIDTH, View.HEIGHT), 0, 0);
    }
}
