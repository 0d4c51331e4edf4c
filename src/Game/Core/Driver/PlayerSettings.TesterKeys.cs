/*
 * Gives testers hotkeys that are polled once per call, and keeps the flags that say which of their
 * forms is open. ServeBetaKeys handles the bug report and the play speed, and its result tells the
 * caller whether the frame goes on. ServeLanguageTesters passes typed digits to a small state
 * machine and obeys its F keys only once the whole combo has set LqaEnabled. Both look at
 * ShowingBugReport and ShowingLqaTools, so that F4 and F5 don't open one form over the other.
 */
namespace Quillmere;

public static partial class PlayerSettings
{
    private const int TESTERS_PLAY_SPEED = 4, HIGHEST_PLAY_SPEED = 10;
    /// <summary>
    /// F2 to F5 are reckoned from F1, which holds only while Key numbers the function keys in a
    /// row.
    /// </summary>
    private const int F1 = Key.F1, F2 = F1 + 1, F3 = F1 + 2, F4 = F1 + 3, F5 = F1 + 4;

    // Typed digit by digit.
    private static readonly int[] LQA_COMBO = [7, 3, 9, 1, 5];

    private static bool _listeningForLqaCombo;
    private static int _nextLqaComboKey;
    private static bool _speedUpToggled;

    /// <summary>Language testers' tools are unlocked.</summary>
    public static bool LqaEnabled { get; private set; }

    /// <summary>The player's next step may switch walking through walls on or off.</summary>
    public static bool ThroughButtonEnabled { get; set; }

    /// <summary>Cleared by the form when it closes. Until then the game stands still.</summary>
    public static bool ShowingBugReport { get; set; }

    /// <summary>Cleared by the form when it closes. Until then the game gets no input.</summary>
    public static bool ShowingLqaTools { get; set; }

    /// <summary>Someone is on the way.</summary>
    public static bool PlaythroughCurrentlyActive => MainData.PlayerData.Party.Length > 0;

    public static void ShowBugReportModal(string title, string description)
    {
        if (ShowingBugReport)
            return;
        // Raised before the form opens, so that further calls are dropped until the form clears
        // it.
        ShowingBugReport = true;
        BugReportHandler.ShowBugReportModal(title, description);
    }

    /// <returns>False when the game stands still this frame.</returns>
    private static bool ServeBetaKeys()
    {
        ThroughButtonEnabled = true;
        if (ShowingBugReport)
            return false;
        if (_gameInput.KeyDown(F5) && !ShowingLqaTools)
        {
            ShowBugReportModal("", "");
            return false;
        }
        if (!PlatformSettings.DebugSpeedTogglesWhenPressed)
            ChangePlaySpeed();
        else if (_gameInput.IsTriggered(GameButton.DebugSpeed))
            _gameManager.PlaySpeed = _gameManager.PlaySpeed == TESTERS_PLAY_SPEED ? 1 : TESTERS_PLAY_SPEED;
        return true;
    }

    private static void ChangePlaySpeed()
    {
        if (_gameInput.KeyDown(Key.KeypadPlus))
            _gameManager.PlaySpeed = Math.Min(_gameManager.PlaySpeed + 1, HIGHEST_PLAY_SPEED);
        else if (_gameInput.KeyDown(Key.KeypadMinus))
            _gameManager.PlaySpeed = Math.Max(_gameManager.PlaySpeed - 1, 1);
        else if (_gameInput.IsPressed(GameButton.DebugSpeed))
        {
            _gameManager.PlaySpeed = TESTERS_PLAY_SPEED;
            _speedUpToggled = true;
        }
        else if (_speedUpToggled)
        {
            // Clearing the flag makes this run once after the button is let go, so a speed chosen
            // on the keypad isn't reset in each frame. From 7, holding the button gives 4 and
            // letting go gives 1, not 7.
            _speedUpToggled = false;
            _gameManager.PlaySpeed = 1;
        }
    }

    private static void ServeLanguageTesters()
    {
        ListenForLqaCombo();
        if (!LqaEnabled)
            return;
        if (_gameInput.KeyDown(F1))
            Speak(Language.English);
        else if (_gameInput.KeyDown(F2))
            Speak(Language.Japanese);
        else if (_gameInput.KeyDown(F3))
        {
            Localization.ReimportLocalizationFile();
            TextBlock.RefreshAllText();
            ButtonTooltip.RefreshAllTooltips();
        }
        else if (_gameInput.KeyDown(F4) && !ShowingLqaTools && !ShowingBugReport && PlaythroughCurrentlyActive)
        {
            ShowingLqaTools = true;
            LqaTools.ShowModal();
        }
    }

    private static void Speak(Language language)
    {
        CustomSettings.Language = language;
        Localization.SetLanguage(language);
    }

    private static void ListenForLqaCombo()
    {
        if (!_listeningForLqaCombo)
        {
            _listeningForLqaCombo = DigitWentDown(LQA_COMBO[0]);
            _nextLqaComboKey = 1;
            return;
        }
        // A frame without a new key leaves the attempt as it is, so digits may be typed slowly.
        if (_gameInput.GetAllKeysDown().Count == 0)
            return;
        if (!DigitWentDown(LQA_COMBO[_nextLqaComboKey]))
        {
            // A wrong key only ends the attempt. It isn't also tried as the first digit, which has
            // to come in a later frame.
            _listeningForLqaCombo = false;
            return;
        }
        // The index starts at 1 after the first digit. The fifth raises it to 5, the length, and
        // the tools are unlocked.
        if (++_nextLqaComboKey < LQA_COMBO.Length)
            return;
        _listeningForLqaCombo = false;
        LqaEnabled = InvulnerabilityEnabled = true;
        Logging.LogMessage("LQA mode enabled");
    }

    /// <summary>
    /// For 7 this asks for the character '7', code 55, or the key seven after Keypad0.
    /// </summary>
    private static bool DigitWentDown(int digit) => _gameInput.KeyDown('0' + digit) || _gameInput.KeyDown(Key.Keypad0 + digit);

    private static void ForgetTesters()
    {
        _listeningForLqaCombo = _speedUpToggled = false;
        _nextLqaComboKey = 0;
        LqaEnabled = ThroughButtonEnabled = ShowingBugReport = ShowingLqaTools = false;
    }
}
