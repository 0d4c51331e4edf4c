/*
 * Runs two things side by side: a tint with its saturation, which others read from TintColor and
 * TintSaturation, and a black and a white cover that hide the picture. Set chooses between them by
 * the colour it is given. Each runs on ColorAdjusters that Update moves on while they are
 * changing. The tint's progress and the cover in force are also written to the save data, from
 * which Load restores them.
 */
namespace Quillmere;

/// <summary>
/// The tint of everything on the screen: half grey leaves the picture as it is. Beside it scripts fade the picture to
/// black and to white; that leaves the tint alone.
/// </summary>
internal sealed class ScreenTint(GameScreen screen)
{
    private const int BRIGHTEST = 200;

    // Its alpha is the saturation.
    private readonly ColorAdjuster _tint = new() { CurrentColor = Color.Neutral };

    private readonly Sprite _black = MakeCover("Transition - black screen fade out", ZLayer.BlackedOutScreen);
    private readonly Sprite _white = MakeCover("Transition - white screen fade out", ZLayer.WhitedOutScreen);
    private readonly ColorAdjuster _blackness = new() { CurrentColor = Color.Clear };
    /// <summary>
    /// White from the start, so that only the opacity changes in a fade and it doesn't pass through
    /// grey.
    /// </summary>
    private readonly ColorAdjuster _whiteness = new() { CurrentColor = Color.White.WithAlpha(0) };

    internal Color TintColor { get; private set; } = Color.Neutral;

    internal float TintSaturation { get; private set; } = 1;

    private ScreenSaveData Data => screen.Data;

    internal void Set(int r, int g, int b, int s, int tenths)
    {
        float duration = tenths / 10f;
        // Pure black and full white aren't tints but fades, and they leave the tint as it was.
        if ((r, g, b) == (0, 0, 0))
            FadeOut(ScreenFade.Black, duration);
        else if (r >= BRIGHTEST && g >= BRIGHTEST && b >= BRIGHTEST)
            FadeOut(ScreenFade.White, duration);
        else
        {
            // A tint with red from 1 to 199 also lifts a black or white cover, in the same time as
            // the tint takes.
            if (r is > 0 and < BRIGHTEST)
                FadeIn(duration);
            // Here 200 is full and 100 is half: 100, 100, 100 with a strength of 100 gives half
            // grey at full saturation, which changes nothing.
            _tint.SetColor(new Color(r / 200f, g / 200f, b / 200f, Math.Clamp(s / 100f, 0, 1)), duration);
            UpdateScreenTint();
        }
    }

    internal void Reset()
    {
        _tint.SetColor(Color.Neutral, 0);
        UpdateScreenTint();
    }

    internal void Clear()
    {
        Reset();
        Data.FadedTo = ScreenFade.None;
        Cover(ScreenFade.None, 0);
    }

    /// <summary>
    /// FadedTo and the covers' colours are kept, so Reapply can bring the covers back as they were.
    /// </summary>
    internal void Hide() => _black.Active = _white.Active = false;

    internal T LookThrough<T>(Func<T> look)
    {
        var (isBlack, isWhite) = (_black.Active, _white.Active);
        Hide();
        var seen = look();
        (_black.Active, _white.Active) = (isBlack, isWhite);
        return seen;
    }

    internal void Reapply()
    {
        _black.Active = _white.Active = true;
        // Under a tint that isn't at either end in red, a cover still in force is lifted at once.
        if (TintColor.R is > 0 and < 1)
            FadeIn(0);
    }

    private static Sprite MakeCover(string name, ZLayer layer) => TransitionManager.CreateTransition(name, Color.Clear, (int)layer);

    private void UpdateScreenTint()
    {
        _tint.Update();
        // The alpha of the adjuster is the saturation, so it is handed out separately and the tint
        // itself goes out opaque. The save data keeps the two together.
        TintColor = _tint.CurrentColor.WithAlpha(1);
        TintSaturation = _tint.CurrentColor.A;
        Data.TintColor = _tint.CurrentColor;
        Data.TintTarget = _tint.TargetColor;
        Data.TintTimeRemaining = _tint.TimeRemaining;
    }

    private void FadeOut(ScreenFade fade, float duration)
    {
        Data.FadedTo = fade;
        // Both are needed, since going from black to white lowers one cover while the other rises.
        _black.Active = _white.Active = true;
        Cover(fade, duration);
    }

    private void FadeIn(float duration)
    {
        // Without a fade in force there is nothing to lift, and a running change of the covers
        // isn't started over.
        if (Data.FadedTo == ScreenFade.None)
            return;
        Data.FadedTo = ScreenFade.None;
        Cover(ScreenFade.None, duration);
    }

    private void Cover(ScreenFade fade, float duration)
    {
        _blackness.SetColor(Color.Black.WithAlpha(fade == ScreenFade.Black ? 1 : 0), duration);
        _whiteness.SetColor(Color.White.WithAlpha(fade == ScreenFade.White ? 1 : 0), duration);
        // Update passes over colours that aren't changing, so a cover set without a duration has
        // to be painted here.
        UpdateFadeOutColors();
    }

    private void UpdateFadeOutColors()
    {
        _whiteness.Update();
        _blackness.Update();
        _white.Color = _whiteness.CurrentColor;
        _black.Color = _blackness.CurrentColor;
    }

    internal void Update()
    {
        if (_tint.IsChangingColor)
            UpdateScreenTint();
        if (_blackness.IsChangingColor || _whiteness.IsChangingColor)
            UpdateFadeOutColors();
    }

    internal void Load()
    {
        var (current, target, time) = (Data.TintColor, Data.TintTarget, Data.TintTimeRemaining);
        // First jumps to the saved colour, then sets out from there for the target. A tint saved
        // with 2 seconds to go takes those 2 seconds after loading.
        _tint.SetColor(current, 0);
        _tint.SetColor(target, time);
        UpdateScreenTint();
        // Only the goal of a fade is saved, not its progress, so one that was half done is
        // complete after loading.
        Cover(Data.FadedTo, 0);
    }
}
