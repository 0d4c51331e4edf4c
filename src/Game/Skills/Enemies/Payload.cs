namespace Quillmere;

/// <returns>The weakest and the strongest that a blow can do to this target; none for what is no blow.</returns>
public delegate (int Least, int Most)? Reckoning(EnemySkill skill, Battler target);

/// <summary>What an enemy's skill does when it lands. Payloads are shared and never change; <see cref="Payloads"/> has the usual ones.</summary>
/// <param name="reckon">Says beforehand what it does. It goes along when payloads are put together.</param>
public class Payload(Action<EnemySkill> land, Reckoning? reckon = null)
{
    public Reckoning? Reckon { get; } = reckon;

    public void Land(EnemySkill skill) => land(skill);

    public Payload And(Payload next) => new(skill =>
    {
        Land(skill);
        next.Land(skill);
    }, Reckon ?? next.Reckon);
}

/// <summary>What must be so after a deed for another to follow it.</summary>
[Flags]
public enum When
{
    Always = 0,

    /// <summary>It was not dodged.</summary>
    Landed = 1,

    /// <summary>It was neither dodged nor blocked entirely.</summary>
    Hurt = 2,

    Alive = 4,
}

/// <summary>A payload that does the same to each target, one after the other.</summary>
public sealed class Deed(Func<EnemySkill, Battler, Blow> deed, Reckoning? reckon = null)
    : Payload(skill => skill.Targets.ForEach(target => deed(skill, target)), reckon)
{
    public Deed(Action<EnemySkill, Battler> deed, Reckoning? reckon = null) : this((skill, target) =>
    {
        deed(skill, target);
        return default;
    }, reckon)
    {
    }

    /// <returns>The blow that it was, if it was one.</returns>
    public Blow Do(EnemySkill skill, Battler target) => deed(skill, target);

    public Deed Then(EffectRecipe rider, When when = When.Always) => Then(Payloads.Afflict(rider), when);

    public Deed Then(Deed rider, When when = When.Always) => new((skill, target) =>
    {
        var blow = Do(skill, target);
        bool isSpared = (when.HasFlag(When.Landed) && blow.IsDodged) || (when.HasFlag(When.Hurt) && blow.Amount <= 0)
            || (when.HasFlag(When.Alive) && target.IsDead);
        if (!isSpared)
            rider.Do(skill, target);
        return blow;
    }, Reckon);

    public Deed OnTheLiving() => Only(static (_, target) => !target.IsDead);

    public Deed OnOthers() => Only(static (skill, target) => target != skill.Caster);

    /// <summary>For what would stun, curse or fell: thrown back at its caster, it is shrugged off.</summary>
    public Deed UnlessReflected() => new((skill, target) =>
    {
        if (target != skill.Caster)
            return Do(skill, target);
        target.Resist();
        return default;
    }, Reckon);

    public Payload OnFirst() => new(skill =>
    {
        if (skill.FirstTarget is { } first)
            Do(skill, first);
    }, Reckon);

    /// <summary>Once, whoever the targets are.</summary>
    public Payload OnCaster() => new(skill => Do(skill, skill.Caster));

    /// <summary>Whoever the targets are.</summary>
    public Payload On(Func<BattleScene, IEnumerable<Battler>> battlers) => new(skill =>
    {
        foreach (var battler in battlers(skill.Battle))
            Do(skill, battler);
    }, Reckon);

    private Deed Only(Func<EnemySkill, Battler, bool> isMeant) => new((skill, target) => isMeant(skill, target) ? Do(skill, target) : default, Reckon);
}
