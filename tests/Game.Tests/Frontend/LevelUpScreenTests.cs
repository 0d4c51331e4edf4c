/*
 * Plays the screen on which actors who gained levels hand out their stat points, 10 for each
 * level. Levels are added directly to the party or by a cheat, the screen then opens by itself
 * over the map, and key presses spend and confirm the points. The next actor's turn, or the map,
 * follows only after a confirmation.
 */
namespace Quillmere.Tests.Frontend;

public sealed class LevelUpScreenTests : IDisposable
{
    private const int LAST_POINTS = 7;

    private readonly GameRun _game = SmallMap.Enter("@");

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Everyone_who_has_grown_hands_out_all_points()
    {
        var party = MainData.PlayerData;
        foreach (int id in (ReadOnlySpan<int>)[2, 1])
            party.AddActor(id);
        var (knight, archer) = (party.Party[0], party.Party[1]);
        // Taken before the levels are added, so the sums below show that only handed-out points
        // change the base values.
        int power = archer.BasePower, defense = archer.BaseDefense, shown = archer.DefenseWithoutStatModifers;
        knight.AddLevels(1);
        archer.AddLevels(3);
        archer.Hp = 1;
        GameScreen.Instance.ShowBannerNotification("Delivered!");

        // The early Up must be ignored while the screen opens: all 30 points are still there
        // afterwards.
        _game.UntilScene<LevelUpScreen>().Press(GameButton.Up).Seconds(2.6);
        Assert.Equal(["Allocations Remaining: 30", "Level: 4", "Learned Skill: Sticking Plaster", "PWR", "DEF", "AGI", "WIS"], _game.Texts.Take(7));

        // Down can't go below the start and Left stays on PWR. Up, Up, Down leaves one point
        // there, Right goes to DEF, and Action is refused because 29 points remain.
        _game.Press(GameButton.Down, GameButton.Left, GameButton.Up, GameButton.Up, GameButton.Down, GameButton.Right, GameButton.Action);
        Assert.Equal(SoundEffects.BUZZER_SFX, _game.Sounds[^1]);
        Assert.Contains("Allocations Remaining: 29", _game.Texts);
        // These 64 frames (22 + 2 × 21) must spend at least 21 of the 29 points, since only eight
        // single presses follow. Presses beyond the last point do nothing.
        _game.Hold(GameButton.Up, 22 + 2 * (28 - LAST_POINTS));
        for (int i = 0; i < LAST_POINTS + 1; i++)
            _game.Press(GameButton.Up);
        Assert.Contains("Allocations Remaining: 0", _game.Texts);

        // Cancel at the question keeps the points unwritten. Only the second confirmation changes
        // the actor and heals him.
        _game.Press(GameButton.Action, GameButton.Cancel);
        Assert.Equal((power, defense), (archer.BasePower, archer.BaseDefense));
        _game.Press(GameButton.Action, GameButton.Action);
        Assert.Equal((power + 1, defense + 29, shown + 29), (archer.BasePower, archer.BaseDefense, archer.DefenseWithoutStatModifers));
        Assert.Equal((archer.MaxHp, 0, 0), (archer.Hp, archer.StatPointsRemaining, archer.NewSkillsUnlocked.Count));
        Assert.Equal(["Allocations Remaining: 10", $"Level: {knight.Level}", "PWR"], _game.Texts.Take(3));

        for (int i = 0; i < 10; i++)
            _game.Press(GameButton.Up);
        _game.Press(GameButton.Action, GameButton.Action).UntilScene<SceneMap>().Seconds(2);
        Assert.Contains("Delivered!", _game.Texts);
    }

    [Fact]
    public void Whoever_grows_while_the_screen_is_open_is_asked_again()
    {
        MainData.PlayerData.AddActor(1);
        for (int level = 0; level < 10; level++)
        {
            Cheats.AddLevel();
            _game.Frames(10);
        }
        // The first level opens the screen with 10 points. The nine gained meanwhile don't join
        // them but come as 90 in a second round.
        foreach (int points in (ReadOnlySpan<int>)[10, 90])
        {
            // The scene type is the same in both rounds, so the text has to tell the second screen
            // from the first.
            _game.UntilScene<LevelUpScreen>().UntilText($"Allocations Remaining: {points}").Seconds(2.6);
            for (int i = 0; i < points; i++)
                _game.Press(GameButton.Up);
            _game.Press(GameButton.Action, GameButton.Action);
        }
        _game.UntilScene<SceneMap>();
    }
}
