/*
 * Paints the cellar as four chambers joined by passages, on a map 28 wide and 22 high. The regions
 * give the plan; Paint lays one Room over all of them, then furnishes chamber by chamber and sets
 * the light. Stairs, ladder and labelled parcels stand where Play has its steps and signs, so
 * neither can be moved alone.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Parcels that nobody came for, in streets and squares, down to the oldest ones, which are not asleep.</summary>
internal sealed partial class ParcelCellar() : MapPage(MapIds.PARCEL_CELLAR, 28, 22)
{
    /// <summary>
    /// Boxes are x, y, width and height. The passages reach into the chambers they join: LETTERS
    /// ends at 2 + 11 = 13 and PARCELS starts at 15, and the first passage runs from 12 to 16.
    /// </summary>
    private static readonly Region
        LETTERS = Region.Box(2, 4, 11, 7),
        PARCELS = Region.Box(15, 4, 11, 8),
        ODD_SHAPES = Region.Box(2, 14, 12, 6),
        OLDEST = Region.Box(17, 15, 9, 5),
        PASSAGES = Region.Box(12, 7, 4, 2) | Region.Box(5, 10, 2, 5) | Region.Box(13, 16, 5, 2);

    protected override void Paint(Landscape land)
    {
        // Floor and Wall hold wherever Chambers names nothing else, which leaves the letters, the
        // odd shapes and the passages with flags and plain bricks.
        var cellar = new Room
        {
            Floor = Floors.Flags(),
            Wall = WallPapers.Bricks(),
            Frame = Material.Stone,
            Chambers =
            [
                (PARCELS, Floors.Boards(Material.Earth, 3), WallPapers.Bricks(Material.Rust)),
                (OLDEST, Floors.Strewn(Floors.Trodden, "bone4"), WallPapers.Hewn(Material.Stone)),
            ],
        };
        // Nothing comes first, and the room covers just the regions joined here. A new chamber
        // that is left out of this list stays blank.
        land.Lay(new Nothing(), Region.Everywhere).Lay(cellar, LETTERS | PARCELS | ODD_SHAPES | OLDEST | PASSAGES);

        // Letters, under the hatch
        land.Put("ladder up", "4,5")
            .Put("pigeonholes", "7,4 9,4")
            .Put("heap of sacks", "11,4 2,8")
            .Put(new Table(4, "letters oil-lamp letters papers letters").Alone(), "8,7")
            .Put("row of parcels", "9,9")
            .Put("sack", "2,4")
            .Put("stray letters", "4.4,7.4 6.6,5.2 3,9.4")
            .Put("torch", "5.6,3");

        // Parcels, by size
        land.Put("pigeonholes", "16,4")
            .Put("parcel shelf", "18,4")
            .Put("stairs up", "22,4")
            .Put("sconce", "21.2,3 24.6,3 13.5,6 15,15")
            .Put("heap of parcels", "17,6")
            .Put("brown parcels", "24,8 15,11")
            .Put("stores", "22,11")
            .Put(Cabinets.Drawers(1, "oil-lamp"), "17,11")
            .Put("row of parcels", "19,9")
            .Put("cask", "25,4");

        // What would not go through any door
        land.Put("wrapped giraffe", "9,15")
            .Put("wrapped double bass", "3,14 13,19")
            .Put("wrapped rocking horse", "7,19")
            .Put("wall of parcels", "2,17")
            .Put("brown parcel", "2,16")
            .Put("boxes", "2,19")
            .Put("torch", "7.6,13 11.6,13");

        // The oldest
        land.Put(Stock.Find("row of parcels").Dyed("earth>stone leather>stone sky>stone"), "19,19")
            .Put(Stock.Find("brown parcels", 1).Dyed("earth>stone leather>bone"), "17,19 24,19 24,15")
            .Put("candle", "20,15")
            .Put("cobweb", "2,2.4 17,13.4 22,13.4 25,13.6");
        land.ShutHidingPlaces();
        // The violet glow lies beside the shaking parcel, which Play has at 22,17.
        land.Lamps = new() { Gloom = Gloom.Dusk, Glows = [(23, 17, 34, Material.Violet)] };
    }
}
