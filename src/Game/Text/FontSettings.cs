namespace Quillmere;

/// <param name="FontSize">In text units, two to a virtual pixel.</param>
public sealed record FontSettings(Font Font, int FontSize, bool Outline);
