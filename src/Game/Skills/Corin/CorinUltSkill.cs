/*
 * Works on the valid enemies and the valid party members of the battle and doesn't look at
 * Targets. An occultist's enemies get their debuff first; then each friend is rid of ailments,
 * healed, and given the lingering song that fits the augmentation. The songs are variants of one
 * recipe, so they keep its healing, its two turns and its way of counting them unless they
 * override it.
 */
using static Quillmere.AugmentationSide;
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>The song: it frees the party of what harms it, heals it, and lingers for two turns.</summary>
public sealed class CorinUltSkill(Battler owner, CharacterSkill skill) : PartySkill(owner, skill)
{
    private const int HEAL_POTENCY = 15, LINGERING_POTENCY = 5, ULT_PER_ROUND = 5;

    /// <summary>
    /// The amount is a function of singer and listener, so each listener's lingering heal is worked
    /// out for himself.
    /// </summary>
    private static readonly EffectRecipe SONG = new EffectRecipe(BardSongEffectName, BardSongEffectDescription, StatusEffectIcon_CorinUltSongBuff, 2)
        .Healing(static (corin, listener) => DamageCalculator.CalculateHeal(corin, listener, LINGERING_POTENCY))
        with { Ticks = StatusEffectExpirationTime.Both, SparesOwnTurn = true };

    private static readonly EffectRecipe ENLIGHTENMENT =
        SONG with { Name = EnlightenmentSongEffectName, Description = EnlightenmentSongEffectDescription, Power = 1.1f };

    // Defence works between its bearer's turns, and so has to count them in another way than what heals and strikes.
    private static readonly EffectRecipe ENLIGHTENED_DEFENSE = new(ENLIGHTENMENT.Name, ENLIGHTENMENT.Description, ENLIGHTENMENT.Icon, ENLIGHTENMENT.Turns)
    {
        Defense = 1.1f,
        IsBeneficial = true,
        SparesThisRound = true,
        Also = static effect => effect.DontShowInStatusEffectsList = true,
    };

    private static readonly EffectRecipe SIPHONED = new(SiphoningSongEffectName,
        SiphoningSongEffectDescription, StatusEffectIcon_CorinUltSongDebuff, 2) { Power = 0.9f };

    private static readonly EffectRecipe HYSTERIA = new EffectRecipe(HysteriaSongEffectName, HysteriaEffectDescription, StatusEffectIcon_CorinUltSongDebuff, 2)
        .Dealing(DamageType.Magic, potency: 35, canCrit: true);

    protected internal override void HandlePerTargetPayloadFrame()
    {
        // Serves twice: as those who get the debuff, and as the count behind the left occultist's
        // power.
        var enemies = Battle.ValidEnemies;
        if (Augmentation is (Occultist, Left or Right))
            foreach (var enemy in enemies)
                Give(enemy, Side == Left ? SIPHONED : HYSTERIA);
        // Hysteria is all that this side does: the party gets no cleansing, heal or song.
        if (Augmentation == (Occultist, Right))
            return;
        foreach (var friend in Battle.ValidPlayers)
        {
            // Cleansing comes before the song is given, so it can't touch what this use brings.
            friend.RemoveStatusEffects(static effect => effect.IsAilment);
            friend.Heal(DamageCalculator.CalculateHeal(Caster, friend, HEAL_POTENCY));
            // The left occultist's song gains 0.05 power for each valid enemy: three give 0.05 * 3
            // + 1 = 1.15. Under the right healer's song the ult bar fills for the singer alone, as
            // the others get 0.
            Give(friend, Augmentation switch
            {
                (Healer, Left) => ENLIGHTENMENT,
                (Healer, Right) => SONG with { Name = AetherSongEffectName, Also = song => song.UltBarFillPerTurn = friend == Caster ? ULT_PER_ROUND : 0 },
                (Occultist, Left) => SONG with { Power = 0.05f * enemies.Count + 1 },
                _ => SONG,
            });
            // It has the same name and icon as ENLIGHTENMENT but is kept off the status list, so
            // the song shows there once.
            if (Augmentation == (Healer, Left))
                Give(friend, ENLIGHTENED_DEFENSE);
        }
    }
}
