namespace Quillmere;

/// <summary>Below a share of its HP a boss changes: its pattern begins anew, a cue may play, and it may do more.</summary>
/// <param name="Below">0.3 is not reached by exactly 30 %.</param>
/// <param name="Cue">An event of the battle map; 0 for none.</param>
public sealed record Phase(float Below, Pattern Pattern, int Cue = 0);

/// <summary>
/// A boss is moves in a pattern, and at most a few things more: phases, a bonus move, company that sleeps when it does,
/// cues of the battle map, and other looks. When half of its HP is gone, the cue that has its own number plays.
/// </summary>
/// <param name="pattern">None for a boss that chooses its moves in another way.</param>
/// <param name="phases">From the highest share of HP to the lowest. One great hit may skip some.</param>
public abstract class BossAI(EnemyBattler owner, Pattern? pattern = null, params Phase[] phases) : ScriptedAI(owner)
{
    private readonly Anchor _firstCorner = new(owner.IdleAnimation.X, owner.IdleAnimation.Y);
    private Pattern _pattern = pattern ?? Pattern.Loop(Move.ATTACK);
    private bool _isHalfway;
    private Move? _bonus;

    /// <summary>Of its pattern: how many moves it has made.</summary>
    protected int Step { get; private set; }

    /// <summary>Of those in which it acts, counted from 1.</summary>
    protected int Turn { get; private set; }

    /// <summary>0 at the start, 1 in the first of its phases.</summary>
    protected int PhaseNumber { get; private set; }

    protected virtual bool OthersSleepWithIt => false;

    protected override IEnumerable<Move> Repertoire => _pattern.Moves;

    public override void BeginTurn()
    {
        if (!IsChanneling)
            RunEvent(CueBefore(Step));
    }

    public override void TakeTurn(bool isBonusTurn)
    {
        if (isBonusTurn && _bonus is { } bonus)
        {
            _bonus = null;
            Use(bonus);
            return;
        }
        if (!isBonusTurn && (_bonus = BonusAfter(++Turn)) != null && !IsHushed)
            Owner.QueueBonusTurn();
        base.TakeTurn(isBonusTurn);
    }

    public override void OnDamaged(Blow blow)
    {
        float hpFraction = (float)Owner.BattlerStats.Hp / Owner.BattlerStats.MaxHp;
        if (!_isHalfway && hpFraction is > 0 and < 0.5f)
        {
            _isHalfway = true;
            RunEvent(Owner.Id);
        }
        int reached = Array.FindLastIndex(phases, phase => hpFraction < phase.Below) + 1;
        if (reached <= PhaseNumber)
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

    protected override Move? ChooseMove() => _pattern[Step++];

    /// <summary>Asked once a turn, before its first move.</summary>
    protected virtual Move? BonusAfter(int turn) => null;

    /// <returns>An event of the battle map that plays to its end first; 0 for none.</returns>
    protected virtual int CueBefore(int step) => 0;

    protected virtual void OnPhase(int number)
    {
    }

    /// <summary>From its first move on.</summary>
    protected void Follow(Pattern next) => (_pattern, Step) = (next, 0);

    /// <summary>Its upper left corner is so far from that of its first look.</summary>
    protected void Wear(SpriteStage stage, int right = 0, int down = 0) => Owner.SetIdleAnimation(stage.At(_firstCorner.Moved(right, down), Owner));

    /// <summary>In Story Mode it does this to itself.</summary>
    protected void LoseShareOfHp(float share) => Owner.Damage((int)(Owner.BattlerStats.MaxHp * share));

    /// <summary>The first of this kind that stands on its side.</summary>
    protected EnemyBattler? Friend(int enemyId) => Battle.ValidEnemies.Find(enemy => enemy.Id == enemyId) as EnemyBattler;

    /// <summary>How many of these kinds stand on its side.</summary>
    protected int Count(params int[] enemyIds) => Battle.ValidEnemies.Count(enemy => enemyIds.Contains(enemy.Id));
}
