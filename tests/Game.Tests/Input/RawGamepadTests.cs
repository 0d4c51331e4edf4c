/*
 * Feeds GameInput with joysticks whose inputs mean nothing until a JSON map from the resources
 * explains them. The tests check how a map is chosen by name, how its entries turn into buttons
 * and directions, and how GamepadRawMapper makes a new one. PlugIn adds a device and
 * Controls.Frame lets the game read it. Pads that are there before the first frame are found in
 * it; later ones need UntilNoticed.
 */
namespace Quillmere.Tests;

/// <summary>Pads of unknown models: only numbered buttons and axes, and a map that says what they are.</summary>
public sealed class RawGamepadTests
{
    // Every map has its own button for Action, so that the button tells the map.
    private static readonly (string Name, string Text)[] MAPS =
    [
        ("Input/Configs/Default Playstation Gamepad Config", MapWithActionOn(1)),
        ("Input/Configs/Default Xbox Gamepad Config", MapWithActionOn(2)),
        ("Input/Configs/Default Switch Gamepad Config", MapWithActionOn(3)),
        ("Input/Configs/Wireless Controller", MapWithActionOn(4)),
        ("Input/Configs/Joycon", "{\"ButtonMappings\":[{"),
    ];

    /// <summary>
    /// A map with the pad's own name comes first. Without one, or when it cannot be parsed, as with
    /// Joycon, the name picks one of the three defaults, and a name that hints at nothing gets the
    /// Playstation one. The last name holds characters that cannot stand in a file name and must
    /// end there too.
    /// </summary>
    [Theory]
    [InlineData("Anything", 1)]
    [InlineData("Wireless Gamepad", 3)]
    [InlineData("Wireless Controller", 4)]
    [InlineData("Joycon", 3)]
    [InlineData("XBOX pad of a cousin", 2)]
    [InlineData("My DualShock", 1)]
    [InlineData("../../etc/pass:wd\0", 1)]
    public void The_name_of_a_pad_tells_how_to_read_it(string name, int buttonForAction)
    {
        using var controls = new Controls(resources: MAPS);
        var joystick = PlugIn(name);
        controls.Frame();

        // The buttons are tried one after another as Assert.Equal asks for items. IsPressed still
        // tells of the frame with the button down, although the joystick has let go of it by then;
        // the second frame clears the press before the next button. The list must hold a single
        // number, so no other button may give Action.
        Assert.Equal([buttonForAction], Enumerable.Range(0, Joystick.BUTTONS).Where(button =>
        {
            joystick.SetButton(button, true);
            controls.Frame();
            joystick.SetButton(button, false);
            bool pressed = controls.Input.IsPressed(GameButton.Action);
            controls.Frame();
            return pressed;
        }));
    }

    [Fact]
    public void Directions_may_be_axes_or_buttons_and_impossible_entries_do_no_harm()
    {
        using var controls = new Controls(resources: ("Input/Configs/Default Playstation Gamepad Config",
            """
            {"ButtonMappings":[{"Button":4,"ButtonCode":12},{"Button":6,"ButtonCode":25},{"Button":7,"ButtonCode":-4},{"Button":99,"ButtonCode":1},null],
             "AxisMappings":[{"Button":3,"AxisCode":6,"AxisActiveValueMin":0.45,"AxisActiveValueMax":1},
                             {"Button":8,"AxisCode":80,"AxisActiveValueMin":-1,"AxisActiveValueMax":1}]}
            """));
        var joystick = PlugIn("Pad");
        // The lower end of the range belongs to it: 0.44 gives no direction, 0.45 gives 6. In the
        // last step the axis rests and button 12 gives 8.
        foreach (var (axis, button, direction) in new[] { (0.44f, false, 0), (0.45f, false, 6), (1, false, 6), (0, true, 8) })
        {
            joystick.SetAxis(6, axis);
            joystick.SetButton(12, button);
            controls.Frame();
            Assert.Equal(direction, controls.Input.CardinalDirection);
        }
        Assert.Empty(controls.Logged);
    }

    [Fact]
    public void A_stick_leads_the_way_it_is_pushed()
    {
        using var controls = new Controls(resources: ("Input/Configs/Default Playstation Gamepad Config",
            """
            {"AxisMappings":[{"Button":9,"AxisCode":0,"AxisActiveValueMin":-1,"AxisActiveValueMax":-0.45},
                             {"Button":10,"AxisCode":1,"AxisActiveValueMin":0.45,"AxisActiveValueMax":1},
                             {"Button":11,"AxisCode":0,"AxisActiveValueMin":0.45,"AxisActiveValueMax":1}]}
            """));
        var joystick = PlugIn("Pad");
        // When both axes pass 0.45, the one pushed further wins: 0.8 across against 0.5 down gives
        // 6, -0.5 against 0.9 gives 2. At -0.4 no range is reached.
        foreach (var (across, down, direction) in new[] { (0.8f, 0, 6), (0.8f, 0.5f, 6), (-0.5f, 0.9f, 2), (-0.4f, 0, 0) })
        {
            joystick.SetAxis(0, across);
            joystick.SetAxis(1, down);
            controls.Frame();
            Assert.Equal(direction, controls.Input.CardinalDirection);
        }
    }

    [Fact]
    public void Pads_may_come_go_and_change_places()
    {
        using var controls = new Controls(resources: MAPS);
        // This frame looks for pads and finds none, so the twins have to wait for the next search.
        controls.Frame();
        PlugIn("Twin");
        var second = PlugIn("Twin");
        UntilNoticed(controls);
        second.SetButton(1, true);
        controls.Frame();
        Assert.True(controls.Input.IsPressed(GameButton.Action));

        // The second twin moves from place 1 to place 0 in both lists with its button still down,
        // so the press has to follow the pad.
        Devices.Joysticks.RemoveAt(0);
        Devices.Pads.RemoveAt(0);
        UntilNoticed(controls);
        Assert.True(controls.Input.IsPressed(GameButton.Action));

        Devices.Joysticks.Clear();
        Devices.Pads.Clear();
        controls.Frame();
        Assert.True(controls.Input.IsReleased(GameButton.Action));
    }

    [Fact]
    public void A_pad_can_be_mapped_button_by_button()
    {
        using var controls = new Controls(resources: MAPS);
        var joystick = PlugIn("Odd/Pad");
        controls.Frame();
        // The list is a snapshot, so it is taken after the frame in which the pad is found.
        List<InputDevice> devices = [.. controls.Manager.InputDevices.Cast<InputDevice>()];
        using var mapper = new GamepadRawMapper(controls.Folder, "Odd/Pad");
        mapper.MapInputDevice();
        Wait(62);

        // The stick stays left while the next direction is asked for: it must not answer twice.
        joystick.SetAxis(0, -0.5f);
        Wait(20);
        Assert.Equal(GamepadButton.Down, mapper.CurrentButton);
        joystick.SetAxis(0, -0.9f);
        Wait(20);
        Assert.Equal(GamepadButton.Down, mapper.CurrentButton);
        joystick.SetAxis(0, 0);
        for (var input = GamepadButton.Down; input <= GamepadButton.Start; input++)
        {
            // Each question is answered with the button of the same number, which is why X ends as
            // 6 below.
            Assert.Equal(input, mapper.CurrentButton);
            joystick.SetButton((int)input, true);
            Wait(2);
            joystick.SetButton((int)input, false);
            Wait(5);
        }
        Assert.True(mapper is { IsDone: true, Aborted: false });

        var map = mapper.GetResultingGamepadConfig();
        // The push of -0.5 is kept as the range from -1 to -0.45, not as the value read.
        Assert.Equal(new AxisMapping(0, -1, -0.45f), map.GetAxisMapping(GamepadButton.Left));
        Assert.Equal(6, map.GetButtonMapping(GamepadButton.X));

        void Wait(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                controls.Frame();
                mapper.Update(devices);
            }
        }
    }

    private static string MapWithActionOn(int button) => $$"""{"ButtonMappings":[{"Button":6,"ButtonCode":{{button}}}]}""";

    private static Joystick PlugIn(string name)
    {
        var joystick = new Joystick(name);
        Devices.Joysticks.Add(joystick);
        Devices.Pads.Add(new Pad(name, Guid.Empty));
        return joystick;
    }

    // The game looks for new pads every five seconds.
    private static void UntilNoticed(Controls controls) => controls.Frame(5 * 60 + 1);
}
