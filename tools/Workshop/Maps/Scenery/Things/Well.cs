/*
 * Paints the well on one canvas from back to front: stone ring, posts and winch, rope and bucket,
 * then the roof. The ring is worked out pixel by pixel from two ellipses and the wall between
 * them, the rest from simple shapes. The roof has its own canvas so that its shadow can fall on
 * the well before it is drawn over it.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

internal static class Well
{
    /// <summary>Round stone well with a little tiled roof, winch and bucket; 3 x 3 tiles.</summary>
    public static Canvas Draw()
    {
        var c = new Canvas(48, 48);
        // ring
        for (int y = 0; y < 48; y++)
            for (int x = 0; x < 48; x++)
            {
                double dx = (x + .5 - 20) / 15.0, top = (y + .5 - 28) / 6.0, low = (y + .5 - 39) / 6.0;
                bool lid = dx * dx + top * top <= 1, side = Math.Abs(dx) <= 1 && y >= 28 && y < 39, foot = dx * dx + low * low <= 1;
                if (!lid && !side && !foot) continue;
                // A smaller ellipse within the rim, centred on the same point, is the opening.
                double r = dx * dx * 1.45 + (y + .5 - 28) * (y + .5 - 28) / 14.0;
                if (lid && r <= 1) c[x, y] = y < 26 ? "stone1" : y < 28 ? "water1" : x < 18 ? "water4" : "water2";
                else if (lid) c[x, y] = dx < -.3 || y < 25 ? "stone6" : dx > .6 ? "stone4" : "stone5";
                else
                {
                    // The rim's front edge hangs this far down in each column, so the courses of
                    // stone curve along with it.
                    double bow = 6 * Math.Sqrt(Math.Max(0, 1 - dx * dx));
                    double v = y - 28 - bow; int row = (int)(v / 4);
                    // The arcsine turns the column into an angle round the wall, which makes
                    // stones look narrower at the sides.
                    double ang = Math.Asin(Math.Clamp(dx, -1, 1)) * 8 + (row & 1) * .5 + 10; int col = (int)(ang / 1.6);
                    bool gap = v - row * 4 < 1 || ang / 1.6 - col < .18;
                    int s = dx < -.35 ? 5 : dx < .35 ? 4 : 3;
                    if (Noise.Hash(col, row, 3) < .25) s--;
                    // Joints are two shades darker but not below 1: a stone of shade 2 gets joints
                    // of 1, not 0.
                    c[x, y] = "stone" + (gap ? Math.Max(1, s - 2) : s);
                }
            }
        // posts, winch, rope and bucket
        foreach (int x in new[] { 5, 32 })
            for (int y = 10; y < 31; y++) { c[x, y] = "earth4"; c[x + 1, y] = "earth3"; c[x + 2, y] = "earth2"; }
        for (int x = 8; x < 32; x++) { c[x, 17] = "earth4"; c[x, 18] = "earth2"; }
        c.Rect(35, 17, 3, 1, "stone3").Rect(37, 18, 1, 4, "stone3").Rect(38, 21, 2, 1, "earth4");
        c.Column(19, 17, 5, "bone5").Column(20, 17, 5, "bone3");
        c.Draw(Stamp.Draw("k=earth1 w=earth5 v=earth4 u=earth3 i=stone3", """
            kkkkkkkk
            kwvvvuuk
            kiiiiiik
            kwvvvuuk
            .kvvuuk.
            ..kkkk..
            """), 16, 21);
        // roof
        var roof = new Canvas(48, 48);
        new TileRoof().Tile(roof, (x, y) => y is >= 3 and < 14 && x >= 2 + (13 - y) / 3 && x < 39 - (13 - y) / 3 ? (x, y - 3) : null, x => x > 32 ? -1 : 0, 5);
        for (int x = 5; x < 36; x++) { roof[x, 2] = x > 30 ? "rust4" : "rust5"; roof[x, 3] = "rust3"; }
        Roof.CastOn(c, roof, 3);
        c.Draw(roof, 0, 0);
        c.Outline(1, 0);
        return c.ShadeOval(26, 41, 18, 5);
    }
}
