using static Quillmere.Workshop.Maps.TimeOfDay;

namespace Quillmere.Workshop.Maps;

/// <summary>All places where one fights.</summary>
internal static partial class Arenas
{
    /// <summary>Along the gauges, for small things that are sent for while the large ones keep their places.</summary>
    private const string FRONT_ROW = "enemy 4,10 enemy 5,10 enemy 6,10 enemy 7,10 enemy 8,10 enemy 9,10";

    private const string COOKS = $"{FRONT_ROW} enemylarge 5,7 enemylarge 8,8 boss 7,7";

    /// <summary>Where the ground reaches far back, and large creatures can stand clear of each other.</summary>
    private const string DEEP = "enemy 5,5 enemy 8,7 enemy 5,9 boss 7,7";

    public static readonly Arena[] ALL =
    [
        new(150, "Meadow", Meadow, FROM_SUNSET),
        // Potions keep clear of the parcel that sends them.
        new(151, "Cellar", Cellar) { Enemies = "enemy 9,9 enemy 5,9 enemy 9,6 boss 7,7" },
        new(152, "Mud", Mud, FROM_SUNSET),
        new(153, "Cave", Cave),
        new(154, "White terraces", WhiteTerraces, FROM_SUNSET),
        new(155, "Road", Road, FROM_SUNSET),
        new(356, "Road after the rain", WetRoad),
        new DogYard(),
        new TillysRace(),
        new Reckoning { Enemies = "enemy 4,8 enemy 6,8 enemy 8,9 enemy 5,10 enemy 7,10 enemy 9,10 enemy 7,5 enemy 9,3 enemy 7,3 boss 5,4" },
        new(159, "Red woods", RedWoods, AFTER_SUNSET),
        new CrispsFight(),
        new ZiamsFight(),
        new(162, "Gully", hour => Gully(hour ?? Dusk), AFTER_DUSK),
        new(163, "Thicket", Thicket, AFTER_DUSK),
        new(177, "Gold plain", GoldPlain, AFTER_DUSK),
        new BrandsFight(),
        new CooksFight { Enemies = COOKS },
        new(166, "Sorting Hall",
            SortingHall) { Enemies = "enemylarge 5,6 enemylarge 8,6 enemylarge 5,9 enemylarge 8,9 enemy 5,6 enemy 8,8 enemy 5,9 boss 7,7" },
        new(182, "Pier", Pier),
        new(167, "Snow", Snow),
        new WatchmansFight(),
        // Nash's lifeline hangs over Aldric, and its siphons are drawn to reach Mira and Duvo just here.
        new NashsFight { Heroes = "aldric 17,8 duvo 21,8 mira 19,5 corin 21,5" },
        new TrapsFight(),
        new ShoutsFight { Enemies = DEEP },
        new(172, "Spa terraces", SpaTerraces),
        new WurmsFight(),
        new MarandasFight(),
        new InspectorsFight(),
        new(176, "Starway", Starway) { Enemies = DEEP },
        new PropertysFight(),
        new GateFight(),
        new(180, "Lake floor", LakeFloor) { Enemies = DEEP },
        new BaramonsFight { Enemies = "enemy 4,9 enemy 6,9 enemy 9,9 enemy 4,6 enemy 9,6 enemy 4,3 boss 6,6" },
        new(183, "Waiting hall", WaitingHall, AFTER_SUNSET) { Clock = (13, 3) },
        new(184, "Drains", Drains),
        new(185, "Kitchen", Kitchen) { Enemies = COOKS },
        new(186, "Eyrie", Eyrie, FROM_SUNSET),
        new OrielsFight(),
        new(188, "Tea lawn", TeaLawn),
        new DrakesFight(),
        new(357, "Flooded square", FloodedSquare),
        new SilencesFight { Enemies = "enemy 4,9 enemy 7,9 enemy 9,8 enemy 4,7 enemy 9,6 enemy 6,10 boss 7,7" },
        // The same ledge without the places of the swallowed words: whoever is larger would stand on each other there.
        new(362, "Sill", Ledge) { Enemies = DEEP },
        new(359, "Lumber room", LumberRoom),
        new(360, "Hoard", Hoard),
        new(361, "Star isle", StarIsle) { Enemies = "enemy 5,9 enemy 8,9 boss 7,7" },
    ];
}
