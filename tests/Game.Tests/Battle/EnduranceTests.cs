/*
 * Plays the troops of the database with random keys, and checks that battles can be ended, log
 * nothing wrong, leave no nodes behind and repeat themselves under the same seed. Each test equips
 * one Fight and uses it for all its battles: Begin seeds the dice and builds the next battle,
 * which also ends the last, and Mash then presses the keys.
 */
using static Quillmere.GameButton;

namespace Quillmere.Tests.Battle;

/// <summary>Somebody who doesn't look presses keys. With SOAK=5 in the environment five times as long, and on every difficulty.</summary>
public sealed class EnduranceTests
{
    /// <summary>
    /// Unset or not a number, it counts as 1.
    /// </summary>
    private static readonly int SOAK = int.TryParse(Environment.GetEnvironmentVariable("SOAK"), out int times) ? times : 1;

    /// <summary>
    /// Repetition is weight: Action makes up four of the thirteen entries, so menus are mostly gone
    /// through and not just opened.
    /// </summary>
    private static readonly GameButton[] KEYS =
        [GameButton.Action, GameButton.Action, GameButton.Action, GameButton.Action, Down, Down, Up, Left, Right, Cancel, MoreInfo, Menu, GameButton.Map];

    [Theory]
    [InlineData(DifficultyMode.Story)]
    [InlineData(DifficultyMode.Normal)]
    [InlineData(DifficultyMode.Hard)]
    [InlineData(DifficultyMode.Expert)]
    public void Random_keys_break_no_fight_and_each_can_be_brought_to_an_end(DifficultyMode difficulty)
    {
        using var fight = Equipped(difficulty);
        // In a short run each difficulty takes every fourth troop by its place in the list: the
        // value 1 gets places 1, 5, 9 and so on.
        foreach (var troop in Database.Troops.Where((_, i) => SOAK > 1 || i % 4 == (int)difficulty))
        {
            Begin(fight, troop, seed: troop.Id + SOAK);
            Mash(fight, new Random(troop.Id + SOAK), presses: 400 * SOAK);
            int round = fight.Round;
            // After the keys, the enemies are felled at each hero's turn; a battle that still
            // lasts more than 20 rounds counts as endless.
            fight.Until(() => fight.IsOver || fight.Battle.IsWon || fight.Round > round + 20, _ => fight.Fell(fight.Battle.ValidEnemies), seconds: 600);
            Assert.True(fight.IsOver || fight.Battle.IsWon, $"Troop {troop.Id} doesn't end.");
            // The troop's number stands on both sides only to appear in the message of a failure.
            Assert.Equal((troop.Id, ""), (troop.Id, string.Join('\n', fight.Complaints)));
        }
    }

    [Fact]
    public void Nothing_outlives_a_fight_wherever_it_is_broken_off()
    {
        using var fight = Equipped(DifficultyMode.Normal);
        Troop[] troops = [.. Database.Troops.Where(static troop => troop.DisallowEscape)];
        // Labels and voices are lent again: the first times round make as many as are ever needed at once.
        AfterAll();
        var first = AfterAll();
        for (int i = 0; i < SOAK; i++)
            Assert.Equal(first, AfterAll());

        (int All, int Active) AfterAll()
        {
            foreach (var troop in troops)
            {
                Begin(fight, troop, seed: troop.Id);
                // Seeded by the troop, so that every pass presses the same keys and the node
                // counts can be compared.
                var random = new Random(troop.Id);
                Mash(fight, random, presses: random.Next(50, 250));
            }
            // The other battles are ended by the Begin that follows them; the last has none.
            BattleScene.Current?.EndBattleAndReturnToMap();
            GameTemp.LevelUpCharacters.Clear();
            fight.Game.UntilScene<SceneMap>().Seconds(3);
            return Traces.CountNodes();
        }
    }

    [Fact]
    public void The_same_seed_and_keys_make_the_same_fight()
    {
        Assert.Equal(Chronicle(seed: 7), Chronicle(seed: 7));
        // Only the dice differ here, since Chronicle draws its keys from the same seed each time.
        Assert.NotEqual(Chronicle(seed: 7), Chronicle(seed: 8));

        static string[] Chronicle(int seed)
        {
            using var fight = Equipped(DifficultyMode.Normal);
            Begin(fight, Database.Troops.Find(TroopIds.RIRIMISU_FAMILY)!, seed);
            Mash(fight, new Random(1), presses: 1000);
            return [.. fight.Hits.Select(static hit => $"{hit.Battler.Name} {hit.Amount}"), .. fight.Deeds.Select(static deed => deed.Name)];
        }
    }

    private static Fight Equipped(DifficultyMode difficulty)
    {
        // Each difficulty has other classes or augmentations.
        var fight = new Fight(Fight.EVERYTHING + (int)difficulty, difficulty);
        CustomSettings.FastBattleAnimations = difficulty != DifficultyMode.Expert;
        foreach (var medicine in Database.Items.Where(static item => item.ItemType == ItemType.Medicine))
            MainData.PlayerData.AddItem(medicine.Id, 99);
        return fight;
    }

    private static void Begin(Fight fight, Troop troop, int seed)
    {
        // Comes before the battle is built, so that rolls made while building it repeat too.
        Dice.Seed(seed);
        MainData.PlayerData.UltBarChargePercentage = 100;
        // The map must still be there for the next.
        troop.NoGameOverOnDefeated = true;
        GameTemp.LevelUpCharacters.Clear();
        fight.Against(troop, troop.MapId > 0 ? null : Fight.MEADOW);
    }

    // Stops short of the victory's experience, so that the party stays what it was.
    private static void Mash(Fight fight, Random random, int presses)
    {
        for (int i = 0; i < presses && !fight.IsOver && !fight.Battle.IsWon; i++)
            fight.Game.Press(KEYS[random.Next(KEYS.Length)]);
    }
}
