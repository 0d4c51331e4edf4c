/*
 * Paints the castle gate once, when the type is initialised, from the back forward: stones,
 * battlements, door leaves, iron bands, knocker.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Gates, with or without a wall.</summary>
internal static class Gates
{
    /// <summary>Three tiles wide. Its knocker is polished every day.</summary>
    public static readonly Canvas Castle = Draw();

    private static Canvas Draw()
    {
        var gate = new Canvas(48, 60);
        Walls.Stones(Material.Stone, 6)(gate, 1, 12, 46, 46, 5);
        gate.Rect(0, 8, 48, 5, "stone4").Row(0, 8, 48, "stone6").Row(0, 12, 48, "stone1");
        for (var x = 0; x < 48; x += 10)
            gate.Rect(x, 2, 6, 7, "stone4").Row(x, 2, 6, "stone6").Column(x + 5, 2, 6, "stone2");
        for (var y = 17; y < 58; y++)
            for (var x = 9; x < 39; x++)
            {
                double dx = (x + 0.5 - 24) / 15, dy = (y - 32) / 15.0;
                // The leaves end in a half circle of radius 15 around 24,32; outside it the stones
                // stay.
                if (y < 32 && dx * dx + dy * dy > 1)
                    continue;
                // Each leaf is 15 wide, three boards of 5 with a light first and a dark last
                // column; the seam takes columns 23 and 24.
                var leaf = (x - 9) % 15;
                gate[x, y] = x is 23 or 24 ? "earth0" : leaf % 5 == 4 ? "earth1" : leaf % 5 == 0 ? "earth4" : "earth3";
            }
        foreach (var y in (ReadOnlySpan<int>)[28, 48])
            gate.Rect(9, y, 30, 3, "stone2").Row(9, y, 30, "stone4");
        return gate.Draw(Stamp.Draw("k=gold1 a=gold6 b=gold5 c=gold4", ".kkkk.\nkabbck\nkb..ck\nkb..ck\n.kbck.\n..kk.."), 26, 35).Outline();
    }
}
