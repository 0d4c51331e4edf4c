/*
 * Carries out the script commands that show, flash and move characters on the map. CommandTable
 * calls these methods with the running script and a command whose numbered parameters they read.
 * Flashing and moving do nothing when the script finds no such character.
 */
namespace Quillmere;

/// <summary>Scripts lead the people on the map.</summary>
internal static class CharacterCommands
{
    /// <summary>
    /// Divides a colour part into the range 0 to 1: 31 gives 1.0 and 15 about 0.48.
    /// </summary>
    private const int FULL_LIGHT = 31;
    private const int LEAST_FREQUENT = 1;

    internal static void CommandSpriteTransparency(GameInterpreter script, EventCommand command)
    {
        var player = MainData.GamePlayer;
        player.Visible = command[0] != 0;
        if (!TransitionManager.IsTransitioning)
            player.Sprite?.Update();
    }

    internal static void CommandFlashSprite(GameInterpreter script, EventCommand command)
    {
        if (script.GetCharacter(command[0]) is not { } character)
            return;
        character.Flash(new Color(command[1] / (float)FULL_LIGHT, command[2] / (float)FULL_LIGHT, command[3] / (float)FULL_LIGHT), command[5]);
        // The wait takes the same duration as the flash, so the script resumes as the flash ends.
        if (command[6] > 0)
            script.SetupWait(command[5]);
    }

    internal static void CommandSetMoveRoute(GameInterpreter script, EventCommand command)
    {
        if (script.GetCharacter(command[0]) is not { } character)
            return;
        int frequency = command[1];
        if (frequency is < LEAST_FREQUENT or > GameCharacter.MOST_FREQUENT)
            throw new ScriptException($"nobody moves with a frequency of {frequency}");
        // The first four parameters are the header read here and above, so the packed moves start
        // at 4.
        var route = new MoveRoute { Repeat = command[2] != 0, IsSkippable = command[3] != 0, MoveCommands = MoveRouteDecoder.DecodeRoute(command, 4) };
        character.SetMoveRouteOverride(route, frequency);
        script.StartMoving(character);
    }
}
