namespace Quillmere.Tests.Menus;

public sealed class ItemInfoTests
{
    private static readonly string[] LINES = ["one", "two", "three", "four"];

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
        info.SetItem(null);
        Assert.Equal(others, game.Texts.Count);
    }
}
