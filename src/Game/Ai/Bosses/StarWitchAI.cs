/*
 * Loops through eight moves that stun, silence, slow or drain MP, with no blow among them. The
 * drained MP goes to her. When she dies, she takes her husband with her if he is still there.
 */
using static Quillmere.CommonEffects;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;

namespace Quillmere;

/// <summary>Oriel never hurts anybody. She only keeps them from doing anything, while her husband does.</summary>
public sealed class StarWitchAI(EnemyBattler owner) : BossAI(owner, Pattern.Loop(DAWDLE, BUBBLE, STARLIGHT, FREEZE, DAWDLE, BUBBLE, MOONLIGHT, FREEZE))
{
    private static readonly Move
        BUBBLE = new(TimeBubbleSkillName, Effects.TimeBubble, SingleEnemy, Afflict(STUN)),
        MOONLIGHT = new(MoonlightSkillName, Effects.Moonlight, SingleEnemy, Afflict(SILENCE.For(2))),
        STARLIGHT = new(StarlightSkillName, Effects.Starlight, AllEnemies, new(DrainMp)),
        DAWDLE = new(TimeManipulationSkillName, Effects.WrongTime, AllEnemies, Afflict(SLOW with { Speed = 0.2f })),
        FREEZE = new(FreezeTimeSkillName, Effects.TimeStands, AllEnemies, Afflict(STUN));

    public override void OnDie() => Friend(EnemyIds.CLOCKWORK_HUSBAND)?.Die();

    /// <summary>
    /// Each target's MP is cut to a whole number before it is added, so 10.7 and 5.6 give 15, while
    /// both targets end at 0. She gets the sum in one go, after the loop.
    /// </summary>
    private static void DrainMp(EnemySkill skill)
    {
        int sum = 0;
        foreach (var stats in skill.Targets.Select(static target => target.BattlerStats))
        {
            sum += (int)stats.Mp;
            stats.Mp = 0;
        }
        skill.Caster.RestoreMp(sum);
    }
}
