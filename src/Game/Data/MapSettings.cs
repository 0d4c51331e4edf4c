namespace Quillmere;

public enum MapType { None = 0, World = 1, Dungeon = 2, Town = 3 }

/// <summary>What belongs to a map but not to its tiles: light, music, the battles fought there and its place in the world.</summary>
public sealed class MapSettings : IRecord
{
    /// <summary>The map's id.</summary>
    public int Id;

    public string EditorName = "";
    public string LightFileName = "";
    public string ShadowFileName = "";

    /// <summary>Updates between two steps of the animated tiles.</summary>
    public int ABTileFramerate;

    public int CTileFramerate;
    public int TintPercentage;

    /// <summary>The map on which battles that begin here are fought.</summary>
    public int BattleMapId;

    public string PanoramaOverride = "";
    public MapType AreaType;
    public bool IsSnowMap;

    /// <summary>The map's rectangle on the picture of the world.</summary>
    public int MapStartX;
    public int MapStartY;
    public int MapEndX;
    public int MapEndY;

    public bool UseBlackout;
    public bool UseLantern;
    public int LightLayerOpacity;
    public int ShadowLayerOpacity;

    /// <summary>The audience may vote while the player is here.</summary>
    public bool TwitchEnabled;

    public string AreaName = "";
    public int LocalizationGrouping;
    public Music BackgroundMusic = new();

    int IRecord.Id => Id;
}
