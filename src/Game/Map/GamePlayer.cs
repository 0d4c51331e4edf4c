namespace Quillmere;

/// <summary>The player's figure on the map.</summary>
public sealed class GamePlayer(GameMap gameMap, GameScreen screen)
{
    private readonly GameMap _gameMap = gameMap;
    private readonly GameScreen _screen = screen;

    /// <summary>The tile; during a step already the one that it leads to.</summary>
    public int X { get; private set; }

    public int Y { get; private set; }

    /// <summary>What is left of the current step, from 256 down to 0.</summary>
    public int RemainingStep { get; set; }

    public bool IsMoving => RemainingStep > 0;

    /// <summary>Puts the player on a tile at once.</summary>
    public void MoveTo(int x, int y)
    {
        X = x;
        Y = y;
        RemainingStep = 0;
    }

    public PlayerLocationSaveData GetSaveData() => new() { TileX = X, TileY = Y, MapId = _gameMap.MapId, MoveDistanceRemaining = RemainingStep };
}
