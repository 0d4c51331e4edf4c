/*
 * Saves a running game, quits to the title and loads it again, to check that picture, positions
 * and running scripts survive. `SaveAndQuit` stops at the question whether to quit, which leaves
 * the old map in place for the tests to read; answering "Yes" then leads on to the title. Places
 * are compared as text from `DescribePlaces`, pictures pixel by pixel with some tolerance.
 */
using SkiaSharp;
using static Quillmere.Tests.SmallMap;

namespace Quillmere.Tests.Menus;

public sealed class SaveAndLoadTests
{
    private const int TURNED_EACH_TIME = 90, AT_THE_END = 91;

    // Where geese roam, one of them is always quicker than the picture.
    [Theory]
    [InlineData(9, 14, 12)]
    [InlineData(9, 30, 20)]
    [InlineData(10, 13, 13)]
    [InlineData(16, 13, 12)]
    public void A_saved_game_shows_the_same_picture_again_with_the_same_people_in_the_same_places(int map, int x, int y)
    {
        using var game = Town.Enter(map: map, x: x, y: y);
        game.Hold(GameButton.Right, 20).Seconds(1);
        SaveAndQuit(game);
        string places = DescribePlaces();
        // Decoded before loading, because the later capture replaces the picture that
        // `SaveCreator` holds.
        using var seen = SavedPicture();

        // Nobody takes a step before it is looked at.
        TransitionManager.InstantTransitions = true;
        game.Choose("Yes").OpenTitleMenu().Choose("Continue").UntilScene<LoadMenu>().Press(GameButton.Action);
        Assert.Equal(places, DescribePlaces());
        PlayerSettings.SaveCreator.CaptureScreenshotForSave();
        using var loaded = SavedPicture();
        // A pixel counts as different when its red differs by more than 20. One in fifty may do
        // so: 200 in a picture of 100 by 100.
        int different = seen.Pixels.Zip(loaded.Pixels).Count(static pixels => Math.Abs(pixels.First.Red - pixels.Second.Red) > 20);
        // Water glitters, and whoever walked has put the other foot down.
        Assert.InRange(different, 0, seen.Width * seen.Height / 50);
    }

    [Fact]
    public void What_went_on_when_the_game_was_saved_goes_on_from_there()
    {
        // The game is saved during the first wait. The second wait keeps the script from coming
        // round again before the switches are checked.
        using var game = Enter("@......", Person(3, 6, 0, Standing(Trigger.ParallelProcess, Play.Script($"""
            ControlSwitches 0 {TURNED_EACH_TIME} {TURNED_EACH_TIME} 2
            Wait 100
            ControlSwitches 0 {AT_THE_END} {AT_THE_END} 0
            Wait 600
            """))));
        MainData.PlaythroughId = "one";
        MainData.PlayerData.AddActor(1);
        SaveAndQuit(game);
        Assert.False(MainData.GetSwitch(AT_THE_END));
        game.Choose("Yes").OpenTitleMenu().Choose("Continue").UntilScene<LoadMenu>().Press(GameButton.Action).UntilScene<SceneMap>();
        Assert.True(MainData.GetSwitch(AT_THE_END));
        // A script that began anew on loading would have turned this switch a second time, and it
        // would be off.
        Assert.True(MainData.GetSwitch(TURNED_EACH_TIME));
    }

    /// <summary>Up to the question whether to quit.</summary>
    private static void SaveAndQuit(GameRun game) =>
        game.OpenMenu("Save").UntilScene<SaveMenu>().Press(GameButton.Action).UntilScene<PartyMenu>().Choose("Quit");

    private static SKBitmap SavedPicture() => SKBitmap.Decode(Convert.FromBase64String(PlayerSettings.SaveCreator.GetSerializedScreenshot()));

    /// <summary>
    /// Camera first, then the events in the order of the map and the player last, each as x, y and
    /// direction. Moving the player elsewhere in the row would do no harm, as both strings come
    /// from here.
    /// </summary>
    private static string DescribePlaces()
    {
        var map = GameMap.Instance!;
        return $"{GameScreen.MapScreen.ScreenX},{GameScreen.MapScreen.ScreenY} " + string.Join(" ", map.Map!.Events
            .Select(person => (GameCharacter)map.GetEvent(person.Id)!).Append(MainData.GamePlayer).Select(static who => $"{who.X},{who.Y},{who.Direction}"));
    }
}
