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

        guide.Game.Restart().OpenTitleMenu().Choose("Continue").UntilScene<LoadMenu>().Press(GameButton.Action).UntilScene<SceneMap>();
        guide.Ask("MaTully").Hears("arguing with a rain gauge");
    }
}
