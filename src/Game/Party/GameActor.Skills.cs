namespace Quillmere;

public sealed partial class GameActor
{
    internal const int AUGMENTATION_STONE = 1099;

    // The first three augmentations cost one stone each, the others two.
    private const int CHEAP_AUGMENTATIONS = 3;

    public CharacterSkill[] Skills { get => _record.Skills; private set => _record.Skills = value; }

    /// <summary>The stone that upgrades this member's skills.</summary>
    public int UpgradeStone => ClassProfile.Of(BaseClass).UpgradeStone;

    /// <summary>What the next augmentation costs, in stones.</summary>
    public int AugmentationPrice
    {
        get
        {
            int augmented = 0;
            foreach (var skill in Skills)
                if (skill.ActiveAugmentation != null)
                    augmented++;
            return augmented < CHEAP_AUGMENTATIONS ? 1 : 2;
        }
    }

    private bool HoldsUpgradeStone => MainData.PlayerData.TotalOfItem(UpgradeStone) > 0;

    private bool HoldsAugmentationStones => MainData.PlayerData.TotalOfItem(AUGMENTATION_STONE) >= AugmentationPrice;

    public void AddSkill(CharacterSkill skill) => Skills = Skills.Add(skill);

    public void RemoveSkill(CharacterSkill skill) => Skills = Skills.Remove(skill);

    /// <summary>Whether this can be bought for the skill now.</summary>
    public bool CanSkillBeUpgraded(CharacterSkill skill) =>
        skill is { SkillStatus: not SkillStatus.Locked, IsUltimate: false, Upgraded: false } && HoldsUpgradeStone;

    /// <inheritdoc cref="CanSkillBeUpgraded"/>
    public bool CanSkillBeAugmented(CharacterSkill skill) =>
        SpecializationClass != CharacterSpecializationClass.None
        && skill is { SkillStatus: not SkillStatus.Locked, ActiveAugmentation: null }
        && HoldsAugmentationStones;

    /// <summary>Puts a marker on the menus. A locked skill counts too: there will be something to augment.</summary>
    public bool HasUpgradableOrAugmentableSkills() =>
        Array.Exists(Skills, CanSkillBeUpgraded)
        || SpecializationClass != CharacterSpecializationClass.None
            && Array.Exists(Skills, static skill => skill.ActiveAugmentation == null)
            && HoldsAugmentationStones;

    /// <summary>Learns a skill that no level brings.</summary>
    /// <param name="announcedAs">What the player is told. None: nothing.</param>
    internal void Learn(SkillIds skillId, string? announcedAs = null)
    {
        AddSkill(new CharacterSkill(skillId) { SkillStatus = SkillStatus.Unlocked });
        Announce(SkillMenuText.LearnedSkillNotification, announcedAs);
    }

    /// <summary>Learns a better form of a skill, which keeps all that was bought for the old one.</summary>
    /// <inheritdoc cref="Learn"/>
    internal void Enhance(SkillIds oldSkillId, SkillIds newSkillId, string? announcedAs = null)
    {
        var skill = new CharacterSkill(newSkillId) { SkillStatus = SkillStatus.Unlocked };
        if (Array.Find(Skills, known => known.SkillId == oldSkillId) is { } old)
        {
            skill.Upgraded = old.Upgraded;
            skill.LeftAugmentationStatus = old.LeftAugmentationStatus;
            skill.RightAugmentationStatus = old.RightAugmentationStatus;
            RemoveSkill(old);
        }
        AddSkill(skill);
        Announce(SkillMenuText.SkillEnhancedNotification, announcedAs);
    }

    private static void Announce(string text, string? skillName)
    {
        if (skillName != null)
            MainData.PlayerData.Screen?.AddCornerNotification(text, longDuration: true, skillName);
    }

    private static CharacterSkill AtLevel(int level, Skill skill) =>
        new(skill) { SkillStatus = level < skill.LevelUnlockedAt ? SkillStatus.Locked : SkillStatus.Unlocked };

    private CharacterSkill[] Repair(CharacterSkill[] saved)
    {
        var skills = Array.FindAll(saved, skill => Database.Skills.Find(skill.SkillId) != null);
        if (skills.Length < saved.Length)
            Logging.LogWarning($"{Name} has lost {saved.Length - skills.Length} saved skills that no longer exist.");
        if (BaseClass != CharacterBaseClass.Warrior || skills.Length == 0 || skills[0].Class == CharacterBaseClass.Warrior)
            return skills;

        // Some old saves gave the warrior another class's skills.
        return [.. Database.Skills.Where(skill => skill.Class == BaseClass).OrderBy(skill => skill.LevelUnlockedAt).Take(skills.Length).Select(skill => AtLevel(Level, skill))];
    }
}
