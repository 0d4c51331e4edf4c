using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Whole pictures in other colours.</summary>
internal static class Washes
{
    /// <summary>Drawn with a pen, washed with thin ink; only what is red stays red.</summary>
    public static readonly InkTable INK = new(ink => ink.Material is Material.Blood or Material.Rust && ink.Shade is 3 or 4 ? "blood3"
        : ink.Material is Material.Sky or Material.Water && ink.Shade >= 3 ? new Ink(Material.Night, ink.Shade + 1)
        : ink.Shade switch
        {
            0 => "night0", 1 => "night1", 2 => "night2", 3 => "bone3", 4 => ink.Material == Material.Leaf ? "bone6" : "bone5", 5 => "bone5", _ => "bone6",
        });

    /// <summary>Grass where it is always dusk, and red with what has fallen.</summary>
    public static readonly InkTable RED_FLOOR = new(ink => ink.Material switch
    {
        Material.Leaf => new(Material.Violet, ink.Shade - 2),
        Material.Moss => "blood3",
        Material.Gold or Material.Violet or Material.Rose => new(Material.Rust, ink.Shade - 1),
        _ => ink,
    });

    /// <summary>Roads and stones under those trees.</summary>
    public static readonly InkTable RED_ROAD = new(ink => ink.Material switch
    {
        Material.Leaf or Material.Moss => new(Material.Violet, ink.Shade - 2),
        Material.Earth or Material.Leather or Material.Skin => new(Material.Earth, ink.Shade - 2),
        _ => ink.Step(-1),
    });

    /// <summary>Grass that has been ripe for a hundred years.</summary>
    public static readonly InkTable GOLDEN = new(ink => ink.Material switch
    {
        Material.Leaf => new(ink.Shade > 3 ? Material.Gold : Material.Moss, ink.Shade),
        Material.Moss => new(Material.Gold, ink.Shade + 1),
        _ => ink,
    });
}
