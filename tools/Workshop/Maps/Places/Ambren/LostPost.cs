using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What the post house has too much of.</summary>
internal static class LostPost
{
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
        Stock.As("stray letters", Stray),
    ];

    private static Canvas Parcel(Dice dice)
    {
        var (wide, high) = (dice.Roll(12, 14), dice.Roll(9, 11));
        var paper = dice.Pick(Material.Earth, Material.Earth, Material.Bone, Material.Leather, Material.Sky);
        var parcel = new Canvas(wide + 2, high + 7)
            .Rect(1, 1, wide, 5, new(paper, 5))
            .Rect(1, 6, wide, high, new(paper, 4))
            .Column(wide, 6, high, new(paper, 3));
        var twine = dice.Pick<Ink>("blood3", "earth2", "bone6");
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
        var parcel = shape.Copy().Map((x, y, ink) => ink.IsNone ? ink : (y + x / 4) % 11 == 0 ? "blood3"
            : ink.Step(!shape.Has(x - 2, y - 1) ? 1 : !shape.Has(x + 2, y + 1) || Noise.Hash((x + y) / 2, y / 5, 3) < 0.1 ? -1 : 0));
        parcel.Rect(tiles * 6, high * 2 / 3 - 3, 6, 4, "bone6").Row(tiles * 6 + 1, high * 2 / 3 - 1, 4, "stone3");
        return new(parcel.Outline().ShadeOval(tiles * 8 + 4, high - 2, tiles * 8, 3)) { Plan = Thing.Solid(tiles), Foot = (0, high + 1) };
    }

    private static Thing Stray(int seed)
    {
        var floor = new Canvas(30, 20);
        for (var i = 0; i < 3; i++)
            floor.Draw(Stamp.Draw("a=bone6 b=bone4 r=blood4", "baaaaab~\nabaaaba~\naabrbaa~\naaaaaaa~\n.~~~~~~~"),
                i * 9 + (int)(Noise.Hash(i, seed) * 4),
                (int)(Noise.Hash(i, seed, 1) * 14));
        return Thing.Lying(floor);
    }
}
