namespace Quillmere;

/// <summary>Who is who among the enemies. The numbers stand in data files and saves and never change.</summary>
public static class EnemyIds
{
    // Ambren, the Orchards, the Post Road
    public const int PAPER_MOTH = 1, INK_MOUSE = 2, CROSS_GOOSE = 3, TIPSY_WASP = 5, MUD_CRAB = 9, REED_NEWT = 10, HEDGE_BOAR = 141,
        BUTTON_MAGPIE = 230;

    // The Springs and their caves
    public const int CURTAIN_THIEF = 4, CURTAIN_CHIEF = 184, LEDGE_LIZARD = 6, POUNCE_SPIDER = 7;

    // The Quarry and below
    public const int KOBOLD_DIGGER = 25, KOBOLD_NURSE = 8, DEEP_SLEEPWALKER = 11;

    // Castle Ardel
    public const int BAILIFFS_PIKE = 12, BAILIFFS_BLADE = 13, GREEN_SLIME = 407;

    // The Blood Forest and House Hallow
    public const int VAMPIRE_SPIDER = 910, SILVER_SERPENT = 14, STARING_EYE = 15, FOOTMAN = 16, CANDLE_WISP = 17;

    // Dian's Gully
    public const int GULLY_HAWK = 263, OLD_GULLY_HAWK = 265, BEAR_CUB = 18, ITS_MOTHER = 262, GULLY_PHANTOM = 19;

    // Norwick
    public const int NIRO_SKUNK = 20, SPITTING_LILY = 21, PLAINS_WOLF = 22;

    // Pelluna
    public const int INK_EEL = 23, HARBOUR_WITCHLIGHT = 24;

    // Ostrey
    public const int OSTREY_GHOST = 260, OSTREY_CHOIR = 269, UNKEPT_PROMISE = 266, BLUE_SLIME = 310;

    // Umbrath
    public const int ROLLING_BADGER = 26, ACID_LLAMA = 27, CRYING_HERON = 28, MOUNTAIN_GOAT = 29, OLD_HEDGE_BOAR = 224;

    // The Holy Land and the Cave of Life
    public const int SUN_SPRITE = 30, WATER_SPRITE = 31, EARTH_SPRITE = 32, TIRED_SPIRIT = 268, FIRE_SPRITE = 33, FLAME_LIZARD = 34, WAX_GOBLIN = 35,
        RED_SLIME = 406, KOBOLD_ON_HOLIDAY = 228;

    // The North Starway
    public const int RED_BEAR = 36, GREEN_BEAR = 37, PALE_BEAR = 38, PATCHWORK_BEAR = 39, CRYSTAL_CRAB = 40;

    // Velharth
    public const int BANSHEE = 41, STACK_ALLIGATOR = 42, PAPER_WARTHOG = 43, LOOSE_HORROR = 44;

    // The bed of the mere
    public const int GREAT_REED_NEWT = 222, GREAT_MUD_CRAB = 223, DROWNED_WORD = 45;

    // Four o'clock
    public const int NASH_IN_AMBREN = 47, BUTTONS = 920, FRAGILE = 900, FLOATING_POTION = 630;

    // The red seam, back pay
    public const int WYVERN = 194, TILLY_HARE = 218, ARGER = 101, HEAD_CLERK = 102, IOU = 59, UNPAID_BILL = 103, SECOND_REMINDER = 104,
        FINAL_DEMAND = 220;

    // Dinner at eight
    public const int CRISP = 606, ZIAM = 195, COLD_HEN = 294, SICK_HEN = 295, CROSS_HEN = 296, BASILISK = 236;

    // The sea left
    public const int CADMIA_WASP = 941, CAPTAIN_BRAND = 605, RUM_MATE = 701, BOMB_MATE = 702;

    // The review
    public const int CHEF_CLEAVE = 284, CHEF_SKEWER = 285, CHEF_BASH = 286, CHEF_WHIP = 287, RIRI = 255, MIRI = 256, MISU = 257, SUMI = 258,
        RIMI = 259, AUNT_RIRIMISU = 905, RUNAWAY_DUMPLING = 921, OCTAVIA = 282, ARM_FOR_WARRIORS = 278, ARM_FOR_BARDS = 279, ARM_FOR_ARCHERS = 280,
        ARM_FOR_MAGES = 281, NASH_ON_THE_PIER = 48;

    // Snow before dark
    public const int RETURN_TO_SENDER = 1002, NIGHT_WATCHMAN = 901, NASH_HELD_UP = 188, LIFELINE = 233, SIPHON = 234;

    // Chance of rain
    public const int FIRST_SHOUT = 317, INSPECTOR_OF_AIRMAIL = 283, WAX_WURM = 405, CANDLE_END = 922, MARANDA = 196, JAR_OF_SUMMER = 275,
        JAR_OF_THUNDER = 276, JAR_OF_LANDSLIDES = 277, JAR_OF_WINTER = 703;

    // The kitchen door
    public const int ORIEL = 273, CLOCKWORK_HUSBAND = 274, LOST_PROPERTY = 267, LOST_POTION = 631, LOST_SHIELD = 632, LOST_SWORD = 633,
        LOST_STAFF = 634, THE_FILE = 291, THE_STAMP = 292, THE_SEAL = 293, NASH_AT_THE_DOOR = 600;

    // The reply
    public const int LOUDEST_SILENCE = 297, SWALLOWED_WORD = 1001, WORD_LET_OUT = 299, BARAMON = 302;

    // Whenever they like
    public const int OLD_GRUMBLE = 1004, UNINVITED_GUEST = 46, OLD_GRUMBLE_AT_HOME = 1006;
}
