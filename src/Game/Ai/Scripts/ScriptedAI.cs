namespace Quillmere;

/// <summary>A mind that chooses among moves of its own, whatever its record lists. It is never confused, but it can be taunted.</summary>
public abstract class ScriptedAI(EnemyBattler owner) : EnemyAI(owner)
{
    private readonly Dictionary<Move, EnemySkill> _skills = new(ReferenceEqualityComparer.Instance);

    protected override IEnumerable<EnemySkill> Habits => Repertoire.Select(SkillOf);

    /// <summary>From which it chooses at present.</summary>
    protected virtual IEnumerable<Move> Repertoire => [Move.ATTACK];

    /// <returns>None lets the turn pass.</returns>
    protected abstract Move? ChooseMove();

    protected override void FindAndUseSkill()
    {
        if (ChooseMove() is { } move)
            Use(IsHushed ? Move.ATTACK : move);
    }

    /// <summary>For a script that aims a move in a way of its own.</summary>
    protected virtual List<Battler> TargetsOf(Move move) => TargetsOf(move.Scope);

    protected List<Battler> TargetsOf(SkillScope scope) => scope switch
    {
        SkillScope.SingleEnemy => Alone(GetSingleTarget()),
        SkillScope.AllEnemies => Battle.ValidPlayers,
        SkillScope.SingleAlly => Alone(Dice.Pick(Battle.ValidEnemies)),
        SkillScope.AllAllies => Battle.ValidEnemies,
        _ => [Owner],
    };

    protected void Use(Move move) => Use(move, TargetsOf(move));

    protected void Use(Move move, IEnumerable<Battler> targets) => Owner.UseSkill(SkillOf(move), targets, move.DarkensScreen);

    /// <summary>Only the cooldowns of what it has learned run down. Learn them when the enemy is made.</summary>
    protected void Learn(params Move[] moves) => Owner.Skills.AddRange(moves.Select(SkillOf));

    protected bool IsReady(Move move) => SkillOf(move).CooldownRemaining <= 0;

    /// <summary>Any that its record lists or that it has learned, and that is not resting; or else its plain blow.</summary>
    protected void UseRandomSkill()
    {
        if (Dice.Pick(Owner.Skills.FindAll(static skill => skill.CooldownRemaining <= 0)) is { } ready)
            Owner.UseSkill(ready, TargetsOf(ready.Scope));
        else
            Use(Move.ATTACK);
    }

    private EnemySkill SkillOf(Move move) => _skills.TryGetValue(move, out var skill) ? skill : _skills[move] = move.For(Owner);
}
