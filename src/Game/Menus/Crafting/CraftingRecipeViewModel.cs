namespace Quillmere;

/// <summary>What a recipe takes from the bag, as the player sees it and as it is taken.</summary>
public sealed class CraftingRecipeViewModel
{
    public List<CraftingComponentViewModel> Components { get; } = [];

    /// <summary>Every material is shared out once: what an earlier row takes, a later one no longer has.</summary>
    public static CraftingRecipeViewModel GetRecipeViewModel(CraftingRecipe recipe)
    {
        var model = new CraftingRecipeViewModel();
        var left = new Dictionary<int, int>();
        foreach (var component in recipe.Components)
            if (Database.Items.Find(component.ItemId) is { } item)
                model.Components.Add(Reckon(item, component.Quantity, left));
        return model;
    }

    /// <summary>What is worn is no material.</summary>
    internal static int GetAmountOfMatInInventory(int itemId) =>
        MainData.PlayerData.TotalOfItem(itemId) - MainData.PlayerData.TotalOfItemEquipped(itemId);

    private static CraftingComponentViewModel Reckon(EquippableItem item, int needed, Dictionary<int, int> left)
    {
        var (available, held) = Take(item.Id, needed, left);
        var row = new CraftingComponentViewModel(item, available, needed, held);
        // Only what is missing may be made on the way, and only of things that are there.
        if (Array.Find(Database.CraftingRecipes, recipe => recipe.ItemId == item.Id) is not { Components.Length: > 0 } own)
            return row;
        int makeable = needed - held;
        foreach (var part in own.Components)
        {
            if (Database.Items.Find(part.ItemId) is not { } material)
                continue;
            int partNeeded = part.Quantity * (needed - held);
            var (partAvailable, partHeld) = Take(part.ItemId, partNeeded, left);
            row.Submats.Add(new CraftingSubComponentViewModel(material, partAvailable, partNeeded, partHeld));
            if (part.Quantity > 0)
                makeable = Math.Min(makeable, partHeld / part.Quantity);
        }
        row.QuantityProvidedFromSubcrafts = makeable;
        return row;
    }

    private static (int Available, int Taken) Take(int itemId, int needed, Dictionary<int, int> left)
    {
        if (!left.TryGetValue(itemId, out int available))
            available = GetAmountOfMatInInventory(itemId);
        int taken = Math.Min(needed, available);
        left[itemId] = available - taken;
        return (available, taken);
    }
}

/// <summary>A material that may stand for its own materials.</summary>
public sealed class CraftingComponentViewModel(EquippableItem item, int inInventory, int needed, int toBeConsumed)
    : CraftingSubComponentViewModel(item, inInventory, needed, toBeConsumed)
{
    /// <summary>How much of what is missing can be made on the way.</summary>
    public int QuantityProvidedFromSubcrafts { get; set; }

    public List<CraftingSubComponentViewModel> Submats { get; } = [];
}

public class CraftingSubComponentViewModel(EquippableItem item, int inInventory, int needed, int toBeConsumed)
{
    public int ItemId { get; } = item.Id;

    public string Name { get; } = string.IsNullOrWhiteSpace(item.Abbreviation) ? item.Name : item.Abbreviation;

    public Cell? Icon { get; } = ItemIcons.Of(item);

    /// <summary>What the rows before it have left.</summary>
    public int QuantityInInventory { get; } = inInventory;

    public int QuantityNeeded { get; } = needed;

    /// <summary>How much of it is taken each time.</summary>
    public int QuantityHeldToBeConsumed { get; } = toBeConsumed;
}
