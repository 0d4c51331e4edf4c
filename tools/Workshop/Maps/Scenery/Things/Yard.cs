/*
 * Builds the things of yards and markets, offered as a table of names with functions that paint on
 * demand. Small stamps, such as the clothes and the cabbage, are made once and copied into each
 * picture, while the rest is computed on a fresh Canvas. Roof and awning get a canvas of their
 * own, cast their shade on what stands below, and only then are drawn over it. Outline follows
 * once the solid parts are joined, and ground shade comes after that.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Larger things that stand about and tell who lives here.</summary>
internal static class Yard
{
    /// <summary>
    /// The functions run only when called, so this table may stand above the stamps they use. The
    /// great cask is likewise looked up in Stock at that moment and not while the table is being
    /// built.
    /// </summary>
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("well", _ => Well()),
        Stock.As("fruit stall", _ => Stall(Material.Blood, "blood gold leaf rose")),
        Stock.As("cabbage stall", _ => Stall(Material.Leaf, "leaf moss leaf teal")),
        Stock.As("fish stall", _ => Stall(Material.Water, "stone sky bone water")),
        Stock.As("washing", _ => Washing()),
        Stock.As("ladder", _ => Ladder()),
        Stock.As("great cask", _ => Stock.Find("great barrel")),
        Stock.As("cabbage bed", _ => Cabbages(3)),
        Stock.As("long cabbage bed", _ => Cabbages(5)),
    ];

    private const string CLOTH = "a=bone6 b=bone5 c=stone5 r=blood4 s=blood3 R=blood5 w=water4 v=water3 W=water5 g=gold5 h=gold4 p=rose5 q=rose4 k=earth2";

    private static readonly Canvas
        _sheet = Stamp.Draw(CLOTH, """
            kaaaaaaaaaaaaabk
            aaaabaaaabaaaabb
            aaaabaaaabaaaabb
            aaaabaaaabaaaabc
            aaabbaaaabaaabbc
            aaabaaaabbaaabbc
            aaabaaaabaaaabbc
            aabbaaaabaaabbcc
            aabaaaabbaaabbcc
            aabaaaabaaaabbcc
            .bbbbaabbbbabbc.
            ......bb...bb...
            """),
        _shirt = Stamp.Draw(CLOTH, """
            ..kWwwwwwwk..
            .Wwwwwwwwwwv.
            Wwwwwwwwwwwvv
            Wwwwwwwwwvwvv
            wwvWwwwwvvvwv
            wv.Wwwwwvv.vv
            ...Wwwwwvv...
            ...Wwwwwvv...
            ...Wwwwwvv...
            ...wwvwwvv...
            """),
        _trousers = Stamp.Draw(CLOTH, """
            kRrrrrrsk
            Rrrrrrrss
            Rrrrsrrss
            Rrrs.rrss
            Rrrs.rrss
            Rrrs.rrss
            Rrrs.rrss
            rrss.rsss
            """),
        _sock = Stamp.Draw(CLOTH, """
            kgk
            ggh
            ppq
            ggh
            ggggh
            .hhh.
            """);

    /// <summary>
    /// Read once, when the class is initialised. An exception here would make the whole class
    /// unusable, not just the cabbage beds.
    /// </summary>
    private static readonly Canvas _cabbage = Drawn.Pictures("yard.things.txt")["cabbage"];

    /// <summary>A round stone ring, a little tiled roof, winch and bucket.</summary>
    private static Thing Well()
    {
        var well = new Canvas(48, 48);
        well.Map((x, y, _) =>
        {
            // Measured from pixel centres: the ring is centred on x 20 with radius 15, and its top
            // and bottom are ellipses 11 rows apart. A value of 1 marks the edge.
            double across = (x + 0.5 - 20) / 15, top = (y + 0.5 - 28) / 6, low = (y + 0.5 - 39) / 6;
            bool isRim = across * across + top * top <= 1, isSide = Math.Abs(across) <= 1 && y is >= 28 and < 39 || across * across + low * low <= 1;
            // The rim is tested first because it overlaps the side. Inside it a smaller ellipse,
            // about 12.5 by 3.7, is the opening: far wall above row 26, a dark line, then water.
            if (isRim)
                return across * across * 1.45 + (y + 0.5 - 28) * (y + 0.5 - 28) / 14 <= 1
                    ? y < 26 ? "stone1" : y < 28 ? "water1" : x < 18 ? "water4" : "water2"
                    : across < -0.3 || y < 25 ? "stone6" : across > 0.6 ? "stone4" : "stone5";
            if (!isSide)
                return Ink.None;
            // Depth is counted from the curved front of the rim, so the courses of stone, 4 rows
            // each, bend with it.
            var down = y - 28 - 6 * Math.Sqrt(Math.Max(0, 1 - across * across));
            var row = (int)(down / 4);
            // The angle makes stones about 3 pixels long in the middle and shorter towards the
            // sides. Odd courses shift by 0.5 / 1.6, roughly a third of a stone.
            var round = (Math.Asin(Math.Clamp(across, -1, 1)) * 8 + (row & 1) * 0.5 + 10) / 1.6;
            var shade = (across < -0.35 ? 5 : across < 0.35 ? 4 : 3) - (Noise.Hash((int)round, row, 3) < 0.25 ? 1 : 0);
            // Joints are two shades darker than their stone but never below 1: a dark stone of
            // shade 2 would otherwise reach 0.
            return new(Material.Stone, down - row * 4 < 1 || round - (int)round < 0.11 ? Math.Max(1, shade - 2) : shade);
        });
        Post(well, 5, 10, 21);
        Post(well, 32, 10, 21);
        well.Row(8, 17, 24, "earth4").Row(8, 18, 24, "earth2").Row(35, 17, 3, "stone3").Column(37, 18, 4, "stone3").Row(38, 21, 2, "earth4");
        well.Column(19, 17, 5, "bone5")
            .Column(20, 17, 5, "bone3")
            .Draw(Stamp.Draw("k=earth1 w=earth5 v=earth4 u=earth3 i=stone3", "kkkkkkkk\nkwvvvuuk\nkiiiiiik\nkwvvvuuk\n.kvvuuk.\n..kkkk.."), 16, 21);
        var roof = new Canvas(48, 48);
        // The function returns a place on the tiled surface, or null outside the roof. The roof
        // widens downwards, from x 5 to 35 at row 3 to x 2 to 38 at row 13.
        new TileRoof().Tile(roof, (x, y) => y is >= 3 and < 14 && x >= 2 + (13 - y) / 3 && x < 39 - (13 - y) / 3 ? (x, y - 3) : null, x => x > 32 ? -1 : 0, 5);
        roof.Row(5, 2, 26, "rust5").Row(31, 2, 5, "rust4").Row(5, 3, 31, "rust3");
        // The shade must be cast before the roof is drawn on, while the well is still a picture of
        // its own.
        Roof.CastOn(well, roof, 3);
        return Thing.Standing(well.Draw(roof, 0, 0).Outline().ShadeOval(26, 41, 18, 5), 2);
    }

    /// <summary>A counter under a striped awning. Whoever sells stands on the tile behind it.</summary>
    private static Thing Stall(Material stripes, string wares)
    {
        const int TOP = 44, FOOT = 56, WIDE = 43;
        var stall = new Canvas(48, 64);
        Post(stall, 3, 14, FOOT - 14);
        Post(stall, 37, 14, FOOT - 14);
        stall.Row(2, TOP, 39, "earth5").Row(2, TOP + 1, 39, "earth4").Row(2, TOP + 2, 39, "earth1");
        for (var x = 2; x < 41; x++)
            stall.Column(x, TOP + 3, FOOT - TOP - 3, (x % 8) switch { 1 => "earth1", 2 => "earth4", _ => "earth3" });
        stall.Rect(2, FOOT - 2, 39, 2, "earth2");
        // Each word must name a Material, in any case, or Enum.Parse throws. Four boxes of 9
        // pixels fill the counter from 4 to 39; a fifth would stick out.
        var boxes = wares.Split(' ');
        for (var box = 0; box < boxes.Length; box++)
        {
            var ware = Enum.Parse<Material>(boxes[box], true);
            stall.Rect(4 + box * 9, TOP - 4, 9, 4, new(ware, 2));
            for (var row = 0; row < 3; row++)
                for (var i = 0; i < (row == 2 ? 2 : 3); i++)
                {
                    // Wares pile up as rows of 3, 3 and 2, the top row moved in by a pixel. Gold
                    // and Bone start one shade brighter. The five pixels of a piece run from shade
                    // + 1 down to shade - 2, so the base must leave room both ways.
                    int x = 4 + box * 9 + i * 3 + (row == 2 ? 1 : 0), y = TOP - 1 - row * 2, shade = ware is Material.Gold or Material.Bone ? 5 : 4;
                    (stall[x, y], stall[x + 1, y], stall[x, y + 1], stall[x + 1, y + 1],
                        stall[x + 2, y + 1]) = (new(ware, shade + 1), new(ware, shade), new(ware, shade), new(ware, shade - 1), new(ware, shade - 2));
                }
        }
        var awning = new Canvas(48, 64);
        for (var y = 3; y < 20; y++)
        {
            // The awning is 4 pixels narrower on each side at row 3 and reaches full width by row
            // 13.
            var inset = Math.Max(0, (15 - y) / 3);
            for (var x = inset; x < WIDE - inset; x++)
            {
                // Scaling back to the full width makes the stripes taper towards the top instead
                // of being cut off. At row 3, x 38 counts as place 41.
                int place = (x - inset) * WIDE / (WIDE - 2 * inset), light = y < 6 ? 1 : y >= 15 ? -1 : 0;
                // The last row leaves out both edge pixels of each stripe, which gives a scalloped
                // hem.
                if (y < 19 || place % 5 is not (0 or 4))
                    awning[x, y] = place / 5 % 2 == 0 ? new(stripes, 4 + light) : new(Material.Bone, light < 0 ? 5 : 6);
            }
        }
        Roof.CastOn(stall, awning, 3);
        stall.Draw(awning, 0, 0).Outline().Shade((x, y) => y is > FOOT - 2 and < FOOT + 4 && x > 4 && x < 47 - (FOOT + 3 - y) / 2);
        return new(stall) { Plan = ["###"], Foot = (-2, FOOT + 3) };
    }

    private static Thing Washing()
    {
        const int LEFT = 4, RIGHT = 82;
        var line = new Canvas(96, 48);
        foreach (var x in (ReadOnlySpan<int>)[LEFT, RIGHT])
        {
            Post(line, x, 6, 35);
            line.Row(x - 3, 8, 9, "earth4").Row(x - 3, 9, 9, "earth2");
        }
        Hang(_sheet, 12);
        Hang(_shirt, 31);
        Hang(_sock, 47);
        Hang(_sock, 53);
        Hang(_trousers, 60);
        Hang(_sock, 73);
        line.Outline();
        // The rope is drawn after the outline so that it gets none itself. It fills only places
        // that are empty or have nothing beneath, and so passes behind the cloth.
        for (var x = LEFT + 3; x < RIGHT; x++)
            if (!line.Has(x, Sag(x)) || line[x, Sag(x) + 1].IsNone)
                line[x, Sag(x)] = "bone2";
        // The shade of the washing lies flat on the grass, moved to the right.
        var cloth = line.Copy();
        // Every second row of washing is read, from 14 to 28, which flattens the shade to half its
        // height. Reading from the copy keeps new shade from counting as cloth. Rows 40 and 41 add
        // the shade of the poles.
        line.Shade((x, y) => y is >= 37 and < 46 && x is > 12 and < 90 && (y - 37) * 2 + 12 > 13 && cloth.Has(x - 5, (y - 37) * 2 + 12)
            || y is 40 or 41 && x is > LEFT + 2 and < LEFT + 9 or > RIGHT + 2 and < RIGHT + 10 && y is 40 or 41);
        return new(line) { Plan = ["#....#"], Foot = (-2, 44) };

        // Height of the rope: row 10 at x 6 and x 84, row 13 halfway at x 45.
        static int Sag(int x) => 10 + (int)Math.Round(3 * Math.Sin(Math.PI * (x - 6) / 78.0));

        // Each column is lowered by the rope's sag at that place, so cloth follows the curve.
        // Empty pixels are skipped and leave the canvas as it was.
        void Hang(Canvas piece, int left)
        {
            for (var x = 0; x < piece.Width; x++)
                for (var y = 0; y < piece.Height; y++)
                    if (piece.Has(x, y))
                        line[left + x, Sag(left + x) + y] = piece[x, y];
        }
    }

    private static Thing Ladder()
    {
        var ladder = new Canvas(20, 36);
        for (var y = 1; y < 33; y++)
        {
            // The ladder leans: its left edge moves from x 2 at the foot to x 8 at the top, one
            // pixel every five rows. A rung also paints the row below, whose side rails are then
            // painted over it on the next turn.
            var x = 2 + (32 - y) / 5;
            if (y % 5 == 2)
                ladder.Row(x + 2, y, 7, "earth5").Row(x + 2, y + 1, 7, "earth2");
            (ladder[x, y], ladder[x + 1, y], ladder[x + 8, y], ladder[x + 9, y]) = ("earth5", "earth3", "earth4", "earth2");
        }
        return Thing.Standing(ladder.Outline().Shade((x, y) => y is > 30 and < 34 && x is > 3 and < 18));
    }

    private static Thing Cabbages(int tiles)
    {
        var wide = tiles * Landscape.TILE;
        var bed = new Canvas(wide, 16);
        // The first and last rows are dark and a pixel shorter at each end, which rounds the
        // corners. Between them the furrows repeat every four rows.
        for (var y = 2; y < 15; y++)
            bed.Row(y is 2 or 14 ? 1 : 0, y, y is 2 or 14 ? wide - 2 : wide,
                y is 2 or 14 ? "earth1" : (y % 4) switch { 0 => "earth1", 1 => "earth3", _ => "earth2" });
        // Cabbages stand 11 pixels apart and alternate between rows 4 and 5. A bed 48 pixels wide
        // holds four, at x 2, 13, 24 and 35.
        for (var x = 2; x < wide - 8; x += 11)
            bed.Draw(_cabbage, x, 4 + x / 11 % 2);
        return new(bed) { Plan = [new string('#', tiles)], Foot = (0, 16) };
    }

    /// <summary>
    /// Three columns from light to dark, covering x to x + 2. It paints straight onto the caller's
    /// canvas, so whatever should hide the post must be drawn later.
    /// </summary>
    private static void Post(Canvas canvas, int x, int y, int high) =>
        canvas.Column(x, y, high, "earth4").Column(x + 1, y, high, "earth3").Column(x + 2, y, high, "earth2");
}
