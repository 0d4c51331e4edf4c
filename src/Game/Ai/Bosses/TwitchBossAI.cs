using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;

namespace Quillmere;

/// <summary>Old Grumble, a bear with a headache. The audience may send him anywhere.</summary>
public sealed class TwitchBossAI(EnemyBattler owner) : BossAI(owner, Pattern.Loop(SWIPE, BASH, SWIPE, SWIPE, BASH, BASH))
{
    private static readonly Move
        SWIPE = new(SwipeSkillName, Effects.Rake, AllEnemies, Blow(Physical, 7)),
        BASH = new(BashSkillName, Effects.Bash, SingleEnemy, Blow(Physical, 25));
}
