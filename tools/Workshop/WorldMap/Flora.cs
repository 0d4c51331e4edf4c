/*
 * Keeps the small sprites that are strewn over a map and hands out one of a kind by chance. The
 * sprites are drawn once from text, in which a letter stands for an ink named in a key, and are
 * then kept in a table. Pick is asked for the same names that MainLand.Wild returns, so a kind
 * that gets another name has to change in both places.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.WorldMap;

/// <summary>Small things of which there are many: trees no higher than a thumbnail, rocks, goats.</summary>
internal static class Flora
{
    /// <summary>
    /// Shades rise from 0 for the outline k to 5 for the highlight e.
    /// </summary>
    private const string GREEN = "k=leaf0 a=leaf1 b=leaf2 c=leaf3 d=moss4 e=moss5 t=earth2";

    /// <summary>
    /// This shape uses k, t and a to e, so a key drawn with it has to name all seven letters. It
    /// must stand above the table: static fields are set in the order they are written, and the
    /// table reads it.
    /// </summary>
    private static readonly string _tree = "..kkkk..\n.kddcck.\nkdeddcbk\nkdddccbk\nkdccccbk\nkbccbbak\n.kbbbak.\n..kttk..\n...tk...";

    /// <summary>
    /// Another look for a kind needs only another entry in its array, since Pick chooses among
    /// whatever is there.
    /// </summary>
    private static readonly Dictionary<string, Canvas[]> _pictures = new()
    {
        ["round tree"] =
        [
            Stamp.Draw(GREEN, _tree),
            Stamp.Draw(GREEN, "..kkk..\n.kddck.\nkdedcbk\nkddccbk\nkcccbak\n.kbbak.\n..ktk..\n...t..."),
            Stamp.Draw("k=moss0 a=moss1 b=moss2 c=moss3 d=moss4 e=moss5 t=earth2", _tree),
        ],
        ["bush"] = [Stamp.Draw(GREEN, ".kkkk.\nkddcbk\nkdccbk\n.kbak.")],
        ["pine"] =
        [
            Stamp.Draw("k=leaf0 a=leaf1 b=leaf2 c=leaf3 d=teal4 t=earth2", """
                ...k...
                ..kck..
                ..dck..
                .kdcbk.
                .kccbk.
                kdccbak
                .kcbak.
                kdccbak
                kkkbkkk
                ...t...
                """),
            Stamp.Draw("k=leaf0 a=leaf1 b=leaf2 c=leaf3 d=moss4 t=earth2", "..k..\n.kck.\n.dbk.\nkdcbk\n.kcak\nkdcbk\nkkbkk\n..t.."),
        ],
        ["snowy pine"] = [Stamp.Draw("k=water1 a=teal2 b=teal3 c=sky5 d=bone6 t=earth2", """
            ...k...
            ..kdk..
            ..ddk..
            .kdcbk.
            .kdbak.
            kddcbak
            .kcbak.
            kddcbak
            kkkbkkk
            ...t...
            """)],
        ["red tree"] =
        [
            Stamp.Draw("k=blood0 a=blood1 b=blood2 c=blood3 d=rust3 e=rust4 t=night1", _tree),
            Stamp.Draw("k=blood0 a=blood1 b=blood1 c=blood2 d=blood3 e=rust3 t=night1", _tree),
            Stamp.Draw("k=rust0 a=rust1 b=rust2 c=rust3 d=rust4 e=gold5 t=night1", _tree),
        ],
        ["jungle"] =
        [
            Stamp.Draw("k=leaf0 a=leaf0 b=leaf1 c=leaf2 d=leaf3 e=leaf4 t=earth1", _tree),
            Stamp.Draw("k=teal0 a=teal0 b=leaf1 c=leaf2 d=moss3 e=moss4 t=earth1", _tree),
        ],
        ["palm"] = [Stamp.Draw("k=leaf0 b=leaf2 d=leaf4 t=earth3", ".dd.bb..\nd.dbb.b.\n.ddtbb.b\nd..t..b.\n...t....\n..t.....\n..t.....")],
        ["blossom"] = [Stamp.Draw("k=rose1 a=rose2 b=rose3 c=rose4 d=rose5 e=rose6 t=earth2", _tree)],
        ["gold grass"] = [Stamp.Draw("a=gold3 b=gold4", "a.b.a\n.aab.\n.ab.."), Stamp.Draw("a=violet4 b=gold3", "a.a..\n.b.a.\n.bb..")],
        ["anchor"] = [Stamp.Draw("k=stone1 a=stone3", "..aa..\n.a..k.\n..ak..\n.aakk.\n..ak..\na.ak.k\naaakkk\n.aakk.")],
        ["reeds"] = [Stamp.Draw("w=bone6 a=leaf3 b=leaf2", "w...w\na.w.b\na.a.b\nabab.")],
        ["rock"] = [Stamp.Draw("k=stone1 a=stone5 b=stone4 c=stone3", "..kkk..\n.kaabk.\nkaabbck\nkabbcck\nkkkkkkk")],
        ["goat"] = [Stamp.Draw("w=bone6 b=bone4 k=stone1", "k......\nwk.....\nkwwwwwk\n.kwwwbk\n.kk.kk.")],
    };

    /// <summary>
    /// A name that is not in the table throws a KeyNotFoundException. The canvas is the table's own
    /// and not a copy, so a change to it would show in later plants of that look.
    /// </summary>
    public static Canvas Pick(string name, Dice dice) => dice.Pick<Canvas>(_pictures[name]);
}
