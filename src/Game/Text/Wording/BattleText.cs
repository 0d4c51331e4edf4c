/*
 * Supplies the wording of combat: target scopes, the options of a turn, short outcomes such as a
 * block or dodge, and the result with coins, experience and loot. The texts are constants without
 * logic, so the code that shows them picks one and fills its {0}. The compiler copies a constant
 * into the code that uses it, so another assembly keeps the old wording until it is rebuilt.
 */
namespace Quillmere;

/// <summary>What battles say.</summary>
public static class BattleText
{
    /// <summary>
    /// Worded from the party's side: the allies together are "All Players".
    /// </summary>
    public const string TargetScopeOneAlly = "Ally";
    public const string TargetScopeAllAllies = "All Players";
    public const string TargetScopeOneEnemy = "Enemy";
    public const string TargetScopeAllEnemies = "All Enemies";
    public const string TargetScopeEveryone = "Everyone";
    public const string NoTargetsAvailableForSkill = "That will affect no one!";
    public const string FailedToEscape = "Failed to escape!";
    public const string PlayerTurnOptionAttack = "Attack";
    public const string PlayerTurnOptionSkills = "Skills";
    public const string PlayerTurnOptionItems = "Items";
    public const string PlayerTurnOptionDefend = "Defend";
    public const string PlayerTurnOptionEscape = "Escape";
    public const string PlayerTurnOptionWait = "Wait";
    public const string PlayerTurnOptionStatus = "Status";
    public const string PlayerTurnOptionStoryMode = "Story Mode";
    public const string StoryModeTakesRounds = "Just wait: it is won in a few rounds.";
    public const string DamageTypeUnaspected = "Unaspected";
    public const string DamageTypePhysical = "Physical";
    public const string DamageTypeMagical = "Magic";
    public const string Blocked = "Blocked";
    public const string Dodge = "Dodge";
    public const string Resisted = "Resisted";
    public const string Interrupted = "Interrupted";
    public const string Stunned = "Stunned";
    public const string Scouted = "Stats Revealed";
    /// <summary>
    /// The slot takes the amount, so string.Format with 5 gives "5 Rage".
    /// </summary>
    public const string RageGenerated = "{0} Rage";
    public const string BattleStartedIntroMessage = "COMBAT START";
    /// <summary>
    /// The leading blanks are part of the layout, since they push the word to the right. Trimming
    /// the text would undo that.
    /// </summary>
    public const string DefeatedMessageCenteredWithSpaces = "                   D E F E A T";
    public const string Victory = "VICTORY";
    public const string CoinsLabel = "Coins:";
    public const string ExperienceLabel = "Experience:";
    public const string LootLabel = "Loot:";
    public const string Level = "Level {0}";
    public const string LevelUp = "Level Up!";
    /// <summary>
    /// The plus sign belongs to the text, so pass the bare amount: 120 gives "+120 Experience".
    /// </summary>
    public const string ExperienceGained = "+{0} Experience";
    /// <summary>
    /// The numbers count from 1, so a position counted from 0 needs one added.
    /// </summary>
    public const string AbyssalOrbSiphonTentacleName1 = "Siphon 1";
    public const string AbyssalOrbSiphonTentacleName2 = "Siphon 2";
    public const string AbyssalOrbSiphonTentacleName3 = "Siphon 3";
    public const string AbyssalOrbSiphonTentacleName4 = "Siphon 4";
    public const string AbyssalOrbSiphonTentacleName5 = "Siphon 5";
    public const string AbyssalOrbSiphonTentacleName6 = "Siphon 6";
}
