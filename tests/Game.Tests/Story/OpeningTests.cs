namespace Quillmere.Tests.Story;

public sealed class OpeningTests
{
    [Fact]
    public void The_first_morning_with_a_pad_in_ones_hands()
    {
        using var game = GameRun.FromStart().UntilScene<TitleScreen>();
        Push(PadInput.FaceDown).UntilScene<TitleScreen>();
        Push(PadInput.FaceRight, PadInput.DpadUp, PadInput.FaceDown).UntilScene<DifficultySelectionScreen>();
        Push(PadInput.FaceDown).UntilScene<SceneMap>();
        game.Until(() =>
        {
            Push(PadInput.FaceDown);
            return GameMap.Instance!.Interpreter is { IsRunning: false } && !GameMessage.Visible;
        }, 300);

        // Two steps to Ma Tully, and a question.
        Push(PadInput.LeftStickLeft).Seconds(0.5);
        Push(PadInput.DpadLeft).Seconds(0.5);
        Push(PadInput.LeftStickUp, PadInput.FaceDown).Seconds(1);
        Assert.Contains("Under the shelf.", game.Texts);
        Push(PadInput.FaceRight).Seconds(1);
        Push(PadInput.FaceUp).UntilScene<PartyMenu>();
        Push(PadInput.FaceRight).UntilScene<SceneMap>();
        Push(PadInput.FaceLeft);
        Assert.True(MainData.GamePlayer.IsCrawling);

        GameRun Push(params PadInput[] inputs)
        {
            foreach (var input in inputs)
            {
                game.Pad.Set(input, true);
                game.Frames(2);
                game.Pad.Set(input, false);
                game.Frames(2);
            }
            return game;
        }
    }
}
