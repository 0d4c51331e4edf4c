/*
 * Loads the settings from a JSON file in the config folder and saves them there again.
 * LoadConfigFile passes what it read through PutRight before handing it out, while Write stores
 * what it is given as it stands. When reading or writing fails, the problem is logged and the
 * caller gets null or false instead of an exception. Both put their file access between
 * BeginOperation and EndOperation.
 */
namespace Quillmere;

/// <summary>
/// Reads and writes the player's settings. Whatever stands in the file, the game starts: what can't be read counts as
/// a first launch, and what can't be right is put right here, so that nobody else has to ask.
/// </summary>
internal static class SettingsFile
{
    private const string NAME = "Custom Input Config.json";
    private const int FULL_VOLUME = 100;
    private const int FULL_FLASH = 4;

    private static string FilePath => IOWrapper.CombinePaths(IOWrapper.GetConfigFilePath(), NAME);

    /// <returns>None when there is no file or none that can be read.</returns>
    internal static SavedInputConfig? LoadConfigFile()
    {
        IOWrapper.BeginOperation();
        try
        {
            if (!IOWrapper.FileExists(FilePath))
                return null;
            var config = Json.Read<SavedInputConfig>(IOWrapper.GetFileContents(FilePath), NAME);
            // Stands inside the try, so a file whose content makes it throw counts as unreadable
            // too.
            PutRight(config);
            return config;
        }
        catch (Exception problem)
        {
            Logging.LogError(problem.ToString());
            return null;
        }
        finally
        {
            // Runs on every way out of the try, the early return included, so each BeginOperation
            // gets its end.
            IOWrapper.EndOperation();
        }
    }

    internal static bool Write(SavedInputConfig config)
    {
        IOWrapper.BeginOperation();
        try
        {
            IOWrapper.WriteFileContents(FilePath, Json.Write(config));
            return true;
        }
        catch (Exception problem)
        {
            Logging.LogError("Error when saving settings file.  Reason: " + problem);
            return false;
        }
        finally
        {
            IOWrapper.EndOperation();
        }
    }

    private static void PutRight(SavedInputConfig config)
    {
        // A volume of 130 becomes 100 and one of -5 becomes 0.
        config.MasterVolume = Math.Clamp(config.MasterVolume, 0, FULL_VOLUME);
        config.MusicVolume = Math.Clamp(config.MusicVolume, 0, FULL_VOLUME);
        config.AmbientVolume = Math.Clamp(config.AmbientVolume, 0, FULL_VOLUME);
        config.SoundEffectsVolume = Math.Clamp(config.SoundEffectsVolume, 0, FULL_VOLUME);
        config.FlashItensity = Math.Clamp(config.FlashItensity, 0, FULL_FLASH);
        config.ForcedAspectRatio = config.ForcedAspectRatio.OrIfUnknown(AspectRatio.Automatic);
        config.HighlightColor = config.HighlightColor.OrIfUnknown(HighlightColor.Blue);
        config.Language = config.Language.OrIfUnknown(PlatformSettings.DefaultLanguage);
        config.DisplayButtons = config.DisplayButtons.OrIfUnknown(PlatformSettings.DefaultDisplayButtons);
        // Keyboard is no sign on a pad, so it becomes null like an unknown number. InputManager
        // then goes by the signs of the pad itself.
        config.PadSigns = config.PadSigns is GamepadLayoutType.Playstation or GamepadLayoutType.Xbox or GamepadLayoutType.Switch ? config.PadSigns : null;
        // InputConfig uses the button as an array index, so a number outside the enum could throw
        // there.
        config.InputMappings = [.. config.InputMappings.Where(static mapping => CanBeBound(mapping.GameButton))];
        foreach (var mapping in config.InputMappings)
            mapping.GamepadButtons = [.. mapping.GamepadButtons.Where(Enum.IsDefined)];
        foreach (var pad in config.GamepadConfigurations)
            pad.LayoutType = pad.LayoutType.OrIfUnknown(GamepadLayoutType.Playstation);
    }

    private static bool CanBeBound(GameButton button) => Enum.IsDefined(button) && button is not (GameButton.None or GameButton.Placeholder);
}
