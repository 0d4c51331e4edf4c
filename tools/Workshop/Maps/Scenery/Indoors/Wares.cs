using Quillmere.Workshop.Icons;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Small things that stand on tables and shelves. They are found in every sheet called "….wares.txt"; the icon of any item will do, too.</summary>
internal static class Wares
{
    private static readonly Dictionary<string, Canvas> _drawn = typeof(Wares).Assembly.GetManifestResourceNames()
        .Where(sheet => sheet.EndsWith(".wares.txt", StringComparison.Ordinal))
        .SelectMany(Drawn.Pictures)
        .ToDictionary(ware => ware.Key, ware => new Canvas(ware.Value.Width + 2, ware.Value.Height + 2).Draw(ware.Value, 1, 1).Outline(2, 1));

    public static IEnumerable<string> Names => _drawn.Keys;

    public static Canvas Picture(string name) => _drawn.GetValueOrDefault(name) ?? ItemSheet.Icon(name);

    public static string[] Of(string wares) => wares.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>How strongly these light a room.</summary>
    public static double Flame(string wares) => Of(wares).Any(ware => ware is "taper" or "candlestick" or "oil-lamp") ? 0.8 : 0;

    /// <summary>Spreads wares evenly along a line that they stand on, or hang from. "-" leaves a place empty.</summary>
    public static Canvas Set(this Canvas furniture, string wares, int left, int wide, int line, bool isHung = false)
    {
        var names = Of(wares);
        for (var i = 0; i < names.Length; i++)
            if (names[i] != "-" && Picture(names[i]) is var ware)
                furniture.Draw(ware, left + (2 * i + 1) * wide / (2 * names.Length) - ware.Width / 2, isHung ? line : line - ware.Height);
        return furniture;
    }

    /// <summary>Fills a board from end to end with wares picked from these. "books" and "bolts" come in all colours.</summary>
    public static Canvas Crowd(this Canvas furniture, string wares, int left, int right, int line, Dice dice)
    {
        var names = Of(wares);
        for (int x = left, misses = 0; misses < 4;)
        {
            var name = dice.Pick<string>(names);
            var ware = name switch { "books" => Spine(dice), "bolts" => Bolt(dice), "-" => new(4, 1), _ => Picture(name) };
            if (x + ware.Width > right)
                misses++;
            else
            {
                furniture.Draw(ware, x, line - ware.Height);
                x += ware.Width - (_drawn.ContainsKey(name) ? 1 : 0);
            }
        }
        return furniture;
    }

    private static Canvas Spine(Dice dice)
    {
        var (wide, high) = (dice.Roll(2, 3), dice.Roll(6, 8));
        var cover = dice.Pick(Material.Blood, Material.Teal, Material.Earth, Material.Water, Material.Moss, Material.Leather);
        return new Canvas(wide, high + 1).Rect(0, 0, wide, high, new(cover, 3)).Column(wide - 1, 0, high, new(cover, 2)).Row(0, 2, wide - 1, "gold5");
    }

    private static Canvas Bolt(Dice dice)
    {
        var bolts = new Canvas(10, 10);
        for (var y = dice.Roll(0, 1) * 3; y < 9; y += 3)
        {
            var cloth = dice.Pick(Material.Blood, Material.Teal, Material.Gold, Material.Violet, Material.Rose, Material.Water);
            bolts.Row(1, y, 8, new(cloth, 5)).Row(0, y + 1, 9, new(cloth, 4)).Row(1, y + 2, 8, new(cloth, 2));
        }
        return bolts;
    }
}
