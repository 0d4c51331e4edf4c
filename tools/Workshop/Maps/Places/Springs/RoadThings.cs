/*
 * Draws the things that belong to this road, pixel by pixel, and offers them by name. All pairs
 * each name with a function from a seed to a Thing, and a picture is drawn only when its function
 * is called. Each painter fills a Canvas from back to front, outlines and shades it, and returns
 * it with its Plan of tiles and its Foot, the point by which it stands. Canvas calls change the
 * canvas itself and hand it back, hence the chains and the copies. Nothing is random between runs:
 * variety comes from noise and seeds.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What a hundred years of four o'clock have made of things that were only left beside the road for a moment.</summary>
internal static class RoadThings
{
    private const int TILE = Landscape.TILE;

    /// <summary>
    /// These names are the strings used when painting the road, so both must be renamed together.
    /// Only the footing, the hour stone and the violets use the seed; the others look the same for
    /// any number.
    /// </summary>
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("planted boat", _ => PlantedBoat()),
        Stock.As("great woodpile", _ => Woodpile()),
        Stock.As("unlit bonfire", _ => Bonfire()),
        Stock.As("sentry box", _ => SentryBox()),
        Stock.As("end of the wall", _ => EndOfTheWall()),
        Stock.As("footing", Footing),
        Stock.As("five o'clock coach", _ => Coach()),
        Stock.As("standing stone", _ => StandingStone()),
        Stock.As("hour stone", HourStone),
        Stock.As("violets", Violets),
        Stock.As("block on rollers", _ => Block()),
    ];

    /// <summary>It was to lie here until the tide. A tree has taken the oars.</summary>
    private static Thing PlantedBoat()
    {
        const int TALL = 26;
        // Both come from the stock. Their pictures are copied before Map, because Map changes the
        // canvas it is called on and would otherwise cut up the stock's own picture.
        Thing boat = Stock.Find("boat", 0), tree = Stock.Find("green tree", 4);
        // The canvas grows by TALL at the top to make room for the crown. The tree goes in first,
        // without its half-clear inks, and the boat is drawn over it, so the hull hides the foot
        // of the trunk. Rows 0 to 27 of the boat are left out, and with them the mast.
        var picture = new Canvas(boat.Picture.Width, boat.Picture.Height + TALL)
            .Draw(tree.Picture.Copy().Map((_, _, ink) => ink.IsSolid ? ink : Ink.None), 10, 0)
            .Draw(boat.Picture.Copy().Map((_, y, ink) => y < 28 ? Ink.None : ink), 0, TALL);
        // The hull was moved down by TALL, so heights on it, here and in Foot below, have TALL
        // added.
        Creeper.Climb(picture, 17, TALL + 40, 13, 5);
        // the lantern went with the mast
        return boat with { Picture = picture, AtNight = null, Lamps = [], Foot = (boat.Foot.X, boat.Foot.Y + TALL) };
    }

    /// <summary>Split, sorted and stacked, for as soon as it gets dark. There is a bird's nest in the first year.</summary>
    private static Thing Woodpile()
    {
        // Rows are LOG - 1 apart, so that the logs nest a little. With HIGH at 50 that makes nine
        // rows, 0 to 8, from the bottom up.
        const int TILES = 7, HIGH = 50, LOG = 7, ROOF = 9;
        int wide = TILES * TILE - 4;
        var pile = new Canvas(wide + 26, HIGH + ROOF + 10);
        for (var row = 0; row * (LOG - 1) < HIGH; row++)
            for (var column = -1; column * LOG < wide; column++)
            {
                // Odd rows are moved by half a log, 3.5 pixels. That is why columns start at -1:
                // they fill the left end, and what sticks out on either side is skipped just
                // below.
                double x = 4 + column * LOG + row % 2 * LOG / 2.0 + Noise.Hash(column, row, 3), y = ROOF + HIGH - 4 - row * (LOG - 1);
                if (x < 5 || x > wide - 2)
                    continue;
                // Whole-number division sorts the rows by age. Rows 0 to 2 give 0, 24 / 50 and 48
                // / 50, all 0, and turn grey; row 3 gives 72 / 50 = 1 and is brown like those
                // above it.
                var (old, size) = (row * (LOG - 1) * 4 / HIGH, 3.2 + Noise.Hash(column, row, 4) * 0.6);
                var wood = old < 1 ? Material.Stone : Noise.Hash(column, row, 5) < 0.3 ? Material.Leather : Material.Earth;
                pile.Oval(x, y, size + 0.6, size + 0.6, new(wood, 1)).Oval(x, y, size, size, new(wood, old < 1 ? 3 : 4))
                    .Oval(x - 0.4, y - 0.4, size - 1.3, size - 1.3, new(wood, old < 1 ? 4 : 5)).Oval(x, y, 0.6, 0.6, new(wood, 3));
            }
        // Three posts are drawn over the logs and hide the cut at both ends.
        foreach (var x in (ReadOnlySpan<int>)[1, wide / 2, wide - 1])
            pile.Rect(x, ROOF - 2, 4, HIGH + 2, "earth3").Column(x, ROOF - 2, HIGH + 2, "earth5").Column(x + 3, ROOF - 2, HIGH + 2, "earth1");
        // bark on top, and on the bark a lawn
        pile.Area($"0,{ROOF + 3}! 4,3! {wide + 1},2! {wide + 5},{ROOF + 3}!", "earth2").Row(1, ROOF + 2, wide + 3, "earth1");
        // Each column of turf starts and ends at a height taken from smooth noise, so the edge
        // rolls instead of jumping.
        for (var x = 3; x < wide + 2; x++)
            pile.Column(x, 1 + (int)(Noise.At(x / 5.0, 0, 2) * 3), 6 + (int)(Noise.At(x / 3.0, 0, 6) * 4),
                x % 7 == 2 ? "moss5" : Noise.Hash(x, 1) < 0.3 ? "leaf3" : "leaf4");
        pile.Oval(26, ROOF + HIGH - 14, 5, 4, "night0")
            .Draw(Stamp.Draw("a=gold5 b=gold3 r=blood4 k=night1 w=bone6 y=gold6", "..rrr...\n.rkrry..\n.rwwr...\nababbaba\n.bababb."), 22, ROOF + HIGH - 18);
        Creeper.Climb(pile, wide - 8, ROOF + 14, HIGH - 20, 8);
        // The outline is drawn before the shade, so that the shadow gets no edge of its own. The
        // seven tiles of the Plan are the same TILES that set the width.
        return new(pile.Outline().ShadeWall(2, wide + 4, ROOF + 8, ROOF + HIGH - 1, 16)) { Plan = Thing.Solid(TILES, 2), Foot = (-1, ROOF + HIGH + 2) };
    }

    /// <summary>As high as the stories will have to be. It has been dry for a hundred years.</summary>
    private static Thing Bonfire()
    {
        var fire = new Canvas(60, 56);
        // Each pole is its foot, its top and its shade, drawn from row 46 up to row 4. The list
        // runs from back to front: later poles cover earlier ones and are lighter. Min keeps the
        // lit edge of the last at shade 5, where 6 would come out.
        foreach (var (foot, top, shade) in (ReadOnlySpan<(int, int, int)>)[(4, 31, 2), (46, 20, 2), (12, 30, 3), (40, 21, 3), (20, 28, 4), (32, 23, 3),
            (26, 26, 5)])
            fire.Area($"{foot - 2},46! {foot + 4},46! {top + 2},4! {top - 1},4!", new Ink(Material.Earth, shade))
                .Line(foot - 2, 45, top - 1, 4, new Ink(Material.Earth, Math.Min(5, shade + 1)))
                .Line(foot + 4, 45, top + 2, 4, new Ink(Material.Earth, shade - 1));
        fire.Area("13,47! 17,38 24,34! 28,38! 33,34! 37,47!", "gold3").Line(17, 44, 24, 36, "gold5").Line(28, 45, 31, 37, "gold5").Line(21, 46, 26, 38, "gold4")
            .Row(20, 15, 12, "bone5").Row(20, 16, 12, "bone3");
        fire.Outline().ShadeOval(30, 47, 26, 5);
        // Burning paints over the canvas it is given, so it gets a copy; otherwise the fire would
        // burn by day as well.
        return Thing.Standing(fire, 3) with { Lamps = [(26, 36, 76), (26, 22, 10), (25, 8, 10), (14, 40, 10), (38, 40, 10)], AtNight = Burning(fire.Copy()) };
    }

    /// <summary>Once upon a time, it was four o'clock.</summary>
    private static Canvas Burning(Canvas fire) => fire.Map((x, y, ink) =>
    {
        double up = 46 - y, half = 15 * Math.Pow(Math.Max(0, 1 - up / 46), 0.7), lick = Noise.At(x / 3.2, y / 7.0, 4);
        double heat = 1 - Math.Abs(x - 26 - Math.Sin(y / 6.0) * 2) / Math.Max(1, half) + (lick - 0.5) * 0.9;
        return up is < 0 or > 46 || heat < 0.12 ? ink : heat < 0.24 ? "rust4" : heat < 0.62 ? "gold5" : "gold6";
    });

    /// <summary>Four Rowans have stood beside it. None has ever sat down in it.</summary>
    private static Thing SentryBox()
    {
        var box = new Canvas(44, 58);
        // Slanting stripes, six pixels each: at 6,20 the sum 26 / 6 is 4, even, so bone; at 6,24
        // it is 5, so blood. Right of x 21 both are one shade darker, which makes the side wall.
        // The opening, seat and roof are then drawn over them.
        box.Map((x, y, _) => x is > 4 and < 27 && y is > 15 and < 51 ? (x + y) / 6 % 2 == 0 ? x > 21 ? "bone5" : "bone6" : x > 21 ? "blood3" : "blood4" : Ink.None)
            .Rect(9, 22, 13, 29, "earth1").Rect(10, 23, 11, 28, "night1").Column(9, 22, 29, "earth4").Row(9, 21, 13, "earth4")
            .Row(10, 42, 11, "earth4").Row(10, 43, 11, "earth2").Rect(12, 27, 4, 5, "stone4").Row(12, 27, 4, "stone6").Rect(17, 38, 3, 4, "blood4")
            .Area("1,18! 15,3! 30,18!", "water3").Area("15,3! 30,18! 20,18!", "water2").Line(1, 17, 15, 3, "water5").Rect(14, 0, 3, 4, "gold5");
        return new(box.Outline().ShadeWall(4, 27, 20, 50, 12)) { Plan = ["##"], Foot = (0, 53) };
    }

    /// <summary>As far as the buyers got. The bees have the rest.</summary>
    private static Thing EndOfTheWall()
    {
        const int COURSE = 7;
        // The tower is kept whole beside its ruin, because Broken needs both and the creepers and
        // the hive are placed from its Foot.
        var whole = Castles.Tower(4, 110, 14, Material.Bone, windows: 3);
        var ruin = Castles.TakenDown(whole, Material.Bone, 5, static along =>
        {
            // Whole-number division turns the slope into steps of one COURSE. From 25 to 47 along,
            // front is 84; at 24 it is 77 and at 0 it is 63, while at 48 it is 91 and at 56 it is
            // 98. The second value is 12 less throughout.
            int front = 84 - Math.Max(0, 34 - along) / 10 * COURSE + Math.Max(0, along - 40) / 8 * COURSE;
            return (front, front - 12);
        });
        Creeper.Climb(ruin, whole.Foot.X + 49, 92, 30, 4, "rose");
        Creeper.Climb(ruin, whole.Foot.X + 8, 104, 18, 9);
        return Castles.Broken(whole, ruin.Draw(Drawn.Pictures("yard.things.txt")["hive"], whole.Foot.X + 15, 52), high: 28);
    }

    /// <summary>Where the wall stood: the stones that were too deep to sell.</summary>
    private static Thing Footing(int seed)
    {
        var row = new Canvas(TILE, TILE);
        for (var stone = 0; stone < 3; stone++)
        {
            // The last number sets this draw apart from those for x and y. The same seed leaves
            // out the same stones each time, and may leave out all three.
            if (Noise.Hash(stone, seed, 2) < 0.3)
                continue;
            int x = stone * 5 + (int)(Noise.Hash(stone, seed) * 2), y = 5 + (int)(Noise.Hash(stone, seed, 1) * 4);
            row.Rect(x, y, 5, 4, "bone4").Row(x, y, 5, "bone6").Row(x, y + 4, 5, "bone2").Column(x + 4, y + 1, 3, "bone3")
                .Row(x, y + 5, 3, "leaf3");
        }
        return Thing.Lying(row);
    }

    /// <summary>It was to leave at five. It has taken root, and the roses have the seats by the window.</summary>
    private static Thing Coach()
    {
        // FOOT is the ground line: canvas height, grass, signpost, shade and Foot are measured
        // from it.
        const int FOOT = 74;
        var coach = new Canvas(132, FOOT + 10);
        // the shaft, and whoever waits on it
        coach.Line(2, 66, 34, 58, "earth4").Line(2, 67, 34, 59, "earth3").Line(2, 68, 34, 60, "earth1");
        coach.Area("30,44! 40,34! 44,58! 32,60!", "earth2").Rect(29, 41, 15, 4, "leather3").Row(29, 41, 15, "leather5").Rect(30, 52, 12, 3, "earth4");
        // body
        coach.Area("42,16! 104,16! 107,38 100,60! 48,60! 40,38", "blood3").Area("42,16! 104,16! 106,34! 41,34!", "night2")
            .Area("92,16! 104,16! 107,38 100,60! 92,60!", "blood2")
            .Area("93,16! 104,16! 106,34! 93,34!", "night1").Row(41, 34, 66, "gold4").Row(41, 35, 66, "gold2").Row(47, 57, 54, "gold3");
        coach.Frame(63, 18, 20, 41, "gold4").Frame(64, 19, 18, 39, "blood2").Rect(78, 38, 2, 3, "gold6");
        // The curtain is drawn after the glass and the frame after both, as each covers the edge
        // of the one before.
        foreach (var x in (ReadOnlySpan<int>)[46, 67, 88])
            coach.Rect(x, 20, 13, 12, "sky3").Area($"{x},20! {x + 9},20! {x},30!", "sky5").Rect(x + 9, 20, 4, 12, "blood4").Frame(x - 1, 19, 15, 14, "gold3");
        coach.Draw(Stamp.Draw("g=gold5 G=gold3 h=gold6", "..ggg...\n.gG.Gg..\ng.....gg\ng.....Ggg\n.gG.Gg..\n..ggg..."), 69, 43);
        // luggage that nobody has asked for
        coach.Rect(38, 11, 70, 5, "night3").Row(38, 11, 70, "night5").Row(38, 15, 70, "night1")
            .Rect(48, 2, 20, 9, "leather3").Row(48, 2, 20, "leather5").Rect(53, 2, 2, 9, "gold3").Rect(61, 2, 2, 9, "gold3").Rect(70, 5, 14, 6, "teal3")
            .Row(70, 5, 14, "teal5");
        coach.Outline();
        // Both wheels turn about row 64, but everything below row 72 keeps its old ink, so the
        // larger one, which would reach 79, is sunk deeper than the smaller. The first arm that
        // fits wins: outside, dark edge, rim, hub, spokes. The sine of four times the angle is
        // zero in eight directions, which gives eight spokes, and between them the coach shows
        // through. The grass comes after, to hide the cut.
        foreach (var (x, radius) in (ReadOnlySpan<(int, int)>)[(50, 12), (94, 15)])
            coach.Map((i, j, old) => (double.Hypot(i - x, j - 64), Math.Atan2(j - 64, i - x)) switch
            {
                var (far, _) when far > radius + 0.8 || j > FOOT - 2 => old,
                var (far, _) when far > radius => "night0",
                var (far, _) when far > radius - 3 => i < x ? "gold5" : "gold3",
                var (far, _) when far < 3.4 => "gold4",
                var (_, turn) when Math.Abs(Math.Sin(turn * 4)) < 0.34 => "gold4",
                _ => old,
            });
        // grass to the axles, a birch on the box, roses over the roof
        for (var x = 36; x < 114; x++)
            for (var blade = (int)(Noise.At(x / 3.0, 0, 4) * 6 + Noise.Hash(x, 2) * 4); blade >= 0; blade--)
                coach[x, FOOT - 2 - blade] = blade > 4 ? "moss5" : blade > 1 ? "leaf4" : "leaf3";
        Creeper.Climb(coach, 104, 14, 46, 3, "rose");
        Creeper.Climb(coach, 88, 6, 8, 5, "rose");
        Creeper.Climb(coach, 96, 8, 8, 6, "rose");
        coach.Rect(112, 20, 3, FOOT - 22, "earth4").Column(114, 20, FOOT - 22, "earth2").Rect(101, 18, 26, 14, "bone6").Frame(101, 18, 26, 14, "earth2")
            .Draw(new Handwriting(0.42, 1.2).Write("5:00", "blood3"), 104, 19);
        // This second outline takes in what was added since the first: wheels, grass, roses and
        // signpost. The Plan marks the middle five of seven tiles, 14 to 18 with the coach at
        // 13,37.
        return new(coach.Outline().ShadeOval(76, FOOT - 1, 46, 5)) { Plan = [".#####."], Foot = (12, FOOT + 3), Lamps = [(72, 26, 26), (52, 26, 20)] };
    }

    /// <summary>A sundial for people who have time.</summary>
    private static Thing StandingStone()
    {
        const int HIGH = 62;
        var stone = new Canvas(46, HIGH + 8);
        stone.Map((x, y, _) =>
        {
            // The stone is 7 pixels to each side at the top and 12 from row 44 down, give or take
            // 1.5, and its middle leans from about x 12.5 at the top to 15 at the foot. "across"
            // runs from -1 at the left edge to 1 at the right.
            double half = 7 + 5 * Math.Min(1, y / 44.0) + (Noise.At(y / 7.0, 0, 3) - 0.5) * 3, across = (x - 15 + (HIGH - y) * 0.04) / half;
            // The top is rounded here: the middle starts at row 2, the edges only at row 9.
            if (y < 2 + Math.Abs(across) * 7 || y > HIGH || Math.Abs(across) > 1)
                return Ink.None;
            // Light falls from the left. With noise at 0.5, the left edge gives 0.8 and shade 6,
            // the middle 0 and shade 4, the right edge -0.8 and shade 3.
            var light = -across * 0.8 + (Noise.At(x / 4.0, y / 9.0, 5) - 0.5) * 1.1;
            return new(Material.Stone, light > 0.62 ? 6 : light > 0.1 ? 5 : light > -0.4 ? 4 : 3);
        });
        // The second Map grows moss up from the foot, only where there is stone already. Halving x
        // and y before the hash makes patches of two by two pixels.
        stone.Draw(Stamp.Draw("a=stone2 b=stone6", "..aaa..\n.a...a.\na..a..a\na..aa.a\na.....a\n.a...a.\n..aaab.\n...a...\n...a...\n..a.a.."), 11, 20)
            .Map((x, y, ink) => !ink.IsNone && y > HIGH - 12 + Noise.At(x / 2.5, 0, 7) * 14 ? Noise.Hash(x / 2, y / 2, 9) < 0.4 ? "moss4" : "leaf3" : ink);
        return Thing.Standing(stone.Outline(), 2);
    }

    /// <summary>One of twelve. Only the fourth has ever been needed.</summary>
    private static Thing HourStone(int seed)
    {
        var stone = new Canvas(TILE, TILE).Oval(8, 9, 5, 3.4, "stone2").Oval(8, 8.4, 5, 3.2, "stone4").Oval(7, 7.6, 3.4, 1.8, "stone5");
        // An even seed adds a dark row of three pixels. TheDial gives 0 to hour four and 1 to the
        // others, so just one stone in the ring has it.
        return Thing.Lying(seed % 2 == 0 ? stone.Row(6, 8, 3, "stone2") : stone);
    }

    /// <summary>They have never been in the sun.</summary>
    private static Thing Violets(int seed)
    {
        // The dice are seeded, so one seed always gives the same patch. The upper bound TILE - 4
        // keeps a flower three pixels wide inside the tile.
        var dice = new Dice(seed + 1);
        var patch = new Canvas(TILE, TILE);
        for (var i = 0; i < 5; i++)
            patch.Draw(Stamp.Draw($"p={(dice.Chance(0.5) ? "violet5" : "violet4")} q=violet3 a=leaf1 b=leaf4", "pp.\npqb\nba."), dice.Roll(0, TILE - 4), dice.Roll(1, TILE - 4));
        return Thing.Lying(patch);
    }

    /// <summary>A milestone for the whole road, on its way to where the road begins. It has come a hand's breadth.</summary>
    private static Thing Block()
    {
        // The faces are built from these four numbers: the front is WIDE by 30 from row TOP + 12,
        // and the top and side lean 6 to 8 pixels right and 12 up from it. Changing one moves
        // faces, straps and lunch together.
        const int LEFT = 8, WIDE = 74, TOP = 14, FOOT = 66;
        var block = new Canvas(110, FOOT + 12);
        // The rollers come first, since the block's lower edge at row 56 covers their tops, which
        // begin near 54.6.
        foreach (var x in (ReadOnlySpan<int>)[14, 30, 46, 62, 78])
            block.Oval(x, FOOT - 5, 6.4, 6.4, "earth1").Oval(x, FOOT - 5, 5.6, 5.6, "earth4").Oval(x, FOOT - 5, 3.6, 3.6, "earth5")
                .Oval(x, FOOT - 5, 1.4, 1.4, "earth3");
        block.Rect(LEFT, TOP + 12, WIDE, 30, "bone5").Area($"{LEFT},{TOP + 12}! {LEFT + 8},{TOP}! {LEFT + WIDE + 6},{TOP}! {LEFT + WIDE},{TOP + 12}!", "bone6")
            .Area($"{LEFT + WIDE},{TOP + 12}! {LEFT + WIDE + 6},{TOP}! {LEFT + WIDE + 6},{TOP + 31}! {LEFT + WIDE},{TOP + 42}!", "bone3")
            .Row(LEFT, TOP + 12, WIDE, "stone6").Row(LEFT, TOP + 41, WIDE, "bone3");
        // Only the front face is streaked. Dividing x by 14 but y by 3 stretches the noise into
        // long, flat veins.
        block.Map(LEFT, TOP + 13, WIDE, 28, (x, y, ink) => Noise.At(x / 14.0, y / 3.0, 3) > 0.74 ? "bone4" : ink);
        block.Draw(new Handwriting(0.9, 2.4).Write("0", "bone2"), LEFT + 30, TOP + 12);
        // Each strap runs straight down the front, then slants over the top by 7 pixels, close to
        // the lean of that face.
        foreach (var x in (ReadOnlySpan<int>)[LEFT + 7, LEFT + WIDE - 12])
            block.Rect(x, TOP + 12, 3, 30, "leather3").Column(x, TOP + 12, 30, "leather5").Line(x, TOP + 12, x + 7, TOP, "leather4")
                .Line(x + 1, TOP + 12, x + 8, TOP, "leather3");
        // lunch, and the coat of whoever went to fetch more rollers
        block.Draw(Stamp.Draw("r=blood4 w=bone6 a=gold5 b=leather3 k=earth1", "....aaa....\n...abbba...\nrwrwrwrwrwr\nwrwrwrwrwrw\n.rwrwrwrwr."),
            LEFT + 26, TOP + 2)
            .Draw(Stamp.Draw("a=water4 b=water3 c=water2", "..aaaa...\n.aaabbb..\naabbbbbcc\nabbbccccc"), LEFT + 50, TOP + 3);
        // The creeper climbs after the outline and so has none. Outline returns the block itself,
        // which is why the next line can go on with it.
        Creeper.Climb(block.Outline(), LEFT + 3, TOP + 34, 16, 4);
        return new(block.ShadeOval(LEFT + 44, FOOT + 1, 44, 4)) { Plan = ["#####", "#####"], Foot = (LEFT - 3, FOOT + 4) };
    }
}
