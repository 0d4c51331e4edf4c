/*
 * Writes the default button maps for three families of pads, after PadPictures has drawn the
 * pictures of a pad. Fill takes each entry of FAMILIES, MapOf turns it into a GamepadConfig, and
 * the result is saved as JSON under the family's name. A family only lists what differs: button
 * order, the axes of the right stick and any triggers that are axes. The hat and the left stick
 * are the same for all three.
 */
using System.Text;
using Quillmere.Engine;

namespace Quillmere.Workshop.Gamepads;

/// <summary>
/// How to read pads that no system knows. Their buttons and axes have only numbers, and every maker counts in one of
/// three ways.
/// </summary>
public static class GamepadRoom
{
    /// <summary>
    /// Mappings start at this distance from the middle, on either side; anything between -0.45 and
    /// 0.45 lies outside them, so a stick near rest presses nothing.
    /// </summary>
    private const float PUSHED = 0.45f;

    /// <summary>
    /// A button's place in Buttons is its number on the pad. Triggers stays empty where the
    /// triggers are already among the buttons.
    /// </summary>
    private sealed record Family(string Name, GamepadButton[] Buttons, int RightStickAcross, int RightStickDown, (GamepadButton Button, int Axis)[] Triggers);

    // The buttons in the order in which the pads number them. None: a button that the game has no use for.
    private static readonly Family[] FAMILIES =
    [
        new("Playstation",
            [
                GamepadButton.Square, GamepadButton.X, GamepadButton.Circle, GamepadButton.Triangle,
                GamepadButton.LeftBump, GamepadButton.RightBump, GamepadButton.LeftTrigger, GamepadButton.RightTrigger,
                GamepadButton.Select, GamepadButton.Start, GamepadButton.LeftStick, GamepadButton.RightStick,
            ], 2, 5, []),
        new("Xbox",
            [
                GamepadButton.X, GamepadButton.Circle, GamepadButton.Square, GamepadButton.Triangle,
                GamepadButton.LeftBump, GamepadButton.RightBump, GamepadButton.Select, GamepadButton.Start,
                GamepadButton.None, GamepadButton.LeftStick, GamepadButton.RightStick,
            ], 3, 4, [(GamepadButton.LeftTrigger, 2), (GamepadButton.RightTrigger, 5)]),
        new("Switch",
            [
                GamepadButton.X, GamepadButton.Circle, GamepadButton.Square, GamepadButton.Triangle,
                GamepadButton.LeftBump, GamepadButton.RightBump, GamepadButton.LeftTrigger, GamepadButton.RightTrigger,
                GamepadButton.Select, GamepadButton.Start, GamepadButton.LeftStick, GamepadButton.RightStick,
            ], 2, 3, []),
    ];

    public static void Fill(AssetFolder assets)
    {
        PadPictures.Fill(assets);
        foreach (var family in FAMILIES)
        {
            string name = $"Default {family.Name} Gamepad Config";
            assets.Write($"Input/Configs/{name}.json", Encoding.UTF8.GetBytes(Json.Write(MapOf(family).Save(name)) + "\n"));
        }
    }

    private static GamepadConfig MapOf(Family family)
    {
        var map = new GamepadConfig();
        // None is skipped but still uses up its number: on the Xbox list it stands at 8, so
        // LeftStick is 9 and RightStick 10. Leaving the entry out would move both down by one.
        for (int code = 0; code < family.Buttons.Length; code++)
            if (family.Buttons[code] != GamepadButton.None)
                map.SetButtonMapping(family.Buttons[code], code);
        Cross(map, GamepadButton.Left, Joystick.FIRST_HAT_AXIS, Joystick.FIRST_HAT_AXIS + 1);
        Cross(map, GamepadButton.LeftStickLeft, 0, 1);
        Cross(map, GamepadButton.RightStickLeft, family.RightStickAcross, family.RightStickDown);
        foreach (var (button, axis) in family.Triggers)
            map.SetAxisMapping(button, axis, PUSHED, 1);
        return map;
    }

    // Four directions follow each other: left, down, right, up.
    private static void Cross(GamepadConfig map, GamepadButton left, int across, int down)
    {
        // Relies on the enum holding left, down, right and up in a row for the hat and both
        // sticks; another order there would still compile and map the wrong directions. Up and
        // left are the negative ends. For the Playstation's right stick, axis 2 at -0.8 is left
        // and axis 5 at 0.8 is down.
        map.SetAxisMapping(left, across, -1, -PUSHED);
        map.SetAxisMapping(left + 1, down, PUSHED, 1);
        map.SetAxisMapping(left + 2, across, PUSHED, 1);
        map.SetAxisMapping(left + 3, down, -1, -PUSHED);
    }
}
