/*
 * Draws the city's book-like buildings and small things, each as a Thing with a picture, the tiles
 * it takes up and sometimes lamps. All offers the smaller ones by name, while Cabinet, Stacks and
 * GreatArchive are called directly because they need measures, or are one of a kind. They share
 * the helpers below: Book draws roofs, piles and loose volumes, and Label writes the letter plates
 * in the language of the edition.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Velharth is filed rather than built: people live in drawers, under books.</summary>
internal static class CityThings
{
    /// <summary>
    /// DRAWER is the height of one storey and COVER that of the book that serves as the roof.
    /// </summary>
    private const int TILE = Landscape.TILE, DRAWER = 28, COVER = 34;

    /// <summary>
    /// The makers take a seed for variety; those that always look alike ignore it. The table holds
    /// functions, so nothing is drawn until a maker is called.
    /// </summary>
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("inkwell fountain", _ => Inkwell()),
        Stock.As("stepping book", SteppingBook),
        Stock.As("pile of books", Pile),
        Stock.As("drifting pages", Pages),
        Stock.As("punt", seed => Punt(Material.Leather, "papers")),
        Stock.As("shop punt", seed => Punt(Material.Blood, "bottle")),
        Stock.As("floating lamp", _ => FloatingLamp()),
        Stock.As("mooring post", _ => MooringPost()),
    ];

    /// <summary>The letters on the drawers, and those that stand there for Japanese readers. Both lack the one that was taken downstairs.</summary>
    private const string ALPHABET = "ABCDEFHIKLOPRSTUVXYZ", KANA = "あいうえおかきけたてとにねのひふほまやわ";

    /// <summary>
    /// Five rows of three pixels, parted by slashes, with k for ink. The same letters have to be
    /// here as in ALPHABET.
    /// </summary>
    private static readonly Dictionary<char, string> LETTERS = new()
    {
        ['A'] = ".k./k.k/kkk/k.k/k.k", ['B'] = "kk./k.k/kk./k.k/kk.", ['C'] = ".kk/k../k../k../.kk", ['D'] = "kk./k.k/k.k/k.k/kk.",
        ['E'] = "kkk/k../kk./k../kkk", ['F'] = "kkk/k../kk./k../k..", ['H'] = "k.k/k.k/kkk/k.k/k.k", ['I'] = "kkk/.k./.k./.k./kkk",
        ['K'] = "k.k/k.k/kk./k.k/k.k", ['L'] = "k../k../k../k../kkk", ['O'] = ".k./k.k/k.k/k.k/.k.", ['P'] = "kk./k.k/kk./k../k..",
        ['R'] = "kk./k.k/kk./k.k/k.k", ['S'] = ".kk/k../.k./..k/kk.", ['T'] = "kkk/.k./.k./.k./.k.", ['U'] = "k.k/k.k/k.k/k.k/kkk",
        ['V'] = "k.k/k.k/k.k/k.k/.k.", ['X'] = "k.k/k.k/.k./k.k/k.k", ['Y'] = "k.k/k.k/.k./.k./.k.", ['Z'] = "kkk/..k/.k./k../kkk",
    };

    /// <param name="drawers">A letter for each storey, from the top. Behind a small one everybody is out.</param>
    public static Thing Cabinet(int tiles, string drawers, Material wall, Material cover)
    {
        // The height follows from the storeys: two letters give 34 + 2 * 28 + 8 = 98 pixels.
        int wide = tiles * TILE, foot = COVER + drawers.Length * DRAWER + 8;
        var house = new Canvas(wide + 4, foot + 3).Rect(4, COVER, wide - 4, foot - COVER, new(wall, 3)).Column(4, COVER, foot - COVER, new(wall, 5))
            .Rect(4, foot - 5, wide - 4, 5, "stone3").Row(4, foot - 5, wide - 4, "stone5").Row(4, foot - 1, wide - 4, "teal2");
        var lamps = new List<(int, int, int)>();
        foreach (var (storey, letter) in drawers.Index())
        {
            // Storeys count from the top, so the first begins at 38 and the next at 66.
            int top = COVER + 4 + storey * DRAWER, middle = wide / 2 + 2;
            house.Rect(8, top, wide - 12, DRAWER - 3, new(wall, 5)).Frame(7, top - 1, wide - 10, DRAWER - 1, new(wall, 1))
                .Row(8, top, wide - 12, new(wall, 6)).Row(8, top + DRAWER - 4, wide - 12, new(wall, 4)).Column(wide - 5, top, DRAWER - 3, new(wall, 4))
                .Draw(Label($"{char.ToUpperInvariant(letter)}"), middle - 6, top + 3)
                .Rect(middle - 7, top + 16, 14, 3, "gold4").Row(middle - 7, top + 16, 14, "gold6").Row(middle - 5, top + 19, 10, new(wall, 2));
            // Both windows are equally far from the middle, which is at wide / 2 + 2 because the
            // wall begins at pixel 4.
            foreach (var x in (ReadOnlySpan<int>)[17, wide - 13])
            {
                house.Rect(x - 6, top + 4, 12, 15, "earth2").Rect(x - 5, top + 5, 10, 13, "sky4").Rect(x - 5, top + 5, 4, 5, "sky5")
                    .Column(x, top + 5, 13, "earth2").Row(x - 5, top + 11, 10, "earth2").Row(x - 7, top + 19, 14, "stone6");
                // Case decides only about light. For "aB" both plates show capitals, but only the
                // lower storey gets its two lamps.
                if (char.IsUpper(letter))
                    lamps.Add((x, top + 11, 18));
            }
        }
        // Drawn last, and wider than the wall, so that the cover hangs over it like eaves.
        house.Draw(Book(wide + 2, COVER, cover), 1, 2);
        return new(house.Outline()) { Plan = Thing.Solid(tiles, foot / TILE), Foot = (2, foot + 1), Lamps = [.. lamps] };
    }

    /// <summary>A block of the archive: shelves to the street, and on top whatever nobody could put back.</summary>
    /// <param name="isDrowned">The water stands at its lowest board.</param>
    public static Thing Stacks(int tiles, int deep, string label, bool isDrowned = false)
    {
        // The front has room for three shelves: boards come 14, 27 and 40 pixels below the eaves,
        // and the next would be past 42.
        const int FRONT = 42, BOARD = 13;
        int wide = tiles * TILE, foot = deep * TILE + 4, eaves = foot - FRONT;
        // The seed comes from the arguments, so the same block is built from the same throws each
        // time. Every throw also shifts those after it: one more roll near the top changes all the
        // books below.
        var dice = new Dice(tiles * 7 + deep + label.Sum(letter => letter));
        var block = new Canvas(wide + 2, foot + 4).Rect(1, 1, wide, eaves, "leather3")
            .Map((x, y, ink) => y % 6 == 0 && Noise.Hash(x / 9, y, 1) < 0.8 ? ink.Step(-1) : ink).Frame(1, 1, wide, eaves, "leather5");
        // Books left on the roof, in rows of 13 pixels. A row is begun only if 12 more pixels fit
        // above the front; at 26 pixels of roof that is a single row, at y 4.
        for (var y = 4; y + 12 < eaves; y += 13)
            for (var x = 4 + dice.Roll(0, 8); x + 16 < wide; x += dice.Roll(15, 30))
                block.Draw(dice.Chance(0.7) ? Book(dice.Roll(11, 14), 10, Binding(dice)).Outline() : Page(), x, y + dice.Roll(0, 2));
        // Painted after the roof, so the front covers whatever hangs down over the eaves.
        block.Rect(1, eaves, wide, FRONT, "leather2").Row(1, eaves, wide, "leather6");
        for (var board = eaves + BOARD + 1; board < foot; board += BOARD)
        {
            block.Rect(3, board - 11, wide - 4, 11, "night0").Row(2, board, wide - 2, "leather5");
            // The width is thrown inside the loop and used to step on to the next book. Now and
            // then three pixels stay empty, as if a volume were out.
            for (int x = 3, thick; x < wide - 4; x += thick + (dice.Chance(0.08) ? 3 : 0))
            {
                var (high, binding) = (dice.Roll(7, 10), Binding(dice));
                // Keeps the last book within the case. The loop stops at wide - 4, so at least
                // four pixels are left here and the width can't shrink to nothing.
                thick = Math.Min(dice.Roll(3, 5), wide - 1 - x);
                block.Rect(x, board - high, thick, high, new(binding, 3)).Column(x, board - high, high, new(binding, 4))
                    .Column(x + thick - 1, board - high, high, new(binding, 1)).Row(x + 1, board - high + 2, thick - 2, "gold5");
            }
        }
        // A post after every two tiles, but none in the last 8 pixels, where the case ends anyway.
        // Six tiles get two posts, four tiles one.
        for (var post = 2 * TILE; post < wide - 8; post += 2 * TILE)
            block.Rect(post, eaves + 1, 2, FRONT - 1, "leather2").Column(post, eaves + 1, FRONT - 1, "leather4");
        // An empty label gives no plate. The offset is half the width of an English plate, 8 + 4
        // per letter, so that it sits in the middle.
        if (label.Length > 0)
            block.Draw(Label(label), wide / 2 - 4 - 2 * label.Length, eaves - 7);
        // Outlined before the flood, so that the water tints the outline too and the ragged foot
        // gets no new one.
        block.Outline();
        // The waterline lies 11 or 12 pixels above the foot and changes every five pixels.
        // Everything below turns to dark teal, and the last rows are taken away in a jagged edge.
        // Empty pixels stay empty.
        if (isDrowned)
            block.Map((x, y, ink) => (y - foot + 11 + x / 5 % 2) switch
            {
                0 when !ink.IsNone => "teal5",
                > 0 when !ink.IsNone => y + x % 2 > foot - 2 ? Ink.None : new(Material.Teal, Math.Clamp(ink.Shade - 1, 1, 2)),
                _ => ink,
            });
        // The whole depth is solid, the roof as well as the front.
        return new(block) { Plan = Thing.Solid(tiles, deep), Foot = (1, foot) };
    }

    /// <summary>
    /// Teal is named twice and so comes up twice as often as each of the others.
    /// </summary>
    private static Material Binding(Dice dice) => dice.Pick(Material.Teal, Material.Teal, Material.Leather, Material.Water, Material.Blood, Material.Violet);

    private static Canvas Label(string letters)
    {
        // Goes by place: A is first in both rows and becomes あ, L is tenth and becomes て. So the
        // two have to stay equally long and in step. What isn't found, such as the dash, is kept,
        // and the next line turns it into a wave: "A-C" is written あ〜う.
        string kana = string.Concat(letters.Select(letter => ALPHABET.IndexOf(letter) is var place and >= 0 ? KANA[place] : letter));
        return Label(letters, kana.Replace('-', '〜'), 0.6f);
    }

    /// <param name="zoom">How large its Japanese is written.</param>
    private static Canvas Label(string english, string japanese, float zoom)
    {
        // If the edition gives back the English word, it is set in the small pixel letters below.
        // Anything else is written with the brush, since LETTERS has capitals only.
        string text = Editions.Word(english, japanese);
        if (text != english)
        {
            // The brush leaves a margin of EDGE around its writing. It is taken off the plate's
            // width and off the position, so that the writing sits close to the rim.
            var (brush, written) = (new Brush(zoom), new Brush(zoom).Write(text, "night1"));
            return Plate(written.Width - 2 * Brush.EDGE + 3, brush.Height + 4).Draw(written, 2 - Brush.EDGE, 2 - Brush.EDGE);
        }
        // Each letter takes three pixels and a gap, with room at both ends: "A-C" gives a plate of
        // 20.
        var label = Plate(8 + 4 * text.Length, 11);
        // A character without a picture comes out as a dash, which is how the dash itself is
        // written. A small letter would too, so callers hand over capitals.
        foreach (var (i, letter) in text.Index())
            label.Draw(Stamp.Draw("k=night1", LETTERS.GetValueOrDefault(letter, ".../.../kkk/.../...").Replace('/', '\n')), 4 + 4 * i, 3);
        return label;

        static Canvas Plate(int wide, int high) => new Canvas(wide, high).Fill("gold3").Rect(1, 1, wide - 2, high - 2, "bone6");
    }

    /// <summary>Lying shut, its pages towards us.</summary>
    private static Canvas Book(int wide, int high, Material cover)
    {
        // A quarter of the height is pages, but at least three rows. A book 9 high has 3 rows of
        // pages under 5 of cover; a roof of 34 has 8 under 25.
        int pages = Math.Max(3, high / 4), top = high - pages - 1;
        var book = new Canvas(wide, high).Rect(0, 0, wide, high, new(cover, 2)).Rect(0, 0, wide, top, new(cover, 4)).Row(0, 0, wide, new(cover, 5))
            .Row(0, top - 1, wide, new(cover, 3)).Map(2, top, wide - 3, pages, (x, y, _) => (y - top) % 2 == 0 && x % 17 != 0 ? "bone5" : "bone6");
        // Small books get a gold line for a title and end here. The ornaments below are measured
        // for a roof, and the frame, at wide - 18, would have no room.
        if (wide < 2 * TILE)
            return book.Row(wide / 2 - 2, top / 2, 5, "gold5");
        // Bands across the spine; on a roof with 25 rows of cover they fall at 3, 9, 15 and 21.
        for (var band = 3; band < top - 2; band += 6)
            book.Row(0, band, 8, "gold5");
        return book.Column(8, 1, top - 1, new(cover, 2)).Frame(13, 4, wide - 18, top - 8, "gold5")
            .Oval(wide / 2 + 4, top / 2.0, 9, top / 5.0, "gold5").Oval(wide / 2 + 4, top / 2.0, 6, top / 9.0, new(cover, 3))
            .Rect(wide - 14, top + 1, 3, pages, "blood4");
    }

    private static Canvas Page() => Stamp.Draw("a=bone6 b=stone4 c=bone5", ".aaaaaaa\n.abbbbaa\naaaaaaa.\nabbbaaa.\nccccccc.");

    /// <summary>
    /// The seed pushes one page sideways and another down, while the third lies still. Up to 10
    /// they all stay on the canvas: 5 + 10 and the page's own 5 rows make just 20.
    /// </summary>
    private static Thing Pages(int seed) => Thing.Lying(new Canvas(30, 20).Draw(Page(), seed, 2).Draw(Page(), 19, 5 + seed, flip: true).Draw(Page(), 7, 13));

    private static Thing SteppingBook(int seed)
    {
        // The seed chooses the cover, and in the next line a shift of one to three pixels, so that
        // a row of books doesn't look ruled.
        var book = Book(15, 14, new Dice(seed * 5 + 1).Pick(Material.Blood, Material.Leather, Material.Violet));
        return new(new Canvas(20, 19).Draw(book, 1 + seed % 3, 2).Outline()) { Plan = ["_"], Foot = (2, 17), IsFlat = true };
    }

    /// <summary>The reading lamps were put on dictionaries, and have gone on burning.</summary>
    private static Thing FloatingLamp() => Thing.Standing(new Canvas(22, 28).Draw(Book(18, 10, Material.Blood), 2, 15)
        .Draw(Wares.Picture("oil-lamp"), 11 - Wares.Picture("oil-lamp").Width / 2, 19 - Wares.Picture("oil-lamp").Height).Outline().Row(1, 26, 20, "teal5"),
        shines: true) with { Flame = 0.9 };

    private static Thing Pile(int seed)
    {
        // Three to five books, laid from the bottom up and four pixels apart. Each hides all but
        // the lowest four rows of the one below, which are its pages and lower cover.
        var (pile, dice) = (new Canvas(24, 34), new Dice(seed + 9));
        for (var book = 0; book < 3 + seed % 3; book++)
            pile.Draw(Book(13, 9, Binding(dice)), 2 + dice.Roll(0, 2), 22 - 4 * book);
        // The shadow comes after the outline, or it would be outlined too.
        return Thing.Standing(pile.Outline().ShadeOval(13, 30, 9, 3));
    }

    /// <summary>A desk that floats. Its clerk stands on the middle tile.</summary>
    private static Thing Punt(Material paint, string wares)
    {
        // The wares stand on row 24 whatever their height. The line of water is drawn after the
        // outline, so that it stays a plain streak.
        var punt = new Canvas(54, 36)
            .Area("1,17! 9,15! 45,15! 53,17! 47,32! 7,32!", new(paint, 3))
            .Area("2,17! 9,15! 45,15! 52,17! 45,27! 9,27!", new(paint, 5))
            .Area("6,18! 10,17! 44,17! 48,18! 43,25! 11,25!", "earth3").Row(8, 29, 38, "gold4")
            .Draw(Wares.Picture(wares), 36, 24 - Wares.Picture(wares).Height)
            .Column(9, 4, 19, "earth4").Rect(6, 3, 7, 8, "gold3").Rect(7, 4, 5, 6, "sky5").Outline().Row(5, 33, 44, "teal6");
        // The lamp shines from within the lantern drawn on the pole at x 9.
        return new(punt) { Plan = ["###"], Foot = (3, 25), IsFlat = true, Lamps = [(9, 7, 26)] };
    }

    /// <summary>
    /// Slanting stripes four pixels wide, with the right-hand column a step darker. The gold cap is
    /// set on afterwards and so keeps clear of them.
    /// </summary>
    private static Thing MooringPost() => Thing.Standing(new Canvas(10, 26).Rect(3, 3, 4, 21, "bone6")
        .Map((x, y, ink) => ink.IsNone ? ink : ((x + y) / 4 % 2 == 0 ? "blood4" : ink).Step(x == 6 ? -1 : 0)).Rect(2, 1, 6, 3, "gold5").Outline());

    private static Thing Inkwell()
    {
        // Order counts here. The quill is speckled before the bottle is there, and then only ink
        // still in "water3" is given its gleam and shade, so that neither runs out over the basin
        // or the quill. The collar and label come last and cover the glass.
        var well = new Canvas(96, 112).Oval(48, 96, 46, 14, "stone3").Oval(48, 91, 46, 14, "stone6").Oval(48, 91, 40, 10.5, "water2")
            .Area("48,48! 52,26 64,9 88,1! 84,16! 78,17! 78,26! 70,28! 68,36! 54,42", "bone6")
            .Map((x, y, ink) => y < 48 && !ink.IsNone && (x + y * 2) % 7 == 0 ? "bone4" : ink)
            .Line(48, 50, 58, 26, "gold4").Line(58, 26, 84, 4, "gold4")
            .Area("24,92! 24,68 30,59 38,56! 58,56! 66,59 72,68 72,92! 48,96", "water3")
            .Map(24, 56, 49, 42, (x, y, ink) => ink != (Ink)"water3" ? ink : x is > 27 and < 32 && y > 65 ? "sky6" : x > 64 || y > 90 ? "water2" : ink)
            .Rect(36, 48, 24, 9, "gold4").Row(36, 48, 24, "gold6").Rect(38, 49, 20, 2, "night1").Row(36, 56, 24, "gold2").Column(48, 44, 6, "gold4")
            .Rect(37, 68, 24, 16, "bone6").Frame(38, 69, 22, 14, "blood3").Row(42, 73, 14, "night2").Row(44, 77, 10, "night2");
        // The two upper rows leave their corners free, because the basin is round.
        return new(well.Outline()) { Plan = [".####.", ".####.", "######", "######"], Foot = (0, 110) };
    }

    public static Thing GreatArchive()
    {
        // The dome, gable and door are measured from MIDDLE and move with it. The columns and side
        // windows are given in plain pixels and mirror each other only at a width of 224, which is
        // 14 tiles of 16.
        const int WIDE = 14 * TILE, MIDDLE = WIDE / 2, EAVES = 88, FOOT = 170;
        var name = Label("ARCHIVE", "書庫", 1);
        // The dome's ribs are spaced by how far a pixel is across its own row, so they draw
        // together towards the top. Whether a pixel lies outside the dome is asked first, which
        // keeps the rows above it away from the root of a negative number.
        var hall = new Canvas(WIDE, FOOT + 2).Rect(2, 54, WIDE - 4, 34, "teal3")
            .Map((x, y, ink) => y % 6 == 0 || (x + y / 6 % 2 * 4) % 8 == 0 ? ink.Step(-1) : y % 6 == 1 ? ink.Step(1) : ink)
            .Map(MIDDLE - 52, 8, 104, 54, (x, y, ink) => double.Hypot((x - MIDDLE + 0.5) / 50, (y - 60) / 50.0) > 1 ? ink
                : new(Material.Teal, (int)(5.2 - (x - MIDDLE) / 36.0 - y / 60.0 + (x + y) % 2 * 0.2)
                    - ((int)((x - MIDDLE) / Math.Sqrt(2501 - (y - 60) * (y - 60)) * 40 + 80) % 12 == 0 ? 2 : 0)))
            .Rect(MIDDLE - 3, 4, 6, 8, "gold5").Column(MIDDLE, 1, 4, "gold6").Rect(MIDDLE - 52, 60, 104, 4, "gold4");
        // Stones gives back a painter, which is called at once with the canvas and the wall's
        // measures. The gable and cornice come afterwards and cover the seam with the roof.
        Walls.Stones(Material.Stone, 6)(hall, 4, EAVES, WIDE - 8, FOOT - EAVES, 2);
        hall.Area($"{MIDDLE - 78},{EAVES}! {MIDDLE},56! {MIDDLE + 78},{EAVES}!", "bone6")
            .Area($"{MIDDLE - 60},{EAVES - 3}! {MIDDLE},62! {MIDDLE + 60},{EAVES - 3}!", "bone4")
            .Oval(MIDDLE, 75, 8, 8, "gold4").Oval(MIDDLE, 75, 6, 6, "sky5")
            .Rect(1, EAVES, WIDE - 2, 13, "bone5").Row(1, EAVES, WIDE - 2, "bone6").Rect(4, EAVES + 13, WIDE - 8, 3, "stone2")
            .Draw(name, MIDDLE - name.Width / 2, EAVES + 6 - name.Height / 2);
        // Its columns are the spines of the first eight volumes.
        foreach (var (i, x) in ((int[])[6, 42, 58, 74, 136, 152, 168, 204]).Index())
        {
            // Three bindings in turn, so the eight volumes run blood, bone, leather and begin
            // again.
            var binding = i % 3 == 0 ? Material.Blood : i % 3 == 1 ? Material.Bone : Material.Leather;
            // Two gold lines repeat every 26 pixels. The shades go from light on the left to dark
            // on the right, with a dark edge at either side, which makes the flat strip look
            // round.
            hall.Map(x, EAVES + 13, 14, FOOT - EAVES - 13, (atX, y, _) => new((y - EAVES) % 26 is 20 or 22 ? Material.Gold : binding,
                (atX - x) switch { 0 or 13 => 2, < 5 => 5, < 10 => 4, _ => 3 }));
        }
        (int X, int Y, int Radius)[] lamps = [(31, 122, 24), (31, 138, 24), (193, 122, 24), (193, 138, 24), (MIDDLE, 75, 22), (MIDDLE, 122, 44)];
        // The two windows are drawn over the wall; each has two of the lamps listed above, at rows
        // 122 and 138.
        foreach (var x in (ReadOnlySpan<int>)[31, 193])
            hall.Rect(x - 8, 113, 16, 34, "bone6").Rect(x - 6, 115, 12, 30, "sky4").Column(x, 115, 30, "earth2").Row(x - 6, 130, 12, "earth2");
        // An oval on top of a box makes the arch. The leaves, their dark middle line and the
        // panels are then painted into it, each over the last.
        hall.Oval(MIDDLE, 130, 20, 20, "bone6").Rect(MIDDLE - 20, 130, 40, 40, "bone6").Oval(MIDDLE, 125, 8, 8, "sky5")
            .Rect(MIDDLE - 16, 130, 32, 40, "leather3").Column(MIDDLE, 130, 40, "leather0").Row(MIDDLE - 16, 130, 32, "leather1");
        foreach (var x in (ReadOnlySpan<int>)[MIDDLE - 13, MIDDLE + 4])
            hall.Frame(x, 134, 10, 14, "gold4").Frame(x, 153, 10, 13, "gold4");
        return new(hall.Outline()) { Plan = Thing.Solid(14, 10), Foot = (0, FOOT + 1), Lamps = lamps };
    }
}
