/*
 * Gives each of six relatives a pattern by id, with the last one as the default for any other id.
 * Some of them serve dumplings, which join the battle as enemies of their own, and FEAST goes for
 * one of those before it goes for a hero. ChooseMove keeps the table from filling up, and OnDie
 * either strengthens the survivors or, after the last relative, clears the dumplings away.
 */
using static Quillmere.CommonEffects;
using static Quillmere.DamageType;
using static Quillmere.EnemyIds;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;
using static Quillmere.When;

namespace Quillmere;

/// <summary>Five cooks and an aunt. They eat dumplings while there are any, and else guests. Each who drops makes the others fiercer.</summary>
public sealed class RirimisuAI(EnemyBattler owner) : BossAI(owner, owner.Id switch
{
    RIRI => Pattern.Loop(CHOMP, PUNCTURE, FEAST),
    MIRI => Pattern.Loop(TREMOR, FEAST, Move.ATTACK),
    MISU => Pattern.Loop(TWO_DUMPLINGS, TWO_DUMPLINGS, ONE_DUMPLING),
    SUMI => Pattern.Loop([SWIPE, Move.ATTACK, .. Enumerable.Repeat<Move[]>([SWIPE, FEAST, Move.ATTACK], 6).SelectMany(static course => course), SWIPE]),
    RIMI => Pattern.Loop(NIBBLE, NIBBLE, FEAST),
    _ => Pattern.Loop(Move.ATTACK, FEAST, Move.ATTACK, Move.ATTACK, FEAST, ENSNARE),
})
{
    private const int MOST_DUMPLINGS = 5;
    private const int IS_SEEN_THROUGH = 18;

    private static readonly EffectRecipe FIERCE = DAMAGE_UP with { Damage = 1.2f }, BITTEN = BLEEDING with { Stacks = false };

    // Stands by itself because FEAST takes two things from it: what happens to a guest, and the
    // reckoning of the damage. A dumpling gets PutToSleep instead.
    private static readonly Deed BITE = Blow(Physical, 15);

    private static readonly Move
        CHOMP = new(ChompSkillName, Effects.Bite, SingleEnemy, Blow(Physical, 8)),
        PUNCTURE = new(PunctureSkillName, Effects.Fork, SingleEnemy, Blow(Physical, 5).Then(BITTEN.For(3).Dealing(Physical, 4), Hurt | Alive)),
        NIBBLE = new(NibbleSkillName, Effects.Nibble, SingleEnemy, Blow(Physical, 2).Then(BITTEN.For(1).Dealing(Physical, 2), Hurt | Alive)),
        TREMOR = new(TremorSkillName, Effects.Tremor, AllEnemies, Blow(Physical, 5)),
        SWIPE = new(SwipeSkillName, Effects.Pommel, AllEnemies, Blow(Physical, 3)),
        ENSNARE = new(EnsnareSkillName, Effects.Noodles, AllEnemies, Afflict(SLOW.For(2) with { Speed = 0.2f })),
        FEAST = new(FeastSkillName, Effects.Feast, SingleEnemy,
            new Deed(static (skill, dish) => (dish.Id == RUNAWAY_DUMPLING ? PutToSleep : BITE).Do(skill, dish), BITE.Reckon).OnFirst()),
        ONE_DUMPLING = Serve(RUNAWAY_DUMPLING),
        TWO_DUMPLINGS = Serve(RUNAWAY_DUMPLING, RUNAWAY_DUMPLING);

    private List<Battler> Dumplings => Battle.ValidEnemies.FindAll(static enemy => enemy.Id == RUNAWAY_DUMPLING);

    // Scouting one relative may reach them all, so only RIRI runs the cue.
    public override void OnScouted()
    {
        base.OnScouted();
        if (Owner.Id == RIRI)
            RunEvent(IS_SEEN_THROUGH);
    }

    // Dumplings do not count as family, and neither does the one who is dying. With three
    // relatives left, all three get FIERCE, except in story mode; with none left, the dumplings
    // die too, so that they do not keep the battle going.
    public override void OnDie()
    {
        var family = Battle.ValidEnemies.FindAll(enemy => enemy.Id != RUNAWAY_DUMPLING && enemy != Owner);
        if (family.Count == 0)
            Dumplings.ForEach(static dumpling => dumpling.Die());
        else if (!StoryModeActive)
            family.ForEach(relative => FIERCE.Apply(Owner, relative));
    }

    // The pattern is asked first and its answer replaced afterwards, so a full table costs a
    // serving but does not hold up the loop. The count is taken before serving: at four dumplings
    // a serving of two still goes ahead, at five it becomes FEAST.
    protected override Move? ChooseMove() =>
        base.ChooseMove() is var move && (move == ONE_DUMPLING || move == TWO_DUMPLINGS) && Dumplings.Count >= MOST_DUMPLINGS
        ? FEAST
        : move;

    protected override List<Battler> TargetsOf(Move move) => move == FEAST ? Alone(GetFeastTarget()) : base.TargetsOf(move);

    // An id given twice calls for two of that enemy. The introduction is part of each serving.
    private static Move Serve(params int[] dumplings) =>
        new(SummonSkillName, Effects.DinnerIsServed, Self, new Payload(static _ => Introduce(RUNAWAY_DUMPLING)).And(Call(dumplings)));

    // Picks a dumpling at random; with none there the pick is null, and the usual single target is
    // taken.
    private Battler? GetFeastTarget() => Dice.Pick(Dumplings) ?? GetSingleTarget();
}
