/*
 * Holds a fixed table of pad names with their layouts and makes pad configurations of it, leaving
 * out layouts that the platform settings don't allow.
 */
namespace Quillmere;

/// <summary>Pads whose reported name tells whose signs stand on them.</summary>
internal static class KnownGamepads
{
    private static readonly (string Name, GamepadLayoutType Layout)[] PADS =
    [
        ("Controller (Xbox 360 Wireless Receiver for Windows)", GamepadLayoutType.Xbox),
        ("Controller (Xbox One For Windows)", GamepadLayoutType.Xbox),
        ("Mayflash PS3 Game Controller Adapter", GamepadLayoutType.Playstation),
        ("Wireless Controller", GamepadLayoutType.Playstation),
        ("PS4", GamepadLayoutType.Playstation),
        ("Wireless Gamepad", GamepadLayoutType.Switch),
        ("Pro Controller", GamepadLayoutType.Switch),
        ("Joycon", GamepadLayoutType.Switch),
    ];

    /// <summary>
    /// Makes new objects on each call, so a caller can change them without touching the table, and
    /// asks the platform settings anew.
    /// </summary>
    internal static List<GamepadConfiguration> List() =>
        [.. PADS.Where(static pad => IsAllowed(pad.Layout)).Select(static pad => new GamepadConfiguration { GamepadName = pad.Name, LayoutType = pad.Layout })];

    /// <summary>
    /// A layout without a case of its own, such as Keyboard, is left out.
    /// </summary>
    private static bool IsAllowed(GamepadLayoutType layout) => layout switch
    {
        GamepadLayoutType.Xbox => PlatformSettings.AllowXboxGamepads,
        GamepadLayoutType.Playstation => PlatformSettings.AllowPlaystationGamepads,
        GamepadLayoutType.Switch => PlatformSettings.AllowNXGamepads,
        _ => false,
    };
}
