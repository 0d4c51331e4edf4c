/*
 * Turns rows of characters into small outlined pictures, one picture for each string. The public
 * methods hold only the drawings and hand them with the caller's tone to the private Draw, which
 * inks, frames and outlines them. Nothing is kept, so each call draws its reel anew. Pictures of
 * one reel may differ in size, so code that plays or places them can't count on one width.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Animations;

/// <summary>Small signs that float about, in any tone: # is light, + is the base, - is shade.</summary>
internal static class Signs
{
    /// <summary>
    /// The two notes are different signs and not two steps of one movement. They suit Motions.Drift
    /// and Orbit, where thing i keeps picture i % 2 for its whole way.
    /// </summary>
    public static Canvas[] Notes(Tone tone) => Draw(tone,
        "...##..\n...###.\n...#.##\n...#..#\n...#...\n.###...\n###+...\n#++....",
        "...######\n...#++++#\n...#....#\n...#....#\n...#....#\n.###..###\n###+.###+\n#++..#++.");

    /// <summary>
    /// A small one of 5 by 5 and a large one of 7 by 7, before the frame is added.
    /// </summary>
    public static Canvas[] Snores(Tone tone) => Draw(tone, "#####\n...#.\n..#..\n.#...\n#++++",
        "#######\n++++##+\n...##+.\n..##+..\n.##+...\n#######\n+++++++");

    public static Canvas[] Heart(Tone tone) => Draw(tone, ".++.++.\n+##+++-\n+#++++-\n.++++-.\n..++-..\n...-...");

    public static Canvas[] Cross(Tone tone) => Draw(tone, "..##+..\n..##+..\n######+\n######+\n++##+++\n..##+..\n..+++..");

    public static Canvas[] Star(Tone tone) => Draw(tone, "....#....\n...###...\n########+\n.######+.\n..####+..\n.###+#++.\n.#+...++.");

    public static Canvas[] Flake(Tone tone) => Draw(tone, "...#...\n.+.#.+.\n..###..\n###.###\n..###..\n.+.#.+.\n...#...", "+.#.+\n.###.\n##.##\n.###.\n+.#.+");

    public static Canvas[] Drip(Tone tone) => Draw(tone, "..+..\n..+..\n.+++.\n+#++-\n+#++-\n++++-\n.+--.");

    public static Canvas[] Bubbles(Tone tone) =>
        Draw(tone, ".++.\n+#+-\n+++-\n.--.", "..++++..\n.+#++++.\n+##++++-\n+#+++++-\n+++++++-\n++++++--\n.++++--.\n..----..");

    public static Canvas[] Up(Tone tone) => Draw(tone, "....#....\n...##+...\n..###++..\n.####+++.\n#####+++-\n...##+...\n...##+...\n...#++...\n...++-...");

    public static Canvas[] Down(Tone tone) => Draw(tone, "...##+...\n...##+...\n...##+...\n...##+...\n#####+++-\n.###+++-.\n..#+++-..\n...++-...\n....-....");

    public static Canvas[] Alarm(Tone tone) => Draw(tone, "###+\n###+\n###+\n###+\n.#+.\n.#+.\n.#+.\n....\n....\n.##.\n.#+.");

    /// <summary>The vein on a cross forehead.</summary>
    public static Canvas[] Temper(Tone tone) => Draw(tone, "..+#.#+..\n..+#.#+..\n++##.##++\n###...###\n.........\n###...###\n++##.##++\n..+#.#+..\n..+#.#+..");

    /// <summary>Bits of what was never said.</summary>
    public static Canvas[] Letters(Tone tone) => Draw(tone,
        ".#####.\n##+.+##\n##...##\n....##+\n...##+.\n...#+..\n.......\n...##..\n...#+..",
        ".#####..\n.+..+##.\n..#####.\n.##+.##.\n##+..##.\n##..###.\n.###+.##",
        "###.....\n.##.....\n.##.....\n.##.##+.\n.###+##.\n.##..##.\n.##..##.\n.##..##.\n###+.###",
        "##+.##+.##+\n##+.##+.##+\n++-.++-.++-",
        ".#####\n##+..#\n###+..\n.####+\n...###\n#..+##\n#####.");

    public static Canvas[] Petal(Tone tone) => Draw(tone, ".##+\n##+-\n++-.", "#+.\n#++\n.+-", "##++-");

    /// <summary>
    /// The tone must reach index 5. Index 1 and index 4 are not used here.
    /// </summary>
    private static Canvas[] Draw(Tone tone, params string[] signs) => [.. signs.Select(rows =>
    {
        // A dot has no ink in this key; it only holds the place of an empty cell.
        var sign = Stamp.Draw($"#={tone[5]} +={tone[3]} -={tone[2]}", rows);
        // The outline needs a free cell on each side, hence 2 more each way and the sign set at
        // 1,1. The flat petal of 5 by 1 becomes 7 by 3.
        return new Canvas(sign.Width + 2, sign.Height + 2).Draw(sign, 1, 1).Outline(tone[0]);
    })];
}
