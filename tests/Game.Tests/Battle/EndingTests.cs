/*
 * Brings battles to their ends by victory, defeat, escape or script, and checks what is left of
 * them: scene, music, switches, experience and health. A typical test gets its Fight from Spar,
 * plays up to a turn or round, fells one side and lets the battle run out. Whatever is to be
 * compared has to be read before the battle begins. Sounding gives map, battle and victory pieces
 * known names beforehand, so that the name of the playing clip tells which of them is on.
 */
using Quillmere.Tests.Menus;
using static Quillmere.Tests.Battle.RoundNumbers;
using static Quillmere.TroopIds;

namespace Quillmere.Tests.Battle;

/// <summary>From the map into a battle, and every way out of it.</summary>
public sealed class EndingTests
{
    private const string MAP_MUSIC = "Hare Express", BATTLE_MUSIC = "Cross And Tired", VICTORY_MUSIC = "Sleep Well", AMBIENCE = "ambience_cave";
    /// <summary>
    /// WON is set by the troop itself, WENT_ON by the script line after the battle, which shows
    /// that the script was taken up again.
    /// </summary>
    private const int ESCAPED = 1022, WON = 4000, WENT_ON = 4001;

    /// <summary>
    /// A defeat by this troop is no game over, so every ending can lead back to the map, and a
    /// victory shows in a switch. The tests share the object; one that needs other values changes a
    /// copy.
    /// </summary>
    private static readonly Troop RACE = new()
    {
        Id = 9000,
        MapId = Fight.MEADOW,
        Enemies = [new TroopEnemy { EnemyId = Fight.MOTH }],
        NoGameOverOnDefeated = true,
        SetSwitchOnVictory = true,
        SwitchToSetOnVictory = WON,
    };

    private static string? Music => AudioInterface.BgmAudioSource.Output is { IsPlaying: true, Clip: { } clip } ? clip.Name : null;

    /// <summary>
    /// Sorted, so that the order in which voices were made doesn't matter. Doubles are kept: a loop
    /// that plays twice makes the lists differ.
    /// </summary>
    private static string[] Loops =>
        [.. Traces.All<Voice>().Where(static voice => voice is { IsPlaying: true, Loop: true }).Select(static voice => voice.Clip!.Name).Order()];

    /// <summary>
    /// Transitions are left out, as they may come and go between two looks at the same map.
    /// </summary>
    private static string[] Seen =>
        [.. Traces.All<Drawable>().Where(static one => one.ActiveInWorld && !one.Name.StartsWith("Transition")).Select(static one => one.Name).Order()];

    /// <summary>
    /// Music that is the same as the battle's, and none at all, are cases of their own: the first
    /// must still be playing afterwards, the second must not leave the battle's behind.
    /// </summary>
    [Theory]
    [InlineData("victory", MAP_MUSIC)]
    [InlineData("victory", BATTLE_MUSIC)]
    [InlineData("victory", null)]
    [InlineData("defeat", MAP_MUSIC)]
    [InlineData("defeat", BATTLE_MUSIC)]
    [InlineData("escape", MAP_MUSIC)]
    [InlineData("script", MAP_MUSIC)]
    public void The_map_comes_back_as_it_was_and_its_script_goes_on(string ending, string? music)
    {
        using var fight = Spar([], files: ("Data/troops.json", Json.Write(new TroopsContainer { Data = [RACE] })));
        // The moth pays no experience and drops nothing, so a victory can be held to the same
        // checks as the other endings.
        var moth = Database.Enemies.Find(Fight.MOTH)!;
        (moth.Experience, moth.DynamicallyScale, moth.LootTable) = (0, false, []);
        // Picture and tint give the map something that the battle must hide and then bring back.
        var game = Sounding(fight.Game, music).Run("""
            ShowPicture 1 0 160 120 0 100 0 0 100 100 100 100 0 0 "Chapter01"
            TintScreen 60 60 100 100 0 0
            """).Seconds(0.5);
        var (loops, sprites) = (Loops, Seen);
        fight.Following($"Comment \"/battle {RACE.Id}\"\nControlSwitches 0 {WENT_ON} 0 0").UntilTurnOf(fight.Duvo);
        Assert.Equal([BATTLE_MUSIC], Loops);
        Assert.DoesNotContain(Traces.All<Sprite>(), static sprite => sprite.ActiveInWorld && sprite.Cell?.Texture.Name == "Chapter01");
        // Both are still off in the middle of the battle, so finding them on later means that its
        // end has set them.
        Assert.False(MainData.GetSwitch(WON) || MainData.GetSwitch(WENT_ON));

        // From here on every roll comes out at its lowest, which takes luck out of the escape.
        Dice.Loaded = static (low, _) => low;
        if (ending == "escape")
            game.Choose("Escape");
        else
            fight.Battle.PlayerTurnHandler.Decide(ending switch
            {
                "victory" => () => fight.Fell(fight.Battle.Enemies),
                "defeat" => () => fight.Fell(fight.Battle.Players),
                _ => fight.Battle.EndBattleAndReturnToMap,
            });
        fight.UntilOver().Game.Seconds(2);

        // Each ending leaves its own trace: a defeat, for example, expects (false, false, true).
        Assert.Equal((ending == "victory", ending == "escape", true), (MainData.GetSwitch(WON), MainData.GetSwitch(ESCAPED), MainData.GetSwitch(WENT_ON)));
        Assert.Equal(loops, Loops);
        Assert.Equal(HP, fight.Duvo.Actor.Hp);
        Assert.Empty(fight.Complaints);
        Assert.Equal(sprites, Seen);
    }

    [Fact]
    public void A_victory_has_its_music_in_a_scene_too_and_the_new_level_is_spent_when_that_is_over()
    {
        var troop = Json.Copy(RACE);
        troop.BonusExperience = GameActor.ExperienceAt(3);
        using var fight = Spar([], files: ("Data/troops.json", Json.Write(new TroopsContainer { Data = [troop] })));
        Sounding(fight.Game, MAP_MUSIC);
        fight.Following($"Comment \"/battle {troop.Id}\"\nShowText \"That was all of them.\"").UntilTurnOf(fight.Duvo)
            .Battle.PlayerTurnHandler.Decide(() => fight.Fell(fight.Battle.Enemies));
        // Waits for the victory and not for the end of the battle, because music and pose have to
        // be seen while its scene is still there.
        fight.Until(() => fight.Battle.IsWon).Game.Seconds(2);
        Assert.Equal((VICTORY_MUSIC, BattlerAnimationType.Victory), (Music, fight.Duvo.CurrentAnimationType));
        // The text of the map's script has to be read and confirmed first; only then may the
        // level-up screen come.
        fight.UntilOver().Game.Seconds(1).Read("That was all of them.").Press(GameButton.Action).UntilScene<LevelUpScreen>();
        Assert.True(MainData.PlayerData.ExpertModeAchievementIneligible);
    }

    [Theory]
    [InlineData(NASH_HELD_UP, MapIds.CHURCHYARD, 3)]
    [InlineData(NASH_AT_THE_DOOR, MapIds.KITCHEN_DOOR, 9)]
    public void Nobody_cheers_over_Nash(int troop, int map, int hisScene)
    {
        using var fight = Spar([]);
        // Each scene of a map has its own switch, ten numbers to a map: scene 3 of a map 12 would
        // be 1200 + 120 + 3 = 1323.
        MainData.SetSwitch(1200 + 10 * map + hisScene, true);
        int experience = fight.AgainstTroop(troop).Duvo.Actor.Experience;
        fight.UntilRound(1).Fell(fight.Battle.Enemies).UntilOver();
        Assert.Equal((false, experience), (fight.Battle.IsWon, fight.Duvo.Actor.Experience));
    }

    [Fact]
    public void Where_the_last_hero_falls_with_the_last_foe_no_empty_page_follows_the_spoils()
    {
        using var fight = Spar([]).AgainstEquals();
        // There is one key press for the spoils. A further page would wait for another and keep
        // the map from coming.
        fight.Fell([fight.Duvo]).Fell(fight.Battle.Enemies).Until(() => fight.Battle.IsWon).Game.Seconds(1).Press(GameButton.Action).UntilScene<SceneMap>();
    }

    [Fact]
    public void Nobody_runs_into_her_right_after_a_fight()
    {
        using var game = Town.Enter(map: MapIds.POST_ROAD, x: 9, y: 60).Seconds(3);
        var next = GameMap.Instance!.AllEnemyEvents[0];
        MainData.GamePlayer.MoveTo(next.X, next.Y);
        game.Run($"Comment \"/battle {UNINVITED_GUEST}\"").UntilScene<BattleScene>();
        // Puts the enemy on the tile beside the player and has it approach, so it would run into
        // her at once if nothing held it back. With high - 1 as every roll, chance has no part in
        // it.
        next.MoveTo(next.X + 1, next.Y);
        (next.MoveType, next.MoveFrequency, next.StopCount) = (MoveType.ApproachPlayer, 8, 100);
        Dice.Loaded = static (_, high) => high - 1;
        BattleScene.Instance.EndBattleAndReturnToMap();
        game.UntilScene<SceneMap>().Seconds(1.5);
        Assert.IsType<SceneMap>(GameScene.CurrentScene);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_defeat_leads_over_the_game_over_screen_to_the_last_save_or_the_title(bool hasSaved)
    {
        using var fight = Spar([]);
        var game = Sounding(fight.Game, MAP_MUSIC);
        MainData.PlayerData.Gold = 77;
        if (hasSaved)
            PlayerSettings.SaveCreator.Autosave();
        // The gold changes after the save, so 77 further down can only come from loading it.
        MainData.PlayerData.Gold = 0;
        fight.AgainstEquals().UntilRound(1).Fell(fight.Battle.Players);
        // Waits through the game and not through fight.Until, which presses Action as soon as no
        // hero is left standing and would click the defeat screen away.
        game.Until(() => game.Texts.Any(static text => text.Contains("D E F E A T"))).Seconds(2).Screenshot("defeat");
        Assert.Equal(["Stop To Think"], Loops);
        game.Press(GameButton.Action).UntilScene<SceneGameOver>().Press(GameButton.Action);
        if (!hasSaved)
        {
            game.UntilScene<TitleScreen>();
            return;
        }
        game.UntilScene<SceneMap>();
        Assert.Equal(77, MainData.PlayerData.Gold);
        Assert.Empty(MainData.PlayerData.Party[0].StatModifiers);

        // The next battle is not grey, and doesn't end with the ambience of the lost one.
        AudioInterface.StopAllAmbient();
        fight.AgainstEquals().Fell(fight.Battle.Enemies);
        // Has to be looked at while the new battle is still there, before UntilOver.
        Assert.Equal(1, GameScreen.BattleScreen.TintSaturation);
        fight.UntilOver();
        Assert.DoesNotContain(AMBIENCE, Loops);
    }

    [Theory]
    [InlineData(NASH_IN_AMBREN)]
    [InlineData(NASH_ON_THE_PIER)]
    public void Nash_helps_up_whoever_loses_to_him(int troop)
    {
        using var fight = Spar([]).AgainstTroop(troop);
        fight.UntilRound(1).Fell(fight.Battle.Players).UntilOver();
        Assert.Equal((true, "Up you get, carrier."), (GameScene.CurrentScene is SceneMap, fight.Heard[^1]));
    }

    [Fact]
    public void The_dead_of_Ostrey_sing_the_party_up_as_often_as_it_falls()
    {
        using var fight = Spar([ALDRIC]).AgainstTroop(NIGHT_WATCHMAN);
        for (int falls = 0; falls < 2; falls++)
        {
            fight.UntilTurnOf(fight.Duvo).Battle.PlayerTurnHandler.Decide(() => fight.Fell(fight.Battle.Players));
            fight.Until(() => !fight.Duvo.IsDead);
            // Whoever is sung up has full health and has lost all status effects, the second time
            // as well as the first.
            Assert.All(fight.Battle.Players, static hero => Assert.Equal((HP, 0), (hero.Actor.Hp, hero.StatusEffects.Count)));
        }
        fight.UntilTurnOf(fight.Aldric);
    }

    [Fact]
    public void Without_their_scenes_a_boss_still_leaves_and_a_lesson_is_lost_like_any_fight()
    {
        using var fight = Spar([]);
        // Takes away the common events that these two battles call, to see what happens without
        // them.
        GameMap.Instance!.CommonEvents.RemoveAll(static ev => ev.Id is 1472 or 1491);
        fight.AgainstTroop(WYVERN).Fell(fight.Battle.Enemies).Until(() => fight.Battle.IsWon, seconds: 20);
        // Against ends the battle already won before it builds this one. Without his scene Nash
        // helps nobody up, and the defeat is a game over.
        fight.AgainstTroop(NASH_IN_AMBREN).Fell(fight.Battle.Players).UntilOver();
        Assert.IsType<SceneGameOver>(GameScene.CurrentScene);
        Assert.Equal(2, fight.Complaints.Count(static line => line.Contains("1472") || line.Contains("1491")));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void To_fall_before_Baramon_wins_once_he_has_said_it_all(bool hasSaidItAll)
    {
        using var fight = Spar([]);
        Sounding(fight.Game, MAP_MUSIC);
        fight.AgainstTroop(BARAMON).Fell([hasSaidItAll ? fight.Enemy : fight.Duvo]).UntilOver().Game.Seconds(2);
        // If he has said it all, it is he who is felled, and the battle's music plays on over the
        // map; otherwise Duvo falls, and the game is over.
        Assert.Equal(hasSaidItAll ? (typeof(SceneMap), BATTLE_MUSIC) : (typeof(SceneGameOver), "Stop To Think"), (GameScene.CurrentScene!.GetType(), Music));
    }

    [Fact]
    public void A_boss_that_is_hit_while_it_falls_asleep_yawns_once_and_pays_once()
    {
        using var fight = Spar([]).AgainstTroop(WYVERN);
        // Reckoned before the fall, with enemy and troop bonus counted once: a second payment for
        // the late hit would exceed it.
        int experience = fight.Duvo.Actor.Experience + fight.Enemy.Experience + fight.Battle.Troop.BonusExperience;
        fight.Fell([fight.Enemy]).Game.Seconds(1.5);
        fight.Enemy.Damage(1);
        fight.UntilOver();
        Assert.Equal((1, experience), (fight.Game.Sounds.Count(static sound => sound == "great yawn"), fight.Duvo.Actor.Experience));
    }

    /// <summary>
    /// Names the battle's pieces before any battle starts, then replaces the map's own music after
    /// a moment's run. With null the map stays without music, but the ambience plays in any case.
    /// </summary>
    private static GameRun Sounding(GameRun game, string? music)
    {
        (MainData.SaveData.System.BattleMusic, MainData.SaveData.System.VictoryMusic) = (new Music { name = BATTLE_MUSIC }, new Music { name = VICTORY_MUSIC });
        game.Seconds(1.5);
        AudioInterface.StopMusic();
        if (music != null)
            AudioInterface.PlayMusic(new Music { name = music });
        AudioInterface.PlaySound(AMBIENCE);
        return game;
    }
}
