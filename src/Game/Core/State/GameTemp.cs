namespace Quillmere;

public readonly record struct QueuedShopMenu(int VendorId, int EventId, int MapId, bool IsSellMode);

/// <param name="CanEscapeOverride">None: as the troop says.</param>
/// <param name="BattleMapOverrideId">None: as the map says.</param>
public readonly record struct QueuedBattle(int TroopId, bool? CanEscapeOverride = null, int? BattleMapOverrideId = null);

public readonly record struct QueuedSpecClassSelectionMenu(GameActor Actor);

public readonly record struct QueuedTeleportMenu(int TeleporterId);

/// <summary>What scripts and the player have asked for and the map scene has not yet served.</summary>
public static class GameTemp
{
    /// <summary>Who gained a level and waits for the level-up screen.</summary>
    public static List<GameActor> LevelUpCharacters { get; } = [];

    public static QueuedShopMenu? QueuedShopMenu { get; set; }
    public static QueuedBattle? QueuedBattle { get; set; }
    public static QueuedSpecClassSelectionMenu? QueuedSpecClassSelectionMenu { get; set; }
    public static QueuedTeleportMenu? QueuedTeleportMenu { get; set; }
    public static bool QueuedMap { get; set; }
    public static bool QueuedPartyMenu { get; set; }
    public static bool QueuedSettingsMenu { get; set; }

    /// <summary>Back to the title.</summary>
    public static bool ResetPending { get; set; }

    public static bool HasQueuedMenu =>
        QueuedMap || QueuedPartyMenu || QueuedSettingsMenu
        || QueuedShopMenu.HasValue || QueuedBattle.HasValue || QueuedSpecClassSelectionMenu.HasValue || QueuedTeleportMenu.HasValue;

    /// <summary>Nothing asked for in one game may open in the next.</summary>
    internal static void Clear()
    {
        LevelUpCharacters.Clear();
        QueuedShopMenu = null;
        QueuedBattle = null;
        QueuedSpecClassSelectionMenu = null;
        QueuedTeleportMenu = null;
        QueuedMap = QueuedPartyMenu = QueuedSettingsMenu = ResetPending = false;
    }
}
