/*
 * Assembles the tile set for rooms: grounds, floors, walls and furniture, each added under the
 * name by which it is looked up later. The ground painters get a Depth and choose the ink of each
 * pixel from how far inside the shape it lies; Ink.None lets the ground below show. Wall is the
 * background for most wall pieces, with drawings or icons laid over it. Worked numbers in the
 * painters take Grounds.Inside at roughness 0, where the depth at a west rim is x - 2.7.
 */
using Quillmere.Workshop.Icons;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Field;

/// <summary>Rooms: the post house from loft to cellar, the inn, the bakery, the cider house.</summary>
public static class IndoorTiles
{
    private const int TILE = ChipsetLayout.TILE;

    public static readonly TileSet Indoors = Build();

    private static TileSet Build()
    {
        var tiles = new TileSet("Indoors", Floor(0))
            .Ground("dark", 0, Dark, solid: true).Ground("red rug", 0, Rug(Material.Blood)).Ground("blue rug", 0, Rug(Material.Water))
            .Ground("flagstones", 0, Flags).Ground("beaten earth", 2.4, (inside, variant) => Paths.Paint((x, y) => inside(x, y) <= 0 ? Ink.None : inside(x, y) < 1.5 ? "earth2" : Noise.Hash(x / 3, y / 2, variant) < 0.12 ? "earth2" : "earth3"))
            .Ground("straw", 2, Straw).Ground("counter", 0, Counter, solid: true);
        for (var i = 0; i < 3; i++)
            tiles.Add($"floor{i}", Floor(i), "_");
        tiles.Add("wall", Wall(1), "#").Add("wall post", Beamed(Wall(1)), "#").Add("brick wall", Bricks(1), "#")
            .Add("window", Wall(2).Draw(Facade.Window.Cut(5, 0, 12, 11), 10, 8).Draw(Facade.FlowerBox, 7, 18), "#")
            .Add("tall window", TallWindow(), "#")
            .Add("door", Wall(2).Draw(Facade.Door, 7, 5), "#")
            .Add("pigeonholes", Wall(2).Draw(Furniture.Pigeonholes(1), 0, 0), "#").Add("pigeonholes2", Wall(2).Draw(Furniture.Pigeonholes(5), 0, 0), "#")
            .Add("bookshelf", Wall(2).Draw(Furniture.Shelf(2, 3), 0, 0), "#")
            .Add("wall map", Hung("map", "postcard"), "#").Add("wall clock", Hung("compass", "quill"), "#").Add("paintings", Hung("portrait", "photograph"), "#")
            .Add("tools", Hung("smith-hammer", "axe1"), "#").Add("jars", Hung("weather-jar", "honey"), "#");
        return tiles.Add("parcel bin", Furniture.ParcelBin(), "+").Add("bed", Furniture.Bed(Material.Rose), "+").Add("blue bed", Furniture.Bed(Material.Water), "+")
            .Add("table", Furniture.Table(2, "bread", "tea"), "+").Add("long table", Furniture.Table(3, "pie", "soup", "cheese"), "+").Add("desk", Furniture.Desk(), "+")
            .Add("chair", Furniture.Chair(false), "+").Add("chair from behind", Furniture.Chair(true), "+")
            .Add("parcels", Furniture.Parcels(2, 1), "+").Add("heap of parcels", Furniture.Parcels(4, 2), "+")
            .Add("stove", Furniture.Stove(), "^", "+").Add("press", Furniture.Press(), "^", "+")
            .Add("plant", Furniture.Plant(), "^", "+").Add("lamp", Furniture.Lamp(), "^", "+").Add("barrel", VillageTiles.Low(Wood.Barrel), "+").Add("crate", VillageTiles.Low(Wood.Crate), "+")
            .Add("stairs down", Furniture.StairsDown(), "-").Add("ladder", Furniture.LadderUp(), "-");
    }

    /// <summary>Long boards; only now and then one ends.</summary>
    private static Canvas Floor(int variant) => Paths.Paint((x, y) =>
    {
        // Four boards to a tile, each with its fourth row as the dark joint. Variant 1 ends board
        // 1 at x 5, variant 2 ends board 2 at x 10, and variant 0 has no end.
        var board = y / 4;
        return y % 4 == 3 ? "earth2" : variant > 0 && board == variant && x == 5 * variant ? "earth2" : y % 4 == 0 && board % 2 == 0 ? "earth4"
            : Noise.Hash(x / 4, y, 4 + variant) < 0.06 ? "earth2" : "earth3";
    });

    /// <summary>What lies outside the room: nothing, with the top of the wall as its rim.</summary>
    private static Canvas Dark(Depth inside, int variant) => Paths.Paint((x, y) =>
    {
        // Taking the shallowest depth three pixels away in four directions widens the rim inwards.
        // At a west rim it is x - 5.7: columns 0 to 2 become earth4, 3 and 4 earth2, and the dark
        // begins at 5.
        var rim = Math.Min(Math.Min(inside(x - 3, y), inside(x + 3, y)), Math.Min(inside(x, y - 3), inside(x, y + 3)));
        return inside(x, y) <= -3.3 || rim <= -3.3 ? "earth4" : rim <= -1.6 ? "earth2" : "night0";
    });

    internal static Func<Depth, int, Canvas> Rug(Material wool) => (inside, variant) => Paths.Paint((x, y) =>
    {
        var depth = inside(x, y);
        // From the edge inwards at a west rim: column 0 stays open, 1 and 2 are chequered gold, 3
        // is dark wool, 4 a gold line, then comes the pattern. Its diamonds repeat every 8 pixels,
        // so they join across tiles.
        return depth <= -2 ? Ink.None : depth <= -0.6 ? (x + y) % 2 == 0 ? "gold4" : "gold3" : depth <= 1 ? new Ink(wool, 2) : depth <= 2 ? "gold4"
            : (Math.Abs(x % 8 - 4) + Math.Abs(y % 8 - 4)) is 3 ? new Ink(wool, 4) : (x % 8, y % 8) is (4, 4) ? "gold5" : new Ink(wool, variant == 2 && y % 8 == 0 ? 2 : 3);
    });

    private static Canvas Flags(Depth inside, int variant) => Paths.Paint((x, y) =>
    {
        if (inside(x, y) <= -3)
            return Ink.None;
        // The lower row is shifted by 5, and the wrap at TILE lets a stone cut by the tile's edge
        // keep one colour on both sides: in row 1, x 15 gives column 4 and x 0 gives 5, both in
        // stone 0.
        int row = y / 8, column = (x + row * 5) % TILE;
        return y % 8 == 7 || column % 8 == 7 ? "stone2" : y % 8 == 0 || column % 8 == 0 ? "stone4" : Noise.Hash(column / 8, row, 6 + variant) < 0.3 ? "bone3" : "stone3";
    });

    private static Canvas Straw(Depth inside, int variant) => Paths.Paint((x, y) =>
        inside(x, y) + (Noise.Hash(x, y / 3, 2) - 0.5) * 3 <= 0 ? Ink.None : Noise.Hash((x + y) / 4, y - x / 3, 5 + variant) switch { < 0.2 => "earth3", < 0.5 => "gold4", < 0.9 => "gold5", _ => "gold6" });

    /// <summary>A counter of any shape: a polished top, panels in front.</summary>
    private static Canvas Counter(Depth inside, int variant) => Paths.Paint((x, y) =>
    {
        if (inside(x, y) <= -2.4)
            return Ink.None;
        var front = 0;
        // Counts the pixels down to the lower edge, looking past the tile if need be. At a south
        // rim, rows 8 to 14 get 7 down to 1 and become the panelled front; row 7 reaches 8 and
        // belongs to the top.
        while (front < 8 && inside(x, y + front) > -2.4)
            front++;
        return front < 8 ? front == 1 ? "earth0" : front == 7 ? "earth1" : x % 8 is 0 ? "earth1" : x % 8 is 1 ? "earth4" : "earth3"
            : inside(x, y - 1) <= -2.4 || inside(x - 1, y) <= -2.4 ? "earth6" : inside(x + 1, y) <= -2.4 ? "earth3" : y % 5 == 2 && Noise.Hash(x / 5, y, variant) < 0.4 ? "earth4" : "earth5";
    });

    /// <summary>Two tiles high: whitewash over panels.</summary>
    private static Canvas Wall(int tiles)
    {
        var wall = new Canvas(tiles * TILE, 2 * TILE).Fill("bone5").Rect(0, 0, tiles * TILE, 3, "earth2").Row(0, 2, tiles * TILE, "earth1").Rect(0, 3, tiles * TILE, 3, "bone4");
        wall.Rect(0, 22, tiles * TILE, 10, "earth3").Row(0, 21, tiles * TILE, "earth1").Row(0, 22, tiles * TILE, "earth5").Row(0, 31, tiles * TILE, "earth0").Row(0, 30, tiles * TILE, "earth1");
        // Seven pixels from row 23 end at 29, which spares the light line in row 22 and the dark
        // one in row 30.
        for (var x = 0; x < tiles * TILE; x += 8)
            wall.Column(x, 23, 7, "earth1").Column(x + 1, 23, 7, "earth4");
        return wall;
    }

    /// <summary>
    /// Paints into the wall it is given, so that must be a fresh one; 31 rows leave the floor line
    /// in row 31 as it was.
    /// </summary>
    private static Canvas Beamed(Canvas wall) => wall.Rect(5, 0, 5, 31, "earth2").Column(5, 0, 31, "earth4").Column(9, 0, 31, "earth1");

    private static Canvas Bricks(int tiles)
    {
        var wall = new Canvas(tiles * TILE, 2 * TILE);
        return wall.Map((x, y, _) =>
        {
            // Odd courses shift by 4, half a brick. The hash takes brick and course, not pixels,
            // so a brick has one tone throughout.
            int row = y / 4, column = (x + row % 2 * 4) % TILE;
            return y % 4 == 3 || column % 8 == 7 ? "stone1" : y < 4 ? "stone2" : y % 4 == 0 ? "stone4" : Noise.Hash(column / 8, row, 3) < 0.3 ? "stone2" : "stone3";
        }).Row(0, 31, tiles * TILE, "stone0");
    }

    /// <summary>Four o'clock comes in here.</summary>
    private static Canvas TallWindow()
    {
        // Each smaller rectangle covers the middle of the one before and leaves a frame; the bars
        // come after the glass, which would hide them.
        var window = Wall(2).Rect(6, 4, 20, 20, "earth1").Rect(7, 5, 18, 18, "earth4").Rect(9, 7, 14, 14, "gold6").Rect(9, 7, 14, 4, "bone6").Column(15, 7, 14, "earth4").Column(16, 7, 14, "earth3").Row(9, 13, 14, "earth4");
        return window.Line(10, 19, 13, 16, "bone6").Rect(5, 23, 22, 2, "earth5").Row(5, 25, 22, "earth1");
    }

    private static Canvas Hung(string left, string right) => Wall(2).Draw(ItemSheet.Icon(left), 0, 8).Draw(ItemSheet.Icon(right), 16, 8);
}
