using Quillmere.Tests.Story;
using static Quillmere.MapIds;
using static Quillmere.TroopIds;

namespace Quillmere.Tests;

/// <summary>How one fight went.</summary>
/// <param name="Orders">Given to all heroes together.</param>
/// <param name="Cost">All that the party has suffered, as a share of its HP.</param>
/// <param name="Lowest">What the hero who came closest to falling had left, as a share of the hero's HP.</param>
/// <param name="IsAmbush">Somebody has fallen before they could do anything.</param>
internal readonly record struct Bout(bool IsWon, int Rounds, int Orders, double Cost, double Lowest, bool IsAmbush);

/// <summary>A party, rested and with a few potions, meets a chapter's troops again and again.</summary>
internal sealed class Trial : IDisposable
{
    public const int LONGEST_FIGHT = 40;

    private const int POINTS_A_LEVEL = 10;
    private const int SMALL_POTION = 42, LARGE_POTION = 1217, REVIVAL = 1214;

    /// <summary>For each chapter: the maps whose ordinary troops belong to it, the bosses of the main road, and those beside it.</summary>
    public static readonly (int[] Maps, int[] Bosses, int[] Optional)[] CHAPTERS =
    [
        ([PARCEL_CELLAR, ORCHARDS, LOW_SHORE], [BUTTONS], [UNINVITED_GUEST, OLD_GRUMBLE]),
        ([POST_ROAD, WATER_CAVES, HOARD, QUARRY, KOBOLD_DEEP], [HOARD_CHIEF], [WYVERN, FRAGILE, UNINVITED_GUEST, OLD_GRUMBLE]),
        ([ARDEL_HALLS, ARDEL_CELLS], [TILLY_HARE, ARGER], [UNINVITED_GUEST, OLD_GRUMBLE]),
        ([BLOOD_FOREST, RED_HOLLOW, HALLOW_CELLARS], [CRISP], []),
        ([NORWICK, NIRO_THICKET], [CAPTAIN_BRAND], [CADMIA_WASP, UNINVITED_GUEST, OLD_GRUMBLE]),
        ([GULLY, SORTING_HALL], [COLD_HEN, SICK_HEN, CROSS_HEN, CHEFS, RIRIMISU_FAMILY], [BASILISK, OCTAVIA]),
        ([SNOW_PASS, UNDER_THE_SNOW, LUMBER_ROOM], [RETURNED_LETTERS, NIGHT_WATCHMAN, NASH_HELD_UP], [ZIAM]),
        ([UMBRATH, SKY_STEPS, HOLY_LAND, CAVE_OF_LIFE], [FIRST_SHOUT, WAX_WURM, INSPECTOR_OF_AIRMAIL, MARANDA], []),
        ([STARWAY, VELHARTH, DROWNED_STACKS], [ORIEL, LOST_PROPERTY, THE_FILE, THE_STAMP, THE_SEAL, NASH_AT_THE_DOOR], [OLD_GRUMBLE_AT_HOME]),
        ([BARE_MERE], [LOUDEST_SILENCE, BARAMON], []),
    ];

    /// <summary>The fights that Nash has to win, by chapter.</summary>
    public static readonly Dictionary<int, int> LESSONS = new() { [0] = NASH_IN_AMBREN, [5] = NASH_ON_THE_PIER };

    /// <summary>In the order of joining: each of the first chapters brings one.</summary>
    private static readonly int[] HEROES = [1, 2, 4, 3];

    /// <summary>The best that can be forged in a chapter, if somebody has put all they have into it.</summary>
    private static readonly int[] TIERS = [1, 2, 2, 2, 2, 3, 3, 3, 4, 4];

    private readonly int _chapter;
    private readonly Fight _fight;
    private readonly IReadOnlyList<Encounter> _road;

    /// <summary>The ready-made party for the middle of a chapter.</summary>
    public Trial(int chapter, DifficultyMode difficulty = DifficultyMode.Normal)
        : this(chapter, new Fight(preset: chapter + 1, difficulty), road: [])
    {
    }

    private Trial(int chapter, Fight fight, IReadOnlyList<Encounter> road) => (_chapter, _fight, _road) = (chapter, fight, road);

    public IEnumerable<Troop> OrdinaryTroops => CHAPTERS[_chapter].Maps.SelectMany(map =>
        Database.Troops.Where(troop => !troop.DisallowEscape && MapOf(troop.Id) == map && !CHAPTERS[_chapter].Bosses.Contains(troop.Id)));

    public IEnumerable<string> Complaints => _fight.Complaints;

    private GameActor[] Everybody => field ??= MainData.PlayerData.Party;

    /// <summary>
    /// Those who have come on the main road without ever fighting for experience. They grow as they did there, so the troops want
    /// to be met in their order, and bosses last.
    /// </summary>
    /// <param name="isForged">They wear the best that can be had by now.</param>
    public static Trial OfTravellers(int chapter, DifficultyMode difficulty = DifficultyMode.Normal, bool isForged = false)
    {
        var battles = MainRoad.EndOf(chapter).Battles;
        var trial = new Trial(chapter, new Fight(MainRoad.Before(chapter).Listen().Game, difficulty), battles);
        MainData.PlayerData.TutorialsViewed = Enum.GetValues<Tutorials>();
        foreach (int hero in HEROES.Take(chapter + 1))
            MainData.PlayerData.AddActor(hero);
        if (isForged)
            foreach (var hero in MainData.PlayerData.Party)
                foreach (var slot in CharacterStats.Slots)
                    while (hero.GetUpgradeForSlot(slot) is { } better && better.Tier <= TIERS[chapter])
                        hero.EquipItem(better.Id);
        return trial;
    }

    /// <summary>The party has fought more than it had to, and has put it all into power and defence.</summary>
    public Trial Ahead(int levels)
    {
        foreach (var member in MainData.PlayerData.Party)
            Grow(member, levels, power: 0.5, defense: 0.5);
        return this;
    }

    /// <param name="player">One of <see cref="SensiblePlayer"/>'s.</param>
    public Bout Play(int troopId, int seed, Func<PlayerBattler, Order> player)
    {
        Pack(_chapter < 4 ? SMALL_POTION : LARGE_POTION, 3);
        Pack(REVIVAL, _chapter == 0 ? 0 : 2);
        MainData.PlayerData.UltBarChargePercentage = 0;
        var battle = Meet(troopId, seed).Battle;
        double hp = battle.Players.Sum(static member => member.BattlerStats.MaxHp);
        int orders = 0;
        double lowest = 1;
        bool isAmbush = false;
        var fresh = battle.Players.ToHashSet<Battler>();
        _fight.Until(() => Watch() || IsWon() || IsLost() || _fight.Round > LONGEST_FIGHT, Command, seconds: 3600);
        double suffered = _fight.Hits.Where(static hit => hit is { Battler: PlayerBattler, Amount: > 0 }).Sum(static hit => hit.Amount);
        return new(IsWon(), _fight.Round, orders, suffered / hp, lowest, isAmbush);

        void Command(PlayerBattler hero)
        {
            orders++;
            fresh.Remove(hero);
            player(hero).GiveTo(hero);
        }

        bool Watch()
        {
            foreach (var hero in battle.Players)
            {
                lowest = Math.Min(lowest, (double)hero.BattlerStats.Hp / hero.BattlerStats.MaxHp);
                isAmbush |= hero.IsDead && fresh.Contains(hero);
            }
            return false;
        }

        // Before the victory, which would make the party stronger.
        bool IsWon() => troopId == BARAMON ? _fight.Enemy.AI.Defeated : battle.Enemies.All(static enemy => enemy.IsDead);

        // In Ostrey the dead sing everybody up again.
        bool IsLost() => troopId != NIGHT_WATCHMAN && battle.ValidPlayers.Count == 0;
    }

    /// <summary>The fight has just begun, at the level at which the road leads to it.</summary>
    public Fight Meet(int troopId, int seed)
    {
        var troop = Database.Troops.Find(troopId)!;
        CatchUp(troopId);
        // Some are met before everybody has joined.
        Muster(troop.ReduceEnemiesBasedOnPartySize ? troop.ExpectedPartySize : Everybody.Length);
        Dice.Seed(seed);
        return _fight.Against(troop, troop.MapId > 0 ? null : Fight.MEADOW);
    }

    public void Dispose() => _fight.Dispose();

    private static int MapOf(int troop) => (troop - 1000) / 10;

    private static void Grow(GameActor member, int levels, double power, double defense, double agility = 0, double wisdom = 0)
    {
        member.AddExperience(GameActor.ExperienceAt(member.Level + levels) - member.Experience, skipLevelUpScreen: true);
        member.BasePower += (int)(levels * POINTS_A_LEVEL * power);
        member.BaseDefense += (int)(levels * POINTS_A_LEVEL * defense);
        member.BaseAgility += (int)(levels * POINTS_A_LEVEL * agility);
        member.BaseWisdom += (int)(levels * POINTS_A_LEVEL * wisdom);
    }

    /// <summary>To the level at which the road has led to this troop, or else to its map.</summary>
    private void CatchUp(int troop)
    {
        if ((_road.FirstOrDefault(met => met.Troop == troop) ?? _road.FirstOrDefault(met => MapOf(met.Troop) == MapOf(troop))) is not { Level: var level })
            return;
        foreach (var member in MainData.PlayerData.Party.Where(member => member.Level < level))
            if (Reader.POINTS[member.BaseClass] is [var power, var defense, var agility, var wisdom])
                Grow(member, level - member.Level, power / 10.0, defense / 10.0, agility / 10.0, wisdom / 10.0);
    }

    private void Muster(int heroes)
    {
        foreach (var (place, member) in Everybody.Index())
            if (place < heroes)
                MainData.PlayerData.AddActor(member.ActorId);
            else
                MainData.PlayerData.RemoveActor(member.ActorId);
    }

    private static void Pack(int item, int amount)
    {
        var player = MainData.PlayerData;
        if (amount > player.TotalOfItem(item))
            player.AddItem(item, amount - player.TotalOfItem(item));
    }
}
