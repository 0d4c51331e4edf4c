/*
 * Compares the texts of the item window and of the workbench preview with tables of expected
 * lines. Both tests count the title's own texts first; newer texts stand in front of them, so
 * taking the surplus from the front gives the window's. One window serves all the cases of a test,
 * so leftovers of the previous item would show up.
 */
namespace Quillmere.Tests.Menus;

public sealed class ItemInfoTests
{
    private static readonly string[] LINES = ["one", "two", "three", "four"];

    /// <summary>
    /// Lines says how many description lines are handed over, and Shown leaves out the name. The
    /// relic shows two of its four lines and no tier. The accessory has six bonuses, of which four
    /// appear, without dodge rate and speed.
    /// </summary>
    private static readonly (EquippableItem Item, int Lines, string[] Shown)[] CASES =
    [
        (new() { ItemType = ItemType.Crafting, Tier = 2 }, 4, ["Tier ll", "one", "two", "three", "four"]),
        (new() { ItemType = ItemType.Relic, Tier = 5 }, 4, ["one", "two"]),
        (new() { ItemType = ItemType.Relic, SpecialStatDescription = "luck" }, 2, ["one", "two", "luck"]),
        (new() { SpecialStatDescription = "luck" }, 1, ["one", "luck"]),
        (new() { ItemType = ItemType.Weapon, Damage = 12, PhysicalDefense = 5, Power = 3, Wisdom = -2 }, 1,
            ["one", "Physical Damage:", "+12", "WIS:", "-2", "PWR:", "+3"]),
        (new() { ItemType = ItemType.Accessory, Power = 1, Agility = 1, CriticalHitRate = 5, BlockRate = 1, DodgeRate = 1, Speed = 1 }, 0,
            ["PWR:", "+1", "Critical Rate:", "+5%", "AGI:", "+1", "Block Rate:", "+1%"]),
        (new() { ItemType = ItemType.Medicine }, 0, []),
    ];

    /// <summary>
    /// A gain is the difference to the upgrade: damage 10 to 15 gives +5, and wisdom 0 to 4 gives
    /// +4. Equal power shows none, and neither does speed, which would fall from 3 to 0.
    /// </summary>
    private static readonly (EquippableItem Current, EquippableItem? Upgrade, string[] Shown)[] AT_THE_WORKBENCH =
    [
        (new() { ItemType = ItemType.Weapon, Damage = 10, Power = 2, Speed = 3 }, new() { Damage = 15, Power = 2, Wisdom = 4 },
            ["Thing", "Better", "one", "two", "Damage:", "10", "+5", "WIS:", "0", "+4", "PWR:", "2", "Speed:", "3"]),
        (new() { ItemType = ItemType.Armor, Tier = 4, Wisdom = -2, BlockStrength = 5 }, null,
            ["Thing", "Tier lV", "one", "two", "WIS:", "-2", "Block Strength:", "5%"]),
        (new() { ItemType = ItemType.Medicine, Tier = 1, Speed = 7 }, null, ["Thing", "Tier l", "one", "two", "three", "Held:", "0"]),
    ];

    [Fact]
    public void An_item_says_what_it_is_and_what_it_changes()
    {
        using var game = GameRun.FromTitle();
        int others = game.Texts.Count;
        using var info = new ItemInfoWindow(0, 10, 32511, 320);
        foreach (var (item, lines, shown) in CASES)
        {
            item.Name = "Thing";
            info.SetItem(item, LINES[..lines]);
            Assert.Equal(["Thing", .. shown], game.Texts.Take(game.Texts.Count - others));
        }
        // Without an item the window must take back its texts, so the count returns to that of the
        // title.
        info.SetItem(null);
        Assert.Equal(others, game.Texts.Count);
    }

    [Fact]
    public void Only_what_can_be_made_better_shows_a_gain()
    {
        using var game = GameRun.FromTitle();
        int others = game.Texts.Count;
        using var preview = new CraftingUpgradePreviewWindow(108, 10, 32515, 210);
        foreach (var (current, upgrade, shown) in AT_THE_WORKBENCH)
        {
            (current.Name, current.CraftingMenuDescriptionLines) = ("Thing", LINES);
            // Skipped when there is no upgrade, as in the last two cases.
            upgrade?.Name = "Better";
            preview.SetItem(current, upgrade);
            Assert.Equal(shown, game.Texts.Take(game.Texts.Count - others));
        }
    }
}
