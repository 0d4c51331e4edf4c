using SkiaSharp;

namespace Quillmere.Benchmarks;

/// <summary>The least a program can do: open a window, paint it once, tell how long that took, end.</summary>
internal static class EmptyWindow
{
    internal const string ARGUMENT = "--empty-window";

    internal static int Open()
    {
        using var window = GameWindow.Open("Empty");
        window.Paint(static (canvas, _) => canvas.Clear(SKColors.Navy));
        Console.WriteLine(Desktop.Program.Age());
        return 0;
    }
}
