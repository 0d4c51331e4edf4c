/*
 * Drives a modal that asks for confirmation and then makes the player hold a button until a
 * progress bar is full. The owner calls Open with a recipe and then Update for as long as IsOpen
 * is true. Update returns true when the bar completes; cancelling returns false and shows only in
 * IsOpen. Quantity keeps its value after closing, so the owner can still read it when the work is
 * done. Show switches the modal as a whole, and ShowWork swaps the question for the progress
 * header inside it.
 */
namespace Quillmere;

/// <summary>Asks whether something shall be made, how many of it if that is possible, and lets the player work for it: by holding a button.</summary>
public sealed class CraftingConfirmation : Composite
{
    public const float CRAFTING_DURATION = 1.6f;

    private const int Z = (int)ZLayer.Menus + 50;
    private const int MIDDLE_Y = 120;
    private const string ENCHANTING_SOUND = "Enchanting", FINISH_SOUND = "Item1";

    private readonly Sprite _backdrop;
    private readonly Window _confirmationWindow;
    private readonly TextBlock _confirmationWindowMessage;
    private readonly TextBlock _craftingInProgressHeader;
    private readonly StatRow<CraftingConfirmation, int> _confirmationQuantityLabel;
    private readonly Sprite _confirmationWindowIconBackground;
    private readonly Sprite _confirmationWindowIcon;
    private readonly InteractiveProgressBar _craftingProgressBar;
    private readonly ButtonTooltip _cancelConfirmationModalTooltip;
    private readonly ButtonTooltip _okConfirmationModalTooltip;
    private bool _isPotion;
    /// <summary>
    /// Upper limit for the quantity dial. It has no effect unless the recipe is a potion.
    /// </summary>
    private int _mostAtOnce;

    public CraftingConfirmation()
    {
        _backdrop = Own(CraftingMenu.CreateBackdrop());
        _confirmationWindow = Own(Window.CreateBox("Confirmation", 50, 85, 220, 70, Z - 1, backgroundOpacity: 255));
        _confirmationWindowMessage = Own(new TextBlock(104, 105, Z, ""));
        _craftingInProgressHeader = Own(new TextBlock(101, 105, Z, ""));
        _confirmationQuantityLabel = Own(new StatRow<CraftingConfirmation, int>(104, 119, CraftingMenuText.QuantityLabel, static modal => modal.Quantity, 0, 0,
            valueColor: SystemColor.Highlight, zOffset: 51));
        var border = ResourceUtility.LoadTexture("Menus", "Crafting_RecipeResultBorder");
        // The border is drawn at half size, so a quarter of the texture's height is half of what
        // is seen: a texture 48 high is drawn 24 high and starts at 108, which centres it on 120.
        // A missing texture counts as height 0.
        _confirmationWindowIconBackground =
            Own(SpriteUtility.CreateSprite(59, MIDDLE_Y - (border?.Height ?? 0) / 4, Z + 1, border, name: "Icon border", scale: 0.5f));
        _confirmationWindowIcon = Own(SpriteUtility.CreateSprite(69, MIDDLE_Y - EquippableItem.ITEM_ICON_HEIGHT / 2, Z + 2, ItemIcons.Empty, name: "Icon"));
        _craftingProgressBar = Own(new InteractiveProgressBar(97, 113, Z, 160, finishSoundEffectName: FINISH_SOUND, chargeDuration: CRAFTING_DURATION));
        _cancelConfirmationModalTooltip = Own(new ButtonTooltip(270, 156, Z, GameButton.Cancel, ButtonTooltipText.Cancel, rightAligned: true));
        _okConfirmationModalTooltip = Own(new ButtonTooltip(50, 156, Z, GameButton.Action, ButtonTooltipText.HoldToCraft));
        Show(false);
    }

    public bool IsOpen { get; private set; }

    public int Quantity { get; private set; }

    /// <param name="mostAtOnce">Only potions are made in numbers.</param>
    public void Open(CraftingRecipe recipe, int mostAtOnce)
    {
        bool isEnchantment = recipe.Enchantment != Enchantment.None;
        _isPotion = recipe.ItemType == ItemType.Medicine;
        _mostAtOnce = mostAtOnce;
        Quantity = 1;
        _confirmationWindowIcon.Cell = ItemIcons.ProductOf(recipe);
        // For anything but an enchantment the recipe's item must exist in the database, or reading
        // its name throws.
        _confirmationWindowMessage.SetText(isEnchantment ? CraftingMenuText.ApplyEnchantmentConfirmation : CraftingMenuText.CraftItemConfirmation,
            isEnchantment ? recipe.Enchantment.GetDescription() : Database.Items.Find(recipe.ItemId)!.Name);
        _craftingInProgressHeader.SetText(isEnchantment ? CraftingMenuText.EnchantingInProgressMessage : CraftingMenuText.CraftingInProgressMessage);
        // The row reads Quantity from this object, so Quantity has to be set first.
        _confirmationQuantityLabel.UpdateValue(this);
        // The sounds are named after the crafts.
        _craftingProgressBar.ChargeUpSoundEffectName = isEnchantment ? ENCHANTING_SOUND : recipe.CraftingProcess.ToString();
        _craftingProgressBar.ListenForInput = true;
        Show(true);
    }

    /// <returns>True once the work is done. It has closed itself then.</returns>
    public bool Update()
    {
        _craftingProgressBar.Update();
        // Checked before the buttons, so that a finished bar wins over a Cancel pressed on the
        // same frame.
        if (_craftingProgressBar.Completed)
        {
            Show(false);
            return true;
        }
        ShowWork(_craftingProgressBar.Charging);
        // While the bar is charging, neither the quantity nor Cancel is looked at, so the amount
        // can't change in the middle of the work.
        if (_craftingProgressBar.Charging)
            return false;
        UpdateQuantity();
        if (GameInput.Instance.IsTriggered(GameButton.Cancel))
        {
            SoundEffects.PlayCancel();
            Show(false);
        }
        return false;
    }

    private void Show(bool visible)
    {
        IsOpen = visible;
        _backdrop.Active = _confirmationWindow.Visible = visible;
        _confirmationWindowIconBackground.Active = _confirmationWindowIcon.Active = visible;
        _cancelConfirmationModalTooltip.Visible = _okConfirmationModalTooltip.Visible = visible;
        if (visible)
        {
            ShowWork(false);
            return;
        }
        // A closed modal must not go on charging. Open turns listening on again before it calls
        // Show.
        _craftingProgressBar.ListenForInput = false;
        // ShowWork would leave at least one of these texts visible, so closing hides them directly
        // instead.
        _confirmationWindowMessage.Visible = _confirmationQuantityLabel.Visible = _craftingInProgressHeader.Visible = false;
    }

    private void ShowWork(bool isWorking)
    {
        _confirmationWindowMessage.Visible = !isWorking;
        _confirmationQuantityLabel.Visible = !isWorking && _isPotion;
        _craftingInProgressHeader.Visible = isWorking;
    }

    private void UpdateQuantity()
    {
        // Gear and enchantments stay at 1, the value set by Open, so for them the next test
        // returns.
        int quantity = _isPotion ? QuantityDial.Turn(Quantity, _mostAtOnce) : 1;
        if (quantity == Quantity)
            return;
        Quantity = quantity;
        _confirmationQuantityLabel.UpdateValue(this);
    }
}
