/*
 * Paints into a bitmap in memory, which Show copies to the window's surface. Begin keeps bitmap
 * and canvas from frame to frame and replaces them only when the size changes.
 */
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Quillmere.Desktop;

/// <summary>Paints with the processor alone, for machines without a usable graphics driver.</summary>
internal sealed unsafe class MemoryScreen(SDL_Window* window) : IScreen
{
    private SKBitmap _picture = new();
    private SKCanvas? _canvas;

    public bool OnGraphicsCard => false;

    public bool VerticalSync
    {
        set => SDL_SetWindowSurfaceVSync(window, value ? 1 : 0);
    }

    public SKCanvas Begin(Resolution size)
    {
        if (_canvas == null || _picture.Width != size.Width || _picture.Height != size.Height)
        {
            // Frees only the old canvas and bitmap, so the screen can be used on. The window
            // belongs to GameWindow.
            Dispose();
            _picture = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
            _canvas = new SKCanvas(_picture);
        }
        return _canvas;
    }

    public void Rehearse() { }

    public void Show()
    {
        // Asked for anew each frame, since resizing the window makes the old surface invalid.
        var surface = SDL_GetWindowSurface(window);
        if (surface == null)
            return;
        // Wraps the bitmap's pixels without copying them, so destroying this surface leaves the
        // bitmap intact.
        var picture = SDL_CreateSurfaceFrom(_picture.Width, _picture.Height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888, _picture.GetPixels(), _picture.RowBytes);
        SDL_BlitSurface(picture, null, surface, null);
        SDL_DestroySurface(picture);
        SDL_UpdateWindowSurface(window);
    }

    public void Dispose()
    {
        _canvas?.Dispose();
        _picture.Dispose();
    }
}
