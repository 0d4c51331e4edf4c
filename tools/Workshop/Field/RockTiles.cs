/*
 * Builds two tile sets from one stock of rock pieces. Build makes the grounds, floors and things
 * that both share and hands the dye to the TileSet; Caves then adds its curtains, and Quarry a red
 * seam, a red face, a crane and blocks. Wide joins the columns of a wall into one piece, while
 * Curtain, Crane and Blocks each draw a single thing.
 */
using Quillmere.Workshop.Icons;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Field;

/// <summary>Caves and the quarry: one kind of rock, dyed cold under ground and white in the sun.</summary>
public static class RockTiles
{
    public static readonly TileSet Caves = Build("Caves", "stone>night-1")
        .Add("curtain", Curtain(Material.Blood), "#").Add("green curtain", Curtain(Material.Teal), "#").Add("flowered curtain", Curtain(Material.Rose), "#");

    /// <summary>
    /// The red seam and the red face are swapped from stone to rust before they are handed over,
    /// because the set's own dye also starts from stone.
    /// </summary>
    public static readonly TileSet Quarry = Build("Quarry", "stone>bone+1")
        .Ground("red seam", 2.2, (inside, variant) => Rock.Step(inside, variant).Map(Palette.Swap("stone>rust")))
        .Add("red face", Wide(Rock.Face).Map(Palette.Swap("stone>rust")), "#")
        .Add("crane", Crane(), "^", "^", "^", "+").Add("blocks", Blocks(), "+");

    private static TileSet Build(string name, string dye)
    {
        var tiles = new TileSet(name, Rock.Floor(0), Palette.Swap(dye));
        // The moss has a ragged edge: a hash times 3 is added to the depth and held against 1.5,
        // so a depth above 1.5 is covered and one of -1.5 or less stays open.
        tiles.Waters(1.8, Rock.Pool, Rock.Shallows, Rock.Deep)
            .Ground("rock", 1.4, Rock.Mass, solid: true).Ground("step", 2, Rock.Step).Ground("planks", 0, Paths.Planks)
            .Ground("gravel", 2.4, (inside, variant) => Paths.Paint((x, y) => inside(x, y) <= 0 ? Ink.None : Noise.Hash(x / 2, y / 2, variant + 3) switch { < 0.2 => "stone4", < 0.45 => "stone2", _ => "stone3" }))
            .Ground("rug", 0, IndoorTiles.Rug(Material.Blood)).Ground("moss", 2.6, (inside, variant) => Paths.Paint((x, y) =>
                inside(x, y) + Noise.Hash(x / 2, y, 8) * 3 <= 1.5 ? Ink.None : Noise.Hash(x / 2, y / 2, variant + 5) switch { < 0.25 => "teal3", < 0.4 => "leaf3", _ => "teal2" }));
        for (var i = 0; i < 5; i++)
            tiles.Add($"floor{i}", Rock.Floor(i), "_");
        return tiles.Add("face", Wide(Rock.Face), "#").Add("gallery", CaveThings.Gallery(), "+")
            .Add("rails", CaveThings.Rails(0), "-").Add("rails2", CaveThings.Rails(1), "-").Add("cart", VillageTiles.Low(CaveThings.Cart), "^", "+")
            .Add("stalagmite", VillageTiles.Low(CaveThings.Stalagmite(12, 28, 1)), "^", "+").Add("small stalagmite", VillageTiles.Low(CaveThings.Stalagmite(8, 13, 3)), "+")
            .Add("mushrooms", VillageTiles.Low(CaveThings.Mushrooms), "+").Add("small mushrooms", VillageTiles.Low(CaveThings.SmallMushrooms), "+").Add("crystals", VillageTiles.Low(CaveThings.Crystals), "+")
            .Add("bed", Furniture.Bed(Material.Water), "+").Add("lamp", Furniture.Lamp(), "^", "+").Add("parcels", Furniture.Parcels(2, 1), "+").Add("barrel", VillageTiles.Low(Wood.Barrel), "+")
            .Add("ladder", Furniture.LadderUp(), "-").Add("stairs down", Furniture.StairsDown(), "-").Add("tools", new Canvas(16, 16).Draw(ItemSheet.Icon("smith-hammer"), 0, 4), "-");
    }

    /// <summary>
    /// Calls column with 0, 1 and 2 from left to right, since Rock.Face finds its place in the wall
    /// from that number. The result is 48 x 32 pixels.
    /// </summary>
    private static Canvas Wide(Func<int, Canvas> column)
    {
        var wide = new Canvas(Rock.COLUMNS * ChipsetLayout.TILE, Rock.HIGH * ChipsetLayout.TILE);
        for (var i = 0; i < Rock.COLUMNS; i++)
            wide.Draw(column(i), i * ChipsetLayout.TILE, 0);
        return wide;
    }

    /// <summary>Stolen, and hung over the rock: the best darkness in the land.</summary>
    private static Canvas Curtain(Material cloth)
    {
        var curtain = Rock.Face(0);
        // The cloth starts at row 3 and its folds make an uneven hem: the first four of each eight
        // columns end on row 27, the others on 26.
        for (var x = 0; x < 16; x++)
            for (var y = 3; y < 27 + (x % 8 < 4 ? 1 : 0); y++)
                curtain[x, y] = new(cloth, (x % 8) switch { 0 => 1, 1 => 4, 2 or 3 => 5 - (y > 20 ? 1 : 0), 4 or 5 => 4, 6 => 3, _ => 2 });
        // Rod and trim come after the cloth, which would otherwise cover row 3 of the rod and the
        // gold line in row 26.
        return curtain.Rect(0, 2, 16, 2, "gold4").Row(0, 2, 16, "gold5").Row(0, 26, 16, "gold4");
    }

    private static Canvas Crane()
    {
        var crane = new Canvas(48, 64);
        crane.Rect(10, 10, 5, 50, "earth3").Column(10, 10, 50, "earth5").Column(14, 10, 50, "earth1");
        for (var i = 0; i < 3; i++)
            crane.Line(12, 12 + i, 42, 4 + i, i == 0 ? "earth5" : i == 1 ? "earth4" : "earth2").Line(13, 34 + i, 28, 9 + i, i == 0 ? "earth4" : "earth2");
        // The rope takes 26 pixels from row 7, so it ends on row 32, right above the load that
        // starts at 33.
        crane.Column(41, 7, 26, "bone4").Rect(35, 33, 13, 9, "bone5").Row(35, 33, 13, "bone6").Row(35, 41, 13, "bone3").Column(47, 33, 9, "bone3");
        // The outline is drawn before the shadow, so that the shadow gets none.
        return crane.Rect(5, 56, 16, 5, "earth3").Row(5, 56, 16, "earth5").Outline().ShadeOval(16, 61, 13, 3);
    }

    private static Canvas Blocks()
    {
        var blocks = new Canvas(48, 32);
        // Listed from back to front, for the last block covers parts of the other two. Each is 15
        // rows high, with 5 of top, 9 of front and a dark foot, so the last one ends on row 30 and
        // fits the 32.
        foreach (var (x, y, w) in new[] { (4, 4, 18), (24, 8, 16), (12, 16, 20) })
            blocks.Rect(x, y, w, 5, "bone6").Rect(x, y + 5, w, 9, "bone5").Column(x + w - 1, y + 5, 9, "bone3").Row(x, y + 13, w, "bone3").Row(x, y + 14, w, "bone1");
        return blocks.Outline();
    }
}
