/*
 * Runs a boss who follows her moves with EYE, whose stacks of STIFFENING lead to death. The moves
 * are static, so SPENT and RESTED reach the boss in play through the skill being cast, and set or
 * clear her _justUsedAoe. ChooseMove opens with SWIPE, answers the flag with TRAMPLE, and
 * otherwise picks among the moves that are ready.
 */
using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>Her eyes are dry, and whatever she does, she stares afterwards. The sixth look is the last.</summary>
public sealed class BasiliskAI : BossAI
{
    private const int LOOKS_ONE_CAN_BEAR = 5;

    private static readonly EffectRecipe
        STIFFENING = new(PetrificationEffectName, PetrificationEffectDescription, StatusEffectIcon_PartiallyPetrified) { Stacks = true },
        PETRIFIED = new(PetrifiedEffectName, "", StatusEffectIcon_FullyPetrified);

    private static readonly Payload SPENT = Mind<BasiliskAI>(static it => it._justUsedAoe = true);

    // Only when there was somebody to trample.
    private static readonly Deed RESTED = new(static (skill, _) => { ((BasiliskAI)skill.EnemyCaster.AI)._justUsedAoe = false; });

    private static readonly Move
        SWIPE = new(SwipeSkillName, Effects.Claws.AtItsEnd, AllEnemies, Blow(Physical, 7).And(SPENT)) { Cooldown = 3 },
        TREMOR = new(TremorSkillName, Effects.Tremor.AtItsEnd, AllEnemies, Blow(Physical, 7).Then(Daze, When.Alive).And(SPENT)) { Cooldown = 2 },
        EYE = new(BasiliskEyeSkillName, Effects.BasilisksEye, AllEnemies, new Deed(Stare, LastLook)) { CanBeReflected = false },
        TRAMPLE = Move.Charge(1, new(TrampleSkillName, Effects.GreatFoot, SingleEnemy, Blow(Physical, 25, cannotBeDodged: true).Then(RESTED).OnFirst()))
            with { Scope = Self, Cooldown = 4 };

    private bool _justUsedAoe;

    public BasiliskAI(EnemyBattler owner) : base(owner) => Learn(SWIPE, TREMOR, TRAMPLE);

    protected override IEnumerable<Move> Repertoire => [SWIPE, TREMOR, TRAMPLE, EYE];

    // Between two blows on everybody she has to trample somebody, rested or not.
    protected override Move ChooseMove() =>
        Turn == 1 ? SWIPE : _justUsedAoe ? TRAMPLE : Dice.Pick(Array.FindAll([TRAMPLE, TREMOR, SWIPE], IsReady)) ?? TRAMPLE;

    protected override Move BonusAfter(int turn) => EYE;

    /// <summary>
    /// Makes the same test as Stare, so that the range fits what the look will do: none while
    /// another stack can be borne, and the target's whole HP when it can't.
    /// </summary>
    private static (int Least, int Most)? LastLook(EnemySkill eye, Battler target) =>
        CanBearAnother(target) ? null : (target.BattlerStats.Hp, target.BattlerStats.Hp);

    /// <summary>
    /// Counted before the new stack is added: with 4 there is room for a fifth, with 5 the next
    /// look petrifies.
    /// </summary>
    private static bool CanBearAnother(Battler target) => target.StacksOf(STIFFENING.Name) < LOOKS_ONE_CAN_BEAR;

    private static void Stare(EnemySkill skill, Battler target)
    {
        if (CanBearAnother(target))
        {
            STIFFENING.Apply(skill.Caster, target);
            return;
        }
        PETRIFIED.Apply(skill.Caster, target);
        // HP is read when the animation calls back, not now, so the blow still fits if it has
        // changed in between. A target that is no player has no animation to pass on.
        skill.Battle.RunAnimation(new PetrifyAnimation((target as PlayerBattler)?.CurrentAnimation, () => target.Damage(target.BattlerStats.Hp)));
    }
}
