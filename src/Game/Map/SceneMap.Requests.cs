/*
 * Takes what other code has queued in GameTemp and turns it into a transition to another scene.
 * SceneMap.Update calls ServeRequest only with no transition, message or chat in the way and the
 * player standing still, and each call serves at most one request. What isn't served stays in
 * GameTemp and is looked at again in a later frame. RunBattle also leaves two flags for the rest
 * of the class: Pause reads _beginsBattle and Resume reads _eraseScreenAfterBattle.
 */
namespace Quillmere;

/// <summary>Menus, shops and battles that were asked for open one at a time, as soon as the map is at rest.</summary>
public sealed partial class SceneMap
{
    private const int FRAME_DELAY_BEFORE_SHOWING_LEVEL_UP_MENU = 5;
    private const float BATTLE_TRANSITION_TIME = 0.15f;

    /// <summary>
    /// Counts down only in frames where OpenLevelUpMenu is reached and somebody is about to level
    /// up; in other frames it keeps its value.
    /// </summary>
    private int _frameDelayBeforeOpeningMenu = FRAME_DELAY_BEFORE_SHOWING_LEVEL_UP_MENU;
    private bool _beginsBattle;
    private bool _eraseScreenAfterBattle;

    /// <summary>Somebody has grown and everything rests, so the screen for it opens in a moment. Nothing else may begin before that.</summary>
    internal bool IsAboutToLevelUp => GameTemp.LevelUpCharacters.Count > 0 && MainData.GamePlayer.IsMovable && !ScriptIsRunning;

    /// <returns>True when something was served.</returns>
    private bool ServeRequest()
    {
        // The order is the precedence: a queued map goes before a battle, and new levels come
        // last, when nothing else is queued.
        if (GameTemp.QueuedMap)
            OpenMapMenu();
        else if (GameTemp.QueuedTeleportMenu is { } teleport)
            OpenTeleportMenu(teleport);
        else if (GameTemp.QueuedPartyMenu)
            OpenPartyMenu();
        else if (GameTemp.QueuedShopMenu is { } shop)
            OpenShopMenu(shop);
        else if (GameTemp.QueuedSpecClassSelectionMenu is { } choice)
            return OpenSpecClassSelectionMenu(choice);
        else if (GameTemp.QueuedBattle is { } battle)
            RunBattle(battle);
        else if (GameTemp.QueuedSettingsMenu)
            OpenSettingsMenu();
        else
            return OpenLevelUpMenu();
        return true;
    }

    private static void OpenMapMenu()
    {
        GameTemp.QueuedMap = false;
        SoundEffects.PlayDecision();
        TransitionToScene(new MapMenu(), 0, dontHideCurrentScenes: false);
    }

    private static void OpenTeleportMenu(QueuedTeleportMenu request)
    {
        SoundEffects.PlayDecision();
        TransitionToScene(new TeleportMenu(request.TeleporterId), MenuScene.MENU_TRANSITION_TIME, dontHideCurrentScenes: false);
        GameTemp.QueuedTeleportMenu = null;
    }

    private void OpenPartyMenu()
    {
        // Taken before the transition starts, while the menu isn't on the screen yet.
        CaptureScreenshotForSave();
        GameTemp.QueuedPartyMenu = false;
        SoundEffects.PlayDecision();
        TransitionToScene(new PartyMenu(), MenuScene.MENU_TRANSITION_TIME, dontHideCurrentScenes: true);
    }

    private static void OpenShopMenu(QueuedShopMenu request)
    {
        TransitionToScene(new ShopMenu(request.MapId, request.EventId, request.VendorId), MenuScene.MENU_TRANSITION_TIME, dontHideCurrentScenes: true);
        GameTemp.QueuedShopMenu = null;
    }

    private static void OpenSettingsMenu()
    {
        GameTemp.QueuedSettingsMenu = false;
        SoundEffects.PlayDecision();
        TransitionToScene(new SettingsMenu(), MenuScene.MENU_TRANSITION_TIME, dontHideCurrentScenes: true);
    }

    // Whoever chooses for the first time is told first what it is about.
    private bool OpenSpecClassSelectionMenu(QueuedSpecClassSelectionMenu request)
    {
        // The request stays queued while the tutorial runs, so this is asked again until the menu
        // can open. Battles, settings and new levels stand further down the chain and wait as
        // long.
        if (_gameMap.ShowTutorial(Tutorials.SpecializationClassSelection) || _gameMap.IsTutorialRunning)
            return false;
        TransitionToScene(new SpecClassSelectionMenu(request.Actor), 0, dontHideCurrentScenes: true);
        GameTemp.QueuedSpecClassSelectionMenu = null;
        return true;
    }

    private void RunBattle(QueuedBattle request)
    {
        // Cleared before the troop is looked up, so an unknown ID is logged once and not again in
        // every frame.
        GameTemp.QueuedBattle = null;
        MainData.SaveData.System.MusicBeforeBattle = MainData.SaveData.System.CurrentMusic;
        SoundEffects.PlayBeginBattleSound();
        if (Database.Troops.Find(request.TroopId) is not { } troop)
        {
            Logging.LogError($"Troop not found, ID: {request.TroopId}, skipping combat");
            return;
        }
        // Has to be set before the transition: Pause then takes no snapshot and lets the weather
        // go on, and Resume, finding no snapshot, sets the stage again instead of comparing.
        _beginsBattle = true;
        // Asked before this method starts a transition of its own, so that it tells how the screen
        // was before the battle. Resume then shows the erased screen again.
        _eraseScreenAfterBattle = TransitionManager.ScreenErased || TransitionManager.IsErasingScreen;
        MainData.GamePlayer.AbortAnimation();
        TransitionToScene(new BattleScene(troop, request.CanEscapeOverride, request.BattleMapOverrideId), BATTLE_TRANSITION_TIME, dontHideCurrentScenes: false);
    }

    // A moment after everything has come to rest, so that it doesn't tear anyone out of a script.
    private bool OpenLevelUpMenu()
    {
        // The count falls only when the first condition lets it. From 5, five calls leave 4, 3, 2,
        // 1 and 0 and return false; the sixth reaches -1 and opens the screen.
        if (!IsAboutToLevelUp || --_frameDelayBeforeOpeningMenu >= 0)
            return false;
        _frameDelayBeforeOpeningMenu = FRAME_DELAY_BEFORE_SHOWING_LEVEL_UP_MENU;
        TransitionToScene(new LevelUpScreen(GameTemp.LevelUpCharacters), 0, dontHideCurrentScenes: true);
        GameTemp.LevelUpCharacters.Clear();
        return true;
    }
}
