/*
 * Joins a background sprite and a text block to one NoticeFade, whose opacity drives both.
 * ShowNotification sets the words and starts the fade; Update must then be called regularly to
 * carry it through, and ApplyOpacity copies each change to both parts.
 */
namespace Quillmere;

/// <summary>A dark band across the upper screen with one line of text. It goes by itself and can be shown again.</summary>
public sealed class BannerNotification : Composite, IDisposableGameElement
{
    private const float FADE_OUT_SECONDS = 0.5f;
    private const float DARKNESS = 0.75f;
    private const int TOP = 45, HEIGHT = 40, TEXT_Y = 62;

    private readonly Sprite _bannerBackground;
    private readonly TextBlock _text;
    private readonly NoticeFade _fade = new(NoticeFade.FADE_IN_SECONDS, NoticeFade.DISPLAY_TIME, FADE_OUT_SECONDS);

    public BannerNotification()
    {
        _bannerBackground = Own(TransitionManager.CreateAlphaWindow(GameScreen.MinPossibleScreenX, TOP,
            GameScreen.MaxPossibleWidth, HEIGHT, z: (int)ZLayer.BannerNotifications));
        _text = Own(new TextBlock(TextBlock.Centred, TEXT_Y, (int)ZLayer.BannerNotifications + 2, "",
            Color.White, noTextShadow: true));
        // The fade hasn't begun and its opacity is 0, so the band starts out invisible.
        ApplyOpacity();
    }

    public void ShowNotification(string text, params string[] parameters)
    {
        SetText(text, parameters);
        // A band that is still partly there comes back from its present opacity instead of from 0.
        _fade.Begin();
    }

    /// <summary>Changes the words only.</summary>
    public void SetText(string text, params string[] parameters)
    {
        _text.SetText(text, parameters);
        ApplyOpacity();
    }

    public void Update()
    {
        if (_fade.Update())
            ApplyOpacity();
    }

    private void ApplyOpacity()
    {
        // Half faded, the text has opacity 127 of 255 and the band an alpha of 0.375.
        _text.Opacity = (int)(_fade.Opacity * 255);
        _bannerBackground.Color = Color.Black.WithAlpha(_fade.Opacity * DARKNESS);
    }
}
