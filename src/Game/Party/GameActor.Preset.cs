/*
 * Rebuilds a member from a preset in the database: gear, base stats, class, level and skills.
 * DebugOverrideStats finds the preset by first name and runs the steps in a fixed order, because
 * artifact skills depend on the level and the accessory, and bought upgrades are matched to skills
 * by position.
 */
namespace Quillmere;

public sealed partial class GameActor
{
    private const int CHARGED_SHOT_LEVEL = 7;

    /// <summary>Makes the member what the developers' preset says.</summary>
    public void DebugOverrideStats()
    {
        // Comes before the lookup, so the levels start over even for a member without a preset.
        _levels.StartOver();
        if (FindPreset() is not { IncludeActor: true } preset)
            return;
        Weapon = Database.Items.Find(preset.WeaponId);
        Shield = Database.Items.Find(preset.ShieldId);
        Helmet = Database.Items.Find(preset.HelmetId);
        Armor = Database.Items.Find(preset.ArmorId);
        Accessory = Database.Items.Find(preset.AccessoryId);
        BaseAgility = preset.Agility;
        // Two preset stats merge into one, and the base of 10 they would both bring is counted
        // once: attack 14 and intelligence 12 give 16.
        BasePower = preset.Attack + preset.Intelligence - LOWEST_BASE_STAT;
        BaseDefense = preset.Defense + preset.Vitality - LOWEST_BASE_STAT;
        BaseWisdom = preset.Wisdom;
        SpecializationClass = preset.SpecClass;
        // Also unlocks the skills of the levels gained, and must precede LearnFromArtifact, which
        // reads Level.
        AddExperience(MemberLevels.StartOf(preset.Level), skipLevelUpScreen: true);
        // Clears the points AddExperience has just handed out; the preset's stats stand as they
        // are.
        StatPointsRemaining = 0;
        if (BaseClass == CharacterBaseClass.Archer)
            LearnFromArtifact(Accessory?.Tier ?? 0);
        // Puts artifact skills, which were added at the end, among the others by level, so that
        // positions fit the preset's numbered skills.
        Skills = [.. Skills.OrderBy(skill => skill.LevelUnlockedAt)];
        BuySkillUpgrades(preset);
    }

    private CharacterPresets? FindPreset()
    {
        // An unknown preset id falls back to the first party. The result is null when there are no
        // parties or no first name matches, whatever its case.
        var presets = Database.PlayerPresets;
        var party = presets.Find(PlayerSettings.GameConfiguration.PlayerPresetsId) ?? presets.FirstOrDefault();
        return party == null
            ? null
            : Array.Find(party.CharacterPresets, preset => string.Equals(FirstOf(preset.ActorName), FirstName, StringComparison.OrdinalIgnoreCase));
    }

    /// <summary>
    /// Tiers add up: tier 3 at level 7 brings Elven Focus, Charged Shot, the ultimate and Cleanse,
    /// while tier 0 brings nothing.
    /// </summary>
    private void LearnFromArtifact(int tier)
    {
        if (tier >= 1)
            Learn(SkillIds.DuvoElvenFocus);
        if (tier >= 1 && Level >= CHARGED_SHOT_LEVEL)
            Enhance(SkillIds.DuvoBasePowerShot, SkillIds.DuvoChargedShot);
        if (tier >= 2)
            Learn(SkillIds.DuvoUlt);
        if (tier >= 3)
            Enhance(SkillIds.DuvoFirstAid, SkillIds.DuvoCleanse, "First Aid");
        if (tier >= 4)
            Enhance(SkillIds.DuvoBaseRapidFire, SkillIds.DuvoEnhancedRapidFire, "Rapid Fire");
    }

    private void BuySkillUpgrades(CharacterPresets preset)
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
        // Zip stops at the shorter side: skills past the sixth stay untouched, and spare entries
        // are ignored.
        foreach (var (skill, (upgraded, left, right)) in Skills.Zip(bought))
        {
            // Null, as in the last entry, keeps what the skill already has.
            skill.Upgraded = upgraded ?? skill.Upgraded;
            skill.LeftAugmentationStatus = StatusOf(left, right);
            skill.RightAugmentationStatus = StatusOf(right, left);
        }
    }

    /// <summary>
    /// Called once per side with the arguments swapped. Left alone bought gives left Unlocked and
    /// right Unavailable; neither bought leaves both Locked.
    /// </summary>
    private static SkillAugmentationStatus StatusOf(bool unlocked, bool otherUnlocked) =>
        unlocked ? SkillAugmentationStatus.Unlocked
        : otherUnlocked ? SkillAugmentationStatus.Unavailable
        : SkillAugmentationStatus.Locked;
}
