/*
 * Turns a newly made member into the one that the configured preset party describes. Apply works
 * in a fixed order, because later steps read what earlier ones set: the artifact's skills depend
 * on the level reached and the accessory worn, and the bought upgrades are matched to skills by
 * their position.
 */
namespace Quillmere;

/// <summary>What the developers' ready-made party says of one of its members.</summary>
internal static class MemberPreset
{
    private const int CHARGED_SHOT_LEVEL = 7;

    /// <summary>Expects someone who has gained no experience yet.</summary>
    public static void Apply(GameActor member)
    {
        // A missing preset and one with IncludeActor off end alike: the member stays untouched.
        if (Find(member) is not { IncludeActor: true } preset)
            return;
        member.Weapon = Database.Items.Find(preset.WeaponId);
        member.Shield = Database.Items.Find(preset.ShieldId);
        member.Helmet = Database.Items.Find(preset.HelmetId);
        member.Armor = Database.Items.Find(preset.ArmorId);
        member.Accessory = Database.Items.Find(preset.AccessoryId);
        member.BaseAgility = preset.Agility;
        // Two preset stats go into one, so the lowest value is taken off once: if both stand at
        // LOWEST_BASE_STAT, the result is LOWEST_BASE_STAT and not twice that.
        member.BasePower = preset.Attack + preset.Intelligence - GameActor.LOWEST_BASE_STAT;
        member.BaseDefense = preset.Defense + preset.Vitality - GameActor.LOWEST_BASE_STAT;
        member.BaseWisdom = preset.Wisdom;
        member.SpecializationClass = preset.SpecClass;
        member.AddExperience(MemberLevels.StartOf(preset.Level), skipLevelUpScreen: true);
        member.StatPointsRemaining = 0;
        if (member.BaseClass == CharacterBaseClass.Archer)
            LearnFromArtifact(member, member.Accessory?.Tier ?? 0);
        // BuySkillUpgrades goes by position, so the skills just learned from the artifact must be
        // sorted in before it runs.
        member.Skills = [.. member.Skills.OrderBy(skill => skill.LevelUnlockedAt)];
        BuySkillUpgrades(member, preset);
    }

    private static CharacterPresets? Find(GameActor member)
    {
        var presets = Database.PlayerPresets;
        var party = presets.Find(PlayerSettings.GameConfiguration.PlayerPresetsId) ?? presets.FirstOrDefault();
        return party == null
            ? null
            : Array.Find(party.CharacterPresets, preset => string.Equals(GameActor.FirstOf(preset.ActorName), member.Hero, StringComparison.OrdinalIgnoreCase));
    }

    private static void LearnFromArtifact(GameActor archer, int tier)
    {
        // The tiers add up: an accessory of tier 2 brings all that tier 1 does and DuvoUlt as
        // well. Tier 0, no accessory, brings nothing.
        if (tier >= 1)
            archer.Learn(SkillIds.DuvoElvenFocus);
        if (tier >= 1 && archer.Level >= CHARGED_SHOT_LEVEL)
            archer.Enhance(SkillIds.DuvoBasePowerShot, SkillIds.DuvoChargedShot);
        if (tier >= 2)
            archer.Learn(SkillIds.DuvoUlt);
        if (tier >= 3)
            archer.Enhance(SkillIds.DuvoFirstAid, SkillIds.DuvoCleanse, "First Aid");
        if (tier >= 4)
            archer.Enhance(SkillIds.DuvoBaseRapidFire, SkillIds.DuvoEnhancedRapidFire, "Rapid Fire");
    }

    private static void BuySkillUpgrades(GameActor member, CharacterPresets preset)
    {
        (bool? Upgraded, bool Left, bool Right)[] bought =
        [
            (preset.Skill1Upgraded, preset.Skill1LeftAugmentationUnlocked, preset.Skill1RightAugmentationUnlocked),
            (preset.Skill2Upgraded, preset.Skill2LeftAugmentationUnlocked, preset.Skill2RightAugmentationUnlocked),
            (preset.Skill3Upgraded, preset.Skill3LeftAugmentationUnlocked, preset.Skill3RightAugmentationUnlocked),
            (preset.Skill4Upgraded, preset.Skill4LeftAugmentationUnlocked, preset.Skill4RightAugmentationUnlocked),
            (preset.Skill5Upgraded, preset.Skill5LeftAugmentationUnlocked, preset.Skill5RightAugmentationUnlocked),
            (null, preset.UltLeftAugmentationUnlocked, preset.UltRightAugmentationUnlocked),
        ];
        // Zip stops at the shorter side: with four skills, the last two entries go unused.
        foreach (var (skill, (upgraded, left, right)) in member.Skills.Zip(bought))
        {
            // The sixth entry holds null here, which keeps the value that the skill already has.
            skill.Upgraded = upgraded ?? skill.Upgraded;
            skill.LeftAugmentationStatus = StatusOf(left, right);
            skill.RightAugmentationStatus = StatusOf(right, left);
        }
    }

    /// <summary>
    /// Called once for each side with the arguments swapped: left bought and right not gives
    /// Unlocked on the left and Unavailable on the right. With neither bought, both are Locked.
    /// </summary>
    private static SkillAugmentationStatus StatusOf(bool unlocked, bool otherUnlocked) =>
        unlocked ? SkillAugmentationStatus.Unlocked
        : otherUnlocked ? SkillAugmentationStatus.Unavailable
        : SkillAugmentationStatus.Locked;
}
