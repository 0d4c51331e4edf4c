using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Title;

/// <summary>
/// The old bridge runs away from us towards a point on the horizon. Every column of the picture knows how far
/// along the bridge it lies, so arches, courses and joints shrink as they should without any drawing by hand.
/// </summary>
internal sealed class RuinedBridge(Canvas canvas, int horizon, Hour hour)
{
    private const double VANISH = 440, START = -14;
    private const double DECK = 26, FOOT = 60, ARCH = 0.155, OPENING = 0.36;

    /// <summary>Beyond this distance a stone is smaller than a pixel, and the wall is plain.</summary>
    private const double DETAIL = 2.1;

    private readonly Canvas _stones = new(canvas.Width, canvas.Height);
    private readonly int[] _foot = new int[canvas.Width];

    public void Paint()
    {
        for (int x = 0; x < canvas.Width; x++)
        {
            double size = (VANISH - x) / (VANISH - START);
            _foot[x] = (int)Math.Round(horizon + FOOT * size);
            Column(x, size, 1 / size);
        }
        Mirror();
        canvas.Draw(_stones.Map(hour.Near), 0, 0);
    }

    /// <summary>Where the deck is at a column: things and people stand here.</summary>
    public static int Deck(int x, int horizon) => (int)Math.Round(horizon + DECK * (VANISH - x) / (VANISH - START));

    /// <summary>How much of the height still stands: all of it, the stumps of piers, or open water.</summary>
    private static double Standing(double along) => along switch
    {
        < 1.435 => 1,
        < 1.45 => 0.95,
        < 1.47 => 0.86,
        > 1.684 and < 1.706 => 0.40,
        > 1.706 and < 1.728 => 0.28,
        > 1.990 and < 2.010 => 0.46,
        > 2.010 and < 2.040 => 0.62,
        > 2.090 and < 2.115 => 0.90,
        > 2.115 and < 3.30 => 1,
        _ => 0,
    };

    private void Column(int x, double size, double along)
    {
        double standing = Standing(along);
        if (standing == 0)
            return;
        int foot = _foot[x];
        double parapet = standing == 1 && Hash((int)(along * 24)) % 7 > 1 ? 2.6 * size : 0;
        int top = (int)Math.Round(foot - (FOOT - DECK) * size * standing - parapet);
        double place = along / ARCH - Math.Floor(along / ARCH) - 0.5;
        double ivy = along < 1.4 && Hash((int)(along * 34)) % 6 == 0 ? Hash((int)(along * 90)) % 7 * size : 0;
        for (int y = top; y < foot; y++)
        {
            double height = (foot - y - 0.5) / size;
            if (along > 2.75 || !Open(place, height))
                _stones[x, y] = y - top >= 1 && y - top < ivy + 1 ? new Ink(Material.Moss, y - top < 3 ? 3 : 2) : Stone(along, height, y - top, place);
            else if (!Open(place + 0.21, height)) // the inner side of the arch
                _stones[x, y] = new Ink(Material.Night, along < DETAIL && (height < 6 || height % 4.4 < 0.8) ? 0 : 1);
        }
    }

    private static bool Open(double place, double height)
    {
        double across = place / OPENING;
        return Math.Abs(across) < 1 && height < 9 + 15 * Math.Sqrt(1 - across * across);
    }

    private static Ink Stone(double along, double height, int under, double place)
    {
        if (under < 2)
            return under == 0 ? "moss5" : "leather4";
        if (along > DETAIL)
            return new Ink(Material.Night, Open(place, height) ? 1 : 2);
        if (Open(place * 0.93, height - 1.6))
            return "night3"; // the ring of dressed stones round an arch
        int course = (int)(height / 4.4);
        double brick = along * 46 + course % 2 * 0.5;
        if (height % 4.4 < 0.8 || brick % 1 < 0.13)
            return "night1";
        return (Hash((int)brick * 31 + course) % 9) switch { 0 or 1 => "night3", 2 => "stone2", _ => "night2" };
    }

    private void Mirror()
    {
        var dice = new Dice(9);
        for (int down = 0; down < 34; down++)
        {
            int waver = dice.Roll(-1, 1);
            bool[] gaps = Mere.Gaps(dice, canvas.Width, down / 34.0);
            for (int x = 0; x < canvas.Width; x++)
                if (down < 34 - x / 11 && !gaps[x] && _stones.Has(x + (down > 1 ? waver : 0), _foot[x] - 1 - (int)(down * 1.1)))
                    canvas[x, _foot[x] + down] = hour.Reflection.Step(down < 2 ? -1 : 0);
        }
    }

    private static int Hash(int value) => (int)((uint)(value * 2654435761) >> 16) & 0xFFFF;
}
