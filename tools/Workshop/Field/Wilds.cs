using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Field;

/// <summary>Grounds that nobody made: brooks, pools, tall meadows, mud, ledges.</summary>
internal static class Wilds
{
    private const int TILE = ChipsetLayout.TILE;

    private static readonly Canvas[] _ripples =
    [
        Stamp.Draw("a=sky5 b=sky6 c=sky3", "..aabbaa.\ncc......c"),
        Stamp.Draw("a=sky5 b=sky6 c=sky3", ".aba...\nc...ccc"),
        Stamp.Draw("a=sky5 b=sky6 c=sky3", "...ccccc.\n.aaa....."),
    ];

    /// <summary>
    /// Running water. The far bank shows its earth face; the bank on the light's side throws shade on the water, the other
    /// one ends in wet sand and broken foam. From frame to frame ripples and foam move on.
    /// </summary>
    public static Canvas Brook(Depth inside, int frame)
    {
        var tile = Paths.Paint((x, y) =>
        {
            var depth = inside(x, y);
            var up = Above(inside, x, y);
            var shady = inside(x - 2.5, y - 1) < depth - 0.7;
            return depth <= -1.4 ? Ink.None
                : depth <= 0 ? shady ? "leaf2" : depth > -0.7 ? "earth3" : Ink.None
                : up <= 5 ? up is 1 or 5 ? "earth1" : Noise.Hash(x / 2, up / 2, 4) < 0.3 ? "earth3" : "earth2"
                : up <= 7 ? "sky2"
                : up <= 8 && (x + frame * 2) % 5 > 1 ? "sky3"
                : shady && depth < 1.2 ? "sky1"
                : shady && depth < 3 ? "sky3"
                : !shady && depth < 1.1 ? Noise.Hash(x / 2, y / 2, 5 + frame) < 0.7 ? "sky6" : "sky5"
                : !shady && depth < 2.2 ? "sky5" : "sky4";
        });
        return Float(tile, "sky4", frame);
    }

    /// <summary>A hand deep: the ground shines through.</summary>
    public static Canvas Shallows(Depth inside, int frame) => Brook(inside, frame).Map((x, y, ink) =>
        ink == "sky4" ? Noise.Hash((x + 1) / 3, (y + 1) / 2, 21) < 0.22 ? "teal4" : "sky5" : ink == "sky3" ? "sky4" : ink);

    /// <summary>The middle of a lake; its rim fades into the water round it.</summary>
    public static Canvas Deep(int frame, bool rim) => Float(Paths.Paint((x, y) =>
        rim && Noise.Hash(x / 4, y, 31) < 0.5 ? "sky4" : "sky3"), "sky3", frame);

    /// <summary>Grass up to the knee.</summary>
    public static Canvas Meadow(Depth inside, int variant)
    {
        var tile = Paths.Paint((x, y) => inside(x, y) > 0.4 ? "leaf3" : inside(x, y) > -1 ? "leaf3" : Ink.None);
        var dice = new Dice(40 + variant);
        for (var row = 0; row < 4; row++)
            for (var x = dice.Roll(0, 3); x < TILE - 2; x += dice.Roll(4, 8))
                if (inside(x + 1, row * 4 + 3) > 1)
                    tile.Draw(Stamp.Draw("a=leaf2 b=moss4 c=moss5 d=leaf5", dice.Pick("c.d\nb.b\nbab\n.a.", ".c.\ncb.\n.bb\n.a.", "d.c\n.bb\nab.\n.a.")), x, row * 4);
        return tile;
    }

    /// <summary>What is left of the harbour: mud that has cracked into plates.</summary>
    public static Canvas CrackedMud(Depth inside, int variant) => Paths.Paint((x, y) =>
    {
        double depth = inside(x, y), best = 9, second = 9, toX = 0, toY = 0;
        if (depth <= -1)
            return Ink.None;
        for (var j = -1; j <= 3; j++)
            for (var i = -1; i <= 3; i++)
            {
                int a = (i + 3) % 3, b = (j + 3) % 3;
                double dx = (x + 0.5) / 5.34 - i - Noise.Hash(a, b, 11), dy = (y + 0.5) / 5.34 - j - Noise.Hash(a, b, 12), away = Math.Sqrt(dx * dx + dy * dy);
                if (away < best)
                    (second, best, toX, toY) = (best, away, dx, dy);
                else if (away < second)
                    second = away;
            }
        return depth <= 0.3 ? "bone3" : second - best < 0.1 ? "earth3" : toX + toY < -0.6 ? "bone5" : depth < 1.6 ? "bone3" : "bone4";
    });

    /// <summary>A step in the land: its lawn is lit at the rim, and towards us it shows its face of stone.</summary>
    public static Func<Depth, int, Canvas> Ledge(Canvas top, Material stone) => (inside, _) => Paths.Paint((x, y) =>
    {
        if (inside(x, y) <= -0.5)
            return Ink.None;
        var front = 0;
        while (front < 9 && inside(x, y + front) > -0.5)
            front++;
        if (front >= 9)
            return inside(x, y - 1.5) <= 0 || inside(x - 1.5, y) <= 0 ? new Ink(top[x, y].Material, 5) : inside(x + 1.5, y) <= 0 ? new Ink(top[x, y].Material, 2) : top[x, y];
        if (front >= 7)
            return front == 8 ? new Ink(top[x, y].Material, 5) : new Ink(top[x, y].Material, 2);
        var crack = (x + front / 4 * 3) % 5 == 0 || front == 4;
        return new Ink(stone, front <= 1 ? 1 : crack ? 2 : front > 4 ? 5 : Noise.Hash((x + front / 4 * 3) / 5, front / 4, 3) < 0.4 ? 3 : 4);
    });

    private static int Above(Depth inside, int x, int y)
    {
        for (var up = 1; up <= 9; up++)
            if (inside(x, y - up) <= 0)
                return up;
        return 99;
    }

    private static Canvas Float(Canvas tile, Ink water, int frame)
    {
        for (var i = 0; i < 2; i++)
        {
            var ripple = _ripples[(i + frame) % _ripples.Length];
            int x = (2 + i * 5 + frame * 2) % (TILE - ripple.Width), y = 3 + i * 7 + frame % 2;
            var free = true;
            for (var b = 0; b < ripple.Height; b++)
                for (var a = 0; a < ripple.Width; a++)
                    free &= tile[x + a, y + b] == water;
            if (free)
                tile.Draw(ripple, x, y);
        }
        return tile;
    }
}
