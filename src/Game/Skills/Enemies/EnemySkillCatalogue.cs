/*
 * Turns a skill id into an EnemySkill that knows what to do when it lands. ROWS pairs each id with
 * payloads put together from Payloads and CreatureEffects; Make looks up the row and hangs its
 * payloads on a new skill. EnemySkill then lands them at the main frame, at the per-target frame
 * and after everything has played. The payloads are built once and shared by all enemies that use
 * the skill, so they must take caster and targets from the skill they are given and keep nothing
 * of their own.
 */
using static Quillmere.CommonEffects;
using static Quillmere.CreatureEffects;
using static Quillmere.Payloads;
using static Quillmere.SkillIds;
using static Quillmere.When;

namespace Quillmere;

/// <summary>What each enemy skill of the data does. Its record says the rest: name, scope, potency, cooldown and looks.</summary>
internal static class EnemySkillCatalogue
{
    /// <summary>
    /// Healed once for each target, since the payload that uses it is a Deed: one victim gives 300,
    /// two would give 600.
    /// </summary>
    private const int HP_OF_A_SACRIFICE = 300;

    /// <summary>
    /// Order matters within a row. Then adds its rider target by target, right after the blow,
    /// while And waits until the first payload has gone through all its targets; so the Holy Land
    /// spirit heals or curses the others before it falls itself. OnOthers keeps the spirit out of
    /// its own deed. OnFirst and OnCaster return a plain Payload, which has no Then, so riders must
    /// be added before them. The curse asks for Hp - 1: a target with 120 takes 119 and is left
    /// with 1.
    /// </summary>
    private static readonly Dictionary<SkillIds, Row> ROWS = new()
    {
        // Here and there
        [EnemyPoisonDebuff] = OnTargets(Hit.Then(POISON.Dealing(DamageType.Physical, potency: 5), Landed | Alive)),
        [SilverSerpentBite] = OnTargets(Afflict(VENOM).OnTheLiving()),
        [EnemyPoisonSpit] = OnTargets(Afflict(SPITTLE)),
        [EnemyPiercingGaze] = OnTargets(Afflict(STARED_AT).OnTheLiving()),
        [EnemyAllyAttackUp] = OnTargets(Afflict(EGGED_ON with { Damage = 1.7f }).OnFirst()),
        [EnemyAoeAllyAttackUp] = OnTargets(Afflict(EGGED_ON with { Damage = 1.3f })),
        [EnemyVampireBite] = OnTargets(Drain(Hit)),
        [EnemyShadowStrike] = OnTargets(Hit),
        [EnemyLightning] = OnTargets(Hit),
        [EnemySlash] = OnTargets(Hit),
        [EnemyFire] = OnTargets(Hit),
        [EnemyIce] = OnTargets(Hit),
        [EnemyAoeFire] = OnTargets(Hit),
        [EnemyAoeIce] = OnTargets(Hit),
        [EnemyAoeEarth] = OnTargets(Hit),

        // Water Caves
        [WaterCaveGangEmpower] = OnTargets(Afflict(EMPOWERED)),
        [WaterCaveGangHeal] = OnTargets(Heal),
        [WaterCaveGangWideSlash] = OnTargets(Hit),
        [WaterCaveGangBreakKnee] = OnTargets(Hit.Then(BAD_KNEE, Landed)),
        [WaterCaveGangPummel] = OnTargets(Hit.OnFirst()) with { StartsOnCooldown = true },
        [WaterCaveGangPowerShot] = OnTargets(Hit),
        [WaterCavesLizardSplash] = OverScreen(Hit),
        [WaterCavesSpiderPounce] = OnTargets(Hit),
        [WaterCavesSpiderBuff] = OnTargets(Afflict(CROUCHING).OnCaster()),

        // Kobold Deep
        [DeepKoboldBleed] = OnTargets(Hit.Then(GASH, Alive)),
        [DeepKoboldMaim] = OnTargets(Hit.Then(MAIMED, Landed | Alive)),
        [DeepKoboldHeal] = OnTargets(Heal),
        [DeepKoboldSweep] = OverScreen(Hit),
        [DeepMutantDrain] = OnTargets(Drain(Hit, evenFromItself: true)),
        [DeepMutantAoeDrain] = OnTargets(Drain(Hit, evenFromItself: true)),

        // Castle Ardel
        [CastleArdelSkewer] = OnTargets(Hit),
        [CastleArdelWideSlash] = OnTargets(Hit),
        [ArgerMark] = OnTargets(Afflict(SACRIFICING).And(new(TieRitualToVictim))),
        [ArgerLightning] = OnTargets(Hit),
        [ArgerFire] = OnTargets(Hit),
        [ArgerSacrifice] = OnTargets(Wound(static target => target.BattlerStats.Hp)) with
        {
            Last = new Deed(static (skill, _) => skill.Caster.Heal(HP_OF_A_SACRIFICE)),
        },

        // Niro Thicket
        [NiroSkunkSpray] = OnTargets(Afflict(SPRAYED)),
        [NiroSkunkDefenseUp] = OverScreen(Afflict(BRISTLING).OnCaster()),
        [NiroPlantPoisonSpray] = OverScreen(Afflict(POLLEN)),

        // Dian's Gully
        [DiansGullyHawkIce] = OnTargets(Hit),
        [DiansGullyCubRoar] = OnTargets(new(static skill => skill.Battle.AddEnemy(EnemyIds.ITS_MOTHER, isSummon: false))),
        [DiansGullyBearRoar] = OverScreen(Afflict(COWED)),
        [DiansGullyCubSlash] = OnTargets(Hit),
        [DiansGullyBearSlash] = OnTargets(Hit),
        [DiansGullyPhantomHaunt] = OnTargets(Afflict(HAUNTED)),
        [DiansGullyPhantomDot] = OnTargets(Gnaw(SOUL_DRAIN, canBeBlocked: true)),

        // Ostrey
        [OstreyGhostHaunt] = OnTargets(Afflict(HAUNTED.For(2))),
        [OstreyGhostDot] = OnTargets(Gnaw(SOUL_DRAIN.For(2) with { Stacks = true })),

        // Umbrath
        [UmbrathRollAttack] = OnTargets(Hit.Then(Daze, Landed).OnFirst()),
        [UmbrathAcidSpit] = OnTargets(Hit.Then(ETCHED, Landed | Alive)),
        [UmbrathBirdCry] = OverScreen(Renew(COWED.For(2))),
        [UmbrathGoatStampede] = OverScreen(Hit),

        // Holy Land
        [HolyLandSunSpiteAoeCleanse] = OverScreen(Cleanse),
        [HolyLandSunSpriteTankBusterChannel] = OnTargets(Charge(1, canBeInterrupted: false, FollowUp(HolyLandSunSpriteTankBuster, Hit))),
        [HolyLandWaterSpriteAoe] = OverScreen(Hit),
        [HolyLandEarthSpriteAoeDodgeDown] = OnTargets(Afflict(ROOTED)),
        [HolyLandEarthSpriteAoeSlow] = OnTargets(Afflict(BOGGED)),
        [HolyLandEarthSpriteDefenseBuff] = OnTargets(Afflict(HARDENED with { Type = StatusEffectType.Strengthen })),
        [HolyLandSpiritSacrifice] = OnTargets(new Deed(static (_, target) => target.Heal(target.BattlerStats.MaxHp)).OnOthers().And(Fell.OnCaster())),
        [HolyLandSpiritCurse] = OnTargets(Wound(static target => target.BattlerStats.Hp - 1).OnTheLiving().OnOthers().And(Fell.OnCaster())),

        // Cave of Life
        [LifeCaveFireSpriteAoeFireDot] = OverScreen(Afflict(EMBERS).OnTheLiving()),
        [LifeCaveFireSpriteEnfire] = OnTargets(Afflict(ENFIRED)),
        [LifeCaveFlameLizardFireAoe] = OnTargets(Hit),
        [LifeCaveGoblinAoeBuff] = OnTargets(Afflict(GOBBIE_POWER)),
        [LifeCaveGoblinSkewer] = OnTargets(Hit),
        [LifeCaveGoblinCleave] = OnTargets(Hit),

        // North Starway
        [NorthStarwayRedBearPound] = OnTargets(Hit),
        [NorthStarwayGreenBearAoeHeal] = OverScreen(Heal),
        [NorthStarwayGreenBearSuperHealChannel] =
            OnTargets(Charge(2, canBeInterrupted: true, FollowUp(NorthStarwayGreenBearSuperHeal, HealFully.On(static battle => battle.ValidEnemies)))),
        [NorthStarwayLightGreenBearAoe] = OnTargets(Hit),
        [NorthStarwayMultiBearAoeDot] = OnTargets(new Deed(static (skill, target) => DEGEN.Dealing(skill.DamageType, potency: 2).Apply(skill.Caster, target))),
        [NorthStarwayCrystalCrabDefenseUp] = OnTargets(Afflict(HARDENED)),
        [NorthStarwayCrystalCrabAoe] = OverScreen(Hit),

        // Velharth
        [VelharthBansheeAoeDot] = OverScreen(Gnaw(DEGEN)),
        [VelharthBansheeShadowStrike] = OnTargets(Hit),
        [VelharthBansheeLifeDrain] = OnTargets(Drain(Hit, evenFromItself: true)),
        [VelharthAlligatorDevour] = OnTargets(Hit),
        [VelharthAlligatorWail] = OverScreen(Afflict(COWED)),
        [VelharthWarthogAoe] = OnTargets(Hit),
        [VelharthHorrorShadowBlazeAoe] = OverScreen(Hit),
        [VelharthHorrorDetonate] = OverScreen(Hit) with { Last = new(static skill => skill.Caster.Die()) },
    };

    /// <returns>None for what is no skill that an enemy could choose.</returns>
    public static EnemySkill? Make(EnemyBattler owner, SkillIds id)
    {
        // Skills used only as the end of a charge, such as HolyLandSunSpriteTankBuster, have no
        // row here and are made by FollowUp instead. Callers must be ready for null.
        if (!ROWS.TryGetValue(id, out var row))
            return null;
        // A new skill for each call, so that two enemies with the same id do not share a cooldown;
        // only the payloads are common to both.
        var skill = new EnemySkill(owner, id) { MainPayloadAction = row.Main, PerTargetPayloadAction = row.PerTarget, LastPayload = row.Last };
        // The first use has to wait as long as any later one: a record with a cooldown of 3 starts
        // with 3 remaining, and one with 0 is ready at once.
        if (row.StartsOnCooldown)
            skill.CooldownRemaining = skill.Skill.Cooldown;
        return skill;
    }

    /// <summary>
    /// This chooses the moment, not the number of calls: the payload lands with the whole skill,
    /// and a Deed goes through all its targets by itself.
    /// </summary>
    private static Row OnTargets(Payload payload) => new(PerTarget: payload);

    /// <summary>
    /// For skills that act at a frame of their main animation. Reckon looks at the per-target
    /// payload first and falls back on this one, so a Hit placed here can still be forecast.
    /// </summary>
    private static Row OverScreen(Payload payload) => new(Main: payload);

    /// <summary>Magic that hurts every turn, by the skill's own potency.</summary>
    private static Deed Gnaw(EffectRecipe effect, bool canBeBlocked = false) =>
        new((skill, target) => effect.Dealing(DamageType.Magic, skill.Potency, canBeBlocked: canBeBlocked).Apply(skill.Caster, target));

    /// <summary>
    /// Returns a recipe for the skill, because the owner is not known while ROWS is being built.
    /// Charge calls it when the channeling begins, and again whenever the damage is forecast, so it
    /// must do nothing but make the skill.
    /// </summary>
    private static Func<EnemyBattler, EnemySkill> FollowUp(SkillIds id, Payload payload) =>
        owner => new EnemySkill(owner, id) { PerTargetPayloadAction = payload };

    // A ritual over one alone ends with that one.
    private static void TieRitualToVictim(EnemySkill skill)
    {
        // With no target, or with more than one, nothing is tied. ArgerMark runs this after the
        // effect has been applied, through And.
        if (skill.Targets is [var victim])
            victim.OnDieEvents.Add(() =>
            {
                // Looked at when the victim dies, not when the mark is laid: by then the caster
                // may be dead or have finished channeling, and there is nothing left to interrupt.
                if (skill.EnemyCaster is { IsDead: false, AI.IsChanneling: true } priest)
                    priest.AI.InterruptChanneling();
            });
    }

    /// <summary>
    /// Each payload may be left out, and EnemySkill passes over a null one. Being a record, a row
    /// can be extended in the table using with, as ArgerSacrifice does to add its Last.
    /// </summary>
    private sealed record Row(Payload? Main = null, Payload? PerTarget = null, Payload? Last = null, bool StartsOnCooldown = false);
}
