namespace Quillmere;

/// <summary>The colour of whatever is selected, as the player likes it.</summary>
public enum HighlightColor { Blue = 0, Green = 1, Red = 2, Pink = 3 }
