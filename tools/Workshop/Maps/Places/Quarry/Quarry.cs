/*
 * Paints the quarry from south to north, which is also from low to high. Paint lays the ground,
 * then five terraces one on another, then the cliff with its seam, and at last calls Yard, Works
 * and Camp to furnish them. Edge turns a southern edge into an area, Cut pushes that edge a little
 * further south slab by slab, and Bench adds low blocks to climb. Later layers cover earlier ones,
 * so the order of the calls matters. Stairs, paths and lanterns are tied to the terraces and
 * things they belong to by matching coordinates alone.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Five terraces, each a bed of another stone, under a red seam, cut by people who never went home, because it never got late.</summary>
internal sealed partial class Quarry() : MapPage(MapIds.QUARRY, 27, 98)
{
    /// <summary>
    /// The jumps are measured against a wall: three of 17 come to 51, about a WALL of 50, and a
    /// block of 33 leaves 17, one more jump, to the terrace behind it. STAIRS is WALL plus 6, as
    /// the ladder in Paint is CLIFF plus 6. Change WALL and the other three have to change with it.
    /// </summary>
    private const int WALL = 50, CLIFF = 114, ONE_JUMP = 17, TWO_JUMPS = 33, STAIRS = 56;

    /// <summary>
    /// From the yard to the seam: sandstone, marl, the white that they came for, and two
    /// that the seam has warmed. Each lies on the one before.
    /// </summary>
    private static readonly (Region Outline, Sward Dust, string Stone)[] TERRACES =
    [
        (Edge("28,82! 23,82! 23,81! 16,81! 16,80! 7,80! 7,82! -2,82!"), new("earth4", "earth4", "bone4", Tufts.Stones), "stone>earth-1 bone>earth"),
        (Edge("28,67! 21,67! 21,66! 11,66! 11,68! 3,68! 3,67! -2,67!"), new("bone4", "bone4", "moss4", Tufts.Stones), "stone>bone-1"),
        (Edge("28,54! 24,54! 24,53! 13,53! 13,52! 6,52! 6,54! -2,54!"), new("stone4", "stone4", "bone4", Tufts.Stones), ""),
        (Edge("28,39! 19,39! 19,40! 10,40! 10,39! 2,39! 2,40! -2,40!"), new("bone4", "bone4", "earth4", Tufts.Stones), "stone>leather-1 bone>skin"),
        (Edge("28,26! 22,26! 22,25! 12,25! 12,26! 5,26! 5,25! -2,25!"), new("earth4", "earth4", "leather4", Tufts.Stones), "stone>rust-1 bone>leather"),
    ];

    /// <summary>On each terrace, from where one comes up to where one goes on.</summary>
    private static readonly string[] PATHS =
        [
            "13,81 12.6,77.6 10,75.4 6.6,73.6 6,70",
            "6,68 7,66 13,64.4 17,61.6 18,58",
            "18,53 17,51.4 12,50.6 7.6,48.6 5.6,44 5,41",
            "5,40 6,37.6 13,37.6 19,35 20,28",
            "20,26 18,23 17.4,19 16,14",
        ];

    /// <summary>
    /// The with expression makes a changed copy, so the pines stay on this map and the shared
    /// Country.Downs is left as it is.
    /// </summary>
    private static readonly Country DOWNS = Country.Downs with { Trees = ["pine"] };

    /// <summary>
    /// The outlines run on to -2 and 28, past the 27 columns of the map, so that their ends don't
    /// show at its border. TO_THE_SHELF passes 12.6,2 because WyvernsShelf sets the player down at
    /// 12,1; its other end, at 3.6,7, leads to the ladder at 3,13.
    /// </summary>
    private static readonly Region
        RIM = Edge("28,6! 23,6! 23,7! 14,7! 14,6! 8,6! 8,7! -2,7!"),
        TO_THE_SHELF = Region.Stroke(2.2f, "13,-2 12.6,2 9,4.4 4,5 3.6,7"),
        ROAD = Region.Stroke(2.6f, "13,83 13.4,91.4 13.2,95 13,100"),
        SEAM = Region.Stroke(1.1f, "-2,10.4 4,9.8 9,10.6 14,9.4 19,10.2 23,9 28,9.6")
            | Region.Stroke(0.5f, "7,10.4 8.6,12 9.2,13.2") | Region.Stroke(0.5f, "19,10 20.4,11.2 20.8,12.8"),
        POOL = Region.Area("3,59.6! 10,59! 11.4,60.6! 11,64! 5.4,65! 3.4,63.6!"),
        OUTSIDE = Region.Area("-2,93.6 4,94.4 10,93.4 12,92.6 15,92.8 18,94.2 22,93.6 28,94.4! 28,100! -2,100!");

    /// <summary>The seam breathes slowly.</summary>
    public override MapSettings Settings()
    {
        // Starts from the base page's settings and replaces one value, so the rest stays as the
        // base page has it.
        var settings = base.Settings();
        settings.ABTileFramerate = 42;
        return settings;
    }

    protected override void Paint(Landscape land)
    {
        land.Lay(new Turf(new("bone4", "bone4", "earth4", Tufts.Stones)), Region.Everywhere)
            .Lay(DOWNS.Ground, OUTSIDE)
            .Lay(DOWNS.Road, ROAD);
        // The index picks the path, so PATHS needs an entry for each row of TERRACES, or this
        // throws. Turf and track stop 0.2 tiles inside the cut edge, while the terrace takes the
        // whole of it. Each outline reaches to the northern border, so the next round covers all
        // but a strip of the last: the first terrace keeps about rows 67 to 82, the second 53 to
        // 67.
        foreach (var (i, (outline, dust, stone)) in TERRACES.Index())
            land.Lay(new Turf(dust) { Wild = 0.7 }, Cut(outline).Grown(-0.2f))
                .Lay(new Track(dust.Plain.Step(1), Going.Gravel), Region.Stroke(1.9f, PATHS[i]) & Cut(outline).Grown(-0.2f))
                .Lay(new Terrace { Face = Faces.Dyed(Faces.Split, stone), High = WALL, Frayed = 0 }, Cut(outline));
        // The cliff has to follow the fifth terrace, whose north it covers, and the seam has to
        // follow the cliff, since it runs across the face near row 10. Both ways, widened by 0.4
        // tiles, are taken out of the rim so that it doesn't close them.
        land.Lay(DOWNS.Ground, RIM)
            .Lay(DOWNS.Road, TO_THE_SHELF)
            .Lay(new Terrace { Face = Faces.SplitInTheShade, High = CLIFF, Frayed = 0, Rim = "moss5", IsOvergrown = true }, Cut(RIM))
            .Lay(new Seam(), SEAM)
            .Rim(DOWNS, (Region.Box(-2, -2, 31, 4.4f) | Region.Area("17,-2! 29,-2! 29,4.6! 20,4.7 17.8,3.4") | Region.Box(-2, 96.4f, 31, 4)) - (TO_THE_SHELF | ROAD).Grown(0.4f));
        // No stairs join the second terrace to the third. The first two blocks fill the gap
        // between one path's end at 18,58 and the next one's start at 18,53: up to row 56, up to
        // row 54, then over the edge. The third block stands before the fourth terrace, one jump
        // below its top, and carries the picnic from Works.
        Bench(land, Region.Box(16, 54, 4, 1), ONE_JUMP);
        Bench(land, Region.Box(15, 56, 6, 2), ONE_JUMP);
        Bench(land, Region.Box(21, 40, 4, 2), TWO_JUMPS);
        land.Put(Steps.Stone(2, STAIRS, Material.Bone), "12,82 5,70 4,41 19,27")
            .Put(Steps.Ladder(CLIFF + 6), 3, 13)
            .Put("broken wall", "14,13");
        Yard(land);
        Works(land);
        Camp(land);
        land.ShutHidingPlaces();
        // These lanterns belong to things placed above: 8,73 is a pair of white blocks, 5,16 the
        // wardrobe, 1,61 the cherry tree, 17,77 and 9,36 the two cranes. Move one of those and its
        // lantern stays behind, hanging in the air.
        land.AfterDark(night => night
            .Put("hand lantern", "8,73 23,76 8,45 23,47 14,32 16,32 23,16", lift: 14)
            .Put("hand lantern", "5,16", lift: 29)
            .Put("paper lantern", "1,61 17,77 9,36", lift: 22));
    }

    /// <summary>
    /// Reaches beyond the yard, for the lamp posts climb from row 93 to row 23 on the fifth
    /// terrace. What stands beside the road leaves columns 12 and 13 free, where the first stairs
    /// begin.
    /// </summary>
    private static void Yard(Landscape land)
    {
        // The canteen
        land.Put(Canteen, 1, 89)
            .Put("oven", "8,88")
            .Put("long table", "1,92 5,92")
            .Put("log seat", "1,94 5,94")
            .Put("pot on a fire", "9,92")
            .Put("sack", "11,89")
            .Put("cask", "0,90")
            .Put("hush sign", "10,85");

        // Two shifts, it was planned once.
        land.Put("lamp post", "16,93 9,78 15,77 3,71 9,66 13,60 4,43 7,37 18,33 23,30 15,23");

        // The forge
        land.Put("forge", "17,89")
            .Put("anvil", "19,91")
            .Put("grindstone", "16,91")
            .Put("tool rack", "23,89")
            .Put("stores", "23,92")
            .Put("spoil heap", "23,87")
            .Put("notice board", "15,88")
            .Put("post pillar", "14,94");
    }

    /// <summary>
    /// Goes up terrace by terrace and leaves the fifth to Camp. On the second, the grass comes
    /// before the pool because it spreads under and around the water. The waterfall begins at row
    /// 51.4 in the shallow pool above and, 9.4 tiles long, ends at 60.8 inside POOL, so these three
    /// have to be moved together.
    /// </summary>
    private static void Works(Landscape land)
    {
        // The first terrace: loading
        land.Put(Underground.Rails(13), "14,73")
            .Put("cart", "18,73 20,73")
            .Put("buffer", "14,73")
            .Put("loaded crane", "17,77")
            .Put("bread cart", "3,75")
            .Put("white blocks", "8,73 23,76")
            .Put("white block", "22,79 21,75")
            .Put("small white block", "1,79 25,79 21,72")
            .Put("scaffold", "14,68 22,69")
            .Put("spoil heap", "0,72");

        // The second: the pool, and all that has grown round it
        land.Lay(new Turf(DOWNS.Sward) { Wild = 0.9 }, Region.Area("-2,59 3,58.2 11,58.2 13.4,60.4 12,63.6 8,65 2,65.8 -2,65.4"))
            .Lay(new Pool { Lip = Material.Stone, Bright = 2, Water = Material.Teal, Shade = 4 }, POOL)
            .Lay(new Pool { Bright = 2, Water = Material.Teal, Shade = 4, IsShallow = true }, Region.Oval(8.5f, 51.2f, 1.2f, 0.7f))
            .Lay(new Waterfall { Water = Material.Teal }, Region.Box(8, 51.4f, 1.1f, 9.4f))
            .Put("cherry tree", "1,61")
            .Put("bush", "0,64 12,58")
            .Put("reeds", "11.4,63 3,65")
            .Put("lily", "5,61 8.6,63")
            .Put("washing", "19,63")
            .Put("tent", "24,62");

        // The third: cutting
        land.Lay(new Limestone(), Region.Box(8, 44.4f, 12, 4.4f))
            .Put("stone saw", "3,46")
            .Put("giant foot", "13,47")
            .Put("white blocks", "8,45 23,47")
            .Put("white block", "21,49 1,52")
            .Put("small white block", "1,50 24,51")
            .Put("tool rack", "18,46")
            .Put("scaffold", "12,42")
            .Put("picnic", "22,41");

        // The fourth: up and away
        land.Put("empty crane", "8.8,36")
            .Put("brown parcels", "12,31")
            .Put("heap of sacks", "14,32")
            .Put("brown parcels", "16,32")
            .Put("spoil heap", "1,33 23,34")
            .Put("scaffold", "7,28")
            .Put("hush sign", "18,30")
            .Put("golden bush", "25,37 0,37");
        land.Put("rubble", "2,71 19,70 10,56 23,57 12,43.6 1,43.4 14,29 4,28.6 18,84.4 3,85.4");
    }

    /// <summary>Bedrooms without walls.</summary>
    private static void Camp(Landscape land) => land
        .Lay(new Rug { Wool = Material.Water, Trim = Material.Bone, Weave = Weave.Zigzag, Shade = 3 }, Region.Box(6.2f, 17.3f, 5.4f, 2.7f))
        .Lay(new Rug { Wool = Material.Teal, Weave = Weave.Braided, Shade = 3 }, Region.Oval(21.6f, 19.8f, 2.4f, 1.5f))
        .Lay(new Rug { Wool = Material.Violet, Weave = Weave.Flowers, Shade = 3 }, Region.Box(11.4f, 20.3f, 5, 2.7f))
        .Put("nightstand", "8,18 21,19 13,21")
        .Put("slippers", "7,19.4 20,20.4 14.4,22.4")
        .Put("wardrobe", "5,16")
        .Put("drawers", "23,16")
        .Put("floor lamp", "24,19 11,18")
        .Put("house plant", "6,20 16,21")
        .Put("washing", "2,22")
        .Put("red boulder", "10,14 21,14 25,14 0,15")
        .Put("rubble", "11,14.6 19,14.6");

    /// <summary>
    /// The fixed part gives the two northern corners, west and then east. The points in southern
    /// must therefore run from x 28 back to x -2, or the outline would cross itself. The blank at
    /// the end keeps the last corner apart from the first point.
    /// </summary>
    private static Region Edge(string southern) => Region.Area("-2,-2! 28,-2! " + southern);

    /// <summary>
    /// Each read builds a new house. Door, windows, sign and chimney are set along a front of 7, so
    /// their offsets have to stay within it. Put at 1,89, it fills columns 1 to 7, and the oven
    /// stands right beside it in column 8.
    /// </summary>
    private static Thing Canteen => new House(7, 25, roof: new TileRoof(Material.Teal, Material.Leaf) { Height = 40 })
    { Wall = Walls.Boards(), IsTimbered = false }
        .Door(1, "rust>earth").Window(3.2, flowers: false, dye: "teal>blood").Window(5.2, flowers: false, dye: "teal>blood")
        .Put(Signs.Cup, 1.9, 15).Chimney(5).Stand();

    /// <summary>A piece that was left standing, as high as one can jump.</summary>
    private static void Bench(Landscape land, Region top, int high) =>
        land.Lay(new Turf(DOWNS.Sward) { Wild = 0.9 }, top).Lay(new Terrace { Face = Faces.Split, High = high, Frayed = 0 }, top);

    /// <summary>Slab by slab the edge steps back and forth.</summary>
    private static Region Cut(Region terrace) =>
        new((x, y) => terrace.DepthAt(x, y - (int)(Noise.Hash(Faces.Slab((int)(x * Landscape.TILE)).Number, 8) * 3) * 0.15f));
}
