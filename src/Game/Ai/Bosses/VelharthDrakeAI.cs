using static Quillmere.CommonEffects;
using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.Sight;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>File, Stamp and Seal: the same three blows, and each a breath of its own that it has to draw first.</summary>
public sealed class VelharthDrakeAI(EnemyBattler owner) : BossAI(owner, owner.Id switch
{
    292 => Pattern.Loop(BUFFET, RAKE, VENOM, DIVEBOMB),
    293 => Pattern.Loop(SHOCK, RAKE, BUFFET, DIVEBOMB),
    _ => Pattern.Loop(RAKE, BLIZZARD, BUFFET, DIVEBOMB),
})
{
    private static readonly EffectRecipe NUMB = CHILLED.Showing(StatusEffectIcon_MiraIceMarkDamageDown) with { Stacks = false, Type = StatusEffectType.None };

    private static readonly Move
        RAKE = new(ClawRakeSkillName, OnEach(653, lands: 3), SingleEnemy, Blow(Physical, 5)),
        BUFFET = new(DragonWingBuffetSkillName, OnEach(658, lands: 3), AllEnemies, Blow(Physical, 4)),
        DIVEBOMB = new(DragonDivebombSkillName, Screen(657, lands: 40), AllEnemies, Blow(Physical, 6)),
        VENOM = Breath(VenomSkillName, Screen(654), Afflict(POISON.For(2).Dealing(Physical, 3) with { Stacks = true })),
        SHOCK = Breath(ElectricShockSkillName, Screen(655, lands: 34), Blow(Physical, 9)),
        BLIZZARD = Breath(BlizzardSkillName, Screen(656, lands: 34), Blow(Physical, 6).Then(Renew(NUMB), When.Alive));

    private static Move Breath(string name, Sight sight, Payload payload) => Move.Charge(1, new(name, sight, AllEnemies, payload));
}
