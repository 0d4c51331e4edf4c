namespace Quillmere;

/// <summary>Everything the player can set, for the whole game at once.</summary>
public static class CustomSettings
{
    /// <summary>What the player chose.</summary>
    public static AspectRatio ForcedAspectRatio { get; set; } = AspectRatio.Automatic;

    /// <summary>What the picture has now.</summary>
    public static AspectRatio CurrentAspectRatio { get; set; }

    public static int MapScrollSpeed { get; set; } = 7;

    public static int MasterVolume { get; set; } = 75;

    public static int MusicVolume { get; set; } = 100;

    public static int AmbientVolume { get; set; } = 75;

    public static int SoundEffectsVolume { get; set; } = 100;

    /// <summary>In quarters of the full strength.</summary>
    public static int FlashIntensity { get; set; } = 4;

    public static bool ColorblindMode { get; set; }

    public static bool ShowTutorialMessages { get; set; } = true;

    public static bool AnchorTouchJoystick { get; set; } = true;

    public static bool HideTouchJoystick { get; set; }

    public static bool HideTouchButtons { get; set; }

    /// <summary>A tap on the screen counts as <see cref="GameButton.Action"/>.</summary>
    public static bool EnableTouchForOk { get; set; } = true;

    public static bool DisablePixelPerfect { get; set; }

    public static bool DisableWeather { get; set; }

    public static GamepadLayoutType DisplayButtons { get; set; } = GamepadLayoutType.Keyboard;

    public static bool FastBattleAnimations { get; set; }

    public static HighlightColor HighlightColor { get; set; } = HighlightColor.Blue;

    public static bool EpilogueUnlocked { get; set; }

    /// <summary>There was no settings file when the game started.</summary>
    public static bool FirstLaunch { get; set; }

    public static bool HasSelectedLanguage { get; set; }

    public static Language Language { get; set; } = Language.English;

    public static bool HasMigratedToVersion103 { get; set; }
}
