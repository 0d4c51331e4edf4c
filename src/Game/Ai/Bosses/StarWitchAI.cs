using static Quillmere.CommonEffects;
using static Quillmere.Payloads;
using static Quillmere.Sight;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;

namespace Quillmere;

/// <summary>Oriel never hurts anybody. She only keeps them from doing anything, while her husband does.</summary>
public sealed class StarWitchAI(EnemyBattler owner) : BossAI(owner, Pattern.Loop(DAWDLE, BUBBLE, STARLIGHT, FREEZE, DAWDLE, BUBBLE, MOONLIGHT, FREEZE))
{
    private const int HUSBAND = 274;

    private static readonly Move
        BUBBLE = new(TimeBubbleSkillName, OnEach(638, lands: 15), SingleEnemy, Afflict(STUN)),
        MOONLIGHT = new(MoonlightSkillName, OnEach(639, lands: 15), SingleEnemy, Afflict(SILENCE.For(2))),
        STARLIGHT = new(StarlightSkillName, OnEach(640, lands: 15), AllEnemies, new(DrainMp)),
        DAWDLE = new(TimeManipulationSkillName, OnEach(641, lands: 15), AllEnemies, Afflict(SLOW with { Speed = 0.2f })),
        FREEZE = new(FreezeTimeSkillName, OnEach(642, lands: 15), AllEnemies, Afflict(STUN));

    public override void OnDie() => Friend(HUSBAND)?.Die();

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
