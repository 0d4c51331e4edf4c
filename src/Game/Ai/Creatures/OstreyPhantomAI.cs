/*
 * Spends one turn charging and lets the blow go on the next, then starts over, since ChooseMove
 * has only this one move to give.
 */
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;

namespace Quillmere;

/// <summary>Every other turn it takes somebody, whole.</summary>
public sealed class OstreyPhantomAI(EnemyBattler owner) : ScriptedAI(owner)
{
    private static readonly Move POSSESS =
        Move.Charge(1, new(PossessSkillName, Effects.Doom, SingleEnemy, Fell.OnFirst()), name: PossessSkillName) with { Scope = Self };

    protected override IEnumerable<Move> Repertoire => [POSSESS];

    protected override Move ChooseMove() => POSSESS;
}
