/*
 * Paints blocks of rock and the machines and buildings around them, and offers them by name in one
 * table, where only the plain block pictures make use of the seed. Pictures are built from back to
 * front, since a later call covers an earlier one; outlines come before ground shadows, so that
 * the shadows get no edge. Block supplies the rock for the stack, the loaded crane, the saw and
 * the giant foot, and Wheel serves both crane and bread cart. Standing wraps most pictures, while
 * the others set their own plan and foot.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Cranes, blocks and forges: whatever white rock is cut, lifted and carried with.</summary>
internal static class Stoneworks
{
    private const int TILE = Landscape.TILE;

    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("white block", seed => Standing(Block(28 + seed % 3 * 2, 11, 9, seed), 2)),
        Stock.As("small white block", seed => Standing(Block(15, 8, 7, seed), 1)),
        Stock.As("white blocks", Stack),
        Stock.As("loaded crane", _ => Crane(Block(26, 12, 7, 3))),
        Stock.As("empty crane", _ => Crane(null)),
        Stock.As("stone saw", _ => Saw()),
        Stock.As("forge", _ => Forge()),
        Stock.As("giant foot", _ => Foot()),
        Stock.As("bread cart", _ => BreadCart()),
        Stock.As("broken wall", _ => BrokenWall()),
    ];

    /// <summary>A block of white rock: its top in the sun, its front in its own shade.</summary>
    public static Canvas Block(int wide, int high, int deep, int seed = 0)
    {
        // The rock starts at pixel 1, and the spare columns on the right and rows below hold the
        // shadow. Callers that centre a block have to allow for this uneven margin.
        var block = new Canvas(wide + 8, high + deep + 4);
        block.Rect(1, 1, wide, deep, "bone6")
            .Column(wide, 1, deep, "bone5")
            .Rect(1, deep + 1, wide, high, "stone5")
            .Column(1, deep + 1, high, "bone6")
            .Rect(wide - 2, deep + 1, 3, high, "stone4")
            .Row(2, deep + high, wide - 1, "stone4");
        // One wavering seam crosses the front: the seed picks its height, and the noise moves it
        // by column. The factor high - 4 lets it lie lower in a taller block.
        var bed = deep + 3 + (int)(Noise.Hash(seed, 3) * (high - 4));
        for (var x = 2; x <= wide; x++)
            block[x, bed + (int)(Noise.At(x / 8.0, 0, seed) * 3)] = x > wide - 3 ? "earth3" : "earth4";
        // Chisel marks stand six pixels apart and hang from the front's upper edge; seeds 0, 1 and
        // 2 start them at x 5, 6 and 7.
        for (var x = 5 + seed % 3; x < wide - 3; x += 6)
            block.Column(x, deep + 1, 3 + (int)(Noise.Hash(x, seed) * 4), "stone4");
        // The product is taken modulo the width before 4 is added: seed 3 and width 26 put the
        // chip at x 19 and 20.
        block[4 + seed * 5 % wide, 3] = block[5 + seed * 5 % wide, 3] = "bone5";
        // The first condition is the shadow to the right, which starts one row lower with each
        // column and so slants away. The second is a strip two rows deep along the ground.
        return block.Outline("stone1").Shade((x, y) => x > wide && x <= wide + 5 && y > deep + (x - wide) && y <= high + deep + 1
            || x > 3 && x <= wide + 4 && y is var row && row > high + deep && row <= high + deep + 2);
    }

    private static Thing Stack(int seed)
    {
        // The third block is drawn last and higher up, so it rests on the other two and hides the
        // joint between them. Consecutive seeds keep the three from looking alike.
        var stack = new Canvas(56, 48);
        return Standing(stack.Draw(Block(24, 11, 7, seed), 0, 23).Draw(Block(22, 11, 7, seed + 1), 24, 24).Draw(Block(26, 11, 8, seed + 2), 9, 7), 3);
    }

    /// <summary>
    /// Centres the picture on its tiles after taking off 6 pixels of width for the shadow side. A
    /// block 28 wide has a 36-pixel canvas, so on two 16-pixel tiles its foot is at (36 - 6 - 32) /
    /// 2 = -1.
    /// </summary>
    private static Thing Standing(Canvas picture, int tiles) =>
        new(picture) { Plan = [new string('#', tiles)], Foot = ((picture.Width - 6 - tiles * TILE) / 2, picture.Height) };

    /// <summary>Whoever walks in the wheel lifts the load. It is always somebody's turn.</summary>
    private static Thing Crane(Canvas? load)
    {
        // These are the fixed points of the picture: FOOT and TOP are rows, MAST and TIP are
        // columns. The ropes, beams and load are placed from them, but the canvas size is not and
        // must be changed by hand.
        const int FOOT = 122, MAST = 40, TIP = 96, TOP = 14;
        var crane = new Canvas(124, 132);
        crane.Line(MAST + 3, 18, 6, FOOT - 4, "bone3").Line(MAST + 2, 18, 5, FOOT - 4, "bone4");
        Timber(crane, MAST + 3, 52, 66, FOOT, 5);
        Timber(crane, MAST + 2, 102, TIP, TOP, 6);
        crane.Line(MAST + 4, 17, TIP, TOP + 1, "bone4").Line(MAST + 4, 18, TIP, TOP + 2, "bone3");
        // The rope starts at row 17. At 58 long it ends on row 74, where the hook begins; at 40 it
        // ends on row 56, where the two sling ropes part.
        crane.Column(TIP + 1, TOP + 3, load == null ? 58 : 40, "bone4").Column(TIP + 2, TOP + 3, load == null ? 58 : 40, "bone2");
        crane.Rect(TIP - 1, TOP, 6, 5, "stone3").Row(TIP - 1, TOP, 6, "stone5");
        // The load goes on after its sling, so it covers the rope ends. The extra 4 makes up for
        // the block's shadow margin: a canvas 34 wide lands at 96 - 17 + 4 = 83, and its rock
        // spans 84 to 109, under the rope.
        if (load == null)
            crane.Draw(Stamp.Draw("a=stone5 b=stone3", ".aa.\n.ab.\n..b.\na.b.\n.bb."), TIP, TOP + 60);
        else
            crane.Line(TIP + 1, TOP + 42, TIP - load.Width / 2 + 6, TOP + 53, "bone4").Line(TIP + 2, TOP + 42, TIP + load.Width / 2 - 6, TOP + 53, "bone3")
                .Draw(load, TIP - load.Width / 2 + 4, TOP + 50);
        // The mast comes after the beams to cover their ends, and the wheel after the mast because
        // it stands in front.
        Timber(crane, MAST + 1, 14, MAST + 1, FOOT, 7);
        Wheel(crane, MAST - 10, 104, 17);
        crane.Outline().ShadeOval(MAST + 8, FOOT, 32, 5);
        if (load != null)
            crane.ShadeOval(TIP + 2, FOOT - 4, 14, 4);
        // With 16-pixel tiles the plan runs from x 20 to 68, below wheel and mast; the tip at 96
        // hangs outside it.
        return new(crane) { Plan = ["###"], Foot = (MAST - 20, FOOT + 4) };
    }

    /// <summary>A squared beam, lit on its upper left.</summary>
    private static void Timber(Canvas canvas, int x, int y, int toX, int toY, int thick)
    {
        // The beam is a row of parallel lines, each one pixel further right and darker towards the
        // last. A thickness of 5 gives the shades 5, 4, 3, 3, 2. Slanting beams get every line
        // twice, one row apart, because single slanted lines side by side could leave holes.
        for (var i = 0; i < thick; i++)
        {
            Ink ink = i == 0 ? "earth5" : i < thick / 2 ? "earth4" : i == thick - 1 ? "earth2" : "earth3";
            canvas.Line(x + i, y, toX + i, toY, ink);
            if (x != toX)
                canvas.Line(x + i, y + 1, toX + i, toY + 1, ink);
        }
    }

    /// <summary>
    /// Draws spokes, then the rim over their ends, then the hub over their crossing. The centre and
    /// radius are in pixels.
    /// </summary>
    private static void Wheel(Canvas canvas, int x, int y, int r)
    {
        // Four lines through the centre make eight spokes, 45 degrees apart. The added 0.2 turns
        // them all a little, so that none lies exactly level or upright.
        for (var spoke = 0; spoke < 4; spoke++)
        {
            var (sin, cos) = Math.SinCos(spoke * Math.PI / 4 + 0.2);
            canvas.Line((int)(x - cos * r), (int)(y - sin * r), (int)(x + cos * r), (int)(y + sin * r), "earth4")
                .Line((int)(x - cos * r), (int)(y - sin * r) + 1, (int)(x + cos * r), (int)(y + sin * r) + 1, "earth2");
        }
        // The rim is the outer five pixels of the radius. Its outer edge is lit where i + j is
        // negative, the upper left, and its inner edge is dark. Between them the angle times r is
        // a length along the rim, cut into boards of 3.2 pixels, so a larger wheel gets more
        // boards instead of longer ones.
        for (var j = -r; j <= r; j++)
            for (var i = -r; i <= r; i++)
                if (Math.Sqrt(i * i + j * j) is var away && away <= r && away > r - 5)
                    canvas[x + i, y + j] = away > r - 1.2 ? i + j < 0
                        ? "earth5"
                        : "earth3" : away < r - 3.8 ? "earth1" : (int)((Math.Atan2(j, i) + Math.PI) * r / 3.2) % 2 == 0 ? "earth4" : "earth3";
        canvas.Rect(x - 2, y - 2, 5, 5, "stone3").Row(x - 2, y - 2, 5, "stone5");
    }

    /// <summary>A block, half sawn through. The saw has been in it since before lunch.</summary>
    private static Thing Saw()
    {
        // The saw has a canvas of its own so that it can be outlined alone and then laid over the
        // block.
        var saw = new Canvas(60, 44);
        saw.Rect(2, 17, 54, 2, "stone6").Row(2, 19, 54, "stone3").Rect(5, 7, 48, 2, "earth4").Row(5, 9, 48, "earth2");
        for (var x = 3; x < 54; x += 2)
            saw[x, 20] = "stone4";
        foreach (var x in (ReadOnlySpan<int>)[2, 52])
            saw.Rect(x, 4, 4, 18, "earth3").Column(x, 4, 18, "earth5").Column(x + 3, 4, 18, "earth1");
        // The cut is drawn on the block before the saw crosses it. It runs from row 11 to 34,
        // while the front fills rows 23 to 40, so 12 of the front's 18 rows are sawn.
        var block = new Canvas(60, 44).Draw(Block(42, 18, 12, 5), 8, 10).Column(28, 11, 24, "stone1").Column(29, 11, 24, "stone3");
        return Standing(block.Draw(saw.Outline(), 0, 0), 3);
    }

    /// <summary>A fire under a slate roof, open to the front, because it gets warm.</summary>
    private static Thing Forge()
    {
        const int WIDE = 80, EAVES = 38, FOOT = 76;
        var forge = new Canvas(WIDE + 24, FOOT + 8);
        Walls.Stones(Material.Stone, 5)(forge, 6, EAVES - 4, WIDE - 12, FOOT - EAVES, 6);
        // This darkens whatever is painted so far, which is only the back wall. The hearth and
        // tools must come later to keep their full colours.
        forge.Map((x, y, ink) => ink.IsNone ? ink : Light.Shadow[ink]);
        // The hearth, its hood, tongs and hammers
        Walls.Stones(Material.Stone, 4)(forge, 28, EAVES + 16, 34, FOOT - EAVES - 16, 8);
        forge.Area("30,54! 36,40! 54,40! 60,54!", "stone2")
            .Line(36, 40, 30, 53, "stone4")
            .Rect(32, 54, 26, 10, "stone0")
            .Row(28, 64, 34, "stone5")
            .Row(28, 65, 34, "stone2");
        // An "a" tool has its head at the lower end of the handle, a "b" tool at the upper end.
        foreach (var (x, tool) in (ReadOnlySpan<(int, string)>)[(11, "a"), (17, "b"), (66, "a")])
            forge.Column(x, EAVES + 8, 12, "earth4")
                .Column(x + 1, EAVES + 8, 12, "earth2")
                .Rect(x - 1, EAVES + (tool == "a" ? 18 : 6), 4, 3, "stone5")
                .Row(x - 1, EAVES + (tool == "a" ? 20 : 8), 4, "stone3");
        forge.Area("10,72! 12,60! 24,58! 26,72!", "leather3").Line(12, 61, 23, 59, "leather5").Row(11, 66, 15, "leather1").Row(11, 70, 15, "leather1");
        // The roof is painted apart because its shape is needed to cast a shadow on the wall; only
        // then is it drawn on top. The posts follow, so they stay unshaded.
        var roof = new Canvas(forge.Width, forge.Height);
        new TileRoof(Material.Night, Material.Stone) { Height = 26, Hip = 8 }.Draw(roof, 1, WIDE - 2, 10, -99, 4);
        Roof.CastOn(forge, roof, 6);
        forge.Draw(roof, 0, 0);
        foreach (var x in (ReadOnlySpan<int>)[4, WIDE - 9])
            forge.Rect(x, EAVES - 1, 5, FOOT - EAVES, "earth3").Column(x, EAVES - 1, FOOT - EAVES, "earth5").Column(x + 4, EAVES - 1, FOOT - EAVES, "earth1");
        forge.Draw(Openings.Chimney, 40, 0);
        forge.Outline().ShadeWall(WIDE - 4, WIDE - 1, FOOT - 26, FOOT - 1, 14);
        // The lamp lies inside the dark hearth opening, which spans x 32 to 57 and y 54 to 63;
        // move the two together.
        return Hearths.Burning(new(forge) { Plan = ["#####", "#####"], Foot = (0, FOOT + 2) }, 36, 50, 18, 13) with { Lamps = [(45, 57, 40)] };
    }

    /// <summary>Of a statue of the mayor. The rest is still to come: he has been posing since Tuesday.</summary>
    private static Thing Foot()
    {
        var foot = new Canvas(72, 72);
        // The edge of the lit side leans with the leg, one pixel to the right for every nine rows.
        foot.Area(Shape.Curve("8,48 12,40 24,33 29,24! 30,6! 52,6! 53,34 56,46 54,54! 10,54!"), (x, y) =>
            x < 30 + y / 9 ? "bone6" : x < 43 ? "bone5" : "stone4");
        foot.Line(30, 34, 36, 28, "bone4").Line(29, 35, 35, 29, "bone5").Oval(46, 38, 4, 4, "stone5").Oval(45, 37, 3, 3, "bone6");
        // Toes, from the small one to the great
        foreach (var (x, y, r) in (ReadOnlySpan<(int, int, double)>)[(33, 51, 4), (27, 50, 4.4), (21, 49, 4.8), (12, 48, 6.6)])
            foot.Oval(x + 0.5, y + 1, r + 0.8, r + 0.6, "bone3")
                .Oval(x, y, r, r, "bone5")
                .Oval(x - 0.8, y - 0.8, r - 1.6, r - 1.4, "bone6")
                .Row(x - 2, y + (int)r - 2, 4, "stone5");
        // Above the ankle it is still a block.
        foot.Rect(27, 2, 28, 12, "stone5").Rect(27, 2, 28, 4, "bone6").Rect(50, 6, 5, 8, "stone4").Row(27, 13, 28, "stone3");
        for (var x = 31; x < 50; x += 5)
            foot.Column(x, 6, 5, "stone4");
        // The plinth goes down first and the foot over it, raised by one row, which is empty at
        // the top of its canvas.
        return Standing(new Canvas(78, 72).Draw(Block(60, 11, 9, 8), 2, 47).Draw(foot.Outline("stone1"), 2, -1), 4);
    }

    /// <summary>Two wheels, a striped cover, and the best smell on the road.</summary>
    private static Thing BreadCart()
    {
        var cart = new Canvas(66, 52);
        // Stripes are six pixels wide, and the rows above 8 are one shade brighter. At (44, 20),
        // 44 / 6 = 7 is odd, so the cloth is Bone with shade 5 - 1 = 4.
        cart.Area(Shape.Curve("8,26! 10,10 18,4 38,4 46,10 48,26!"), (x, y) => (x / 6 % 2 == 0 ? Material.Blood : Material.Bone) is var cloth && y < 8
            ? new(cloth, cloth == Material.Bone ? 6 : 5)
            : new(cloth, (cloth == Material.Bone ? 5 : 4) - (x > 40 ? 1 : 0)));
        cart.Rect(6, 26, 44, 12, "earth4").Row(6, 26, 44, "earth5").Row(6, 31, 44, "earth2").Row(6, 37, 44, "earth1").Column(49, 26, 12, "earth2");
        cart.Line(50, 30, 63, 38, "earth4").Line(50, 31, 63, 39, "earth2");
        for (var loaf = 0; loaf < 4; loaf++)
            cart.Oval(14 + loaf * 9, 25, 4.5, 3, "gold4").Oval(13 + loaf * 9, 24, 3, 1.6, "gold5");
        foreach (var x in (ReadOnlySpan<int>)[16, 40])
            Wheel(cart, x, 39, 8);
        return Standing(cart.Outline().ShadeOval(30, 48, 28, 3), 3);
    }

    /// <summary>Where the digging went on into somebody's bedroom: paper on the wall, a picture, a candle, and daylight.</summary>
    private static Thing BrokenWall()
    {
        // The ragged hole is larger than the room drawn over it, so a rim of broken wall stays
        // visible all round.
        var hole = new Canvas(84, 60);
        hole.Area(Shape.Curve("5,58! 3,48! 8,44! 5,33! 11,28! 11,18! 20,15! 24,8! 35,9! 42,4! 54,8! 60,15! 69,18! 71,29! 78,33! 75,44! 80,49! 79,58!"),
            (x, y) => Noise.Hash(x / 3, y / 3, 4) switch { < 0.16 => "rust4", < 0.4 => "blood3", _ => "blood2" }).Outline("blood0");
        var room = new Canvas(84, 60);
        // Floorboards lie below row 48, a skirting board on rows 45 to 48, and striped paper with
        // gold dots above.
        room.Area(Shape.Curve("11,58! 10,50! 15,45! 12,35! 18,30! 18,22! 26,19! 30,13! 38,14! 44,9! 53,13! 57,20! 65,23! 66,32! 71,36! 68,45! 72,50! 72,58!"),
            (x, y) =>
            y > 48 ? y % 4 == 0
                ? "earth1"
                : "earth3" : y > 45 ? "earth2" : y == 45 ? "earth4" : x % 12 is 2 && y % 9 == 4 ? "gold5" : x % 12 < 6 ? "rose4" : "rose3");
        room.Draw(Stamp.Draw("k=gold2 a=gold5 b=sky5 c=leaf4 d=gold6 s=sky4", """
            aaaaaaaaaaa
            abbbbbddbak
            abbbbbddbak
            abbbbbbbbak
            abccbbbccak
            accccccccak
            kkkkkkkkkkk
            """), 24, 25);
        room.Rect(44, 38, 24, 14, "water4")
            .Rect(44, 38, 24, 4, "bone6")
            .Row(44, 42, 24, "water5")
            .Rect(44, 47, 24, 5, "water3")
            .Rect(41, 32, 4, 21, "earth4")
            .Column(41, 32, 21, "earth5")
            .Column(44, 32, 21, "earth1")
            .Oval(52, 38, 6, 3, "bone6")
            .Row(47, 40, 10, "bone5");
        room.Draw(Stamp.Draw("a=gold6 b=gold5 c=bone6 d=earth4 e=earth2", "...a...\n...b...\n...c...\n...c...\nddddddd\n.e...e.\n.e...e.\n.e...e."), 30, 42);
        // Darkens what lies beyond the candle's reach. Every other pixel counts as 2 further away,
        // so at distance 19 one pixel stays lit and its neighbour (21) does not, which gives the
        // light a dithered edge. It runs after the furniture is in, but before the rim is joined.
        room.Map((x, y, ink) => ink.IsNone || Math.Sqrt((x - 34) * (x - 34) + (y - 43) * (y - 43)) + (x + y) % 2 * 2 < 20 ? ink : ink.Step(-1));
        return new(hole.Draw(room, 0, 0)) { Plan = ["####"], Foot = (10, 60), IsFlat = true };
    }
}
