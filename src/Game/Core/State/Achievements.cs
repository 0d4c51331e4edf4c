/*
 * Lists what can be earned. SteamAchievementHandler gets the storefront's key from a member
 * through GetDescription, so renaming one can change the key. The numbers are explicit and skip 6
 * and 9.
 */
namespace Quillmere;

/// <summary>The names are the keys at the storefront.</summary>
public enum Achievements
{
    None = 0,
    FightAllBattlesOnExpertMode = 1,
    DealHighDamageWithSingleAttack = 2,
    ReachMaxLevel = 3,
    HaveManyBuffsActive = 4,
    HaveManyDebuffsActive = 5,
    DiveLots = 7,
    GatherLots = 8,
    BreakStoneCurse = 10,
    DefeatAVampire = 11,
    UnlockAllTeleports = 12,
    UpgradeAllSkills = 13,
    FindAllRelics = 14,
    MaxAllGear = 15,
    AcquireEveryEnchantment = 16,
    HaveMaxEnchantmentsActive = 17,
    CollectAllBounties = 18,
    CompleteAllSideQuests = 19,
    UnlockAllSpecClasses = 20,
}
