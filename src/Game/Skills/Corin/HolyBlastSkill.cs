/*
 * Blasts one enemy, or all of them with a left augmentation, and leaves behind what the
 * augmentation asks for. The payload hook picks the targets, Blast deals with one at a time, and
 * at the end the caster loses the effects that were waiting for a blast.
 */
using static Quillmere.AugmentationSide;
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>The one note of his that hurts.</summary>
public sealed class HolyBlastSkill(Battler owner, CharacterSkill skill) : CorinSpell(owner, skill)
{
    /// <summary>
    /// Does no damage as it stands; Blast adds it, because the potency depends on the upgrade.
    /// </summary>
    private static readonly EffectRecipe MALADY = new(MaladyEffectName, MaladyEffectDescription, StatusEffectIcon_CorinHolyBlastAoeDot, 2);

    private static readonly EffectRecipe CORROSION = new EffectRecipe(CorrosionEffectName,
        CorrosionEffectDescription, StatusEffectIcon_CorinHolyBlastSingleTargetDot, 2)
        .Dealing(DamageType.Magic, potency: 10, canCrit: true);

    public override SkillScope Scope => Augmentation is (Occultist or Healer, Left) ? SkillScope.AllEnemies : SkillScope.SingleEnemy;

    protected internal override void HandlePerTargetPayloadFrame()
    {
        // Leaving here also skips the removal below, so a blast without targets doesn't use up the
        // caster's stored power.
        if (Targets.Count == 0)
            return;
        // Take comes before the filter, so a dead first target is not replaced by the second.
        foreach (var target in Targets.Take(Scope == SkillScope.AllEnemies ? Targets.Count : 1).Where(static target => !target.IsDead))
            Blast(target);
        // Comes last, so that these effects are still on the caster during each blast.
        Caster.RemoveStatusEffects(static effect => effect.ExpireOnHolyBlastCast);
    }

    private void Blast(Battler target)
    {
        if (Augmentation == (Occultist, Left))
        {
            Give(target, MALADY.Dealing(DamageType.Magic, potency: IsUpgraded ? 20 : 15, canCrit: true));
            return;
        }
        DamageTarget(target);
        switch (Augmentation)
        {
            // The blow may have killed, and the dead get no corrosion or daze.
            case (Occultist, Right) when !target.IsDead: Give(target, CORROSION); break;
            case (Healer, Left) when !target.IsDead: DazeTarget(target); break;
        }
    }
}
