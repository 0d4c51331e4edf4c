/*
 * Cuts the ten engravings that ChapterRoom prints and frames, one method for each. A method starts
 * a new plate of 132 by 88 with bands of sky and works from back to front, since later shapes
 * cover earlier ones; the order of calls is therefore part of the picture. Shades run from 0,
 * dark, to 6, light, and take the chapter's ink in Print, while Light and Sun are gold and keep
 * their colour. Chalet and Garland serve the snow scene alone.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Chapters;

/// <summary>One view for each chapter.</summary>
internal static class Views
{
    /// <summary>
    /// The lower edge of the plate. SnowBeforeDark has a FOOT of its own, 74, which hides this one.
    /// </summary>
    private const int FOOT = Engraving.HEIGHT;

    /// <summary>The square of Ambren, and a harbour full of cabbages.</summary>
    internal static Engraving FourOClock()
    {
        var view = new Engraving(5, 5, 6, 6).Sun(22, 18, 7).Hill(56, 10, 3, 4, 5);
        // All four stand on 62, where the dark strip of the square begins, so the two have to move
        // together.
        foreach (var (x, width, height) in new[] { (4, 17, 12), (24, 21, 15), (84, 19, 14), (106, 22, 12) })
            view.House(x, 62, width, height, 4, window: false);
        view.Rect(54, 22, 20, 40, 4).Rect(70, 22, 4, 40, 3).Area("50,24! 64,6! 78,24!", 1).Line(50, 23, 64, 6, 5);
        // The larger dark disc leaves a rim around the light face. One hand points straight up and
        // the other 3 right and 2 down, which reads as four o'clock.
        view.Oval(64, 33, 8, 8, 1).Oval(64, 33, 7, 7, 6).Line(64, 33, 64, 28, 0).Line(64, 33, 67, 35, 0);
        view.Rect(60, 51, 8, 11, 1).Rect(0, 62, Engraving.WIDTH, 5, 2).Rect(0, 62, Engraving.WIDTH, 1, 5).Rect(0, 67, Engraving.WIDTH, 21, 3);
        // Nearer rows start further left (4, 1, -2), stand wider apart (12, 13, 14) and hold
        // bigger heads. The loop runs past the right edge so that cut-off heads fill it.
        for (int row = 0; row < 3; row++)
            for (int x = 4 - row * 3; x < Engraving.WIDTH + 6; x += 12 + row)
                view.Oval(x, 71 + row * 7, 4.5 + row * 0.5, 3 + row * 0.4, 1)
                    .Oval(x - 0.5, 70 + row * 7, 3.6 + row * 0.5, 2.3 + row * 0.3, 5)
                    .Line(x, 69 + row * 7, x, 71 + row * 7, 3);
        return view;
    }

    /// <summary>White terraces, and a red light in the rock above them.</summary>
    internal static Engraving RedSeam()
    {
        var view = new Engraving(4, 5, 5, 6);
        // The steps go from (96, 16) down to (-4, 76). Each block reaches beyond the plate, and
        // the next one covers all but a band 12 high along its left part, so they must be drawn
        // from the top down.
        for (int step = 0; step < 6; step++)
        {
            var (left, top) = (96 - step * 20, 16 + step * 12);
            view.Rect(left, top, Engraving.WIDTH, FOOT, 4 - step % 2).Rect(left, top, Engraving.WIDTH, 2, 6).Rect(left, top + 2, 2, 10, 3);
            // Cracks run from 4 to 10 below the edge, clear of the light rim above and the next
            // terrace 12 below.
            for (int crack = left + 7; crack < Engraving.WIDTH; crack += 13)
                view.Line(crack, top + 4, crack - 2, top + 10, 1);
        }
        // Dark and gold follow the same sine, which leaves one dark row above and below the gold.
        // Change both formulas together.
        for (int x = 78; x < Engraving.WIDTH; x++)
            view.Rect(x, 32 + (int)(Math.Sin(x / 6.0) * 2), 1, 6, 0).Light(x, 33 + (int)(Math.Sin(x / 6.0) * 2), 1, 4);
        view.Line(30, 76, 30, 30, 1)
            .Line(31, 76, 31, 30, 1)
            .Line(30, 30, 62, 22, 1)
            .Line(30, 40, 46, 27, 1)
            .Line(60, 23, 60, 44, 1)
            .Rect(55, 44, 11, 7, 1)
            .Rect(55, 44, 11, 1, 5);
        return view.Rect(0, 80, Engraving.WIDTH, 8, 2);
    }

    /// <summary>Half a castle. The other half was sold.</summary>
    internal static Engraving BackPay()
    {
        var view = new Engraving(5, 6, 6, 6).Hill(64, 12, 4, 8, 5).Hill(78, 8, 2, 5, 4);
        // The last tower comes after the hall because it stands in front of its right end. All
        // three reach down to 74 whatever their top.
        foreach (var (x, top, width) in new[] { (16, 22, 18), (34, 38, 40), (58, 14, 16) })
        {
            view.Rect(x, top, width, 74 - top, 3).Rect(x + width - 4, top, 4, 74 - top, 2).Rect(x, top, 1, 74 - top, 5);
            // Merlons are 4 wide with gaps of 2. In a width of 16 they start at 0, 6 and 12 and
            // end flush with the wall; other widths may let the last one stick out.
            for (int merlon = x; merlon < x + width; merlon += 6)
                view.Rect(merlon, top - 4, 4, 4, 3);
        }
        // The broken wall starts at 74, exactly where hall and tower end, and has their shade, so
        // it reads as one building.
        view.Area("74,74! 74,34! 80,40! 79,48! 87,50! 85,58! 95,62! 93,68! 104,74!", 3);
        view.Area("42,74! 42,60 48,54 54,60 54,74!", 0).Rect(22, 34, 3, 7, 0).Rect(64, 26, 3, 7, 0);
        view.Line(66, 10, 66, 1, 1).Area("67,1! 78,3! 67,6!", 1);
        // Nine people stand 8 apart, and every second one is a pixel higher, which keeps the queue
        // from looking ruled.
        for (int person = 0; person < 9; person++)
            view.Rect(58 + person * 8, 76 - person % 2, 3, 6, 0).Oval(59.5 + person * 8, 75 - person % 2, 1.6, 1.6, 1);
        return view;
    }

    /// <summary>House Hallow has lit its windows for a hundred years.</summary>
    internal static Engraving DinnerAtEight()
    {
        var view = new Engraving(2, 3, 4, 5).Hill(68, 10, 3, 2, 2);
        // The middle house is last so that it covers the inner 4 columns of both wings.
        foreach (var (x, width, height) in new[] { (30, 22, 26), (80, 22, 26), (48, 36, 32) })
            view.House(x, 70, width, height, 2, window: true);
        view.House(59, 46, 14, 20, 2, window: true).Light(62, 60, 8, 10).Rect(65, 60, 2, 10, 0);
        // Whole-number division adds 2 from the third pane on: 51, 59, 69, 77. The wider gap falls
        // in the middle.
        for (int pane = 0; pane < 4; pane++)
            view.Light(51 + pane * 8 + pane / 2 * 2, 48, 3, 5);
        view.Area("58,70! 74,70! 92,88! 36,88!", 4).Rect(0, 84, 30, 4, 1);
        // The lean is added to the tip of every branch, so both trees bend towards the house. Even
        // branches go right and odd ones left, each drawn twice, a row apart, for thickness.
        foreach (var (x, lean) in new[] { (10, 4), (120, -5) })
        {
            view.Area($"{x - 5},88! {x - 2},50! {x + 2},50! {x + 5},88!", 0);
            for (int branch = 0; branch < 6; branch++)
                view.Line(x, 58 - branch * 4, x + (branch % 2 == 0 ? 1 : -1) * (14 - branch) + lean, 40 - branch * 6, 0)
                    .Line(x, 59 - branch * 4, x + (branch % 2 == 0 ? 1 : -1) * (14 - branch) + lean, 41 - branch * 6, 0);
        }
        return view;
    }

    /// <summary>Full sail, in a meadow, under the first stars.</summary>
    internal static Engraving TheSeaLeft()
    {
        var view = new Engraving(1, 2, 2, 3).Strokes(46, 1, 40, 5, 6).Hill(66, 6, 2, 3, 3);
        view.Area("30,52! 104,52! 94,72! 42,72!", 1).Line(30, 52, 104, 52, 5).Line(34, 58, 101, 58, 3).Line(38, 64, 98, 64, 3);
        // The upper sail has a fixed height, but the lower one stretches down to 50. Its bulge
        // sits at top + 31, which is 49 for the mast at 18; a top beyond 19 would push it below
        // the foot of the sail.
        foreach (var (x, top) in new[] { (50, 14), (72, 6), (92, 18) })
        {
            view.Rect(x, top, 2, 52 - top, 0);
            view.Area($"{x - 10},{top + 4}! {x + 9},{top + 4}! {x + 12},{top + 13} {x + 9},{top + 20}! {x - 11},{top + 20}! {x - 7},{top + 12}", 6);
            view.Area($"{x - 11},{top + 22}! {x + 10},{top + 22}! {x + 14},{top + 31} {x + 11},{50}! {x - 12},{50}! {x - 8},{top + 31}", 5);
            view.Area($"{x + 2},{top}! {x + 11},{top - 2}! {x + 2},{top - 5}!", 1);
        }
        for (int pane = 46; pane < 96; pane += 8)
            view.Light(pane, 60, 3, 3);
        // The meadow follows the hull so that it can hide the keel, and the ship seems to lie in
        // the grass.
        view.Hill(76, 5, 9, 7, 2);
        // The remainder of x * 7 by 8 scatters the blades without dice: x = 2 starts at 84 and
        // leans right, x = 5 starts at 81 and leans left.
        for (int x = 2; x < Engraving.WIDTH; x += 3)
            view.Line(x, 78 + x * 7 % 8, x + (x % 2 == 0 ? 1 : -1), 74 + x * 7 % 8, 4);
        return view;
    }

    /// <summary>The pier of Pelluna, which has just invented the lamp.</summary>
    internal static Engraving TheReview()
    {
        var view = new Engraving(1, 1, 2, 2).Strokes(30, 1, 34, 12, 5);
        foreach (var (x, foot, width) in new[] { (0, 40, 14), (12, 36, 12), (96, 38, 13), (108, 42, 14), (120, 37, 13), (84, 44, 12) })
            view.House(x, foot + 8, width, 14, 3, window: true);
        // The water begins at 48 and hides the feet of the houses that stand at 50 and 52.
        view.Rect(0, 48, Engraving.WIDTH, 40, 1);
        // Remainders spread the waves in a fixed pattern: the first ones start at (0, 50), (37,
        // 61) and (74, 72), and they are 3 to 6 long.
        for (int wave = 0; wave < 60; wave++)
            view.Line(wave * 37 % 128, 50 + wave * 11 % 37, wave * 37 % 128 + 3 + wave % 4, 50 + wave * 11 % 37, 2);
        view.Area("60,48! 72,48! 108,88! 24,88!", 4);
        // The distance is half the square of the plank's number, 0, 0, 2, 4, 8 up to 32, so the
        // gaps open towards the viewer.
        for (int plank = 0; plank < 9; plank++)
            view.Line(60 - plank * plank / 2, 48 + plank * plank / 2, 72 + plank * plank / 2, 48 + plank * plank / 2, 2);
        // Pairs of lamps grow and move apart as they come nearer. The lamp follows from its post:
        // heights 12, 22 and 40 give radii 2, 3 and 5.
        foreach (var (x, foot, height) in new[] { (57, 52, 12), (74, 52, 12), (44, 66, 22), (87, 66, 22), (24, 86, 40), (107, 86, 40) })
        {
            view.Line(x, foot, x, foot - height, 0).Line(x + 1, foot, x + 1, foot - height, 0);
            view.Sun(x + 1, foot - height, height / 9 + 1);
        }
        return view.Rect(64, 56, 4, 8, 0).Oval(66, 54, 2.4, 2.4, 0);
    }

    /// <summary>Ostrey, ready for a feast that never began: the tree is dressed, and every lantern hangs unlit.</summary>
    internal static Engraving SnowBeforeDark()
    {
        const int TREE = 66, TOP = 14, FOOT = 74;
        var view = new Engraving(1, 2, 3, 4).Strokes(46, 1, 50, 8, 6);
        view.Area("-8,66! 32,10! 72,66!", 1).Area("32,10! 19,28! 25,26! 30,33! 36,26! 42,31! 45,28!", 6)
            .Area("60,66! 103,6! 146,66!", 1).Area("103,6! 90,24! 96,22! 102,30! 108,22! 113,27! 116,24!", 6)
            .Hill(64, 4, 3, 6, 5);
        foreach (int x in (int[])[5, 97])
            Chalet(view, x, 70);
        // A garland starts on the ridge of a chalet: x + 15 gives 20 and 112, and 36 is the
        // topmost row of the roof. Move a chalet and its garland has to follow. The tree comes
        // later and covers the other ends.
        foreach (var (house, sag) in ((int, int)[])[(20, 7), (112, 7)])
            Garland(view, house, 36, TREE, 30, sag);

        view.Rect(TREE - 1, FOOT, 4, 5, 0).Pine(TREE, FOOT, FOOT - TOP, 0);
        // Pine is widest at rows 7, 11, 15 and so on, where its half width is (row + 3) * 0.28.
        // The snow uses the same step and factor to lie on those rows, so a change in Pine must be
        // repeated here.
        for (int tier = 7; tier < FOOT - TOP; tier += 4)
        {
            int half = (int)((tier + 3) * 0.28);
            view.Rect(TREE - half, TOP + tier, half / 2 + 1, 1, 6).Rect(TREE + half / 2, TOP + tier, half / 2, 1, 4);
            // The start shifts with the tier so that baubles do not line up in columns. The
            // narrowest tiers get none: at tier 7 the first would be at 68, but the limit is 67.
            for (int bauble = TREE - half + 3 + tier % 3; bauble < TREE + half - 1; bauble += 7)
                view.Rect(bauble, TOP + tier + 2, 2, 2, 5);
        }
        return view.Light(TREE - 2, TOP - 2, 5, 1).Light(TREE, TOP - 4, 1, 5).Hill(80, 4, 2, 9, 6);
    }

    /// <summary>Snow lies on its roof, and somebody has been at home for a hundred years.</summary>
    private static void Chalet(Engraving view, int x, int foot)
    {
        const int WIDTH = 30, HEIGHT = 18, ROOF = WIDTH / 2 + 2;
        view.Rect(x, foot - HEIGHT, WIDTH, HEIGHT, 3).Rect(x + WIDTH - 3, foot - HEIGHT, 3, HEIGHT, 2);
        // The roof narrows by 2 a row, from 34 to a ridge of 2 at row 16, and the snow follows
        // both slopes one pixel further out.
        for (int row = 0; row < ROOF; row++)
            view.Rect(x - 2 + row, foot - HEIGHT - row, WIDTH + 4 - 2 * row, 1, 2)
                .Rect(x - 3 + row, foot - HEIGHT - row - 1, 4, 2, 6).Rect(x + WIDTH - 1 - row, foot - HEIGHT - row - 1, 4, 2, 6);
        view.Rect(x + 12, foot - 10, 6, 10, 0).Rect(x + 3, foot - 13, 6, 6, 0).Rect(x + 21, foot - 13, 6, 6, 0).Rect(x + 13, foot - 24, 4, 4, 0)
            .Light(x + 4, foot - 12, 4, 4).Light(x + 22, foot - 12, 4, 4).Light(x + 14, foot - 23, 2, 2);
    }

    private static void Garland(Engraving view, int x, int y, int toX, int toY, int sag)
    {
        const int APART = 8;
        // The rope hangs in a parabola: nothing is added at the ends and the full sag in the
        // middle, so from 36 to 30 with sag 7 the middle is at 40. The ends need different x,
        // because t divides by their distance.
        for (int step = 0; step <= Math.Abs(toX - x); step++)
        {
            float t = step / (float)Math.Abs(toX - x);
            var (here, height) = (x + step * Math.Sign(toX - x), (int)MathF.Round(float.Lerp(y, toY, t) + sag * 4 * t * (1 - t)));
            view.Rect(here, height, 1, 1, 4);
            // Lanterns hang at steps 4, 12, 20 and on, half a gap from the start. They use plain
            // shades, as gold would make them look lit.
            if (step % APART == APART / 2)
                view.Rect(here - 1, height + 1, 3, 4, 6).Rect(here + 1, height + 2, 1, 3, 4);
        }
    }

    /// <summary>The first rain in a hundred years, and someone who has brought an umbrella every day.</summary>
    internal static Engraving ChanceOfRain()
    {
        var view = new Engraving(3, 4, 4, 5);
        // The cloud gets its own canvas because it is drawn on a Canvas and not through Engraving.
        // Its inks come from Shade, so Print colours it like the rest.
        var cloud = new Canvas(Engraving.WIDTH, 44);
        new Clouds(4) { Grain = 10 }.Draw(cloud, [Engraving.Shade(1), Engraving.Shade(2), Engraving.Shade(3), Engraving.Shade(5), Engraving.Shade(6)], 0.55, 32,
            new(22, 20, 14), new(44, 14, 17), new(70, 18, 18), new(96, 14, 16), new(116, 22, 13), new(58, 24, 12, 9), new(86, 25, 12, 9));
        view.Draw(cloud, 0, 0).Strokes(120, 9, 74, 4, 6).Hill(78, 6, 2, 5, 2);
        view.Area("42,52! 45,40 54,33 66,30 78,33 87,40 90,52! 84,48 78,52! 72,48 66,52! 60,48 54,52! 48,48", 1)
            .Line(66, 30, 66, 26, 0)
            .Line(50, 42, 60, 34, 5)
            .Line(66, 52, 66, 66, 0);
        view.Area("61,82! 62,66 66,62 70,66 72,82!", 0).Oval(66, 59, 4, 4.4, 1).Oval(65, 59.5, 2.4, 2.8, 6).Line(63, 70, 66, 66, 5);
        // Centres run from 14 to 122 in steps of 27, alternately at 82 and 85.
        for (int puddle = 0; puddle < 5; puddle++)
            view.Oval(14 + puddle * 27, 82 + puddle % 2 * 3, 8, 1.6, 5);
        return view.Area("100,34! 122,26! 110,36! 114,44! 107,38!", 6).Line(110, 36, 122, 26, 2);
    }

    /// <summary>One lit window in the rain.</summary>
    internal static Engraving KitchenDoor()
    {
        var view = new Engraving(0, 1, 1, 1);
        view.Area("18,40! 66,12! 114,40!", 2).Line(18, 40, 66, 12, 4).Rect(24, 40, 84, 38, 1);
        // Odd rows are shifted by 5, half a brick's step, as in a real wall. Door and window come
        // afterwards and cover the bricks behind them.
        for (int row = 0; row < 7; row++)
            for (int brick = 26 + row % 2 * 5; brick < 104; brick += 10)
                view.Rect(brick, 42 + row * 5, 8, 1, 2);
        view.Rect(88, 16, 8, 18, 1).Rect(88, 16, 2, 18, 3);
        view.Rect(44, 48, 18, 30, 0).Light(46, 50, 14, 28).Rect(74, 50, 20, 14, 0).Light(76, 52, 16, 10).Rect(83, 52, 2, 10, 0).Rect(76, 56, 16, 1, 0);
        view.Area("52,78! 51,62 53,59 56,62 56,78!", 0).Oval(53.5, 57, 2.2, 2.4, 0);
        view.Rect(0, 78, Engraving.WIDTH, 10, 1);
        // Even rows have height 0, so the light lies in stripes that widen towards the viewer: 15
        // at row 1, 20 at row 3, 32 at row 9.
        for (int row = 0; row < 10; row++)
            view.Light(46 - row * 2, 78 + row, 14 + row * 2 - row % 3, row % 2);
        return view.Strokes(110, 8, 84, 14, 3);
    }

    /// <summary>A letter in a hand of her own, and the first morning.</summary>
    internal static Engraving TheReply()
    {
        var view = new Engraving(4, 5, 6, 6).Sun(66, 40, 15);
        // The half step keeps rays off the horizon, and the seventh points straight up. They start
        // 22 from the centre, clear of the sun's outer ring at 17.
        for (int ray = 0; ray < 13; ray++)
        {
            double turn = Math.PI * (ray + 0.5) / 13;
            var (x, y) = (66 - Math.Cos(turn) * 22, 40 - Math.Sin(turn) * 22);
            view.Line((int)x, (int)y, (int)(66 - Math.Cos(turn) * 60), (int)(40 - Math.Sin(turn) * 60), 6);
        }
        // The sea comes after the sun and hides its lower half.
        view.Rect(0, 42, Engraving.WIDTH, 46, 3);
        // Waves that start less than 18 from the sun's line are lighter and form its reflection:
        // wave 11 starts at 67 and gets 6, wave 1 at 41 gets 4.
        for (int wave = 0; wave < 70; wave++)
            view.Line(wave * 41 % 128, 43 + wave * 13 % 44, wave * 41 % 128 + 4 + wave % 5, 43 + wave * 13 % 44, Math.Abs(wave * 41 % 128 - 64) < 18 ? 6 : 4);
        // A dark shape one pixel larger goes first and remains as the outline. The flap's tip, the
        // folds and the seal meet near (64, 68), so move them together.
        view.Area("27,50! 93,44! 99,78! 33,84!", 0)
            .Area("28,51! 92,45! 98,77! 34,83!", 6)
            .Area("28,51! 92,45! 64,68!", 5)
            .Line(28, 51, 64, 68, 2)
            .Line(92, 45, 64, 68, 2);
        view.Oval(64, 67, 5, 5, 1).Oval(63.5, 66.5, 3.6, 3.6, 3);
        return view.Area("118,14! 112,34 98,54 84,66! 92,50 100,28", 0).Area("117,16! 110,34 97,52 87,62! 94,48 102,29", 5).Line(117, 16, 82, 69, 1);
    }
}
