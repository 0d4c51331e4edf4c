/*
 * Supplies the moves that Nash's AIs share: one fixed strike at the whole party, and factory
 * methods that build the others from a potency and, where there is an ailment, its strength or
 * length. The AIs call them to fill their own patterns, and may alter the result using "with", as
 * the lesson fight does to swap the payload. Every blow here is physical, the cold ones too.
 */
using static Quillmere.CommonEffects;
using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;

namespace Quillmere;

/// <summary>What Nash does with two paper knives and a century of cold. In the churchyard and at the door it is the same, but for its strength.</summary>
internal static class NashMoves
{
    public static readonly Move DOUBLE_STRIKE = new(DoubleStrikeSkillName, Effects.DoubleStrike, AllEnemies,
        Blow(Physical, 4)) { CastingAnimation = Effects.Whetting };

    /// <summary>
    /// The condition guards only the bleeding; the blow lands without asking it.
    /// </summary>
    public static Move SerratedBlade(int potency, int turns, When bleeds) => new(SerratedBladeSkillName, Effects.SerratedBlade, SingleEnemy,
        Blow(Physical, potency).Then(BLEEDING.For(turns).Dealing(Physical, 2) with { Stacks = false }, bleeds))
    { CastingAnimation = Effects.Whetting };

    public static Move PoisonBlade(int potency, int poison, When poisons) => new(PoisonBladeSkillName, Effects.PoisonBlade, SingleEnemy,
        Blow(Physical, potency).Then(POISON.For(2).Dealing(Physical, poison), poisons))
    { CastingAnimation = Effects.CastingPoison };

    public static Move Blizzard(int potency) => new(BlizzardSkillName, Effects.Blizzard, AllEnemies, Blow(Physical, potency))
    { CastingAnimation = Effects.CastingFrost };

    public static Move IceBlast(int potency) => new(IceBlastSkillName, Effects.IceBlast, SingleEnemy, Blow(Physical, potency))
    { CastingAnimation = Effects.CastingFrost };

    public static Move Bite(int potency) => new(VampireBiteSkillName, Effects.LongBite, SingleEnemy, Drain(Blow(Physical, potency)));
}
