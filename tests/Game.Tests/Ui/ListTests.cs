/*
 * Tests how lists and the sideways selector move, scroll and show their options. ControlScreen
 * opens a game around the control that a test makes, buttons are pressed through the game, and the
 * results are read from the control and from the visible texts. Numbers makes a list whose options
 * show their own index, so texts and indices can be compared. Walk plays a string of presses and
 * returns where the cursor stood after each. Presses are spaced by a few frames, because the list
 * doesn't move its cursor while the rows glide.
 */
namespace Quillmere.Tests.Ui;

public sealed class ListTests
{
    /// <summary>
    /// The height of a row, and so also the distance the rows move when the list scrolls by one.
    /// </summary>
    private const int ROW = 16;

    [Fact]
    public void A_held_button_stops_at_the_end_and_a_fresh_press_goes_round()
    {
        OptionListWindow<int> list = null!;
        using var game = ControlScreen.Open(() => list = Numbers(10, rowsInSight: 4));
        Assert.Equal(["0", "1", "2", "3"], game.Texts);

        // The button is held far longer than nine steps need. A repeated press must stop on the
        // last option, while the new press below goes round to the first.
        game.Hold(GameButton.Down, frames: 120).Frames(10);
        Assert.Equal(9, list.SelectedValue);
        Assert.Equal(["6", "7", "8", "9"], game.Texts);

        game.Press(GameButton.Down);
        Assert.Equal(0, list.SelectedValue);
        Assert.Equal(["0", "1", "2", "3"], game.Texts);

        game.Press(GameButton.Up);
        Assert.Equal(9, list.SelectedValue);
        Assert.Equal(["6", "7", "8", "9"], game.Texts);
    }

    [Fact]
    public void New_options_are_shown_from_their_top()
    {
        OptionListWindow<int> list = null!;
        using var game = ControlScreen.Open(() => list = Numbers(10, rowsInSight: 4));
        list.SetSelectedIndex(9);
        // The list stands at its lower end when it gets three options for four rows. If it kept
        // its old scroll, they would be out of sight.
        list.SetOptions(Enumerable.Range(0, 3).Select(static number => new UsableOption<int>(number, text: $"{number}")), startingIndex: 2);
        Assert.Equal(["0", "1", "2"], game.Frames().Texts);
    }

    [Fact]
    public void Rows_glide_to_their_new_places_while_the_cursor_waits()
    {
        OptionListWindow<int> list = null!;
        using var game = ControlScreen.Open(() => list = Numbers(10, rowsInSight: 4));
        // Index 3 is the last of the four rows in sight, so the next Down has to scroll.
        list.SetSelectedIndex(3);
        float top = list.ListItems[0].Y;
        game.Press(GameButton.Down);
        // After the first press the rows are on their way: moved by something, but by less than a
        // whole row.
        Assert.InRange(top - list.ListItems[0].Y, 1, ROW - 1);
        game.Press(GameButton.Down);
        // The second press came during the glide and must be lost, so the cursor is on 4 and not
        // on 5.
        Assert.Equal(4, list.SelectedValue);
        game.Frames(5);
        Assert.Equal(ROW, top - list.ListItems[0].Y);
    }

    // D, U, L and R are presses; the digits are where the cursor stands after each.
    [Theory]
    [InlineData(5, 2, "DDD", "240")]
    [InlineData(5, 2, "RDDD", "1340")]
    [InlineData(5, 2, "UUL", "421")]
    [InlineData(3, 1, "LRDU", "0010")]
    [InlineData(0, 1, "DU", "00")]
    public void The_cursor_moves_by_rows_and_by_columns(int count, int columns, string presses, string places)
    {
        // Five options in two columns stand as 0 1, 2 3 and 4. From 3, Down finds nothing below
        // and takes the last option, 4, then goes round to 0. Left from 2 gives 1, so sideways
        // steps cross rows. With one column Left and Right do nothing, and an empty list stays at
        // 0.
        OptionListWindow<int> list = null!;
        using var game = ControlScreen.Open(() => list = Numbers(count, rowsInSight: 4, columns));
        Assert.Equal(places, Walk(game, list, presses));
    }

    // The letter x is an option that can't be selected.
    [Theory]
    [InlineData("oxo", "DUU", "202")]
    [InlineData("ooxx", "DD", "10")]
    [InlineData("xxoxxxxo", "DU", "72")]
    [InlineData("xxx", "D", "1")]
    public void The_cursor_passes_over_what_cannot_be_selected_and_stays_in_sight(string options, string presses, string places)
    {
        // In "oxo", Down skips 1 and lands on 2, Up returns to 0, and another Up goes round to 2.
        // "xxoxxxxo" starts at 2, its first selectable option, so Down gives 7. With nothing to
        // select, as in "xxx", the cursor still moves row by row, from 0 to 1.
        OptionListWindow<int> list = null!;
        using var game = ControlScreen.Open(() =>
        {
            list = Numbers(0, rowsInSight: 3);
            list.SetOptions(options.Select(static (option, i) => new UsableOption<int>(i) { Unselectable = option == 'x' }));
            return list;
        });
        Assert.Equal(places, Walk(game, list, presses));
        // When no option can be selected, the cursor has a place but the list gives no selected
        // text.
        Assert.Equal(options.Contains('o') ? list.SelectedIndex.ToString() : "", list.SelectedText);
        // The row under the cursor must be among the three in sight, so the list has to scroll
        // along even over rows it skips.
        Assert.Contains(list.SelectedIndex.ToString(), game.Texts);
    }

    [Fact]
    public void Rows_can_change_wherever_the_list_stands()
    {
        OptionListWindow<int> list = null!;
        using var game = ControlScreen.Open(() => list = Numbers(0, rowsInSight: 2));
        // Starting at 4 with two rows in sight, the list shows options 3 and 4. Changing these
        // tests rows that are already scrolled.
        list.SetOptions(Enumerable.Range(0, 5).Select(static i => new UsableOption<int>(i, SystemColor.ColorDefault, "Herb" + i, null,
            new QuantityColumn("x" + i, 80), new QuantityColumn("1" + i, 30, SystemColor.ColorCritical))), startingIndex: 4);
        Assert.Equal(["Herb3", "x3", "13", "Herb4", "x4", "14"], game.Texts);

        // The quantity becomes x9, while the price column still reads 14 afterwards.
        list.SetOptionProperties(4, SystemColor.ColorDisabled, "x9", "");
        list.SetOptionHighlightColor(4, SystemColor.DisabledAndHighlighted);
        // The new option has no columns, so x3 and 13 must vanish with the old name.
        list.OverwriteOption(3, new UsableOption<int>(3, SystemColor.ColorDefault, "Root"));
        Assert.Equal(["Root", "Herb4", "x9", "14"], game.Texts);
        Assert.Equal(GameFont.GetColor(SystemColor.DisabledAndHighlighted), ColorOf("Herb4"));

        // An inactive list ignores the press and keeps its place. The highlight colour set above
        // went to the name only; the quantity has the plain disabled colour.
        list.Active = false;
        game.Press(GameButton.Up);
        Assert.Equal(4, list.SelectedIndex);
        Assert.Equal(GameFont.GetColor(SystemColor.ColorDisabled), ColorOf("x9"));
    }

    [Fact]
    public void A_selector_goes_round_and_tells_its_owner()
    {
        SideScrollSelector<HighlightColor> selector = null!;
        List<HighlightColor> told = [];
        // The callback may name selector before it is assigned, because it runs only on a later
        // change.
        using var game = ControlScreen.Open(() => selector = new(10, 10, 32502,
            Enum.GetValues<HighlightColor>().Select(static color => new UsableOption<HighlightColor>(color)),
            Color.White, onValueChanged: () => told.Add(selector.SelectedValue)));
        game.Press(GameButton.Left);
        Assert.Empty(told);

        selector.Active = true;
        // Left goes from Blue round to Green, and two Rights give Blue and Pink. Action changes
        // nothing and tells nothing. Setting Red from code shows it without a call, and the
        // disabled selector then ignores Left, so three calls remain.
        game.Press(GameButton.Left, GameButton.Right, GameButton.Right, GameButton.Action);
        selector.SetSelectedValue(HighlightColor.Red);
        selector.Disabled = true;
        game.Press(GameButton.Left);

        Assert.Equal([HighlightColor.Green, HighlightColor.Blue, HighlightColor.Pink], told);
        Assert.Equal(["Red"], game.Texts);
        Assert.Equal(GameFont.GetColor(SystemColor.DisabledAndHighlighted), ColorOf("Red"));
    }

    private static OptionListWindow<int> Numbers(int count, int rowsInSight, int columns = 1)
    {
        // The height settles how many rows are in sight: four rows need 4 * 16 = 64.
        var list = new OptionListWindow<int>(columns, 10, 50, 120, rowsInSight * ROW, zOffset: 0, ROW);
        list.SetOptions(Enumerable.Range(0, count).Select(static i => new UsableOption<int>(i)));
        return list;
    }

    private static string Walk(GameRun game, OptionListWindow<int> list, string presses)
    {
        string places = "";
        foreach (char press in presses)
        {
            // Any letter but D, U and L counts as Right. The five frames let a glide end, or the
            // next press would be lost.
            game.Press(press switch { 'D' => GameButton.Down, 'U' => GameButton.Up, 'L' => GameButton.Left, _ => GameButton.Right }).Frames(5);
            // The indices are joined without a separator, so the result can be read only while
            // they have one digit.
            places += list.SelectedIndex;
        }
        return places;
    }

    private static Color ColorOf(string text) => VisibleText.Find().Single(label => label.Text == text).Color;
}
