/*
 * Runs the item menu over a list of six invented items and checks sorting, tabs and cursor. Open
 * fills the bag and puts the menu on top of the title, so leaving it leads back there. Names picks
 * the items out of the visible texts in the order they are drawn.
 */
namespace Quillmere.Tests.Menus;

public sealed class ItemMenuTests : IDisposable
{
    private const int LAST_TEST_ITEM = 6;

    /// <summary>
    /// Kind is compared before Subsort: Stone has -1 and still comes last. Within medicine, Tea
    /// with 1 precedes the two with 2, and Broth comes before Soup despite its higher id.
    /// </summary>
    private static readonly EquippableItem[] ITEMS =
    [
        new() { Id = 1, Name = "Soup", ItemType = ItemType.Medicine, Subsort = 2, ItemMenuDescriptionLines = ["Still warm."] },
        new() { Id = 2, Name = "Broth", ItemType = ItemType.Medicine, Subsort = 2 },
        new() { Id = 3, Name = "Tea", ItemType = ItemType.Medicine, Subsort = 1 },
        new() { Id = 4, Name = "Key", ItemType = ItemType.Quest },
        new() { Id = 5, Name = "Sword", ItemType = ItemType.Weapon },
        new() { Id = LAST_TEST_ITEM, Name = "A Very Long Name for a Small Stone", Abbreviation = "Stone", ItemType = ItemType.Treasure, Subsort = -1 },
    ];

    private readonly GameRun _game = GameRun.FromTitle(("Data/items.json", Json.Write(new ItemsContainer { Data = ITEMS })));

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_bag_is_sorted_by_kind_and_gear_is_not_in_it()
    {
        Open();
        Assert.Equal(["Tea", "Broth", "Soup", "Key", "Stone"], Names());
        _game.Press(GameButton.Right);
        Assert.Equal(["Tea", "Broth", "Soup"], Names());

        // The list has two columns. The first Down enters it at Tea, and the second reaches Soup
        // below, not Broth beside it.
        _game.Press(GameButton.Down, GameButton.Down);
        Assert.Contains("Still warm.", _game.Texts);
        _game.Press(GameButton.PageRight);
        Assert.DoesNotContain("Still warm.", _game.Texts);
        Assert.True(VisibleText.IsHighlighted("Key"));
    }

    [Fact]
    public void The_cursor_leaves_the_list_at_its_top()
    {
        Open();
        // Down enters at Tea, Right goes to Broth, and Down reaches Key in the second row. Going
        // up twice passes Broth and leaves the list.
        _game.Press(GameButton.Down, GameButton.Right, GameButton.Down);
        Assert.True(VisibleText.IsHighlighted("Key"));
        _game.Press(GameButton.Up);
        Assert.True(VisibleText.IsHighlighted("Broth"));
        _game.Press(GameButton.Up);
        Assert.Contains("Browse Items", _game.Texts);
        _game.Press(GameButton.Cancel).UntilScene<TitleScreen>();
    }

    [Fact]
    public void There_is_nothing_to_look_at_in_an_empty_tab()
    {
        Open();
        // The third step to the right reaches a tab that none of the items belongs to.
        _game.Press(GameButton.Right, GameButton.Right, GameButton.Right, GameButton.Action);
        Assert.Equal("Button_3", _game.Sounds[^1]);
        _game.Press(GameButton.Down, GameButton.Action, GameButton.Down, GameButton.Cancel, GameButton.Cancel).UntilScene<TitleScreen>();
    }

    /// <summary>
    /// Matches the abbreviation too, because the stone's long name is drawn as "Stone".
    /// </summary>
    private IEnumerable<string> Names() => _game.Texts.Where(static text => ITEMS.Any(item => item.Name == text || item.Abbreviation == text));

    private void Open()
    {
        for (int id = 1; id <= LAST_TEST_ITEM; id++)
            MainData.PlayerData.AddItem(id, id);
        // From a save of the time when there was still such a thing.
        MainData.PlayerData.Items = [.. MainData.PlayerData.Items, new InventoryItem { ItemId = 99, Quantity = 1 }];
        GameScene.TransitionToScene(new ItemMenu(), 0, dontHideCurrentScenes: false);
        _game.Frames(2);
    }
}
