using System.Runtime.InteropServices;

namespace Quillmere.Desktop;

/// <summary>
/// A Wayland desktop that ends hangs up on its windows. Mostly the window learns of it and closes, but the library that draws its frame
/// may keep the window's thread busy for ever, so another thread listens as well.
/// </summary>
internal static unsafe class WaylandDesktop
{
    private const int FOR_EVER = -1, INTERRUPTED = 4;

    /// <param name="display">0 on other desktops, which are not listened to.</param>
    internal static void WhenItEnds(nint display, Action act)
    {
        if (display == 0 || !NativeLibrary.TryLoad("libwayland-client.so.0", out nint library)
            || !NativeLibrary.TryGetExport(library, "wl_display_get_fd", out nint function))
            return;
        var line = new Line(((delegate* unmanaged[Cdecl]<nint, int>)function)(display));
        new Thread(() =>
        {
            if (IsHungUp(line))
                act();
        }) { Name = "Desktop", IsBackground = true }.Start();
    }

    // It asks for no news, so only the end of the connection is told.
    private static bool IsHungUp(Line line)
    {
        int found;
        do
            found = Poll(ref line, 1, FOR_EVER);
        while (found < 0 && Marshal.GetLastPInvokeError() == INTERRUPTED);
        return found > 0;
    }

    [DllImport("libc", EntryPoint = "poll", SetLastError = true)]
    private static extern int Poll(ref Line lines, nuint count, int milliseconds);

    private record struct Line(int Descriptor, short Wanted = 0, short Happened = 0);
}
