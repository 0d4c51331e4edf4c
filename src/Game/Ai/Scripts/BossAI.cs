namespace Quillmere;

/// <summary>Below a share of its HP a boss changes: its pattern begins anew, a cue may play, and it may do more.</summary>
/// <param name="Below">0.3 is not reached by exactly 30 %.</param>
/// <param name="Cue">An event of the battle map; 0 for none.</param>
public sealed record Phase(float Below, Pattern Pattern, int Cue = 0);

/// <summary>
/// A boss is moves in a pattern, and at most a few things more: phases, a bonus move, company that sleeps when it does,
/// cues of the battle map, and other looks.
/// </summary>
/// <param name="phases">From the highest share of HP to the lowest. One great hit may skip some.</param>
public abstract class BossAI(EnemyBattler owner, Pattern pattern, params Phase[] phases) : ScriptedAI(owner)
{
    private Pattern _pattern = pattern;
    private int _step, _turn;
    private Move? _bonus;

    /// <summary>0 at the start, 1 in the first of its phases.</summary>
    protected int PhaseNumber { get; private set; }

    protected float HpFraction => (float)Owner.BattlerStats.Hp / Owner.BattlerStats.MaxHp;

    protected virtual bool OthersSleepWithIt => false;

    public override void TakeTurn(bool isBonusTurn)
    {
        if (isBonusTurn && _bonus is { } bonus)
        {
            _bonus = null;
            Use(bonus);
            return;
        }
        if (!isBonusTurn && (_bonus = BonusAfter(++_turn)) != null)
            Owner.QueueBonusTurn();
        base.TakeTurn(isBonusTurn);
    }

    public override void OnDamaged(int amount, bool isCritical)
    {
        int reached = Array.FindLastIndex(phases, phase => HpFraction < phase.Below) + 1;
        if (reached <= PhaseNumber || Owner.IsFallingAsleep)
            return;
        PhaseNumber = reached;
        Follow(phases[reached - 1].Pattern);
        RunEvent(phases[reached - 1].Cue);
        OnPhase(reached);
    }

    public override void OnDie()
    {
        if (OthersSleepWithIt)
            foreach (var other in Battle.ValidEnemies.Where(other => other != Owner))
                other.Die();
    }

    /// <summary>What it will call, the party knows already.</summary>
    protected static void Introduce(params int[] enemyIds)
    {
        foreach (int id in enemyIds)
            MainData.PlayerData.AddScoutedEnemy(id);
    }

    protected override Move? ChooseMove() => _pattern[_step++];

    /// <param name="turn">Of those in which it acts, counted from 1.</param>
    protected virtual Move? BonusAfter(int turn) => null;

    protected virtual void OnPhase(int number)
    {
    }

    /// <summary>From its first move on.</summary>
    protected void Follow(Pattern next) => (_pattern, _step) = (next, 0);

    /// <summary>How many of these kinds stand on its side.</summary>
    protected int Count(params int[] enemyIds) => Battle.ValidEnemies.Count(enemy => enemyIds.Contains(enemy.Id));
}
