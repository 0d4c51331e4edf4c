using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>The bay behind Tova's house. It is seen twice, a hundred years apart, and little has moved.</summary>
internal static class DryBay
{
    public static Region Bed(int left) => Region.Oval(left + 10, 15, 14, 8.6f);

    private static readonly string[] ON_THE_BOTTOM = ["anchor", "pebbles", "rock"];

    /// <param name="left">So many columns more lie to the left of what the letter shows.</param>
    /// <param name="isFull">What lies on the bottom can't be seen.</param>
    public static void Paint(Landscape land, int left, bool isFull = false)
    {
        var shore = Region.Everywhere - Bed(left);
        land.Lay(new Silt(), Region.Everywhere)
            .Lay(Country.Prairie.Ground, shore)
            .Lay(Country.Prairie.Road, Region.Stroke(1.4f, $"{left + 4.5},5 {left + 9},5.4 {left + 15},4.6 30,4") & shore)
            .Lay(new Terrace { Face = Faces.Masonry(), High = 16, Ramps = Region.Box(left + 9, 5, 2, 4), Stairs = Material.Stone }, shore);
        Put(new House(5, 7, roof: new Thatch { Height = 30 }).Door(2.5).Window(1).Window(4).Stand(), 2, 4);
        foreach (var (name, x, y) in (ReadOnlySpan<(string, int, int)>)
        [
            ("well", 9, 4), ("barrel", 13, 3), ("net", 15, 3), ("golden tree", 18, 2), ("lamp post", 11, 5), ("golden bush", 0, 6), ("golden bush", 19, 6),
            ("depth post", 15, 10), ("buoy", 17, 12), ("anchor", 2, 12), ("pebbles", 7, 12), ("pebbles", 13, 10), ("rock", 12, 13),
        ])
            if (!isFull || !ON_THE_BOTTOM.Contains(name))
                Put(Stock.Find(name), x, y);

        void Put(Thing thing, int x, int y) => land.Put(thing, left + x, y);
    }
}
