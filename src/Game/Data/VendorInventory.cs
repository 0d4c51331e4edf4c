namespace Quillmere;

/// <summary>So many of one item, in a bag or on a counter.</summary>
public class InventoryItem
{
    public int ItemId;
    public int Quantity;
}

public sealed class VendorInventoryItem : InventoryItem
{
    public bool UnlimitedQuantity;

    /// <summary>Set on what the player sold and may buy back. Forgotten with the session.</summary>
    public Guid? BuybackId { get; set; }
}

/// <summary>What a vendor sells, and the other services on offer.</summary>
public class VendorInventory : IRecord
{
    public int Id;
    public string Name = "";
    public double PriceMultiplier;
    public bool OfferShopping;
    public bool OfferSkillReset;
    public bool OfferInn;
    public VendorInventoryItem[] Items = [];

    int IRecord.Id => Id;
}

/// <summary>The stock of one vendor on one map as the player left it.</summary>
public sealed class CachedVendorInventory : VendorInventory
{
    public int MapId;
    public int EventId;
}

/// <summary>What the player sold, to whomever.</summary>
public sealed class GlobalBuybackInventory
{
    public VendorInventoryItem[] Items = [];
}
