/*
 * Gives three drakes one set of blows and picks the pattern by id; an id other than THE_STAMP or
 * THE_SEAL gets the frost pattern. The breath stands at a different place in each loop: first for
 * THE_SEAL, third for THE_STAMP, second for the rest. Each loop ends with DIVEBOMB.
 */
using static Quillmere.CommonEffects;
using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>File, Stamp and Seal: the same three blows, and each a breath of its own that it has to draw first.</summary>
public sealed class VelharthDrakeAI(EnemyBattler owner) : BossAI(owner, owner.Id switch
{
    EnemyIds.THE_STAMP => Pattern.Loop(BUFFET, RAKE, VENOM, DIVEBOMB),
    EnemyIds.THE_SEAL => Pattern.Loop(SHOCK, RAKE, BUFFET, DIVEBOMB),
    _ => Pattern.Loop(RAKE, BLIZZARD, BUFFET, DIVEBOMB),
})
{
    // A changed copy, so CHILLED itself stays as it is for others.
    private static readonly EffectRecipe NUMB = CHILLED.Showing(StatusEffectIcon_MiraIceMarkDamageDown) with { Stacks = false, Type = StatusEffectType.None };

    private static readonly Move
        RAKE = new(ClawRakeSkillName, Effects.Rake, SingleEnemy, Blow(Physical, 5)),
        BUFFET = new(DragonWingBuffetSkillName, Effects.Rush with { Wide = false }, AllEnemies, Blow(Physical, 4)),
        DIVEBOMB = new(DragonDivebombSkillName, Effects.Divebomb, AllEnemies, Blow(Physical, 6)),
        VENOM = Breath(VenomSkillName, Effects.VenomBreath, Afflict(POISON.For(2).Dealing(Physical, 3) with { Stacks = true })),
        SHOCK = Breath(ElectricShockSkillName, Effects.ShockBreath, Blow(Physical, 9)),
        BLIZZARD = Breath(BlizzardSkillName, Effects.FrostBreath, Blow(Physical, 6).Then(Renew(NUMB), When.Alive));

    // The breaths are all built here, which gives them the same charge of 1 and the whole party as
    // their target.
    private static Move Breath(string name, Effect effect, Payload payload) => Move.Charge(1, new(name, effect, AllEnemies, payload));
}
