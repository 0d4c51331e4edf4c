/*
 * Holds the recipes for weapons, blows and throws as a table from name to a function that makes
 * the Tape. A recipe is one chain: a Sketch of a given length, layers of air, struck materials and
 * instruments placed at their times, and Finish, which turns the sketch into the clip. Effects.All
 * joins this table with the others, and Desk builds an entry by calling it. Most of the craft lies
 * in the times, since a swing has to end where its blow begins.
 */
using static Quillmere.Workshop.Sound.Materials;

namespace Quillmere.Workshop.Sound;

/// <summary>Arrows, gates, umbrellas, claws: whatever touches. The hit itself is loudest, what leads to it stays under.</summary>
static class BattleSounds
{
    /// <summary>
    /// Moving a blow means moving its swing and its aftermath too. In "gate slams" the air runs
    /// from 0 to 0.09 and the gate strikes at 0.08; in "bomb" the fuse crackles until 0.35 and the
    /// blast comes at 0.36. Repeated layers take their variation from i: "whirlwind" turns its
    /// direction round on each pass, and "many blades" goes 1700, 2220, 1830, 2350 through i * 4 %
    /// 7, so neighbours differ clearly. Its ninth blow lands at 0.004 + 8 * 0.17 + 0.08 = 1.44,
    /// well inside the 1.9 of the sketch.
    /// </summary>
    public static readonly Dictionary<string, Func<Tape>> ALL = new()
    {
        // The four
        ["bow shot"] = () => new Sketch(0.7, 10).Play(0.004, "pizzicato", "d3 a2", 0.004, 0.1, 0.95).Strike(0.004, LATCH, 0.4, 620)
            .Air(0.02, 0.42, [900, 3400], 0.9, 0.35, 0.2, 0, -0.2, 0.8).Finish(-17, 0.12),
        ["arrow hits"] = () => new Sketch(0.5, 120).Air(0, 0.05, [3600, 2400], 0.7, 0.4, 0.8).Strike(0.04, MALLET, 0.85, 230).Strike(0.04, HIDE, 0.7)
            .Each(0.06, 5, 0.028, (sketch, at, i) => sketch.Strike(at, MALLET, 0.3 - 0.04 * i, 330)).Finish(-15, 0.08),
        ["many arrows"] = () => new Sketch(1.2, 121)
            .Each(0.004, 6, 0.1, (sketch, at, i) => sketch.Play(at, "pizzicato", i % 2 == 0 ? "d3" : "e3", 0.01, 0.08, 0.9, 0.8)
                .Air(at + 0.01, 0.24, [1100, 3600], 0.6, 0.35, 0.2, 0, -0.5, 0.8))
            .Finish(-16, 0.1),
        ["gate slams"] = () => new Sketch(1.1, 122).Air(0, 0.09, [300, 800], 0.9, 0.6, 0.9).Strike(0.08, PLANK, 1, 74).Strike(0.08, IRON, 0.9, 196)
            .Strike(0.085, PILLOW, 0.8).Strike(0.27, IRON, 0.35, 410).Finish(-13, 0.18),
        ["sword"] = () => new Sketch(0.8, 123).Air(0, 0.16, [900, 4200], 1, 0.35, 0.75, 0, -0.6, 0.3).Strike(0.13, BLADE, 0.6)
            .Strike(0.135, HIDE, 0.75).Finish(-15, 0.1),
        ["axe"] = () => new Sketch(0.8, 124).Air(0, 0.22, [320, 1300], 1.6, 0.4, 0.8, 0, -0.6, 0.3).Strike(0.19, BLADE, 0.5, 980)
            .Strike(0.19, PLANK, 0.95, 88).Strike(0.195, PILLOW, 0.9).Finish(-13, 0.1),
        ["whirlwind"] = () => new Sketch(1.5, 125)
            .Each(0, 4, 0.26, (sketch, at, i) => sketch.Air(at, 0.25, [420, 1700, 520], 1.3, 0.4, 0.5, 0, i % 2 == 0 ? -0.9 : 0.9, i % 2 == 0 ? 0.9 : -0.9))
            .Each(0.12, 4, 0.26, (sketch, at, i) => sketch.Strike(at, BLADE, 0.35, 1000 + 90 * i)).Finish(-15, 0.12),
        // An umbrella is swung, and opens at the last moment.
        ["Attack2"] = () => new Sketch(0.6, 126).Air(0, 0.2, [600, 2600], 1.3, 0.45, 0.7, 0, -0.7, 0.2).Strike(0.19, LATCH, 0.5, 900)
            .Air(0.2, 0.1, [500, 260], 2.4, 0.8, 0.08, 0.3).Strike(0.2, PILLOW, 0.6, 130).Finish(-16, 0.08),
        ["umbrella hits"] = () => new Sketch(0.45, 127).Strike(0.003, HIDE, 0.9, 190).Strike(0.004, MALLET, 0.7, 390).Strike(0.03, LATCH, 0.35, 1400)
            .Air(0.004, 0.09, [1600, 500], 0.9, 0.8, 0.08).Finish(-14, 0.1),
        ["lute chord"] = () => new Sketch(1.5, 128).Play(0.004, "guitar", "d3 a3 d4 f#4 a4", 0.018, 0.9, 0.9)
            .Air(0.02, 0.4, [1200, 4600], 0.4, 0.4, 0.3).Finish(-16, 0.18),

        // Blows
        ["hit"] = () => new Sketch(0.45, 11).Strike(0.003, PILLOW, 0.9).Strike(0.006, PLANK, 0.5, 170)
            .Air(0.004, 0.09, [2600, 600], 0.9, 0.9, 0.08, 0.3).Finish(-14, 0.1),
        ["heavy hit"] = () => new Sketch(0.9, 129).Strike(0.003, PILLOW, 1, 62).Strike(0.004, BOULDER, 0.8).Strike(0.006, PLANK, 0.8, 100)
            .Air(0.004, 0.16, [1800, 300], 1.4, 0.9, 0.06, 0.3).Finish(-12, 0.14),
        ["critical hit"] = () => new Sketch(0.9, 130).Strike(0.003, PILLOW, 1).Strike(0.004, BLADE, 0.75, 2200).Strike(0.005, DRUM, 0.9)
            .Air(0.004, 0.14, [5200, 900], 1.6, 0.7, 0.05, 0.4).Play(0.05, "xylophone", "d6 a6", 0.04, 0.1, 0.9, 0.5).Finish(-12, 0.14),
        ["blocked"] = () => new Sketch(0.7, 131).Strike(0.003, IRON, 0.85, 330).Strike(0.003, PLANK, 0.7, 140).Strike(0.06, LATCH, 0.4, 1500)
            .Finish(-15, 0.12),
        ["dodged"] = () => new Sketch(0.4, 132).Air(0.003, 0.26, [700, 2900], 1.3, 0.4, 0.3, 0, 0.6, -0.7).Strike(0.2, HIDE, 0.2).Finish(-19, 0.05),
        ["reflected"] = () => new Sketch(1, 133).Air(0, 0.12, [4500, 2000], 0.6, 0.4, 0.9).Strike(0.11, GLASS, 0.8, 1480)
            .Strike(0.112, GLASS, 0.6, 2217).Glide(0.12, 0.5, [1400, 3200], 0.35, 0.1, 40, 11).Finish(-16, 0.2),
        ["claws"] = () => new Sketch(0.55, 134)
            .Each(0.004, 3, 0.045, (sketch, at, i) => sketch.Air(at, 0.13, [4600, 1500], 1.2, 0.5, 0.25, 0.6, -0.5 + 0.4 * i, -0.2 + 0.4 * i))
            .Strike(0.05, HIDE, 0.7).Finish(-15, 0.07),
        ["bite"] = () => new Sketch(0.5, 135).Strike(0.004, MALLET, 0.8, 520).Strike(0.02, MALLET, 0.7, 610).Strike(0.012, PILLOW, 0.7)
            .Crackle(0.02, 0.13, 34, 700, 2600, 0.6).Finish(-15, 0.06),
        ["sting"] = () => new Sketch(0.45, 136).Voice(0, 0.14, "ei", [230, 420], 0.5, 1.8, 0.1, 0.05, 0.8).Strike(0.13, TWIG, 0.9, 2600)
            .Strike(0.13, HIDE, 0.5, 260).Finish(-16, 0.06),
        ["peck"] = () => new Sketch(0.3, 137).Strike(0.003, MALLET, 0.85, 760).Strike(0.006, HIDE, 0.45, 240).Finish(-15, 0.06),
        ["whip"] = () => new Sketch(0.7, 138).Air(0, 0.2, [500, 1800, 5200], 1.1, 0.3, 0.92, 0, -0.6, 0.4)
            .Air(0.2, 0.06, [6500, 2500], 4, 0.7, 0.05, 0.2).Strike(0.2, HIDE, 0.6, 300).Finish(-14, 0.2),
        ["skewer"] = () => new Sketch(0.6, 139).Strike(0.004, BLADE, 0.35, 2600).Air(0.02, 0.12, [1500, 4800], 0.9, 0.3, 0.8).Strike(0.14, HIDE, 0.8)
            .Strike(0.145, MALLET, 0.5, 300).Finish(-15, 0.07),
        ["many blades"] = () => new Sketch(1.9, 140)
            .Each(0.004, 9, 0.17, (sketch, at, i) => sketch.Air(at, 0.1, [1500, 4400], 0.9, 0.35, 0.7, 0, i % 2 == 0 ? -0.7 : 0.7, 0)
                .Strike(at + 0.08, BLADE, 0.4 + 0.03 * i, 1700 + 130 * (i * 4 % 7)).Strike(at + 0.08, HIDE, 0.5), 0.2)
            .Finish(-14, 0.1),
        ["tentacle"] = () => new Sketch(0.9, 141).Air(0, 0.24, [260, 900], 1.5, 0.5, 0.8, 0.1, -0.7, 0.2).Strike(0.22, PILLOW, 1, 75)
            .Air(0.22, 0.2, [1900, 700], 1.4, 1, 0.05, 0.3).Drops(0.24, 0.4, 26, 250, 1200, 0.35).Finish(-14, 0.1),
        ["falls"] = () => new Sketch(0.9, 142).Strike(0.01, HIDE, 0.6).Strike(0.13, PILLOW, 0.9, 74).Strike(0.15, PLANK, 0.5).Strike(0.33, HIDE, 0.3)
            .Play(0.13, "bassoon", "d3 a2", 0.13, 0.12, 0.6, 0.5).Finish(-16, 0.12),
        ["thrown"] = () => new Sketch(0.6, 143)
            .Each(0, 3, 0.13, (sketch, at, i) => sketch.Air(at, 0.13, [700, 1500, 700], 0.9, 0.4, 0.5, 0, -0.6 + 0.4 * i, -0.2 + 0.4 * i))
            .Finish(-20, 0.05),
        ["bomb"] = () => new Sketch(2.2, 144).Each(0, 1, 1, (sketch, at, _) => sketch.Crackle(at, 0.35, 60, 3500, 8000, 0.35, true))
            .Strike(0.36, BOULDER, 1, 48).Air(0.36, 1.3, [1600, 160, 70], 5, 0.8, 0.03, 0.4).Crackle(0.5, 1.3, 90, 500, 3000, 0.4).Finish(-12, 0.22),
        ["potion"] = () => new Sketch(1.1, 145).Strike(0.004, MALLET, 0.6, 560).Air(0.01, 0.08, [500, 1500], 0.6, 0.5, 0.3)
            .Each(0.2, 3, 0.17, (sketch, at, i) => sketch.Glide(at, 0.09, [260 + 30 * i, 520 + 50 * i], 0.8, 0.3).Drops(at, 0.1, 5, 400, 1100, 0.25))
            .Strike(0.78, GLASS, 0.35, 1900).Finish(-19, 0.08),
    };
}
