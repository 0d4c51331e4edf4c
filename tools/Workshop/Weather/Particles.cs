using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Weather;

/// <summary>
/// What the game lets fly by the hundred. Each picture is a row of equal cells: kinds to choose from, or the moments of
/// one life. How see-through they are is the game's affair; here only tails and rims are.
/// </summary>
internal static class Particles
{
    // Rain falls four pixels down for each one to the left.
    private const int STEEPNESS = 4;

    internal static void Fill(AssetFolder assets)
    {
        assets.Picture("Weather/Drops", Canvas.Sheet(3, Drop(11), Drop(17), Drop(24)));
        assets.Picture("Weather/Splash", Strip("o=stone6 x=sky6", 5, """
            ......... ......... ......... ......... .........
            ......... ..o...o.. .o.....o. o.......o .........
            ....o.... ....o.... ......... ......... .........
            ...oxo... ..x.o.x.. ..x...x.. .x.....x. .x.....x.
            ......... ...xxx... ...xxx... ...x.x... .........
            """));
        assets.Picture("Weather/Rings", Canvas.Sheet(1, [.. Enumerable.Range(0, 6).Select(Ring)]));
        assets.Picture("Weather/Flakes", Strip("o=stone6 x=sky6 i=stone5", 5, """
            ....... ....... ....... ....... ...o...
            ....... ....... ....... ..oo... .o.o.o.
            ....... ...o... ...o... .oooo.. ..ooo..
            ...o... ..oo... ..ooo.. .ooooi. ooooooo
            ....... ....... ...o... .oooii. ..ooo..
            ....... ....... ....... ..oii.. .o.o.o.
            ....... ....... ....... ....... ...o...
            """));
        assets.Picture("Weather/Twinkle", Strip("w=bone6 y=gold6 g=gold5", 7, """
            ....... ....... ...g... ...y... ...g... ....... .......
            ....... ...g... ...y... .g.w.g. ...y... ...g... .......
            ...g... ...y... ..ywy.. ..www.. ..ywy.. ...y... .......
            ..gyg.. .gywyg. gywwwyg ywwwwwy gywwwyg .gywyg. ...g...
            ...g... ...y... ..ywy.. ..www.. ..ywy.. ...y... .......
            ....... ...g... ...y... .g.w.g. ...y... ...g... .......
            ....... ....... ...g... ...y... ...g... ....... .......
            """));
        assets.Picture("Weather/Firefly", Glow());
        assets.Picture("Weather/Grains", Strip("l=bone5 m=bone4 d=earth4", 3, """
            l. lm m.
            .. md .d
            """));
        assets.Picture("Weather/Leaves", Strip("l=gold5 m=gold4 d=rust2 y=rust4", 4, """
            ...ly. ...... .dd... ......
            .llmd. .lyyd. .lmd.. .dmml.
            lmmd.. lmmmmd ..mml. dddyyl
            .dd... .dddd. ...yy. ......
            """));
        assets.Picture("Weather/Shimmer", Canvas.Sheet(1, [.. Enumerable.Range(0, 6).Select(Shimmer)]));
        assets.Picture("Weather/Steam", Canvas.Sheet(6, [.. Enumerable.Range(0, 6).Select(Puff)]));
        assets.Picture("Weather/Wisps", Canvas.Sheet(1, Wisp(5), Wisp(8), Wisp(13)));
        assets.Picture("Weather/Gust", Canvas.Sheet(1, [.. Enumerable.Range(1, 10).Select(Gust)]));
    }

    /// <summary>Cells side by side, with a blank between them.</summary>
    private static Canvas Strip(string key, int cells, string rows)
    {
        string[] lines = Stamp.Rows(rows);
        return Canvas.Sheet(cells,
            [.. Enumerable.Range(0, cells).Select(cell => Stamp.Draw(key, string.Join('\n', lines.Select(line => line.Split(' ')[cell]))))]);
    }

    private static Canvas Drop(int length)
    {
        var drop = new Canvas(6, 24);
        for (int y = 0; y < length; y++)
            drop[(length - 1 - y) / STEEPNESS, 24 - length + y] = new Ink(Material.Sky, 6).WithAlpha(70 + 185 * y / length);
        return drop;
    }

    /// <summary>One moment of the ring that a drop makes on water, seen from low down.</summary>
    private static Canvas Ring(int moment) => new Canvas(28, 10)
        .Oval(14, 5, 3 + 2 * moment, 1.2 + 0.55 * moment, new Ink(Material.Sky, 6).WithAlpha(230 - 36 * moment))
        .Oval(14, 5, 1 + 2 * moment, 0.3 + 0.55 * moment, Ink.None);

    private static Canvas Glow()
    {
        var glow = new Canvas(9, 9);
        return glow.Map((x, y, _) => Math.Sqrt((x - 4) * (x - 4) + (y - 4) * (y - 4)) switch
        {
            < 0.5 => "gold6",
            < 1.1 => "gold5",
            < 2.3 => new Ink(Material.Moss, 5).WithAlpha(120),
            < 4.2 => new Ink(Material.Moss, 4).WithAlpha(46),
            _ => Ink.None,
        });
    }

    /// <summary>One moment of a curl of steam: it winds upwards, widens and thins. Whatever is behind it stays in sight.</summary>
    private static Canvas Puff(int moment)
    {
        const int SIZE = 26;
        double t = moment / 6.0;
        return new Canvas(SIZE, SIZE).Map((x, y, _) =>
        {
            double up = 1 - (y + 0.5) / SIZE, middle = SIZE / 2.0 + Math.Sin(up * 8 - t * 4) * (1.5 + 3 * up);
            double thick = Math.Sin(up * Math.PI) * (2 + 4 * t) * (0.5 + up) - Math.Abs(x + 0.5 - middle);
            return new Ink(Material.Stone, 6).WithAlpha((int)((thick > 1.6 ? 150 : thick > 0 ? 80 : 0) * (1 - 0.6 * t)));
        });
    }

    /// <summary>A bank of mist: rows that waver and thin out towards the rims.</summary>
    private static Canvas Wisp(int seed)
    {
        const int WIDTH = 176, HEIGHT = 44;
        var wisp = new Canvas(WIDTH, HEIGHT);
        foreach (var (size, alpha) in new[] { (1.0, 46), (0.72, 38), (0.44, 34) })
            for (int y = 0; y < HEIGHT; y++)
            {
                double up = (y + 0.5 - HEIGHT / 2.0) / (HEIGHT / 2.0) / size;
                if (Math.Abs(up) >= 1)
                    continue;
                double half = Math.Sqrt(1 - up * up) * size * WIDTH / 2;
                double left = WIDTH / 2.0 - half * (0.45 + 0.55 * Noise.At(y / 2.3, size * 9, seed));
                double right = WIDTH / 2.0 + half * (0.45 + 0.55 * Noise.At(y / 2.3, size * 9, seed + 1));
                for (int x = (int)left; x < right; x++)
                    wisp[x, y] = new Ink(Material.Stone, 6).WithAlpha(wisp[x, y].Alpha + alpha);
            }
        return wisp;
    }

    /// <summary>One moment of a wave that runs through hot air.</summary>
    private static Canvas Shimmer(int moment)
    {
        const int WIDTH = 44;
        var air = new Canvas(WIDTH, 7);
        for (int x = 0; x < WIDTH; x++)
        {
            double middle = 1 - Math.Abs(x - WIDTH / 2.0) / (WIDTH / 2.0);
            int y = 3 + (int)Math.Round(Math.Sin((x / 11.0 - moment / 6.0) * Math.Tau) * 1.4);
            air[x, y] = new Ink(Material.Gold, 6).WithAlpha((int)(240 * middle));
            air[x, y + 1] = new Ink(Material.Bone, 3).WithAlpha((int)(90 * middle));
        }
        return air;
    }

    /// <summary>One moment of a line that the wind draws and wipes out again; its end curls.</summary>
    private static Canvas Gust(int moment)
    {
        var gust = new Canvas(72, 14);
        const int STEPS = 260;
        var (from, to) = (Math.Max(0, moment - 5) / 5.0, Math.Min(1, moment / 6.0));
        for (int step = (int)(from * STEPS); step < to * STEPS; step++)
        {
            double t = step / (double)STEPS;
            var (x, y) = t < 0.72
                ? (2 + t / 0.72 * 58, 9 + Math.Sin(t * 7) * 1.6)
                : (60 + Math.Sin((t - 0.72) * 17) * 5.5, 5.2 + Math.Cos((t - 0.72) * 17) * 3.6);
            gust[(int)x, (int)y] = new Ink(Material.Stone, 6).WithAlpha((int)(120 + 135 * Math.Min(1, t * 1.6)));
        }
        return gust;
    }
}
