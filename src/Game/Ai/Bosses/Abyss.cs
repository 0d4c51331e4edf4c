using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;

namespace Quillmere;

/// <summary>The moves of all that has come out of the Abyss, or has looked into it for too long. Each has them in its own strength.</summary>
internal static class Abyss
{
    public static Move Blaze(int potency) => new(ShadowBlazeSkillName, Effects.Blaze, AllEnemies, Blow(Magic, potency));

    public static Move Devour(int potency) => new(DevourSkillName, Effects.Bite, SingleEnemy, Blow(Physical, potency));

    public static Move ShadowStrike(DamageType type, int potency) => new(ShadowStrikeSkillName, Effects.Shadow, SingleEnemy, Blow(type, potency));

    public static Move Corruption(EffectRecipe degen) => new(AbyssalCorruptionSkillName, Effects.Corruption, AllEnemies, Afflict(degen));

    public static Move Draining(Payload drain) => new(AbyssalDrainSkillName, Effects.Drain, AllEnemies, drain);

    public static Move Wail(int turns, float damage) => new(AbyssalWailSkillName, Effects.Wail, AllEnemies,
        Afflict(CommonEffects.DAMAGE_DOWN.For(turns) with { Damage = damage, Type = StatusEffectType.Weaken }));

    public static Move Summon(int horrors) =>
        new(SummonSkillName, Effects.CalledUp, Self, Call([.. Enumerable.Repeat(EnemyIds.SWALLOWED_WORD, horrors)]));
}
