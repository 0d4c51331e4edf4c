/*
 * Supplies the wording for buying, selling and buying back, from the headings to the quantity and
 * total of a deal.
 */
namespace Quillmere;

/// <summary>The shops.</summary>
public static class ShopMenuText
{
    public const string BuyHeader = "Buy";
    public const string SellHeader = "Sell";
    public const string BuybackHeader = "Buyback";
    public const string CoinsLabel = "Coins:";
    public const string QuantityInStockLabel = "Stock";
    /// <summary>
    /// Has no colon, like Stock and Price beside it; QuantityHeldLabel is the same word with a
    /// colon, for standing before a number.
    /// </summary>
    public const string QuantityInInventoryLabel = "Held";
    public const string PricePerItemLabel = "Price";
    public const string AllItemsCategoryLabel = "All Items";
    public const string QuantityLabel = "Quantity:";
    public const string TotalPriceLabel = "Total:";
    public const string QuantityHeldLabel = "Held:";
    public const string NoItemsInInventory = "No Items";
}
