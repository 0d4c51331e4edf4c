/*
 * Drives a boss who weakens through four phases after his first pattern. TakeTurn queues a bonus
 * turn while PhaseNumber is 2 or less, and then leaves the move to the pattern. OnPhase adds to
 * YEARS and changes the sprite. In story mode he makes no move, but loses a share of HP when it is
 * turned on and again on his turns.
 */
using static Quillmere.DamageType;
using static Quillmere.NashMoves;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;
using static Quillmere.When;

namespace Quillmere;

/// <summary>Nash at the kitchen door. With every phase he is older and weaker. At first he acts twice a turn; at last he only pats at you.</summary>
public sealed class FinalNashAI(EnemyBattler owner) : BossAI(owner, Pattern.Loop(BLIZZARD, SERRATED, POISONED, ICE, BLIZZARD, DOUBLE_STRIKE),
    new Phase(Below: 0.7f, Pattern.Loop(ICE, DOUBLE_STRIKE, SERRATED, DOUBLE_STRIKE, ICE, POISONED)),
    new Phase(Below: 0.5f, Pattern.Loop(STRIKE, BITE, SERRATED, BITE, POISONED, STRIKE)),
    new Phase(Below: 0.3f, Pattern.Loop(BITE, BITE, STRIKE, BITE)),
    new Phase(Below: 0.15f, Pattern.Loop(PAT)))
{
    private const int LAST_QUICK_PHASE = 2;

    private static readonly EffectRecipe YEARS =
        new(DeathInjuryName, DeathInjuryDescription2, StatusIcons.StatusEffectIcon_Injury) { Damage = 0.95f, Stacks = true };

    private static readonly Move
        SERRATED = SerratedBlade(potency: 5, turns: 1, Landed | Alive),
        POISONED = PoisonBlade(potency: 3, poison: 6, Landed | Alive),
        BLIZZARD = Blizzard(potency: 8),
        ICE = IceBlast(potency: 30),
        BITE = Bite(potency: 20),
        STRIKE = Abyss.ShadowStrike(Physical, 25),
        PAT = new("", Effects.Claws, SingleEnemy, Blow(Physical, 4)) { CastingAnimation = Effects.Whetting };

    public override void TakeTurn(bool isBonusTurn)
    {
        if (StoryModeActive)
        {
            StoryModeDamage();
            return;
        }
        // Bonus turns come through here too, and would queue one another without end if they were
        // not left out.
        if (!isBonusTurn && PhaseNumber <= LAST_QUICK_PHASE)
            Owner.QueueBonusTurn();
        base.TakeTurn(isBonusTurn);
    }

    public override void OnStoryMode() => StoryModeDamage();

    protected override void OnPhase(int number)
    {
        // Brings the stacks up to the number of the phase, even if some were skipped: going from 1
        // stack to phase 3 adds 2.
        YEARS.Apply(Owner, Owner, stacks: number - Owner.StacksOf(YEARS.Name));
        Wear(new SpriteStage(SpriteStage.SHEET_A, 128 * (number + 1), 352, 32, 32));
    }

    /// <summary>
    /// From full HP, 0.31 leaves 0.69, just below the 0.7 of the first phase.
    /// </summary>
    private void StoryModeDamage() => LoseShareOfHp(PhaseNumber == 0 ? 0.31f : 0.2f);
}
