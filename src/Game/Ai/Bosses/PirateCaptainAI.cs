/*
 * Runs the captain and two of his crew. The captain repeats a single cut, while the rum carrier
 * heals him for as long as he is there and otherwise attacks; the bomb thrower only throws bombs.
 * When the rum carrier dies, he tells the captain's AI, which turns that into a cue at the
 * captain's next choice of move and into a lasting change of strength once the cue has played out.
 */
using static Quillmere.CommonEffects;
using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;
using static Quillmere.When;

namespace Quillmere;

/// <summary>Captain Brand. One cut a turn, and none of them closes. Without his rum he is worse.</summary>
public sealed class PirateCaptainAI(EnemyBattler owner) : BossAI(owner, Pattern.Loop(CUT))
{
    private const int MISSES_HIS_RUM = 13;

    private static readonly EffectRecipe
        OPEN_WOUND = BLEEDING.For(StatusEffect.WHOLE_BATTLE).Dealing(Physical, 4) with { Stacks = false },
        ENRAGED = new(EnragedEffectName, EnragedEffectDescription, StatusIcons.StatusEffectIcon_PirateEnrage) { Damage = 1.75f, IsBeneficial = true };

    private static readonly Move CUT = new("", Effects.SerratedBlade.AtItsEnd, SingleEnemy, Blow(Physical, 8).Then(OPEN_WOUND, Hurt | Alive))
    { DarkensScreen = false };

    private bool _enrageNextTurn, _waitingOnEventToFinish;

    /// <summary>
    /// Waits for the event started in ChooseMove to end, so that the effect appears after the
    /// scene. The flag is cleared first, so it is applied once.
    /// </summary>
    public override void Update()
    {
        if (!_waitingOnEventToFinish || RunningEventCommands)
            return;
        _waitingOnEventToFinish = false;
        ENRAGED.Apply(Owner, Owner);
    }

    /// <summary>
    /// Only leaves a note, because the rum carrier can die in the middle of somebody else's turn.
    /// </summary>
    internal void Enrage() => _enrageNextTurn = true;

    /// <summary>
    /// The choice that starts the scene returns no move and leaves the pattern alone.
    /// </summary>
    protected override Move? ChooseMove()
    {
        if (!_enrageNextTurn)
            return base.ChooseMove();
        (_enrageNextTurn, _waitingOnEventToFinish) = (false, true);
        RunEvent(MISSES_HIS_RUM);
        return null;
    }
}

/// <summary>He keeps the captain on his feet.</summary>
public sealed class PirateAddRumAI(EnemyBattler owner) : BossAI(owner)
{
    private const int OPENS_THE_CASK = 1;

    private static readonly Move RUM = new(PirateDrinkRumSkillName, Effects.Rum, SingleAlly, Cure(6));

    /// <summary>
    /// Asks ChooseMove itself, so the list follows whether the captain is there. ChooseMove must
    /// therefore stay free of side effects.
    /// </summary>
    protected override IEnumerable<Move> Repertoire => [ChooseMove()];

    private EnemyBattler? Captain => Friend(EnemyIds.CAPTAIN_BRAND);

    public override void OnDie() => (Captain?.AI as PirateCaptainAI)?.Enrage();

    protected override int CueBefore(int step) => Turn == 0 ? OPENS_THE_CASK : 0;

    protected override Move ChooseMove() => Captain != null ? RUM : Move.ATTACK;

    protected override List<Battler> TargetsOf(Move move) => move == RUM ? Alone(Captain) : base.TargetsOf(move);
}

/// <summary>He has one idea.</summary>
public sealed class PirateAddBombAI(EnemyBattler owner) : BossAI(owner, Pattern.Loop(BOMB))
{
    private static readonly Move BOMB = new(ThrowBombSkillName, Effects.Bomb, AllEnemies, Blow(Magic, 4));
}
