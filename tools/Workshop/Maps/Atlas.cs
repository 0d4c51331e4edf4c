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
    private static readonly Dictionary<int, Area> _areas = new Area[]
    {
        new(219, "Sorting Loft", Town, 2, "", 151, 560, 1376),
        new(10, "Post House", Town, 2, "Four O'Clock", 151, 560, 1376),
        new(12, "Parcel Cellar", Dungeon, 3, "", 151, 594, 1384),
        new(9, "Ambren", Town, 1, "Four O'Clock", 155, 471, 1342) { IsOutside = true },
        new(11, "Ambren Inn", Town, 2, "Four O'Clock", 151, 510, 1376),
        new(17, "Bakery", Town, 2, "Four O'Clock", 151, 525, 1376),
        new(19, "Tailor's", Town, 2, "Four O'Clock", 151, 480, 1376),
        new(13, "Under Ambren", Town, 2, "Four O'Clock", 151, 510, 1376),
        new(15, "Orchards", World, 1, "Windfalls", 150, 229, 1045) { IsOutside = true, HasPolls = true },
        new(218, "The First Letter", None, 14, "Inside A Letter", 155, 310, 1120),
        new(286, "The Second Letter", None, 14, "Inside A Letter", 153, 569, 865),
        new(16, "Cider House", Town, 2, "Windfalls", 151, 314, 1140),
        new(18, "Low Shore", World, 1, "Low Water", 152, 350, 975) { IsOutside = true, HasPolls = true, Weather = "Haze", WeatherEndsAt = 20 },

        new(14, "Post Road", World, 1, "Post Road", 155, 520, 1062) { IsOutside = true, HasPolls = true },
        new(22, "Springs", Town, 1, "Warm Springs", 155, 794, 1054) { IsOutside = true, Weather = "Steam" },
        new(23, "Dark Rooms", Town, 2, "Warm Springs", 151, 824, 1124),
        new(24, "Water Caves", Dungeon, 3, "Curtain Thieves", 153, 899, 1087),
        new(26, "Curtain Hoard", Dungeon, 3, "Curtain Thieves", 360, 905, 1080),
        new(25, "Quarry", World, 4, "Red Seam", 154, 549, 846) { IsOutside = true, HasPolls = true, PixelsATile = 1.5f },
        new(27, "Kobold Deep", Dungeon, 3, "Red Seam", 153, 569, 865),
        new(37, "Castle Ardel", Town, 5, "Castle Ardel", 157, 810, 920) { IsOutside = true, PixelsATile = 1 },
        new(38, "Ardel Halls", Dungeon, 5, "Castle Ardel", 183, 826, 932),
        new(39, "Ardel Cells", Dungeon, 5, "Back Pay", 184, 826, 932),
        new(40, "Counting House", Dungeon, 5, "Back Pay", 158, 826, 932),
        new(41, "Forecast Tower", Town, 5, "Forecast Fair", 151, 856, 932),
        new(287, "The Third Letter", None, 14, "Inside A Letter", 157, 826, 932),
        new(28, "Wyvern's Shelf", World, 4, "Red Seam", 186, 552, 814) { IsOutside = true, Weather = "Gusts", PixelsATile = 1.5f },
        new(243, "Blood Forest", World, 6, "Under Red Leaves", 159, 293, 820) { IsOutside = true, HasPolls = true },
        new(244, "Red Hollow", World, 6, "Under Red Leaves", 159, 200, 860) { IsOutside = true, Weather = "Fireflies" },
        new(245, "Hallow House", Town, 7, "House Hallow", 160, 340, 850),
        new(246, "Gallery", Town, 7, "House Hallow", 160, 340, 850),
        new(247, "Hallow Cellars", Dungeon, 7, "House Hallow", 161, 340, 850),
        new(248, "Coach Road", World, 6, "Hare Express", 159, 205, 880) { IsOutside = true, PixelsATile = 1.4f },
        new(288, "The Fourth Letter", None, 14, "Inside A Letter", 160, 340, 850),

        new(201, "Bare Mere", World, 13, "Midnight", 180, 480, 590) { IsOutside = true, HasPolls = true },
        new(202, "The Sill", Dungeon, 13, "Midnight", 358, 606, 690),
        new(203, "The Unsaid", Dungeon, 14, "The Unsaid", 181, 610, 704),
        new(204, "Head Office Isle", Town, 13, "Midnight", 180, 567, 620) { IsOutside = true, PixelsATile = 1 },
        new(205, "Long Table", Town, 7, "Midnight", 180, 583, 630),
        new(337, "The Reply", None, 14, "", 181, 610, 704),
        new(316, "Wednesday", Town, 1, "", 180, 567, 620) { IsOutside = true, Weather = "Dew", PixelsATile = 1 },
        new(315, "Breakfast", Town, 7, "Wednesday", 180, 583, 630),

        new(101, "Norwick Plains", World, 8, "The Sea Left", 177, 1249, 1170) { IsOutside = true, HasPolls = true, PixelsATile = 2 },
        new(102, "Cadmia Hollow", World, 8, "Paper Wings", 163, 1262, 1090) { IsOutside = true, PixelsATile = 2 },
        new(103, "Dry Ship", World, 8, "Ship On Land", 164, 1352, 1190) { IsOutside = true, PixelsATile = 1.5f },
        new(104, "Below Decks", Dungeon, 8, "Ship On Land", 164, 1376, 1206),
        new(105, "Niro Thicket", World, 8, "Paper Wings", 163, 1250, 1290) { IsOutside = true, HasPolls = true, Weather = "Fireflies" },

        new(200, "Umbrath", World, 11, "Umbrath", 171, 850, 540) { IsOutside = true, HasPolls = true },
        new(94, "Holy Land", Town, 11, "Holiday Land", 172, 865, 239) { IsOutside = true, HasPolls = true, Weather = "Warm Mist" },
        new(95, "Weather Office", Town, 11, "Forecast Fair", 172, 934, 260),
        new(98, "Cloud Store", Town, 11, "Forecast Fair", 174, 751, 268),
        new(93, "Sky Steps", World, 30, "Airmail", 175, 730, 235) { IsOutside = true },
        new(96, "Cave of Life", Dungeon, 12, "Wax And Fire", 173, 988, 275),
        new(97, "Wax Heart", Dungeon, 12, "Wax And Fire", 173, 998, 275),
        new(294, "The Seventh Letter", None, 14, "Inside A Letter", 174, 751, 268),
        new(92, "Tova's Bay", None, 8, "", 177, 1352, 1190) { IsOutside = true, PixelsATile = 1.5f },

        new(78, "Snow Pass", World, 10, "Snow Before Dark", 167, 410, 860) { IsOutside = true, HasSnow = true, HasPolls = true, Weather = "Snow" },
        new(79, "Ostrey", Town, 10, "", 168, 422, 754) { IsOutside = true, HasSnow = true, Weather = "Snow", PixelsATile = 2 },
        new(80, "Feast Hall", Town, 2, "One Evening", 359, 470, 778) { HasSnow = true },
        new(83, "Ostrey Stores", Town, 2, "One Evening", 359, 470, 778) { HasSnow = true },
        new(84, "Lumber Room", Town, 2, "One Evening", 359, 470, 778) { HasSnow = true },
        new(81, "Churchyard", Town, 10, "", 169, 744, 682) { IsOutside = true, HasSnow = true, Weather = "Snow", PixelsATile = 2 },
        new(82, "Under the Snow", Dungeon, 10, "Snow Before Dark", 170, 494, 778) { HasSnow = true },
        new(293, "The Sixth Letter", None, 14, "Inside A Letter", 167, 484, 790) { HasSnow = true },
        new(297, "The Pass, Six Years Ago", None, 14, "Inside A Letter", 167, 450, 872) { HasSnow = true },

        new(51, "Brenna's Shop", Town, 1, "Brenna's Hammer", 162, 216, 413) { IsOutside = true },
        new(52, "Workshop", Town, 2, "Brenna's Hammer", 162, 270, 434),
        new(53, "Dian's Gully", World, 4, "Gully Wind", 162, 200, 280) { IsOutside = true, HasPolls = true, Weather = "Gusts" },
        new(54, "Statue Garden", Dungeon, 3, "Gully Wind", 188, 281, 304),

        new(107, "Pelluna", Town, 9, "Pelluna Lights", 182, 135, 119) { IsOutside = true, PixelsATile = 2.4f },
        new(108, "Pelluna Branch", Town, 2, "Pelluna Lights", 151, 140, 130),
        new(112, "The Dark Inn", Town, 2, "Pelluna Lights", 151, 145, 185),
        new(109, "Table of Six", Town, 2, "Table Of Six", 165, 190, 170),
        new(110, "Kitchens", Dungeon, 2, "Table Of Six", 185, 190, 170),
        new(111, "Drowned Sorting Hall", Dungeon, 9, "Pigeonholes", 166, 220, 150),
        new(289, "The Fifth Letter", None, 14, "Inside A Letter", 165, 190, 170),

        new(99, "North Starway", World, 30, "Starway", 176, 800, 120) { IsOutside = true, HasPolls = true },
        new(100, "Observatory", Dungeon, 30, "Starway", 187, 872, 198),
        new(190, "Velharth", Town, 31, "The Archive", 357, 639, 4) { IsOutside = true },
        new(191, "Archive", Dungeon, 31, "The Archive", 178, 705, 30),
        new(192, "Drowned Stacks", Dungeon, 31, "The Archive", 178, 705, 30),
        new(193, "Three Seals", Dungeon, 31, "The Archive", 189, 705, 30),
        new(194, "Kitchen Door", Town, 31, "Kitchen Door", 179, 756, 20) { IsOutside = true, PixelsATile = 1 },
        new(195, "Ilse's Kitchen", Town, 2, "Kitchen Door", 179, 756, 20),
        new(295, "The Last Letter", None, 14, "Inside A Letter", 179, 756, 20),
    }.ToDictionary(area => area.Id);

    public static Area Find(int id) => _areas.TryGetValue(id, out var area) ? area : throw new KeyNotFoundException($"Map {id} is not in the atlas.");
}
