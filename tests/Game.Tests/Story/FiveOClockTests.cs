namespace Quillmere.Tests.Story;

public sealed class FiveOClockTests
{
    private const int POST_ROAD = 14, SPRINGS = 22, DARK_ROOMS = 23, CAVES = 24, QUARRY = 25, HOARD = 26, DEEP = 27, SECOND_LETTER = 286;
    private const int HOUR = 10, LETTER = 202, BOARDS_ARE_SILENT = 4061;

    // What has happened by five o'clock: a round, a lesson, a satchel, a dog and a letter.
    private static readonly int[] STORY_SO_FAR = [600, 601, 602, 603, 604, 605, 606, 607, 608, 609, 610];

    [Fact]
    public void From_five_o_clock_to_six()
    {
        using var game = RealMap.Enter(POST_ROAD, 9, 90);
        foreach (int switchId in STORY_SO_FAR)
            MainData.SetSwitch(switchId, true);
        MainData.SetVariable(HOUR, 17);
        MainData.PlayerData.AddItem(LETTER, 1);
        var guide = new Guide(game);

        // Whoever walks round the gate is called back.
        guide.GoTo(9, 52).GoTo(5, 46);
        Assert.Contains("So I'm bringing it.", guide.Heard);
        Assert.Equal(2, MainData.PlayerData.Party.Length);

        // Nobody at the Springs can sleep, and behind the fall it smells of soap.
        guide.GoTo(26, 30).IsOn(SPRINGS).Ask(12, 25).Ask(7, 4).GoTo(35, 11).IsOn(CAVES);
        // Whoever still swims on doesn't climb back.
        game.Hold(GameButton.Up, 60);
        guide.IsOn(CAVES).GoTo(6, 8).Ask(13, 8).Ask(17, 10).Ask(30, 21).IsOn(HOARD).GoTo(14, 14).Ask(19, 6);
        guide.GoTo(14, 22).IsOn(CAVES).GoTo(17, 12).Ask(17, 11).Ask(13, 8).Ask(5, 6).IsOn(SPRINGS);
        guide.Ask(10, 24).IsOn(DARK_ROOMS).Ask(3, 13).GoTo(14, 16).IsOn(SPRINGS).GoTo(0, 24).IsOn(POST_ROAD);

        // Up five terraces, to a bedroom without a wall.
        guide.GoTo(10, 0).IsOn(QUARRY).Ask(17, 58).Ask(17, 55).Ask(17, 53).GoTo(4, 38).Ask(18, 15).Ask(15, 13).IsOn(DEEP);
        guide.Ask(18, 7).IsOn(SECOND_LETTER);

        // One walks while they snore.
        while (GameMap.Instance!.MapId == SECOND_LETTER)
        {
            game.Until(static () => !MainData.GetSwitch(BOARDS_ARE_SILENT)).Hold(GameButton.Right, 1);
            guide.Listen();
        }
        guide.IsOn(DEEP);
        Assert.Equal(18, MainData.GetVariable(HOUR));
        Assert.DoesNotContain(game.Logged, static line => line.Contains("ERROR") || line.Contains("WARNING"));
    }
}
