/*
 * Compares the first visible frame after a change of map with the picture once the fade is over:
 * the same people on screen and the same brightness. Each entry of ARRIVALS starts another way of
 * arriving, and the theory runs them all from the same road at night. A second test loads a save
 * behind a fade and expects its hint only when the fade has ended.
 */
using Quillmere.Tests.Menus;
using SkiaSharp;

namespace Quillmere.Tests.Story;

/// <summary>What is seen when the picture comes is what stays: nobody appears or vanishes then, and no lamp is lit a moment later.</summary>
public sealed class FirstLookTests
{
    private const int CLOCK = 10, NIGHT = 22;
    private const int FRAMES_AFTER_THE_FADE = 8;

    private static readonly Dictionary<string, Action<GameRun>> ARRIVALS = new()
    {
        ["after a fight"] = static game =>
        {
            // The player is put on the creature's tile and the touch is triggered by hand, so no
            // walking is needed; the battle is then ended as soon as its scene is there.
            var creature = GameMap.Instance!.AllEnemyEvents[0];
            MainData.GamePlayer.MoveTo(creature.X, creature.Y);
            creature.Start(Trigger.EventTouch);
            game.UntilScene<BattleScene>();
            BattleScene.Instance.EndBattleAndReturnToMap();
        },
        ["in a hall with lanterns"] = static game => game.Run($"TransferPlayer {MapIds.FEAST_HALL} 10 12"),
        ["in a street with lamps"] = static game => game.Run($"TransferPlayer {MapIds.NORWICK} 20 20"),
        ["where somebody waits for her"] = static game => game.Run($"TransferPlayer {MapIds.TABLE_OF_SIX} 13 14"),
        ["by pillar"] = static game =>
        {
            // The destination has to be unlocked before the menu opens, or it couldn't be chosen.
            MainData.SetVariable(MainData.FIRST_TELEPORTER_VARIABLE + 1, MainData.TELEPORTER_UNLOCKED);
            GameTemp.QueuedTeleportMenu = new QueuedTeleportMenu(1);
            game.UntilScene<TeleportMenu>().Choose("Castle Ardel");
        },
    };

    /// <summary>
    /// The theory gets only the names and looks the actions up itself, which keeps each case
    /// readable in the test list.
    /// </summary>
    public static TheoryData<string> Arrivals => [.. ARRIVALS.Keys];

    [Theory]
    [MemberData(nameof(Arrivals))]
    public void Everything_is_in_its_place_before_the_picture_comes(string arrival)
    {
        using var game = Town.Enter(map: MapIds.POST_ROAD, x: 9, y: 60);
        MainData.SetVariable(CLOCK, NIGHT);
        ARRIVALS[arrival](game);
        // First black, then no longer black: without the first wait, the second could be met by
        // the old map before the fade has even closed.
        game.Until(static () => GameScene.CurrentScene is SceneMap && TransitionManager.ScreenInvisible).Until(static () => !TransitionManager.ScreenInvisible);
        var (people, light) = (WhoIsSeen(), LightBehindTheFade());
        WaitForTheLight(game);
        game.Frames(FRAMES_AFTER_THE_FADE);
        Assert.Equal(people, WhoIsSeen());
        // Brightness is an average over all pixels, so half a step of 255 allows for small
        // movements but not for a lamp being lit.
        Assert.Equal(light, LightBehindTheFade(), tolerance: 0.5);
    }

    [Fact]
    public void A_hint_waits_until_the_loaded_game_is_seen()
    {
        using var game = Town.Enter();
        MainData.SetVariable(MainData.FIRST_TELEPORTER_VARIABLE, MainData.TELEPORTER_UNLOCKED);
        // With no tutorial marked as seen, the hint is due again. This must happen before saving,
        // since the loaded game brings its own list.
        MainData.PlayerData.TutorialsViewed = [];
        string save = SaveNames.GetSaveSlotFileName(3, MainData.PlaythroughId);
        PlayerSettings.SaveCreator.Save(save);
        TransitionManager.Transition(() => PlayerSettings.LoadSavegame(save));
        WaitForTheLight(game);
        game.Until(static () => GameMessage.Visible, seconds: 1);
    }

    private static void WaitForTheLight(GameRun game)
    {
        // A message ends the wait too, so one that opens during the fade fails the assertion below
        // instead of being waited out.
        game.Until(static () => !TransitionManager.IsTransitioning || GameMessage.Visible);
        Assert.False(TransitionManager.IsTransitioning, "Somebody speaks in the dark.");
    }

    /// <summary>
    /// Counts only visible events with a sprite whose position lies within the screen. Names are
    /// joined in map order, so two calls can be compared as plain text.
    /// </summary>
    private static string WhoIsSeen() => string.Join(", ", GameMap.Instance!.Events
        .Where(static one => one is { Visible: true, SpriteName.Length: > 0, ScreenX: > 0 and < GameScreen.CORE_WIDTH, ScreenY: > 0 and < GameScreen.Height })
        .Select(static one => one.Event.Name));

    /// <summary>From 0 to 255.</summary>
    private static double LightBehindTheFade()
    {
        // The fade is hidden just for the photograph and put back at once, so the light can be
        // measured while the screen is still dark and the transition goes on.
        var fade = World.Find("Transition - transition game object")!;
        fade.Active = false;
        using var photograph = Display.Photograph();
        fade.Active = true;
        using var screen = SKBitmap.Decode(photograph.ToPng());
        return screen.Pixels.Average(static pixel => (pixel.Red + pixel.Green + pixel.Blue) / 3.0);
    }
}
