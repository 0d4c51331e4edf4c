/*
 * Builds the picture of one recipe material: its icon with held and needed amounts, its name, and
 * to its left the smaller displays of what it is made from. The constructor reads the view model
 * once and creates every part from it, so changed amounts need a new instance. It first picks the
 * main colour, then stops early if there is nothing to draw on the left, and otherwise looks up
 * the positions by the number of submaterials.
 */
namespace Quillmere;

/// <summary>A material of a recipe and, to its left, what it can be made of itself.</summary>
public sealed class RecipeTreeComponentDisplay : Composite
{
    private const float SUBMAT_SCALE = 0.5f;

    // By their number: where they stand beside their material, and where their names do. More than two have no room for names.
    private static readonly ((int X, int Y) Display, (int X, int Y)? Name)[][] PLACES =
    [
        [],
        [((-60, 5), (-46, 4))],
        [((-60, -5), (-46, -5)), ((-60, 15), (-46, 14))],
        [((-60, -5), null), ((-44, -5), null), ((-52, 15), null)],
        [((-60, -5), null), ((-44, -5), null), ((-60, 15), null), ((-44, 15), null)],
    ];

    public RecipeTreeComponentDisplay(int x, int y, int z, CraftingComponentViewModel component)
    {
        // Amounts that subcrafts supply count towards the need. With 5 needed, 3 held and 2
        // provided, 5 < 5 is false and the colour is ColorHeal; with only 1 provided, 4 < 5 gives
        // red. With 5 held and none provided it stays the default.
        int provided = component.QuantityProvidedFromSubcrafts;
        var color = component.QuantityHeldToBeConsumed + provided < component.QuantityNeeded ? SystemColor.Red
            : provided > 0 ? SystemColor.ColorHeal
            : SystemColor.ColorDefault;
        Own(new CraftingMenuResourceDisplay(x, y, z, component.Icon, Write(component.QuantityInInventory), "/" + Write(component.QuantityNeeded), 1, color));
        Own(new TextBlock(x + 24, y + 2, z, component.Name));

        var submats = component.Submats;
        if (submats.Count == 0)
            return;
        string line = submats.Count == 1 ? "CraftingMenuSubmatsLineSingleMat" : "CraftingMenuSubmatsLineDoubleMat";
        Own(SpriteUtility.CreateSprite(x - 46, y, z, ResourceUtility.LoadTexture("Menus", line), name: line, scale: 0.5f));
        // PLACES has rows for 0 to 4 submaterials, so a count of 5 or more would index past its
        // end. Such a material keeps its connecting line but gets no displays beside it.
        if (submats.Count >= PLACES.Length)
            return;
        for (int i = 0; i < submats.Count; i++)
        {
            var (display, name) = PLACES[submats.Count][i];
            Own(GetResourceDisplay(x + display.X, y + display.Y, z, submats[i]));
            if (name is { } place)
                Own(new TextBlock(x + place.X, y + place.Y, z, submats[i].Name, font: GameFontType.SmallMono));
        }
    }

    /// <summary>
    /// A need of zero is written as "-/-" in the default colour instead of comparing amounts.
    /// </summary>
    private static CraftingMenuResourceDisplay GetResourceDisplay(int x, int y, int z, CraftingSubComponentViewModel submat) => submat.QuantityNeeded == 0
        ? new(x, y, z, submat.Icon, "-/-", "", SUBMAT_SCALE, SystemColor.ColorDefault)
        : new(x, y, z, submat.Icon, Write(submat.QuantityInInventory), "/" + Write(submat.QuantityNeeded), SUBMAT_SCALE,
            submat.QuantityHeldToBeConsumed < submat.QuantityNeeded ? SystemColor.Red : SystemColor.ColorDefault);

    private static string Write(int number) => number.ToString(PlayerSettings.CultureInfo);
}
