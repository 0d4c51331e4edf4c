using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A sheet of paper without an edge, on which everybody has begun and nobody has gone on.</summary>
internal sealed partial class Unsaid() : MapPage(203, 20, 20)
{
    private static readonly (string Words, int X, int Line)[] BEGINNINGS =
    [
        ("Dear", 30, 3), ("My dearest", 214, 4), ("I have been", 14, 7), ("About what I", 206, 8), ("You never", 52, 10),
        ("I always", 222, 11), ("Before you go", 22, 13), ("Dear Sir", 196, 14), ("It was me who", 36, 16), ("Please", 236, 17),
    ];

    protected override void Paint(Landscape land) => land.Show(() =>
    {
        const int TILE = Landscape.TILE;
        var hand = new Handwriting(0.72, 1.9);
        var sheet = Notepaper.Ruled(new Canvas(land.Columns * TILE, land.Rows * TILE).Fill(Notepaper.WHITE), 2 * TILE, 19 * TILE, TILE);
        foreach (var (words, x, line) in BEGINNINGS)
        {
            var begun = hand.Write(words, "bone4");
            sheet.Draw(begun, x, line * TILE - hand.Baseline).Line(x - 2, line * TILE - 3, x + begun.Width + 2, line * TILE - 6, "bone3");
        }
        // The nearer to him, the larger.
        for (var drop = 0; drop < 9; drop++)
            if (Notepaper.Blot(2 + drop, drop) is var blot)
                sheet.Draw(blot, 160 + (drop % 2 * 2 - 1) * (10 + drop * 2) - blot.Width / 2, 262 - drop * 19 - blot.Height / 2);
        return sheet.Draw(Notepaper.Blot(38, 3), 65, 28);
    });
}
