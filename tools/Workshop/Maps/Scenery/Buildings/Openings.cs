/*
 * Keeps the openings and fittings of a house front as ready pictures. Stamp.Draw turns each
 * drawing into a canvas once, when the class is initialised: the key gives a letter its ink, and
 * one character makes one pixel. Users share these canvases, so painting into one would change it
 * wherever it is drawn afterwards.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Doors and windows. Their colours are dyes: a table such as "teal>blood" paints the shutters anew.</summary>
internal static class Openings
{
    /// <summary>
    /// Only the shutter letters t, s, u and q are teal, so a swap of teal leaves frame and panes
    /// alone. The attic window shares this key but has none of those letters, and keeps its
    /// colours.
    /// </summary>
    private const string GLASS = "k=earth1 w=earth4 v=earth3 g=sky4 l=sky5 h=sky6 d=sky3 t=teal4 s=teal3 u=teal2 q=teal1";

    /// <summary>
    /// 22 x 11, with five columns of shutter on either side of a frame twelve wide; centring it on
    /// a wall must count the shutters in.
    /// </summary>
    public static readonly Canvas Window = Stamp.Draw(GLASS, """
        qqqqqkkkkkkkkkkkkqqqqq
        qtttqkwwwwwwwwwvkqtttq
        qtsuqkwhlgkvhlgvkqtsuq
        qtttqkwhggkvlggvkqtttq
        qtsuqkwlggkvggdvkqtsuq
        qtttqkwkkkkkkkkvkqtttq
        qtsuqkwhlgkvhlgvkqtsuq
        qtttqkwlggkvlggvkqtttq
        qtsuqkwggdkvgddvkqtsuq
        qsuuqkvvvvvvvvvvkqsuuq
        qqqqqkkkkkkkkkkkkqqqqq
        """);

    /// <summary>A small window without shutters, for gables and attics.</summary>
    public static readonly Canvas Attic = Stamp.Draw(GLASS, """
        ..kkkkkk..
        .kwwwwvvk.
        kwhlkvlgvk
        kwlgkvggvk
        kwkkkkkkvk
        kwlgkvgdvk
        kvvvvvvvvk
        kkkkkkkkkk
        """);

    /// <summary>
    /// 18 x 7. Case matters in the key: r is blood4, R the darker blood3.
    /// </summary>
    public static readonly Canvas FlowerBox = Stamp.Draw("k=earth1 w=earth3 v=earth2 a=leaf2 b=leaf3 r=blood4 p=rose5 y=gold5 o=bone6 R=blood3", """
        ...rr..oo..pp..rr.
        .prrR.yoo.ppybrrRo
        bppbabbyabpbabrabb
        abaabaabaababaabab
        kwwwwwwwwwwwwwwwvk
        kvvvvvvvvvvvvvvvvk
        .kkkkkkkkkkkkkkkk.
        """);

    /// <summary>A round-headed plank door with its stone step, 18 x 27.</summary>
    public static readonly Canvas Door =
        Stamp.Draw("k=earth1 w=earth4 v=earth3 u=earth2 a=rust3 b=rust2 c=rust1 i=stone2 j=stone4 y=gold5 s=stone5 t=stone4 m=stone3 n=stone2", """
        .....kkkkkkkk.....
        ...kkwwwwwwvvkk...
        ..kwwkkkkkkkkvvk..
        .kwwkaabaabaakvvk.
        .kwkaabaabaabakvk.
        kwwkaacaacaacbkvuk
        kwkaaacaacaacbbkuk
        kwkiiiiiiaacaabkuk
        kwkijjjjiaacaabkuk
        kwkaaacaacaacbbkuk
        kwkaaacaacaacbbkuk
        kwkaaacaacaacbbkuk
        kwkaaacaacayybbkuk
        kwkaaacaacayibbkuk
        kwkaaacaacaacbbkuk
        kwkaaacaacaacbbkuk
        kwkiiiiiiaacaabkuk
        kwkijjjjiaacaabkuk
        kwkaaacaacaacbbkuk
        kwkaaacaacaacbbkuk
        kwkabacbacbacbbkuk
        kwkbbbcbbcbbcbbkuk
        kkkkkkkkkkkkkkkkkk
        .nsssssssssssstmn.
        nssttttttttttttmmn
        nmmmmmmmmmmmmmmmmn
        .nnnnnnnnnnnnnnnn.
        """);

    /// <summary>
    /// 13 x 15, the cap one pixel wider than the shaft on either side. No dark line closes the
    /// foot, so the brickwork can run on into the roof. The o pixels are bone and stay as they are
    /// when the stone is dyed.
    /// </summary>
    public static readonly Canvas Chimney = Stamp.Draw("k=stone1 a=stone5 b=stone4 c=stone3 d=stone2 e=stone6 o=bone0", """
        kkkkkkkkkkkkk
        keeeeeoooaabk
        kaaabbbbbbcck
        .kkkkkkkkkkk.
        .kabbkbbbkdk.
        .kbbckbbckdk.
        .kkkkkkkkkkk.
        .kaabbbkbcdk.
        .kabbbckbcdk.
        .kkkkkkkkkkk.
        .kabkbbbbkdk.
        .kbbkbbbckdk.
        .kkkkkkkkkkk.
        .kaabbkbbcdk.
        .kabbckbccdk.
        """);

    /// <summary>A gap under a house, for cats and carriers.</summary>
    public static readonly Canvas Crawlway = Stamp.Draw("k=stone1 a=stone5 b=stone4 o=earth0 O=night0 w=earth2", """
        ..kkkkkkkkkkkk..
        .kaabaabaabaabk.
        kaakkkkkkkkkkbak
        kakOOOOOOOOOOkbk
        kakOOOOOOOOOOkak
        kbkOOOOOOOOOOkbk
        kakOOooooooOOkbk
        kakooooooooookak
        kkkwwwwwwwwwwkkk
        """);
}
