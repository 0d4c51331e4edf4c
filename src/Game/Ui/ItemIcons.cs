namespace Quillmere;

/// <summary>The small pictures of everything that can be carried.</summary>
public static class ItemIcons
{
    /// <summary>A place where a picture would be.</summary>
    public static Cell? Empty => Cut(EquippableItem.EmptyIconRect);

    /// <summary>None for no item.</summary>
    public static Cell? Of(EquippableItem? item) => item == null ? null : Cut(item.SpriteRect);

    private static Cell? Cut(Rect area) => ResourceUtility.LoadTexture("Icons", "ItemIcons") is { } sheet ? new Cell(sheet, area) : null;
}
