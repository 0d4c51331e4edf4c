/*
 * Gives each troll a single move, chosen by its enemy id, which it uses whenever it is not hushed.
 */
using static Quillmere.DamageType;
using static Quillmere.EnemyIds;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;

namespace Quillmere;

/// <summary>The kitchen brigade. Each has one verb.</summary>
public sealed class TrollAI(EnemyBattler owner) : ScriptedAI(owner)
{
    private static readonly EffectRecipe WHIPPED = CommonEffects.SLOW with { Speed = 0.7f, Stacks = true };

    private static readonly Move
        CLEAVE = new(CleaveSkillName, Effects.Sweep, AllEnemies, Blow(Physical, 4)),
        SKEWER = new(SkewerSkillName, Effects.Stab, SingleEnemy, Blow(Physical, 15)),
        BASH = new(BashSkillName, Effects.Bash, SingleEnemy, Blow(Physical, 8)),
        WHIP = new(WhipSkillName, Effects.Whipped, SingleEnemy, Blow(Physical, 4, missesUnseen: true).Then(WHIPPED, When.Hurt | When.Alive));

    /// <summary>
    /// It can ask ChooseMove only because that method changes nothing; if it kept count of turns,
    /// each look at Blows would disturb it.
    /// </summary>
    protected override IEnumerable<Move> Repertoire => [ChooseMove()];

    /// <summary>
    /// Every id not named here whips.
    /// </summary>
    protected override Move ChooseMove() => Owner.Id switch
    {
        CHEF_CLEAVE => CLEAVE,
        CHEF_SKEWER => SKEWER,
        CHEF_BASH => BASH,
        _ => WHIP,
    };
}
