/*
 * Fills one panel in three ways: a potion with its description and the number held, a single piece
 * of gear with its tier and stats, or a piece with an arrow to its upgrade and the gains. SetItem
 * picks the case and passes it on to ShowNames and ShowStats. All text blocks and sprites are
 * created once and refilled, so each call also has to blank what it does not use. The top row is
 * laid out from left to right, each part placed by the width of the one before it.
 */
namespace Quillmere;

/// <summary>Describes what the cursor is on: a potion, or a worn piece beside the better one that can be made. Its owner puts a frame behind it.</summary>
public sealed class CraftingUpgradePreviewWindow : Composite
{
    private const int LINE_HEIGHT = 10, SHORT_LABEL_WIDTH = 28, GAP = 3;
    private const int DESCRIPTION_LINES = 3, STAT_LINES = 4;

    // The first four that say something are shown.
    private static readonly (string Label, Func<EquippableItem, int> Value, bool IsPercentage)[] STATS =
    [
        (StatusMenuText.DamageLabel, static item => item.Damage, false),
        (StatusMenuText.PhysicalDefenseLabel, static item => item.PhysicalDefense, false),
        (StatusMenuText.MagicalDefenseLabel, static item => item.MagicalDefense, false),
        (StatusMenuText.PowerStatAbbreviatedLabel, static item => item.Power, false),
        (StatusMenuText.DefenseStatAbbreviatedLabel, static item => item.Defense, false),
        (StatusMenuText.AgilityStatAbbreviatedLabel, static item => item.Agility, false),
        (StatusMenuText.WisdomStatAbbreviatedLabel, static item => item.Wisdom, false),
        ("Critical Rate:", static item => item.CriticalHitRate, true),
        ("Critical Power:", static item => item.CriticalHitMultiplier, true),
        (StatusMenuText.BlockRateLabel, static item => item.BlockRate, true),
        (StatusMenuText.BlockStrengthLabel, static item => item.BlockStrength, true),
        (StatusMenuText.DodgeRateLabel, static item => item.DodgeRate, true),
        (StatusMenuText.SpeedLabel, static item => item.Speed, false),
        (StatusMenuText.MpRegenLabel, static item => item.MpRegen, false),
    ];

    /// <summary>
    /// Kept because the arrow and the upgrade's icon are placed anew for each item, when the height
    /// of the row is needed again.
    /// </summary>
    private readonly int _y;
    private readonly Sprite _itemIcon, _upgradeArrow, _upgradeItemIcon;
    private readonly TextBlock _itemName, _upgradeItemName, _tierLabel;
    private readonly TextBlock[] _itemDescriptionLines = new TextBlock[DESCRIPTION_LINES];
    private readonly LabeledTextBlock _potionsQuantityHeld;
    private readonly LabeledTextBlock[] _itemStats = new LabeledTextBlock[STAT_LINES];

    public CraftingUpgradePreviewWindow(int x, int y, int z, int width)
    {
        _y = y;
        _itemIcon = Picture("Item");
        _upgradeArrow = Picture("Arrow");
        _upgradeItemIcon = Picture("Upgrade");
        // Starts at 8 when there is no icon and at 26 to clear one, so the icon's cell has to be
        // set before the name.
        _itemName = Own(new TextBlock(_ => x + (_itemIcon.Cell == null ? 8 : 26), y + 8, z, ""));
        _upgradeItemName = Own(new TextBlock(_ => UpgradeX + EquippableItem.ITEM_ICON_WIDTH + GAP, y + 8, z, ""));
        _tierLabel = Own(new TextBlock(textWidth => x + width - 8 - textWidth, y + 8, z, "", GameFont.GetColor(SystemColor.ColorCritical)));
        for (int i = 0; i < DESCRIPTION_LINES; i++)
            _itemDescriptionLines[i] = Own(new TextBlock(x + 8, y + 23 + LINE_HEIGHT * i, z, ""));
        _potionsQuantityHeld = Own(new LabeledTextBlock(x + 8, y + 53, z, "", ""));
        // Fills columns first: entries 0 and 1 stand at y + 46 and y + 56 on the left, 2 and 3 at
        // the same heights half the width further right.
        for (int i = 0; i < STAT_LINES; i++)
            _itemStats[i] = Own(new LabeledTextBlock(x + 8 + i / 2 * (width / 2), y + 46 + LINE_HEIGHT * (i % 2), z, "", ""));

        Sprite Picture(string name) => Own(SpriteUtility.CreateSprite(x + 7, y + 16 - EquippableItem.ITEM_ICON_HEIGHT, z + 1, ItemIcons.Empty, name: name));
    }

    /// <summary>
    /// Right only after the current item's name has its new text, as it is measured from the end of
    /// that name.
    /// </summary>
    private int ArrowX => _itemName.X + _itemName.TextWidth + GAP;

    /// <summary>
    /// Builds on ArrowX and the arrow's cell, so both the name and the arrow must be up to date.
    /// Without an arrow its width counts as 0.
    /// </summary>
    private int UpgradeX => ArrowX + (int)(_upgradeArrow.Cell?.Width ?? 0) + GAP;

    /// <param name="currentItem">None for an empty place.</param>
    /// <param name="upgradeItem">What can take its place, if there is such a thing.</param>
    public void SetItem(EquippableItem? currentItem, EquippableItem? upgradeItem)
    {
        // False for an empty place too, as null is not equal to Medicine. The uses of currentItem!
        // below rely on this: a potion is never null.
        bool isPotion = currentItem?.ItemType == ItemType.Medicine;
        ShowNames(currentItem, isPotion ? null : upgradeItem);
        // Gear has its numbers in the place of the last line.
        int lines = isPotion ? DESCRIPTION_LINES : DESCRIPTION_LINES - 1;
        // Goes over all three lines even when gear uses two, so that the third does not keep a
        // potion's text. An item with fewer lines yields null for the rest.
        for (int i = 0; i < DESCRIPTION_LINES; i++)
            _itemDescriptionLines[i].SetText(i < lines ? currentItem?.CraftingMenuDescriptionLines.ElementAtOrDefault(i) : "");
        _potionsQuantityHeld.SetLabel(isPotion ? "Held:" : "");
        _potionsQuantityHeld.SetValue(isPotion ? Write(MainData.PlayerData.TotalOfItem(currentItem!.Id)) : "");
        // For a potion the current item is passed as null, which leaves all four stats blank
        // whatever the upgrade is.
        ShowStats(isPotion ? null : currentItem, upgradeItem);
    }

    private static string Write(int number) => number.ToString(PlayerSettings.CultureInfo);

    private void ShowNames(EquippableItem? currentItem, EquippableItem? upgradeItem)
    {
        bool isCompared = upgradeItem != null;
        _itemIcon.Cell = ItemIcons.Of(currentItem);
        // With neither item the name is blank; with only an upgrade the label for an empty slot
        // stands in for it. The critical colour marks an item shown alone.
        _itemName.SetText(currentItem?.Name ?? (isCompared ? CraftingMenuText.EmptyEquipmentSlotLabel : ""),
            isCompared ? SystemColor.ColorDefault : SystemColor.ColorCritical);
        _tierLabel.SetText(currentItem == null || isCompared ? "" : ItemInfoWindow.TierOf(currentItem));

        _upgradeArrow.Cell = isCompared ? ResourceUtility.LoadTexture("Menus", "UpgradeArrow")?.Whole : null;
        // The order matters from here on: ArrowX reads the name set above, and UpgradeX reads the
        // arrow's cell as well.
        _upgradeArrow.Position = SpriteUtility.WorldPosition(ArrowX, _y + 6, _upgradeArrow.Cell?.Height ?? 0);
        _upgradeItemIcon.Cell = ItemIcons.Of(upgradeItem);
        _upgradeItemIcon.Position = SpriteUtility.WorldPosition(UpgradeX, _y + 16);
        _upgradeItemName.SetText(upgradeItem?.Name, upgradeItem?.Tier == EquippableItem.BEST_TIER ? SystemColor.ColorCritical : SystemColor.ColorDefault);
    }

    private void ShowStats(EquippableItem? currentItem, EquippableItem? upgradeItem)
    {
        // Counts the filled places and is shared with the local Show, so the loop at the end knows
        // where the blank ones begin.
        int used = 0;
        // For accessories the tier is shown as the number of enchantments. Coming before the
        // table, it gets the first of the four places.
        if (currentItem is { ItemType: ItemType.Accessory } && upgradeItem != null)
            Show("Max Enchantments:", currentItem.Tier, upgradeItem.Tier, "");
        // An empty place shows no stats, not even those of the upgrade.
        if (currentItem != null)
            foreach (var (label, getValue, isPercentage) in STATS)
                Show(upgradeItem != null && label == StatusMenuText.BlockStrengthLabel ? "Block Str:" : label,
                    getValue(currentItem), upgradeItem == null ? null : getValue(upgradeItem), isPercentage ? "%" : "");
        // Clears the places that the item before may have filled.
        for (; used < STAT_LINES; used++)
        {
            _itemStats[used].SetLabel("");
            _itemStats[used].SetValue("");
        }

        void Show(string label, int value, int? newValue, string unit)
        {
            // A stat is skipped only if it is 0 on both sides, so one that the upgrade introduces
            // still shows, as 0 and its gain. Once four places are taken, the rest of the table is
            // passed over.
            if ((value == 0 && newValue is null or 0) || used == STAT_LINES)
                return;
            var stat = _itemStats[used++];
            stat.SetLabel(label);
            // The values of the four base stats stand below each other.
            stat.SetLabelWidth(label.Length == "PWR:".Length ? SHORT_LABEL_WIDTH : 0);
            // From 12 to 15 this writes "12" and "+3". An equal or lower new value adds nothing,
            // and neither does a missing one, since comparing null with > is false; that also
            // keeps newValue.Value from being read when it is null.
            stat.SetValue(Write(value) + unit, newValue > value ? "+" + Write(newValue.Value - value) : "");
        }
    }
}
