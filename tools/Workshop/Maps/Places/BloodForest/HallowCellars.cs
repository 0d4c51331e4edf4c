/*
 * Draws the cellars as one room made of three chambers and two passages, then furnishes each
 * chamber in turn. The regions named at the top are shared between the room's outline and the
 * pantry's own floor and wall. Everything is placed in map tiles, so moving a chamber means moving
 * its furniture here and its events in the play code too.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Coffins make good wardrobes. Behind them the wine has got out, and behind that somebody makes remedies.</summary>
internal sealed partial class HallowCellars() : MapPage(MapIds.HALLOW_CELLARS, 28, 23)
{
    private const int HIGH = 44;

    /// <summary>
    /// Boxes are column, row, width and height: the dressing room covers columns 3 to 13 and rows 5
    /// to 10, the vault columns 3 to 24 and rows 15 to 20.
    /// </summary>
    private static readonly Region
        DRESSING_ROOM = Region.Box(3, 5, 11, 6),
        VAULT = Region.Box(3, 15, 22, 6),
        PANTRY = Region.Box(16, 5, 9, 6);

    protected override void Paint(Landscape land)
    {
        // The pantry is part of the same room, but as a chamber it has tiles and glazed walls in
        // place of the flags and bricks.
        var cellars = new Room
        {
            Floor = Floors.Flags(),
            Wall = WallPapers.Bricks(Material.Rose, 2),
            High = HIGH,
            Frame = Material.Night,
            Chambers = [(PANTRY, Floors.Tiles("teal3", "bone4"), WallPapers.Glazed(Material.Teal))],
        };
        // The two narrow boxes are the passages. Each covers rows 10 to 15, so it overlaps the
        // last row of the chamber above and the first row of the vault. Dressing room and pantry
        // do not touch, and the way from one to the other is through the vault.
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(cellars, DRESSING_ROOM | VAULT | PANTRY | Region.Box(6, 10, 2, 6) | Region.Box(20, 10, 2, 6))
            .Lay(new Rug { Weave = Weave.Braided }, Region.Box(8, 7, 5, 3))
            .Lay(new Pool { Lip = Material.Night, Water = Material.Blood, IsBloody = true }, Region.Oval(14, 18.4f, 4.4f, 2) | Region.Oval(13.5f, 16.6f, 1, 1))
            .Put(HallowThings.Cobweb(), "3,4.1 3,14.1")
            .Put(HallowThings.Cobweb(), "13,4.1 24,14.1", flip: true);

        // The family's wardrobes
        land.Put(Doors.StairsUp(Material.Stone), "4,6")
            .Put(HallowThings.Coffin(Material.Gold), "7,5")
            .Put(HallowThings.Coffin(), "8.4,5 13,9")
            .Put(HallowThings.Coffin(Material.Teal), "11,5")
            .Put(HallowThings.Coffin(Material.Rose), "12.4,5")
            .Put("torch", "6,4 4,14 9,14 18,14")
            .Put("dress dummy", "10,8")
            .Put(Cabinets.Trunk(2, Material.Violet), "3,10")
            .Put("candelabra", "12,10");

        // The vault
        land.Put("great barrel", "12,15")
            .Put(Stores.CaskRack(2), "10,15 15,15")
            .Put(Cabinets.Shelf(2, "wine|wine bottle"), "22,15")
            .Put(Stores.Column(40, Material.Night), "8,18 19,18")
            .Put(HallowThings.Coffin(), "3,17")
            .Put(RedWoodThings.Toadstools(), "3,20 24,20")
            .Put("casks", "20,20");

        // Ziam's pantry
        land.Put(HallowThings.Alembic(), "18,5")
            .Put(Cabinets.Shelf(2, "phial|jar pickles|bottle phial"), "16,5 23,5")
            .Put(Hangings.Hooks(4, "herbs onions herbs herbs"), "18,3.4")
            .Put(Cabinets.Counter(3, "money abacus oil-lamp"), "16,9")
            .Put(new Table(1, "taper"), "24,8");
        land.ShutHidingPlaces();
        land.Lamps = new() { Gloom = Gloom.Dusk };
    }
}
