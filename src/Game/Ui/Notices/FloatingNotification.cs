/*
 * Shows a text, with an icon if there is one, above a character and follows it. The constructor
 * starts the fade; each Update places the parts anew, lifts them while they are fully opaque and
 * disposes the notice once the fade has gone. ScreenPosition stays fixed and sets how many places
 * higher than the lowest notice it stands.
 */
namespace Quillmere;

/// <summary>A notice over someone's head that rises a little and ends by itself.</summary>
public sealed class FloatingNotification : Composite, IStackedNotice
{
    private const float FADE_OUT_SECONDS = 0.5f;
    private const float AMOUNT_TO_MOVE_UPWARDS = 3;
    private const float UPWARD_VELOCITY = 1.2f;
    private const int ABOVE_HEAD = 10, GAP = 4;
    private const int ICON_Z = (int)ZLayer.FloatingNotifications + 1;

    // As high as the pictures of items, so that notices without one don't lie on each other.
    private const int LEAST_HEIGHT = 11;

    private readonly GameCharacter _figure;
    private readonly Sprite? _icon;
    private readonly TextBlock _text;
    private readonly NoticeFade _fade = new(NoticeFade.FADE_IN_SECONDS, NoticeFade.DISPLAY_TIME, FADE_OUT_SECONDS);
    private readonly int _iconWidth, _iconHeight;
    private float _yOffset;
    /// <summary>
    /// Set by UpdatePosition and read by the function that gives the text its x.
    /// </summary>
    private int _left;

    /// <param name="quantity">Said when there are several.</param>
    public FloatingNotification(GameCharacter figure, string text, Cell? icon, int quantity, int screenPosition)
    {
        _figure = figure;
        ScreenPosition = screenPosition;
        // Localized here because the quantity is added to the finished words; the text block must
        // then not localize them again.
        string shown = Localization.Localize(text);
        if (quantity > 1)
            shown += " x" + quantity.ToString(PlayerSettings.CultureInfo);
        if (icon != null)
        {
            (_iconWidth, _iconHeight) = ((int)icon.Width, (int)icon.Height);
            _icon = Own(SpriteUtility.CreateSprite(0, 0, ICON_Z, icon, name: "Icon"));
        }
        _text = Own(new TextBlock(_ => _left + _iconWidth + 1, 0, ICON_Z + 1, shown, Color.White, GameFontType.FloatingText, doNotLocalize: true));
        _fade.Begin();
        // Needs the icon's size and the text's width, so both parts have to exist by now.
        UpdatePosition();
        ApplyOpacity();
    }

    public int ScreenPosition { get; }

    public void Update()
    {
        if (Disposed)
            return;
        UpdatePosition();
        // At 1.2 a second the full 3 are reached in 2.5 seconds, which is just the display time.
        // It doesn't rise while it fades in.
        if (_fade.Opacity >= 1)
            _yOffset = Math.Min(_yOffset + UPWARD_VELOCITY * GameTime.DeltaTime, AMOUNT_TO_MOVE_UPWARDS);
        if (!_fade.Update())
            return;
        if (_fade.HasGone)
            Dispose();
        else
            ApplyOpacity();
    }

    private void UpdatePosition()
    {
        _left = _figure.ScreenX - (_iconWidth + _text.TextWidth) / 2;
        int head = _figure.ScreenY - (_figure.Sprite?.SpriteHeight ?? 0) - ABOVE_HEAD;
        // With the head at 58, an icon 16 high and place 1, the top is 58 - (16 + 4) = 38 before
        // any rise; without an icon it is 58 - (11 + 4) = 43.
        int top = head - (int)_yOffset - ScreenPosition * (Math.Max(_iconHeight, LEAST_HEIGHT) + GAP);
        _icon?.Position = SpriteUtility.WorldPosition(_left, top, _iconHeight);
        _text.Y = top + 3;
    }

    private void ApplyOpacity()
    {
        _text.Opacity = (int)(_fade.Opacity * 255);
        _icon?.Color = Color.White.WithAlpha(_fade.Opacity);
    }
}
