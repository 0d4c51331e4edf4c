/*
 * Paints what hangs on walls and wraps each picture as a Thing. The table pairs names with
 * factories that take a seed, though just the paintings and notices use theirs. Each drawer paints
 * on a Canvas from back to front and outlines it when the main shape is done, as whatever is drawn
 * later gets no outline from that call. Windows, the barred one and the sconce go to Thing.Hanging
 * directly; pieces measured in tiles go through Across, which adds their plan and foot. The plain
 * and arched windows call themselves once more for their night picture.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What is in and on the walls of rooms. All of it is put on the wall's lowest tile, right above the floor.</summary>
internal static class Hangings
{
    private const int TILE = Landscape.TILE;

    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("window", _ => Window()),
        Stock.As("curtained window", _ => Window(curtains: Material.Blood)),
        Stock.As("night window", _ => Window(curtains: Material.Violet, isNight: true)),
        Stock.As("tall window", _ => ArchedWindow()),
        Stock.As("barred window", _ => BarredWindow()),
        Stock.As("tapestry", _ => Tapestry(2, Material.Blood, "stamp-crown")),
        Stock.As("landscape", seed => Painting(2, seed)),
        Stock.As("small landscape", seed => Painting(1, seed)),
        Stock.As("wall shelf", _ => Board(2, "jug plates jar")),
        Stock.As("pans", _ => Hooks(2, "pan ladle herbs onions")),
        Stock.As("notices", seed => Notices(2, seed)),
        Stock.As("sconce", _ => Sconce()),
    ];

    public static Thing Window(int high = 18, Material? curtains = null, bool isNight = false, Material frame = Material.Earth)
    {
        // LEFT is the room on either side of the frame, where curtains spread. The canvas is 32
        // wide and the frame covers columns 6 to 25.
        const int WIDE = 20, LEFT = 6;
        var window = new Canvas(WIDE + 2 * LEFT, high + 6).Rect(LEFT, 2, WIDE, high, new(frame, 4)).Row(LEFT, 2, WIDE, new(frame, 5));
        // Glass fills columns 8 to 23, so the upright of columns 15 and 16 is in its middle. The
        // sky functions get canvas coordinates, not ones counted from the glass.
        window.Map(LEFT + 2, 4, WIDE - 4, high - 4, (x, y, _) =>
            x is LEFT + 9 or LEFT + 10 || y == 1 + high / 2 ? new(frame, x == LEFT + 9 ? 4 : 2) : isNight ? Night(x, y, high) : Day(x, y, high));
        window.Row(LEFT - 1, high + 1, WIDE + 2, new(frame, 5)).Row(LEFT - 1, high + 2, WIDE + 2, new(frame, 2));
        if (curtains is { } cloth)
        {
            // Curtains narrow in a curve down to the tie and widen slowly below it. With high = 18
            // the tie is row 12: the cloth is 9 wide at row 2, 5 at row 11, 4 at the tie and 7 at
            // row 22. The right side mirrors the left, and columns 0 and 31 stay free for the
            // outline.
            var tie = high * 2 / 3;
            for (var y = 2; y < high + 5; y++)
                for (var x = 0; x < (y < tie ? 9 - 5 * y * y / (tie * tie) : 4 + (y - tie) / 3); x++)
                    window[1 + x, y] = window[window.Width - 2 - x, y] = y == tie ? "gold5" : new Ink(cloth, (x % 3) switch { 0 => 3, 1 => 4, _ => 2 });
            window.Row(1, 1, window.Width - 2, "gold4");
        }
        var thing = Thing.Hanging(window.Outline(), 6);
        // The night call returns before it reaches the recursion, so this goes one level deep.
        // Pass on every parameter that changes the drawing, or the two pictures won't match.
        return isNight ? thing : thing with { Beam = (WIDE, high * 3), Shines = true, AtNight = Window(high, curtains, isNight: true, frame).Picture };
    }

    /// <param name="glass">Stained, in this colour among others.</param>
    public static Thing ArchedWindow(int high = 34, Material stone = Material.Stone, Material? glass = null, bool isNight = false)
    {
        const int HALF = 11;
        var window = new Canvas(2 * HALF + 2, high + 2).Map(1, 1, 2 * HALF, high, (x, y, _) =>
        {
            // Above row 12 this is the distance from the arch's centre, in units of HALF. From row
            // 12 down the vertical part is 0, which leaves straight sides.
            double across = (x - 0.5 - HALF) / HALF, round = double.Hypot(across, Math.Max(0, HALF + 1 - y) / (double)HALF);
            // The first match wins, from the outside in: nothing, stone, dark leading, then glass.
            // On the straight sides, columns 1 and 2 are stone, column 3 is leading and glass
            // begins at column 4. The 80 keeps x - y from going negative, where integer division
            // would make one stripe too broad. Day gets high + 8 so that its leaves fall below the
            // glass.
            return round > 1 ? Ink.None
                : round > 0.8 || y > high - 2 ? new(stone, across < 0 || y == high - 1 ? 5 : 4)
                : round > 0.72 || x is HALF or HALF + 1 || y % 9 == 2 ? new(stone, 1)
                : glass is { } stain ? new(((x + y) / 4 + (x - y + 80) / 4) % 3 == 0 ? Material.Gold : stain, isNight ? 3 : (x + y) / 4 % 2 + 4)
                : isNight ? Night(x, y, high) : Day(x, y, high + 8);
        });
        var thing = Thing.Hanging(window.Outline(), 9, shines: true);
        return isNight ? thing : thing with { Beam = (22, high * 5 / 2), AtNight = ArchedWindow(high, stone, glass, isNight: true).Picture };
    }

    /// <summary>Cloth on a rod, with a ware or an item's icon for its emblem.</summary>
    public static Thing Tapestry(int tiles, Material cloth, string emblem, int high = 26)
    {
        var wide = tiles * TILE + (tiles == 1 ? 6 : 0);
        var tapestry = new Canvas(wide, high + 2).Map(2, 3, wide - 4, high - 2, (x, y, _) =>
        {
            // The lower edge hangs to row high in the middle and rises in steps towards the sides.
            // The switch below goes by the distance to the nearest side or hem, so the top has no
            // border; the rod covers it.
            var hem = high - Math.Abs(x * 2 + 1 - wide) * 4 / wide;
            return Math.Min(Math.Min(x - 2, wide - 3 - x), hem - y) switch
            {
                < 0 => Ink.None,
                0 => y == hem ? x % 2 == 0 ? "gold5" : "gold3" : new Ink(cloth, 2),
                1 => "gold4",
                _ => new Ink(cloth, y < 5 || x % 7 == 6 ? 2 : 3),
            };
        }).Row(1, 1, wide - 2, "gold5").Row(1, 2, wide - 2, "gold3");
        var picture = Wares.Picture(emblem);
        return Across(tapestry.Outline().Draw(picture, (wide - picture.Width) / 2, (high - picture.Height) / 2 + 1), tiles, 5);
    }

    /// <summary>Hills under some sky, in a gilt frame.</summary>
    public static Thing Painting(int tiles, int seed)
    {
        const int HIGH = 15;
        var wide = tiles * TILE - tiles * 2;
        // Sky and hill are picked as a pair, so a new colour scheme needs both.
        var (sky, hill) = new Dice(seed + 3)
            .Pick((Material.Sky, Material.Leaf), (Material.Rose, Material.Violet), (Material.Gold, Material.Moss), (Material.Night, Material.Teal));
        var painting = new Canvas(wide + 2, HIGH + 2)
            .Rect(1, 1, wide, HIGH, "gold3")
            .Rect(1, 1, wide - 1, HIGH - 1, "gold5")
            .Frame(2, 2, wide - 2, HIGH - 2, "gold2");
        // Tested from near to far: front hill, back hill, sun, sky. That is how the hills can hide
        // the sun.
        painting.Map(3, 3, wide - 4, HIGH - 4, (x, y, _) =>
            y > 9 + Noise.At(x / 6.0, 1, seed) * 4 ? new(hill, 2) : y > 5 + Noise.At(x / 5.0, 5, seed) * 6 ? new(hill, 4)
            : double.Hypot(x - wide * 0.7, y - 5) < 1.6 ? "gold6" : new Ink(sky, y < 5 ? 4 : 5));
        return Across(painting.Outline(), tiles, 14);
    }

    /// <summary>A board on brackets, with wares on it.</summary>
    public static Thing Board(int tiles, string wares, Material wood = Material.Earth)
    {
        const int TOP = 14;
        var wide = tiles * TILE;
        var board = new Canvas(wide, TOP + 7).Row(1, TOP, wide - 2, new(wood, 5)).Row(1, TOP + 1, wide - 2, new(wood, 3));
        board.Rect(4, TOP + 2, 2, 3, new(wood, 2)).Rect(wide - 6, TOP + 2, 2, 3, new(wood, 2));
        // Wares are set after the outline, with their feet on the board's lower row.
        return Across(board.Outline().Set(wares, 1, wide - 2, TOP + 1), tiles, 10);
    }

    /// <summary>A rail with wares hanging from it.</summary>
    public static Thing Hooks(int tiles, string wares, Material wood = Material.Earth)
    {
        var wide = tiles * TILE;
        var rail = new Canvas(wide, 18).Row(1, 1, wide - 2, new(wood, 4)).Row(1, 2, wide - 2, new(wood, 2)).Outline();
        return Across(rail.Set(wares, 0, wide, 2, isHung: true), tiles, 10);
    }

    /// <summary>Papers pinned over papers.</summary>
    public static Thing Notices(int tiles, int seed)
    {
        var wide = tiles * TILE;
        var board = new Canvas(wide, 19).Rect(1, 1, wide - 2, 17, "earth4").Rect(2, 2, wide - 4, 15, "earth2").Outline();
        var dice = new Dice(seed + 11);
        // Papers are 6 wide, so a step of 5 laps one over the last. The bound keeps the furthest
        // shadow in column wide - 3, inside the board's rim.
        for (var x = 3; x < wide - 8; x += dice.Roll(5, 7))
        {
            // Listing bone6 twice doubles its chance.
            var (y, paper) = (dice.Roll(3, 8), dice.Pick<Ink>("bone6", "bone6", "gold5", "rose5", "sky5"));
            board.Rect(x + 1, y + 1, 6, 8, "earth1")
                .Rect(x, y, 6, 8, paper)
                .Row(x + 1, y + 3, 4, paper.Step(-2))
                .Row(x + 1, y + 5, 3, paper.Step(-2))[x + 3, y] = "blood3";
        }
        return Across(board, tiles, 10);
    }

    private static Thing BarredWindow()
    {
        var window = new Canvas(20, 16).Rect(1, 1, 18, 14, "stone4").Row(1, 13, 18, "stone5").Rect(3, 3, 14, 9, "stone1");
        window.Map(4, 4, 12, 8, (x, y, _) => x % 4 == 2 ? "stone1" : x + y < 16 ? "gold6" : "sky5");
        var thing = Thing.Hanging(window.Outline(), 15);
        // Only the glass is gold or sky, so swapping those two colours makes the night picture
        // without drawing it again. The copy leaves the day picture as it is.
        return thing with { Beam = (14, 44), Shines = true, AtNight = thing.Picture.Copy().Map(Palette.Swap("gold>night-4 sky>night-3")) };
    }

    private static Thing Sconce()
    {
        var sconce = Stamp.Draw("a=gold5 b=gold3 k=gold1", "........\n.kaaabk.\n..kabk..\n...kbk..\n..kabk..\n...kk...");
        // The taper is drawn second, so its foot covers the bracket where they meet.
        return Thing.Hanging(new Canvas(8, 16).Draw(sconce, 0, 9).Draw(Wares.Picture("taper"), 1, 0), 13, shines: true) with { Flame = 0.75 };
    }

    /// <summary>
    /// Centres the picture on its tiles: whatever is wider than them hangs over by half on each
    /// side. A tapestry of one tile is 6 wider, which gives 3; a painting of two tiles is 2
    /// narrower, which gives -1.
    /// </summary>
    private static Thing Across(Canvas picture, int tiles, int high) =>
        Thing.Hanging(picture, high) with { Plan = [new string('.', tiles)], Foot = ((picture.Width - tiles * TILE) / 2, picture.Height + high) };

    /// <summary>
    /// Leaves start a row lower in every other group of three columns. Above them, diagonals where
    /// x + y leaves 3, 4 or 6 after division by 14 make a broad and a thin gleam.
    /// </summary>
    private static Ink Day(int x, int y, int high) => y > high - 4 + x / 3 % 2 ? "leaf4" : (x + y) % 14 is 3 or 4 or 6 || y < 6 ? "sky6" : "sky5";

    /// <summary>No stars: it may be raining. But somebody else is always up.</summary>
    private static Ink Night(int x, int y, int high) => y < high * 2 / 3 - x / 5 % 2 * 2 ? "night1" : y < high - 3 && Noise.Hash(x, y, 7) < 0.09 ? "gold5" : "night2";
}
