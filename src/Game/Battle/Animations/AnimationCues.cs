/*
 * Fires the timings of an animation frame and carries a target flash through its two legs: to the
 * flash colour, then back to _startingColor. Run remembers nothing, so it should be called once
 * for each frame entered, while Update has to come every game frame to move the flash. Stop is for
 * an animation that ends before its flash does.
 */
namespace Quillmere;

/// <summary>What happens with single frames of an animation: a sound, a flash, a shake.</summary>
/// <param name="targets">Who flashes when the target does.</param>
internal sealed class AnimationCues(GameScreen screen, AnimationTiming[] timings, IColorable[] targets, bool muteAudio)
{
    private const float FLASH_FADE_IN_TIME = 0.083f, FLASH_FADE_OUT_TIME = 0.3f, STRONGEST_FLASH = 31;
    private const int SHAKE = 2, SHAKE_POWER = 1, SHAKE_SPEED = 5;
    private const float SHAKE_TIME = 0.5f;

    private readonly ColorAdjuster _targetFlash = new();
    private Color _startingColor;
    private bool _flashPendingFadeOut;

    public bool IsFlashing => _targetFlash.IsChangingColor;

    /// <param name="frame">Counted from 0.</param>
    public void Run(int frame)
    {
        // Timings count from 1: frame 0 fires those with FrameIndex 1.
        foreach (var timing in timings)
            if (timing.FrameIndex == frame + 1)
                Run(timing);
    }

    public void Update()
    {
        if (!IsFlashing)
            return;
        _targetFlash.Update();
        Paint(_targetFlash.CurrentColor);
        // Only the end of the first leg passes here. The flag is cleared below, so the end of the
        // way back starts nothing more.
        if (IsFlashing || !_flashPendingFadeOut)
            return;
        _flashPendingFadeOut = false;
        _targetFlash.SetColor(_startingColor, FLASH_FADE_OUT_TIME);
    }

    /// <summary>Nobody keeps the colour of half a flash.</summary>
    public void Stop()
    {
        // Only paints; _targetFlash still counts as changing, so a later Update would tint the
        // targets again.
        if (IsFlashing)
            Paint(_startingColor);
    }

    private void Run(AnimationTiming timing)
    {
        if (!muteAudio && timing.SoundEffect.name is not ("" or Music.OFF))
            AudioInterface.PlaySound(timing.SoundEffect);
        if (timing.FlashScope == FlashScope.Screen)
            screen.NewFlashOnce(timing.FlashRed, timing.FlashGreen, timing.FlashBlue, timing.FlashPower, FLASH_FADE_IN_TIME);
        else if (timing.FlashScope == FlashScope.Target && targets.Length > 0)
            FlashTargets(timing);
        if (timing.ScreenShake == SHAKE && GameScene.CurrentSceneType == GameSceneType.Battle)
            screen.ShakeScreen(SHAKE_POWER, SHAKE_SPEED, waitForShakeToComplete: false, SHAKE_TIME);
    }

    // One fade serves them all, and leads them back to the colour of the first.
    private void FlashTargets(AnimationTiming timing)
    {
        // A flash that cuts into another keeps the colour noted by the first.
        if (!IsFlashing)
            _startingColor = targets[0].RestingColor;
        // With no duration this sets where the fade begins, and the next call where it goes.
        _targetFlash.SetColor(targets[^1].Color, 0);
        _targetFlash.SetColor(new Color(Channel(timing.FlashRed), Channel(timing.FlashGreen), Channel(timing.FlashBlue)), FLASH_FADE_IN_TIME);
        _flashPendingFadeOut = true;

        // Power sets the distance from the middle, 0.5: at power 31 the values 0 and 31 give 0 and
        // 1, at power 0 both give 0.5.
        float Channel(int value) => (value / STRONGEST_FLASH - 0.5f) * timing.FlashPower / STRONGEST_FLASH + 0.5f;
    }

    private void Paint(Color color)
    {
        // Alpha stays each target's own, so a flash doesn't undo its transparency.
        foreach (var target in targets)
            target.Color = color.WithAlpha(target.Color.A);
    }
}
