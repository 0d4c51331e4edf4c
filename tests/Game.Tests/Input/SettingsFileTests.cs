/*
 * Checks how CustomSettings reads and writes the settings file, from a first launch through
 * damaged and out-of-range texts to a save that fails. Controls puts a given text in place before
 * it builds the input, so that the settings are read from it; Restart starts them over in memory
 * and reads the file again. AssertPlayable then tells whether the game can still be steered with
 * the bindings that came out.
 */
namespace Quillmere.Tests;

public sealed class SettingsFileTests
{
    /// <summary>
    /// Serves both as the exact text that a first launch on a phone must write and as a file to
    /// start from. The line breaks are taken out because the file is a single line. The names are
    /// part of the format, FlashItensity included: under another spelling the value in files
    /// already written would not be found.
    /// </summary>
    private static readonly string WITHOUT_BINDINGS = """
        {"FirstLaunch":false,"MapScrollSpeed":7,"MasterVolume":75,"MusicVolume":100,"AmbientVolume":75,"SoundEffectsVolume":100,
        "InputMappings":[],"EnableTouchInput":false,"AnchorTouchJoystick":true,"HideTouchJoystick":false,"HideTouchButtons":false,
        "EnableTouchForOk":true,"EpilogueUnlocked":false,"ForcedAspectRatio":3,"FlashItensity":4,"DisableWeather":false,
        "DisablePixelPerfect":true,"FastBattleAnimations":false,"HighlightColor":0,"ColorblindMode":false,"ShowTutorialMessages":true,
        "HasMigratedToVersion103":true,"HasSelectedLanguage":false,"Language":2,"DisplayButtons":0,"GamepadConfigurations":[]}
        """.ReplaceLineEndings("");

    [Fact]
    public void The_first_launch_writes_a_file_that_every_version_reads()
    {
        using var controls = new Controls(phone: true);
        Assert.True(CustomSettings.FirstLaunch);
        Assert.True(MainData.GetSwitch(16));

        Assert.True(CustomSettings.SaveCurrentConfigSettings());
        Assert.Equal(WITHOUT_BINDINGS, File.ReadAllText(controls.SettingsPath));
    }

    [Fact]
    public void Every_setting_comes_back()
    {
        using var controls = new Controls();
        // The four volumes differ from one another and from the 75 and 100 of a first launch, so
        // neither a lost one nor two mixed up can pass.
        CustomSettings.MasterVolume = 10;
        CustomSettings.MusicVolume = 20;
        CustomSettings.AmbientVolume = 30;
        CustomSettings.SoundEffectsVolume = 40;
        CustomSettings.FlashIntensity = 2;
        CustomSettings.ForcedAspectRatio = AspectRatio.Ratio4x3;
        CustomSettings.HighlightColor = HighlightColor.Pink;
        CustomSettings.DisplayButtons = GamepadLayoutType.Switch;
        CustomSettings.ColorblindMode = CustomSettings.EpilogueUnlocked = CustomSettings.DisableWeather = true;
        CustomSettings.DisablePixelPerfect = CustomSettings.FastBattleAnimations = true;
        CustomSettings.ShowTutorialMessages = false;
        CustomSettings.HasSelectedLanguage = true;
        CustomSettings.Language = Language.Japanese;

        CustomSettings.SaveCurrentConfigSettings();
        string written = File.ReadAllText(controls.SettingsPath);
        controls.Restart();
        CustomSettings.SaveCurrentConfigSettings();

        // Equal texts show that nothing written is lost on reading, but a setting missing from
        // both would go unnoticed, so values are compared as well.
        Assert.Equal(written, File.ReadAllText(controls.SettingsPath));
        Assert.Equal((10, 20, 30, 40, 2),
            (CustomSettings.MasterVolume, CustomSettings.MusicVolume, CustomSettings.AmbientVolume,
                CustomSettings.SoundEffectsVolume, CustomSettings.FlashIntensity));
        Assert.Equal((AspectRatio.Ratio4x3, HighlightColor.Pink, GamepadLayoutType.Switch, Language.Japanese),
            (CustomSettings.ForcedAspectRatio, CustomSettings.HighlightColor, CustomSettings.DisplayButtons, CustomSettings.Language));
        // The start also sets the game's switches: 16, which is on after the first launch above,
        // is off here.
        Assert.True(MainData.GetSwitch(4997));
        Assert.False(MainData.GetSwitch(16));
    }

    /// <summary>
    /// Some texts break off or are no JSON object, others hold a value of the wrong kind;
    /// 99999999999 is beyond an int, which ends at 2147483647. One bad value spoils the whole file:
    /// the 50 in the text that breaks off is not kept, and the volume is 75.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("[]")]
    [InlineData("\0\0\0\0")]
    [InlineData("""{"MasterVolume":50,"Musi""")]
    [InlineData("""{"MasterVolume":"loud"}""")]
    [InlineData("""{"MasterVolume":99999999999}""")]
    [InlineData("""{"InputMappings":[{"GameButton":1,"KeyboardKeys":["Return"]}]}""")]
    public void An_unreadable_file_counts_as_a_first_launch(string text)
    {
        using var controls = new Controls(settings: text);

        Assert.True(CustomSettings.FirstLaunch);
        Assert.Equal((75, HighlightColor.Blue, Language.English), (CustomSettings.MasterVolume, CustomSettings.HighlightColor, CustomSettings.Language));
        AssertPlayable(controls);
        Assert.True(CustomSettings.SaveCurrentConfigSettings());
        controls.Restart();
        Assert.False(CustomSettings.FirstLaunch);
    }

    /// <summary>
    /// These texts can be parsed, so each counts as the file of an earlier launch, even where it
    /// does not name FirstLaunch. Impossible values in it are replaced, such as volumes of -20 or
    /// 5000, which must end within 0 to 100.
    /// </summary>
    [Theory]
    [InlineData("""{"InputMappings":null,"GamepadConfigurations":null}""")]
    [InlineData("""{"InputMappings":[null,{"GameButton":10,"GamepadButtons":null}],"GamepadConfigurations":[null]}""")]
    [InlineData("""
        {"InputMappings":[{"GameButton":0,"KeyboardKeys":[13]},{"GameButton":5,"KeyboardKeys":[13]},{"GameButton":99,
        "KeyboardKeys":[13]},{"GameButton":-1}]}
        """)]
    [InlineData("""{"InputMappings":[{"GameButton":1,"GamepadButtons":[6,77,-3],"KeyboardKeys":[-5,100000,13]}]}""")]
    [InlineData("""{"HighlightColor":17,"Language":9,"HasSelectedLanguage":true,"DisplayButtons":-1,"ForcedAspectRatio":55}""")]
    [InlineData("""{"MasterVolume":-20,"MusicVolume":5000,"AmbientVolume":-2147483648,"SoundEffectsVolume":101,"FlashItensity":900}""")]
    [InlineData("""{"FromALaterVersion":{"Deep":[1,2]},"FirstLaunch":false}""")]
    public void What_cannot_be_right_is_put_right(string text)
    {
        using var controls = new Controls(settings: text);

        Assert.False(CustomSettings.FirstLaunch);
        Assert.True(Enum.IsDefined(CustomSettings.HighlightColor) && Enum.IsDefined(CustomSettings.DisplayButtons)
            && Enum.IsDefined(CustomSettings.ForcedAspectRatio));
        Assert.Equal(Language.English, CustomSettings.Language);
        foreach (int volume in (int[])
        [
            CustomSettings.MasterVolume, CustomSettings.MusicVolume, CustomSettings.AmbientVolume, CustomSettings.SoundEffectsVolume,
        ])
            Assert.InRange(volume, 0, 100);
        Assert.InRange(CustomSettings.FlashIntensity, 0, 4);
        AssertPlayable(controls);
        Assert.True(CustomSettings.SaveCurrentConfigSettings());
    }

    [Fact]
    public void A_full_disk_keeps_the_old_file_and_the_new_settings()
    {
        using var controls = new Controls(settings: WITHOUT_BINDINGS);
        CustomSettings.MusicVolume = 5;
        // The new text is written beside the file first, and there is no room for it.
        Directory.CreateDirectory(controls.SettingsPath + ".new");

        Assert.False(CustomSettings.SaveCurrentConfigSettings());

        Assert.Contains(controls.Logged, static line => line.Contains("Error when saving settings file.  Reason: "));
        Assert.Equal(WITHOUT_BINDINGS, File.ReadAllText(controls.SettingsPath));
        Assert.Equal(5, CustomSettings.MusicVolume);
    }

    [Fact]
    public void A_phone_draws_soft_once_for_old_files_and_then_as_the_player_likes()
    {
        // Replace changes nothing when it finds nothing, so these pieces must match
        // WITHOUT_BINDINGS to the letter, or the test would start from a file that is already
        // migrated.
        string old = WITHOUT_BINDINGS.Replace("\"DisablePixelPerfect\":true", "\"DisablePixelPerfect\":false")
            .Replace("Version103\":true", "Version103\":false")
            .Replace("\"ForcedAspectRatio\":3", "\"ForcedAspectRatio\":1");
        using var controls = new Controls(phone: true, old);
        Assert.True(CustomSettings.DisablePixelPerfect);
        Assert.Equal(AspectRatio.Automatic, CustomSettings.ForcedAspectRatio);

        CustomSettings.DisablePixelPerfect = false;
        CustomSettings.SaveCurrentConfigSettings();
        // The saved file must note that the change for old files was made; otherwise this start
        // would make it again, over the player's choice.
        controls.Restart();
        Assert.False(CustomSettings.DisablePixelPerfect);
    }

    /// <summary>
    /// Looks at the first frame with both keys down, since IsTriggered holds for one frame only.
    /// Return and Down must work whatever the file said about bindings.
    /// </summary>
    private static void AssertPlayable(Controls controls)
    {
        Controls.Hold(Key.Return, Key.Down);
        controls.Frame();
        Assert.True(controls.Input.IsTriggered(GameButton.Action) && controls.Input.CardinalDirection == 2);
        Assert.False(controls.Input.IsPressed(GameButton.None) || controls.Input.IsPressed(GameButton.Placeholder));
    }
}
