namespace Quillmere;

/// <summary>What somebody has learned and still can learn, and the stones that make it better.</summary>
internal sealed class MemberSkills
{
    // The first three augmentations cost one stone each, the others two.
    private const int CHEAP_AUGMENTATIONS = 3;

    private readonly GameActorSaveData _member;

    public MemberSkills(GameActorSaveData member)
    {
        _member = member;
        Repair();
    }

    public CharacterSkill[] All { get => _member.Skills; set => _member.Skills = value; }

    /// <summary>The stone that upgrades them.</summary>
    public int UpgradeStone => ClassProfile.Of(_member.BaseCharacterClassId).UpgradeStone;

    /// <summary>What the next augmentation costs, in stones.</summary>
    public int AugmentationPrice
    {
        get
        {
            int augmented = 0;
            foreach (var skill in All)
                if (skill.ActiveAugmentation != null)
                    augmented++;
            return augmented < CHEAP_AUGMENTATIONS ? 1 : 2;
        }
    }

    /// <summary>Whether there is anything to buy now. A locked skill counts too: there will be something to augment.</summary>
    public bool CanBeImproved =>
        Array.Exists(All, CanBeUpgraded)
        || HasSpecialized && Array.Exists(All, static skill => skill.ActiveAugmentation == null) && HoldsAugmentationStones;

    private bool HasSpecialized => _member.SpecializationClass != CharacterSpecializationClass.None;

    private bool HoldsUpgradeStone => MainData.PlayerData.TotalOfItem(UpgradeStone) > 0;

    private bool HoldsAugmentationStones => MainData.PlayerData.TotalOfItem(GameActor.AUGMENTATION_STONE) >= AugmentationPrice;

    /// <summary>What someone who joins at this level brings along.</summary>
    public static CharacterSkill[] OfNewcomer(CharacterBaseClass baseClass, int level) =>
    [
        .. Database.Skills.Where(skill => skill.Class == baseClass && !skill.DoesNotAutomaticallyUnlock).Select(skill => AtLevel(level, skill)),
    ];

    public bool CanBeUpgraded(CharacterSkill skill) =>
        skill is { SkillStatus: not SkillStatus.Locked, IsUltimate: false, Upgraded: false } && HoldsUpgradeStone;

    public bool CanBeAugmented(CharacterSkill skill) =>
        HasSpecialized && skill is { SkillStatus: not SkillStatus.Locked, ActiveAugmentation: null } && HoldsAugmentationStones;

    public void Add(CharacterSkill skill) => All = All.Add(skill);

    public void Remove(CharacterSkill skill) => All = All.Remove(skill);

    /// <summary>Learns a skill that no level brings.</summary>
    /// <param name="announcedAs">What the player is told. None: nothing.</param>
    public void Learn(SkillIds skillId, string? announcedAs = null)
    {
        Add(new CharacterSkill(skillId) { SkillStatus = SkillStatus.Unlocked });
        Announce(SkillMenuText.LearnedSkillNotification, announcedAs);
    }

    /// <summary>Learns a better form of a skill, which keeps all that was bought for the old one.</summary>
    /// <inheritdoc cref="Learn"/>
    public void Enhance(SkillIds oldSkillId, SkillIds newSkillId, string? announcedAs = null)
    {
        var skill = new CharacterSkill(newSkillId) { SkillStatus = SkillStatus.Unlocked };
        if (Array.Find(All, known => known.SkillId == oldSkillId) is { } old)
        {
            skill.Upgraded = old.Upgraded;
            skill.LeftAugmentationStatus = old.LeftAugmentationStatus;
            skill.RightAugmentationStatus = old.RightAugmentationStatus;
            Remove(old);
        }
        Add(skill);
        Announce(SkillMenuText.SkillEnhancedNotification, announcedAs);
    }

    /// <summary>Unlocks what the member's level brings.</summary>
    /// <returns>What is new.</returns>
    public CharacterSkill[] Unlock()
    {
        var unlocked = Array.FindAll(All, skill =>
            skill.SkillStatus == SkillStatus.Locked && !skill.DoesNotAutomaticallyUnlock && _member.Level >= skill.LevelUnlockedAt);
        foreach (var skill in unlocked)
            skill.SkillStatus = SkillStatus.Unlocked;
        return unlocked;
    }

    private static void Announce(string text, string? skillName)
    {
        if (skillName != null)
            MainData.PlayerData.Screen?.AddCornerNotification(text, longDuration: true, skillName);
    }

    private static CharacterSkill AtLevel(int level, Skill skill) =>
        new(skill) { SkillStatus = level < skill.LevelUnlockedAt ? SkillStatus.Locked : SkillStatus.Unlocked };

    private void Repair()
    {
        var skills = Array.FindAll(All, skill => Database.Skills.Find(skill.SkillId) != null);
        if (skills.Length < All.Length)
            Logging.LogWarning($"{_member.Name} has lost {All.Length - skills.Length} saved skills that no longer exist.");

        // Some old saves gave the warrior another class's skills.
        if (_member.BaseCharacterClassId == CharacterBaseClass.Warrior && skills is [{ Class: not CharacterBaseClass.Warrior }, ..])
            skills =
            [
                .. Database.Skills.Where(static skill => skill.Class == CharacterBaseClass.Warrior).OrderBy(static skill => skill.LevelUnlockedAt)
                    .Take(skills.Length).Select(skill => AtLevel(_member.Level, skill)),
            ];
        All = skills;
    }
}
