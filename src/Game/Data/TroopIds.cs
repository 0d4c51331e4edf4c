namespace Quillmere;

/// <summary>The fights that have a name, by whoever leads them. The numbers stand in scripts and saves and never change.</summary>
public static class TroopIds
{
    // As the story sends them
    public const int NASH_IN_AMBREN = 198, BUTTONS = 920, FRAGILE = 900, WYVERN = 194, TILLY_HARE = 218, ARGER = 101, CRISP = 606, ZIAM = 195,
        COLD_HEN = 294, SICK_HEN = 295, CROSS_HEN = 296, BASILISK = 236, CADMIA_WASP = 261, CAPTAIN_BRAND = 605, CHEFS = 284, RIRIMISU_FAMILY = 255,
        OCTAVIA = 282, NASH_ON_THE_PIER = 202, RETURNED_LETTERS = 1002, NIGHT_WATCHMAN = 331, NASH_HELD_UP = 188, FIRST_SHOUT = 317,
        INSPECTOR_OF_AIRMAIL = 283, WAX_WURM = 405, MARANDA = 196, ORIEL = 273, LOST_PROPERTY = 267, THE_FILE = 291, THE_STAMP = 292, THE_SEAL = 293,
        NASH_AT_THE_DOOR = 600, LOUDEST_SILENCE = 297, BARAMON = 224;

    // Viewers send these, and one stays at home
    public const int UNINVITED_GUEST = 334, OLD_GRUMBLE = 335, UNINVITED_GUEST_MET_ALONE = 336, OLD_GRUMBLE_MET_ALONE = 337,
        OLD_GRUMBLE_AT_HOME = 1004;
}
