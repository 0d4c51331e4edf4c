/*
 * Paints towers and walls stone by stone and wraps them as Things with a plan, a foot and a
 * shadow. Tower layers its shaft, a wider ring, slits and a spire or battlements, then passes the
 * picture to Stand, as Wall does. Round and Wall both take each pixel from Block, while Curve
 * gives the shaft, the ring and the battlements the same bulge. TakenDown cuts a finished tower
 * open, and Broken gives the cut picture a new shadow. Portal, RoseWindow and Banner return bare
 * pictures.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Towers and walls of squared stone, with battlements; where stones were sold, the wall simply ends.</summary>
internal static class Castles
{
    /// <summary>
    /// A stone is LONG by COURSE pixels, joints included, and battlements repeat every MERLON +
    /// GAP. SHADE and ROUND serve both Stand and Broken, so a ruin's shadow falls like that of a
    /// whole tower.
    /// </summary>
    private const int TILE = Landscape.TILE, COURSE = 7, LONG = 12, MERLON = 10, GAP = 6, SHADE = 20, ROUND = 14;

    /// <summary>A round tower, its foot so many tiles wide.</summary>
    /// <param name="spire">Without one, it ends in battlements.</param>
    public static Thing Tower(int wide, int high, int seed, Material stone = Material.Stone,
        Material? spire = null, Canvas? door = null, Canvas? banner = null, int windows = 2)
    {
        const int EDGE = 6;
        // A spire is w + 8 high and stands on row top - 2, so with 14 + w rows above the shaft its
        // tip lands on row 4 at any width.
        int w = wide * TILE - 2, top = spire == null ? 16 : 14 + w;
        var tower = new Canvas(w + 2 * EDGE + 26, top + high + 14);
        Round(tower, EDGE, top, w, high, seed, stone, swell: 0);
        // The ring covers the head of the shaft and sticks out 4 pixels on both sides; another
        // seed keeps its stones from repeating those below.
        Round(tower, EDGE - 4, top - 2, w + 8, 15, seed + 1, stone, swell: 1);
        for (var x = 0; x < w + 8; x++)
        {
            // The same curve as the ring's, so the small supports hang right under its last row,
            // top + 12, all the way round.
            var curve = Curve(x, w + 8);
            if ((x + 3) % 6 < 3)
                tower.Column(EDGE - 4 + x, top + 13 + curve, 3, new(stone, 1));
        }
        // Slits alternate left and right of the middle. With high 110 and two windows they start
        // 26 and 56 rows below top.
        for (var i = 0; i < windows; i++)
            Slit(tower, EDGE + w / 2 - 2 + (i % 2 == 0 ? -w / 5 : w / 6), top + 26 + i * (high - 50) / Math.Max(1, windows), stone);
        if (spire is { } slate)
            Cone(tower, EDGE - 7, top - 2, w + 14, w + 8, slate, seed);
        else
            Crown(tower, EDGE - 4, top, w + 8, stone);
        if (banner != null)
            tower.Draw(banner, EDGE + (w - banner.Width) / 2, top + 20);
        // Five rows lower than the shaft's side, because the round foot bulges down in the middle.
        if (door != null)
            tower.Draw(door, EDGE + (w - door.Width) / 2, top + high - door.Height + 5);
        // The lids are the middle tiles: 1 and 2 for a width of 4, and 2 twice for a width of 5.
        return Stand(tower, EDGE, top + high + 2, wide, 2, w, high, ROUND) with { Lids = door != null ? [(wide - 1) / 2, wide / 2] : [] };
    }

    /// <summary>The picture of such a tower, taken down so far that one looks into it.</summary>
    /// <param name="edge">By the distance from its left side: the rows at which the wall ends in front and behind.</param>
    /// <param name="shade">Of the stones along that edge.</param>
    public static Canvas TakenDown(Thing tower, Material stone, int shade, Func<int, (int Front, int Back)> edge) => tower.Picture.Copy().Map((x, y, ink) =>
    {
        // Counted from the foot's left side, so edge also gets negative numbers for what sticks
        // out there.
        var (front, back) = edge(x - tower.Foot.X);
        // Order matters here. With front 40 and back 30, rows above 30 vanish, 30 and 31 are the
        // far rim, 32 to 39 the darkened inside, 40 and 41 the near rim, and the rest stays. Ink
        // that is not solid is dropped everywhere.
        return !ink.IsSolid || y < back ? Ink.None
            : y >= front + 2 ? ink
            : y >= front || y < back + 2 ? new Ink(stone, y == front || y == back ? 6 : shade)
            : new Ink(stone, Math.Max(1, ink.Shade - 2));
    }).Outline();

    /// <summary>Only what is left of such a tower throws a shadow.</summary>
    /// <param name="ruin">Its picture, without any.</param>
    /// <param name="high">The wall at its right side.</param>
    public static Thing Broken(Thing tower, Canvas ruin, int high)
    {
        // Takes back the 3 rows that Stand adds to the foot, to find where the wall really ends.
        var (left, foot) = (tower.Foot.X, tower.Foot.Y - 3);
        return tower with { Picture = ruin.ShadeWall(left, left + tower.Plan[0].Length * TILE - 3, foot - high, foot, SHADE, ROUND) };
    }

    /// <summary>A straight wall with a walk behind its battlements.</summary>
    /// <param name="sold">So many tiles at its right end are broken down in steps.</param>
    public static Thing Wall(int wide, int high, int seed, Material stone = Material.Stone, int sold = 0, params (Canvas Picture, double At, int High)[] parts)
    {
        const int TOP = 14;
        var w = wide * TILE;
        var wall = new Canvas(w + 26, TOP + high + 12);
        for (var x = 0; x < w; x++)
        {
            // Half way into the sold part of a wall 60 high, 60 * 0.45 / 7 gives 3.86, so without
            // noise 3 whole courses, 21 rows, are gone. Lost leaves at least 8 rows standing.
            var lost = sold == 0 ? 0 : Lost(x, w - sold * TILE, sold * TILE, high, seed);
            for (var y = TOP + lost; y < TOP + high; y++)
                wall[x, y] = lost > 0 && y < TOP + lost + 2 ? new(stone, y == TOP + lost ? 5 : 4) : Block(x, y - TOP, 3, seed, stone, high);
        }
        // Coping and battlements belong to the unsold part only; a merlon that would not fit there
        // whole is left out.
        var whole = w - sold * TILE;
        wall.Rect(0, TOP, whole, 3, new(stone, 5)).Row(0, TOP + 3, whole, new(stone, 2)).Row(0, TOP + 4, whole, new(stone, 1));
        for (var x = 2; x + MERLON <= whole; x += MERLON + GAP)
            Merlon(wall, x, TOP - 9, stone, 0);
        // Each part is centred on its tile with its lower edge so many pixels over the foot; later
        // parts cover earlier ones.
        foreach (var (picture, at, up) in parts)
            wall.Draw(picture, (int)(at * TILE) + TILE / 2 - picture.Width / 2, TOP + high - up - picture.Height);
        // A sold end may be down to 8 rows, so the shadow there is kept that low.
        return Stand(wall, 0, TOP + high, wide, 2, w, sold > 0 ? 8 : high);
    }

    /// <summary>Two leaves under an arch, or only the dark behind them.</summary>
    public static Canvas Portal(int wide, int high, bool isOpen, Material stone = Material.Stone)
    {
        var portal = new Canvas(wide, high);
        double half = wide / 2.0, arch = half;
        return portal.Map((x, y, _) =>
        {
            // Below the arch dy is 0, which makes r the plain distance from the middle and turns
            // the half circle into straight sides.
            double dx = (x + 0.5 - half) / half, dy = y < arch ? (arch - y) / arch : 0, r = Math.Sqrt(dx * dx + dy * dy);
            if (r > 1)
                return Ink.None;
            // A share of 10 / wide of the half width is 5 pixels. The stones of this frame are
            // parted by angle in the arch and by every 7 rows below it.
            if (r > 1 - 10.0 / wide || Math.Abs(dx) > 1 - 10.0 / wide)
                return new(stone, (int)(y < arch ? (Math.Atan2(dy, dx) + 0.1) * 5 : y / 7.0) % 2 == 0 ? dx < 0 ? 5 : 4 : dx < 0 ? 4 : 3);
            if (r > 1 - 13.0 / wide)
                return "night0";
            if (isOpen)
                return y > high - 12 ? "night1" : "night0";
            var board = (x + 40) % 6;
            return Math.Abs(x - half) < 1 ? "earth0" : y % 16 is 6 or 7 ? "stone2" : new Ink(Material.Earth, board == 5 ? 1 : board == 0 ? 4 : 3);
        }).Row(2, high - 1, wide - 4, new(stone, 5));
    }

    /// <summary>Coloured glass in a stone ring.</summary>
    public static Canvas RoseWindow(int size)
    {
        Ink[] glass = ["blood4", "water4", "gold5", "violet4", "leaf4", "rose4"];
        return new Canvas(size, size).Map((x, y, _) =>
        {
            // Adding 1 before the scaling keeps turn between 6 and 18, so the remainders below are
            // never negative. Two units make one of the six panes.
            double dx = x + 0.5 - size / 2.0,
                dy = y + 0.5 - size / 2.0,
                r = Math.Sqrt(dx * dx + dy * dy) / (size / 2.0),
                turn = (Math.Atan2(dy, dx) / Math.Tau + 1) * 12;
            // Tested from the outside in: stone ring, dark bars, gold heart, then glass. At r 0.7
            // a turn of 9 has remainder 1, clear of the bar, and takes glass 4, the leaf.
            return r > 1 ? Ink.None : r > 0.8 ? dx + dy < 0 ? "stone6" : "stone4" : r is > 0.36 and < 0.46
                || r > 0.46 && turn % 2 < 0.4 ? "stone1" : r < 0.36 ? "gold6" : glass[(int)(turn / 2) % 6].Step(r < 0.62 ? 1 : 0);
        });
    }

    /// <summary>Long, and with a swallow's tail.</summary>
    public static Canvas Banner(Material cloth, string device = "")
    {
        // From row 27 a notch opens in the middle by 0.9 pixels a row to each side; in row 33 only
        // columns 1 and 12 are left.
        var banner = new Canvas(14, 34);
        for (var y = 0; y < 34; y++)
            for (var x = 1; x < 13; x++)
                if (y < 27 || Math.Abs(x - 6.5) > (y - 27) * 0.9)
                    banner[x, y] = new(cloth, x == 1 ? 5 : x > 10 ? 2 : (x + y / 9) % 5 == 0 ? 3 : 4);
        banner.Row(0, 0, 14, "gold3").Row(0, 1, 14, "gold5").Row(1, 24, 12, "gold4");
        return (device.Length > 0 ? banner.Draw(Stamp.Draw("g=gold5 G=gold3 w=bone6", device), 3, 8) : banner).Outline();
    }

    /// <summary>
    /// The outline comes before the shadow, so the shadow gets none. However high the wall, at most
    /// 60 rows of it throw one.
    /// </summary>
    private static Thing Stand(Canvas picture, int left, int foot, int wide, int deep, int width,
        int high, int round = 0) => new(picture.Outline().ShadeWall(left, left + width - 1, foot - Math.Min(high, 60), foot, SHADE, round))
    {
        Plan = [.. Enumerable.Repeat(new string('#', wide), deep)], Foot = (left, foot + 3),
    };

    /// <summary>Courses that bend with the wall; the light runs round it.</summary>
    private static void Round(Canvas canvas, int left, int top, int wide, int high, int seed, Material stone, int swell)
    {
        for (var x = 0; x < wide; x++)
        {
            // Taken at pixel centres, so it stays inside -1 and 1, where Asin is defined.
            var across = 2.0 * (x + 0.5) / wide - 1;
            var light = across < -0.86 ? 3 : across < -0.3 ? 4 : across < 0.3 ? 3 : across < 0.75 ? 2 : 1;
            // Unrolls the wall to arc length, so stones look narrower towards the sides. Left of
            // the middle this is negative; the 200 added below keeps it positive for Block, whose
            // division and remainder need that.
            var round = (int)(Math.Asin(across) * wide / 2);
            for (var y = 0; y < high; y++)
                canvas[left + x, top + y + Curve(x, wide)] = Block(round + 200, y, light + swell * (y < 2 ? 1 : 0), seed, stone, high);
        }
    }

    private static Ink Block(int x, int y, int light, int seed, Material stone, int high)
    {
        // Each course shifts by half a stone, plus some noise. For x 14 and y 15 without noise,
        // row is 2 and along 26: stone 2, its pixel 2, second row.
        int row = y / COURSE, along = x + row * LONG / 2 + (int)(Noise.Hash(row, 3, seed) * 3), place = along % LONG, deep = y % COURSE;
        // Hashed by stone, not by pixel, so one stone has one tint.
        var chance = Noise.Hash(along / LONG, row, seed);
        // Moss in patches of 3 by 2 pixels on the lowest 8 rows; its threshold rises from 0.06 to
        // 0.48 at the foot.
        if (y > high - 9 && Noise.Hash(x / 3, y / 2, seed) < 0.3 * (y - high + 9) / 5.0)
            return new(Material.Leaf, light);
        var shade = light + (chance < 0.14 ? -1 : chance > 0.88 ? 1 : 0);
        // Joints are tested before lit edges, so they win where the two cross.
        return new(chance is > 0.5 and < 0.56 && stone == Material.Stone ? Material.Bone : stone,
            Math.Clamp(deep == COURSE - 1 || place == LONG - 1 ? shade - 1 : deep == 0 || place == 0 ? shade + 1 : shade, 1, 5));
    }

    /// <summary>How far the near edge of a round wall bulges down.</summary>
    private static int Curve(int x, int wide)
    {
        var across = 2.0 * (x + 0.5) / wide - 1;
        // Nothing at the sides and deepest in the middle: 5 rows for a width of 46, never more
        // than 7.
        return (int)Math.Round(Math.Sqrt(Math.Max(0, 1 - across * across)) * Math.Min(7, wide / 9.0));
    }

    private static void Crown(Canvas tower, int left, int top, int wide, Material stone)
    {
        // The walk and the far merlons get a canvas of their own, so that they can be slipped in
        // behind the tower.
        var floor = new Canvas(tower.Width, tower.Height);
        for (var x = 0; x < wide; x++)
            floor.Column(left + x, top - 2 - Curve(x, wide), 2 * Curve(x, wide) + 1, new(stone, 2));
        for (var x = 1; x + MERLON <= wide; x += MERLON + GAP)
            Merlon(floor, left + x, top - 11 - Curve(x + 5, wide), stone, -1);
        // Only empty pixels are filled; the near side of the ring stays in front.
        for (var x = 0; x < floor.Width; x++)
            for (var y = 0; y < top + 8; y++)
                if (!floor[x, y].IsNone && tower[x, y].IsNone)
                    tower[x, y] = floor[x, y];
        // The near merlons come last, moved down by the same curve that moved the far ones up.
        for (var x = 1; x + MERLON <= wide; x += MERLON + GAP)
            Merlon(tower, left + x, top - 10 + Curve(x + 5, wide), stone, x < wide / 2 ? 0 : -1);
    }

    private static void Merlon(Canvas wall, int x, int y, Material stone, int light) =>
        wall.Rect(x, y, MERLON, 10, new(stone, 3 + light))
            .Row(x, y, MERLON, new(stone, 6 + light))
            .Row(x, y + 1, MERLON, new(stone, 5 + light))
            .Column(x, y, 10, new(stone, 5 + light))
            .Column(x + MERLON - 1, y + 1, 9, new(stone, 2 + light));

    /// <summary>
    /// x and y are the corner of the dark opening; the frame reaches one pixel beyond it, the sill
    /// two.
    /// </summary>
    private static void Slit(Canvas wall, int x, int y, Material stone) =>
        wall.Rect(x - 1, y - 1, 6, 13, new(stone, 5))
            .Rect(x, y, 4, 11, "night0")
            .Column(x, y, 11, "night1")
            .Rect(x - 2, y + 11, 8, 2, new(stone, 5))
            .Row(x - 2, y + 13, 8, new(stone, 1));

    private static void Cone(Canvas tower, int left, int eaves, int wide, int high, Material slate, int seed)
    {
        for (var y = 0; y < high; y++)
        {
            // The 1.5 keeps half above zero at the tip, where it is a divisor below.
            var half = wide / 2.0 * (y + 1.5) / high;
            for (var x = (int)(wide / 2.0 - half); x < wide / 2.0 + half; x++)
            {
                double across = (x + 0.5 - wide / 2.0) / half;
                // Rows sag more towards the eaves, up to almost 7 pixels in the middle.
                var down = y + (int)(Math.Sqrt(Math.Max(0, 1 - across * across)) * 7 * y / high);
                // Slates are 6 units wide and shift by half a slate in each row; the 2 keeps the
                // angle positive.
                int row = down / 5, place = (int)((Math.Asin(Math.Clamp(across, -1, 1)) + 2) * wide / 6) + row * 3;
                var shade = (across < -0.4 ? 5 : across < 0.25 ? 4 : across < 0.7 ? 3 : 2) - (down % 5 == 4 ? 1 : 0)
                    - (place % 6 == 0 ? 1 : 0) + (Noise.Hash(place / 6, row, seed) > 0.88 ? 1 : 0);
                tower[left + x, eaves - high + down] = new(slate, Math.Clamp(shade, 1, 6));
            }
        }
        // The pole would start 8 rows over the tip; Max holds it on the canvas.
        var (tip, x0) = (eaves - high, left + wide / 2);
        tower.Column(x0, Math.Max(0, tip - 8), 10, "gold4").Rect(x0 - 1, Math.Max(0, tip - 3), 3, 3, "gold5");
    }

    /// <summary>Stones are sold from the top, and from the end.</summary>
    private static int Lost(int x, int from, int wide, int high, int seed) => x < from ? 0
        : Math.Min(high - 8, (int)((x - from + 1.0) / wide * high * 0.9 / COURSE + Noise.Hash(x / LONG, 5, seed) * 2) * COURSE);
}
