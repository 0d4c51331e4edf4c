/*
 * Strikes all targets, with a stun from the right ranger, then goes round the party to revive the
 * fallen.
 */
using static Quillmere.AugmentationSide;
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.CommonEffects;

namespace Quillmere;

/// <summary>A volley on all enemies, after which the fallen get up.</summary>
public sealed class DuvoUltSkill(Battler owner, CharacterSkill skill) : DuvoSkill(owner, skill)
{
    protected internal override void HandlePerTargetPayloadFrame()
    {
        foreach (var target in Targets)
        {
            DamageTarget(target);
            if (Augmentation == (Ranger, Right))
                Give(target, STUN);
        }
        foreach (var friend in Battle.Players)
        {
            // A maximum of 200 HP gives 50, or 150 for the left valkyrie. Being one chain, it
            // gives no RERAISE to those it has just revived.
            if (friend.IsDead)
                friend.Heal((int)(friend.BattlerStats.MaxHp * (Augmentation == (Valkyrie, Left) ? 0.75f : 0.25f)), canRevive: true);
            else if (Augmentation == (Valkyrie, Right))
                ReplaceEffect(friend, RERAISE);
            else
                continue;
            // The others have left by continue, so the light marks those who got something.
            friend.ApplyEffectAnimation(Effects.Sunlit);
        }
    }
}
