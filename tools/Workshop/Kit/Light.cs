using System.Numerics;

namespace Quillmere.Workshop.Kit;

/// <summary>
/// Where the light comes from, and light as palette steps instead of see-through colour: a shadow or a lantern
/// is a mask through one of these tables, so a picture never leaves the palette.
/// </summary>
public static class Light
{
    /// <summary>From the upper left and a little from the front, in every picture of the game.</summary>
    public static readonly Vector3 Sun = Vector3.Normalize(new(-0.56f, -0.64f, 0.58f));

    /// <summary>Daylight shade: grass turns to leaf green, earth to grey bone, white cloth to blue stone.</summary>
    public static readonly InkTable Shadow = new(ink => new(ink.Material switch
    {
        Material.Moss => Material.Leaf,
        Material.Earth when ink.Shade >= 4 => Material.Bone,
        Material.Bone when ink.Shade >= 5 => Material.Stone,
        Material.Gold when ink.Shade >= 4 => Material.Earth,
        var material => material,
    }, ink.Shade - 1));

    /// <summary>Lantern light under ground, from the flame outwards: core, bright, warm, edge, dusk, dark.</summary>
    public static readonly InkTable[] Lantern =
    [
        new(ink => Lit(ink, 2)),
        new(ink => Lit(ink, 1)),
        new(ink => Lit(ink, 0)),
        new(ink => IsRipple(ink) ? new(Material.Gold, 4) : new(Warm(ink.Material), ink.Shade - 1)),
        new(ink => new(Cold(ink.Material), ink.Shade - 1)),
        new(ink => new(Cold(ink.Material), ink.Shade > 1 ? Math.Max(1, ink.Shade - 2) : 0)),
    ];

    /// <summary>Daylight through a hole in the roof: its patch on the floor, its rim, the air it falls through.</summary>
    public static readonly InkTable[] Shaft =
    [
        new(ink => ink.Material == Material.Stone && ink.Shade is > 1 and < 5 ? ink.Step(1) : ink),
        new(ink => ink),
        new(ink => new(Material.Night, Math.Max(1, ink.Shade - 1))),
    ];

    private static readonly InkTable[][] _glows = [.. Enum.GetValues<Material>().Select(hue => new InkTable[]
    {
        new(ink => new(hue, ink.Shade > 1 ? ink.Shade - 1 : ink.Shade)),
        new(ink => new(hue, ink.Shade > 1 ? Math.Max(1, ink.Shade - 2) : ink.Shade)),
    })];

    /// <summary>What stands round things that shine by themselves, such as mushrooms and crystals: near and far.</summary>
    public static InkTable[] Glow(Material hue) => _glows[(int)hue];

    private static Material Warm(Material material) => material switch
    {
        Material.Stone => Material.Earth,
        Material.Night => Material.Bone,
        _ => material,
    };

    private static Material Cold(Material material) => material switch
    {
        Material.Stone or Material.Bone or Material.Earth or Material.Leather or Material.Skin or Material.Violet => Material.Night,
        Material.Gold => Material.Earth,
        Material.Rust or Material.Blood or Material.Rose => Material.Violet,
        Material.Leaf or Material.Moss => Material.Teal,
        Material.Sky or Material.Teal => Material.Water,
        _ => material,
    };

    /// <summary>Ripples on water catch the flame.</summary>
    private static bool IsRipple(Ink ink) => ink.Material == Material.Sky && ink.Shade > 4;

    private static Ink Lit(Ink ink, int up) =>
        IsRipple(ink) ? ink.As(Material.Gold)
        : ink.Material == Material.Stone ? new(Material.Earth, ink.Shade > 1 ? Math.Min(Math.Max(ink.Shade, 5), ink.Shade + up) : ink.Shade)
        : ink.As(Warm(ink.Material));
}
