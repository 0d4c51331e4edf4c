/*
 * Checks what players make, buy, gather and are asked to bring. Recipes, vendors, gathering nodes
 * and quests each have a method of their own, and these share CheckItem to catch ids that lead
 * nowhere. CheckRecipes also uses ObtainableItems to see whether components can be had, and
 * CheckQuests uses LinesOf to find how long a page can grow as the player advances.
 */
namespace Quillmere.Tests;

internal sealed partial class DataSetCheck
{
    /// <summary>
    /// MOST_COMPONENTS also limits what a quest may require. An enchantment added behind Greed is
    /// checked only once LAST_ENCHANTMENT moves along.
    /// </summary>
    private const int MOST_COMPONENTS = 4, LAST_ENCHANTMENT = (int)Enchantment.Greed, WAX_RECIPE = 146;
    private const int LAST_QUEST = 36, QUEST_NAME_WIDTH = 65, QUEST_LINE_WIDTH = 204, MOST_QUEST_LINES = 8;

    private void CheckRecipes()
    {
        // Gathered once, since it goes through three tables and is needed for each component.
        var obtainable = ObtainableItems();
        foreach (var recipe in Database.CraftingRecipes)
        {
            string what = $"Recipe {recipe.Id} for {Database.Items.Find(recipe.ItemId)?.Name}";
            CheckItem(what, recipe.ItemId);
            Demand(recipe.Components.Length is >= 1 and <= MOST_COMPONENTS, $"{what} has {recipe.Components.Length} components");
            Demand(recipe.Components.DistinctBy(component => component.ItemId).Count() == recipe.Components.Length, $"{what} lists a component twice");
            foreach (var component in recipe.Components)
            {
                CheckItem(what, component.ItemId);
                // Products of recipes aren't among the obtainable items, so a component that can
                // only be crafted is reported. A quantity of 0 gives the same message.
                Demand(obtainable.Contains(component.ItemId) && component.Quantity > 0, $"{what} can't be made: item {component.ItemId} is nowhere to be had");
            }
        }
        Demand(Database.CraftingRecipes.Find(WAX_RECIPE) != null, $"Recipe {WAX_RECIPE} has no record");
        // Exactly one: a second recipe for the same enchantment is as wrong as none.
        for (int enchantment = 1; enchantment <= LAST_ENCHANTMENT; enchantment++)
            Demand(Database.CraftingRecipes.Count(recipe => (int)recipe.Enchantment == enchantment) == 1,
                $"Enchantment {(Enchantment)enchantment} needs one recipe");
        // Gear of tiers 2 to 4 must come from a recipe. Tier 1 is exempt, and so are the Archer's
        // accessories.
        foreach (var item in Database.Items.Where(item => item is { IsEquippable: true, Tier: > 1 and <= BEST_TIER }
            && item is not { ItemType: ItemType.Accessory, IntendedUser: CharacterBaseClass.Archer }))
            Demand(Database.CraftingRecipes.Any(recipe => recipe.ItemId == item.Id), $"Item {item.Id} {item.Name} can't be made");
    }

    /// <summary>Gathered, bought or left behind by an enemy.</summary>
    private static HashSet<int> ObtainableItems() =>
    [
        .. Database.GatheringNodes.Where(node => !node.HasNoItem).Select(node => node.ItemId),
        .. Database.VendorInventories.SelectMany(vendor => vendor.Items).Select(item => item.ItemId),
        .. Database.Enemies.SelectMany(enemy => enemy.LootTable).Select(loot => loot.ItemId),
    ];

    private void CheckVendors()
    {
        foreach (var vendor in Database.VendorInventories)
        {
            string what = $"Vendor {vendor.Id} {vendor.Name}";
            CheckText(what, vendor.Name);
            foreach (var stock in vendor.Items)
            {
                CheckItem(what, stock.ItemId);
                // Null if the item has no record. The demand for a single piece then passes, but
                // those for a price and a type fail, so an unknown item is named three times.
                var type = Database.Items.Find(stock.ItemId)?.ItemType;
                Demand(type is not (ItemType.Recipe or ItemType.Relic) || stock.Quantity == 1, $"{what} has item {stock.ItemId} more than once");
                Demand(Database.Items.Find(stock.ItemId)?.BuyValue > 0, $"{what} gives item {stock.ItemId} away");
                // Weapons, accessories and other gear aren't on this list, so a vendor who stocks
                // them is reported.
                Demand(type is ItemType.Quest or ItemType.Recipe or ItemType.Relic or ItemType.Medicine or ItemType.Crafting or ItemType.Enchanting
                    or ItemType.Treasure, $"{what} can't show item {stock.ItemId}");
            }
        }
    }

    private void CheckNodes()
    {
        foreach (var node in Database.GatheringNodes)
        {
            string what = $"Gathering node {node.Id} {node.EditorName}";
            if (!node.HasNoItem)
                CheckItem(what, node.ItemId);
            Demand(node.MinYield <= node.MaxYield, $"{what} yields at least {node.MinYield} and at most {node.MaxYield}");
        }
    }

    private void CheckQuests()
    {
        // Quests 32 and 33 may be missing without a complaint.
        for (int id = 1; id <= LAST_QUEST; id++)
            if (id is not (32 or 33))
                Demand(Database.Quests.Find(id) != null, $"Quest {id} has no record");
        foreach (var quest in Database.Quests)
            foreach (var part in quest.QuestParts)
            {
                string what = $"Quest {quest.Id} {part.Name}";
                CheckText(what, part.Name, QUEST_NAME_WIDTH);
                CheckText(what, part.QuestGiverName);
                CheckText(what, part.QuestGiverLocation);
                // Description and passages are checked one at a time, so the last line of each may
                // end without a pause.
                foreach (string[] lines in part.Passages.Select(static passage => passage.Lines).Prepend(part.DescriptionLines))
                {
                    CheckLines(what, QUEST_LINE_WIDTH, lines);
                    CheckPauses(what, lines);
                }
                // No state of the quest may leave the page empty or fill more than 8 lines.
                Demand(LinesOf(part).All(static lines => lines is >= 1 and <= MOST_QUEST_LINES) && part.CompletionRequirements.Length <= MOST_COMPONENTS,
                    $"{what} doesn't fit its page");
                foreach (var requirement in part.CompletionRequirements)
                    CheckItem(what, requirement.ItemId);
            }
        Demand(Database.Quests.All(quest => quest.QuestParts.Length > 0), "A quest has no parts");
    }

    /// <returns>How many lines stand there, however far the player has come.</returns>
    private static IEnumerable<int> LinesOf(QuestPart part)
    {
        // Conditions are told apart by their written form, so two equal ones in different passages
        // count as one step and are always done together.
        string[] steps = [.. part.Passages.SelectMany(static passage => passage.Since.Concat(passage.Until)).Select(Json.Write).Distinct()];
        // Each number is one combination of finished steps, a bit for each. Two steps give the
        // states 0 to 3, and each is tried with and without the required items: 8 counts in all.
        // Another step doubles them. A passage whose HasEverything is null stands there in both
        // cases.
        return from state in Enumerable.Range(0, 1 << steps.Length)
               from hasEverything in new[] { false, true }
               select part.DescriptionLines.Length + part.Passages.Where(passage =>
                   passage.Since.All(step => IsDone(step, state)) && !passage.Until.Any(step => IsDone(step, state))
                   && (passage.HasEverything ?? hasEverything) == hasEverything).Sum(static passage => passage.Lines.Length);

        // The shift comes before the &. In state 2 the step at index 1 is done, as 2 >> 1 is 1,
        // and the one at index 0 isn't.
        bool IsDone(EventPageCondition step, int state) => (state >> Array.IndexOf(steps, Json.Write(step)) & 1) != 0;
    }

    private void CheckItem(string what, int id) => Demand(Database.Items.Find(id) != null, $"{what} names item {id}, which does not exist");
}
