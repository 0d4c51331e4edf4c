using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Field;

/// <summary>A place for each sheet, to see its tiles at work.</summary>
internal static class Samples
{
    private static readonly Dictionary<string, Func<SampleMap>> _maps = new()
    {
        ["village"] = Village,
    };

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

    private static SampleMap Village() => new SampleMap(VillageTiles.Village, 27, 17)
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
        .Put("thatched", 0, 1).Put("gabled", 14, 1).Put("well", 8, 6).Put("green tree", 8, 1).Put("stall", 14, 11).Put("bush", 24, 8).Put("clock", 11, 4).Put("boat", 23, 9).Put("milestone", 12, 8).Put("fence", 6, 12).Put("fence", 7, 12).Put("fence", 8, 12).Put("fence end", 9, 12).Put("barrel", 7, 8).Put("sign", 11, 11);
}
