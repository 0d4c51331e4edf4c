namespace Quillmere;

/// <summary>The places of the adventure. The numbers stand in scripts and saves and never change.</summary>
public static class MapIds
{
    // Ambren and the road to it
    public const int LOFT = 219, POST_HOUSE = 10, PARCEL_CELLAR = 12, AMBREN = 9, INN = 11, BAKERY = 17, TAILOR = 19, UNDER_AMBREN = 13,
        ORCHARDS = 15, CIDER_HOUSE = 16, LOW_SHORE = 18;

    // The Post Road, the Springs and the Quarry
    public const int POST_ROAD = 14, SPRINGS = 22, DARK_ROOMS = 23, WATER_CAVES = 24, HOARD = 26, QUARRY = 25, KOBOLD_DEEP = 27, WYVERNS_SHELF = 28;

    // Castle Ardel
    public const int ARDEL = 37, ARDEL_HALLS = 38, ARDEL_CELLS = 39, COUNTING_HOUSE = 40, FORECAST_TOWER = 41;

    // The Blood Forest and House Hallow
    public const int BLOOD_FOREST = 243, RED_HOLLOW = 244, HALLOW_HOUSE = 245, GALLERY = 246, HALLOW_CELLARS = 247, COACH_ROAD = 248;

    // Brenna's shop and Dian's Gully
    public const int BRENNAS = 51, WORKSHOP = 52, GULLY = 53, STATUE_GARDEN = 54;

    // Norwick
    public const int NORWICK = 101, CADMIA_HOLLOW = 102, DRY_SHIP = 103, BELOW_DECKS = 104, NIRO_THICKET = 105, TOVAS_BAY = 92;

    // Pelluna
    public const int PELLUNA = 107, PELLUNA_BRANCH = 108, DARK_INN = 112, TABLE_OF_SIX = 109, KITCHENS = 110, SORTING_HALL = 111;

    // Ostrey
    public const int SNOW_PASS = 78, OSTREY = 79, FEAST_HALL = 80, OSTREY_STORES = 83, LUMBER_ROOM = 84, CHURCHYARD = 81, UNDER_THE_SNOW = 82;

    // Umbrath and the Holy Land
    public const int UMBRATH = 200, SKY_STEPS = 93, HOLY_LAND = 94, WEATHER_OFFICE = 95, CLOUD_STORE = 98, CAVE_OF_LIFE = 96, WAX_HEART = 97;

    // The Starway and Velharth
    public const int STARWAY = 99, OBSERVATORY = 100, VELHARTH = 190, ARCHIVE = 191, DROWNED_STACKS = 192, THREE_SEALS = 193, KITCHEN_DOOR = 194,
        ILSES_KITCHEN = 195;

    // The mere, and the morning after
    public const int BARE_MERE = 201, SILL = 202, UNSAID = 203, HEAD_OFFICE = 204, LONG_TABLE = 205, WEDNESDAY = 316, BREAKFAST = 315;

    // Inside the letters, and what is remembered
    public const int LETTER_1 = 218, LETTER_2 = 286, LETTER_3 = 287, LETTER_4 = 288, LETTER_5 = 289, LETTER_6 = 293, LETTER_7 = 294, LETTER_8 = 295,
        REPLY = 337, THE_PASS_THEN = 297;
}
