namespace Quillmere;

/// <summary>The game in progress: its save tree, the scripts' switches and variables, and the player on the map.</summary>
public static class MainData
{
    /// <summary>Of switches and variables. A save has room for each of them.</summary>
    public const int HIGHEST_ID = 9999;

    private const int TUTORIALS_SHOWN_SWITCH = 16;
    private const int VAMPIRE_DEFEATED_SWITCH = 439;
    private const int COLOR_BLIND_SWITCH = 4997;

    internal const int FIRST_TELEPORTER_VARIABLE = 322, LAST_TELEPORTER_VARIABLE = 333, TELEPORTER_UNLOCKED = 9;
    private const int STONE_CURSE_VARIABLE = 997, STONE_CURSE_BROKEN = 21;

    /// <summary>Stays when the game goes back to the title.</summary>
    public static string PlaythroughId { get; set; } = "";

    /// <summary>By their ids, which count from 1. What was never written is false.</summary>
    public static Dictionary<int, bool> GameSwitches { get; private set; } = [];

    /// <summary>By their ids, which count from 1. What was never written is 0.</summary>
    public static Dictionary<int, int> GameVariables { get; private set; } = [];

    public static SaveFile SaveData { get; private set; } = new();

    public static GamePlayer GamePlayer { get; private set; } = null!;

    public static PlayerData PlayerData => SaveData.PlayerData;

    public static bool GetSwitch(int id) => GameSwitches.GetValueOrDefault(id);

    public static bool SetSwitch(int id, bool value)
    {
        if (id == VAMPIRE_DEFEATED_SWITCH && value)
            AchievementHandler.UnlockAchievement(Achievements.DefeatAVampire);
        RecheckEvents();
        GameSwitches[id] = value;
        return value;
    }

    public static int GetVariable(int id) => GameVariables.GetValueOrDefault(id);

    public static void SetVariable(int index, int value)
    {
        if (index == STONE_CURSE_VARIABLE && value == STONE_CURSE_BROKEN)
            AchievementHandler.UnlockAchievement(Achievements.BreakStoneCurse);
        RecheckEvents();
        GameVariables[index] = value;
        if (index is >= FIRST_TELEPORTER_VARIABLE and <= LAST_TELEPORTER_VARIABLE && value == TELEPORTER_UNLOCKED)
            NoticeTeleporter();
    }

    /// <summary>A game that has not begun yet.</summary>
    public static void Reset(GameScreen screen, GameMap gameMap)
    {
        GameTemp.Clear();
        SaveData = new SaveFile { PlayerData = { Screen = screen, GameMap = gameMap } };
        GameSwitches = [];
        GameVariables = [];
        VendorInventoryManager.Instance.Reset();
        TogglePersistentSwitches();
        GamePlayer = new GamePlayer(gameMap, screen);
    }

    /// <summary>Scripts see two of the player's settings as switches.</summary>
    public static void TogglePersistentSwitches()
    {
        SetSwitch(COLOR_BLIND_SWITCH, CustomSettings.ColorblindMode);
        SetSwitch(TUTORIALS_SHOWN_SWITCH, CustomSettings.ShowTutorialMessages);
    }

    /// <summary>Goes on with a saved game. The loader writes its switches and variables afterwards.</summary>
    public static void LoadFromSave(SaveFile saveData)
    {
        SaveData = saveData;
        VendorInventoryManager.LoadFromSave();
        SaveData.SecondsElapsed = saveData.MetaData.ElapsedTime;
        TogglePersistentSwitches();
    }

    /// <summary>Writes switches, variables, party and shops into the save tree.</summary>
    public static void PrepareSave()
    {
        SaveData.System.Switches = ToArray(GameSwitches, "switch", warnsOfDefaults: true);
        SaveData.System.Variables = ToArray(GameVariables, "variable", warnsOfDefaults: false);
        PlayerData.PrepareSave();
        VendorInventoryManager.Instance.PrepareSave();
    }

    /// <summary>All that a menu may change, as a save would hold it.</summary>
    internal static string Snapshot()
    {
        PrepareSave();
        return Json.Write(SaveData.System) + Json.Write(PlayerData);
    }

    internal static void StartOver()
    {
        GameTemp.Clear();
        PlaythroughId = "";
        SaveData = new SaveFile();
        GameSwitches = [];
        GameVariables = [];
        VendorInventoryManager.Instance.Reset();
        GamePlayer = null!;
    }

    // A new value may turn event pages and start common events.
    private static void RecheckEvents()
    {
        if (GameMap.Instance is not { } map)
            return;
        map.RecheckEventTriggers = true;
        map.RecheckCommonEventTriggers = true;
    }

    private static void NoticeTeleporter()
    {
        GameMap.Instance?.ShowTutorial(Tutorials.Teleporting);
        for (int id = FIRST_TELEPORTER_VARIABLE; id <= LAST_TELEPORTER_VARIABLE; id++)
            if (GetVariable(id) != TELEPORTER_UNLOCKED)
                return;
        AchievementHandler.UnlockAchievement(Achievements.UnlockAllTeleports);
    }

    /// <summary>The value of id n at n - 1.</summary>
    private static T[] ToArray<T>(Dictionary<int, T> values, string what, bool warnsOfDefaults) where T : struct
    {
        int highest = 0;
        foreach (int id in values.Keys)
            if (id <= HIGHEST_ID)
                highest = Math.Max(highest, id);
        var array = new T[highest];
        foreach (var (id, value) in values)
        {
            if (id is > 0 and <= HIGHEST_ID)
                array[id - 1] = value;
            else if (warnsOfDefaults || !value.Equals(default(T)))
                Logging.LogWarning($"Skipped saving invalid {what} ID {id}, has value: {value}");
        }
        return array;
    }
}
