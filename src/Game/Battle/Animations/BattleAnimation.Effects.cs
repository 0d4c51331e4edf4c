/*
 * Fires the timings that belong to the current Frame and leads a target flash there and back.
 * RunEffects starts things; UpdateTargetFlash moves the flash on, and both meet in _targetFlash,
 * _startingColor and _flashPendingFadeOut. RunEffects keeps no record of what it fired, so a
 * second call in the same Frame repeats it all.
 */
namespace Quillmere;

/// <summary>What happens with single frames: a sound, a flash, a shake.</summary>
public partial class BattleAnimation
{
    private const float FLASH_FADE_IN_TIME = 0.083f, FLASH_FADE_OUT_TIME = 0.3f, STRONGEST_FLASH = 31;
    private const int SHAKE = 2, SHAKE_POWER = 1, SHAKE_SPEED = 5;
    private const float SHAKE_TIME = 0.5f;

    private readonly bool _muteAudio;
    private readonly IColorable[] _targetSprites;
    private readonly ColorAdjuster _targetFlash = new();
    private Color _startingColor;
    private bool _flashPendingFadeOut;

    private void RunEffects()
    {
        // FrameIndex counts from 1, Frame from one less: index 3 fires at Frame 2.
        foreach (var timing in _animation.FrameTimings)
            if (timing.FrameIndex == Frame + 1)
                Run(timing);
    }

    private void Run(AnimationTiming timing)
    {
        // Sound, flash and shake are tested apart, so one timing can bring all three; muting takes
        // away only the sound.
        if (!_muteAudio && timing.SoundEffect.name is not ("" or Music.OFF))
            AudioInterface.PlaySound(timing.SoundEffect);
        if (timing.FlashScope == FlashScope.Screen)
            _screen.NewFlashOnce(timing.FlashRed, timing.FlashGreen, timing.FlashBlue, timing.FlashPower, FLASH_FADE_IN_TIME);
        else if (timing.FlashScope == FlashScope.Target && _targetSprites.Length > 0)
            FlashTargets(timing);
        if (timing.ScreenShake == SHAKE && GameScene.CurrentSceneType == GameSceneType.Battle)
            _screen.ShakeScreen(SHAKE_POWER, SHAKE_SPEED, waitForShakeToComplete: false, SHAKE_TIME);
    }

    // One fade serves them all, and leads them back to the colour that the first one had.
    private void FlashTargets(AnimationTiming timing)
    {
        // Read only while no flash runs. In the middle of one, Color is a tint, and the targets
        // would be led back to that.
        if (!_targetFlash.IsChangingColor)
            _startingColor = _targetSprites[0].Color;
        _targetFlash.SetColor(_targetSprites[^1].Color, 0);
        _targetFlash.SetColor(new Color(Channel(timing.FlashRed), Channel(timing.FlashGreen), Channel(timing.FlashBlue)), FLASH_FADE_IN_TIME);
        _flashPendingFadeOut = true;

        // Lower power pulls both ends towards 0.5: at power 15 the value 31 gives about 0.74 and 0
        // about 0.26.
        float Channel(int value) => (value / STRONGEST_FLASH - 0.5f) * timing.FlashPower / STRONGEST_FLASH + 0.5f;
    }

    private void UpdateTargetFlash()
    {
        if (!_targetFlash.IsChangingColor)
            return;
        _targetFlash.Update();
        foreach (var target in _targetSprites)
            target.Color = _targetFlash.CurrentColor.WithAlpha(target.Color.A);
        // The flag tells the two legs apart: set, the flash colour was just reached and the way
        // back begins; cleared, the flash is over.
        if (_targetFlash.IsChangingColor || !_flashPendingFadeOut)
            return;
        _flashPendingFadeOut = false;
        _targetFlash.SetColor(_startingColor, FLASH_FADE_OUT_TIME);
    }
}
