/*
 * Paints the cliff as five ledges and a foot standing in a gorge, joined by five flights of
 * stairs. LEDGES drives the ground: Paint walks it from the top down, cuts a notch for each flight
 * and carries the landing below it over to the next ledge, and the last landing joins FOOT.
 * Tracks, cobbles, planks and water come after the rock, then stairs, trees, buildings and smoke.
 * WAY and the props are set by hand, so moving a ledge means moving them as well, along with the
 * tiles that Play uses.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>One long stair of sheds up a cliff, full of parcels for people who never came.</summary>
internal sealed partial class BrennasShop() : MapPage(MapIds.BRENNAS, 30, 70)
{
    /// <summary>Tiles of rock between one ledge and the next.</summary>
    private const int FLIGHT = 4;

    /// <summary>
    /// Shared by the five ledges and the foot, through Ledge.
    /// </summary>
    private static readonly Sward TURF = new("moss4", "moss4", "moss3", Tufts.Stones) { Flowers = ["rust4", "bone6"] };

    /// <summary>From the top down: the outline, and where the stairs to the next one begin.</summary>
    private static readonly (string Outline, int X, int Y)[] LEDGES =
    [
        ("2,-2! 28,-2! 27.6,6 26.4,11 22,13.6 16,14.4 10,14 4.6,13.4 2.4,9", 7, 14),
        ("-2,18.6! 5,18 12,18.4 19,17.8 23.6,18.6 25,21.6 23,24.8 17,25 11,25.4 5,24.4 -2,25!", 14, 25),
        ("5.4,30 9,29 15,29 22,28.8 27,29.6 32,29! 32,35.4! 26,36.4 20,35.6 14,36.2 8,36 4.4,34", 9, 36),
        ("-2,40.6! 4,40 11,40 18,40.2 22.4,41 23.6,44 22,47 16,47.2 10,46.4 4,47.4 -2,46.6!", 18, 47),
        ("3,52 8,51.2 14,51 21,51 26,51.6 27.6,54.6 25,57.6 19,58.4 13,57.6 7,58 2,56.4", 6, 58),
    ];

    /// <summary>
    /// WAY breaks off at each flight and goes on below it, in line with the flight's middle. The
    /// flight at 6,58 fills rows 58 to 61, so one stroke ends at 7,62.4 and the next begins at
    /// 7,57.4. These numbers repeat LEDGES by hand.
    /// </summary>
    private static readonly Region
        FOOT = Region.Area("-2,62.4! 6,62 14,62.4 22,61.8 32,62.6! 32,72! -2,72!"),
        WAY = Region.Stroke(2.2f, "12,72 12,67 9,65 7,63.6 7,62.4") | Region.Oval(14.6f, 67.6f, 2.6f, 1.3f)
            | Region.Stroke(1.8f, "7,57.4 8,55.8 13,55.6 18,55 19,53 19,51.4") | Region.Stroke(1.8f, "19,46.4 18,44.8 13,44.6 10,43 10,40.4")
            | Region.Stroke(1.8f, "10,35.4 11,33.8 14,33 15,31.6 15,29.4") | Region.Stroke(1.8f, "15,24.4 14,22.8 10,22.4 8,21 8,18.4")
            | Region.Stroke(2, "8,13.4 9,11 12,9 12,4 12,-2") | Region.Oval(18, 9.8f, 6, 2);

    /// <summary>
    /// Order matters: rock goes over the gorge, surfaces over the rock, and things are put once the
    /// ground is there.
    /// </summary>
    protected override void Paint(Landscape land)
    {
        // Whatever no later layer covers stays gorge, which is what shows between the ledges.
        land.Lay(new Gorge(), Region.Everywhere);
        // No flight comes down to the top ledge, so the first landing is a tile far off the map
        // that adds nothing to see.
        var landing = Region.Box(0, -9, 1, 1);
        foreach (var (outline, x, y) in LEDGES)
        {
            // The outline gains the landing from above and a 2 by 2 head for its own flight, then
            // loses a slot slightly wider than the stairs. For the top ledge the head fills rows
            // 12 and 13 at column 7, and the slot starts at row 14. The brackets are needed
            // because minus binds tighter than the union, and would otherwise cut the head alone.
            land.Lay(Ledge(isTop: y == LEDGES[0].Y), (Region.Area(outline) | landing | Region.Box(x, y - 2, 2, 2)) - Region.Box(x - 0.2f, y, 2.4f, 2));
            // Kept for the next turn of the loop: a flight from row 14 fills rows 14 to 17, so the
            // ledge below must have ground at 7,18 even where its outline curves away.
            landing = Region.Box(x, y + FLIGHT, 2, 2);
        }
        // After the loop, landing is the one under the lowest flight, at 6,62, and belongs to the
        // foot. The planks run from column 21 to 28, past the ledge's rim near 23.6, and carry the
        // boat and a chest out there. The waterfall comes after the pools, since it runs from the
        // upper one into the lower.
        land.Lay(Ledge(isTop: false), FOOT | landing)
            .Lay(new Track("earth4", Going.Gravel), WAY)
            .Lay(new Cobbles(), Region.Oval(18.4f, 9.8f, 5.6f, 2.2f))
            .Lay(new Cobbles { Second = Material.Rust }, Region.Box(3.6f, 53.6f, 13, 1.2f) | Region.Oval(23, 54.6f, 3, 1.8f))
            .Lay(new Cobbles { Main = Material.Stone }, Region.Oval(3.4f, 22.4f, 3.4f, 1.5f))
            .Lay(new Planks { Shore = Region.Box(19, 42, 3, 4) }, Region.Box(21, 42, 8, 4))
            .Lay(new Pool { Shade = 4, Lip = Material.Earth }, Region.Oval(20.6f, 22.4f, 2.2f, 1.4f) | Region.Oval(20.8f, 31.8f, 3, 2))
            .Lay(new Waterfall(), Region.Box(19.8f, 22.6f, 1.6f, 8.6f));
        // Steps are put by their bottom row, hence the minus 1: y 14 gives row 17, right above the
        // landing at 18. Their height is the same FLIGHT, in tiles, that spaces the landings.
        foreach (var (_, x, y) in LEDGES)
            land.Put(Steps.Stone(2, FLIGHT * Landscape.TILE, Material.Earth), x, y + FLIGHT - 1);
        // The boxes leave columns 11 and 12 free at the top and bottom of the map, where Play has
        // its exits.
        land.Rim(["red tree", "pine"], ["red bush", "bush"], Region.Box(-2, 62, 4, 10) | Region.Box(26, 62, 6, 10) | Region.Box(0, 69, 11, 3)
                | Region.Box(13, 69, 17, 3))
            .Rim(["pine"], ["bush", "boulder"], Region.Box(3, -2, 7, 7) | Region.Box(9, -2, 2, 5) | Region.Box(13, -2, 14, 5) | Region.Box(24, 2, 3, 4));
        Sheds(land);
        RockFaces(land);
        land.Put("lamp post", "9,63 17,53 21,52 8,42 12,42 13,31 17,30 6,20 10,20 10,8").Put("pennants", "16,57 26,35 12,13");
        land.ShutHidingPlaces();
        // Smoke rises from the forge's two chimneys: the house stands at column 14 with chimneys
        // at 1 and 2, giving 15 and 16. The steam is over the washtub at 17,33.
        land.Put(Vapour.Smoke(0), 15, 7, lift: 110).Put(Vapour.Smoke(2), 16, 7, lift: 110).Put(Vapour.Steam(2, 16), 17.5, 33, lift: 20);
    }

    /// <summary>
    /// Dressing for the rock below the rims. There is one parcel cave for each entry of LEDGES, a
    /// little under its row (14.6 for 14, 25.6 for 25) and at another column than the flight.
    /// </summary>
    private static void RockFaces(Landscape land) => land
        .Put("parcel cave", "17,14.6 3,25.6 13,36.5 0,47.4 10,58.4")
        .Put("line of parcels", "8,25.8 19,37 6,47.6 14,59")
        .Put("hanging roses", "3.4,12.6 21,13.4 17,25.1 5,35.4 13,46.8 23,57.9 2,57");

    /// <summary>
    /// The top alone is not marked as a ledge; Paint recognises it by its Y, so no other entry may
    /// share that row.
    /// </summary>
    private static Crag Ledge(bool isTop) => new(TURF, Material.Earth, Material.Leather, Material.Earth, Material.Bone) { High = 150, IsLedge = !isTop };

    /// <summary>Every one was the last that would be needed.</summary>
    private static void Sheds(Landscape land)
    {
        // The foot of the stairs
        land.Put(Shed(6, 50, Material.Teal, new TileRoof(Material.Rust) { Height = 36 }), 18, 65)
            .Put("post pillar", "15,66").Put("letterbox", "13,64").Put("sign", "10,67").Put("wall of parcels", "2,63")
            .Put("wheelbarrow", "6,67").Put("brown parcels", "23,67").Put("bench", "18,68").Put("tall grass", "7,68 11,63 25,64")
            .Put("flower bed", "19,66").Put("heap of parcels", "14,63").Put("stray letters", "8,65 16,67").Put("piano", "2,67");
        // Small goods
        land.Put(Shed(4, 51, Material.Rust, new Thatch { Height = 32 }), 4, 53)
            .Put(Shed(5, 52, Material.Water, new TileRoof(Material.Teal, Material.Leaf) { Height = 38 }), 11, 53)
            .Put("parcel shelf", "8,52 22,52").Put("row of parcels", "19,57").Put("brown parcel", "12,57 25,54").Put("umbrella heap", "16,52")
            .Put("stray letters", "10,55 22,55").Put("tall grass", "4,56").Put("sofa", "23,56").Put("dress dummy", "3,54").Put("harp", "10,53")
            .Put("heap of parcels", "8.6,57").Put("golden bush", "26,53 2,55");
        // Large ones
        land.Put(Shed(7, 53, Material.Leather, new Thatch { Height = 40 }), 0, 42)
            .Put("wrapped giraffe", "14,41").Put("wrapped double bass", "17,41").Put("wrapped rocking horse", "19,42").Put("bathtub", "0,45")
            .Put("wrapped elephant", "2,46")
            .Put("rowing boat", "24,42").Put("brown parcels", "7,45").Put("rope", "23,45").Put("tall grass", "13,46");
        // The wash house, and the mine
        land.Put(GullyThings.FlatRoofed(4, Material.Rose), 7, 32)
            .Put("washing", "24,32").Put("washtub", "17,33").Put("cart", "28,34").Put("brown parcel", "6,34").Put("reeds", "23,34 18,31")
            .Put("pine", "29,30").Put("golden tree", "5,31").Put("white bush", "11,30 24,30").Put("towels", "15,35").Put("basket", "19,35 13,35");
        // What ticks
        land.Put(Shed(5, 54, Material.Violet, new TileRoof(Material.Rust, Material.Rose) { Height = 36 }), 0, 20)
            .Put(Shed(5, 55, Material.Gold, new TileRoof(Material.Leather) { Height = 34 }), 12, 20)
            .Put("grandfather clock", "11,19 17,19").Put("wall of parcels", "19,19").Put("brown parcels", "9,24").Put("reeds", "18,23 23,22")
            .Put("great alarm clock's face", "1,22.6").Put("hall clock's face", "10,17").Put("wall clock", "5,16 13,16 14.4,15.6").Put("weather vane", "12,24")
            .Put("lilac", "17,24");
        // The forge
        land.Put("wrapped whale", "3,9").Put(Forge, 14, 7).Put("parcel hoist", "25,10").Put("grindstone", "15,9").Put("logs", "24,7").Put("casks", "21,12")
            .Put("brown parcels", "5,11").Put("bench", "14,12").Put("sign", "13,3").Put("tall grass", "11,13 18,13");
    }

    /// <summary>
    /// Builds a new house each time it is read. Put at column 14, its wing at 4 brings the door to
    /// column 18, where Play expects it, and the two chimneys sit under the smoke in Paint.
    /// </summary>
    private static Thing Forge =>
        new House(10, 56, roof: new TileRoof(Material.Teal, Material.Stone) { Height = 52, Painted = (GullyThings.Hole(36, 26), 116, 12) })
                { Wall = Walls.Stones(Material.Stone, 5), IsTimbered = false }
            .Wing(4, 53, Openings.Door, attic: Openings.Attic, dye: "rust>blood").Window(1).Window(8).Put(Signs.Hammer, 5.2, 15).Chimney(1).Chimney(2).Stand();

    /// <summary>
    /// An even seed gives timbering and flowers at the left window, an odd one neither. The second
    /// window is measured from the right, so it follows the width: 6 puts it at 4.2, 4 at 2.2.
    /// </summary>
    private static Thing Shed(int wide, int seed, Material paint, Roof roof) =>
        new House(wide, seed, roof: roof) { Wall = Walls.Boards(paint, 4), IsTimbered = seed % 2 == 0 }
            .Window(0.8, flowers: seed % 2 == 0).Window(wide - 1.8, flowers: false).Stand();
}
