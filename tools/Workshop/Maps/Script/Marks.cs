/*
 * Draws the sheet of signs that float over people's heads, from small pictures written as text.
 * Things names every cell and how to draw it; Draw sets a sign into a bubble, or leaves Sleep to
 * Snore, which has none. The number of a Mark ties it together: it picks the sign in SIGNS, the
 * place on the sheet and the figure that Of returns.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What can be seen over somebody's head.</summary>
internal enum Mark { Surprise, Question, Silence, Heart, Song, Sweat, Sleep }

/// <summary>A figure for each mark, the same from all sides. Its three steps make it bob.</summary>
internal sealed class Marks() : PropBox(SHEET)
{
    public const string SHEET = "Props Marks";

    /// <summary>The event that shows them, on every map.</summary>
    public const int EVENT = 904;

    private const string KEY = "k=night1 a=bone6 r=blood4 p=rose5 w=water4 s=sky6 v=violet3";
    private const int OVER_THE_HEAD = 9;

    /// <summary>
    /// In the order of Mark. Sleep has no entry and therefore comes last there; a new mark goes
    /// before it, with its sign at the same place here.
    /// </summary>
    private static readonly string[] SIGNS =
    [
        "..rr..\n..rr..\n..rr..\n..rr..\n......\n..rr..",
        ".wwww.\nww..ww\n...ww.\n..ww..\n......\n..ww..",
        "........\n........\n........\nkk.kk.kk\nkk.kk.kk\n........",
        ".rr.rr.\nrprrrrr\nrrrrrrr\n.rrrrr.\n..rrr..\n...r...",
        "..vvvv\n..v..v\n..v..v\nvvv..v\nvvv.vv\n....vv",
        "...w..\n..ww..\n.wsww.\nwswwww\nwwwwww\n.wwww.",
    ];

    /// <summary>
    /// Cells 0, 1 and 2 are the three steps, and the remainder repeats them for the rest of the
    /// figure.
    /// </summary>
    protected override IEnumerable<(string Name, Func<Canvas> Draw)> Things =>
        Enum.GetValues<Mark>()
            .SelectMany(mark => Enumerable.Range(0, CELLS_A_FIGURE).Select(cell => ($"{mark} {cell}", (Func<Canvas>)(() => Draw(mark, cell % 3)))));

    public static Figure Of(Mark mark) => new(SHEET, (int)mark);

    /// <summary>
    /// Steps 0, 1 and 2 are set at 9, 10 and 9, which is the bobbing. Sleep must be asked for
    /// first, as SIGNS would be read past its end.
    /// </summary>
    private static Canvas Draw(Mark mark, int step) =>
        mark == Mark.Sleep ? Snore(step) : Low(Bubble(Stamp.Draw(KEY, SIGNS[(int)mark])), OVER_THE_HEAD + step % 2);

    /// <summary>
    /// A sign of six columns starts at column 4, one of eight at column 3, so both are centred in
    /// the 14.
    /// </summary>
    private static Canvas Bubble(Canvas sign) => Stamp.Draw(KEY, """
        ..kkkkkkkkkk..
        .kaaaaaaaaaak.
        kaaaaaaaaaaaak
        kaaaaaaaaaaaak
        kaaaaaaaaaaaak
        kaaaaaaaaaaaak
        kaaaaaaaaaaaak
        kaaaaaaaaaaaak
        kaaaaaaaaaaaak
        .kaaaaaaaaaak.
        ..kkkkaakkkk..
        .....kak......
        .....kk.......
        """).Draw(sign, (14 - sign.Width) / 2, 2);

    private static Canvas Snore(int step)
    {
        var small = Stamp.Draw(KEY, "......\n.ssss.\n...s..\n..s...\n.ssss.\n......").Outline();
        var large = Stamp.Draw(KEY, ".......\n.aaaaa.\n....a..\n...a...\n..a....\n.aaaaa.\n.......").Outline();
        var air = new Canvas(WIDE, HIGH).Draw(small, 11, 19 - step);
        // The large one is missing in step 0, then stands at 11 and 9, while the small one climbs
        // from 19 to 17.
        return step == 0 ? air : air.Draw(large, 15, 13 - 2 * step);
    }
}
