/*
 * Shows two stone icons with the number held of each. The numbers are read from the player's bag
 * only in Show, which has to be called again after a purchase or a change of owner.
 */
namespace Quillmere;

/// <summary>How many stones there are in the bag for somebody's skills: to upgrade them, and to augment them.</summary>
internal sealed class SkillStones : Composite
{
    private const int Z = (int)ZLayer.Menus + 3;
    private const int Y = 211, UPGRADE_X = 264, AUGMENTATION_X = 292, COUNT_X = 9;

    private readonly Sprite _upgradeIcon;
    private readonly TextBlock _upgradeCount;
    private readonly TextBlock _augmentationCount;

    /// <summary>
    /// The upgrade icon starts empty because it depends on the owner's class, while the
    /// augmentation icon never changes and needs no field.
    /// </summary>
    internal SkillStones()
    {
        (_upgradeIcon, _upgradeCount) = Add(UPGRADE_X, null);
        (_, _augmentationCount) = Add(AUGMENTATION_X, ResourceUtility.LoadTexture("Icons", "SpecSkillStone"));

        (Sprite Icon, TextBlock Count) Add(int x, Texture? icon) =>
            (Own(SpriteUtility.CreateSprite(x, Y, Z, icon, name: "Stone")), Own(new TextBlock(x + COUNT_X, Y, Z, "")));
    }

    internal void Show(GameActor owner)
    {
        var icon = ClassProfile.Of(owner.BaseClass).UpgradeStoneIcon?.Whole;
        _upgradeIcon.Cell = icon;
        // Follows the picture's height, so it is set with each new icon; a missing one counts as
        // 0.
        _upgradeIcon.Position = SpriteUtility.WorldPosition(UPGRADE_X, Y, icon?.Height ?? 0);
        _upgradeCount.SetText(Held(owner.UpgradeStone));
        _augmentationCount.SetText(Held(GameActor.AUGMENTATION_STONE));

        static string Held(int stone) => MainData.PlayerData.TotalOfItem(stone).ToString(PlayerSettings.CultureInfo);
    }
}
