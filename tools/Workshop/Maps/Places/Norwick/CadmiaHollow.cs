/*
 * Paints the hollow: ground, road and cliffs, five paper nests, two cottages and the small things
 * between them. Paint lays the regions first and then puts things on tiles, calling Nest once for
 * each entry of NESTS and Roses for the bushes, while Scraps litters the ground with paper. NESTS
 * is shared with the scenes, which use the same tiles as doors. The nests are drawn with seeded
 * dice, so each index has a look of its own.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Nests as big as barns, made of love letters that were never sent; and before them two cottages, ten steps apart.</summary>
internal sealed partial class CadmiaHollow() : MapPage(MapIds.CADMIA_HOLLOW, 30, 26)
{
    private static readonly Region
        ROAD = Region.Stroke(2.2f, "15,28 15,21 14.4,16 15,11") | Region.Stroke(1.3f, "7.5,21 10,22.4 15,22.4 20,22.4 22.5,21"),
        HEIGHTS = Region.Area("-3,-3! 33,-3! 33,9 27,7 22,4 15,3 8,4 3,7 -3,9!");

    /// <summary>The tile of each one's door.</summary>
    private static readonly (int X, int Y)[] NESTS = [(4, 14), (9, 10), (15, 9), (21, 10), (25, 14)];

    protected override void Paint(Landscape land)
    {
        var plain = SeaBedThings.PLAIN;
        land.Lay(plain.Ground, Region.Everywhere)
            .Lay(new Track("bone4"), Region.Oval(15, 12.4f, 12, 3.8f))
            .Lay(plain.Road, ROAD)
            .Lay(new Scraps(), Region.Oval(15, 12, 14, 5.6f))
            .Lay(plain.Cliff(34, isWild: true), HEIGHTS)
            .Rim(plain, (land.Edge(1.6f) - ROAD.Grown(0.3f) - HEIGHTS.Grown(2)) | HEIGHTS.Grown(-1));
        // A nest is five tiles wide, so x - 2 puts its middle on the door tile: the one for 4,14
        // starts at column 2.
        foreach (var (i, (x, y)) in NESTS.Index())
            land.Put(Nest(i), x - 2, y);

        // Doors are counted from the left wall: 5 + 2 = 7 here and 21 + 1 = 22 for the other
        // house, the tiles where the scenes put the signs for the doors.
        land.Put(new House(4, 71, roof: new Thatch { Height = 32 }).Door(2, "rust>teal").Window(0.4).Chimney(1).Stand(), 5, 20)
            .Put(new House(4, 72, roof: new TileRoof(Material.Rose) { Height = 32 }).Door(1).Window(2.6).Stand(), 21, 20)
            .Put("hive", "3,22 4,23 10,19")
            .Put("letterbox", "9,21")
            .Put(new Table(2, "teacup teapot teacup"), "11,20")
            .Put("stool", "12,21")
            .Put("long flower bed", "17,19 23,23")
            .Put(Roses(), "20,20 25,20 25,22")
            .Put("lit lamp", "13,18 17,21 24,22 12,12 18,12")
            .Put("sea lavender", "19,16 10,16 26,19")
            .Put("heap of paper", "7,13 13,11 22,13 17,14");
        land.ShutHidingPlaces();
    }

    /// <summary>Large enough to be seen from across the road, by night.</summary>
    private static Thing Roses()
    {
        // The blooms go onto a copy, so that they don't end up on the bush in the stock.
        var bush = Stock.Find("rose bush");
        var (picture, bloom) = (bush.Picture.Copy(), Stamp.Draw("a=rose6 b=blood5 c=blood4 d=blood2", ".bbc.\nbabcc\nbcdbc\ncbbcd\n.cdd."));
        foreach (var (x, y) in Places.All("-10,-9 -5,-15 2,-17 6,-11 -3,-8 3,-5"))
            picture.Draw(bloom, bush.Foot.X + Landscape.TILE / 2 + (int)x, bush.Foot.Y - 4 + (int)y);
        return bush with { Picture = picture };
    }

    /// <summary>Sheet over sheet, like the tiles of a roof. On a quiet day one can read the walls.</summary>
    private static Thing Nest(int seed)
    {
        const int MIDDLE = 42, FOOT = 92;
        // The remainder is taken before the last times 7, so seeds 0 to 4 give tops of 6, 13, 20,
        // 6 and 13.
        var (nest, dice, top) = (new Canvas(96, 100), new Dice(seed + 11), 6 + seed * 7 % 3 * 7);
        // Rows are drawn from the bottom up, 6 apart and 9 high with their shadow, so each sheet
        // laps over the row below.
        for (var y = FOOT - 8; y > top; y -= 6)
        {
            // The angle stays between 0 and 2.45, short of pi, so the sine is positive; a negative
            // one raised to 0.85 would be NaN. The nest is widest about 64 percent of the way
            // down.
            var half = 37 * Math.Pow(Math.Sin((y - top) / (double)(FOOT - top) * 2.45), 0.85);
            // As rows lie 6 apart, y % 12 is 0 or 6, and every other row is shifted by 0.12. A
            // step is about 8 pixels along the curve, less than a sheet's width; Math.Max keeps it
            // from growing huge near the tip, where half is small.
            for (var turn = -1.45 + y % 12 * 0.02; turn < 1.5; turn += 8 / Math.Max(half, 9))
            {
                int x = MIDDLE - 5 + (int)(half * Math.Sin(turn)), at = y - 4 + (int)(half * 0.12 * Math.Cos(turn)) + dice.Roll(0, 1);
                var paper = new Ink(dice.Chance(0.14) ? Material.Rose : dice.Chance(0.08) ? Material.Sky : Material.Bone, turn < 0.1 ? 6 : turn < 0.9 ? 5 : 4);
                nest.Rect(x, at, 11, 9, paper.Step(-2)).Rect(x, at, 10, 8, paper).Row(x + 2, at + 4, dice.Roll(4, 7), "night4").Row(x + 2, at + 6, 4, "night4");
                if (dice.Chance(0.12))
                    nest.Rect(x + 6, at + 4, 3, 3, "blood4");
            }
        }
        nest.Oval(MIDDLE - 2, FOOT - 9, 11, 12, "bone3").Oval(MIDDLE - 2, FOOT - 8, 8.5, 10, "earth0").Oval(MIDDLE - 2, FOOT - 3, 6, 4, "gold3");
        return new(nest.Outline().ShadeOval(MIDDLE + 8, FOOT, 38, 7)) { Plan = Thing.Solid(5, 3), Foot = (0, FOOT + 4), Lamps = [(MIDDLE - 2, FOOT - 6, 20)] };
    }

    /// <summary>What the wasps have dropped.</summary>
    private sealed class Scraps : Ground
    {
        public override void Paint(Canvas land, Field inside, int frame, int seed)
        {
            var dice = new Dice(seed);
            // Only the upper left corner is tested, so a scrap may hang over the region's edge. A
            // roll outside is dropped without a second try, which makes 420 the upper limit.
            for (var i = 0; i < 420; i++)
                if ((dice.Roll(0, land.Width - 1), dice.Roll(0, land.Height - 1)) is var (x, y) && inside.Has(x, y))
                    land.Rect(x, y + 1, 5, 3, "bone3").Rect(x, y, 5, 3, i % 5 == 0 ? "rose5" : "bone6").Row(x + 1, y + 1, 3, "night5");
        }
    }
}
