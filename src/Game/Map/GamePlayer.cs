namespace Quillmere;

/// <summary>The player's figure on the map.</summary>
public sealed class GamePlayer(GameMap gameMap, GameScreen screen)
{
    private readonly GameMap _gameMap = gameMap;
    private readonly GameScreen _screen = screen;
}
