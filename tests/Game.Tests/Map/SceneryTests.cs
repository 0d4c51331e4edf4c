/*
 * Checks what surrounds the figures on a map: backgrounds, clouds, weather, pictures, animations
 * and layers of shadow and light. The tests enter a small map, change the scenery through
 * GameScreen, GameMap or the scene's Spriteset, and then look up the resulting sprite by name in
 * World. Where a name says too little, two photographs are compared byte by byte. Some tests hand
 * Enter their own data files, which must be in place before the map is built.
 */
using Quillmere.Tests.Menus;
using static Quillmere.Tests.SmallMap;

namespace Quillmere.Tests;

public sealed class SceneryTests
{
    private static GameScreen Screen => GameScreen.MapScreen;

    [Theory]
    [InlineData("")]
    [InlineData("HeavyRain")]
    [InlineData("Snow")]
    public void An_idle_map_allocates_nothing(string weather)
    {
        using var game = Enter("@...o...", Person(3, 4, 0));
        SceneMap.Instance!.Spriteset!.SetBackground("Starway", 2);
        if (weather.Length > 0)
            Screen.SetWeatherEffect(weather);
        // The first 600 are a warm-up, so that what is set up once does not count as waste.
        Assert.Equal(0, Traces.AllocatedWhileIdle(warmUp: 600));
    }

    [Fact]
    public void What_is_painted_on_a_map_can_be_read()
    {
        const int AMBREN = 9, LAST_FIGHT = 181;
        using var game = Town.Enter();
        byte[] english = Paper();
        // The same visit twice must give the same bytes, or the difference after the change of
        // language would prove nothing.
        Assert.Equal(english, Paper());
        Localization.SetLanguage(CustomSettings.Language = Language.Japanese);
        Assert.NotEqual(english, Paper());

        byte[] Paper()
        {
            // Each visit goes to the other map first, so the last one is entered afresh and its
            // pictures are chosen for the language now set.
            game.Run($"TransferPlayer {AMBREN} 14 12").Seconds(2).Run($"TransferPlayer {LAST_FIGHT} 13 8").Seconds(3);
            using var picture = Display.Photograph();
            return picture.ToPng();
        }
    }

    [Theory]
    [InlineData(3)]
    [InlineData(8)]
    public void A_drifting_sky_has_no_end(int speedLevel)
    {
        using var game = Enter("@...");
        SceneMap.Instance!.Spriteset!.SetBackground("Starway", speedLevel);
        var strip = World.Find("Panorama Starway")!;
        for (int i = 0; i < 300; i++)
        {
            // The copies are sorted by place, since their order as children need not be their
            // order on the screen.
            var copies = strip.Children.Select(static copy => copy.Position.X).Order().ToList();
            // Positions are in units of 16 pixels. The first copy must begin at or before the left
            // end of the widest screen, and the last one, 428 pixels long, must reach the right
            // end.
            Assert.True(copies[0] <= GameScreen.MinPossibleScreenX / 16f && copies[^1] + 428 / 16f >= GameScreen.MaxPossibleScreenX / 16f,
                $"In frame {i} the sky ends.");
            game.Frames();
        }
    }

    [Fact]
    public void Clouds_pass_under_an_open_sky_only()
    {
        using var game = Enter("@...");
        var map = SceneMap.Instance!.Spriteset!;
        map.SetBackground("Islands01", 0);
        // Clouds need time to drift in, so half a minute passes before they are counted.
        game.Seconds(30);
        Assert.InRange(Clouds(), 2, 5);
        map.SetBackground("Starway", 0);
        // No frame runs in between, so the change of background itself has to take the clouds
        // away.
        Assert.Equal(0, Clouds());

        static int Clouds() => World.Find("Panoramas")!.Children.Count(static panorama => panorama.Name.StartsWith("Panorama Cloud", StringComparison.Ordinal));
    }

    /// <summary>
    /// Rain asked for with strength 1 falls with 2. Snow of strength 1 is not replaced by the type
    /// 3 that follows, so both its type and its strength stay.
    /// </summary>
    [Theory]
    [InlineData("rain is a degree stronger than scripts say", 0, 0, 1, 1, 1, 2)]
    [InlineData("snow goes on as it began", 2, 1, 2, 3, 2, 1)]
    [InlineData("nothing ends it", 1, 1, 0, 0, 0, 0)]
    public void Weather_goes_by_what_scripts_say(string what, int first, int firstStrength, int then, int thenStrength, int type, int strength)
    {
        using var game = Enter("@...");
        Screen.SetWeatherEffect(first, firstStrength);
        Screen.SetWeatherEffect(then, thenStrength);
        Assert.True(((WeatherType)type, strength) == (Screen.WeatherType, Screen.WeatherStrength), what);
    }

    [Fact]
    public void Weather_that_nobody_wants_to_see_is_remembered()
    {
        using var game = Enter("@...");
        CustomSettings.DisableWeather = true;
        // The wish is recorded although nothing starts, and ToggleWeather picks it up once weather
        // is allowed again.
        Screen.SetWeatherEffect("Mist");
        Assert.False(Screen.WeatherActive);
        CustomSettings.DisableWeather = false;
        Screen.ToggleWeather();
        Assert.True(Screen.WeatherActive);
        Assert.NotNull(World.Find("Weather/Mist"));
    }

    [Theory]
    [InlineData("the middle stays the middle", 160, 160)]
    [InlineData("what stands left or right of it moves to the left on a wide screen", 100, 46)]
    [InlineData("what comes from beyond the left edge comes from farther away", -50, 4)]
    public void Pictures_know_wide_screens(string what, int x, int seenAt)
    {
        using var game = Enter("@...");
        Screen.ShowPicture(1, "Slider Bar", new Vector2(x, 100), Color.Neutral, ZLayer.PicturesAboveWeather, false, false, false, false);
        var picture = (Sprite)World.Find("Picture 1 - Slider Bar")!;
        // Position is the left edge in units of 16 pixels, so half the width is added to get the
        // middle. A picture asked for at 100 is found at 46, which is 54 pixels farther left.
        float middle = picture.Position.X * 16 + picture.Cell!.Width / 2;
        Assert.True(middle == seenAt, $"{what}, but it is at {middle}");
    }

    [Fact]
    public void A_mark_makes_way_for_a_scene_and_for_who_stands_behind_it()
    {
        var floating = Standing();
        (floating.SpriteName, floating.EventLayer) = ("Props Marks", EventLayer.AboveCharacters);
        using var game = Enter("....\n.@..", new Event { Id = 3, Name = "Mark", TileX = 1, TileY = 0, EventPages = [floating] });
        Assert.True(IsSeen(), "before anybody speaks");
        // Half a second in, the Wait is still running and counts as a scene; a second later it is
        // over.
        game.Run("Wait 10").Seconds(0.5);
        Assert.False(IsSeen(), "during the scene");
        game.Seconds(1);
        Assert.True(IsSeen(), "after it");
        // She now stands on the mark's own tile, where it would cover her.
        MainData.GamePlayer.MoveTo(1, 0);
        game.Seconds(0.5);
        Assert.False(IsSeen(), "with the heroine behind it");

        // A mark may be there and yet not be drawn, so the picture itself is asked: if hiding the
        // mark changes no byte, it was not seen. The flag is put back at the end, so that the next
        // call starts from the same state.
        bool IsSeen()
        {
            var mark = GameMap.Instance!.GetEvent(3)!.Sprite!;
            byte[] with = Display.Photograph().ToPng();
            mark.AlwaysHidden = true;
            byte[] without = Display.Photograph().ToPng();
            mark.AlwaysHidden = false;
            return !with.SequenceEqual(without);
        }
    }

    [Fact]
    public void An_animation_brings_its_sounds_and_ends_with_its_last_frame()
    {
        var frames = new AnimationFrame[] { new(), new(), new() };
        var bell = new AnimationTiming { FrameIndex = 2, SoundEffect = new Sound { name = "Coins" }, FlashScope = FlashScope.Target };
        // The animation has three frames, so a timing for frame 4 never gets its turn.
        var tooLate = new AnimationTiming { FrameIndex = 4, SoundEffect = new Sound { name = "Smithing" } };
        using var game = Enter("@...",
            [("Data/animations.json", Json.Write(new AnimationsContainer { Data = [new Animation { Id = 1, Frames = frames, FrameTimings = [bell, tooLate] }] }))]);
        GameMap.Instance!.ShowAnimation(1, CharacterEventIds.Player);
        // One frame is too early for the bell in frame 2, and two more bring it.
        game.Frames();
        Assert.DoesNotContain("Coins", game.Sounds);
        game.Frames(2);
        Assert.Contains("Coins", game.Sounds);
        Assert.NotEqual(Color.Neutral, MainData.GamePlayer.Color);
        Assert.True(GameMap.Instance.IsBattleAnimationWaiting());
        game.Seconds(1);
        // When the animation is over, the waiting ends and the flash has given the heroine her own
        // colour back.
        Assert.Equal((false, Color.Neutral), (GameMap.Instance.IsBattleAnimationWaiting(), MainData.GamePlayer.Color));
        Assert.DoesNotContain("Smithing", game.Sounds);
    }

    [Fact]
    public void A_layer_of_shadow_grows_fainter_and_keeps_its_picture()
    {
        using var game = Enter("@...",
            [("Data/mapSettings.json",
                Json.Write(new MapSettingsContainer { Data = [new MapSettings { Id = ID, ShadowFileName = "blackout_shadow", ShadowLayerOpacity = 80 }] }))]);
        var layers = SceneMap.Instance!.Spriteset!.MapLightingLayers;
        // An empty name keeps the picture that the map settings chose and changes just its
        // opacity, from 80 to 30 percent.
        layers.SetShadowLayer(Screen, "", 30);
        Assert.Equal(0.3f, ((Sprite)World.Find("Shadow Layer")!).Color.A);
        // Name and opacity go into the save data too, so the name kept there is that of the
        // picture and not the empty one.
        Assert.Equal(("blackout_shadow", 30), (MainData.SaveData.ShadowLayerName, MainData.SaveData.ShadowLayerOpacity));

        layers.SetShadowLayer(Screen, "Gloom", 30);
        layers.SetLightLayer(Screen, "Gleam", 30);
        // A picture that cannot be loaded takes the old layer away and leaves a line in the log,
        // without an exception.
        Assert.Null(World.Find("Shadow Layer"));
        foreach (string complaint in (ReadOnlySpan<string>)["Failed to load shadow image: Gloom", "Failed to load light image: Gleam"])
            Assert.Contains(game.Logged, line => line.Contains(complaint, StringComparison.Ordinal));
    }
}
