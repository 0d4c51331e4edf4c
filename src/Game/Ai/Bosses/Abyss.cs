using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.Sight;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;

namespace Quillmere;

/// <summary>The moves of all that has come out of the Abyss, or has looked into it for too long. Each has them in its own strength.</summary>
internal static class Abyss
{
    public static Move Blaze(int potency) => new(ShadowBlazeSkillName, Screen(232, lands: 20), AllEnemies, Blow(Magic, potency));

    public static Move Devour(int potency) => new(DevourSkillName, OnEach(141, lands: 4), SingleEnemy, Blow(Physical, potency));

    public static Move ShadowStrike(DamageType type, int potency) => new(ShadowStrikeSkillName, OnEach(134, lands: 36), SingleEnemy, Blow(type, potency));

    public static Move Corruption(EffectRecipe degen) => new(AbyssalCorruptionSkillName, Screen(233, lands: 74), AllEnemies, Afflict(degen));

    public static Move Draining(Payload drain) => new(AbyssalDrainSkillName, OnEach(216, lands: 10), AllEnemies, drain);

    public static Move Wail(int turns, float damage) => new(AbyssalWailSkillName, Screen(611, lands: 5), AllEnemies,
        Afflict(CommonEffects.DAMAGE_DOWN.For(turns) with { Damage = damage, Type = StatusEffectType.Weaken }));

    public static Move Summon(int horrors) =>
        new(SummonSkillName, Screen(659, lands: 1), Self, Call([.. Enumerable.Repeat(AbyssalHorrorSummonAI.HORROR, horrors)]));
}
