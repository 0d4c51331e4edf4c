using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Quillmere.Desktop;

/// <summary>Paints through OpenGL.</summary>
internal sealed unsafe class GraphicsCardScreen : IScreen
{
    private const uint RGBA8 = 0x8058;

    private readonly SDL_Window* _window;
    private readonly SDL_GLContextState* _context;
    private readonly GRContext _skia;
    private readonly int _stencilBits;
    private GRBackendRenderTarget? _target;
    private SKSurface? _surface;

    private GraphicsCardScreen(SDL_Window* window, SDL_GLContextState* context, GRContext skia)
    {
        _window = window;
        _context = context;
        _skia = skia;
        int bits = 0;
        SDL_GL_GetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, &bits);
        _stencilBits = bits;
    }

    public bool OnGraphicsCard => true;

    public bool VerticalSync
    {
        set => SDL_GL_SetSwapInterval(value ? 1 : 0);
    }

    /// <summary>What a window must be made with, before it is made.</summary>
    internal static void AskForContext()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        if (!OperatingSystem.IsMacOS())
            return;
        // Without these a Mac gives an ancient version.
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 2);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
    }

    /// <returns>None when the machine's OpenGL can't be used.</returns>
    internal static GraphicsCardScreen? TryOpen(SDL_Window* window)
    {
        var context = SDL_GL_CreateContext(window);
        if (context == null)
            return null;
        // A GLX driver claims to know EGL functions and crashes when they are called.
        using var functions = GRGlInterface.Create(name => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name));
        if (functions != null && GRContext.CreateGl(functions) is { } skia)
            return new GraphicsCardScreen(window, context, skia);
        SDL_GL_DestroyContext(context);
        return null;
    }

    public SKCanvas Begin(Resolution size)
    {
        if (_target?.Width != size.Width || _target.Height != size.Height || _surface == null)
        {
            _surface?.Dispose();
            _target?.Dispose();
            _target = new GRBackendRenderTarget(size.Width, size.Height, 0, _stencilBits, new GRGlFramebufferInfo(0, RGBA8));
            _surface = SKSurface.Create(_skia, _target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        }
        return _surface.Canvas;
    }

    public void Rehearse()
    {
        if (_surface == null)
            return;
        // On the window itself, or it would learn the wrong programs. The next frame paints over it before anyone sees it.
        Rehearsal.Paint(_surface.Canvas, OnGraphicsCard);
        _skia.Flush();
    }

    public void Show()
    {
        _skia.Flush();
        SDL_GL_SwapWindow(_window);
    }

    public void Dispose()
    {
        _surface?.Dispose();
        _target?.Dispose();
        _skia.Dispose();
        SDL_GL_DestroyContext(_context);
    }
}
