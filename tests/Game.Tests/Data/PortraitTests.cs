using SkiaSharp;

namespace Quillmere.Tests;

public sealed class PortraitTests
{
    /// <summary>Pins and stars may touch the side of their cell, but a shoulder, an ear or a pack that does so has been cut off.</summary>
    [Fact]
    public void Nobody_is_cut_off_at_the_side()
    {
        const int SIZE = 48, IN_A_ROW = 4, PIN = 2;
        var cut =
            from file in Directory.GetFiles(Path.Combine(GameRun.Assets, "Sprites", "FaceSet"), "*.png")
            let sheet = SKBitmap.Decode(file)
            from cell in Enumerable.Range(0, IN_A_ROW * IN_A_ROW)
            from side in (int[])[0, SIZE - 1]
            let edge = Enumerable.Range(0, SIZE).Select(y => sheet.GetPixel(cell % IN_A_ROW * SIZE + side, cell / IN_A_ROW * SIZE + y))
            where edge.Count(static pixel => pixel.Alpha == byte.MaxValue && !IsOutline(pixel)) > PIN
            select $"{Path.GetFileNameWithoutExtension(file)}, face {cell + 1}, at x {side}";

        Assert.Empty(cut);

        static bool IsOutline(SKColor colour) => Math.Max(colour.Red, Math.Max(colour.Green, colour.Blue)) < 130;
    }
}
