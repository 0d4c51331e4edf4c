using Quillmere.Workshop.Icons;

namespace Quillmere.Workshop.Data;

internal static class Item
{
    private const int BATTLE_LINES = 4;

    /// <summary>An item that says the same on every screen.</summary>
    /// <param name="icon">A name from the sheet of item icons.</param>
    public static EquippableItem New(Phrasebook book, int id, ItemType type, string name, string icon, string says)
    {
        var (column, row) = ItemSheet.Cell(icon);
        string[] lines = book.Lines(says);
        return new EquippableItem
        {
            Id = id,
            ItemType = type,
            Name = book.Text(name),
            SpriteColumn = column,
            SpriteRow = row,
            ItemMenuDescriptionLines = lines,
            ShopMenuDescriptionLines = lines,
            CraftingMenuDescriptionLines = lines,
            BattleDescriptionLines = type == ItemType.Medicine ? lines.Resize(BATTLE_LINES, "") : [],
        };
    }

    /// <summary>Shops and the bag add a line that says what it is good for.</summary>
    public static void SayUse(this EquippableItem item, Phrasebook book, string use) =>
        item.ItemMenuDescriptionLines = item.ShopMenuDescriptionLines = [.. item.ItemMenuDescriptionLines, book.Text(use)];
}
