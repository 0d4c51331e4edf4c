namespace Quillmere.Tests;

/// <summary>How one fight went.</summary>
/// <param name="Cost">All that the party has suffered, as a share of its HP.</param>
internal readonly record struct Bout(bool IsWon, int Rounds, double Cost);

/// <summary>The party of a chapter, rested and with a few potions, meets that chapter's troops again and again.</summary>
internal sealed class Trial(int chapter, DifficultyMode difficulty = DifficultyMode.Normal) : IDisposable
{
    public const int LONGEST_FIGHT = 40;

    private const int WATCHMAN = 331, BARAMON = 224, POINTS_A_LEVEL = 10;
    private const int SMALL_POTION = 42, LARGE_POTION = 1217, REVIVAL = 1214;

    /// <summary>For each chapter: the maps whose ordinary troops belong to it, the bosses of the main road, and those beside it.</summary>
    public static readonly (int[] Maps, int[] Bosses, int[] Optional)[] CHAPTERS =
    [
        ([12, 15, 18], [920], []),
        ([14, 24, 25, 26, 27], [], [194, 900, 334, 335]),
        ([38, 39], [218, 101], [334, 335]),
        ([243, 244, 247], [606], []),
        ([101, 105], [605], [261, 334, 335]),
        ([53, 111], [255], [294, 295, 296, 236, 284, 282]),
        ([78, 82, 84], [1002, 331, 188], [195]),
        ([200, 93, 94, 96], [317, 283, 196], [405]),
        ([99, 190, 192], [273, 291, 292, 293, 600], [267, 1004]),
        ([201], [297, 224], []),
    ];

    /// <summary>The fights that Nash has to win, by chapter.</summary>
    public static readonly Dictionary<int, int> LESSONS = new() { [0] = 198, [5] = 202 };

    private readonly Fight _fight = new(preset: chapter + 1, difficulty);

    public IEnumerable<Troop> OrdinaryTroops =>
        Database.Troops.Where(troop => !troop.DisallowEscape && CHAPTERS[chapter].Maps.Contains((troop.Id - 1000) / 10));

    public IEnumerable<string> Complaints => _fight.Complaints;

    private GameActor[] Everybody => field ??= MainData.PlayerData.Party;

    /// <summary>The party has fought more than it had to, and has put it all into power and defence.</summary>
    public Trial Ahead(int levels)
    {
        foreach (var member in MainData.PlayerData.Party)
        {
            member.AddExperience(GameActor.ExperienceAt(member.Level + levels) - member.Experience, skipLevelUpScreen: true);
            (member.BasePower, member.BaseDefense) = (member.BasePower + levels * POINTS_A_LEVEL / 2, member.BaseDefense + levels * POINTS_A_LEVEL / 2);
        }
        return this;
    }

    /// <param name="player">One of <see cref="SensiblePlayer"/>'s.</param>
    public Bout Play(int troopId, int seed, Func<PlayerBattler, Order> player)
    {
        Pack(chapter < 4 ? SMALL_POTION : LARGE_POTION, 3);
        Pack(REVIVAL, chapter == 0 ? 0 : 2);
        MainData.PlayerData.UltBarChargePercentage = 0;
        var troop = Database.Troops.Find(troopId)!;
        // Some are met before everybody has joined.
        Muster(troop.ReduceEnemiesBasedOnPartySize ? troop.ExpectedPartySize : Everybody.Length);
        Dice.Seed(seed);
        var battle = _fight.Against(troop, troop.MapId > 0 ? null : Fight.MEADOW).Battle;
        double hp = battle.Players.Sum(static member => member.BattlerStats.MaxHp);
        _fight.Until(() => IsWon() || IsLost() || _fight.Round > LONGEST_FIGHT, hero => player(hero).GiveTo(hero), seconds: 3600);
        return new(IsWon(), _fight.Round, _fight.Hits.Where(static hit => hit is { Battler: PlayerBattler, Amount: > 0 }).Sum(static hit => hit.Amount) / hp);

        // Before the victory, which would make the party stronger.
        bool IsWon() => troopId == BARAMON ? _fight.Enemy.AI.Defeated : battle.Enemies.All(static enemy => enemy.IsDead);

        // In Ostrey the dead sing everybody up again.
        bool IsLost() => troopId != WATCHMAN && battle.ValidPlayers.Count == 0;
    }

    public void Dispose() => _fight.Dispose();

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
