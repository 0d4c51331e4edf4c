/*
 * Checks what a victory pays and which quest items turn up in the loot. One test fights a whole
 * battle with loaded dice and compares the player's holdings before and after. The other asks
 * Spoils directly, after setting the quest, the switch and the stock in the shared MainData.
 */
using static Quillmere.Enchantment;
using static Quillmere.Tests.Battle.RoundNumbers;

namespace Quillmere.Tests.Battle;

public sealed class SpoilsTests
{
    private const int POTION = 42, BUTTON = 1256, COMB = 1113;

    /// <summary>
    /// Two of these fall in each case: 10 + 10, and the troop's 5, make 25. Two Greeds double the
    /// enemies' part but not the bonus: 40 + 5 = 45.
    /// </summary>
    private static readonly EnemyInfo PURSE = new()
    {
        Id = 9000,
        Experience = 100,
        GoldMin = 10,
        GoldMax = 11,
        LootTable = [new LootTableItem { ItemId = POTION, MinAmount = 2, MaxAmount = 2, DropRate = 5 }],
    };

    /// <summary>One enemy of the troop and one that was called, and five coins on top.</summary>
    [Theory]
    [InlineData(new Enchantment[0], 4, 25, 100, 4)]
    [InlineData(new Enchantment[0], 5, 25, 100, 0)]
    [InlineData(new[] { Greed, Greed, Expgain }, 99, 45, 104, 0)]
    [InlineData(new[] { Droprate, Expgain, Expgain }, 19, 25, 110, 4)]
    [InlineData(new[] { Droprate }, 20, 25, 100, 0)]
    public void A_victory_pays_by_what_even_the_fallen_wear_and_only_who_stands_learns(Enchantment[] worn, int roll, int gold, int experience, int potions)
    {
        using var fight = Spar([ALDRIC]).Against(new Troop { MapId = Fight.MEADOW, BonusGold = 5 });
        var player = MainData.PlayerData;
        var before = (player.Gold, Duvo: fight.Duvo.Actor.Experience, Aldric: fight.Aldric.Actor.Experience, Potions: player.TotalOfItem(POTION));
        fight.Aldric.Enchant(worn);
        // Loot drops on a roll below the rate: at 5, a 4 hits and a 5 misses. Droprate lifts that
        // limit to 20.
        Dice.Loaded = (_, high) => high == 100 ? roll : null;
        fight.Fell([fight.Aldric, fight.Battle.AddEnemy(PURSE, isSummon: false), fight.Battle.AddEnemy(PURSE, isSummon: true)]).UntilOver();
        Assert.Equal((before.Gold + gold, before.Duvo + experience, before.Aldric, before.Potions + potions),
            (player.Gold, fight.Duvo.Actor.Experience, fight.Aldric.Actor.Experience, player.TotalOfItem(POTION)));
    }

    /// <summary>
    /// With 9 buttons in the bag another still drops; with 10, or with the switch off, none does.
    /// </summary>
    [Theory]
    [InlineData(TroopIds.CADMIA_WASP, false, 0, COMB)]
    [InlineData(1, true, 9, BUTTON)]
    [InlineData(1, true, 10, null)]
    [InlineData(1, false, 0, null)]
    public void What_a_quest_needs_drops_as_long_as_it_is_needed(int troop, bool wantsButtons, int buttons, int? found)
    {
        using var fight = Spar([]);
        MainData.PlayerData.Quests = [new QuestStatus { QuestId = 31 }];
        MainData.PlayerData.AddItem(BUTTON, buttons);
        MainData.SetSwitch(373, wantsButtons);
        var spoils = new Spoils(new Troop { Id = troop, Enemies = [new TroopEnemy { EnemyId = EnemyIds.BUTTON_MAGPIE }] });
        // SingleOrDefault throws on a second item, so nothing else may drop either.
        Assert.Equal(found, spoils.Roll([]).Loot.SingleOrDefault()?.ItemId);
    }
}
