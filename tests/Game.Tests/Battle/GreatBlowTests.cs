namespace Quillmere.Tests;

/// <summary>Whoever defends against a great blow stays up, and hardly any comes without the bar under the foe. These tests name the few others.</summary>
public sealed class GreatBlowTests
{
    private const int ROUNDS = 18;

    /// <summary>It is the sixth look that fells, and everybody bears the sign of the five before.</summary>
    private const string COUNTED_LOOK = "Basilisk Eye";

    private static readonly string[]
        FELL_ANYBODY = ["Cross Hen: Petrify", "Unkept Promise: Possess", "Ziam: Shadow Strike"],
        FELL_WHO_ONLY_STANDS_THERE = ["Baramon: Pulverize", "Cross Hen: Petrify", "First Shout: Devour", "Loudest Silence: Devour", "Old Grumble: Bash", "Ziam: Shadow Strike"];

    public static TheoryData<int, bool> Chapters => new MatrixTheoryData<int, bool>(Enumerable.Range(0, Trial.CHAPTERS.Length), [false, true]);

    [Theory]
    [MemberData(nameof(Chapters))]
    public void Hardly_anything_fells_from_full_HP_unwarned_or_who_defends(int chapter, bool defends)
    {
        using var trial = Trial.OfTravellers(chapter);
        CustomSettings.FastBattleAnimations = true;
        var (_, bosses, optional) = Trial.CHAPTERS[chapter];
        // Nobody has to fight anything else before those beside the road.
        foreach (int troop in (int[])[.. optional, .. trial.OrdinaryTroops.Select(static troop => troop.Id), .. bosses])
            for (int seed = 1; seed <= 2; seed++)
                Assert.Empty(GreatBlows(trial.Meet(troop, seed), defends).Where(blow => defends || !blow.IsAnnounced).Select(static blow => blow.Name)
                    .Except(defends ? FELL_ANYBODY : FELL_WHO_ONLY_STANDS_THERE));
    }

    /// <summary>That have felled somebody who was whole. Bosses lose HP all the while, so that they show all that they can.</summary>
    private static List<(string Name, bool IsAnnounced)> GreatBlows(Fight fight, bool defends)
    {
        var battle = fight.Battle;
        List<(string, bool)> blows = [];
        Battler[] charging = [];
        Battler? foe = null;
        string move = "";
        bool isAnnounced = false;
        int deeds = 0, round = 0;
        battle.PlayerSurviveFirstDeath = false;
        // Not even bad luck fells them.
        if (defends)
            Dice.Loaded = static (low, high) => (low, high) == (90, 110) ? 109 : null;
        fight.Until(() =>
        {
            bool hasFelled = battle.Players.Any(static hero => hero.IsDead);
            if (hasFelled && foe != null && battle.ActiveBattler == foe && move != COUNTED_LOOK)
                blows.Add(($"{foe.Name}: {move}", isAnnounced));
            if (fight.Deeds.Count > deeds)
            {
                (foe, move, _) = fight.Deeds[deeds++];
                isAnnounced = charging.Contains(foe);
                Restore(battle);
            }
            else if (hasFelled || battle.ActiveBattler != foe)
                Restore(battle);
            charging = [.. battle.Enemies.Where(static enemy => enemy.AI.IsChanneling)];
            if (fight.Round > round && battle.ActiveBattler is PlayerBattler)
                WearDown(battle, 1 - (double)(round = fight.Round) / (ROUNDS + 1));
            return battle.IsWon || battle.ValidPlayers.Count == 0 || fight.Round > ROUNDS;
        }, hero =>
        {
            if (defends)
                hero.Defend();
        });
        return blows;
    }

    private static void Restore(BattleScene battle)
    {
        foreach (var hero in battle.Players)
        {
            if (hero.IsDead)
                hero.Heal(1, canRevive: true);
            hero.RemoveStatusEffects(static effect => effect.PersistsBeyondBattle || effect.Name == CommonEffects.PROTECTION.Name);
            hero.Actor.Hp = hero.Actor.MaxHp;
        }
    }

    private static void WearDown(BattleScene battle, double share)
    {
        foreach (var boss in battle.Enemies.Where(static enemy => enemy is { AIType: AIType.Boss, IsDead: false, Targetable: true }).ToArray())
            if (boss.BattlerStats.Hp > boss.BattlerStats.MaxHp * share)
                boss.WearDownTo(share);
    }
}
