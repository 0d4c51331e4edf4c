/*
 * Plays a boss by a fixed table, one row to a turn, instead of a Pattern. When a row has a potion,
 * ChooseMove returns it for the turn itself and BonusAfter hands the blow to BossAI, which plays
 * it in a bonus turn; a row without one gives its blow at once. Both read Due, which depends on
 * the Turn that BossAI raises before it asks either.
 */
using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>The apothecary. Before most of his blows he takes something from his own shelf, and in the end only what feeds his fire.</summary>
public sealed class ZiamAI(EnemyBattler owner) : BossAI(owner)
{
    private const int RECOMMENDS_HIMSELF = 20, TURN_OF_THE_CUE = 6;
    private const int FIRE_POTENCY = 3;

    private static readonly EffectRecipe
        FIRE_UP = new(FirePotionEffectName, FirePotionEffectDescription, StatusEffectIcon_ZiamFireBuff) { IsBeneficial = true, Stacks = true },
        RANGE_UP = new(RangePotionEffectName, RangePotionEffectDescription, StatusEffectIcon_ZiamRangeBuff, 3) { IsBeneficial = true },
        THIRSTY = new(VampirePotionEffectName, VampirePotionEffectDescription, StatusEffectIcon_ZiamVampiricPower, 2) { IsBeneficial = true };

    /// <summary>
    /// FIRE adds his stacks of FIRE_UP to its base: with two of them, 3 + 2 = 5. The wide moves are
    /// copies that differ only in scope, and they must stand below the moves they copy, as static
    /// fields are set from top to bottom.
    /// </summary>
    private static readonly Move
        FIRE_POTION = Potion(FirePotionSkillName, Effects.FirePotion, Afflict(FIRE_UP)),
        RANGE_POTION = Potion(RangePotionSkillName, Effects.RangePotion, Afflict(RANGE_UP)),
        VAMPIRIC_POTION = Potion(VampiricPotionSkillName, Effects.VampiricPotion, Afflict(THIRSTY)),
        CLEANSING_POTION = Potion(CleansingPotionSkillName, Effects.CleansingPotion, Cleanse),
        FIRE = new(DarkFireSkillName, Effects.DarkFire, AllEnemies, Blow(Magic, static (ziam, _) => FIRE_POTENCY + ziam.StacksOf(FIRE_UP.Name))),
        CLAW = new(ClawSkillName, Effects.Claws, SingleEnemy, Blow(Magic, 6)),
        STRIKE = new(ShadowStrikeSkillName, Effects.Shadow.AtItsEnd, SingleEnemy, Blow(Magic, 15)),
        BITE = new(VampireBiteSkillName, Effects.VampireBite.AtItsEnd, SingleEnemy, Drain(Blow(Magic, 3), evenFromItself: true)),
        WIDE_CLAW = CLAW with { Scope = AllEnemies },
        WIDE_BITE = BITE with { Scope = AllEnemies };

    // A potion of range lasts for two blows. The last row is for ever.
    private static readonly (Move? Potion, Move Blow)[] ROTATION =
    [
        (FIRE_POTION, FIRE), (null, CLAW), (RANGE_POTION, WIDE_CLAW), (null, WIDE_CLAW), (null, CLAW),
        (FIRE_POTION, FIRE), (CLEANSING_POTION, CLAW), (null, STRIKE), (null, STRIKE),
        (FIRE_POTION, FIRE), (VAMPIRIC_POTION, BITE), (RANGE_POTION, WIDE_BITE), (null, WIDE_BITE),
        (FIRE_POTION, FIRE), (null, CLAW), (RANGE_POTION, WIDE_CLAW), (null, WIDE_CLAW),
        (FIRE_POTION, FIRE), (null, FIRE),
        (FIRE_POTION, FIRE), (null, FIRE),
        (FIRE_POTION, FIRE),
    ];

    /// <summary>
    /// Turn 1 reads index 0, turn 22 reads the last, 21, and so does every later turn. Before his
    /// first turn the index would be -1, so it must not be read then.
    /// </summary>
    private (Move? Potion, Move Blow) Due => ROTATION[Math.Min(Turn, ROTATION.Length) - 1];

    protected override IEnumerable<Move> Repertoire => ROTATION.Select(static turn => turn.Blow).Distinct();

    protected override Move ChooseMove()
    {
        if (Turn == TURN_OF_THE_CUE)
            RunEvent(RECOMMENDS_HIMSELF);
        return Due.Potion ?? Due.Blow;
    }

    /// <summary>
    /// The argument can be ignored, as it is the same number as Turn.
    /// </summary>
    protected override Move? BonusAfter(int turn) => Due.Potion == null ? null : Due.Blow;

    private static Move Potion(string name, Effect draught, Payload effect) => new(name, draught, Self, effect);
}
