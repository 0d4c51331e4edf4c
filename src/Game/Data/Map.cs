namespace Quillmere;

/// <summary>One map as its file tells it: two layers of tiles and the events that stand on them.</summary>
public sealed class Map
{
    public int Id;
    public int ChipsetId = 1;
    public int Width;
    public int Height;
    public string BackgroundTextureName = "";
    public int BackgroundHorizontalScrollSpeed;
    public int BackgroundVerticalScrollSpeed;

    /// <summary>Row by row from the top: the tile at (x, y) stands at x + y * Width.</summary>
    public int[] LowerLayerTiles = [];

    public int[] UpperLayerTiles = [];

    /// <summary>Of all events that were ever on this map. Saves know them by number, so whoever comes later gets a higher one.</summary>
    public int HighestEventId;

    public Event[] Events = [];
}
