namespace Quillmere;

/// <summary>The map that the player is on. There is one at a time.</summary>
public sealed class GameMap
{
    /// <summary>Event pages are looked at again before the next command or frame.</summary>
    public bool RecheckEventTriggers;

    public bool RecheckCommonEventTriggers;

    private readonly GameScreen _screen;

    public GameMap(GameScreen screen)
    {
        _screen = screen;
        Instance = this;
    }

    /// <summary>None only before the game has started.</summary>
    public static GameMap? Instance { get; private set; }

    public void Dispose()
    {
    }

    internal static void StartOver() => Instance = null;
}
