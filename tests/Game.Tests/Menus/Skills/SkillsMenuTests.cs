/*
 * Plays the skills menu through button presses in a running game and checks the labels and sounds
 * as well as the skills and stones behind them. A test sets up class, skills and stones in the
 * party data, then Open goes from the town through the party menu to the skills. Learned returns
 * skills in the order in which the tests count rows, so an index there equals the number of Down
 * presses. Purchases go through HoldAction, because a short press buys nothing.
 */
using static Quillmere.SkillMenuText;

namespace Quillmere.Tests.Menus;

public sealed class SkillsMenuTests : IDisposable
{
    /// <summary>
    /// Seconds, which HoldAction turns into frames. It must outlast the filling of the bar, or the
    /// purchases fail.
    /// </summary>
    private const double LONG_ENOUGH = 1.2;

    private readonly GameRun _game = Town.Enter();

    private static PlayerData Player => MainData.PlayerData;

    private static GameActor Duvo => Player.Party[0];

    public void Dispose() => _game.Dispose();

    [Fact]
    public void An_upgrade_is_bought_by_holding_on_until_the_bar_is_full()
    {
        Player.AddItem(Duvo.UpgradeStone, 1);
        var skill = Learned(Duvo)[2];
        Open();
        _game.Press(GameButton.Down, GameButton.Down, GameButton.Action);
        // Letting go after 40 frames cancels the purchase: the bar does not go on filling by
        // itself during the second that follows.
        _game.Hold(GameButton.Action, 40).Seconds(1);
        Assert.False(skill.Upgraded);

        HoldAction();
        Assert.True(skill.Upgraded);
        Assert.Equal(0, Player.TotalOfItem(Duvo.UpgradeStone));
        Assert.Contains(PurchasedLabel, _game.Texts);
        _game.Press(GameButton.Cancel).Screenshot("menu-skills-bought");
        Assert.Contains(SkillUpgradedLabel, _game.Texts);
        Assert.Contains(skill.Name, _game.Texts);
        _game.Press(GameButton.Cancel).UntilScene<PartyMenu>();
    }

    [Fact]
    public void An_augmentation_closes_the_other_one_for_good()
    {
        Duvo.SetSpecClass(CharacterSpecializationClass.Ranger);
        Player.AddItem(GameActor.AUGMENTATION_STONE, 5);
        var skills = Learned(Duvo);
        Open();
        _game.Press(GameButton.Action, GameButton.Down, GameButton.Right).Screenshot("menu-skills-augmentations");
        HoldAction();
        // Unlocking the right side makes the left one Unavailable, not merely Locked, so the later
        // hold on the left changes nothing.
        Assert.Equal((SkillAugmentationStatus.Unavailable, SkillAugmentationStatus.Unlocked),
            (skills[0].LeftAugmentationStatus, skills[0].RightAugmentationStatus));
        // The first augmentation costs one stone: 5 - 1 = 4.
        Assert.Equal(4, Player.TotalOfItem(GameActor.AUGMENTATION_STONE));
        _game.Press(GameButton.Left).Screenshot("menu-skills-augmented");
        HoldAction();
        Assert.Equal(SkillAugmentationStatus.Unavailable, skills[0].LeftAugmentationStatus);

        // The first two skills of the preset are upgraded already: nothing is left to choose here.
        int sounds = _game.Sounds.Count;
        _game.Press(GameButton.Up, GameButton.Left, GameButton.Right);
        Assert.Equal(sounds, _game.Sounds.Count);
    }

    [Fact]
    public void From_the_fourth_augmentation_on_one_stone_is_too_few()
    {
        Duvo.SetSpecClass(CharacterSpecializationClass.Valkyrie);
        var skills = Learned(Duvo);
        // Set directly, so these three cost no stones but still count towards the price of the
        // fourth.
        foreach (var skill in skills.Take(3))
            skill.LeftAugmentationStatus = SkillAugmentationStatus.Unlocked;
        Player.AddItem(GameActor.AUGMENTATION_STONE, 1);
        Open();
        _game.Press(GameButton.Down, GameButton.Down, GameButton.Down, GameButton.Action, GameButton.Down);
        HoldAction();
        // A refused purchase shows in three ways: this sound comes last, the skill stays Locked,
        // and the price of 2 turns red.
        Assert.Equal("Button_3", _game.Sounds[^1]);
        Assert.Equal(SkillAugmentationStatus.Locked, skills[3].LeftAugmentationStatus);
        Assert.Contains(VisibleText.Find(), static label => label.Text == "2" && label.Color == GameFont.GetColor(SystemColor.Red));

        Player.AddItem(GameActor.AUGMENTATION_STONE, 1);
        // Leaves the skill and enters it again after the second stone has arrived, then pays both:
        // 2 - 2 = 0.
        _game.Press(GameButton.Cancel, GameButton.Action, GameButton.Down);
        HoldAction();
        Assert.Equal(SkillAugmentationStatus.Unlocked, skills[3].LeftAugmentationStatus);
        Assert.Equal(0, Player.TotalOfItem(GameActor.AUGMENTATION_STONE));
    }

    [Fact]
    public void Whoever_has_learned_nothing_yet_has_nothing_to_choose()
    {
        foreach (var skill in Duvo.Skills)
            skill.SkillStatus = SkillStatus.Locked;
        Open();
        // Counted after opening, so that just the two presses are measured. With no learned skill,
        // neither of them makes a sound.
        int sounds = _game.Sounds.Count;
        _game.Press(GameButton.Down, GameButton.Action).Screenshot("menu-skills-none");
        Assert.Equal(sounds, _game.Sounds.Count);
        Assert.DoesNotContain(TargetLabel, _game.Texts);
        // An empty list does not block the way to the next member.
        _game.Press(GameButton.Right);
        Assert.Contains(Learned(Player.Party[1])[0].Name, _game.Texts);
    }

    /// <summary>
    /// The skill is the first one learned, so it is selected without a press. With the left
    /// augmentation its reach is one enemy, and upgrading widens that to all.
    /// </summary>
    [Theory]
    [InlineData(false, "Enemy")]
    [InlineData(true, "All Enemies")]
    public void Augmented_scouting_shows_the_reach_that_it_has_in_a_fight(bool isUpgraded, string reach)
    {
        Duvo.SetSpecClass(CharacterSpecializationClass.Ranger);
        var scouting = Learned(Duvo)[0];
        (scouting.Upgraded, scouting.LeftAugmentationStatus) = (isUpgraded, SkillAugmentationStatus.Unlocked);
        Open();
        Assert.Contains("Soft Spot", _game.Texts);
        Assert.Contains(reach, _game.Texts);
    }

    /// <summary>
    /// The left augmentation doubles the price from 8 to 16 MP. The menu and the fight must agree
    /// on it.
    /// </summary>
    [Theory]
    [InlineData(SkillAugmentationStatus.Locked, 8)]
    [InlineData(SkillAugmentationStatus.Unlocked, 16)]
    public void An_occultists_songs_cost_in_the_menu_what_they_take_in_a_fight(SkillAugmentationStatus augmentation, int mp)
    {
        var corin = Player.Party.First(static member => member.BaseClass == CharacterBaseClass.Bard);
        corin.SetSpecClass(CharacterSpecializationClass.Occultist);
        Learned(corin)[0].LeftAugmentationStatus = augmentation;
        Open();
        // Three steps to the right lead from Duvo, the first of the party, to the bard in fourth
        // place.
        _game.Press(GameButton.Right, GameButton.Right, GameButton.Right);
        Assert.Contains("Holy Blast", _game.Texts);
        Assert.Contains($"{mp}", _game.Texts);
        _game.Press(GameButton.Cancel).UntilScene<PartyMenu>().Press(GameButton.Cancel).UntilScene<SceneMap>();

        var fight = new Fight(_game, DifficultyMode.Normal).AgainstDummies();
        // Read when his turn has come, so that MP changes before it do not count as part of the
        // price.
        double full = fight.UntilTurnOf(fight.Corin).Corin.Actor.Mp;
        fight.Use(fight.Corin, SkillIds.CorinHolyBlast, fight.Enemy);
        Assert.Equal(mp, full - fight.Corin.Actor.Mp);
    }

    /// <summary>
    /// The array is fixed when it is made, but it holds the actor's own skill objects, so a test
    /// sees what the menu changes in them later.
    /// </summary>
    private static CharacterSkill[] Learned(GameActor actor) =>
        [.. actor.Skills.Where(static skill => skill.SkillStatus == SkillStatus.Unlocked).OrderBy(static skill => skill.LevelUnlockedAt)];

    private void Open() => _game.OpenMenu("Skills").UntilScene<SkillsMenu>();

    /// <summary>
    /// The cast drops a fraction of a frame. Two more frames pass before the test looks at the
    /// result.
    /// </summary>
    private void HoldAction() => _game.Hold(GameButton.Action, (int)(LONG_ENOUGH / GameRun.FRAME)).Frames(2);
}
