/*
 * Answers what a skill costs, does and shows for the member who has it. SkillId leads to the
 * shared record, which is looked up once and then kept, and the two augmentation statuses decide
 * which augmentation is active. Most properties ask the active augmentation first and fall back on
 * the record. The upgrade has a say only in the MP cost, the potency, the scope and the texts, and
 * its rank differs among them. MainText and AddedText share out the texts over three paragraphs by
 * the same flags, so they have to be changed together.
 */
namespace Quillmere;

public enum SkillStatus { None = 0, Locked = 1, Unlocked = 2 }

/// <summary>
/// Locked is 0, so a new CharacterSkill starts with both sides locked and no active augmentation.
/// </summary>
public enum SkillAugmentationStatus { Locked = 0, Unlocked = 1, Unavailable = 2 }

/// <summary>
/// A skill as one party member has it: the shared record, changed by what the member has bought for it. The fields are
/// what a save keeps. An active augmentation speaks for everything it can change, even with 0 or "no".
/// </summary>
public sealed class CharacterSkill
{
    public SkillIds SkillId;
    public bool Upgraded;
    public SkillStatus SkillStatus;
    public SkillAugmentationStatus LeftAugmentationStatus;
    public SkillAugmentationStatus RightAugmentationStatus;

    /// <summary>
    /// Filled by the constructor that takes a record, or by the first read of Skill. A later change
    /// of SkillId does not replace it.
    /// </summary>
    private Skill? _skill;

    public CharacterSkill()
    {
    }

    public CharacterSkill(SkillIds skillId) => SkillId = skillId;

    /// <summary>Also for what is no one's own, such as the plain attack and the use of an item.</summary>
    public CharacterSkill(Skill skill)
    {
        _skill = skill;
        SkillId = skill.Id;
    }

    /// <summary>
    /// A failed lookup throws and keeps nothing, so the next read tries again.
    /// </summary>
    public Skill Skill => _skill ??= Database.Skills.Find(SkillId) ?? throw new InvalidDataException($"There is no skill {SkillId}.");

    /// <summary>That of the skill's owner: the party has one member of each class.</summary>
    public CharacterSpecializationClass SpecializationClass
    {
        get
        {
            // Searched at each read, so a member who changes specialisation gets the other pair of
            // augmentations at once.
            foreach (var member in MainData.PlayerData.Party)
                if (member.BaseClass == Skill.Class)
                    return member.SpecializationClass;
            // Nobody in the party has the skill's class. AugmentationAt then takes the second
            // pair, unless an entry of the first is itself marked None.
            return CharacterSpecializationClass.None;
        }
    }

    public SkillAugmentation LeftAugmentation => AugmentationAt(0);

    public SkillAugmentation RightAugmentation => AugmentationAt(1);

    /// <summary>
    /// The left side wins if both are unlocked. Without an unlocked side this is null, and the
    /// properties below use the record.
    /// </summary>
    public SkillAugmentation? ActiveAugmentation =>
        LeftAugmentationStatus == SkillAugmentationStatus.Unlocked ? LeftAugmentation
        : RightAugmentationStatus == SkillAugmentationStatus.Unlocked ? RightAugmentation
        : null;

    public bool HasLeftAugmentation => ActiveAugmentation is { } active && active == LeftAugmentation;

    public bool HasRightAugmentation => ActiveAugmentation is { } active && active == RightAugmentation;

    public string Name => ActiveAugmentation is { } active && !string.IsNullOrWhiteSpace(active.SkillNameOverride) ? active.SkillNameOverride : Skill.Name;

    /// <summary>
    /// The upgrade's cost goes before the augmentation's. The flags decide and not the numbers, so
    /// an override of 0 makes the skill free instead of being passed over.
    /// </summary>
    public int MpCost =>
        Upgraded && Skill.HasUpgradeMpOverride ? Skill.UpgradeMpOverride
        : ActiveAugmentation is { HasMpOverride: true } active ? active.MpOverride
        : Skill.SpCost;

    public int Potency
    {
        get
        {
            var active = ActiveAugmentation;
            // Only one of the three becomes the base, but both additions count on top of it. With
            // an upgrade override of 120 and addition of 10, and an augmentation override of 200
            // and addition of 20, the result is 120 + 10 + 20 = 150; the 200 is not used.
            int potency = Upgraded && Skill.HasUpgradePotencyOverride ? Skill.UpgradePotencyOverride
                : active is { HasPotencyOverride: true } ? active.PotencyOverride
                : Skill.Potency;
            return potency + (Upgraded ? Skill.UpgradePotencyAddition : 0) + (active?.PotencyAddition ?? 0);
        }
    }

    /// <summary>
    /// Here the augmentation goes before the upgrade, the other way round than in MpCost and
    /// Potency. The upgrade's scope is taken without a flag that says whether it is set.
    /// </summary>
    public SkillScope SkillScope => ActiveAugmentation?.SkillScopeOverride ?? (Upgraded ? Skill.UpgradeSkillScope : Skill.Scope);

    /// <summary>
    /// From here to the payload frame of the per-target animation the upgrade plays no part.
    /// </summary>
    public int UltCost => ActiveAugmentation?.UltCost ?? Skill.UltCost;
    public DamageType DamageType => ActiveAugmentation?.DamageTypeOverride ?? Skill.DamageType;
    public bool IsHeal => ActiveAugmentation?.IsHeal ?? Skill.IsHeal;

    public int CastingAnimationId => ActiveAugmentation?.CastingAnimationIdOverride ?? Skill.CastingAnimationId;
    public bool FinishCastingAnimationBeforeStartingMainAnimation =>
        ActiveAugmentation?.FinishCastingAnimationBeforeStartingMainAnimationOverride ?? Skill.FinishCastingAnimationBeforeStartingMainAnimation;
    public bool HideCasterDuringCastingAnimation => ActiveAugmentation?.HideCasterDuringCastingAnimationOverride ?? Skill.HideCasterDuringCastingAnimation;
    public bool HideCasterAfterCastingAnimation => ActiveAugmentation?.HideCasterAfterCastingAnimationOverride ?? Skill.HideCasterAfterCastingAnimation;
    public int MillisecondsToWaitAfterStartingCastingBeforeStartingOtherAnimations =>
        ActiveAugmentation?.MillisecondsToWaitAfterStartingCastingBeforeStartingOtherAnimations
        ?? Skill.MillisecondsToWaitAfterStartingCastingBeforeStartingOtherAnimations;
    public int MainAnimationId => ActiveAugmentation?.MainAnimationIdOverride ?? Skill.MainAnimationId;
    public bool IsClipMainAnimationAnimation => ActiveAugmentation?.IsClipMainAnimationAnimationOverride ?? Skill.IsClipMainAnimationAnimation;
    public int MainAnimationPayloadFrame => ActiveAugmentation?.MainAnimationPayloadFrameOverride ?? Skill.MainAnimationPayloadFrame;
    public int PerTargetAnimationId => ActiveAugmentation?.PerTargetAnimationIdOverride ?? Skill.PerTargetAnimationId;
    public bool IsClipPerTargetAnimation => ActiveAugmentation?.IsClipPerTargetAnimationOverride ?? Skill.IsClipPerTargetAnimation;
    public int PerTargetAnimationPayloadFrame => ActiveAugmentation?.PerTargetAnimationPayloadFrameOverride ?? Skill.PerTargetAnimationPayloadFrame;

    /// <summary>
    /// From here on neither upgrade nor augmentation changes anything: the record's values are
    /// handed through.
    /// </summary>
    public bool IsUltimate => Skill.IsUltimate;
    public int LevelUnlockedAt => Skill.LevelUnlockedAt;
    public bool DoesNotAutomaticallyUnlock => Skill.DoesNotAutomaticallyUnlock;
    public CharacterBaseClass Class => Skill.Class;
    public Rect IconSpriteRect => Skill.IconSpriteRect;
    public Rect SmallIconSpriteRect => Skill.SmallIconSpriteRect;
    public StatusEffectType PrimaryStatusEffect => Skill.PrimaryStatusEffect;
    public bool IsBuff => Skill.IsBuff;
    public bool IsPrimarilyDebuff => Skill.IsPrimarilyDebuff;
    public bool IgnoreDefense => Skill.IgnoreDefense;
    public bool CannotCrit => Skill.CannotCrit;
    public bool CannotBeBlocked => Skill.CannotBeBlocked;
    public bool CannotBeDodged => Skill.CannotBeDodged;
    public bool CanBeReflected => Skill.CanBeReflected;
    public int Cooldown => Skill.Cooldown;
    public int InitialCooldown => Skill.InitialCooldown;
    public string[] UpgradeSalesPitchDescriptionLines => Skill.UpgradeSalesPitchDescriptionLines;

    // The main text, then what the upgrade adds to it, then what the augmentation adds.
    public string[] ShortDescriptionParagraph1Lines => MainText(ShortTexts);
    public string[] ShortDescriptionParagraph2Lines => AddedText(ShortTexts, 0);
    public string[] ShortDescriptionParagraph3Lines => AddedText(ShortTexts, 1);
    public string[] LongDescriptionParagraph1Lines => MainText(LongTexts);
    public string[] LongDescriptionParagraph2Lines => AddedText(LongTexts, 0);
    public string[] LongDescriptionParagraph3Lines => AddedText(LongTexts, 1);

    /// <summary>
    /// Without an active augmentation its two texts become empty arrays, so that the length checks
    /// in MainText and AddedText need no test for null.
    /// </summary>
    private Texts ShortTexts => new(
        Skill.ShortDescriptionLines,
        Skill.ShortUpgradeDescriptionLines,
        ActiveAugmentation?.ShortDescriptionLines ?? [],
        ActiveAugmentation?.ShortDescriptionOverrideWhenUpgradedAndAugmentedLines ?? []);

    private Texts LongTexts => new(
        Skill.LongDescriptionLines,
        Skill.LongUpgradeDescriptionLines,
        ActiveAugmentation?.LongDescriptionLines ?? [],
        ActiveAugmentation?.LongDescriptionOverrideWhenUpgradedAndAugmentedLines ?? []);

    // Two entries for one specialisation, then two for the other.
    private SkillAugmentation AugmentationAt(int side)
    {
        // The order of the array matters: left and right of one specialisation at 0 and 1, of the
        // other at 2 and 3. For the right side, entry 1 is taken if its specialisation fits,
        // otherwise entry 3, whose own specialisation is not checked.
        var augmentation = Skill.Augmentations[side];
        return augmentation.SpecializationClass == SpecializationClass ? augmentation : Skill.Augmentations[side + 2];
    }

    private string[] MainText(Texts texts)
    {
        // The first match wins: the text for both, then an upgrade that replaces, then an
        // augmentation that replaces, then the skill's own. If both replace but there is no text
        // for both, the upgrade's is shown.
        bool augmentationReplaces = ActiveAugmentation is { DescriptionOverridesOriginal: true };
        if (Upgraded && augmentationReplaces && texts.Both.Length > 0)
            return texts.Both;
        if (Upgraded && Skill.UpgradeDescriptionOverridesOriginal)
            return texts.Upgrade;
        return augmentationReplaces ? texts.Augmentation : texts.Own;
    }

    private string[] AddedText(Texts texts, int index)
    {
        // Text that replaces the original belongs to MainText, so only text that does not replace
        // it is added here.
        bool upgradeAdds = Upgraded && !Skill.UpgradeDescriptionOverridesOriginal && texts.Upgrade.Length > 0;
        bool augmentationAdds = ActiveAugmentation is { DescriptionOverridesOriginal: false } && texts.Augmentation.Length > 0;
        if (upgradeAdds && index == 0)
            return texts.Upgrade;
        // The augmentation's text moves up when the upgrade adds none, so that no gap is left: it
        // is at index 1 after an upgrade text, otherwise at index 0. An empty array means no
        // paragraph.
        return augmentationAdds && index == (upgradeAdds ? 1 : 0) ? texts.Augmentation : [];
    }

    /// <param name="Both">For a skill that is upgraded and augmented.</param>
    private readonly record struct Texts(string[] Own, string[] Upgrade, string[] Augmentation, string[] Both);
}
