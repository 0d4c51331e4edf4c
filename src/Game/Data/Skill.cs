using System.ComponentModel;

namespace Quillmere;

public enum SkillScope
{
    [Description("Enemy")] SingleEnemy = 0,
    [Description("All enemies")] AllEnemies = 1,
    Self = 2,
    [Description("Ally")] SingleAlly = 3,
    [Description("All allies")] AllAllies = 4,
    [Description("Ally or enemy")] Anyone = 5,
    [Description("One or more enemies")] OneOrAllEnemies = 6,
    [Description("One or more allies")] OneOrAllAllies = 7,
    [Description("Ally")] SingleDeadAlly = 8,
    Everyone = 9,
    [Description("Enemy")] SingleUnscoutedEnemy = 10,
    [Description("All Enemies")] AllUnscoutedEnemies = 11,
    [Description("Ally")] SingleAllyDeadOrAlive = 12,
}

public enum DamageType { Unaspected = 0, Physical = 1, Magic = 2 }

/// <summary>What a skill is before anyone has learned, upgraded or augmented it.</summary>
public sealed class Skill : IRecord
{
    public const string ICONS_SPRITE_NAME = "Icons/Skills/SkillIcons";
    public const string SMALL_ICONS_SPRITE_NAME = "Icons/Skills/SkillIconsSmall";

    public SkillIds Id;
    public string Name = "";
    public string NameForImporter = "";
    public Rect IconSpriteRect;
    public Rect SmallIconSpriteRect;
    public string[] ShortDescriptionLines = [];
    public string[] LongDescriptionLines = [];
    public string[] ShortUpgradeDescriptionLines = [];
    public string[] LongUpgradeDescriptionLines = [];
    public string[] UpgradeSalesPitchDescriptionLines = [];
    public string[] ShortDescriptionLinesForImporter = [];
    public string[] LongDescriptionLinesForImporter = [];
    public string[] ShortUpgradeDescriptionLinesForImporter = [];
    public string[] LongUpgradeDescriptionLinesForImporter = [];
    public string[] UpgradeSalesPitchDescriptionLinesForImporter = [];

    /// <summary>The upgrade's text stands in place of the skill's own instead of following it.</summary>
    public bool UpgradeDescriptionOverridesOriginal;

    public bool HasUpgradeMpOverride;
    public int UpgradeMpOverride;
    public bool HasUpgradePotencyOverride;
    public int UpgradePotencyOverride;
    public int UpgradePotencyAddition;
    public SkillScope UpgradeSkillScope;
    public int LevelUnlockedAt;
    public bool DoesNotAutomaticallyUnlock;
    public bool IsUltimate;
    public int UltCost;
    public CharacterBaseClass Class;
    public int Potency;

    /// <summary>In MP.</summary>
    public int SpCost;

    public int ActionPointCost;
    public SkillScope Scope;
    public DamageType DamageType = DamageType.Physical;
    public StatusEffectType PrimaryStatusEffect;
    public bool IsPrimarilyDebuff;
    public bool IsBuff;
    public bool IsHeal;
    public int CastingAnimationId;
    public bool FinishCastingAnimationBeforeStartingMainAnimation;
    public bool HideCasterDuringCastingAnimation;
    public bool HideCasterAfterCastingAnimation;
    public int MillisecondsToWaitAfterStartingCastingBeforeStartingOtherAnimations;
    public int MainAnimationId;

    /// <summary><see cref="MainAnimationId"/> names a clip animation, not an <see cref="Animation"/>.</summary>
    public bool IsClipMainAnimationAnimation;

    /// <summary>The frame at which the effect lands.</summary>
    public int MainAnimationPayloadFrame;

    public int PerTargetAnimationId;
    public bool IsClipPerTargetAnimation;
    public int PerTargetAnimationPayloadFrame;
    public bool IgnoreDefense;
    public bool CannotCrit;
    public bool CannotBeBlocked;
    public bool CannotBeDodged;
    public bool CanBeReflected = true;

    /// <summary>Turns from one use to the next.</summary>
    public int Cooldown;

    /// <summary>Turns before the first use.</summary>
    public int InitialCooldown;

    /// <summary>Left and right choice of one specialisation, then left and right choice of the other.</summary>
    public SkillAugmentation[] Augmentations = [];

    int IRecord.Id => (int)Id;
}
