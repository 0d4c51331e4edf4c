namespace Quillmere;

/// <summary>How the strip at the bottom of a battle uses the width of the screen.</summary>
/// <param name="Margin">From the left edge to the first face, and to the ultimate bar.</param>
/// <param name="Stride">From face to face.</param>
/// <param name="BarOffset">From a face's left edge to its bars.</param>
internal readonly record struct HudLayout(int Margin, int Stride, int BarOffset, int BarWidth, int MostIcons, int UltBarWidth)
{
    public static HudLayout Of(AspectRatio aspectRatio) => aspectRatio switch
    {
        AspectRatio.Ratio16x9 => new(10, 102, 33, 63, 6, 403),
        AspectRatio.Ratio16x10 => new(4, 95, 33, 52, 5, 370),
        _ => new(-1, 79, 32, 46, 4, 312),
    };
}
