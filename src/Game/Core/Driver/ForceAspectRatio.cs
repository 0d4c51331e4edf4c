namespace Quillmere;

/// <summary>
/// Sits on the camera and fits the virtual screen into the display: 240 pixels high, as wide as its ratio, enlarged by
/// a whole number and centred. Also remembers the size of the window while the game fills the display.
/// </summary>
public sealed class ForceAspectRatio : Behaviour
{
    private const int BASE_HEIGHT = 240;
    private const int MIN_SCALE = 1;
    private const float WIDEST = 16f / 9;

    private static readonly Dictionary<AspectRatio, (int BaseWidth, float Ratio)> RATIOS = new()
    {
        [AspectRatio.Ratio4x3] = (320, 4f / 3),
        [AspectRatio.Ratio16x10] = (384, 16f / 10),
        [AspectRatio.Ratio16x9] = (426, WIDEST),
    };

    private bool _isFullscreen;
    private Resolution _preferredSize;

    /// <summary>Display pixels for each virtual one.</summary>
    public static int Scale { get; private set; } = MIN_SCALE;

    public override void Start()
    {
        UpdateCameraSize();
        _isFullscreen = Display.Window.FullScreen;
        _preferredSize = Display.Window.Size;
    }

    public override void Frame() => UpdateCameraSize();

    /// <summary>The ratio and scale for a display, and where the picture stands on it, from the top left.</summary>
    /// <param name="fillDisplay">Gives up whole numbers for a picture as large as possible.</param>
    public static (AspectRatio Ratio, int Scale, Rect Area) Fit(Resolution display, AspectRatio forced, bool fillDisplay)
    {
        var (ratio, scale) = forced == AspectRatio.Automatic
            ? FitAutomatically(display)
            : (forced, Math.Min(display.Width / RATIOS[forced].BaseWidth, display.Height / BASE_HEIGHT));
        scale = Math.Max(scale, MIN_SCALE);
        return (ratio, scale, fillDisplay ? FillingArea(display, ratio) : Centred(display, RATIOS[ratio].BaseWidth * scale, BASE_HEIGHT * scale));
    }

    private static (AspectRatio Ratio, int Scale) FitAutomatically(Resolution display)
    {
        int scale = Math.Max(display.Height / BASE_HEIGHT, MIN_SCALE);
        // Narrower than it is high: the width decides.
        if (Fits(AspectRatio.Ratio4x3) == 0)
            scale = Math.Max(display.Width / RATIOS[AspectRatio.Ratio16x10].BaseWidth, MIN_SCALE);
        int wide = Fits(AspectRatio.Ratio16x9), medium = Fits(AspectRatio.Ratio16x10), narrow = Fits(AspectRatio.Ratio4x3);
        if (wide >= medium && wide >= narrow)
            return (AspectRatio.Ratio16x9, scale);
        return (medium >= narrow ? AspectRatio.Ratio16x10 : AspectRatio.Ratio4x3, scale);

        int Fits(AspectRatio ratio) => display.Width / (RATIOS[ratio].BaseWidth * scale);
    }

    // The whole display, unless it is wider than any layout or too narrow for this one.
    private static Rect FillingArea(Resolution display, AspectRatio ratio)
    {
        if ((float)display.Width / display.Height > WIDEST)
            return Centred(display, display.Height * WIDEST, display.Height);
        if (display.Width * BASE_HEIGHT / display.Height < RATIOS[ratio].BaseWidth)
            return Centred(display, display.Width, display.Width / RATIOS[ratio].Ratio);
        return new Rect(0, 0, display.Width, display.Height);
    }

    // In whole display pixels, or the letters would blur.
    private static Rect Centred(Resolution display, float width, float height)
    {
        width = MathF.Round(width);
        height = MathF.Round(height);
        return new Rect(Math.Max(0, MathF.Floor((display.Width - width) / 2)), Math.Max(0, MathF.Floor((display.Height - height) / 2)), width, height);
    }

    private void UpdateCameraSize()
    {
        var display = Display.Window.Size;
        // A minimised window has no size.
        if (display.Width <= 0 || display.Height <= 0)
            return;
        var (ratio, scale, area) = Fit(display, CustomSettings.ForcedAspectRatio, CustomSettings.DisablePixelPerfect && _isFullscreen);
        CustomSettings.CurrentAspectRatio = ratio;
        Scale = scale;
        ((Camera)Node).PixelArea = area;
        RefreshScreenPreferences(display);
    }

    private void RefreshScreenPreferences(Resolution display)
    {
        bool fullscreen = Display.Window.FullScreen;
        if (fullscreen == _isFullscreen)
        {
            if (!fullscreen)
                _preferredSize = display;
            return;
        }
        _isFullscreen = fullscreen;
        SetResolution(fullscreen ? LargestResolution(display) : _preferredSize, fullscreen);
    }

    private static Resolution LargestResolution(Resolution display)
    {
        var best = new Resolution(0, 0);
        foreach (var resolution in Display.Window.Resolutions)
            if (resolution.Width >= best.Width && resolution.Height >= best.Height)
                best = resolution;
        return best.Width > 0 ? best : display;
    }

    private static void SetResolution(Resolution size, bool fullscreen)
    {
        if (size is { Width: > 0, Height: > 0 } && PlatformSettings.CanChangeResolution)
            Display.Window.Resize(size, fullscreen);
    }
}
