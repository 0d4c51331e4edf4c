/*
 * Supplies the labels for a character's stats, equipment and effects, and for the details of
 * battlers, including how an enemy behaves. Several things have more than one label, differing in
 * length or in the colon, so the right one depends on the room and on whether a value follows. The
 * percentages in the injury text are words only and lower nothing themselves.
 */
namespace Quillmere;

/// <summary>The status menu and the details of battlers.</summary>
public static class StatusMenuText
{
    public const string StatsHeaderLabel = "StatsHeaderLabel";
    public const string DefenseHeaderLabel = "DefenseHeaderLabel";
    public const string OffenseHeaderLabel = "OffenseHeaderLabel";
    public const string UtilityHeaderLabel = "UtilityHeaderLabel";
    public const string LevelLabel = "Level: {0}";
    public const string HpLabel = "HP:";
    public const string MpLabel = "MP:";
    /// <summary>
    /// Each of the four attributes comes in three forms: short with a colon before a value, short
    /// without one for the level-up screen, and the full word. Renaming an attribute means changing
    /// all three, as well as its description in CharacterStatText.
    /// </summary>
    public const string PowerStatAbbreviatedLabel = "PWR:";
    public const string LevelUpPowerStatAbbreviatedLabel = "PWR";
    public const string PowerStatLabel = "Power";
    public const string DefenseStatAbbreviatedLabel = "DEF:";
    public const string LevelUpDefenseStatAbbreviatedLabel = "DEF";
    public const string DefenseStatLabel = "Defense";
    public const string AgilityStatAbbreviatedLabel = "AGI:";
    public const string LevelUpAgilityStatAbbreviatedLabel = "AGI";
    public const string AgilityStatLabel = "Agility";
    public const string WisdomStatAbbreviatedLabel = "WIS:";
    public const string LevelUpWisdomStatAbbreviatedLabel = "WIS";
    public const string WisdomStatLabel = "Wisdom";
    public const string PhysicalDamageLabel = "Physical Damage:";
    public const string MagicalDamageLabel = "Magical Damage:";
    public const string CriticalHitRateLabel = "Critical Hit Rate:";
    public const string CriticalHitPowerLabel = "Critical Hit Power:";
    public const string ExperienceAbbreviatedLabel = "Exp:";
    public const string PhysicalDefenseLabel = "Physical Defense:";
    public const string MagicalDefenseLabel = "Magical Defense:";
    public const string BlockRateLabel = "Block Rate:";
    public const string BlockStrengthLabel = "Block Strength:";
    public const string DodgeRateLabel = "Dodge Rate:";
    public const string SpeedLabel = "Speed:";
    public const string MpRegenLabel = "MP Regen:";
    /// <summary>
    /// Stands in for MpRegenLabel where a character uses rage, just as RageLabel stands in for
    /// MpLabel.
    /// </summary>
    public const string RageRegenLabel = "Rage Regen:";
    public const string RageLabel = "Rage:";
    public const string DamageLabel = "Damage:";
    public const string HealingLabel = "Healing:";
    public const string MpCostLabel = "MP Cost:";
    /// <summary>
    /// Shown in place of a value, so it is text where a number would be and must not be parsed.
    /// </summary>
    public const string HiddenStatsLabel = "??";
    public const string StatusEffectsLabel1 = "Effects";
    /// <summary>
    /// The longer form of StatusEffectsLabel1; both mean the same list.
    /// </summary>
    public const string StatusEffectsLabel2 = "Status Effects";
    /// <summary>
    /// These five sum up a battler's behaviour for the player. They don't steer it, so a change in
    /// behaviour needs a new wording here.
    /// </summary>
    public const string AIAssassinDescription = "Attacks weakest target";
    public const string AIBossDescription = "Complex patterns";
    public const string AIDisablerDescription = "Disables targets";
    public const string AISupportDescription = "Heals allies";
    public const string AIBasicDescription = "Randomly attacks";
    public const string EquipmentLabelWeapon = "Weapon:";
    public const string EquipmentLabelOffhand = "Offhand:";
    public const string EquipmentLabelHelmet = "Helm:";
    public const string EquipmentLabelArmor = "Armor:";
    public const string EquipmentLabelAccessory = "Accessory:";
    public const string TargetScopeOne = "One";
    public const string TargetScopeAll = "All";
    public const string InjuryName = "Injury";
    /// <summary>
    /// States the penalty as a fixed 5%: by this text, a PWR of 100 would count as 95. The figure
    /// has to be kept equal to the real penalty by hand.
    /// </summary>
    public const string InjuryInformation = "PWR and AGI lowered by 5%. Injuries can be removed by innkeepers.";
}
