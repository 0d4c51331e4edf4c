/*
 * Carries a craft from the button press to its results. ShowRecipeConfirmation checks the selected
 * recipe and opens the modal; UpdateConfirmation waits for it and hands over to DoneCraftingItem.
 * That uses up the materials, then enchants an accessory, replaces a piece of gear or adds potions
 * to the bag, and at last refreshes the menu. PutWornGearIntoBag has to run beforehand, because
 * Upgrade takes the replaced piece out of the bag.
 */
namespace Quillmere;

/// <summary>What happens when something is made.</summary>
public sealed partial class CraftingMenu
{
    internal const int GEAR_UPGRADED_SWITCH = 1074;

    /// <summary>One for each <see cref="CraftingProcess"/>.</summary>
    internal const int FIRST_CRAFT_SWITCH = 4880;

    private const int CRAFTED_SWITCH = 4895, ENCHANTED_SWITCH = 4896;

    private const int ALL_GEAR = 20, ALL_ENCHANTMENTS = 16;
    private const int TOAST_Y = 208, TOAST_DISTANCE = 21, TOAST_HEIGHT = 20;

    /// <summary>Starting gear is worn only. From here on it is something that can be replaced.</summary>
    private static void PutWornGearIntoBag()
    {
        // Gear that the bag already has is skipped, so opening the menu again adds nothing.
        var player = MainData.PlayerData;
        foreach (var actor in player.Party)
            foreach (var item in actor.Gear)
                if (item != null && player.FindItem(item.Id) == null)
                    player.AddItem(item.Id, 1, dontShowNewRecipeNotification: true);
    }

    private static void Consume(CraftingRecipe recipe, int times)
    {
        var player = MainData.PlayerData;
        // The amounts are multiplied by the number of crafts: 2 of a component for 3 potions
        // removes 6. Only one level of submats is followed.
        foreach (var component in CraftingRecipeViewModel.GetRecipeViewModel(recipe).Components)
        {
            player.RemoveItem(component.ItemId, times * component.QuantityHeldToBeConsumed);
            foreach (var submat in component.Submats)
                player.RemoveItem(submat.ItemId, times * submat.QuantityHeldToBeConsumed);
        }
    }

    private static void Upgrade(GameActor actor, EquippableItem product)
    {
        var player = MainData.PlayerData;
        // Read before EquipItem, since afterwards the slot holds the product. An empty slot gives
        // null, and then nothing is removed.
        var old = actor.GetEquippedItem(product.ItemType);
        player.AddItem(product.Id, 1, dontShowNewRecipeNotification: true);
        actor.EquipItem(product.ItemType, product);
        if (old != null)
            player.RemoveItem(old.Id, 1);
        MainData.SetSwitch(GEAR_UPGRADED_SWITCH, true);
    }

    private static void CheckAchievements()
    {
        int gear = 0, enchantments = 0;
        foreach (var actor in MainData.PlayerData.Party)
        {
            // An empty slot gives a null tier, for which the comparison is false, so it isn't
            // counted.
            foreach (var item in actor.Gear)
                if (item?.Tier >= EquippableItem.BEST_TIER)
                    gear++;
            for (int tier = 1; tier <= AccessoryEnchantments.PLACES; tier++)
                if (actor.GetEnchantment(tier) != Enchantment.None)
                    enchantments++;
        }
        if (enchantments >= ALL_ENCHANTMENTS)
            AchievementHandler.UnlockAchievement(Achievements.HaveMaxEnchantmentsActive);
        if (gear >= ALL_GEAR)
            AchievementHandler.UnlockAchievement(Achievements.MaxAllGear);
    }

    private void ShowRecipeConfirmation()
    {
        // A row can be without a recipe, so that is tested before CanCraft.
        if (SelectedRecipe is not { } recipe || !CanCraft(recipe))
        {
            SoundEffects.PlayBuzzer();
            return;
        }
        SoundEffects.PlayDecision();
        // For potions CanCraft has made sure that the limit passed here is at least 1.
        _confirmation.Open(recipe, MostAtOnce(recipe));
    }

    private void UpdateConfirmation()
    {
        // The lists aren't updated while the modal is open, so the selection is still the recipe
        // it was opened with.
        if (_confirmation.Update())
            DoneCraftingItem(SelectedRecipe!, _confirmation.Quantity);
    }

    private void DoneCraftingItem(CraftingRecipe recipe, int quantity)
    {
        Consume(recipe, quantity);
        if (_isEnchantingMode)
        {
            Current.Actor!.Enchant(SelectedEnchantmentTier, recipe.Enchantment);
            MainData.SetSwitch(ENCHANTED_SWITCH, true);
        }
        else
        {
            var product = Database.Items.Find(recipe.ItemId)!;
            // The enum's number is the offset: a process with the value 2 sets switch 4882. A
            // value of 15 would run into CRAFTED_SWITCH at 4895.
            MainData.SetSwitch(FIRST_CRAFT_SWITCH + (int)recipe.CraftingProcess, true);
            if (Current.Actor is { } actor)
            {
                Upgrade(actor, product);
                _result.Show(product);
            }
            else
            {
                MainData.PlayerData.AddItem(product.Id, quantity, dontShowNewRecipeNotification: true);
                AddNotification(product, quantity);
            }
        }
        CheckAchievements();
        MainData.SetSwitch(CRAFTED_SWITCH, true);
        // The rows have to be rebuilt first, because HideEnchantmentsMode then redraws the details
        // from the selected row.
        UpdateRecipeListItems();
        HideEnchantmentsMode();
        _craftingMatsModal.UpdateMatsModalQuantities();
    }

    private void AddNotification(EquippableItem potion, int quantity)
    {
        // Place 0 is the lowest and each further one sits 21 higher, so place 2 is at 208 - 42 =
        // 166. With a height of 20, one pixel stays free between toasts.
        int place = ScreenNotices.FreePlace(_craftingResultNotifications);
        _craftingResultNotifications.Add(new Notification(GameScreen.MinScreenX - 1,
            TOAST_Y - TOAST_DISTANCE * place, (int)ZLayer.FloatingNumbers + 1, TOAST_HEIGHT,
            potion.Name, ItemIcons.Of(potion), quantity.ToString(PlayerSettings.CultureInfo), place, longDuration: false));
    }
}
