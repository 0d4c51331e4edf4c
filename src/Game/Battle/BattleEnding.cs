/*
 * Takes a battle from its last blow to whatever follows, and handles the map's music and pictures
 * on the way in and out. LeaveMap comes first and puts them aside; GiveMapBack or
 * CleanupAndReturnToMap brings them back. Victory hands out the spoils and opens a window, which
 * UpdateVictoryWindow runs until it is done and the map returns. GameOver picks among a scene, the
 * map and the game over screen. IsLeaving keeps the return from being started twice.
 */
namespace Quillmere;

/// <summary>How a battle ends: won, lost, left, or broken off by a script, and the way back to the map.</summary>
internal sealed class BattleEnding(BattleScene battle, Troop troop) : IDisposable
{
    private const int ESCAPED_SWITCH = 1022;
    private const int MUSIC_FADE = 1000, MUSIC_FADE_OF_DEFEAT = 1500;
    private const float RETURN_TIME = 0.15f, BLINK = 0.01f;

    // Whoever loses against these troops is helped up by a scene.
    private static readonly Dictionary<int, int> SCENES_OF_DEFEAT = new()
    {
        [TroopIds.NASH_IN_AMBREN] = 1491,
        [TroopIds.NASH_ON_THE_PIER] = 1491,
        [TroopIds.NIGHT_WATCHMAN] = 1489,
    };

    /// <summary>
    /// Null until the battle is won; IsWon reads the victory from it.
    /// </summary>
    private VictoryWindow? _victoryWindow;

    public Spoils Spoils { get; } = new(troop);

    public bool IsWon => _victoryWindow != null;

    /// <summary>The picture is fading; nothing more happens.</summary>
    public bool IsLeaving { get; private set; }

    /// <summary>The map makes room for the battle: its music is kept in mind, its pictures are put aside.</summary>
    public static void LeaveMap()
    {
        TransitionManager.InstantlyHideErasedScreen();
        var map = GameScreen.MapScreen;
        map.HideTint();
        map.HidePictures();
        map.ClearFlash();
        map.ClearNotifications();
        GameScreen.BattleScreen.ResetInstance();
        AudioInterface.PauseAllAmbient();
        AudioInterface.CacheCurrentAmbient();
        // Kept in mind before the battle's music starts, or the battle's own would be what
        // RestoreSounds brings back.
        AudioInterface.CacheCurrentMusic();
        AudioInterface.FadeAmbient(MUSIC_FADE);
        if (Audible(MainData.SaveData.System.BattleMusic) is { } music)
            AudioInterface.PlayMusic(music);
    }

    public void Victory()
    {
        var player = MainData.PlayerData;
        // Once true it stays true: a single victory on another difficulty rules the achievement
        // out, even if later ones are on Expert. GameOver reads it.
        player.ExpertModeAchievementIneligible |= player.DifficultyMode != DifficultyMode.Expert;
        battle.TurnQueue.EnableCurrentTurnFloatingAnimation = battle.TurnQueue.Visible = false;
        if (troop.SetSwitchOnVictory)
            MainData.SetSwitch(troop.SwitchToSetOnVictory, true);
        // Gathered once, so that those who strike the pose are the same who are handed to the
        // victory window.
        PlayerBattler[] standing = [.. battle.Players.Where(static member => !member.IsDead)];
        foreach (var member in standing)
            member.SetAnimation(BattlerAnimationType.Victory);
        if (Audible(MainData.SaveData.System.VictoryMusic) is { } music)
            AudioInterface.FadeThenPlayMusic(MUSIC_FADE, music);
        ShowVictoryWindow(standing);
    }

    public void UpdateVictoryWindow()
    {
        // Only to be called once IsWon is true; before that there is no window.
        _victoryWindow!.Update();
        if (_victoryWindow.IsDone)
            CleanupAndReturnToMap();
    }

    public void GameOver()
    {
        // Comes before all other outcomes. If the scene doesn't start, the defeat goes on as for
        // any other troop.
        if (SCENES_OF_DEFEAT.TryGetValue(troop.Id, out int scene) && battle.RunCommonEvent(scene))
            return;
        battle.TurnQueue.Visible = false;
        // Against this troop a defeat still counts as an ending if one of the enemies has been
        // marked as defeated. The map then returns without its former music.
        if (troop.Id == TroopIds.BARAMON && battle.Enemies.Any(static enemy => enemy.AI.Defeated))
        {
            if (MainData.PlayerData is { DifficultyMode: DifficultyMode.Expert, ExpertModeAchievementIneligible: false })
                AchievementHandler.UnlockAchievement(Achievements.FightAllBattlesOnExpertMode);
            CleanupAndReturnToMap(restoreCachedMusic: false);
            return;
        }
        if (troop.NoGameOverOnDefeated)
        {
            CleanupAndReturnToMap();
            return;
        }
        AudioInterface.FadeMusic(MUSIC_FADE_OF_DEFEAT, playPendingMusicAfterFade: true);
        AudioInterface.PlayMusic("Stop To Think", volume: 100, tempo: 100, fadeInMilliseconds: 0, loop: true);
        GameScreen.BattleScreen.TintScreen(100, 100, 100, s: 0, tenths: 10);
        battle.ShowHelpMessageWithConfirmation(BattleText.DefeatedMessageCenteredWithSpaces, ShowGameOverScreen);
    }

    public void Escape()
    {
        // Set before the transition starts, so it is already true when the map is on top again.
        MainData.SetSwitch(ESCAPED_SWITCH, true);
        CleanupAndReturnToMap();
    }

    public void CleanupAndReturnToMap(bool restoreCachedMusic = true)
    {
        // A second call would pop one more scene, the map itself, from the stack.
        if (IsLeaving)
            return;
        IsLeaving = true;
        // Asked while the battle is still the present scene; the tutorial it decides on is shown
        // only after the battle has been popped.
        bool isAnybodyInjured = battle.Players.Any(static member => member.Has(static effect => effect.PersistsBeyondBattle));
        if (restoreCachedMusic)
            RestoreSounds();
        TransitionManager.Transition(() =>
        {
            RestorePictures();
            GameScene.Pop();
            if (isAnybodyInjured)
                GameMap.Instance!.ShowTutorial(Tutorials.Injuries);
            // A developer's battle has no map below it.
            if (GameScene.CurrentScene == null)
                PlayerSettings.Reset(preselectEpilogue: false, dontStopAudio: false);
        }, RETURN_TIME, RETURN_TIME);
    }

    /// <summary>The battle could not be built; the map goes on as it was.</summary>
    public static void GiveMapBack()
    {
        // No transition and no pop here, only the undoing of what LeaveMap put aside.
        RestoreSounds();
        RestorePictures();
    }

    public void Dispose() => _victoryWindow?.Dispose();

    /// <summary>
    /// Nothing chosen, an empty name and the name for silence all become null, so the callers need
    /// one test and leave the music alone.
    /// </summary>
    private static Music? Audible(Music? music) => music is { name: not ("" or Music.OFF) } ? music : null;

    private static void RestoreSounds()
    {
        AudioInterface.RestoreCachedMusic(MUSIC_FADE);
        AudioInterface.RestoreCachedAmbient();
    }

    private static void RestorePictures()
    {
        GameScreen.BattleScreen.ResetInstance();
        GameScreen.MapScreen.ShowPictures();
    }

    /// <param name="standing">Only they gain experience.</param>
    private void ShowVictoryWindow(PlayerBattler[] standing)
    {
        // Rolled once, and the same result is given to the player and to the window, so what is
        // shown is what was gained. Gold and items are added before the autosave is asked for.
        var spoils = Spoils.Roll(battle.Players);
        MainData.PlayerData.Gold += spoils.Gold;
        foreach (var item in spoils.Loot)
            MainData.PlayerData.AddItem(item.ItemId, item.Quantity);
        SceneMap.Instance?.AutosaveSoon(isUrgent: true);
        _victoryWindow = new VictoryWindow(spoils, standing.Select(static member => member.Actor)) { Active = true };
    }

    private void ShowGameOverScreen()
    {
        // This way out doesn't pass through CleanupAndReturnToMap, so it sets the mark itself; a
        // later call there then does nothing.
        IsLeaving = true;
        TransitionManager.Transition(static () =>
        {
            GameScreen.Reset();
            GameScene.ReplaceAllScenes(new SceneGameOver(), skipTransition: true);
        }, pauseTimeBetweenFades: BLINK);
    }
}
