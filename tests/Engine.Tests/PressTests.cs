/*
 * Feeds the same moves to a keyboard key, a pad button and a joystick button, and checks that
 * frames show the same presses on all three. Moves that arrive within one frame are spread over
 * the following ones, so that a quick tap isn't lost. The devices are shared, hence the reset
 * before and after.
 */
namespace Quillmere.Engine.Tests;

public sealed class PressTests
{
    // Each word is what the finger does before a frame, down or up; the digits are what the game then sees.
    [Theory]
    [InlineData("d - u -", "1100")]
    [InlineData("du - -", "100")]
    [InlineData("d ud - - u", "10110")]
    [InlineData("d udu - - -", "10100")]
    [InlineData("dudu - - -", "1010")]
    [InlineData("dududud - - - - u", "101110")]
    public void Every_press_is_seen_to_begin_and_to_end(string finger, string seen)
    {
        var keyboard = Devices.Keyboard;
        var pad = new Pad("Pad", Guid.NewGuid());
        var joystick = new Joystick("Joystick");
        Devices.Reset();
        Devices.Pads.Add(pad);
        Devices.Joysticks.Add(joystick);
        string onKeyboard = "", onPad = "", onJoystick = "", wentDown = "";
        bool was = false;
        foreach (string frame in finger.Split(' '))
        {
            // A dash isn't a letter and so stands for a frame without moves. Seven moves in one
            // frame, dududud, show as 1, 0, 1 and then stay held: the surplus is dropped, but the
            // last state is kept.
            foreach (bool down in frame.Where(char.IsLetter).Select(static move => move == 'd'))
            {
                if (down)
                    keyboard.Press('a');
                else
                    keyboard.Release('a');
                pad.Set(PadInput.FaceUp, down);
                joystick.SetButton(3, down);
            }
            Devices.BeginFrame();
            onKeyboard += keyboard.IsHeld('a') ? 1 : 0;
            onPad += pad.IsHeld((int)PadInput.FaceUp) ? 1 : 0;
            onJoystick += joystick.Button(3) ? 1 : 0;
            // WentDown must be true in exactly the frame where holding begins. Any other answer
            // leaves a word in the string, which has to end up empty.
            wentDown += keyboard.WentDown('a') == (keyboard.IsHeld('a') && !was) ? "" : "wrong";
            was = keyboard.IsHeld('a');
        }
        Devices.Reset();

        Assert.Equal((seen, seen, seen, ""), (onKeyboard, onPad, onJoystick, wentDown));
    }
}
