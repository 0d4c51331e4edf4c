/*
 * Revives the first target if he is dead when the payload comes, and then adds the augmentation's
 * extra. On someone standing it does nothing, except that the left healer gives him RERAISE.
 */
using static Quillmere.AugmentationSide;
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>Wakes one of the fallen.</summary>
public sealed class ReviveSkill(Battler owner, CharacterSkill skill) : CorinSpell(owner, skill)
{
    private static readonly EffectRecipe FED = new(RevivePowerUpEffectName, RevivePowerUpEffectDescription, StatusEffectIcon_CorinReviveSoulEaterIntBuff)
    {
        Power = 1.1f,
        IsBeneficial = true,
        Stacks = true,
    };

    protected internal override void HandlePerTargetPayloadFrame()
    {
        if (FirstTarget is { IsDead: true } fallen)
            Wake(fallen);
        else if (FirstTarget is { } standing && Augmentation == (Healer, Left))
            ReplaceEffect(standing, CommonEffects.RERAISE);
    }

    private void Wake(Battler fallen)
    {
        // A quarter of the maximum, three quarters once upgraded, cut to a whole number: 250 gives
        // 62 or 187.
        int hp = (int)(fallen.BattlerStats.MaxHp * (IsUpgraded ? 0.75f : 0.25f));
        fallen.Heal(hp, canRevive: true);
        switch (Augmentation)
        {
            // The enemy is hit for the same number that the fallen was healed by; with no enemy
            // left nothing happens.
            case (Occultist, Left): GetRandomEnemy()?.Damage(hp); break;
            case (Occultist, Right): Give(Caster, FED); break;
            case (Healer, Right): fallen.RemoveStatusEffects(static effect => effect.PersistsBeyondBattle); break;
        }
    }
}
