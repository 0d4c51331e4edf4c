/*
 * Runs the crafting scene: a row of tabs with a list for each, a details area, and layers that
 * open over them. Start builds everything and fills the lists; after that Update hands control to
 * just one of result, confirmation, materials, enchanting or lists, in that order. The page index,
 * the enchanting flag and the list's cursor together determine what is selected, and the small
 * properties work it out afresh on each read. Changes of page or mode end in ShowMode, which sets
 * visibility and then refreshes prompts and details.
 */
namespace Quillmere;

/// <summary>The workbench: potions, the next better piece of everybody's gear, and enchantments for what they wear with it.</summary>
public sealed partial class CraftingMenu : MenuScene
{
    /// <summary>
    /// The menu's parts are placed up to Z + 14, the backdrop at Z + 20, and the materials and
    /// confirmation windows above that, from Z + 28 on. A new part has to fit into this order, or
    /// it ends up on the wrong side of the backdrop.
    /// </summary>
    private const int Z = (int)ZLayer.Menus;
    private const int TOP = 15, LIST_X = 6, LIST_Y = 66, LIST_WIDTH = 108, LIST_HEIGHT = 156;
    private const int POTION_HEIGHT = 13, GEAR_HEIGHT = 15;

    // The tabs keep this order, whoever leads the party.
    private static readonly CharacterBaseClass[] MEMBERS =
        [CharacterBaseClass.Archer, CharacterBaseClass.Warrior, CharacterBaseClass.Bard, CharacterBaseClass.Mage];

    private static readonly (HorizontalAlignment, VerticalAlignment, GameButton, string)[] PROMPTS =
    [
        (HorizontalAlignment.Left, VerticalAlignment.Top, GameButton.Left, ButtonTooltipText.PreviousCategory),
        (HorizontalAlignment.Right, VerticalAlignment.Top, GameButton.Right, ButtonTooltipText.NextCategory),
        (HorizontalAlignment.Right, VerticalAlignment.Bottom, GameButton.Action, ButtonTooltipText.CraftItem),
        (HorizontalAlignment.Left, VerticalAlignment.Bottom, GameButton.MoreInfo, ButtonTooltipText.ViewCraftingMaterials),
    ];

    private readonly List<Page> _pages = [];
    private readonly List<ButtonTooltip> _buttonTooltips = [];
    /// <summary>
    /// These aren't registered with Own, so Update removes the finished ones and Dispose has to
    /// release the rest.
    /// </summary>
    private readonly List<Notification> _craftingResultNotifications = [];
    private TextBlock _recipeListHeaderLabel = null!;
    private Sprite _recipeHeaderDivider = null!;
    private Sprite _enchantLinkBar = null!;
    private EnchantingListWindow _enchantingListWindow = null!;
    private CraftingDetails _details = null!;
    private CraftingMatsModal _craftingMatsModal = null!;
    private CraftingConfirmation _confirmation = null!;
    private CraftingResult _result = null!;
    private int _currentRecipeListIndex;
    private bool _isEnchantingMode;

    /// <summary>
    /// Usable only after AddLists. That adds the potion page first, so index 0 exists whoever is in
    /// the party.
    /// </summary>
    private Page Current => _pages[_currentRecipeListIndex];

    /// <summary>
    /// Can be null, for instance on an enchantment row of a gear page, so callers have to test it.
    /// </summary>
    private CraftingRecipe? SelectedRecipe => _isEnchantingMode ? _enchantingListWindow.SelectedEnchantmentRecipe : Current.List.SelectedValue;

    /// <summary>The place of the accessory that the cursor is on. 0 on gear and potions.</summary>
    private int SelectedEnchantmentTier => Current.Actor == null ? 0 : Math.Max(Current.List.SelectedIndex - CharacterStats.Slots.Length + 1, 0);

    public override void Start()
    {
        base.Start();
        // Comes first, so that the bag is complete before rows and amounts are worked out from it.
        PutWornGearIntoBag();
        foreach (var (horizontal, vertical, button, text) in PROMPTS)
            _buttonTooltips.Add(Own(new ButtonTooltip(horizontal, vertical, Z + 3, button, text)));
        AddLists();
        _enchantingListWindow = Own(new EnchantingListWindow(0, TOP, Z + 13, LIST_WIDTH));
        _details = Own(new CraftingDetails());
        // The modal makes itself visible when it is built, so it is hidden at once.
        _craftingMatsModal = Own(new CraftingMatsModal { Visible = false });
        _confirmation = Own(new CraftingConfirmation());
        _result = Own(new CraftingResult());
        UpdateRecipeListItems();
        // Has to come last: through ShowMode it touches the windows made above, and the details
        // need the rows that were just filled in.
        ShowRecipeList(0);
    }

    public override void Update()
    {
        base.Update();
        // Stands outside the chain below, so that toasts are updated and removed whatever is open.
        ListUtility.UpdateAndRemoveDisposedObjectsFromList(_craftingResultNotifications);
        // One branch runs for each call, so a single press can't act on two layers at once.
        if (_result.Visible)
            _result.Update();
        else if (_confirmation.IsOpen)
            UpdateConfirmation();
        else if (_craftingMatsModal.Visible)
            UpdateMaterials();
        else if (_isEnchantingMode)
            UpdateEnchanting();
        else
            UpdateLists();
    }

    public override void Dispose()
    {
        base.Dispose();
        foreach (var notification in _craftingResultNotifications)
            notification.Dispose();
    }

    /// <summary>For what is asked and shown over the menu.</summary>
    internal static Sprite CreateBackdrop() => TransitionManager.CreateTransition("Backdrop", Color.Black.WithAlpha(0.85f), Z + 20);

    private void AddLists()
    {
        AddWindow(0, TOP, LIST_WIDTH, 210, zOffset: 2, topRight: WindowCorner.Plain, bottomRight: WindowCorner.Plain);
        _recipeListHeaderLabel = Own(new TextBlock(8, 44, Z + 9, "", font: GameFontType.MenuHeader));
        _recipeHeaderDivider = Own(SpriteUtility.CreateSprite(7, 55, Z + 9, ResourceUtility.LoadTexture("Menus", "CraftingMenu_DividerBar"), name: "Divider"));
        _enchantLinkBar = Own(SpriteUtility.CreateSprite(12, 131, Z + 6, ResourceUtility.LoadTexture("Menus", "CraftingMenu_EnchantLink"), name: "Link"));
        AddPage("Potions", POTION_HEIGHT, null);
        // A class that nobody in the party has gets no tab.
        foreach (var memberClass in MEMBERS)
            if (Array.Find(MainData.PlayerData.Party, member => member.BaseClass == memberClass) is { } actor)
                AddPage(actor.Hero, GEAR_HEIGHT, actor, PlayerIconFactory.BearerOfArms(actor));
    }

    private void AddPage(string name, int rowHeight, GameActor? actor, string? icon = null)
    {
        // Each tab starts where the earlier ones end: after widths of 30 and 40 the third begins
        // at 1 + 70 = 71.
        int x = 1 + _pages.Sum(static page => page.Tab.Width);
        _pages.Add(new Page(
            Own(new Tab(x, TOP, Z + 3, name, ResourceUtility.LoadTexture("Icons", "CraftingCategory_" + (icon ?? name)), MenuTabStyle.Crafting, iconScale: 1)),
            Own(new OptionListWindow<CraftingRecipe?>(1, LIST_X, LIST_Y, LIST_WIDTH, LIST_HEIGHT, zOffset: 3, rowHeight) { PaddingBetweenColumns = 0, HasArrows = true }),
            Own(SpriteUtility.CreateSprite(x + 14, 29, Z + 13, ResourceUtility.LoadTexture("Icons", "PlusIcon"), name: "Plus")),
            actor));
    }

    private void UpdateLists()
    {
        var input = GameInput.Instance;
        // Kept for comparison, so that the details are rebuilt only when the cursor has moved.
        int before = Current.List.SelectedIndex;
        Current.List.Update();
        if (Current.List.SelectedIndex != before)
            UpdateSelectedRecipe();
        // Pages turn before the other buttons are read, so Action on the same frame applies to the
        // new page.
        if (PageStep is var step and not 0)
            Turn(step);

        if (input.IsTriggered(GameButton.Action))
        {
            // Rows past the gear slots are enchantment places. If there were 5 slots, row 4 would
            // give max(4 - 5 + 1, 0) = 0, which is gear, and row 5 would give place 1.
            if (SelectedEnchantmentTier > 0)
                ShowEnchantmentsMode();
            else
                ShowRecipeConfirmation();
        }
        else if (input.IsTriggered(GameButton.Cancel))
            Close();
        else if (input.IsTriggered(GameButton.MoreInfo))
            ShowMatsWindow();
    }

    private void UpdateEnchanting()
    {
        var input = GameInput.Instance;
        var before = SelectedRecipe;
        _enchantingListWindow.Update();
        if (SelectedRecipe != before)
            UpdateSelectedRecipe();
        if (input.IsTriggered(GameButton.Action))
            ShowRecipeConfirmation();
        else if (input.IsTriggered(GameButton.Cancel))
        {
            // Cancel leads back to the gear list here, not out of the menu.
            SoundEffects.PlayCancel();
            HideEnchantmentsMode();
        }
        else if (input.IsTriggered(GameButton.MoreInfo))
            ShowMatsWindow();
    }

    private void UpdateMaterials()
    {
        _craftingMatsModal.Update();
        // The button that opens the materials closes them as well.
        if (!GameInput.Instance.IsTriggered(GameButton.Cancel) && !GameInput.Instance.IsTriggered(GameButton.MoreInfo))
            return;
        SoundEffects.PlayCancel();
        HideMatsWindow();
    }

    private void ShowMatsWindow()
    {
        SoundEffects.PlayDecision();
        // Set before ShowPrompts, which reads it to hide the menu's own prompts.
        _craftingMatsModal.Visible = true;
        ShowPrompts();
    }

    private void HideMatsWindow()
    {
        // The enchanting flag is left alone, so the player returns to the list or the enchanting
        // window, whichever was in use before.
        _craftingMatsModal.Visible = false;
        ShowPrompts();
    }

    /// <summary>Only for what the buttons do now. The materials bring prompts of their own.</summary>
    private void ShowPrompts()
    {
        // UpdateEnchanting doesn't turn pages, so the prompts for Left and Right go away in that
        // mode.
        foreach (var tooltip in _buttonTooltips)
            tooltip.Visible = !_craftingMatsModal.Visible && !(_isEnchantingMode && tooltip.Button is (GameButton.Left or GameButton.Right));
    }

    private void Turn(int step)
    {
        int index = _currentRecipeListIndex + step;
        // There is no wrapping: on the first page a step of -1 gives index -1, and nothing
        // happens, not even a sound.
        if (index < 0 || index >= _pages.Count)
            return;
        SoundEffects.PlayCursor();
        ShowRecipeList(index);
    }

    private void ShowRecipeList(int index)
    {
        // Current depends on this index, so it is set before the lines that use Current.
        // HideEnchantmentsMode comes last, because it draws the page and its details from the
        // reset cursor.
        _currentRecipeListIndex = index;
        Current.List.ResetIndex();
        _recipeListHeaderLabel.SetText(Current.Tab.Value);
        HideEnchantmentsMode();
    }

    private void ShowEnchantmentsMode()
    {
        SoundEffects.PlayDecision();
        // The accessory can't be null here, because enchantment rows are made only from the tier
        // of one that is worn. The window is filled before ShowMode, which reads the recipe
        // selected in it.
        _enchantingListWindow.SetAccessory(Current.Actor!.Accessory!, SelectedEnchantmentTier);
        ShowMode(isEnchanting: true);
    }

    private void HideEnchantmentsMode() => ShowMode(isEnchanting: false);

    private void ShowMode(bool isEnchanting)
    {
        // Comes first, because SelectedRecipe and ShowPrompts depend on it further down.
        _isEnchantingMode = isEnchanting;
        _enchantingListWindow.Visible = isEnchanting;
        _recipeListHeaderLabel.Visible = _recipeHeaderDivider.Active = !isEnchanting;
        // More rows than slots means that the accessory has at least one enchantment place.
        _enchantLinkBar.Active = !isEnchanting && Current.Actor != null && Current.List.Options.Count > CharacterStats.Slots.Length;
        foreach (var page in _pages)
        {
            page.Tab.Highlighted = page == Current;
            page.Tab.Visible = !isEnchanting;
            // The potion page has no actor; comparing with true turns that null into false.
            page.PlusIcon.Active = !isEnchanting && page.Actor?.HasUpgradableGear() == true;
            page.List.Visible = page.List.Active = !isEnchanting && page == Current;
        }
        ShowPrompts();
        UpdateSelectedRecipe();
    }

    private void UpdateSelectedRecipe()
    {
        // The order of these tests matters: Slots may be indexed only once enchantment rows are
        // ruled out, since their numbers lie beyond its end. In the plain list such a row has a
        // null recipe, so the details get the present enchantment without a new one beside it.
        if (Current.Actor is not { } actor)
            _details.ShowPotion(SelectedRecipe);
        else if (SelectedEnchantmentTier is var tier and > 0)
            _details.ShowEnchantment(actor, tier, SelectedRecipe);
        else
            _details.ShowGear(actor, CharacterStats.Slots[Current.List.SelectedIndex], SelectedRecipe);
    }

    /// <param name="Actor">None on the page of potions.</param>
    /// <param name="PlusIcon">Something of theirs can be made better.</param>
    private sealed record Page(Tab Tab, OptionListWindow<CraftingRecipe?> List, Sprite PlusIcon, GameActor? Actor);
}
