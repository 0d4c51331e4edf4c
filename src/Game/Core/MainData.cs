/*
 * Holds the state of the running game in static members that Reset replaces together. Scripts read
 * and write switches and variables by id; each write through the setters also flags the current
 * map to check its events again, and certain ids unlock achievements. Writing to the dictionaries
 * directly skips both effects.
 */
namespace Quillmere;

/// <summary>The game in progress: its save tree, the scripts' switches and variables, and the player on the map.</summary>
public static class MainData
{
    private const int TUTORIALS_SHOWN_SWITCH = 16;
    private const int VAMPIRE_DEFEATED_SWITCH = 439;
    private const int COLOR_BLIND_SWITCH = 4997;

    private const int FIRST_TELEPORTER_VARIABLE = 322, LAST_TELEPORTER_VARIABLE = 333, TELEPORTER_UNLOCKED = 9;
    private const int STONE_CURSE_VARIABLE = 997, STONE_CURSE_BROKEN = 21;

    /// <summary>Stays when the game goes back to the title.</summary>
    public static string PlaythroughId { get; set; } = "";

    /// <summary>
    /// Reset puts a new dictionary here, so a reference kept from before it shows the old game.
    /// </summary>
    public static Dictionary<int, bool> GameSwitches { get; private set; } = [];

    public static Dictionary<int, int> GameVariables { get; private set; } = [];

    public static SaveFile SaveData { get; private set; } = new();

    /// <summary>
    /// Null until the first Reset.
    /// </summary>
    public static GamePlayer GamePlayer { get; private set; } = null!;

    public static PlayerData PlayerData => SaveData.PlayerData;

    /// <summary>
    /// A switch that was never set reads as false.
    /// </summary>
    public static bool GetSwitch(int id) => GameSwitches.GetValueOrDefault(id);

    public static bool SetSwitch(int id, bool value)
    {
        if (id == VAMPIRE_DEFEATED_SWITCH && value)
            AchievementHandler.UnlockAchievement(Achievements.DefeatAVampire);
        RecheckEvents();
        GameSwitches[id] = value;
        return value;
    }

    /// <summary>
    /// A variable that was never set reads as 0.
    /// </summary>
    public static int GetVariable(int id) => GameVariables.GetValueOrDefault(id);

    public static void SetVariable(int index, int value)
    {
        if (index == STONE_CURSE_VARIABLE && value == STONE_CURSE_BROKEN)
            AchievementHandler.UnlockAchievement(Achievements.BreakStoneCurse);
        RecheckEvents();
        GameVariables[index] = value;
        // Must come after the value is stored, because the check reads the variables back. Setting
        // 333 to 9 when 322 to 332 already hold 9 unlocks the achievement.
        if (index is >= FIRST_TELEPORTER_VARIABLE and <= LAST_TELEPORTER_VARIABLE && value == TELEPORTER_UNLOCKED && AllTeleportersAreUnlocked())
            AchievementHandler.UnlockAchievement(Achievements.UnlockAllTeleports);
    }

    /// <summary>A game that has not begun yet.</summary>
    public static void Reset(GameScreen screen, GameMap gameMap)
    {
        GameTemp.Clear();
        SaveData = new SaveFile();
        GameSwitches = [];
        GameVariables = [];
        GamePlayer = new GamePlayer(gameMap, screen);
    }

    // A new value may turn event pages and start common events.
    private static void RecheckEvents()
    {
        // Values can be set while there is no map; then there is nothing to flag.
        if (GameMap.Instance is not { } map)
            return;
        map.RecheckEventTriggers = true;
        map.RecheckCommonEventTriggers = true;
    }

    private static bool AllTeleportersAreUnlocked()
    {
        // Both ends of the range count, so one teleporter with another value, or never set, is
        // enough to fail.
        for (int id = FIRST_TELEPORTER_VARIABLE; id <= LAST_TELEPORTER_VARIABLE; id++)
            if (GetVariable(id) != TELEPORTER_UNLOCKED)
                return false;
        return true;
    }
}
