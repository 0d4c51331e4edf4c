/*
 * Supplies the wording of the skill trees: a skill's details, the upgrade and two augmentations on
 * offer, and the reasons why something can't be bought. Notices about learned and enhanced skills
 * are here too and need the skill's name in {0}.
 */
namespace Quillmere;

/// <summary>The skill trees.</summary>
public static class SkillMenuText
{
    public const string UpgradeInstructions = "Select an upgrade or augmentation to purchase.";
    public const string UpgradeLabel = "Upgrade:";
    public const string CannotBeUpgraded = "Cannot be upgraded.";
    public const string CostLabel = "Cost:";
    public const string PurchasedLabel = "Purchased";
    public const string SkillAugmentation1Label = "Option 1:";
    public const string SkillAugmentation2Label = "Option 2:";
    /// <summary>
    /// Tells what opens the skill, while UpgradeUnavailableLabel only says that an upgrade is
    /// locked.
    /// </summary>
    public const string SealedLabel = "Opens with a new class.";
    public const string ClassLabel = "Class:";
    public const string LevelLabel = "Level:";
    public const string SkillUpgradedLabel = "Upgraded";
    public const string PotencyLabel = "Potency:";
    public const string AugmentationLabel = "Augmentation:";
    public const string MpCostLabel = "MP Cost:";
    public const string TargetLabel = "Target:";
    public const string UpgradeUnavailableLabel = "Locked";
    public const string LearnedSkillNotification = "Learned Skill:  {0}";
    public const string SkillEnhancedNotification = "Skill Enhanced:  {0}";
}
