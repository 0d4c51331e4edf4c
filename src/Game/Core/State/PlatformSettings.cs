namespace Quillmere;

/// <summary>
/// What this build of the game has and can do. There are two sets, one for the desktop and one for phones; the build
/// picks one, may add streaming and the testers' tools (see Game.csproj), and nothing changes it afterwards. Only tests do.
/// </summary>
public static class PlatformSettings
{
#if PHONE
    private const bool BUILT_FOR_PHONE = true;
#else
    private const bool BUILT_FOR_PHONE = false;
#endif

    static PlatformSettings() => StartOver();

    /// <summary>The button pictures shown until the player chooses others.</summary>
    public static GamepadLayoutType DefaultDisplayButtons { get; internal set; }

    /// <summary>Test builds: the speed button switches between 1 and 4 instead of being held.</summary>
    public static bool DebugSpeedTogglesWhenPressed { get; internal set; }

    public static bool IncludeTitleScreenQuitOption { get; internal set; }
    public static bool AllowXboxGamepads { get; internal set; }
    public static bool AllowNXGamepads { get; internal set; }
    public static bool AllowPlaystationGamepads { get; internal set; }

    /// <summary>The gamepads that the settings file knows replace the built-in list.</summary>
    public static bool OnlyAllowPredefinedGamepads { get; internal set; }

    public static bool SteamEnabled { get; internal set; }
    public static bool GogEnabled { get; internal set; }

    /// <summary>More playthroughs than this, besides the epilogue, and starting another warns.</summary>
    public static int PlaythroughLimit { get; internal set; }

    public static int SavesPerPlaythrough { get; internal set; }

    /// <summary>Known pads are read by the names of their buttons, unknown ones by numbers.</summary>
    public static bool UseInputMappingPackage { get; internal set; }

    public static bool CanUseKeyboard { get; internal set; }
    public static bool CanEditKeyBindings { get; internal set; }
    public static bool CanSaveAsync { get; internal set; }
    public static bool MixerEnabled { get; internal set; }

    /// <summary>Keys of the language testers, and a localisation table that can be edited beside the program.</summary>
    public static bool LqaHotkeysEnabled { get; internal set; }

    public static bool EnableTouchInput { get; internal set; }
    public static bool IncludeLegacyOptionOnTitleScreen { get; internal set; }

    /// <summary>A build for testers.</summary>
    public static bool BetaEnabled { get; internal set; }

    public static bool AllowTrelloBugReports { get; internal set; }

    // Addresses and keys of services: a build that uses them gets them from its surroundings, never from the code.
    public static string ChatServer { get; internal set; } = "";
    public static int ChatPort { get; internal set; }
    public static string ChatNickname { get; internal set; } = "";
    public static string TrelloAddress { get; internal set; } = "";
    public static string TrelloKey { get; internal set; } = "";
    public static string TrelloToken { get; internal set; } = "";
    public static string TrelloBugListId { get; internal set; } = "";

    /// <summary>The game counts updates, so a display faster than 60 frames a second must not set its pace.</summary>
    public static bool UseFixedFramerate { get; internal set; }

    /// <summary>Finds displays that refresh when they like, and fixes the frame rate only on those.</summary>
    public static bool UseGsyncDetection { get; internal set; }

    public static bool TwitchEnabled { get; internal set; }

    /// <summary>Full screen only.</summary>
    public static bool IncludeLimitedVideoSettings { get; internal set; }

    public static bool IncludeTouchSettings { get; internal set; }
    public static bool IncludeInputSettings { get; internal set; }

    /// <summary>The title shows fewer moving things.</summary>
    public static bool LowPerformanceMode { get; internal set; }

    public static int FixedFramerate { get; internal set; }
    public static bool PixelPerfectDefaultsToDisabled { get; internal set; }
    public static bool CanChangeResolution { get; internal set; }
    public static string[] SaveFailureMessage { get; internal set; } = [];
    public static string[] LoadFailureMessage { get; internal set; } = [];

    /// <summary>Spoken until the player chooses another.</summary>
    public static Language DefaultLanguage { get; internal set; }

    internal static void StartOver()
    {
        Choose(BUILT_FOR_PHONE);
#if STREAMING
        AddStreaming(Environment.GetEnvironmentVariable);
#endif
#if TESTERS
        AddTestersTools(Environment.GetEnvironmentVariable);
#endif
    }

    internal static void AddStreaming(Func<string, string?> surroundings)
    {
        TwitchEnabled = true;
        ChatServer = surroundings("QUILLMERE_CHAT_SERVER") ?? "";
        ChatPort = ushort.TryParse(surroundings("QUILLMERE_CHAT_PORT"), out ushort port) ? port : 6667;
        ChatNickname = ChannelName.Read(surroundings("QUILLMERE_CHAT_NICKNAME") ?? "") ?? "onlooker16000";
    }

    internal static void AddTestersTools(Func<string, string?> surroundings)
    {
        BetaEnabled = LqaHotkeysEnabled = AllowTrelloBugReports = true;
        TrelloAddress = surroundings("QUILLMERE_CARDS_ADDRESS") ?? "";
        TrelloBugListId = surroundings("QUILLMERE_CARDS_LIST") ?? "";
        TrelloKey = surroundings("QUILLMERE_CARDS_KEY") ?? "";
        TrelloToken = surroundings("QUILLMERE_CARDS_TOKEN") ?? "";
    }

    internal static void Choose(bool phone)
    {
        DefaultDisplayButtons = phone ? GamepadLayoutType.Playstation : GamepadLayoutType.Keyboard;
        CanUseKeyboard = !phone;
        CanEditKeyBindings = !phone;
        EnableTouchInput = phone;
        IncludeTouchSettings = phone;
        UseFixedFramerate = !phone;
        IncludeLimitedVideoSettings = phone;
        LowPerformanceMode = phone;
        PixelPerfectDefaultsToDisabled = phone;

        DebugSpeedTogglesWhenPressed = true;
        IncludeTitleScreenQuitOption = true;
        AllowXboxGamepads = true;
        AllowNXGamepads = true;
        AllowPlaystationGamepads = true;
        OnlyAllowPredefinedGamepads = false;
        SteamEnabled = false;
        GogEnabled = false;
        PlaythroughLimit = 3;
        SavesPerPlaythrough = 10;
        UseInputMappingPackage = true;
        CanSaveAsync = false;
        MixerEnabled = false;
        LqaHotkeysEnabled = false;
        IncludeLegacyOptionOnTitleScreen = false;
        BetaEnabled = false;
        AllowTrelloBugReports = false;
        TrelloAddress = TrelloKey = TrelloToken = TrelloBugListId = ChatServer = ChatNickname = "";
        ChatPort = 0;
        UseGsyncDetection = false;
        TwitchEnabled = false;
        IncludeInputSettings = true;
        FixedFramerate = 60;
        CanChangeResolution = true;
        SaveFailureMessage = ["Failed to save game."];
        LoadFailureMessage = ["Failed to load save file."];
        DefaultLanguage = Language.English;
    }
}
