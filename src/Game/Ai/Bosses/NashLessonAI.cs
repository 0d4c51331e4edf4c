using static Quillmere.NashMoves;
using static Quillmere.Payloads;

namespace Quillmere;

/// <summary>Nash when he is to win: by the clock in Ambren, and on the pier. He lets the party show what it can do, and then he ends it.</summary>
public sealed class NashLessonAI(EnemyBattler owner) : BossAI(owner, owner.Id == EnemyIds.NASH_IN_AMBREN
    ? Pattern.Loop(DOUBLE_STRIKE with { Payload = Fell, CanBeReflected = false }).After(Move.ATTACK, Move.ATTACK, DOUBLE_STRIKE, Move.ATTACK)
    : Pattern.Loop(Blizzard(potency: 0) with { Payload = Fell, CanBeReflected = false }).After(DOUBLE_STRIKE, IceBlast(potency: 9), Blizzard(potency: 5)))
{
}
