/*
 * Draws a word in a one-pixel frame and runs a callback when Update finds a touch inside it.
 */
namespace Quillmere;

/// <summary>A framed word to be touched.</summary>
internal sealed class TapControl : Composite
{
    private const int UNITS_PER_PIXEL = 2;

    private readonly Rect _bounds;
    private readonly TextBlock _text;
    private readonly Sprite[] _borders;
    private readonly Action _onTap;

    /// <param name="language">What the word is written in, whichever the game speaks.</param>
    public TapControl(int x, int y, int z, int width, int height, string text, Language language, Action onTap)
    {
        _bounds = new Rect(x, y, width, height);
        _onTap = onTap;
        string word = Localization.Localize(text, false, language);
        var lettering = GameFont.FontsOf(language)[GameFontType.MenuHeader];
        // The measure is halved into pixels: a word of 80 units is 40 wide, and in a frame of 100
        // it starts 30 from the left edge.
        int wordWidth = (int)lettering.Font.Measure(word, lettering.FontSize) / UNITS_PER_PIXEL;
        // The word is already in the wanted language, so the block must not localize it again.
        _text = Own(new TextBlock(x + (width - wordWidth) / 2, y + height / 2 - 3, z, word, GameFont.GetColor(SystemColor.Highlight),
            GameFontType.MenuHeader, noTextShadow: true, doNotLocalize: true));
        _text.ForceLanguage(language);
        _borders =
        [
            Line(x, y, width, 1),
            Line(x + width - 1, y, 1, height),
            Line(x, y, 1, height),
            Line(x, y + height - 1, width, 1),
        ];

        Sprite Line(int lineX, int lineY, int lineWidth, int lineHeight) =>
            Own(TransitionManager.CreateAlphaWindow(lineX, lineY, lineWidth, lineHeight, Color.Black, z));
    }

    public void Update()
    {
        foreach (var touch in GameInput.Instance.InputManager.GetTouches())
        {
            var place = Camera.Main!.WorldAt(touch) * SpriteUtility.PIXELS_PER_UNIT;
            // World places count upwards and the bounds downwards, so y is turned over: on a
            // screen 240 high, 200 up is 40 down.
            if (!_bounds.Contains(place.X, GameScreen.Height - place.Y))
                continue;
            foreach (var border in _borders)
                border.Color = GameFont.GetColor(SystemColor.Highlight);
            // The return after it keeps a second finger in the frame from calling it twice in one
            // update.
            _onTap();
            return;
        }
    }
}
