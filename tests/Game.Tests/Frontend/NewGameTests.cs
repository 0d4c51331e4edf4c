/*
 * Covers the ways from the title into a story and back: choosing a difficulty, cancelling,
 * starting after a dark ending, running out of room for playthroughs, and a missing first map.
 * Most tests walk through the menu with GameRun and then compare the global state in MainData,
 * GameMap and TransitionManager. Save and OpenGround prepare the files that the playthrough test
 * needs.
 */
namespace Quillmere.Tests.Frontend;

public sealed class NewGameTests
{
    [Theory]
    [InlineData("Story", DifficultyMode.Story, "A nap between chapters.")]
    [InlineData("Normal", DifficultyMode.Normal, "An honest round.")]
    [InlineData("Hard", DifficultyMode.Hard, "Uphill, with parcels.")]
    [InlineData("Expert", DifficultyMode.Expert, "No sleep at all.")]
    public void The_choice_of_a_difficulty_begins_the_story(string option, DifficultyMode mode, string description)
    {
        using var game = GameRun.FromTitle();
        game.Choose("New").UntilScene<DifficultySelectionScreen>();
        // Normal is preselected, so its description shows before any key is pressed.
        Assert.Contains("An honest round.", game.Texts);

        game.Press(GameButton.Up, GameButton.Up, GameButton.Up).Choose(option);
        Assert.Contains(description, game.Texts);
        // Choosing an option doesn't start the story at once. Even after a Cancel the chosen
        // difficulty is kept, and one Action then begins with it.
        game.Press(GameButton.Cancel, GameButton.Action).UntilScene<SceneMap>();
        Assert.Equal((MapIds.LOFT, 15, 8), (GameMap.Instance!.MapId, MainData.GamePlayer.X, MainData.GamePlayer.Y));
        Assert.Equal(mode, MainData.PlayerData.DifficultyMode);
        Assert.True(Guid.TryParseExact(MainData.PlaythroughId, "D", out _));
        Assert.True(AudioInterface.BgmAudioSource.Plays("Ma's Theme Part 1"));
        Assert.False(AudioInterface.BgmAudioSource.Output.Loop);
        // The sentence may be spread over several labels, so they are joined before the search.
        game.Until(() => string.Concat(game.Texts).Contains("It's four o'clock."));
    }

    [Fact]
    public void Whoever_thinks_better_of_it_is_back_at_the_title()
    {
        using var game = GameRun.FromTitle();
        game.Choose("New").UntilScene<DifficultySelectionScreen>().Press(GameButton.Cancel).UntilScene<TitleScreen>();
        // The theme has to be the last sound begun, which shows that it started anew after the
        // cancelling.
        Assert.Equal("Quillmere Theme Music", game.Sounds[^1]);
    }

    [Fact]
    public void A_story_that_ended_in_the_dark_leaves_the_next_one_its_light()
    {
        using var game = SmallMap.Enter("@");
        // The script leaves the screen hidden on purpose. Both the black sprite and the flag must
        // be reset by the time the difficulty is asked for.
        game.Run("HideScreen\nComment \"/titlescreen\"").UntilScene<TitleScreen>();
        game.Choose("English").OpenTitleMenu().Choose("New").UntilScene<DifficultySelectionScreen>();
        Assert.Equal(0, ((Sprite)World.Find("Transition - erase screen")!).Color.A);
        Assert.False(TransitionManager.ScreenErased);
    }

    [Fact]
    public void There_is_room_for_three_stories_beside_the_epilogue()
    {
        // The epilogue's map is replaced by an empty one, so that loading it depends on nothing
        // but bare ground.
        using var game = GameRun.FromTitle(OpenGround(MapIds.WEDNESDAY));
        CustomSettings.EpilogueUnlocked = true;
        Save("one", "two", "epilogue");
        // The saves must exist before the title is set up again, because its menu depends on them.
        // With the epilogue preselected, a single Action loads it.
        PlayerSettings.Reset(preselectEpilogue: true, dontStopAudio: false);
        game.OpenTitleMenu().Press(GameButton.Action).UntilScene<SceneMap>();
        Assert.Equal((MapIds.WEDNESDAY, "epilogue", "Epilogue"), (GameMap.Instance!.MapId, MainData.PlaythroughId, MainData.PlayerData.Chapter));

        // This is the third ordinary playthrough beside the epilogue. "New" now only brings up a
        // message, and the title stays.
        Save("three");
        PlayerSettings.Reset(preselectEpilogue: false, dontStopAudio: false);
        game.OpenTitleMenu().Choose("New").Seconds(5);
        Assert.IsType<TitleScreen>(GameScene.CurrentScene);
        Assert.Contains("OK", game.Texts);
        game.Press(GameButton.Action);
        Assert.DoesNotContain("OK", game.Texts);
    }

    [Fact]
    public void Without_the_first_map_the_title_stands_again_and_the_log_says_why()
    {
        using var game = GameRun.FromTitle();
        PlayerSettings.StartOnMap(999, 7, 8);
        game.Seconds(5);
        Assert.IsType<TitleScreen>(GameScene.CurrentScene);
        Assert.Contains(game.Logged, static line => line.Contains("map 999 is missing"));
    }

    /// <summary>
    /// Writes one save for each id and leaves MainData.PlaythroughId at the last of them.
    /// </summary>
    private static void Save(params string[] playthroughs)
    {
        foreach (string id in playthroughs)
        {
            MainData.PlaythroughId = id;
            PlayerSettings.SaveCreator.Save($"Save01 - {id}");
        }
    }

    /// <summary>
    /// Returns a path and its JSON in the form that GameRun.FromTitle takes. Both layers need one
    /// tile for each cell, 20 × 15 = 300. The path puts a single zero before the id, which makes
    /// three digits of an id with two.
    /// </summary>
    private static (string, string) OpenGround(int map)
    {
        const int WIDTH = 20, HEIGHT = 15;
        return ($"Data/Maps/Map0{map}.json", Json.Write(new Map
        {
            Width = WIDTH,
            Height = HEIGHT,
            LowerLayerTiles = [.. Enumerable.Repeat(GameMap.BLOCK_E, WIDTH * HEIGHT)],
            UpperLayerTiles = [.. Enumerable.Repeat(GameMap.BLOCK_F, WIDTH * HEIGHT)],
        }));
    }
}
