/*
 * Turns stats, potency and dice into the numbers for blows, cures and MP. CalculateDamage and
 * CalculateRange share PlainDamage, which weighs attack against defense, and so a forecast follows
 * the same formula as the blow. Cures and MP go through Healing instead, where no defense counts.
 * The estimates roll no dice, so a menu shows the same number as long as stats and potency stay
 * the same.
 */
namespace Quillmere;

/// <summary>
/// How much a blow hurts and a cure helps. It only reckons, and changes nobody. Single precision, the order of the steps and
/// the order of the rolls (dodge, spread, critical hit, block) all show in the results.
/// </summary>
public static class DamageCalculator
{
    private const int STAT_OFFSET = 30;
    private const int LEAST_SPREAD = 90, MOST_SPREAD = 110;
    private const float MOST_AGAINST_ENEMIES = 0.5f;
    private const float SCOUTED_BONUS = 1.05f, ARROWHEAD_BONUS = 1.02f;
    private const float ESTIMATED_SHARE = 0.3f, HEALING_SHARE = 0.5f;
    private const int BLOCK_RATE_OF_DEFENDING = 100;

    /// <param name="guaranteeCrit">The only way in which an enemy's blow is ever critical.</param>
    /// <param name="specificDamageAmount">In place of what stats and potency would give; never critical by chance.</param>
    public static Blow CalculateDamage(Battler source, Battler target, DamageType damageType, int potency,
        bool cannotCrit = false, bool cannotBeBlocked = false, bool cannotBeDodged = false, bool guaranteeCrit = false, int? specificDamageAmount = null)
    {
        var (attacker, defender) = (source.BattlerStats, target.BattlerStats);
        // Enemies never dodge, and for them no dice are rolled here.
        if (target is not EnemyBattler && !cannotBeDodged && Dice.Chance(defender.DodgeRate))
            return Blow.DODGED;

        // Worked out even when a specific amount replaces it, so the roll for the spread is spent
        // either way.
        int plain = PlainDamage(source, target, damageType, potency, Spread());
        float result = defender.IncomingDamageMultiplier * (specificDamageAmount ?? plain);
        // Comes before the block, so a blow that is blocked in full can still end at 0.
        if (result <= 0)
            result = 1;

        bool mayCrit = !cannotCrit && specificDamageAmount == null && source is not EnemyBattler;
        // A guaranteed critical hit wins over cannotCrit and skips the roll.
        bool isCritical = guaranteeCrit || (mayCrit && Dice.Chance(attacker.CriticalHitRate + defender.IncomingCriticalHitRateBoost));
        // The multiplier is in percent: 150 turns 80 into 120.
        if (isCritical)
            result *= (float)attacker.CriticalHitMultiplier / 100;

        // Defending adds 100 to the rate, so 15 becomes 115, but only for somebody who can block
        // this type at all.
        bool isBlocked = !cannotBeBlocked && CanBlock(target, damageType) && Dice.Chance(defender.BlockRate + (target.IsDefending ? BLOCK_RATE_OF_DEFENDING : 0));
        // Strength is in percent too: 25 lets 60 of 80 through. The cap at 100 keeps harm from
        // turning negative.
        if (isBlocked)
            result *= 1 - (float)Math.Min(defender.BlockStrength, 100) / 100;
        return new Blow((int)result, isCritical, isBlocked);
    }

    public static int CalculateHeal(Battler source, Battler target, int potency, bool useHighestDamageStat = false, bool cannotCrit = false)
    {
        var healer = source.BattlerStats;
        float amount = Healing(healer, potency, useHighestDamageStat) * target.BattlerStats.IncomingHealMultiplier * Spread();
        // An amount of 0 costs no roll. This multiplies before it divides, unlike the damage
        // above, and in single precision the two orders can round differently.
        if (amount > 0 && source is not EnemyBattler && !cannotCrit && Dice.Chance(healer.CriticalHitRate))
            amount = amount * (float)healer.CriticalHitMultiplier / 100;
        return Math.Max(0, (int)amount);
    }

    /// <summary>
    /// Takes the higher of the two damage stats, and knows neither critical hits nor a multiplier
    /// of the receiver.
    /// </summary>
    public static int CalculateRestoreMp(Battler source, float potency) =>
        Math.Max(0, (int)(Healing(source.BattlerStats, potency, useHighestDamageStat: true) * Spread()));

    /// <summary>What the skill menu promises, against nobody in particular.</summary>
    public static int CalculateEstimatedDamage(Battler source, DamageType damageType, int potency)
    {
        // With nobody's defense to weigh, a fixed share stands for the ratio: attack 50 and
        // potency 100 give 150.
        float estimate = potency / 10f * (Attack(source.BattlerStats, damageType) * ESTIMATED_SHARE);
        return (int)(MainData.PlayerData.HasRelicArrowhead ? estimate * ARROWHEAD_BONUS : estimate);
    }

    public static int CalculateEstimatedHeal(Battler source, int potency, bool useHighestDamageStat) =>
        Math.Max(0, (int)Healing(source.BattlerStats, potency, useHighestDamageStat));

    /// <summary>The weakest and the strongest that a blow can do to somebody who neither dodges nor blocks it.</summary>
    public static (int Least, int Most) CalculateRange(Battler source, Battler target, DamageType damageType, int potency)
    {
        // The dice leave out their upper bound, so 109 is the highest spread that can come up.
        return (At(LEAST_SPREAD), At(MOST_SPREAD - 1));

        int At(int spread) => Math.Max(1, (int)(target.BattlerStats.IncomingDamageMultiplier * PlainDamage(source, target, damageType, potency, spread / 100f)));
    }

    /// <summary>Of enemies' HP, and of what their blows do to the party.</summary>
    public static float DifficultyFactor => MainData.PlayerData.DifficultyMode switch
    {
        DifficultyMode.Story => PlayerSettings.StoryModeDamageMultiplier,
        DifficultyMode.Normal => PlayerSettings.NormalModeDamageMultiplier,
        DifficultyMode.Hard => PlayerSettings.HardModeDamageMultiplier,
        _ => PlayerSettings.ExpertModeDamageMultiplier,
    };

    /// <summary>
    /// Attack 50, defense 30, potency 100 and a spread of 1 give a ratio of 40 / 60. Against a
    /// party member that makes 333; against an enemy the ratio is cut to 0.5, which makes 250.
    /// </summary>
    private static int PlainDamage(Battler source, Battler target, DamageType damageType, int potency, float spread)
    {
        var player = MainData.PlayerData;
        int attack = Attack(source.BattlerStats, damageType), defense = Defense(target.BattlerStats, damageType);
        // The offset keeps the divisor above 0 when defense is 0. Equal stats give exactly 0.5, so
        // against an enemy any attack beyond its defense no longer raises the ratio, only the
        // attack factor below.
        float ratio = Math.Clamp((attack + STAT_OFFSET) * 0.5f / (defense + STAT_OFFSET), 0, target is EnemyBattler ? MOST_AGAINST_ENEMIES : 1);
        float damage = potency / 10f * (attack * ratio) * spread;
        if (source is EnemyBattler && target is PlayerBattler)
            damage *= DifficultyFactor;
        if (source is PlayerBattler { Actor.BaseClass: CharacterBaseClass.Archer } && player.ScoutedEnemies.Contains(target.Id))
            damage *= SCOUTED_BONUS;
        if (player.HasRelicArrowhead)
            damage *= ARROWHEAD_BONUS;
        // Rounded down here, before the target's multiplier, and cut again at the end: 99.7
        // becomes 99, and times 1.15 that gives 113, not 114.
        return (int)MathF.Floor(damage);
    }

    // Only a paladin's gate keeps magic out.
    private static bool CanBlock(Battler target, DamageType damageType) => target is not EnemyBattler
        && (damageType != DamageType.Magic || target.BattlerStats.SpecializationClass == CharacterSpecializationClass.Paladin);

    /// <summary>
    /// Types other than physical and magic strike with the higher stat and, in Defense, meet the
    /// lower one. Healing uses Unaspected just to get the higher stat.
    /// </summary>
    private static int Attack(CharacterStats stats, DamageType damageType) => damageType switch
    {
        DamageType.Physical => (int)stats.PhysicalDamage,
        DamageType.Magic => (int)stats.MagicalDamage,
        _ => Math.Max((int)stats.PhysicalDamage, (int)stats.MagicalDamage),
    };

    private static int Defense(CharacterStats stats, DamageType damageType) => damageType switch
    {
        DamageType.Physical => (int)stats.PhysicalDefense,
        DamageType.Magic => (int)stats.MagicalDefense,
        _ => Math.Min((int)stats.PhysicalDefense, (int)stats.MagicalDefense),
    };

    /// <summary>
    /// Potency 100 with a stat of 40 gives 10 * 20 = 200, before any spread.
    /// </summary>
    private static float Healing(CharacterStats stats, float potency, bool useHighestDamageStat) =>
        potency / 10f * (Attack(stats, useHighestDamageStat ? DamageType.Unaspected : DamageType.Magic) * HEALING_SHARE);

    /// <summary>
    /// From 0.90 to 1.09 in steps of a hundredth, one roll for each call.
    /// </summary>
    private static float Spread() => Dice.Range(LEAST_SPREAD, MOST_SPREAD) / 100f;
}
