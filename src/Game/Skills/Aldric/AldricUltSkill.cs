/*
 * Gives Aldric a protective or strengthening effect chosen by his augmentation, then taunts all
 * valid enemies. The recipes are built once from Stand, which holds what they share, and each adds
 * its own numbers through "with". The payload method picks among them by specialization and side,
 * and a pair without its own case gets STANDING.
 */
using static Quillmere.AugmentationSide;
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>The last stand: for two turns everything comes to him, and he is ready for it.</summary>
public sealed class AldricUltSkill(Battler owner, CharacterSkill skill) : AldricSkill(owner, skill, berserker: new(Casting: Effects.BERSERKER_ROARS))
{
    private const float STEADY = 1.35f;

    private static readonly EffectRecipe STANDING = Stand(LastStandEffectDescription4, StatusEffectIcon_LastStandDefenseBuff) with { Defense = STEADY };

    private static readonly EffectRecipe RALLYING = Stand(LastStandEffectDescription6, StatusEffectIcon_LastStandPaladinDefenseBuff)
        with { Defense = STEADY, Also = static effect => effect.UltBarFillPerTurn = 10 };

    /// <summary>
    /// Sets no Defense, unlike the other paladin recipe, because it relies on Invulnerability
    /// instead.
    /// </summary>
    private static readonly EffectRecipe UNTOUCHABLE = Stand(LastStandEffectDescription5, StatusEffectIcon_LastStandPaladinInvulnerability)
        with { Also = static effect => effect.Invulnerability = true };

    private static readonly EffectRecipe LEADING = Stand(LastStandEffectDescription1, StatusEffectIcon_LastStandBerserkerDefenseBuff)
        with { Defense = STEADY, Damage = 1.15f };

    /// <summary>
    /// For the friends, who get the damage factor of LEADING without its defense.
    /// </summary>
    private static readonly EffectRecipe FOLLOWING = Stand(LastStandEffectDescription2,
        StatusEffectIcon_LastStandBerserkerAoeDamageBuff) with { Damage = 1.15f };

    private static readonly EffectRecipe RAGING = Stand(LastStandEffectDescription3, StatusEffectIcon_LastStandBerserkerSelfDamageBuff)
        with { Defense = STEADY, Damage = 1.5f, Speed = 1.5f };

    protected internal override void HandlePerTargetPayloadFrame()
    {
        switch (Augmentation)
        {
            case (Paladin, Left): Give(Caster, RALLYING); break;
            case (Paladin, Right): Give(Caster, UNTOUCHABLE); break;
            case (Berserker, Left):
                // The cast comes before the division, so both round down: a maximum of 75 gives
                // 37.
                Caster.RestoreMp((int)Caster.BattlerStats.MaxMp / 2);
                // The caster is found among the valid players too, and the comparison keeps him
                // from getting the friends' version.
                foreach (var friend in Battle.ValidPlayers)
                    Give(friend, friend == Caster ? LEADING : FOLLOWING);
                break;
            case (Berserker, Right):
                Caster.RestoreMp((int)Caster.BattlerStats.MaxMp);
                Give(Caster, RAGING);
                break;
            default: Give(Caster, STANDING); break;
        }
        // Runs after every case, for two turns instead of the shared recipe's three, to match the
        // length of the stand.
        foreach (var enemy in Battle.ValidEnemies)
            Give(enemy, TAUNTED.For(2));
    }

    private static EffectRecipe Stand(string description, Rect icon) =>
        new(LastStandEffectName, description, icon, 2) { IsBeneficial = true, SparesOwnTurn = true };
}
