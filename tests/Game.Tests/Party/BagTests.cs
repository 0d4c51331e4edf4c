/*
 * Checks the party's bag and what hangs on it: limits, scrolls, relics, script switches, upgrade
 * stones and the loss and return of belongings. The tests call PlayerData directly on a small
 * database, without running scenes. Adding or removing an item can do more than change a count: it
 * may teach recipes, set switches and variables, or turn into another item. The robbery tests also
 * save and load in between, so what was taken has to survive in the save data.
 */
using static Quillmere.Tests.SmallWorld;

namespace Quillmere.Tests;

public sealed class BagTests : IDisposable
{
    private const int AMULET = 40, CURSED_HELMET = 41, POTION = 42;

    /// <summary>
    /// An item can be added when its id exists in the database. Recipes 1 and 3 share a tier and 2
    /// has another, which lets the scroll test tell them apart.
    /// </summary>
    private readonly SmallWorld _world = new(
    [
        Gear(AMULET, ItemType.Accessory, CharacterBaseClass.Mage),
        new EquippableItem { Id = CURSED_HELMET, ItemType = ItemType.Helm, CannotBeUnequipped = true },
        new EquippableItem { Id = POTION, Name = "Potion", ItemType = ItemType.Medicine },
        .. ((int[])[8, 13, 91, 293, 1113, 1256, 1296]).Select(id => new EquippableItem { Id = id, ItemType = ItemType.Quest }),
        new CraftingRecipe { Id = 1, ItemType = ItemType.Medicine, Tier = 2, ItemId = POTION },
        new CraftingRecipe { Id = 2, ItemType = ItemType.Medicine, Tier = 1, ItemId = POTION },
        new CraftingRecipe { Id = 3, ItemType = ItemType.Medicine, Tier = 2, ItemId = HERB },
        new CraftingRecipe { Id = 4, Enchantment = Enchantment.Blessed },
    ]);

    /// <summary>
    /// Read from the world on each use, so the tests do not hold on to a player from before
    /// SaveAndLoad.
    /// </summary>
    private PlayerData Player => _world.Player;

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// 50 + 60 is cut to 99, and int.MaxValue must not overflow. Zero and -1 change nothing and
    /// return false, but the negative count also logs a warning.
    /// </summary>
    [Theory]
    [InlineData(50, 60, 99)]
    [InlineData(0, int.MaxValue, 99)]
    [InlineData(3, 0, 3)]
    [InlineData(3, -1, 3, "Use RemoveItem instead")]
    public void Ninety_nine_of_an_item_fit_in(int held, int added, int total, string warning = "")
    {
        Player.AddItem(ROPE, held);

        // True means that something was to be added, even if the limit swallowed a part of it.
        Assert.Equal(added > 0, Player.AddItem(ROPE, added));
        Assert.Equal(total, Player.TotalOfItem(ROPE));
        // Rows without a warning of their own search for "WARNING" and expect to find none.
        Assert.Equal(warning.Length > 0, _world.Logged.Exists(line => line.Contains(warning.Length > 0 ? warning : "WARNING")));
    }

    [Fact]
    public void Taking_more_than_there_is_empties_the_bag_but_the_item_stays_known()
    {
        Player.AddItem(ROPE, 2);
        Player.AddItem(HERB, 1);

        // A negative count, more than is held, and an item already gone: none of them may throw or
        // leave an entry behind.
        Player.RemoveItem(ROPE, -1);
        Player.RemoveItem(ROPE, 5);
        Player.RemoveItem(ROPE, 5);

        Assert.Equal([HERB], Player.Items.Select(item => item.ItemId));
        Assert.True(Player.HasDiscoveredItem(ROPE));
        Assert.False(Player.AddItem(4711, 1));
        Assert.Contains("WARNING: Cannot add item with ID of 4711 because it does not exist", _world.Logged);
    }

    [Fact]
    public void Scrolls_teach_and_are_not_kept()
    {
        // The same scroll twice is accepted twice, but its recipes are listed once. It teaches
        // both recipes of tier 2 and leaves recipe 2 of tier 1 alone.
        Assert.True(Player.AddItem(1172, 1));
        Assert.True(Player.AddItem(1172, 1));
        Assert.True(Player.AddItem(1206, 1));
        Assert.False(Player.AddItem(1180, 1));

        Assert.Equal([1, 3, 4], Player.CraftingRecipes);
        Assert.Equal((false, true), (Player.LearnedTier1Potions, Player.LearnedTier2Potions));
        Assert.Empty(Player.Items);
    }

    [Fact]
    public void Relics_count_as_long_as_they_are_held()
    {
        Player.AddItem(1285, 1);
        Player.AddItem((int)Relic.Compass, 1);
        Assert.True(Player.HasRelicHorn && Player.HasRelicCompass && MainData.GetSwitch(4876));

        Player.RemoveItem(1285, 1);
        Assert.False(Player.HasRelicHorn);

        // Nine pieces are not enough. The tenth makes the apple, item 1295, and an eleventh does
        // not make a second one.
        Player.AddItem(1296, 9);
        Assert.False(Player.HasEtherealApple);
        Player.AddItem(1296, 1);
        Player.AddItem(1296, 1);
        Assert.Equal((true, 1), (Player.HasEtherealApple, Player.TotalOfItem(1295)));
    }

    [Fact]
    public void Scripts_see_quest_items_as_switches_and_variables()
    {
        foreach (int id in (int[])[8, 13, 91, 293, 1113, 1256])
            Player.AddItem(id, 3);
        Assert.Equal((true, true, true, 3, 3, 3), Seen());

        foreach (int id in (int[])[8, 13, 91, 293, 1113, 1256])
            Player.RemoveItem(id, 3);
        // The first switch stays on after the items are gone, while the other two and the three
        // variables follow what is held.
        Assert.Equal((true, false, false, 0, 0, 0), Seen());

        static (bool, bool, bool, int, int, int) Seen() =>
            (MainData.GetSwitch(1102), MainData.GetSwitch(4842), MainData.GetSwitch(4843),
                MainData.GetVariable(124), MainData.GetVariable(98), MainData.GetVariable(99));
    }

    [Fact]
    public void Upgrade_stones_are_counted_against_the_skills_of_their_owner()
    {
        // Without the owner in the party the stones do not count as unneeded, and no experience is
        // offered for them.
        Player.AddItem(1259, 3);
        Assert.False(Player.ItemIsUnneededUpgradeStone(1259));
        Assert.Equal(0, Player.ExperienceForUpgradeStone);

        var archer = _world.Join(ARCHER);
        Assert.False(Player.ItemIsUnneededUpgradeStone(1259));
        // Three stones were too few for the archer's four skills. With one upgraded, three stones
        // meet three skills, and further ones are unneeded.
        archer.Skills[0].Upgraded = true;
        Assert.True(Player.ItemIsUnneededUpgradeStone(1259));
        Assert.False(Player.ItemIsUnneededUpgradeStone(ROPE));

        // Three are enough by now, and still nobody buys one before the last skill has its own.
        Assert.True(Player.ItemIsNeededForSkills(1259) && Player.ItemIsNeededForSkills(1099));
        // With everything bought the archer needs neither stone, but 1260 belongs to another class
        // and is still needed although its owner is absent.
        foreach (var skill in archer.Skills)
            (skill.Upgraded, skill.LeftAugmentationStatus) = (true, SkillAugmentationStatus.Unlocked);
        Assert.Equal((false, true, false), (Player.ItemIsNeededForSkills(1259), Player.ItemIsNeededForSkills(1260), Player.ItemIsNeededForSkills(1099)));

        _world.Join(WARRIOR);
        // The warrior joins with 640 experience and his level ends at 1136. A quarter of the 496
        // between them is 124.
        Assert.Equal((1136 - 640) / 4, Player.ExperienceForUpgradeStone);
    }

    [Fact]
    public void A_robbed_party_keeps_its_jewels_and_gets_everything_back()
    {
        // Aldric was never met: the first and the last of the four are robbed.
        var (archer, mage) = (_world.Join(ARCHER), _world.Join(MAGE));
        Player.AddItem(ROPE, 7);
        Player.AddItem(AMULET, 1);
        Player.AddItem(CURSED_HELMET, 1);
        // Raises both maxima through the armor, and Rest fills her up to them. Losing the armor
        // must then bring HP and MP down to the lower maxima.
        mage.Armor!.MaxHp = mage.Armor.MaxMp = 20;
        mage.Rest();

        // Three robberies in a row, one by name and two of everybody. Each must add to what was
        // taken before and not replace it.
        Player.RemoveInventory("Duvo");
        Assert.Null(archer.Weapon);
        Player.RemoveInventory();
        Player.AddItem(ROPE, 2);
        Player.RemoveInventory();

        // Accessories and items that cannot be unequipped stay in the bag.
        Assert.Equal([AMULET, CURSED_HELMET], Player.Items.Select(item => item.ItemId));
        Assert.Equal((null, null, 1242, true), (mage.Weapon, mage.Armor, mage.Accessory?.Id, Player.CraftingDisabled));
        Assert.Equal((mage.MaxHp, mage.MaxMp), (mage.Hp, mage.Mp));

        // Loading builds new actors, so both have to be fetched again before they are checked.
        _world.SaveAndLoad().RestoreInventory();
        (archer, mage) = (Player.GetActor(ARCHER), Player.GetActor(MAGE));

        Assert.Equal((1228, 1015, 1239), (archer.Weapon?.Id, mage.Weapon?.Id, mage.Helmet?.Id));
        // The rope of two robberies comes back as one sum: 7 + 2 = 9.
        Assert.Equal((9, false), (Player.TotalOfItem(ROPE), Player.CraftingDisabled));
        Assert.Empty(Player.TemporarilyRemovedItems);

        // The story may forbid crafting for reasons of its own.
        Player.CraftingDisabled = true;
        // Nothing is left to return, so this call must not lift the ban.
        Player.RestoreInventory();
        Assert.True(Player.CraftingDisabled);
    }

    [Fact]
    public void One_member_alone_can_be_robbed()
    {
        var mage = _world.Join(MAGE);
        Player.AddItem(ROPE, 1);

        // Names match whatever their case. Duvo is not in the party, so his robbery just logs a
        // warning.
        Player.RemoveInventory("DUVO");
        Player.RemoveInventory("MIRA");
        Assert.Contains("WARNING: Unable to remove inventory items for duvo", _world.Logged);
        // A robbery by name takes what the member wears and leaves the shared bag alone, but still
        // disables crafting.
        Assert.Equal((null, 1, true), (mage.Weapon, Player.TotalOfItem(ROPE), Player.CraftingDisabled));

        // Fills the slot that the robbery emptied. Since this helmet cannot be taken off,
        // restoring returns the weapon and leaves it in place.
        mage.EquipItem(CURSED_HELMET);
        _world.SaveAndLoad().RestoreInventory("Mira");
        mage = Player.GetActor(MAGE);
        Assert.Equal((1015, CURSED_HELMET, false), (mage.Weapon?.Id, mage.Helmet?.Id, Player.CraftingDisabled));
    }
}
