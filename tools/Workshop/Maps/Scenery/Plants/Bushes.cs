using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Low green: bushes and tall grass that soften the feet of walls, trees and fences.</summary>
internal static class Bushes
{
    /// <summary>A round bush, 2 x 2 tiles; <paramref name="flower"/> is a palette name or null.</summary>
    public static Canvas Bush(int seed, Ink[] ramp, string? flower = null)
    {
        var c = new Canvas(32, 32);
        var r = new Dice(seed);
        new Foliage { Ramp = ramp, Seed = seed * 5 + 2 }.Draw(c, new(10, 18, 8), new(19, 17, 8, 1), new(14, 21, 8, 3));
        if (flower != null)
            for (int i = 0, n = 0; i < 80 && n < 7; i++)
            {
                int x = r.Roll(4, 24), y = r.Roll(10, 25);
                if (c[x - 1, y - 1].IsNone || c[x + 3, y + 3].IsNone) continue;
                string m = flower[..^1]; int s = flower[^1] - '0';
                c[x, y] = c[x + 1, y] = m + s; c[x, y + 1] = m + s; c[x + 1, y + 1] = m + (s - 1); c[x + 1, y + 2] = ramp[1];
                n++;
            }
        c.Outline(1, 0);
        return c.ShadeOval(18, 27, 13, 4);
    }

    static readonly Canvas blade = Stamp.Draw("a=leaf2 b=leaf3 c=moss5 d=leaf5", """
        .c...d.
        .cb..b.
        c.b.cb.
        bcb.b.c
        .bbcbcb
        .abbba.
        ..aaa..
        """);

    /// <summary>Tall grass in two loose rows; any tiles side by side make a longer tuft.</summary>
    public static Canvas Tall(int seed)
    {
        var c = new Canvas(16, 16);
        var r = new Dice(seed + 900);
        for (int row = 0; row < 2; row++)
            for (int x = row * 3; x < 10; x += 5)
                c.Draw(blade, x + r.Roll(0, 1), 1 + row * 7 + r.Roll(0, 1), r.Chance(.5));
        return c;
    }
}
