/*
 * Checks how ForceAspectRatio.Fit places the picture on a display, and how the window changes size
 * around full screen. The two theories call Fit directly, with whole-number scaling and with
 * fillDisplay, while the last test runs a game and reads the result from its window and camera.
 * The tables imply layouts 240 pixels high and 426, 384 or 320 wide.
 */
namespace Quillmere.Tests;

public sealed class AspectRatioTests
{
    /// <summary>
    /// At 1920 x 1080 the scale is 4, so the area is 4 * 426 by 4 * 240 = 1704 x 960, and half of
    /// what is left over, 108 and 60, goes to either side. 1280 x 800 still gets 16:9 because 3 *
    /// 426 = 1278 fits; at 1200 it doesn't, and 3 * 384 = 1152 does. The scale stays at least 1: a
    /// 200 x 100 display gets the full 426 x 240 at 0, 0.
    /// </summary>
    [Theory]
    [InlineData(1920, 1080, AspectRatio.Automatic, AspectRatio.Ratio16x9, 4, 108, 60, 1704, 960)]
    [InlineData(1280, 800, AspectRatio.Automatic, AspectRatio.Ratio16x9, 3, 1, 40, 1278, 720)]
    [InlineData(1200, 800, AspectRatio.Automatic, AspectRatio.Ratio16x10, 3, 24, 40, 1152, 720)]
    [InlineData(1024, 768, AspectRatio.Automatic, AspectRatio.Ratio4x3, 3, 32, 24, 960, 720)]
    [InlineData(2560, 1080, AspectRatio.Automatic, AspectRatio.Ratio4x3, 4, 640, 60, 1280, 960)]
    [InlineData(700, 1000, AspectRatio.Automatic, AspectRatio.Ratio4x3, 1, 190, 380, 320, 240)]
    [InlineData(200, 100, AspectRatio.Automatic, AspectRatio.Ratio16x9, 1, 0, 0, 426, 240)]
    [InlineData(1024, 768, AspectRatio.Ratio16x9, AspectRatio.Ratio16x9, 2, 86, 144, 852, 480)]
    [InlineData(1920, 1080, AspectRatio.Ratio4x3, AspectRatio.Ratio4x3, 4, 320, 60, 1280, 960)]
    public void Whole_pixels_as_large_as_the_display_allows(int width, int height, AspectRatio forced,
        AspectRatio ratio, int scale, int x, int y, int areaWidth, int areaHeight) =>
        Assert.Equal((ratio, scale, new Rect(x, y, areaWidth, areaHeight)), ForceAspectRatio.Fit(new Resolution(width, height), forced, fillDisplay: false));

    /// <summary>
    /// Scales needn't be whole here: 1024 x 768 forced to 16:9 gives 1024 * 9 / 16 = 576 rows, with
    /// (768 - 576) / 2 = 96 above.
    /// </summary>
    [Theory]
    [InlineData(2400, 1080, AspectRatio.Automatic, 240, 0, 1920, 1080)]
    [InlineData(1024, 768, AspectRatio.Automatic, 0, 0, 1024, 768)]
    [InlineData(1280, 800, AspectRatio.Automatic, 0, 40, 1280, 720)]
    [InlineData(1024, 768, AspectRatio.Ratio16x9, 0, 96, 1024, 576)]
    public void Without_whole_pixels_the_picture_fills_the_display_but_loses_no_column_of_its_layout(int width,
        int height, AspectRatio forced, int x, int y, int areaWidth, int areaHeight) =>
        Assert.Equal(new Rect(x, y, areaWidth, areaHeight), ForceAspectRatio.Fit(new Resolution(width, height), forced, fillDisplay: true).Area);

    [Fact]
    public void The_window_gets_its_size_back_after_full_screen()
    {
        using var game = GameRun.FromStart();
        var window = game.Window;
        window.Resolutions = [new(1280, 720), new(1920, 1080), new(1600, 1200)];
        window.Resize(new Resolution(1000, 700), fullScreen: false);
        game.Frames();

        // The size passed is still 1000 x 700, yet full screen must take 1920 x 1080 from the
        // list, which is neither its last nor its tallest entry.
        window.Resize(window.Size, fullScreen: true);
        game.Frames();
        Assert.Equal(new Resolution(1920, 1080), window.Size);
        game.Frames();
        Assert.Equal(new Rect(108, 60, 1704, 960), Camera.Main!.PixelArea);

        // Here the size passed is that of the full screen, so 1000 x 700 can come back only if the
        // window has remembered it.
        window.Resize(window.Size, fullScreen: false);
        game.Frames();
        Assert.Equal(new Resolution(1000, 700), window.Size);
    }
}
