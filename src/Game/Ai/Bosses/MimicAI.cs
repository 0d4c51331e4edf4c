using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;

namespace Quillmere;

/// <summary>Fragile. Two turns after it has missed one of its things, it brings them out again, until it has looked too often.</summary>
public class MimicAI(EnemyBattler owner) : BossAI(owner)
{
    private const int TURNS_TO_FIND_THINGS = 2;

    protected static readonly EffectRecipe POISON = CommonEffects.POISON with { Stacks = true };

    private static readonly Deed SPITTLE = Blow(Magic, 6);

    protected static readonly Move SPIT = new(PoisonSpitSkillName, Effects.Spit, SingleEnemy, new Deed(Spit, SPITTLE.Reckon));

    private static readonly Move LOOT = new(SummonTreasureSkillName, Effects.Unpacked, Self, Mind<MimicAI>(static it => it.Loot()));

    private static readonly Move[] MOVES =
    [
        Chomp(potency: 15),
        SPIT,
        Cloud(PoisonMistSkillName, POISON.For(2).Dealing(Magic, 3)),
    ];

    private int _respawnTurnsRemaining, _searches;

    protected override bool OthersSleepWithIt => true;

    protected override IEnumerable<Move> Repertoire => MOVES;

    /// <summary>It has less HP than its things heal, so whoever goes for those first is to get to it in the end.</summary>
    protected virtual int MostSearches => 2;

    private IEnumerable<int> MissingThings => MimicItemAI.ThingsOf(Owner.Id).Where(id => Count(id) == 0);

    protected override Move? ChooseMove() => Dice.Pick([.. Repertoire]);

    protected override Move? BonusAfter(int turn)
    {
        if (_respawnTurnsRemaining > 0)
            return --_respawnTurnsRemaining == 0 ? LOOT : null;
        if (_searches < MostSearches && MissingThings.Any())
            (_respawnTurnsRemaining, _searches) = (TURNS_TO_FIND_THINGS, _searches + 1);
        return null;
    }

    protected static Move Chomp(int potency) => new(ChompSkillName, Effects.Bite, SingleEnemy, Blow(Physical, potency));

    protected static Move Cloud(string name, EffectRecipe poison) => new(name, Effects.Spray, AllEnemies, Afflict(poison));

    // It hurts as much again every turn.
    private static void Spit(EnemySkill skill, Battler target)
    {
        if (SPITTLE.Do(skill, target).Amount is > 0 and var damage && !target.IsDead)
            POISON.Dealing(damage).Apply(skill.Caster, target);
    }

    private void Loot()
    {
        foreach (int id in MissingThings)
            Battle.AddEnemy(id, isSummon: true);
    }
}

/// <summary>Lost Property, which is worse: it never stops looking for its things.</summary>
public sealed class DireMimicAI(EnemyBattler owner) : MimicAI(owner)
{
    private static readonly Move[] MOVES =
    [
        Chomp(potency: 20),
        SPIT,
        Cloud(PoisonSpraySkillName, POISON.Dealing(Magic, 3, canBeBlocked: true)),
        Move.Charge(1, new(DevourSkillName, Effects.Devoured, SingleEnemy, Blow(Physical, 30)), name: DevourSkillName),
    ];

    protected override IEnumerable<Move> Repertoire => MOVES;

    protected override int MostSearches => int.MaxValue;
}
