/*
 * Draws the scaffold and the spoil heap, and lists them in All under the names by which Quarry
 * puts them. Scaffolds are alike, as the seed is dropped; a heap is rolled from its seed.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What the quarrymen put up, and what they throw away.</summary>
internal static class QuarryThings
{
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("scaffold", _ => Scaffold()),
        Stock.As("spoil heap", Spoil),
    ];

    /// <summary>Stands against a face, on its lowest tile.</summary>
    private static Thing Scaffold()
    {
        var scaffold = new Canvas(66, 56).Line(4, 52, 31, 26, "earth3").Line(60, 52, 33, 26, "earth3").Line(4, 24, 31, 6, "earth3");
        // The poles come after the braces, so that they cover the crossings.
        foreach (var x in (ReadOnlySpan<int>)[3, 31, 59])
            scaffold.Rect(x, 2, 3, 52, "earth3").Column(x, 2, 52, "earth4");
        scaffold.Rect(1, 22, 63, 4, "earth5").Row(1, 26, 63, "earth2").Row(1, 9, 63, "earth4");
        return Thing.Lying(scaffold.Outline().Set("tools - - jug packet", 4, 58, 25)) with { Foot = (1, 50) };
    }

    private static Thing Spoil(int seed)
    {
        var heap = new Canvas(54, 34);
        var dice = new Dice(seed + 40);
        // Rows grow from 2 lumps to 6, back to front, so each overlaps the one behind. Integer
        // division starts them at 15, 12, 8, 5 and 1.
        for (var row = 0; row < 5; row++)
            for (var i = 0; i <= row + 1; i++)
            {
                var (stone, size) = (dice.Pick(Material.Bone, Material.Bone, Material.Stone), dice.Between(3.4, 4.8));
                var lump = new Canvas(13, 11)
                    .Oval(6, 5.5, size + 0.6, size - 0.4, new(stone, 4))
                    .Oval(5.2, 4.6, size - 0.6, size - 1.4, new(stone, i * 2 > row + 1 ? 5 : 6));
                // At its furthest the front row ends at 1 + 35 + 1 + 13 = 50, within the 54
                // columns.
                heap.Draw(lump.Outline(3, 2), 15 - row * 7 / 2 + i * 7 + dice.Roll(-1, 1), row * 5 + dice.Roll(0, 1));
            }
        return new(heap.ShadeOval(29, 29, 24, 4)) { Plan = ["###"], Foot = (0, 32) };
    }
}
