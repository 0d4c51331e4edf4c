namespace Quillmere;

/// <summary>A notice in a frame of its own at the edge of the screen, with a picture and a number if it needs them. It ends by itself.</summary>
public sealed class Notification : Composite, IStackedNotice
{
    private const float DISPLAY_TIME_LONG_DURATION = 5;
    private const float FADE_OUT_SECONDS = 0.75f;
    private const int TEXT_Y = 7;

    private readonly Window _background;
    private readonly Sprite? _icon;
    private readonly TextBlock _text;
    private readonly TextBlock _iconCornerText;
    private readonly NoticeFade _fade;
    private readonly int _iconWidth;

    /// <param name="z">The sorting order of its frame.</param>
    /// <param name="iconCornerText">Stands behind the text.</param>
    /// <param name="longDuration">For what takes longer to read.</param>
    /// <param name="textParameters">What fills the {0} of the text.</param>
    public Notification(int x, int y, int z, int height, string text, Cell? icon, string iconCornerText, int screenPosition, bool longDuration,
        params string[] textParameters)
    {
        ScreenPosition = screenPosition;
        _iconWidth = (int)(icon?.Width ?? 0);
        _text = Own(new TextBlock(x + _iconWidth + 6, y + TEXT_Y, z + 2, ""));
        _text.SetText(text, textParameters);
        _iconCornerText = Own(new TextBlock(_ => x + _iconWidth + _text.TextWidth + 16,
            y + TEXT_Y, z + 2, iconCornerText, font: GameFontType.OutlinedMenuText));
        _background = Own(Window.CreateBox("Background", x - 2, y, FrameWidth, height, z, backgroundOpacity: 255));
        if (icon != null)
            _icon = SpriteUtility.CreateSprite(x + 4, y + 4, z + 1, icon, _background.WindowNode, "Icon");
        _fade = new NoticeFade(NoticeFade.FADE_IN_SECONDS, longDuration ? DISPLAY_TIME_LONG_DURATION : NoticeFade.DISPLAY_TIME, FADE_OUT_SECONDS);
        _fade.Begin();
        ApplyOpacity();
    }

    public int ScreenPosition { get; }

    private int FrameWidth => _iconWidth + _text.TextWidth + _iconCornerText.TextWidth + 22;

    public void Update()
    {
        // The player has chosen another language meanwhile.
        if (!Disposed && _background.Width != FrameWidth)
            _background.UpdatePositionAndBounds(_background.X, _background.Y, FrameWidth, _background.Height);
        if (Disposed || !_fade.Update())
            return;
        if (_fade.HasGone)
            Dispose();
        else
            ApplyOpacity();
    }

    private void ApplyOpacity()
    {
        int opacity = (int)(_fade.Opacity * 255);
        _background.Opacity = opacity;
        _text.Opacity = opacity;
        _iconCornerText.Opacity = opacity;
        _icon?.Color = Color.White.WithAlpha(_fade.Opacity);
    }
}
