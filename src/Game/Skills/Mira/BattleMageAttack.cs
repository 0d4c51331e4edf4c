/*
 * Strikes the first target with the umbrella and uses up a mark that one of Mira's spells has left
 * there. The mark's name leads to its spell, and the learned spell's augmentation gives the side;
 * together they make the kind. The kind can double the blow, and afterwards SetOff picks what else
 * happens: a burst, a weakening, a silence or a daze. Order matters: the mark is read before the
 * blow, and removed just before it is set off.
 */
using static Quillmere.AugmentationSide;
using static Quillmere.CommonEffects;
using static Quillmere.SkillIds;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>A blow with the umbrella. It sets off the mark of her last spell, in the way that the spell's augmentation says.</summary>
public sealed class BattleMageAttack(PlayerBattler player) : PlayerAttack(Effects.BATTLE_MAGE_STEPS_OUT, Effects.UmbrellaAttack, player, DamageType.Magic)
{
    private const int BONUS_OF_A_MARK = 20;
    private const int BURST_POTENCY = 5, DETONATION_POTENCY = 15;

    /// <summary>
    /// Needs an entry for each name that MirasWeather.IsMark accepts, or the lookup in KindOf
    /// throws.
    /// </summary>
    private static readonly Dictionary<string, SkillIds> SPELL_OF_MARK = new()
    {
        [MarkOfFireEffectName] = MiraFire,
        [MarkOfIceEffectName] = MiraIce,
        [MarkOfLightningEffectName] = MiraLightning,
        [MarkOfEarthEffectName] = MiraEarth,
    };

    private static readonly EffectRecipe NUMBED = DAMAGE_DOWN.Showing(StatusEffectIcon_MiraIceMarkDamageDown) with { Damage = 0.85f };
    private static readonly EffectRecipe WEIGHED_DOWN = DAMAGE_DOWN.Showing(StatusEffectIcon_MiraMarkOfEarthDamageDown) with { Damage = 0.9f };

    protected override int PlainPotency => 15;

    protected internal override void HandlePerTargetPayloadFrame()
    {
        if (FirstTarget is not { } target)
            return;
        var mark = target.Find(MirasWeather.IsMark);
        var kind = mark == null ? default : KindOf(mark);
        // A plain blow has 15, a marked one 35, and a mark of lightning augmented to the left
        // makes it 70. The relic's extra point is added before the doubling, so that last one
        // becomes 72.
        int potency = (Potency + (mark == null ? 0 : BONUS_OF_A_MARK)) * (kind == (MiraLightning, Left) ? 2 : 1);
        SoundEffects.PlayEnemyAttack();
        DamageTarget(target, potency, canApplyEnchantmentDebuffs: true);
        // Only what bursts outward needs no enemy left to stand under it.
        if (kind.Side == AugmentationSide.None || (target.IsDead && kind is not (MiraFire or MiraIce, Right)))
            return;
        // Not reached for a mark whose spell has no augmentation: that mark stays on the target
        // and gives its bonus to the next blow too.
        target.RemoveStatusEffect(mark);
        SetOff(kind, target);
    }

    /// <summary>
    /// Gives the default, with side None, when the hero hasn't learned the spell of the mark.
    /// </summary>
    private (SkillIds Spell, AugmentationSide Side) KindOf(StatusEffect mark) => SPELL_OF_MARK[mark.Name] is var spell
        && Array.Find(Player.Actor.Skills, skill => skill.SkillId == spell) is { } learned ? (spell, PartySkill.SideOf(learned)) : default;

    private void SetOff((SkillIds, AugmentationSide) kind, Battler target)
    {
        switch (kind)
        {
            case (MiraLightning, Right):
                Deafen((EnemyBattler)target);
                break;
            // Without a burning to consume, no case fits and nothing bursts, though the mark is
            // already spent.
            case (MiraFire, Left) when target.Find(BURNING.Name) is { } burning:
                target.RemoveStatusEffect(burning);
                Burst(target, Effects.FireBursts, DETONATION_POTENCY);
                break;
            case (MiraFire, Right):
                foreach (var enemy in Battle.ValidEnemies)
                    Burst(enemy, Effects.FireBursts, BURST_POTENCY);
                break;
            case (MiraIce, Left):
                target.ApplyEffectAnimation(Effects.IceBursts);
                NUMBED.Apply(Caster, target);
                break;
            case (MiraIce, Right):
                target.ApplyEffectAnimation(Effects.FireBursts);
                foreach (var enemy in Battle.ValidEnemies)
                    Burst(enemy, enemy == target ? Effects.IceBursts : Effects.Hail, BURST_POTENCY);
                break;
            case (MiraEarth, Left): DazeTarget(target); break;
            case (MiraEarth, Right): WEIGHED_DOWN.Apply(Caster, target); break;
        }
    }

    /// <summary>
    /// A boss resists the silence, but its channeling is broken off all the same.
    /// </summary>
    private void Deafen(EnemyBattler enemy)
    {
        if (enemy.AIType == AIType.Boss)
            enemy.Resist();
        else
            SILENCE.Apply(Caster, enemy);
        enemy.AI.InterruptChanneling();
    }

    /// <summary>
    /// Deals its damage directly instead of through DamageTarget, so a burst is no second umbrella
    /// blow.
    /// </summary>
    private void Burst(Battler enemy, Effect burst, int potency)
    {
        enemy.ApplyEffectAnimation(burst);
        enemy.Damage(DamageCalculator.CalculateDamage(Caster, enemy, DamageType.Magic, potency, cannotBeBlocked: true, cannotBeDodged: true).Amount);
    }
}
