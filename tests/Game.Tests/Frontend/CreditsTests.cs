/*
 * Drives the credits pages through the script command "/credits PAGE SECONDS", which is run as a
 * map comment, and reads the labels that are then visible. The first test follows fading and
 * clearing, the others measure where the labels stand. Each test gets its own instance of the
 * class from xUnit, and with it a fresh game on a one-tile map, which Dispose ends.
 */
namespace Quillmere.Tests.Frontend;

public sealed class CreditsTests : IDisposable
{
    private readonly GameRun _game = SmallMap.Enter("@");

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Scripts_show_a_page_at_a_time_over_the_running_map()
    {
        // Without a number the page fades in slowly and is about half opaque after 1.5 s. An
        // unknown page must not disturb that fade, which is complete after 1.6 s more.
        Credits("thanks").Seconds(1.5);
        Assert.InRange(Find("Special Thanks").Color.A, 0.45f, 0.55f);
        Credits("no-such-page").Seconds(1.6);
        Assert.Equal(1, Find("Special Thanks").Color.A);

        Credits("prologue 0");
        Assert.Equal(["Prologue"], _game.Texts);
        // A duration that can't be parsed is logged and the page still fades: it can be read after
        // 2.5 s and is gone 0.3 s later.
        Credits("clear soon").Seconds(2.5);
        Assert.Contains(_game.Logged, static line => line.Contains("Unable to parse duration for credits page display time.  Value provided: soon"));
        Assert.Equal(["Prologue"], _game.Texts);
        _game.Seconds(0.3);
        Assert.Empty(_game.Texts);

        Credits("music 0");
        Credits("clear 0");
        Assert.Empty(_game.Texts);
    }

    [Fact]
    public void Names_stand_in_the_middle_of_their_column_or_in_a_corner()
    {
        Credits("testing 0");
        Assert.Equal(("Tested by", "Ada Quillaby", "Ivo Candlewick"), (_game.Texts[0], _game.Texts[1], _game.Texts[2]));
        // Two columns share 320 virtual pixels, so their middles are at 80 and 240. A name without
        // a neighbour is centred at 160.
        Assert.InRange(Middle("Ada Quillaby"), 79, 81);
        Assert.InRange(Middle("Ivo Candlewick"), 239, 241);
        Assert.InRange(Middle("Maud Ketterlin"), 159, 161);

        Credits("intro-art 0");
        Assert.Equal(GameScreen.MinScreenX + 4, Place("Pictures by").X);
        Assert.Equal(4, Place("Pictures by").Y);
        Assert.Equal(GameScreen.Height - 4 - 16, Place("Fenna Tollivane & Rafe Underlark").Y);
    }

    [Theory]
    [InlineData(Language.English)]
    [InlineData(Language.Japanese)]
    public void Every_name_fits_the_narrowest_screen(Language language)
    {
        // At this size three window pixels make one virtual pixel, so 960 / 3 = 320 is the limit
        // checked below.
        _game.Window.Resize(new Resolution(960, 720), false);
        _game.Speak(language);
        foreach (string page in CreditsPages.ALL.Keys)
        {
            Credits(page + " 0");
            Assert.All(VisibleText.Find(), static label =>
            {
                float left = label.Position.X * SpriteUtility.PIXELS_PER_UNIT;
                Assert.True(left >= 0 && left + label.PreferredWidth / 2 <= 320, $"\"{label.Text}\" begins at {left} and is {label.PreferredWidth / 2} wide");
            });
        }
    }

    private static Label Find(string text) => VisibleText.Find().Single(label => label.Text == text);

    /// <summary>
    /// Label positions are in units and count upwards. This gives virtual pixels counted from the
    /// top.
    /// </summary>
    private static (float X, float Y) Place(string text) =>
        (Find(text).Position.X * SpriteUtility.PIXELS_PER_UNIT, GameScreen.Height - Find(text).Position.Y * SpriteUtility.PIXELS_PER_UNIT);

    /// <summary>
    /// PreferredWidth is twice the width in virtual pixels, so a quarter of it is half the label.
    /// </summary>
    private static float Middle(string text) => Place(text).X + Find(text).PreferredWidth / 4;

    private GameRun Credits(string parameters) => _game.Run($"Comment \"/credits {parameters}\"");
}
