namespace Quillmere.Tests;

public sealed class StartTests
{
    [Fact]
    public void The_title_follows_the_logos()
    {
        using var game = GameRun.FromStart();
        game.Seconds(1);
        Assert.IsType<SplashScreen>(GameScene.CurrentScene);
        game.Screenshot("splash");
        game.UntilScene<TitleScreen>();
        game.Screenshot("title language");
        game.Choose("English");
        game.Screenshot("title");
        Assert.Equal(["Quillmere", "New", "Continue", "Quit"], game.Texts);
    }
}
