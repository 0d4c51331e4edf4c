/*
 * Plays from the title screen to the first free steps with pad input alone, then opens and closes
 * the party menu and crawls. Each push relies on the screen the one before it left open, so their
 * order matters.
 */
namespace Quillmere.Tests.Story;

public sealed class OpeningTests
{
    [Fact]
    public void The_first_morning_with_a_pad_in_ones_hands()
    {
        using var game = GameRun.FromStart().UntilScene<TitleScreen>();
        game.Push(PadInput.FaceDown).UntilScene<TitleScreen>();
        game.Push(PadInput.FaceRight, PadInput.FaceDown).UntilScene<DifficultySelectionScreen>();
        game.Push(PadInput.FaceDown).UntilScene<SceneMap>();
        // The condition itself pushes the button, so pages are turned for as long as it is being
        // checked. It ends when no scene runs and no message shows.
        game.Until(() =>
        {
            game.Push(PadInput.FaceDown);
            return GameMap.Instance!.Interpreter is { IsRunning: false } && !GameMessage.Visible;
        }, 300);

        // Two steps to Ma Tully, and a question.
        game.Push(PadInput.LeftStickLeft).Seconds(0.5);
        game.Push(PadInput.DpadLeft).Seconds(0.5);
        game.Push(PadInput.LeftStickUp, PadInput.FaceDown).Seconds(1);
        Assert.Contains("Under the shelf.", game.Texts);
        game.Push(PadInput.FaceRight).Seconds(1);
        game.Push(PadInput.FaceUp).UntilScene<PartyMenu>();
        game.Push(PadInput.FaceRight).UntilScene<SceneMap>();
        game.Push(PadInput.FaceLeft);
        Assert.True(MainData.GamePlayer.IsCrawling);
    }
}
