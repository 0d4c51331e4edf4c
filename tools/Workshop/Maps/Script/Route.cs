/*
 * Turns a line of words into movement commands. Moves reads the words one after another, and Of
 * packs the result into a route for an event, as Someone.Paces does with repeat on.
 */
namespace Quillmere.Workshop.Maps;

/// <summary>Steps written as one would say them: "up up right*3 face-left wait". Jumps stand between "jump" and "land".</summary>
internal static class Route
{
    /// <summary>
    /// Matched exactly, in small letters. A key can hold neither a space nor a star, as Moves cuts
    /// the text at both.
    /// </summary>
    private static readonly Dictionary<string, MoveRouteCommand> WORDS = new()
    {
        ["up"] = MoveRouteCommand.MoveUp, ["right"] = MoveRouteCommand.MoveRight, ["down"] = MoveRouteCommand.MoveDown, ["left"] = MoveRouteCommand.MoveLeft,
        ["step"] = MoveRouteCommand.MoveForward,
        ["anywhere"] = MoveRouteCommand.MoveAtRandom,
        ["nearer"] = MoveRouteCommand.MoveTowardPlayer,
        ["away"] = MoveRouteCommand.MoveAwayFromPlayer,
        ["face-up"] = MoveRouteCommand.TurnUp,
        ["face-right"] = MoveRouteCommand.TurnRight,
        ["face-down"] = MoveRouteCommand.TurnDown,
        ["face-left"] = MoveRouteCommand.TurnLeft,
        ["face-player"] = MoveRouteCommand.TurnTowardPlayer,
        ["look-away"] = MoveRouteCommand.TurnAwayFromPlayer,
        ["turn"] = MoveRouteCommand.TurnAtRandom,
        ["turn-round"] = MoveRouteCommand.Turn180Degrees,
        ["wait"] = MoveRouteCommand.Wait, ["jump"] = MoveRouteCommand.Jump, ["land"] = MoveRouteCommand.Land,
        ["fix"] = MoveRouteCommand.DirectionFixOn,
        ["unfix"] = MoveRouteCommand.DirectionFixOff,
        ["faster"] = MoveRouteCommand.IncreaseSpeed,
        ["slower"] = MoveRouteCommand.DecreaseSpeed,
        ["ghost"] = MoveRouteCommand.ThroughOn,
        ["solid"] = MoveRouteCommand.ThroughOff,
        ["fade"] = MoveRouteCommand.DecreaseOpacity,
        ["appear"] = MoveRouteCommand.IncreaseOpacity,
    };

    /// <summary>
    /// The list is filled at once, so a wrong word throws here and not later in the game.
    /// </summary>
    public static MoveRoute Of(string route, bool repeat) => new()
    {
        MoveCommands = [.. Moves(route).Select(move => new MoveCommand { MoveRouteCommand = move })],
        Repeat = repeat,
        IsSkippable = true,
    };

    /// <summary>
    /// Runs only as it is enumerated: a caller that merely holds the result hasn't had its words
    /// checked.
    /// </summary>
    public static IEnumerable<MoveRouteCommand> Moves(string route)
    {
        foreach (var word in route.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // For "right*3" this is 5, and the name is what stands before it; without a star it is
            // -1 and the whole word is the name.
            var star = word.IndexOf('*');
            if (!WORDS.TryGetValue(star < 0 ? word : word[..star], out var move))
                throw new FormatException($"Nobody can \"{word}\". Words: {string.Join(" ", WORDS.Keys)}");
            // "right*3" gives three moves, "right*0" none. A star with no number after it throws a
            // FormatException from int.Parse.
            for (var times = star < 0 ? 1 : int.Parse(word[(star + 1)..]); times > 0; times--)
                yield return move;
        }
    }
}
