using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What the faces of terraces are made of.</summary>
internal static class Faces
{
    /// <summary>Squared stones in courses, damp at the foot.</summary>
    public static Func<int, int, int, Ink> Masonry(Material stone = Material.Stone) => (x, down, high) =>
    {
        const int COURSE = 6, LONG = 11;
        int row = (down - 1) / COURSE, along = x + row * 5, place = along % LONG, deep = (down - 1) % COURSE;
        var shade = Noise.Hash(along / LONG, row, 3) switch { < 0.2 => 2, > 0.75 => 4, _ => 3 };
        if (down >= high - 1)
            return new(stone, 0);
        if (down > high - 5 && Noise.Hash(x / 3, down / 2, 9) < 0.4)
            return new(Material.Leaf, 2);
        return new(stone, deep == COURSE - 1 || place == LONG - 1 ? 1 : deep == 0 || place == 0 ? shade + 1 : shade);
    };

    /// <summary>A cut bank: roots and stones in dark earth.</summary>
    public static Ink Bank(int x, int down, int high) =>
        down == 1 ? "earth1"
            : down >= high - 1 ? "earth0"
            : Noise.Hash(x / 3, down / 3, 4) switch { < 0.12 => "bone3", < 0.35 => "earth3", _ => Noise.Hash(x / 2, down / 4, 5) < 0.3 ? "earth1" : "earth2" };

    /// <summary>White rock, drilled and split off in upright slabs. It lies in its own shade: blue, but where light grazes an edge.</summary>
    public static Ink Split(int x, int down, int high)
    {
        const int DRILL = 6;
        var (slab, place, wide) = Slab(x);
        if (down >= high - 1)
            return down == high ? "stone1" : "stone2";
        // The beds of the rock go on from slab to slab.
        int bed = (down + (int)(Noise.At(x / 26.0, down / 40.0, 4) * 7)) % 19;
        if (place < 4)
            return bed == 0 ? "earth5" : place < 3 - slab % 2 ? "bone6" : "bone5";
        var isFar = down > high * 2 / 3 + 3 * Noise.Hash(x / 7, 3) || place > wide * 0.72 + 6 * Noise.Hash(slab, down / 5, 7);
        var isDrilled = Noise.Hash(slab, 6) < 0.6 && place % DRILL == 0 && down < 10 + Noise.Hash(slab, place, 5) * high * 0.6;
        if (bed == 0 || bed == 1 && !isFar)
            return bed == 1 ? "bone6" : isFar ? "earth3" : "earth4";
        return new(Noise.Hash(slab, 2) < 0.25 && !isFar ? Material.Bone : Material.Stone, place >= wide - 1 ? 2 : 5 - (isFar ? 1 : 0) - (isDrilled ? 1 : 0));
    }

    /// <summary>Another face in other materials: "stone>earth".</summary>
    public static Func<int, int, int, Ink> Dyed(Func<int, int, int, Ink> face, string swaps)
    {
        var dye = Palette.Swap(swaps);
        return (x, down, high) => dye[face(x, down, high)];
    }

    /// <summary>What hot water leaves behind: cream-coloured lobes, one below the other, each with its fringe of drips.</summary>
    public static Ink Sinter(int x, int down, int high)
    {
        const int LOBE = 22, TIER = 11;
        if (down >= high - 1)
            return down == high ? "earth2" : "earth3";
        int tier = (down - 1) / TIER, along = x + tier * 9 + (int)(Noise.At(x / 30.0, tier, 3) * 14);
        var across = along % LOBE / (LOBE - 1.0) * 2 - 1;
        var below = (down - 1) % TIER - (TIER - 3) * Math.Sqrt(1 - across * across * 0.8) + Noise.Hash(x, tier, 2) * 2;
        return below > 1.5 ? "earth3" : below > -0.5 ? "earth4" : across > 0.5 || Noise.Hash(x, tier, 5) < 0.2 ? "earth5" : across < 0 ? "bone6" : "earth6";
    }

    public static Ink SplitInTheShade(int x, int down, int high) => Light.Shadow[Split(x, down, high)];

    /// <summary>Slabs between 26 and 58 pixels wide.</summary>
    public static (int Number, int Place, int Wide) Slab(int x)
    {
        const int GROUP = 84;
        int group = (x + GROUP) / GROUP, place = (x + GROUP) % GROUP, cut = 26 + (int)(Noise.Hash(group, 12) * 32);
        return place < cut ? (group * 2, place, cut) : (group * 2 + 1, place - cut, GROUP - cut);
    }
}
