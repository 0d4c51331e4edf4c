using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.WorldMap;

/// <summary>
/// The main land, from the cabbages of Ambren in the south to the drowned archive in the north, round a lake of ink that has
/// been drying up for a hundred years.
/// </summary>
internal static class MainLand
{
    private const int WIDTH = 725, HEIGHT = 750;

    private static readonly Vector2 _mere = new(285, 320);

    /// <summary>Where the lake once reached; each is widest where it leaves it.</summary>
    private static readonly (Vector2[] Line, float Wide)[] _dryBays =
    [
        (Shape.Line("280,396 256,450 234,500 232,552 244,610 234,664 240,724"), 19),
        (Shape.Line("232,552 196,584 170,618 154,660 122,694"), 12),
        (Shape.Line("234,500 208,504 178,512"), 17),
        (Shape.Line("350,380 376,400 384,436"), 14),
        (Shape.Line("210,266 186,246 172,216"), 12), (Shape.Line("316,240 340,206 334,172"), 13),
    ];

    private static readonly Vector2[][] _roads =
    [
        Shape.Line("246,684 262,640 286,596 300,560 290,500"),
        Shape.Line("300,560 350,548 411,540"),
        Shape.Line("246,684 190,660 150,600 134,542"),
        Shape.Line("134,542 142,500 162,446"),
        Shape.Line("162,446 150,400 122,370 134,314"),
        Shape.Line("134,314 112,250 128,190 108,130 92,78"),
        Shape.Line("411,540 440,505 428,458"),
        Shape.Line("411,540 500,560 570,600 636,600"),
        Shape.Line("428,458 470,390 440,310 470,230 466,152"),
        Shape.Line("466,152 450,110 400,76 344,30"),
        Shape.Line("636,600 652,570 646,540"),
        Shape.Line("636,600 660,606 680,604"),
        Shape.Line("636,600 650,650 636,696"),
    ];

    public static Canvas Paint()
    {
        var land = new Canvas(WIDTH, HEIGHT).Map((x, y, _) => Ground(x, y));
        foreach (var road in _roads)
            Road(land, road);
        var growth = new Vegetation(land);
        growth.Stand(Landmarks.Compass(), 236, 168, 4);
        foreach (var mark in Landmarks.MainLand)
            growth.Stand(mark.Picture, mark.X, mark.Y, mark.Clear);
        growth.KeepOff(_roads);
        growth.Grow(new Dice(4), Wild);
        growth.Draw();
        Landmarks.Clouds(land, (430, 180), (500, 124), (520, 176), (446, 96), (396, 196));
        return Landmarks.Border(land);
    }

    /// <summary>How near a place is to the middle of a region, from 0 at its edge to 1. The edge is uneven.</summary>
    private static double In(int x, int y, double middleX, double middleY, double wide, double high, double torn = 0.9)
    {
        double dx = (x - middleX) / wide, dy = (y - middleY) / high;
        return 1 - Math.Sqrt(dx * dx + dy * dy) + (Noise.Rough(x / 30.0, y / 30.0, 3) - 0.5) * torn;
    }

    private static float Bay(int x, int y)
    {
        float best = float.MaxValue;
        foreach (var (line, wide) in _dryBays)
            for (int i = 0; i < line.Length; i += 2)
                best = MathF.Min(best, Vector2.Distance(new(x, y), line[i]) - wide * (1 - 0.55f * i / line.Length));
        return best + (float)(Noise.Rough(x / 15.0, y / 15.0, 9) - 0.5) * 20;
    }

    private static Ink Ground(int x, int y)
    {
        double patch = Noise.Rough(x / 34.0, y / 20.0, 5);
        bool tuft = Noise.Hash(x / 3, y, 7) > 0.965;
        Ink Of(string dark, string middle, string light) => tuft ? dark : patch < 0.4 ? dark : patch < 0.6 ? middle : light;

        double lake = In(x, y, _mere.X, _mere.Y, 118, 104, 0.4);
        if (lake > 0.26)
            return Sea(x, y, lake - 0.26, "night0", "night1", "night2", "night3");
        if (lake > 0.04 || Bay(x, y) < 0)
            return Mud(x, y, Math.Min(lake > 0.04 ? (0.26 - lake) * 40 : 9, Math.Max(-Bay(x, y), lake > 0.04 ? 3 : 0)));
        if (In(x, y, -6, 70, 92, 120) is > 0 and var harbour)
            return Sea(x, y, harbour, "water2", "water3", "sky3", "sky4");
        if (In(x, y, 336, 2, 74, 46) is > 0 and var lagoon)
            return Sea(x, y, lagoon * 0.5, "teal2", "teal3", "teal4", "teal5");
        if (In(x, y, 416, 62, 66, 46) > 0)
            return Noise.Hash(x, y, 21) > 0.985 ? "bone6" : Noise.Hash(x, y, 22) > 0.97 ? "violet4" : patch < 0.5 ? "night1" : "violet1";
        if (x > 704 + Noise.Rough(y / 20.0, 0, 4) * 12 - Math.Max(0, y - 420) * 0.12)
            return Mud(x, y, 6);
        if (In(x, y, 96, -6, 150, 52) > 0)
            return Of("sky5", "stone6", "bone6");
        if (In(x, y, 162, 440, 72, 56) > 0)
            return Of("rust3", "blood3", "rust4");
        if (In(x, y, 640, 700, 76, 54) > 0)
            return Of("leaf2", "leaf3", "moss3");
        if (In(x, y, 640, 580, 150, 116) > 0)
            return Of("gold4", "gold5", "moss5");
        if (In(x, y, 462, 150, 92, 70) > 0)
            return Of("teal4", "leaf5", "teal5");
        if (In(x, y, 450, 300, 96, 84) > 0)
            return Of("bone4", "moss4", "moss5");
        if (In(x, y, 122, 210, 56, 96) > 0)
            return Of("earth4", "bone4", "moss4");
        if (In(x, y, 287, 474, 46, 62) > 0)
            return Of("bone4", "bone5", "bone6");
        return Of("leaf4", "moss4", "moss5").Material == Material.Moss && patch < 0.72 ? "leaf4" : Of("leaf4", "leaf4", "moss5");
    }

    /// <summary>Light strokes towards the shore, and a bright line along it.</summary>
    private static Ink Sea(int x, int y, double deep, string a, string b, string c, string d)
    {
        if (deep < 0.03)
            return d;
        double wave = Noise.At(x / 9.0, y / 1.6, 12);
        return deep < 0.1 ? wave > 0.62 ? d : c : deep < 0.3 ? wave > 0.74 ? c : b : wave > 0.8 ? b : a;
    }

    /// <summary>Where the water was: pale clay that has cracked.</summary>
    private static Ink Mud(int x, int y, double deep)
    {
        double nearest = 9, second = 9;
        const double PLATE = 9;
        int column = (int)Math.Floor(x / PLATE), row = (int)Math.Floor(y / PLATE * 1.3);
        for (int j = row - 1; j <= row + 1; j++)
            for (int i = column - 1; i <= column + 1; i++)
            {
                double far = Math.Sqrt(Math.Pow(x / PLATE - i - Noise.Hash(i, j, 31), 2) + Math.Pow(y / PLATE * 1.3 - j - Noise.Hash(i, j, 32), 2));
                (nearest, second) = far < nearest ? (far, nearest) : (nearest, Math.Min(second, far));
            }
        return deep < 1.2 ? "earth3" : second - nearest < 0.1 ? "bone3" : deep < 3.4 ? "bone4" : "bone5";
    }

    private static void Road(Canvas land, Vector2[] road)
    {
        for (int i = 0; i + 1 < road.Length; i++)
            for (int step = 0; step < 8; step++)
            {
                var at = Vector2.Lerp(road[i], road[i + 1], step / 8f);
                int wide = 3 + (int)(Noise.At(at.X / 9, at.Y / 9, 14) * 2);
                land.Rect((int)at.X - 1, (int)at.Y, wide, 2, "earth5");
            }
        land.Map((x, y, ink) =>
            ink == "earth5" && land[x, y + 1] is var below && below != "earth5" && below != "earth4" && Shape.Distance(new(x, y), road) < 5 ? "earth4" : ink);
    }

    /// <summary>What grows or rises at a place, if anything does.</summary>
    private static string? Wild(int x, int y, Dice dice)
    {
        if (In(x, y, _mere.X, _mere.Y, 118, 104, 0.4) > 0.02)
            return null;
        if (Bay(x, y) < 5)
            return Bay(x, y) > -2 && dice.Chance(0.25) ? "reeds" : null;
        if (In(x, y, -6, 70, 92, 120) > -0.05 || In(x, y, 336, 2, 74, 46) > -0.06 || In(x, y, 416, 62, 66, 46) > -0.04 || x > 690)
            return null;
        if (In(x, y, 96, -6, 150, 52) > 0.05)
            return dice.Pick("snowy peak", "snowy pine", "snowy pine", "");
        if (In(x, y, 162, 440, 72, 56) > 0.02)
            return dice.Chance(0.8) ? "red tree" : "";
        if (In(x, y, 640, 700, 76, 54) > 0.05)
            return dice.Pick("jungle", "jungle", "palm");
        if (In(x, y, 640, 580, 150, 116) > 0)
            return dice.Chance(0.16) ? dice.Pick("gold grass", "gold grass", "anchor") : "";
        if (In(x, y, 462, 150, 92, 70) > 0)
            return dice.Chance(0.4) ? dice.Pick("blossom", "peak", "round tree") : "";
        if (In(x, y, 450, 300, 96, 84) > 0)
            return dice.Chance(0.4) ? dice.Pick("hill", "hill", "hill", "goat") : "";
        if (In(x, y, 122, 210, 56, 96) > 0)
            return dice.Chance(0.6) ? dice.Pick("peak", "rock", "pine") : "";
        if (In(x, y, 287, 474, 46, 62) > 0)
            return dice.Chance(0.3) ? "rock" : "";
        if (x > 500 && y < 480 && Noise.Rough(x / 46.0, y / 70.0, 44) is var ridge)
            return ridge > 0.54 ? dice.Pick("high peak", "peak", "", "", "")
                : ridge > 0.44 ? dice.Pick("pine", "pine", "round tree", "hill", "")
                : dice.Chance(0.08) ? "grass"
                : "";
        double wood = Noise.Rough(x / 60.0, y / 60.0, 40);
        return wood > 0.56 ? dice.Pick("round tree", "round tree", "pine") : wood > 0.5
            || dice.Chance(0.05) ? dice.Pick("round tree", "bush", "") : dice.Chance(0.05) ? "grass" : "";
    }
}
