using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;

namespace Quillmere;

/// <summary>Buttons: a snap, a run-up, and all his weight. He teaches what a charge is.</summary>
public sealed class IntroMiniBossAI(EnemyBattler owner) : BossAI(owner, Pattern.Loop(Move.ATTACK, RUN_UP))
{
    private const int TAKES_A_RUN = 5;

    private static readonly Move RUN_UP = Move.Charge(1, new(BiteSkillName, Effects.Feast.AtItsEnd, SingleEnemy, HitWith(18))) with { Scope = Self };

    protected override Move? ChooseMove()
    {
        if (Step == 1)
            RunEvent(TAKES_A_RUN);
        return base.ChooseMove();
    }
}
