using Quillmere.Workshop.Icons;
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Maps;

/// <summary>What is lit, stamped, posted and left on the cloth at the end.</summary>
internal sealed class MereProps() : PropBox("Props Mere")
{
    protected override IEnumerable<(string Name, Func<Canvas> Draw)> Things =>
    [
        ("held lantern", () => Halo(11, 14).Draw(Stamp.Draw("k=gold2 a=gold6 b=gold5 w=bone6", "..kk..\n.kkkk.\nkbaabk\nkawwak\nkawwak\nkbaabk\n.kkkk."), 9, 8)),
        ("pool of light", () => new Canvas(WIDE, HIGH).Oval(12, 27, 12, 5, Gold(34)).Oval(12, 27, 8, 3, Gold(70))),
        ("great lamp", () => Halo(12, 13).Rect(2, 2, 20, 16, "gold4").Oval(12, 10, 8, 7, "gold5").Oval(12, 10, 4, 5, "bone6")),
        ("bell of Ostrey", () => Low(Stamp.Draw("k=gold1 a=gold6 b=gold5 c=gold3", "...kk...\n..kabk..\n.kabbck.\n.kabbck.\nkabbbcck\nkkkkkkkk\n...kk..."), 9)),
        ("day stamp", () => Low(DayStamp, 8)),
        ("unsent letter", () => Low(Envelope, 3)),
        ("the reply", () => Low(Envelope, 14)),
        ("stamped letter", () => Low(Envelope.Map((x, y, ink) => ink.Shade < 2 || ink.IsNone ? ink : new((Material)(5 + (x / 3 + y / 3 * 2) % 9), 4)), 1)),
        ("last loaf", () => Low(Wares.Picture("loaf"), 4)),
        ("far plate", () => Low(Wares.Picture("plate"), 8)),
        ("near plate", () => Low(Wares.Picture("plate"), 10)),
        ("birthday cake", () => Low(Cake(), 1)),
        ("joined hands", () => new Canvas(WIDE, HIGH).Draw(Stamp.Draw("k=skin2 a=skin5 b=skin6", ".kkkk.\nkabaak\nkaabak\n.kkkk."), 17, 24)),
        .. new[] { Heroes.Duvo, Heroes.Aldric, Heroes.Mira, Heroes.Corin }.Select((hero, i) => ($"fallen {i}", (Func<Canvas>)(() => Lying(hero)))),
        ("Aldric off duty", () => Lying(DuvoSheets.AldricAtDinner)),
        .. Slices("Tuesday", Leaf()),
    ];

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

    private static Ink Gold(int alpha) => new Ink(Material.Gold, 5).WithAlpha(alpha);

    private static Canvas Halo(double radius, int y) =>
        new Canvas(WIDE, HIGH).Oval(12, y - 2, radius, radius, Gold(30)).Oval(12, y - 2, radius * 0.65, radius * 0.65, Gold(64));

    private static Canvas Lying(Person person)
    {
        var upright = (person with { EyesShut = true }).Frame(Facing.Down, 1);
        return new Canvas(WIDE, HIGH).Map(0, 10, WIDE, 22, (x, y, _) => upright[WIDE - 1 - (y - 10), x + 7]);
    }

    /// <summary>One candle: it is everybody's first.</summary>
    private static Canvas Cake() => new Canvas(WIDE, 26)
        .Rect(2, 17, 20, 7, "rose4").Rect(2, 17, 20, 2, "bone6").Row(2, 21, 20, "rose5").Rect(5, 11, 14, 6, "rose5").Rect(5, 10, 14, 3, "bone6")
        .Map(2, 10, 20, 10, (x, y, ink) => ink == "bone6" && x % 4 == 2 && y is 10 or 17 ? "blood4" : ink)
        .Rect(11, 5, 2, 5, "sky5").Row(1, 24, 22, "stone5").Outline().Oval(12, 2.4, 1.6, 2.4, "gold5");

    /// <summary>The leaf of the calendar that nobody could tear off.</summary>
    private static Canvas Leaf()
    {
        var name = new Handwriting(0.72, 1.9).Write("Tue", "night1");
        return new Canvas(32, HIGH).Rect(1, 4, 30, 26, "gold6").Rect(1, 4, 30, 7, "blood3").Rect(7, 2, 2, 5, "stone4").Rect(23, 2, 2, 5, "stone4")
            .Draw(name, (33 - name.Width) / 2, 11).Outline();
    }
}

/// <summary>He stands on no sheet with the others, for he would not fit.</summary>
internal sealed class GiantOfTheUnsaid() : Giants("Unsaid", ("Baramon", 4));
