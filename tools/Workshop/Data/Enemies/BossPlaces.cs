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
    private const int NASH_HELD_UP = 188, BEFORE_THE_PARTY = 27100;

    private static readonly Dictionary<int, (int X, int Y)> _places = new()
    {
        [47] = (66, 164),
        [48] = (68, 162),
        [NASH_HELD_UP] = (60, 172),
        [600] = (70, 132),
        [218] = (66, 166),
        [101] = (40, 98),
        [102] = (94, 136),
        [606] = (60, 168),
        [195] = (62, 170),
        [605] = (56, 145),
        [701] = (22, 182),
        [702] = (97, 182),
        [284] = (34, 132),
        [285] = (89, 131),
        [287] = (28, 182),
        [286] = (84, 181),
        [255] = (20, 114),
        [905] = (58, 113),
        [257] = (96, 115),
        [258] = (20, 162),
        [256] = (58, 163),
        [259] = (95, 161),
        [282] = (62, 149),
        [280] = (17, 150),
        [281] = (101, 150),
        [278] = (32, 182),
        [279] = (88, 182),
        [901] = (62, 166),
        [283] = (60, 160),
        [196] = (60, 165),
        [275] = (17, 142),
        [276] = (104, 140),
        [277] = (26, 180),
        [703] = (98, 180),
        [273] = (30, 146),
        [274] = (76, 178),
        [302] = (46, 150),
        [46] = (62, 166),
        [49] = (62, 166),
        [236] = (56, 168),
        [1004] = (58, 146),
        [1005] = (58, 146),
        [900] = (43, 136),
        [941] = (62, 160),
        [405] = (62, 144),
        [297] = (62, 152),
        [267] = (56, 140),
        [631] = (19, 180),
        [632] = (50, 182),
        [633] = (78, 182),
        [634] = (104, 176),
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
}
