/*
 * Paints the cider house as one hall split by a chalk line near column 13. Paint lays the ground,
 * the hall, a rug for each family and then the line, and puts the shared furniture before each
 * family's own. The long table stands across the line, so LongTable draws that piece of chalk into
 * its own picture.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>One press, two families, and a chalk line across everything, the cat included. The Pells' half is red, the Quinces' golden.</summary>
internal sealed partial class CiderHouse() : MapPage(MapIds.CIDER_HOUSE, 26, 18)
{
    private const int HIGH = 44;

    /// <summary>
    /// HALL joins two boxes that overlap in row 11: columns 3 to 23 down to row 11, then columns 6
    /// to 23 down to row 14, which leaves the lower left corner out. PRESS_FLOOR is the flagged
    /// part, columns 10 to 16.
    /// </summary>
    private static readonly Region
        HALL = Region.Box(3, 4, 21, 8) | Region.Box(6, 11, 18, 4),
        PRESS_FLOOR = Region.Box(10, 3, 7, 5);

    protected override void Paint(Landscape land)
    {
        var hall = new Room
        {
            Floor = Floors.Boards(),
            Wall = WallPapers.Timbered(HIGH),
            High = HIGH,
            Chambers = [(PRESS_FLOOR, Floors.Flags(Material.Bone, 4), null)],
        };
        // The rugs leave a gap for the chalk: the red one ends at 7.4 + 5.9 = 13.3, the golden one
        // starts at 13.7, and the line runs from 13.4 to 13.59 between them. It is laid after the
        // rugs and the hall so that it shows on top.
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(hall, HALL)
            .Lay(new Rug { Wool = Material.Blood, Trim = Material.Bone, Weave = Weave.Zigzag }, Region.Box(7.4f, 8.6f, 5.9f, 4))
            .Lay(new Rug { Wool = Material.Gold, Trim = Material.Bone, Weave = Weave.Flowers, Shade = 3 }, Region.Box(13.7f, 8.6f, 5.9f, 4))
            .Lay(new ChalkLine(), Region.Box(13.4f, 1.3f, 0.19f, 13.7f))
            .Put("way out", "12,15");

        // What they share
        land.Put("window", "10,3 16,3")
            .Put("cider press", "12,6")
            .Put(Hangings.Hooks(3, "ladle herbs - onions tools"), "12,2.7")
            .Put(LongTable, "9,10")
            .Put(Seating.Chair(Direction.Down), "9,9.1 11,9.1")
            .Put(Seating.Chair(Direction.Down, cushion: Material.Gold), "15,9.1 17,9.1")
            .Put(Seating.Chair(Direction.Right), "8.15,9.85")
            .Put(Seating.Chair(Direction.Left, cushion: Material.Gold), "17.85,9.85");

        // The Pells
        land.Put("great barrel", "3,4 6,4")
            .Put("bin of apples", "10,5 3,7 3,9")
            .Put("casks", "3,11")
            .Put(Cabinets.Counter(3, "wine wine mug apples"), "6,14")
            .Put("sack", "9,4")
            .Put("cask", "10,14");

        // The Quinces
        land.Put("great barrel", "18,4 21,4")
            .Put("bin of pears", "15,5 22,7")
            .Put(Cabinets.Shelf(2, "bottle|honeypot jug", boards: 2), "22,11")
            .Put("heap of sacks", "19,14")
            .Put(new Table(2, "pears bottle book"), "16,14")
            .Put("cask", "17,4");
        land.ShutHidingPlaces();
        land.Lamps = new() { Gloom = Gloom.Day };
    }

    /// <summary>Bread on one side; soup and cheese on the other.</summary>
    private static Thing LongTable
    {
        // Each read builds a new table, so drawing on its picture touches no other one.
        get
        {
            var table = new Table(9, "loaf mug apples tart jug buns - wedge bowl tureen pears bowl mug").Alone();
            // Continues the chalk over the table top. The table starts at column 9 and the line at
            // 13.4, so at 16 pixels to a tile the mark begins at 4.4 * 16, about 70, and is 0.19 *
            // 16, about 3, wide. Moving the table or the line means working out this rectangle
            // again.
            table.Picture.Rect(70, 16, 3, 14, "bone6");
            return table;
        }
    }
}
