/*
 * Alternates two moves by flipping one flag each time a move is chosen.
 */
using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;

namespace Quillmere;

/// <summary>It bites and spits by turns. A bite that lands makes it whole again.</summary>
public sealed class VampireSpiderAI(EnemyBattler owner) : ScriptedAI(owner)
{
    private static readonly EffectRecipe SPITTLE = CommonEffects.POISON.Dealing(Physical, 4, canBeBlocked: true) with { Stacks = true };

    private static readonly Move
        BITE = new(VampireBiteSkillName, Effects.VampireBite, SingleEnemy, Feed(Blow(Physical, 6))),
        SPIT = new(PoisonSpitSkillName, Effects.Spit, SingleEnemy, Afflict(SPITTLE));

    private bool _bitLastTurn;

    protected override IEnumerable<Move> Repertoire => [BITE, SPIT];

    /// <summary>
    /// The flag is flipped first and then read: it starts false, so the first choice bites and the
    /// second spits. A hushed turn flips it too, though only the plain blow is struck.
    /// </summary>
    protected override Move ChooseMove() => (_bitLastTurn = !_bitLastTurn) ? BITE : SPIT;
}
