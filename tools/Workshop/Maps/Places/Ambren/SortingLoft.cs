/*
 * Draws the loft on a map of 20 by 15 cells. Paint lays the ground and the room, puts the
 * furniture into it, and then sets the light. Slope and LowShelf draw two pieces of their own,
 * while the others are asked for by name. Play puts its signs and events on these same cells, so a
 * piece that moves here has to move there too.
 */
using Quillmere.Workshop.Icons;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Under the roof of the post house, where unsorted mail sleeps, and so does Duvo.</summary>
internal sealed partial class SortingLoft() : MapPage(MapIds.LOFT, 20, 15)
{
    protected override void Paint(Landscape land)
    {
        // The room covers columns 2 to 17 and rows 4 to 13 of the empty ground laid before it. A
        // slope is three cells wide, so columns 2 and 15 set the pair flush against both sides.
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Room { Floor = Floors.Boards(Material.Earth), Wall = WallPapers.Planks(Material.Bone, 4) }, Region.Box(2, 4, 16, 10));

        // Along the gable
        land.Put("pigeonholes", "3,4 5,4 7,4 9,4 11,4")
            .Put("library ladder", "8,5")
            .Put("window", "15.6,3")
            .Put("postcards", "13.4,3")
            .Put(Slope, 2, 4).Put(Slope, 15, 4, flip: true);

        // Duvo's corner
        land.Put("parcel bin", "14,8")
            .Put("mat", "14,9")
            .Put("umbrella stand", "17,9")
            .Put("sacks", "16,5");

        // Work
        land.Put("sorting table", "9,8")
            .Put("stool", "10,9")
            .Put("wooden post", "6,7 12,11")
            .Put("heap of parcels", "13,13")
            .Put("parcels", "2,7 9,13")
            .Put("crate", "17,12")
            .Put("basket", "2,10")
            .Put(LowShelf, 7, 11)
            .Put("stairs down", "3,12");
        land.Lamps = new() { Sunny = Region.Area("16,3.2! 18,3.2! 18,9.4! 10.4,14! 5.4,14!") };
        land.ShutHidingPlaces();
    }

    /// <summary>The roof comes down to the floor here.</summary>
    private static Thing Slope
    {
        get
        {
            // The sum x + 1.25y cuts the picture along a slant. In row 0 the dark reaches x = 41
            // and the edge ends at 52; in row 40 the sum starts at 50, so only x = 0 to 2 are
            // still painted.
            var slope = new Canvas(58, 48);
            slope.Map((x, y, _) => (x + y * 1.25) switch { >= 53 => Ink.None, > 51 => "earth0", > 48 => "earth3", > 41 => "earth1", _ => "night0" });
            return new(slope) { Plan = ["..."], Foot = (10, 58), IsFlat = true };
        }
    }

    /// <summary>Knee-high, with room for one letter and one carrier below.</summary>
    private static Thing LowShelf
    {
        get
        {
            var shelf = new Canvas(48, 30);
            shelf.Rect(1, 6, 46, 8, "earth4").Row(1, 6, 46, "earth5").Row(1, 13, 46, "earth1").Rect(1, 14, 46, 4, "earth3").Row(1, 17, 46, "earth1");
            foreach (var x in (ReadOnlySpan<int>)[1, 43])
                shelf.Rect(x, 14, 4, 14, "earth3").Column(x, 14, 14, "earth4").Column(x + 3, 14, 14, "earth1");
            // The dark gap is 38 wide from x = 5, which just fills the space between the legs at 1
            // to 4 and 43 to 46. The outline comes last so that it takes in the parcels as well.
            shelf.Rect(5, 18, 38, 10, "earth0").Draw(ItemSheet.Icon("parcel2"), 5, 0).Draw(ItemSheet.Icon("parcel4"), 28, 0).Outline();
            return new(shelf) { Plan = ["###"], Foot = (0, 30) };
        }
    }
}
