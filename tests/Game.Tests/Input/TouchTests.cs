/*
 * Plays fingers through Devices.Touch and checks what GameInput makes of them: taps, and the
 * buttons and the joystick on the screen. Finger only reports a touch; Controls.Frame then lets
 * the game read it, so several reports before one frame are taken together. The number of a finger
 * ties its Began, Moved and Ended to one another. Heights are counted from the lower edge.
 */
namespace Quillmere.Tests;

/// <summary>Fingers on a display of 1278 x 720. The joystick is in the lower left corner, the buttons in the lower right one.</summary>
public sealed class TouchTests
{
    private static readonly Vector2 JOYSTICK = new(82, 125), X_BUTTON = new(1194, 62), TRIANGLE_BUTTON = new(1194, 187), MIDDLE = new(900, 500);

    /// <summary>
    /// The limit is for each direction and not for the distance: 150 and 150 make a way of about
    /// 212 and still a tap, 200 straight across does not. Time counts as well: 6 frames are played
    /// as 3 and 3, a tenth of a second, while 15 become 7 and 7, nearly a quarter.
    /// </summary>
    [Theory]
    [InlineData(900, 500, 0, 0, 6, true)]
    [InlineData(900, 500, 150, 150, 6, true)] // short enough each way
    [InlineData(900, 500, 200, 0, 6, false)]
    [InlineData(900, 500, 0, 0, 15, false)] // held too long
    [InlineData(600, 350, 100, 100, 6, false)] // began in the joystick's quarter
    [InlineData(1100, 10, 0, 100, 6, false)] // began among the buttons
    public void A_short_tap_beside_the_controls_is_action(float x, float y, float moveX, float moveY, int frames, bool isTap)
    {
        using var controls = new Controls(phone: true);
        Finger(TouchPhase.Began, new(x, y));
        controls.Frame(frames / 2);
        Finger(TouchPhase.Moved, new(x + moveX, y + moveY));
        controls.Frame(frames / 2);
        // A finger that is still down may yet stay too long or go too far, so Action comes with
        // the lift, and for one frame only.
        Assert.False(controls.Input.IsPressed(GameButton.Action));

        Finger(TouchPhase.Ended, new(x + moveX, y + moveY));
        controls.Frame();
        Assert.Equal(isTap, controls.Input.IsTriggered(GameButton.Action));
        controls.Frame();
        Assert.False(controls.Input.IsPressed(GameButton.Action));
    }

    [Fact]
    public void Taps_count_only_while_the_player_wants_them()
    {
        using var controls = new Controls(phone: true);
        CustomSettings.EnableTouchForOk = false;
        // The setting is changed after Controls was set up, so it has to be applied anew.
        controls.Manager.UpdateTouchSettings();
        Finger(TouchPhase.Began, MIDDLE);
        controls.Frame();
        Finger(TouchPhase.Ended, MIDDLE);
        controls.Frame();
        Assert.False(controls.Input.IsPressed(GameButton.Action));
        Assert.Empty(controls.Manager.GetTouches());
    }

    [Fact]
    public void The_buttons_and_the_joystick_on_the_screen_are_a_pad()
    {
        using var controls = new Controls(phone: true);
        Finger(TouchPhase.Began, X_BUTTON);
        Finger(TouchPhase.Began, JOYSTICK, finger: 2);
        controls.Frame();
        Assert.True(controls.Input.IsTriggered(GameButton.Action));
        Assert.Equal(0, controls.Input.CardinalDirection);

        // With 60 across against 20 up the longer way decides, which gives 6.
        Finger(TouchPhase.Moved, JOYSTICK + new Vector2(60, 20), finger: 2);
        Finger(TouchPhase.Ended, X_BUTTON);
        controls.Frame();
        Assert.True(controls.Input.IsReleased(GameButton.Action));
        Assert.Equal(6, controls.Input.CardinalDirection);

        Finger(TouchPhase.Ended, JOYSTICK, finger: 2);
        controls.Frame();
        Assert.Equal(0, controls.Input.CardinalDirection);
        // The lift of the joystick's finger is not taken for a tap.
        Assert.False(controls.Input.IsPressed(GameButton.Action));
    }

    [Fact]
    public void Fingers_that_lift_unnoticed_hold_nothing()
    {
        using var controls = new Controls(phone: true);
        Finger(TouchPhase.Began, JOYSTICK);
        controls.Frame();
        Finger(TouchPhase.Moved, JOYSTICK + new Vector2(60, 0));
        controls.Frame();
        Assert.Equal(6, controls.Input.CardinalDirection);

        // Another window comes to the front, perhaps while one more finger comes down.
        Finger(TouchPhase.Began, X_BUTTON, finger: 2);
        Devices.Touch.CancelAll();
        controls.Frame(3);
        // The cancelled finger moves once more without a new Began and must not take hold of the
        // joystick again.
        Finger(TouchPhase.Moved, JOYSTICK + new Vector2(50, 0));
        controls.Frame();
        Assert.Equal((0, false), (controls.Input.CardinalDirection, controls.Input.IsPressed(GameButton.Action)));

        Finger(TouchPhase.Began, JOYSTICK, finger: 3);
        Finger(TouchPhase.Moved, JOYSTICK - new Vector2(60, 0), finger: 3);
        controls.Frame(2);
        Assert.Equal(4, controls.Input.CardinalDirection);
    }

    [Fact]
    public void Hidden_controls_come_back_for_a_while_when_a_finger_looks_for_them()
    {
        using var controls = new Controls(phone: true);
        CustomSettings.HideTouchButtons = CustomSettings.HideTouchJoystick = true;
        controls.Manager.UpdateTouchSettings();
        Assert.False(ButtonsAreShown() || controls.Canvas.Joystick.Visible);

        Finger(TouchPhase.Began, TRIANGLE_BUTTON);
        controls.Frame();
        Assert.True(ButtonsAreShown());
        // The touch that brings the buttons back does not press the one beneath it, nor does its
        // lift count as a tap.
        Assert.False(controls.Input.IsPressed(GameButton.Menu));

        Finger(TouchPhase.Ended, TRIANGLE_BUTTON);
        controls.Frame();
        Assert.False(controls.Input.IsPressed(GameButton.Action));
        controls.Frame(89);
        controls.Manager.DisplayTouchControls(1); // no longer than the buttons have anyway
        // Counted from the call, the controls still show after 28 frames and are gone after 28 +
        // 40 = 68, on either side of the 60 frames in one second.
        controls.Frame(28);
        Assert.True(ButtonsAreShown() && controls.Canvas.Joystick.Visible);
        controls.Frame(40);
        Assert.False(ButtonsAreShown() || controls.Canvas.Joystick.Visible);

        bool ButtonsAreShown() => controls.Canvas.Buttons.All(static button => button.Visible);
    }

    private static void Finger(TouchPhase phase, Vector2 at, int finger = 1) => Devices.Touch.Report(new Touch(finger, phase, at.X, at.Y));
}
