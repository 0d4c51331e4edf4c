namespace Quillmere.Engine;

/// <summary>All that changes the colours of one picture while it is drawn.</summary>
internal readonly record struct Look(Material Material, Color Color, Color Tint, float Saturation, float Hue)
{
    internal float Alpha => Material.Shading switch
    {
        Shading.Tinted => Tint.A,
        // The screen fades write their alpha as a tint on sprites of the plain material.
        Shading.Plain => Color.A * Tint.A,
        _ => Color.A,
    };
}
