/*
 * Builds each shop sign once, by stamping a small motif onto a fresh wooden board that hangs from
 * an iron-grey bar.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Boards that hang over doors and say what is sold there, for people who can't read or whose ink has faded.</summary>
internal static class Signs
{
    /// <summary>
    /// These letters hold for motifs only: w is bone6 here but earth5 in the board's own key.
    /// </summary>
    private const string KEY = "a=gold5 b=gold4 c=gold3 w=bone6 v=bone5 n=night2 N=night4 r=blood4 R=blood3 s=stone5 S=stone3 g=leaf4 G=leaf3 t=teal4 k=earth1";

    public static readonly Canvas
        Bread = Board("..aab..\n.abaabc\nabaabab\nabbabbc\n.ccccc."),
        Moon = Board("nnnnnnn\nnnaannn\nnabnnwn\nnaannnn\nnnaaann"),
        Horn = Board(".....ab\naaaaabb\nb.b.abb\n.bbb..b\n......."),
        Scissors = Board("s.....s\n.s...s.\n..sSs..\n.rr.rr.\n.rr.rr."),
        Hammer = Board(".ssss..\n.sSSSs.\n...k...\n...k...\n...k..."),
        Apple = Board("...g...\n.rrgrr.\nrRrrrrR\n.rrrrR.\n..rRR.."),
        Cup = Board(".w.w...\nttttt..\nttttttt\nttttt.t\n.tttt..");

    /// <summary>
    /// A motif of 7 x 5 put at (3, 4) fills columns 3 to 9 and rows 4 to 8, inside the frame; a
    /// larger one would run over the border.
    /// </summary>
    private static Canvas Board(string motif) => Stamp.Draw("k=earth1 w=earth5 v=earth4 u=earth3 i=stone2", """
        iiiiiiiiiiiii
        ..i.......i..
        kkkkkkkkkkkkk
        kwwwwwwwwwwvk
        kwvvvvvvvvvvk
        kwvvvvvvvvvuk
        kwvvvvvvvvvuk
        kwvvvvvvvvvuk
        kvvvvvvvvvvuk
        kvuuuuuuuuuuk
        kkkkkkkkkkkkk
        """).Draw(Stamp.Draw(KEY, motif), 3, 4);
}
