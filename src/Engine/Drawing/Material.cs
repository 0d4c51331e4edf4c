namespace Quillmere.Engine;

public enum Shading
{
    /// <summary>Texture times the sprite's colour, which is neutral at white.</summary>
    Plain,

    /// <summary>Texture times twice the tint, which is neutral at half grey, with saturation and hue. The sprite's colour is ignored.</summary>
    Tinted,

    /// <summary>Adds the texture times the sprite's colour to what is below.</summary>
    Additive,

    /// <summary>The texture without its colours, times the sprite's colour.</summary>
    Grey,

    /// <summary>Like plain, darkening towards the lower edge.</summary>
    Gradient,
}

/// <summary>How sprites and tiles are coloured. What it sets holds for all that share it, unless they set their own.</summary>
public sealed class Material(string name, Shading shading)
{
    public static readonly Material Plain = new("Default Sprite Material", Shading.Plain);
    public static readonly Material AlphaBlend = new("Alpha Blend Material", Shading.Tinted);
    public static readonly Material Additive = new("Additive Material", Shading.Additive);
    public static readonly Material Grayscale = new("Grayscale", Shading.Grey);
    public static readonly Material Gradient = new("Gradient", Shading.Gradient);

    public string Name { get; } = name;

    public Shading Shading { get; } = shading;

    public Color Tint { get; set; } = Color.Neutral;

    public float Saturation { get; set; } = 1f;

    /// <summary>How far the hues are turned, as a share of a full turn.</summary>
    public float Hue { get; set; }

    public void Reset()
    {
        Tint = Color.Neutral;
        Saturation = 1f;
        Hue = 0f;
    }
}
