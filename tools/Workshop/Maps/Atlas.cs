/*
 * Holds the table of the game's maps and finds a map's entry by its number. Each Area carries
 * plain facts, and from Kind, Chipset, IsOutside and HasSnow it works out whether rain falls on
 * the map or is heard in it, so a change to one of these four can change the rain too. Atlas lists
 * the areas, groups them by Id once when the class is first set up, and Find is the way in. The
 * names in capitals come from MapIds; Town, World, Dungeon and None are kinds from MapType.
 */
using static Quillmere.MapIds;
using static Quillmere.MapType;

namespace Quillmere.Workshop.Maps;

/// <summary>What kind of place a map is: its light, its music, where its fights take place, and where it lies in the world.</summary>
/// <param name="Chipset">1 village and road, 2 indoors, 3 caves, 4 quarry … All are walked on alike.</param>
/// <param name="Tune">What is played; without a name the music of the last map goes on.</param>
/// <param name="Fights">The battle map.</param>
/// <param name="X">On the picture of the world, its upper left corner.</param>
internal sealed record Area(int Id, string Name, MapType Kind, int Chipset, string Tune, int Fights, int X, int Y)
{
    /// <summary>Under the sky: the hour colours it.</summary>
    public bool IsOutside { get; init; }

    /// <summary>What is in the air.</summary>
    public string Weather { get; init; } = "";

    /// <summary>The hour, for weather that needs the sun.</summary>
    public int? WeatherEndsAt { get; init; }

    /// <summary>
    /// Keeps the rain away both outside and in, so rooms in a snowed-in place need it as well:
    /// Feast Hall is a Town indoors with chipset 2, and without this it would hear the rain as
    /// Ambren Inn does. Nothing is passed on from the map around a room, so each entry has to set
    /// it for itself. It is apart from Weather, which says what is in the air: Under the Snow has
    /// the one without the other, while Snow Pass has both.
    /// </summary>
    public bool HasSnow { get; init; }

    /// <summary>Not the snow, nor what lies above the clouds or has weather of its own from the Starway on.</summary>
    public bool GetsTheRain => IsOutside && Kind != None && !HasSnow && Chipset <= 11;

    /// <summary>A room in which one hears it.</summary>
    public bool HearsTheRain => !IsOutside && Kind == Town && !HasSnow && Chipset <= 11;

    /// <summary>Creatures roam here, so the audience may send some, too.</summary>
    public bool HasPolls { get; init; }

    /// <summary>How many pixels of the world's picture a tile takes. Long ways are drawn shorter than they are.</summary>
    public float PixelsATile { get; init; } = 3;
}

/// <summary>All maps of the game, region by region.</summary>
internal static class Atlas
{
    // Two that were given one number by mistake are named by the map room.
    private static readonly ILookup<int, Area> _areas = new Area[]
    {
        new(LOFT, "Sorting Loft", Town, 2, "", 151, 560, 1376),
        new(POST_HOUSE, "Post House", Town, 2, "Four O'Clock", 151, 560, 1376),
        new(PARCEL_CELLAR, "Parcel Cellar", Dungeon, 3, "", 151, 594, 1384),
        new(AMBREN, "Ambren", Town, 1, "Four O'Clock", 155, 471, 1342) { IsOutside = true },
        new(INN, "Ambren Inn", Town, 2, "Four O'Clock", 151, 510, 1376),
        new(BAKERY, "Bakery", Town, 2, "Four O'Clock", 151, 525, 1376),
        new(TAILOR, "Tailor's", Town, 2, "Four O'Clock", 151, 480, 1376),
        new(UNDER_AMBREN, "Under Ambren", Town, 2, "Four O'Clock", 151, 510, 1376),
        new(ORCHARDS, "Orchards", World, 1, "Windfalls", 150, 229, 1045) { IsOutside = true, HasPolls = true },
        new(LETTER_1, "The First Letter", None, 14, "Inside A Letter", 155, 310, 1120),
        new(LETTER_2, "The Second Letter", None, 14, "Inside A Letter", 153, 569, 865),
        new(CIDER_HOUSE, "Cider House", Town, 2, "Windfalls", 151, 314, 1140),
        new(LOW_SHORE, "Low Shore", World, 1, "Low Water", 152, 350, 975) { IsOutside = true, HasPolls = true, Weather = "Haze", WeatherEndsAt = 20 },

        new(POST_ROAD, "Post Road", World, 1, "Post Road", 155, 520, 1062) { IsOutside = true, HasPolls = true },
        new(SPRINGS, "Springs", Town, 1, "Warm Springs", 155, 794, 1054) { IsOutside = true, Weather = "Steam" },
        new(DARK_ROOMS, "Dark Rooms", Town, 2, "Warm Springs", 151, 824, 1124),
        new(WATER_CAVES, "Water Caves", Dungeon, 3, "Curtain Thieves", 153, 899, 1087),
        new(HOARD, "Curtain Hoard", Dungeon, 3, "Curtain Thieves", 360, 905, 1080),
        new(QUARRY, "Quarry", World, 4, "Red Seam", 154, 549, 846) { IsOutside = true, HasPolls = true, PixelsATile = 1.5f },
        new(KOBOLD_DEEP, "Kobold Deep", Dungeon, 3, "Red Seam", 153, 569, 865),
        new(ARDEL, "Castle Ardel", Town, 5, "Castle Ardel", 157, 810, 920) { IsOutside = true, PixelsATile = 1 },
        new(ARDEL_HALLS, "Ardel Halls", Dungeon, 5, "Castle Ardel", 183, 826, 932),
        new(ARDEL_CELLS, "Ardel Cells", Dungeon, 5, "Back Pay", 184, 826, 932),
        new(COUNTING_HOUSE, "Counting House", Dungeon, 5, "Back Pay", 158, 826, 932),
        new(FORECAST_TOWER, "Forecast Tower", Town, 5, "Forecast Fair", 151, 856, 932),
        new(LETTER_3, "The Third Letter", None, 14, "Inside A Letter", 157, 826, 932),
        new(WYVERNS_SHELF, "Wyvern's Shelf", World, 4, "Red Seam", 186, 552, 814) { IsOutside = true, Weather = "Gusts", PixelsATile = 1.5f },
        new(BLOOD_FOREST, "Blood Forest", World, 6, "Under Red Leaves", 159, 293, 820) { IsOutside = true, HasPolls = true },
        new(RED_HOLLOW, "Red Hollow", World, 6, "Under Red Leaves", 159, 200, 860) { IsOutside = true, Weather = "Fireflies" },
        new(HALLOW_HOUSE, "Hallow House", Town, 7, "House Hallow", 160, 340, 850),
        new(GALLERY, "Gallery", Town, 7, "House Hallow", 160, 340, 850),
        new(HALLOW_CELLARS, "Hallow Cellars", Dungeon, 7, "House Hallow", 161, 340, 850),
        new(COACH_ROAD, "Coach Road", World, 6, "Hare Express", 159, 205, 880) { IsOutside = true, PixelsATile = 1.4f },
        new(LETTER_4, "The Fourth Letter", None, 14, "Inside A Letter", 160, 340, 850),

        new(BARE_MERE, "Bare Mere", World, 13, "Midnight", 180, 480, 590) { IsOutside = true, HasPolls = true },
        new(SILL, "The Sill", Dungeon, 13, "Midnight", 362, 606, 690),
        new(UNSAID, "The Unsaid", Dungeon, 14, "The Unsaid", 181, 610, 704),
        new(HEAD_OFFICE, "Head Office Isle", Town, 13, "Midnight", 180, 567, 620) { IsOutside = true, PixelsATile = 1 },
        new(LONG_TABLE, "Long Table", Town, 7, "Midnight", 180, 583, 630),
        new(REPLY, "The Reply", None, 14, "", 181, 610, 704),
        new(WEDNESDAY, "Wednesday", Town, 1, "", 180, 567, 620) { IsOutside = true, Weather = "Dew", PixelsATile = 1 },
        new(BREAKFAST, "Breakfast", Town, 7, "Wednesday", 180, 583, 630),

        new(NORWICK, "Norwick Plains", World, 8, "The Sea Left", 177, 1249, 1170) { IsOutside = true, HasPolls = true, PixelsATile = 2 },
        new(CADMIA_HOLLOW, "Cadmia Hollow", World, 8, "Paper Wings", 163, 1262, 1090) { IsOutside = true, PixelsATile = 2 },
        new(DRY_SHIP, "Dry Ship", World, 8, "Ship On Land", 164, 1352, 1190) { IsOutside = true, PixelsATile = 1.5f },
        new(BELOW_DECKS, "Below Decks", Dungeon, 8, "Ship On Land", 164, 1376, 1206),
        new(NIRO_THICKET, "Niro Thicket", World, 8, "Paper Wings", 163, 1250, 1290) { IsOutside = true, HasPolls = true, Weather = "Fireflies" },

        new(UMBRATH, "Umbrath", World, 11, "Umbrath", 171, 850, 540) { IsOutside = true, HasPolls = true },
        new(HOLY_LAND, "Holy Land", Town, 11, "Holiday Land", 172, 865, 239) { IsOutside = true, HasPolls = true, Weather = "Warm Mist" },
        new(WEATHER_OFFICE, "Weather Office", Town, 11, "Forecast Fair", 172, 934, 260),
        new(CLOUD_STORE, "Cloud Store", Town, 11, "Forecast Fair", 174, 751, 268),
        new(SKY_STEPS, "Sky Steps", World, 30, "Airmail", 175, 730, 235) { IsOutside = true },
        new(CAVE_OF_LIFE, "Cave of Life", Dungeon, 12, "Wax And Fire", 173, 988, 275),
        new(WAX_HEART, "Wax Heart", Dungeon, 12, "Wax And Fire", 173, 998, 275),
        new(LETTER_7, "The Seventh Letter", None, 14, "Inside A Letter", 174, 751, 268),
        new(TOVAS_BAY, "Tova's Bay", None, 8, "", 177, 1352, 1190) { IsOutside = true, PixelsATile = 1.5f },

        new(SNOW_PASS, "Snow Pass", World, 10, "Snow Before Dark", 167, 410, 860) { IsOutside = true, HasSnow = true, HasPolls = true, Weather = "Snow" },
        new(OSTREY, "Ostrey", Town, 10, "", 168, 422, 754) { IsOutside = true, HasSnow = true, Weather = "Snow", PixelsATile = 2 },
        new(FEAST_HALL, "Feast Hall", Town, 2, "One Evening", 359, 470, 778) { HasSnow = true },
        new(OSTREY_STORES, "Ostrey Stores", Town, 2, "One Evening", 359, 470, 778) { HasSnow = true },
        new(LUMBER_ROOM, "Lumber Room", Town, 2, "One Evening", 359, 470, 778) { HasSnow = true },
        new(CHURCHYARD, "Churchyard", Town, 10, "", 169, 744, 682) { IsOutside = true, HasSnow = true, Weather = "Snow", PixelsATile = 2 },
        new(UNDER_THE_SNOW, "Under the Snow", Dungeon, 10, "Snow Before Dark", 170, 494, 778) { HasSnow = true },
        new(LETTER_6, "The Sixth Letter", None, 14, "Inside A Letter", 167, 484, 790) { HasSnow = true },
        new(THE_PASS_THEN, "The Pass, Six Years Ago", None, 14, "Inside A Letter", 167, 450, 872) { HasSnow = true },

        new(BRENNAS, "Brenna's Shop", Town, 1, "Brenna's Hammer", 162, 216, 413) { IsOutside = true },
        new(WORKSHOP, "Workshop", Town, 2, "Brenna's Hammer", 162, 270, 434),
        new(GULLY, "Dian's Gully", World, 4, "Gully Wind", 162, 200, 280) { IsOutside = true, HasPolls = true, Weather = "Gusts" },
        new(STATUE_GARDEN, "Statue Garden", Dungeon, 3, "Gully Wind", 188, 281, 304),

        new(PELLUNA, "Pelluna", Town, 9, "Pelluna Lights", 182, 135, 119) { IsOutside = true, PixelsATile = 2.4f },
        new(PELLUNA_BRANCH, "Pelluna Branch", Town, 2, "Pelluna Lights", 151, 140, 130),
        new(DARK_INN, "The Dark Inn", Town, 2, "Pelluna Lights", 151, 145, 185),
        new(TABLE_OF_SIX, "Table of Six", Town, 2, "Table Of Six", 165, 190, 170),
        new(KITCHENS, "Kitchens", Dungeon, 2, "Table Of Six", 185, 190, 170),
        new(SORTING_HALL, "Drowned Sorting Hall", Dungeon, 9, "Pigeonholes", 166, 220, 150),
        new(LETTER_5, "The Fifth Letter", None, 14, "Inside A Letter", 165, 190, 170),

        new(STARWAY, "North Starway", World, 30, "Starway", 176, 800, 120) { IsOutside = true, HasPolls = true },
        new(OBSERVATORY, "Observatory", Dungeon, 30, "Starway", 187, 872, 198),
        new(VELHARTH, "Velharth", Town, 31, "The Archive", 357, 657, 44) { IsOutside = true, PixelsATile = 2 },
        new(ARCHIVE, "Archive", Dungeon, 31, "The Archive", 178, 705, 60),
        new(DROWNED_STACKS, "Drowned Stacks", Dungeon, 31, "The Archive", 178, 705, 60),
        new(THREE_SEALS, "Three Seals", Dungeon, 31, "The Archive", 189, 705, 60),
        new(KITCHEN_DOOR, "Kitchen Door", Town, 31, "Kitchen Door", 179, 756, 50) { IsOutside = true, PixelsATile = 1 },
        new(ILSES_KITCHEN, "Ilse's Kitchen", Town, 2, "Kitchen Door", 179, 756, 50),
        new(LETTER_8, "The Last Letter", None, 14, "Inside A Letter", 179, 756, 50),
    }.ToLookup(area => area.Id);

    /// <summary>
    /// A lookup answers an unknown number with an empty group instead of throwing, so
    /// FirstOrDefault gives null and the exception can name the number. It also takes several areas
    /// under one number, where a dictionary built the same way would throw. Then the one listed
    /// first is returned, so the order of the table counts for such a pair, and the later one is
    /// not reached from here. Only the number tells maps apart: Kobold Deep and The Second Letter,
    /// for one, share the spot 569, 865. Callers never get null.
    /// </summary>
    public static Area Find(int id) => _areas[id].FirstOrDefault() ?? throw new KeyNotFoundException($"Map {id} is not in the atlas.");
}
