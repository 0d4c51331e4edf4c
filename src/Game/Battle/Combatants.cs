namespace Quillmere;

/// <summary>Where a script wants an enemy, in pixels of the screen. What it leaves open, the enemy's record or the battle map decides.</summary>
/// <param name="IsCorner">X and Y are the lower left corner of its picture; otherwise they stand in for a spot's.</param>
public readonly record struct FixedPosition(int? X = null, int? Y = null, int? Z = null, bool IsCorner = true);

/// <summary>Both sides of a battle, each from the top of the screen to the bottom.</summary>
internal sealed class Combatants(BattleSpots spots)
{
    private const int LARGEST_NORMAL_CELL = 50, HALF_A_TILE = 8;

    public List<PlayerBattler> Players { get; } = [];

    /// <summary>Also those who are just falling asleep.</summary>
    public List<EnemyBattler> Enemies { get; } = [];

    public bool IsPartyDown => Players.TrueForAll(static player => player.IsDead || !player.Targetable);

    public bool AreEnemiesGone =>
        Enemies.TrueForAll(static enemy => enemy.IsDead || enemy is { Visible: false, IsDone: false, IncludeInTurnOrderWhenInvisible: false });

    /// <summary>A small party may meet fewer.</summary>
    public static IEnumerable<TroopEnemy> Met(Troop troop) =>
        troop.ReduceEnemiesBasedOnPartySize && MainData.PlayerData.Party.Length < troop.ExpectedPartySize
            ? troop.Enemies.Take(Math.Max(1, troop.ExpectedPartySize - 1))
            : troop.Enemies;

    public PlayerBattler AddPlayer(GameActor actor)
    {
        var spot = spots.GetPositionForBattler(actor.BaseClass);
        var player = new PlayerBattler(actor, spot.X, spot.Y, spot.Z);
        spot.Occupant = player;
        Insert(Players, player);
        return player;
    }

    public EnemyBattler AddEnemy(EnemyInfo info, bool isSummon, FixedPosition wish)
    {
        int? x = wish.X ?? Given(info.FixedPositionX), y = wish.Y ?? Given(info.FixedPositionY), z = wish.Z ?? Given(info.FixedPositionZ);
        if (wish.IsCorner)
            (x, y) = (x + info.AnimationCellWidth / 2 - HALF_A_TILE, y - info.AnimationCellHeight / 2 - HALF_A_TILE);
        var spot = spots.GetPositionForBattler(info.AIType == AIType.Boss, Math.Max(info.AnimationCellWidth, info.AnimationCellHeight) > LARGEST_NORMAL_CELL);
        bool hasItsOwnPlace = (x ?? y ?? z) != null;
        var enemy = new EnemyBattler(new EnemyStats(info), info, x ?? spot.X, y ?? spot.Y, z ?? spot.Z, isSummon);
        if (hasItsOwnPlace)
            spots.Occupy(enemy, x ?? spot.X, y ?? spot.Y);
        else
            spot.Occupant = enemy;
        Insert(Enemies, enemy);
        return enemy;

        static int? Given(int coordinate) => coordinate == 0 ? null : coordinate;
    }

    public void Remove(EnemyBattler enemy)
    {
        enemy.Dispose();
        spots.FreePosition(enemy);
        Enemies.Remove(enemy);
    }

    public void BeginRound()
    {
        foreach (var battler in Players.Concat<Battler>(Enemies))
            battler.BeginRound();
    }

    public void UpdateAnimations()
    {
        foreach (var player in Players)
            player.UpdateAnimations();
        // An enemy may leave the list in its own update.
        for (int i = 0; i < Enemies.Count; i++)
        {
            var enemy = Enemies[i];
            enemy.UpdateAnimations();
            if (enemy.IsGone)
                i--;
        }
    }

    public void Dispose()
    {
        foreach (var enemy in Enemies)
            enemy.Dispose();
        foreach (var player in Players)
        {
            player.LeaveBattle();
            player.Dispose();
        }
    }

    private static void Insert<T>(List<T> side, T battler) where T : Battler => side.Insert(side.FindLastIndex(other => other.Y <= battler.Y) + 1, battler);
}
