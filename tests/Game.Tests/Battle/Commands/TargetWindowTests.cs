/*
 * Checks the windows that describe a target: the small one beside the choice, the sheet behind
 * MoreInfo, and the list of effects behind the Map button. The tests bring a hero to the menu,
 * open a window and read its labels through game.Texts or VisibleText. What the sheet promises of
 * an enemy's damage is compared with the hits that the Fight records. Where the place of a window
 * matters, enemies are put at fixed positions and labels are compared with the middle of the
 * camera.
 */
using System.Numerics;
using static Quillmere.GameButton;

namespace Quillmere.Tests.Battle;

public sealed class TargetWindowTests
{
    [Fact]
    public void An_enemy_keeps_its_numbers_and_its_temper_to_itself_until_it_is_scouted()
    {
        using var fight = new Fight().Against(Fight.MOTH);
        var game = fight.UntilTurnOf(fight.Duvo).Game.Choose("Attack");
        Assert.Contains("?? / ??", game.Texts);
        game.Press(MoreInfo);
        Assert.Equal(3, game.Texts.Count(static text => text == "??"));
        Assert.DoesNotContain("Randomly attacks", game.Texts);

        MainData.PlayerData.AddScoutedEnemy(Fight.MOTH);
        // Two presses close the sheet and open it again, now for an enemy that is scouted.
        game.Press(MoreInfo, MoreInfo);
        Assert.Contains($"{fight.Enemy.BattlerStats.Hp} / {fight.Enemy.BattlerStats.MaxHp}", game.Texts);
        Assert.Contains("Randomly attacks", game.Texts);
        Assert.DoesNotContain("??", game.Texts);
    }

    [Fact]
    public void What_the_sheet_says_of_an_enemy_is_what_its_blows_take_from_those_who_stand_there()
    {
        using var fight = new Fight(preset: 3).Against(EnemyIds.BAILIFFS_PIKE);
        // An enemy that is not scouted would show ?? in place of the numbers parsed below.
        MainData.PlayerData.AddScoutedEnemy(fight.Enemy.Id);
        fight.UntilTurnOf(fight.Duvo).Game.Choose("Attack").Press(MoreInfo);
        int[] promised = [.. fight.Game.Texts.Single(static text => text.Contains(" - ")).Split(" - ").Select(int.Parse)];

        // Nobody dodges or blocks, and each blow is as hard as it likes.
        Dice.Seed(1);
        // The highest roll is fixed only for the range from 0 to 100. Other rolls stay free but
        // follow the seed, so the blows vary in the same way on each run.
        Dice.Loaded = static (low, high) => (low, high) == (0, 100) ? 99 : null;
        int earlier = fight.Hits.Count;
        foreach (var skill in fight.Enemy.Skills.Prepend(fight.Enemy.AttackSkill))
            foreach (var hero in fight.Battle.Players)
                for (int blow = 0; blow < 60; blow++)
                {
                    // Full health before each blow keeps a hero alive through all 60.
                    hero.BattlerStats.Hp = hero.BattlerStats.MaxHp;
                    skill.DamageTarget(hero);
                }
        int[] taken = [.. fight.Hits.Skip(earlier).Select(static hit => hit.Amount)];
        // The smallest and the largest blow must hit the promise exactly, so there have to be
        // enough blows to reach both ends.
        Assert.Equal((promised[0], promised[1]), (taken.Min(), taken.Max()));
    }

    [Theory]
    [InlineData(TroopIds.TILLY_HARE)]
    [InlineData(TroopIds.CRISP)]
    [InlineData(TroopIds.LOUDEST_SILENCE)]
    public void What_it_says_of_a_boss_reaches_from_the_weakest_of_its_own_moves_to_the_strongest(int troop)
    {
        using var fight = RoundNumbers.Spar([]).Facing(troop);
        // She has to last more than six rounds, or there are too few blows to judge by.
        Fight.Toughen(fight.Duvo);
        int[] promised = [.. EnemyExpandedTargetInfoWindow.DamageOf(fight.Enemy).Split(" - ").Select(int.Parse)];
        List<int> taken = [];
        // Lives outside the polling function, so each recorded hit is looked at once, however
        // often the condition is asked.
        int seen = 0;
        fight.Until(() =>
        {
            // Only what a hero loses while the boss itself is acting counts; misses and the
            // enemy's own wounds are passed over.
            for (; seen < fight.Hits.Count; seen++)
                if (fight.Battle.ActiveBattler == fight.Enemy && fight.Hits[seen] is { Battler: PlayerBattler, Amount: > 0 and var hit })
                    taken.Add(hit);
            return fight.Round > 6;
        });
        // A real fight need not reach the ends of the range, so 15 percent is allowed. With a
        // promise of 85 - 200 the weakest hit must lie from 85 to 100, the strongest from 170 to
        // 200.
        Assert.InRange(taken.Min(), promised[0], promised[0] / 0.85);
        Assert.InRange(taken.Max(), promised[1] * 0.85, promised[1]);
    }

    /// <summary>
    /// The enemy stands at x = 30 both times. At y = 70 it would be behind the window, which
    /// therefore moves to the other side.
    /// </summary>
    [Theory]
    [InlineData(120, true)]
    [InlineData(70, false)]
    public void The_small_window_makes_way_for_an_enemy_who_stands_behind_it(int y, bool isOnTheLeft)
    {
        using var fight = new Fight().Against(new Troop { MapId = Fight.MEADOW });
        fight.Battle.AddEnemy(Fight.MOTH, isSummon: false, new FixedPosition(30, y, IsCorner: false));
        fight.UntilTurnOf(fight.Duvo).Game.Choose("Attack");
        Assert.Equal(isOnTheLeft, VisibleText.Find().Single(static label => label.Text == "?? / ??").Position.X < Camera.Main!.Position.X);
    }

    [Fact]
    public void Nor_does_it_hide_the_quill_that_points_at_an_enemy_over_the_party()
    {
        using var fight = new Fight().Against(new Troop { MapId = Fight.MEADOW });
        CustomSettings.ForcedAspectRatio = AspectRatio.Ratio4x3;
        // They are added from left to right, so the first choice is the one at 30 and Down leads
        // to the one at 220.
        foreach (int x in (int[])[30, 220])
            fight.Battle.AddEnemy(Fight.MOTH, isSummon: false, new FixedPosition(x, 70, IsCorner: false));
        var game = fight.UntilTurnOf(fight.Duvo).Game.Choose("Attack");
        Assert.False(IsOnTheLeft());
        game.Press(Down);
        Assert.True(IsOnTheLeft());

        static bool IsOnTheLeft() => VisibleText.Find().Single(static label => label.Text == "?? / ??").Position.X < Camera.Main!.Position.X;
    }

    [Fact]
    public void Status_leads_through_the_effects_and_each_Cancel_closes_one_thing()
    {
        using var fight = new Fight().AgainstDummies();
        var game = fight.UntilTurnOf(fight.Duvo).Game;
        // Ten effects share a name but not their text, "1 Rage" to "10 Rage", so the text tells
        // which is selected. Only eight of them fit on the sheet.
        for (int i = 1; i <= 10; i++)
            new EffectRecipe("Burning", "{0} Rage", StatusIcons.Fire, Turns: i + 7) { Parameters = [$"{i}"] }.Apply(fight.Duvo, fight.Duvo);
        game.Seconds(2).Choose("Status").Press(GameButton.Action, MoreInfo);
        Assert.Equal(8, game.Texts.Count(static text => text == "Burning"));
        Assert.Contains("9", game.Texts);

        game.Press(GameButton.Map).Hold(Down, 150).Frames().Press(Down);
        Assert.Contains("8 Rage", game.Texts);
        Assert.Contains(fight.Duvo.Name, game.Texts);
        game.Press(Cancel);
        Assert.DoesNotContain("8 Rage", game.Texts);
        // Coming back into the list starts at the first effect again, not at the one that was
        // left.
        game.Press(GameButton.Map);
        Assert.Contains("1 Rage", game.Texts);

        game.Press(Cancel, Left);
        Assert.Contains(fight.Enemy.Name, game.Texts);
        Assert.DoesNotContain(fight.Duvo.StatusEffectDisplays, static display => display.ExpandedTargetWindowIcon.Visible);
        game.Press(Cancel);
        Assert.True(VisibleText.IsHighlighted("Status"));
        // Looking at the status has not cost Duvo the turn.
        Assert.Equal(fight.Duvo, fight.Battle.ActiveBattler);
    }

    [Fact]
    public void A_finger_gets_to_the_effects_too()
    {
        using var fight = Fight.OnPhone().AgainstDummies();
        CommonEffects.POISON.Apply(fight.Duvo, fight.Duvo);
        var game = fight.UntilTurnOf(fight.Duvo).Game;
        // X, Square and Triangle do here what Action, MoreInfo and Map do in the test above.
        game.Lean(0, -1).Touch(GamepadButton.X).Touch(GamepadButton.Square).Touch(GamepadButton.Triangle);
        Assert.Contains(CommonEffects.POISON.Description, game.Texts);
    }

    [Fact]
    public void Everything_follows_when_the_screen_gets_narrower()
    {
        using var fight = new Fight().AgainstDummies();
        var game = fight.UntilTurnOf(fight.Duvo).Game.Choose("Attack").Press(MoreInfo);
        // Sorted, because only the set of texts has to stay the same, not the order in which they
        // are found.
        string[] before = [.. game.Texts.Order()];
        CustomSettings.ForcedAspectRatio = AspectRatio.Ratio4x3;
        game.Frames(5);
        Assert.Equal(before, game.Texts.Order());
        // Positions are in world units; multiplied by PIXELS_PER_UNIT they must lie from 0 to 310
        // pixels, or a label has been left outside the narrower screen.
        Assert.All(VisibleText.Find(), static label => Assert.InRange(label.Position.X * SpriteUtility.PIXELS_PER_UNIT, 0, 310));
    }
}
