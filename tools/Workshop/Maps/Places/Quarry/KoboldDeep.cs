/*
 * Draws the burrow: rooms and tunnels as one joined floor, with rugs over it and furniture on top.
 * The static regions hold the shapes, and Paint uses them twice, once as the ground to lay and
 * once, for some rooms, as chambers with a floor or wallpaper of their own. Papered makes the
 * walls of the two papered rooms. The events in Play stand on these same cells, so moving
 * furniture or a tunnel can strand a sign, a chest or a foe.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Bedrooms, cut into red rock and papered as high as a kobold can reach. Somebody has dug through the wall of one.</summary>
internal sealed partial class KoboldDeep() : MapPage(MapIds.KOBOLD_DEEP, 36, 32)
{
    /// <summary>
    /// HIGH is the height of the walls, and REACH is where the wallpaper starts to give way to
    /// rock. REACH must stay well below HIGH, or no bare rock would show above the paper.
    /// </summary>
    private const int HIGH = 36, REACH = 20;

    /// <summary>
    /// A tunnel must run into the rooms at both its ends, or the floor breaks in two. The long one
    /// covers y 9 to 26: Nib's oval reaches down to 7.1 + 3.2 = 10.3 and the dig begins at 25, so
    /// it overlaps both and crosses the dormitory between them.
    /// </summary>
    private static readonly Region
        DIG = Region.Area("12,26.4 15,25 21,25 24.6,26.6 25.4,28.6 20.6,30 20.6,33! 16.4,33! 16.4,30 11.6,29"),
        DORMITORY = Region.Area("9.8,15 11,13.8 18,13.4 26,13.8 27.2,15 27.2,21 26,22.2 18,22.4 11,22.2 9.8,21"),
        WASHROOM = Region.Area("1.6,15.4 3,14 7,14 8.2,15.6 8,19.4 5,20.4 1.8,19.4"),
        KITCHEN = Region.Area("28.6,15.4 29.6,14 34,14 35.2,15.6 35,19.4 32,20.6 28.8,19.4"),
        NIBS = Region.Oval(18.5f, 7.1f, 5, 3.2f),
        CAPS = Region.Area("2.8,5 4,3.8 10,3.8 11.2,5.4 10.4,8.4 6,9.2 2.8,8.4"),
        CLOCK = Region.Area("26,5.4 27.4,3.8 33,3.8 34.4,5.4 34.2,8.6 30,9.4 26,8.8"),
        TUNNELS = Region.Box(7, 16, 4, 2) | Region.Box(26, 16, 4, 2) | Region.Box(17, 9, 3, 17) | Region.Box(5, 8, 2, 7) | Region.Box(31, 8, 2, 7);

    protected override void Paint(Landscape land)
    {
        // A chamber is a region, its floor, and its wallpaper or null for none of its own. CAPS,
        // CLOCK and TUNNELS aren't listed, so they keep the flagstones given here.
        var deep = new Room
        {
            Floor = Floors.Flags(Material.Leather),
            Wall = WallPapers.Hewn(Material.Rust),
            High = HIGH,
            Frame = Material.Rust,
            Frayed = 1.6f,
            Chambers =
            [
                (DORMITORY.Grown(0.4f), Floors.Boards(Material.Earth), Papered("rose5", "blood3")),
                (NIBS.Grown(0.4f), Floors.Boards(Material.Earth), Papered("sky5", "gold4")),
                (WASHROOM.Grown(0.4f), Floors.Tiles("teal4", "bone6"), null),
                (KITCHEN.Grown(0.4f), Floors.Tiles("earth4", "rust3"), null),
                (DIG, Floors.Trodden, null),
            ],
        };
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(deep, DIG | DORMITORY | WASHROOM | KITCHEN | NIBS | CAPS | CLOCK | TUNNELS)
            .Lay(new Rug { Wool = Material.Violet, Weave = Weave.Flowers, Shade = 3 }, Region.Box(17.3f, 11, 2.4f, 14))
            .Lay(new Rug { Wool = Material.Teal, Weave = Weave.Braided, Shade = 3 }, Region.Oval(18.5f, 8, 2.6f, 1.4f))
            .Lay(new Rug { Wool = Material.Moss, Weave = Weave.Stripes, Shade = 3 }, Region.Box(5.2f, 5.4f, 4, 2.4f))
            .Lay(new Rug { Wool = Material.Water, Weave = Weave.Medallion, Shade = 3 }, Region.Box(27.6f, 6.2f, 5, 2.4f));

        // Forty beds would not fit. Eighteen do; they sleep in shifts.
        foreach (var y in (ReadOnlySpan<int>)[15, 18, 21])
            land.Put("kobold's cot", $"11,{y} 13,{y} 15,{y} 21,{y} 23,{y} 25,{y}");
        // Cots stand on the odd columns, 11 to 15 and 21 to 25, in three rows of six. Slippers and
        // bedside tables take the even columns between them, so nothing lands in a bed.
        land.Put("slippers", "12,15 14,18 22,15 24,18 12,21 22,21")
            .Put("bedside table", "14,14 22,14 14,21 24,21");

        // Washroom and kitchen
        land.Put("washtub", "3,15")
            .Put(Cabinets.Drawers(1, "linen"), "7,15")
            .Put("toothbrushes", "2,17")
            .Put(Cabinets.Counter(2, "jug bowl taper"), "3,19")
            .Put("stove", "29,15")
            .Put(Cabinets.Dresser(2, "mug"), "33,15")
            .Put(new Table(2, "mug mug pot mug") { Cloth = Material.Bone, Seats = Sides.East, Cushions = null }, "31,17")
            .Put("cask", "34,19");

        // Nib's room, the nightcaps, the clock
        land.Put(Seating.Bed(Material.Teal, tiles: 1), "16,6")
            .Put(KoboldThings.Cot(Material.Rose), "20,6")
            .Put(Cabinets.Drawers(1, "candlestick"), "18,5")
            .Put("wardrobe", "21,6")
            .Put("portrait", "17,3")
            .Put(Cabinets.Counter(6, "nightcap blue-nightcap nightcap blue-nightcap nightcap blue-nightcap -"), "4,4")
            .Put(Cabinets.Drawers(2, "linen taper"), "3,7")
            .Put(Cabinets.Trunk(2, Material.Water), "8,8")
            .Put("great alarm clock's face", "29,4.6")
            .Put("sconce", "27.6,3 32.4,3 6.4,3 3.4,13")
            .Put("house plant", "26,8 33,8");

        // The dig
        land.Put("pick", "23,27")
            .Put("rubble", "13,27 21,28")
            .Put("red boulder", "12,28 24,28")
            .Put("torch", "15,24.2 21.4,24.2");
        land.ShutHidingPlaces();
        land.Lamps = new() { Gloom = Gloom.Dusk, Flames = [(18, 18, 0.9)] };
    }

    /// <summary>
    /// Builds a wall painter that picks, point by point, between sprigged paper below and bare rock
    /// above. The rock is the same rust as the room's own wall, so the two run together over the
    /// paper's torn edge.
    /// </summary>
    private static Func<int, int, Ink> Papered(Ink paper, Ink flower)
    {
        var (rock, sprigs) = (WallPapers.Hewn(Material.Rust), WallPapers.Sprigs(paper, flower));
        // x / 10 is a whole-number division, so ten neighbouring columns share one height and the
        // edge goes in steps. Where the hash is 0.5, the edge is at 20 + 2.5 = 22.5: 22 is paper
        // and 23 is rock. The paper is read 40 higher than it hangs, so 5 up the wall shows what
        // Sprigs draws at 45.
        return (x, up) => up > REACH + Noise.Hash(x / 10, 3) * 5 ? rock(x, up) : sprigs(x, up + 2 * REACH);
    }
}
