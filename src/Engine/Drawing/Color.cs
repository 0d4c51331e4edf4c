namespace Quillmere.Engine;

/// <summary>A colour whose channels run from 0 to 1. Channels above 1 are kept: light beams are drawn brighter than their picture.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1f)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);

    /// <summary>The tint that leaves a picture as it is on materials that draw twice their colour.</summary>
    public static readonly Color Neutral = new(0.5f, 0.5f, 0.5f);

    public static Color FromBytes(int r, int g, int b, int a = 255) => new(r / 255f, g / 255f, b / 255f, a / 255f);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>As a tint changes it: half grey leaves it as it is.</summary>
    public Color TintedBy(Color tint) => new(2 * tint.R * R, 2 * tint.G * G, 2 * tint.B * B, A);

    public static Color Lerp(Color from, Color to, float share) => new(
        from.R + (to.R - from.R) * share,
        from.G + (to.G - from.G) * share,
        from.B + (to.B - from.B) * share,
        from.A + (to.A - from.A) * share);
}
