namespace Quillmere;

/// <summary>Everything the player can set, for the whole game at once, and the pads that the game knows by name.</summary>
public static class CustomSettings
{
    private const int MAP_SCROLL_SPEED = 7;

    private static bool _colorblindMode;
    private static bool _showTutorialMessages;
    private static Language _language;

    /// <summary>What the player chose.</summary>
    public static AspectRatio ForcedAspectRatio { get; set; }

    /// <summary>What the picture has now.</summary>
    public static AspectRatio CurrentAspectRatio { get; set; }

    public static int MapScrollSpeed { get; set; }

    public static int MasterVolume { get => AudioInterface.OverallVolumeLevel; set => AudioInterface.OverallVolumeLevel = value; }

    public static int MusicVolume { get => AudioInterface.MusicVolumeLevel; set => AudioInterface.MusicVolumeLevel = value; }

    public static int AmbientVolume { get => AudioInterface.AmbientVolumeLevel; set => AudioInterface.AmbientVolumeLevel = value; }

    public static int SoundEffectsVolume { get => AudioInterface.SoundEffectsVolumeLevel; set => AudioInterface.SoundEffectsVolumeLevel = value; }

    /// <summary>In quarters of the full strength.</summary>
    public static int FlashIntensity { get; set; }

    public static bool ColorblindMode
    {
        get => _colorblindMode;
        set
        {
            _colorblindMode = value;
            MainData.TogglePersistentSwitches();
        }
    }

    public static bool ShowTutorialMessages
    {
        get => _showTutorialMessages;
        set
        {
            _showTutorialMessages = value;
            MainData.TogglePersistentSwitches();
        }
    }

    /// <summary>The on-screen joystick stays at home instead of coming to the finger.</summary>
    public static bool AnchorTouchJoystick { get; set; }

    public static bool HideTouchJoystick { get; set; }

    public static bool HideTouchButtons { get; set; }

    /// <summary>A tap on the screen counts as <see cref="GameButton.Action"/>.</summary>
    public static bool EnableTouchForOk { get; set; }

    public static bool DisablePixelPerfect { get; set; }

    public static bool DisableWeather { get; set; }

    /// <summary>Whose signs all button prompts show now.</summary>
    public static GamepadLayoutType DisplayButtons { get; set; }

    /// <summary>What the player wants to see whenever he uses a pad. None: what stands on it.</summary>
    public static GamepadLayoutType? PadSigns { get; set; }

    public static bool FastBattleAnimations { get; set; }

    public static HighlightColor HighlightColor { get; set; }

    public static bool EpilogueUnlocked { get; set; }

    /// <summary>There was no settings file when the game started.</summary>
    public static bool FirstLaunch { get; set; }

    public static bool HasSelectedLanguage { get; set; }

    public static Language Language
    {
        get
        {
            if (_language is Language.None or Language.RawText)
                _language = PlatformSettings.DefaultLanguage;
            return _language;
        }
        set => _language = value;
    }

    /// <summary>Whether this player's choice of <see cref="DisablePixelPerfect"/> was made since the builds differ in it.</summary>
    public static bool HasMigratedToVersion103 { get; set; }

    /// <summary>Pads that the game has always known.</summary>
    public static List<GamepadConfiguration> DefaultGamepadConfigurations => KnownGamepads.List();

    /// <summary>Pads that the player's settings file knows.</summary>
    public static List<GamepadConfiguration> GamepadConfigurations { get; } = [];

    /// <summary>The player wants to read this language from now on.</summary>
    public static void SelectLanguage(Language language)
    {
        Language = language;
        HasSelectedLanguage = true;
        Localization.SetLanguage(language);
    }

    /// <summary>The game was started for the first time, or its settings are lost.</summary>
    public static void SetInitialSettings()
    {
        FirstLaunch = true;
        HasMigratedToVersion103 = true;
        if (!HasSelectedLanguage)
            Language = PlatformSettings.DefaultLanguage;
        RestoreDefaultSettings();
    }

    public static void RestoreDefaultSettings()
    {
        ForcedAspectRatio = AspectRatio.Automatic;
        MapScrollSpeed = MAP_SCROLL_SPEED;
        MasterVolume = 75;
        MusicVolume = 100;
        AmbientVolume = 75;
        SoundEffectsVolume = 100;
        FlashIntensity = 4;
        ColorblindMode = false;
        ShowTutorialMessages = true;
        AnchorTouchJoystick = true;
        HideTouchJoystick = false;
        HideTouchButtons = false;
        EnableTouchForOk = true;
        DisablePixelPerfect = PlatformSettings.PixelPerfectDefaultsToDisabled;
        DisableWeather = false;
        DisplayButtons = PlatformSettings.DefaultDisplayButtons;
        PadSigns = null;
        FastBattleAnimations = false;
        HighlightColor = HighlightColor.Blue;
    }

    public static void LoadFromSavedConfig(SavedInputConfig config)
    {
        FirstLaunch = config.FirstLaunch;
        MapScrollSpeed = config.MapScrollSpeed;
        MasterVolume = config.MasterVolume;
        MusicVolume = config.MusicVolume;
        AmbientVolume = config.AmbientVolume;
        SoundEffectsVolume = config.SoundEffectsVolume;
        AnchorTouchJoystick = config.AnchorTouchJoystick;
        HideTouchJoystick = config.HideTouchJoystick;
        HideTouchButtons = config.HideTouchButtons;
        EnableTouchForOk = config.EnableTouchForOk;
        EpilogueUnlocked = config.EpilogueUnlocked;
        ForcedAspectRatio = PlatformSettings.IncludeLimitedVideoSettings ? AspectRatio.Automatic : config.ForcedAspectRatio;
        FlashIntensity = config.FlashItensity;
        DisableWeather = config.DisableWeather;
        // Builds that draw soft by default turn it on once for those who never had the choice.
        DisablePixelPerfect = config.DisablePixelPerfect || (!config.HasMigratedToVersion103 && PlatformSettings.PixelPerfectDefaultsToDisabled);
        HasMigratedToVersion103 = true;
        FastBattleAnimations = config.FastBattleAnimations;
        HighlightColor = config.HighlightColor;
        ColorblindMode = config.ColorblindMode;
        ShowTutorialMessages = config.ShowTutorialMessages;
        HasSelectedLanguage = config.HasSelectedLanguage;
        Language = config.HasSelectedLanguage ? config.Language : PlatformSettings.DefaultLanguage;
        DisplayButtons = config.DisplayButtons;
        PadSigns = config.PadSigns;
        if (config.FullScreen)
            Display.Window.Resize(Display.Window.Size, fullScreen: true);
        if (!PlatformSettings.OnlyAllowPredefinedGamepads)
            return;
        GamepadConfigurations.Clear();
        GamepadConfigurations.AddRange(config.GamepadConfigurations);
    }

    /// <returns>False when the file can't be written. The settings hold all the same until the game ends.</returns>
    public static bool SaveCurrentConfigSettings() => SettingsFile.Write(new SavedInputConfig
    {
        MapScrollSpeed = MAP_SCROLL_SPEED,
        MasterVolume = MasterVolume,
        MusicVolume = MusicVolume,
        AmbientVolume = AmbientVolume,
        SoundEffectsVolume = SoundEffectsVolume,
        InputMappings = PlatformSettings.CanEditKeyBindings ? GameInput.Instance.InputManager.GetInputConfig().Save() : [],
        AnchorTouchJoystick = AnchorTouchJoystick,
        HideTouchJoystick = HideTouchJoystick,
        HideTouchButtons = HideTouchButtons,
        EnableTouchForOk = EnableTouchForOk,
        EpilogueUnlocked = EpilogueUnlocked,
        ForcedAspectRatio = ForcedAspectRatio,
        FlashItensity = FlashIntensity,
        DisableWeather = DisableWeather,
        DisablePixelPerfect = DisablePixelPerfect,
        FastBattleAnimations = FastBattleAnimations,
        HighlightColor = HighlightColor,
        ColorblindMode = ColorblindMode,
        ShowTutorialMessages = ShowTutorialMessages,
        HasMigratedToVersion103 = HasMigratedToVersion103,
        HasSelectedLanguage = HasSelectedLanguage,
        Language = Language,
        DisplayButtons = DisplayButtons,
        PadSigns = PadSigns,
        SignsInHand = GameInput.Instance.SignsInHand,
        GamepadConfigurations = [.. GamepadConfigurations],
        FullScreen = Display.Window.FullScreen && !PlatformSettings.IncludeLimitedVideoSettings,
    });

    internal static void StartOver()
    {
        _colorblindMode = EpilogueUnlocked = FirstLaunch = HasSelectedLanguage = HasMigratedToVersion103 = false;
        _language = Language.None;
        GamepadConfigurations.Clear();
    }
}
