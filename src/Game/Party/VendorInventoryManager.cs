namespace Quillmere;

/// <summary>
/// What vendors have in stock. Every vendor remembers what was bought of them and sold to them; what the player sold last
/// can be bought back from any of them.
/// </summary>
public sealed class VendorInventoryManager
{
    private const int BUYBACK_LIST_MAX_LENGTH = 10;

    // Sold in old saves; now they are other items.
    private const int FIRST_WITHDRAWN_ITEM = 1207, LAST_WITHDRAWN_ITEM = 1208;

    private GlobalBuybackInventory _buybackInventory;
    private readonly List<CachedVendorInventory> _cachedVendorInventories;

    public VendorInventoryManager(GlobalBuybackInventory buybackInventory, IEnumerable<CachedVendorInventory> cachedVendorInventories)
    {
        _buybackInventory = buybackInventory;
        _cachedVendorInventories = [.. cachedVendorInventories];
        foreach (var stock in _cachedVendorInventories)
            stock.Items = Array.FindAll(stock.Items, item => item.ItemId is < FIRST_WITHDRAWN_ITEM or > LAST_WITHDRAWN_ITEM);
    }

    public static VendorInventoryManager Instance { get; private set; } = new(new GlobalBuybackInventory(), []);

    /// <summary>Takes over the stock of the save that has become the game's state.</summary>
    public static void LoadFromSave() =>
        Instance = new(MainData.SaveData.GlobalBuybackInventory ?? new GlobalBuybackInventory(), MainData.SaveData.CachedVendorInventories);

    public void Reset()
    {
        _buybackInventory = new GlobalBuybackInventory();
        _cachedVendorInventories.Clear();
    }

    public void PrepareSave()
    {
        MainData.SaveData.CachedVendorInventories = [.. _cachedVendorInventories];
        MainData.SaveData.GlobalBuybackInventory = _buybackInventory;
    }

    /// <summary>The stock itself, not a copy: whoever buys changes the quantities.</summary>
    public VendorInventory GetVendorInventory(int mapId, int eventId, int vendorInventoryId)
    {
        var stock = _cachedVendorInventories.Find(known => known.MapId == mapId && known.EventId == eventId && known.Id == vendorInventoryId);
        var record = Database.VendorInventories.Find(vendorInventoryId);
        if (record == null)
        {
            Logging.LogWarning($"Vendor {vendorInventoryId} does not exist and has nothing new to sell");
            return stock ?? new VendorInventory { Id = vendorInventoryId, PriceMultiplier = 1 };
        }
        if (stock == null)
            _cachedVendorInventories.Add(stock = FirstStock(record, mapId, eventId));
        foreach (var item in stock.Items)
            if (item.BuybackId is { } id && !Array.Exists(_buybackInventory.Items, sold => sold.BuybackId == id))
                item.BuybackId = null;
        stock.PriceMultiplier = record.PriceMultiplier;
        stock.Name = record.Name;
        return stock;
    }

    /// <summary>The oldest first.</summary>
    public VendorInventoryItem[] GetGlobalBuybackItems() => _buybackInventory.Items;

    /// <summary>Puts the last of these in the place of all that could be bought back.</summary>
    public void AddToBuybackList(IEnumerable<VendorInventoryItem> items) =>
        _buybackInventory.Items = [.. items.Where(item => item.Quantity > 0).TakeLast(BUYBACK_LIST_MAX_LENGTH)];

    private static CachedVendorInventory FirstStock(VendorInventory record, int mapId, int eventId) => new()
    {
        MapId = mapId,
        EventId = eventId,
        Id = record.Id,
        Items = Array.ConvertAll(record.Items, item =>
            new VendorInventoryItem { ItemId = item.ItemId, Quantity = item.Quantity, UnlimitedQuantity = item.UnlimitedQuantity }),
    };
}
