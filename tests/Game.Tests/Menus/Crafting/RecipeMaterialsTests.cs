namespace Quillmere.Tests.Menus;

/// <summary>A kite is made of three cloths and a string; a cloth of two threads and a dye.</summary>
public sealed class RecipeMaterialsTests : IDisposable
{
    private const int KITE = 1, CLOTH = 2, STRING = 3, THREAD = 4, DYE = 5;

    private static readonly CraftingRecipe _kite = Recipe(1, KITE, (CLOTH, 3), (STRING, 1), (THREAD, 2));

    private readonly GameRun _game = GameRun.FromTitle(
        ("Data/items.json",
            Json.Write(new ItemsContainer
            {
                Data = [.. Enumerable.Range(KITE, DYE).Select(static id => new EquippableItem { Id = id, ItemType = ItemType.Crafting })],
            })),
        ("Data/craftingRecipes.json", Json.Write(new CraftingRecipesContainer { Data = [_kite, Recipe(2, CLOTH, (THREAD, 2), (DYE, 1))] })));

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// By row: taken, made on the way. Then the parts of the cloth: there, needed, taken.
    /// The threads that are left are all that the kite itself gets.
    /// </summary>
    [Theory]
    [InlineData(5, 9, 9, "3+0 0+0 2+0 | 9/0:0 9/0:0")]
    [InlineData(2, 2, 1, "2+1 0+0 0+0 | 2/2:2 1/1:1")]
    [InlineData(1, 5, 1, "1+1 0+0 1+0 | 5/4:4 1/2:1")]
    public void Missing_material_is_made_on_the_way_and_nothing_is_taken_twice(int cloths, int threads, int dyes, string expected)
    {
        foreach (var (item, quantity) in (ReadOnlySpan<(int, int)>)[(CLOTH, cloths), (THREAD, threads), (DYE, dyes)])
            MainData.PlayerData.AddItem(item, quantity);
        var rows = CraftingRecipeViewModel.GetRecipeViewModel(_kite).Components;
        Assert.Equal(expected, string.Join(' ', rows.Select(static row => $"{row.QuantityHeldToBeConsumed}+{row.QuantityProvidedFromSubcrafts}"))
            + " | "
            + string.Join(' ', rows[0].Submats.Select(static part => $"{part.QuantityInInventory}/{part.QuantityNeeded}:{part.QuantityHeldToBeConsumed}")));
    }

    private static CraftingRecipe Recipe(int id, int product, params (int Item, int Quantity)[] components) => new()
    {
        Id = id,
        ItemId = product,
        Components = [.. components.Select(static component => new CraftingRecipeComponent { ItemId = component.Item, Quantity = component.Quantity })],
    };
}
