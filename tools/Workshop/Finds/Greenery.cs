/*
 * Draws each plant in the state it is in after picking: Growth.WHOLE, Growth.HALF or, for the
 * remaining value, empty. Every method starts from a fresh Growth.Cell, with the ground at about
 * row 30, and paints from back to front. Where there is an outline and a shadow, the outline comes
 * first, so that the shadow gets none. Herb draws the plants that differ only in tones and
 * flowers, and Blades the grass that is left of them, which also grows around the reeds. No state
 * is kept between calls.
 */
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Finds;

/// <summary>What is picked by hand.</summary>
internal static class Greenery
{
    /// <summary>
    /// From dark to light, shared by the apple tree and the goose bush.
    /// </summary>
    private static readonly Ink[] _green = ["leaf1", "leaf2", "leaf3", "moss4", "moss5"];

    public static Canvas AppleTree(int picked)
    {
        var tree = Growth.Cell()
            .Area("10,31! 11,22! 14,22! 15,31!", "earth2")
            .Area("10,31! 11,22! 12,22! 12,31!", "earth3")
            .Row(8, 30, 2, "earth2")
            .Row(15, 30, 2, "earth1");
        // Drawn after the trunk, so the leaves hide its upper end.
        new Foliage { Ramp = _green, Seed = 4 }.Draw(tree, new Ball(12, 9, 7, 2), new Ball(7, 15, 4.6), new Ball(17, 15, 4.6), new Ball(12, 17, 5.5, 3));
        (int X, int Y)[] apples = [(8, 7), (14, 5), (12, 11), (5, 13), (17, 12), (9, 17), (15, 17)];
        // Takes apples from the front of the list, so the first three are those that stay on a
        // half picked tree. The 7 is the length of the list: a shorter list would make the range
        // throw, and apples added to it would not show.
        foreach (var (x, y) in apples[..(picked switch { Growth.WHOLE => 7, Growth.HALF => 3, _ => 0 })])
            tree.Rect(x, y, 3, 3, "blood3").Row(x, y, 2, "blood4")[x, y] = "rose5";
        return tree.Outline().ShadeOval(14, 30, 9, 2.4);
    }

    public static Canvas QuillReed(int picked)
    {
        var reeds = Growth.Cell();
        (int X, int High, int Lean)[] stalks = [(9, 25, -3), (15, 26, 3), (12, 28, 0), (7, 17, -4), (17, 18, 4)];
        // Half picked cuts the stalks with an even index, which leaves the second and the fourth
        // standing.
        for (int i = 0; i < stalks.Length; i++)
        {
            var (x, high, lean) = stalks[i];
            if (picked == Growth.EMPTY || picked == Growth.HALF && i % 2 == 0)
                high /= 4;
            // Lean is the shift at a height of 25. The first stalk ends at 6,5; cut to a height of
            // 6 its shift rounds to 0, and it ends at 9,24.
            int tipX = x + lean * high / 25, top = 30 - high;
            reeds.Line(x, 30, tipX, top, "leaf3").Line(x + 1, 30, tipX + 1, top + 1, "leaf2");
            // Cut stalks are at most 7 high and whole ones at least 17, so only a whole stalk
            // carries a feather.
            if (high > 10)
                reeds.Draw(Stamp.Draw("w=bone6 v=bone5 u=stone5 s=night3", ".w..\nwwv.\nwwvu\nwwsu\nwwsu\n.vsu\n.vs.\n..s."), tipX - 1, top - 1);
        }
        Blades(reeds, "leaf2", "leaf4");
        return reeds.Outline().ShadeOval(13, 30, 8, 2);
    }

    /// <summary>
    /// Keeps two of its five flowers when half picked.
    /// </summary>
    public static Canvas Springwort(int picked) =>
        Herb(picked, "leaf1 leaf2 leaf3 leaf4 moss5", Stamp.Draw("a=water5 b=water4 c=water3 y=gold5", ".ab.\nayyb\nbyyc\n.bc."), 5);

    public static Canvas Redleaf(int picked) => Herb(picked, "blood1 blood2 blood3 rust4 rust5", Stamp.Draw("a=gold5 b=gold4", "ab\nbb"), 4);

    public static Canvas NightMoss(int picked)
    {
        var moss = Growth.Cell();
        // An empty place skips the moss but still gets the stone below.
        if (picked != Growth.EMPTY)
            new Foliage { Ramp = ["night0", "night1", "teal1", "teal2", "teal3"], Seed = 8, Wide = 2.6, High = 2 }
                .Draw(moss, picked == Growth.WHOLE ? [new(8, 25, 6), new(16, 25, 6.5, 1), new(12, 21, 5)] : [new(8, 26, 4.5), new(16, 27, 3.5)]);
        // The stone comes after the moss and covers its lower edge.
        moss.Oval(12, 30, 9, 1.6, "stone2").Row(6, 29, 9, "stone3");
        if (picked == Growth.WHOLE)
            foreach (var (x, y) in ((int, int)[])[(7, 22), (13, 19), (17, 24), (10, 26)])
                moss.Draw(Stamp.Draw("w=sky6 a=sky5 b=teal4", ".a.\nawa\n.b."), x, y);
        return moss.Outline();
    }

    public static Canvas Lily(int picked)
    {
        var pond = Growth.Cell();
        // The first oval lies a little lower and shows as a dark rim under the leaf. The line from
        // the middle to the right cuts the notch.
        foreach (var (x, y, r) in ((double, double, double)[])[(7, 27, 5), (17, 25, 5.5), (13, 29, 4)])
            pond.Oval(x, y + 0.7, r, r * 0.55, "leaf1")
                .Oval(x, y, r, r * 0.5, "leaf3")
                .Oval(x - 1, y - 0.5, r * 0.6, r * 0.25, "leaf4")
                .Line((int)x, (int)y, (int)(x + r), (int)y - 1, "leaf1");
        var flower = Stamp.Draw("a=rose6 b=rose5 c=rose4 d=rose3 y=gold5", "....a....\n.a.aab.b.\n.aaabbbc.\naabyyybcc\n.abbyycc.\n..dcccd..");
        if (picked != Growth.EMPTY)
            pond.Draw(flower, 12, 18);
        // One flower is left when half picked, and the second shows only on a whole plant. The
        // leaves stay in any case.
        if (picked == Growth.WHOLE)
            pond.Draw(flower, 2, 20);
        // Goes without the outline and the shadow that plants on the ground get.
        return pond;
    }

    public static Canvas Frostwort(int picked)
    {
        var wort = Growth.Cell();
        // Scales the spikes instead of removing some. The middle one is 18 high when whole, 10
        // when half picked and 4 when empty.
        double high = picked switch { Growth.WHOLE => 1.0, Growth.HALF => 0.6, _ => 0.25 };
        for (int i = -4; i <= 4; i++)
        {
            // Spikes get shorter and lean further out towards the sides. On a whole plant the
            // middle tip is at 12,12 and the rightmost at 21,24. The cast cuts towards zero, so
            // both sides mirror each other.
            int tipX = 12 + (int)(i * 2.4 * high), top = 30 - (int)((18 - i * i * 0.7) * high);
            wort.Area($"{tipX},{top}! {13 + i},30! {11 + i},30!", i < 1 ? "sky5" : "sky3").Line(12 + i, 29, tipX, top, i < 2 ? "sky6" : "sky4");
        }
        wort.Oval(12, 30, 8, 1.5, "bone6");
        return wort.Outline().ShadeOval(13, 30, 10, 2);
    }

    public static Canvas SunPetal(int picked)
    {
        var flower = Growth.Cell();
        // Size 0 is the large flower and 1 a small one.
        foreach (var (x, y, size) in ((int, int, int)[])[(12, 9, 0), (6, 17, 1), (18, 18, 1)])
        {
            flower.Line(12, 30, x, y, "leaf3").Line(13, 30, x + 1, y, "leaf2");
            // Half picked takes only the large flower. A picked stalk keeps its length and ends in
            // a brown stub.
            if (picked == Growth.EMPTY || picked == Growth.HALF && size == 0)
                flower.Rect(x - 1, y - 1, 3, 3, "earth3");
            else
                flower.Draw(Stamp.Draw("a=gold6 b=gold5 c=gold4 d=rust4 e=earth2 f=earth1",
                    size == 0
                        ? "...a.b...\n.aaabbb..\n.abddecb.\naaddeeccb\n.adeeffc.\nabdeffccc\n.bbceccc.\n..bbcbc..\n...b.c..."
                        : "..ab..\n.abbb.\nabdecb\nbbeecc\n.bbcc.\n..bc.."), x - (size == 0 ? 4 : 3), y - (size == 0 ? 4 : 3));
        }
        // The leaves come last, to cover the foot where the three stalks meet.
        flower.Area("12,30! 4,27 3,23! 9,25!", "leaf3").Area("13,30! 20,28 22,24! 16,25!", "leaf2");
        return flower.Outline().ShadeOval(13, 30, 8, 2);
    }

    /// <summary>Red wax grows as candles, and nobody knows who lights them.</summary>
    public static Canvas Candles(int picked)
    {
        var wax = Growth.Cell();
        // The third candle never has a flame, not even when whole.
        foreach (var (x, top, lit) in ((int, int, bool)[])[(10, 12, true), (5, 19, true), (16, 17, false), (13, 22, true)])
        {
            // This is the row of the candle's upper edge, so a larger number means a shorter
            // candle. The tallest starts at 12 when whole, at 20 when half picked and at 27 as a
            // stub, which is three rows of wax.
            int high = picked == Growth.EMPTY ? 27 : picked == Growth.HALF ? (top + 28) / 2 : top;
            // The gleam is at most four rows long. On a stub 29 - 27 leaves two, so it ends with
            // the wax.
            wax.Rect(x, high, 5, 30 - high, "blood3")
                .Column(x, high, 30 - high, "blood4")
                .Column(x + 4, high, 30 - high, "blood2")
                .Row(x, high, 4, "rose5")
                .Column(x + 1, high + 1, Math.Min(4, 29 - high), "rose5");
            // The flame is four rows high and starts five above the wax, which leaves one row
            // between them.
            if (lit && picked == Growth.WHOLE)
                wax.Draw(Stamp.Draw("w=gold6 y=gold5 r=rust4", ".y.\nywy\nrwr\n.r."), x + 1, high - 5);
        }
        wax.Oval(12, 30, 10, 1.8, "blood2").Row(5, 29, 12, "blood3");
        return wax.Outline().ShadeOval(13, 30, 11, 2.4);
    }

    /// <summary>Its leaves are blank pages.</summary>
    public static Canvas Vellum(int picked)
    {
        var bush = Growth.Cell().Line(12, 30, 12, 14, "earth2").Line(13, 30, 13, 15, "earth1").Line(12, 24, 6, 16, "earth2").Line(12, 23, 18, 16, "earth2");
        (int X, int Y)[] pages = [(9, 4), (2, 9), (15, 8), (5, 15), (13, 16), (1, 19), (17, 19)];
        var page = Stamp.Draw("a=bone6 b=bone5 c=bone4 n=night4", "aaaab.\naannab\naaaaab\nannnab\naaaabb\nannabb\naaaabc\n.bbbcc");
        // Half picked keeps the pages with an even index, four of the seven. Each page gets its
        // outline before it goes on the bush, so that pages that overlap stay apart. Every other
        // one is flipped for variety.
        for (int i = 0; i < pages.Length; i++)
            if (picked == Growth.WHOLE || picked == Growth.HALF && i % 2 == 0)
                bush.Draw(new Canvas(6, 8).Draw(page, 0, 0).Outline("bone2"), pages[i].X, pages[i].Y, flip: i % 2 == 1);
        return bush.Outline().ShadeOval(13, 30, 8, 2);
    }

    /// <summary>A bush like any other. It looks back.</summary>
    public static Canvas GooseBush(int picked)
    {
        var bush = Growth.Cell();
        new Foliage { Ramp = _green, Seed = 12, Wide = 3, High = 2.4 }
            .Draw(bush, new Ball(7, 24, 5), new Ball(17, 24, 5), new Ball(12, 19, 7, 2), new Ball(12, 26, 5, 3));
        // Half picked looks the same as whole: the eyes stay until the bush is empty, and then a
        // ragged gap takes their place.
        if (picked == Growth.EMPTY)
            bush.Draw(Stamp.Draw("o=leaf0 w=bone6 v=stone5", "..ooo.o.\n.oooooo.\noooowooo\n.ooovoo.\n..ooooow\n.w.o..v."), 8, 18);
        else
            bush.Oval(12.5, 20, 5, 3, "leaf0").Draw(Stamp.Draw("w=bone6 n=night0 y=rust4 z=rust3", "ww...ww\nwn...nw\n..yyy..\n..zyz.."), 9, 18);
        return bush.Outline().ShadeOval(14, 30, 10, 2.4);
    }

    /// <summary>
    /// The inks run from dark to light and must be at least four, since the empty plant takes the
    /// second and the fourth. There are six places, so more than six flowers would make the range
    /// throw.
    /// </summary>
    private static Canvas Herb(int picked, string inks, Canvas flower, int flowers)
    {
        var herb = Growth.Cell();
        Ink[] ramp = [.. inks.Split(' ').Select(name => (Ink)name)];
        // Returns before leaves and shadow are drawn, so only outlined grass is left.
        if (picked == Growth.EMPTY)
        {
            Blades(herb, ramp[1], ramp[3]);
            return herb.Outline();
        }
        new Foliage { Ramp = ramp, Seed = 12, Wide = 3, High = 2.4 }.Draw(herb, new Ball(7, 24, 5), new Ball(17, 24, 5), new Ball(12, 20, 6, 2));
        (int X, int Y)[] places = [(10, 14), (4, 19), (16, 18), (11, 21), (6, 25), (17, 25)];
        // Flowers fill the places in order, and the first two are those that stay on a half picked
        // plant.
        foreach (var (x, y) in places[..(picked == Growth.WHOLE ? flowers : 2)])
            herb.Draw(flower, x, y);
        return herb.Outline().ShadeOval(13, 30, 9, 2);
    }

    /// <summary>
    /// Seven blades fan out from a foot between columns 6 and 18 to tips between 3 and 21. The
    /// remainder of i * i by 3 is 0 or 1, so the tips alternate unevenly between rows 26 and 25.
    /// </summary>
    private static void Blades(Canvas canvas, Ink dark, Ink light)
    {
        for (int i = -3; i <= 3; i++)
            canvas.Line(12 + i * 2, 30, 12 + i * 3, 26 - i * i % 3, i % 2 == 0 ? light : dark);
    }
}
