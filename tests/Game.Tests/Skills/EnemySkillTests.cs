/*
 * Runs single enemy skills in a real battle and compares what they did, written as a short line of
 * text, with an expected line. Try is the common path: it sets up two dummies, makes the second
 * one channel the wanted skill, lets the fight run through that one turn and describes the change
 * in hero, caster and friend. The catalogue test walks the enum against the DOES table, while the
 * other tests call Try with a changed hero or look at the battle it leaves behind. Try sets the
 * static Dice.Loaded, so a roll stays loaded after it returns.
 */
using static Quillmere.SkillIds;

namespace Quillmere.Tests.Skills;

/// <summary>The catalogue, used by a moth with a hurt and slowed friend. What the table doesn't list must be a plain hit.</summary>
public sealed class EnemySkillTests
{
    /// <summary>
    /// A bar separates the battlers, a comma the effects on one of them, and a minus marks an
    /// effect that was taken away. The numbers are read once the caster's turn is over, and its own
    /// count is then one below its friend's: Damage Up 9 beside 10. An empty text means that none
    /// of the three changed, which differs from having no row.
    /// </summary>
    private static readonly Dictionary<SkillIds, string> DOES = new()
    {
        [EnemyPoisonDebuff] = "hero: hit, Poison 3",
        [SilverSerpentBite] = "hero: Poison 3",
        [EnemyPoisonSpit] = "hero: Poison 3",
        [EnemyPiercingGaze] = "hero: Damage Down 3",
        [EnemyAllyAttackUp] = "friend: Damage Up 10",
        [EnemyAoeAllyAttackUp] = "self: Damage Up 9 | friend: Damage Up 10",
        [EnemyVampireBite] = "hero: hit | self: healed",
        [ArgerMark] = "friend: Sacrificing",
        [ArgerSacrifice] = "self: hit, down | friend: hit, down",
        [WaterCaveGangEmpower] = "self: Empower 4 | friend: Empower 5",
        [WaterCaveGangHeal] = "friend: healed",
        [WaterCaveGangBreakKnee] = "hero: hit, Damage Down 8",
        [WaterCavesSpiderBuff] = "self: Damage Up 2",
        [DeepKoboldBleed] = "hero: hit, Bleeding 2",
        [DeepKoboldMaim] = "hero: hit, Maimed 3",
        [DeepKoboldHeal] = "friend: healed",
        [DeepMutantDrain] = "hero: hit | self: healed",
        [DeepMutantAoeDrain] = "hero: hit | self: healed",
        [NiroSkunkSpray] = "hero: Slow 3",
        [NiroSkunkDefenseUp] = "self: Defense Up 1",
        [NiroPlantPoisonSpray] = "hero: Poison 3",
        [DiansGullyCubRoar] = "",
        [DiansGullyBearRoar] = "hero: Damage Down 3",
        [DiansGullyPhantomHaunt] = "hero: Haunted 3",
        [DiansGullyPhantomDot] = "hero: Soul Drain 3",
        [OstreyGhostHaunt] = "hero: Haunted 2",
        [OstreyGhostDot] = "hero: Soul Drain 2",
        [UmbrathRollAttack] = "hero: hit, dazed",
        [UmbrathAcidSpit] = "hero: hit, Defense Down 3",
        [UmbrathBirdCry] = "hero: Damage Down 2",
        [HolyLandSunSpiteAoeCleanse] = "friend: -Slow",
        [HolyLandSunSpriteTankBusterChannel] = "",
        [HolyLandEarthSpriteAoeDodgeDown] = "hero: Dodge Down 3",
        [HolyLandEarthSpriteAoeSlow] = "hero: Slow 3",
        [HolyLandEarthSpriteDefenseBuff] = "friend: Defense Up 3",
        [HolyLandSpiritSacrifice] = "self: hit, down | friend: healed",
        [HolyLandSpiritCurse] = "hero: hit | self: hit, down",
        [LifeCaveFireSpriteAoeFireDot] = "hero: Burning 2",
        [LifeCaveFireSpriteEnfire] = "friend: Enfire 1",
        [LifeCaveGoblinAoeBuff] = "self: Gobbie Power 9 | friend: Gobbie Power 10",
        [NorthStarwayGreenBearAoeHeal] = "self: healed | friend: healed",
        [NorthStarwayGreenBearSuperHealChannel] = "",
        [NorthStarwayMultiBearAoeDot] = "hero: Degen 3",
        [NorthStarwayCrystalCrabDefenseUp] = "self: Defense Up 2",
        [VelharthBansheeAoeDot] = "hero: Degen 3",
        [VelharthBansheeLifeDrain] = "hero: hit | self: healed",
        [VelharthAlligatorWail] = "hero: Damage Down 3",
        [VelharthHorrorDetonate] = "hero: hit | self: down",
    };

    [Fact]
    public void Every_skill_of_the_catalogue_does_its_own_thing()
    {
        using var fight = Sparring.Begin();
        // Except drops these before the database is asked, so None needs no row there. The two
        // releases are reached through their charges in the stun test below.
        SkillIds[] notChosen = [None, SkillIds.EnemyAttack, HolyLandSunSpriteTankBuster, NorthStarwayGreenBearSuperHeal];
        List<string> faults = [];
        // A skill with augmentations is left to the hero tests. The others need a database row, or
        // the lookup fails here instead of being reported as a fault.
        foreach (var id in Enum.GetValues<SkillIds>().Except(notChosen).Where(static id => Database.Skills.Find((int)id)!.Augmentations is null or []))
            if ((DOES.GetValueOrDefault(id, "hero: hit"), Try(fight, id)) is var (expected, seen) && seen != expected)
                faults.Add($"{id}: \"{expected}\" was expected, not \"{seen}\"");
        // Mismatches are gathered first, so that one run names them all.
        Assert.True(faults.Count == 0, string.Join('\n', faults));
        Assert.Empty(fight.Complaints);
    }

    /// <summary>
    /// A roll of 0 against a dodge rate raised by 50 makes the blow miss, so no row shows a hit.
    /// What remains is the part that doesn't depend on it: the bleeding lands, the maiming doesn't,
    /// and the horror goes down anyway.
    /// </summary>
    [Theory]
    [InlineData(DeepKoboldBleed, "hero: Bleeding 2")]
    [InlineData(DeepKoboldMaim, "")]
    [InlineData(UmbrathRollAttack, "")]
    [InlineData(VelharthHorrorDetonate, "self: down")]
    public void Some_riders_follow_a_dodge_and_some_dont(SkillIds id, string does)
    {
        using var fight = Sparring.Begin();
        Assert.Equal(does, Try(fight, id, static hero => hero.Bear("Nimble", static it => it.BaseDodgeRateChange = 50), percentRoll: 0));
    }

    [Theory]
    [InlineData(EnemyVampireBite, "self: hit")]
    [InlineData(DeepMutantDrain, "self: hit, healed")]
    public void Thrown_back_a_bite_feeds_nobody_and_a_drain_its_caster(SkillIds id, string does)
    {
        using var fight = Sparring.Begin();
        Assert.Equal(does, Try(fight, id, static hero => hero.Bear("Mirror", static it => it.ReflectSpells = true)));
    }

    /// <summary>
    /// The roar's row in the table is empty because the newcomer is none of the three battlers that
    /// Try watches.
    /// </summary>
    [Fact]
    public void A_cub_calls_its_mother_who_is_worth_her_experience()
    {
        using var fight = Sparring.Begin();
        Try(fight, DiansGullyCubRoar);
        Assert.True(fight.Foe(EnemyIds.ITS_MOTHER).GivesExperience);
    }

    /// <summary>
    /// The loop runs once more than the charge has turns, and the extra turn is the stunned one.
    /// With turns = 1 the bar must be visible before two turns, and the moves are still just the
    /// charge and its release.
    /// </summary>
    [Theory]
    [InlineData(HolyLandSunSpriteTankBusterChannel, HolyLandSunSpriteTankBuster, 1, false)]
    [InlineData(NorthStarwayGreenBearSuperHealChannel, NorthStarwayGreenBearSuperHeal, 2, true)]
    public void A_charge_waits_out_a_stun_and_only_some_can_be_broken(SkillIds charge, SkillIds release, int turns, bool canBeBroken)
    {
        using var fight = Sparring.Begin();
        Try(fight, charge);
        var caster = fight.Battle.Enemies[1];
        CommonEffects.STUN.Apply(caster, caster);
        for (int turn = 0; turn <= turns; turn++)
        {
            Assert.True(caster.ChargeBar.Visible);
            fight.UntilAfterTurnOf(caster);
        }
        Assert.Equal([NameOf(charge), NameOf(release)], fight.MovesOf(caster));

        // Try puts up its dummies again, so the caster is looked up afresh below instead of
        // through the variable from the first half.
        Try(fight, charge);
        fight.Battle.Enemies[1].AI.InterruptChanneling();
        Assert.Equal(!canBeBroken, fight.Battle.Enemies[1].AI.IsChanneling);

        static string NameOf(SkillIds id) => new CharacterSkill(id).Name;
    }

    /// <summary>
    /// Returns what happened between the start and the end of the caster's turn. The default roll
    /// of 99 keeps chances that need a low roll from coming true, and (90, 110) gives its middle,
    /// 100.
    /// </summary>
    private static string Try(Fight fight, SkillIds id, Action<Battler>? prepareHero = null, int percentRoll = 99)
    {
        // Whatever is drawn by lot goes to the first.
        Dice.Loaded = (low, high) => (low, high) switch { (90, 110) => 100, (0, 100) => percentRoll, _ => low };
        CustomSettings.FastBattleAnimations = true;
        var battle = fight.AgainstDummies(2).Battle;
        var (hero, friend, caster) = (battle.Players[0], battle.Enemies[0], battle.Enemies[1]);
        // Anything that forbids acting would keep the caster from releasing the skill.
        caster.RemoveStatusEffects(static effect => effect.CannotAct);
        caster.BattlerStats.BasePower = 100;
        // A channel of one turn settles which skill comes next, whatever the AI would have chosen.
        caster.AI.BeginChanneling(1, canBeInterrupted: false, BattleSkillFactory.GetSkill(caster, id));
        // Half its HP gone and a Slow to lose, the friend can show both a heal and a cleanse.
        friend.BattlerStats.Hp /= 2;
        friend.Bear("Slow");
        prepareHero?.Invoke(hero);
        fight.Until(() => battle.ActiveBattler == caster);
        // Built only now, so that the preparations and earlier turns don't count as the skill's
        // doing.
        var aftermath = new Aftermath(fight, ("hero", hero), ("self", caster), ("friend", friend));
        fight.Until(() => battle.ActiveBattler != caster);
        return aftermath.ToString();
    }
}
