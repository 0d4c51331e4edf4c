namespace Quillmere;

/// <summary>How a tile may be walked on: the sides that are open, and what else it is.</summary>
[Flags]
public enum Passable
{
    None = 0,
    Down = 1,
    Left = 2,
    Right = 4,
    Up = 8,
    Above = 16,
    Wall = 32,
    Counter = 64,
}

/// <summary>A sheet of tiles, and what walking on each of them means.</summary>
public sealed class Chipset : IRecord
{
    private const int LOWER_TILES = 162;
    private const int UPPER_TILES = 144;
    private const int PLAIN_TERRAIN = 1;
    /// <summary>On all four sides.</summary>
    public const Passable OPEN = Passable.Down | Passable.Left | Passable.Right | Passable.Up;

    public int Id;
    public string Name = "";
    public string TextureName = "";
    public int[] TerrainTagData = [];
    public Passable[] LowerPassability = [];
    public Passable[] UpperPassability = [];
    public int AnimationType;
    public int AnimationSpeed;

    int IRecord.Id => Id;

    /// <summary>Fills up what the tables lack: a new sheet is open ground everywhere.</summary>
    public void Init()
    {
        TerrainTagData = TerrainTagData.Resize(LOWER_TILES, PLAIN_TERRAIN);
        LowerPassability = LowerPassability.Resize(LOWER_TILES, OPEN);
        UpperPassability = UpperPassability.Resize(UPPER_TILES, OPEN);
        // The first upper tile is the empty one: everyone walks below it.
        UpperPassability[0] = OPEN | Passable.Above;
    }
}
