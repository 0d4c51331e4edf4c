/*
 * Checks that a scene which throws while it starts doesn't take the game down with it. Both tests
 * send BrokenScene into a running game, wait for the message, confirm it and look at which scene
 * follows: the map if one lies under it, otherwise the title.
 */
using static Quillmere.Tests.SmallMap;

namespace Quillmere.Tests;

public sealed class FailingSceneTests
{
    private const string MESSAGE = "This screen could not be opened.";

    [Theory]
    [InlineData(0)]
    [InlineData(MenuScene.MENU_TRANSITION_TIME)]
    public void A_scene_that_cannot_start_leaves_and_the_player_is_told_and_goes_on(float fade)
    {
        using var game = Enter("@...");
        game.Manager.ErrorHandler = null;

        GameScene.TransitionToScene(new BrokenScene(), fade, dontHideCurrentScenes: false);
        game.UntilText(MESSAGE).Seconds(1.5).Press(GameButton.Action).UntilScene<SceneMap>().Hold(GameButton.Right, 4);

        // Reaching SceneMap isn't enough: the held key must also have moved the player, which
        // shows that the map takes input again.
        Assert.Equal(1, MainData.GamePlayer.X);
        Assert.Contains(game.Logged, static line => line.Contains("A piece is missing."));
    }

    [Fact]
    public void With_no_scene_under_it_the_title_takes_its_place()
    {
        using var game = Enter("@...");
        game.Manager.ErrorHandler = null;

        GameScene.ReplaceAllScenes(new BrokenScene(), skipTransition: true);

        game.UntilText(MESSAGE).Seconds(1.5).Press(GameButton.Action).UntilScene<TitleScreen>();
    }

    private sealed class BrokenScene : MenuScene
    {
        public override void Start()
        {
            base.Start();
            throw new InvalidOperationException("A piece is missing.");
        }

        /// <summary>
        /// Throws as well, so that clearing away the failed scene meets a second error after the
        /// one from Start.
        /// </summary>
        public override void Dispose()
        {
            base.Dispose();
            throw new InvalidOperationException("It can't even let go of its pieces.");
        }
    }
}
