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
}
