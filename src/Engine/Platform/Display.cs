using SkiaSharp;

namespace Quillmere.Engine;

public readonly record struct Resolution(int Width, int Height);

/// <summary>What the engine asks of the window it runs in. Tests have one of their own.</summary>
public interface IWindow
{
    Resolution Size { get; }

    bool FullScreen { get; }

    /// <summary>What the display can show, in ascending order.</summary>
    IReadOnlyList<Resolution> Resolutions { get; }

    bool VerticalSync { set; }

    /// <summary>0 lets frames follow each other as fast as they can.</summary>
    int TargetFrameRate { set; }

    bool CursorVisible { set; }

    void Resize(Resolution size, bool fullScreen);

    /// <summary>A message that the player must confirm, for when no screen of the game can be shown.</summary>
    void ShowError(string title, string text);

    /// <summary>Ends the program after the running frame.</summary>
    void Close();
}

/// <summary>The window or screen that the game is seen in.</summary>
public static class Display
{
    public static IWindow Window { get; set; } = new MemoryWindow();

    public static int Width => Window.Size.Width;

    public static int Height => Window.Size.Height;

    /// <summary>The whole screen as it looks now, with the black round the game's picture.</summary>
    public static Texture Photograph()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        Camera.Main?.Draw(surface.Canvas);
        return new Texture("Screen", surface.Snapshot());
    }
}

/// <summary>A window that exists only as a size: for tests and tools.</summary>
public sealed class MemoryWindow(int width = 1278, int height = 720) : IWindow
{
    public Resolution Size { get; private set; } = new(width, height);

    public bool FullScreen { get; private set; }

    public IReadOnlyList<Resolution> Resolutions { get; set; } = [new(1280, 720), new(1920, 1080)];

    public bool VerticalSync { get; set; }

    public int TargetFrameRate { get; set; }

    public bool CursorVisible { get; set; } = true;

    public bool Closed { get; private set; }

    public List<string> Errors { get; } = [];

    public void Resize(Resolution size, bool fullScreen)
    {
        Size = size;
        FullScreen = fullScreen;
    }

    public void ShowError(string title, string text) => Errors.Add(text);

    public void Close() => Closed = true;
}
