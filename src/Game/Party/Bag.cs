namespace Quillmere;

/// <summary>What the party carries, which the player's record keeps. Relics, quests and scripts hear of every change.</summary>
internal sealed class Bag(PlayerData player, RelicShelf relics)
{
    internal const int FIRST_UPGRADE_STONE = 1259, LAST_UPGRADE_STONE = 1262;

    private const int APPLE_PIECE = 1296, PIECES_OF_AN_APPLE = 10;

    /// <summary>Items that changed their number since the first saves.</summary>
    private static readonly Dictionary<int, int> RENUMBERED_ITEMS = new() { [92] = (int)Relic.Bread, [1207] = 1268, [1208] = 1269 };

    public InventoryItem? Find(int itemId)
    {
        foreach (var item in player.Items)
            if (item.ItemId == itemId)
                return item;
        return null;
    }

    public int TotalOf(int itemId) => Find(itemId)?.Quantity ?? 0;

    /// <summary>Up to 99 of each.</summary>
    /// <returns>False when there is nothing to add.</returns>
    public bool Add(int itemId, int quantity)
    {
        if (Database.Items.Find(itemId) is not { } record)
        {
            Logging.LogWarning($"Cannot add item with ID of {itemId} because it does not exist");
            return false;
        }
        if (quantity < 0)
            Logging.LogWarning("Incorrect usage of AddItem method in PlayerData class.  Quantity parameter cannot be negative!  Use RemoveItem instead.");
        if (quantity <= 0)
            return false;

        if (!player.HasDiscoveredItem(itemId))
            player.DiscoveredItems = player.DiscoveredItems.Add(itemId);
        if (itemId is >= FIRST_UPGRADE_STONE and <= LAST_UPGRADE_STONE or GameActor.AUGMENTATION_STONE)
            player.GameMap?.ShowTutorial(Tutorials.UpgradeStones);
        if (record.ItemType == ItemType.Relic)
            player.GameMap?.ShowTutorial(Tutorials.Relics);

        if (Find(itemId) is not { } held)
            player.Items = player.Items.Add(held = new InventoryItem { ItemId = itemId });
        held.Quantity = (int)Math.Min((long)held.Quantity + quantity, PlayerData.MOST_OF_AN_ITEM);
        if (itemId == APPLE_PIECE && held.Quantity >= PIECES_OF_AN_APPLE && !relics.Has(Relic.EtherealApple))
            Add((int)Relic.EtherealApple, 1);
        NoticeChange(itemId);
        return true;
    }

    /// <summary>Taking more than there is takes all.</summary>
    public void Remove(int itemId, int quantity)
    {
        if (quantity < 0)
        {
            Logging.LogWarning("Incorrect usage of RemoveItem method in PlayerData class.  Quantity parameter cannot be negative!  Use AddItem instead.");
            return;
        }
        if (Find(itemId) is { } held)
        {
            held.Quantity -= quantity;
            if (held.Quantity <= 0)
                player.Items = player.Items.Remove(held);
        }
        NoticeChange(itemId);
    }

    /// <summary>To be called when the number of an item has changed.</summary>
    public void UpdateRelics(int itemId)
    {
        relics.Set(itemId, TotalOf(itemId) > 0);
        if (relics.IsFull)
            AchievementHandler.UnlockAchievement(Achievements.FindAllRelics);
        if (itemId == (int)Relic.Sword)
            AchievementHandler.UnlockAchievement(Achievements.CollectAllBounties);
    }

    /// <summary>Tells scripts of the items that their quests are about. To be called when the number of one has changed.</summary>
    public void UpdateQuestItems(int itemId)
    {
        int count = TotalOf(itemId);
        switch (itemId)
        {
            case 8 when count > 0: MainData.SetSwitch(1102, true); break;
            case 13: MainData.SetSwitch(4842, count > 0); break;
            case 91: MainData.SetSwitch(4843, count > 0); break;
            case 293: MainData.SetVariable(124, count); break;
            case 1113: MainData.SetVariable(98, count); break;
            case 1256: MainData.SetVariable(99, count); break;
        }
    }

    /// <summary>Items may have come and gone since the game was saved.</summary>
    public void Restore()
    {
        player.Items = OfThisWorld(player.Items);
        player.TemporarilyRemovedItems = OfThisWorld(player.TemporarilyRemovedItems);
        foreach (var item in player.Items)
        {
            UpdateRelics(item.ItemId);
            UpdateQuestItems(item.ItemId);
        }

        // A bag that is taken away leaves the party its relics' help.
        foreach (var item in player.TemporarilyRemovedItems)
            relics.Set(item.ItemId, held: true);
        if (player.DiscoveredItems.Length == 0)
            player.DiscoveredItems = [.. player.Items.Select(item => item.ItemId).Distinct()];
    }

    private static InventoryItem[] OfThisWorld(InventoryItem[] saved)
    {
        foreach (var item in saved)
            item.ItemId = RENUMBERED_ITEMS.GetValueOrDefault(item.ItemId, item.ItemId);
        return Array.FindAll(saved, item => Database.Items.Find(item.ItemId) != null);
    }

    /// <summary>Scripts, relics and the story may depend on how many there are now.</summary>
    private void NoticeChange(int itemId)
    {
        player.GameMap?.RecheckEventTriggers = true;
        UpdateQuestItems(itemId);
        UpdateRelics(itemId);
    }
}
