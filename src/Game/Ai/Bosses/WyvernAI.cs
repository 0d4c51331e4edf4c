/*
 * Plays a boss whose pattern opens with SPRAY and BUFFET and then only repeats DIVEBOMB.
 * FindAndUseSkill breaks into that repetition on even turns with a random skill that is not
 * resting. The constructor learns three moves so that this draw can find them.
 */
using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;
using static Quillmere.When;

namespace Quillmere;

/// <summary>She fouls the air and beats her wings, and from then on dives every other turn.</summary>
public sealed class WyvernAI : BossAI
{
    private static readonly EffectRecipe POISON = CommonEffects.POISON with { Stacks = true };

    private static readonly Move
        SPIT = new(PoisonSpitSkillName, Effects.Spit, SingleEnemy, Blow(Magic, 6).Then(POISON.Dealing(Magic, 6), Hurt | Alive)),
        SPRAY = new(PoisonSpraySkillName, Effects.Spray, AllEnemies, Afflict(POISON.For(2).Dealing(Magic, 4))),
        BUFFET = new(BuffetSkillName, Effects.Rush, AllEnemies, Blow(Physical, 6)),
        DIVEBOMB = new(DivebombSkillName, Effects.Divebomb with { Wide = false }, SingleEnemy, Blow(Physical, 25));

    public WyvernAI(EnemyBattler owner) : base(owner, Pattern.Loop(DIVEBOMB).After(SPRAY, BUFFET)) => Learn(SPIT, SPRAY, BUFFET);

    protected override IEnumerable<Move> Repertoire => [SPIT, .. base.Repertoire];

    /// <summary>
    /// Turns 1 and 2 take the opening, 3 dives, 4 draws, 5 dives. A drawn turn leaves Step alone,
    /// so the pattern loses no move.
    /// </summary>
    protected override void FindAndUseSkill()
    {
        if (Turn > 2 && Turn % 2 == 0)
            UseRandomSkill();
        else
            base.FindAndUseSkill();
    }
}
