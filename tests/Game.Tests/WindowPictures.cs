namespace Quillmere.Tests;

/// <summary>Paints what .ci/roads expects to see in the real window at the same places.</summary>
public class WindowPictures
{
    [Fact]
    public void FromTheLogosToTheTitle()
    {
        using var game = GameRun.FromStart();
        game.Seconds(1).Screenshot("logo");
        game.UntilScene<TitleScreen>().Screenshot("languages");
        game.Choose("English").OpenTitleMenu().Seconds(0.5).Screenshot("title");
        game.Choose("New").UntilScene<DifficultySelectionScreen>().Screenshot("difficulty");
        game.Press(GameButton.Down).Screenshot("difficulty-hard");
        Assert.Contains("Uphill, with parcels.", game.Texts);
    }
}
