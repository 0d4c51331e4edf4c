/*
 * Enters the epilogue, talks to Aldric, restarts and continues from the load menu, where the party
 * must still have its levels and the guests must still be there.
 */
namespace Quillmere.Tests.Story;

public sealed class EpilogueTests
{
    [Fact]
    public void Whoever_closes_the_window_has_fetched_each_guest_for_good()
    {
        using var guide = new Guide(GameRun.FromTitle());
        CustomSettings.EpilogueUnlocked = true;
        PlayerSettings.Reset(preselectEpilogue: true, dontStopAudio: false);
        guide.Game.UntilScene<TitleScreen>().Choose("English").OpenTitleMenu().Choose("Epilogue").UntilScene<SceneMap>();
        guide.Listen().Ask("Aldric").Game.Seconds(1);

        // A save of another playthrough stands beside the epilogue's, so the menu has more than
        // one to choose from.
        new DataFileReader().WriteSaveFile("Save01 - one", new SaveFile { MetaData = { PlaythroughId = "one" } });
        var game = guide.Game.Restart().OpenTitleMenu().Choose("Continue").UntilScene<LoadMenu>();
        // They are still as strong as a few minutes ago.
        Assert.Contains("34", game.Texts);
        game.Choose("Epilogue").Frames(2);
        Assert.Equal(4, game.Texts.Count(static text => text == "Lv. 34"));
        game.Press(GameButton.Action).UntilScene<SceneMap>();
        guide.Ask("MaTully").Hears("arguing with a rain gauge");
    }
}
