namespace Quillmere.Desktop;

/// <summary>The player has started the game twice. Nothing is wrong with it, so she is told in her own language.</summary>
internal sealed class AlreadyRunningException() : Exception("The game is running already.");
