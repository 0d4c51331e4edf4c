using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Quillmere.Desktop;

/// <summary>The window the game is played in. Full screen is a window without borders as large as the display.</summary>
internal sealed unsafe class GameWindow : IWindow, IDisposable
{
    private const int PICTURE_WIDTH = 426, PICTURE_HEIGHT = 240;
    private const int ICON_SIZE = 64;
    private const float SHARE_OF_DESKTOP = 0.9f;

    // In letters. Some systems make a message as wide as its longest line, even if the screen is narrower, and large letters at that.
    private const int MESSAGE_WIDTH = 35;

    // Japanese letters take the room of two others.
    private const char FIRST_WIDE_LETTER = '\u2e80';

    private readonly SDL_Window* _window;
    private readonly IScreen _screen;

    private GameWindow(SDL_Window* window, IScreen screen)
    {
        _window = window;
        _screen = screen;
        SDL_SetWindowMinimumSize(window, PICTURE_WIDTH, PICTURE_HEIGHT);
        VerticalSync = false;
        CursorVisible = false;
    }

    public bool Closing { get; private set; }

    public Resolution Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(_window, &width, &height);
            return new Resolution(width, height);
        }
    }

    /// <summary>The connection to the desktop, where that is a Wayland one. Otherwise 0.</summary>
    internal nint WaylandDisplay => SDL_GetPointerProperty(SDL_GetWindowProperties(_window), SDL_PROP_WINDOW_WAYLAND_DISPLAY_POINTER, 0);

    /// <summary>How many pixels a unit of the system's coordinates has: 2 on a fine Mac display, mostly 1 elsewhere.</summary>
    internal float PixelDensity => SDL_GetWindowPixelDensity(_window);

    public bool FullScreen => SDL_GetWindowFlags(_window).HasFlag(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN);

    public IReadOnlyList<Resolution> Resolutions
    {
        get
        {
            var display = SDL_GetDisplayForWindow(_window);
            var desktop = SDL_GetDesktopDisplayMode(display);
            var sizes = new SortedSet<Resolution>(Comparer<Resolution>.Create((a, b) => (a.Width, a.Height).CompareTo((b.Width, b.Height))));
            using var modes = SDL_GetFullscreenDisplayModes(display);
            for (int i = 0; i < (modes?.Count ?? 0); i++)
                sizes.Add(SizeOf(modes![i]));
            if (desktop != null)
            {
                var whole = SizeOf(*desktop);
                sizes.RemoveWhere(size => size.Width > whole.Width || size.Height > whole.Height);
                sizes.Add(whole);
            }
            return [.. sizes];
        }
    }

    public bool VerticalSync
    {
        set => _screen.VerticalSync = value;
    }

    public int TargetFrameRate { get; set; } = 60;

    public bool CursorVisible
    {
        set
        {
            if (value)
                SDL_ShowCursor();
            else
                SDL_HideCursor();
        }
    }

    /// <summary>Whether keys are also told as the letters that they write.</summary>
    internal bool TakesText
    {
        set
        {
            if (value == SDL_TextInputActive(_window))
                return;
            if (value)
                SDL_StartTextInput(_window);
            else
                SDL_StopTextInput(_window);
        }
    }

    /// <exception cref="NoDisplayException">There is no display to open it on.</exception>
    internal static GameWindow Open(string title)
    {
        SDL_SetAppMetadata(title, null, title);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new NoDisplayException(SDL_GetError());
        if (SDL_GetCurrentVideoDriver() == "x11")
            DisplayErrors.Outlive();
        GraphicsCardScreen.AskForContext();
        var size = FirstSize();
        var flags = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        var window = SDL_CreateWindow(title, size.Width, size.Height, flags | SDL_WindowFlags.SDL_WINDOW_OPENGL);
        if (window != null)
        {
            if (GraphicsCardScreen.TryOpen(window) is { } screen)
                return new GameWindow(window, screen);
            SDL_DestroyWindow(window);
        }
        Log.Warning("OpenGL can't be used, so the processor paints: " + SDL_GetError());
        window = SDL_CreateWindow(title, size.Width, size.Height, flags);
        if (window == null)
            throw new NoDisplayException(SDL_GetError());
        return new GameWindow(window, new MemoryScreen(window));
    }

    public void Resize(Resolution size, bool fullScreen)
    {
        SDL_SetWindowFullscreen(_window, fullScreen);
        SDL_SyncWindow(_window);
        if (fullScreen)
            return;
        SDL_SetWindowSize(_window, (int)(size.Width / PixelDensity), (int)(size.Height / PixelDensity));
        SDL_SyncWindow(_window);
    }

    public void ShowError(string title, string text) => ShowMessage(title, text, _window);

    /// <summary>The same for when there is no window yet or any more.</summary>
    internal static void ShowMessage(string title, string text) => ShowMessage(title, text, null);

    public void Close() => Closing = true;

    internal void ShowIcon(string file)
    {
        using var picture = File.Exists(file) ? SKBitmap.Decode(file, new SKImageInfo(ICON_SIZE, ICON_SIZE, SKColorType.Rgba8888, SKAlphaType.Unpremul)) : null;
        if (picture == null)
            return;
        var surface = SDL_CreateSurfaceFrom(picture.Width, picture.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, picture.GetPixels(), picture.RowBytes);
        SDL_SetWindowIcon(_window, surface);
        SDL_DestroySurface(surface);
    }

    /// <summary>Paints what the camera sees.</summary>
    internal void Paint() => Paint(static (canvas, onGraphicsCard) =>
    {
        if (Camera.Main is { } camera)
            camera.Draw(canvas, onGraphicsCard);
        else
            canvas.Clear(SKColors.Black);
    });

    /// <param name="paint">Gets the canvas and whether it belongs to a graphics card. Not called while nobody can see the window.</param>
    internal void Paint(Action<SKCanvas, bool> paint)
    {
        var size = Size;
        if (size.Width == 0 || size.Height == 0 || SDL_GetWindowFlags(_window).HasFlag(SDL_WindowFlags.SDL_WINDOW_MINIMIZED))
            return;
        paint(_screen.Begin(size), _screen.OnGraphicsCard);
        _screen.Show();
    }

    /// <summary>Takes the time now that the first tinted picture or outlined text would take later.</summary>
    internal void Rehearse() => _screen.Rehearse();

    public void Dispose()
    {
        _screen.Dispose();
        SDL_DestroyWindow(_window);
        SDL_Quit();
    }

    private static void ShowMessage(string title, string text, SDL_Window* window)
    {
        string rows = string.Join('\n', Rows.Break(text, MESSAGE_WIDTH, static row => row.Sum(static letter => letter < FIRST_WIDE_LETTER ? 1 : 2)));
        if (!SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, rows, window))
            Log.Warning("The message box can't be shown: " + SDL_GetError());
    }

    // The largest whole multiple of the game's own picture that leaves some of the desktop in sight.
    private static Resolution FirstSize()
    {
        SDL_Rect free;
        int scale = 1;
        if (SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &free))
            scale = Math.Max(1, (int)(Math.Min(free.w / (float)PICTURE_WIDTH, free.h / (float)PICTURE_HEIGHT) * SHARE_OF_DESKTOP));
        return new Resolution(PICTURE_WIDTH * scale, PICTURE_HEIGHT * scale);
    }

    private static Resolution SizeOf(SDL_DisplayMode mode) => new((int)(mode.w * mode.pixel_density), (int)(mode.h * mode.pixel_density));
}
