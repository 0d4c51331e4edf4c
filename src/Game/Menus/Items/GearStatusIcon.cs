/*
 * Draws one gear slot of an actor: background, item icon, tier text and a mark for a possible
 * upgrade. The constructor places the sprites and ends with Refresh, which reads the actor again.
 * Nothing here watches the actor, so the owner has to call Refresh after the gear or the means to
 * upgrade it change.
 */
namespace Quillmere;

/// <summary>A place for gear: what is worn there, of which tier, and a mark when the party could make something better.</summary>
public sealed class GearStatusIcon : Composite
{
    private const int ICON_WIDTH = 16, ICON_HEIGHT = 11;

    private readonly GameActor _actor;
    private readonly ItemType _itemSlot;
    private readonly Sprite _icon;
    private readonly Sprite _plusIcon;
    private readonly TextBlock _tier;

    public GearStatusIcon(int x, int y, int z, GameActor actor, ItemType slot)
    {
        _actor = actor;
        _itemSlot = slot;
        var background = ResourceUtility.LoadTexture("Icons", "ItemSlotBackground");
        Own(SpriteUtility.CreateSprite(x, y, z, background, name: "Gear Slot"));
        // Centres the 16 by 11 icon on the background, one pixel lower. A background of 20 by 17
        // gives offsets of 2 and 3 + 1 = 4. A texture that didn't load counts as size 0.
        _icon = Own(SpriteUtility.CreateSprite(
            x + ((background?.Width ?? 0) - ICON_WIDTH) / 2, y + ((background?.Height ?? 0) - ICON_HEIGHT) / 2 + 1, z + 1, ItemIcons.Empty, name: "Gear"));
        var plus = ResourceUtility.LoadTexture("Icons", "PlusIcon");
        _plusIcon = Own(SpriteUtility.CreateSprite(x - (plus?.Width ?? 0) / 2 + 14, y - (plus?.Height ?? 0) / 2 + 1, z + 2, plus, name: "Upgrade Mark"));
        // The text is centred on x + 1 whatever its width: a width of 10 starts it at x - 4.
        _tier = Own(new TextBlock(width => x + 1 - width / 2, y + 12, z + 2, "",
            GameFont.GetColor(SystemColor.ColorCritical), GameFontType.OutlinedMenuText, noTextShadow: true));
        Refresh();
    }

    public void Refresh()
    {
        var item = _actor.GetEquippedItem(_itemSlot);
        _tier.SetText(item?.TierDisplayText);
        _icon.Active = item != null;
        _icon.Cell = ItemIcons.Of(item);
        // Decided apart from the worn item, so an empty slot can carry the mark too.
        _plusIcon.Active = _actor.CanUpgrade(_itemSlot);
    }
}
