/*
 * Holds the looks of the dry sea bed: its country of golden grass, the things that lie about in it
 * and the waves that run over it. The things in All are found by name and vary with a seed, while
 * the whelk and the whale are single pieces that the map asks for directly. They are drawn by
 * arithmetic on a canvas, from back to front. GrassWaves is a ground layer that only recolours
 * what is already there, so it needs the grass laid first.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What the sea left in the grass.</summary>
internal static class SeaBedThings
{
    /// <summary>
    /// GrassWaves touches only inks of shade 4. If the grass colours here move to another shade,
    /// the waves vanish from them.
    /// </summary>
    public static readonly Country PLAIN = new(
        new("gold4", "gold4", "moss4", Tufts.LongGrass) { Tips = "gold6", Flowers = ["violet4", "violet5"] },
        new Track("bone5", Going.Ruts), Material.Leather, ["golden tree"], ["golden bush", "golden bush", "sea lavender"]);

    /// <summary>
    /// The map puts these down by name, and PLAIN lists sea lavender by name too, so a new name has
    /// to be changed in those places as well. The lavender and the buoy are stock things altered,
    /// and follow any change to the golden bush and the tall buoy.
    /// </summary>
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("sea lavender", seed => Stock.Find("golden bush", seed).Dyed("gold>violet moss>violet earth>violet rust>violet")),
        Stock.As("dry coral", Coral),
        Stock.As("lit buoy", seed => Stock.Find("tall buoy", seed) with { Lamps = [(14, 6, 36)] }),
    ];

    /// <summary>Somebody lives in it, and has put in a stove.</summary>
    public static Thing Whelk()
    {
        // The chimney is drawn first, so that the largest coil covers its foot.
        var shell = new Canvas(84, 70).Rect(30, 4, 5, 20, "stone3").Rect(28, 2, 9, 3, "stone4");
        // The coils go from the smallest at the tip to the largest, each lying over the one
        // before.
        foreach (var (x, y, r) in (ReadOnlySpan<(int, int, int)>)[(72, 22, 5), (65, 28, 10), (54, 35, 16), (32, 41, 25)])
            shell.Map((i, j, old) =>
            {
                // Measures the pixel from the middle of the coil, with 1 as the rim. The height is
                // 0.95 of the width, so a coil of radius 25 reaches 23.75 up and down.
                double u = (i - x) / (double)r, v = (j - y) / (r * 0.95), away = u * u + v * v;
                // Multiplying by r turns the measure back into pixels, which keeps the ribs
                // equally wide on small and large coils.
                var isRib = Math.Sin((u * 0.8 - v * 0.5 + away * 0.4) * r * 0.55) > 0.55;
                // Outside the rim the old ink stays. The rim itself is shade 3, and within it the
                // light falls from the upper left: the middle gives 5, and u and v of -0.5 give
                // 6.5, cut to 6.
                return away > 1 ? old : new Ink(isRib ? Material.Rose : Material.Bone, away > 0.9 ? 3 : (int)Math.Clamp(5.5 - u * 0.9 - v * 1.1, 3, 6));
            });
        shell.Oval(26, 53, 11, 14, "rose5").Oval(26, 54, 8, 12, "teal2").Column(23, 44, 21, "teal3").Column(28, 44, 21, "teal1").Rect(30, 55, 2, 2, "gold5")
            .Oval(45, 40, 5, 5, "gold3").Oval(45, 40, 3.5, 3.5, "sky4");
        // The lamp sits on the middle of the round window, 45,40, and has to move with it.
        return new(shell.Outline().ShadeOval(42, 64, 36, 5)) { Plan = Thing.Solid(4, 2), Foot = (2, 68), Lamps = [(45, 40, 22)] };
    }

    /// <summary>Of a whale. Six tiles long, and it comes with a tail.</summary>
    public static Thing Whale()
    {
        var bones = new Canvas(136, 62);
        for (var rib = 0; rib < 6; rib++)
        {
            // The ribs shorten faster and faster towards the tail: 44, 43, 40, 35, 28, 19. All of
            // them end on row 54.
            var high = 44 - rib * rib;
            for (var y = 0; y < high; y++)
            {
                // Bows the rib to the left. The bend is 0 at the top, 8 at about three fifths of
                // the way down and 4 at the foot.
                var x = 44 + rib * 11 - (int)(8 * Math.Sin(y * 2.6 / high));
                bones.Row(x, 55 - high + y, 4, "bone5").Row(x, 55 - high + y, 1, "bone6").Row(x + 3, 55 - high + y, 1, "bone3");
            }
        }
        for (var joint = 0; joint < 15; joint++)
        {
            // The spine drops in a curve and levels out at row 50 from joint 13 on, where the tail
            // fin joins it.
            var y = 10 + Math.Min(40, joint * joint * 0.27);
            bones.Oval(40 + joint * 5.5, y, 3.2, 3.6, "bone4").Oval(39.5 + joint * 5.5, y - 1, 2.4, 2.4, "bone6");
        }
        bones.Area("116,50! 131,38! 127,49 132,57!", "bone5")
            .Area("2,50! 8,34 24,18 38,12! 38,44! 22,50", "bone5")
            .Area("5,44! 10,33 25,19 36,15! 22,31", "bone6")
            .Oval(29, 34, 4, 4, "earth1").Area("3,53! 36,48! 36,54! 8,57!", "bone4");
        return new(bones.Outline().ShadeOval(68, 55, 64, 5)) { Plan = Thing.Solid(8), Foot = (2, 59) };
    }

    private static Thing Coral(int seed)
    {
        // The seed settles everything: even ones are rose, odd ones rust, and the dice give the
        // same branches each time.
        var (coral, dice, hue) = (new Canvas(40, 38), new Dice(seed + 3), seed % 2 == 0 ? Material.Rose : Material.Rust);
        Branch(19, 34, 0, 10, 3);
        return Thing.Standing(coral.Outline().ShadeOval(22, 35, 10, 2));

        // Draws one branch and then two smaller ones from its end, until forks is 0. Starting from
        // 3 that makes 1 + 2 + 4 + 8 = 15. A lean of 0 points straight up. Lengths of 10, 7.8, 6.1
        // and 4.7 add up to less than 29, so from row 34 the coral cannot grow off the top. The
        // last twigs are the palest.
        void Branch(double x, double y, double lean, double length, int forks)
        {
            double toX = x + Math.Sin(lean) * length, toY = y - Math.Cos(lean) * length;
            coral.Line((int)x + 1, (int)y, (int)toX + 1, (int)toY, new(hue, 3)).Line((int)x, (int)y, (int)toX, (int)toY, new(hue, forks == 0 ? 6 : 5));
            for (var side = -1; side <= 1 && forks > 0; side += 2)
                Branch(toX, toY, lean * 0.6 + side * dice.Between(0.45, 0.8), length * 0.78, forks - 1);
        }
    }
}

/// <summary>The grass has not heard that the sea is gone, and still comes in in waves.</summary>
internal sealed class GrassWaves : Ground
{
    public override void Paint(Canvas land, Field inside, int frame, int seed) => land.Map((x, y, old) =>
    {
        // They run out in a point.
        var swell = Math.Min((Noise.At(x / 60.0, y / 26.0, seed) - 0.42) / 0.16, 1);
        // Swell is the strength of the waves at this spot: noise of 0.5 gives 0.5, and 0.58 or
        // more gives 1. Below 0.42 it is negative and the grass stays plain.
        if (!inside.Has(x, y) || old.Shade != 4 || swell < 0)
            return old;
        // The place within a wave, which repeats every 30 pixels down. The sine and the noise bend
        // the lines, and the hash frays them column by column. Adding 40 keeps the sum above zero,
        // as the remainder of a negative number would be negative and count as crest.
        var wave = (y + 7 * Math.Sin(x * 0.045 + y * 0.02) + Noise.At(x / 70.0, y / 50.0, seed + 1) * 26 + Noise.Hash(x, 0, seed) * 3.5 + 40) % 30;
        // At full swell the crest is 1.5 pixels of gold6, then gold5 up to 6, with 4 darker pixels
        // just above it. At half swell these halve, and at 0 nothing is left.
        return wave < 1.5 * swell ? "gold6" : wave < 6 * swell ? "gold5" : wave > 30 - 4 * swell ? old.Step(-1) : old;
    });
}
