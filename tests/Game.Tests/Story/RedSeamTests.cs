/*
 * Runs the real game from a chosen tile and checks what maps do under actual key presses: a
 * curtain handed in, a room crossed while others sleep, ledges and a ladder. Start boots straight
 * onto a map, and a Guide around the same run listens so that open messages don't block the next
 * key. Positions, switches and the log are then read from the running game.
 */
namespace Quillmere.Tests.Story;

public sealed class RedSeamTests
{
    private const int QUARRY = 25, CAVES = 24, DEEP = 27, LETTER = 286;
    private const int HOUR = 10, CURTAINS_ARE_BACK = 660, IS_SILENT = 4061;

    private static GamePlayer Player => MainData.GamePlayer;

    [Fact]
    public void A_flowered_curtain_a_letter_and_six_o_clock()
    {
        using var game = Start(QUARRY, 18, 17);
        var guide = new Guide(game).Listen();
        // The story before this is not played, so its hour and switch are set by hand. The hour
        // must stand at 18 in the end.
        MainData.SetVariable(HOUR, 17);
        MainData.SetSwitch(CURTAINS_ARE_BACK, true);

        guide.Ask(18, 15);
        Assert.Contains("Good night.", guide.Heard);
        guide.GoTo(16, 13).IsOn(DEEP).Ask(18, 7).IsOn(LETTER);

        // Whoever walks while nobody snores is heard, and has to begin again. In the end one gets across.
        guide.GoTo(5, 9);
        // Waits for silence before the first step, so that she is sure to be heard and sent back
        // once.
        game.Until(static () => MainData.GetSwitch(IS_SILENT));
        // The limit of 500 makes a crossing that never succeeds fail at the check below instead of
        // running for ever.
        for (int steps = 0; steps < 500 && GameMap.Instance!.MapId == LETTER; steps++)
        {
            game.Hold(GameButton.Right, 4);
            guide.Listen();
        }
        guide.IsOn(DEEP);
        Assert.Contains("\"…Mm?\"", guide.Heard);
        Assert.Equal(18, MainData.GetVariable(HOUR));
        Assert.DoesNotContain(game.Logged, static line => line.Contains("ERROR") || line.Contains("WARNING"));
    }

    [Fact]
    public void Ledges_lead_up_and_down()
    {
        using var game = Start(QUARRY, 17, 59);
        var guide = new Guide(game).Listen();
        // Each row gives a key and the row she must land on from the one before: up from 59 to 57,
        // 56, 54 and 52, then down again to 54 and 56. Some ledges move her two tiles at a press.
        foreach (var (button, y) in new[] { (GameButton.Up, 57), (GameButton.Up, 56), (GameButton.Up, 54), (GameButton.Up, 52), (GameButton.Down, 54), (GameButton.Down, 56) })
        {
            game.Hold(button, 4);
            guide.Listen();
            // Coordinates are compared only once the step or jump is over.
            game.Until(static () => !Player.IsMoving && !Player.IsJumping);
            Assert.Equal((17, y), (Player.X, Player.Y));
        }
    }

    [Fact]
    public void A_ladder_leads_into_the_water_and_out_of_it()
    {
        using var game = Start(CAVES, 17, 9);
        var guide = new Guide(game).Listen();
        game.Hold(GameButton.Down, 4);
        guide.Listen();
        // One press carries her three rows, from 9 to 12, and switches to swimming; the way up
        // must undo both.
        Assert.Equal((17, 12, true), (Player.X, Player.Y, Player.IsSwimming));
        game.Hold(GameButton.Up, 4);
        guide.Listen();
        Assert.Equal((17, 9, false), (Player.X, Player.Y, Player.IsSwimming));
    }

    /// <summary>
    /// Replaces the game's configuration for this run, which skips the title and sets the starting
    /// tile. Single braces in the string are JSON, and double ones take the arguments.
    /// </summary>
    private static GameRun Start(int map, int x, int y) =>
        GameRun.FromStart(("Data/gameConfiguration.json", $$"""{"Data":[{"SkipTitleScreen":true,"StartMapId":{{map}},"StartMapTileX":{{x}},"StartMapTileY":{{y}},"PlayerPresetsId":3}]}""")).UntilScene<SceneMap>();
}
