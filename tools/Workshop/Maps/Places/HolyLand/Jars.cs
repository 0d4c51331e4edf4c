/*
 * Paints weather in glass jars, and the racks, great jars and clouds that go with them. Rack and
 * Great hand Moving a function from frame to canvas, and Moving runs it for frames 0 to 3. Jar
 * paints glass and lid and asks Inside for the ink of each pixel behind the glass. Nothing is
 * remembered between frames, so a drawing function must give the same layout each time and let the
 * frame number alone make the change.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What can be kept under a lid.</summary>
internal enum Bottled { Rain, Snow, Thunder, Rainbow, Fog, Sunset }

/// <summary>Weather, put up for later. It goes on happening in there.</summary>
internal static class Jars
{
    public static readonly KeyValuePair<string, Func<int, Thing>>[] All = [Stock.As("rack of weather", seed => Rack(4, seed))];

    /// <summary>
    /// Indexed by the number of the Bottled value, so both must keep the same order and length.
    /// Empty counts on Fog being teal here and in Inside, since it swaps that material for plain
    /// glass.
    /// </summary>
    private static readonly Ink[] SKIES = ["water3", "sky3", "violet2", "sky4", "teal4", "rose4"];
    /// <summary>
    /// From the inner band to the outer.
    /// </summary>
    private static readonly Ink[] RAINBOW = ["violet4", "leaf5", "gold6", "blood4"];

    /// <summary>Two tiles wide, and taller than whoever dusts it.</summary>
    public static Thing Great(Bottled weather) =>
        Moving(frame => new Canvas(40, 48).Draw(Jar(weather, 30, 44, frame), 1, 1).Outline().ShadeOval(20, 44, 18, 3), 2) with { Flame = 0.6 };

    public static Thing Rack(int tiles, int seed) => Moving(frame =>
    {
        // The dice are made anew in every frame. Shared between frames, they would roll on, and
        // the jars would change size, place and weather as the rack moves.
        var (wide, dice) = (tiles * Landscape.TILE, new Dice(seed + 17));
        var rack = new Canvas(wide + 2, 50).Rect(1, 1, wide, 47, "earth3").Rect(1, 1, wide, 3, "earth5").Rect(3, 5, wide - 4, 41, "night1");
        for (var board = 0; board < 3; board++)
        {
            // Jars are 10 wide, so one or two pixels stay free between them. Size and weather are
            // rolled before the chance of a gap, so a gap uses up as many rolls as a jar. Their
            // bottoms meet the boards at rows 17, 31 and 45.
            for (var x = 4; x + 10 < wide; x += 11 + dice.Roll(0, 1))
                if (dice.Roll(10, 12) is var high && (Bottled)dice.Roll(0, 5) is var weather && dice.Chance(0.93))
                    rack.Draw(Jar(weather, 10, high, frame), x, 17 + board * 14 - high);
            rack.Row(2, 17 + board * 14, wide - 2, "earth5").Row(2, 18 + board * 14, wide - 2, "earth2");
        }
        return rack.Outline();
    }, tiles);

    public static Canvas Jar(Bottled weather, int wide, int high, int frame)
    {
        // A jar of 14 by 18 gets a lid of 2 and corners of 2; the lower bounds keep both visible
        // on the small jars of a rack.
        int lid = Math.Max(2, high / 9), round = Math.Max(1, wide / 7);
        var jar = new Canvas(wide, high).Map(0, lid, wide, high - lid, (x, y, _) =>
        {
            // Distances to the nearest side and to the nearer end of the glass. Their sum cuts the
            // corners slantwise: less than round is outside, exactly round is the rim.
            int side = Math.Min(x, wide - 1 - x), end = Math.Min(y - lid, high - 1 - y);
            return side + end < round ? Ink.None
                : side == 0 || side + end == round || y == high - 1 ? x < wide / 2 ? "sky6" : "sky4"
                : x == round + 1 && wide > 12 && y > lid + round + 2 && y < high * 0.6 ? "bone6"
                : Inside(weather, x, y - lid, wide, high - lid, frame);
        });
        return jar.Rect(round, 0, wide - 2 * round, lid, "gold3").Row(round, 0, wide - 2 * round, "gold5");
    }

    /// <summary>Without its lid, and without its weather.</summary>
    public static Canvas Empty(int wide, int high) =>
        Jar(Bottled.Fog, wide, high, 0).Map((_, _, ink) => ink.Material switch { Material.Gold => Ink.None, Material.Teal => "sky3", _ => ink });

    public static Canvas Cloud(int wide, int high, Material vapour)
    {
        var cloud = new Canvas(wide, high);
        // Three passes, each lighter, smaller and shifted up and left. A pass covers the three
        // puffs before the next begins; done puff by puff, the dark base of one would lie on the
        // light of its neighbour.
        foreach (var (drop, shade) in (ReadOnlySpan<(double, int)>)[(0, 4), (-1.2, 5), (-2.6, 6)])
            foreach (var (x, y, size) in (ReadOnlySpan<(double, double, double)>)[(0.22, 0.66, 0.2), (0.78, 0.68, 0.19), (0.5, 0.55, 0.27)])
                cloud.Oval(wide * x + drop / 3, high * y + drop / 2, wide * size + drop / 2.5, high * size * 1.4 + drop / 2, new(vapour, shade));
        return cloud;
    }

    private static Thing Moving(Func<int, Canvas> draw, int tiles)
    {
        // Frame 0 is the resting picture and gives the Foot its height, so the frames must be
        // equally tall.
        var first = draw(0);
        return new(first) { Plan = Thing.Solid(tiles), Foot = (1, first.Height), Shines = true, Moves = [draw(1), draw(2), draw(3)] };
    }

    private static Ink Inside(Bottled weather, int x, int y, int wide, int high, int frame)
    {
        // Above zero inside the cloud. Its ragged lower edge does not depend on the frame, so the
        // cloud stays still while things fall from it.
        var cloud = high * 0.22 + Noise.At(x / 3.0, 0, (int)weather) * high * 0.2 - y;
        // Distance from a point low in the middle of the jar, in jar widths; it shapes both the
        // rainbow and the setting sun.
        var fromTheFloor = double.Hypot(x + 0.5 - wide / 2.0, y - high * 0.85) / wide;
        // The first match wins, so cloud hides drops, and drops hide sky. Rain and snow move 2
        // rows a frame in a pattern of 8, so four frames close the loop; the added 8 keeps the
        // remainder from going negative. The bolt is missing in frame 2, which makes it flash.
        return weather switch
        {
            Bottled.Rain or Bottled.Snow or Bottled.Thunder when cloud > 0 => new(Material.Stone, (cloud > 2 ? 6 : 5) - (weather == Bottled.Thunder ? 2 : 0)),
            Bottled.Rain when y > high * 0.82 => "water4",
            Bottled.Rain when x % 3 == 1 && (y + x * 5 + 8 - frame * 2) % 8 < 3 => "sky6",
            Bottled.Snow when y > high * 0.78 + Noise.At(x / 5.0, 0, 3) * 3 || x % 3 == 0 && (y + x * 3 + 8 - frame * 2) % 8 == 0 => "bone6",
            Bottled.Thunder when frame != 2 && Math.Abs(x - wide / 2 - (2 - (y + frame) % 6) * wide / 24) <= wide / 24 => "gold6",
            Bottled.Rainbow when y < high * 0.85 && fromTheFloor is > 0.3 and < 0.7 => RAINBOW[(int)((fromTheFloor - 0.3) * 10)],
            Bottled.Fog when Noise.At((x + frame * 2) / 8.0, y / 2.0, 5) > 0.5 => "teal6",
            Bottled.Sunset when y > high * 0.8 => "violet2",
            Bottled.Sunset when fromTheFloor < 0.55 => fromTheFloor < 0.26 ? "gold6" : "rust5",
            _ => SKIES[(int)weather],
        };
    }
}
