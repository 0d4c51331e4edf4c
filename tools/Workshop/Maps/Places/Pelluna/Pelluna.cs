/*
 * Draws the harbour town: water, a quay with two terraces stacked on it, streets, piers, and then
 * the houses and things of each level. The regions at the top give the ground its shape, and Paint
 * lays them from the bottom up. UpperTown, MiddleTown and Harbour furnish one level each, with
 * houses built by the properties at the end. Doors, signs and walking routes in Play repeat many
 * of these places as plain numbers, so a change here usually needs one there.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A steep harbour town that has just invented the lamp. Nobody wants to go to bed.</summary>
internal sealed partial class Pelluna() : MapPage(MapIds.PELLUNA, 58, 38)
{
    private const int WALL = 30;

    /// <summary>
    /// Offsets from the restaurant's left edge. Restaurant builds the chimneys from them and Paint
    /// the smoke, so the two can't drift apart.
    /// </summary>
    private static readonly double[] CHIMNEYS = [0.6, 1.6, 2.6, 7.4, 8.4, 9.4];

    /// <summary>
    /// TOP lies within MIDDLE, and MIDDLE within QUAY, so the terraces can be stacked. Both stairs
    /// cross the lower edge of their terrace: UPPER_STAIRS runs from row 9 to 12 over the edge at
    /// 10, LOWER_STAIRS from 21 to 24 over the one at 22. Many shapes begin at -2, outside the map,
    /// so that they run off its border.
    /// </summary>
    private static readonly Region
        QUAY = Region.Area("-2,-2! 33,-2! 33,13! 36,16! 36,31! 34,33! 19,33! 17,35! 17,40! -2,40!"),
        MIDDLE = Region.Area("-2,-2! 33,-2! 33,20! 31,22! -2,22!"),
        TOP = Region.Area("-2,-2! 33,-2! 33,8! 31,10! -2,10!"),
        UPPER_STAIRS = Region.Box(10, 9, 3, 4),
        LOWER_STAIRS = Region.Box(19, 21, 3, 4),
        STREETS = Region.Box(-2, 7, 33, 3) | Region.Box(9.6f, -2, 2.8f, 10) | Region.Box(9.4f, 10, 4.2f, 10) | Region.Box(-2, 18.6f, 34, 3.4f)
            | Region.Stroke(2.8f, "13,40 13,33 16,30") | Region.Stroke(2.4f, "-2,32.2 12,32.2") | Region.Box(26, 23, 10, 10) | Region.Box(33, 15, 3, 9),
        SQUARE = Region.Oval(20.5f, 28.4f, 7.6f, 4.6f) | Region.Box(19, 23, 3, 3),
        PIER = Region.Box(35, 27, 14, 3) | Region.Box(48, 26, 6, 5),
        GANGWAY = Region.Box(35, 18, 13, 2) | Region.Box(37, 16, 11, 4);

    protected override void Paint(Landscape land)
    {
        // Each layer covers the ones before it, so the water comes first and the terraces follow
        // the paving they raise. STREETS is drawn generously and cut to QUAY. The box taken from
        // the rays keeps them off the foot of the stairs. The trees of the rim leave columns 10
        // and 11 free at the top and 12 and 13 at the bottom, where Play has its exits.
        land.Lay(new Pool { Water = Material.Water, Shade = 2 }, Region.Everywhere)
            .Lay(new Swell(), QUAY)
            .Lay(new Turf(Country.Coast.Sward with { Light = "leaf4", Dark = "leaf3" }), QUAY)
            .Lay(new Track("bone4", Going.Setts), STREETS & QUAY)
            .Lay(new Cobbles(), SQUARE)
            .Lay(new Rays(20.5f, 29.2f), SQUARE.Grown(0.1f) - Region.Box(0, 0, 58, 24))
            .Lay(new Terrace { Face = Faces.Masonry(Material.Night), Frayed = 0 }, QUAY)
            .Lay(Storey(LOWER_STAIRS), MIDDLE)
            .Lay(Storey(UPPER_STAIRS), TOP)
            .Lay(new Planks { Shore = QUAY }, PIER | GANGWAY)
            .Put(Steps.Stone(2, 20), 27, 33)
            .Rim(Country.Coast.Trees, ["lilac", "bush"],
                Region.Box(-2, -2, 12, 4) | Region.Box(12, -2, 21, 4) | Region.Box(-2, 35, 14, 5) | Region.Box(14, 36, 3, 4));
        UpperTown(land);
        MiddleTown(land);
        Harbour(land);
        land.ShutHidingPlaces();
        // The 15 is the column where MiddleTown puts the restaurant; the smoke has to move with
        // the house.
        foreach (var (number, chimney) in CHIMNEYS.Index())
            land.Put(Vapour.Smoke(number), 15 + chimney, 18, lift: 134);
    }

    /// <summary>
    /// The region of the stairs is the one place where the wall can be climbed, so a terrace needs
    /// it to be reached from below.
    /// </summary>
    private static Terrace Storey(Region stairs) =>
        new() { Face = Faces.Masonry(Material.Night), High = WALL, Ramps = stairs, Stairs = Material.Stone, Frayed = 0 };

    private static void UpperTown(Landscape land) => land
        .Put(Branch, 0, 6).Put(Narrow(71, Material.Rose, Material.Teal), 15, 6).Put(Narrow(72, Material.Gold, Material.Rust), 19, 6)
        .Put(Narrow(73, Material.Water, Material.Violet), 23, 6)
        .Put("post pillar", "13,7").Put("letterbox", "8,7").Put("lamp post", "9,4 12,4 9,9 14,9 22,9 30,8")
        .Put("cherry tree", "30,5").Put("bench", "28,7").Put("flower pot", "1,7 18,7 22,7 26,7").Put("rose bush", "13,4");

    private static void MiddleTown(Landscape land) => land
        .Put(Restaurant, 15, 18).Put(Narrow(74, Material.Teal, Material.Rust), 0, 18).Put(Narrow(75, Material.Violet, Material.Gold), 4, 18)
        .Put(GullyThings.FlatRoofed(4, Material.Teal), 28, 17)
        .Put("menu board", "18,19").Put("lamp post", "9,14 13,14 13,18 22,21 18,21 31,19").Put("string of lamps", "1,21 25,21")
        .Put("poplar", "27,15 8,16 14,15").Put("flower bed", "15,19").Put("notice board", "8,18").Put("rose bush", "26,18 32,17")
        .Put("hanging roses", "0,10 4,10 8,10 26,10 29,10 3,22 10,22 14,22 26,22");

    /// <summary>
    /// Several things here are part of the scene on the pier. The lamp post at 47,27 and the
    /// bollard at 47,29 leave row 28 free, where the event lies in wait, and the unlit bollard at
    /// 52,26 is the one that gets the loaf.
    /// </summary>
    private static void Harbour(Landscape land)
    {
        land.Put("great lamp", "19,29").Put(Inn, 1, 30).Put("string of lamps", "11,26 24,26").Put("lamp post", "11,34 15,33 25,32 35,17 35,26")
            .Put("bench", "15,29 23,29").Put("fish stall", "30,26").Put("lilac", "10,25 17,24 23,24 0,33").Put("long flower bed", "2,33")
            .Put("casks", "32,31").Put("net", "29,30").Put("anchor", "35,22").Put("bollard", "35,30 30,32 21,32").Put("crate", "33,16");
        // The pier has a narrow place, which nobody gets round.
        land.Put("lamp post", "38,27 41,27 44,27 47,27 53,29").Put("bollard", "47,29 49,30").Put(Nightlights.Unlit("bollard"), "52,26 53,30")
            .Put("rope", "42,29");
        land.Put(SortingHall, 38, 17).Put("lamp post", "44,19").Put("far island", "53,23")
            .Put("lamp boat", "38,24 40,34 36,8 21,37").Put("rowing boat", "45,32").Put("tall buoy", "49,14 52,36")
            .Put("harbour light", "37,32 44,23 47,22 49,33 33,35 25,35 46,35 50,18 44,6 48,9 35,12 55,31 53,12");
    }

    /// <summary>
    /// Starts with Dining and adds one chimney after another, each step working on the house the
    /// last one returned. Stand comes at the end, when the house is complete.
    /// </summary>
    private static Thing Restaurant => CHIMNEYS.Aggregate(Dining, (house, at) => house.Chimney(at)).Stand();

    /// <summary>
    /// The windows at 42 belong to the upper storey; the town's houses of one storey have none
    /// there.
    /// </summary>
    private static House Dining =>
        new House(11, 70, storeys: 2, roof: new TileRoof(Material.Rose, Material.Blood) { Height = 48 }) { Wall = Walls.Plaster(Material.Gold, 5) }
            .Wing(5, 57, Openings.Door, attic: Openings.Attic, dye: "rust>blood")
            .Window(1, dye: "teal>blood").Window(9, dye: "teal>blood").Window(1, 42, "teal>blood").Window(9, 42, "teal>blood")
            .Put(Signs.Cup, 6.2, 14).Roses(0, 46).Roses(10.1, 38);

    private static Thing Branch => new House(9, 76, roof: new TileRoof(Material.Water, Material.Sky) { Height = 46 }) { Wall = Walls.Plaster(Material.Rose, 5) }
        .Door(4, "rust>water").Window(1.4).Window(7).Put(Signs.Horn, 5.1, 15).Chimney(7).Stand();

    private static Thing Inn => new House(9, 78, storeys: 2, roof: new TileRoof(Material.Violet, Material.Night) { Height = 42 })
        .Door(4, "rust>violet").Window(1.4).Window(7).Window(1.4, 42).Window(4, 42).Window(7, 42).Put(Signs.Moon, 5.1, 18).Chimney(1).Stand();

    /// <summary>Only its top floor is above the water.</summary>
    private static Thing SortingHall =>
        new House(9, 79, roof: new TileRoof(Material.Teal, Material.Leaf) { Height = 50 })
                { Wall = Walls.Stones(Material.Stone, 6), Plinth = Walls.Stones(Material.Teal), IsTimbered = false }
            .Wing(4, 53, Openings.Door, attic: Openings.Attic, dye: "rust>teal").Window(1, flowers: false).Window(7, flowers: false)
            .Put(Signs.Horn, 5.2, 14).Roses(0, 30, "teal").Roses(8.2, 26, "teal").Stand();

    /// <summary>
    /// The seed varies the house as well as naming it. Seed 71 leaves 2 when divided by 3, so its
    /// roof is 38 high and its chimney stands at 2; 72 leaves 0, for a roof of 30 and a chimney at
    /// 0. Even seeds have flowers at the upper window.
    /// </summary>
    private static Thing Narrow(int seed, Material paint, Material tiles) =>
        new House(4, seed, storeys: 2, roof: new TileRoof(tiles) { Height = 30 + seed % 3 * 4 }) { Wall = Walls.Plaster(paint, 5) }
            .Door(1, $"rust>{tiles}").Window(2.4, flowers: false).Window(1.5, 42, flowers: seed % 2 == 0).Chimney(seed % 3).Stand();
}
