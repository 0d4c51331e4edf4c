/*
 * Plays the scenes around boss fights: losing and trying again at a lower difficulty, turning back
 * to craft first, and quitting after the victory or in the middle of the talk that follows it. The
 * first test drives a scripted battle through Fight, the others walk the story with a Guide. The
 * last one also keeps every autosave, so that it can go back to one that was written while an
 * event was still running.
 */
using Quillmere.Tests.Battle;

namespace Quillmere.Tests.Story;

public sealed class BossRetryTests
{
    private const int BEFORE_A_BOSS = 1470, CARRIERS_BOW = 1228;

    [Fact]
    public void Who_has_lost_to_a_boss_may_lower_the_difficulty_before_each_new_try()
    {
        using var fight = new Fight(preset: 1, DifficultyMode.Hard);
        var game = fight.Game;
        MainData.PlayerData.AutosaveDisabled = false;
        // The last line of the script is reached only once the battle before it is over and won,
        // so "He sleeps." proves the victory.
        fight.Following($"CallEvent 0 {BEFORE_A_BOSS} 0\nComment \"/battle 920 false\"\nShowText \"He sleeps.\"");
        // The fight starts on Hard and each round goes one step down, so the order of these two
        // matters.
        foreach (var lower in (ReadOnlySpan<DifficultyMode>)[DifficultyMode.Normal, DifficultyMode.Story])
        {
            fight.Fell(fight.Battle.Players).UntilOver();
            game.Press(GameButton.Action).UntilScene<SceneMap>().Read("A hard fight lies ahead.").Seconds(2).Press(GameButton.Action);
            game.Read("Open the menu first").Seconds(0.5).Screenshot("another-try");
            game.Press(GameButton.Action).UntilScene<PartyMenu>().Choose("Settings").UntilScene<SettingsMenu>().UntilText("Difficulty Mode:");
            game.Press(GameButton.Action, GameButton.Down, GameButton.Left, GameButton.Cancel);
            game.Press(GameButton.Cancel).UntilScene<PartyMenu>().Press(GameButton.Cancel).UntilScene<SceneMap>();
            // The same question comes again after the menu; this time Down moves to another
            // answer, which leads into the next fight.
            game.Read("Open the menu first").Seconds(0.5).Press(GameButton.Down, GameButton.Action);
            fight.Following();
            Assert.Equal(lower, MainData.PlayerData.DifficultyMode);
        }
        fight.UntilTurnOf(fight.Duvo).Game.Choose("Story Mode").Press(GameButton.Action);
        fight.UntilOver().Game.Read("He sleeps.");
    }

    [Fact]
    public void Who_has_not_forged_is_told_so_and_may_turn_back_before_Crisp()
    {
        using var guide = MainRoad.After(2);
        guide.Visit(MapIds.BLOOD_FOREST).Ask("Footman").AskAll("Parasol").Ask("Footman");
        MainData.PlayerData.Party[0].Weapon = Database.Items.Find(CARRIERS_BOW);
        // The last steps are walked by holding the key: GoTo would listen without answers, and the
        // Guide cancels a choice for which it has none.
        guide.Visit(MapIds.HALLOW_HOUSE).Hears("choose Crafting").GoTo(22, 19).Game.Hold(GameButton.Up, 20);

        guide.Listen("Shop and craft first").Hears("Even odds").Ask("Footman").Hears("His lordship, at the counter");
    }

    [Fact]
    public void Who_quits_after_a_boss_keeps_the_victory_and_the_levels_that_it_brought()
    {
        using var guide = MainRoad.After(2);
        guide.WithErrands().Visit(MapIds.BLOOD_FOREST).Ask("Footman").AskAll("Parasol").Ask("Footman");
        // Taken before the boss, to be compared with the level in the loaded game.
        int level = MainData.PlayerData.Party[0].Level;
        guide.Visit(MapIds.HALLOW_HOUSE).Ask("Corin").GoTo(22, 18).Hears("That is training.").Game.Seconds(1);

        guide.Game.Restart().OpenTitleMenu().Choose("Continue").UntilScene<LoadMenu>().Press(GameButton.Action).UntilScene<SceneMap>();

        guide.Ask("Crisp").Hears("Zzz");
        Assert.True(MainData.PlayerData.Party[0].Level > level);
        Assert.All(MainData.PlayerData.Party, static member => Assert.Equal(0, member.StatPointsRemaining));
    }

    [Fact]
    public void Who_quits_while_the_boss_still_yawns_hears_the_rest_and_has_everything_once()
    {
        using var guide = MainRoad.After(2);
        var disk = new DiskThatRemembers();
        // Has to be in place before the story goes on, since only files moved through this handler
        // are remembered.
        IOWrapper.Init(disk);
        guide.WithErrands().Visit(MapIds.BLOOD_FOREST).Ask("Footman").AskAll("Parasol").Ask("Footman");
        guide.Visit(MapIds.HALLOW_HOUSE).Ask("Corin").GoTo(22, 18).Hears("That is training.");
        string inTheEnd = Belongings();

        // An autosave with running events was written in the middle of a scene; the last of them
        // is the one wanted. Without any, Last throws and the test fails.
        var (name, save) = disk.Autosaves.Last(static autosave => Json.Read<SaveFile>(autosave.Text, "").RunningEvents.Length > 0);
        // A later autosave may have taken the same name, so the older text is put back before
        // loading.
        File.WriteAllText(DataFileReader.PathOf(name), save);
        // Heard keeps growing across the load; only pages after this count show that the talk was
        // heard again.
        int heard = guide.Heard.Count;
        PlayerSettings.LoadSavegame(name);
        // Makes sure that something is still missing at this point, or the equality at the end
        // would prove nothing.
        Assert.NotEqual(inTheEnd, Belongings());

        guide.Listen();
        Assert.Contains(guide.Heard.Skip(heard), static page => page.Contains("That is training."));
        Assert.Equal(inTheEnd, Belongings());
    }

    /// <summary>
    /// The whole player data as text, so that a reward given twice or not at all shows up as a
    /// difference.
    /// </summary>
    private static string Belongings()
    {
        MainData.PrepareSave();
        return Json.Write(MainData.PlayerData);
    }
}
