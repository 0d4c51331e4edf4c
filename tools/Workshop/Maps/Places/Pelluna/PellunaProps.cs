using Quillmere.Workshop.Icons;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Small things that come and go between Brenna's stairs and the end of the pier.</summary>
internal sealed class PellunaProps() : PropBox("Props Pelluna")
{
    public const int POSTCARDS_IN_A_ROW = 5, ROWS_OF_POSTCARDS = 4;

    private static readonly string[] COURSES = ["tureen", "herring", "roast", "wedge"];
    private static readonly string[] SAMPLES = ["phial", "sword2", "bow2", "quiver2", "tunic2", "ring2"];

    protected override IEnumerable<(string Name, Func<Canvas> Draw)> Things =>
    [
        .. COURSES.Select(course => ($"served {course}", (Func<Canvas>)(() => Low(Served(course), 8)))),
        .. SAMPLES.Select((sample, craft) => ($"sample {(CraftingProcess)craft}", (Func<Canvas>)(() => Low(Wares.Picture(sample), 14)))),
        .. Enumerable.Range(0, ROWS_OF_POSTCARDS + 1).SelectMany(rows => Slices($"postcards {rows}", Postcards(rows))),
        ("loaf on a bollard", () => Low(ItemSheet.Icon("bread"), 11)),
        ("basilisk's tear", () => Low(Stamp.Draw("k=violet1 a=bone6 b=violet5 c=violet4", "...k...\n..kbk..\n.kabck.\nkabbcck\nkbbbcck\n.kccck.\n..kkk.."), 3)),
        ("word for soup", () =>
            Low(new Canvas(16, 11).Rect(1, 1, 14, 9, "bone6").Row(3, 4, 4, "night1").Row(8, 4, 5, "night1").Row(3, 6, 7, "night1").Outline(), 6)),
        ("hinge post", () => Low(Post().Rect(9, 8, 6, 2, "gold5").Rect(9, 17, 6, 2, "gold5").Outline())),
        ("latch post", () => Low(Post().Rect(1, 12, 6, 2, "stone5").Rect(1, 10, 2, 2, "stone5").Outline())),
        ("Aldric's gate", () => Low(Gate())),
    ];

    private static Canvas Served(string course) => new Canvas(20, 20).Oval(10, 16, 9, 3, "bone6").Outline().Set(course, 1, 18, 17);

    private static Canvas Post() =>
        new Canvas(16, 26).Rect(5, 4, 6, 21, "bone5").Column(5, 4, 21, "bone6").Column(10, 4, 21, "bone3").Oval(8, 4, 3.6, 3, "bone6");

    private static Canvas Gate() => new Canvas(22, 27).Area("1,26! 1,8 11,1 21,8 21,26!", "earth3")
        .Map((x, y, ink) => ink.IsNone ? ink : y is 9 or 10 or 20 or 21 ? "stone3" : x % 4 == 0 ? "earth2" : x % 4 == 1 ? "earth4" : ink)
        .Oval(11, 15, 3, 3, "gold5").Oval(11, 15, 1.4, 1.4, "earth2").Outline();

    /// <summary>Together they are one picture: somebody on a pass, waving. It fills from the sky down.</summary>
    private static Canvas Postcards(int rows)
    {
        const int CARD_WIDE = 8, CARD_HIGH = 6, FRAME = 4;
        var picture = new Canvas(POSTCARDS_IN_A_ROW * CARD_WIDE, ROWS_OF_POSTCARDS * CARD_HIGH).Fill("sky5").Oval(32, 3, 5, 1.6, "bone6")
            .Area("0,24! 0,14! 8,6! 20,21! 31,8! 40,16! 40,24!", "night4").Area("4,10! 8,6! 12,11!", "bone6").Area("28,12! 31,8! 35,12!", "bone6")
            .Rect(0, 22, 40, 2, "bone6").Rect(19, 18, 2, 2, "skin5").Rect(18, 20, 4, 4, "blood4").Line(22, 20, 24, 16, "blood4").Rect(24, 14, 2, 2, "skin5")
            .Map((x, y, ink) => y >= rows * CARD_HIGH ? x % CARD_WIDE == 0 || y % CARD_HIGH == 0 ? "earth2" : "earth3" : ink);
        return new Canvas(48, HIGH).Rect(1, 1, 46, 30, "gold3").Frame(1, 1, 46, 30, "gold5").Draw(picture, FRAME, FRAME).Outline();
    }
}
