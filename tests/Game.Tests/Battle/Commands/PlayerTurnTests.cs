/*
 * Plays a hero's turn through the same buttons, pad and touches that a player uses, and checks the
 * menus by the texts, highlights and sounds they produce. A Fight is set up against dummies, an
 * enemy or a made-up troop, UntilTurnOf brings the wanted hero to the menu, and Choose and Press
 * walk through it. Afterwards the tests read the outcome from the battle, from MainData or from
 * what the Fight has recorded. Where chance would decide, Dice.Loaded fixes the roll.
 */
using static Quillmere.GameButton;

namespace Quillmere.Tests.Battle;

/// <summary>A hero's turn, by the player's buttons.</summary>
public sealed class PlayerTurnTests
{
    /// <summary>
    /// Written in full because a bare Action would clash with the System delegate of that name.
    /// </summary>
    private const GameButton OK = GameButton.Action;
    private const int SHORT_NAP = 42, REVIVES = 1214;

    [Theory]
    [InlineData("keyboard")]
    [InlineData("pad")]
    [InlineData("touch")]
    public void A_fight_is_won_with_each_device(string device)
    {
        using var fight = (device == "touch" ? Fight.OnPhone(preset: 1) : new Fight(preset: 1)).Against(Fight.MOTH);
        var game = fight.Game;
        int coins = MainData.PlayerData.Gold, experience = fight.Duvo.Actor.Experience;
        for (int presses = 0; !fight.IsOver; presses++)
        {
            // A fight that gets stuck fails here after 200 presses instead of looping for ever.
            Assert.True(presses < 200, "The fight doesn't end.");
            _ = device switch { "pad" => game.Push(PadInput.FaceDown), "touch" => game.Tap(160, 100), _ => game.Press(OK) };
            game.Seconds(0.25);
        }
        // Both must have grown, which tells a victory from a fight that merely ended.
        Assert.True(MainData.PlayerData.Gold > coins && fight.Duvo.Actor.Experience > experience);
        Assert.Empty(fight.Complaints);
    }

    [Fact]
    public void The_cursor_goes_round_only_on_a_fresh_press_and_is_where_it_was_after_a_menu()
    {
        using var fight = new Fight().AgainstDummies();
        var game = fight.UntilTurnOf(fight.Duvo).Game;
        // A held button stops at the last row, Status. The frame afterwards separates the hold
        // from the next press, which then goes round to Attack.
        game.Hold(Down, 120).Frames();
        Assert.True(VisibleText.IsHighlighted("Status"));
        game.Press(Down);
        Assert.True(VisibleText.IsHighlighted("Attack"));
        game.Choose("Items");
        Assert.Contains("No Items", game.Texts);
        Assert.DoesNotContain("Held:", game.Texts);
        game.Press(OK, Cancel, Cancel);
        Assert.Contains(SoundEffects.BUZZER_SFX, game.Sounds);
        Assert.True(VisibleText.IsHighlighted("Items"));
    }

    /// <summary>
    /// The row is the index in BattleOptions and also the number of times Down is pressed from the
    /// top. Row 4 is Escape, so it decides DisallowEscape as well.
    /// </summary>
    [Theory]
    [InlineData("silenced", 1)]
    [InlineData("in a boss's fight", 4)]
    [InlineData("has waited", 5)]
    public void What_is_forbidden_is_grey_and_buzzes(string why, int row)
    {
        using var fight = new Fight();
        fight.Against(new Troop { MapId = Fight.MEADOW, DisallowEscape = row == 4, Enemies = [new TroopEnemy { EnemyId = Fight.MOTH }] });
        if (why == "silenced")
            CommonEffects.SILENCE.Apply(fight.Enemy, fight.Duvo);
        // The first turn is spent on waiting, and the next one finds Wait forbidden.
        if (why == "has waited")
            fight.UntilTurnOf(fight.Duvo).Game.Choose("Wait");
        var game = fight.UntilTurnOf(fight.Duvo).Game.Press([.. Enumerable.Repeat(Down, row), OK]);
        Assert.Equal(SoundEffects.BUZZER_SFX, game.Sounds[^1]);
        // The cursor rests on the forbidden row, hence the colour for disabled and highlighted
        // together.
        Assert.Contains(VisibleText.Find(), label =>
            label.Text == fight.Duvo.BattleOptions[row].Text && label.Color == GameFont.GetColor(SystemColor.DisabledAndHighlighted));
    }

    [Fact]
    public void An_ultimate_waits_for_the_bar_and_empties_it()
    {
        using var fight = new Fight().AgainstDummies();
        var ultimate = fight.Aldric.Skills[^1];
        // The ultimate is the last skill, so Up from the top of the list goes round to it.
        var game = fight.UntilTurnOf(fight.Aldric).Game.Choose("Skills").Press(Up, OK);
        Assert.Equal(SoundEffects.BUZZER_SFX, game.Sounds[^1]);
        // The refused skill has not used up the turn: Cancel leads back to the menu, and Defend
        // ends the turn.
        game.Press(Cancel).Choose("Defend");
        fight.Battle.UltManager.IncreaseCharge(120);
        fight.UntilTurnOf(fight.Aldric).Game.Choose("Skills").Choose(ultimate.Name).Press(OK);
        Assert.Equal([ultimate.Name], fight.MovesOf(fight.Aldric));
        Assert.Equal(0, MainData.PlayerData.UltBarChargePercentage);
        Assert.Single(game.Sounds, "Thunder4");
    }

    /// <summary>
    /// The digits are indexes of enemies. Four times Down among three goes 1, 2, 0, 1. Left takes
    /// them all, after which Down changes nothing, and Right returns to the one chosen before. With
    /// a single enemy there is no All to choose.
    /// </summary>
    [Theory]
    [InlineData(3, "", "0")]
    [InlineData(3, "Up", "2")]
    [InlineData(3, "Down Down Down Down", "1")]
    [InlineData(3, "Left Down", "012")]
    [InlineData(3, "Down Left Right", "1")]
    [InlineData(3, "MoreInfo Down Left", "012")]
    [InlineData(3, "Left Cancel Action", "0")]
    [InlineData(1, "Left Down", "0")]
    public void A_spell_for_one_or_all_goes_to_whom_the_player_chose(int enemies, string buttons, string targets)
    {
        using var fight = new Fight(preset: 4).AgainstDummies(enemies);
        var spell = fight.Mira.Skills.First(static skill => skill.Scope == SkillScope.OneOrAllEnemies);
        var game = fight.UntilTurnOf(fight.Mira).Game.Choose("Skills").Choose(spell.Name);
        Assert.Equal(enemies > 1, game.Texts.Contains("All"));
        // RemoveEmptyEntries drops empty words, on which Enum.Parse would throw. The closing OK is
        // added to each row.
        game.Press([.. buttons.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Enum.Parse<GameButton>), OK]);
        Assert.Equal(targets.Select(digit => fight.Battle.Enemies[digit - '0']), Assert.Single(fight.Deeds).Targets);
        Assert.DoesNotContain("HP:", game.Texts);
    }

    [Fact]
    public void A_medicine_for_nobody_is_kept_and_the_last_of_a_kind_leaves_the_list()
    {
        using var fight = new Fight().AgainstDummies();
        MainData.PlayerData.AddItem(REVIVES, 1);
        MainData.PlayerData.AddItem(SHORT_NAP, 1);
        string revives = Database.Items.Find(REVIVES)!.Name;
        var game = fight.UntilTurnOf(fight.Duvo).Game.Choose("Items").Choose(revives);
        // Nobody has fallen yet, so the medicine is refused and stays in the bag for the second
        // try below.
        Assert.Contains("That will affect no one!", game.Texts);

        fight.Corin.Die();
        game.Seconds(3).Press(OK, OK);
        fight.UntilTurnOf(fight.Duvo).Game.Choose("Items");
        Assert.False(fight.Corin.IsDead);
        Assert.DoesNotContain(revives, game.Texts);
        // The used medicine was the only one of its kind, so the cursor finds the other item in
        // its place.
        Assert.True(VisibleText.IsHighlighted(Database.Items.Find(SHORT_NAP)!.Name));
    }

    /// <summary>
    /// Against an enemy of the party's own level a roll of 50 gets away at once, 51 fails one time
    /// and 99 three times. Two levels above the enemy, 60 is enough.
    /// </summary>
    [Theory]
    [InlineData(0, 50, 0)]
    [InlineData(0, 51, 1)]
    [InlineData(0, 99, 3)]
    [InlineData(2, 60, 0)]
    public void Escape_gets_easier_with_each_failure_and_costs_half_the_bar(int levelsAbove, int roll, int failures)
    {
        using var fight = new Fight(preset: 4);
        int level = MainData.PlayerData.Party.Max(static member => member.Level) - levelsAbove;
        fight.Against(Database.Enemies.First(enemy => enemy.Level == level && enemy.AIType != AIType.Boss).Id);
        // The heroes must survive the turns that failed attempts give to the enemy.
        Fight.Toughen(fight.Battle.Players);
        fight.Battle.UltManager.CurrentChargePercentage = 100;
        // Only rolls from 0 to 100 are fixed; null leaves the others to chance.
        Dice.Loaded = (low, high) => (low, high) == (0, 100) ? roll : null;
        // Runs failures + 1 times. The last attempt is the one that succeeds, and it alone leaves
        // the first hero without a default animation.
        for (int attempt = 0; attempt <= failures; attempt++)
        {
            fight.Until(() => fight.Battle.PlayerTurnHandler.IsWaitingForPlayer).Game.Choose("Escape");
            Assert.Equal(attempt < failures, fight.Battle.Players[0].DefaultAnimation != BattlerAnimationType.None);
        }
        fight.Game.UntilScene<SceneMap>();
        // The same 52 is left after no failure and after three, so only the escape itself costs
        // charge.
        Assert.Equal(52, MainData.PlayerData.UltBarChargePercentage);
    }

    [Theory]
    [InlineData(DifficultyMode.Story)]
    [InlineData(DifficultyMode.Normal)]
    public void Story_mode_sends_the_enemies_to_sleep_for_those_who_chose_it(DifficultyMode difficulty)
    {
        using var fight = new Fight(difficulty: difficulty).AgainstDummies(2);
        var game = fight.UntilTurnOf(fight.Duvo).Game;
        Assert.Equal(difficulty == DifficultyMode.Story, game.Texts.Contains("Story Mode"));
        if (difficulty == DifficultyMode.Story)
            game.Choose("Story Mode").UntilText("All Enemies").Press(OK).UntilText("VICTORY");
    }

    /// <summary>
    /// The buttons open a different window in each row, and the measuring is done while that window
    /// stays open.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("Down Action")]
    [InlineData("Down Down Action")]
    [InlineData("Action")]
    [InlineData("Up Action MoreInfo Map")]
    public void Waiting_for_the_player_allocates_nothing(string buttons)
    {
        using var fight = new Fight().AgainstDummies(3);
        // A full bar and a status effect put more on the screen, so their displays are measured
        // too.
        fight.Battle.UltManager.IncreaseCharge(100);
        CommonEffects.DEFENSE_UP.Apply(fight.Duvo, fight.Duvo);
        fight.UntilTurnOf(fight.Duvo).Game.Press([.. buttons.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Enum.Parse<GameButton>)]);
        Assert.Equal(0, Traces.AllocatedWhileIdle(warmUp: 120));
    }
}
