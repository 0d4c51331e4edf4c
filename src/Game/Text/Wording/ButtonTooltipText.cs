/*
 * Supplies the short captions that tell what a button does at the moment, from plain answers to
 * shopping, crafting, saving and browsing. The captions carry no input logic: one that speaks of
 * holding is true only while the code that reads the button asks for a hold. None has a slot to
 * fill, so they can be shown as they are.
 */
namespace Quillmere;

/// <summary>What the buttons do, beside their signs.</summary>
public static class ButtonTooltipText
{
    public const string No = "No";
    public const string Cancel = "Cancel";
    public const string Back = "Back";
    public const string Yes = "Yes";
    public const string Purchase = "Purchase";
    /// <summary>
    /// Differs from Purchase in telling the player that a short press is not enough; the two must
    /// not be swapped.
    /// </summary>
    public const string HoldToPurchase = "Hold to Purchase";
    public const string HoldToCraft = "Hold to Craft";
    public const string PurchaseItem = "Purchase Item";
    public const string SellItem = "Sell Item";
    public const string Confirm = "Confirm";
    public const string Upgrade = "Upgrade";
    public const string CraftItem = "Craft Item";
    public const string SelectPlaythrough = "Select Playthrough";
    public const string LoadGame = "Load Game";
    public const string SaveGame = "Save Game";
    public const string OpenMenu = "Open Menu";
    public const string SelectVampireProphecyPainting = "Select Painting";
    public const string Previous = "Previous";
    public const string Next = "Next";
    public const string PreviousCategory = "Previous Category";
    public const string NextCategory = "Next Category";
    public const string Select = "Select";
    public const string Continue = "ContinuePrompt";
    public const string ViewOptions = "View Options";
    public const string ViewCraftingMaterials = "View Your Materials";
    public const string BrowseItems = "Browse Items";
    public const string MoreInformation = "More Info";
    /// <summary>
    /// The shorter partner of MoreInformation, matching LessInformation in length and form.
    /// </summary>
    public const string MoreInformation2 = "More";
    public const string LessInformation = "Less";
    public const string HoldToZoom = "Hold to Zoom";
    public const string OtherMap = "Other Map";
}
