/*
 * Builds the troop records, the groups of enemies that are fought together, from two sources: the
 * fixed table of bosses here and the fights in Encounters.All. ToRecords turns both into Troop
 * objects; Members fills in who stands there, and NameOf makes the troop's name out of the
 * finished enemies' own names. The enemies must therefore be built before the troops. Three small
 * lists beside the table, looked up by troop id, hold the exceptions for fleeing, losing and
 * telling who won.
 */
using static Quillmere.EnemyIds;

namespace Quillmere.Workshop.Data;

/// <summary>Who is met together, and where it is fought out.</summary>
internal static class Troops
{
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
        (TroopIds.CADMIA_WASP, 163, [CADMIA_WASP, CADMIA_WASP, CADMIA_WASP]),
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
        (TroopIds.OLD_GRUMBLE_AT_HOME, 361, [OLD_GRUMBLE_AT_HOME, RED_BEAR, GREEN_BEAR]),
    ];

    /// <summary>Losing the race is no disgrace.</summary>
    private static readonly int[] MAY_BE_LOST = [TroopIds.TILLY_HARE];

    /// <summary>What the viewers send may be more than a lone carrier can take.</summary>
    private static readonly int[] MAY_BE_FLED = [TroopIds.UNINVITED_GUEST, TroopIds.OLD_GRUMBLE];

    /// <summary>Who won is not known otherwise.</summary>
    private static readonly (int Troop, int Switch)[] TELLS_WHO_WON = [(TroopIds.TILLY_HARE, 683)];

    /// <summary>
    /// The list is filled at once, bosses first. A boss can't be fled unless MAY_BE_FLED has its
    /// id, so OLD_GRUMBLE lets the party go and OLD_GRUMBLE_AT_HOME doesn't. For a troop that
    /// TELLS_WHO_WON lacks, Array.Find gives a pair of zeros, so its switch is 0 and
    /// SetSwitchOnVictory is false; TILLY_HARE gets true and 683. The encounters set none of this,
    /// and no map. They say instead how many heroes they are meant for, and ask to be reduced by
    /// party size only if that is more than one.
    /// </summary>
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
        .. Encounters.All.Select(fight => new Troop
        {
            Id = fight.Troop,
            Name = NameOf(fight.Enemies, enemies),
            ReduceEnemiesBasedOnPartySize = fight.Heroes > 1,
            ExpectedPartySize = fight.Heroes,
            Enemies = Members(fight.Enemies),
        }),
    ];

    /// <summary>
    /// One entry for each id, in the table's order. An id given again is one more enemy:
    /// CADMIA_WASP stands in its row three times and so becomes three.
    /// </summary>
    private static TroopEnemy[] Members(int[] ids) => [.. ids.Select(id => new TroopEnemy { EnemyId = id })];

    /// <summary>
    /// Joins the names in the order of the ids and repeats them for enemies of the same kind. First
    /// throws if an id isn't among the enemies, so a troop with an unknown member stops ToRecords
    /// instead of going out with a gap in its name.
    /// </summary>
    private static string NameOf(int[] ids, IReadOnlyList<EnemyInfo> enemies) =>
        string.Join(", ", ids.Select(id => enemies.First(enemy => enemy.Id == id).Name));
}
