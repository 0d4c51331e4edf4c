/*
 * Turns scrolls into known recipes, keeping its results in the PlayerData it is given. Read picks
 * the path by scroll id: a potion scroll sets a tier flag and adds the medicine recipes of that
 * tier, an enchantment scroll adds one recipe. Both go through Add, which refuses duplicates and
 * checks the achievement. After a load, Restore builds the recipe list again from the saved ids
 * and the tier flags.
 */
namespace Quillmere;

/// <summary>What the party can make. Scrolls teach it; the player's record keeps it.</summary>
internal sealed class RecipeBook(PlayerData player)
{
    /// <summary>
    /// The distance from the first id gives the tier: 1171 is tier 1, 1174 is tier 4.
    /// </summary>
    private const int FIRST_POTION_SCROLL = 1171, LAST_POTION_SCROLL = 1174;
    private const int FIRST_ENCHANTMENT_SCROLL = 1175, LAST_ENCHANTMENT_SCROLL = 1208;
    private const int ENCHANTMENTS = 33;

    /// <summary>
    /// Built anew on each read, with tier 1 at index 0. Writing into the array does not change the
    /// player's flags.
    /// </summary>
    private bool[] LearnedTiers => [player.LearnedTier1Potions, player.LearnedTier2Potions, player.LearnedTier3Potions, player.LearnedTier4Potions];

    /// <summary>
    /// One range covers both kinds only because the enchantment ids start right after the potion
    /// ids.
    /// </summary>
    public static bool IsScroll(int itemId) => itemId is >= FIRST_POTION_SCROLL and <= LAST_ENCHANTMENT_SCROLL;

    /// <returns>False when it was known already.</returns>
    public bool Add(int id)
    {
        if (player.CraftingRecipes.Contains(id))
            return false;
        player.CraftingRecipes = player.CraftingRecipes.Add(id);
        // Counted after adding, so the recipe just learned is included. Potion recipes do not
        // count.
        if (player.CraftingRecipes.Count(known => Database.CraftingRecipes.Find(known) is { Enchantment: not Enchantment.None }) >= ENCHANTMENTS)
            AchievementHandler.UnlockAchievement(Achievements.AcquireEveryEnchantment);
        return true;
    }

    /// <returns>False when there is nothing on the scroll.</returns>
    public bool Read(int scrollId, bool showNewRecipes) =>
        scrollId <= LAST_POTION_SCROLL ? ReadPotions(scrollId - FIRST_POTION_SCROLL + 1, showNewRecipes) : ReadEnchantment(scrollId, showNewRecipes);

    /// <summary>Whether it is a scroll with nothing new on it.</summary>
    public bool HasRead(int itemId) => itemId switch
    {
        >= FIRST_POTION_SCROLL and <= LAST_POTION_SCROLL => LearnedTiers[itemId - FIRST_POTION_SCROLL],
        >= FIRST_ENCHANTMENT_SCROLL and <= LAST_ENCHANTMENT_SCROLL => EnchantmentOn(itemId) is { } recipe && player.CraftingRecipes.Contains(recipe.Id),
        _ => false,
    };

    /// <summary>Recipes may have come and gone since the game was saved.</summary>
    public void Restore()
    {
        // Ids without a recipe are dropped, and learned tiers bring in potions that the saved list
        // lacks. Union keeps each id once.
        bool[] learned = LearnedTiers;
        var potions = Enumerable.Range(1, learned.Length).Where(tier => learned[tier - 1]).SelectMany(Potions);
        player.CraftingRecipes =
            [.. player.CraftingRecipes.Where(id => Database.CraftingRecipes.Find(id) != null).Union(potions.Select(recipe => recipe.Id))];
    }

    /// <summary>
    /// Scroll 1175 stands for enchantment value 1, so 1180 looks for value 6.
    /// </summary>
    private static CraftingRecipe? EnchantmentOn(int scrollId) =>
        Array.Find(Database.CraftingRecipes, recipe => recipe.Enchantment == (Enchantment)(scrollId - FIRST_ENCHANTMENT_SCROLL + 1));

    private static IEnumerable<CraftingRecipe> Potions(int tier) =>
        Database.CraftingRecipes.Where(recipe => recipe.ItemType == ItemType.Medicine && recipe.Tier == tier);

    private bool ReadEnchantment(int scrollId, bool showNewRecipes)
    {
        if (EnchantmentOn(scrollId) is not { } recipe)
        {
            Logging.LogWarning($"Scroll {scrollId} teaches nothing: there is no recipe for its enchantment");
            return false;
        }
        // The result is ignored: a scroll whose recipe was known already still counts as read.
        Add(recipe.Id);
        // Until then it is in no list of the workbench.
        if (showNewRecipes && !Array.Exists(player.Party, member => member.Accessory?.Tier >= recipe.Tier) && Database.Items.Find(scrollId) is { } scroll)
            player.Screen?.AddCornerNotification("{0} needs an accessory of tier {1}", longDuration: true, scroll.Name, scroll.TierDisplayText);
        player.GameMap?.ShowTutorial(Tutorials.Enchantments);
        return true;
    }

    private bool ReadPotions(int tier, bool showNewRecipes)
    {
        switch (tier)
        {
            case 1: player.LearnedTier1Potions = true; break;
            case 2: player.LearnedTier2Potions = true; break;
            case 3: player.LearnedTier3Potions = true; break;
            case 4: player.LearnedTier4Potions = true; break;
        }
        // Add stands first in the condition, so recipes are learned even when notifications are
        // off.
        foreach (var recipe in Potions(tier))
            if (Add(recipe.Id) && showNewRecipes && Database.Items.Find(recipe.ItemId) is { } potion)
                player.Screen?.AddCornerNotification("Learned Recipe:  {0}", longDuration: true, potion.Name);
        return true;
    }
}
