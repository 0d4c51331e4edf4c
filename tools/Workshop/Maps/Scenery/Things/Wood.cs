/*
 * Draws wooden parts as bare Canvas pictures, without the footing a Thing carries. Fences and
 * bridge are computed for a length in tiles of 16 pixels, and they set one shared post stamp over
 * rails already painted. Barrel and crate are fixed stamps, made once when the class is
 * initialised. Since these stamps are shared, draw from them and do not paint on them.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Fences, bridge, barrels: planks are light on top and to the left, dark below.</summary>
internal static class Wood
{
    /// <summary>
    /// Pairs of letter and ink, parted by spaces. Barrel and Crate append their own pairs, so what
    /// they add must begin with a space.
    /// </summary>
    const string Key = "k=earth1 w=earth5 v=earth4 u=earth3 t=earth2";

    static readonly Canvas post = Stamp.Draw(Key, """
        .kkk.
        kwwvk
        kwvuk
        kvvuk
        kvuuk
        kvvuk
        kvuuk
        kvvuk
        kvutk
        kvutk
        kuttk
        .kkk.
        """);

    /// <summary>A rail fence along <paramref name="tiles"/> tiles, posts on the tile borders.</summary>
    public static Canvas FenceH(int tiles, bool lastPost = true)
    {
        // The closing post stands on the far border and needs a tile of its own: three tiles make
        // 64 pixels with posts at 0, 16, 32 and 48, or 48 pixels without the last.
        var c = new Canvas(tiles * 16 + (lastPost ? 16 : 0), 16);
        int end = tiles * 16 + 1;
        for (int x = 2; x < end; x++)
            foreach (int y in new[] { 4, 9 })
            {
                // In every other tile the rails drop one pixel between x 6 and 11, so they look
                // less straight.
                int sag = x / 16 % 2 == 0 && x % 16 is > 5 and < 12 ? 1 : 0;
                c[x, y - 1 + sag] = "earth1"; c[x, y + sag] = "earth5"; c[x, y + 1 + sag] = "earth3"; c[x, y + 2 + sag] = "earth1";
            }
        for (int i = 0; i <= tiles; i++) if (i < tiles || lastPost) c.Draw(post, i * 16, 1);
        // Row 13 is shaded along the whole fence, row 14 only next to the posts, where the shade
        // is deeper.
        return c.Shade((x, y) => y is 13 or 14 && x > 3 && x < end + 5 && (y == 13 || x % 16 is > 1 and < 9));
    }

    /// <summary>The same fence running away from the viewer.</summary>
    public static Canvas FenceV(int tiles)
    {
        var c = new Canvas(16, tiles * 16);
        for (int y = 0; y < tiles * 16; y++) { c[1, y] = "earth1"; c[2, y] = "earth5"; c[3, y] = "earth3"; c[4, y] = "earth1"; }
        // Each tile has its post at the top and none closes the end, so pieces set below one
        // another carry on the rhythm.
        for (int i = 0; i < tiles; i++) c.Draw(post, 0, i * 16 + 1);
        return c.Shade((x, y) => x is 5 or 6);
    }

    /// <summary>A plank bridge over <paramref name="tiles"/> tiles: deck and far rail, then the near rail as its own picture (it covers whoever crosses).</summary>
    public static (Canvas deck, Canvas rail) Bridge(int tiles)
    {
        int w = tiles * 16;
        var c = new Canvas(w, 64);
        var f = new Canvas(w, 64);
        // The rise is 0 at both ends and 5 in the middle. The half pixel keeps both halves alike.
        int Arch(int x) => (int)Math.Round(5 * Math.Sin(Math.PI * (x + .5) / w));
        for (int x = 0; x < w; x++)
        {
            // Both edges rise together, so the deck is 26 rows deep everywhere. Boards are 6
            // pixels wide: column 0 is the lit edge, column 5 the gap.
            int a = Arch(x), y0 = 22 - a, y1 = 47 - a, i = x % 6, board = x / 6;
            double h = Noise.Hash(board, 4);
            for (int y = y0; y <= y1; y++)
            {
                string m = i == 5 ? "earth1" : i == 0 ? "earth5" : h < .25 ? "earth3" : "earth4";
                if (i is > 0 and < 5 && Noise.Hash(board, y / 3, 8) < .12) m = h < .25 ? "earth2" : "earth3";
                // The edges come last because they overrule grain and board colour; the gap stays
                // dark at the near edge.
                if (y == y0) m = "earth1";
                if (y == y1 && i != 5) m = "earth3";
                c[x, y] = m;
            }
            for (int k = 1; k <= 4; k++) c[x, y1 + k] = k == 1 ? "earth1" : k == 4 ? "earth1" : k == 2 ? "earth3" : "earth2";
        }
        void Rail(Canvas t, int off)
        {
            for (int x = 3; x < w - 3; x++)
            {
                int y = 22 - Arch(x) + off - 9;
                t[x, y] = "earth1"; t[x, y + 1] = "earth5"; t[x, y + 2] = "earth4"; t[x, y + 3] = "earth2"; t[x, y + 4] = "earth1";
            }
            // Four posts spread over the width: at 48 pixels they stand at 2, 15, 28 and 41. The
            // arch is taken at the middle of each post.
            for (int i = 0; i < 4; i++) { int x = 2 + i * (w - 9) / 3; t.Draw(post, x, 22 - Arch(x + 2) + off - 11); }
        }
        // Both canvases share one size and one set of coordinates, so deck and near rail line up
        // when placed at the same spot.
        Rail(c, 1); Rail(f, 26);
        // shade of the bridge on the water
        c.Shade((x, y) => x > 17 && x < w - 23 && y > 47 - Arch(x) && y < 57 - Arch(x));
        return (c, f);
    }

    public static readonly Canvas Barrel = Stamp.Draw(Key + " i=stone2 j=stone4", """
        ...kkkkkk....
        .kkwwwwvvkk..
        kwwuuuuuuvvk.
        kvuuttttuuvk.
        kkvvvvvvvvkk~
        kwkkkkkkkkuk~
        kwvkvvvkutuk~~
        kjjjjiiiiiik~~
        kwvkvvvkutuk~~
        kwvkvvvkutuk~~
        kjjjjiiiiiik~~
        kwvkvvvkutuk~~
        .kvkvvukutk~~
        ..kkkkkkkk~~
        """);

    /// <summary>
    /// Letters count by case here: r and R are two different reds.
    /// </summary>
    public static readonly Canvas Crate = Stamp.Draw(Key + " r=blood4 s=blood3 R=blood5 g=leaf3", """
        ...rr..rgr....
        .rRrrsrRrsrr..
        rRrsrRrsrRrsr.
        kkkkkkkkkkkkk.
        kwwwwwwwwwwvk~
        kvvvvvvvvvvuk~
        kkkkkkkkkkkkk~~
        kwvvvvvvvvvuk~~
        kvuuuuuuuuutk~~
        kkkkkkkkkkkkk~~
        """);
}
