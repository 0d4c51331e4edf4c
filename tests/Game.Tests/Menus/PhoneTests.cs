/*
 * Plays with the touch controls alone and checks that they cover no words, stay faint over a
 * message and the credits, and keep out of the pictures in saves. The constructor turns them on
 * before a test begins; the tests then steer with `Touch` and `Lean`, and `Choose` walks to a menu
 * entry by its highlight. `AssertNothingIsHidden` measures label boxes against circles around the
 * stick and the buttons, while `AssertTheControlsAreFaint` reads the alpha of the stick.
 */
namespace Quillmere.Tests.Menus;

/// <summary>The build for touch screens has a stick, four buttons and nothing else.</summary>
public sealed class PhoneTests : IDisposable
{
    private const float UNIT = SpriteUtility.PIXELS_PER_UNIT;

    private static readonly string[] SIGNS = ["X", "Square", "Circle", "Triangle", "Left", "Up", "Right", "Down"];

    private readonly GameRun _game = Town.Enter(build: static () => PlatformSettings.Choose(phone: true));

    /// <summary>
    /// The field initialiser has run by now, so `_game` exists. The frames let the game take up the
    /// change before a test looks.
    /// </summary>
    public PhoneTests()
    {
        GameInput.Instance.InputManager.EnableTouchControls();
        _game.Frames();
    }

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("Items")]
    [InlineData("Skills")]
    [InlineData("Status")]
    public void The_controls_hide_no_word_and_are_all_that_a_menu_asks_for(string menu)
    {
        _game.Touch(GamepadButton.Triangle).UntilScene<PartyMenu>();
        AssertNothingIsHidden();
        Choose(menu);
        AssertNothingIsHidden();
        _game.Touch(GamepadButton.X).Seconds(1).Screenshot("phone-" + menu.ToLowerInvariant());
        AssertNothingIsHidden();
    }

    [Fact]
    public void The_settings_list_only_the_controls_that_are_there()
    {
        _game.Touch(GamepadButton.Triangle).UntilScene<PartyMenu>();
        Choose("Settings").Lean(1, 0).Lean(1, 0).Screenshot("phone-controls");
        Assert.Contains("Crawl", _game.Texts);
        AssertNothingIsHidden();
    }

    [Fact]
    public void A_message_can_be_read_from_its_first_letter()
    {
        const string WORDS = "The river has been told to wait.";
        _game.Run($"ShowText \"{WORDS}\"").UntilText(WORDS);
        AssertNothingIsHidden();
        // A narrow screen has no room beside the words.
        (CustomSettings.ForcedAspectRatio, CustomSettings.DisablePixelPerfect) = (AspectRatio.Ratio4x3, false);
        _game.Frames(3).Screenshot("phone-message-narrow");
        AssertTheControlsAreFaint();
    }

    [Fact]
    public void Names_over_the_land_can_be_read()
    {
        _game.Run("Comment \"/credits intro-art 0\"").Frames(2);
        AssertTheControlsAreFaint();
    }

    [Fact]
    public void Saves_show_the_place_without_the_controls()
    {
        var canvas = _game.Manager.InputCanvas;
        string picture = Picture();
        // Were the controls off already, the two pictures would match whatever the capture does
        // with them.
        Assert.True(canvas.ActiveInWorld);
        canvas.Active = false;
        Assert.Equal(Picture(), picture);

        static string Picture()
        {
            PlayerSettings.SaveCreator.CaptureScreenshotForSave();
            return PlayerSettings.SaveCreator.GetSerializedScreenshot();
        }
    }

    [Fact]
    public void The_map_of_the_world_comes_closer_goes_away_and_has_another_side()
    {
        _game.Touch(GamepadButton.Triangle).UntilScene<PartyMenu>();
        Choose("Map").Screenshot("phone-world");
        float before = Size();
        float near = Size(_game.Touch(GamepadButton.Square, frames: 60));
        Assert.True(near > before);
        // The second touch of the same button must take the map away again, so its scale falls
        // below `near`.
        Assert.True(near > Size(_game.Touch(GamepadButton.Square, frames: 60)));
        _game.Touch(GamepadButton.Triangle);
        Assert.NotNull(World.Find("MapSnow"));

        // The parameter is ignored: passing the touch as an argument makes it happen before the
        // scale is read.
        static float Size(GameRun? _ = null) => World.Find("MapGreen")!.Children[0].Scale.X;
    }

    private GameRun Choose(string entry)
    {
        // Ten leans are the limit, so a missing entry cannot hang the test; the touch below then
        // lands on whichever row is selected.
        for (int row = 0; row < 10 && !VisibleText.IsHighlighted(entry); row++)
            _game.Lean(0, 1);
        _game.Touch(GamepadButton.X).Seconds(1);
        // Some menus ask whose they are.
        return GameScene.CurrentScene is PartyMenu ? _game.Touch(GamepadButton.X).Seconds(1) : _game;
    }

    /// <summary>
    /// The lower bound matters as well: controls that vanish would fail just like controls that are
    /// too strong.
    /// </summary>
    private void AssertTheControlsAreFaint() => Assert.InRange(((Sprite)_game.Manager.InputCanvas.Joystick.Children[0]).Color.A, 0.1f, 0.5f);

    private void AssertNothingIsHidden()
    {
        var canvas = _game.Manager.InputCanvas;
        foreach (var label in VisibleText.Find())
        {
            // The box runs from the label's position half its preferred width to the right and
            // half its size down, turned from pixels into world units. A width of 80 and a size of
            // 16 give 40 by 8 pixels.
            Vector2 start = new(label.Position.X, label.Position.Y), end = start + new Vector2(label.PreferredWidth, -label.Size) / 2 / UNIT;
            Assert.False(IsUnder(canvas.Joystick, 27), $"The stick hides \"{label.Text}\".");
            Assert.All(canvas.Buttons, button => Assert.False(IsUnder(button, 10), $"{button.Name} hides \"{label.Text}\"."));

            bool IsUnder(Node control, int radius)
            {
                Vector2 middle = new(control.Position.X, control.Position.Y);
                // Clamping the middle of the control into the box yields the nearest point of the
                // box. As y grows upwards, `end.Y` is the lower bound. A middle 20 pixels beside
                // the box is too near for the stick with its 27, but not for a button with its 10.
                return Vector2.Distance(middle, new(Math.Clamp(middle.X, start.X, end.X), Math.Clamp(middle.Y, end.Y, start.Y))) < radius / UNIT;
            }
        }
        // Only the part of the texture's name after the last underscore counts, so a name ending
        // in `_Left` passes as `Left`. Sprites deeper than the direct children of a root are not
        // looked at.
        foreach (var node in World.Roots.SelectMany(static root => root.Children))
            if (node is Sprite { Name: "Button Icon", Active: true, Cell.Texture.Name: var sign })
                Assert.Contains(sign.Split('_')[^1], SIGNS);
    }
}
