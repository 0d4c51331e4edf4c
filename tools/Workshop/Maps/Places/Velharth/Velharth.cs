/*
 * Paints the ground and scenery of a city map 44 tiles wide and 34 high. Paint works from the
 * bottom up: first water, quays, road and rug as layers of ground, then three rows of cabinets
 * that serve as houses, then the smaller things on the square and the quays. The other half of the
 * class sets its people, signs and doors on these same tiles, so moving a prop here can leave an
 * event behind.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>The city where everything is kept, up to its knees in the first rain: a square like a pond, and one way across it on books.</summary>
internal sealed partial class Velharth() : MapPage(MapIds.VELHARTH, 44, 34)
{
    /// <summary>
    /// Regions are joined with |. The widest boxes run from -1 for 46 tiles, one tile past either
    /// side of the 44, so that no edge of the quay shows at the border.
    /// </summary>
    private static readonly Region
        QUAYS = Region.Box(-1, -1, 46, 13) | Region.Box(9, 11, 26, 4) | Region.Oval(22, 14, 7, 3)
            | Region.Box(17, 29, 10, 3) | Region.Oval(22, 29, 5, 2.4f) | Region.Box(36, 18, 5, 3) | Region.Box(-1, 31, 46, 2),
        CANALS = Region.Box(-1, 15, 9, 7) | Region.Box(41, 14, 4, 9);

    protected override void Paint(Landscape land)
    {
        // Each layer covers what was laid before it, so the order matters. The flood goes
        // everywhere first, and the quays then rise out of it. The glass road starts at 32.4, on
        // the last strip of quay, and runs on over the sky, so it has to follow both.
        land.Lay(new Flood(), Region.Everywhere)
            .Lay(new Pool { IsBuilt = true, Lip = Material.Teal, Water = Material.Water, Shade = 3 }, CANALS)
            .Lay(new OpenSky(), Region.Box(-1, 33, 46, 2))
            .Lay(new Kerb(), QUAYS)
            .Lay(new GlassRoad(), Region.Box(21, 32.4f, 2, 3))
            .Lay(new Rug { Wool = Material.Blood, Weave = Weave.Plain, Shade = 3 }, Region.Box(21, 11, 2, 5.4f));

        // The far side of the alphabet stands behind the near one.
        land.Put(House(5, "d", Material.Stone, Material.Violet), 0, 4).Put(House(5, "Ef", Material.Teal, Material.Leather), 5, 5)
            .Put(House(5, "h", Material.Stone, Material.Water), 10, 4).Put(House(5, "o", Material.Teal, Material.Rust), 29, 4)
            .Put(House(5, "Pr", Material.Stone, Material.Violet), 34, 5).Put(House(5, "s", Material.Bone, Material.Teal), 39, 4)
            .Put(House(4, "E", Material.Stone, Material.Blood), 15, 3).Put(House(4, "k", Material.Stone, Material.Leaf), 25, 3)
            .Put(House(6, "i", Material.Teal, Material.Water), 19, 2);
        // The near row fills the width without a gap: five-tile cabinets at 0, 5 and 10, the
        // archive from 15, then cabinets at 29, 34 and 39, the last ending at 44. A change of
        // width here means moving its neighbours.
        land.Put(House(5, "Ab", Material.Bone, Material.Blood), 0, 10).Put(House(5, "C", Material.Leather, Material.Teal), 5, 9)
            .Put(House(5, "dE", Material.Teal, Material.Gold), 10, 10)
            .Put(CityThings.GreatArchive(), 15, 11)
            .Put(House(5, "Kl", Material.Leather, Material.Water), 29, 10).Put(House(5, "O", Material.Bone, Material.Leaf), 34, 9)
            .Put(House(5, "pR", Material.Teal, Material.Blood), 39, 10);
        // The row by the southern edge leaves columns 16 to 27 open, for the quay and the glass
        // road that come in there.
        land.Put(House(5, "sT", Material.Leather, Material.Violet), 0, 31).Put(House(6, "U", Material.Teal, Material.Rust), 5, 31)
            .Put(House(5, "V", Material.Bone, Material.Water), 11, 31).Put(House(5, "X", Material.Leather, Material.Teal), 28, 31)
            .Put(House(6, "Y", Material.Bone, Material.Blood), 33, 31).Put(House(5, "zz", Material.Teal, Material.Gold), 39, 31);

        // The square
        land.Put("inkwell fountain", "19,23")
            .Put("stepping book", "20,26 19,26 19,25 18,25 18,24 17,24 17,23 17,22 17,21 17,20 17,19 18,19 18,18 18,17 18,16")
            .Put("stepping book", "26,16 26,17 27,17 28,17 28,18 29,18 30,18 30,19 31,19 32,19 33,19 34,19 35,19")
            .Put("shop punt", "26,24").Put("punt", "10,19 31,16 11,24")
            .Put("mooring post", "9,17 13,18 29,23 35,22 8,22 14,25")
            .Put("drifting pages", "13,21 25,19 31,22 2,13 36,14 4,23 36,24 2,18 26,26")
            .Put("lily", "9,21 34,17 1,23 15,17 38,23 17,27");

        // The quays
        land.Put("post pillar", "12,13")
            .Put("lamp post", "19,13 24,13 9,13 34,13 19,29 24,29 40,18")
            .Put("pile of books", "15,12 16,12 28,12 5,10 38,10 36,18")
            .Put("heap of forms", "31,12").Put("bench", "26,14").Put("notice board", "16,14")
            .Put("sign", "23,31 37,20").Put("flower pot", "18,12 25,12 36,10 0,32 43,32")
            .Put("punt", "41,19");
        // Comes after the last Put, so that the whole scene is standing when it runs.
        land.ShutHidingPlaces();
    }

    /// <summary>
    /// The city's houses are filing cabinets. The letters are the drawers' labels, and the sign
    /// about K to L relies on those of "Kl", so the two must agree.
    /// </summary>
    private static Thing House(int tiles, string drawers, Material wall, Material cover) => CityThings.Cabinet(tiles, drawers, wall, cover);
}
