using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;

namespace Quillmere;

/// <summary>Tilly Hare: a kick, her shoelaces, and then she is everywhere at once.</summary>
public sealed class BunnyGirlAI(EnemyBattler owner) : BossAI(owner, Pattern.Loop(Move.ATTACK, FLURRY))
{
    private const int TIES_HER_SHOES = 2;

    private static readonly Move FLURRY = Move.Charge(1, new(BladeFlurrySkillName, Effects.BladeFlurry, SingleEnemy, HitWith(20))) with { Scope = Self };

    protected override int CueBefore(int step) => step == 1 ? TIES_HER_SHOES : 0;
}
