/*
 * Holds two fixed pictures, a stone and a clump of reeds, stamped from text in which each letter
 * stands for a colour in the key. Both canvases are shared, and canvas methods paint in place, so
 * draw them onto another canvas.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What stands in brooks.</summary>
internal static class Waterside
{
    public static readonly Canvas Stone = Stamp.Draw("k=stone1 a=stone5 b=stone4 c=stone3 d=stone2 f=sky6 g=sky5 s=sky2", """
        ....kkkk....
        ...kaaabk...
        ..kaabbbck..
        .fkabbbccdk.
        fgkbbbccddkf
        .fgkccdddkgs
        ..ffgkkkgffs
        ....ssfffs..
        """);

    public static readonly Canvas Reeds = Stamp.Draw("k=leaf1 a=leaf2 b=leaf3 c=leaf4 m=moss5 e=earth2 f=earth3", """
        .....e.......
        ..m..f...e...
        ..c..e...f...
        ..c.bb.m.e..m
        m.cb.b.c.b..c
        .cb.b.ac.b.c.
        .cb.b.ab.bac.
        ..cba.ab.ba..
        ..abaabbaba..
        ...aakbakaa..
        ....kakakk...
        """);
}
