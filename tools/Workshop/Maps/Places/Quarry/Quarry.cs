using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Five white terraces under a red seam, cut by people who never went home, because it never got late.</summary>
internal sealed partial class Quarry() : MapPage(25, 27, 98)
{
    private const int WALL = 50, CLIFF = 114, ONE_JUMP = 17, TWO_JUMPS = 33, STAIRS = 56;

    /// <summary>From the yard to the seam. Each lies on the one before.</summary>
    private static readonly Region[] TERRACES =
    [
        Region.Area("-2,-2! 28,-2! 28,82! 23,82! 23,81! 16,81! 16,80! 7,80! 7,82! -2,82!"),
        Region.Area("-2,-2! 28,-2! 28,67! 21,67! 21,66! 11,66! 11,68! 3,68! 3,67! -2,67!"),
        Region.Area("-2,-2! 28,-2! 28,54! 24,54! 24,53! 13,53! 13,52! 6,52! 6,54! -2,54!"),
        Region.Area("-2,-2! 28,-2! 28,39! 19,39! 19,40! 10,40! 10,39! 2,39! 2,40! -2,40!"),
        Region.Area("-2,-2! 28,-2! 28,26! 22,26! 22,25! 12,25! 12,26! 5,26! 5,25! -2,25!"),
    ];

    private static readonly Region
        RIM = Region.Area("-2,-2! 28,-2! 28,6! 23,6! 23,7! 14,7! 14,6! 8,6! 8,7! -2,7!"),
        SEAM = Region.Stroke(1.1f, "-2,10.4 4,9.8 9,10.6 14,9.4 19,10.2 23,9 28,9.6") | Region.Stroke(0.5f, "7,10.4 8.6,12 9.2,13.2") | Region.Stroke(0.5f, "19,10 20.4,11.2 20.8,12.8"),
        POOL = Region.Area("3,59.6! 10,59! 11.4,60.6! 11,64! 5.4,65! 3.4,63.6!"),
        OUTSIDE = Region.Area("-2,93.6 4,94.4 10,93.4 12,92.6 15,92.8 18,94.2 22,93.6 28,94.4! 28,100! -2,100!");

    /// <summary>The seam breathes slowly.</summary>
    public override MapSettings Settings()
    {
        var settings = base.Settings();
        settings.ABTileFramerate = 42;
        return settings;
    }

    protected override void Paint(Landscape land)
    {
        land.Lay(new Limestone(), Region.Everywhere)
            .Lay(new Meadow { Wild = 0.8 }, OUTSIDE)
            .Lay(new Earth(), Region.Stroke(2.4f, "13.4,91.4 13.2,95 13,100") & OUTSIDE.Grown(0.6f))
            .Lay(new Limestone { GoesOn = true }, Region.Oval(13.4f, 91.6f, 2.4f, 1.2f))
            .Lay(new Pool { Lip = Material.Stone, Bright = 2, Water = Material.Teal, Shade = 4 }, POOL);
        foreach (var terrace in TERRACES)
            land.Lay(new Terrace { Face = Faces.Split, High = WALL, Frayed = 0 }, Cut(terrace));
        Bench(land, Region.Box(16, 54, 4, 1), ONE_JUMP);
        Bench(land, Region.Box(15, 56, 6, 2), ONE_JUMP);
        Bench(land, Region.Box(21, 40, 4, 2), TWO_JUMPS);
        land.Lay(new Meadow { Wild = 0.9 }, RIM).Lay(new Earth(), Region.Stroke(2.2f, "13,-2 12.6,2 9,4.4 4,5 3.6,7"))
            .Lay(new Terrace { Face = Faces.SplitInTheShade, High = CLIFF, Frayed = 0 }, Cut(RIM)).Lay(new Seam(), SEAM);
        land.Put(Steps.Stone(2, STAIRS, Material.Bone), 12, 82).Put(Steps.Stone(2, STAIRS, Material.Bone), 5, 70).Put(Steps.Stone(2, STAIRS, Material.Bone), 4, 41).Put(Steps.Stone(2, STAIRS, Material.Bone), 19, 27).Put(Steps.Ladder(CLIFF + 6), 3, 13);
        land.Put("broken wall", "14,13");
        Yard(land);
        Works(land);
        Camp(land);
    }

    private static void Yard(Landscape land)
    {
        land.Put(Canteen, 1, 89).Put("oven", "8,88").Put("forge", "17,89").Put("anvil", "19,91").Put("grindstone", "16,91").Put("tool rack", "23,89").Put("barrel", "22,90 0,90").Put("post pillar", "14,94").Put("notice board", "15,88");
        land.Put("long table", "1,92 5,92").Put("log seat", "1,94 5,94").Put("pot on a fire", "9,92").Put("sacks", "11,89").Put("hush sign", "10,85").Put("stone lump", "23,86 6,86").Put("rubble", "18,84.4 3,85.4").Put("chips", "14,90 21,93");
    }

    private static void Works(Landscape land)
    {
        // The first terrace: loading
        land.Put("loaded crane", "17,77").Put("bread cart", "3,75").Put("white blocks", "8,73").Put("white block", "23,74 22,79").Put("small white block", "1,79 15,72");
        // The second: the pool
        land.Put("white block", "1,58").Put("stone lump", "13,61 2,66").Put("reeds", "11.4,62").Put("washing", "19,63");
        // The third: cutting
        land.Put("stone saw", "3,46").Put("giant foot", "13,47").Put("white blocks", "8,45").Put("white block", "21,49 10,50").Put("small white block", "1,50").Put("tool rack", "18,46").Put("picnic", "22,41");
        // The fourth: up and away
        land.Put("empty crane", "8.8,36").Put("white blocks", "1,33").Put("white block", "22,32 15,32").Put("hush sign", "18,30");
        land.Put("rubble", "2,71 19,70 9,56 23,57 12,43.6 1,43.4 14,29 4,28.6").Put("chips", "12,75 5,78 20,72 14,65 22,61 6,49 12,50 19,34 5,36 14,37");
    }

    /// <summary>Bedrooms without walls.</summary>
    private static void Camp(Landscape land)
    {
        foreach (var (wool, x, y) in (ReadOnlySpan<(Material, float, float)>)[(Material.Water, 6.4f, 17.3f), (Material.Rose, 19.4f, 18.3f), (Material.Violet, 11.4f, 20.3f)])
            land.Lay(new Rug { Wool = wool }, Region.Box(x, y, 4.2f, 2.7f));
        land.Put("nightstand", "8,18 21,19 13,21").Put("slippers", "7,19.4 20,20.4 14.4,22.4").Put("wardrobe", "5,16").Put("drawers", "23,16").Put("floor lamp", "24,19 11,18").Put("pot plant", "6,20 16,21").Put("washing", "2,22").Put("rubble", "11,14.6 19,14.6");
    }

    private static Thing Canteen => new House(7, 25, roof: new TileRoof(Material.Teal, Material.Leaf) { Height = 40 }) { Wall = Walls.Boards(), IsTimbered = false }
        .Door(1, "rust>earth").Window(3.2, flowers: false, dye: "teal>blood").Window(5.2, flowers: false, dye: "teal>blood").Put(Signs.Cup, 1.9, 15).Chimney(5).Stand();

    /// <summary>A piece that was left standing, as high as one can jump.</summary>
    private static void Bench(Landscape land, Region top, int high) =>
        land.Lay(new Limestone { GoesOn = true }, top).Lay(new Terrace { Face = Faces.Split, High = high, Frayed = 0 }, top);

    /// <summary>Slab by slab the edge steps back and forth.</summary>
    private static Region Cut(Region terrace) =>
        new((x, y) => terrace.DepthAt(x, y - (int)(Noise.Hash(Faces.Slab((int)(x * Landscape.TILE)).Number, 8) * 3) * 0.15f));
}
