namespace Quillmere.Tests;

public sealed class SkillStateTests : IDisposable
{
    private readonly SmallWorld _world = new();

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData(false, false, 8, 20)]
    [InlineData(true, false, 3, 55)]
    [InlineData(false, true, 5, 90)]
    [InlineData(true, true, 3, 65)]
    public void The_upgrade_comes_before_the_augmentation_for_cost_and_potency(bool upgraded, bool augmented, int cost, int potency)
    {
        var skill = Augmented(new() { HasMpOverride = true, MpOverride = 5, HasPotencyOverride = true, PotencyOverride = 80, PotencyAddition = 10 }, augmented);
        skill.Upgraded = upgraded;
        skill.Skill.SpCost = 8;
        skill.Skill.Potency = 20;
        (skill.Skill.HasUpgradeMpOverride, skill.Skill.UpgradeMpOverride) = (true, 3);
        (skill.Skill.HasUpgradePotencyOverride, skill.Skill.UpgradePotencyOverride, skill.Skill.UpgradePotencyAddition) = (true, 50, 5);

        Assert.Equal((cost, potency), (skill.MpCost, skill.Potency));
    }

    [Fact]
    public void An_active_augmentation_speaks_for_the_rest_even_with_zero()
    {
        var skill = Augmented(new() { SkillNameOverride = "   ", SkillScopeOverride = SkillScope.SingleEnemy }, augmented: true);
        skill.Upgraded = true;
        (skill.Skill.Name, skill.Skill.CastingAnimationId, skill.Skill.IsHeal, skill.Skill.UpgradeSkillScope) = ("Shot", 70, true, SkillScope.AllEnemies);

        Assert.Equal(("Shot", 0, false, SkillScope.SingleEnemy), (skill.Name, skill.CastingAnimationId, skill.IsHeal, skill.SkillScope));

        skill.LeftAugmentationStatus = SkillAugmentationStatus.Locked;
        Assert.Equal((70, true, SkillScope.AllEnemies), (skill.CastingAnimationId, skill.IsHeal, skill.SkillScope));
    }

    [Theory]
    [InlineData(CharacterSpecializationClass.Ranger, "Ranger left", "Ranger right")]
    [InlineData(CharacterSpecializationClass.Valkyrie, "Other left", "Other right")]
    public void Augmentations_follow_the_owners_specialisation(CharacterSpecializationClass specialization, string left, string right)
    {
        var archer = _world.Join(SmallWorld.ARCHER);
        archer.SpecializationClass = specialization;
        var skill = archer.Skills[0];
        Assert.Equal((left, right, null), (skill.LeftAugmentation.Name, skill.RightAugmentation.Name, skill.ActiveAugmentation));

        skill.RightAugmentationStatus = SkillAugmentationStatus.Unlocked;
        Assert.Equal((false, true), (skill.HasLeftAugmentation, skill.HasRightAugmentation));
    }

    [Theory]
    [InlineData(false, false, false, false, "own")]
    [InlineData(true, false, true, false, "own|upgrade|augmentation")]
    [InlineData(false, false, true, false, "own|augmentation")]
    [InlineData(true, true, true, false, "upgrade|augmentation")]
    [InlineData(true, false, true, true, "both|upgrade")]
    [InlineData(true, true, true, true, "both")]
    [InlineData(false, false, true, true, "augmentation")]
    public void Texts_add_up_or_stand_in_for_each_other(bool upgraded, bool upgradeReplaces, bool augmented, bool augmentationReplaces, string paragraphs)
    {
        var skill = Augmented(
            new()
            {
                LongDescriptionLines = ["augmentation"],
                LongDescriptionOverrideWhenUpgradedAndAugmentedLines = ["both"],
                DescriptionOverridesOriginal = augmentationReplaces,
            },
            augmented);
        skill.Upgraded = upgraded;
        (skill.Skill.LongDescriptionLines, skill.Skill.LongUpgradeDescriptionLines,
            skill.Skill.UpgradeDescriptionOverridesOriginal) = (["own"], ["upgrade"], upgradeReplaces);

        Assert.Equal(paragraphs,
            string.Join("|", [.. skill.LongDescriptionParagraph1Lines, .. skill.LongDescriptionParagraph2Lines, .. skill.LongDescriptionParagraph3Lines]));
    }

    private static CharacterSkill Augmented(SkillAugmentation augmentation,
        bool augmented) => new(new Skill { Augmentations = [augmentation, new(), new(), new()] })
    {
        LeftAugmentationStatus = augmented ? SkillAugmentationStatus.Unlocked : SkillAugmentationStatus.Locked,
    };
}
