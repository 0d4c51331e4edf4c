/*
 * Checks the effects that lie over the whole screen, such as tints, fades, shakes and pictures,
 * and that a save brings them back. The tests give orders to GameScreen.MapScreen, let seconds
 * pass, and read its state or the sprites in World. The last test starts several effects at once,
 * saves halfway, restarts the game and lets the loaded game finish them.
 */
using static Quillmere.Tests.SmallMap;

namespace Quillmere.Tests;

public sealed class ScreenTests
{
    private const string FILE = "Save01 - one";

    private static readonly Color HALF_CLEAR = new(0.5f, 0.5f, 0.5f, 0.5f);

    private static GameScreen Screen => GameScreen.MapScreen;

    [Theory]
    [InlineData("a tint brings the picture back", 100, 100, 100, 0, 0)]
    [InlineData("a tint without any red does not", 0, 100, 100, 1, 0)]
    [InlineData("nor does one that glares red", 250, 120, 120, 1, 0)]
    [InlineData("white takes the place of black", 200, 200, 200, 0, 1)]
    public void Fading_to_black_lasts_until_an_ordinary_tint(string what, int r, int g, int b, float black, float white)
    {
        using var game = Enter("@....");
        Screen.TintScreen(50, 100, 150, 100, 0);
        // Durations are in tenths of a second: 10 is over after the 1.1 seconds waited below, and
        // 5 after 0.6.
        Screen.TintScreen(0, 0, 0, 100, 10);
        game.Seconds(1.1);
        // A tint is stored as a share of 200, so 50, 100, 150 become 0.25, 0.5, 0.75. Fading to
        // black leaves it alone, because the darkness comes from a cover of its own.
        Assert.Equal(new Color(0.25f, 0.5f, 0.75f), Screen.TintColor);
        Screen.TintScreen(r, g, b, 100, 5);
        game.Seconds(0.6);
        Assert.True((black, white) == (Alpha("black"), Alpha("white")), what);

        static float Alpha(string cover) => ((Sprite)World.Find($"Transition - {cover} screen fade out")!).Color.A;
    }

    [Fact]
    public void Stopping_a_shake_that_is_over_leaves_the_next_one_alone()
    {
        using var game = Enter("@....");
        // Nothing shakes yet, so this order must not linger and end the shake that starts next.
        Screen.StopShake();
        Screen.ShakeScreen(3, 3, waitForShakeToComplete: true, duration: 2);
        game.Seconds(1.5);
        Assert.True(Screen.WaitingForShake);
    }

    /// <summary>
    /// Rising Sun has no Japanese version, so the plain file is shown in that language too.
    /// </summary>
    [Theory]
    [InlineData(Language.English, "Wednesday Postmark", "Wednesday Postmark")]
    [InlineData(Language.Japanese, "Wednesday Postmark", "Wednesday Postmark Japanese")]
    [InlineData(Language.Japanese, "Rising Sun", "Rising Sun")]
    public void A_picture_is_in_the_players_language_where_it_has_words(Language language, string picture, string file)
    {
        using var game = Enter("@....");
        game.Speak(language);
        Screen.ShowPicture(3, picture, new Vector2(160, 120), Color.Neutral, ZLayer.PicturesAboveWeather, false, true, true, true);
        // Same compares references, so the sprite must use the very texture that Resources hands
        // out for the file.
        Assert.Same(Resources.Texture($"Sprites/Picture/{file}"), ((Sprite)World.Find($"Picture 3 - {picture}")!).Cell?.Texture);
    }

    [Fact]
    public void A_save_in_the_middle_of_all_this_goes_on_from_there()
    {
        using var game = Enter("@....");
        MainData.PlaythroughId = "one";
        Screen.TintScreen(100, 60, 20, 50, 20);
        // The black cover falls at once, while the tint before it still has its two seconds to go.
        Screen.TintScreen(0, 0, 0, 100, 0);
        Screen.ShowPicture(3, "Slider Bar", new Vector2(100, 50), Color.Neutral, ZLayer.PicturesAboveWeather, false, true, true, true);
        Screen.MovePicture(3, new Vector2(200, 90), HALF_CLEAR, 2);
        GameMap.Instance!.AddPanorama("Cloud Veil", 16, aboveTiles: true, HALF_CLEAR, affectedByTint: true, zOffset: 2);
        Screen.SetWeatherEffect("Haze");
        // One second is half of the tint, so the save catches it on its way.
        game.Seconds(1);
        MainData.PlayerData.AddActor(1);
        PlayerSettings.SaveCreator.Save(FILE);
        // The restart clears what was in memory, so what is found below must have come from the
        // save.
        game.Restart().UntilScene<TitleScreen>();
        PlayerSettings.LoadSavegame(FILE);
        // The second that was left of the tint passes here, with a tenth to spare.
        game.Seconds(1.1);

        // Green is 60 of 200 and saturation 50 of 100, the full values of the tint and not those
        // at the moment of saving.
        Assert.Equal((0.3f, 0.5f), (Screen.TintColor.G, Screen.TintSaturation));
        Assert.Equal(1, ((Sprite)World.Find("Transition - black screen fade out")!).Color.A);
        var picture = Assert.Single(MainData.SaveData.Pictures);
        Assert.Equal((new Vector2(200, 90), HALF_CLEAR), (picture.Position, picture.Color));
        Assert.Equal(("Cloud Veil", HALF_CLEAR.A, 28851),
            Assert.Single(GameMap.Instance!.Panoramas) is var veil ? (veil.TextureName, veil.Alpha, veil.Z) : default);
        // Weather asked for by the name Haze is kept as Custom, and it must be running again and
        // not merely be remembered.
        Assert.True(Screen is { WeatherType: WeatherType.Custom, WeatherActive: true });
    }
}
