using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;

namespace Quillmere;

/// <summary>Crisp, the butler. Every third turn he takes a little something, and is as good as new.</summary>
public sealed class VampireStalkerAI(EnemyBattler owner) : BossAI(owner, Pattern.Loop(STRIKE, STRIKE, BITE).After(STRIKE))
{
    private const int TIES_HIS_NAPKIN = 1, TIES_IT_AGAIN = 2, COURSES = 3, LAST_BEFORE_THE_BITE = 2;

    private static readonly Move
        STRIKE = Abyss.ShadowStrike(Physical, 20),
        BITE = new(VampireBiteSkillName, Effects.VampireBite, SingleEnemy, Feed(Blow(Physical, 5)));

    /// <summary>A turn ahead, so that there is time to shut the door on him.</summary>
    protected override int CueBefore(int step) =>
        step == LAST_BEFORE_THE_BITE ? TIES_HIS_NAPKIN : step % COURSES == LAST_BEFORE_THE_BITE ? TIES_IT_AGAIN : 0;
}
