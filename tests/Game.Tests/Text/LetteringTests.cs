using SkiaSharp;

namespace Quillmere.Tests;

public sealed class LetteringTests
{
    private const int WIDTH = 426, HEIGHT = 240;

    [Theory]
    [InlineData(2)]
    [InlineData(4)]
    public void Letters_have_hard_edges_where_the_display_shows_their_pixels_whole(int scale)
    {
        using var game = GameRun.FromTitle();
        GameScene.CurrentScene!.ToggleVisibility(false);
        // Between two virtual pixels, as while a text floats up.
        using var text = new TextBlock(10, 0, (int)ZLayer.AboveTransition, "Aldric finds 3 potions.", Color.White) { Y = 10.3f };

        Assert.Equal([SKColors.Black, SKColors.White], Photograph(scale).Pixels.Distinct());
    }

    [Fact]
    public void Japanese_letters_stand_beside_others_in_every_face()
    {
        using var game = GameRun.FromTitle();
        using var text = new TextBlock(10, 10, (int)ZLayer.AboveTransition, "", Color.White, doNotLocalize: true);
        text.SetText("Lv 日");
        var sun = Photograph(4).Bytes;
        int width = text.TextWidth;
        text.SetText("Lv 語");
        Assert.SkipWhen(sun.SequenceEqual(Photograph(4).Bytes), "This machine has no Japanese typeface: all its letters are boxes.");

        Assert.Equal(width, text.TextWidth);
        text.SetText("Lv ");
        Assert.InRange(width - text.TextWidth, 5, 8);
    }

    private static SKBitmap Photograph(int scale)
    {
        using var picture = Camera.Main!.Photograph(WIDTH * scale, HEIGHT * scale);
        return SKBitmap.FromImage(picture);
    }
}
