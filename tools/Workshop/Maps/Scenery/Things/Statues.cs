using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Maps;

/// <summary>People who sat down for a moment, a hundred years ago, and turned to stone.</summary>
internal static class Statues
{
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("statue", seed => Of(Townsfolk.PasserBy(seed * 5 + 1), (Facing)(seed % 4))),
        Stock.As("stone elf", seed => Of(Townsfolk.Writers[3], (Facing)(seed % 4))),
    ];

    /// <summary>Somebody, in stone, with moss where the rain would have been.</summary>
    public static Thing Of(Person person, Facing facing)
    {
        var figure = person.Frame(facing, 1);
        var statue = new Canvas(figure.Width + 4, figure.Height + 4);
        statue.Draw(figure.Map((x, y, ink) =>
            ink.IsNone ? ink : Noise.Hash(x / 2, y / 2, 7) < 0.1 && ink.Shade > 1 ? new Ink(Material.Leaf, ink.Shade) : new(Material.Stone, ink.Shade)), 2, 0);
        return Thing.Standing(statue.ShadeOval(statue.Width / 2.0 + 2, statue.Height - 5, 9, 3));
    }
}
