namespace Quillmere;

/// <summary>
/// The whole state of a game in progress as one tree of plain records. Fields are written to the save, in their order;
/// properties live only as long as the game runs.
/// </summary>
public sealed class SaveFile
{
    public SaveMetaData MetaData = new();
    public SystemSaveData System = new();
    public ScreenSaveData Screen = new();
    public PictureSaveData[] Pictures = [];
    public PlayerLocationSaveData PlayerLocation = new();

    /// <summary>Before the last scene began. None in saves from before it was stored.</summary>
    public PlaceSaveData? BeforeTheScene;

    public EventSaveData[] MapEvents = [];
    public RunningEventSaveData[] RunningEvents = [];
    public CommonEventSaveData[] RunningCommonEvents = [];
    public PickedGatheringNode[] PickedGatheringNodes = [];
    public CachedVendorInventory[] CachedVendorInventories = [];
    public GlobalBuybackInventory? GlobalBuybackInventory;
    public PlayerData PlayerData = new();
    public PanoramaSaveInfo[] Panoramas = [];
    public string MapBackgroundName = "";
    public int MapBackgroundScrollSpeed;

    /// <summary>Of the bars beside the map. Invisible in saves from before it was stored.</summary>
    public Color MapBorderColor;

    public string ShadowLayerName = "";
    public int ShadowLayerOpacity;
    public string LightLayerName = "";
    public int LightLayerOpacity;

    /// <summary>Local time of the save.</summary>
    public DateTime SaveTimestamp { get; set; }

    /// <summary>Game seconds played.</summary>
    public double SecondsElapsed { get; set; }

    /// <summary>The <see cref="SaveMetaData.Order"/> of the playthrough's newest save. The next one comes after it, whatever the clock says.</summary>
    public long NewestSave { get; set; }

    /// <summary>The file from which this game was loaded. Empty for a new one.</summary>
    public string LoadedFrom { get; set; } = "";

    /// <summary>The file to which the player has last saved this game.</summary>
    public string LastSavedTo { get; set; } = "";
}
