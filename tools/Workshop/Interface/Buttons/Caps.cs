/*
 * Supplies the blank bodies of buttons and keys and sets signs on them. Each shape is a text stamp
 * that Body colours by material and draws on a new canvas of the common size; With then paints a
 * sign into that canvas. As every call makes its own body, With can change it without spoiling
 * another picture.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Interface.Buttons;

/// <summary>The bodies of buttons and keys, 16 x 12, and how a sign is set on them.</summary>
internal static class Caps
{
    public const int WIDTH = 16, HEIGHT = 12;

    public static Canvas Round(Material material) => Body(material, 2, """
        ...kkkkk...
        .kkaaaaakk.
        .kaabbbbbk.
        kaabbbbbbbk
        kabbbbbbbck
        kabbbbbbbck
        kabbbbbbbck
        kbbbbbbbcck
        .kbbbbbcck.
        .kkdcccdkk.
        ...kkkkk...
        """);

    /// <summary>
    /// The deep form fills all twelve rows and has a second dark row at its foot; the shallow one
    /// leaves the first and last row empty.
    /// </summary>
    public static Canvas Shoulder(bool deep) => Body(Material.Stone, 0, deep
        ? """
        ...kkkkkkkkkk...
        ..kaaaaaaaaaak..
        .kabbbbbbbbbbck.
        kabbbbbbbbbbbbck
        kabbbbbbbbbbbbck
        kabbbbbbbbbbbbck
        kabbbbbbbbbbbbck
        kabbbbbbbbbbbbck
        kbbbbbbbbbbbbcck
        kdccccccccccccdk
        .kddddddddddddk.
        ..kkkkkkkkkkkk..
        """
        : """
        ................
        ..kkkkkkkkkkkk..
        .kaaaaaaaaaaaak.
        kabbbbbbbbbbbbck
        kabbbbbbbbbbbbck
        kabbbbbbbbbbbbck
        kabbbbbbbbbbbbck
        kabbbbbbbbbbbbck
        kbbbbbbbbbbbbcck
        kdccccccccccccdk
        .kkkkkkkkkkkkkk.
        ................
        """);

    /// <summary>Start, select and their kin: small and flat.</summary>
    public static Canvas Pill() => Body(Material.Stone, 1, """
        ..............
        ..kkkkkkkkkk..
        .kaaaaaaaaaak.
        kabbbbbbbbbbck
        kabbbbbbbbbbck
        kabbbbbbbbbbck
        kabbbbbbbbbbck
        kabbbbbbbbbbck
        .kbccccccccck.
        ..kkkkkkkkkk..
        """);

    public static Canvas Key() => Body(Material.Stone, 0, """
        .kkkkkkkkkkkkkk.
        kaaaaaaaaaaaaaak
        kabbbbbbbbbbbbck
        kabbbbbbbbbbbbck
        kabbbbbbbbbbbbck
        kabbbbbbbbbbbbck
        kabbbbbbbbbbbbck
        kabbbbbbbbbbbbck
        kabbbbbbbbbbbbck
        kccccccccccccccd
        kddddddddddddddk
        .kkkkkkkkkkkkkk.
        """);

    /// <summary>A little wider, and flat up to its edges, for the game to write a long name on.</summary>
    public static Canvas WideKey() => new Canvas(WIDTH + 1, HEIGHT).Draw(Key(), 1, 0).Draw(Key().Cut(0, 0, WIDTH / 2, HEIGHT), 0, 0)
        .Rect(1, 2, WIDTH - 1, 7, "stone2");

    /// <summary>
    /// Cross in ButtonPictures counts on these rows and columns, so moving an arm here means
    /// changing its limits too.
    /// </summary>
    public static Canvas Cross() => Body(Material.Stone, 2, """
        ...kkkkk...
        ...kaaak...
        ...kabbk...
        kkkkabbkkkk
        kaaaabbaaak
        kabbbbbbbbk
        kbbbbbbbbck
        kkkkabbkkkk
        ...kabbk...
        ...kbcck...
        ...kkkkk...
        """);

    /// <summary>Sets a sign on the middle of a cap, with a dark edge under it.</summary>
    public static Canvas With(this Canvas cap, Canvas sign, int dx = 0, int dy = 0)
    {
        // Whole division puts an odd pixel to the right or below: a sign 5 wide and 7 high lands
        // at 5,2.
        int left = (WIDTH - sign.Width) / 2 + dx, top = (HEIGHT - sign.Height) / 2 + dy;
        // Darkens the pixel under each pixel of the sign by one step. This must come before the
        // sign is drawn, which then covers all but the lower edge. It reaches one row below the
        // sign.
        for (int y = 0; y < sign.Height; y++)
            for (int x = 0; x < sign.Width; x++)
                if (sign.Has(x, y))
                    cap[left + x, top + y + 1] = cap[left + x, top + y + 1].Step(-1);
        return cap.Draw(sign, left, top);
    }

    private static Canvas Body(Material material, int left, string rows)
    {
        // Stone takes darker shades than the coloured materials. With b at 2, its c and d both
        // come out as shade 1, while the others get 5, 3, 2 and 1.
        var (a, b) = material == Material.Stone ? (4, 2) : (5, 3);
        string name = material.ToString();
        return new Canvas(WIDTH, HEIGHT).Draw(Stamp.Draw($"k=night0 a={name}{a} b={name}{b} c={name}{b - 1} d={name}1", rows), left, 0);
    }
}
