namespace Quillmere;

public enum CharacterBaseClass { None = 0, Archer = 1, Warrior = 2, Bard = 3, Mage = 4, Enemy = 5 }

public enum CharacterSpecializationClass
{
    None = 0,
    Ranger = 1,
    Valkyrie = 2,
    Paladin = 3,
    Berserker = 4,
    Healer = 5,
    Occultist = 6,
    Elementalist = 7,
    BattleMage = 8,
}
