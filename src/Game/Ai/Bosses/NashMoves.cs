using static Quillmere.CommonEffects;
using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.Sight;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;

namespace Quillmere;

/// <summary>What Nash does with two paper knives and a century of cold. In the churchyard and at the door it is the same, but for its strength.</summary>
internal static class NashMoves
{
    public const int RIGHT_KNIFE = 768, LEFT_KNIFE = 770, COLD = 776;

    public static readonly Move DOUBLE_STRIKE = new(DoubleStrikeSkillName, OnEach(143, lands: 7), AllEnemies,
        Blow(Physical, 4)) { CastingAnimation = LEFT_KNIFE };

    public static Move SerratedBlade(int potency, int turns, When bleeds) => new(SerratedBladeSkillName, OnEach(269, lands: 7), SingleEnemy,
        Blow(Physical, potency).Then(BLEEDING.For(turns).Dealing(Physical, 2) with { Stacks = false }, bleeds))
    { CastingAnimation = LEFT_KNIFE };

    public static Move PoisonBlade(int potency, int poison, When poisons) => new(PoisonBladeSkillName, OnEach(142, lands: 7), SingleEnemy,
        Blow(Physical, potency).Then(POISON.For(2).Dealing(Physical, poison), poisons))
    { CastingAnimation = RIGHT_KNIFE };

    public static Move Blizzard(int potency) => new(BlizzardSkillName, Screen(81, lands: 39), AllEnemies, Blow(Physical, potency)) { CastingAnimation = COLD };

    public static Move IceBlast(int potency) => new(IceBlastSkillName, OnEach(77, lands: 34), SingleEnemy, Blow(Physical, potency)) { CastingAnimation = COLD };

    public static Move Bite(int potency) => new(VampireBiteSkillName, OnEach(219, lands: 14), SingleEnemy, Drain(Blow(Physical, potency)));
}
