using Quillmere.Workshop.Kit;
using Quillmere.Workshop.Title;

namespace Quillmere.Workshop.Weather;

/// <summary>What lies behind a map that has no ground: skies, stars and depths. All of them close on themselves, for they drift.</summary>
internal static class Skies
{
    private const int WIDTH = View.WIDTH, HEIGHT = View.HEIGHT;

    internal static void Fill(AssetFolder assets)
    {
        assets.Picture("Panorama/Islands01", OverTheClouds(Hour.Day, [(0, "sky6"), (70, "sky6"), (112, "water5"), (150, "water4"), (196, "water3")],
            ["sky6", "water5", "water5", "water4"], ["bone6", "sky6", "water5", "water4"]));
        assets.Picture("Panorama/island6",
            OverTheClouds(Hour.Sunset, [(0, "gold6"), (124, "gold6"), (136, "leather5"), (150, "rose5"), (166, "night5"), (186, "night4"), (212, "night3")],
            ["leather5", "rose5", "night5", "night4"], ["gold6", "rose5", "violet5", "night4", "night3"]));
        assets.Picture("Panorama/Galdren", OverTheHills());
        assets.Picture("Panorama/Starway", Stars());
        assets.Picture("Panorama/Abyss", Depths());
        assets.Picture("Panorama/Cloud Veil", Veil());
    }

    /// <summary>High up: a sea of clouds, and islets that have come loose.</summary>
    private static Canvas OverTheClouds(Hour hour, (int, Ink)[] bands, Ink[] far, Ink[] near)
    {
        var sky = Sky.Paint(WIDTH, HEIGHT, HEIGHT, bands, stars: 0);
        Billows(sky, 110, 7, 21, far);
        Islet(sky, 306, 74, 46, 9, Islets.Far, hour.Far);
        Islet(sky, 92, 50, 30, 6, Islets.Far, hour.Far);
        Billows(sky, 122, 11, 22, far);
        Islet(sky, 176, 100, 78, 14, Islets.Near, hour.Near);
        Billows(sky, 141, 16, 24, near);
        Billows(sky, 170, 23, 23, near);
        Billows(sky, 210, 30, 26, near);
        return sky;
    }

    /// <summary>From a cliff: hill behind hill, each nearer to the colour of the air.</summary>
    private static Canvas OverTheHills()
    {
        var sky = Sky.Paint(WIDTH, HEIGHT, 150, [(0, "sky6"), (18, "water5"), (60, "water4"), (112, "water3")], stars: 0);
        Billows(sky, 104, 12, 31, ["bone6", "sky6", "water5", "water5"]);
        Hills(sky, 118, 15, 3, 41, "sky5", "water4");
        Hills(sky, 140, 18, 4, 42, "sky4", "sky5");
        Hills(sky, 166, 18, 3, 43, "teal4", "sky4");
        Hills(sky, 196, 20, 4, 44, "leaf4", "teal4");
        Hills(sky, 226, 12, 5, 45, "leaf3", "leaf4");
        return sky;
    }

    /// <summary>A wooded ridge: crowns along its rim, and clearings that catch the light.</summary>
    private static void Hills(Canvas sky, int line, double height, int count, int seed, Ink ink, Ink light)
    {
        const int CROWN = 4;
        for (int x = 0; x < WIDTH; x++)
        {
            double rise = Noise.At(x * count / (double)WIDTH, 0.5, seed, count) * 0.72 + Noise.At(x * count * 4 / (double)WIDTH, 2.5, seed, count * 4) * 0.28;
            int top = (int)(line - height * (rise * 2 - 1) - Noise.Hash(x / CROWN, 0, seed) * 3 + (x % CROWN is 0 or CROWN - 1 ? 1 : 0));
            for (int y = top; y < HEIGHT; y++)
                sky[x, y] = y == top || Noise.At(x * count * 5 / (double)WIDTH, (y - rise * height) / 5.0, seed + 1, count * 5) > 0.74 ? light : ink;
        }
    }

    /// <summary>Under the glass road: stars, thick along one band.</summary>
    private static Canvas Stars()
    {
        var night = new Canvas(WIDTH, HEIGHT).Fill("night0");
        night.Map((x, y, ink) =>
        {
            double band = 1 - Math.Abs(y - 120 - 46 * Math.Sin(x * Math.Tau / WIDTH)) / 62;
            double mist = band + (Noise.At(x * 14.0 / WIDTH, y / 20.0, 3, 14) - 0.5) * 1.1 + (Noise.At(x * 42.0 / WIDTH, y / 7.0, 4, 42) - 0.5) * 0.5;
            return mist switch { > 0.95 => "violet1", > 0.6 => "night1", > 0.3 when (x + y) % 2 == 0 => "night1", _ => ink };
        });
        var dice = new Dice(77);
        for (int star = 0; star < 520; star++)
        {
            var (x, y) = (dice.Roll(0, WIDTH - 1), dice.Roll(0, HEIGHT - 1));
            if (night[x, y] == "night0" && dice.Chance(0.6))
                continue;
            night[x, y] = dice.Pick<Ink>("night2", "night3", "night3", "night4", "violet4", "sky5", "bone6");
            if (star % 37 != 0)
                continue;
            night[x, y] = "bone6";
            foreach (var (i, j) in new[] { (1, 0), (-1, 0), (0, 1), (0, -1) })
                night[(x + i + WIDTH) % WIDTH, y + j] = "night4";
        }
        return night;
    }

    /// <summary>What one sees over the edge of the world's deepest hole.</summary>
    private static Canvas Depths()
    {
        var depths = Sky.Paint(WIDTH, HEIGHT, HEIGHT, [(0, "night0"), (90, "night0"), (150, "night1"), (206, "violet1")], stars: 0);
        Billows(depths, 60, 14, 51, ["violet2", "night1", "night1", "night0"]);
        Billows(depths, 104, 22, 52, ["night2", "night1", "night0", "night0"]);
        Billows(depths, 166, 32, 53, ["night1", "night0", "night0", "night0"]);
        return depths;
    }

    /// <summary>Thin clouds that drift over a map; one sees through them.</summary>
    private static Canvas Veil()
    {
        var veil = new Canvas(WIDTH, HEIGHT);
        return veil.Map((x, y, _) =>
        {
            double thick = Noise.At(x * 5.0 / WIDTH, y / 46.0, 61, 5) * 0.6
                + Noise.At(x * 15.0 / WIDTH, y / 15.0, 62, 15) * 0.28 + Noise.At(x * 45.0 / WIDTH, y / 5.0, 63, 45) * 0.12;
            return thick switch
            {
                > 0.66 => new Ink(Material.Bone, 6).WithAlpha(84),
                > 0.56 => new Ink(Material.Stone, 6).WithAlpha(56),
                > 0.49 => new Ink(Material.Stone, 6).WithAlpha(28),
                _ => Ink.None,
            };
        });
    }

    /// <summary>One wave of a sea of clouds: round heads before and behind each other, bright at the rim and dark towards the next wave.</summary>
    private static void Billows(Canvas sky, int line, double size, int seed, Ink[] fromRim)
    {
        var dice = new Dice(seed);
        var heads = new List<Ball>();
        for (double x = 0; x < WIDTH - size * 0.4; x += size * dice.Between(0.2, 0.5))
            heads.Add(new(x, line + dice.Between(-0.5, 1.7) * size, size * dice.Between(0.45, 1.1)));
        // the lower a head stands, the nearer it is
        heads.Sort((a, b) => (b.Y - b.R).CompareTo(a.Y - a.R));
        for (int x = 0; x < WIDTH; x++)
            for (int y = (int)(line - 2 * size); y < HEIGHT; y++)
                if (Depth(heads, x + 0.5, y + 0.5) is { } depth)
                    sky[x, y] = fromRim[Math.Clamp((int)((depth + (Noise.At(x / 5.0, y / 3.0, seed) - 0.5) * 0.35) * 2.1), 0, fromRim.Length - 1)];
    }

    /// <summary>How far below the rim of the foremost head a place lies, in radii; the side away from the sun counts as deeper.</summary>
    private static double? Depth(List<Ball> heads, double x, double y)
    {
        foreach (var head in heads)
        {
            double across = (x - head.X + WIDTH * 1.5) % WIDTH - WIDTH / 2.0;
            if (Math.Abs(across) >= head.R)
                continue;
            double rim = head.Y - Math.Sqrt(head.R * head.R - across * across);
            if (y > rim)
                return (y - rim) / head.R + Math.Max(0, across / head.R) * 0.5;
        }
        return null;
    }

    private static void Islet(Canvas sky, int x, int y, int width, int bank, IsletInks inks, InkTable air)
    {
        var islet = Islets.Plateau(width, width / 7 + 2, bank, x, inks);
        var drawn = new Canvas(width, islet.Height + 30).Draw(islet, 0, 24);
        for (int tree = 0; tree < width / 12; tree++)
            Islets.Pine(drawn, 6 + tree * 12 + x % 5, 27 + tree % 2 * 2, 9 + tree * 7 % 5, inks);
        sky.Draw(drawn.Map(air), x - width / 2, y - 24);
    }
}
