/*
 * Draws the candles, vat, rack, signet and seals of a wax works, and paints the molten wax itself.
 * All gives each thing a name and a function from seed to Thing, as the stock wants them. The
 * things are still pictures, some with a fire added by Hearths.Burning, while MoltenWax is a
 * Ground that works out each pixel anew for each frame.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>The works where all sealing wax comes from.</summary>
internal static class WaxThings
{
    /// <summary>
    /// The seed picks one of three sizes: columns are 18, 27 or 36 high, and seals 9, 11 or 13
    /// wide.
    /// </summary>
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("tallow column", seed => Column(18 + seed % 3 * 9, seed)),
        Stock.As("wax vat", _ => Vat()),
        Stock.As("rack of wax sticks", _ => Sticks()),
        Stock.As("great signet", _ => Signet()),
        Stock.As("spilt seal", seed => Thing.Lying(Seal(9 + seed % 3 * 2))),
    ];

    /// <summary>
    /// Every oval is a share of wide, so the seal keeps its shape at any size. With 9 the canvas is
    /// 13 by 9 and the middle is at 6.5,4.5. It gives the bare picture, and All lays it down.
    /// </summary>
    public static Canvas Seal(int wide) => new Canvas(wide + 4, wide)
        .Oval(wide / 2.0 + 2, wide / 2.0, wide / 2.0, wide * 0.38, "blood4").Oval(wide / 2.0 + 2, wide / 2.0, wide * 0.32, wide * 0.24, "blood2")
        .Oval(wide / 2.0 + 2.5, wide / 2.0 + 0.5, wide * 0.24, wide * 0.16, "blood5").Outline();

    /// <summary>They grow here as dripstones do elsewhere, wick and all.</summary>
    private static Thing Column(int high, int seed)
    {
        // Rows kept free above the candle for its flame.
        const int FLAME = 12;
        // Red wax runs down each pixel column by its own length, as the noise reads x and not y.
        // The rest is bone, and both get darker from left to right.
        var candle = new Canvas(24, high + FLAME + 6).Oval(11, high + FLAME + 1, 10, 3.5, "bone5")
            .Map(5, FLAME, 12, high, (x, y, _) => y - FLAME < 3 + Noise.At(x / 1.5, 0, seed) * high * 0.6
                ? new(Material.Blood, x < 9 ? 5 : x < 14 ? 4 : 3) : new Ink(Material.Bone, x < 9 ? 6 : x < 14 ? 5 : 4))
            .Oval(11, FLAME, 6, 2, "rust5").Outline();
        return Hearths.Burning(Thing.Standing(candle), 8, 0, 6, FLAME);
    }

    /// <summary>
    /// The fire goes between the legs, from x 9 to 27.
    /// </summary>
    private static Thing Vat() => Hearths.Burning(Thing.Standing(new Canvas(38, 40)
        .Rect(4, 28, 4, 9, "stone3").Rect(28, 28, 4, 9, "stone2").Oval(18, 17, 16, 13, "gold2").Oval(15, 16, 12, 11, "gold3").Oval(10, 17, 3, 5, "gold5")
        .Oval(18, 10, 16, 6, "gold5").Oval(18, 10, 13.5, 4.4, "blood4").Oval(15, 9, 5, 1.5, "rust5").Rect(22, 14, 3, 8, "blood4")
        .Line(23, 9, 31, 1, "earth4").Line(24, 9, 32, 1, "earth3").Outline(), 2), 9, 27, 18, 10);

    private static Thing Sticks()
    {
        var rack = new Canvas(52, 36).Rect(1, 2, 3, 31, "earth4").Rect(45, 2, 3, 31, "earth3");
        foreach (var y in (ReadOnlySpan<int>)[4, 18])
        {
            rack.Rect(1, y, 47, 2, "earth5");
            // Eight sticks, from x 7 to 42. The remainders only make them uneven: 7, 12 and 17
            // give lengths 9, 8 and 10, and just those at 7 and 27 are gold.
            for (var x = 7; x < 43; x += 5)
                rack.Rect(x, y + 3, 3, 8 + x % 3, x % 4 == 3 ? "gold4" : "blood3").Column(x, y + 2, 9, x % 4 == 3 ? "gold6" : "blood5");
        }
        // The foot is at 36, the height of the canvas, so the two change together.
        return new(rack.Outline().ShadeOval(27, 33, 24, 2)) { Plan = ["###"], Foot = (0, 36) };
    }

    /// <summary>For very important letters. There has not been one yet.</summary>
    private static Thing Signet() => Thing.Standing(new Canvas(60, 66)
        .Oval(28, 55, 26, 8, "blood3").Oval(27, 53, 25, 7, "blood4").Oval(28, 51, 17, 5, "gold2").Rect(11, 44, 34, 7, "gold3").Rect(13, 44, 7, 9, "gold5")
        .Oval(28, 44, 17, 5, "gold5").Rect(22, 36, 12, 8, "gold4").Area("23,38! 24,28 17,16 20,5 28,2 36,5 39,16 32,28 33,38!", "earth3")
        .Area("24,37! 25,27 19,15 22,6 28,4 30,14 28,27 27,37!", "earth4").Oval(24, 11, 2, 4, "earth6").Outline(), 3, 2);
}

/// <summary>Molten sealing wax: it creeps on the floor and hangs in ropes from the walls. Nobody wades in it.</summary>
internal sealed class MoltenWax : Ground
{
    /// <summary>
    /// From coolest to hottest. Paint scales by the length, so colours can be added.
    /// </summary>
    private static readonly Ink[] HEAT = ["blood2", "blood3", "blood3", "blood4", "rust4", "gold5", "gold6"];

    public override bool Flows => true;

    public override Terrain? Terrain => Maps.Terrain.Solid;

    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) =>
    {
        var (depth, falls) = (inside[x, y], inside.Rise(x, y) > 0);
        // Outside the wax a rim is drawn. Falls get a thin dark one; the lake gets a dark line and
        // then a bank, which is bright where wax lies three rows above.
        if (depth <= 0)
            return depth <= -3 || falls && depth <= -1 ? old : depth <= -2 || falls ? "blood1" : inside.Has(x, y - 3) ? "blood5" : "blood3";
        // One whole turn over all frames, so that the falls join up when the frames start again.
        var turn = frame * Math.Tau / Landscape.WATER_FRAMES;
        // Taking turn from y makes the falls run downwards. On the lake, halving at frame 2 brings
        // it back to the phase of frame 1. The cube keeps most of the lake dull, between 0.15 and
        // 0.9.
        var swirl = falls ? Noise.At(x / 2.5, 0, seed) * 0.7 + 0.25 + Math.Sin(y / 5.0 - turn + Noise.Hash(x / 3, 1) * 6) * 0.14
            : Math.Pow(0.5 + Math.Sin(Noise.At(x / 26.0, y / 13.0, seed) * 15 + turn / 3 * (frame == 2 ? 0.5 : 1)) / 2, 3) * 0.75 + 0.15;
        // Shallow wax is cooler, up to depth 3 in falls and 9 in the lake. In deep lake wax 0.9
        // gives 6, the hottest, and 0.15 gives 1. Falls can go over 1, hence the Min.
        return HEAT[Math.Min(HEAT.Length - 1, (int)(swirl * Math.Min(1, depth / (falls ? 3 : 9)) * HEAT.Length))];
    });
}
