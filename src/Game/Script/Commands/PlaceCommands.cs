/*
 * Carries out the script commands that read or change where characters stand and that ask what
 * lies on a tile. Coordinates come as plain numbers or from variables, as a mode parameter says,
 * and answers go back to the script through variables. Moves pass through Put, which guards the
 * player's position, and the map's drawing order is updated after them. All the commands need a
 * loaded map.
 */
namespace Quillmere;

/// <summary>Where someone stands, and what is there.</summary>
internal static class PlaceCommands
{
    /// <param name="number">As scripts count them: 1 is up, 4 is left.</param>
    internal static Direction DirectionOf(int number) =>
        (Direction)(number - 1) is >= Direction.Up and <= Direction.Left and var direction
            ? direction
            : throw new ScriptException($"there is no direction {number}");

    internal static void CommandMemorizeLocation(GameInterpreter script, EventCommand command)
    {
        var player = MainData.GamePlayer;
        // The three parameters are the numbers of the variables to fill, not values.
        MainData.SetVariable(command[0], GameMap.Instance!.MapId);
        MainData.SetVariable(command[1], player.X);
        MainData.SetVariable(command[2], player.Y);
    }

    internal static void CommandSetEventLocation(GameInterpreter script, EventCommand command)
    {
        int mode = command[1];
        var (x, y) = (GameInterpreter.ValueOrVariable(mode, command[2]), GameInterpreter.ValueOrVariable(mode, command[3]));
        if (script.GetCharacter(command[0]) is { } character)
        {
            Put(character, x, y);
            // Facing is read only when the coordinates are plain numbers and the command is long
            // enough to have it. Directions count from 1, which leaves 0 free to mean that the
            // character keeps its own.
            if (mode == 0 && command.CommandParameters.Length > 4 && command[4] != 0)
                Face(character, DirectionOf(command[4]));
        }
        // Runs after the move, because the order is to match the new positions.
        GameMap.Instance!.UpdateEventZValues();
    }

    internal static void CommandTradeEventLocations(GameInterpreter script, EventCommand command)
    {
        // Both characters must be found; with one of them missing neither moves.
        if (script.GetCharacter(command[0]) is { } one && script.GetCharacter(command[1]) is { } other)
        {
            // Remembered before the first Put, which overwrites the position that the other
            // character is to take.
            var (x, y) = (one.X, one.Y);
            Put(one, other.X, other.Y);
            Put(other, x, y);
        }
        GameMap.Instance!.UpdateEventZValues();
    }

    internal static void CommandStoreTerrainID(GameInterpreter script, EventCommand command)
    {
        var (x, y) = Tile(command);
        MainData.SetVariable(command[3], GameMap.Instance!.GetTerrainTag(x, y));
    }

    internal static void CommandStoreEventID(GameInterpreter script, EventCommand command)
    {
        var (x, y) = Tile(command);
        var events = GameMap.Instance!.GetEventsAtTile(x, y);
        // Where several events share the tile, the last in the map's list is taken. An empty tile
        // stores 0.
        MainData.SetVariable(command[3], events.Count > 0 ? events[^1].Id : 0);
    }

    /// <summary>
    /// The mode comes first here and rules both coordinates; the fourth parameter is left for the
    /// variable that takes the answer.
    /// </summary>
    private static (int X, int Y) Tile(EventCommand command) =>
        (GameInterpreter.ValueOrVariable(command[0], command[1]), GameInterpreter.ValueOrVariable(command[0], command[2]));

    // Events may wait outside the map. The player would never find back.
    private static void Put(GameCharacter character, int x, int y)
    {
        if (character == MainData.GamePlayer && !GameMap.Instance!.IsValid(x, y))
            throw new ScriptException($"the player can't stand on {x}, {y}");
        character.MoveTo(x, y);
    }

    private static void Face(GameCharacter character, Direction direction)
    {
        // The direction changes in any case. The picture turns with it only when neither of the
        // two flags holds it fast.
        character.Direction = direction;
        if (!character.IsDirectionFixed && !character.DirectionFix)
            character.SpriteDirection = direction;
    }
}
