/*
 * Carries out the script commands for tint, flash, shaking, panning, weather, transitions and the
 * background. Most of them check or convert their parameters and hand them to the script's screen,
 * which keeps the effect going after the command has returned. Some then make the script wait.
 * Flash, shake and scroll share one code for starting and stopping, so a mode parameter picks what
 * to do.
 */
namespace Quillmere;

/// <summary>Scripts colour, shake and move what is seen. Durations are in tenths of a second.</summary>
internal static class ScreenCommands
{
    private const int HEAVIEST_WEATHER = 2;
    private const int INSTANT = 20;
    private const int MOST_POWER = 100, MOST_SPEED = 10, MOST_TILES = 1000, MOST_PIXELS_A_SECOND = 10000;

    private enum FlashMode { Once = 0, Begin = 1, End = 2 }

    private enum ShakeMode { Timed = 0, Endless = 1, End = 2 }

    private enum ScrollMode { Hold = 0, Follow = 1, Pan = 2, Return = 3 }

    internal static void CommandTintScreen(GameInterpreter script, EventCommand command)
    {
        script.Screen.TintScreen(command[0], command[1], command[2], command[3], GameInterpreter.Duration(command[4]));
        if (command[5] != 0)
            script.SetupWait(command[4]);
    }

    internal static void CommandFlashScreen(GameInterpreter script, EventCommand command)
    {
        var (r, g, b, strength, tenths) = (command[0], command[1], command[2], command[3], GameInterpreter.Duration(command[4]));
        // Shorter commands have no mode and count as a single flash. A mode outside the enum
        // matches no case and does nothing.
        switch (command.CommandParameters.Length > 6 ? (FlashMode)command[6] : FlashMode.Once)
        {
            case FlashMode.Begin:
                // A flash that goes on until FlashEnd has no end to wait for, so the wait
                // parameter matters only for Once.
                script.Screen.FlashBegin(r, g, b, strength, tenths);
                break;
            case FlashMode.End:
                script.Screen.FlashEnd();
                break;
            case FlashMode.Once:
                script.Screen.FlashOnce(r, g, b, strength, tenths);
                if (command[5] != 0)
                    script.SetupWait(tenths);
                break;
        }
    }

    internal static void CommandShakeScreen(GameInterpreter script, EventCommand command)
    {
        var mode = (ShakeMode)command[4];
        // Returns before the strength and speed are looked at, so their values can't make a stop
        // fail.
        if (mode == ShakeMode.End)
        {
            script.Screen.StopShake();
            return;
        }
        int tenths = GameInterpreter.Duration(command[2]);
        // Only a timed shake with a duration above 0 passes seconds, such as 1.5 for 15 tenths.
        // Otherwise null is passed, which sets no time for the shake to end.
        script.Screen.ShakeScreen(Within(command[0], MOST_POWER), Within(command[1], MOST_POWER), waitForShakeToComplete: command[3] != 0,
            mode == ShakeMode.Timed && tenths > 0 ? tenths / 10f : null);
    }

    internal static void CommandPanScreen(GameInterpreter script, EventCommand command)
    {
        var screen = script.Screen;
        switch ((ScrollMode)command[0])
        {
            case ScrollMode.Hold:
                screen.DontCenterScreenOnPlayer = true;
                break;
            case ScrollMode.Follow:
                screen.DontCenterScreenOnPlayer = false;
                break;
            case ScrollMode.Pan:
                // Compares the parameter with the enum's own numbers, without the shift by one in
                // PlaceCommands.DirectionOf. An unknown direction gives a step of (0, 0) instead
                // of an exception, so the pan covers no distance, though tiles and speed are still
                // checked.
                var (x, y) = command[1] is >= (int)Direction.Up and <= (int)Direction.Left ? ((Direction)command[1]).Step() : default;
                int tiles = Within(command[2], MOST_TILES);
                screen.PanScreen(x * tiles, y * tiles, Within(command[3], MOST_SPEED));
                script.WaitForPan(command[4] != 0);
                break;
            case ScrollMode.Return:
                // The way back is known to the screen, so only the speed is read here.
                screen.ReturnPanToOrigin(Within(command[3], MOST_SPEED));
                script.WaitForPan(command[4] != 0);
                break;
        }
    }

    internal static void CommandWeatherEffects(GameInterpreter script, EventCommand command)
    {
        // The others go by a name: see "/weather".
        if (command[0] is < (int)WeatherType.None or >= (int)WeatherType.Custom)
            throw new ScriptException($"there is no weather {command[0]}");
        // Strength above the heaviest is cut down, so 5 becomes 2, while an unknown kind of
        // weather throws above.
        script.Screen.SetWeatherEffect(command[0], Math.Min(command[1], HEAVIEST_WEATHER));
    }

    /// <summary>
    /// Lasts until the next such command: any other value in the second parameter turns instant
    /// transitions off again.
    /// </summary>
    internal static void CommandChangeScreenTransition(GameInterpreter script, EventCommand command) =>
        TransitionManager.InstantTransitions = command[1] == INSTANT;

    /// <summary>
    /// Without a map scene or its sprites the command does nothing. The speed counts only when the
    /// first parameter is 1, and is clamped in both directions; otherwise the background gets a
    /// speed of 0.
    /// </summary>
    internal static void CommandChangeParallaxBack(GameInterpreter script, EventCommand command) =>
        SceneMap.Instance?.Spriteset?.SetBackground(command.CommandText,
            command[0] == 1 ? Math.Clamp(command[3], -MOST_PIXELS_A_SECOND, MOST_PIXELS_A_SECOND) : 0);

    /// <summary>
    /// Throws where a clamp would hide a mistake in the script. Both ends are allowed, so 0 and
    /// most pass.
    /// </summary>
    private static int Within(int value, int most) =>
        value >= 0 && value <= most ? value : throw new ScriptException($"{value} is not between 0 and {most}");
}
