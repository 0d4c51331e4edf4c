namespace Quillmere.Tests.Story;

/// <summary>The places of the adventure, region by region.</summary>
internal static class Maps
{
    internal const int LOFT = 219, POST_HOUSE = 10, PARCEL_CELLAR = 12, AMBREN = 9, ORCHARDS = 15, CIDER_HOUSE = 16, LOW_SHORE = 18;
    internal const int INN = 11, BAKERY = 17, TAILOR = 19, UNDER_AMBREN = 13;
    internal const int POST_ROAD = 14, SPRINGS = 22, DARK_ROOMS = 23, WATER_CAVES = 24, HOARD = 26, QUARRY = 25, KOBOLD_DEEP = 27, WYVERNS_SHELF = 28;
    internal const int ARDEL = 37, ARDEL_HALLS = 38, ARDEL_CELLS = 39, COUNTING_HOUSE = 40, FORECAST_TOWER = 41;
    internal const int BLOOD_FOREST = 243, RED_HOLLOW = 244, HALLOW_HOUSE = 245, GALLERY = 246, HALLOW_CELLARS = 247, COACH_ROAD = 248;
    internal const int BRENNAS = 51, WORKSHOP = 52, GULLY = 53, STATUE_GARDEN = 54;
    internal const int NORWICK = 101, CADMIA_HOLLOW = 102, DRY_SHIP = 103, BELOW_DECKS = 104, NIRO_THICKET = 105;
    internal const int PELLUNA = 107, PELLUNA_BRANCH = 108, DARK_INN = 112, TABLE_OF_SIX = 109, KITCHENS = 110, SORTING_HALL = 111;
    internal const int SNOW_PASS = 78, OSTREY = 79, FEAST_HALL = 80, CHURCHYARD = 81, UNDER_THE_SNOW = 82, LUMBER_ROOM = 84;
    internal const int UMBRATH = 200, HOLY_LAND = 94, WEATHER_OFFICE = 95, CLOUD_STORE = 98, SKY_STEPS = 93, CAVE_OF_LIFE = 96, WAX_HEART = 97;
    internal const int STARWAY = 99, OBSERVATORY = 100, VELHARTH = 190, ARCHIVE = 191, DROWNED_STACKS = 192, THREE_SEALS = 193, KITCHEN_DOOR = 194;
    internal const int ILSES_KITCHEN = 195;
    internal const int BARE_MERE = 201, SILL = 202, UNSAID = 203, HEAD_OFFICE = 204, LONG_TABLE = 205, WEDNESDAY = 316, BREAKFAST = 315;

    internal const int LETTER_1 = 218, LETTER_2 = 286, LETTER_3 = 287, LETTER_4 = 288, LETTER_5 = 289, LETTER_6 = 293, LETTER_7 = 294, LETTER_8 = 295;
    internal const int THE_PASS_THEN = 297, REPLY = 337;

    internal static readonly int[] LETTERS = [LETTER_1, LETTER_2, LETTER_3, LETTER_4, LETTER_5, LETTER_6, LETTER_7, LETTER_8, REPLY];
}
