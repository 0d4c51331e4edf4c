/*
 * Paints the feast hall and makes a second picture of its garlands alight. Paint hangs the unlit
 * garlands in the room; Lanterns draws the same ones on an empty canvas and recolours them. Both
 * read GARLANDS, so picture and room agree when Play lays the one over the other.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Everything looks warm, and no stove is lit.</summary>
internal sealed partial class FeastHall() : OstreyPage(MapIds.FEAST_HALL, 21, 15)
{
    public const string LANTERNS = "Feast Hall Lanterns";

    /// <summary>
    /// Left column and width in tiles. Each begins where the one before ends, from column 1 through
    /// 19.
    /// </summary>
    private static readonly (int X, int Tiles)[] GARLANDS = [(1, 4), (5, 4), (9, 3), (12, 4), (16, 4)];

    private static readonly Region FLOOR = Region.Box(1, 4, 19, 7) | Region.Box(4, 10, 13, 3) | Region.Area("1,10! 20,10! 17,13! 4,13!");

    /// <summary>The garlands once they have caught, to be laid over the darkened room.</summary>
    public static Canvas Lanterns()
    {
        var paper = new Canvas(21 * Landscape.TILE, 15 * Landscape.TILE);
        // The pattern always matches and serves to name the garland. Its foot goes to the lower
        // edge of row 3, the row where Paint hangs it.
        foreach (var (x, tiles) in GARLANDS)
            if (PaperLanterns.Garland(tiles) is var garland)
                paper.Draw(garland.Picture, x * Landscape.TILE, 4 * Landscape.TILE - garland.Foot.Y);
        // Sky-coloured paper turns gold and a shade up. All else is emptied at the sides and the
        // top, or becomes a faint glow: strongest at y 30 and in the middle of each 16 pixels, and
        // 14 weaker for every full 9 of the sum. At y 48 in such a middle the sum is 18 and the
        // alpha 56 - 28 = 28.
        return paper.Map((x, y, ink) => ink is { IsNone: false, Material: Material.Sky } ? new(Material.Gold, ink.Shade + 1)
            : x / Landscape.TILE is < 1 or > 19 || y < 18 ? Ink.None
            : ((Ink)"gold5").WithAlpha(56 - (Math.Abs(y - 30) + (x + y) % 2 * 3 + Math.Abs(x % 16 - 8) / 2) / 9 * 14));
    }

    protected override void Paint(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Room { Floor = Floors.Boards(Material.Leather), Wall = WallPapers.Logs(), High = 46 }, FLOOR)
            .Lay(new Rug { Wool = Material.Blood, Trim = Material.Bone, Weave = Weave.Zigzag }, Region.Box(9.2f, 5.4f, 2.6f, 7.4f))
            .Lay(new Rug { Wool = Material.Water, Trim = Material.Night, Weave = Weave.Braided }, Region.Oval(16.5f, 6.7f, 2.2f, 1.5f))
            .Put(Doors.WayOut(3, light: Material.Sky), "9,13");

        land.Put(Hearths.Fireplace(3, "plates vase jug", isLit: false), "3,4")
            .Put(Hangings.Window(isNight: true, curtains: Material.Blood), "7,3 13,3 18,3")
            .Put(Hangings.Tapestry(1, Material.Water, "pendant"), "15.5,3")
            .Put(Steps.Ladder(40) with { Plan = ["#"], Foot = (0, 48) }, "10,4")
            .Put(new Table(5, "roast tureen loaf gateau") { Cloth = Material.Bone, Laid = "plate", Seats = Sides.Long, Cushions = Material.Water }, "3,8")
            .Put(new Table(3, "jug tart mug") { Cloth = Material.Bone }, "13,11")
            .Put(Cabinets.Dresser(2, "plates|jug mug"), "1,4")
            .Put("boxes", "8,4")
            .Put("casks", "4,12")
            .Put("young fir", "19,4 19,10 1,10");
        foreach (var (x, tiles) in GARLANDS)
            land.Put(PaperLanterns.Garland(tiles), x, 3);
        land.ShutHidingPlaces();
        // The room itself is lit as by day; the tint in Play brings the evening.
        land.Lamps = new() { Gloom = Gloom.Day };
    }
}
