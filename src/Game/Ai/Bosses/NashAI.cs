using static Quillmere.DamageType;
using static Quillmere.EnemyIds;
using static Quillmere.NashMoves;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;
using static Quillmere.When;

namespace Quillmere;

/// <summary>
/// Nash in the churchyard. Once he is hurt the Abyss holds him up, with an orb that drinks from Mira and Duvo. When that is gone
/// he has only the cold left. He notices either change at his own turn, and says so first.
/// </summary>
public sealed class NashAI : BossAI
{
    private const int ORB_HAS_COME = 8, IS_SEEN_THROUGH = 11, IS_HURT = 12, ORB_HAS_GONE = 15, FALLS = 16;
    private const float HURT = 0.8f;

    private static readonly Move
        SERRATED = SerratedBlade(potency: 4, turns: 2, Hurt | Alive),
        POISONED = PoisonBlade(potency: 2, poison: 4, Hurt | Alive),
        POMMEL = new(SwordPommelHitSkillName, Effects.Pommel, SingleEnemy, Blow(Physical, 2)),
        BLIZZARD = Blizzard(potency: 5),
        ICE = IceBlast(potency: 9),
        BITE = Bite(potency: 10),
        SUMMON = new(SummonSkillName, Effects.Lifeline.AtItsEnd, Self, Mind<NashAI>(static it => it.Summon()));

    private static readonly Pattern
        HELD_UP = Pattern.Loop(SERRATED, POISONED, POMMEL, SERRATED, POISONED, DOUBLE_STRIKE).After(SUMMON),
        COLD = Pattern.Loop(BLIZZARD, BITE, ICE, BLIZZARD, POISONED, ICE, BITE, BLIZZARD, SERRATED);

    private Pattern? _later;

    public NashAI(EnemyBattler owner) : base(owner, Pattern.Loop(SERRATED, POISONED, DOUBLE_STRIKE)) =>
        Introduce(LIFELINE, SIPHON);

    protected override bool OthersSleepWithIt => true;

    public override void OnScouted()
    {
        base.OnScouted();
        RunEvent(IS_SEEN_THROUGH);
    }

    public override void OnDie()
    {
        base.OnDie();
        RunEvent(FALLS);
    }

    protected override Move? ChooseMove()
    {
        if (_later == null && Owner.BattlerStats.Hp <= Owner.BattlerStats.MaxHp * HURT)
            Change(HELD_UP, IS_HURT);
        else if (_later == HELD_UP && Step > 0 && Count(LIFELINE) == 0)
            Change(COLD, ORB_HAS_GONE);
        else
            return base.ChooseMove();
        return null;
    }

    // The new pattern's first move follows the words.
    private void Change(Pattern pattern, int cue)
    {
        Follow(_later = pattern);
        Owner.QueueBonusTurn();
        RunEvent(cue);
    }

    private void Summon()
    {
        Battle.AddEnemy(LIFELINE, isSummon: true, new FixedPosition(182, 144, Owner.Z));
        RunEvent(ORB_HAS_COME);
    }
}

/// <summary>A paper trap of Nash's. The last of them has something written on it.</summary>
public sealed class NashTrapAI(EnemyBattler owner) : EnemyAI(owner)
{
    private const int UNFOLDS = 4;

    public override void OnDie()
    {
        if (Battle.ValidEnemies.Count == 0 && !Battle.RunningEventCommands)
            RunEvent(UNFOLDS);
    }
}
