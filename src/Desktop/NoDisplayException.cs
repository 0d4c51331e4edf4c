namespace Quillmere.Desktop;

/// <summary>There is nowhere to open a window, so there is nobody to read a message box either.</summary>
internal sealed class NoDisplayException(string? reason) : Exception($"there is no display to open its window on ({reason}).");
