/*
 * Strikes battlers down at awkward moments, such as in the middle of a ritual or just as a move
 * begins, and checks that the battle carries on. A test sets up a Fight, advances it with the
 * Until methods to a named move and then lowers HP directly. The outcome is read from what the
 * Fight has recorded and from the state of the battlers.
 */
using static Quillmere.TroopIds;

namespace Quillmere.Tests.Ai;

/// <summary>Whoever falls in the middle of something leaves a battle that goes on.</summary>
public sealed class FallingTests
{
    [Theory]
    [InlineData(ARGER, "Ritual")]
    [InlineData(LOST_PROPERTY, "Aura")]
    [InlineData(OCTAVIA, "Grab")]
    [InlineData(NASH_HELD_UP, "Siphon")]
    [InlineData(LOUDEST_SILENCE, "Summon")]
    [InlineData(ORIEL, "Time Bubble")]
    public void A_sweep_that_fells_a_boss_and_then_reaches_its_company_fells_each_once(int troop, string after)
    {
        using var fight = Sparring.Begin();
        Fight.Train(CharacterBaseClass.Mage, CharacterSpecializationClass.Elementalist, AugmentationSide.Right);
        fight.Facing(troop).Unharmed().Enemy.WearDownTo(0.5);
        // Whoever is held, two of the three have a sweep.
        var hero = fight.UntilAfter(after).Mira.Targetable ? fight.Mira : fight.Duvo;
        var company = fight.UntilTurnOf(hero).Battle.ValidEnemies;
        // An enemy whose die event runs twice is added twice, and the sorted ids compared below
        // then no longer match those of the company.
        List<Battler> falls = [];
        company.ForEach(enemy => enemy.OnDieEvents.Add(() => falls.Add(enemy)));
        // With 1 HP left the boss falls to the sweep itself, while the same skill still has the
        // rest of the company to deal with.
        fight.Enemy.BattlerStats.Hp = 1;
        fight.Use(hero, hero == fight.Mira ? SkillIds.MiraUlt : SkillIds.DuvoUlt, company).Until(() => fight.Battle.IsWon);
        Assert.Equal(company.Select(static enemy => enemy.Id).Order(), falls.Select(static enemy => enemy.Id).Order());
        Assert.All(fight.Battle.Players, static member => Assert.True(member.Visible && !member.Has(static effect => effect.PersistsBeyondDeath)));
        Assert.Empty(fight.Complaints);
    }

    [Theory]
    [InlineData(ARGER, "Summon")]
    [InlineData(ARGER, "Sacrifice")]
    [InlineData(NASH_HELD_UP, "Summon")]
    [InlineData(NASH_HELD_UP, "Attach")]
    [InlineData(WAX_WURM, "Submerge")]
    [InlineData(WAX_WURM, "Devour")]
    [InlineData(OCTAVIA, "Grab")]
    [InlineData(LOST_PROPERTY, "Aura")]
    [InlineData(RIRIMISU_FAMILY, "Summon")]
    [InlineData(MARANDA, "Transform")]
    [InlineData(MARANDA, "Charge Up")]
    [InlineData(BASILISK, "Swipe")]
    [InlineData(INSPECTOR_OF_AIRMAIL, "Magic Wind")]
    [InlineData(ZIAM, "Fire Potion")]
    [InlineData(LOUDEST_SILENCE, "Summon")]
    [InlineData(BARAMON, "Summon")]
    public void A_caster_may_fall_as_its_move_begins(int troop, string move)
    {
        using var fight = Sparring.Begin().Facing(troop).Unharmed();
        fight.Enemy.WearDownTo(0.29);
        var caster = fight.UntilSomebodyBegins(move);
        caster.WearDownTo(0);
        // Counted after the move has begun, so the number rises only if the caster does something
        // more.
        int moves = fight.MovesOf(caster).Length, round = fight.Round;
        fight.Until(() => fight.Battle.IsWon || fight.Round == round + 2, seconds: 200);
        // Not every caster dies at 0 HP, as Baramon holds on and Maranda changes instead. For
        // those only the checks further down count.
        if (caster.IsDead)
            Assert.True(caster.IsGone && fight.MovesOf(caster).Length == moves);
        Assert.All(fight.Battle.AllBattlers, static battler => Assert.True(battler.Visible == battler.Targetable, $"{battler.Name} is a ghost."));
        Assert.Empty(fight.Complaints);
    }

    [Theory]
    [InlineData(BUTTONS)]
    [InlineData(THE_SEAL)]
    public void Who_falls_while_charging_never_lets_go(int troop)
    {
        using var fight = Sparring.Begin().Facing(troop).UntilAfter("Charge Up");
        // Poison as strong as the full MaxHp kills during the charge without a hero having to
        // strike.
        CommonEffects.POISON.Dealing(fight.Enemy.BattlerStats.MaxHp).Apply(fight.Duvo, fight.Enemy);
        fight.Until(() => fight.Enemy.IsDead);
        Assert.False(fight.Enemy.ChargeBar.Visible);
        Assert.Equal("Charge Up", fight.Until(() => fight.Battle.IsWon).MovesOf(fight.Enemy)[^1]);
    }

    [Fact]
    public void A_berserkers_answer_may_fell_the_caster_before_its_spell_has_landed()
    {
        using var fight = Sparring.Begin();
        Fight.Train(CharacterBaseClass.Warrior, CharacterSpecializationClass.Berserker, AugmentationSide.Left);
        fight.Facing(CHEFS).Use(fight.Aldric, SkillIds.AldricReflect, fight.Aldric).Battle.ValidEnemies.ForEach(static chef => chef.BattlerStats.Hp = 1);
        fight.Until(() => fight.Standing().Length == 3).UntilRound(fight.Round + 2);
        // Counting Enemies rather than ValidEnemies means that the fallen chef must have left the
        // battle's own list, and that the other three have lived on.
        Assert.Equal(3, fight.Battle.Enemies.Count);
        Assert.Empty(fight.Complaints);
    }
}
