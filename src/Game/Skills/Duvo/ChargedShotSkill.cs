/*
 * Hits the first target with the full potency, after which the augmentation may splash the other
 * enemies or heal the party.
 */
using static Quillmere.AugmentationSide;
using static Quillmere.CharacterSpecializationClass;

namespace Quillmere;

/// <summary>One heavy arrow: the power shot, and the charged shot that it grows into.</summary>
public sealed class ChargedShotSkill(Battler owner, CharacterSkill skill) : DuvoSkill(owner, skill)
{
    private const int SPLASH_POTENCY = 10, HEAL_POTENCY = 3;

    protected internal override void HandlePerTargetPayloadFrame()
    {
        // With nobody left to hit, the splash and the party's heal are skipped too.
        if (FirstTarget is not { } target)
            return;
        DamageTarget(target);
        switch (Augmentation)
        {
            case (Valkyrie, Left) or (Ranger, Right):
                // The first target has had its blow and is left out, as are the hidden and the
                // dead.
                foreach (var other in Battle.ValidEnemies.Where(other => other != target && other.Visible && !other.IsDead))
                    DamageTarget(other, SPLASH_POTENCY);
                break;
            case (Valkyrie, Right):
                foreach (var friend in Battle.ValidPlayers)
                    HealTarget(friend, overridePotency: HEAL_POTENCY, useHighestDamageStat: true);
                break;
        }
    }
}
