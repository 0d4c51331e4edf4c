using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;

namespace Quillmere;

/// <summary>It never stings twice running. Hurt, or after a while, it may gather itself for a sting that is its last.</summary>
public sealed class CadmiaWaspAI(EnemyBattler owner) : ScriptedAI(owner)
{
    private const double DESPERATE = 0.4;
    private const int PATIENT_TURNS = 2;

    private static readonly Move
        STING = new(StingSkillName, Effects.Sting, SingleEnemy, Blow(Physical, 7).And(Mind<CadmiaWaspAI>(static wasp => wasp._stungLastTurn = true))),
        FINAL_STING = Move.Charge(1, new(FinalStingSkillName, Effects.FinalSting, SingleEnemy, Blow(Physical, 25).And(new(Spend))));

    private int _turnNumber;
    private bool _stungLastTurn;

    protected override IEnumerable<Move> Repertoire => [Move.ATTACK, STING, FINAL_STING];

    protected override Move? ChooseMove()
    {
        List<Move> options = _stungLastTurn ? [Move.ATTACK] : [Move.ATTACK, STING];
        if (++_turnNumber > PATIENT_TURNS || Owner.BattlerStats.Hp <= Owner.BattlerStats.MaxHp * DESPERATE)
            options.Add(FINAL_STING);
        _stungLastTurn = false;
        return Dice.Pick(options);
    }

    // Having felled the last of the party, it has won, and may as well stay up.
    private static void Spend(EnemySkill skill)
    {
        if (skill.Battle.ValidPlayers.Count > 0)
            skill.Caster.Die();
    }
}
