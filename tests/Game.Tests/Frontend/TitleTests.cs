/*
 * Plays the title from the logos to the end of the program: the language question, the menu, its
 * cursor and colours, and the optional start of an older edition. The tests differ mainly in how
 * the game is started, as a first launch, on a phone, with changed switches or with the menu
 * already open. Restart keeps the player's files, so it shows what was remembered, while
 * PlayerSettings.Reset brings the title back within the same run. IsLit tells which entry is
 * selected by its colour.
 */
namespace Quillmere.Tests.Frontend;

public sealed class TitleTests
{
    [Fact]
    public void The_first_launch_asks_for_the_language_and_remembers_it()
    {
        using var game = GameRun.FromStart();
        game.Seconds(1);
        Assert.IsType<SplashScreen>(GameScene.CurrentScene);

        game.UntilScene<TitleScreen>();
        Assert.Equal(["Select your language", "English"], game.Texts);
        // The theme waits for the language to be chosen, so it must not have begun yet.
        Assert.DoesNotContain("Quillmere Theme Music", game.Sounds);
        game.Press(GameButton.Left);
        Assert.Equal(["言語を選んでください", "日本語"], game.Texts);
        game.Press(GameButton.Action).OpenTitleMenu().Seconds(0.5);
        Assert.Equal(["はじめから", "つづきから", "設定", "やめる", "v1.01"], game.Texts);
        Assert.True(AudioInterface.BgmAudioSource.Output.Loop);

        game.Restart().UntilScene<TitleScreen>();
        // The question comes again after a restart, but now with the remembered language selected.
        Assert.Contains("日本語", game.Texts);
    }

    /// <summary>Neither at the first launch nor in the settings does anybody end up among boxes instead of letters.</summary>
    [Fact]
    public void Without_a_Japanese_typeface_the_choice_says_what_to_install()
    {
        // The lambda captures this variable and runs at each start, after GameRun has set
        // HasJapanese to true. A new value therefore counts from the next Restart on.
        bool isInstalled = true;
        using var game = GameRun.FromStartOf(() => SystemFonts.HasJapanese = isInstalled);
        game.UntilScene<TitleScreen>().Press(GameButton.Left, GameButton.Action);
        isInstalled = false;
        // Japanese was stored by the first run, yet without its typeface the title has to fall
        // back to English.
        game.Restart().UntilScene<TitleScreen>();
        AssertExplains("Select your language");

        game.Choose("English").OpenTitleMenu().Choose("Settings").UntilScene<SettingsMenu>().Press(GameButton.Down);
        AssertExplains("Language:");

        void AssertExplains(string question)
        {
            AssertIsInEnglish(question);
            // Left asks for Japanese and brings up the advice instead. Closing it must leave
            // English selected.
            game.Press(GameButton.Left).UntilText("This system has no Japanese typeface.").Seconds(1.1);
            Assert.Contains(SystemFonts.Advice[0], game.Texts);
            game.Press(GameButton.Action).Frames(2);
            AssertIsInEnglish(question);
        }

        void AssertIsInEnglish(string question) => Assert.All([question, "English"], text => Assert.Contains(text, game.Texts));
    }

    [Fact]
    public void On_a_phone_fingers_choose_the_language_and_learn_the_controls()
    {
        using var game = GameRun.FromStartOnPhone();
        // On a phone both languages stand side by side, and a tap in the middle chooses neither.
        // The tap at x = 200 takes the Japanese one.
        game.UntilScene<TitleScreen>().Tap(160, 100).Seconds(1);
        Assert.Equal(["Select your language", "English", "日本語"], game.Texts);

        game.Tap(200, 100).Seconds(1).Touch(GamepadButton.Square).Seconds(1);
        Assert.Equal(["どちらも、さわっていない間は隠せます。", "ボタンを隠す："], game.Texts.Take(2));
        // The theme begins only after the explanation of the touch controls has been worked
        // through with Square.
        game.Touch(GamepadButton.Square).Seconds(1).Touch(GamepadButton.Square).Seconds(1);
        Assert.Equal("Quillmere Theme Music", game.Sounds[^1]);

        game.Restart().Seconds(1);
        Assert.Equal((true, Language.Japanese), (CustomSettings.HasSelectedLanguage, CustomSettings.Language));
    }

    [Fact]
    public void The_menu_follows_the_name_and_the_view_unless_someone_is_in_a_hurry()
    {
        using var game = GameRun.FromStart();
        game.UntilScene<TitleScreen>().Choose("English");
        // Nobody presses a key here: the menu is still missing after 13.9 s and must have come by
        // itself 1.5 s later.
        game.Seconds(13.9);
        Assert.Equal(["v1.01"], game.Texts);
        game.Seconds(1.5);
        Assert.Equal(["New", "Continue", "Settings", "Quit", "v1.01"], game.Texts);
        Assert.True(IsLit("New"));

        PlayerSettings.Reset(preselectEpilogue: false, dontStopAudio: true);
        // Until something is saved, the title asks for the language again after a Reset. Below,
        // with a save in place, the menu opens without that question.
        game.Choose("English").OpenTitleMenu().Seconds(0.5);
        Assert.True(IsLit("New"));

        // An empty save is enough to move the preselection from "New" to "Continue".
        new DataFileReader().WriteSaveFile("Save01 - one", new SaveFile());
        PlayerSettings.Reset(preselectEpilogue: false, dontStopAudio: true);
        game.OpenTitleMenu().Seconds(0.5);
        Assert.True(IsLit("Continue"));
    }

    [Fact]
    public void The_cursor_goes_round_and_Quit_ends_the_program()
    {
        using var game = GameRun.FromTitle();
        // Up on the first entry wraps round to "Quit", and Cancel leaves the cursor there without
        // ending the program.
        game.Press(GameButton.Up, GameButton.Cancel).Seconds(0.5);
        Assert.True(IsLit("Quit"));
        game.Press(GameButton.Down).Seconds(0.5);
        Assert.True(IsLit("New"));
        game.Press(GameButton.Up, GameButton.Action);
        Assert.True(game.Window.Closed);
    }

    [Fact]
    public void A_day_passes_over_the_mere_and_colours_what_is_selected()
    {
        using var game = GameRun.FromTitle();
        Color day = GameFont.GetColor(SystemColor.Highlight), night = Color.FromBytes(205, 205, 205);
        // The seconds add up, so the colours are read at 0.5, 10.5, 22.5, 35.5 and 66.5 s. They
        // are compared exactly, so each moment has to lie where the colour rests and not where it
        // glides.
        foreach (var (seconds, color) in new[] { (0.5, day), (10, Color.White), (12, night), (13, night), (31, day) })
        {
            game.Seconds(seconds);
            var selected = VisibleText.Find().Single(static label => label.Text == "New");
            Assert.Equal(color, selected.Color);
        }
    }

    [Fact]
    public void The_older_edition_must_have_started_before_this_one_ends()
    {
        using var game = GameRun.FromTitle();
        PlatformSettings.IncludeLegacyOptionOnTitleScreen = true;
        // The title has to be set up anew, because the switch was changed when its menu already
        // stood.
        PlayerSettings.Reset(preselectEpilogue: false, dontStopAudio: false);
        game.Choose("English").OpenTitleMenu().Press(GameButton.Map);
        Assert.Contains("Start the older edition?", game.Texts);
        game.Choose("Yes");
        // Starting the other program fails here, so this one must stay open, log the reason and
        // still obey "Quit".
        Assert.False(game.Window.Closed);
        Assert.Contains(game.Logged, static line => line.Contains("Legacy.exe can't be started"));
        game.Choose("Quit");
        Assert.True(game.Window.Closed);
    }

    /// <summary>
    /// The limit lies just below the night colour of a selected entry, 205 / 255 ≈ 0.804, so the
    /// test holds at any time of the title's day. Colours glide, so callers wait half a second
    /// first. Single fails if the text is missing or stands there twice.
    /// </summary>
    private static bool IsLit(string text) => VisibleText.Find().Single(label => label.Text == text).Color.B > 0.8f;
}
