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
        assets.Picture("Weather/Leaves", Strip("l=leaf4 m=moss4 d=leaf2 y=moss5", 4, """
            ...ly. ...... .dd... ......
            .llmd. .lyyd. .lmd.. .dmml.
            lmmd.. lmmmmd ..mml. dddyyl
            .dd... .dddd. ...yy. ......
            """));
        assets.Picture("Weather/Steam", Canvas.Sheet(6, [.. Enumerable.Range(0, 6).Select(Puff)]));
        assets.Picture("Weather/Wisps", Canvas.Sheet(1, Wisp(5), Wisp(8), Wisp(13)));
        assets.Picture("Weather/Gust", Canvas.Sheet(1, [.. Enumerable.Range(1, 10).Select(Gust)]));
    }

    /// <summary>Cells side by side, with a blank between them.</summary>
    private static Canvas Strip(string key, int cells, string rows)
    {
        var lines = Stamp.Rows(rows);
        return Canvas.Sheet(cells, [.. Enumerable.Range(0, cells).Select(cell => Stamp.Draw(key, string.Join('\n', lines.Select(line => line.Split(' ')[cell]))))]);
    }

    private static Canvas Drop(int length)
    {
        var drop = new Canvas(6, 24);
        for (var y = 0; y < length; y++)
            drop[(length - 1 - y) / STEEPNESS, 24 - length + y] = new Ink(Material.Sky, 6).WithAlpha(70 + 185 * y / length);
        return drop;
    }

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

    /// <summary>One moment of a puff of steam: it swells, then holes eat it up.</summary>
    private static Canvas Puff(int moment)
    {
        var puff = new Canvas(28, 28);
        double r = 3.5 + moment * 1.3, x = 14, y = 14;
        new Clouds(17) { Grain = 6 }.Draw(puff, ["stone5", "stone6", "stone6", "bone6"], 0.62, 27,
            new(x, y, r), new(x - r * 0.8, y + r * 0.35, r * 0.7), new(x + r * 0.85, y + r * 0.3, r * 0.66), new(x + r * 0.2, y - r * 0.7, r * 0.6));
        return puff.Map((i, j, ink) => moment > 2 && Noise.At(i / 3.0, j / 2.2, 5) < (moment - 2) * 0.19 ? Ink.None : ink);
    }

    /// <summary>Mist: level strokes, thick in the middle.</summary>
    private static Canvas Wisp(int seed)
    {
        const int WIDTH = 160, HEIGHT = 36;
        var wisp = new Canvas(WIDTH, HEIGHT);
        var dice = new Dice(seed);
        for (var stroke = 0; stroke < 34; stroke++)
        {
            var away = dice.Next() + dice.Next() - 1;
            var length = (int)(dice.Between(18, 90) * (1 - Math.Abs(away) * 0.7));
            var (left, y) = ((int)(WIDTH / 2.0 - length / 2.0 + dice.Between(-34, 34)), HEIGHT / 2 + (int)(away * HEIGHT / 2));
            for (var x = left; x < left + length; x++)
                wisp[x, y] = new Ink(Material.Stone, 6).WithAlpha(wisp[x, y].Alpha + (x - left < 5 || left + length - x < 6 ? 60 : 110));
        }
        return wisp;
    }

    /// <summary>One moment of a line that the wind draws and wipes out again; its end curls.</summary>
    private static Canvas Gust(int moment)
    {
        var gust = new Canvas(72, 14);
        const int STEPS = 260;
        var (from, to) = (Math.Max(0, moment - 5) / 5.0, Math.Min(1, moment / 6.0));
        for (var step = (int)(from * STEPS); step < to * STEPS; step++)
        {
            var t = step / (double)STEPS;
            var (x, y) = t < 0.72
                ? (2 + t / 0.72 * 58, 9 + Math.Sin(t * 7) * 1.6)
                : (60 + Math.Sin((t - 0.72) * 17) * 5.5, 5.2 + Math.Cos((t - 0.72) * 17) * 3.6);
            gust[(int)x, (int)y] = new Ink(Material.Stone, 6).WithAlpha((int)(90 + 150 * Math.Min(1, t * 1.6)));
        }
        return gust;
    }
}
