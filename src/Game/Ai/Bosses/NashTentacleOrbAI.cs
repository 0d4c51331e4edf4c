using static Quillmere.BattleText;
using static Quillmere.CharacterBaseClass;
using static Quillmere.Payloads;

namespace Quillmere;

/// <summary>What holds Nash up. Each turn it drinks through its tentacles and gives it to him, and then ties on one more.</summary>
public sealed class NashTentacleOrbAI(EnemyBattler owner) : BossAI(owner)
{
    private const int FIRST_BINDING = 9;
    private const int SIPHON_DAMAGE_PER_TENTACLE = 20;

    // In the order in which they are tied.
    private static readonly Binding[] BINDINGS =
    [
        new(Mage, "MiraBinding3", AbyssalOrbSiphonTentacleName1, Depth: -5, Lower: 8),
        new(Mage, "MiraBinding2", AbyssalOrbSiphonTentacleName2, Depth: -6, Lower: 0),
        new(Mage, "MiraBinding1", AbyssalOrbSiphonTentacleName3, Depth: -7, Lower: -8),
        new(Archer, "DuvoBinding1", AbyssalOrbSiphonTentacleName4, Depth: -10, Lower: 34, Right: 32),
        new(Archer, "DuvoBinding2", AbyssalOrbSiphonTentacleName5, Depth: -9, Lower: 42, Right: 32),
        new(Archer, "DuvoBinding3", AbyssalOrbSiphonTentacleName6, Depth: -8, Lower: 50, Right: 32),
    ];

    private static readonly Move
        ATTACH = new(StatusEffectText.AttachSkillName, Effects.Lifeline, SkillScope.Self, Mind<NashTentacleOrbAI>(static it => it.SpawnTentacle())),
        SIPHON = new(StatusEffectText.SiphonSkillName, Effects.FirePotion, SkillScope.Self,
            Mind<NashTentacleOrbAI>(static it => it.Siphon(), static (it, victim) => it.Thirst(victim)));

    private readonly Dictionary<Binding, EnemyBattler> _tentacles = [];
    private bool _hasBound;

    protected override IEnumerable<Move> Repertoire => [SIPHON];

    private EnemyBattler[] Tentacles => [.. _tentacles.Values.Where(static tentacle => !tentacle.IsDead)];

    // They have no turns of their own.
    public override void BeginTurn()
    {
        foreach (var tentacle in Tentacles)
            tentacle.BeginTurnButOnlyTickDebuffs();
    }

    // Before each of its two moves: the first may have drunk somebody dry.
    public override void TakeTurn(bool isBonusTurn)
    {
        foreach (var (binding, tentacle) in _tentacles)
            if (Victim(binding.Victim) == null)
                tentacle.Die();
        if (!isBonusTurn || Tentacles.Length < BINDINGS.Length)
            base.TakeTurn(isBonusTurn);
    }

    public override void OnDie()
    {
        foreach (var tentacle in Tentacles)
            tentacle.Die();
    }

    protected override Move? ChooseMove() => Tentacles.Length > 0 ? SIPHON : null;

    protected override Move? BonusAfter(int turn) => ATTACH;

    // What it drinks comes through the tentacles, and is seen on nobody else.
    protected override List<Battler> TargetsOf(Move move) => move == SIPHON ? [] : base.TargetsOf(move);

    /// <returns>None when she is down, or not there at all.</returns>
    private PlayerBattler? Victim(CharacterBaseClass hero) => Battle.Players.FirstOrDefault(member => member.Actor.BaseClass == hero && !member.IsDead);

    /// <returns>What it will drink of this one next; none of who is free.</returns>
    private (int Least, int Most)? Thirst(Battler victim)
    {
        int tentacles = TentaclesOn(victim);
        int amount = Math.Min(victim.BattlerStats.Hp, tentacles * (int)(victim.BattlerStats.IncomingDamageMultiplier * SIPHON_DAMAGE_PER_TENTACLE));
        return tentacles > 0 ? (amount, amount) : null;
    }

    private int TentaclesOn(Battler victim) => BINDINGS.Count(binding => IsTied(binding) && Victim(binding.Victim) == victim);

    private bool IsTied(Binding binding) => _tentacles.TryGetValue(binding, out var tentacle) && !tentacle.IsDead;

    private void SpawnTentacle()
    {
        if (Array.Find(BINDINGS, binding => !IsTied(binding) && Victim(binding.Victim) != null) is { } free
            && Database.Enemies.Find(EnemyIds.SIPHON) is { } record)
        {
            var place = new FixedPosition(Owner.X + Owner.SpriteWidth / 2 - 18, Owner.Y + 30 - Owner.SpriteHeight / 2, Owner.Z + free.Depth, IsCorner: false);
            var tentacle = _tentacles[free] = Battle.AddEnemy(record.WithSheet(free.Sheet), isSummon: true, place, excludeFromNextRound: true);
            (tentacle.Name, tentacle.Anchors) = (free.Name, tentacle.Anchors.Moved(free.Right, free.Lower));
        }
        if (!_hasBound)
            RunEvent(FIRST_BINDING);
        _hasBound = true;
    }

    private void Siphon()
    {
        int drunk = Drink(Archer) + Drink(Mage);
        Friend(EnemyIds.NASH_HELD_UP)?.Heal(drunk);
    }

    private int Drink(CharacterBaseClass hero)
    {
        if (Victim(hero) is not { } victim)
            return 0;
        int each = DamageCalculator.CalculateDamage(Owner, victim, DamageType.Magic, potency: 1,
            cannotCrit: true, cannotBeBlocked: true, cannotBeDodged: true, specificDamageAmount: SIPHON_DAMAGE_PER_TENTACLE).Amount;
        int amount = Math.Min(victim.BattlerStats.Hp, each * TentaclesOn(victim));
        if (amount > 0)
            victim.Damage(amount);
        return amount;
    }

    /// <param name="Depth">Counted from the orb's.</param>
    /// <param name="Lower">All pictures have one place, but each shows its knot elsewhere: so far below Mira's second, and so far right of it.</param>
    private sealed record Binding(CharacterBaseClass Victim, string Sheet, string Name, int Depth, int Lower, int Right = 0);
}
