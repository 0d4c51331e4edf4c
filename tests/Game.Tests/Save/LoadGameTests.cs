using static Quillmere.Tests.SmallMap;

namespace Quillmere.Tests;

public sealed class LoadGameTests
{
    private const string FILE = "Save01 - one";
    private const int WALKER = 3, DOOR = 4, SWITCH = 90, VARIABLE = 91;

    [Fact]
    public void A_game_goes_on_where_it_was_saved_in_the_middle_of_a_script()
    {
        using var game = Enter("""
            @......
            .......
            """,
            Person(WALKER, 5, 1),
            Person(DOOR, 1, 0, Standing(Trigger.ActionButton, Command(EventCode.Wait, 10), Command(EventCode.Wait, 20), Command(EventCode.Wait, 20))));
        MainData.PlaythroughId = "one";
        MainData.SetSwitch(SWITCH, true);
        MainData.SetVariable(VARIABLE, -5);
        GameMap.Instance!.GetEvent(WALKER)!.MoveTo(4, 1);
        game.Hold(GameButton.Right, 2).Press(GameButton.Action).Frames(90);
        Assert.True(GameMap.Instance.Interpreter.IsRunning);
        PlayerSettings.SaveCreator.Save(FILE);
        var saved = Describe();

        game.Restart().UntilScene<TitleScreen>();
        PlayerSettings.LoadSavegame(FILE);
        game.Frames(2);
        Assert.Equal(saved, Describe());
        game.Seconds(3);
        Assert.False(GameMap.Instance!.Interpreter.IsRunning);
        game.Hold(GameButton.Down, 8);
        Assert.Equal(1, MainData.GamePlayer.Y);
    }

    [Theory]
    [InlineData(FILE)]
    [InlineData("Save02 - gone")]
    public void What_cannot_be_loaded_leads_to_the_title_and_says_so(string file)
    {
        using var game = GameRun.FromTitle();
        File.WriteAllText(Path.Combine(game.PersistentFolder, FILE + ".json"), "{\"MetaData\":");
        PlayerSettings.LoadSavegame(file);
        game.Seconds(1.1);
        Assert.Contains("Failed to load save file.", game.Texts);
        game.Press(GameButton.Action).UntilScene<TitleScreen>();
    }

    private static string Describe()
    {
        var (player, walker) = (MainData.GamePlayer, GameMap.Instance!.GetEvent(WALKER)!);
        return $"{player.X},{player.Y} {player.Direction}; {walker.X},{walker.Y}; {MainData.GetSwitch(SWITCH)} {MainData.GetVariable(VARIABLE)}; "
            + $"{GameMap.Instance.Interpreter.IsRunning}; {GameScreen.Instance.ScreenX},{GameScreen.Instance.ScreenY}";
    }
}
