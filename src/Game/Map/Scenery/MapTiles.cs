namespace Quillmere;

/// <summary>
/// How a map looks: which tile of its own sheet lies where. The map's record only says how one walks there. The sheet has
/// the same name and rows of 32 tiles. A map with words on it may have another edition for the player's language beside it.
/// </summary>
public sealed class MapTiles
{
    public const string FOLDER = "Sprites/MapTiles/";
    public const int TILES_IN_A_ROW = 32;
    public const int NONE = -1;

    /// <summary>What lies below people; what reaches over them; and what stands among them, where it is only behind it that one is hidden.</summary>
    public TileLayer[] Layers = [];

    public static string PathOf(int mapId) => $"{FOLDER}Map{mapId}";
}

public sealed class TileLayer
{
    /// <summary>Row by row from the top. Where something moves, this is its first frame.</summary>
    public int[] Tiles = [];

    /// <summary>Two more frames of water and the like, laid over the first.</summary>
    public MovingTile[][] WaterFrames = [];

    /// <summary>Three more frames of waterfalls, fires and wheels.</summary>
    public MovingTile[][] FireFrames = [];
}

public struct MovingTile
{
    public int X, Y, Tile;
}
