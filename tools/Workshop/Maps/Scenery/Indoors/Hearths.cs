/*
 * Builds fireplaces, stoves and other fires, lit by painting flames over a finished body.
 * Fireplace and Range start from a Joinery and its Stand; the others paint a canvas of their own.
 * The result goes through Burning, which makes a picture for each frame and sets Shines and Flame.
 * Since Burning resets Flame to 1, a different strength has to be set after it.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Fires indoors. They light the room that they stand in.</summary>
internal static class Hearths
{
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("fireplace", _ => Fireplace(3, "plates hourglass jug")),
        Stock.As("cold fireplace", _ => Fireplace(3, "vase - volumes", isLit: false)),
        Stock.As("stove", _ => Range(2, "pot teapot")),
        Stock.As("oven", _ => Oven()),
        Stock.As("brazier", _ => Brazier()),
        Stock.As("torch", _ => Torch()),
    ];

    /// <param name="wares">On the mantelpiece.</param>
    public static Thing Fireplace(int tiles, string wares = "", Material stone = Material.Stone, bool isLit = true)
    {
        var hearth = new Joinery(tiles, 4, 32, Material.Leather);
        // The mouth begins in column 10 and leaves 9 columns of stone on both sides. Here Front is
        // 20, so top is 29.
        int mouth = hearth.Wide - 18, top = hearth.Front + 9;
        Walls.Stones(stone)(hearth.Picture, 2, hearth.Front, hearth.Wide - 2, 29, 9);
        // Order matters: the black mouth runs one row into the hearthstone, which is painted over
        // it, and the logs come last to lie right above that stone.
        hearth.Lid().Picture.Row(1, hearth.Front, hearth.Wide, "leather2").Row(2, hearth.Front + 1, hearth.Wide - 2, new(stone, 1))
            .Rect(10, top + 2, mouth, 18, "earth0").Rect(12, top, mouth - 4, 2, "earth0").Row(11, top - 1, mouth - 2, new(stone, 5))
            .Rect(1, hearth.Foot - 4, hearth.Wide, 4, new(stone, 4)).Row(1, hearth.Foot - 1, hearth.Wide, new(stone, 2))
            .Rect(13, hearth.Foot - 7, mouth - 6, 3, "earth2").Row(14, hearth.Foot - 7, mouth - 8, "earth3");
        // Stand outlines the picture and sets the wares, so it comes before the fire; otherwise
        // the flames would be outlined too.
        var cold = hearth.Stand(wares);
        return isLit ? Burning(cold, 12, top + 3, mouth - 4, 14) with { Flame = 1.3 } : cold;
    }

    /// <summary>Iron, with a fire behind each door and pots on top.</summary>
    public static Thing Range(int tiles, string wares)
    {
        var range = new Joinery(tiles, 9, 16, Material.Stone).Body();
        range.Picture.Rect(2, range.Top + 1, range.Wide - 2, 7, "stone2")
            .Rect(range.Wide - 7, 1, 5, range.Top + 1, "stone2")
            .Column(range.Wide - 7, 1, range.Top + 1, "stone3")
            .Row(2, range.Front + 2, range.Wide - 2, "gold4");
        for (var i = 0; i < tiles; i++)
            range.Picture.Rect(3 + i * Landscape.TILE, range.Front + 5, 10, 9, "stone3").Rect(4 + i * Landscape.TILE, range.Front + 6, 8, 7, "rust1");
        // Each round burns the result of the one before. Burning starts from that thing's own
        // frames, so the doors already lit keep their moving flames.
        return Enumerable.Range(0, tiles)
            .Aggregate(range.Stand(wares), (thing, i) => Burning(thing, 4 + i * Landscape.TILE, range.Front + 6, 8, 7)) with { Flame = 0.9 };
    }

    /// <summary>The same thing with flames that move, in a place of its picture.</summary>
    public static Thing Burning(Thing thing, int left, int top, int wide, int high)
    {
        // Each frame is painted on a copy, so that neither the thing passed in nor another frame
        // gets these flames. The first becomes the picture and the rest its moves.
        Canvas[] frames = [.. Enumerable.Range(0, Landscape.FIRE_FRAMES).Select(frame => thing.Frame(frame).Copy().Map(left, top, wide, high, (x, y, ink) =>
        {
            double up = (top + high - y) / (double)high, across = Math.Abs(x + 0.5 - left - wide / 2.0) / (wide / 2.0);
            // Heat falls with height and towards the sides, and noise makes it ragged. With noise
            // at 0.5 and high = 14, the middle of the bottom row gets about 0.98, the brightest
            // gold; the middle of the top row gets about 0.05 and keeps the ink beneath.
            var tongue = 1.05 - across * across * 0.7 - up + (Noise.At(x / 2.6, (y + frame * 3) / 4.0, 3 + frame) - 0.5) * 0.9;
            return tongue switch { < 0.08 => ink, < 0.3 => "blood3", < 0.5 => "rust4", < 0.72 => "gold5", _ => "gold6" };
        }))];
        return thing with { Picture = frames[0], Moves = frames[1..], Shines = true, Flame = 1 };
    }

    /// <summary>Bricks round a mouth full of fire.</summary>
    private static Thing Oven()
    {
        var oven = new Canvas(48, 56);
        Walls.Stones(Material.Rust, 5)(oven, 2, 14, 44, 40, 4);
        // The mouth is drawn twice, first in rust1 and then 2 smaller in earth0, which leaves a
        // rim of bricks.
        oven.Rect(0, 11, 48, 5, "rust4").Row(0, 11, 48, "rust5").Row(0, 15, 48, "rust1")
            .Rect(14, 0, 20, 12, "rust3").Column(14, 0, 12, "rust4").Column(33, 0, 12, "rust1")
            .Oval(24, 38, 15, 14, "rust1").Rect(9, 38, 30, 10, "rust1").Oval(24, 38, 13, 12, "earth0").Rect(11, 38, 26, 9, "earth0")
            .Rect(8, 47, 32, 3, "stone4").Row(8, 47, 32, "stone5").Row(8, 49, 32, "stone1");
        return Burning(new(oven.Outline()) { Plan = ["###"], Foot = (0, 58) }, 14, 34, 20, 13) with { Flame = 1.2 };
    }

    private static Thing Brazier()
    {
        var brazier = new Canvas(20, 30).Line(8, 19, 4, 27, "stone3").Line(9, 19, 13, 27, "stone2").Column(8, 19, 8, "stone2")
            .Area("1,13! 17,13! 13,20! 5,20!", "stone2").Row(1, 13, 16, "stone4").Row(3, 12, 12, "rust3");
        // The shadow follows the outline so as not to be outlined itself. The lamp sits in column
        // 9, the middle of the fire.
        return Burning(Thing.Standing(brazier.Outline().ShadeOval(11, 27, 8, 2)), 3, 1, 12, 12) with { Lamps = [(9, 8, 44)] };
    }

    private static Thing Torch()
    {
        var torch = new Canvas(16, 26)
            .Rect(7, 13, 3, 9, "earth3")
            .Column(7, 13, 9, "earth5")
            .Rect(5, 12, 7, 3, "stone3")
            .Row(5, 12, 7, "stone5")
            .Rect(6, 21, 5, 2, "stone2");
        // Eleven columns from column 3 centre the fire on the shaft, which is three wide. Its last
        // row laps over the bowl's rim.
        return Burning(Thing.Hanging(torch.Outline(), 7), 3, 1, 11, 12);
    }
}
