using static Quillmere.EnemyIds;

namespace Quillmere.Workshop.Data;

/// <summary>
/// An arena's markers lie on a grid and are drawn by lot. Who belongs to a picture that was composed has a place of their own:
/// the middle of the cell's lower edge, on a screen of 320 x 240 whose command window begins at x 119 and whose gauges at y 183.
/// </summary>
internal static class BossPlaces
{
    /// <summary>Below every marker's depth, so that whoever is sent for stands in front.</summary>
    private const int BEHIND_MARKERS = 26800;

    /// <summary>The siphons take their depth from Nash, and must lie over those whom they bind.</summary>
    private const int BEFORE_THE_PARTY = 27100;

    private static readonly Dictionary<int, (int X, int Y)> _places = new()
    {
        [NASH_IN_AMBREN] = (66, 164),
        [NASH_ON_THE_PIER] = (68, 162),
        [NASH_HELD_UP] = (60, 172),
        [NASH_AT_THE_DOOR] = (70, 132),
        [TILLY_HARE] = (66, 166),
        [ARGER] = (40, 98),
        [HEAD_CLERK] = (94, 136),
        [CRISP] = (60, 168),
        [ZIAM] = (62, 170),
        [CAPTAIN_BRAND] = (56, 145),
        [RUM_MATE] = (22, 181),
        [BOMB_MATE] = (97, 181),
        [CHEF_CLEAVE] = (34, 132),
        [CHEF_SKEWER] = (89, 131),
        [CHEF_WHIP] = (28, 182),
        [CHEF_BASH] = (84, 181),
        [RIRI] = (20, 114),
        [AUNT_RIRIMISU] = (58, 113),
        [MISU] = (96, 115),
        [SUMI] = (20, 162),
        [MIRI] = (58, 163),
        [RIMI] = (95, 161),
        [OCTAVIA] = (62, 149),
        [ARM_FOR_ARCHERS] = (17, 150),
        [ARM_FOR_MAGES] = (101, 150),
        [ARM_FOR_WARRIORS] = (32, 180),
        [ARM_FOR_BARDS] = (88, 180),
        [NIGHT_WATCHMAN] = (62, 166),
        [INSPECTOR_OF_AIRMAIL] = (60, 160),
        [MARANDA] = (60, 165),
        [JAR_OF_SUMMER] = (17, 142),
        [JAR_OF_THUNDER] = (104, 140),
        [JAR_OF_LANDSLIDES] = (26, 180),
        [JAR_OF_WINTER] = (98, 180),
        [ORIEL] = (30, 146),
        [CLOCKWORK_HUSBAND] = (76, 178),
        [BARAMON] = (46, 150),
        [UNINVITED_GUEST] = (62, 166),
        [BASILISK] = (56, 168),
        [OLD_GRUMBLE] = (58, 146),
        [OLD_GRUMBLE_AT_HOME] = (58, 146),
        [FRAGILE] = (43, 136),
        [WAX_WURM] = (62, 144),
        [LOUDEST_SILENCE] = (62, 152),
        [LOST_PROPERTY] = (56, 140),
        [LOST_POTION] = (19, 180),
        [LOST_SHIELD] = (50, 182),
        [LOST_SWORD] = (78, 182),
        [LOST_STAFF] = (104, 176),
    };

    /// <summary>Others stand before their feet, where the bar of a great blow would be. It crosses their own bodies instead, so high on the screen.</summary>
    private static readonly Dictionary<int, int> _bars = new()
    {
        [FRAGILE] = 126, [LOST_PROPERTY] = 120, [WAX_WURM] = 82, [MARANDA] = 143, [BARAMON] = 126, [OLD_GRUMBLE_AT_HOME] = 116,
    };

    public static void Place(EnemyInfo enemy)
    {
        if (!_places.TryGetValue(enemy.Id, out var place))
            return;
        // Zero would mean "no place".
        enemy.FixedPositionX = place.X - enemy.AnimationCellWidth / 2 is var left and not 0 ? left : 1;
        enemy.FixedPositionY = place.Y;
        enemy.FixedPositionZ = enemy.Id == NASH_HELD_UP ? BEFORE_THE_PARTY : BEHIND_MARKERS + place.Y;
    }

    /// <summary>Of a picture that has been placed, counted from its middle.</summary>
    public static int? BarOf(EnemyInfo enemy) =>
        _bars.TryGetValue(enemy.Id, out int y) ? y - (enemy.FixedPositionY - enemy.AnimationCellHeight / 2) : null;
}
