using static Quillmere.EnemyIds;

namespace Quillmere.Workshop.Data;

/// <summary>Who is met together, and where it is fought out. On map m the ordinary troops are number 1000 + 10 m and on.</summary>
internal static class Troops
{
    private const int FIRST = 1000, A_MAP = 10;

    /// <param name="Party">How many heroes the troops are meant for. Fewer heroes meet fewer enemies.</param>
    private static readonly (int Map, int Party, int[][] Enemies)[] ORDINARY =
    [
        (MapIds.PARCEL_CELLAR, 1, [[PAPER_MOTH], [INK_MOUSE], [PAPER_MOTH, PAPER_MOTH], [PAPER_MOTH, INK_MOUSE]]),
        (MapIds.ORCHARDS, 1, [[CROSS_GOOSE], [TIPSY_WASP], [CROSS_GOOSE, CROSS_GOOSE], [CROSS_GOOSE, TIPSY_WASP]]),
        (MapIds.LOW_SHORE, 1, [[MUD_CRAB], [REED_NEWT], [MUD_CRAB, CROSS_GOOSE]]),
        (MapIds.POST_ROAD, 2, [[HEDGE_BOAR], [TIPSY_WASP, TIPSY_WASP, TIPSY_WASP], [BUTTON_MAGPIE, BUTTON_MAGPIE], [MUD_CRAB, MUD_CRAB, REED_NEWT]]),
        (MapIds.WATER_CAVES, 2, [[CURTAIN_THIEF, CURTAIN_THIEF], [LEDGE_LIZARD, POUNCE_SPIDER], [CURTAIN_THIEF, LEDGE_LIZARD], [CURTAIN_CHIEF, CURTAIN_THIEF]]),
        (MapIds.HOARD, 2, [[CURTAIN_CHIEF, CURTAIN_THIEF, CURTAIN_THIEF], [CURTAIN_THIEF, CURTAIN_THIEF, POUNCE_SPIDER]]),
        (MapIds.QUARRY, 2, [[KOBOLD_DIGGER, KOBOLD_DIGGER], [KOBOLD_DIGGER, KOBOLD_NURSE]]),
        (MapIds.KOBOLD_DEEP, 2, [[KOBOLD_DIGGER, KOBOLD_NURSE, KOBOLD_DIGGER], [DEEP_SLEEPWALKER, DEEP_SLEEPWALKER], [DEEP_SLEEPWALKER, KOBOLD_NURSE]]),
        (MapIds.ARDEL_HALLS, 3, [[BAILIFFS_PIKE, BAILIFFS_BLADE, BAILIFFS_BLADE], [BAILIFFS_BLADE, BAILIFFS_BLADE, BAILIFFS_PIKE]]),
        (MapIds.ARDEL_CELLS, 3, [[GREEN_SLIME, GREEN_SLIME, GREEN_SLIME]]),
        (MapIds.BLOOD_FOREST, 3, [[VAMPIRE_SPIDER, VAMPIRE_SPIDER], [SILVER_SERPENT, SILVER_SERPENT, STARING_EYE], [VAMPIRE_SPIDER, SILVER_SERPENT],
            [VAMPIRE_SPIDER]]),
        (MapIds.RED_HOLLOW, 3, [[VAMPIRE_SPIDER, VAMPIRE_SPIDER, SILVER_SERPENT], [STARING_EYE, STARING_EYE], [CANDLE_WISP, CANDLE_WISP, CANDLE_WISP]]),
        (MapIds.HALLOW_CELLARS, 4, [[FOOTMAN, FOOTMAN, CANDLE_WISP], [FOOTMAN, CANDLE_WISP, CANDLE_WISP], [FOOTMAN, STARING_EYE, SILVER_SERPENT]]),
        (MapIds.NORWICK, 4, [[NIRO_SKUNK, PLAINS_WOLF, PLAINS_WOLF], [SPITTING_LILY, SPITTING_LILY, NIRO_SKUNK],
            [PLAINS_WOLF, PLAINS_WOLF, PLAINS_WOLF], [BUTTON_MAGPIE, PLAINS_WOLF, PLAINS_WOLF]]),
        (MapIds.NIRO_THICKET, 4, [[SPITTING_LILY, NIRO_SKUNK, SPITTING_LILY], [NIRO_SKUNK, SPITTING_LILY, PLAINS_WOLF],
            [SPITTING_LILY, SPITTING_LILY, SPITTING_LILY]]),
        (MapIds.GULLY, 4, [[GULLY_HAWK, GULLY_HAWK, OLD_GULLY_HAWK], [BEAR_CUB], [GULLY_PHANTOM, GULLY_PHANTOM, GULLY_HAWK], [BEAR_CUB, GULLY_HAWK]]),
        (MapIds.SORTING_HALL, 4, [[INK_EEL, INK_EEL, HARBOUR_WITCHLIGHT], [HARBOUR_WITCHLIGHT, HARBOUR_WITCHLIGHT, HARBOUR_WITCHLIGHT], [INK_EEL, INK_EEL, INK_EEL]]),
        (MapIds.SNOW_PASS, 4, [[OSTREY_GHOST, OSTREY_GHOST, BLUE_SLIME], [BLUE_SLIME, BLUE_SLIME, BLUE_SLIME], [OSTREY_GHOST, OSTREY_CHOIR]]),
        (MapIds.LUMBER_ROOM, 4, [[OSTREY_GHOST, OSTREY_CHOIR, OSTREY_GHOST], [OSTREY_CHOIR, OSTREY_CHOIR]]),
        (MapIds.UNDER_THE_SNOW, 4, [[UNKEPT_PROMISE, OSTREY_GHOST], [BLUE_SLIME, BLUE_SLIME, OSTREY_CHOIR], [OSTREY_GHOST, OSTREY_GHOST, OSTREY_CHOIR]]),
        (MapIds.UMBRATH, 4, [[ROLLING_BADGER, ROLLING_BADGER, MOUNTAIN_GOAT], [ACID_LLAMA, CRYING_HERON, MOUNTAIN_GOAT],
            [OLD_HEDGE_BOAR, OLD_HEDGE_BOAR, CRYING_HERON], [MOUNTAIN_GOAT, MOUNTAIN_GOAT, MOUNTAIN_GOAT]]),
        (MapIds.SKY_STEPS, 4, [[SUN_SPRITE, WATER_SPRITE, EARTH_SPRITE], [WATER_SPRITE, WATER_SPRITE, TIRED_SPIRIT]]),
        (MapIds.HOLY_LAND, 4, [[SUN_SPRITE, TIRED_SPIRIT, WATER_SPRITE], [EARTH_SPRITE, WATER_SPRITE, TIRED_SPIRIT], [KOBOLD_ON_HOLIDAY, KOBOLD_ON_HOLIDAY]]),
        (MapIds.CAVE_OF_LIFE, 4, [[FIRE_SPRITE, FLAME_LIZARD, WAX_GOBLIN], [WAX_GOBLIN, WAX_GOBLIN, RED_SLIME], [RED_SLIME, RED_SLIME, FIRE_SPRITE],
            [FLAME_LIZARD, FLAME_LIZARD]]),
        (MapIds.STARWAY, 4, [[RED_BEAR, GREEN_BEAR, PALE_BEAR], [PATCHWORK_BEAR, PATCHWORK_BEAR, GREEN_BEAR],
            [CRYSTAL_CRAB, CRYSTAL_CRAB, CRYSTAL_CRAB], [RED_BEAR, PATCHWORK_BEAR]]),
        (MapIds.VELHARTH, 4, [[BANSHEE, PAPER_WARTHOG, PAPER_WARTHOG], [STACK_ALLIGATOR, PAPER_WARTHOG]]),
        (MapIds.DROWNED_STACKS, 4, [[STACK_ALLIGATOR, STACK_ALLIGATOR, BANSHEE], [LOOSE_HORROR, LOOSE_HORROR, BANSHEE], [PAPER_WARTHOG, PAPER_WARTHOG, LOOSE_HORROR]]),
        (MapIds.BARE_MERE, 4, [[GREAT_REED_NEWT, GREAT_MUD_CRAB, DROWNED_WORD], [DROWNED_WORD, DROWNED_WORD, DROWNED_WORD],
            [GREAT_MUD_CRAB, GREAT_MUD_CRAB, GREAT_REED_NEWT], [LOOSE_HORROR, DROWNED_WORD]]),
    ];

    /// <summary>Those that the story sends. Hardly anybody runs from these.</summary>
    private static readonly (int Id, int BattleMap, int[] Enemies)[] BOSSES =
    [
        (TroopIds.NASH_IN_AMBREN, 155, [NASH_IN_AMBREN]),
        (TroopIds.BUTTONS, 156, [BUTTONS]),
        (TroopIds.FRAGILE, 151, [FRAGILE, FLOATING_POTION]),
        (TroopIds.WYVERN, 186, [WYVERN]),
        (TroopIds.TILLY_HARE, 157, [TILLY_HARE]),
        (TroopIds.ARGER, 158, [ARGER, HEAD_CLERK]),
        (TroopIds.CRISP, 160, [CRISP]),
        (TroopIds.ZIAM, 161, [ZIAM]),
        (TroopIds.COLD_HEN, 162, [COLD_HEN]),
        (TroopIds.SICK_HEN, 162, [SICK_HEN]),
        (TroopIds.CROSS_HEN, 162, [CROSS_HEN]),
        (TroopIds.BASILISK, 188, [BASILISK]),
        (TroopIds.CADMIA_WASP, 163, [CADMIA_WASP]),
        (TroopIds.CAPTAIN_BRAND, 164, [CAPTAIN_BRAND, RUM_MATE, BOMB_MATE]),
        (TroopIds.CHEFS, 185, [CHEF_CLEAVE, CHEF_SKEWER, CHEF_BASH, CHEF_WHIP]),
        (TroopIds.RIRIMISU_FAMILY, 165, [RIRI, MIRI, MISU, SUMI, RIMI, AUNT_RIRIMISU]),
        (TroopIds.OCTAVIA, 166, [OCTAVIA, ARM_FOR_WARRIORS, ARM_FOR_BARDS, ARM_FOR_ARCHERS, ARM_FOR_MAGES]),
        (TroopIds.NASH_ON_THE_PIER, 182, [NASH_ON_THE_PIER]),
        (TroopIds.RETURNED_LETTERS, 170, [RETURN_TO_SENDER, RETURN_TO_SENDER, RETURN_TO_SENDER]),
        (TroopIds.NIGHT_WATCHMAN, 168, [NIGHT_WATCHMAN]),
        (TroopIds.NASH_HELD_UP, 169, [NASH_HELD_UP]),
        (TroopIds.FIRST_SHOUT, 171, [FIRST_SHOUT]),
        (TroopIds.INSPECTOR_OF_AIRMAIL, 175, [INSPECTOR_OF_AIRMAIL]),
        (TroopIds.WAX_WURM, 173, [WAX_WURM]),
        (TroopIds.MARANDA, 174, [MARANDA, JAR_OF_SUMMER, JAR_OF_THUNDER, JAR_OF_LANDSLIDES, JAR_OF_WINTER]),
        (TroopIds.ORIEL, 187, [ORIEL, CLOCKWORK_HUSBAND]),
        (TroopIds.LOST_PROPERTY, 178, [LOST_PROPERTY, LOST_POTION, LOST_SHIELD, LOST_SWORD, LOST_STAFF]),
        (TroopIds.THE_FILE, 189, [THE_FILE]),
        (TroopIds.THE_STAMP, 189, [THE_STAMP]),
        (TroopIds.THE_SEAL, 189, [THE_SEAL]),
        (TroopIds.NASH_AT_THE_DOOR, 179, [NASH_AT_THE_DOOR]),
        (TroopIds.LOUDEST_SILENCE, 358, [LOUDEST_SILENCE]),
        (TroopIds.BARAMON, 181, [BARAMON]),
        // Viewers send these; the fight is wherever the party stands.
        (TroopIds.UNINVITED_GUEST, 0, [UNINVITED_GUEST]),
        (TroopIds.OLD_GRUMBLE, 0, [OLD_GRUMBLE]),
        (TroopIds.UNINVITED_GUEST_MET_ALONE, 0, [UNINVITED_GUEST_MET_ALONE]),
        (TroopIds.OLD_GRUMBLE_MET_ALONE, 0, [OLD_GRUMBLE_MET_ALONE]),
        (TroopIds.OLD_GRUMBLE_AT_HOME, 361, [OLD_GRUMBLE, RED_BEAR, GREEN_BEAR]),
    ];

    /// <summary>Losing the race is no disgrace.</summary>
    private static readonly int[] MAY_BE_LOST = [TroopIds.TILLY_HARE];

    /// <summary>What the viewers send may be more than a lone carrier can take.</summary>
    private static readonly int[] MAY_BE_FLED =
        [TroopIds.UNINVITED_GUEST, TroopIds.OLD_GRUMBLE, TroopIds.UNINVITED_GUEST_MET_ALONE, TroopIds.OLD_GRUMBLE_MET_ALONE];

    /// <summary>Who won is not known otherwise.</summary>
    private static readonly (int Troop, int Switch)[] TELLS_WHO_WON = [(TroopIds.TILLY_HARE, 683)];

    public static IEnumerable<Troop> ToRecords(IReadOnlyList<EnemyInfo> enemies) =>
    [
        .. BOSSES.Select(row => new Troop
        {
            Id = row.Id,
            Name = NameOf(row.Enemies, enemies),
            MapId = row.BattleMap,
            DisallowEscape = !MAY_BE_FLED.Contains(row.Id),
            NoGameOverOnDefeated = MAY_BE_LOST.Contains(row.Id),
            SetSwitchOnVictory = Array.Exists(TELLS_WHO_WON, tells => tells.Troop == row.Id),
            SwitchToSetOnVictory = Array.Find(TELLS_WHO_WON, tells => tells.Troop == row.Id).Switch,
            Enemies = Members(row.Enemies),
        }),
        .. ORDINARY.SelectMany(map => map.Enemies.Select((members, i) => new Troop
        {
            Id = FIRST + A_MAP * map.Map + i,
            Name = NameOf(members, enemies),
            ReduceEnemiesBasedOnPartySize = map.Party > 1,
            ExpectedPartySize = map.Party,
            Enemies = Members(members),
        })),
    ];

    private static TroopEnemy[] Members(int[] ids) => [.. ids.Select(id => new TroopEnemy { EnemyId = id })];

    private static string NameOf(int[] ids, IReadOnlyList<EnemyInfo> enemies) =>
        string.Join(", ", ids.Select(id => enemies.First(enemy => enemy.Id == id).Name));
}
