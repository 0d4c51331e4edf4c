namespace Quillmere;

/// <summary>What enemies do, in words that can be put together: <c>Hit.Then(MAIMED, Landed | Alive)</c>.</summary>
public static class Payloads
{
    /// <summary>With the skill's own potency and type. It shows blocks, and sets off counters and taps.</summary>
    public static readonly Deed Hit = HitWith(potency: null);

    /// <summary>With the skill's own potency.</summary>
    public static readonly Deed Heal = new(static (skill, target) => { skill.HealTarget(target); });

    public static readonly Deed HealFully = new(static (_, target) => target.Heal(9999));

    /// <summary>As much damage as the target could ever bear.</summary>
    public static readonly Deed Fell = Wound(static target => target.BattlerStats.MaxHp);

    public static readonly Deed Daze = new(static (skill, target) => skill.DazeTarget(target));

    public static readonly Deed Cleanse = new(static (_, target) => { target.RemoveStatusEffects(static effect => effect.IsAilment); });

    /// <summary>Falls asleep without being hurt.</summary>
    public static readonly Deed PutToSleep = new(static (_, target) => target.Die());

    /// <summary>A <see cref="Hit"/> with another potency.</summary>
    public static Deed HitWith(int? potency) =>
        new((skill, target) => skill.DamageTarget(target, potency),
            (skill, target) => DamageCalculator.CalculateRange(skill.Caster, target, skill.DamageType, potency ?? skill.Potency));

    public static Deed Cure(int potency) => new((skill, target) => { skill.HealTarget(target, overridePotency: potency); });

    /// <summary>A script's blow: it brings its own type and potency, and sets off neither counters nor taps.</summary>
    /// <param name="missesUnseen">Whoever dodges it doesn't even notice.</param>
    public static Deed Blow(DamageType type, int potency, bool cannotBeDodged = false, bool missesUnseen = false) =>
        Blow(type, (_, _) => potency, cannotBeDodged, missesUnseen);

    /// <param name="potency">By its caster and its target.</param>
    public static Deed Blow(DamageType type, Func<Battler, Battler, int> potency, bool cannotBeDodged = false, bool missesUnseen = false) => new((skill, target) =>
    {
        var blow = DamageCalculator.CalculateDamage(skill.Caster, target, type, potency(skill.Caster, target),
            cannotCrit: true, cannotBeBlocked: false, cannotBeDodged);
        if (blow.Amount > 0 || !missesUnseen)
            target.Damage(blow);
        return blow;
    }, (skill, target) => DamageCalculator.CalculateRange(skill.Caster, target, type, potency(skill.Caster, target)));

    /// <summary>Damage without a roll.</summary>
    public static Deed Wound(Func<Battler, int> amount) => new((_, target) => target.Damage(amount(target)), (_, target) => (amount(target), amount(target)));

    public static Deed Afflict(EffectRecipe effect, int stacks = 1) => new((skill, target) => effect.Apply(skill.Caster, target, stacks));

    /// <summary>In the place of the first effect of its name.</summary>
    public static Deed Renew(EffectRecipe effect) => new((skill, target) => effect.Replace(skill.Caster, target));

    /// <summary>The caster gains all that the targets lose.</summary>
    /// <param name="evenFromItself">Also when it was thrown back, or has found nobody.</param>
    public static Payload Drain(Deed wound, bool evenFromItself = false) => new(skill =>
    {
        int sum = skill.Targets.Sum(target => wound.Do(skill, target).Amount);
        if (evenFromItself || (skill.FirstTarget is { } first && first != skill.Caster))
            skill.Caster.Heal(sum);
    }, wound.Reckon);

    /// <summary>A bite that finds somebody else makes the caster whole again.</summary>
    public static Payload Feed(Deed bite) => bite.Then(new Deed(static (skill, _) => HealFully.Do(skill, skill.Caster)).OnOthers(), When.Landed).OnFirst();

    /// <summary>Something that only the caster's own script can do, and perhaps say beforehand.</summary>
    public static Payload Mind<T>(Action<T> deed, Func<T, Battler, (int Least, int Most)?>? reckon = null) where T : EnemyAI =>
        new(skill => deed((T)skill.EnemyCaster.AI), reckon == null ? null : (skill, target) => reckon((T)skill.EnemyCaster.AI, target));

    /// <summary>Summons, which are worth no experience.</summary>
    public static Payload Call(params int[] enemyIds) => new(skill =>
    {
        foreach (int id in enemyIds)
            skill.Battle.AddEnemy(id, isSummon: true);
    });

    /// <summary>The caster spends so many turns on it, and then uses the other skill.</summary>
    public static Payload Charge(int turns, bool canBeInterrupted, Func<EnemyBattler, EnemySkill> then) =>
        new(skill => skill.EnemyCaster.AI.BeginChanneling(turns, canBeInterrupted, then(skill.EnemyCaster)),
            (skill, target) => then(skill.EnemyCaster).Reckon(target));
}
