using System.Globalization;

namespace Quillmere;

/// <summary>Finds out how to read a pad that nobody knows: by a file of the player's, by its name, by the signs that stand on it.</summary>
internal static class RawGamepadMaps
{
    private const string RESOURCE_FOLDER = "Input/Configs/";

    private static readonly (string Word, GamepadLayoutType Layout)[] TELLING_NAMES =
    [
        ("xbox", GamepadLayoutType.Xbox),
        ("playstation", GamepadLayoutType.Playstation),
        ("ps3", GamepadLayoutType.Playstation),
        ("ps4", GamepadLayoutType.Playstation),
        ("dualshock", GamepadLayoutType.Playstation),
    ];

    private static readonly CultureInfo ENGLISH = CultureInfo.GetCultureInfo("en-US");

    /// <returns>None when not even a default map is there.</returns>
    internal static GamepadConfig? Choose(string gamepadName)
    {
        var ofPlayer = CustomSettings.GamepadConfigurations.Find(pad => pad.GamepadName == gamepadName);
        var builtIn = CustomSettings.DefaultGamepadConfigurations.Find(pad => pad.GamepadName == gamepadName);

        var map = ofPlayer == null ? null : OfPlayer(gamepadName);
        if (map == null && builtIn != null)
            map = FromResource(ForFileName(gamepadName));
        // A name that says whose pad it is counts for more than any map found so far.
        if (LayoutInName(gamepadName) is { } named)
            map = DefaultFor(named) ?? map;
        map ??= DefaultFor(SignsOn(gamepadName));
        if (map != null)
            return new GamepadConfig(map);
        Logging.LogWarning("Unable to load custom or default raw gamepad mappings.  Unable to use gamepads without mappings!");
        return null;
    }

    internal static GamepadLayoutType SignsOn(string gamepadName) =>
        LayoutInName(gamepadName)
        ?? CustomSettings.GamepadConfigurations.Concat(CustomSettings.DefaultGamepadConfigurations).FirstOrDefault(pad => pad.GamepadName == gamepadName)?.LayoutType
        ?? GamepadLayoutType.Playstation;

    internal static void Write(string folder, SavedGamepadConfig map) =>
        IOWrapper.WriteFileContents(PathOf(folder, map.Name), Json.Write(map));

    private static string PathOf(string folder, string gamepadName) =>
        IOWrapper.CombinePaths(folder, $"Custom Config {ForFileName(gamepadName)}.json");

    private static SavedGamepadConfig? OfPlayer(string gamepadName)
    {
        string path = PathOf(IOWrapper.GetConfigFilePath(), gamepadName);
        try
        {
            return IOWrapper.FileExists(path) ? Parse(IOWrapper.GetFileContents(path), path) : null;
        }
        catch (IOException problem)
        {
            Logging.LogWarning($"{path} can't be read: {problem.Message}");
            return null;
        }
    }

    private static SavedGamepadConfig? DefaultFor(GamepadLayoutType layout)
    {
        // Keyboard prompts say nothing about the pad; most of those pads copy this one.
        if (layout == GamepadLayoutType.Keyboard)
            layout = GamepadLayoutType.Xbox;
        return FromResource($"Default {layout} Gamepad Config");
    }

    private static SavedGamepadConfig? FromResource(string name) =>
        ResourceUtility.Load<string>(RESOURCE_FOLDER + name) is { } text ? Parse(text, RESOURCE_FOLDER + name) : null;

    private static SavedGamepadConfig? Parse(string text, string source)
    {
        try
        {
            return Json.Read<SavedGamepadConfig>(text, source);
        }
        catch (InvalidDataException problem)
        {
            Logging.LogWarning(problem.Message);
            return null;
        }
    }

    private static GamepadLayoutType? LayoutInName(string gamepadName)
    {
        string name = gamepadName.ToLower(ENGLISH);
        foreach (var (word, layout) in TELLING_NAMES)
            if (name.Contains(word, StringComparison.Ordinal))
                return layout;
        return null;
    }

    // The name comes from the device and may hold anything.
    private static string ForFileName(string gamepadName) =>
        string.Join('_', gamepadName.Split(Path.GetInvalidFileNameChars()));
}
