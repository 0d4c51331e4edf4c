/*
 * Explains the stats in one sentence each, first the attributes that raise others and then the
 * values used in battle. The sentences hold no numbers and compute nothing, so a change to the
 * rules of battle must be carried over here by hand.
 */
namespace Quillmere;

/// <summary>What the stats are good for.</summary>
public static class CharacterStatText
{
    public const string PwrDescription = "Increases physical power, magical attack power, and healing power.";
    public const string DefDescription = "Increases hit points and defense.";
    public const string AgiDescription = "Increases speed, chance to land critical strikes, and dodge rate.";
    public const string WisDescription = "Increases mana points, mana regeneration, and critical hit damage.";
    /// <summary>
    /// Takes the place of WisDescription for berserkers: rage generation stands where mana points
    /// and their regeneration stood, while critical damage stays in both.
    /// </summary>
    public const string BerserkerWisDescription = "Increases rage generation and critical hit damage.";
    public const string PhysicalDamageDescription = "Determines the damage of physical attacks and skills.";
    /// <summary>
    /// Covers healing too, so this one value speaks for healing skills as well as harmful magic.
    /// </summary>
    public const string MagicalDamageDescription = "Determines the damage of magic attacks, magic skills, and healing skills.";
    public const string CriticalHitRateDescription = "The chance that an attack or skill will be a critical hit, dealing bonus damage.";
    public const string CriticalHitPowerDescription = "The amount damage will be increased by when dealing a critical hit.";
    public const string PhysicalDefenseDescription = "Mitigates incoming damage from physical damage sources.";
    public const string MagicDefenseDescription = "Mitigates incoming damage from magic damage sources.";
    /// <summary>
    /// A block only lessens the damage, by the amount that BlockStrengthDescription speaks of,
    /// whereas a dodge avoids it all.
    /// </summary>
    public const string BlockRateDescription = "The chance that incoming damage will be blocked, reducing the damage.";
    public const string BlockStrengthDescription = "The amount that incoming damage will be reduced by when blocked.";
    public const string DodgeRateDescription = "The chance that incoming damage will be dodged, evading all damage.";
    public const string SpeedDescription = "Increases the position in the turn order.";
    /// <summary>
    /// One text serves both resources, so berserkers need no variant here.
    /// </summary>
    public const string MpRegenDescription = "The amount of MP or rage gained per round.";
}
