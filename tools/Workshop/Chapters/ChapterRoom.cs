/*
 * Draws the ten chapter cards and hands them to the asset folder as pictures. For each one Fill
 * calls Card, which prints the chapter's engraving in its ink, sets it in a toothed stamp and lays
 * a postmark over the lower right corner. The place in the table is the chapter's number, and so
 * decides both the file name and the hour.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Chapters;

/// <summary>
/// Each chapter opens with a stamp: a view of where it leads, engraved in one colour, and a postmark whose clock shows the
/// hour. The dark below is left free for words, which speak the player's language.
/// </summary>
public static class ChapterRoom
{
    private const int WIDTH = 428, HEIGHT = 240;
    private const int FIRST_HOUR = 4;

    /// <summary>
    /// Views are kept as functions, so an engraving is cut only when its card is drawn. The order
    /// matters: moving a row renames its picture and changes its hour.
    /// </summary>
    private static readonly (Material Ink, Func<Engraving> View)[] _chapters =
    [
        (Material.Leaf, Views.FourOClock), (Material.Rust, Views.RedSeam), (Material.Stone, Views.BackPay),
        (Material.Blood, Views.DinnerAtEight), (Material.Water, Views.TheSeaLeft),
        (Material.Rose, Views.TheReview), (Material.Night, Views.SnowBeforeDark),
        (Material.Sky, Views.ChanceOfRain), (Material.Teal, Views.KitchenDoor), (Material.Violet, Views.TheReply),
    ];

    public static void Fill(AssetFolder assets)
    {
        for (int chapter = 0; chapter < _chapters.Length; chapter++)
            assets.Picture($"Picture/Chapter0{chapter}", Card(chapter));
    }

    private static Canvas Card(int chapter)
    {
        var (ink, view) = _chapters[chapter];
        var stamp = PostageStamp(view().Print(ink), ink);
        var (left, top) = ((WIDTH - stamp.Width) / 2, 22);
        var card = new Canvas(WIDTH, HEIGHT).Fill("night0");
        // Chapters 4 and 5 share eight o'clock, and from there the count runs one behind, so
        // chapter 9 ends at 4 + 8 = 12.
        int hour = FIRST_HOUR + (chapter > 4 ? chapter - 1 : chapter);
        return card.Draw(stamp, left, top).Draw(Postmark(hour), left + stamp.Width - 30, top + stamp.Height - 38);
    }

    /// <summary>Paper with a toothed edge and a thin frame.</summary>
    internal static Canvas PostageStamp(Canvas view, Material ink)
    {
        const int MARGIN = 8, TOOTH = 6;
        // Whole teeth plus 3 put the first and last holes 1.5 from the corners. A view of 132 by
        // 88 gives 147 by 105, with holes centred from 1.5 to 145.5 across.
        var (width, height) = ((view.Width + 2 * MARGIN) / TOOTH * TOOTH + 3, (view.Height + 2 * MARGIN) / TOOTH * TOOTH + 3);
        var stamp = new Canvas(width, height).Fill("bone6").Rect(0, height - 1, width, 1, "bone5").Rect(width - 1, 0, 1, height, "bone5");
        for (int x = 0; x <= width; x += TOOTH)
            stamp.Oval(x + 1.5, 0, 1.9, 1.9, Ink.None).Oval(x + 1.5, height, 1.9, 1.9, Ink.None);
        for (int y = 0; y <= height; y += TOOTH)
            stamp.Oval(0, y + 1.5, 1.9, 1.9, Ink.None).Oval(width, y + 1.5, 1.9, 1.9, Ink.None);
        var (left, top) = ((width - view.Width) / 2, (height - view.Height) / 2);
        return stamp.Frame(left - 2, top - 2, view.Width + 4, view.Height + 4, new Ink(ink, 2)).Draw(view, left, top);
    }

    /// <summary>A round label whose ring is a clock, and the waves behind it.</summary>
    private static Canvas Postmark(int hour)
    {
        const double MIDDLE = 23;
        var mark = new Canvas(104, 47);
        // The waves start at 40, inside the label, which is drawn afterwards and covers their left
        // ends.
        for (int line = 0; line < 5; line++)
            for (int x = 40; x < 100; x++)
                mark[x, 11 + line * 6 + (int)Math.Round(Math.Sin(x / 4.0) * 1.4)] = "bone4";
        mark.Oval(MIDDLE + 0.5, MIDDLE + 0.5, 22, 22, "night0").Oval(MIDDLE + 0.5, MIDDLE + 0.5, 20.6, 20.6, "bone6")
            .Oval(MIDDLE + 0.5, MIDDLE + 0.5, 18.6, 18.6, "night1").Oval(MIDDLE + 0.5, MIDDLE + 0.5, 17.4, 17.4, "bone6");
        for (int tick = 0; tick < 12; tick++)
            Hand(tick, tick % 3 == 0 ? 12 : 14, 15, "night1");
        Hand(hour, 0, 8, "blood2");
        Hand(12, 0, 11, "night1");
        return mark;

        void Hand(int at, double from, double to, Ink ink)
        {
            // Sine for x and negative cosine for y put 12 at the top and run clockwise: 3 gives
            // (1, 0), to the right.
            var (x, y) = (Math.Sin(at * Math.Tau / 12), -Math.Cos(at * Math.Tau / 12));
            mark.Line((int)Math.Round(MIDDLE + x * from), (int)Math.Round(MIDDLE + y * from),
                (int)Math.Round(MIDDLE + x * to), (int)Math.Round(MIDDLE + y * to), ink);
        }
    }
}
