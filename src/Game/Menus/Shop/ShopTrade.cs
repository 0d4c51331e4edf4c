namespace Quillmere;

internal enum ShopMode
{
    Buy,
    Sell,
    Buyback,
}

/// <summary>Something on offer: the item, and how many of it there are.</summary>
/// <param name="ShopItem">The entry in the vendor's own stock, or among what the player has sold, so that a purchase shows there.</param>
internal sealed record ShopListItemViewModel(VendorInventoryItem ShopItem, EquippableItem Item);

/// <summary>What the party and a vendor can agree on: the goods, their prices, and what changes hands.</summary>
internal sealed class ShopTrade(int mapId, int eventId, int vendorInventoryId)
{
    private readonly VendorInventoryManager _vendorInventoryManager = VendorInventoryManager.Instance;
    private readonly VendorInventory _inventory = VendorInventoryManager.Instance.GetVendorInventory(mapId, eventId, vendorInventoryId);
    private readonly List<VendorInventoryItem> _localBuybackList = [.. VendorInventoryManager.Instance.GetGlobalBuybackItems()];

    private static PlayerData Player => MainData.PlayerData;

    /// <summary>Sorted, but for what was sold: that stays in the order of the sales.</summary>
    internal IReadOnlyList<ShopListItemViewModel> GoodsFor(ShopMode mode) => mode switch
    {
        ShopMode.Buy => Sorted(_inventory.Items.Where(static entry =>
            !Player.ItemIsRecipeAndPlayerAlreadyHasIt(entry.ItemId) && !Player.ItemIsUnneededUpgradeStone(entry.ItemId))),
        ShopMode.Sell => Sorted(Player.Items.Where(static held => !Player.ItemIsNeededForSkills(held.ItemId))
            .Select(static held => new VendorInventoryItem { ItemId = held.ItemId, Quantity = held.Quantity })),
        _ => [.. WithRecords(_localBuybackList)],
    };

    /// <summary>For one of them, in whole coins.</summary>
    internal int PriceOf(ShopMode mode, EquippableItem item) => mode == ShopMode.Buy ? (int)(_inventory.PriceMultiplier * item.BuyValue) : item.SellValue;

    /// <summary>Whether at least one of them can change hands now.</summary>
    internal bool Allows(ShopMode mode, ShopListItemViewModel row) => mode == ShopMode.Sell ? CanSellItem(row) : CanBuyItem(row, PriceOf(mode, row.Item));

    /// <summary>How many of them can change hands at once.</summary>
    internal int MostOf(ShopMode mode, ShopListItemViewModel row)
    {
        if (mode == ShopMode.Sell)
            return Held(row.Item);
        int room = row.Item.ItemType == ItemType.Recipe ? 1 : PlayerData.MOST_OF_AN_ITEM - Held(row.Item);
        int affordable = Player.Gold / Math.Max(1, PriceOf(mode, row.Item));
        return Math.Min(row.ShopItem.Quantity, Math.Min(room, affordable));
    }

    /// <summary>Whoever calls this has asked how many are possible.</summary>
    internal void Carry(ShopMode mode, ShopListItemViewModel row, int quantity)
    {
        int total = PriceOf(mode, row.Item) * quantity;
        row.ShopItem.Quantity -= quantity;
        if (mode == ShopMode.Sell)
        {
            Player.Gold += total;
            Player.RemoveItem(row.Item.Id, quantity);
            RememberSale(row.Item.Id, quantity);
        }
        else
        {
            Player.Gold -= total;
            Player.AddItem(row.Item.Id, quantity);
        }
    }

    /// <summary>Every vendor will offer what was sold here.</summary>
    internal void End()
    {
        if (_localBuybackList.Count > 0)
            _vendorInventoryManager.AddToBuybackList(_localBuybackList);
    }

    private static bool CanBuyItem(ShopListItemViewModel row, int price) =>
        price <= Player.Gold && Held(row.Item) < PlayerData.MOST_OF_AN_ITEM && row.ShopItem.Quantity > 0
        && !Player.ItemIsRecipeAndPlayerAlreadyHasIt(row.Item.Id);

    private static bool CanSellItem(ShopListItemViewModel row) => Player.TotalOfItem(row.Item.Id) > 0;

    private static int Held(EquippableItem item) => Player.TotalOfItem(item.Id) + Player.TotalOfItemEquipped(item.Id);

    private static IEnumerable<ShopListItemViewModel> WithRecords(IEnumerable<VendorInventoryItem> entries) =>
        from entry in entries
        let item = Database.Items.Find(entry.ItemId)
        where item != null
        select new ShopListItemViewModel(entry, item);

    private static ShopListItemViewModel[] Sorted(IEnumerable<VendorInventoryItem> entries) =>
        [.. WithRecords(entries).OrderBy(static row => row.Item.Subsort).ThenBy(static row => row.Item.Name)];

    private void RememberSale(int itemId, int quantity)
    {
        if (_localBuybackList.Find(sold => sold.ItemId == itemId && sold.Quantity < PlayerData.MOST_OF_AN_ITEM) is { } begun)
        {
            int added = Math.Min(PlayerData.MOST_OF_AN_ITEM - begun.Quantity, quantity);
            begun.Quantity += added;
            quantity -= added;
        }
        if (quantity > 0)
            _localBuybackList.Add(new VendorInventoryItem { BuybackId = Dice.NewGuid(), ItemId = itemId, Quantity = quantity });
    }
}
