/*
 * Turns a table of remedies into alchemy recipes, each taking one of either material and naming
 * its product by the item number in Medicine.
 */
using static Quillmere.Workshop.Data.Stuff;

namespace Quillmere.Workshop.Data;

/// <summary>How medicine is made. Four scrolls teach three remedies each; the last one is learned where the wax comes from.</summary>
internal static class Remedies
{
    private const int LEARNED_ALONE = 5;

    /// <summary>
    /// Recipe and item numbers are separate: recipe 42 makes item 1210, while item 42 comes from
    /// recipe 41. In tiers 1 to 4 the first material is of the recipe's own tier, and the second is
    /// of no higher one.
    /// </summary>
    private static readonly (int Id, int Tier, int Medicine, Stuff[] Made)[] ALL =
    [
        (41, 1, 42, [Springwort, GooseDown]),
        (42, 1, 1210, [Springwort, RiverClay]),
        (43, 1, 1214, [QuillReed, Chalk]),
        (44, 2, 1211, [Redleaf, Applewood]),
        (45, 2, 1213, [Iron, Chalk]),
        (46, 2, 1217, [NightMoss, GooseDown]),
        (47, 3, 1219, [EelOil, Coral]),
        (48, 3, 1220, [SeaSalt, Redleaf]),
        (49, 3, 1224, [BlueIce, CavePearl]),
        (50, 4, 1222, [Vellum, Frostwort]),
        (51, 4, 1223, [CloudWool, NightMoss]),
        (52, 4, 1225, [SunPetal, EelOil]),
        (146, LEARNED_ALONE, 1221, [RedWax, SeaSalt]),
    ];

    public static IEnumerable<CraftingRecipe> Recipes() => ALL.Select(row => new CraftingRecipe
    {
        Id = row.Id,
        Tier = row.Tier,
        ItemType = ItemType.Medicine,
        CraftingProcess = CraftingProcess.Alchemy,
        ItemId = row.Medicine,
        Components = [.. row.Made.Select(stuff => new CraftingRecipeComponent { ItemId = (int)stuff, Quantity = 1 })],
    });
}
