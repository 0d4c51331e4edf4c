/*
 * Paints the vault: floor and walls, a coloured path and perch for each drake, then a rug in the
 * middle and the furniture. PERCHES is shared with Play, which sets the drakes on the same cells,
 * so moving an entry moves drake, path and perch together. The door, ladder and sign put here must
 * match the cells that Play uses for them.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A round vault with three perches, all for one small drawer.</summary>
internal sealed partial class ThreeSeals() : MapPage(MapIds.THREE_SEALS, 27, 18)
{
    private const int HIGH = 60;

    /// <summary>
    /// Listed from left to right, which is the order in which the windows must be visited.
    /// </summary>
    private static readonly (int X, int Y, Material Hue)[] PERCHES = [(4, 10, Material.Sky), (11, 7, Material.Leaf), (19, 10, Material.Blood)];

    protected override void Paint(Landscape land)
    {
        var vault = new Room { Floor = Floors.Flags(Material.Stone, 3), Wall = Drawers, High = HIGH, Frame = Material.Stone, Border = "gold4" };
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(vault, (Region.Oval(13.5f, 10.4f, 11.6f, 6) & Region.Box(0, 5, 27, 11)) | Region.Box(11, 14, 5, 2));
        // The entry is the drake's own cell, and the perch is centred two cells to the right of
        // it: 4,10 gives an oval round 6,10.1. The path is laid before the kerb, and its far end
        // is later covered by the middle rug.
        foreach (var (x, y, hue) in PERCHES)
            land.Lay(new Rug { Wool = hue, Weave = Weave.Plain, Shade = 3 }, Region.Stroke(1.1f, $"{x + 2},{y + 1} 13.5,11.6"))
                .Lay(new Kerb { Floor = Floors.Tiles(new(hue, 3), new(hue, 4)), Stone = Material.Gold }, Region.Oval(x + 2, y + 0.1f, 2.6f, 1.3f));
        land.Lay(new Rug { Wool = Material.Night, Weave = Weave.Braided }, Region.Oval(13.5f, 11.8f, 3, 1.8f))
            .Put(Doors.WayOut(3, Material.Stone, Material.Teal), "12,16")
            .Put("ladder up", "16,4")
            .Put("brazier", "9,7 18,7 9,14 17,14")
            .Put("heap of forms", "4,13 21,13").Put("pile of books", "8,5 18,5").Put("sign", "11,14");
        land.Lamps = new() { Gloom = Gloom.Shade };
    }

    /// <summary>Everybody else's address.</summary>
    private static Ink Drawers(int x, int up) => (x % 12, up % 10) switch
    {
        (0, _) or (_, 0) => "leather1",
        (> 3 and < 9, 6 or 7) => Noise.Hash(x / 12, up / 10) < 0.2 ? "bone4" : "bone6",
        (> 4 and < 8, 3) => "gold5",
        (1, _) or (_, 9) => "leather4",
        _ => "leather3",
    };
}
