/*
 * Fades a black layer in behind the battlers and out again, and tells through IsDone when the
 * battle may go on. DarkenScreen and LightenScreen only set timers and targets; Update has to run
 * each frame to count the waits, move the colour and work out IsDone. Darkening fades first and
 * waits afterwards, lightening waits first and fades afterwards.
 */
namespace Quillmere;

/// <summary>Dims the ground behind the battlers while a skill is used. The battle waits for it.</summary>
public sealed class ScreenDarkenAnimation : IDisposable
{
    public const float SKILL_DARKEN_LAYER_OPACITY = 0.75f;
    public const float SKILL_SCREEN_DARKEN_DURATION = 0.4f, SKILL_SCREEN_LIGHTEN_DURATION = 0.3f;
    public const float SKILL_SCREEN_PAUSE_AFTER_DARKEN_DURATION = 0.001f, SKILL_SCREEN_PAUSE_BEFORE_LIGHTEN_DURATION = 0.3f;

    /// <summary>Bosses with places of their own stand just behind all of a map's spots, and must stay lit too.</summary>
    internal const int Z = (int)ZLayer.BattleScreenDarkenLayer - GameScreen.Height;

    private readonly Sprite _skillActiveDarkenedLayer = TransitionManager.CreateTransition("Skill Use Darken Layer", Color.Clear, Z);

    private readonly ColorAdjuster _skillActiveDarkener = new() { CurrentColor = Color.Clear };
    private float _pauseBeforeScreenLightenTimeRemaining, _pauseAfterScreenDarkenTimeRemaining;
    private bool _isScreenDarkened;

    public ScreenDarkenAnimation() => _skillActiveDarkenedLayer.Active = false;

    public bool IsDone { get; private set; }

    public void DarkenScreen()
    {
        // Asking again while dark changes nothing, so the fade isn't begun anew.
        if (_isScreenDarkened)
            return;
        _isScreenDarkened = true;
        IsDone = false;
        _skillActiveDarkener.SetColor(Color.Black.WithAlpha(SKILL_DARKEN_LAYER_OPACITY), SKILL_SCREEN_DARKEN_DURATION);
        _pauseAfterScreenDarkenTimeRemaining = SKILL_SCREEN_PAUSE_AFTER_DARKEN_DURATION;
        // Drops a lightening that is still waiting, which would otherwise turn the new darkening
        // back to clear.
        _pauseBeforeScreenLightenTimeRemaining = 0;
    }

    public void LightenScreen()
    {
        if (!_isScreenDarkened)
            return;
        _isScreenDarkened = IsDone = false;
        // Only the wait begins here. Update starts the fade when it has run out, so the ground is
        // clear about 0.3 + 0.3 seconds after this call.
        _pauseBeforeScreenLightenTimeRemaining = SKILL_SCREEN_PAUSE_BEFORE_LIGHTEN_DURATION;
    }

    public void Update()
    {
        if (_pauseBeforeScreenLightenTimeRemaining > 0)
        {
            _pauseBeforeScreenLightenTimeRemaining -= GameTime.DeltaTime;
            // Set before IsDone is worked out below, so the moment between wait and fade doesn't
            // pass for the end.
            if (_pauseBeforeScreenLightenTimeRemaining <= 0)
                _skillActiveDarkener.SetColor(Color.Clear, SKILL_SCREEN_LIGHTEN_DURATION);
        }
        // Looked at before the colour moves on, so this wait can't begin in the update that
        // finishes the fade. However short it is, the full darkness lasts into one more update.
        if (_pauseAfterScreenDarkenTimeRemaining > 0 && !_skillActiveDarkener.IsChangingColor)
            _pauseAfterScreenDarkenTimeRemaining -= GameTime.DeltaTime;
        _skillActiveDarkener.Update();
        _skillActiveDarkenedLayer.Color = _skillActiveDarkener.CurrentColor;
        // A clear layer over the whole screen would still be painted.
        _skillActiveDarkenedLayer.Active = _skillActiveDarkener.CurrentColor.A > 0;
        IsDone = _pauseBeforeScreenLightenTimeRemaining <= 0 && _pauseAfterScreenDarkenTimeRemaining <= 0 && !_skillActiveDarkener.IsChangingColor;
    }

    public void Dispose() => _skillActiveDarkenedLayer.Destroy();
}
