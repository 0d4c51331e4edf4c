using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.Sight;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;

namespace Quillmere;

/// <summary>Old Grumble, a bear with a headache. The audience may send him anywhere.</summary>
public sealed class TwitchBossAI(EnemyBattler owner) : BossAI(owner, Pattern.Loop(SWIPE, BASH, SWIPE, SWIPE, BASH, BASH))
{
    private static readonly Move
        SWIPE = new(SwipeSkillName, OnEach(653, lands: 3), AllEnemies, Blow(Physical, 7)),
        BASH = new(BashSkillName, OnEach(667, lands: 3), SingleEnemy, Blow(Physical, 25));
}
