/*
 * Draws a small demonstration map for one sheet and saves it as a picture. Draw looks the name up
 * in a table of functions and runs the one it finds; that function fills a map of 27 by 17 cells
 * with floor, lays grounds by a test on x and y, puts things at given cells and hands the map
 * back. Village and Underground each serve two sheets, and the table adds what differs between
 * them.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Field;

/// <summary>A place for each sheet, to see its tiles at work.</summary>
internal static class Samples
{
    /// <summary>
    /// Functions, not maps, so that only the chosen sample is built. A name given to Put must exist
    /// in the sheet passed beside it: the cottage that is "thatched" in Village is "farm" in Paper.
    /// </summary>
    private static readonly Dictionary<string, Func<SampleMap>> _maps = new()
    {
        ["village"] = () => Village(VillageTiles.Village).Put("clock", 11, 4).Put("stall", 14, 11).Put("boat", 23, 9).Put("milestone", 12, 8).Put("barrel", 7, 8).Put("sign", 11, 11)
            .Put("thatched", 0, 1).Put("gabled", 14, 1).Put("green tree", 20, 1),
        ["paper"] = () => Village(VillageTiles.Paper).Put("farm", 0, 1).Put("house", 14, 1).Put("tree", 9, 1),
        ["indoors"] = Indoors,
        ["caves"] = () => Underground(RockTiles.Caves).Put("curtain", 12, 3).Put("green curtain", 13, 3),
        ["quarry"] = () => Underground(RockTiles.Quarry).Lay("red seam", (x, y) => y is 12 or 13 && x is > 10 and < 16).Put("crane", 5, 6).Put("blocks", 16, 8),
    };

    /// <summary>
    /// Returns 0 once the picture is saved, and 1 for an unknown name, when no file is written.
    /// Names must match to the letter, capitals included.
    /// </summary>
    public static int Draw(string name, string file)
    {
        if (!_maps.TryGetValue(name, out var map))
        {
            Console.Error.WriteLine($"There is no sample \"{name}\". Samples: {string.Join(", ", _maps.Keys)}");
            return 1;
        }
        map().Draw().Save(file, 3);
        return 0;
    }

    /// <summary>
    /// Uses only names that Village and Paper share; Orchards would not do, for it has no "well".
    /// In the tests &amp;&amp; binds before ||, so each stretch between || is a patch of its own.
    /// </summary>
    private static SampleMap Village(TileSet tiles) => new SampleMap(tiles, 27, 17)
        .Fill("grass0", "grass0", "grass1", "grass2", "grass0", "grass3", "grass5")
        .Lay("path", (x, y) => y is 9 or 10 || x is 12 or 13 && y > 9 || x == 5 && y > 7 && y < 10 || x == 16 && y > 7 && y < 10)
        .Lay("paving", (x, y) => x is > 7 and < 14 && y is > 6 and < 10 && !(x is 8 or 13 && y is 7))
        .Lay("water", (x, y) => x is 22 or 23 && y < 9 || y is > 12 and < 16 && x is > 15 and < 25 || x is 21 or 22 && y is > 6 and < 14)
        .Lay("shallows", (x, y) => x is > 17 and < 21 && y == 12)
        .Lay("furrows", (x, y) => x is > 0 and < 6 && y is > 12 and < 16)
        .Lay("mud", (x, y) => x is > 6 and < 11 && y is > 12 and < 16)
        .Lay("hedge", (x, y) => x == 0 && y > 10 || y == 11 && x < 4)
        .Lay("planks", (x, y) => y is 14 && x is > 13 and < 19)
        .Lay("meadow", (x, y) => x is > 23 && y is > 1 and < 7)
        .Put("well", 8, 6).Put("bush", 24, 8).Put("fence", 6, 12).Put("fence", 7, 12).Put("fence", 8, 12).Put("fence end", 9, 12);

    private static SampleMap Indoors()
    {
        // True for the border, x 0 and 26, y 0 and 16, and for column 13 except rows 7 to 9, which
        // join the two rooms: (13, 6) is outside, (13, 8) is not.
        static bool Outside(int x, int y) => x is < 1 or > 25 || y is < 1 or > 15 || x == 13 && y is < 7 or > 9 && x == 13;
        var map = new SampleMap(IndoorTiles.Indoors, 27, 17).Fill("floor0", "floor0", "floor1", "floor2")
            .Lay("flagstones", (x, y) => x > 13 && y < 9).Lay("red rug", (x, y) => x is > 2 and < 8 && y is > 9 and < 14).Lay("blue rug", (x, y) => x is > 17 and < 22 && y is > 10 and < 14)
            .Lay("counter", (x, y) => y == 7 && x is > 5 and < 11 || x == 10 && y is > 4 and < 8).Lay("straw", (x, y) => x is > 21 && y is > 4 and < 9)
            .Lay("dark", Outside);
        for (var x = 1; x < 26; x++)
            if (x != 13)
                map.Put(x < 13 ? "wall" : "brick wall", x, 1);
        // The tables go with the rugs laid above: (4, 10) lies on the red one, (18, 11) on the
        // blue one. Move them together.
        return map.Put("pigeonholes", 1, 1).Put("pigeonholes2", 3, 1).Put("tall window", 6, 1).Put("wall map", 8, 1).Put("door", 11, 1).Put("bookshelf", 15, 1).Put("stove", 18, 1).Put("tools", 21, 1)
            .Put("parcel bin", 1, 3).Put("bed", 1, 9).Put("table", 4, 10).Put("chair", 5, 12).Put("desk", 6, 4).Put("parcels", 10, 13).Put("heap of parcels", 15, 13).Put("press", 22, 4).Put("long table", 18, 11).Put("plant", 12, 3).Put("lamp", 14, 3)
            .Put("stairs down", 23, 12).Put("ladder", 16, 3).Put("barrel", 24, 9).Put("crate", 22, 9).Put("chair from behind", 19, 13);
    }

    private static SampleMap Underground(TileSet tiles)
    {
        // Rock fills rows 0 to 2, the border, the lower left corner and two lumps down to row 4.
        // The loop below asks the same test, so the faces follow its shape.
        static bool Solid(int x, int y) => y < 3 && x is < 8 or > 18 && y < 3 || y < 3 || x < 1 || x > 25 || y > 15 || x < 5 && y > 12 || x > 20 && y < 5 || x is > 8 and < 12 && y < 5;
        var map = new SampleMap(tiles, 27, 17).Fill("floor0", "floor0", "floor0", "floor1", "floor2", "floor3", "floor4")
            .Lay("step", (x, y) => x is > 14 and < 21 && y is > 6 and < 10).Lay("water", (x, y) => x is > 1 and < 7 && y is > 7 and < 12 && !(x == 2 && y == 8)).Lay("moss", (x, y) => x is > 21 and < 25 && y is > 8 and < 12)
            .Lay("shallows", (x, y) => x is > 7 and < 10 && y is > 12 and < 15).Lay("rug", (x, y) => x is > 16 and < 21 && y is > 11 and < 15).Lay("rock", Solid);
        // Puts a face wherever rock ends above open floor. The x is split into a multiple of 3 and
        // a remainder: column 7 ends at row 2, so its face goes to row 3 with 6 and 1.
        for (var x = 1; x < 26; x++)
            for (var y = 0; y < 16; y++)
                if (Solid(x, y) && !Solid(x, y + 1))
                    map.Put("face", x - x % 3, y + 1, x % 3);
        for (var x = 9; x < 26; x++)
            map.Put(x % 2 == 0 ? "rails" : "rails2", x, 10);
        return map.Put("cart", 18, 9).Put("stalagmite", 3, 5).Put("small stalagmite", 8, 7).Put("mushrooms", 9, 11).Put("crystals", 23, 7).Put("gallery", 14, 2).Put("bed", 18, 12).Put("lamp", 12, 6);
    }
}
