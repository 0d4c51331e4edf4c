/*
 * Plays hundreds of random scripts in one running game to find commands that throw, hang or leave
 * the player stuck. Both tests hand PlayScriptsOf a function that makes up one line, and it puts
 * the lines together, plays them through PlayThrough and saves now and then. PlayThrough presses
 * buttons until the script and its menus are done and then waits until the player can move.
 * Exceptions are looked for in the log at the very end.
 */
using static Quillmere.Tests.SmallMap;

namespace Quillmere.Tests;

/// <summary>Whatever a script says, nothing fails, and in the end the player can go on and save.</summary>
public sealed class AnyScriptTests
{
    private const int SPEAKER = 3, WALKER = 4;
    /// <summary>
    /// A save follows scripts 0, 20, 40 and so on, which makes ten saves in a run.
    /// </summary>
    private const int SCRIPTS = 200, LINES = 10, SCRIPTS_BETWEEN_SAVES = 20;

    // The longest wait that a script may ask for.
    private const int MOST_FRAMES = 36100;

    /// <summary>
    /// Action stands here three times, as it is what carries messages and choices forward.
    /// </summary>
    private static readonly GameButton[] BUTTONS =
        [
            GameButton.Action, GameButton.Cancel, GameButton.Action, GameButton.Down, GameButton.Left,
            GameButton.Action, GameButton.Up, GameButton.Right, GameButton.Crawl,
        ];

    /// <summary>
    /// Repeated numbers are drawn more often: four of the 22 are 0, which keeps many parameters
    /// plausible. The numbers of both events are among them, and the extremes of int bring out
    /// overflows.
    /// </summary>
    private static readonly int[] NUMBERS = [-1, 0, 0, 0, 0, 1, 1, 1, 2, 3, 4, 5, 7, 8, 20, 31, 100, ID, 10001, 10005, int.MinValue, int.MaxValue];

    /// <summary>
    /// Besides plain names these hold escapes that break off or are nested, and a path that leads
    /// out of the folder.
    /// </summary>
    private static readonly string[] TEXTS =
    [
        "", " ", "Hello", "(OFF)", "Duvo", "Cursor1", "no such thing", "\\", @"\c[",
        @"\n[9]\v[\v[x]]\s[21]\b[]\>", @"\!\.\|\^\g$", "/", "\"", "../../secret", "日本語",
    ];

    /// <summary>
    /// Mixes words and numbers with lone quotes and with figures that fit no int, since a slash
    /// command has to take its text apart itself.
    /// </summary>
    private static readonly string[] WORDS =
    [
        "add", "remove", "complete", "restore", "clear", "above", "tint", "noloop", "disable", "true", "Duvo", "\"Night Sky\"", "", "\"",
        "0", "1", "1", "2", "2", "3", "3", "4", "5", "10", "34", "50", "255", "0.5", "-1", "1e99", "NaN", "99999999999",
    ];

    // The game's own would wait for somebody to read them.
    private static readonly (string Path, string Text) NO_HINTS = ("Data/commonEvents.json", Json.Write(new CommonEventsContainer()));

    [Fact]
    public void No_command_stops_the_game()
    {
        // These two let a script go round and round, which it may.
        var codes = Enum.GetValues<EventCode>().Except([EventCode.Loop, EventCode.Label]).ToArray();
        // Next leaves out its upper bound, so one line in ten gets an indent from -1 to 2, and
        // there are 0 to 31 parameters. Many lines thus have too few of them for their command.
        PlayScriptsOf(dice => new EventCommand
        {
            CommandCode = (int)Any(dice, codes),
            IndentLevel = dice.Next(10) == 0 ? dice.Next(-1, 3) : 0,
            CommandParameters = [.. Enumerable.Range(0, dice.Next(32)).Select(_ => Any(dice, NUMBERS))],
            CommandText = Any(dice, TEXTS),
        });
    }

    [Fact]
    public void No_slash_command_stops_the_game()
    {
        // Asks the processor for its names, so a new command is tried without a change here.
        string[] names = [.. CustomCommandProcessor.Names];
        // The inner draw gives 0 to 9 and the outer one stays below it, so there are at most eight
        // words and short lines are the most frequent.
        PlayScriptsOf(dice => new EventCommand
        {
            CommandCode = (int)EventCode.Comment,
            CommandText = string.Join(' ', [Any(dice, names), .. Enumerable.Range(0, dice.Next(dice.Next(10))).Select(_ => Any(dice, WORDS))]),
        });
    }

    private static void PlayScriptsOf(Func<Random, EventCommand> anyLine)
    {
        // The fixed seed makes the same scripts in each run, so a failure can be repeated.
        var dice = new Random(1);
        using var game = Enter("""
            ..........
            ..~~.@....
            ..~~..#...
            ..........
            """, [NO_HINTS], Person(SPEAKER, 1, 1), Person(WALKER, 8, 3));
        // The scripts share one game, so whatever state one leaves behind is what the next has to
        // cope with.
        for (int i = 0; i < SCRIPTS; i++)
        {
            PlayThrough(game, [.. Enumerable.Range(0, LINES).Select(_ => anyLine(dice))], startedByDecisionKey: i % 2 == 0);
            if (i % SCRIPTS_BETWEEN_SAVES == 0)
                PlayerSettings.SaveCreator.Save("Save01 - any");
        }
        Assert.DoesNotContain(game.Logged, static line => line.Contains("Exception", StringComparison.Ordinal));
    }

    private static void PlayThrough(GameRun game, EventCommand[] script, bool startedByDecisionKey)
    {
        // The script before may have ended at the title, where there is no map to run on.
        if (GameScene.CurrentScene is TitleScreen)
            Begin(5, 1);
        MainData.PlayerData.AddActor(1);
        // Every fault is to be told, not only the first of its line.
        ScriptFaults.StartOver();
        GameMap.Instance!.Interpreter.Setup(script, SPEAKER, GameMap.Instance.MapId, startedByDecisionKey);
        for (int frame = 0; IsBusy(); frame++)
        {
            Assert.True(frame < MOST_FRAMES,
                $"This holds the game:\n{string.Join("\n", script.Select(Describe))}\n{string.Join("\n", game.Logged.TakeLast(10))}");
            // Presses in frames 5, 15, 25 and so on, going through BUTTONS in turn. This takes
            // nothing from the dice, so the length of a script does not change the ones after it.
            if (frame % 10 == 5)
                game.Press(Any(BUTTONS, frame / 10));
            game.Frames();
            // Hundreds of points would have to be handed out first, these buttons go into a shop's lists again as soon as they are out,
            // and they take back every choice of a class.
            if (GameScene.CurrentScene is LevelUpScreen or ShopMenu or SpecClassSelectionMenu)
                GameScene.RemoveCurrentScene(0, 0);
        }
        if (GameScene.CurrentScene is TitleScreen)
            return;
        // A route that goes on for ever would keep the player from becoming movable, so the moves
        // are dropped before the wait.
        GameMap.Instance.RemoveAllPendingMoves();
        game.Until(static () => MainData.GamePlayer.IsMovable && !MainData.GamePlayer.AnimationActive);
    }

    private static T Any<T>(Random dice, T[] things) => things[dice.Next(things.Length)];

    private static T Any<T>(T[] things, int turn) => things[turn % things.Length];

    /// <summary>
    /// The title ends the script whatever else is going on. Any other scene but the map is a menu
    /// still to be closed, and on the map both the interpreter and the message window must be done.
    /// </summary>
    private static bool IsBusy() =>
        GameScene.CurrentScene is not TitleScreen && (GameScene.CurrentScene is not SceneMap || GameMap.Instance!.Interpreter.IsRunning || GameMessage.Visible);

    /// <summary>
    /// The indent may be -1 here, and a string of negative length would throw while the failure is
    /// being reported.
    /// </summary>
    private static string Describe(EventCommand command) =>
        $"{new string(' ', Math.Max(command.IndentLevel, 0) * 2)}{(EventCode)command.CommandCode} "
        + $"{string.Join(' ', command.CommandParameters)} \"{command.CommandText}\"";
}
