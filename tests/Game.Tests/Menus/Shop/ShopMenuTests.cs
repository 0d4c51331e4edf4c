/*
 * Trades with a vendor whose goods, recipes and prices are written as data before the game starts.
 * `Enter` puts the shop on top of the title and picks a mode, `Leave` goes back, and the tests
 * compare gold, bag, stock and the visible rows in between. `Rows` gives four texts per item:
 * name, stock or offered amount, number held and price. Stock and buyback outlive the menu, which
 * is why some tests leave and enter again.
 */
namespace Quillmere.Tests.Menus;

public sealed class ShopMenuTests : IDisposable
{
    /// <summary>
    /// 1171 is the scroll whose recipe counts as known through `LearnedTier1Potions`; it is then
    /// missing from the list.
    /// </summary>
    private const int SOUP = 1, STONE = 2, KEEPSAKE = 3, SWORD = 4, KEY = 5, SCROLL = 1175, KNOWN_SCROLL = 1171, VENDOR = 1;

    private readonly GameRun _game = GameRun.FromTitle(
        ("Data/items.json", Json.Write(new ItemsContainer
        {
            Data =
            [
                new() { Id = SOUP, Name = "Soup", ItemType = ItemType.Medicine, BuyValue = 21, SellValue = 5, ShopMenuDescriptionLines = ["Still warm."] },
                new() { Id = STONE, Name = "Stone", ItemType = ItemType.Crafting, BuyValue = 10, SellValue = 4 },
                new() { Id = KEEPSAKE, Name = "Keepsake", ItemType = ItemType.Treasure },
                new() { Id = SWORD, Name = "Sword", ItemType = ItemType.Weapon, BuyValue = 1, SellValue = 1 },
                new() { Id = KEY, Name = "Key", ItemType = ItemType.Quest, BuyValue = 5, SellValue = 1 },
                new() { Id = SCROLL, Name = "Scroll", ItemType = ItemType.Recipe, BuyValue = 10 },
                new() { Id = KNOWN_SCROLL, Name = "Old Scroll", ItemType = ItemType.Recipe, BuyValue = 10 },
            ],
        })),
        ("Data/craftingRecipes.json", Json.Write(new CraftingRecipesContainer { Data = [new() { Id = 7, Enchantment = (Enchantment)1 }] })),
        ("Data/vendorInventories.json", Json.Write(new VendorInventoriesContainer
        {
            Data =
            [
                new()
                {
                    // Prices are multiplied and cut down to whole coins: Soup costs 21 * 1.5 =
                    // 31.5, so 31, and Key 7.5, so 7.
                    Id = VENDOR,
                    PriceMultiplier = 1.5,
                    Items = [.. new[] { SOUP, STONE, SWORD, KEY, SCROLL, KNOWN_SCROLL }.Select(static id =>
                        new VendorInventoryItem { ItemId = id, Quantity = 5, UnlimitedQuantity = id == STONE })],
                },
            ],
        })));

    private static PlayerData Player => MainData.PlayerData;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void What_is_bought_is_paid_and_gone_from_the_counter()
    {
        Player.Gold = 100;
        Player.LearnedTier1Potions = true;
        Enter("Buy");
        // The rows come by name and not in the order of the inventory. Unlimited stock shows as
        // "--", and the sword is not offered although the vendor has it.
        Assert.Equal(["Key", "5", "0", "7", "Scroll", "5", "0", "15", "Soup", "5", "0", "31", "Stone", "--", "0", "15"], Rows());

        _game.Press(GameButton.Right);
        Assert.Equal(["Potions", "Still warm."], _game.Texts.Intersect(["All Items", "Potions", "Still warm."]));
        // Three are affordable: the dial stops there while it is held, and goes on at the other end when it is pressed anew.
        _game.Press(GameButton.Action).Hold(GameButton.Up, 120).Frames();
        Assert.Contains("93", _game.Texts);
        _game.Press(GameButton.Up);
        Assert.Contains("31", _game.Texts);
        // From one, Down comes round to three and then to two. Two soups cost 62, which leaves 38
        // of 100.
        _game.Press(GameButton.Down, GameButton.Down, GameButton.Action);
        Assert.Equal((38, 2, "Coins"), (Player.Gold, Player.TotalOfItem(SOUP), _game.Sounds[^1]));
        Assert.Equal(["Soup", "3", "2", "31"], Rows());

        Leave();
        Enter("Buy");
        Assert.Equal(["Soup", "3", "2", "31"], Rows().SkipWhile(static text => text != "Soup").Take(4));
    }

    /// <summary>
    /// The cases are one coin short of the price 31, a bag full at 99, room for one more, and no
    /// stock. In the third the dial cannot pass one, so the Up before confirming changes nothing
    /// and 4 of 5 remain.
    /// </summary>
    [Theory]
    [InlineData(30, 0, 5, 5)]
    [InlineData(99, 99, 5, 5)]
    [InlineData(99, 98, 5, 4)]
    [InlineData(99, 0, 0, 0)]
    public void Too_little_money_a_full_bag_and_an_empty_counter_sell_nothing(int gold, int held, int stock, int left)
    {
        Player.Gold = gold;
        Player.AddItem(SOUP, held);
        // The object that the menu trades with, so stock can be set here and read again after the
        // purchase.
        var soup = VendorInventoryManager.Instance.GetVendorInventory(0, 0, VENDOR).Items[0];
        soup.Quantity = stock;
        Enter("Buy");
        // No more than there is room for.
        _game.Press(GameButton.Right, GameButton.Action, GameButton.Up, GameButton.Action);
        Assert.Equal(left, soup.Quantity);
        Assert.Equal(left == stock ? "Button_3" : "Coins", _game.Sounds[^1]);
    }

    [Fact]
    public void A_recipe_is_learned_once()
    {
        Player.Gold = 100;
        Enter("Buy");
        _game.Choose("Scroll").Press(GameButton.Right, GameButton.Action);
        Assert.Equal((85, "Coins"), (Player.Gold, _game.Sounds[^1]));
        // Learning puts the recipe's own id, 7, on the list and not the id of the scroll.
        Assert.Equal([7], Player.CraftingRecipes);
        // The scroll is still shown until the shop is left, but a second purchase is refused.
        _game.Press(GameButton.Action);
        Assert.Equal("Button_3", _game.Sounds[^1]);
        Leave();
        Enter("Buy");
        Assert.DoesNotContain("Scroll", _game.Texts);
    }

    [Fact]
    public void What_was_sold_can_be_had_back_for_the_same_price_from_anyone()
    {
        foreach (int id in (ReadOnlySpan<int>)[SOUP, STONE, KEEPSAKE, SWORD, KEY])
            Player.AddItem(id, 60);
        Enter("Sell");
        // Of five kinds in the bag only two can be sold here; keepsake, sword and key do not
        // appear.
        Assert.Equal(["Soup", "60", "5", "Stone", "60", "4"], Rows());
        SellAll();
        // Added after the first sale, because 130 soups would not fit into the bag at once.
        Player.AddItem(SOUP, 70);
        SellAll();
        Assert.Equal((130 * 5, 0), (Player.Gold, Player.TotalOfItem(SOUP)));
        _game.Press(GameButton.Action);
        Assert.Equal("Button_3", _game.Sounds[^1]);

        _game.Press(GameButton.Cancel).Choose("Buyback");
        // The 130 soups are split into piles of at most 99, hence 99 and 31.
        Assert.Equal(["Soup", "99", "0", "5", "Soup", "31", "0", "5"], Rows());
        Leave();
        Enter("Buyback", vendorMap: 2);
        // Down from one is as many as possible.
        _game.Press(GameButton.Down, GameButton.Action, GameButton.Down, GameButton.Action);
        Assert.Equal((99 * 5, 31), (Player.Gold, Player.TotalOfItem(SOUP)));
        Assert.Equal(["Soup", "99", "31", "5", "Soup", "0", "31", "5"], Rows());
        Leave();
        // The emptied pile is still listed while the shop is open and is gone after leaving.
        Assert.Equal(99, Assert.Single(VendorInventoryManager.Instance.GetGlobalBuybackItems()).Quantity);
    }

    /// <summary>
    /// Down from one comes round to the largest amount, so this sells the whole of the selected
    /// item.
    /// </summary>
    private void SellAll() => _game.Press(GameButton.Action, GameButton.Down, GameButton.Action);

    private void Enter(string mode, int vendorMap = 0)
    {
        GameScene.TransitionToScene(new ShopMenu(vendorMap, 0, VENDOR), 0, dontHideCurrentScenes: false);
        _game.Frames(2).Choose(mode);
    }

    /// <summary>
    /// One Cancel leaves the mode and the next the shop, beneath which the title is waiting.
    /// </summary>
    private void Leave() => _game.Press(GameButton.Cancel, GameButton.Cancel).UntilScene<TitleScreen>();

    /// <summary>The rows of the list, with their numbers.</summary>
    private static IEnumerable<string> Rows() =>
        VisibleText.Find()
            .Where(static label => label.Position.X > 5.5f && label.Position.Y is < 11.7f and > 5.2f && label.Text.Length > 0)
            .Select(static label => label.Text);
}
