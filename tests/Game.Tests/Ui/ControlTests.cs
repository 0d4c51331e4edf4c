/*
 * Drives a window, a checkbox and a slider by hand, without putting them in a scene. Each test
 * makes its control inside a game started from the title, passes game frames, and calls the
 * control's own Update after each of them. Run does this for a window, and Use does it for a press
 * and release of one button. The tests dispose the control at their end, and Dispose then ends the
 * game they share.
 */
namespace Quillmere.Tests.Ui;

public sealed class ControlTests : IDisposable
{
    private readonly GameRun _game = GameRun.FromTitle();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_window_grows_from_a_strip_and_closes_from_where_it_is()
    {
        var window = new Window("Test") { ShowFrameAndBackground = true };
        window.UpdatePositionAndBounds(10, 100, 100, 80);
        var content = window.AddContent(new Sprite("Content"), static (_, _, _, _) => new Rect(5, 7, 20, 10));

        window.SetOpenAnimation(80);
        // The opening strip is 16 high and lies on the middle of the full window: 100 + (80 - 16)
        // / 2 = 132. Content stays hidden until the window has its full size.
        Assert.Equal((132, 16, false), (window.Y, window.Height, content.Visible));
        Run(window, frames: 3);
        Assert.InRange(window.Height, 40, 60);
        Run(window, frames: 4);
        Assert.Equal((100, 80, true), (window.Y, window.Height, content.Visible));

        window.SetCloseAnimation();
        Run(window, frames: 3);
        int halfClosed = window.Height;
        // Closing takes the content's node away before the window is fully shut.
        Assert.False(content.Node.Exists);
        window.UpdatePositionAndBounds(10, 100, 100, 80);
        window.SetOpenAnimation(80);
        // Opening again during the close goes on from the present height, give or take 8, and not
        // from the 16 high strip.
        Assert.InRange(window.Height, halfClosed - 8, halfClosed + 8);
        Run(window, frames: 7);
        Assert.True(window.Visible);
        Assert.Equal((100, 80), (window.Y, window.Height));
        window.Dispose();
    }

    [Fact]
    public void Only_the_active_checkbox_listens_and_tells()
    {
        int changes = 0;
        var box = new Checkbox(8, 40, currentValue: false, "Fullscreen", 95) { OnChanged = () => changes++ };
        Use(box, GameButton.Action);
        Assert.Equal((false, 0), (box.Value, changes));

        box.Active = true;
        Use(box, GameButton.Action);
        Assert.Equal((true, 1), (box.Value, changes));

        box.SetValueWithoutTriggeringEvents(false);
        Assert.Equal((false, 1), (box.Value, changes));
        box.Dispose();
    }

    [Fact]
    public void A_slider_stays_in_its_range_and_moves_its_knob()
    {
        // The starting value 150 lies above the maximum, so the slider must take 100, and a
        // further Right must leave it there.
        var slider = new Slider(8, 60, 0, 100, 150, "Music", 95, showValueAsMaxLabel: true) { Active = true };
        float highest = KnobX();
        Assert.Equal(100, slider.Value);
        Assert.Contains("100", _game.Texts);

        Use(slider, GameButton.Right);
        Assert.Equal(100, slider.Value);
        Use(slider, GameButton.Left);
        Assert.Equal(99, slider.Value);
        Assert.Equal(highest - 0.74f / 16, KnobX(), 3);
        slider.Dispose();

        static float KnobX() => World.Find("Orphaned objects")!.FindChild("Slider Bar Slider")!.Position.X;
    }

    private void Run(Window window, int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            _game.Frames();
            window.Update();
        }
    }

    private void Use(IUIElement element, GameButton button)
    {
        // The control is updated once with the button down and once after its release, so the next
        // Use counts as a fresh press.
        Devices.Keyboard.Press(GameInput.Instance.GetGameButtonMapping(button)!.KeyboardKeyCodes[0]);
        _game.Frames();
        element.Update();
        Devices.Keyboard.Release(GameInput.Instance.GetGameButtonMapping(button)!.KeyboardKeyCodes[0]);
        _game.Frames();
        element.Update();
    }
}
