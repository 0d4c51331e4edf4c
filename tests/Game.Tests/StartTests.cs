/*
 * Starts the game from its very beginning and goes through splash screen, language choice and
 * title menu to Quit, which must close the window.
 */
namespace Quillmere.Tests;

public sealed class StartTests
{
    [Fact]
    public void The_title_follows_the_logos_and_the_first_launch_asks_for_the_language()
    {
        using var game = GameRun.FromStart();
        game.Seconds(1);
        Assert.IsType<SplashScreen>(GameScene.CurrentScene);

        game.UntilScene<TitleScreen>().Choose("English");
        Assert.Equal(["Quillmere", "New", "Continue", "Quit"], game.Texts);

        game.Choose("Quit");
        Assert.True(game.Window.Closed);
    }
}
