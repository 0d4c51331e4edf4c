/*
 * Builds an enemy's basic attack from its EnemyInfo instead of a skill id: Record makes the Skill,
 * and the constructor picks the payload by the owner's id.
 */
using static Quillmere.CommonEffects;
using static Quillmere.EnemyIds;

namespace Quillmere;

/// <summary>An enemy's plain blow. The slimes leave something of themselves behind with it.</summary>
public sealed class EnemyAttack : EnemySkill
{
    private const int POTENCY = 5;
    private static readonly Dictionary<int, EffectRecipe> SLIME = new()
    {
        [RED_SLIME] = BURNING.Dealing(DamageType.Magic, potency: 5),
        [GREEN_SLIME] = POISON.Dealing(20, 29) with { Stacks = true },
        [BLUE_SLIME] = CHILLED,
    };

    /// <summary>
    /// Landed asks only about dodging, so a fully blocked blow still leaves its slime; a dodge or a
    /// death leaves none.
    /// </summary>
    public EnemyAttack(EnemyBattler owner) : base(owner, Record(owner.Info)) =>
        PerTargetPayloadAction = SLIME.TryGetValue(owner.Id, out var slime) ? Payloads.Hit.Then(slime, When.Landed | When.Alive) : Payloads.Hit;

    /// <summary>
    /// Animation and frame fall back separately: an enemy with animation 130 and frame 0 plays 130
    /// and lands at Blow's frame 10.
    /// </summary>
    private static Skill Record(EnemyInfo enemy) => new()
    {
        PerTargetAnimationId = enemy.AttackPerTargetAnimationId > 0 ? enemy.AttackPerTargetAnimationId : Effects.Blow.Id,
        PerTargetAnimationPayloadFrame = enemy.AttackPerTargetPayloadFrame > 0 ? enemy.AttackPerTargetPayloadFrame : Effects.Blow.Lands,
        Potency = POTENCY,
        CannotCrit = true,
        FinishCastingAnimationBeforeStartingMainAnimation = true,
    };
}
