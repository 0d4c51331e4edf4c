/*
 * Draws steam and smoke as looping animations. Steam and Smoke each hand Rising a function that
 * paints one frame from its number; Rising runs it for every frame, takes the first as the picture
 * and the rest as its moves. Motion depends only on the frame number, and the last frame must lead
 * back to the first.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What rises from pots and chimneys. Put it on their tile, lifted to their mouth.</summary>
internal static class Vapour
{
    private const int TILE = Landscape.TILE, CURL = 16;

    /// <summary>Ribbons side by side, which curl upwards and come apart.</summary>
    public static Thing Steam(int ribbons, int high) => Rising(frame =>
    {
        const int APART = 9;
        var air = new Canvas(TILE + (ribbons - 1) * APART, high);
        for (var ribbon = 0; ribbon < ribbons; ribbon++)
        {
            // The middle ribbon is tallest; of three, the outer two reach 80 percent.
            var tall = high * (1 - 0.6 * Math.Abs(ribbon - (ribbons - 1) / 2.0) / ribbons);
            for (var up = 0; up < tall; up++)
            {
                // One full turn takes CURL pixels of height or one whole round of frames, so the
                // loop closes without a jump.
                double part = up / tall, turn = (up / (double)CURL - frame / (double)Landscape.FIRE_FRAMES + ribbon * 0.37) * Math.Tau;
                var middle = TILE / 2 + ribbon * APART + Math.Sin(turn) * (0.8 + 1.8 * part);
                var half = (high / 24.0 + 0.5) * Math.Sin(Math.PI * (0.12 + part * 0.8));
                // The lowest third is solid, as the cosine cannot fall below the limit there;
                // higher up, parts of the curl turn into a checkerboard.
                for (var x = (int)Math.Round(middle - half); x < middle + half; x++)
                    if (Math.Cos(turn) > part * 2.2 - 1.7 || (x + up) % 2 == 0)
                        air[x, high - 1 - up] = x > middle + half - 1.5 && half > 1 ? "stone5" : "bone6";
            }
        }
        return air;
    });

    /// <summary>Puffs that grow and thin out as the wind takes them.</summary>
    public static Thing Smoke(int seed) => Rising(frame =>
    {
        const int WIDE = 48, HIGH = 40, PUFFS = 4;
        var air = new Canvas(WIDE, HIGH);
        // Oldest first, so younger puffs lie in front.
        for (var puff = PUFFS - 1; puff >= 0; puff--)
        {
            // At the end of a round each puff arrives where the next older one began.
            var age = (puff + (frame + seed) % Landscape.FIRE_FRAMES / (double)Landscape.FIRE_FRAMES) / PUFFS;
            double x = WIDE / 2 + age * age * 14, y = HIGH - 3 - age * 30, size = 2.2 + age * 4;
            // A canvas per puff keeps the thinning from cutting holes in the others.
            air.Draw(new Canvas(WIDE, HIGH).Oval(x, y, size, size * 0.85, "stone5").Oval(x - 0.8, y - 0.8, size - 0.8, size * 0.85 - 0.8, "bone6")
                .Map((i, j, ink) => age > 0.6 && (i + j) % 2 == 0 || age > 0.85 && j % 2 == 0 ? Ink.None : ink), 0, 0);
        }
        return air;
    });

    /// <summary>
    /// Frames must share one size, because the foot is worked out from the first.
    /// </summary>
    private static Thing Rising(Func<int, Canvas> draw)
    {
        Canvas[] frames = [.. Enumerable.Range(0, Landscape.FIRE_FRAMES).Select(draw)];
        return new(frames[0]) { Plan = ["."], Foot = ((frames[0].Width - TILE) / 2, frames[0].Height), Moves = frames[1..], Shines = true };
    }
}
