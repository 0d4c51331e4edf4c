/*
 * Describes one augmentation as plain data, with no logic of its own. Its values can be told from
 * unset ones only where a Has flag goes with them; elsewhere a field that the text leaves out
 * simply holds its initial value.
 */
namespace Quillmere;

/// <summary>
/// Json writes an enum as its number, so renumbering these would change the meaning of existing
/// files.
/// </summary>
public enum SkillAugmentationType { Damage = 0, Utility = 1, Defensive = 2 }

/// <summary>A choice that changes a skill for good: what it says stands in place of the skill's own or adds to it.</summary>
public sealed class SkillAugmentation
{
    /// <summary>The specialisation that offers it.</summary>
    public CharacterSpecializationClass SpecializationClass;

    public SkillAugmentationType AugmentationType;
    /// <summary>
    /// Left out of the text, this holds SingleEnemy, and DamageTypeOverride holds Unaspected,
    /// because both are 0.
    /// </summary>
    public SkillScope SkillScopeOverride;
    public DamageType DamageTypeOverride;
    public string Name = "";

    /// <summary>What the skill is called while this is active.</summary>
    public string SkillNameOverride = "";

    public string SkillNameOverrideForImporter = "";
    public int CastingAnimationIdOverride;
    public bool FinishCastingAnimationBeforeStartingMainAnimationOverride;
    public bool HideCasterAfterCastingAnimationOverride;
    public bool HideCasterDuringCastingAnimationOverride;
    public int MillisecondsToWaitAfterStartingCastingBeforeStartingOtherAnimations;
    public int MainAnimationIdOverride;
    public bool IsClipMainAnimationAnimationOverride;
    public int MainAnimationPayloadFrameOverride;
    public bool IsClipPerTargetAnimationOverride;
    public int PerTargetAnimationIdOverride;
    public int PerTargetAnimationPayloadFrameOverride;
    public bool DescriptionOverridesOriginal;
    public string[] SalesPitchDescriptionLines = [];
    public string[] ShortDescriptionLines = [];
    public string[] LongDescriptionLines = [];
    public string[] ShortDescriptionOverrideWhenUpgradedAndAugmentedLines = [];
    public string[] LongDescriptionOverrideWhenUpgradedAndAugmentedLines = [];
    public string NameForImporter = "";
    public string[] SalesPitchDescriptionLinesForImporter = [];
    public string[] ShortDescriptionLinesForImporter = [];
    public string[] LongDescriptionLinesForImporter = [];
    public string[] ShortDescriptionOverrideWhenUpgradedAndAugmentedLinesForImporter = [];
    public string[] LongDescriptionOverrideWhenUpgradedAndAugmentedLinesForImporter = [];
    /// <summary>
    /// Json.WriteShort leaves out an MpOverride of 0, so after reading only this flag tells an
    /// override to 0 from none.
    /// </summary>
    public bool HasMpOverride;
    public int MpOverride;
    public bool HasPotencyOverride;
    public int PotencyOverride;
    public int PotencyAddition;
    public bool CannotCrit;
    public bool CannotBeBlocked;
    public bool CannotBeDodged;
    /// <summary>
    /// Starts as false, whereas a new Skill starts with true, so a text has to name it to turn it
    /// on.
    /// </summary>
    public bool CanBeReflected;
    public bool IsHeal;
    public int UltCost;
}
