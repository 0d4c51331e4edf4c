/*
 * Checks the item table in two passes. CheckItems first goes through the records one by one,
 * testing texts, prices and line counts, then calls CheckGear and CheckMaterials, which ask
 * whether the table as a whole offers enough for each class, slot and tier. What fails goes
 * through Demand into the shared list _problems, so one bad record doesn't stop the search for the
 * next.
 */
namespace Quillmere.Tests;

internal sealed partial class DataSetCheck
{
    /// <summary>
    /// Pixels, because CheckText compares them with what WidestText.Measure returns.
    /// </summary>
    private const int GEAR_LINE_WIDTH = 194, SHOP_LINE_WIDTH = 225, MENU_LINE_WIDTH = 304, SCROLL_LINE_WIDTH = 198, ITEM_NAME_WIDTH = 100, GRID_CELL_WIDTH = 36;
    private const int BEST_TIER = 4, GRID_ROW = 8;

    /// <summary>What the game's rules know by number.</summary>
    private static readonly int[] _knownItems =
    [
        8, 13, .. Range(19, 26), 34, 35, 42, 91, 293, 1014, 1015, 1024, 1029, 1059, 1099,
        .. Range(1102, 1106), 1113, 1131, .. Range(1171, 1207), .. Range(1210, 1231),
        .. Range(1234, 1239), .. Range(1242, 1245), 1256, .. Range(1259, 1262), .. Range(1268, 1292), .. Range(1294, 1296),
    ];

    private void CheckItems()
    {
        // These ids must exist even if no recipe, vendor or script mentions them, so they are
        // looked up before the records are read.
        foreach (int id in _knownItems.Where(id => Database.Items.Find(id) == null))
            _problems.Add($"Item {id} has no record");
        foreach (var item in Database.Items)
        {
            string what = $"Item {item.Id} {item.Name}";
            // Only the short form has to fit where there is one. A name wider than 100 pixels
            // passes if its abbreviation is narrow enough; the full name is then checked for its
            // translation alone.
            CheckText(what, item.Abbreviation.Length > 0 ? item.Abbreviation : item.Name, ITEM_NAME_WIDTH);
            CheckText(what, item.Name);
            CheckText(what, item.SpecialStatDescription, item.IsEquippable ? GEAR_LINE_WIDTH : SHOP_LINE_WIDTH, mayBeEmpty: true);
            // The same lines get a different limit by type: 194 for gear and medicine, 198 for
            // recipes, 304 for the rest.
            CheckLines(what, item.IsEquippable || item.ItemType == ItemType.Medicine ? GEAR_LINE_WIDTH
                : item.ItemType == ItemType.Recipe ? SCROLL_LINE_WIDTH
                : MENU_LINE_WIDTH, item.CraftingMenuDescriptionLines);
            CheckLines(what, MENU_LINE_WIDTH, item.ItemMenuDescriptionLines);
            CheckLines(what, item.BuyValue > 0 ? SHOP_LINE_WIDTH : MENU_LINE_WIDTH, item.ShopMenuDescriptionLines);
            CheckLines(what, BATTLE_LINE_WIDTH, item.BattleDescriptionLines);
            CheckLines(what, GRID_CELL_WIDTH, GameFontType.SmallMono, item.CraftingMatsModalAbbreviationLines);
            CheckAnimation(what, item.BattleAnimationId, item.BattleAnimationPayloadFrame);
            Demand(item.ItemMenuDescriptionLines.Length > 0 || item.IsEquippable, $"{what} says nothing");
            // Otherwise a player could buy and resell at a profit. An item with a BuyValue of 0
            // may therefore have no positive SellValue.
            Demand(item.SellValue <= item.BuyValue, $"{what} sells for more than it costs");
            Demand(item.ItemType != ItemType.Medicine || item.BattleDescriptionLines.Length == 4, $"{what} needs four lines in battle");
            Demand(item.ItemType is not (ItemType.Crafting or ItemType.Enchanting) || item.CraftingMatsModalAbbreviationLines.Length == 3,
                $"{what} needs three lines in the grid of materials");
            Demand(item.ItemType != ItemType.Relic || item.ItemMenuDescriptionLines.Length <= 2, $"{what} shows only two lines");
        }
        CheckGear();
        CheckMaterials();
    }

    /// <summary>Everyone finds something better for every place, up to the best tier.</summary>
    private void CheckGear()
    {
        // The loops count through the enums as numbers, so a class placed between Archer and Mage,
        // or a type between Weapon and Accessory, is demanded in each tier as well.
        for (var user = CharacterBaseClass.Archer; user <= CharacterBaseClass.Mage; user++)
            for (var slot = ItemType.Weapon; slot <= ItemType.Accessory; slot++)
                for (int tier = 1; tier <= BEST_TIER; tier++)
                    Demand(Database.Items.Any(item => item.ItemType == slot && item.IntendedUser == user && item.Tier == tier),
                        $"There is no {slot} of tier {tier} for the {user}");
        // The window that shows a new piece leaves an accessory's defense to its special line.
        foreach (var forged in Database.CraftingRecipes.Select(static recipe => Database.Items.Find(recipe.ItemId)).OfType<EquippableItem>())
            Demand(forged.ItemType != ItemType.Accessory
                || (forged.SpecialStatDescription.Contains($"+{forged.PhysicalDefense}") && forged.SpecialStatDescription.Contains($"+{forged.MagicalDefense}")),
                $"Nobody who forges the {forged.Name} is told how well it protects");
    }

    private void CheckMaterials()
    {
        // Materials that come from a recipe are left out of the count for the grid.
        var made = Database.CraftingRecipes.Select(recipe => recipe.ItemId).ToHashSet();
        int[] tiers = [.. Enumerable.Range(1, BEST_TIER)
            .Select(tier => Database.Items.Count(item => item.ItemType == ItemType.Crafting && item.Tier == tier && !made.Contains(item.Id)))];
        // The first three tiers must fill their row and the fourth may have gaps: 8, 8, 8, 5
        // passes, 8, 7, 8, 8 doesn't. The pattern has four places, so it fails for any list of
        // another length; change it together with BEST_TIER.
        Demand(tiers is [GRID_ROW, GRID_ROW, GRID_ROW, <= GRID_ROW], $"The grid of materials has rows of {string.Join(", ", tiers)} instead of {GRID_ROW}");
        for (int tier = 1; tier <= BEST_TIER; tier++)
            Demand(Database.Items.Count(item => item.ItemType == ItemType.Enchanting && item.Tier == tier) is >= 1 and <= GRID_ROW,
                $"The grid has no room for the stamps of tier {tier}");
    }

    /// <summary>
    /// Both ends belong to the range, unlike Enumerable.Range, which takes a count: Range(19, 26)
    /// asks for 8 numbers and ends with 26.
    /// </summary>
    private static IEnumerable<int> Range(int first, int last) => Enumerable.Range(first, last - first + 1);
}
