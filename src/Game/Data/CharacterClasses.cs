/*
 * Names the base and specialised classes; a Description stands in where the member's name won't
 * do, as "Battle Mage" for BattleMage.
 */
using System.ComponentModel;

namespace Quillmere;

// The descriptions are what players read.

public enum CharacterBaseClass
{
    [Description("")] None = 0,
    Archer = 1,
    Warrior = 2,
    Bard = 3,
    Mage = 4,
    Enemy = 5,
}

public enum CharacterSpecializationClass
{
    None = 0,
    Ranger = 1,
    Valkyrie = 2,
    Paladin = 3,
    Berserker = 4,
    [Description("Cleric")] Healer = 5,
    Occultist = 6,
    Elementalist = 7,
    [Description("Battle Mage")] BattleMage = 8,
}
