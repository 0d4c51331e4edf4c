namespace Quillmere;

/// <summary>A place that the party can travel to at once, after it has been there.</summary>
/// <param name="MapPositionX">On the painted map, in its own pixels from its upper left corner.</param>
/// <param name="Variable">Scripts unlock the place with it.</param>
/// <param name="TeleportDestinationMapId">The map that the party arrives on, and the tile there.</param>
public sealed record MapTeleportLocation(
    int Id, string Name, int MapPositionX, int MapPositionY, int Variable,
    int TeleportDestinationMapId, int TeleportDestinationMapX, int TeleportDestinationMapY, bool IsSnowMap = false)
{
    private static readonly MapTeleportLocation[] ALL =
    [
        new(1, "Ambren", 483, 1360, 322, MapIds.AMBREN, 4, 6),
        new(2, "Castle Ardel", 849, 904, 323, MapIds.ARDEL, 53, 18),
        new(3, "Blood Forest", 326, 931, 324, MapIds.BLOOD_FOREST, 11, 37),
        new(4, "Holy Land", 922, 290, 325, MapIds.HOLY_LAND, 19, 17),
        new(5, "Velharth", 675, 40, 326, MapIds.VELHARTH, 12, 14),
        new(6, "Orchards", 256, 1069, 327, MapIds.ORCHARDS, 9, 8),
        new(7, "Quarry", 570, 987, 329, MapIds.QUARRY, 14, 95),
        new(8, "Norwick Plains", 1267, 1186, 330, MapIds.NORWICK, 9, 8),
        new(9, "Pelluna", 174, 143, 331, MapIds.PELLUNA, 13, 8),
        new(10, "Springs", 815, 1069, 332, MapIds.SPRINGS, 7, 5),
        new(11, "Brenna's Shop", 261, 614, 333, MapIds.BRENNAS, 15, 67),
        new(12, "Ostrey", 526, 796, 328, MapIds.OSTREY, 52, 21, IsSnowMap: true),
    ];

    /// <summary>As it is now; those in the snow come last.</summary>
    public static MapTeleportLocation[] FindUnlocked() =>
        Array.FindAll(ALL, static location => MainData.GetVariable(location.Variable) == MainData.TELEPORTER_UNLOCKED);
}
