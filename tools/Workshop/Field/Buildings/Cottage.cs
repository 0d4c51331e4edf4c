/*
 * Builds two houses as pixel pictures. Each method paints the wall with Facade, paints the roof on
 * a canvas of its own with Roofs, casts the roof's shade on the wall and lays the roof over it. A
 * last canvas takes the chimney first and then the house, moved down, before the outline and wall
 * shade. Order matters, because later drawing covers earlier.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Field;

/// <summary>Whole houses, put together from wall, roof and opening parts.</summary>
internal static class Cottage
{
    /// <summary>
    /// Both houses cover its last row with the top of the ridge: 8 + 14 = 3 + 19 in Thatched, 4 +
    /// 14 = 11 + 7 in Gabled. A new height needs new rows there.
    /// </summary>
    static readonly Canvas chimney = Stamp.Draw("k=stone1 a=stone5 b=stone4 c=stone3 d=stone2 e=stone6 o=bone0", """
        kkkkkkkkkkkkk
        keeeeeoooaabk
        kaaabbbbbbcck
        .kkkkkkkkkkk.
        .kabbkbbbkdk.
        .kbbckbbckdk.
        .kkkkkkkkkkk.
        .kaabbbkbcdk.
        .kabbbckbcdk.
        .kkkkkkkkkkk.
        .kabkbbbbkdk.
        .kbbkbbbckdk.
        .kkkkkkkkkkk.
        .kaabbkbbcdk.
        .kabbckbccdk.
        """);

    /// <summary>Morning smoke, three puffs leaning with the wind.</summary>
    public static readonly Canvas Smoke = Stamp.Draw("a=stone6 b=stone5 c=stone4", """
        .............aaa..
        ............aaaaab
        ............aaaabb
        .............abbb.
        .......aaa........
        ......aaaaab......
        .....aaaaaabb.....
        .....aaaaabbb.....
        ......aabbbb......
        ..aa....bb........
        .aaaab............
        .aaabb............
        ..bbb.............
        .aa...............
        .ab...............
        """);

    /// <summary>A rose climbing a wall.</summary>
    static void Roses(Canvas c, int x, int y, int h, int seed)
    {
        var r = new Dice(seed);
        var leaf = new Canvas(c.Width, c.Height);
        var balls = new List<Ball>();
        for (int j = 0; j < h; j += 6) balls.Add(new(x + r.Between(-2, 2), y + j, r.Between(4, 5.6), j * .3));
        new Foliage { Ramp = Trees.Fresh, Seed = seed, Wide = 3, High = 2.4 }.Draw(leaf, [.. balls]);
        // At most h / 4 blossoms, 6 for a height of 26; the limit of 200 tries ends the search
        // when few hit leaves.
        for (int i = 0, n = 0; i < 200 && n < h / 4; i++)
        {
            int a = r.Roll(x - 6, x + 5), b = r.Roll(y - 4, y + h);
            if (leaf[a, b].IsNone || leaf[a + 1, b + 1].IsNone) continue;
            leaf[a, b] = "rose6"; leaf[a + 1, b] = "rose5"; leaf[a, b + 1] = "rose4"; leaf[a + 1, b + 1] = "blood3"; n++;
        }
        leaf.Outline(1, 1);
        c.Draw(leaf, 0, 0);
    }

    static readonly Canvas bakerySign = Stamp.Draw("k=earth1 w=earth5 v=earth4 u=earth3 a=gold5 b=gold4 c=gold3 i=stone2", """
        iiiiiiiiiii
        ..i.....i..
        kkkkkkkkkkk
        kwwwwwwwwvk
        kwvcccccvvk
        kwcabaabcvk
        kwcbabbacuk
        kvvcccccvuk
        kvuuuuuuuuk
        kkkkkkkkkkk
        """);

    /// <summary>Thatched cottage, 7 x 7 tiles with its shade; the eaves lift over the door. Stands on row 110.</summary>
    public static Canvas Thatched(int seed)
    {
        // Rows count on the house canvas; foot + down = 91 + 19 = 110 gives the ground row.
        const int doorX = 73, foot = 91, down = 19;
        var c = new Canvas(112, 96);
        Facade.Plaster(c, 10, 54, 82, foot - 54, seed);
        Facade.Beam(c, 10, 54, 4, 34); Facade.Beam(c, 88, 54, 4, 34);
        Facade.Beam(c, 46, 54, 3, 34); Facade.Beam(c, 64, 54, 3, 34);
        Facade.Beam(c, 14, 84, 74, 3);
        Facade.Brace(c, 49, 82, 61, 66);
        Facade.Stones(c, 10, 86, 82, 6, seed);
        c.Draw(Facade.Window, 19, 66);
        c.Draw(Facade.FlowerBox, 21, 75);
        c.Draw(Facade.Door, doorX - 6, 66);

        var roof = new Canvas(c.Width, c.Height);
        // Left border, mirrored on the right as 101 - Left(y): 3 from row 50 down, 3 + 12 + 6.5 =
        // 21.5 at row 4. Without the first Max, rows below 50 would give Pow a negative base and
        // so NaN.
        double Left(int y) => 3 + 12 * Math.Pow(Math.Max(0, (50 - y) / 46.0), 2.4) + Math.Max(0, 9 - y) * 1.3;
        double Eave(int x)
        {
            // lift is 0 at x = 76, the door's middle, and 1 fifteen pixels away. The eave rises by
            // 6 at the first and by 0 at the second, so the curve has no step.
            double t = (x - 51) / 48.0, lift = Math.Abs(x - doorX - 3) / 15.0;
            return 62 + 2.5 * t * t - (lift < 1 ? 3 * (1 + Math.Cos(Math.PI * lift)) : 0);
        }
        bool In(int x, int y) => y >= 4 && y < Eave(x) && x >= Left(y) && x <= 101 - Left(y);
        // The slope is counted back from the eave, set at 66 or six courses of 11, so the courses
        // bend with it.
        Roofs.Thatch(roof, In, (x, y) => y - Eave(x) + 66, (x, y) => x < Left(y) + 6 ? .8 : x > 101 - Left(y) - 11 ? -1.3 : .15, seed, (22, 34, 17, 13));
        Roofs.ThatchEdge(roof);
        Roofs.StrawRidge(roof, 14, 87, 3);
        // Looks for the roof's lowest pixel in each column, so the roof must still be on its own
        // canvas; the roses come later and stay undimmed.
        Roofs.CastOn(c, roof, 5);
        c.Draw(roof, 0, 0);
        Roses(c, 92, 64, 26, seed + 4);

        var all = new Canvas(112, 112);
        all.Draw(chimney, 70, 8);
        all.Draw(c, 0, down);
        all.Outline(1, 0);
        return all.ShadeWall(9, 93, 66 + down, foot + down, 14);
    }

    /// <summary>Tiled house with a half-timbered gable wing in front, 8 x 7 tiles with its shade. Stands on row 110.</summary>
    public static Canvas Gabled(int seed)
    {
        const int left = 6, right = 106, foot = 96, wingFoot = 103, cx = 33, half = 27, apex = 36;
        var c = new Canvas(128, 112);
        // long wall
        Facade.Plaster(c, 50, 60, 50, foot - 60, seed);
        Facade.Beam(c, 96, 60, 4, 32); Facade.Beam(c, 62, 60, 3, 32); Facade.Beam(c, 50, 89, 50, 3);
        Facade.Stones(c, 50, 91, 50, 6, seed);
        c.Draw(Facade.Window, 70, 72); c.Draw(Facade.FlowerBox, 72, 81);

        // main roof
        var roof = new Canvas(c.Width, c.Height);
        Roofs.Tiles(roof, (x, y) => x >= left && x <= right && y >= 14 && y < 64 ? (x - left, y - 14) : null, (x, _) => x > right - 2 ? -1 : 0, seed);
        Roofs.Ridge(roof, left, right, 11);
        for (int x = left; x <= right; x++) roof[x, 64] = "rust1";
        Roofs.CastOn(c, roof, 5);
        c.Draw(roof, 0, 0);

        // wing: wall, gable, two leaning planes
        int Front(int x) => apex + (int)(Math.Abs(x - cx) * 1.12);
        // Upper edge of the wing's roof. It falls faster than Front, so the tiled strip is 17 rows
        // deep at cx and closes 27 pixels out, where both give row 66.
        int Valley(int x) => apex - 17 + (int)(Math.Abs(x - cx) * 1.75);
        var wing = new Canvas(c.Width, c.Height);
        Facade.Plaster(wing, cx - 22, apex, 45, wingFoot - apex, seed + 1);
        // Plaster fills a rectangle, and this cuts it to the gable. At the wall's sides, 22 pixels
        // from cx, Front gives row 60, so 70 rows are enough.
        for (int y = 0; y < 70; y++) for (int x = 0; x < wing.Width; x++) if (y < Front(x)) wing[x, y] = Ink.None;
        Facade.Beam(wing, cx - 22, 62, 4, 36); Facade.Beam(wing, cx + 19, 62, 4, 36);
        Facade.Beam(wing, cx - 18, 64, 37, 4);
        Facade.Beam(wing, cx - 1, 40, 3, 8);
        Facade.Brace(wing, cx - 15, 63, cx - 7, 53); Facade.Brace(wing, cx + 13, 63, cx + 5, 53);
        Facade.Stones(wing, cx - 22, wingFoot - 6, 45, 6, seed + 2);
        wing.Draw(Facade.Attic, cx - 5, 51);
        wing.Draw(Facade.Door, cx - 9, wingFoot - 25);
        var planes = new Canvas(c.Width, c.Height);
        // The planes fall sideways, so v is the distance from cx and u runs up from the front
        // edge; the left plane is a shade lighter, the right one darker.
        Roofs.Tiles(planes, (x, y) => Math.Abs(x - cx) <= half && y >= Valley(x) && y < Front(x) ? (Front(x) - y, Math.Abs(x - cx)) : null, (x, _) => x < cx ? 1 : -1, seed + 3);
        // barge boards
        for (int x = cx - half; x <= cx + half; x++)
        {
            int y = Front(x);
            // The boards go on planes, not on wing, so that CastOn takes their lowest pixel as the
            // border and shades the wall under them.
            planes[x, y] = x <= cx ? "earth4" : "earth3"; planes[x, y + 1] = x <= cx ? "earth3" : "earth2"; planes[x, y + 2] = "earth2"; planes[x, y + 3] = "earth1";
        }
        for (int y = apex - 17; y < apex; y++) { planes[cx, y] = y % 6 == 0 ? "rust2" : "rust5"; planes[cx + 1, y] = "rust3"; }
        Roofs.CastOn(wing, planes, 3);
        // the wing's shade falls right, on roof and wall
        for (int y = 0; y < c.Height; y++)
            for (int x = 0; x < c.Width; x++)
                if (wing[x, y].IsNone && planes[x, y].IsNone && !c[x, y].IsNone && (!wing[x - 6, y - 3].IsNone || !planes[x - 5, y - 4].IsNone || !planes[x - 3, y - 2].IsNone)) c[x, y] = Light.Shadow[c[x, y]];
        // Joined only now, because the loop above needs wing and planes apart to dim the house
        // behind them alone.
        c.Draw(wing, 0, 0); c.Draw(planes, 0, 0);
        c.Draw(bakerySign, cx + 8, 70);
        var all = new Canvas(c.Width, c.Height);
        const int down = 7;
        all.Draw(chimney, 82, 4);
        all.Draw(c, 0, down);
        all.Outline(1, 0);
        return all.ShadeWall(cx - 23, 100, 70 + down, foot + down, 18);
    }
}
