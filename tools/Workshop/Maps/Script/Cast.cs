using Quillmere.Workshop.Fighters;

namespace Quillmere.Workshop.Maps;

/// <summary>What a face shows, in the order of the face sheets. People with one row there have the first four.</summary>
internal enum Face
{
    Calm, Glad, Cross, Surprised, Smiling, Sad, Angry, EyesShut, Talking, Doubtful, Laughing, Frightened, Tired, Crying, Determined, Dreaming,
}

/// <summary>Somebody, as the sheets know them: a figure to walk about, and a row of faces to talk with.</summary>
/// <param name="Sheet">Of the figures, eight on each.</param>
/// <param name="Faces">Without one, the words stand alone.</param>
internal sealed record Figure(string Sheet, int Number, string Faces = "", int Row = 0)
{
    private const int FACES_IN_A_ROW = 4;

    /// <summary>The heroes have a sheet of faces each.</summary>
    public bool IsHero { get; init; }

    /// <summary>A sleeper has one face, and <see cref="Row"/> is its number.</summary>
    public bool Sleeps { get; init; }

    public int FaceNumber(Face face) => IsHero ? (int)face
        : Sleeps ? Row
        : (int)face < FACES_IN_A_ROW ? Row * FACES_IN_A_ROW + (int)face
        : throw new ArgumentException($"{Faces} {Row} has no {face} face.");
}

/// <summary>Everyone who has a name or a trade, and where to find their pictures.</summary>
internal static class Cast
{
    public static readonly Figure
        Duvo = new("Duvo", 0, "Duvo") { IsHero = true },
        Aldric = new("Heroes", 1, "Aldric") { IsHero = true },
        Mira = new("Heroes", 2, "Mira") { IsHero = true },
        Corin = new("Heroes", 3, "Corin") { IsHero = true };

    public static readonly Figure
        MaTully = new("Ambren", 0, "Ambren", 0), Nash = new("Ambren", 1, "Ambren", 1), Sella = new("Ambren", 2, "Ambren", 2),
        Wenzel = new("Ambren", 3, "Ambren", 3),
        Bess = new("Ambren", 4, "Orchards", 3), Greta = new("Ambren", 5), Baker = new("Ambren", 6), BakersBoy = new("Ambren", 7);

    public static readonly Figure
        GranPell = new("Orchards", 0, "Orchards", 0), OldQuince = new("Orchards", 1, "Orchards", 1), Pell = new("Orchards", 2), Quince = new("Orchards", 3),
        PellsGirl = new("Orchards", 4), QuincesBoy = new("Orchards", 5), CiderMaker = new("Orchards", 6), Oswin = new("Orchards", 7, "Quarry", 3);

    public static readonly Figure
        Hobb = new("Springs", 0, "Springs", 0), Jory = new("Springs", 1, "Springs", 1), Thief = new("Springs", 2, "Springs", 2),
        OtherThief = new("Springs", 3, "Springs", 2),
        Mayor = new("Springs", 4, "Springs", 3);

    public static readonly Figure
        Dorrick = new("Quarry", 0, "Quarry", 0), Wick = new("Quarry", 1, "Quarry", 2), Quarryman = new("Quarry", 2), OtherQuarryman = new("Quarry", 3),
        Nib = new("Quarry", 4, "Quarry", 1), Kobold = new("Quarry", 5), OtherKobold = new("Quarry", 6), ThirdKobold = new("Quarry", 7),
        Mabel = new("Sleepless", 0), Ottil = new("Sleepless", 1), Sculptor = new("Sleepless", 2), Carter = new("Sleepless", 3);

    /// <summary>Four guests in what they would sleep in.</summary>
    public static readonly Figure[] Guests = [.. Enumerable.Range(4, 4).Select(number => new Figure("Sleepless", number))];

    public static readonly Figure
        Arger = new("Castle", 0, "Castle", 0), Tilly = new("Castle", 1, "Castle", 1), Dot = new("Castle", 2, "Castle", 2),
        Gisla = new("Castle", 3, "Castle", 3),
        Pike = new("Castle", 4), Blade = new("Castle", 5), Debtor = new("Castle", 6), Actress = new("Castle", 7);

    public static readonly Figure
        LadyHallow = new("Forest", 0, "Forest", 0), Crisp = new("Forest", 1, "Forest", 1), Ziam = new("Forest", 2, "Forest", 2),
        Brenna = new("Forest", 3, "Forest", 3),
        Footman = new("Forest", 4), LordHallow = new("Forest", 5), Cousin = new("Forest", 6), OtherCousin = new("Forest", 7);

    /// <summary>The five of the Red Hollow.</summary>
    public static readonly Figure[] Cousins = [.. Enumerable.Range(0, 5).Select(number => new Figure("Cousins", number))];

    public static readonly Figure
        Tova = new("Norwick", 0, "Norwick", 0), Brand = new("Norwick", 1, "Norwick", 1), Anselm = new("Norwick", 2, "Norwick", 2),
        Gull = new("Norwick", 3, "Norwick", 3), BrandWithTheBag = new("Robber", 0, "Norwick", 1),
        Bomber = new("Norwick", 4, "Helpers", 1), Pirate = new("Norwick", 5), OtherPirate = new("Norwick", 6), CabinBoy = new("Norwick", 7);

    public static readonly Figure
        Octavia = new("Pelluna", 0, "Pelluna", 0), Whip = new("Pelluna", 1, "Pelluna", 1), Aunt = new("Pelluna", 2, "Pelluna", 2),
        Postmistress = new("Pelluna", 3, "Pelluna", 3),
        Cook = new("Pelluna", 4, "Brigade", 3), Waiter = new("Pelluna", 5), Guest = new("Pelluna", 6), OtherGuest = new("Pelluna", 7);

    /// <summary>The rest of the brigade, and the cook's brothers and sisters.</summary>
    public static readonly Figure
        Cleave = new("Brigade", 0, "Brigade", 0), Skewer = new("Brigade", 1, "Brigade", 1), Bash = new("Brigade", 2, "Brigade", 2),
        Miri = new("Brigade", 4, "Brigade", 3), Misu = new("Brigade", 5, "Brigade", 3),
        Sumi = new("Brigade", 6, "Brigade", 3), Rimi = new("Brigade", 7, "Brigade", 3);

    public static readonly Figure
        Ilse = new("Velharth", 0, "Velharth", 0), Doorkeeper = new("Velharth", 1), Ferrywoman = new("Velharth", 2), Boatman = new("Velharth", 3),
        Enquiries = new("Velharth", 4), Indexer = new("Velharth", 5), Blotter = new("Velharth", 6), SmallestClerk = new("Velharth", 7);

    /// <summary>Ostrey. Renzo has as many faces as a hero.</summary>
    public static readonly Figure
        Ane = new("Ostrey", 0, "Ostrey", 0), Renzo = new("Ostrey", 1, "Renzo") { IsHero = true }, Storekeeper = new("Ostrey", 2),
        Reeve = new("Ostrey", 3), Liv = new("Ostrey", 4), Pekka = new("Ostrey", 5), Fiddler = new("Ostrey", 6), SoupCook = new("Ostrey", 7);

    public static readonly Figure
        WeatherClerk = new(HolyLandFolk.SHEET, 0, "Holy Land", 0), Goatherd = new(HolyLandFolk.SHEET, 1), SmallCloud = new(HolyLandFolk.SHEET, 5),
        CrossCloud = new(HolyLandFolk.SHEET, 6), PostmanOfLongAgo = new(HolyLandFolk.SHEET, 7);

    /// <summary>Three in bathrobes.</summary>
    public static readonly Figure[] Pilgrims = [.. Enumerable.Range(2, 3).Select(number => new Figure(HolyLandFolk.SHEET, number))];

    /// <summary>Nash on the pier, in the churchyard, and when his bag is empty.</summary>
    public static readonly Figure
        NashGreying = new("Far Roads", 0, "Last Round", 0), NashGrey = new("Far Roads", 1, "Last Round", 1), NashOld = new("Far Roads", 2, "Last Round", 2);

    public static readonly Figure
        Watchman = new("Far Roads", 4, "Far Roads", 0), Inspector = new("Far Roads", 5, "Far Roads", 1), Maranda = new("Far Roads", 6, "Far Roads", 2),
        Oriel = new("Far Roads", 7, "Far Roads", 3), Husband = new("Brigade", 3, "Helpers", 0), Baramon = new("Far Roads", 3, "Last Round", 3);

    public static readonly Figure
        Hen = new("Animals", 0), Goose = new("Animals", 1), Cat = new("Animals", 2), Duck = new("Animals", 3), Butterfly = new("Animals", 4),
        Moth = new("Animals", 5), Bat = new("Animals", 6),
        Buttons = new("Animals", 7, "Orchards", 2);

    /// <summary>Who is seen asleep. Newcomers go to the end, for maps know a figure by its place.</summary>
    public static readonly (Figure Who, bool Sits)[] Sleepers =
    [
        (Mayor, true), (Arger, false), (Tilly, true), (Crisp, false), (Ziam, true), (BrandWithTheBag, true),
        (Whip, true), (Cleave, false), (Skewer, false), (Bash, false), (Inspector, false), (Oriel, true),
        (Aunt, true), (Cook, true), (Miri, true), (Misu, true), (Sumi, true), (Rimi, true), (Octavia, false),
    ];

    /// <summary>Brothers and sisters share one.</summary>
    public static readonly (string Faces, int Row)[] SleepingFaces = [.. Sleepers.Select(one => (one.Who.Faces, one.Who.Row)).Distinct()];

    public static Figure Asleep(Figure who) => Array.FindIndex(Sleepers, one => one.Who == who) is >= 0 and var place
        ? new($"Sleepers {place / 8 + 1}", place % 8, "Sleepers", Array.IndexOf(SleepingFaces, (who.Faces, who.Row))) { Sleeps = true }
        : throw new ArgumentException($"{NameOf(who)} has not been drawn asleep.");

    /// <summary>As scripts call them, and with them the tests: "Nash", "MaTully".</summary>
    public static string NameOf(Figure who) =>
        Array.Find(typeof(Cast).GetFields(), field => who.Equals(field.GetValue(null)))?.Name ?? $"{who.Sheet} {who.Number}";

    /// <summary>Whoever roams a map and is cross: "Mud Crab", "Tipsy Wasp".</summary>
    public static Figure Creature(string name)
    {
        var (sheet, number) = FieldCreatures.Find(name);
        return new(sheet, number);
    }

    public static readonly Figure Pernel = new("Head Office", 0, "Head Office", 0);

    /// <summary>Her staff, from 1 to 7.</summary>
    public static Figure Elf(int number) => new(Pernel.Sheet, number);

    /// <summary>Who wrote the first letter, the second … up to the eighth.</summary>
    public static Figure Writer(int letter) => new("Writers", letter - 1);

    /// <summary>Passers-by, from 0 to 31. No two look the same; 5, 11, 17 … are children.</summary>
    public static Figure Villager(int number) => new($"Villagers{number / 8 + 1}", number % 8);

    /// <summary>Bathers in sun hats, quarrymen, kobolds: whoever fills the rest of a place's sheet.</summary>
    public static Figure Of(string sheet, int number) => new(sheet, number);
}
