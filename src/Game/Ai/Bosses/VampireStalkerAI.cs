using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.Sight;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;

namespace Quillmere;

/// <summary>Crisp, the butler. Every third turn he takes a little something, and is as good as new.</summary>
public sealed class VampireStalkerAI(EnemyBattler owner) : BossAI(owner, Pattern.Loop(STRIKE, STRIKE, BITE).After(STRIKE))
{
    private static readonly Move
        STRIKE = Abyss.ShadowStrike(Physical, 20),
        BITE = new(VampireBiteSkillName, OnEach(219, lands: 10), SingleEnemy, Feed(Blow(Physical, 5)));
}
