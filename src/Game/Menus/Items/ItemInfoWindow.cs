/*
 * Fills a panel with an item's icon, name, tier, description and up to four of its stats. The
 * constructor creates a fixed set of text blocks, and SetItem reuses them for each item, so
 * everything left over from the previous one has to be overwritten or blanked. Describe fills the
 * description rows and ShowStats walks the STATS table, whose order decides which stats get the
 * four places.
 */
namespace Quillmere;

/// <summary>Describes an item: what it is, what it is good for and what it changes. Its owner puts a frame behind it.</summary>
public sealed class ItemInfoWindow : Composite
{
    private const int LINE_HEIGHT = 10, SHORT_LABEL_WIDTH = 20;
    private const int DESCRIPTION_LINES = 4, STAT_LINES = 4;

    /// <summary>
    /// The item's tier is the index. Tier 0 has no label.
    /// </summary>
    private static readonly string[] TIERS = ["", ItemMenuText.Tier1Label, ItemMenuText.Tier2Label, ItemMenuText.Tier3Label, ItemMenuText.Tier4Label];

    // The first four that the item changes are shown.
    private static readonly (string Label, Func<EquippableItem, int> Value, bool IsPercentage, Func<ItemType, bool> IsShownFor)[] STATS =
    [
        (StatusMenuText.PhysicalDamageLabel, static item => item.Damage, false, static type => type is ItemType.Weapon or ItemType.Offhand),
        (StatusMenuText.PhysicalDefenseLabel, static item => item.PhysicalDefense, false, ProtectsBody),
        (StatusMenuText.MagicalDefenseLabel, static item => item.MagicalDefense, false, ProtectsBody),
        (StatusMenuText.PowerStatAbbreviatedLabel, static item => item.Power, false, Always),
        (StatusMenuText.DefenseStatAbbreviatedLabel, static item => item.Defense, false, Always),
        (StatusMenuText.AgilityStatAbbreviatedLabel, static item => item.Agility, false, Always),
        (StatusMenuText.WisdomStatAbbreviatedLabel, static item => item.Wisdom, false, Always),
        ("Critical Rate:", static item => item.CriticalHitRate, true, Always),
        ("Critical Power:", static item => item.CriticalHitMultiplier, true, Always),
        (StatusMenuText.BlockRateLabel, static item => item.BlockRate, true, Always),
        (StatusMenuText.BlockStrengthLabel, static item => item.BlockStrength, true, Always),
        (StatusMenuText.DodgeRateLabel, static item => item.DodgeRate, true, Always),
        (StatusMenuText.SpeedLabel, static item => item.Speed, false, Always),
        (StatusMenuText.MpRegenLabel, static item => item.MpRegen, false, Always),
    ];

    private readonly Sprite _itemIcon;
    private readonly TextBlock _itemName;
    private readonly TextBlock _tierLabel;
    private readonly TextBlock[] _itemDescriptionLines = new TextBlock[DESCRIPTION_LINES];
    private readonly LabeledTextBlock[] _itemStats = new LabeledTextBlock[STAT_LINES];

    public ItemInfoWindow(int x, int y, int z, int width)
    {
        // Subtracting the icon's height keeps its lower edge at y + 16, level with the name.
        _itemIcon = Own(SpriteUtility.CreateSprite(x + 7, y + 16 - EquippableItem.ITEM_ICON_HEIGHT, z + 2, ItemIcons.Empty, name: "Item"));
        _itemName = Own(new TextBlock(x + 26, y + 8, z, "", GameFont.GetColor(SystemColor.ColorCritical)));
        // Right-aligned: the start moves left with the width of the text, so it ends 8 pixels
        // before the panel's edge.
        _tierLabel = Own(new TextBlock(textWidth => x + width - 8 - textWidth, y + 8, z, "", GameFont.GetColor(SystemColor.ColorCritical)));
        for (int i = 0; i < DESCRIPTION_LINES; i++)
            _itemDescriptionLines[i] = Own(new TextBlock(x + 8, y + 22 + LINE_HEIGHT * i, z, ""));
        // In two columns. The upper row is that of the last line of description.
        for (int i = 0; i < STAT_LINES; i++)
            _itemStats[i] = Own(new LabeledTextBlock(x + 8 + i / 2 * (width / 2), y + 52 + LINE_HEIGHT * (i % 2), z, "", ""));
    }

    /// <param name="item">None hides the whole description.</param>
    /// <param name="descriptionLines">Those that were written for this screen.</param>
    public void SetItem(EquippableItem? item, string[]? descriptionLines = null)
    {
        // With no item the old contents stay in the hidden blocks; the next item overwrites them
        // before they matter.
        Visible = item != null;
        if (item == null)
            return;
        _itemIcon.Cell = ItemIcons.Of(item);
        _itemName.SetText(item.Name);
        _tierLabel.SetText(TierOf(item));
        Describe(item, descriptionLines ?? []);
        ShowStats(item);
    }

    /// <summary>
    /// A tier outside the table gives an empty label instead of an index error.
    /// </summary>
    internal static string TierOf(EquippableItem item) => item.Tier > 0 && item.Tier < TIERS.Length ? TIERS[item.Tier] : "";

    private static bool Always(ItemType type) => true;

    private static bool ProtectsBody(ItemType type) => type is ItemType.Offhand or ItemType.Armor or ItemType.Helm;

    private void Describe(EquippableItem item, string[] lines)
    {
        // Relics show at most two lines of their description, other items up to four. Fewer lines
        // than that are fine, as the loop blanks the remaining blocks.
        int shown = Math.Min(lines.Length, item.ItemType == ItemType.Relic ? 2 : DESCRIPTION_LINES);
        for (int i = 0; i < DESCRIPTION_LINES; i++)
            _itemDescriptionLines[i].SetText(i < shown ? lines[i] : "", SystemColor.ColorDefault);
        // Has to come after the loop, which would otherwise blank it. It goes into the last row
        // when there are two or more description lines and into the third when there are none or
        // one, and replaces what stood there.
        if (!string.IsNullOrWhiteSpace(item.SpecialStatDescription))
            _itemDescriptionLines[lines.Length > 1 ? 3 : 2].SetText(item.SpecialStatDescription, SystemColor.ColorHeal);
    }

    private void ShowStats(EquippableItem item)
    {
        int used = 0;
        foreach (var (label, getValue, isPercentage, isShownFor) in STATS)
        {
            int value = getValue(item);
            // Unchanged stats and those that don't suit the item type take up no place. Once four
            // are shown the rest are passed over, so moving a row of STATS up gives it precedence.
            if (value == 0 || !isShownFor(item.ItemType) || used == STAT_LINES)
                continue;
            var stat = _itemStats[used++];
            stat.SetLabel(label);
            // The values of the four base stats stand below each other.
            stat.SetLabelWidth(label.Length == "PWR:".Length ? SHORT_LABEL_WIDTH : 0);
            // Negative numbers bring their own sign, so only the plus is added: 5 becomes "+5", or
            // "+5%" for a percentage, and -3 stays "-3".
            stat.SetValue(string.Create(PlayerSettings.CultureInfo, $"{(value > 0 ? "+" : "")}{value}{(isPercentage ? "%" : "")}"));
            stat.SetValueColor(GameFont.GetColor(value > 0 ? SystemColor.ColorHeal : SystemColor.Red));
        }
        // Blanks the places this item doesn't need, which may still hold stats of the item before
        // it.
        for (; used < STAT_LINES; used++)
        {
            _itemStats[used].SetLabel("");
            _itemStats[used].SetValue("");
        }
    }
}
