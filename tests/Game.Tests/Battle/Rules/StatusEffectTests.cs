/*
 * Checks how status effects tick, wear off and act at their end, and what falls and revivals leave
 * on a hero. A test begins a sparring fight, sets up effects, relics or training, then strikes
 * directly or lets rounds pass, and reads stacks, hits, HP or MP. Relics and training are set
 * before the opponents come.
 */
using static Quillmere.StatusEffectExpirationTime;
using static Quillmere.Tests.Battle.RoundNumbers;

namespace Quillmere.Tests.Battle;

public sealed class StatusEffectTests
{
    /// <param name="turns">Of the hero's, at which it is still there.</param>
    [Theory]
    [InlineData(StartOfTurn, false, false, 1, new[] { 10, 10 })]
    [InlineData(StartOfTurn, true, false, 2, new[] { 10, 10, 10 })]
    [InlineData(Both, false, false, 2, new[] { 10, 10 })]
    [InlineData(EndOfTurn, false, false, 2, new int[0])]
    [InlineData(Both, false, true, 4, new[] { 10, 10 })]
    public void An_effect_of_two_turns_ticks_once_a_round(StatusEffectExpirationTime ticks, bool skipsATick, bool waits, int turns, int[] damage)
    {
        using var fight = Spar([]).AgainstEquals();
        // A tick at the start of the turn comes before the count below: the first leaves one turn,
        // the second ends the effect, so it is seen once but hurts twice.
        fight.Duvo.Give("Itch", 2, effect => (effect.StatusEffectExpirationTime, effect.SkipTickingThisTurn, effect.DamagePerTurn) = (ticks, skipsATick, 10));
        int seen = 0;
        fight.Until(() => fight.Round == 5, hero =>
        {
            seen += hero.StacksOf("Itch");
            // Waiting gives a second turn in the same round. Both are counted, 2 rounds by 2 turns
            // making 4, while the damage stays at two ticks. The check on the last turn keeps the
            // hero from waiting again and again.
            if (waits && !hero.WaitedLastTurn)
                hero.Wait();
        });
        Assert.Equal(turns, seen);
        Assert.Equal(damage, fight.HitsOn(fight.Duvo));
    }

    [Fact]
    public void Three_poisons_of_one_weapon_are_one_that_ages_three_times_as_fast()
    {
        using var fight = Spar([]).AgainstEquals();
        fight.Duvo.Enchant(Enchantment.Poison, Enchantment.Poison, Enchantment.Poison);
        Dice.Loaded = static (low, high) => high == 100 ? 49 : low == 90 ? 100 : null;
        fight.Attack(fight.Duvo, fight.Enemy).UntilRound(5);
        Assert.Equal([35, 30, 20], fight.HitsOn(fight.Enemy));
        Assert.Empty(fight.Enemy.StatusEffectDisplays);
    }

    [Fact]
    public void A_hit_wears_off_one_stack_of_a_name_and_neither_a_dodge_nor_poison_nor_a_hit_for_nothing_does()
    {
        using var fight = Spar([]).AgainstEquals();
        var duvo = fight.Duvo;
        CommonEffects.SHOCKED.Apply(fight.Enemy, duvo, stacks: 3);
        // The longer guard is given first, so the test fails if a block takes the oldest instead
        // of the one with fewer turns left.
        var (longer, _) = (Guard(5), Guard(2));
        duvo.Damage(0);
        // This takes 5 HP but wears off nothing, which is why HP - 5 goes with three stacks below.
        duvo.Damage(new Blow(5) { IsNoHit = true });
        var shield = duvo.Give("Shield", 1, static effect => effect.Invulnerability = true);
        duvo.Damage(120);
        Assert.Equal((3, HP - 5), (duvo.StacksOf("Shocked"), duvo.Actor.Hp));

        // The shield has to go first, or the next blow would be for nothing too and leave Shocked
        // at 3.
        duvo.RemoveStatusEffect(shield);
        duvo.Damage(new Blow(5, IsBlocked: true));
        Assert.Equal(2, duvo.StacksOf("Shocked"));
        Assert.Same(longer, Assert.Single(duvo.StatusEffects, static effect => effect.Name == "Guard"));

        StatusEffect Guard(int turns) => duvo.Give("Guard", turns, static effect => effect.ExpireOnBlock = true);
    }

    [Theory]
    [InlineData(50, HP - 20, 4)]
    [InlineData(HP, 0, 0)]
    public void What_an_effect_keeps_for_its_end_comes_when_it_goes_but_wakes_nobody(int damage, int hp, int mp)
    {
        using var fight = Spar([ALDRIC]).AgainstEquals();
        var duvo = fight.Duvo;
        // A hit of 50 and then 30 back gives HP - 20. After a deadly hit the effect stays on the
        // fallen until it is removed, but then brings neither HP nor MP.
        duvo.Give("Nap", 9, static effect =>
            (effect.OnExpireInstantHpAmount, effect.OnExpireInstantMpAmount, effect.PersistsBeyondDeath) = (30, 4, true));
        duvo.Actor.Mp = 0;
        duvo.Damage(damage);
        duvo.RemoveStatusEffects(static effect => effect.Name == "Nap");
        Assert.Equal((hp, mp), (duvo.Actor.Hp, duvo.Actor.Mp));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Doom_fells_whoever_can_be_hurt_and_the_round_goes_on(bool isInvulnerable)
    {
        using var fight = Spar([ALDRIC]).AgainstEquals();
        fight.Duvo.Give("Shield", 9, effect => effect.Invulnerability = isInvulnerable);
        fight.Duvo.Give("Doom", 2, static effect => (effect.KillOnExpiration, effect.StatusEffectExpirationTime) = (true, StartOfTurn));
        Assert.False(fight.UntilRound(2).Duvo.IsDead);
        // The tuple is evaluated from left to right, so Doom is looked for in round 4. On the
        // invulnerable it neither kills nor goes away.
        Assert.Equal((!isInvulnerable, isInvulnerable), (fight.UntilRound(4).Duvo.IsDead, fight.Duvo.Has("Doom")));
    }

    [Fact]
    public void Each_fall_leaves_an_injury_up_to_five_and_they_come_back_from_a_save()
    {
        using var fight = Spar([ALDRIC]).AgainstEquals();
        for (int falls = 0; falls < 6; falls++)
            fight.Fell([fight.Duvo]).Duvo.Heal(1, canRevive: true);
        Assert.Equal(["Protection"], fight.Duvo.StatusEffects.Where(static effect => !effect.PersistsBeyondBattle).Select(static effect => effect.Name));
        fight.Fell([fight.Duvo, fight.Enemy]).UntilOver();
        // That makes seven falls, the last of them in the victory, and still only five modifiers.
        Assert.Equal((HP, 5), (fight.Duvo.Actor.Hp, fight.Duvo.Actor.StatModifiers.Count));

        string save = SaveNames.ForAutosave(MainData.PlaythroughId);
        PlayerSettings.SaveCreator.Save(save);
        PlayerSettings.LoadSavegame(save);
        fight.Game.UntilScene<SceneMap>().Run("Comment \"/battle 920\"").UntilScene<BattleScene>();
        // The hero is looked up afresh, since this battle was begun after the load.
        var duvo = BattleScene.Instance.Players.Single(static hero => hero.Id == DUVO);
        duvo.Actor.BasePower = 70;
        // The five injuries share one display with 5 stacks, and together lower 70 to 52.
        Assert.Equal((5, 52), (Assert.Single(duvo.StatusEffectDisplays).Stacks, duvo.Actor.Power));
    }

    [Fact]
    public void Who_is_raised_again_by_a_blessing_keeps_the_turn_and_loses_the_blessing()
    {
        using var fight = Spar([]).AgainstEquals();
        CommonEffects.RERAISE.Apply(fight.Duvo, fight.Duvo);
        fight.Fell([fight.Duvo]).UntilTurnOf(fight.Duvo);
        // Round 1 shows that the turn was not lost, and Injury standing alone shows that the
        // blessing is spent.
        Assert.Equal((1, HP / 4, "Injury"), (fight.Round, fight.Duvo.Actor.Hp, Assert.Single(fight.Duvo.StatusEffects).Name));
    }

    [Fact]
    public void The_Codex_saves_the_first_who_would_fall_and_is_not_spent_on_who_lies_already()
    {
        using var fight = Spar([ALDRIC, CORIN]);
        MainData.PlayerData.AddItem((int)Relic.Codex, 1);
        fight.AgainstEquals().Corin.Die();
        // Corin, already down, is hit first: were the Codex spent there, Duvo would end at 0
        // instead of 1.
        foreach (var hero in (PlayerBattler[])[fight.Corin, fight.Duvo, fight.Aldric])
            hero.Damage(2 * HP);
        Assert.Equal((0, 1, 0), (fight.Corin.Actor.Hp, fight.Duvo.Actor.Hp, fight.Aldric.Actor.Hp));
    }

    [Fact]
    public void A_berserker_begins_without_rage_and_gets_it_from_the_first_round_and_from_hits()
    {
        using var fight = Spar([ALDRIC]);
        Fight.Train(CharacterBaseClass.Warrior, CharacterSpecializationClass.Berserker, AugmentationSide.None);
        Assert.Equal(0, fight.AgainstEquals().Aldric.Actor.Mp);
        fight.UntilRound(1).Aldric.Damage(1);
        // What the first round brings and what the hit adds are checked together, as one sum.
        Assert.Equal(37, fight.Aldric.Actor.Mp);
    }
}
