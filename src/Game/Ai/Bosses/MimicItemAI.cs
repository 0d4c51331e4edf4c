using static Quillmere.EnemyIds;
using static Quillmere.MimicAI;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>
/// A thing out of a mimic. It acts once, and weighs on the whole party for as long as it is there. Once it has gone it helps its
/// mimic instead, until the next of its kind comes out.
/// </summary>
public sealed class MimicItemAI : BossAI
{
    private static readonly EffectRecipe THIN_MEDICINE = new(MimicHealingDownEffectName, MimicHealingDownEffectDescription, HealDown)
    {
        Also = static effect => effect.IncomingHealMultiplier = 0.5f,
    };

    private static readonly Dictionary<int, Thing> THINGS = new()
    {
        // A young party may break the potion first, and still has to get to the end of it.
        [FLOATING_POTION] = new(FRAGILE, THIN_MEDICINE, Regen(10).For(3)),
        [LOST_POTION] = new(LOST_PROPERTY, THIN_MEDICINE, Regen(300)),
        [LOST_SHIELD] = new(LOST_PROPERTY,
            new(MimicDefenseDownEffectName, MimicDefenseDownEffectDescription, DEFdown) { Defense = 0.5f },
            new(MimicDefenseUpEffectName, MimicDefenseUpEffectDescription, DEFup) { Defense = 1.35f }),
        [LOST_SWORD] = new(LOST_PROPERTY,
            new(DamageDownEffectName, MimicPhysicalDamageDownEffectDescription, ATKdown) { Also = static it => it.ActualPhysicalDamageMultiplier = 0.5f },
            new(DamageUpEffectName, MimicPhysicalDamageUpEffectDescription, ATKup) { Also = static it => it.ActualPhysicalDamageMultiplier = 1.35f }),
        [LOST_STAFF] = new(LOST_PROPERTY,
            new(MimicMagicDamageDownEffectName, MimicMagicDamageDownEffectDescription, INTdown) { Also = static it => it.ActualMagicalDamageMultiplier = 0.5f },
            new(MimicMagicDamageUpEffectName, MimicMagicDamageUpEffectDescription, INTup) { Also = static it => it.ActualMagicalDamageMultiplier = 1.35f }),
    };

    private static readonly Move AURA =
        new(AuraSkillName, Effects.Aura, SkillScope.AllEnemies, Payloads.Mind<MimicItemAI>(static it => it.Aura())) { CanBeReflected = false };

    private readonly Thing _thing;

    public MimicItemAI(EnemyBattler owner) : base(owner, Pattern.Loop(AURA))
    {
        _thing = THINGS[owner.Id];
        Introduce(owner.Id);
        owner.LimitedTurns = 1;
    }

    public override void OnDie()
    {
        foreach (var hero in Battle.Players)
            hero.RemoveStatusEffect(Find(hero, _thing.Aura), removeAllStacks: true, dontShowFloatingText: true);
        if (Friend(_thing.Mimic) is not { } mimic)
            return;
        mimic.RemoveStatusEffect(Find(mimic, _thing.Gift), removeAllStacks: true, dontShowFloatingText: true);
        (_thing.Gift with { IsBeneficial = true }).Apply(Owner, mimic);
    }

    internal static IEnumerable<int> ThingsOf(int mimic) => THINGS.Where(thing => thing.Value.Mimic == mimic).Select(static thing => thing.Key).Order();

    private static EffectRecipe Regen(int hp) => CommonEffects.REGEN.For(StatusEffect.WHOLE_BATTLE).Healing(hp);

    // Several share a name; each has words of its own.
    private static StatusEffect? Find(Battler bearer, EffectRecipe recipe) => bearer.Find(effect => effect.Description == recipe.Description);

    private void Aura()
    {
        if (Friend(_thing.Mimic) is { } mimic)
            mimic.RemoveStatusEffect(Find(mimic, _thing.Gift));
        foreach (var hero in Battle.Players)
            (_thing.Aura with { Also = _thing.Aura.Also + (static aura => aura.PersistsBeyondDeath = true) }).Apply(Owner, hero);
    }

    private sealed record Thing(int Mimic, EffectRecipe Aura, EffectRecipe Gift);
}
