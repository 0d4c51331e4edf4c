/*
 * Runs a boss that goes between a fixed loop of moves and a stay below the wax. DIVE calls three
 * candle ends and, through Dive, sets the state that TakeTurn reads; while it holds, the pattern
 * stands still. EMERGE ends it through Emerge, and candle ends still standing earn a bonus turn in
 * which DEVOUR turns them into HP.
 */
using static Quillmere.DamageType;
using static Quillmere.EnemyIds;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;
using static Quillmere.When;

namespace Quillmere;

/// <summary>It dives under the wax and leaves three candle ends in its place. What is left of them when it comes up, it eats.</summary>
public sealed class WurmAI : BossAI
{
    private const int TURNS_BELOW = 2;
    private const float HP_OF_A_MEAL = 0.1f, PALE = 0.8f;

    private static readonly EffectRecipe
        MELTED = new(MeltArmorEffectName, MeltArmorEffectDescription, StatusEffectIcon_CaveOfLifeWurmMeltArmor, 3) { Defense = 0.2f },
        LAVA = new EffectRecipe(LavaEffectName, LavaEffectDescription, StatusEffectIcon_CaveOfLifeWurmLavaDot, 2).Dealing(Physical, 2);

    private static readonly Move
        SPRAY = new(LavaSpraySkillName, Effects.WaxSpray, AllEnemies, Blow(Physical, 7)),
        BALL = new(LavaBallSkillName, Effects.WaxBall, SingleEnemy, Blow(Physical, 3).Then(MELTED, Alive)),
        BEAM = Move.Charge(1, new("", Effects.Beam, SingleEnemy, Blow(Physical, 30)), name: LavaBeamSkillName),
        DIVE = new(SubmergeSkillName, Effects.Submerging, Self, Call(CANDLE_END, CANDLE_END, CANDLE_END).And(Mind<WurmAI>(static it => it.Dive()))),
        EMERGE = new("", Effects.WurmComesUp, AllEnemies,
            Blow(Physical, 2).Then(LAVA, Hurt | Alive).On(static battle => battle.ValidPlayers).And(Mind<WurmAI>(static it => it.Emerge()))),
        DEVOUR = new(DevourSkillName, Effects.Bite, AllAllies, PutToSleep.And(new(Digest)));

    private int _submergeTurnsRemaining;
    private bool _submerged;

    public WurmAI(EnemyBattler owner) : base(owner, Pattern.Loop(SPRAY, BALL, SPRAY, DIVE, BEAM, SPRAY, BALL, SPRAY, BEAM, DIVE, SPRAY, SPRAY)) =>
        Introduce(CANDLE_END);

    protected override IEnumerable<Move> Repertoire => [EMERGE, .. base.Repertoire];

    /// <summary>
    /// After a DIVE the countdown goes from 2 to 1 to 0: while a candle end stands, the first turn
    /// passes without a move and the second brings it up. With none standing it comes up at once,
    /// and no bonus turn is queued.
    /// </summary>
    public override void TakeTurn(bool isBonusTurn)
    {
        var company = Battle.ValidEnemies.FindAll(static enemy => enemy.Id == CANDLE_END);
        if (isBonusTurn)
        {
            // Counted afresh in the bonus turn, since candle ends may have fallen after it was
            // queued; with none left it passes unused.
            if (company.Count > 0)
                Use(DEVOUR, company);
        }
        else if (!_submerged)
            base.TakeTurn(isBonusTurn);
        else if (--_submergeTurnsRemaining <= 0 || company.Count == 0)
        {
            if (company.Count > 0)
                Owner.QueueBonusTurn();
            Use(EMERGE);
        }
    }

    /// <summary>
    /// The share is cut to a whole number before it is multiplied: with 255 MaxHp each target is
    /// worth 25, so three heal 75, not 76.
    /// </summary>
    private static void Digest(EnemySkill skill) => skill.Caster.Heal(skill.Targets.Count * (int)(skill.Caster.BattlerStats.MaxHp * HP_OF_A_MEAL));

    private void Dive()
    {
        (_submerged, _submergeTurnsRemaining) = (true, TURNS_BELOW);
        Owner.RemoveStatusEffects(static _ => true, removeAllStacks: true, dontShowFloatingText: true);
        foreach (var enemy in Battle.ValidEnemies.Cast<EnemyBattler>())
            enemy.IdleAnimation.Saturation = PALE;
        Owner.Visible = Owner.Targetable = false;
    }

    private void Emerge()
    {
        // From here on TakeTurn goes back to the pattern, at the move after DIVE.
        _submerged = false;
        Owner.Visible = Owner.Targetable = true;
    }
}
