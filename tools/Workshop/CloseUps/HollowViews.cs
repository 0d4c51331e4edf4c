/*
 * Paints one view through a gap in the leaves twice, with other colours, another height of the sun
 * and other stars. Gap works from the back to the front: sky, stars, hills, ground, leaves, and
 * last the two watchers, who are drawn on a canvas of their own and copied over pixel by pixel
 * with a lit edge. Colours arrive as strings of names that Inks takes apart, and their order
 * matters to the code that reads them.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.CloseUps.CloseUpRoom;

namespace Quillmere.Workshop.CloseUps;

/// <summary>What the fifth cousin has been looking at: the one gap in the red leaves, over his shoulder.</summary>
internal static class HollowViews
{
    /// <summary>
    /// Both views share these. The horizon is where the sky reaches its last band, and the hills
    /// are measured from it.
    /// </summary>
    private const int SUN_X = 168, HORIZON = 88;

    /// <summary>Everything is seen from its shady side.</summary>
    private static readonly Tone
        COAT = "blood0 blood0 rust1 rust1 rust2 rust3",
        STRAW = "earth0 gold1 gold1 gold2 gold3 gold4",
        SILVER = "night1 night2 night3 night3 night4 night5",
        SILK = "violet0 violet1 violet2 violet3 violet4 violet4",
        WOOD = "earth0 earth1 earth1 earth2 earth3 earth3",
        CLOAK = "leaf0 leaf0 leaf1 leaf1 leaf2 leaf3",
        HAIR = "blood0 rust1 rust2 rust2 rust3 rust4";

    /// <summary>
    /// In the first view the sun stands above the horizon at 88. In the second its middle is at
    /// 104, so its disc would begin at y 88, where the hills are painted over it.
    /// </summary>
    public static IEnumerable<(string, Canvas)> All =>
    [
        ("Orange", Gap("rose3 blood4 rust4 rust4 rust5 gold5", "rose4 rose3 rose2", "violet0 blood0 blood1 blood2 blood3",
            "gold5", sunY: 76, stars: 0)),
        ("Violet", Gap("night1 night2 violet2 violet3 violet4 rose4 rust5", "violet3 violet2 violet1", "night0 violet0 blood0 blood1 rose2",
            "rose5", sunY: 104, stars: 40)),
    ];

    /// <param name="sky">From the top down.</param>
    /// <param name="hills">From far to near.</param>
    /// <param name="rim">Of whatever stands against the light.</param>
    private static Canvas Gap(string sky, string hills, string leaves, Ink rim, int sunY, int stars)
    {
        var view = Sky(Inks(sky), sunY);
        var dice = new Dice(5);
        // The stars come before hills and leaves, which may cover them. Every third is bright, 14
        // out of 40, and a count of 0 skips the loop.
        for (var star = 0; star < stars; star++)
            view[dice.Roll(40, WIDE - 40), dice.Roll(2, 42)] = star % 3 == 0 ? "bone6" : "violet5";
        // A nearer hill starts 11 lower and is painted over the one behind it. The divisor shrinks
        // from 46 to 37 to 28, so its bumps are also closer together.
        foreach (var (i, hill) in Inks(hills).Index())
            view.Map((x, y, old) => y > HORIZON - 8 + 11 * i + Noise.At(x / (46.0 - 9 * i), 0, 7 + i) * 16 ? hill : old);
        // A low mound with its top at x 130, beneath the watchers. At x 10 the curve has dropped
        // by 4, and the hash roughens it like grass.
        view.Map((x, y, old) => y > 124 + Math.Pow((x - 130) / 60.0, 2) - Noise.Hash(x, 0) * 2.4 ? "night0" : old);
        // The clumps stand along the left, top and right edges and leave the middle open for the
        // sun.
        new Foliage { Ramp = Inks(leaves), Wide = 4.4, High = 3.2 }.Draw(view,
        [
            new(-4, 14, 44), new(38, -12, 34), new(-10, 70, 34), new(2, 128, 32), new(84, -22, 30),
            new(292, 12, 42), new(246, -16, 34), new(300, 68, 34), new(286, 128, 32),
        ]);
        var watchers = Watchers();
        // Has needs the untouched canvas of the watchers to tell them from the view. A pixel with
        // nobody to its right is an edge towards the sun and takes the rim colour, down to y 111.
        // At the bottom the old ground stays, in an uneven line, so that they sit in the grass.
        return view.Map((x, y, old) => !watchers.Has(x, y) || y > 129 - Noise.Hash(x, 1) * 3 ? old
            : y < 112 && !watchers.Has(x + 1, y) ? rim
            : watchers[x, y]);
    }

    private static Canvas Sky(Ink[] bands, int sunY) => new Canvas(WIDE, HIGH).Map((x, y, _) =>
    {
        // The noise is stretched far more along x than along y, which draws the clouds out into
        // long, flat streaks.
        double far = double.Hypot(x - SUN_X, y - sunY), cloud = Noise.At(x / 44.0, y / 3.4, 2);
        // This runs from 0 at the top to 1 at the horizon, with a dither on alternate pixels and
        // up to 0.3 more near the sun. Thick cloud takes off 0.3 and its thin edge adds 0.14. At y
        // 44, far from the sun and with no cloud or dither, it is 0.5, which picks band 2 of six.
        var depth = (y + (x + y) % 2 * 3) / (double)HORIZON + Math.Max(0, 1 - far / 90) * 0.3 - (cloud > 0.72 ? 0.3 : cloud > 0.64 ? -0.14 : 0);
        // Only thick cloud hides the sun. The clamp is needed because glow and cloud can push the
        // depth past either end of the bands.
        return far < 17 && cloud <= 0.72 ? "bone6" : bands[Math.Clamp((int)(depth * (bands.Length - 1)), 0, bands.Length - 1)];
    });

    /// <summary>He has let his parasol drop. Duvo has sat down beside him.</summary>
    private static Canvas Watchers() => new Canvas(WIDE, HIGH).With(s => s
        .Limb(WOOD, "62,122 1; 74,98 1; 78,98 1")
        .Part(SILK, "46,110! 52,116! 57,116! 62,121! 68,121! 73,126! 80,126! 66,133 50,126", "57,117 56,129 1.4 -2; 68,122 60,130 1.4 -2")
        .Limb(COAT, "91,90 4.6; 84,104 4; 90,116 3.4")
        .Limb(COAT, "115,90 4.6; 121,104 4; 116,116 3.4")
        .Part(COAT, "89,88 96,83 110,83 117,88 115,106 120,131! 86,131! 91,106", "103,108 103,130 1.6 -3; 94,110 91,130 2 -2; 112,110 115,130 2 -2", 0.1f)
        .Strew("a=gold4", "aa/aa", "98,106 107,106")
        .Part(SILVER, "95,70 104,67 112,70 113,78 108,84 99,84 94,78", "99,74 100,83 1 -2; 107,74 106,83 1 -2")
        .Part(STRAW, "96,82! 111,82! 112,86 119,90 127,88! 123,94 113,91 103,88 95,86", lift: 0.1f)
        .Part(STRAW, "84,72! 94,67 114,66 123,69! 116,74 103,76 92,75")
        .Part(STRAW, "95,69! 96,60 103,58 110,59 112,68! 103,71", lift: 0.1f)
        .Flat(COAT, "95,66! 103,68 112,65! 112,68! 103,71 95,69!")
        .Limb(CLOAK, "146,110 3.6; 152,120 3; 156,128 2.6")
        .Part(CLOAK, "128,108 133,104 142,104 147,109 150,131! 123,131!", "131,112 128,130 2 -2.4; 143,112 145,130 2 -2.4", 0.1f)
        .Limb(WOOD, "144,106 1.2; 128,123 1.2")
        .Part(WOOD, "120,121! 133,121! 134,131! 120,131!", "120,125 133,125 1.2 -2")
        .Part(HAIR, "129,92 134,87 142,87 147,93 146,101 139,106 131,102", "134,90 137,103 1.2 -2; 142,90 139,103 1.2 -2")
        .Part(HAIR, "136,103 141,103 142,108 139,110 141,114 139,117 140,121 137,125! 135,120 136,116 134,113 136,110 134,107", lift: 0.2f));

    /// <summary>
    /// Names are parted by exactly one space; a second one would produce an empty name.
    /// </summary>
    private static Ink[] Inks(string names) => [.. names.Split(' ').Select(name => (Ink)name)];
}
