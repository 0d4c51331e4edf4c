/*
 * Keeps the party's bag, the list of items it has discovered and the recipes it knows. AddItem and
 * RemoveItem change the bag first and call NoticeChange last, because relics and quest items are
 * worked out from the new count. Scrolls take another way: AddItem turns them into recipes and
 * learned tiers instead of bag entries. RestoreItems and RestoreRecipes bring saved data in line
 * with the database and rebuild what follows from it.
 */
namespace Quillmere;

public sealed partial class PlayerData
{
    public const int MOST_OF_AN_ITEM = 99;

    private const int FIRST_POTION_SCROLL = 1171, LAST_POTION_SCROLL = 1174;
    private const int FIRST_ENCHANTMENT_SCROLL = 1175, LAST_ENCHANTMENT_SCROLL = 1208;
    private const int FIRST_UPGRADE_STONE = 1259, LAST_UPGRADE_STONE = 1262;
    private const int APPLE_PIECE = 1296, PIECES_OF_AN_APPLE = 10;
    private const int ENCHANTMENTS = 33;

    /// <summary>Items that changed their number since the first saves.</summary>
    private static readonly Dictionary<int, int> RENUMBERED_ITEMS = new() { [92] = (int)Relic.Bread, [1207] = 1268, [1208] = 1269 };

    /// <summary>What part of the way to the next level one upgrade stone is worth.</summary>
    public int ExperienceForUpgradeStone
    {
        get
        {
            // Among equal levels the later member of the party counts, because of the >=. The
            // quarter is rounded down, and an empty party gives 0.
            GameActor? highest = null;
            foreach (var actor in Party)
                if (highest == null || actor.Level >= highest.Level)
                    highest = actor;
            return highest == null ? 0 : highest.ExperienceForNextLevel / 4;
        }
    }

    /// <summary>
    /// Built anew from the four flags at each reading, so writing into it changes none of them.
    /// Tier 1 stands at index 0.
    /// </summary>
    private bool[] LearnedTiers => [LearnedTier1Potions, LearnedTier2Potions, LearnedTier3Potions, LearnedTier4Potions];

    public InventoryItem? FindItem(int itemId)
    {
        // Hands out the entry itself, so a change to its Quantity is a change to the bag.
        foreach (var item in Items)
            if (item.ItemId == itemId)
                return item;
        return null;
    }

    public int TotalOfItem(int itemId) => FindItem(itemId)?.Quantity ?? 0;

    /// <summary>How many members of the party wear it.</summary>
    public int TotalOfItemEquipped(int itemId)
    {
        int total = 0;
        foreach (var actor in Party)
            if (actor.Wears(itemId))
                total++;
        return total;
    }

    /// <summary>For how many times there are materials in the bag.</summary>
    public int TimesCraftable(CraftingRecipe recipe)
    {
        // The scarcest material decides: 7 held with 2 needed allow 3 times, 2 held with 1 needed
        // allow 2, so the answer is 2. A recipe that needs nothing keeps int.MaxValue.
        int times = int.MaxValue;
        foreach (var component in recipe.Components)
            if (component.Quantity > 0)
                times = Math.Min(times, TotalOfItem(component.ItemId) / component.Quantity);
        return times;
    }

    public bool HasDiscoveredItem(int itemId) => DiscoveredItems.Contains(itemId);

    /// <summary>Puts items into the bag, up to 99 of each. Scrolls are read at once instead.</summary>
    /// <returns>False when there is nothing to add.</returns>
    public bool AddItem(int itemId, int quantity, bool dontShowNewRecipeNotification = false)
    {
        // Scrolls leave before the quantity is looked at, and the result is that of the reading.
        if (itemId is >= FIRST_ENCHANTMENT_SCROLL and <= LAST_ENCHANTMENT_SCROLL)
            return ReadEnchantmentScroll(itemId);
        // Scroll 1173 teaches tier 1173 - 1171 + 1 = 3.
        if (itemId is >= FIRST_POTION_SCROLL and <= LAST_POTION_SCROLL)
            return ReadPotionScroll(itemId - FIRST_POTION_SCROLL + 1, !dontShowNewRecipeNotification);
        if (Database.Items.Find(itemId) is not { } record)
        {
            Logging.LogWarning($"Cannot add item with ID of {itemId} because it does not exist");
            return false;
        }
        if (quantity < 0)
            Logging.LogWarning("Incorrect usage of AddItem method in PlayerData class.  Quantity parameter cannot be negative!  Use RemoveItem instead.");
        if (quantity <= 0)
            return false;

        if (!HasDiscoveredItem(itemId))
            DiscoveredItems = DiscoveredItems.Add(itemId);
        if (itemId is >= FIRST_UPGRADE_STONE and <= LAST_UPGRADE_STONE or GameActor.AUGMENTATION_STONE)
            GameMap?.ShowTutorial(Tutorials.UpgradeStones);
        if (record.ItemType == ItemType.Relic)
            GameMap?.ShowTutorial(Tutorials.Relics);

        if (FindItem(itemId) is not { } held)
            Items = Items.Add(held = new InventoryItem { ItemId = itemId });
        // Added as long, so that a huge quantity cannot overflow before the cap. 95 held and 10
        // more give 99, and the surplus is lost.
        held.Quantity = (int)Math.Min((long)held.Quantity + quantity, MOST_OF_AN_ITEM);
        // The pieces stay in the bag. The nested call also updates the relics, and the check of
        // HasEtherealApple keeps later pieces from bringing another apple.
        if (itemId == APPLE_PIECE && held.Quantity >= PIECES_OF_AN_APPLE && !HasEtherealApple)
            AddItem((int)Relic.EtherealApple, 1);
        NoticeChange(itemId);
        return true;
    }

    /// <summary>Taking more than there is takes all.</summary>
    public void RemoveItem(int itemId, int quantity)
    {
        if (quantity < 0)
        {
            Logging.LogWarning("Incorrect usage of RemoveItem method in PlayerData class.  Quantity parameter cannot be negative!  Use AddItem instead.");
            return;
        }
        if (FindItem(itemId) is { } held)
        {
            held.Quantity -= quantity;
            // Taking 5 of 3 gives -2, and the entry goes, so that none with zero or less is left
            // behind.
            if (held.Quantity <= 0)
                Items = Items.Remove(held);
        }
        NoticeChange(itemId);
    }

    /// <returns>False when it was known already.</returns>
    public bool AddCraftingRecipe(int id)
    {
        if (CraftingRecipes.Contains(id))
            return false;
        CraftingRecipes = CraftingRecipes.Add(id);
        // Recounted at each new recipe. A known id that the database lacks does not count.
        if (CraftingRecipes.Count(known => Database.CraftingRecipes.Find(known) is { Enchantment: not Enchantment.None }) >= ENCHANTMENTS)
            AchievementHandler.UnlockAchievement(Achievements.AcquireEveryEnchantment);
        return true;
    }

    /// <summary>Whether the stone's owner has as many as there are skills left to upgrade.</summary>
    public bool ItemIsUnneededUpgradeStone(int itemId) =>
        Array.Find(Party, actor => actor.UpgradeStone == itemId) is { } owner
        && TotalOfItem(itemId) >= owner.Skills.Count(skill => !skill.IsUltimate && !skill.Upgraded);

    /// <summary>Whether it is a scroll with nothing new on it.</summary>
    public bool ItemIsRecipeAndPlayerAlreadyHasIt(int itemId) => itemId switch
    {
        >= FIRST_POTION_SCROLL and <= LAST_POTION_SCROLL => LearnedTiers[itemId - FIRST_POTION_SCROLL],
        >= FIRST_ENCHANTMENT_SCROLL and <= LAST_ENCHANTMENT_SCROLL => RecipeOnScroll(itemId) is { } recipe && CraftingRecipes.Contains(recipe.Id),
        _ => false,
    };

    /// <summary>
    /// The first scroll stands for enchantment 1, so 1180 gives 1180 - 1175 + 1 = 6. The cast
    /// accepts any number, and one without a recipe ends in null.
    /// </summary>
    private static CraftingRecipe? RecipeOnScroll(int itemId) =>
        Array.Find(Database.CraftingRecipes, recipe => recipe.Enchantment == (Enchantment)(itemId - FIRST_ENCHANTMENT_SCROLL + 1));

    private static IEnumerable<CraftingRecipe> PotionRecipes(int tier) =>
        Database.CraftingRecipes.Where(recipe => recipe.ItemType == ItemType.Medicine && recipe.Tier == tier);

    private bool ReadEnchantmentScroll(int itemId)
    {
        if (RecipeOnScroll(itemId) is not { } recipe)
        {
            Logging.LogWarning($"Scroll {itemId} teaches nothing: there is no recipe for its enchantment");
            return false;
        }
        // The result is ignored on purpose of the return value below: a scroll whose recipe was
        // known already still counts as read.
        AddCraftingRecipe(recipe.Id);
        GameMap?.ShowTutorial(Tutorials.Enchantments);
        return true;
    }

    private bool ReadPotionScroll(int tier, bool showNewRecipes)
    {
        switch (tier)
        {
            case 1: LearnedTier1Potions = true; break;
            case 2: LearnedTier2Potions = true; break;
            case 3: LearnedTier3Potions = true; break;
            case 4: LearnedTier4Potions = true; break;
        }
        // AddCraftingRecipe must stay first in the condition: it does the learning, and behind
        // showNewRecipes it would be skipped whenever notifications are off.
        foreach (var recipe in PotionRecipes(tier))
            if (AddCraftingRecipe(recipe.Id) && showNewRecipes && Database.Items.Find(recipe.ItemId) is { } potion)
                Screen?.AddCornerNotification("Learned Recipe:  {0}", longDuration: true, potion.Name);
        return true;
    }

    /// <summary>Scripts, relics and the story may depend on how many there are now.</summary>
    private void NoticeChange(int itemId)
    {
        RecheckEvents();
        UpdateQuestItems(itemId);
        UpdateRelics(itemId);
    }

    private void RestoreItems()
    {
        // Must come before the loop, which works out relics and quest items from the numbers in
        // Items.
        Items = OfThisWorld(Items);
        TemporarilyRemovedItems = OfThisWorld(TemporarilyRemovedItems);
        foreach (var item in Items)
        {
            UpdateRelics(item.ItemId);
            UpdateQuestItems(item.ItemId);
        }

        // A bag that is taken away leaves the party its relics' help.
        foreach (var item in TemporarilyRemovedItems)
            _relics.Set(item.ItemId, held: true);
        if (DiscoveredItems.Length == 0)
            DiscoveredItems = [.. Items.Select(item => item.ItemId).Distinct()];
    }

    private void RestoreRecipes()
    {
        bool[] learned = LearnedTiers;
        // The flags bring back the potion recipes of each learned tier, even those that the saved
        // list lacks. Union drops the doubles.
        var potions = Enumerable.Range(1, learned.Length).Where(tier => learned[tier - 1]).SelectMany(PotionRecipes);
        CraftingRecipes = [.. CraftingRecipes.Where(id => Database.CraftingRecipes.Find(id) != null).Union(potions.Select(recipe => recipe.Id))];
    }

    private static InventoryItem[] OfThisWorld(InventoryItem[] saved)
    {
        // Renumbering comes before the check, so that an entry is looked up under its new number:
        // 1207 turns into 1268, and 1268 must exist.
        foreach (var item in saved)
            item.ItemId = RENUMBERED_ITEMS.GetValueOrDefault(item.ItemId, item.ItemId);
        return Array.FindAll(saved, item => Database.Items.Find(item.ItemId) != null);
    }
}
