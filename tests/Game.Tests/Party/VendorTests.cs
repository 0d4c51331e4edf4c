using static Quillmere.Tests.SmallWorld;

namespace Quillmere.Tests;

public sealed class VendorTests : IDisposable
{
    private readonly SmallWorld _world = new(new VendorInventory
    {
        Id = 28,
        Name = "Ostrey's",
        PriceMultiplier = 1.5,
        Items = [new() { ItemId = ROPE, Quantity = 4 }, new() { ItemId = HERB, UnlimitedQuantity = true, Quantity = 9999 }],
    });

    private static VendorInventoryManager Vendors => VendorInventoryManager.Instance;

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Every_vendor_remembers_their_own_stock_even_in_a_save()
    {
        var stock = Vendors.GetVendorInventory(mapId: 1, eventId: 2, vendorInventoryId: 28);
        stock.Items[0].Quantity = 1;
        stock.Items = [.. stock.Items, new() { ItemId = 1207, Quantity = 1 }];
        stock.PriceMultiplier = 9;
        Assert.Equal(4, Vendors.GetVendorInventory(1, 3, 28).Items[0].Quantity);
        Assert.Equal(4, Vendors.GetVendorInventory(7, 2, 28).Items[0].Quantity);
        Assert.Equal(4, Database.VendorInventories[0].Items[0].Quantity);

        _world.SaveAndLoad();
        stock = Vendors.GetVendorInventory(1, 2, 28);

        Assert.Equal([(ROPE, 1, false), (HERB, 9999, true)], stock.Items.Select(item => (item.ItemId, item.Quantity, item.UnlimitedQuantity)));
        Assert.Equal(("Ostrey's", 1.5), (stock.Name, stock.PriceMultiplier));

        MainData.StartOver();
        Assert.Equal(4, Vendors.GetVendorInventory(1, 2, 28).Items[0].Quantity);
    }

    [Fact]
    public void The_last_ten_sales_can_be_bought_back_from_whoever_has_them_still()
    {
        var sales = Enumerable.Range(0, 14)
            .Select(number => new VendorInventoryItem { ItemId = number, Quantity = number % 7, BuybackId = Guid.NewGuid() })
            .ToArray();
        var stock = Vendors.GetVendorInventory(1, 2, 28);
        stock.Items = [new() { ItemId = 1, BuybackId = sales[1].BuybackId }, new() { ItemId = 13, BuybackId = sales[13].BuybackId }];

        Vendors.AddToBuybackList(sales);

        Assert.Equal([3, 4, 5, 6, 8, 9, 10, 11, 12, 13], Vendors.GetGlobalBuybackItems().Select(item => item.ItemId));
        Assert.Equal([null, sales[13].BuybackId], Vendors.GetVendorInventory(1, 2, 28).Items.Select(item => item.BuybackId));

        _world.SaveAndLoad();
        Assert.Equal(10, Vendors.GetGlobalBuybackItems().Length);
        Assert.All(Vendors.GetVendorInventory(1, 2, 28).Items, item => Assert.Null(item.BuybackId));
    }

    [Fact]
    public void An_unknown_vendor_sells_nothing() => Assert.Empty(Vendors.GetVendorInventory(1, 2, 4711).Items);
}
