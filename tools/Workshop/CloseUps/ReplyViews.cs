/*
 * Draws five views of a very large addressee on ruled notepaper, with one small sitter in front of
 * it. Addressee paints the page and the figure first; the helpers then lay the sitter, and in
 * Reads a large sheet, on top. isConsoled changes the glow, the sleeping figure and the sitter's
 * face together.
 */
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.Maps;
using static Quillmere.Workshop.CloseUps.CloseUpRoom;
using static Quillmere.Workshop.CloseUps.Sitter;
using static Quillmere.Workshop.CloseUps.Sitters;
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.CloseUps;

/// <summary>The oldest carrier, and the largest addressee.</summary>
internal static class ReplyViews
{
    public static IEnumerable<(string, Canvas)> All =>
    [
        ("Small One", TheSmallOne(Surprised)),
        ("A Letter", TheSmallOne(Crying)),
        ("For You", Addressee(isConsoled: false)
            .With(Sitters.Nash.Draw(Smiling, "-6,66 -22,54", holds: s => s.Envelope(-38, 44, 12)), 70, 40, looksRight: true)),
        ("Reading", Reads(isConsoled: false)),
        ("Consoled", Reads(isConsoled: true)),
    ];

    private static Canvas TheSmallOne(Face duvo) => Addressee(isConsoled: false)
        .With(Sitters.Duvo.Draw(duvo, "-4,78 -10,72", "36,84 16,76", s => s.Sheet(-10, 60, -12, 0.6f)), 76, 40, looksRight: true);

    private static Canvas Reads(bool isConsoled) => Addressee(isConsoled).With(s => s.Sheet(172, 104, -8, 1.6f))
        .With(Sitters.Nash.Draw(isConsoled ? Dreaming : Smiling, nearArm: "44,80 26,84"), 56, 40, looksRight: true);

    private static Canvas Addressee(bool isConsoled)
    {
        // The rules and the margin are tested before the glow, so they stay visible in it. The
        // checkered 8 softens its rim: half the pixels turn gold within 104 of 186,56, the others
        // only within 96.
        var paper = new Canvas(WIDE, HIGH).Map((x, y, _) => y % 22 == 16 ? "bone5" : x == 14 ? "rose5"
            : isConsoled && double.Hypot(x - 186, y - 56) + (x + y) % 2 * 8 < 104 ? "gold6" : Notepaper.WHITE);
        var s = new Sketch(new(WIDE, HIGH, mirrored: true) { Sleeps = isConsoled }, new(WIDE - 206, 206), 0);
        Baramon.Draw(s, 0, 1.6f, 0, 0);
        return paper.Draw(s.Model.Finish(), 0, 0);
    }
}
