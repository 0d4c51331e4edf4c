using static Quillmere.GameButton;

namespace Quillmere.Tests.Story;

public sealed class OpeningTests
{
    private const int LOFT = 219, POST_HOUSE = 10, AMBREN = 9, HOUSES = 11, ORCHARDS = 15, SHORE = 18, LETTER = 218, POST_ROAD = 14;
    private const int HOUR = 10;

    [Fact]
    public void From_the_first_line_to_five_o_clock()
    {
        using var game = GameRun.FromTitle();
        var guide = new Guide(game);
        game.Choose("New").UntilScene<DifficultySelectionScreen>().Press(GameButton.Action).UntilScene<SceneMap>();
        guide.Listen();
        Assert.Contains("Up, parcel! It's four o'clock.", guide.Heard);

        // The third letter has slid under a shelf.
        guide.GoTo(4, 12);
        Assert.Equal(LOFT, GameMap.Instance!.MapId);
        guide.Ask(8, 11);
        game.Press(Crawl);
        guide.Ask(8, 11);
        game.Press(Crawl);
        guide.GoTo(4, 12).IsOn(POST_HOUSE).GoTo(13, 18).IsOn(AMBREN);

        // One for the baker, one for the lodger under the inn, one for a boat on stilts.
        guide.GoTo(18, 13).IsOn(HOUSES).Ask(9, 28).GoTo(9, 32).IsOn(AMBREN).GoTo(9, 16);
        game.Press(Crawl);
        guide.Ask(9, 14).IsOn(HOUSES).Ask(11, 62).GoTo(4, 65).IsOn(AMBREN);
        game.Press(Crawl);
        guide.Ask(36, 29).Ask(26, 18);

        // Somebody lost a bag, and somebody sits on a letterbox.
        guide.GoTo(0, 17).IsOn(ORCHARDS).GoTo(29, 0).IsOn(SHORE).Ask(17, 21).GoTo(28, 25).IsOn(ORCHARDS).Ask(26, 24).IsOn(LETTER);
        Assert.Equal(16, MainData.GetVariable(HOUR));
        guide.GoTo(8, 11).IsOn(ORCHARDS);
        Assert.Equal(17, MainData.GetVariable(HOUR));

        guide.GoTo(41, 17).IsOn(AMBREN).GoTo(26, 0).IsOn(POST_ROAD);
        Assert.DoesNotContain(game.Logged, static line => line.Contains("ERROR") || line.Contains("WARNING"));
    }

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
        Assert.Contains("Under the shelf. I'd go myself,", game.Texts);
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
