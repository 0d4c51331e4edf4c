/*
 * Draws the small pictures that events show as props, each listed in Things under the name by
 * which it is looked up. Most entries hold a function, so their picture is drawn only when it is
 * called for. Names built from the arrays follow the arrays, so renaming or reordering an entry
 * there changes what callers have to ask for. The private helpers return bare canvases, and the
 * entries add details, outlines and placing.
 */
using Quillmere.Workshop.Icons;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Small things that come and go between Brenna's stairs and the end of the pier.</summary>
internal sealed class PellunaProps() : PropBox("Props Pelluna")
{
    public const int POSTCARDS_IN_A_ROW = 5, ROWS_OF_POSTCARDS = 4;

    private static readonly string[] COURSES = ["tureen", "herring", "roast", "wedge"];
    /// <summary>
    /// The order counts: each index is cast to a CraftingProcess to make the prop's name, so a
    /// sample put in the middle would rename those behind it.
    /// </summary>
    private static readonly string[] SAMPLES = ["phial", "sword2", "bow2", "quiver2", "tunic2", "ring2"];

    /// <summary>What the critic has scribbled beside each word: a drop, a sword, a flame, an empty chair.</summary>
    private static readonly (string Name, string Doodle)[] WORDS =
    [
        ("wet", "...k...\n...k...\n..kwk..\n.kwwwk.\nkw.wwwk\nkw.wwwk\nkwwwwwk\n.kkkkk."),
        ("brave", "...k...\n..kwk..\n..kwk..\n..kwk..\n..kwk..\nkkkkkkk\n...r...\n..rrr.."),
        ("hot", "...r...\n..rr...\n..rrr.r\nr.rrrrr\nrrr.rrr\nrr...rr\nrr...rr\n.rr.rr."),
        ("lonely", "kk.....\nkk.....\nkk.....\nkkrrrr.\nkkkkkkk\nk.....k\nk.....k\nk.....k"),
    ];

    /// <summary>
    /// The postcards run from 0 to ROWS_OF_POSTCARDS, five states for four rows, because the empty
    /// board is a picture too. Unlike the lambdas, Postcards is called while this list is being
    /// built.
    /// </summary>
    protected override IEnumerable<(string Name, Func<Canvas> Draw)> Things =>
    [
        .. COURSES.Select(course => ($"served {course}", (Func<Canvas>)(() => Low(Served(course), 8)))),
        .. SAMPLES.Select((sample, craft) => ($"sample {(CraftingProcess)craft}", (Func<Canvas>)(() => Low(Wares.Picture(sample), 14)))),
        .. Enumerable.Range(0, ROWS_OF_POSTCARDS + 1).SelectMany(rows => Slices($"postcards {rows}", Postcards(rows))),
        ("loaf on a bollard", () => Low(ItemSheet.Icon("bread"), 11)),
        ("basilisk's tear", () => Low(Stamp.Draw("k=violet1 a=bone6 b=violet5 c=violet4", "...k...\n..kbk..\n.kabck.\nkabbcck\nkbbbcck\n.kccck.\n..kkk.."), 3)),
        .. WORDS.Select(word => ($"word {word.Name}", (Func<Canvas>)(() => Low(Card(word.Doodle), 2)))),
        ("bowl of peas", () => Low(Stamp.Draw("k=night1 a=leaf5 b=leaf4 c=leaf2 w=bone6 s=bone4", """
            ....kkkkk....
            ..kkabacakk..
            .kabcabcabck.
            kacabcabcabck
            kwwwwwwwwwssk
            .kwwwwwwwssk.
            ..kkwwwsskk..
            ....kkkkk....
            """), 10)),
        ("pea", () => Low(Stamp.Draw("k=leaf1 a=leaf6 b=leaf4", ".kkk.\nkabbk\nkbbbk\nkbbbk\n.kkk."), 13)),
        ("serviette", () =>
            Low(new Canvas(14, 11).Area("1,6! 6,1! 13,4! 8,10!", "bone6").Line(6, 2, 8, 8, "bone4").Line(3, 6, 7, 8, "blood4").Outline(2, 1), 2)),
        ("hinge post", () => Low(Post().Rect(9, 8, 6, 2, "gold5").Rect(9, 17, 6, 2, "gold5").Outline())),
        ("latch post", () => Low(Post().Rect(1, 12, 6, 2, "stone5").Rect(1, 10, 2, 2, "stone5").Outline())),
        ("Aldric's gate", () => Low(Gate())),
        ("fishing rod", Rod),
    ];

    /// <summary>
    /// The plate is outlined before the course is set on it, so that outline follows the plate
    /// alone.
    /// </summary>
    private static Canvas Served(string course) => new Canvas(20, 20).Oval(10, 16, 9, 3, "bone6").Outline().Set(course, 1, 18, 17);

    /// <summary>
    /// The doodles are seven pixels wide, so at x 5 they have five free on either side of the 17.
    /// Their eight rows end at y 10, which leaves y 13 for two strokes of writing.
    /// </summary>
    private static Canvas Card(string doodle) => new Canvas(17, 17).Rect(1, 1, 15, 15, "bone6")
        .Draw(Stamp.Draw("k=night1 w=water4 r=blood4", doodle), 5, 3)
        .Row(3, 13, 4, "night2").Row(8, 13, 6, "night2").Outline();

    /// <summary>
    /// It comes back without an outline, so that the caller can add hinges or a latch first and
    /// have post and metal outlined as one. The shaft fills x 5 to 10: hinges start at 9 and the
    /// latch ends at 6, and so both overlap it.
    /// </summary>
    private static Canvas Post() =>
        new Canvas(16, 26).Rect(5, 4, 6, 21, "bone5").Column(5, 4, 21, "bone6").Column(10, 4, 21, "bone3").Oval(8, 4, 3.6, 3, "bone6");

    /// <summary>Its float lies in the water, a tile to the right of whoever holds it.</summary>
    private static Canvas Rod() => new Canvas(WIDE, HIGH).Line(0, 21, 18, 7, "earth5").Line(0, 22, 11, 13, "earth3").Column(19, 7, 17, "bone5")
        .Oval(18.5, 28, 5, 2, "water4").Oval(18.5, 28, 3, 1, "water2").Rect(18, 24, 3, 2, "blood4").Rect(18, 26, 3, 2, "bone6");

    /// <summary>
    /// Empty pixels stay empty, which keeps the planks inside the arch. The iron rows are tested
    /// before the planks and so run across the gaps. Planks are four wide: x 8 is a dark gap, 9 a
    /// lit edge, 10 and 11 plain wood.
    /// </summary>
    private static Canvas Gate() => new Canvas(22, 27).Area("1,26! 1,8 11,1 21,8 21,26!", "earth3")
        .Map((x, y, ink) => ink.IsNone ? ink : y is 9 or 10 or 20 or 21 ? "stone3" : x % 4 == 0 ? "earth2" : x % 4 == 1 ? "earth4" : ink)
        .Oval(11, 15, 3, 3, "gold5").Oval(11, 15, 1.4, 1.4, "earth2").Outline();

    /// <summary>Together they are one picture: somebody on a pass, waving. It fills from the sky down.</summary>
    private static Canvas Postcards(int rows)
    {
        const int CARD_WIDE = 8, CARD_HIGH = 6, FRAME = 4;
        // The whole view is painted each time, and then the rows not yet filled are covered with
        // bare board. With rows at 2, y 0 to 11 stay and 12 to 23 are covered; at 4 the limit is
        // 24 and nothing is. The shapes are drawn for 40 by 24 pixels and don't follow the
        // constants.
        var picture = new Canvas(POSTCARDS_IN_A_ROW * CARD_WIDE, ROWS_OF_POSTCARDS * CARD_HIGH).Fill("sky5").Oval(32, 3, 5, 1.6, "bone6")
            .Area("0,24! 0,14! 8,6! 20,21! 31,8! 40,16! 40,24!", "night4").Area("4,10! 8,6! 12,11!", "bone6").Area("28,12! 31,8! 35,12!", "bone6")
            .Rect(0, 22, 40, 2, "bone6").Rect(19, 18, 2, 2, "skin5").Rect(18, 20, 4, 4, "blood4").Line(22, 20, 24, 16, "blood4").Rect(24, 14, 2, 2, "skin5")
            .Map((x, y, ink) => y >= rows * CARD_HIGH ? x % CARD_WIDE == 0 || y % CARD_HIGH == 0 ? "earth2" : "earth3" : ink);
        return new Canvas(48, HIGH).Rect(1, 1, 46, 30, "gold3").Frame(1, 1, 46, 30, "gold5").Draw(picture, FRAME, FRAME).Outline();
    }
}
