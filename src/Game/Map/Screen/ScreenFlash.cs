/*
 * Lays two coloured covers over the screen, one for each kind of flash, and changes their opacity
 * as time goes by. The flash of scripts counts down in the screen's save data, while its full
 * length and strength stay in fields here. The flare runs on a ColorAdjuster: it rises to its
 * colour, then is sent back to transparent. Update moves both on and switches off a cover that has
 * finished.
 */
namespace Quillmere;

/// <summary>
/// Two kinds of flash. Scripts flash the screen at once and let it fade, once or again and again; the animations of skills
/// let it flare up and die down. Players who don't like that turn both down. Colours and strength go from 0 to 31.
/// </summary>
internal sealed class ScreenFlash(GameScreen screen)
{
    private const float BRIGHTEST_FLASH = 31, MAX_FLASH_INTENSITY = 4, FLASH_FADE_OUT_DURATION = 0.3f;

    private readonly Sprite _screenFlash = FlashCover();
    private readonly Sprite _newScreenFlash = FlashCover();
    private readonly ColorAdjuster _flashColorAdjuster = new() { CurrentColor = Color.Clear };
    private float _flashStrength;
    private int _flashLength;

    private ScreenSaveData Data => screen.Data;

    internal void Once(int r, int g, int b, int s, int tenths)
    {
        var data = Data;
        (data.FlashRed, data.FlashGreen, data.FlashBlue) = (r, g, b);
        data.FlashCurrentLevel = s;
        data.IsFlashContinuous = false;
        // At least one tenth, so that the length UpdateFlashColor divides by isn't zero. Length
        // and time left are counted in updates, not seconds.
        data.FlashTimeRemaining = _flashLength = Math.Max(tenths, 1) * GameInterpreter.UPDATES_PER_TENTH;
        _flashStrength = s / BRIGHTEST_FLASH;
        // Painting at once already uses up one update, so the flash starts one step below its full
        // strength.
        UpdateFlashColor();
        _screenFlash.Active = true;
    }

    internal void Begin(int r, int g, int b, int s, int tenths)
    {
        Once(r, g, b, s, tenths);
        // Must come after Once, which resets it.
        Data.IsFlashContinuous = true;
    }

    internal void End()
    {
        // The cover itself goes with the next Update, which finds no time left.
        Data.FlashTimeRemaining = 0;
        Data.IsFlashContinuous = false;
    }

    internal void FlareUp(int r, int g, int b, int s, float fadeInDuration)
    {
        _flashColorAdjuster.SetColor(new Color(r / BRIGHTEST_FLASH, g / BRIGHTEST_FLASH, b / BRIGHTEST_FLASH, s / BRIGHTEST_FLASH), fadeInDuration);
        _newScreenFlash.Active = true;
        UpdateNewFlashColor();
    }

    internal void Clear()
    {
        var data = Data;
        data.FlashRed = data.FlashGreen = data.FlashBlue = data.FlashCurrentLevel = 0;
        End();
        _flashColorAdjuster.SetColor(Color.Clear, 0);
        _screenFlash.Active = _newScreenFlash.Active = false;
    }

    internal T LookThrough<T>(Func<T> look)
    {
        // Either cover may be off already, so the state of each is put back rather than both being
        // switched on.
        var (flashes, flares) = (_screenFlash.Active, _newScreenFlash.Active);
        _screenFlash.Active = _newScreenFlash.Active = false;
        var seen = look();
        (_screenFlash.Active, _newScreenFlash.Active) = (flashes, flares);
        return seen;
    }

    private static Sprite FlashCover()
    {
        var cover = TransitionManager.CreateTransition("Screen Flash", Color.Clear, (int)ZLayer.ScreenFlash);
        cover.Material = Material.AlphaBlend;
        cover.Active = false;
        return cover;
    }

    /// <summary>
    /// The player's setting scales only the opacity: at 4 it is left whole, at 2 an alpha of 0.5
    /// becomes 0.25, and at 0 nothing is seen.
    /// </summary>
    private static void Paint(Sprite flash, Color color) =>
        flash.SetTint(color.WithAlpha(color.A * CustomSettings.FlashIntensity / MAX_FLASH_INTENSITY), 1);

    internal void Update()
    {
        if (_flashColorAdjuster.IsChangingColor)
            UpdateNewFlashColor();
        if (Data.FlashTimeRemaining > 0)
            UpdateFlashColor();
        else
            _screenFlash.Active = false;
    }

    /// <summary>
    /// Call it only with time left, because the level is divided by it.
    /// </summary>
    private void UpdateFlashColor()
    {
        var data = Data;
        // Written to saves; nothing depends on it.
        data.FlashCurrentLevel -= data.FlashCurrentLevel / data.FlashTimeRemaining;
        // A repeating flash starts over instead of reaching zero. With a length of 6 it shows 5,
        // 4, 3, 2 and 1 sixths of its strength, then 5 again.
        if (--data.FlashTimeRemaining <= 0 && data.IsFlashContinuous)
            data.FlashTimeRemaining = _flashLength - 1;
        Paint(_screenFlash, new Color(data.FlashRed / BRIGHTEST_FLASH, data.FlashGreen / BRIGHTEST_FLASH, data.FlashBlue / BRIGHTEST_FLASH,
            _flashStrength * data.FlashTimeRemaining / _flashLength));
    }

    private void UpdateNewFlashColor()
    {
        _flashColorAdjuster.Update();
        var color = _flashColorAdjuster.CurrentColor;
        Paint(_newScreenFlash, color);
        if (_flashColorAdjuster.IsChangingColor)
            return;
        // Comes here twice for a flare: at its peak, where alpha is above 0 and the way down
        // begins in the same colour, and at the end, where alpha is 0 and the cover is switched
        // off.
        if (color.A > 0)
            _flashColorAdjuster.SetColor(color.WithAlpha(0), FLASH_FADE_OUT_DURATION);
        else
            _newScreenFlash.Active = false;
    }
}
