using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A sheet of paper without an edge, on which everybody has begun and nobody has gone on.</summary>
internal sealed partial class Unsaid() : MapPage(MapIds.UNSAID, 20, 20)
{
    /// <summary>The words lie on the map as a picture, so that they can be in the player's language.</summary>
    public const string BEGUN = "Unsaid Beginnings";

    /// <summary>Hides the page and everybody on it.</summary>
    public const string BLANK = "Unsaid Blank";

    private const int TILE = Landscape.TILE, SHEET = 20 * TILE;

    private static readonly (string English, string Japanese, int X, int Line)[] BEGINNINGS =
    [
        ("Dear", "拝啓", 30, 3), ("My dearest", "親愛なる", 214, 4), ("I have been", "あれからずっと", 14, 7), ("About what I", "この前のこと", 206, 8),
        ("You never", "あなたは何も", 46, 10), ("I always", "いつだって", 222, 11), ("Before you go", "行く前に", 22, 13), ("Dear Sir", "本当は", 196, 14),
        ("It was me who", "あれはわたしが", 36, 16), ("Please", "もしも", 236, 17),
    ];

    public static Canvas Beginnings(Language language)
    {
        var (sheet, hand) = (new Canvas(SHEET, SHEET), new Handwriting(0.72, 1.9));
        foreach (var (english, japanese, x, line) in BEGINNINGS)
        {
            var begun = hand.Write(language.Pick(english, japanese), "bone3");
            sheet.Draw(begun, x, line * TILE - hand.Baseline).Line(x - 2, line * TILE - 3, x + begun.Width + 2, line * TILE - 6, "bone4");
        }
        return sheet;
    }

    protected override void Paint(Landscape land) => land.Show(() =>
    {
        var sheet = Notepaper.Ruled(new Canvas(SHEET, SHEET).Fill(Notepaper.WHITE), 2 * TILE, 19 * TILE, TILE);
        // The nearer to him, the larger.
        for (var drop = 0; drop < 9; drop++)
            if (Notepaper.Blot(2 + drop, drop) is var blot)
                sheet.Draw(blot, 160 + (drop % 2 * 2 - 1) * (10 + drop * 2) - blot.Width / 2, 262 - drop * 19 - blot.Height / 2);
        return sheet.Draw(Notepaper.Blot(38, 3), 65, 28);
    });
}
