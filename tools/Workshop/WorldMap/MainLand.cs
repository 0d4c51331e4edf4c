/*
 * Computes the picture of the main land from lists of lines and ellipses. Paint makes a Relief
 * from HeightAt, lets a Vegetation set marks and plants on it, has Ground choose the inks, and
 * then adds clouds, the Starway and the border. HeightAt, Ground and Wild ask the same region
 * functions, such as In, Bay and Sea, so slopes, colours and plants agree only while the middles,
 * sizes and limits in them do. Noise and dice have fixed seeds, which makes the map repeatable.
 */
using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.WorldMap;

/// <summary>
/// The main land, from the cabbages of Ambren in the south to the drowned archive in the north, round a lake of ink that has
/// been drying up for a hundred years. Its roads run where the maps of the game lie.
/// </summary>
internal static class MainLand
{
    private const int WIDTH = 725, HEIGHT = 750;

    private static readonly Vector2 _mere = new(285, 320);

    /// <summary>Where the lake once reached; each is widest where it leaves it.</summary>
    private static readonly (Vector2[] Line, float Wide)[] _dryBays =
    [
        (Shape.Line("272,396 240,450 222,500 218,552 226,610 220,664 224,716"), 17),
        (Shape.Line("218,552 196,584 182,618 176,660 152,694"), 11),
        (Shape.Line("350,380 376,400 384,436"), 13),
        (Shape.Line("210,266 186,246 176,220"), 11), (Shape.Line("316,240 340,206 334,172"), 12),
    ];

    /// <summary>
    /// RoadAt paints these lines, Near lowers the land along them and Paint passes them to KeepOff,
    /// so a moved point changes all three.
    /// </summary>
    private static readonly Vector2[][] _roads =
    [
        // from Ambren up the Post Road to the quarry, and off to the Springs
        Shape.Line("262,690 274,671 275,655 272,640 278,624 272,604 270,580 277,560 274,531 278,512 283,496 284,460 283,424"),
        Shape.Line("270,580 299,577 340,566 398,562 430,552"),
        // to the orchards, the red wood, Brenna's hammer and the lamps of Pelluna
        Shape.Line("262,690 236,696 204,680 186,640 190,590 176,548 150,545"),
        Shape.Line("166,546 158,522 172,508 200,502 192,488 172,468"),
        Shape.Line("172,468 176,440 194,411 176,376 140,344 124,309 125,260 121,209 128,180 112,140 96,120 84,104 82,95"),
        // to the castle, the bare hills and the spa
        Shape.Line("430,552 436,527 424,500 420,478"), Shape.Line("424,460 440,420 448,370 455,328 462,300 456,270 470,220 466,171 486,120"),
        // over the plain that was a sea
        Shape.Line("430,552 456,558 520,566 580,592 626,605 650,602 680,608"), Shape.Line("650,602 650,585 645,562"),
        Shape.Line("650,602 650,618 646,650 640,680"),
    ];

    /// <summary>
    /// Points have to run from source to mouth, because RiverAt widens a river along its line. Some
    /// go on to y = 760, past the height of 750, so that the water reaches the edge of the map.
    /// </summary>
    private static readonly (Vector2[] Line, double Wide)[] _rivers =
    [
        (Shape.Line("520,452 496,486 470,520 452,580 400,606 344,618 310,640 274,640 236,644"), 2.2),
        (Shape.Line("104,420 128,470 146,506 142,576 156,610 172,640"), 1.7),
        (Shape.Line("166,30 184,84 176,130 190,176 178,222"), 1.7),
        (Shape.Line("566,214 540,262 552,330 590,392 584,440 618,486 690,512"), 2.2),
        (Shape.Line("40,420 70,470 60,540 84,600 70,670 88,760"), 2.2),
        (Shape.Line("560,470 540,520 552,640 520,700 530,760"), 1.9),
    ];

    private static readonly Ridge[] _ridges =
    [
        new("560,-20 590,40 578,96 606,150 640,210 628,270", 40, 44, 3), new("650,-10 676,60 660,120 682,190", 34, 36, 5),
        new("606,150 560,176 528,196", 26, 28, 6), new("628,270 596,310 560,330 540,380 556,430 520,470", 36, 36, 8),
        new("628,270 668,330 650,390 676,450", 34, 36, 9),
        // both walls of the gully
        new("84,150 76,190 92,240 84,290", 28, 26, 12), new("158,126 164,176 156,226 168,276", 26, 24, 13),
        new("-10,330 24,350 30,400 10,450", 24, 30, 15), new("96,-10 130,14 180,8 220,-6", 26, 30, 17),
        new("420,640 456,664 500,652 540,676", 15, 34, 21), new("330,690 372,706 400,742", 12, 28, 22),
        new("300,150 350,130 400,170", 14, 34, 23), new("196,250 230,230 262,206", 12, 26, 24), new("360,430 400,400 396,360", 13, 26, 25),
        new("20,520 60,548 96,530", 14, 30, 26),
    ];

    /// <summary>Middle and reach of what is ploughed.</summary>
    private static readonly (int X, int Y, int Wide, int High)[] _farms =
        [(318, 706, 46, 30), (130, 578, 44, 24), (112, 526, 36, 16), (352, 588, 38, 17), (402, 506, 26, 15), (206, 722, 32, 18), (110, 352, 30, 16),
            (470, 600, 34, 18), (150, 86, 30, 16)];

    /// <summary>
    /// Middle and reach, as for the farms: 56 means 56 pixels to each side. Woods may overlap,
    /// since Wild only asks whether a place lies in one of them.
    /// </summary>
    private static readonly (int X, int Y, int Wide, int High)[] _woods =
    [
        (44, 590, 56, 72), (60, 700, 70, 44), (330, 648, 34, 20), (392, 660, 48, 28), (470, 706, 66, 34), (540, 560, 40, 24), (350, 520, 34, 26),
        (390, 440, 30, 22), (500, 520, 36, 20),
        (60, 380, 44, 50), (200, 340, 22, 40), (214, 118, 34, 44), (268, 66, 44, 26), (280, 214, 30, 16), (390, 232, 40, 34), (520, 420, 30, 26),
        (660, 470, 40, 24), (130, 640, 22, 22),
        (250, 560, 12, 26), (316, 536, 16, 20), (112, 380, 26, 14), (690, 260, 26, 40), (330, 96, 40, 20), (520, 50, 24, 34), (506, 120, 14, 20),
        (230, 86, 20, 14), (376, 300, 20, 14), (470, 470, 26, 20), (590, 540, 24, 14),
    ];

    public static Canvas Paint()
    {
        // Nothing reads growth after Grow; what it holds reaches the picture through this relief,
        // so planting has to come before relief.Paint.
        var relief = new Relief(WIDTH, HEIGHT, HeightAt);
        var growth = new Vegetation(relief, WIDTH, HEIGHT);
        growth.Stand(Landmarks.Compass(), 246, 176, 4);
        foreach (var mark in Landmarks.MainLand)
            growth.Stand(mark.Picture, mark.X, mark.Y, mark.Clear);
        growth.KeepOff(_roads, 5);
        growth.KeepOff([.. _rivers.Select(river => river.Line)], 4);
        // Marks, roads and rivers have to be entered by now. Wild draws from this one Dice, so one
        // draw more or less in it changes the plants that follow.
        growth.Grow(new Dice(4), Wild);
        var land = relief.Paint((x, y) => Ground(relief, x, y));
        // What floats goes over the painted land, and the border last, over whatever reaches the
        // edge.
        Landmarks.Clouds(land, (362, 122), (386, 134), (404, 148));
        Starway.Draw(land);
        return Landmarks.Border(land);
    }

    private static double HeightAt(int x, int y)
    {
        if (IsFlat(x, y))
            return 0;
        // The second term adds small humps to the bare hills and fades them in from their edge:
        // 0.1 inside gives 0.4 * 9 = 3.6 times the noise, 0.25 or more the full 9.
        double rolling = 5 * Noise.Rough(x / 62.0, y / 44.0, 50) + Math.Clamp(In(x, y, 450, 300, 96, 84) * 4, 0, 1) * 9 * Noise.At(x / 19.0, y / 13.0, 51);
        // The highest ridge counts and not the sum, so ridges that meet don't pile up.
        double rise = _ridges.Max(ridge => ridge.HeightAt(x, y)), valley = Near(x, y, 12);
        return (rolling + rise) * valley;
    }

    /// <summary>Roads and rivers run through valleys: from 0 on them to 1 so many pixels away.</summary>
    private static double Near(int x, int y, double reach)
    {
        // Starting from the square of reach caps the result at 1. The factor is 0.25 at a point of
        // a line and 0.25 + 0.75 * 0.5 = 0.625 at half the reach, so a road over a ridge still
        // climbs.
        var best = reach * reach;
        foreach (var line in _roads.Concat(_rivers.Select(river => river.Line)))
            foreach (var point in line)
                best = Math.Min(best, Vector2.DistanceSquared(new(x, y), point));
        return 0.25 + 0.75 * Math.Sqrt(best) / reach;
    }

    /// <summary>
    /// For lake, bays and lagoon these limits lie a little outside those in Ground (0 against 0.04,
    /// 3 against 0, -0.06 against 0), so the land is level before mud or water begins.
    /// </summary>
    private static bool IsFlat(int x, int y) => In(x, y, _mere.X, _mere.Y, 118, 104, 0.4) > 0 || Bay(x, y) < 3 || Sea(x, y) > -0.03 || IsDrySea(x, y)
        || In(x, y, 336, 2, 74, 46) > -0.06;

    /// <summary>How near a place is to the middle of a region, from 0 at its edge to 1. The edge is uneven.</summary>
    private static double In(int x, int y, double middleX, double middleY, double wide, double high, double torn = 0.9)
    {
        // Leaving out the noise, 48 pixels beside a middle with a reach of 96 gives 1 - 0.5 = 0.5.
        // Outside the edge the value is negative, and limits such as -0.07 reach past it. A region
        // needs the same torn wherever it is asked for, or its edges would differ.
        double dx = (x - middleX) / wide, dy = (y - middleY) / high;
        return 1 - Math.Sqrt(dx * dx + dy * dy) + (Noise.Rough(x / 30.0, y / 30.0, 3) - 0.5) * torn;
    }

    /// <summary>
    /// Pixels to the edge of the nearest dry bay, negative inside, so the sign is the reverse of
    /// In. Lines have to start at the wide end: a bay of 17 has that radius at its first point,
    /// about 12 halfway and 8 at its end.
    /// </summary>
    private static float Bay(int x, int y)
    {
        float best = float.MaxValue;
        foreach (var (line, wide) in _dryBays)
            for (int i = 0; i < line.Length; i += 2)
                best = MathF.Min(best, Vector2.Distance(new(x, y), line[i]) - wide * (1 - 0.55f * i / line.Length));
        return best + (float)(Noise.Rough(x / 15.0, y / 15.0, 9) - 0.5) * 20;
    }

    /// <summary>In the west, with an arm behind the gully, and round the headland of Pelluna into its harbour.</summary>
    private static double Sea(int x, int y)
    {
        double open = Math.Max(In(x, y, -10, 80, 98, 136), In(x, y, -14, 220, 52, 110)),
            harbour = Math.Max(In(x, y, 122, 76, 27, 27, 0.5), In(x, y, 96, 50, 38, 11, 0.4));
        // The headland is cut out of the water: 0.3 of sea and 0.2 of headland give -0.2, which is
        // land. The value passes through 0 at its rim, so it gets a shore like any other.
        return Math.Min(Math.Max(open, harbour), -Headland(x, y));
    }

    /// <summary>Of Pelluna.</summary>
    private static double Headland(int x, int y) => In(x, y, 81, 86, 27, 27, 0.4);

    /// <summary>
    /// Below row 420 the edge moves west by 0.12 a row, which is 24 pixels at y = 620.
    /// </summary>
    private static bool IsDrySea(int x, int y) => x > 704 + Noise.Rough(y / 20.0, 0, 4) * 12 - Math.Max(0, y - 420) * 0.12;

    /// <summary>
    /// The first test that fits decides, so their order is the layering of the map: mud covers
    /// roads, roads cross rivers unbroken, and both cut through rock and fields.
    /// </summary>
    private static Ink Ground(Relief relief, int x, int y)
    {
        double lake = In(x, y, _mere.X, _mere.Y, 118, 104, 0.4);
        if (lake > 0.26)
            return Water(x, y, lake - 0.26, "night0", "night1", "night2", "night3");
        // Round the lake the depth grows away from the water: 0.24 gives 0.02 * 40 = 0.8, which
        // Mud paints dark. Further out it stops at 3, unless a bay runs there and raises that
        // limit.
        if (lake > 0.04 || Bay(x, y) < 0)
            return Mud(x, y, Math.Min(lake > 0.04 ? (0.26 - lake) * 40 : 9, Math.Max(-Bay(x, y), lake > 0.04 ? 3 : 0)));
        if (Sea(x, y) is > 0 and var harbour)
            return Water(x, y, harbour, "water2", "water3", "sky3", "sky5");
        if (Sea(x, y) is > -0.035)
            return "gold6";
        // Half the depth makes the pale shallows twice as wide.
        if (In(x, y, 336, 2, 74, 46) is > 0 and var lagoon)
            return Water(x, y, lagoon * 0.5, "teal2", "teal3", "teal4", "teal5");
        if (IsDrySea(x, y))
            return Mud(x, y, 6);
        if (RoadAt(x, y) is { } road)
            return road;
        if (RiverAt(x, y) is { } river)
            return river;
        var (high, light) = (relief.HeightAt(x, y), relief.LightAt(x, y));
        // Wild plants nothing above 15, so growth ends before the rock begins.
        if (high > 17 + Noise.At(x / 6.0, y / 6.0, 30) * 4)
            return relief.Rock(x, y, snowLine: In(x, y, 96, -6, 190, 60) > 0 ? 12 : 23);
        // Light can only darken a field, and brightens turf by one step at most.
        return FieldAt(x, y)?.Step(Math.Min(0, light)) ?? Turf(x, y).Step(light > 1 ? 1 : light);
    }

    /// <summary>What grows there, without its light.</summary>
    private static Ink Turf(int x, int y)
    {
        // Regions overlap and the first one wins: at 640, 670 the jungle comes before the gold
        // plain. Wild asks in the same order, so that plants suit their ground.
        double patch = Noise.Rough(x / 40.0, y / 24.0, 5);
        if (In(x, y, 96, -6, 150, 52) > 0 && Headland(x, y) < 0)
            return patch < 0.42 ? "sky5" : "stone6";
        if (In(x, y, 162, 440, 72, 56) > 0)
            return patch < 0.5 ? "blood3" : "rust3";
        if (In(x, y, 640, 700, 76, 54) > 0)
            return patch < 0.5 ? "leaf2" : "leaf3";
        if (In(x, y, 640, 580, 150, 116) > 0)
            return Noise.Hash(x, y / 2, 33) < 0.03 ? "gold3" : patch < 0.42 ? "gold4" : "gold5";
        if (In(x, y, 462, 150, 92, 70) > 0)
            return patch < 0.45 ? "teal4" : "leaf5";
        if (In(x, y, 450, 300, 96, 84) > 0)
            return patch < 0.45 ? "moss3" : "moss4";
        if (In(x, y, 122, 210, 56, 96) > 0)
            return patch < 0.5 ? "earth4" : "bone4";
        if (In(x, y, 287, 460, 30, 46) > 0)
            return (y + (int)(Noise.At(x / 12.0, 0, 34) * 5)) % 9 is 0 or 1 ? "bone4" : "bone6";
        return patch > 0.63 ? "moss4" : "leaf4";
    }

    /// <summary>Farmland in strips, each with its hedge.</summary>
    private static Ink? FieldAt(int x, int y)
    {
        const int LONG = 17, DEEP = 10;
        if (!Array.Exists(_farms, farm => In(x, y, farm.X, farm.Y, farm.Wide, farm.High, 0.5) > 0.06))
            return null;
        // Slanted axes lay the strips askew. Leaving out the noise, 130, 578 gives along = 332.3,
        // so column 19 and inX 9.3, and down = 557.2, so row 55 and inY 7.2.
        double along = x + y * 0.35 + Noise.At(y / 20.0, 0, 35) * 5, down = y - x * 0.16 + Noise.At(x / 24.0, 0, 36) * 4;
        int column = (int)Math.Floor(along / LONG), row = (int)Math.Floor(down / DEEP);
        double inX = along - column * LONG, inY = down - row * DEEP;
        // The hash depends on the strip alone, so a whole strip bears one crop.
        var crop = (int)(Noise.Hash(column, row, 37) * 5);
        if (inX < 1 || inY < 1)
            return "leaf2";
        // Every third line is a furrow, running along the strip's rows for even crops and along
        // its columns for odd ones.
        var furrow = (crop % 2 == 0 ? (int)inY : (int)inX) % 3 == 0;
        return crop switch
        {
            0 => furrow ? "gold4" : "gold5",
            1 => furrow ? "earth3" : "earth4",
            2 => furrow ? "leaf3" : "leaf5",
            3 => furrow ? "moss4" : "moss5",
            _ => "leaf5",
        };
    }

    private static Ink? RoadAt(int x, int y)
    {
        var best = float.MaxValue;
        foreach (var road in _roads)
            best = MathF.Min(best, Shape.Distance(new(x + 0.5f, y + 0.5f), road));
        if (best >= 2.4f)
            return null;
        return best < 1.5f ? "earth5" : "earth4";
    }

    private static Ink? RiverAt(int x, int y)
    {
        foreach (var (line, wide) in _rivers)
        {
            var far = Shape.Distance(new(x + 0.5f, y + 0.5f), line);
            // This early way out loses nothing: half stays below 0.7 + wide, so the bank ends
            // before wide + 1.7.
            if (far > wide + 2)
                continue;
            var along = Array.IndexOf(line, line.MinBy(point => Vector2.DistanceSquared(new(x, y), point)));
            double half = 0.7 + wide * along / line.Length;
            if (far < half)
                return Noise.At(x / 4.0, y / 3.0, 38) > 0.72 ? "sky5" : "sky4";
            // y grows downwards, so the bank above the river is dark and the one below it green.
            if (far < half + 1)
                return line[along].Y > y ? "water3" : "leaf5";
        }
        return null;
    }

    /// <summary>Light strokes towards the shore, and a bright line along it.</summary>
    private static Ink Water(int x, int y, double deep, string a, string b, string c, string d)
    {
        if (deep < 0.03)
            return d;
        // Dividing y by far less than x stretches the noise into flat strokes.
        double wave = Noise.At(x / 9.0, y / 1.6, 12);
        return deep < 0.1 ? wave > 0.62 ? d : c : deep < 0.3 ? wave > 0.74 ? c : b : wave > 0.8 ? b : a;
    }

    /// <summary>Where the water was: pale clay that has cracked.</summary>
    private static Ink Mud(int x, int y, double deep)
    {
        // Every cell holds one point, placed by its hash. Where the two nearest points are almost
        // equally far away, two plates meet and a crack shows. The 9 is only a start that the
        // distances found here stay below.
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

    /// <summary>What grows at a place, if anything does. Woods are closed, and end at an edge.</summary>
    private static string? Wild(Relief relief, int x, int y, Dice dice)
    {
        if (In(x, y, _mere.X, _mere.Y, 118, 104, 0.4) > 0.02)
            return null;
        // Reeds keep to the rim of a bay, from 2 pixels inside to 5 outside; further in, the mud
        // stays bare.
        if (Bay(x, y) < 5)
            return Bay(x, y) > -2 && dice.Chance(0.06) ? "reeds" : null;
        if (Sea(x, y) > -0.07 || In(x, y, 336, 2, 74, 46) > -0.08 || x > 690 || relief.HeightAt(x, y) > 15 || FieldAt(x, y) != null)
            return null;
        if (In(x, y, 96, -6, 150, 52) > 0.05)
            return Noise.Rough(x / 30.0, y / 24.0, 41) > 0.46 ? "snowy pine" : null;
        if (In(x, y, 162, 440, 72, 56) > 0.02)
            return "red tree";
        if (In(x, y, 640, 700, 76, 54) > 0.05)
            return dice.Pick("jungle", "jungle", "jungle", "palm");
        if (In(x, y, 640, 580, 150, 116) > 0)
            return dice.Chance(0.012) ? dice.Pick("gold grass", "anchor") : null;
        if (In(x, y, 462, 150, 92, 70) > 0)
            return Noise.Rough(x / 18.0, y / 14.0, 42) > 0.56 ? dice.Pick("blossom", "blossom", "round tree") : null;
        if (In(x, y, 450, 300, 96, 84) > 0)
            return dice.Chance(0.02) ? dice.Pick("goat", "rock", "bush") : null;
        if (In(x, y, 287, 460, 30, 46) > 0)
            return dice.Chance(0.05) ? "rock" : null;
        var height = relief.HeightAt(x, y);
        if (height > 8)
            return dice.Chance(0.5) ? "pine" : null;
        return Array.Exists(_woods, wood => In(x, y, wood.X, wood.Y, wood.Wide, wood.High, 1.1) > 0.1)
            ? Noise.At(x / 26.0, y / 20.0, 43) > 0.62 ? "pine" : "round tree"
            : dice.Chance(0.008) ? dice.Pick("round tree", "bush") : null;
    }
}
