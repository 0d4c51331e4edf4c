using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Title;

/// <summary>
/// Still water. It shows what stands above it upside down, a shade deeper and cut into level strokes
/// that grow towards the viewer.
/// </summary>
internal sealed class Mere(Canvas canvas, int horizon, Hour hour)
{
    /// <summary>The sky turned over: nearer water shows higher sky.</summary>
    public void MirrorSky(Canvas sky)
    {
        var dice = new Dice(21);
        for (int y = horizon; y < canvas.Height; y++)
        {
            int down = y - horizon;
            int source = Math.Max(0, horizon - 1 - (int)(down * 1.55));
            int shift = dice.Roll(-1, 1) * (1 + down / 16);
            for (int x = 0; x < canvas.Width; x++)
                canvas[x, y] = hour.Water[sky[Math.Clamp(x + shift, 0, canvas.Width - 1), source]];
        }
    }

    /// <summary>Sets a thing into the water: first its wavering reflection, then the thing itself.</summary>
    public void Stand(Canvas thing, int x, int waterline, int depth, Ink reflection)
    {
        var dice = new Dice(x * 31 + waterline);
        int foot = Enumerable.Range(0, thing.Height).Last(row => Enumerable.Range(0, thing.Width).Any(column => thing.Has(column, row)));
        for (int down = 0; down < depth; down++)
        {
            int waver = down < 2 ? 0 : dice.Roll(-1, 1);
            bool[] gaps = Gaps(dice, thing.Width, down / (double)depth);
            for (int i = 0; i < thing.Width; i++)
            {
                var ink = thing[i + waver, foot - (int)(down * 1.15)];
                if (!ink.IsNone && !gaps[i])
                    canvas[x + i, waterline + down] = reflection.Step(ink.Shade > 2 ? 0 : -1);
            }
        }
        canvas.Draw(thing, x, waterline - foot - 1);
    }

    /// <summary>Where the water breaks a reflection up: seldom at its start, often at its end.</summary>
    public static bool[] Gaps(Dice dice, int width, double far)
    {
        bool[] gaps = new bool[width];
        for (int x = dice.Roll(0, 12); x < width; x += dice.Roll(5, 16))
            if (dice.Chance(far * 0.9))
                for (int end = Math.Min(width, x + dice.Roll(3, 6 + (int)(far * 12))); x < end; x++)
                    gaps[x] = true;
        return gaps;
    }

    /// <summary>Level strokes of light or shade; short and close far away, long and wide apart in front.</summary>
    public void Ripples(int seed, int from, int to, double amount, Func<int, int, Ink> ink)
    {
        var dice = new Dice(seed);
        for (int y = from; y < to; y++)
        {
            double near = (y - horizon) / (double)(canvas.Height - horizon);
            for (int n = 0; n < amount * (1.6 - near) * 10; n++)
            {
                int length = (int)(dice.Between(3, 9) + near * dice.Between(4, 22));
                int x = dice.Roll(-10, canvas.Width);
                for (int i = 0; i < length; i++)
                    if (ink(x + i, y) is { IsNone: false } colour)
                        canvas[x + i, y] = colour;
            }
        }
    }
}
