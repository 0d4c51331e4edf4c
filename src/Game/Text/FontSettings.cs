namespace Quillmere;

/// <param name="FontSize">In text units, two to a virtual pixel.</param>
/// <param name="RoomAbove">Between the top of the line and the top of the typeface, in text units.</param>
public sealed record FontSettings(Font Font, int FontSize, bool Outline, float RoomAbove = 0);
