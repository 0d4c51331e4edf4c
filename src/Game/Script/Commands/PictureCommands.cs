/*
 * Carries out the script commands that show, move and erase numbered pictures. The number of
 * parameters decides between the short and the long form, and small helpers shared by the commands
 * turn parameters into an id, a position and a colour. The results go to the script's screen,
 * which does the drawing work. An id outside the allowed range throws before the screen is called
 * with it.
 */
namespace Quillmere;

/// <summary>
/// Scripts show pictures by numbers. Each command has a short form, and a long one that can take its numbers from variables
/// and says more of how the picture lies on the screen.
/// </summary>
internal static class PictureCommands
{
    private const int PARAMETERS_OF_LONG_FORM = 19;
    private const int HIGHEST_PICTURE = 999;
    /// <summary>
    /// Bits of one number, to be tested one by one: 96 is 32 + 64, so flash and shake reach the
    /// picture and the tint doesn't.
    /// </summary>
    private const int AFFECTED_BY_TINT = 16, AFFECTED_BY_FLASH = 32, AFFECTED_BY_SHAKE = 64;

    // By the number that scripts give, from 1.
    private static readonly ZLayer[] LAYERS =
    [
        ZLayer.PicturesAbovePanorama,
        ZLayer.PicturesAboveLowerTiles,
        ZLayer.PicturesAboveEventsBelowPlayer,
        ZLayer.Player,
        ZLayer.PicturesAboveUpperTiles,
        ZLayer.PicturesAboveEventsAbovePlayer,
        ZLayer.PicturesAboveWeather,
        ZLayer.PicturesAboveAnimations,
        ZLayer.PicturesAboveChatWindow,
        ZLayer.PicturesAboveChatWindow,
    ];

    internal static void CommandShowPicture(GameInterpreter script, EventCommand command)
    {
        // The short form has no parameters for layer or effects, so it gets a fixed layer and no
        // effects, and stays put when the map scrolls.
        if (!IsLong(command))
        {
            script.Screen.ShowPicture(Id(command[0]), command.CommandText, Position(command), Look(command, command[6]), ZLayer.PicturesAboveWeather,
                scrollWithMap: false, affectedByTint: false, affectedByFlash: false, affectedByScreenShake: false);
            return;
        }
        bool isNumbered = command[17] == 1;
        int id = Id(VariableIf(command[21] == 1, command[0])), transparency = VariableIf(isNumbered, command[6]), effects = command[29];
        string name = isNumbered ? Numbered(command.CommandText, command[18], MainData.GetVariable(command[19])) : command.CommandText;
        // Scripts count layers from 1 and the array from 0: 5 picks LAYERS[4], above the upper
        // tiles. Numbers outside 1 to 10 fall back to the layer that the short form uses.
        var layer = command[27] >= 1 && command[27] <= LAYERS.Length ? LAYERS[command[27] - 1] : ZLayer.PicturesAboveWeather;
        script.Screen.ShowPicture(id, name, Position(command), Look(command, transparency), layer, scrollWithMap: command[4] > 0,
            (effects & AFFECTED_BY_TINT) != 0, (effects & AFFECTED_BY_FLASH) != 0, (effects & AFFECTED_BY_SHAKE) != 0);
    }

    internal static void CommandMovePicture(GameInterpreter script, EventCommand command)
    {
        int id = Id(VariableIf(IsLong(command) && command[17] == 1, command[0]));
        int transparency = VariableIf(IsLong(command) && command[21] == 1, command[6]);
        // The duration is in tenths of a second. The screen wants seconds, so 15 becomes 1.5,
        // while SetupWait takes the tenths as they are.
        int tenths = GameInterpreter.Duration(command[14]);
        script.Screen.MovePicture(id, Position(command), Look(command, transparency), tenths / 10f);
        if (command[15] != 0)
            script.SetupWait(tenths);
    }

    internal static void CommandErasePicture(GameInterpreter script, EventCommand command)
    {
        // A lone parameter is the id itself. A second parameter above 1 makes it a range, so 4, 2,
        // 9 erases pictures 4 to 9. Otherwise the second parameter says whether the first is an id
        // or a variable, and both ends are the same picture.
        var (first, last) = command.CommandParameters switch
        {
            [var only] => (only, only),
            [var from, > 1, ..] => (from, command[2]),
            _ => (GameInterpreter.ValueOrVariable(command[1], command[0]), GameInterpreter.ValueOrVariable(command[1], command[0])),
        };
        // Both ends are checked before the first picture is erased, so a bad range erases nothing.
        // A range whose end lies before its start also erases nothing, without complaint.
        for (int id = Id(first); id <= Id(last); id++)
            script.Screen.ErasePicture(id);
    }

    private static bool IsLong(EventCommand command) => command.CommandParameters.Length >= PARAMETERS_OF_LONG_FORM;

    private static int VariableIf(bool isVariable, int value) => isVariable ? MainData.GetVariable(value) : value;

    private static int Id(int id) => id is >= 0 and <= HIGHEST_PICTURE ? id : throw new ScriptException($"there is no picture {id}");

    /// <summary>
    /// One mode parameter rules both coordinates: either both are plain numbers or both come from
    /// variables.
    /// </summary>
    private static Vector2 Position(EventCommand command) =>
        new(GameInterpreter.ValueOrVariable(command[1], command[2]), GameInterpreter.ValueOrVariable(command[1], command[3]));

    /// <summary>
    /// Colour parts are percentages that run to 200, so 100 becomes 0.5 and 200 becomes 1.
    /// Transparency is turned round into opacity: 30 gives 0.7.
    /// </summary>
    private static Color Look(EventCommand command, int transparency) =>
        new(command[8] / 200f, command[9] / 200f, command[10] / 200f, (100 - transparency) / 100f);

    /// <summary>"Clock00" becomes "Clock07".</summary>
    private static string Numbered(string name, int digits, int number)
    {
        // Keeps the cut below inside the name; an index from the end can't be negative or longer
        // than the text.
        if (digits < 0 || digits > name.Length)
            throw new ScriptException($"\"{name}\" has no {digits} digits to replace");
        // PadLeft fills up but never shortens: 123 in place of two digits gives "Clock123".
        return name[..^digits] + number.ToString(PlayerSettings.CultureInfo).PadLeft(digits, '0');
    }
}
