using System.Text.Json.Serialization;

namespace Quillmere;

/// <summary>
/// The settings file. Its keys are the names of these fields in this order, the misspelt one included; files from
/// earlier versions must go on working.
/// </summary>
public sealed class SavedInputConfig
{
    public bool FirstLaunch;
    public int MapScrollSpeed;
    public int MasterVolume;
    public int MusicVolume;
    public int AmbientVolume;
    public int SoundEffectsVolume;
    public SavedInputMapping[] InputMappings = [];
    public bool EnableTouchInput;
    public bool AnchorTouchJoystick;
    public bool HideTouchJoystick;
    public bool HideTouchButtons;
    public bool EnableTouchForOk;
    public bool EpilogueUnlocked;
    public AspectRatio ForcedAspectRatio = AspectRatio.Automatic;
    public int FlashItensity;
    public bool DisableWeather;
    public bool DisablePixelPerfect;
    public bool FastBattleAnimations;
    public HighlightColor HighlightColor;
    public bool ColorblindMode;
    public bool ShowTutorialMessages;
    public bool HasMigratedToVersion103;
    public bool HasSelectedLanguage;
    public Language Language;
    public GamepadLayoutType DisplayButtons;
    public GamepadConfiguration[] GamepadConfigurations = [];

    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)]
    public bool FullScreen;

    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public GamepadLayoutType? PadSigns;

    /// <summary>Those of the device that was used last, whatever the player wanted to see.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public GamepadLayoutType? SignsInHand;
}

/// <summary>What the player bound to one logical button.</summary>
public sealed class SavedInputMapping
{
    public GameButton GameButton;
    public GamepadButton[] GamepadButtons = [];
    public int[] KeyboardKeys = [];
}
