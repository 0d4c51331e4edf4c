/*
 * Draws the parcels and letters that the maps can put down as things. All pairs each name with a
 * function from a seed to a Thing, so the random sizes, papers and places follow from the seed.
 * Parcel draws a single box for the heaps, the cave and the washing line, while Wrapped turns an
 * outline into a paper-covered shape and takes no seed.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What the post house has too much of.</summary>
internal static class LostPost
{
    /// <summary>
    /// The wrapped shapes ignore the seed and look the same wherever they stand. The arguments of
    /// Wrapped are its width in tiles, its height in pixels and its outline. The whale replaces the
    /// solid plan with one of six tiles whose first is open.
    /// </summary>
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("brown parcel", seed => Stores.Heap(1, seed, Parcel)),
        Stock.As("brown parcels", seed => Stores.Heap(2, seed, Parcel)),
        Stock.As("wall of parcels", seed => Stores.Heap(4, seed, Parcel)),
        Stock.As("row of parcels", seed => Stores.Row(4, seed, Parcel)),
        Stock.As("parcel shelf", seed => Cabinets.Shelf(3, "packet blue-packet letters packet", seed)),
        Stock.As("wrapped giraffe", _ =>
            Wrapped(2, 56, "3,54! 4,34 8,30! 19,28! 21,10! 21,2! 24,5! 32,9 31,13! 26,13! 26,36! 26,54! 22,54! 21,41! 9,41! 7,54!")),
        Stock.As("wrapped rocking horse", _ => Wrapped(2, 34, "1,26! 8,28! 8,20! 5,14! 19,13! 21,3! 25,2! 31,9! 29,12! 25,10! 24,28! 31,25! 26,32 7,32")),
        Stock.As("wrapped double bass", _ => Wrapped(1, 46, "7,1! 11,1! 10,17! 15,20 13,28 17,36 14,44! 4,44! 1,36 5,28 3,20 8,17!")),
        Stock.As("wrapped whale", _ => Wrapped(6, 50,
            "2,8! 10,8 14,13! 18,6 27,4! 23,15 18,20! 24,29 38,26 56,15 80,12 95,20 97,36 90,46 70,48! 62,42! 58,49! 52,46! 34,44 18,36 11,21! 5,16") with { Plan = [".#####"] }),
        Stock.As("wrapped elephant", _ => Wrapped(4, 50,
            "2,30! 5,16 18,8 34,9! 40,3 52,4 60,12 62,28 62,36 66,34! 66,41 58,42 55,28! 49,28! 46,32! 47,48! 37,48! 36,37! 21,37! 20,48! 9,48! 7,24!")),
        Stock.As("parcel cave", Cave),
        Stock.As("line of parcels", Line),
        Stock.As("stray letters", Stray),
    ];

    /// <summary>
    /// Draws one box with a lighter top, a front, a twine cross and a label. Its rolls come from
    /// the caller's dice, so the order of the calls decides which parcel is which.
    /// </summary>
    private static Canvas Parcel(Dice dice)
    {
        var (wide, high) = (dice.Roll(12, 14), dice.Roll(9, 11));
        // Earth is listed twice, so an even pick takes it two times in five.
        var paper = dice.Pick(Material.Earth, Material.Earth, Material.Bone, Material.Leather, Material.Sky);
        // The canvas leaves one pixel free around the box for the outline. A parcel 12 wide and 9
        // high gets 14 by 16 pixels: the top on rows 1 to 5, the front on rows 6 to 14, and a
        // darker last column at x = 12.
        var parcel = new Canvas(wide + 2, high + 7)
            .Rect(1, 1, wide, 5, new(paper, 5))
            .Rect(1, 6, wide, high, new(paper, 4))
            .Column(wide, 6, high, new(paper, 3));
        var twine = dice.Pick<Ink>("blood3", "earth2", "bone6");
        // The upright twine lies at x 4 to 6, and the label starts at wide - 5, which is 7 at the
        // least, so the label never covers it.
        return parcel.Column(dice.Roll(4, 6), 1, high + 5, twine)
            .Row(1, 3, wide, twine)
            .Rect(wide - 5, 8, 5, 4, "bone6")
            .Row(wide - 4, 10, 3, "stone3")
            .Outline();
    }

    /// <summary>Brown paper and string hide nothing.</summary>
    private static Thing Wrapped(int tiles, int high, string outline)
    {
        var shape = new Canvas(tiles * Landscape.TILE + 6, high + 2).Area(outline, "earth4");
        // Twine goes where (y + x / 4) divides by 11: at x = 0 on rows 0, 11 and 22, at x = 8 on
        // rows 9 and 20, so it rises to the right. Elsewhere the paper steps up along the upper
        // left edge and down along the lower right one and in scattered patches. The edges are
        // looked up in shape, which stays as it was, and the upper left test wins where a part is
        // thin.
        var parcel = shape.Copy().Map((x, y, ink) => ink.IsNone ? ink : (y + x / 4) % 11 == 0 ? "blood3"
            : ink.Step(!shape.Has(x - 2, y - 1) ? 1 : !shape.Has(x + 2, y + 1) || Noise.Hash((x + y) / 2, y / 5, 3) < 0.1 ? -1 : 0));
        // The label's place is worked out from the size alone: for the giraffe, 2 tiles and 56
        // high, it is 12,34. A new outline has to have paper there.
        parcel.Rect(tiles * 6, high * 2 / 3 - 3, 6, 4, "bone6").Row(tiles * 6 + 1, high * 2 / 3 - 1, 4, "stone3");
        return new(parcel.Outline().ShadeOval(tiles * 8 + 4, high - 2, tiles * 8, 3)) { Plan = Thing.Solid(tiles), Foot = (0, high + 1) };
    }

    /// <summary>When the sheds were full, she went into the rock. Sky-blue paper would be lit like glass.</summary>
    private static Thing Cave(int seed)
    {
        var (cave, dice) = (new Canvas(58, 46), new Dice(seed));
        // The dark shape is smaller than the rock around it, so a rim stays visible.
        cave.Area("2,38! 3,14 14,3 29,1 44,3 55,14 56,38!", "earth1").Area("5,38! 6,16 16,6 29,4 42,6 52,16 53,38!", "night0");
        foreach (var x in (ReadOnlySpan<int>)[14, 28])
            cave.Draw(Parcel(dice), x, 8);
        foreach (var x in (ReadOnlySpan<int>)[6, 21, 36])
            cave.Draw(Parcel(dice), x, 21);
        var shelf = new Canvas(58, 11).Rect(1, 1, 56, 3, "earth4").Row(1, 1, 56, "earth6").Rect(8, 4, 3, 5, "earth3").Rect(47, 4, 3, 5, "earth3");
        // The shelf is drawn last. The lower parcels start at row 21 and are at least 16 high, so
        // they reach past row 35 and the board hides their feet.
        return Thing.Lying(cave.Draw(shelf.Outline(), 0, 35)).Dyed("sky>water") with { Lamps = [(29, 20, 30)] };
    }

    /// <summary>Hung out to air, along a face of rock.</summary>
    private static Thing Line(int seed)
    {
        const int WIDE = 6 * Landscape.TILE;
        var (line, dice) = (new Canvas(WIDE, 38), new Dice(seed));
        for (var x = 0; x < WIDE; x++)
            line.Column(x, Sag(x), 2, "earth1").Column(x, Sag(x), 1, "bone6");
        // At 16 pixels to a tile WIDE is 96, which gives five parcels, at 12, 30, 48, 66 and 84.
        // Each string is 7 long and its parcel hangs 3 to 6 below the line, so the parcel, drawn
        // second, covers the string's end.
        for (var x = 12; x < WIDE - 8; x += 18)
            line.Column(x, Sag(x), 7, "bone6").Draw(Parcel(dice), x - 7, Sag(x) + dice.Roll(3, 6));
        return Thing.Lying(line.Rect(0, 0, 3, 5, "stone5").Rect(WIDE - 3, 0, 3, 5, "stone5"));

        // Half a sine wave: 1 at either end and 1 + 9 = 10 in the middle.
        static int Sag(int x) => 1 + (int)(9 * Math.Sin(Math.PI * x / WIDE));
    }

    private static Thing Stray(int seed)
    {
        var floor = new Canvas(30, 20);
        // Each letter has its own strip of 9 pixels and shifts by up to 3 within it, so the last
        // one ends by pixel 29 of 30. The extra 1 in the second hash makes the height vary apart
        // from the shift.
        for (var i = 0; i < 3; i++)
            floor.Draw(Stamp.Draw("a=bone6 b=bone4 r=blood4", "baaaaab~\nabaaaba~\naabrbaa~\naaaaaaa~\n.~~~~~~~"),
                i * 9 + (int)(Noise.Hash(i, seed) * 4),
                (int)(Noise.Hash(i, seed, 1) * 14));
        return Thing.Lying(floor);
    }
}
