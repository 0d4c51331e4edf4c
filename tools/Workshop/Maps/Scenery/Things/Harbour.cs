/*
 * Builds the larger things of a harbour town and offers them by name. Stock finds the list All by
 * its type, and calls an entry's maker when a map first asks for that name and variant, then keeps
 * the result. The makers paint from back to front on one canvas, then outline it, then add the
 * shade, and return it with plan and foot. Postage stands apart: it is not in the list and gives a
 * bare canvas for others to draw.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What stands about in Ambren, a harbour without a sea: the clock that doesn't go, and boats full of hens.</summary>
internal static class Harbour
{
    /// <summary>
    /// A new entry needs no other registration, but the field must stay static and of exactly this
    /// type, and a name already in stock makes Stock throw. Stock passes variants from 0 to 5, so
    /// the plain boat is teal for 0, 2 and 4 and gold for the rest.
    /// </summary>
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("clock tower", _ => ClockTower()),
        Stock.As("boat on stilts", _ => Boat(stilts: true, Material.Blood, "hen hen duck")),
        Stock.As("boat", seed => Boat(stilts: false, seed % 2 == 0 ? Material.Teal : Material.Gold, "hen hen hen")),
        Stock.As("crane", _ => Crane()),
        Stock.As("lighthouse", _ => Lighthouse()),
        Stock.As("post pillar", _ => Pillar()),
    ];

    private static Thing ClockTower()
    {
        const int LEFT = 8, WIDE = 44, MIDDLE = LEFT + WIDE / 2, FOOT = 122, EAVES = 44;
        var tower = new Canvas(80, 128);
        // The plaster reaches above the eaves and a little below the top of the stones; the stones
        // and the roof, painted later, cover both edges.
        Walls.Whitewash(tower, LEFT + 3, EAVES - 6, WIDE - 6, FOOT - EAVES - 20, 3);
        Walls.Stones()(tower, LEFT, FOOT - 30, WIDE, 30, 7);
        // Set in from the left and right by equal amounts, and just long enough to end where the
        // stones begin, in row 92.
        foreach (var x in (ReadOnlySpan<int>)[LEFT + 3, LEFT + WIDE - 7])
            Walls.Beam(tower, x, EAVES - 4, 4, FOOT - EAVES - 26);
        Walls.Beam(tower, LEFT + 1, FOOT - 34, WIDE - 2, 4);
        Walls.Beam(tower, LEFT + 7, EAVES + 29, WIDE - 14, 3);
        tower.Draw(Openings.Attic, LEFT + 9, EAVES + 35).Draw(Openings.Attic, LEFT + WIDE - 19, EAVES + 35);
        tower.Draw(Openings.Door, MIDDLE - 9, FOOT - 25, through: Palette.Swap("rust>teal"));
        Face(tower, MIDDLE, EAVES + 14);

        // A canvas of its own, since the roof's shadow has to fall on the tower before the roof
        // itself covers it.
        var roof = new Canvas(80, 128);
        // The first function gives a place on the roof, or null outside it. The half width grows
        // from 2 at the top to about 26 at the eaves, past the wall's 22. The power of 1.35 curves
        // the sides inwards: halfway down it is about 12, where a straight roof would have 14.5.
        new TileRoof(Material.Teal, Material.Sky).Tile(roof,
            (x, y) => y is >= 10 and < EAVES && Math.Abs(x + 0.5 - MIDDLE) < 2 + Math.Pow((y - 10) / (double)(EAVES - 10), 1.35) * 25 ? (x, y - 10) : null,
            x => x > MIDDLE + 8 ? -1 : x < MIDDLE - 6 ? 1 : 0, 6);
        Roof.CastOn(tower, roof, 5);
        tower.Draw(roof, 0, 0)
            .Draw(Stamp.Draw("g=gold5 G=gold4 d=gold2",
                ".....g.....\n....gg.....\n...ggg.G...\n..gggg.GG..\n.GGGGGGGGG.\n..GGGGGGd..\n.....d.....\n.....d.....\n.....d....."), MIDDLE - 6, 2);
        tower.Outline().ShadeWall(LEFT - 1, LEFT + WIDE, FOOT - 44, FOOT - 1, 18);
        // Lids counts the plan's columns from 0, as WithLid in Stock does, so 1 is the middle
        // column, where the door is.
        return new(tower) { Plan = ["###", "###", "###"], Foot = (LEFT - 2, FOOT + 3), Lids = [1] };
    }

    private static void Face(Canvas tower, int x, int y)
    {
        // From large to small, each oval leaving a ring of the one before. Those moved to the
        // lower right leave a wider, brighter rim at the upper left, where the light comes from.
        tower.Oval(x, y, 14, 14, "gold2")
            .Oval(x, y, 13, 13, "gold5")
            .Oval(x + 0.5, y + 0.5, 12.5, 12.5, "gold4")
            .Oval(x, y, 11, 11, "bone4")
            .Oval(x + 0.7, y + 0.7, 10.3, 10.3, "bone6");
        for (var hour = 0; hour < 12; hour++)
        {
            // Hour 0 is at the top and the count runs clockwise: sine goes to the right, and
            // cosine is subtracted because y grows downwards. Hour 3 lands at x + 9, hour 6 at y +
            // 9.
            var (sin, cos) = Math.SinCos(hour * Math.PI / 6);
            tower[(int)Math.Floor(x + sin * 9), (int)Math.Floor(y - cos * 9)] = hour % 3 == 0 ? "night1" : "night3";
        }
    }

    /// <summary>It has not floated for a hundred years. Now hens live in it.</summary>
    private static Thing Boat(bool stilts, Material band, string crew)
    {
        const int DECK = 26;
        var boat = new Canvas(84, 66);
        var beasts = Drawn.Pictures("beasts.things.txt");
        // The row that all else hangs on. Without stilts the boat lies 12 rows lower.
        var hull = stilts ? DECK : DECK + 12;
        // Drawn first and begun well above the keel, so that the hull hides their tops.
        if (stilts)
            foreach (var x in (ReadOnlySpan<int>)[18, 38, 58])
                boat.Column(x, hull + 14, 22, "earth4")
                    .Column(x + 1, hull + 14, 22, "earth3")
                    .Column(x + 2, hull + 14, 22, "earth2")
                    .Column(x + 3, hull + 14, 22, "earth1");
        // The mast ends in row hull + 1, right above the rim at the middle.
        boat.Column(38, 2, hull, "earth4").Column(39, 2, hull, "earth3").Column(40, 2, hull, "earth1").Row(26, 8, 26, "earth4").Row(26, 9, 26, "earth2");
        boat.Draw(Stamp.Draw("a=bone6 b=bone5 c=bone4 d=bone3", "aaaaaaaaaaaaaaaaaaaaaa\n.aaabbbaaaabbbaaaabbb.\n..cccc...ccccc..cccc.."), 28, 10);
        var names = crew.Split(' ');
        // Each name has to be a picture in the beasts sheet. Only its upper 12 by 8 pixels are
        // used, and the hull covers the lower edge later. Places are 21 apart, at 12, 33 and 54; a
        // fourth at 75 would be past the end of the boat.
        for (var i = 0; i < names.Length; i++)
            boat.Draw(beasts[names[i]].Cut(0, 0, 12, 8), 12 + i * 21, hull - 7, flip: i % 2 == 1);
        boat.Map((x, y, ink) =>
        {
            // Runs from -1 at one end of the hull to 1 at the other. The cubes keep rim and keel
            // nearly flat amidships and bend them up at the ends, by 5 and 9 rows; side draws the
            // ends in towards the bottom.
            double away = (x - 39) / 36.0,
                rim = hull + 2 - 5 * away * away * Math.Abs(away),
                keel = hull + 21 - 9 * Math.Pow(Math.Abs(away), 3),
                side = 36 - (y - hull) * 0.55;
            // Outside the hull the old ink stays, which keeps mast, crew and stilts.
            if (y < rim || y > keel || Math.Abs(x - 39) > side)
                return ink;
            // Counted from the rim, so the planks bend with it. On the lower boat at x = 39 the
            // rim is row 40: row 47 is 7 down and plain wood, row 49 is 9 down and a seam.
            var down = (int)(y - rim);
            var shade = x < 24 ? 4 : x < 52 ? 3 : 2;
            return down == 0 ? new Ink(Material.Earth, 5)
                : down < 5 ? new Ink(band, down == 4 ? 2 : x < 52 ? 4 : 3)
                : down % 5 == 4 ? "earth1"
                : new Ink(Material.Earth, down % 5 == 0 ? shade + 1 : shade);
        });
        boat.Outline();
        return new(boat.ShadeOval(44, stilts ? 60 : 58, 34, 5)) { Plan = [stilts ? ".###." : "#####"], Foot = (0, 64) };
    }

    /// <summary>Nobody needs a light at four in the afternoon.</summary>
    private static Thing Lighthouse()
    {
        const int MIDDLE = 30, FOOT = 124;
        var tower = new Canvas(84, 132);
        for (var y = 32; y < FOOT; y++)
        {
            // Widens from 13 at the top to almost 21 at the foot.
            var half = 13 + (y - 32) * 0.085;
            for (var x = (int)(MIDDLE - half); x < MIDDLE + half; x++)
            {
                var across = (x + 0.5 - MIDDLE) / half;
                // Up to 3 more in the middle than at the edges, so that stripes and stone courses
                // arch as if round the tower. The first column can lie just outside the half width
                // (at y = 35, across is about -1.02), and Max keeps the root from becoming NaN
                // there.
                var bow = (int)(y + 3 * Math.Sqrt(Math.Max(0, 1 - across * across)));
                var shade = across < -0.75 ? 5 : across < 0.1 ? 6 : across < 0.6 ? 5 : 4;
                // Stone for the last 13 rows, with joints shifted by 4 from course to course;
                // above it, stripes of 19 rows, the first one pale. Blood and stone take shade -
                // 2, which turns 4 to 6 into 2 to 4.
                tower[x, y] = y > FOOT - 14 ? new Ink(Material.Stone, (bow % 5 == 0 || (x + bow / 5 * 4) % 9 == 0) ? 2 : shade - 2)
                    : (bow - 32) / 19 % 2 == 1 ? new Ink(Material.Blood, shade - 2)
                    : new Ink(Material.Bone, shade);
            }
        }
        tower.Draw(Openings.Attic, MIDDLE - 6, 62)
            .Draw(Openings.Attic, MIDDLE - 4, 84)
            .Draw(Openings.Door, MIDDLE - 9, FOOT - 25, through: Palette.Swap("rust>water"));
        tower.Rect(MIDDLE - 17, 30, 34, 4, "stone3").Row(MIDDLE - 17, 30, 34, "stone5").Row(MIDDLE - 17, 33, 34, "stone1");
        for (var x = MIDDLE - 16; x <= MIDDLE + 16; x += 4)
            tower.Column(x, 23, 7, "stone2");
        tower.Row(MIDDLE - 17, 23, 34, "stone4")
            .Rect(MIDDLE - 9, 14, 18, 16, "sky4")
            .Rect(MIDDLE - 9, 14, 4, 16, "sky6")
            .Rect(MIDDLE - 4, 14, 3, 16, "sky5")
            .Column(MIDDLE + 8, 14, 16, "sky2")
            .Column(MIDDLE - 1, 14, 16, "stone2")
            .Column(MIDDLE + 4, 14, 16, "stone2");
        // After the panes, so that the hen is seen in the lantern, and before the roof, whose
        // lighter left part goes on last.
        tower.Draw(Drawn.Pictures("beasts.things.txt")["hen"], MIDDLE - 6, 19)
            .Area($"{MIDDLE},2! {MIDDLE + 13},14! {MIDDLE - 13},14!", "blood3")
            .Area($"{MIDDLE},2! {MIDDLE - 2},14! {MIDDLE - 13},14!", "blood4")
            .Rect(MIDDLE - 1, 0, 2, 3, "gold5");
        // The two smaller lamps lie 6 right of and 6 below the corners at which the Attic windows
        // are drawn; move them together with the windows.
        return new(tower.Outline().ShadeWall(MIDDLE - 20, MIDDLE + 20, FOOT - 34, FOOT - 1, 20, round: 14)) { Plan = ["###", "###"], Foot = (MIDDLE - 24, FOOT + 3), Lids = [1], Lamps = [(MIDDLE, 22, 90), (MIDDLE, 68, 12), (MIDDLE + 2, 90, 12)] };
    }

    /// <summary>An old one of the post's: a slot for letters, a ring to knock with. It sleeps.</summary>
    private static Thing Pillar() =>
        Thing.Standing(Stamp.Draw("k=stone0 a=stone6 b=stone5 c=stone4 d=stone3 e=stone2 g=gold5 G=gold4 h=gold2 o=night0 m=leaf3 M=leaf2", """
        ......kkkk........
        ....kkaabbkk......
        ...kaabbbccdk.....
        ..kaabbbbccddk....
        .kkkkkkkkkkkkkk...
        .kaabbbbbccccdk...
        .kkkkkkkkkkkkkk...
        ..kabbbbbcccdk....
        ..kabgggggGcdk....
        ..kabgoooohcdk....
        ..kabggGGhhcdk....
        ..kabbbbbcccdk....
        ..kabbbggbccdk....
        ..kabbgkkGccdk....
        ..kabbg..Gccdk....
        ..kabbgbcGccdk....
        ..kabbbGhcccdk....
        ..kabbbbbcccdk....
        ..kabbcbbcccdk....
        ..kabbccbcccdk....
        ..kabbbbbccddk~...
        ..kabbbbcccddk~~..
        ..kmbbbbcccddk~~~.
        .kkkkkkkkkkkkkk~~~
        .kaabbbbbccccdk~~~
        kkkkkkkkkkkkkkkk~~
        kaabbbbbbccccddk~~
        kmMcccccccdddmek~.
        kkkkkkkkkkkkkkkk..
        """));

    /// <summary>As big as a cart, on a roof. Nobody remembers what it was for.</summary>
    public static Canvas Postage()
    {
        const int WIDE = 42, HIGH = 34;
        var stamp = new Canvas(WIDE, HIGH);
        stamp.Map((x, y, _) =>
        {
            // Two pixels cut, two left, along all four edges, like the perforation of a stamp.
            var tooth = (x == 0 || x == WIDE - 1) && y % 4 < 2 || (y == 0 || y == HIGH - 1) && x % 4 < 2;
            return tooth ? Ink.None : x is < 4 or >= WIDE - 4
                || y is < 4 or >= HIGH - 4 ? "bone5" : x is 4 or WIDE - 5 || y is 4 or HIGH - 5 ? "blood3" : "rose4";
        });
        // 22 by 13 pixels, which leaves 10 free on the left and right and keeps clear of the red
        // line at 4.
        return stamp.Draw(Stamp.Draw("a=bone5 b=gold4 n=night2", """
            ...............aaa....
            ............aaaaaaa...
            .........aaaaaaaan....
            aaa....aaaaaaaan......
            .aaaaaaaaaaaaan.......
            ...aaaaaaaaaan........
            .....aaaaaaaaaa.......
            ....aaaabbbbaaaaa.....
            ...aaaabbbbbbaa.aaa...
            ..aaa..bbnbbb.........
            .aa....bbnnbb.........
            .......bbbbbb.........
            ........bbbb..........
            """), 10, 10);
    }

    /// <summary>It used to lift cargo. Now the laundry dries on it. One gets under its arm, and past the top of its mast.</summary>
    private static Thing Crane()
    {
        var crane = new Canvas(72, 84);
        // The second area cuts the inside out of the first and leaves two legs. The braces must
        // come after it, or they would be cut away too.
        crane.Area("14,78! 20,22! 25,22! 31,78!", "earth3").Area("18,78! 21,30! 24,30! 27,78!", Ink.None);
        // The braces get shorter towards the top, as the legs lean together: from 19 to 25 at row
        // 34, from 15 to 29 at row 70.
        for (var y = 34; y < 76; y += 12)
            crane.Line(15 + (76 - y) / 10, y, 29 - (76 - y) / 10, y + 9, "earth3").Row(16, y + 10, 13, "earth2");
        crane.Area("8,30! 10,26! 60,4! 63,8! 12,33!", "earth4").Line(11, 32, 62, 9, "earth2").Rect(6, 28, 9, 8, "stone3").Row(6, 28, 9, "stone5");
        crane.Column(60, 9, 30, "bone3").Draw(Stamp.Draw("a=stone5 b=stone3 r=rust3", ".aa.\n.ab.\n..b.\n..r.\na.b.\n.bb."), 58, 38);
        // Just the lowest plan row has '#', under the mast's foot; the rows of '.' above it leave
        // the way past the mast open.
        return new(crane.Outline().ShadeOval(27, 77, 16, 4)) { Plan = ["..", "..", "..", "##"], Foot = (7, 82) };
    }
}
