/*
 * Draws the small things of the last scenes under the names by which maps ask for them, as
 * LongTable asks for its "day stamp". Things pairs the names with functions, so a picture is drawn
 * only when called for; the calendar leaf alone is drawn as soon as the list is read, to be cut
 * into slices. GiantOfTheUnsaid stands apart as a giant of his own.
 */
using Quillmere.Workshop.Icons;
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Maps;

/// <summary>What is lit, stamped, posted and left on the cloth at the end.</summary>
internal sealed class MereProps() : PropBox("Props Mere")
{
    /// <summary>
    /// The stamped letter keeps its dark outline and has the rest recoloured in blocks of three by
    /// three pixels: at 4,5 the sum is 1 + 2, which gives material 8. The fallen are numbered by
    /// the order of the heroes, so moving one changes who lies there.
    /// </summary>
    protected override IEnumerable<(string Name, Func<Canvas> Draw)> Things =>
    [
        ("bell of Ostrey", () => Low(Stamp.Draw("k=gold1 a=gold6 b=gold5 c=gold3", "...kk...\n..kabk..\n.kabbck.\n.kabbck.\nkabbbcck\nkkkkkkkk\n...kk..."), 9)),
        ("day stamp", () => Low(DayStamp, 8)),
        ("unsent letter", () => Low(Envelope, 3)),
        ("the reply", () => Low(Envelope, 14)),
        ("stamped letter", () => Low(Envelope.Map((x, y, ink) => ink.Shade < 2 ? ink : new((Material)(5 + (x / 3 + y / 3 * 2) % 9), 4)), 9)),
        ("last loaf", () => Low(ItemSheet.Icon("bread"), 6)),
        ("far plate", () => Low(Wares.Picture("plate"), 17)),
        ("near plate", () => Low(Wares.Picture("plate"), 12)),
        ("birthday cake", () => Low(Cake(), 0)),
        ("joined hands", () => new Canvas(WIDE, HIGH).Draw(Stamp.Draw("k=skin2 a=skin5 b=skin6", ".kkkk.\nkabaak\nkaabak\n.kkkk."), 17, 24)),
        .. new[] { Heroes.Duvo, Heroes.Aldric, Heroes.Mira, Heroes.Corin }.Select((hero, i) => ($"fallen {i}", (Func<Canvas>)(() => Lying(hero)))),
        ("Aldric off duty", () => Lying(DuvoSheets.AldricAtDinner)),
        .. Slices("Tuesday", Leaf()),
    ];

    /// <summary>
    /// Drawn anew at each reading. Map alters its canvas in place, so a shared envelope would leave
    /// the unsent letter as colourful as the stamped one.
    /// </summary>
    private static Canvas Envelope => Stamp.Draw("k=bone1 a=bone6 b=bone4 r=blood4", """
        kkkkkkkkkkkkk
        kbaaaaaaaaabk
        kabbaaaaabbak
        kaaabbrbbaaak
        kaaaarrraaaak
        kaaaaaraaaaak
        kaaaaaaaaaaak
        kkkkkkkkkkkkk
        """);

    private static Canvas DayStamp => new Canvas(18, 20).Oval(9, 4.5, 4.4, 3.6, "blood3").Oval(8, 3.4, 2, 1.4, "blood5").Rect(8, 8, 3, 4, "gold4")
        .Rect(2, 12, 14, 4, "gold5").Row(2, 12, 14, "gold6").Rect(12, 13, 4, 3, "gold4").Rect(3, 16, 12, 2, "stone3").Outline();

    private static Canvas Lying(Person person)
    {
        var upright = (person with { EyesShut = true }).Frame(Facing.Down, 1);
        // A quarter turn: rows of the standing figure become columns. Row 7 comes to lie at the
        // left edge, so the head points left, and the rows above it are cut off.
        return new Canvas(WIDE, HIGH).Map(0, 10, WIDE, 22, (x, y, _) => upright[WIDE - 1 - (y - 10), x + 7]);
    }

    /// <summary>One candle: it is everybody's first.</summary>
    private static Canvas Cake() => new Canvas(WIDE, 22)
        .Rect(2, 13, 20, 7, "rose4").Rect(2, 10, 20, 4, "rose6").Row(2, 17, 20, "bone6")
        .Map(2, 10, 20, 5, (x, y, ink) => x % 4 == 0 && y == 11 ? "blood4" : x % 4 == 2 && y == 14 ? "rose6" : ink)
        .Rect(11, 6, 2, 5, "water4").Row(1, 20, 22, "stone5").Outline().Oval(12, 3, 2, 3, "rust4").Oval(12, 3.6, 1.2, 2, "gold5");

    /// <summary>The leaf of the calendar that nobody could tear off.</summary>
    private static Canvas Leaf()
    {
        var name = new Handwriting(0.72, 1.9).Write(Editions.Word("Tue", "火"), "night1");
        // The page runs from 1 to 31 with its middle at 16, so a name 20 wide starts at 6. The
        // width is measured because the word differs between editions.
        return new Canvas(32, HIGH).Rect(1, 4, 30, 26, "gold6").Rect(1, 4, 30, 7, "blood3").Rect(7, 2, 2, 5, "stone4").Rect(23, 2, 2, 5, "stone4")
            .Draw(name, (33 - name.Width) / 2, 11).Outline();
    }
}

/// <summary>He stands on no sheet with the others, for he would not fit.</summary>
internal sealed class GiantOfTheUnsaid() : Giants("Unsaid", ("Baramon", 4))
{
    protected override bool HasShadow => false;
}
