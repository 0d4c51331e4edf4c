/*
 * Supplies the wording of the settings: tabs, labels of the options, names of the choices and
 * messages about saving and chat. Labels that stand before a value end in a colon, while the
 * choices do not, so a label and its choice can be joined with just a blank. The texts neither
 * read nor store a setting.
 */
namespace Quillmere;

/// <summary>The settings.</summary>
public static class SettingsMenuText
{
    public const string TabLabelGeneral = "GeneralMenuLabel";
    public const string TabLabelVideo = "VideoMenuLabel";
    public const string TabLabelControls = "ControlsMenuLabel";
    public const string TabLabelAudio = "AudioMenuLabel";
    public const string TabLabelInput = "InputMenuLabel";
    public const string LabelColorblindMode = "Colorblind Mode:";
    public const string LabelDifficultyMode = "Difficulty Mode:";
    public const string LabelShowTutorials = "Show Tutorials:";
    public const string LabelFlashIntensity = "Flash Intensity:";
    /// <summary>
    /// Low and High name the two ends of the range, not steps of their own.
    /// </summary>
    public const string FlashIntensityMinimum = "Low";
    public const string FlashIntensityMaximum = "High";
    public const string AspectRatio16x9 = "16:9";
    public const string AspectRatio16x10 = "16:10";
    public const string AspectRatio4x3 = "4:3";
    /// <summary>
    /// Stands beside the fixed ratios as a choice without numbers, so code that splits a choice at
    /// the colon must treat it apart.
    /// </summary>
    public const string AspectRatioAutomatic = "Automatic";
    public const string LabelAspectRatio = "Aspect Ratio:";
    public const string LabelDisplayButtons = "Display Buttons:";
    public const string InputTypeKeyboard = "Keyboard";
    public const string InputTypeSwitch = "Switch";
    public const string InputTypePlaystation = "Playstation";
    public const string InputTypeXbox = "Xbox";
    public const string NotWritten = "Failed to save the settings.";
    /// <summary>
    /// Has no colon because it names an action to carry out, not an option with a value.
    /// </summary>
    public const string LabelResetControls = "Restore Default Controls";
    public const string LabelTouchJoystickPosition = "Touch Joystick Position:";
    public const string TouchJoystickAnchoredPosition = "Anchored";
    public const string TouchJoystickFollowFingerPosition = "Follow Finger";
    /// <summary>
    /// Worded as hiding, so "on" means the joystick is gone. LabelHideTouchButtons works the same
    /// way, whereas EnableTouchForOk is worded as allowing.
    /// </summary>
    public const string LabelHideTouchJoystick = "Hide Touch Joystick:";
    public const string LabelHideTouchButtons = "Hide Touch Buttons:";
    public const string EnableTouchForOk = "Enable Tap for OK:";
    public const string LabelMasterVolume = "Master Volume:";
    public const string LabelAmbientVolume = "Ambient Volume:";
    public const string LabelMusicVolume = "Music Volume:";
    public const string LabelSoundEffectsVolume = "Sound Effects Volume:";
    public const string ChatConnecting = "Looking for the chat…";
    public const string ChatMissing = "The chat isn't there. Polls wait.";
}
