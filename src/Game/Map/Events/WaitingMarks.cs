namespace Quillmere;

/// <summary>
/// The marks over people who wait to be spoken to. While a scene is played nobody waits, and whoever stands behind a mark is seen.
/// A mark that has left its place is part of the scene.
/// </summary>
internal sealed class WaitingMarks
{
    // As the workshop calls them.
    private const string NAME = "Mark";
    private const int SEEN = 255, STEP = 25;

    private readonly GameMap _map;
    private readonly GameEvent[] _marks;

    internal WaitingMarks(GameMap map)
    {
        _map = map;
        _marks = Array.FindAll(map.Events, static one => one.Event.Name == NAME);
    }

    internal void Update()
    {
        bool nobodyWaits = _map.Interpreter.IsRunning;
        foreach (var mark in _marks)
            if (mark.Sprite is { } sprite)
                sprite.Opacity = !mark.IsInPosition(mark.Event.TileX, mark.Event.TileY) ? SEEN
                    : nobodyWaits || MainData.GamePlayer.IsInPosition(mark.X, mark.Y) ? Math.Max(0, sprite.Opacity - STEP)
                    : Math.Min(SEEN, sprite.Opacity + STEP);
    }
}
