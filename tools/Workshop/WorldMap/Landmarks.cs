/*
 * Builds the pictures of the places on the maps, and the clouds, compass and border that go with
 * them. Sprites stamped from text sit in static fields; House, Snowed, Group and Rows recolour and
 * combine them into the entries of two tables. MainLand.Paint hands each entry of the table for
 * the main land to Vegetation.Stand, and later draws Clouds and Border onto the painted land. The
 * sprites have to stay above the tables that use them, because static fields are set in written
 * order.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.WorldMap;

/// <summary>What travellers look for. A place lies where the nib of its mark will point.</summary>
internal static class Landmarks
{
    /// <summary>
    /// Only the roof is rust, so House can recolour it and leave walls, window and door alone.
    /// Snowed counts on rows 1 and 2 being roof.
    /// </summary>
    private static readonly Canvas _house = Stamp.Draw("k=earth0 a=rust4 b=rust3 c=rust2 w=bone6 v=bone5 d=earth2 g=gold5", """
        ...kkkkk...
        ..kaabbbk..
        .kaabbbbck.
        kaabbbbbcck
        kkkkkkkkkkk
        .kwwvvdvvk.
        .kwgwvdvvk.
        .kwwvvdvvk.
        """);

    /// <summary>
    /// Teal is the cone alone, stone the outline and the walls, and bone the window alone, so
    /// swapping one material recolours just that part.
    /// </summary>
    private static readonly Canvas _tower = Stamp.Draw("k=stone0 a=teal4 b=teal3 c=teal2 w=stone5 v=stone4 u=stone3 g=bone6 n=night0", """
        ....k....
        ...kak...
        ..kabck..
        .kaabcck.
        kkkkkkkkk
        .kwwvvuk.
        .kwggvuk.
        .kwgngvk.
        .kwggvuk.
        .kwwvvuk.
        .kwwvvuk.
        .kwwvvuk.
        .kwwvvuk.
        .kwnnvuk.
        .kwnnvuk.
        """);

    private static readonly Canvas _keep = Stamp.Draw("k=stone0 a=stone6 b=stone5 c=stone4 d=stone3 n=night0 r=blood4 R=blood3 g=gold5", """
        ........rr.............
        ........rRR............
        ........k..............
        .k.k.k..k..k.k.k.......
        .kaaak.kkk.kaabk.......
        .kabck.kak.kabck.......
        .kanck.kbkkkabck.......
        .kabckkkbkakancck......
        .kabckaabbbbbabckk.k...
        .kabcabbbbbbbcbckakbk..
        .kabcbbnbbnbbcbckabbk.k
        .kancbbnbbnbbcnckbbbckb
        .kabcbbbbbbbbcbckbbcckk
        .kabcbbbgggbbcbckbccdkk
        .kabcbbgnnngbcbckccddkk
        .kabcbbgnnngbcbckkkkkkk
        .kkkkkkkkkkkkkkkkk.....
        """);

    /// <summary>It waits for a tide that doesn't come.</summary>
    private static readonly Canvas _ship = Stamp.Draw("k=earth0 w=bone6 v=bone5 a=earth4 b=earth3 c=earth2 r=blood3", """
        ..........k.rr.......
        ..........krr........
        .....www..k.wwww.....
        ....wwwvv.kwwwwvv....
        ...wwwwvv.kwwwwwvv...
        ...wwwwvvvkwwwwwvv...
        ....www...kwwwwvv....
        ..........k..........
        kkk.......k.......kkk
        kaakkkkkkkkkkkkkkkabk
        .kaaaaaaaaaaaaaaabck.
        .kabbabbabbabbabbbck.
        ..kabbbbbbbbbbbbbck..
        ...kkkkkkkkkkkkkkk...
        """);

    private static readonly Canvas _crane = Stamp.Draw("k=earth0 a=earth4 b=earth3 r=rust4", """
        .....kaaak
        ...kaab..k
        .kaabk...k
        kab.ak...r
        ...ka.....
        ...ka.....
        ...kb.....
        ..kkbkk...
        """);

    private static readonly Canvas _lighthouse = Stamp.Draw("k=earth0 y=gold6 r=blood4 R=blood3 w=bone6 v=bone5", """
        ..kkk..
        .krrRk.
        .kyyyk.
        kkkkkkk
        .kwwvk.
        .krrRk.
        .kwwvk.
        .krrRk.
        .kwwvk.
        kkkkkkk
        """);

    private static readonly Canvas _pool = Stamp.Draw("k=stone3 a=stone6 b=sky5 c=sky4 d=sky6", """
        ....dd....d....
        ...dd..dd......
        ..aaaaaaaaaaa..
        .abbbbbbbbbbba.
        abbdbbbbbddbbba
        abbbbbbbbbbbbca
        .acccccccccccak
        ..kaaaaaaaaakk.
        """);

    private static readonly Canvas _pillars = Stamp.Draw("k=teal0 a=stone6 b=stone5 c=stone4 g=gold5 w=teal5", """
        ......gg......
        .....kggk.....
        ....kaabbk....
        ..kkaabbbckk..
        .kaaaabbbbcck.
        kkkkkkkkkkkkkk
        .kabkkabkkabk.
        .kabkkabkkabk.
        .kabkkabkkabk.
        .kabkkabkkabk.
        wkkkwwkkkwwkkw
        .wwwwwwwwwwww.
        """);

    /// <summary>
    /// Map changes the canvas it is called on, so without the copy the shared house would lose its
    /// rust roof for the next caller.
    /// </summary>
    private static Canvas House(string roof) => _house.Copy().Map(Palette.Swap($"rust>{roof}"));

    /// <summary>
    /// X and Y are the top left corner of a part, and later parts cover earlier ones. The size has
    /// to hold them all: a house is 11 by 8, so one at 32, 14 needs a group of at least 43 by 22.
    /// Head Office uses the order: its tower, 15 high from row 4, covers two rows of the mound that
    /// begins at row 17.
    /// </summary>
    private static Canvas Group(int width, int height, params ReadOnlySpan<(Canvas Picture, int X, int Y)> parts)
    {
        var group = new Canvas(width, height);
        foreach (var (picture, x, y) in parts)
            group.Draw(picture, x, y);
        return group;
    }

    private static Canvas Rows(string key, string plant)
    {
        // Plants stand 7 apart in a row and 5 apart between rows, with the middle row one pixel to
        // the right. The last places start at x = 22 and y = 10, so a plant of up to 8 by 8 stays
        // on the field.
        var (field, one) = (new Canvas(30, 18), Stamp.Draw(key, plant));
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 4; column++)
                field.Draw(one, column * 7 + row % 2, row * 5);
        return field;
    }

    /// <summary>
    /// Positions are pixels of the main land and belong with the roads there: Pelluna at 90, 92
    /// lies by the road that ends at 82, 95, so whoever moves a place should move its road too.
    /// Some entries hold a sprite itself and not a copy, so their pictures must not be drawn on.
    /// </summary>
    public static readonly (Canvas Picture, int X, int Y, int Clear)[] MainLand =
    [
        // Ambren, its lighthouse on dry land, and cabbages on the floor of the harbour
        (Group(46, 30, (House("teal"), 2, 6), (_tower, 15, 0), (House("water"), 26, 4), (House("rust"), 32, 14), (House("gold"), 5, 15)), 262, 694, 3),
        (_lighthouse, 292, 702, 1),
        (Rows("a=leaf4 b=leaf2", ".a.\naab\n.b."), 262, 722, 0),
        // two farms, and twelve trees between them
        (Group(26, 14, (House("blood"), 0, 4), (House("gold"), 14, 2)), 118, 552, 3),
        (Rows("k=leaf0 a=leaf3 b=leaf2 r=blood4", ".kk..\nkark.\nkrabk\n.kbk."), 156, 566, 0),
        (_crane, 276, 492, 2),
        (Group(22, 12, (Stamp.Draw("a=bone6 b=bone4 r=rust3 s=rust4", """
            ......aaaaaaaaaaa.....
            ......rsrrsrrsrrr.....
            ...aaaaaaaaaaaaaaaa...
            ...bbbbbbbbbbbbbbbb...
            aaaaaaaaaaaaaaaaaaaaaa
            bbbbbbbbbbbbbbbbbbbbbb
            """), 0, 4)),
            300, 502, 2),
        (Group(32, 22, (_pool, 4, 0), (_pool, 14, 7), (House("rose"), 0, 12)), 402, 556, 3),
        (_keep, 414, 474, 4),
        // House Hallow, and a stair of sheds
        (Group(30, 20, (House("violet"), 0, 8), (_tower.Copy().Map(Palette.Swap("teal>violet stone>night+1")), 10, 2), (House("violet"), 18, 9)), 150, 456, 3),
        (Group(24, 34, (House("earth"), 10, 0), (House("rust"), 2, 9), (House("teal"), 11, 17), (House("earth"), 1, 25)), 122, 330, 2),
        // Pelluna has just invented the lamp
        (Group(68, 30, (House("night"), 4, 0), (House("rose"), 16, 2), (House("gold"), 27, 8), (House("violet"), 8, 11),
            (House("blood"), 19, 15), (Stamp.Draw("a=earth4 b=earth2", "aaaaaaaaaaaaaa\nb..b..b..b..b."), 49, 27)), 90, 92, 3),
        (_ship, 686, 608, 3),
        (Group(30, 16, (House("leather"), 0, 2), (House("gold"), 16, 4), (Stamp.Draw("a=earth2", "a...a...a.a...a...a\na...a...a.a...a...a"), 2, 12)),
            624, 616, 3),
        (Group(34, 16, (_pillars, 0, 3), (_pillars.Copy().Map(Palette.Swap("stone>rose teal>rose")), 17, 0)), 452, 166, 3),
        (Group(40, 20, (_pillars, 2, 2), (_tower.Copy().Map(Palette.Swap("teal>gold")), 16, 0), (_pillars, 25, 6)), 330, 36, 2),
        // Head Office, dark for a hundred years
        (Group(25, 24,
            (Stamp.Draw("a=moss4 b=moss3 c=stone3", """
                ...aaaaaaaaaaaaaa...
                .aaaaaaaaaaaaaaaaaa.
                aaaaaaabbbbaaaaaabbb
                .bbbbbbbbbbbbbbbbbb.
                ...cccccccccccccc...
                """), 2, 17),
            (_tower.Copy().Map(Palette.Swap("teal>stone bone>stone-2")), 7, 4)),
            292, 326, 0),
    ];

    /// <summary>
    /// Whitens the upper roof. Shade &gt; 1 spares the outline, which is earth0, and IsNone the
    /// empty corners; row 3 keeps the roof's own colour. House returns a copy, so changing it does
    /// no harm to other houses.
    /// </summary>
    private static Canvas Snowed(string roof) => House(roof).Map((x, y, ink) => y is 1 or 2 && !ink.IsNone && ink.Shade > 1 ? "bone6" : ink);

    public static readonly (Canvas Picture, int X, int Y, int Clear)[] SnowLand =
    [
        // lanterns hang between the roofs, and none is lit
        (Group(54, 40, (Snowed("night"), 4, 4), (Snowed("leather"), 18, 2), (_tower.Copy().Map(Palette.Swap("teal>night stone>bone")), 32, 0),
            (Snowed("gold"), 41, 6), (Snowed("water"), 1, 17), (Snowed("blood"), 14, 21), (Snowed("violet"), 28, 19), (Snowed("teal"), 41, 22),
            (Stamp.Draw("a=earth2 y=gold3", "a.............a\n.aay...y...yaa.\n....aaaaaaa...."), 16, 14)), 256, 424, 4),
        // two hundred small stones, all swept
        (Rows("a=stone4 k=stone2", "aa\nak\nak"), 398, 356, 3), (Group(11, 8, (Snowed("stone"), 0, 0)), 422, 342, 2),
    ];

    /// <summary>
    /// Each place is the top left corner of the same cloud, 20 by 6 pixels. It is drawn straight
    /// onto the land, so this has to run after the relief is painted.
    /// </summary>
    public static void Clouds(Canvas land, params ReadOnlySpan<(int X, int Y)> places)
    {
        var cloud = Stamp.Draw("w=bone6 a=stone6 b=sky5", """
            ......wwww..........
            ...wwwwwwwwww.......
            ..wwwwwwwwwwwwwww...
            .wwwwwwwwwwwwwwwwww.
            wwwwaaawwwwaaawwwwaa
            .aaabbbaaaabbbaaabb.
            """);
        foreach (var (x, y) in places)
            land.Draw(cloud, x, y);
    }

    /// <summary>Where nobody lives there is room for a compass.</summary>
    public static Canvas Compass()
    {
        const int SIZE = 62, MIDDLE = SIZE / 2;
        // Each oval covers all but the rim of the one before, so the order from large to small is
        // what leaves gold rings round a pale face.
        var rose = new Canvas(SIZE, SIZE)
            .Oval(MIDDLE, MIDDLE, 20, 20, "gold2")
            .Oval(MIDDLE, MIDDLE, 19, 19, "gold5")
            .Oval(MIDDLE, MIDDLE, 17, 17, "gold3")
            .Oval(MIDDLE, MIDDLE, 16, 16, "bone5");
        for (int way = 0; way < 8; way++)
        {
            // The arms turn from 45 to 360 degrees. Even ways fall on the diagonals and are short;
            // odd ways fall on the main directions with 27 pixels, which from the middle at 31
            // leaves 4 to the edge.
            var arm = new Bone(new(MIDDLE, MIDDLE), way * 45 + 45);
            int far = way % 2 == 0 ? 14 : 27;
            // Two halves, one dark and one bright, meet on the axis of the arm, so that it looks
            // folded.
            rose.Area(arm.Curve($"0,{-far}! 4,-4! 0,0!"), way % 2 == 0 ? "earth3" : "blood2")
                .Area(arm.Curve($"0,{-far}! -4,-4! 0,0!"), way % 2 == 0 ? "gold5" : "bone6");
        }
        // The hub hides the joint of the eight arms. The outline comes last, to go round the tips
        // as well as the disc.
        return rose.Oval(MIDDLE, MIDDLE, 3, 3, "gold5").Outline("night0");
    }

    /// <summary>
    /// Each frame starts one pixel further in and is two pixels smaller, so the four lie inside
    /// each other without a gap.
    /// </summary>
    public static Canvas Border(Canvas land) => land.Frame(0, 0, land.Width, land.Height, "gold2")
        .Frame(1, 1, land.Width - 2, land.Height - 2, "gold5")
        .Frame(2, 2, land.Width - 4, land.Height - 4, "gold4")
        .Frame(3, 3, land.Width - 6, land.Height - 6, "night0");
}
