/*
 * Checks where text rows put their pictures, labels and values, and which colours and texts they
 * show as values change. Each test builds a row over a running title screen, on a layer above the
 * transition, and measures the labels that VisibleText finds. Expected positions are in pixels and
 * mostly follow from the row's x, the column widths and the measured width of the text. Rows are
 * disposed at the end of their scope, before the game, so that a text looked up by Find stands on
 * the screen only once.
 */
namespace Quillmere.Tests.Ui;

public sealed class RowTests : IDisposable
{
    private const int Z = (int)ZLayer.AboveTransition;

    private readonly GameRun _game = GameRun.FromTitle();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_text_makes_room_for_its_picture_and_numbers_end_in_their_columns()
    {
        var (own, highlight) = (Color.White, GameFont.GetColor(SystemColor.Highlight));
        // Quantities end at the right edge of their columns, which follow one another from x: 100
        // + 30 = 130 for "x3". The empty one still takes up its 10, so "120" ends at 130 + 10 + 40
        // = 180.
        using var row = new IconTextBlock(100, 50, Z, "Potion", own, GameFontType.MenuText, icon: null,
            quantities: [new("x3", 30, SystemColor.ColorHeal), new("", 10), new("120", 40)]);
        Assert.Equal(100, Left("Potion"));
        Assert.Equal(130, Left("x3") + GameFont.MeasureStringWidth("x3", false));
        Assert.Equal(180, Left("120") + GameFont.MeasureStringWidth("120", false));

        row.SetIcon(ItemIcons.Empty);
        // The text moves to 119 for a picture. Once the picture is taken away it stands at 103,
        // not at the 100 of a row that never had one.
        Assert.Equal(119, Left("Potion"));
        row.SetIcon(null);
        Assert.Equal(103, Left("Potion"));

        row.SetColor(highlight);
        Assert.Equal(highlight, Find("x3").Color);
        // Another colour covers the quantities too, but the row's own colour gives each quantity
        // its own back.
        row.SetColor(own);
        Assert.Equal(GameFont.GetColor(SystemColor.ColorHeal), Find("x3").Color);

        row.SetQuantityText(2, "7");
        row.Visible = false;
        Assert.DoesNotContain("7", _game.Texts);
    }

    [Fact]
    public void A_value_follows_its_label_and_tells_what_a_change_would_add()
    {
        using var speed = new ChangeTrackingLabeledTextBlock<double>(8, 50, Z, "Speed:", static now => now, static now => now + 0.5, isPercentage: true);
        speed.UpdateValue(12);
        // Without a label width the value follows the measured label after a gap of 4, and the
        // change follows the value in the same way. A set width replaces both label width and gap:
        // 8 + 60 = 68.
        Assert.Equal(8 + GameFont.MeasureStringWidth("Speed:", false) + 4, Left("12%"));
        Assert.Equal(Left("12%") + GameFont.MeasureStringWidth("12%", false) + 4, Left("+0.5%"));

        speed.SetLabelWidth(60);
        Assert.Equal(68, Left("12%"));
        speed.UpdateValue(12.5);
        Assert.Contains("12.5%", _game.Texts);
    }

    [Fact]
    public void A_row_keeps_label_and_value_in_their_columns()
    {
        int label = GameFont.MeasureStringWidth("HP:", false), value = GameFont.MeasureStringWidth("35", false);
        // A right-aligned value ends where its column ends: 100 + 30 + 40 = 170. With a width of 0
        // it has no column to end in and starts after the label and a gap of 4, at 134. A label
        // width of 0 means the measured width, and a right-aligned label then ends at 100.
        Assert.Equal((100, 170 - value), Places(HorizontalAlignment.Left, 30, HorizontalAlignment.Right, 40));
        Assert.Equal((100, 134), Places(HorizontalAlignment.Left, 30, HorizontalAlignment.Right, 0));
        Assert.Equal((100, 104 + label), Places(HorizontalAlignment.Left, 0, HorizontalAlignment.Left, 0));
        Assert.Equal((100 - label, 104 + label), Places(HorizontalAlignment.Right, 0, HorizontalAlignment.Left, 40));

        static (int Label, int Value) Places(HorizontalAlignment label, int labelWidth, HorizontalAlignment value, int valueWidth)
        {
            // The offset is counted from the Menus layer, so that layer is subtracted to arrive at
            // Z. The positions are read before the row is disposed, and each call therefore finds
            // a single "HP:".
            using var row = new StatRow<int, int>(100, 50, "HP:", static hp => hp, labelWidth, valueWidth, label, value, zOffset: Z - (int)ZLayer.Menus);
            row.UpdateValue(35);
            return (Left("HP:"), Left("35"));
        }
    }

    [Fact]
    public void A_choice_shows_what_would_become_of_a_value()
    {
        var (more, less) = (GameFont.GetColor(SystemColor.ColorHeal), GameFont.GetColor(SystemColor.Red));
        using var row = new ChangeTrackingStatRow<int>(8, 50, "Block Rate:", static rate => rate, 60, 30, isPercentage: true, zOffset: Z - (int)ZLayer.Menus,
            getValueColor: static rate => rate > 10 ? SystemColor.ColorHeal : SystemColor.ColorDefault);
        row.UpdateValue(12);
        Assert.Equal(["12%", "Block Rate:"], Texts());
        Assert.Equal(more, Find("12%").Color);

        row.SetPotentialChange(15);
        Assert.Equal(more, Find("15%").Color);
        row.SetPotentialChange(9);
        // The colour of a preview comes from comparing it with the current value. By getValueColor
        // alone, 9 would get the default colour and not red.
        Assert.Equal(less, Find("9%").Color);
        row.Visible = false;
        row.Visible = true;
        Assert.Equal([" > ", "12%", "9%", "Block Rate:"], Texts());

        row.UpdateValue(12, obfuscateValue: true);
        row.Visible = true;
        Assert.Equal(["??%", "Block Rate:"], Texts());

        // Leaves out the texts of the title screen. Ordinal order puts " > " before digits, and
        // digits and "?" before letters.
        IEnumerable<string> Texts() => _game.Texts.Where(static text => text.Contains('%') || text is " > " or "Block Rate:").Order(StringComparer.Ordinal);
    }

    [Fact]
    public void Gear_is_shown_with_its_picture_or_as_what_stands_for_it()
    {
        EquippableItem? worn = new() { Name = "Satchel" };
        using var row = new EquipmentRow(9, 50, Z, "Weapon:", _ => worn, itemDisplayName: null);
        using var other = new EquipmentRow(9, 70, Z, "Armor:", _ => worn, itemDisplayName: _ => "Coat");
        // The lookup ignores its argument and returns the captured variable, so null will do here,
        // and a change to worn shows at the next UpdateValue.
        row.UpdateValue(null!);
        Assert.Equal((51, 72), (Left("Weapon:") + GameFont.MeasureStringWidth("Weapon:", false), Left("Satchel")));

        worn = null;
        row.UpdateValue(null!);
        other.UpdateValue(null!);
        Assert.DoesNotContain("Satchel", _game.Texts);
        Assert.Equal(56, Left("Coat"));
    }

    [Fact]
    public void A_colour_glides_and_turns_back_in_the_time_it_took()
    {
        using var text = new ColorChangingText(_ => 8, 50, Z, GameFontType.MenuText, "Letters", Color.Black, noTextShadow: true);
        text.SetColor(Color.White);
        Wait(0.1f);
        // A full change takes 0.25 seconds, so 0.1 seconds give 0.4. The way back from there takes
        // 0.1 seconds again: after 0.09 about 0.04 is left, and 0.02 more ends exactly on black.
        Assert.Equal(0.4f, Find("Letters").Color.R, 0.01f);
        text.SetColor(Color.Black);
        Wait(0.09f);
        Assert.InRange(Find("Letters").Color.R, 0.005f, 0.05f);
        Wait(0.02f);
        Assert.Equal(Color.Black, Find("Letters").Color);

        // Sets the frame time by hand and updates only the text, so the steps do not depend on the
        // game's frame rate.
        void Wait(float seconds)
        {
            GameTime.DeltaTime = seconds;
            text.Update();
        }
    }

    private static Label Find(string text) => VisibleText.Find().Single(label => label.Text == text);

    /// <summary>
    /// Gives the left edge in pixels, at 16 to a unit. Rounding absorbs float error.
    /// </summary>
    private static int Left(string text) => (int)MathF.Round(Find(text).Position.X * 16);
}
