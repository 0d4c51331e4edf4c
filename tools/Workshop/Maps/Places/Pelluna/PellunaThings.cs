/*
 * Draws the larger furniture of a lamp-lit harbour town and two grounds that recolour what lies
 * under them. All pairs each name with a function from a seed to a Thing, and the seed varies
 * colours, lengths or phase, so one seed gives one look. Beard stands outside that table, since it
 * needs a hair colour, a length and a sweep. Lantern is the shared stamp behind the garland, the
 * harbour light, the boat and the rack. Drawing order matters throughout: what comes after Outline
 * gets no outline of its own.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Pelluna's lamps, and what its one restaurant has been simmering.</summary>
internal static class PellunaThings
{
    private const int TILE = Landscape.TILE;

    /// <summary>
    /// Picked by seed modulo the count, so neighbouring seeds get different papers. Lantern puts
    /// the material's name in lower case with a 4 behind it to name an ink, so whatever is added
    /// here needs an ink of that name.
    /// </summary>
    private static readonly Material[] PAPERS = [Material.Rose, Material.Gold, Material.Teal, Material.Rust, Material.Violet];

    /// <summary>
    /// Entries that drop their argument look the same wherever they are put.
    /// </summary>
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("great lamp", _ => GreatLamp()),
        Stock.As("string of lamps", Garland),
        Stock.As("harbour light", Floating),
        Stock.As("lamp boat", Boat),
        Stock.As("hanging roses", Cascade),
        Stock.As("inn stage", _ => Stage()),
        Stock.As("far island", _ => Island()),
        Stock.As("great copper", _ => Copper()),
        Stock.As("rack of coppers", _ => Coppers()),
        Stock.As("rack of lamps", Lanterns),
        Stock.As("adrift letters", Adrift),
    ];

    /// <summary>What a guest grows while he waits for the bill: from his chin across the table, and on over the floor.</summary>
    /// <param name="sweep">How many pixels its tip lies to the right.</param>
    public static Thing Beard(Material hair, int length, int sweep)
    {
        // The first 22 rows hang straight down, and only the rows after them are swept aside. LOCK
        // is how many rows one lock takes before the next begins.
        const int WIDE = 96, CHIN = 6, TO_THE_FLOOR = 22, LOCK = 9;
        var beard = new Canvas(WIDE, length + 2);
        for (var y = 0; y < length; y++)
        {
            var part = y / (double)length;
            // Half the width: 3.4 at the chin, about 7.8 halfway down, and 0.2 at the very tip,
            // where the sixth power takes away nearly everything at once.
            var half = 3.4 + 4.4 * Math.Sin(Math.PI * part) - 3.2 * Math.Pow(part, 6);
            // Each lock widens to a point, and the next comes out from under it.
            double left = Middle(y) - half - y % LOCK * part * 0.4, right = Middle(y) + half + (y + 4) % LOCK * part * 0.4;
            // The right side runs four rows ahead of the left in its lock, so the points don't
            // pair up across the beard.
            for (var x = (int)left; x < right; x++)
            {
                // A strand is 2.6 pixels wide and sways with the sine. The 9 keeps the number
                // above zero on the left side too, where % would otherwise give negative
                // remainders and make every pixel a parting.
                var strand = (x - Middle(y)) / 2.6 + Math.Sin(y / 3.0) * 0.25 + 9;
                // A parting takes the first 0.38 of a strand, about one pixel. The hash is the
                // same for a whole nine-row stretch, so a parting breaks off by the stretch and
                // not by the pixel, and the strand's number shifts where that happens.
                var isParting = strand % 1 < 0.38 && Noise.Hash((int)strand, (y + (int)strand * 5) / LOCK) < 0.75;
                beard[x, y] = new(hair, (x > right - 3 ? 5 : 6) - (isParting ? 2 : 0));
            }
        }
        // The bow is five rows high and eleven wide, so two up and five to the left centre it on
        // this row. It is tied before the outline is drawn, and so shares it.
        var tied = length - 13;
        var bow = Stamp.Draw("a=blood4 b=blood3 c=blood2", "aa.......ab\naaaa...aabb\nabbbcacbbbc\nbbcc.c.bbcc\nbc.......cc");
        beard.Draw(bow, (int)Middle(tied) - 5, tied - 2);
        // The foot is one tile wide in the middle of the canvas, right under the column where
        // Middle starts.
        return new(beard.Outline(2, 1)) { Plan = ["."], Foot = ((WIDE - TILE) / 2, TILE + CHIN) };

        double Middle(int y)
        {
            double trailing = Math.Max(0, y - TO_THE_FLOOR);
            // With length 62 and sweep 40, row 42 has trailed 20 of 40: 0.5 to the power 1.6 is
            // 0.33, so it lies 13.2 to the right, less 0.8 for the meander, at about x 60. A sweep
            // of 0 has sign 0 as well, and the beard hangs straight.
            return WIDE / 2 + sweep * Math.Pow(trailing / (length - TO_THE_FLOOR), 1.6) - Math.Sign(sweep) * Math.Sin(trailing / 7) * 3;
        }
    }

    /// <summary>Its glass is the sky's colour, so that the evening can turn it golden.</summary>
    private static Canvas Lantern(int which) =>
        Stamp.Draw($"k=night1 g=sky5 h=sky4 p={PAPERS[which % PAPERS.Length]}4".ToLowerInvariant(), """
            ..kkk..
            .kpppk.
            kpgggpk
            kpgggpk
            kpghgpk
            .kpppk.
            ..kkk..
            """);

    /// <summary>The first one they made. Nobody knew yet how large a lamp is.</summary>
    private static Thing GreatLamp()
    {
        // The shadow on the ground comes after the outline, or it would get a dark rim.
        var lamp = new Canvas(64, 104)
            .Oval(30, 91, 25, 9, "stone2").Oval(30, 88, 25, 8, "stone4").Oval(30, 87, 21, 6, "stone5").Oval(30, 85, 13, 4, "gold2")
            .Area("20,85! 26,76 26,68! 34,68! 34,76 40,85!", "gold3").Rect(27, 68, 2, 14, "gold5")
            .Oval(30, 62, 19, 10, "rust3").Oval(28, 60, 16, 7, "rust4").Oval(22, 58, 5, 2, "gold6").Rect(20, 49, 20, 5, "gold4").Row(20, 49, 20, "gold5")
            .Area("22,49! 14,36 19,22 24,14 24,3! 36,3! 36,14 41,22 46,36 38,49!", "sky4").Oval(30, 35, 11, 12, "sky5").Oval(30, 38, 4, 8, "sky3")
            .Rect(23, 1, 14, 3, "gold4").Rect(40, 50, 8, 2, "gold3").Oval(50, 51, 3, 4, "gold5").Outline().ShadeOval(35, 97, 27, 5);
        (int, int, int)[] lights = [(30, 36, 80), (22, 30, 9), (38, 30, 9), (22, 44, 9), (38, 44, 9), (30, 11, 9), (30, 22, 9)];
        // Each light is x, y and radius: one of 80 in the middle of the glass, and six of 9 round
        // about it.
        return new(lamp) { Plan = Thing.Solid(3), Foot = (6, 100), Lamps = lights };
    }

    private static Thing Garland(int seed)
    {
        const int WIDE = 5 * TILE, FOOT = 46;
        var garland = new Canvas(WIDE + TILE, FOOT + 4);
        foreach (var x in (ReadOnlySpan<int>)[7, WIDE + 7])
            garland.Rect(x, 2, 2, FOOT - 2, "earth4").Column(x + 1, 2, FOOT - 2, "earth2");
        // The posts are outlined before the cord is strung, which leaves the cord one pixel thin.
        // The lanterns bring their own dark rim.
        garland.Outline();
        for (var x = 0; x < WIDE; x++)
            garland[8 + x, Sag(x)] = "night1";
        (int X, int Y, int Radius)[] lamps = [.. Enumerable.Range(0, 5).Select(i => (20 + i * 14, Sag(12 + i * 14) + 4, 13))];
        // A lamp's x is 8 more than the x given to Sag, just as the cord is drawn 8 to the right,
        // so every lantern hangs from the cord. Taking 3 off turns the middle of a seven-pixel
        // stamp into its corner. Five lamps in a row use all five papers once.
        foreach (var (i, (x, y, _)) in lamps.Index())
            garland.Draw(Lantern(i + seed), x - 3, y - 3);
        return new(garland) { Plan = ["#....#"], Foot = (0, FOOT + 3), Lamps = lamps };

        // Row 3 at the posts and row 11 halfway between them.
        static int Sag(int x) => 3 + (int)(8 * Math.Sin(Math.PI * x / WIDE));
    }

    /// <summary>It bobs, and its light wobbles in the water below it.</summary>
    private static Thing Floating(int seed)
    {
        // Counting starts at the seed, so two lights with different seeds can bob out of step. The
        // first frame is the thing at rest, the others its movement.
        Canvas[] frames = [.. Enumerable.Range(seed, Landscape.FIRE_FRAMES).Select(Bobbing)];
        return Thing.Lying(frames[0]) with { Lamps = [(8, 5, 15)], Moves = frames[1..] };

        Canvas Bobbing(int frame)
        {
            // The lantern drops one pixel for two frames and rises for two. The ripples below also
            // repeat within four frames.
            var light = new Canvas(TILE, 2 * TILE).Oval(8, 10, 7, 2.4, "water4").Oval(8, 9, 5, 2, "earth3").Draw(Lantern(seed), 5, 2 + frame / 2 % 2);
            for (var ripple = 0; ripple < 7; ripple++)
            {
                // Ripples narrow from 7 to 1 going down, and every other one is two wider,
                // changing places each frame. At frame 0 the first is 7 wide, the second 8 and the
                // last 1, so none vanishes.
                var wide = 7 - ripple + (ripple + frame) % 2 * 2;
                var wobble = (int)Math.Round(Math.Sin(ripple * 2 + frame * Math.PI / 2) * 1.3);
                // The light fades with depth, through shades 6, 5, 5, 4, 4, 3, 3, on every second
                // row from 13 to 25.
                light.Row(8 - wide / 2 + wobble, 13 + 2 * ripple, wide, new(Material.Gold, 6 - (ripple + 1) / 2));
            }
            return light;
        }
    }

    /// <summary>They come over the top of a wall and down its face.</summary>
    private static Thing Cascade(int seed)
    {
        var roses = new Canvas(40, 36);
        // An odd seed swaps the lengths of the two outer strands, 7 and 13. The middle one is
        // always 19 and is drawn last, over its neighbours.
        foreach (var (x, high) in (ReadOnlySpan<(int, int)>)[(9, 7 + seed % 2 * 6), (29, 13 - seed % 2 * 6), (19, 19)])
            Creeper.Climb(roses, x, 7, high, seed + x, seed % 3 == 0 ? "bone" : "rose");
        return Thing.Lying(roses) with { Foot = (4, 20) };
    }

    /// <summary>The inn's best darkness, hung up behind some boards, with stars sewn on.</summary>
    private static Thing Stage()
    {
        // Rows 2 to 49 are the backdrop, 50 to 81 the boards, and from EDGE down comes the front
        // with its steps. Later layers cover earlier ones.
        const int WIDE = 8 * TILE, BOARDS = 50, EDGE = 82, FOOT = 96;
        // The crescent is cut on a canvas of its own, because clearing the second circle on the
        // stage itself would take the backdrop with it. Rows 34 to 38 mix two darks in a chequer.
        // Boards are six rows deep, and their joints, 41 apart, move by 23 from one board to the
        // next. The lighter ellipse is where the light falls, with a chequered rim.
        var stage = new Canvas(WIDE, FOOT + 2)
            .Map(1, 2, WIDE - 2, BOARDS - 2, (x, y, _) =>
                Noise.Hash(x, y, 5) < 0.014 ? "gold6" : x % 9 == 0 ? "night1" : y + (x + y) % 2 * 5 > 38 ? "night3" : "night2")
            .Draw(new Canvas(20, 20).Oval(10, 10, 9, 9, "gold5").Oval(9, 9, 7.5, 7.5, "gold6").Oval(14, 7, 7, 7, Ink.None), 76, 17)
            .Map(1, BOARDS, WIDE - 2, EDGE - BOARDS, (x, y, _) => new(Material.Earth, (y - BOARDS) % 6 == 0 || (x + (y - BOARDS) / 6 * 23) % 41 == 0 ? 3
                : double.Hypot((x - 68) / 34.0, (y - 70) / 13.0) + (x + y) % 2 * 0.1 < 1 ? 5 : 4))
            .Map(1, EDGE, WIDE - 2, FOOT - EDGE - 2, (x, y, _) => y == EDGE ? "earth6" : y < EDGE + 3 ? "earth2" : new Ink(Material.Blood, x % 6 < 2 ? 1 : 2));
        // Each step is three rows of tread and two of shadow. They fill the fourth and fifth
        // tiles, the gap left in the last line of the plan.
        for (var step = 0; step < 3; step++)
            stage.Rect(3 * TILE, EDGE + 5 * step, 2 * TILE, 5, "earth2").Rect(3 * TILE, EDGE + 5 * step, 2 * TILE, 3, "earth5");
        stage.Map(1, 2, WIDE - 2, 62, (x, y, ink) =>
        {
            const int TIED = 42;
            // Both curtains come from one formula, since only the distance to the nearer side
            // counts. They reach 34 in at the top, 12 just above the tie, 10 at the tie and 17 at
            // the hem.
            int fromTheSide = Math.Min(x, WIDE - 1 - x), reach = y < TIED ? 34 - y * y / 74 : 10 + (y - TIED) / 3;
            var valance = 9 + 4 * Math.Abs(Math.Sin(x * Math.PI / TILE));
            // The valance is tested first and so hangs in front. The folds divide by reach before
            // taking the remainder, which gives four rounds of shades 4, 3, 2 at any width, so the
            // folds gather at the tie.
            return y < valance ? y > valance - 2 ? "gold5" : y < 4 ? "gold4" : "blood3"
                : fromTheSide > reach ? ink
                : y is TIED or TIED + 1 ? "gold5"
                : new Ink(Material.Blood, fromTheSide == reach || y < valance + 2 ? 1 : 4 - fromTheSide * 12 / reach % 3);
        });
        var footlight = Stamp.Draw("a=gold6 b=rust4 c=gold4 d=gold2", "...a...\n..aab..\n.ccacd.\nccccddd\n.cdddd.");
        // They stand five rows high, right on the edge of the boards, and leave the middle free
        // for the steps.
        foreach (var x in (ReadOnlySpan<int>)[8, 22, 36, 85, 99, 113])
            stage.Draw(footlight, x, EDGE - 5);
        return new(stage.Outline()) { Plan = ["##....##", "#......#", "###..###"], Foot = (0, FOOT), IsFlat = true, Shines = true };
    }

    private static Thing Boat(int seed)
    {
        var paint = PAPERS[seed % PAPERS.Length];
        // The lantern takes the next paper after the paint, so it never has the colour of its own
        // boat. The water is drawn after the outline and stays without a rim.
        var boat = new Canvas(72, 66).Oval(34, 47, 28, 5, "earth2").Rect(32, 3, 3, 46, "earth4")
            .Area("36,6! 50,22 58,40! 36,40!", "bone5").Area("36,6! 42,24 42,40! 36,40!", "bone6").Area("30,12! 30,40! 12,40!", new(paint, 5))
            .Area("3,44! 18,50 50,50 67,42! 58,58! 12,58!", new(paint, 3)).Line(12, 56, 58, 56, new(paint, 2)).Line(10, 51, 60, 52, "bone6")
            .Line(64, 42, 66, 30, "earth4").Outline().Draw(Lantern(seed + 1), 63, 30).Row(8, 59, 54, "water5").Row(16, 61, 36, "water2");
        return new(boat) { Plan = Thing.Solid(4), Foot = (2, 62), Lamps = [(66, 33, 20)] };
    }

    /// <summary>Head Office, far out. It is the only thing in sight without a light.</summary>
    private static Thing Island() => new(new Canvas(70, 46).Oval(34, 40, 33, 4, "water2")
        .Area("4,39! 14,31 28,28 44,29 58,33 66,39!", "night2").Area("4,39! 14,31 28,28 26,39!", "night3")
        .Rect(31, 10, 8, 20, "night2").Rect(31, 10, 3, 20, "night3").Area("29,10! 35,1! 41,10!", "night2").Rect(33, 12, 4, 3, "night0")
        .Rect(40, 23, 11, 7, "night2").Row(8, 40, 54, "water4")) { Plan = [".##.", ".##.", "####"], Foot = (2, 46) };

    /// <summary>The soup. It has been nearly ready for a hundred years.</summary>
    private static Thing Copper()
    {
        // Only pixels of the soup's own gold are changed, so the copper's rim stays whole though
        // the box covers part of it. Hashing by blocks of three by two makes lumps instead of
        // single dots. The ladle comes afterwards and isn't speckled.
        var copper = new Canvas(72, 66).Rect(6, 46, 54, 16, "stone2").Row(6, 46, 54, "stone4").Rect(18, 51, 30, 11, "night0")
            .Oval(33, 32, 29, 19, "rust2").Oval(31, 30, 26, 17, "rust3").Oval(24, 30, 14, 11, "rust4").Oval(17, 32, 3, 5, "gold6")
            .Oval(33, 19, 27, 10, "rust5").Oval(33, 19, 24, 8, "rust1").Oval(33, 20, 23, 6.5, "gold4")
            .Map(12, 14, 42, 12, (x, y, ink) =>
                ink == (Ink)"gold4" ? Noise.Hash(x / 3, y / 2, 4) switch { < 0.08 => "leaf4", > 0.9 => "gold6", _ => ink } : ink)
            .Line(40, 20, 54, 2, "earth5").Line(41, 20, 55, 2, "earth3").Outline().ShadeOval(38, 62, 30, 3);
        // The fire fits the dark opening, which runs from x 18 to 47; the flames take 19 to 46.
        return Hearths.Burning(new(copper) { Plan = Thing.Solid(4, 2), Foot = (1, 64) }, 19, 50, 28, 12) with { Flame = 1.5 };
    }

    private static Thing Coppers()
    {
        var rack = new Canvas(50, 24).Rect(1, 1, 48, 2, "stone3");
        // The centre is 9 plus the radius, so every pan has its top at row 9, under its handle,
        // whatever its size.
        foreach (var (x, size) in (ReadOnlySpan<(int, double)>)[(8, 6.4), (21, 5.4), (32, 4.4), (42, 3.6)])
            rack.Rect(x - 1, 3, 2, 7, "gold3").Oval(x, 9 + size, size, size, "rust3").Oval(x - 0.6, 8.4 + size, size - 1.4, size - 1.4, "rust4")
                .Rect(x - 2, 7 + (int)size, 2, 2, "gold6");
        return Thing.Hanging(rack.Outline(), 14);
    }

    private static Thing Lanterns(int seed)
    {
        var rack = new Canvas(48, 26).Rect(0, 1, 48, 2, "earth3");
        // The cords are 3, 8, 13, 7, 12 and 6 long, six different drops without any dice. Each
        // starts at row 3 and ends where its lantern begins. The glass is swapped from sky to
        // gold, so these look lit at any hour.
        for (var i = 0; i < 6; i++)
            rack.Column(4 + i * 8, 3, 3 + i * 5 % 11, "night1").Draw(Lantern(i + seed).Map(Palette.Swap("sky>gold")), 1 + i * 8, 6 + i * 5 % 11);
        return Thing.Hanging(rack, 14, shines: true) with { Flame = 0.9 };
    }

    private static Thing Adrift(int seed)
    {
        var (water, dice) = (new Canvas(30, 22), new Dice(seed));
        // Seven rows apart and four high, the letters can't overlap. Eight wide and at most 21 in,
        // they stay on the canvas.
        for (var i = 0; i < 3; i++)
            water.Draw(Stamp.Draw("a=bone6 b=bone4 r=blood4 w=teal5", ".baaaab.\n.abrbaa.\nwaaaaaaw\n.wwwwww."), dice.Roll(0, 21), i * 7);
        return Thing.Lying(water);
    }
}

/// <summary>Shallows along whatever it is laid on, and long dark waves farther out.</summary>
internal sealed class Swell : Ground
{
    public override bool Flows => true;

    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) =>
    {
        // Stretched ten times farther across than down, the noise gives long flat streaks. The
        // small addition on odd rows frays their edges.
        var wave = Noise.At(x / 50.0, y / 5.0, seed) + y % 2 * 0.08;
        // The field is read one tile higher up, which moves the shallows down by a tile. The wave
        // pushes their edge about: at 0 the field must be above -10, at 0.5 only above -22. The
        // shallows are tested first, so no dark wave falls on them.
        return inside[x, y - Landscape.TILE] + wave * 24 > -10 ? old.Step(1) : wave + Noise.At(x / 150.0, y / 90.0, seed + 1) * 0.4 < 0.4 ? old.Step(-1) : old;
    });
}

/// <summary>Beams and a border, laid in the paving round the monument long before anybody knew what it was for.</summary>
internal sealed class Rays(float middleX, float middleY) : Ground
{
    private const int BEAMS = 12;

    public override float Rough => 0;

    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) =>
    {
        if (!inside.Has(x, y))
            return old;
        // Measured in tiles from the middle. Stretching the vertical by 1.6 flattens the whole
        // pattern, as if seen at a slant.
        double across = x / (double)Landscape.TILE - middleX, down = (y / (double)Landscape.TILE - middleY) * 1.6;
        // Adding a whole turn keeps the angle positive for the remainder. The result is 0 along
        // the middle of a beam and 0.5 halfway between two; straight to the right is such a
        // halfway line.
        var offTheBeam = Math.Abs((Math.Atan2(down, across) / Math.Tau + 1) * BEAMS % 1 - 0.5);
        // The border is whatever lies less than 5 inside the edge. A beam narrows with distance:
        // within about 1.4 tiles the limit is over 0.5 and all is gold, at 4 it is 0.28, and past
        // 7.3 no gold is left.
        return inside[x, y] < 5 ? old.As(Material.Night).Step(-1)
            : offTheBeam < 0.62 - double.Hypot(across, down) * 0.085 ? old.As(Material.Gold) : old.As(Material.Bone).Step(-1);
    });
}
