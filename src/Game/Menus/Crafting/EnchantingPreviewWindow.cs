/*
 * Shows two enchantments above each other, the current one and the chosen one, each as a name with
 * two lines of description. SetItem fills both through Description.Show, which takes the text from
 * the item that belongs to the enchantment. If the player knows no enchantment of the tier, the
 * lower half explains where to learn one instead.
 */
namespace Quillmere;

/// <summary>What an accessory is enchanted with, and what would take its place.</summary>
public sealed class EnchantingPreviewWindow : Composite
{
    private const int LINE_HEIGHT = 10, DESCRIPTION_LINES = 2;

    // The scrolls that teach the enchantments describe them, too. They have the same order.
    private const int SCROLL_BEFORE_THE_FIRST = 1174;

    private readonly Window _background;
    private readonly Description _current;
    private readonly Description _new;

    public EnchantingPreviewWindow(int x, int y, int z, int width, int height)
    {
        _background = Own(new Window("Enchantment Info", z - 10 - (int)ZLayer.Menus,
            WindowCorner.HorizontalJoint, WindowCorner.Ririzozuv, WindowCorner.VerticalJoint, WindowCorner.VerticalJoint) { ShowFrameAndBackground = true });
        _background.UpdatePositionAndBounds(x, y, width, height);
        _current = Own(new Description(x + 8, y + 8, z));
        _new = Own(new Description(x + 8, y + 39, z));
    }

    /// <param name="newEnchantment">None while there is nothing to choose.</param>
    /// <param name="tier">Of its place.</param>
    public void SetItem(Enchantment currentEnchantment, Enchantment newEnchantment, int tier)
    {
        _current.Show("Current Enchantment:", currentEnchantment);
        _new.Show(newEnchantment == Enchantment.None ? "" : "New Enchantment:", newEnchantment);
        // Has to follow Show, which would otherwise overwrite the hint with its own lines. It asks
        // what is known, not what can be made, so missing materials do not bring up the hint.
        if (!EnchantingListWindow.KnownOfTier(tier).Any())
            _new.ShowHowToLearn(tier);
    }

    private sealed class Description : Composite
    {
        private readonly LabeledTextBlock _name;
        private readonly TextBlock[] _lines = new TextBlock[DESCRIPTION_LINES];

        internal Description(int x, int y, int z)
        {
            _name = Own(new LabeledTextBlock(x, y, z, "", ""));
            for (int i = 0; i < DESCRIPTION_LINES; i++)
                _lines[i] = Own(new TextBlock(x, y + LINE_HEIGHT * (i + 1), z, ""));
        }

        /// <param name="label">Without one there is nothing to be read.</param>
        internal void Show(string label, Enchantment enchantment)
        {
            _name.SetLabel(label);
            // The label governs only the name. The lines below follow the enchantment, so an
            // unenchanted place keeps its label and name but has no description.
            _name.SetValue(label.Length > 0 ? enchantment.GetDescription() : "");
            // The enum's number is added to the base id: an enchantment with the value 1 is
            // described by item 1175. Changing the order of either the enum or the scrolls would
            // attach the wrong text. A missing item gives no description.
            string[]? description = enchantment == Enchantment.None ? null
                : Database.Items.Find(SCROLL_BEFORE_THE_FIRST + (int)enchantment)?.CraftingMenuDescriptionLines;
            // Both lines are set on each call, with null where there is no text, so none is left
            // from the enchantment before.
            for (int i = 0; i < DESCRIPTION_LINES; i++)
                _lines[i].SetText(description?.ElementAtOrDefault(i));
        }

        internal void ShowHowToLearn(int tier)
        {
            _lines[0].SetText("You know nothing that fits here yet.");
            // This item exists only to turn the tier into its display text; it is not kept.
            _lines[1].SetText("Scrolls of tier {0} teach it.", new EquippableItem { Tier = tier }.TierDisplayText);
        }
    }
}
