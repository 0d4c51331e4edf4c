/*
 * Checks the bars by the width of the sprite that fills them, which FillWidth looks up in the
 * world after a bar is built. Jar is the owner whose values they show, read through the functions
 * Now and Most. The sliding bar is updated by hand with a chosen GameTime.DeltaTime. The bar that
 * listens for a button is updated by a Screen instead, so that it runs in the game's own frames
 * and gets its input.
 */
namespace Quillmere.Tests.Ui;

public sealed class BarTests : IDisposable
{
    private const int Z = (int)ZLayer.AboveTransition;

    private readonly GameRun _game = GameRun.FromTitle();

    public void Dispose() => _game.Dispose();

    // The bar is 100 wide, and each cap takes 3.
    [Theory]
    [InlineData(50, 120, 39)]
    [InlineData(130, 120, 101)]
    [InlineData(-60, 120, -47)]
    [InlineData(7, 0, 1)]
    public void A_bar_is_as_full_as_its_owner_says(int current, int highest, int width)
    {
        using var bar = new HudBar<Jar>(new Jar(current, highest), 10, 50, Z, 100, Jar.Now, Jar.Most, "ShortBar", Color.White);
        // The caps leave 94 for the fill, and fractions are cut off: 50 of 120 gives 39.17 and so
        // 39. The value isn't held within the bar: 130 of 120 gives 101, and -60 gives -47. With a
        // highest value of 0 the width is 1.
        Assert.Equal(width, FillWidth);
    }

    [Fact]
    public void A_bar_slides_to_its_new_value_from_where_it_was_to_go()
    {
        // With 94 as the most it holds, one unit in the jar is one pixel of the fill.
        var jar = new Jar(94, 94);
        using var bar = new TallHudBar<Jar>(null, 7, 46, Z, 100, Jar.Now, Jar.Most, Color.White, showNumber: true);
        // A bar without an owner has to survive an update. The owner set next is shown at once,
        // without a slide.
        bar.Update();
        bar.SetOwner(jar);
        Assert.Equal(94, FillWidth);

        jar.Left = 80;
        // An update without time lets the bar notice the new value, so that the next one measures
        // the slide alone. An eighth of a second is half the way: from 94 to 80 that is 87.
        Update(0);
        Update(0.125f);
        Assert.Equal(87, FillWidth);
        jar.Left = 60;
        Update(0);
        Update(0.125f);
        // The second slide starts from 80, where the first was to end, and not from the 87 it had
        // reached: half the way to 60 is 70. The next step goes beyond the end and stops at 60.
        Assert.Equal(70, FillWidth);
        Update(0.2f);
        Assert.Equal(60, FillWidth);
        var number = VisibleText.Find().Single(static label => label.Text == "60/94");
        // A unit of the world is 16 pixels. The number has to end where the bar does, at 7 + 100.
        Assert.Equal(107, number.Position.X * 16 + GameFont.MeasureStringWidth("60/94", false), 0.01f);

        void Update(float seconds)
        {
            GameTime.DeltaTime = seconds;
            bar.Update();
        }
    }

    [Fact]
    public void Only_a_button_held_to_the_end_confirms()
    {
        using var bar = new InteractiveProgressBar(10, 50, Z, 100);
        GameScene.AddScene(new Screen(bar.Update));
        _game.Press(GameButton.Action);
        Assert.DoesNotContain("Charge Up", _game.Sounds);

        bar.ListenForInput = true;
        // The button has to be held for more than 54 frames and at most 62. Let go too early, the
        // bar is empty and hidden one frame later.
        _game.Hold(GameButton.Action, frames: 54);
        Assert.InRange(FillWidth, 70, 94);
        _game.Frames();
        Assert.False(bar.Charging || bar.Completed || bar.Visible);
        Assert.Equal(0, FillWidth);

        _game.Hold(GameButton.Action, frames: 62);
        Assert.True(bar.Completed);
        Assert.InRange(FillWidth, 90, 94);
        // One sound for the start of each hold, and one for the single hold that was completed.
        // The press before the bar listened added none.
        Assert.Equal(["Charge Up", "Charge Up", "Skill Purchase"], _game.Sounds.Where(static sound => sound is "Charge Up" or "Skill Purchase"));
        _game.Press(GameButton.Action);
        Assert.True(bar.Completed);

        // A completed bar ignores further presses and stays completed until it is told to stop
        // listening.
        bar.ListenForInput = false;
        Assert.False(bar.Completed);
    }

    // Of the four pictures the last but one that was made is what fills the bar.
    private static float FillWidth => World.Find("Orphaned objects")!.Children.OfType<Sprite>()
        .Last(static piece => piece.Cell?.Texture.Name.EndsWith("_Fill", StringComparison.Ordinal) == true).Scale.X;

    private sealed class Jar(int left, int holds)
    {
        /// <summary>
        /// Can be written, so that a test can change the value under a bar that is already showing
        /// it.
        /// </summary>
        public int Left = left;
        private readonly int _holds = holds;

        public static int Now(Jar jar) => jar.Left;

        public static int Most(Jar jar) => jar._holds;
    }

    private sealed class Screen(Action update) : GameScene
    {
        public override void Update() => update();
    }
}
