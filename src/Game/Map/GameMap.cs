namespace Quillmere;

/// <summary>The map that the player is on. There is one at a time.</summary>
public sealed class GameMap
{
    private const int TUTORIAL_VARIABLE = 3;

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

    /// <summary>0 before the first map.</summary>
    public int MapId { get; private set; }

    /// <summary>None when the data has none for this map.</summary>
    public MapSettings? MapSettings { get; private set; }

    /// <summary>Enters a map.</summary>
    public void Setup(Map newMap)
    {
        MapId = newMap.Id;
        MapSettings = Database.MapSettings.Find(newMap.Id);
    }

    /// <summary>Writes what belongs to the map into the save tree.</summary>
    public void PrepareSave() => MainData.SaveData.PlayerLocation = MainData.GamePlayer.GetSaveData();

    /// <summary>Shows a hint, once in a game.</summary>
    /// <returns>False when the player has seen it or wants none.</returns>
    public bool ShowTutorial(Tutorials tutorial)
    {
        var player = MainData.PlayerData;
        if (!CustomSettings.ShowTutorialMessages || player.TutorialsViewed.Contains(tutorial))
            return false;
        player.TutorialsViewed = player.TutorialsViewed.Add(tutorial);
        MainData.SetVariable(TUTORIAL_VARIABLE, (int)tutorial);
        return true;
    }

    internal static void StartOver() => Instance = null;
}
