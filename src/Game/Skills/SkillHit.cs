/*
 * Carries one hit from calculation to aftermath. Land works out the blow, raises it by the
 * caster's enchantments, lets the target counter, pays the attacker the tapped HP and MP, deals
 * the damage, and last rolls for debuffs on a target that still lives. A dodge ends it before any
 * of that. The tables pair enchantments with their shares or effects, and Worn tells how many the
 * attacker wears.
 */
using static Quillmere.CommonEffects;

namespace Quillmere;

/// <summary>What belongs to a hit besides its damage: the attacker's enchantments, the target's counter, and what is tapped from it.</summary>
internal static class SkillHit
{
    private const int COUNTER_POTENCY = 5;
    private const int CHANCE_OF_AFFLICTION = 50;

    private static readonly (Enchantment Enchantment, float Share)[] MORE_DAMAGE =
    [
        (Enchantment.DamageI, 0.05f),
        (Enchantment.DamageII, 0.15f),
        (Enchantment.Abyss, 0.3f),
    ];
    private static readonly (Enchantment Enchantment, float Share)[] LEECH = [(Enchantment.LifeLeechI, 0.05f), (Enchantment.LifeLeechII, 0.15f)];

    /// <summary>
    /// The number worn becomes the number of stacks; it doesn't raise the chance.
    /// </summary>
    private static readonly (Enchantment Enchantment, EffectRecipe Effect)[] AFFLICTIONS =
    [
        (Enchantment.Poison, POISON.Dealing(10)),
        (Enchantment.PoisonII, POISON.Dealing(70)),
        (Enchantment.Lightning, SHOCKED with { Type = StatusEffectType.Shocked }),
        (Enchantment.Ice, CHILLED),
        (Enchantment.Fire, BURNING.Dealing(DamageType.Magic, potency: 10)),
    ];

    public static Blow Land(BattleSkill skill, Battler target, int potency, int? specificDamageAmount, bool canApplyEnchantmentDebuffs)
    {
        var caster = skill.Caster;
        var blow = DamageCalculator.CalculateDamage(caster, target, skill.DamageType, potency,
            skill.CannotCrit, skill.Skill.CannotBeBlocked, skill.Skill.CannotBeDodged, specificDamageAmount: specificDamageAmount);
        if (blow.IsDodged)
        {
            target.DodgeAttack();
            return blow;
        }
        // Raised before the tapping, so leech counts the enchanted damage.
        int amount = Enchanted(caster, blow.Amount);
        blow = blow with { Amount = amount, IsUltimate = skill.IsUltimate };
        Counter(target, caster);
        // Reads the target's effects, so it comes before the damage, which may fell the target and
        // change them.
        Tap(caster, target, amount);
        target.Damage(blow);
        if (canApplyEnchantmentDebuffs && !target.IsDead)
            Afflict(skill, target);
        return blow;
    }

    /// <summary>What the caster's enchantments make of a hit.</summary>
    public static int Enchanted(Battler caster, int damage)
    {
        // The shares multiply in table order, and each step cuts the fraction: 50 damage with one
        // DamageII is 57, and one Abyss then makes it 74.
        foreach (var (enchantment, share) in MORE_DAMAGE)
            damage = (int)((1 + share * Worn(caster, enchantment)) * damage);
        return damage;
    }

    /// <summary>
    /// Only heroes wear enchantments; for any other battler the count is 0 and the tables change
    /// nothing.
    /// </summary>
    private static int Worn(Battler battler, Enchantment enchantment) =>
        battler is PlayerBattler hero ? CharacterStats.GetCountOfEnchantment(hero.Actor, enchantment) : 0;

    // It lands before the hit, even one that fells.
    private static void Counter(Battler target, Battler attacker)
    {
        if (target.Find(static effect => effect.CounterAttack) is not { } counter)
            return;
        if (counter.ExpireOnCounterAttack)
            target.RemoveStatusEffect(counter);
        // Doesn't go through Land, so a counter is neither enchanted nor countered in turn.
        attacker.Damage(DamageCalculator.CalculateDamage(target, attacker, DamageType.Physical, COUNTER_POTENCY, cannotBeBlocked: true, cannotBeDodged: true).Amount);
    }

    private static void Tap(Battler attacker, Battler target, int damage)
    {
        float lifeTap = 0, manaTap = 0;
        foreach (var effect in target.StatusEffects)
            (lifeTap, manaTap) = (lifeTap + effect.LifeTapPercentage, manaTap + effect.ManaTapPercentage);
        // Each leech enchantment is cut to a whole number by itself before the sum: 30 damage with
        // one of each gives 1 and 4, so 5 HP and not 6.
        int hp = LEECH.Sum(leech => (int)(damage * leech.Share * Worn(attacker, leech.Enchantment))) + (int)(lifeTap * damage), mp = (int)(manaTap * damage);
        if (hp > 0)
            attacker.Heal(hp);
        if (mp > 0)
            attacker.RestoreMp(mp);
    }

    private static void Afflict(BattleSkill skill, Battler target)
    {
        foreach (var (enchantment, recipe) in AFFLICTIONS)
        {
            int stacks = Worn(skill.Caster, enchantment);
            // Each enchantment worn rolls once for itself, so one hit can leave several debuffs or
            // none.
            if (stacks == 0 || !Dice.Chance(CHANCE_OF_AFFLICTION))
                continue;
            // An older chill goes first, so the new one takes its place instead of adding to it.
            if (enchantment == Enchantment.Ice)
                target.RemoveQuietly(recipe.Name);
            skill.ApplyStatusEffect(target, stacks, recipe.Make(skill.Caster, target));
        }
    }
}
