using static Quillmere.CommonEffects;

namespace Quillmere;

/// <summary>An enemy's plain blow. The slimes leave something of themselves behind with it.</summary>
public sealed class EnemyAttack : EnemySkill
{
    private const int USUAL_ANIMATION = 122, USUAL_PAYLOAD_FRAME = 10, POTENCY = 5;
    private const int BLUE_SLIME = 310, RED_SLIME = 406, GREEN_SLIME = 407;

    private static readonly Dictionary<int, EffectRecipe> SLIME = new()
    {
        [RED_SLIME] = BURNING.Dealing(DamageType.Magic, potency: 5),
        [GREEN_SLIME] = POISON.Dealing(20, 29) with { Stacks = true },
        [BLUE_SLIME] = CHILLED,
    };

    public EnemyAttack(EnemyBattler owner) : base(owner, Record(owner.Info)) =>
        PerTargetPayloadAction = SLIME.TryGetValue(owner.Id, out var slime) ? Payloads.Hit.Then(slime, When.Landed | When.Alive) : Payloads.Hit;

    private static Skill Record(EnemyInfo enemy) => new()
    {
        PerTargetAnimationId = enemy.AttackPerTargetAnimationId > 0 ? enemy.AttackPerTargetAnimationId : USUAL_ANIMATION,
        PerTargetAnimationPayloadFrame = enemy.AttackPerTargetPayloadFrame > 0 ? enemy.AttackPerTargetPayloadFrame : USUAL_PAYLOAD_FRAME,
        Potency = POTENCY,
        CannotCrit = true,
        FinishCastingAnimationBeforeStartingMainAnimation = true,
    };
}
