/*
 * Checks what GameInput reports, frame by frame, for keys and pads. Each test makes a Controls,
 * sets the devices with Controls.Hold or a Pad, and then calls Frame, since GameInput answers for
 * the last frame and not for the devices as they stand. The devices are static and shared by the
 * tests here.
 */
namespace Quillmere.Tests;

public sealed class GameInputTests
{
    /// <summary>
    /// A frame is 1/60 s long. With 30 frames held the loop runs to 32: Return is let go before
    /// frame 31, which reports the release, and frame 32 shows that it is not reported twice.
    /// Repeats begin with frame 22 and come every second frame.
    /// </summary>
    [Theory]
    [InlineData(1, "")]
    [InlineData(21, "")]
    [InlineData(22, "22")]
    [InlineData(30, "22 24 26 28 30")]
    public void A_held_button_is_fresh_once_and_repeats_after_a_while(int framesHeld, string repeatedOn)
    {
        using var controls = new Controls();
        var input = controls.Input;
        List<int> triggered = [], repeated = [], released = [], pressed = [];

        Controls.Hold(Key.Return);
        for (int frame = 1; frame <= framesHeld + 2; frame++)
        {
            if (frame == framesHeld + 1)
                Controls.Hold();
            controls.Frame();
            if (input.IsPressed(GameButton.Action))
                pressed.Add(frame);
            if (input.IsTriggered(GameButton.Action))
                triggered.Add(frame);
            if (input.IsRepeated(GameButton.Action))
                repeated.Add(frame);
            if (input.IsReleased(GameButton.Action))
                released.Add(frame);
        }

        Assert.Equal([1], triggered);
        Assert.Equal(repeatedOn, string.Join(' ', repeated));
        Assert.Equal([framesHeld + 1], released);
        Assert.Equal(Enumerable.Range(1, framesHeld), pressed);
    }

    // Each step holds these keys for five frames; the digits are the directions after each step.
    [Theory]
    [InlineData("s sd s", "262")]
    [InlineData("sd", "2")]
    [InlineData("ad w aw", "084")]
    [InlineData("swa", "0")]
    [InlineData("s sad", "20")]
    [InlineData("d wd wda", "680")]
    public void The_player_walks_where_the_newest_key_points(string steps, string directions)
    {
        using var controls = new Controls();
        string walked = "";
        foreach (string keys in steps.Split(' '))
        {
            // The characters of a step become key codes. A key that also stands in the step before
            // stays down, which makes the others newer: "d wd wda" gives 6, then 8, then 0 once a
            // and d oppose each other.
            Controls.Hold([.. keys]);
            controls.Frame(5);
            walked += controls.Input.CardinalDirection;
        }
        Assert.Equal(directions, walked);
    }

    [Fact]
    public void Keys_count_as_keys_and_only_where_there_is_a_keyboard()
    {
        // The block ends the desktop's run first, because setting up another Controls starts the
        // shared state over.
        using (var desktop = new Controls())
        {
            Controls.Hold(Key.F1);
            desktop.Frame();
            Assert.True(desktop.Input.TriggeredButtonsConatinsKeyboardKeys);
            Assert.Equal([Key.F1], desktop.Input.GetAllKeysDown());

            Controls.Hold();
            var pad = new Pad("Pad", Guid.NewGuid());
            pad.Set(PadInput.FaceDown, true);
            Devices.Pads.Add(pad);
            desktop.Frame();
            Assert.True(desktop.Input.IsTriggered(GameButton.Action));
            Assert.False(desktop.Input.TriggeredButtonsConatinsKeyboardKeys);
        }
        using var phone = new Controls(phone: true);
        Controls.Hold(Key.Return);
        phone.Frame();
        Assert.False(phone.Input.IsPressed(GameButton.Action) || phone.Input.TriggeredButtonsConatinsKeyboardKeys);
    }
}
