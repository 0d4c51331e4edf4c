/*
 * Draws the names of the modes on the left of the shop, with a band of light on the current one.
 * ShopMenu calls Show when mode or focus changes, and Pulse on each update while a mode is being
 * chosen; once among the goods, the band keeps the light it had.
 */
using static Quillmere.ShopMenuText;

namespace Quillmere;

/// <summary>What one can do at a counter. A band of light lies on what the cursor is on.</summary>
internal sealed class ShopModes : Composite
{
    private const int Z = (int)ZLayer.Menus;
    private const int FIRST_Y = 42, DISTANCE = 50;
    private const int NAME_Z = Z + 5, CHOSEN_NAME_Z = Z + 98;
    private const int BAND_X = 2, BAND_Y = 28, BAND_WIDTH = 78, BAND_HEIGHT = 35;
    private const float LEAST_LIGHT = 0.05f, MOST_LIGHT = 0.2f, PULSE_DURATION = 1;

    private readonly TextBlock[] _names;
    private readonly Sprite _band;
    private readonly Sprite _shade;
    private readonly ColorAdjuster _light = new();

    internal ShopModes()
    {
        Own(Window.CreatePanel(0, 15, 82, 189, zOffset: -1, topRight: WindowCorner.HorizontalJoint,
            bottomLeft: WindowCorner.VerticalJoint, bottomRight: WindowCorner.VerticalJoint));
        // The order must match the numbers of ShopMode, by which Show finds the current name.
        _names = [.. ((string[])[BuyHeader, SellHeader, BuybackHeader]).Select((name, i) =>
            Own(new TextBlock(8, FIRST_Y + DISTANCE * i, NAME_Z, name, font: GameFontType.MenuHeader)))];
        // Comes before the band, which takes its first colour from here.
        _light.SetColor(Color.White.WithAlpha(LEAST_LIGHT), 0);
        _band = Own(TransitionManager.CreateAlphaWindow(BAND_X, BAND_Y, BAND_WIDTH, BAND_HEIGHT, _light.CurrentColor, Z + 99));
        _shade = Own(ShopCounter.CreateShade(BAND_X, BAND_WIDTH, 185));
    }

    /// <param name="isChosen">The player has begun to do it.</param>
    internal void Show(ShopMode mode, bool isChosen)
    {
        for (int i = 0; i < _names.Length; i++)
        {
            bool isCurrent = i == (int)mode;
            _names[i].SetColor(GameFont.GetColor(isCurrent ? SystemColor.Highlight : SystemColor.ColorDefault));
            // The shade lies at 95: the chosen name is lifted over it to 98 and stays bright,
            // while the others are darkened.
            _names[i].Z = isCurrent && isChosen ? CHOSEN_NAME_Z : NAME_Z;
        }
        // For mode 2 the band's y is 28 + 50 * 2 = 128, and the name's is 142.
        _band.Position = SpriteUtility.WorldPosition(BAND_X, BAND_Y + DISTANCE * (int)mode, BAND_HEIGHT);
        _shade.Active = isChosen;
    }

    internal void Pulse()
    {
        // When one change is done, the next heads for the other end. The exact comparison works
        // because the target was set from the same constant.
        if (!_light.IsChangingColor)
            _light.SetColor(Color.White.WithAlpha(_light.TargetColor.A == LEAST_LIGHT ? MOST_LIGHT : LEAST_LIGHT), PULSE_DURATION);
        _light.Update();
        _band.Color = _light.CurrentColor;
    }
}
