namespace Quillmere.Workshop.Data;

/// <summary>Who is met together, and where it is fought out. On map m the ordinary troops are number 1000 + 10 m and on.</summary>
internal static class Troops
{
    private const int FIRST = 1000, A_MAP = 10, NASH = 47;

    /// <param name="Party">How many heroes the troops are meant for. Fewer heroes meet fewer enemies.</param>
    private static readonly (int Map, int Party, int[][] Enemies)[] ORDINARY =
    [
        (12, 1, [[1], [2], [1, 1], [1, 2]]),
        (15, 1, [[3], [5], [3, 3], [3, 5]]),
        (18, 1, [[9], [10], [9, 3]]),
        (14, 2, [[141], [5, 5, 5], [230, 230], [9, 9, 10]]),
        (24, 2, [[4, 4], [6, 7], [4, 6], [184, 4]]),
        (26, 2, [[184, 4, 4], [4, 4, 7]]),
        (25, 2, [[25, 25], [25, 8]]),
        (27, 2, [[25, 8, 25], [11, 11], [11, 8]]),
        (38, 3, [[12, 13, 13], [13, 13, 12]]),
        (39, 3, [[407, 407, 407]]),
        (243, 3, [[910, 910], [14, 14, 15], [910, 14], [910]]),
        (244, 3, [[910, 910, 14], [15, 15], [17, 17, 17]]),
        (247, 4, [[16, 16, 17], [16, 17, 17], [16, 15, 14]]),
        (101, 4, [[20, 22, 22], [21, 21, 20], [22, 22, 22], [230, 22, 22]]),
        (105, 4, [[21, 20, 21], [20, 21, 22], [21, 21, 21]]),
        (53, 4, [[263, 263, 265], [18], [19, 19, 263], [18, 263]]),
        (111, 4, [[23, 23, 24], [24, 24, 24], [23, 23, 23]]),
        (78, 4, [[260, 260, 310], [310, 310, 310], [260, 269]]),
        (84, 4, [[260, 269, 260], [269, 269]]),
        (82, 4, [[266, 260], [310, 310, 269], [260, 260, 269]]),
        (200, 4, [[26, 26, 29], [27, 28, 29], [224, 224, 28], [29, 29, 29]]),
        (93, 4, [[30, 31, 32], [31, 31, 268]]),
        (94, 4, [[30, 268, 31], [32, 31, 268], [228, 228]]),
        (96, 4, [[33, 34, 35], [35, 35, 406], [406, 406, 33], [34, 34]]),
        (99, 4, [[36, 37, 38], [39, 39, 37], [40, 40, 40], [36, 39]]),
        (190, 4, [[41, 43, 43], [42, 43]]),
        (192, 4, [[42, 42, 41], [44, 44, 41], [43, 43, 44]]),
        (201, 4, [[222, 223, 45], [45, 45, 45], [223, 223, 222], [44, 45]]),
    ];

    /// <summary>Those that the story sends. Hardly anybody runs from these.</summary>
    private static readonly (int Id, int BattleMap, int[] Enemies)[] BOSSES =
    [
        (198, 155, [NASH]), (920, 156, [920]), (900, 151, [900, 630]),
        (194, 186, [194]), (218, 157, [218]), (101, 158, [101, 102]),
        (606, 160, [606]), (195, 161, [195]), (294, 162, [294]), (295, 162, [295]), (296, 162, [296]), (236, 188, [236]),
        (261, 163, [941]), (605, 164, [605, 701, 702]),
        (284, 185, [284, 285, 286, 287]), (255, 165, [255, 256, 257, 258, 259, 905]), (282, 166, [282, 278, 279, 280, 281]), (202, 182, [48]),
        (1002, 170, [1002, 1002, 1002]), (331, 168, [901]), (188, 169, [188]),
        (317, 171, [317]), (283, 175, [283]), (405, 173, [405]), (196, 174, [196, 275, 276, 277, 703]),
        (273, 187, [273, 274]), (267, 178, [267, 631, 632, 633, 634]), (291, 189, [291]), (292, 189, [292]), (293, 189, [293]), (600, 179, [600]),
        (297, 358, [297]), (224, 181, [302]),
        // Viewers send these; the fight is wherever the party stands.
        (334, 0, [46]), (335, 0, [1004]), (336, 0, [49]), (337, 0, [1005]), (1004, 361, [1004, 36, 37]),
    ];

    /// <summary>Losing the race is no disgrace.</summary>
    private static readonly int[] MAY_BE_LOST = [218];

    /// <summary>What the viewers send may be more than a lone carrier can take.</summary>
    private static readonly int[] MAY_BE_FLED = [334, 335, 336, 337];

    /// <summary>Who won is not known otherwise.</summary>
    private static readonly (int Troop, int Switch)[] TELLS_WHO_WON = [(218, 683)];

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
