namespace Quillmere.Tests;

/// <summary>
/// Scripts as one would note them down: a command on each line with its parameters, its text in quotation marks, and what
/// belongs to a branch two blanks further in.
/// </summary>
internal static class Play
{
    internal static EventCommand[] Script(string lines) => [.. lines.Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(Command)];

    /// <summary>The map's own interpreter plays it, as if a person on the map had been spoken to.</summary>
    internal static GameRun Run(this GameRun game, string lines, int eventId = 0)
    {
        GameMap.Instance!.Interpreter.Setup(Script(lines), eventId, GameMap.Instance.MapId, startedByDecisionKey: true);
        return game.Frames();
    }

    /// <summary>Until the window has typed all that it has to say.</summary>
    internal static GameRun Read(this GameRun game, params string[] texts)
    {
        foreach (string text in texts)
            game.Until(() => string.Concat(game.Texts).Contains(text, StringComparison.Ordinal), 5, what: text);
        return game.Frames(2);
    }

    /// <summary>Confirms the last page. In no frame may its window stand there without a word.</summary>
    internal static GameRun SeeOff(this GameRun game, string lastWords)
    {
        Assert.Contains(lastWords, game.Texts);
        game.Hold(GameButton.Action, 1);
        for (int frame = 0; frame < 60; frame++, game.Frames())
            Assert.True(game.Texts.Contains(lastWords) || !World.Roots.Any(IsWholeChatWindow));
        return game;

        static bool IsWholeChatWindow(Node window) => window.Active
            && window.Children.Any(static piece => piece is { Name: "Background", Active: true } && piece.LocalScale == new Vector3(320 / 32f, 80 / 32f, 1));
    }

    private static EventCommand Command(string line)
    {
        string[] parts = line.Split('"');
        string[] words = parts[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return new EventCommand
        {
            IndentLevel = line.TakeWhile(static letter => letter == ' ').Count() / 2,
            CommandCode = (int)Enum.Parse<EventCode>(words[0]),
            CommandParameters = [.. words.Skip(1).Select(int.Parse)],
            CommandText = parts.Length > 1 ? string.Join('"', parts[1..^1]) : "",
        };
    }
}
