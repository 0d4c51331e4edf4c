/*
 * Builds 16 x 16 meadow tiles by stamping small clump drawings on a flat green. The stamps are
 * shared by all tiles, and Tile lays a chosen few at fixed places for each variant. A Dice seeded
 * from the variant supplies the last argument of each stamp's Draw.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Field;

/// <summary>Meadow: a calm flat green with small hand-drawn clumps: warm light blades on a cool dark foot.</summary>
internal static class Grass
{
    private const string KEY = "a=leaf3 b=moss5 c=leaf5";

    private static readonly Canvas[] _small =
    [
        Stamp.Draw(KEY, """
            b..
            .ba
            """),
        Stamp.Draw(KEY, """
            ..b
            b.a
            .a.
            """),
        Stamp.Draw(KEY, """
            c.c
            .a.
            """),
        Stamp.Draw(KEY, """
            a.a
            .a.
            """),
    ];

    public static readonly Canvas[] Tufts =
    [
        Stamp.Draw(KEY, """
            ..b...
            b.b..b
            ab.bab
            .aaba.
            ...a..
            """),
        Stamp.Draw(KEY, """
            .b..b..
            .ab.b.b
            b.abab.
            .aaaa..
            """),
        Stamp.Draw(KEY, """
            b...b
            .b.ba
            .aba.
            ..a..
            """),
    ];

    /// <summary>Eight tiles: 0 to 2 calm, 3 and 4 with tufts, 5 with daisies, 6 and 7 rich. Nothing crosses a border, so any two fit.</summary>
    public static Canvas Tile(int variant)
    {
        var t = new Canvas(16, 16).Fill("leaf4");
        // Seeding with the variant ties the tosses to the tile; a Put added in front of others
        // shifts the tosses that those get.
        var r = new Dice(60 + variant);
        void Put(Canvas s, int x, int y) => t.Draw(s, x, y, r.Chance(.5));
        switch (variant)
        {
            // With no default case, a number outside 0 to 7 gives the same bare green as 0.
            case 0: break;
            case 1: Put(_small[0], 3, 4); Put(_small[2], 10, 11); break;
            case 2: Put(_small[1], 10, 3); Put(_small[3], 4, 10); break;
            case 3: Put(Tufts[0], 2, 6); Put(_small[2], 11, 2); break;
            case 4: Put(Tufts[1], 7, 3); Put(_small[0], 2, 11); break;
            case 6: Put(Tufts[1], 1, 2); Put(Tufts[0], 9, 6); Put(Tufts[2], 3, 10); break;
            // The lowest clump just fits: Tufts[0] is five rows high, so from row 11 it ends on
            // 15, the last.
            case 7: Put(Tufts[2], 9, 1); Put(Tufts[1], 2, 6); Put(Tufts[0], 9, 11); break;
            case 5:
                Put(Tufts[2], 9, 8); Put(_small[3], 3, 3);
                // Each point is the lower left of a 2 x 2 head: (4, 9) gives white at (4, 9), (5,
                // 9) and (4, 8), gold at (5, 8) and a shade at (5, 10).
                foreach (var (x, y) in new[] { (4, 9), (7, 12), (11, 4) })
                { t[x, y] = t[x + 1, y] = t[x, y - 1] = "bone6"; t[x + 1, y - 1] = "gold5"; t[x + 1, y + 1] = "leaf3"; }
                break;
        }
        return t;
    }
}
