/*
 * Checks the order of turns, what changes it in this round or only in the next, and how rounds
 * charge the bar. The big test plays a table of deeds, one fight for each, and writes down whose
 * turns come. The others look into TurnQueue or at the bar, which lives in the shared MainData and
 * so is set before it is measured.
 */
using static Quillmere.Tests.Battle.RoundNumbers;

namespace Quillmere.Tests.Battle;

public sealed class TurnOrderTests
{
    // What somebody does with the first turn, and whose turns there are in three rounds. All are equally fast, and so go by their names.
    private static readonly (string What, Action<Fight> Deed, string Turns)[] ROUNDS =
    [
        ("Aldric does nothing", static _ => { }, "ACDM ACDM ACDM"),
        ("Aldric waits", static fight => fight.Aldric.Wait(), "ACDMA ACDM ACDM"),
        ("Aldric dazes Corin", static fight => fight.Corin.Daze(), "ADMC ACDM ACDM"),
        ("Aldric dazes Corin, and fells Duvo", static fight => fight.Fell([fight.Duvo]).Corin.Daze(), "AMC ACM ACM"),
        ("Aldric is dazed in his own turn", static fight => fight.Aldric.Daze(), "ACDM CDMA ACDM"),
        ("Mira dazes Aldric and Corin", static fight => Daze(fight.Corin, fight.Aldric), "ACDM DMAC ACDM"),
        ("Duvo dazes Aldric and Mira", static fight => Daze(fight.Aldric, fight.Mira), "ACDM CDMA ACDM"),
        ("Aldric hastens Mira", static fight => fight.Mira.Give("Haste", 2, static effect => effect.ActualSpeedMultiplier = 2), "ACDM MACD ACDM"),
        ("Aldric slows Corin", static fight => MirasWeather.MIRED.Apply(fight.Aldric, fight.Corin), "ACDM ADMC ADMC"),
        ("Aldric stuns Duvo", static fight => CommonEffects.STUN.For(2).Apply(fight.Aldric, fight.Duvo), "ACM ACM ACDM"),
        ("Aldric fells two", static fight => fight.Fell([fight.Corin, fight.Mira]), "AD AD AD"),
        ("Aldric falls", static fight => fight.Fell([fight.Aldric]), "ACDM CDM CDM"),
        ("Aldric fells and revives Corin", static fight => fight.Fell([fight.Corin]).Corin.Heal(1, canRevive: true), "ADM ADMC ADMC"),
    ];

    /// <summary>
    /// Dazing shows both outcomes. Corin, who has yet to act when Aldric does it, goes last in the
    /// same round: ADMC. Aldric and Corin, who have both acted when Mira does it, go last in the
    /// next: DMAC.
    /// </summary>
    [Fact]
    public void What_happens_in_a_round_changes_this_one_or_the_next()
    {
        using var fight = Spar([ALDRIC, CORIN, MIRA]);
        foreach (var (what, deed, expected) in ROUNDS)
        {
            string[] turns = ["", "", ""];
            fight.AgainstEquals().Until(() => fight.Round > turns.Length, hero =>
            {
                // The letter is added only after the deed, so this holds just once. Otherwise
                // Aldric, who gets a second turn by waiting, would wait again.
                if (fight.Round == 1 && hero.Name[0] == what[0] && !turns[0].Contains(what[0]))
                    deed(fight);
                turns[fight.Round - 1] += hero.Name[0];
            });
            // The deed stands on both sides so that a failure names it.
            Assert.Equal((what, expected), (what, string.Join(' ', turns)));
        }
    }

    [Fact]
    public void First_strike_goes_before_speed_and_who_is_called_waits_for_the_next_round()
    {
        using var fight = Spar([ALDRIC]).AgainstEquals();
        fight.Duvo.Enchant(default, default, default, Enchantment.FirstStrike);
        fight.Aldric.Actor.BaseAgility = 900;
        // This begins another fight, so that the queue is built with the enchantment and the
        // agility already in place.
        var queue = fight.AgainstEquals().UntilTurnOf(fight.Duvo).Battle.TurnQueue;
        var late = fight.Battle.AddEnemy(Fight.MOTH, isSummon: true);
        Assert.Equal([fight.Duvo, fight.Aldric, fight.Enemy], queue.CurrentRound);
        Assert.Contains(late, queue.NextRound);
    }

    [Fact]
    public void A_round_in_which_nobody_would_act_is_not_begun_and_fills_no_bar()
    {
        using var fight = new Fight().AgainstDummies();
        foreach (var battler in fight.UntilRound(1).Battle.AllBattlers)
            battler.ExcludeTurnNextRound = true;
        // The flags are set first, so that the rebuilt round takes them in.
        fight.Battle.TurnQueue.RepopulateNextRound();
        MainData.PlayerData.UltBarChargePercentage = 0;
        // Two more seconds give a second round, if one were begun, time to show.
        fight.Until(() => fight.Battle.TurnQueue.IsCurrentRoundOver).Game.Seconds(2);
        Assert.Equal((1, 0), (fight.Round, MainData.PlayerData.UltBarChargePercentage));

        fight.Duvo.ExcludeTurnNextRound = false;
        Assert.Equal(2, fight.UntilTurnOf(fight.Duvo).Round);
    }

    [Theory]
    [InlineData(false, 0, 30, 0)]
    [InlineData(true, 0, 45, 0)]
    [InlineData(true, 80, 100, 1)]
    public void Each_round_and_the_victory_charge_the_bar_which_thunders_once_when_it_is_full(bool hasMedallion, int before, int after, int thunders)
    {
        using var fight = new Fight();
        var player = MainData.PlayerData;
        // Taken away first, so that the case without it holds even if the party already owns one.
        player.RemoveItem((int)Relic.Medallion, 1);
        if (hasMedallion)
            player.AddItem((int)Relic.Medallion, 1);
        player.UltBarChargePercentage = before;
        // The argument of Fell is evaluated after the calls before it, so these are the enemies of
        // the new fight. The whole charge is 30, or 45 with the medallion, and 80 + 45 stops at
        // 100.
        fight.AgainstDummies().UntilRound(3).Fell(fight.Battle.Enemies).UntilOver();
        Assert.Equal((after, thunders), (player.UltBarChargePercentage, fight.Game.Sounds.Count(static sound => sound == "Thunder4")));
    }

    private static void Daze(params Battler[] battlers) => Array.ForEach(battlers, static battler => battler.Daze());
}
