/*
 * Checks how the cursor of a MoreInfoGrid moves over a layout with gaps and what it selects on
 * activation. The constructor fills the grid from PLACES, puts it into a scene whose Update drives
 * it, and activates it, so each test begins with the cursor on 01. Button presses go through the
 * running game, and results are read from the texts on the screen and from the colour that the
 * grid gives its elements.
 */
namespace Quillmere.Tests.Ui;

public sealed class MoreInfoGridTests : IDisposable
{
    // As on the status screen: the first row is for injuries.
    private const string PLACES = "01 11 21 02 12 22 23 24 25 06 07 08 28 09 29";

    private readonly GameRun _game = GameRun.FromTitle();
    private readonly MoreInfoGrid _grid = new();

    public MoreInfoGridTests()
    {
        // The first digit is the column and the second the row, so "28" is added at column 2, row
        // 8.
        foreach (string place in PLACES.Split(' '))
            _grid.AddElement(place[0] - '0', place[1] - '0', new Value(), "At " + place, "Means " + place);
        GameScene.AddScene(new Screen(_grid));
        _game.Frames(2);
        _grid.Activate();
    }

    public void Dispose()
    {
        _grid.Dispose();
        _game.Dispose();
    }

    /// <summary>
    /// Column 0 holds 01, 02 and 06 to 09, so two steps down from 01 jump the gap to 06. From 09,
    /// Right crosses the empty column 1 to 29, and Left from 25, which is alone in its row, ends on
    /// 06.
    /// </summary>
    [Theory]
    [InlineData("", "01")]
    [InlineData("Up", "01")]
    [InlineData("Right Down", "12")]
    [InlineData("Right Down Down", "02")]
    [InlineData("Down Down", "06")]
    [InlineData("Down Down Down Down Down Right", "29")]
    [InlineData("Down Down Down Down Down Right Right", "29")]
    [InlineData("Down Down Down Down Down Right Up Up", "25")]
    [InlineData("Down Down Down Down Down Right Up Up Left", "06")]
    public void The_cursor_finds_its_way_over_gaps(string buttons, string place)
    {
        foreach (string button in buttons.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            _game.Press(Enum.Parse<GameButton>(button));
        Assert.Contains("At " + place, _game.Texts);
        Assert.Contains("Means " + place, _game.Texts);
        Assert.Equal(GameFont.GetColor(SystemColor.Highlight), ((Value)_grid.SelectedElement!).Color);
    }

    [Fact]
    public void An_injury_comes_first_until_it_is_healed()
    {
        var injury = new Value();
        _grid.AddElement(0, 0, injury, "Injury", "It hurts");
        _game.Press(GameButton.Cancel);
        Assert.False(_grid.Active);
        Assert.DoesNotContain("At 01", _game.Texts);
        Assert.Contains("More Info", _game.Texts);

        _grid.Activate();
        Assert.Same(injury, _grid.SelectedElement);
        _grid.Deactivate();
        Assert.Equal(GameFont.GetColor(SystemColor.ColorCritical), injury.Color);
        // The injury is removed while the grid is inactive, so the next activation has to fall
        // back to 01.
        _grid.RemoveElement(injury);
        _grid.Activate();
        Assert.Contains("At 01", _game.Texts);
    }

    private sealed class Value : IColorableText
    {
        public Color Color { get; private set; }

        public void SetColor(Color color) => Color = color;
    }

    private sealed class Screen(MoreInfoGrid grid) : GameScene
    {
        public override void Update() => grid.Update();
    }
}
