/*
 * Gives three hens one set of moves and a loop for each, chosen by the owner's id when the AI is
 * built. An id other than COLD_HEN or SICK_HEN gets the last loop. FREEZE and PETRIFY come every
 * third move in theirs, while SNEEZE, from its first use, comes every other move.
 */
using static Quillmere.CommonEffects;
using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;
using static Quillmere.When;

namespace Quillmere;

/// <summary>Brenna's hens: Cold, Sick and Cross.</summary>
public sealed class CockatriceAI(EnemyBattler owner) : BossAI(owner, owner.Id switch
{
    EnemyIds.COLD_HEN => Pattern.Loop(PECK, RAKE, FREEZE, PECK, PECK, FREEZE),
    EnemyIds.SICK_HEN => Pattern.Loop(RAKE, PECK, SNEEZE, PECK, SNEEZE, RAKE, SNEEZE, PECK, SNEEZE, RAKE, SNEEZE, PECK, SNEEZE, RAKE, SNEEZE),
    _ => Pattern.Loop(RAKE, RAKE, PETRIFY, RAKE, RAKE, PETRIFY, PECK, RAKE, PETRIFY),
})
{
    private static readonly EffectRecipe NUMB = DAMAGE_DOWN.For(4).Showing(StatusEffectIcon_MiraIceMarkDamageDown) with { Damage = 0.75f };

    // NUMB follows only where the blow of FREEZE hurt and the target lives. The poison of SNEEZE
    // stacks and outlasts the gap to the next one, so it piles up.
    private static readonly Move
        RAKE = new(ClawRakeSkillName, Effects.HensRake, AllEnemies, Blow(Physical, 3)),
        PECK = new(PeckSkillName, Effects.Peck, SingleEnemy, Blow(Physical, 5)),
        FREEZE = new(FreezeRakeSkillName, Effects.HensSneeze, AllEnemies, Blow(Magic, 3).Then(NUMB, Hurt | Alive)),
        SNEEZE = new(PoisonSkillName, Effects.BadEgg, SingleEnemy, Afflict(POISON.For(9).Dealing(Physical, 10) with { Stacks = true })),
        PETRIFY = new(PetrifyRakeSkillName, Effects.Petrified, SingleEnemy, Fell.UnlessReflected());
}
