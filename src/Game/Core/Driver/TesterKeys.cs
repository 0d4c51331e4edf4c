/*
 * Turns the keys of test builds into play speed, bug reports and language tools. ServeBetaKeys and
 * ServeLanguageTesters are separate entry points that read the keys going down in the current
 * frame, so both depend on being called regularly. Both ignore their keys while a modal form is
 * open. The language tools stay shut until ListenForLqaCombo has seen the whole digit sequence,
 * and then stay open for the life of this object.
 */
namespace Quillmere;

/// <summary>The keys of test builds: speed, bug reports, and the tools of those who test the languages.</summary>
internal sealed class TesterKeys(GameManager manager, GameInput input)
{
    private const int TESTERS_PLAY_SPEED = 4, HIGHEST_PLAY_SPEED = 10;
    /// <summary>
    /// Counted up from F1, so this relies on the function keys having consecutive codes.
    /// </summary>
    private const int F1 = Key.F1, F2 = F1 + 1, F3 = F1 + 2, F4 = F1 + 3, F5 = F1 + 4;

    // Typed digit by digit.
    private static readonly int[] LQA_COMBO = [7, 3, 9, 1, 5];

    private bool _listeningForLqaCombo;
    private int _nextLqaComboKey;
    /// <summary>
    /// Set while the speed button is held, so that its release resets the speed just once and a
    /// speed chosen on the keypad is otherwise left alone.
    /// </summary>
    private bool _speedUpToggled;

    /// <summary>Language testers' tools are unlocked.</summary>
    internal bool LqaEnabled { get; private set; }

    /// <returns>False when the game stands still this frame.</returns>
    internal bool ServeBetaKeys()
    {
        PlayerSettings.ThroughButtonEnabled = true;
        if (PlayerSettings.ShowingBugReport)
            return false;
        // An open form takes the keys, but unlike the bug report it doesn't make this method
        // report a standstill.
        if (ModalForm.IsAnyOpen)
            return true;
        if (input.KeyDown(F5))
        {
            PlayerSettings.ShowBugReportModal("", "");
            return false;
        }
        // Either the button is held for speed, or each press switches: 4 goes to 1, and any other
        // speed, such as 7, goes to 4.
        if (!PlatformSettings.DebugSpeedTogglesWhenPressed)
            ChangePlaySpeed();
        else if (input.IsTriggered(GameButton.DebugSpeed))
            manager.PlaySpeed = manager.PlaySpeed == TESTERS_PLAY_SPEED ? 1 : TESTERS_PLAY_SPEED;
        return true;
    }

    internal void ServeLanguageTesters()
    {
        if (ModalForm.IsAnyOpen)
            return;
        ListenForLqaCombo();
        if (!LqaEnabled)
            return;
        if (input.KeyDown(F1))
            Speak(Language.English);
        else if (input.KeyDown(F2))
            Speak(Language.Japanese);
        else if (input.KeyDown(F3))
        {
            Localization.ReimportLocalizationFile();
            TextBlock.RefreshAllText();
            ButtonTooltip.RefreshAllTooltips();
        }
        else if (input.KeyDown(F4) && PlayerSettings.PlaythroughCurrentlyActive)
        {
            PlayerSettings.ShowingLqaTools = true;
            LqaTools.ShowModal();
        }
    }

    private void ChangePlaySpeed()
    {
        if (input.KeyDown(Key.KeypadPlus))
            manager.PlaySpeed = Math.Min(manager.PlaySpeed + 1, HIGHEST_PLAY_SPEED);
        else if (input.KeyDown(Key.KeypadMinus))
            manager.PlaySpeed = Math.Max(manager.PlaySpeed - 1, 1);
        else if (input.IsPressed(GameButton.DebugSpeed))
        {
            manager.PlaySpeed = TESTERS_PLAY_SPEED;
            _speedUpToggled = true;
        }
        else if (_speedUpToggled)
        {
            // Release goes back to 1, not to the speed before: 7 becomes 4 while held, then 1.
            _speedUpToggled = false;
            manager.PlaySpeed = 1;
        }
    }

    private static void Speak(Language language)
    {
        CustomSettings.Language = language;
        Localization.SetLanguage(language);
    }

    private void ListenForLqaCombo()
    {
        if (!_listeningForLqaCombo)
        {
            _listeningForLqaCombo = DigitWentDown(LQA_COMBO[0]);
            _nextLqaComboKey = 1;
            return;
        }
        // Frames without a new key don't break the sequence, so there is no time limit between
        // digits.
        if (input.GetAllKeysDown().Count == 0)
            return;
        // A wrong key ends the attempt and isn't itself tried as a first digit; that needs another
        // press.
        if (!DigitWentDown(LQA_COMBO[_nextLqaComboKey]))
        {
            _listeningForLqaCombo = false;
            return;
        }
        if (++_nextLqaComboKey < LQA_COMBO.Length)
            return;
        _listeningForLqaCombo = false;
        LqaEnabled = PlayerSettings.InvulnerabilityEnabled = true;
        Logging.LogMessage("LQA mode enabled");
    }

    /// <summary>
    /// Takes the digit row or the keypad. Digit 7 gives '0' + 7, the character code of '7'.
    /// </summary>
    private bool DigitWentDown(int digit) => input.KeyDown('0' + digit) || input.KeyDown(Key.Keypad0 + digit);
}
