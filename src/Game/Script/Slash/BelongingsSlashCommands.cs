/*
 * Carries out the slash commands that change items, recipes, inventories and injuries. Each
 * handler reads its parameters by place, counted from 1 after the command's name, passes the
 * change to MainData.PlayerData and, for gained items and recipes, shows a note in the corner of
 * the screen. Parameters that make no sense end in a ScriptException.
 */
namespace Quillmere;

/// <summary>What the party owns, knows and suffers from.</summary>
internal static class BelongingsSlashCommands
{
    internal static void ItemCommand(SlashCommand command)
    {
        if (command.Count < 2)
            throw new ScriptException("Invalid number of parameters provided for item command");
        string action = command.Word(1);
        if (action is not ("add" or "remove"))
            throw new ScriptException("Invalid action provided for item command.  Action options are 'add' and 'remove'.");
        int id = command.Number(2, "Invalid item ID provided for item command.");
        // The amount may be left out: add and 12 alone give one of item 12.
        int amount = command.Count > 2 ? command.Number(3, "Invalid amount provided for item command.") : 1;
        if (action == "remove")
            MainData.PlayerData.RemoveItem(id, amount);
        else
        {
            // Only adding looks the item up, as the note needs its name and icon. The note appears
            // only if AddItem answers true.
            var item = Database.Items.Find(id)
                ?? throw new ScriptException("Invalid item ID provided for item command.  Item does not exist!  ID: " + id);
            if (MainData.PlayerData.AddItem(id, amount))
                command.Screen.AddCornerNotification(ItemIcons.Of(item), item.Name, amount, longDuration: false);
        }
        // Both ways, since the number of keys may have gone up or down.
        if (id == GameMap.DUNGEON_KEY_ITEM_ID)
            GameMap.Instance!.ShowKeyNotification();
    }

    internal static void AddRecipeCommand(SlashCommand command)
    {
        if (command.Count != 1)
            throw new ScriptException("Invalid parameters provided for Add Recipe command.");
        string id = command.Text(1);
        // The number is compared as text, so it has to be written just as the recipe's Id prints.
        var recipe = Array.Find(Database.CraftingRecipes, recipe => recipe.Id.ToString(PlayerSettings.CultureInfo) == id)
            ?? throw new ScriptException("Invalid recipe name provided for Add Recipe command: " + command.Raw(1));
        // Found before the recipe is learned: if the item is missing, the party stays as it was.
        var item = Database.Items.Find(recipe.ItemId)
            ?? throw new ScriptException($"Recipe {id} makes item {recipe.ItemId}, which doesn't exist.");
        MainData.PlayerData.AddCraftingRecipe(recipe.Id);
        command.Screen.AddCornerNotification("Learned Recipe:  {0}", longDuration: true, item.Name);
    }

    internal static void InventoryCommand(SlashCommand command)
    {
        // The second parameter names whose inventory is meant; without it an empty name is passed
        // on.
        string member = command.Count > 1 ? command.Text(2) : "";
        switch (command.Word(1))
        {
            case "remove": MainData.PlayerData.RemoveInventory(member); break;
            case "restore": MainData.PlayerData.RestoreInventory(member); break;
            default: throw new ScriptException("Invalid parameters provided for custom command 'inventory'.  Invalid parameter provided: " + command.Raw(1));
        }
    }

    internal static void RemoveInjuries()
    {
        // Each member gets a new, empty list, so every stat modifier goes, whatever brought it.
        foreach (var member in MainData.PlayerData.Party)
            member.StatModifiers = [];
    }
}
