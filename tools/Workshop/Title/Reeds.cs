/*
 * Scatters a clump of reeds round a middle column. Clump rolls place, height and bend for each
 * reed from one Dice and passes them to Blade or Cattail, which draw upwards from the foot
 * straight into the given canvas. Later reeds cover earlier ones, and one roll more or less
 * changes those that follow.
 */
using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Title;

/// <summary>
/// Reeds in the foreground: each blade is one bent stroke that gets thinner, dark against the water,
/// with a thread of light on the side of the sun.
/// </summary>
internal static class Reeds
{
    private static readonly (Ink Body, Ink Rim)[] _tones =
    [
        ("teal1", "teal2"),
        ("leaf1", "moss3"),
        ("moss1", "moss4"),
        ("leaf0", "gold4"),
    ];

    public static void Clump(Canvas canvas, int x, int foot, int width, int height, int count, double lean, int seed, Hour hour)
    {
        var dice = new Dice(seed);
        for (int i = 0; i < count; i++)
        {
            // Shares the tones out in drawing order, so the last lie in front, with the thickest
            // blades. Of 46 reeds, 0 to 11 take row 0 and 35 to 45 take row 3.
            int row = i * _tones.Length / count;
            var tone = (hour.Near[_tones[row].Body], hour.Near[_tones[row].Rim]);
            double at = x + dice.Between(-width, width) / 2.0;
            double tall = height * dice.Between(0.55, 1) * (1 - 0.5 * Math.Abs(at - x) / width);
            // The place in the clump adds up to 0.35 to either side, so the reeds fan outwards.
            double bend = lean + (at - x) / width * 0.7 + dice.Between(-0.12, 0.12);
            if (dice.Chance(0.16))
                Cattail(canvas, at, foot, tall * 1.05, bend * 0.4, tone);
            else
                Blade(canvas, at, foot, tall, bend, 1.3 + row * 0.35, tone);
        }
    }

    private static void Blade(Canvas canvas, double x, int foot, double tall, double bend, double thick, (Ink Body, Ink Rim) tone)
    {
        for (int up = 0; up < tall; up++)
        {
            double t = up / tall;
            double at = x + bend * tall * t * t * 0.8;
            // Over its last fifth the blade sags, the more the further it bends.
            double drop = t > 0.8 ? (t - 0.8) * (t - 0.8) * tall * Math.Abs(bend) * 3 : 0;
            // The 0.6 keeps the tip whole: rounding moves the left edge by at most 0.5, so at
            // least one pixel is left to fill.
            double wide = thick * (1 - t * t) + 0.6;
            int y = foot - up + (int)drop;
            for (int i = (int)Math.Round(at - wide / 2); i < at + wide / 2; i++)
                canvas[i, y] = tone.Body;
            if (t > 0.25)
                canvas[(int)Math.Round(at - wide / 2), y] = tone.Rim;
        }
    }

    private static void Cattail(Canvas canvas, double x, int foot, double tall, double bend, (Ink Body, Ink Rim) tone)
    {
        for (int up = 0; up < tall; up++)
        {
            double t = up / tall;
            int at = (int)Math.Round(x + bend * tall * t * t);
            // With a height of 40 the head takes steps 29 to 36, three pixels wide, and the bare
            // tip 37 to 39.
            bool head = up > tall - 12 && up < tall - 3;
            canvas[at, foot - up] = head ? "earth2" : up >= tall - 3 ? tone.Rim : tone.Body;
            if (!head)
                continue;
            canvas[at - 1, foot - up] = "leather4";
            canvas[at + 1, foot - up] = "earth1";
        }
    }
}
