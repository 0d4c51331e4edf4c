/*
 * Checks what the player can read on the battle screen: effect icons, charge bars, floating texts
 * and the closing messages. Nearly all tests start a Fight, run it to a chosen moment with
 * UntilTurnOf, Until or Game.Seconds, and then search the live picture through VisibleText, Traces
 * or Game.Texts rather than asking the battle what it meant to show. Texts come and go, so the
 * waiting before each search is part of the test. Positions are in world units, counted upwards,
 * and are turned into pixels before they are compared with screen limits.
 */
namespace Quillmere.Tests.Battle;

public sealed class HudTests
{
    [Fact]
    public void Where_icons_have_no_room_the_worst_are_shown_and_none_while_the_HUD_is_hidden()
    {
        using var fight = new Fight();
        // The narrow picture has room for four icons. It is forced before the battle is set up,
        // and a few frames pass so that the screen has taken it on by then.
        CustomSettings.ForcedAspectRatio = AspectRatio.Ratio4x3;
        fight.Game.Frames(5);
        var duvo = fight.AgainstDummies().Duvo;
        foreach (var recipe in (EffectRecipe[])[CommonEffects.REGEN.Healing(1), CommonEffects.DAMAGE_UP, CommonEffects.DEFENSE_UP, CommonEffects.SLOW])
            recipe.Apply(duvo, duvo);
        CommonEffects.BLEEDING.Apply(duvo, duvo, stacks: 3);
        duvo.ApplyStatusEffect(InjuryFactory.GetInjury());
        string[] worst = [CommonEffects.REGEN.Name, CommonEffects.SLOW.Name, CommonEffects.BLEEDING.Name, "Injury"];
        // Six effects compete for four places. The two boosts, to damage and to defense, give way,
        // and the rest stay in the order in which they were applied.
        Assert.Equal(worst, Shown());
        Assert.Contains("3", fight.Game.Texts);

        fight.Battle.PlayerHudHidden = true;
        fight.Game.Frames(2);
        // Applied while the HUD is hidden, so that a new effect, too, has its chance to bring an
        // icon back wrongly.
        CommonEffects.POISON.Apply(duvo, duvo);
        Assert.Empty(Shown());
        fight.Battle.PlayerHudHidden = false;
        fight.Game.Frames(2);
        // With Poison there are seven effects for the four places. Now Regen gives way as well,
        // the other three move up, and Poison comes last.
        Assert.Equal([.. worst[1..], "Poison"], Shown());

        string[] Shown() => [.. duvo.StatusEffectDisplays.Where(static display => display.Visible).Select(static display => display.PrimaryEffect.Name)];
    }

    [Theory]
    [InlineData(TroopIds.LOST_PROPERTY)]
    [InlineData(TroopIds.CHEFS)]
    [InlineData(TroopIds.OCTAVIA)]
    [InlineData(TroopIds.BARAMON)]
    public void Nobody_and_nothing_hides_the_bar_of_a_great_blow(int troop)
    {
        // A bar may lie at most 180 pixels below the upper edge, and not left of pixel 0, where
        // the narrowest screen begins.
        const int GAUGES = 180, LEFT_EDGE_OF_THE_NARROWEST_SCREEN = 0;
        using var fight = new Fight();
        fight.AgainstTroop(troop).UntilTurnOf(fight.Duvo);
        // The bars are started by hand, so that all enemies show one at the same moment, whatever
        // their AI would have chosen.
        foreach (var enemy in fight.Battle.Enemies)
            enemy.ChargeBar.BeginChanneling(3);

        var sprites = Traces.All<Sprite>().Where(static sprite => sprite.ActiveInWorld).ToArray();
        var bars = sprites.Where(static sprite => sprite.Name == "ShortBar").ToArray();
        // The highest drawing order among the enemies' own sprites, which are found by their
        // texture. Max throws on an empty sequence, so an enemy without a visible sprite fails the
        // test here.
        int nearest = fight.Battle.Enemies.Max(enemy => sprites.Where(sprite => sprite.Cell?.Texture.Name == enemy.Info.AnimationTextureName).Max(static sprite => sprite.Order));
        // Assert.All passes on an empty array, so the bars are counted first.
        Assert.True(bars.Length >= fight.Battle.Enemies.Count);
        Assert.All(bars, bar => Assert.True(bar.Order > nearest && bar.Position.Y * SpriteUtility.PIXELS_PER_UNIT >= GameScreen.Height - GAUGES
            && bar.Position.X * SpriteUtility.PIXELS_PER_UNIT >= LEFT_EDGE_OF_THE_NARROWEST_SCREEN));
    }

    [Theory]
    [InlineData(TroopIds.LOST_PROPERTY)]
    [InlineData(TroopIds.MARANDA)]
    [InlineData(TroopIds.FRAGILE)]
    [InlineData(TroopIds.OLD_GRUMBLE_AT_HOME)]
    public void Nor_does_it_lie_across_those_who_help(int troop)
    {
        using var fight = new Fight().AgainstTroop(troop);
        // The row of the bar must miss each helper's body with a small margin. A helper 48 pixels
        // high at Y 100 forbids 73 to 123, while 72 and 124 are allowed.
        int bar = fight.UntilTurnOf(fight.Duvo).Enemy.Anchors.ChargeBar.Y;
        Assert.All(fight.Battle.Enemies.Where(enemy => enemy != fight.Enemy), helper =>
            Assert.NotInRange(bar, helper.Y - helper.SpriteHeight / 2 - 3, helper.Y + helper.SpriteHeight / 2 - 1));
    }

    [Fact]
    public void What_runs_out_as_a_turn_begins_leaves_the_name_of_the_move_readable()
    {
        // Half a world unit, which is 8 pixels at 16 pixels per unit.
        const float LINE = 8 / 16f;
        using var fight = new Fight().AgainstTroop(TroopIds.BASILISK);
        fight.UntilTurnOf(fight.Duvo);
        // Each lasts one turn and is applied silently. Otherwise the names shown on applying could
        // be mistaken for those that appear when the enemy's turn begins.
        foreach (var effect in (EffectRecipe[])[CommonEffects.BLEEDING, CommonEffects.BURNING, CommonEffects.POISON])
            fight.Enemy.ApplyStatusEffect(effect.For(1).Dealing(1).Make(fight.Duvo, fight.Enemy), showFloatingText: false);
        fight.Until(() => fight.MovesOf(fight.Enemy).Length > 0).Game.Seconds(0.3);

        var floating = VisibleText.Find().FindAll(static label => label.Text is "Bleeding" or "Burning" or "Poison");
        var move = VisibleText.Find().Single(label => label.Text == fight.MovesOf(fight.Enemy)[0]);
        // All three names must still be visible beside the move, or the comparison of rows would
        // prove little.
        Assert.Equal(3, floating.Count);
        Assert.All(floating, effect => Assert.True(MathF.Abs(effect.Position.Y - move.Position.Y) >= LINE));
    }

    [Fact]
    public void Nor_does_what_has_just_been_seen_in_it()
    {
        using var fight = new Fight().AgainstTroop(TroopIds.FRAGILE);
        fight.UntilSomebodyBegins("Chomp");
        // Shown by hand while the name of the move is still up, which makes the two texts compete
        // for the same place.
        fight.Enemy.Texts.ShowFloatingText(BattleText.Scouted, SystemColor.ColorDefault, FloatingTextAnimation.StaticWithFade);
        fight.Game.Seconds(0.3);
        float[] rows = [.. VisibleText.Find().Where(static label => label.Text is "Chomp" or BattleText.Scouted).Select(static label => label.Position.Y)];
        // Exactly one label each, since the next line compares the first two rows.
        Assert.Equal(2, rows.Length);
        Assert.True(MathF.Abs(rows[0] - rows[1]) >= 0.5f);
    }

    [Fact]
    public void Many_effects_at_once_are_told_once_each_and_leave_the_order_of_turns_free()
    {
        // Pixels below the upper edge that belong to the order of turns.
        const int TURN_ORDER = 28;
        using var fight = new Fight().AgainstTroop(TroopIds.BARAMON);
        fight.UntilTurnOf(fight.Duvo);
        EffectRecipe[] effects = [CommonEffects.BLEEDING, CommonEffects.BURNING, CommonEffects.POISON, CommonEffects.SLOW, CommonEffects.DEGEN];
        foreach (var effect in effects)
            effect.For(3).Apply(fight.Duvo, fight.Enemy, stacks: 2);
        fight.Game.Seconds(0.3);
        var told = VisibleText.Find().FindAll(label => effects.Any(effect => effect.Name == label.Text));
        // Each effect comes with two stacks, yet five labels are expected and not ten. A name told
        // twice would raise the count.
        Assert.Equal(effects.Length, told.Count);
        Assert.All(told, label => Assert.True((SpriteUtility.SCREEN_HEIGHT - label.Position.Y) * SpriteUtility.PIXELS_PER_UNIT >= TURN_ORDER));
    }

    [Fact]
    public void What_still_befalls_the_fallen_is_not_told()
    {
        using var fight = new Fight();
        Fight.Train(CharacterBaseClass.Archer, CharacterSpecializationClass.Ranger, AugmentationSide.Right);
        var (duvo, foes) = (fight.AgainstDummies(2).Duvo, fight.Battle.ValidEnemies);
        // With 1 HP left the first foe falls to the skill, while the second lives on to be
        // stunned.
        foes[0].BattlerStats.Hp = 1;
        fight.UntilTurnOf(duvo).Battle.PlayerTurnHandler.Decide(() => duvo.UseSkill(Fight.SkillOf(duvo, SkillIds.DuvoUlt), foes));
        // The stun on the survivor shows that the skill has landed. The short wait gives a text
        // for the fallen foe time to appear, if there were one.
        fight.Until(() => foes[1].Has("Stun")).Game.Seconds(0.3);
        Assert.Single(fight.Game.Texts, static text => text == "Stun");
    }

    [Theory]
    [InlineData(Language.English)]
    [InlineData(Language.Japanese)]
    public void A_defeat_stands_in_the_middle_of_its_line(Language language)
    {
        using var fight = new Fight();
        Localization.SetLanguage(CustomSettings.Language = language);
        fight.Against(Fight.MOTH).UntilTurnOf(fight.Duvo);
        // The message carries spaces for centering, but the label is drawn without them, so both
        // the search and the measuring need the trimmed text.
        string text = Localization.Localize(BattleText.DefeatedMessageCenteredWithSpaces).Trim();
        foreach (var hero in fight.Battle.Players)
            hero.Die();
        // The heroes die in the middle of Duvo's turn. An empty decision ends the waiting for her,
        // so that the battle can go on to its defeat.
        fight.Battle.PlayerTurnHandler.Decide(static () => { });
        fight.Game.Until(() => fight.Game.Texts.Contains(text));
        var label = VisibleText.Find().Single(label => label.Text == text);
        // X is the left end of the label, so half the width is added to reach its middle. A text
        // 100 pixels wide has to begin at about 110.
        Assert.Equal(160, label.Position.X * SpriteUtility.PIXELS_PER_UNIT + GameFont.MeasureStringWidth(text, GameFontType.ChatText, false) / 2f, tolerance: 1);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(3, false)]
    [InlineData(5003, false)]
    [InlineData(5003, true)]
    public void A_victory_hands_out_exactly_its_experience_and_only_to_who_stands(int experience, bool inAHurry)
    {
        using var fight = new Fight(preset: 2);
        fight.Against(new Troop { MapId = Fight.MEADOW, BonusExperience = experience, Enemies = [new TroopEnemy { EnemyId = Fight.MOTH }] });
        var (duvo, aldric) = (fight.Duvo.Actor, fight.Aldric.Actor);
        // Noted before anybody dies, because the victory changes these values. The enemy's own
        // experience comes on top of the bonus, so even a bonus of 0 may leave something to hand
        // out.
        var (expected, unchanged, level) = (duvo.Experience + experience + fight.Enemy.Experience, aldric.Experience, duvo.Level);
        fight.Aldric.Die();
        fight.Enemy.Die();
        var game = fight.Game.UntilText("VICTORY").Press(GameButton.Action);
        // The experience is either hurried along by a second press or given 1.1 seconds to count
        // up. Both ways must end at the same sum.
        _ = inAHurry ? game.Press(GameButton.Action) : game.Seconds(1.1);
        Assert.Equal((expected, unchanged), (duvo.Experience, aldric.Experience));
        // The message must appear when the level has risen and must be missing when it has not.
        Assert.Equal(duvo.Level > level, game.Texts.Contains("Level Up!"));
        Assert.Contains($"Level {duvo.Level}", game.Texts);
        game.Press(GameButton.Action).Until(() => fight.IsOver);
    }

    [Theory]
    [InlineData(FloatingTextAnimation.Bounce, 0.9)]
    [InlineData(FloatingTextAnimation.Rise, 1.5)]
    [InlineData(FloatingTextAnimation.StaticWithFade, 1.7)]
    public void A_floating_text_stays_its_time_and_on_the_screen(FloatingTextAnimation animation, double seconds)
    {
        using var game = GameRun.FromStart();
        // It starts 5 pixels from the right edge, where a word of this length would run off the
        // screen unless it is moved.
        using var text = new FloatingNumber(GameScreen.MaxScreenX - 5, 100, 100, SystemColor.ColorHeal, "Stunned", animation: animation);
        int frames = 0;
        for (; !text.Expired; frames++)
        {
            // Looked at in the midst of its life, when it must have been moved more than 20 pixels
            // to the left.
            if (frames == 30)
                Assert.True(VisibleText.Find().Single(static label => label.Text == "Stunned").Position.X * 16 < GameScreen.MaxScreenX - 25);
            text.Update();
        }
        // Whole frames seldom add up to the exact time, hence the tolerance of one and a half.
        Assert.Equal(seconds, frames * GameRun.FRAME, tolerance: 1.5 * GameRun.FRAME);
        Assert.DoesNotContain("Stunned", game.Texts);
    }
}
