/*
 * Makes seats and beds in two ways. Chairs and stools are small fixed stamps, which Finished dyes,
 * outlines and sets on a shadow. Pews, sofas and beds grow with a number of tiles: they start from
 * a Joinery, paint on its Picture relative to its Top, Front and Wide, and end with Stand. Later
 * strokes cover earlier ones, and the bed depends on this to tuck its sleeper in.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What people sit and lie on.</summary>
internal static class Seating
{
    private const int TILE = Landscape.TILE;
    private const string KEY = "a=leather4 b=leather3 c=leather2 p=blood4 q=blood3 r=blood2";

    /// <summary>
    /// Static fields are filled in the order they are written, so the stamps below are still null
    /// while this table is built. That does no harm because the entries are functions that read
    /// them later. The taken bed uses seed % 4 for both quilt and sleeper, so a quilt always comes
    /// with the same sleeper; the seed must not be negative.
    /// </summary>
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("chair", _ => Chair(Direction.Down)),
        Stock.As("chair from behind", _ => Chair(Direction.Up)),
        Stock.As("chair from the side", _ => Chair(Direction.Right)),
        Stock.As("stool", _ => Stool()),
        Stock.As("pew", _ => Pew(3)),
        Stock.As("sofa", _ => Sofa(3, Material.Teal)),
        Stock.As("easy chair", _ => Sofa(1, Material.Blood)),
        Stock.As("rose bed", _ => Bed(Material.Rose)),
        Stock.As("blue bed", _ => Bed(Material.Water)),
        Stock.As("green bed", _ => Bed(Material.Leaf)),
        Stock.As("violet bed", _ => Bed(Material.Violet)),
        Stock.As("taken bed", seed =>
            Bed(((Material[])[Material.Violet, Material.Blood, Material.Night, Material.Rose])[seed % 4], sleeper: People.Townsfolk.Asleep(seed % 4))),
        Stock.As("four-poster", _ => Bed(Material.Blood, hasCanopy: true)),
    ];

    /// <summary>
    /// Letters a to c are wood and p to r cushion, from light to dark. The stamps must keep to the
    /// leather and blood inks, since the dyes in Chair and Stool replace just those two.
    /// </summary>
    private static readonly Canvas _front = Stamp.Draw(KEY, """
        a.........b
        aaaaaaaaabc
        abbbbbbbbbc
        ab.pqqqr.bc
        ab.pqqqr.bc
        ab.qqqrr.bc
        abbbbbbbbbc
        ab.......bc
        apppppppqqc
        pppppppqqqq
        ppppppqqqqr
        qqqqqqqqrrr
        bbbbbbbbbcc
        bc.......cc
        bc.......cc
        bc.......cc
        """), _back = Stamp.Draw(KEY, """
        a.........b
        aaaaaaaaabc
        abbbbbbbbbc
        abpabpabqbc
        abpabpabqbc
        abpabqabqbc
        abqabqabrbc
        aaaaaaaaabc
        bbbbbbbbbcc
        bc.......cc
        bc.......cc
        bc.......cc
        """), _side = Stamp.Draw(KEY, """
        a.........
        ab........
        abq.......
        abq.......
        abq.......
        abq.......
        abr.......
        ab........
        abppppppq.
        abpppppqqq
        abppppqqqr
        abqqqqqrrr
        bbbbbbbbcc
        bc......cc
        bc......cc
        bc......cc
        """), _stool = Stamp.Draw(KEY, """
        ..aaaaaa..
        aaaaaaaabb
        aaaaaaabbb
        baaaabbbbc
        .cccccccc.
        .bc.bc.cc.
        .bc....cc.
        .bc....cc.
        """);

    /// <summary>
    /// Any direction but Down, Up and Right gets the side view mirrored.
    /// </summary>
    public static Thing Chair(Direction facing, Material wood = Material.Leather, Material cushion = Material.Blood) => Finished(
        facing switch { Direction.Down => _front, Direction.Up => _back, Direction.Right => _side, _ => _side.Flipped() }, $"leather>{wood} blood>{cushion}");

    public static Thing Stool(Material wood = Material.Leather) => Finished(_stool, $"leather>{wood}");

    /// <summary>A bench with a back.</summary>
    public static Thing Pew(int tiles, Material wood = Material.Leather)
    {
        var pew = new Joinery(tiles, 6, 6, wood).Lid();
        // Counted upwards from the seat: row 9 is the lit top edge, 8 and 7 the rail, 6 to 2 the
        // boards with a dark joint every fourth pixel, and 1 the shadow on the seat.
        pew.Picture.Map(1, pew.Top - 9, pew.Wide, 9, (x, y, _) =>
            (pew.Top - y) switch { 9 => pew.Wood(4), > 6 => pew.Wood(3), 1 => pew.Wood(1), _ => pew.Wood(x % 4 == 0 ? 1 : 2) })
            .Rect(1, pew.Front, pew.Wide, 2, pew.Wood(2));
        // Both ends are three pixels wide, at 1 to 3 and at Wide - 2 to Wide. They are painted
        // last, to stand in front of back and seat.
        foreach (var x in (ReadOnlySpan<int>)[1, pew.Wide - 2])
            pew.Picture.Rect(x, pew.Top - 4, 3, 16, pew.Wood(2)).Rect(x, pew.Top - 4, 3, 7, pew.Wood(4)).Column(x, pew.Top + 3, 9, pew.Wood(3));
        return pew.Stand();
    }

    public static Thing Sofa(int tiles, Material cloth)
    {
        var sofa = new Joinery(tiles, 6, 6, cloth);
        // Rows are counted from the seat's back edge: -10 is the top with its corners cut, -9 to
        // -2 the back, -1 and 6 dark seams, 0 to 5 the cushions with a joint at each tile, and 7
        // to 9 the front. Buttons sit on rows divisible by 4, and y & 4 moves every second row of
        // them by 4 pixels: row 8 has them at x = 4, 12, 20, row 12 at x = 8, 16, 24.
        sofa.Picture.Map(2, sofa.Top - 10, sofa.Wide - 2, 20, (x, y, _) => (y - sofa.Top) switch
        {
            -10 => x < 4 || x > sofa.Wide - 3 ? Ink.None : sofa.Wood(4),
            < -1 => sofa.Wood((x + (y & 4)) % 8 == 4 && y % 4 == 0 ? 1 : 3),
            -1 or 6 => sofa.Wood(1),
            < 6 => sofa.Wood(x % TILE == 0 ? 2 : y == sofa.Top + 5 ? 3 : 4),
            _ => sofa.Wood(2),
        });
        foreach (var x in (ReadOnlySpan<int>)[1, sofa.Wide - 2])
            sofa.Picture.Rect(x, sofa.Top - 3, 3, 13, sofa.Wood(2)).Rect(x, sofa.Top - 3, 3, 6, sofa.Wood(4)).Rect(x, sofa.Top + 10, 2, 2, "earth2");
        return sofa.Stand();
    }

    /// <summary>Two tiles deep, with a patchwork quilt. Its head may stand against the wall.</summary>
    public static Thing Bed(Material quilt, int tiles = 2, Material wood = Material.Leather, Canvas? sleeper = null, bool hasCanopy = false)
    {
        var bed = new Joinery(tiles, 26, 7, wood).Body();
        int top = bed.Top, wide = bed.Wide;
        var picture = bed.Picture.Rect(1, top - 8, wide, 9, bed.Wood(2)).Rect(4, top - 10, wide - 6, 3, bed.Wood(3)).Row(4, top - 10, wide - 6, bed.Wood(4))
            .Rect(2, top, wide - 2, 12, "bone5").Rect(4, top - 1, wide - 6, 7, "bone6").Row(5, top + 6, wide - 8, "stone4");
        // The sleeper must come after the pillow and before the quilt. It starts at top - 6 and
        // the covers at top + 9, so its first 15 rows stay in sight.
        if (sleeper != null)
            picture.Draw(sleeper, 1 + (wide - sleeper.Width) / 2, top - 6);
        // Three rows of turned-down sheet, one dark fold, then patches 5 wide and 4 high in two
        // shades. In the first row of patches x = 10 gives 13 / 5 = 2, even, so shade 3; x = 12
        // gives 15 / 5 = 3, odd, so shade 4. The sides are one shade darker.
        picture.Map(1, top + 9, wide, 18, (x, y, _) => (y - top) switch
        {
            < 12 => "bone6",
            12 => new Ink(quilt, 2),
            _ => new Ink(quilt, ((x + 3) / 5 + (y - top - 13) / 4) % 2 + (x > wide - 3 || x == 1 ? 2 : 3)),
        });
        picture.Row(1, bed.Front, wide, bed.Wood(4));
        foreach (var x in (ReadOnlySpan<int>)[1, wide - 1])
            picture.Rect(x, top - 11, 2, 12, bed.Wood(4)).Rect(x, bed.Front - 3, 2, 10, bed.Wood(3)).Row(x, bed.Front - 3, 2, bed.Wood(5));
        // The valance ends a row higher where x % 5 is 4, which scallops its edge. Below it the
        // curtains narrow from 7 pixels at row 7 to 2 at row 24. Between them the old ink is kept,
        // so the bed shows through.
        if (hasCanopy)
            picture.Map(1, 1, wide, 24, (x, y, old) => y < 7 - x % 5 / 4 ? y == 5 ? "gold4" : new Ink(quilt, y == 1 ? 4 : 3)
                : Math.Min(x - 1, wide - x) < 8 - y / 4 ? new(quilt, 2 + x % 2) : old);
        return bed.Stand(deep: 2);
    }

    /// <summary>
    /// The seat is drawn one pixel in, to leave room for the outline; the spare pixels to the right
    /// and below also take the shadow. A chair of 11 by 16 gets a canvas of 16 by 20 and a shadow
    /// centred at 8.5, 16. The shadow comes after Outline, so that it gets no dark edge itself.
    /// </summary>
    private static Thing Finished(Canvas seat, string dyes)
    {
        var picture = new Canvas(seat.Width + 5, seat.Height + 4).Draw(seat, 1, 1, through: Palette.Swap(dyes)).Outline();
        return Thing.Standing(picture.ShadeOval(seat.Width / 2.0 + 3, seat.Height, seat.Width / 2.0 + 1, 3));
    }
}
