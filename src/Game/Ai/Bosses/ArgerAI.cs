/*
 * Runs a boss and the clerks he feeds on. ArgerAI works through AGENDA: a SUMMON adds the next row
 * of CLERKS, and the RITUAL after it puts MARKED on them. A marked ArgerSummonAI charges
 * SACRIFICE, then hands its HP to Arger and calls AddSacrificeStack, which strengthens him and at
 * some counts changes his sprite.
 */
using static Quillmere.DamageType;
using static Quillmere.EnemyIds;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;
using static Quillmere.When;

namespace Quillmere;

/// <summary>The bailiff. He sends for his paper clerks and has them torn up, and swells with each. In the end he only rages.</summary>
public sealed class ArgerAI : BossAI
{
    private const int CALLS_THE_CLERKS = 1, CALLS_THEM_AGAIN = 2, TEARS_THEM_UP = 126, IS_SEEN_THROUGH = 134;
    private const int STAGES = 3, STACKS_A_STAGE = 2, TALLER = 16;

    /// <summary>How far his head has risen by each stage.</summary>
    private static readonly int[] HEAD_RISES = [6, 12, 14];

    internal static readonly EffectRecipe MARKED = new(RitualEffectName, RitualEffectDescription, StatusEffectIcon_ArgerMarkOfSacrifice);

    private static readonly EffectRecipe
        BOON = new(AbyssalBoonEffectName, AbyssalBoonEffectDescription, StatusEffectIcon_AbyssalStrength) { Power = 1.1f, Stacks = true, IsBeneficial = true },
        SINGED = CommonEffects.BURNING.Dealing(Magic, 2, canBeBlocked: true);

    private static readonly Move
        SWAT = new("", Effects.Rake, SingleEnemy, Blow(Physical, 3)) { DarkensScreen = false },
        BOLT = new(LightningSkillName, Effects.Thunder, SingleEnemy, Blow(Magic, 8)),
        FIRE = new(FireSkillName, Effects.Fire, SingleEnemy, Blow(Magic, 5).Then(SINGED, Hurt | Alive)),
        OVERLOAD = new(OverloadSkillName, Effects.Overload, AllEnemies, Blow(Magic, 5)),
        SUMMON = new(SummonSkillName, Effects.BillArrives, AllAllies, new Deed(static (_, clerk) => { clerk.Visible = true; })),
        RITUAL = new(RitualSkillName, Effects.Interest, AllAllies, Afflict(MARKED));

    /// <summary>
    /// The moves in After come first, once, and then OVERLOAD repeats. They hold three SUMMONs, one
    /// for each row of CLERKS; a fourth would index past the end in CreateSummons.
    /// </summary>
    private static readonly Pattern AGENDA = Pattern.Loop(OVERLOAD).After(
        SWAT, BOLT, SUMMON, RITUAL, SWAT, BOLT, FIRE, OVERLOAD,
        SUMMON, RITUAL, FIRE, SWAT, BOLT, OVERLOAD,
        SUMMON, RITUAL, BOLT, BOLT, BOLT);

    private static readonly int[][] CLERKS = [[IOU, UNPAID_BILL, SECOND_REMINDER], [FINAL_DEMAND, FINAL_DEMAND], [IOU, IOU, IOU, IOU]];

    private int _summonsOccurred;

    public ArgerAI(EnemyBattler owner) : base(owner, AGENDA) => Introduce(IOU, UNPAID_BILL, SECOND_REMINDER, FINAL_DEMAND);

    protected override bool OthersSleepWithIt => true;

    public override void OnScouted()
    {
        base.OnScouted();
        RunEvent(IS_SEEN_THROUGH);
    }

    internal void AddSacrificeStack()
    {
        BOON.Apply(Owner, Owner);
        // Two stacks make a stage: the 2nd, 4th and 6th give stages 1, 2 and 3. An odd count
        // leaves a rest of 1, and the 8th gives stage 4, for which there is no sprite.
        var (stage, rest) = Math.DivRem(Owner.StacksOf(BOON.Name), STACKS_A_STAGE);
        if (rest != 0 || stage > STAGES)
            return;
        Wear(new SpriteStage(SpriteStage.SHEET_A, 128 * (stage - 1), 384, 32, 64), down: -TALLER);
        // HEAD_RISES holds totals, so only the difference is moved: stage 2 gives 6 - 12 = -6, and
        // stage 3 gives 12 - 14 = -2.
        int before = stage > 1 ? HEAD_RISES[stage - 2] : 0;
        Owner.Anchors = Owner.Anchors with { HeadAnimation = Owner.Anchors.HeadAnimation.Moved(0, before - HEAD_RISES[stage - 1]) };
    }

    /// <summary>
    /// Steps count AGENDA from zero: 2 is the first SUMMON, 3 the first RITUAL, 8 the second
    /// SUMMON. Whoever moves those entries has to move these numbers too.
    /// </summary>
    protected override int CueBefore(int step) => step switch
    {
        2 => CALLS_THE_CLERKS,
        3 => TEARS_THEM_UP,
        8 => CALLS_THEM_AGAIN,
        _ => 0,
    };

    protected override Move? ChooseMove()
    {
        var move = base.ChooseMove();
        if (move == SUMMON)
            CreateSummons();
        return move;
    }

    /// <summary>
    /// He counts among his own allies, so without this he would be hidden by CreateSummons and
    /// marked by RITUAL along with his clerks.
    /// </summary>
    protected override List<Battler> TargetsOf(Move move) => base.TargetsOf(move).FindAll(target => target != Owner);

    // They stand there already, unseen, so that the summons has somebody to play on.
    private void CreateSummons()
    {
        foreach (int id in CLERKS[_summonsOccurred++])
            Battle.AddEnemy(id, isSummon: true);
        foreach (var clerk in TargetsOf(SUMMON))
            clerk.Visible = false;
    }
}

/// <summary>One of Arger's clerks. Once it is marked it needs two turns to tear itself up for him.</summary>
public sealed class ArgerSummonAI(EnemyBattler owner) : EnemyAI(owner)
{
    private static readonly Move SACRIFICE = Move.Charge(2, new(SacrificeSkillName, Effects.TornUp, Self, new(Sacrifice)), name: SacrificeSkillName);

    protected override void FindAndUseSkill()
    {
        // A hushed clerk takes an ordinary turn even when it is marked.
        if (Owner.Has(ArgerAI.MARKED.Name) && !IsHushed)
            Owner.UseSkill(SACRIFICE.For(Owner), [Owner]);
        else
            base.FindAndUseSkill();
    }

    private static void Sacrifice(EnemySkill skill)
    {
        // With no Arger among the valid enemies the clerk does itself no harm and stays.
        if (skill.Battle.ValidEnemies.Find(static enemy => enemy.Id == ARGER) is not EnemyBattler { AI: ArgerAI mind } arger)
            return;
        // Read before the damage, which would leave nothing to hand over.
        int hp = skill.Caster.BattlerStats.Hp;
        skill.Caster.Damage(hp);
        arger.Heal(hp);
        mind.AddSacrificeStack();
    }
}
