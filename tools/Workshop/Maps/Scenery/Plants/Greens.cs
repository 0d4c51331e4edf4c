/*
 * Offers low plants by name, each with a function that makes one from a seed. Bush heaps leaves
 * with Foliage and may scatter blooms on them, Tall stamps tufts of grass, and Bed sets rows of
 * flowers in dug earth. Other colours come from another ramp of Trees or from dyeing the finished
 * plant. A seed feeds both the dice and the leaves, so the order of rolls decides how a given seed
 * looks.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Low green that softens the feet of walls, trees and fences: bushes, tall grass, flower beds.</summary>
internal static class Greens
{
    /// <summary>
    /// These functions read _blades and _flowers, which are declared further down and still null
    /// while this table is built, so none may run before the class is initialised.
    /// </summary>
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("bush", seed => Bush(seed + 1, seed % 2 == 0 ? Trees.Fresh : Trees.Green)),
        Stock.As("rose bush", seed => Bush(seed + 1, Trees.Green, Material.Blood, 5)),
        Stock.As("white bush", seed => Bush(seed + 3, Trees.Fresh, Material.Bone, 6)),
        Stock.As("lilac", seed => Bush(seed + 5, Trees.Fresh, Material.Violet, 5)),
        Stock.As("golden bush", seed => Bush(seed + 1, Trees.Amber)),
        Stock.As("golden grass", seed => Tall(seed).Dyed("leaf>gold moss>gold")),
        Stock.As("red bush", seed => Bush(seed + 1, Trees.Green).Dyed("leaf>blood-1 moss>rust-1")),
        Stock.As("red grass", seed => Tall(seed).Dyed("leaf>violet-1 moss>rust-1")),
        Stock.As("snowy bush", seed => Trees.Snowed(Bush(seed + 1, Trees.Fresh))),
        Stock.As("tall grass", Tall),
        Stock.As("flower bed", seed => Bed(2, seed)),
        Stock.As("long flower bed", seed => Bed(3, seed)),
    ];

    private const string BLADES = ".c...d.\n.cb..b.\nc.b.cb.\nbcb.b.c\n.bbcbcb\n.abbba.\n..aaa..",
        TULIP = "a.a\naba\nbbb\n.g.\ngG.\n.G.", DAISY = ".a.\naya\n.a.\n.g.\nGg.", SPIKE = ".a.\n.b.\naba\nbab\n.g.\nGg.";

    private static readonly Canvas _blades = Stamp.Draw("a=leaf2 b=leaf3 c=moss5 d=leaf5", BLADES);

    private static readonly Canvas[] _flowers =
    [
        Flower(TULIP, "blood4", "blood3"), Flower(TULIP, "gold5", "gold4"), Flower(DAISY, "bone6", "bone5"),
        Flower(SPIKE, "violet4", "violet3"), Flower(TULIP, "rose5", "rose4"), Flower(DAISY, "gold5", "gold5"),
    ];

    /// <summary>
    /// Only a and b change, so one shape serves for several colours; a shape need not use each
    /// letter, as a tulip has no y.
    /// </summary>
    private static Canvas Flower(string rows, string light, string dark) => Stamp.Draw($"a={light} b={dark} y=gold4 g=leaf2 G=leaf3", rows);

    private static Thing Bush(int seed, Ink[] leaves, Material? bloom = null, int shade = 5)
    {
        var bush = new Canvas(32, 32);
        var dice = new Dice(seed);
        new Foliage { Ramp = leaves, Seed = seed * 5 + 2 }.Draw(bush, new(10, 18, 8), new(19, 17, 8, 1), new(14, 21, 8, 3));
        // Eighty tries for seven blooms: a thin crown ends with fewer instead of looping on.
        // Without a bloom colour the loop never starts.
        for (int turn = 0, left = 7; bloom != null && turn < 80 && left > 0; turn++)
        {
            int x = dice.Roll(4, 24), y = dice.Roll(10, 25);
            // Leaves on both corners around the bloom keep it away from the rim. This has to run
            // before the outline and the shadow are added, or they could count as leaves.
            if (!bush.Has(x - 1, y - 1) || !bush.Has(x + 3, y + 3))
                continue;
            Ink light = new(bloom.Value, shade), dark = new(bloom.Value, shade - 1);
            (bush[x, y], bush[x + 1, y], bush[x, y + 1], bush[x + 1, y + 1], bush[x + 1, y + 2]) = (light, light, light, dark, leaves[1]);
            left--;
        }
        return Thing.Standing(bush.Outline().ShadeOval(18, 27, 13, 4));
    }

    private static Thing Tall(int seed)
    {
        var grass = new Canvas(16, 16);
        var dice = new Dice(seed + 900);
        // Tufts start at columns 0 and 5 behind, 3 and 8 in front. The last one, seven wide and
        // rolled one to the right, ends exactly at column 15.
        for (var row = 0; row < 2; row++)
            for (var x = row * 3; x < 10; x += 5)
                grass.Draw(_blades, x + dice.Roll(0, 1), 1 + row * 7 + dice.Roll(0, 1), dice.Chance(0.5));
        return new(grass) { Plan = ["."], Foot = (0, 16) };
    }

    /// <summary>Dug earth, a row of flowers behind and one in front.</summary>
    private static Thing Bed(int tiles, int seed)
    {
        var wide = tiles * Landscape.TILE;
        var bed = new Canvas(wide, 16);
        var dice = new Dice(seed);
        // Leaves out the four corner pixels to round the bed. Dark furrows step up a row every
        // five columns: rows 6, 9 and 12 at first, then 8 and 11.
        for (var y = 5; y < 15; y++)
            for (var x = 1; x < wide - 1; x++)
                if (!((x == 1 || x == wide - 2) && y is 5 or 14))
                    bed[x, y] = y is 5 or 14 || (y + x / 5) % 3 == 0 ? "earth1" : "earth2";
        // The front row is drawn second to overlap the one behind. Dividing x by 8 changes the
        // kind after every second flower; a negative seed could give a negative index.
        for (var row = 0; row < 2; row++)
            for (var x = 2 + row * 2; x < wide - 4; x += 4)
                bed.Draw(_flowers[(x / 8 + row * 2 + seed) % _flowers.Length], x, 1 + row * 5 + dice.Roll(0, 1));
        return new(bed) { Plan = [new string('#', tiles)], Foot = (0, 16) };
    }
}
