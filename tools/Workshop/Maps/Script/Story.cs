namespace Quillmere.Workshop.Maps;

/// <summary>What the whole story remembers, by name.</summary>
internal static class Story
{
    /// <summary>The hour: 16 since a hundred years, one more with each letter, 24 after the eighth, 31 on Wednesday.</summary>
    public static readonly Variable CLOCK = new(10);

    /// <summary>From eight o'clock on people have other things to say.</summary>
    public static readonly Condition IS_EVENING = CLOCK >= 20;

    /// <summary>It rains for one hour only, and then the stars are back.</summary>
    public static readonly Condition IS_RAINING = CLOCK.Is(23), IS_MIDNIGHT = CLOCK >= 24;

    /// <summary>The last one that has opened.</summary>
    public static readonly Variable CHAPTER = new(11);

    /// <summary>So many pages of the names of those who made the game have passed.</summary>
    public static readonly Variable CREDITS_SEEN = new(20);

    /// <summary>Duvo blinks now and then, and looks like herself again each time.</summary>
    public static readonly Switch BLINKS = new(6);

    /// <summary>She goes on her hands and knees.</summary>
    public static readonly Switch CRAWLING = new(64);

    /// <summary>The last fight was run away from.</summary>
    public static readonly Switch ESCAPED = new(1022);

    /// <summary>The first is on only in the save before a boss, the second only in a game that was loaded from it.</summary>
    public static readonly Switch SAVED_AT_A_BOSS = new(30), TRIES_AGAIN = new(31);

    /// <summary>The player has thought better of it, and the scene before the fight ends.</summary>
    public static readonly Switch TURNS_BACK = new(32);

    /// <summary>Whoever wins a fight now doesn't cheer. The game shows spoils and new levels when it is off and no script runs.</summary>
    public static readonly Switch SCENE_GOES_ON = new(40);

    /// <summary>The seventh letter was answered. It goes on raining until midnight.</summary>
    public static readonly Switch HAS_RAINED = new(404);

    /// <summary>Buried parcels sparkle.</summary>
    public static readonly Switch COMPASS = new(4876);

    /// <summary>An enchantment was set into something, by the player's own hand.</summary>
    public static readonly Switch ENCHANTED_SOMETHING = new(4896);

    /// <summary>How many of those on the bounty board are asleep.</summary>
    public static readonly Variable PUT_TO_BED = new(130 + 3 * 23);

    /// <summary>Morning Round: the letters that Duvo carries before anything happens.</summary>
    public static readonly Switch
        HAS_THE_BAG = Chapter(0, 0), BAKER_HAS_HIS = Chapter(0, 1), PYM_HAS_HIS = Chapter(0, 2), ODILE_HAS_HERS = Chapter(0, 3),
        LESSON_IS_OVER = Chapter(0, 4), HAS_THE_SATCHEL = Chapter(0, 5), BUTTONS_SLEEPS = Chapter(0, 6),
        FIRST_LETTER_READ = Chapter(0, 7), FOUND_THE_THIRD = Chapter(0, 8),
        FAMILIES_MET = Chapter(0, 9), MA_IS_AT_THE_COUNTER = Chapter(0, 10);

    /// <summary>Stop Digging: the Springs have their curtains again, the kobolds have one, and the foreman has his letter.</summary>
    public static readonly Switch CURTAINS_ARE_BACK = Chapter(1, 20), BEDROOM_IS_DARK = Chapter(1, 21), SECOND_LETTER_READ = Chapter(1, 22);
    public static readonly Switch ALDRIC_CAME_ALONG = Chapter(1, 0), HEARD_OF_THE_CURTAINS = Chapter(1, 1), WYVERN_SLEEPS = Chapter(1, 2);

    /// <summary>Back Pay: no such officer, a forecaster in the cells, a race for a key, four lifetimes of wages.</summary>
    public static readonly Switch HEARD_OF_NO_OFFICER = Chapter(2, 0), MIRA_IS_FREE = Chapter(2, 1), FORM_IS_STAMPED = Chapter(2, 2),
        TILLY_SLEEPS = Chapter(2, 3), ARGER_SLEEPS = Chapter(2, 4), THIRD_LETTER_READ = Chapter(2, 5);

    /// <summary>Dinner at Eight: parasols, a butler without hope, and guests who are only a hundred years late.</summary>
    public static readonly Switch MAY_APPROACH = Chapter(3, 0), CRISP_SLEEPS = new(439),
        FOURTH_LETTER_READ = Chapter(3, 1), COACH_HAS_LEFT = Chapter(3, 2), HAS_THE_CARD = new(4843);

    /// <summary>The Sea Left: robbed under the first stars, and what a grandmother has to say about it.</summary>
    public static readonly Switch BAG_IS_GONE = Chapter(4, 0), TOVA_HAS_SPOKEN = Chapter(4, 1), BAG_IS_BACK = Chapter(4, 2);

    /// <summary>The Review: six cooks who have never been told, and somebody at the end of a pier.</summary>
    public static readonly Switch BRIGADE_SLEEPS = Chapter(5, 0), COOKS_SLEEP = Chapter(5, 1),
        FIFTH_LETTER_READ = Chapter(5, 2), NASH_ASKED = Chapter(5, 3), BASILISK_SLEEPS = Chapter(5, 4);

    /// <summary>What has been shown on the way there.</summary>
    public static readonly Switch
        BRENNA_HAS_WARNED = Chapter(5, 5), LAMPS_ARE_LIT = Chapter(5, 6), REVIEW_IS_ANNOUNCED = Chapter(5, 7), COOKS_ARE_OUT = Chapter(5, 8),
        GUESTS_HAVE_LEFT = Chapter(5, 9), LOAF_IS_LEFT = Chapter(5, 10);

    /// <summary>The Kitchen Door: a night given back, an address under three drakes, and five more minutes.</summary>
    public static readonly Switch
        ORIEL_SLEEPS = Chapter(8, 0), STARWAY_IS_WHOLE = Chapter(8, 1), PROPERTY_IS_CLAIMED = Chapter(8, 2), HAS_THE_ADDRESS = Chapter(8, 3),
        NASH_GAVE_WAY = Chapter(8, 4), NASH_IS_AT_THE_DOOR = Chapter(8, 5), GRUMBLE_SLEEPS = Chapter(8, 6), LAST_LETTER_READ = Chapter(8, 7),
        NASH_IS_HOME = Chapter(8, 8), ILSE_IS_AWAKE = Chapter(8, 9), THEY_HAVE_SET_OUT = Chapter(8, 10);

    /// <summary>Only while it lasts, so it is the map's and not among what the chapter leaves done.</summary>
    public static readonly Switch FIGHT_AT_THE_GATE = OfMap(MapIds.KITCHEN_DOOR, 9);

    /// <summary>Those that somebody promises will take her there.</summary>
    public const int PILLAR_OF_ARDEL = 2, PILLAR_OF_THE_ORCHARDS = 6;

    private static readonly int[] TELEPORTERS = [322, 323, 324, 325, 326, 327, 329, 330, 331, 332, 333, 328];

    /// <summary>Something was made by this craft, by the player's own hand.</summary>
    public static Switch HasMade(CraftingProcess craft) => new(4880 + (int)craft);

    /// <summary>A map's own switches, ten each: an open chest, a thing said.</summary>
    public static Switch OfMap(int map, int number) =>
        number is >= 0 and < 10 ? new(1200 + 10 * map + number) : throw new ArgumentOutOfRangeException(nameof(number));

    /// <summary>A map's own number: how many were found, heard, woken.</summary>
    public static Variable CountOfMap(int map) => new(400 + map);

    /// <summary>A chapter's own switches, forty each.</summary>
    public static Switch Chapter(int chapter, int number) => new(600 + 40 * chapter + number);

    /// <summary>A quest's own switches, five each; the last one: its sentence was heard.</summary>
    public static Switch Quest(int quest, int number) => new(160 + 5 * quest + number);

    /// <summary>How many parts of a quest are done. The last of its three variables.</summary>
    public static Variable PartsDone(int quest) => new(132 + 3 * quest);

    /// <summary>A post pillar: 0 asleep, 9 awake.</summary>
    public static Variable Pillar(int number) => new(TELEPORTERS[number - 1]);
}

/// <summary>What a script reckons with, and has forgotten when it next waits for the player.</summary>
internal static class Jotted
{
    public static readonly Variable COLUMN = new(12), ROW = new(13), NUMBER = new(14);
}

/// <summary>The four, as the party knows them.</summary>
internal static class Hero
{
    public const int DUVO = 1, ALDRIC = 2, CORIN = 3, MIRA = 4;
}

/// <summary>Common events that maps call.</summary>
internal static class Shared
{
    public const int DAYLIGHT = 1, INTO_A_LETTER = 2, OUT_OF_A_LETTER = 3, CLOCK_STRIKES = 4, POST_PILLAR = 5, AFTER_A_FIGHT = 6;
    public const int DAYLIGHT_RETURNS = 15, BEFORE_A_BOSS = 1470;
}

/// <summary>Things that change hands in scenes.</summary>
internal static class Goods
{
    public const int SATCHEL = 8, BREAD = 1282, GOLDEN_PIP = 1296, FIRST_LETTER = 201, SECOND_LETTER = 202,
        THIRD_LETTER = 203, FOURTH_LETTER = 204, FIFTH_LETTER = 205, SIXTH_LETTER = 206, SEVENTH_LETTER = 207,
        LAST_LETTER = 208, POSTCARD = 293, DAY_STAMP = 1099, GREEN_SEAL = 1259, CALLING_CARD = 91, CELL_KEY = 34, GOLD_KEY = 35, SPARE_CURTAIN = 349, CARRIERS_BOW = 1228;
}
