namespace Quillmere;

public sealed partial class GameActor
{
    // The only offhand gear of a berserker, and no one else's.
    private const int FIRST_AXE = 1270, LAST_AXE = 1273;

    /// <summary>Puts an item where it belongs.</summary>
    /// <param name="slot">What to empty when there is no such item.</param>
    public void EquipItem(int itemId, ItemType? slot = null)
    {
        var item = Database.Items.Find(itemId);
        if ((item?.ItemType ?? slot) is { } place)
            EquipItem(place, item);
    }

    /// <summary>The next better piece for a slot, whether or not the party can make it.</summary>
    public EquippableItem? GetUpgradeForSlot(ItemType itemSlot)
    {
        // The archer's accessory is the elven artifact, and that one wakes by itself.
        if (itemSlot == ItemType.Accessory && BaseClass == CharacterBaseClass.Archer)
            return null;
        bool wantsAxe = itemSlot == ItemType.Offhand && SpecializationClass == CharacterSpecializationClass.Berserker;
        int tier = (GetEquippedItem(itemSlot)?.Tier ?? 0) + 1;
        foreach (var item in Database.Items)
            if (item.Tier == tier && item.ItemType == itemSlot && item.IntendedUser == BaseClass
                && (itemSlot != ItemType.Offhand || wantsAxe == (item.Id is >= FIRST_AXE and <= LAST_AXE)))
                return item;
        return null;
    }

    /// <summary>How the next better piece for a slot is made.</summary>
    public CraftingRecipe? GetUpgradeRecipe(ItemType itemSlot) =>
        GetUpgradeForSlot(itemSlot) is { } upgrade ? Array.Find(Database.CraftingRecipes, recipe => recipe.ItemId == upgrade.Id) : null;

    /// <summary>Whether the party has all that the next better piece is made of.</summary>
    public bool CanUpgrade(ItemType itemSlot) =>
        GetUpgradeRecipe(itemSlot) is { } recipe && MainData.PlayerData.TimesCraftable(recipe) > 0;

    public bool HasUpgradableGear()
    {
        foreach (var slot in Slots)
            if (CanUpgrade(slot))
                return true;
        return false;
    }

    internal bool Wears(int itemId)
    {
        foreach (var item in Gear)
            if (item?.Id == itemId)
                return true;
        return false;
    }

    // There are fewer kinds of axes than of shields.
    private void TradeShieldForAxe()
    {
        var shield = Shield;
        int tier = Math.Max(shield?.Tier ?? 1, 1);
        var axe = Database.Items.Where(item => item.Id is >= FIRST_AXE and <= LAST_AXE && item.Tier <= tier).MaxBy(static item => item.Tier)
            ?? throw new InvalidDataException($"There is no axe for {Name}.");
        MainData.PlayerData.AddItem(axe.Id, 1);
        EquipItem(ItemType.Offhand, axe);
        if (shield != null)
            MainData.PlayerData.RemoveItem(shield.Id, 1);
    }

    /// <summary>Takes one from the bag and heals as much as it says.</summary>
    public void UseItem(int itemId)
    {
        var item = Database.Items.Find(itemId) ?? throw new InvalidDataException($"There is no item {itemId}.");
        MainData.PlayerData.RemoveItem(itemId, 1);
        if (item.HpRestoreAmount > 0)
            Hp += item.HpRestoreAmount;
    }
}
