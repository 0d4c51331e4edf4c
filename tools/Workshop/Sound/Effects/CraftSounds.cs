/*
 * Holds the sounds of the crafts and of a few single jobs, each as a function that draws layers on
 * a new Sketch and finishes it into a Tape. The crafts share the length WORK and tell a small
 * course of work, one tool after the other; gathering, writing and sweeping have lengths of their
 * own. Effects.All takes the table in under the names given here.
 */
using static Quillmere.Workshop.Sound.Materials;

namespace Quillmere.Workshop.Sound;

/// <summary>Work. The crafts are heard while a bar fills for 1.6 seconds, and are cut off when the hand lets go.</summary>
static class CraftSounds
{
    /// <summary>
    /// Longer than the 1.6 seconds of the bar, so the clip does not run out before the work is
    /// done. It must also hold the latest layers, which are the drops of "Alchemy" and the crackle
    /// of "Smithing": both reach 2.0.
    /// </summary>
    const double WORK = 2.3;

    /// <summary>
    /// What matters should fall before 1.6. "Smithing" strikes at 0.03, 0.49, 0.95 and 1.41, each
    /// with a weaker rebound 0.13 later, so the last rebound comes at 1.54. "Carpentry" saws from
    /// 0.01, 0.41 and 0.81, with the pull back 0.2 after each push, and then hammers from 1.25 with
    /// growing strength. "Goldsmithing" accents taps 0, 3 and 6 of seven, and sets gold and glass
    /// on the same 2349 at the end so that they ring as one.
    /// </summary>
    public static readonly Dictionary<string, Func<Tape>> ALL = new()
    {
        ["Alchemy"] = () => new Sketch(WORK, 30).Strike(0.01, GLASS, 0.5).Strike(0.12, GLASS, 0.35, 2500).Air(0.16, 0.6, [900, 2200], 0.3, 0.4, 0.4)
            .Drops(0.16, 0.55, 36, 500, 1900, 0.22, true).Drops(0.6, 1.4, 60, 170, 700, 0.4, true).Crackle(0.75, 1.2, 160, 4000, 9000, 0.16, true)
            .Strike(1.45, GLASS, 0.3, 1700).Finish(-19, 0.1),
        ["Smithing"] = () => new Sketch(WORK, 31).Air(0, 0.5, [300, 500], 0.8, 0.6, 0.5).Crackle(0, 2, 70, 700, 3500, 0.2, true)
            .Each(0.03, 4, 0.46, (sketch, at, i) => sketch.Strike(at, ANVIL, i % 2 == 0 ? 0.85 : 0.7, 760 + 14 * i).Strike(at + 0.13, ANVIL, 0.3, 800))
            .Finish(-17, 0.15),
        ["Carpentry"] = () => new Sketch(WORK, 32)
            .Each(0.01, 3, 0.4, (sketch, at, i) => sketch.Air(at, 0.19, [1300, 1900], 1.1, 0.5, 0.6, 0.75)
                .Air(at + 0.2, 0.17, [1700, 1100], 0.7, 0.5, 0.4, 0.75).Air(at, 0.3, [320, 420], 0.5, 0.5, 0.5, 0.5))
            .Each(1.25, 4, 0.17, (sketch, at, i) => sketch.Strike(at, MALLET, 0.6 + 0.06 * i, 310 + 16 * i)).Finish(-18, 0.1),
        ["Leatherworking"] = () => new Sketch(WORK, 33)
            .Each(0.02, 3, 0.56, (sketch, at, i) => sketch.Strike(at, MALLET, 0.6, 240).Strike(at + 0.005, HIDE, 0.6)
                .Creak(at + 0.16, 0.26, 130, 210, 9, LEATHER).Air(at + 0.2, 0.18, [2400, 3600], 0.3, 0.5, 0.7, 0.5))
            .Strike(1.72, HIDE, 0.8).Finish(-18, 0.08),
        ["Clothcraft"] = () => new Sketch(WORK, 34)
            .Each(0.02, 3, 0.24, (sketch, at, i) => sketch.Air(at, 0.12, [2200, 4200], 0.8, 0.4, 0.8, 0.2).Strike(at + 0.12, LATCH, 0.5, 1900 + 90 * i))
            .Air(0.78, 0.3, [1500, 2800, 1800], 0.6, 0.7, 0.5, 0.5, -0.5, 0.5)
            .Each(1.1, 4, 0.21, (sketch, at, i) => sketch.Strike(at, MALLET, 0.3, i % 2 == 0 ? 420 : 500)
                .Air(at + 0.03, 0.13, [900, 2600], 0.5, 0.6, 0.4, 0.4, i % 2 == 0 ? -0.6 : 0.6, i % 2 == 0 ? 0.6 : -0.6))
            .Finish(-19, 0.08),
        ["Goldsmithing"] = () => new Sketch(WORK, 35)
            .Each(0.02, 7, 0.115, (sketch, at, i) => sketch.Strike(at, GOLD, i % 3 == 0 ? 0.7 : 0.5, 2120 + 30 * i))
            .Each(0.95, 3, 0.17, (sketch, at, i) => sketch.Air(at, 0.13, [2900, 4100], 0.6, 0.4, 0.6, 0.6)).Strike(1.5, GOLD, 0.8, 2349)
            .Strike(1.505, GLASS, 0.35, 2349).Finish(-19, 0.16),
        ["Enchanting"] = () => new Sketch(WORK, 36)
            .Each(0.02, 5, 0.19, (sketch, at, i) => sketch.Air(at, 0.07, [3800, 2900], 0.45, 0.5, 0.3, 0.8)
                .Air(at + 0.08, 0.09, [2900, 4400], 0.5, 0.5, 0.6, 0.8))
            .Play(0.1, "glass", "a4 d5 e5 a5", 0.3, 0.9, 0.6).Play(0.9, "celesta", "e6 f#6 a6 d7 e7 f#7 a7", 0.08, 0.5, 0.55)
            .Air(0.6, 1.3, [1500, 5600], 0.25, 0.5, 0.9).Finish(-19, 0.25),

        ["Harvesting"] = () => new Sketch(0.75, 37).Air(0, 0.16, [1800, 3600], 0.8, 0.7, 0.7, 0.6).Strike(0.14, TWIG, 0.75)
            .Strike(0.155, TWIG, 0.4, 2100).Air(0.17, 0.3, [3400, 1700], 0.7, 0.8, 0.15, 0.65).Strike(0.42, PILLOW, 0.3).Finish(-18, 0.06),
        ["Mining"] = () => new Sketch(0.95, 38).Strike(0.004, ANVIL, 0.6, 1240).Strike(0.005, ROCK, 0.9).Crackle(0.03, 0.5, 60, 500, 3200, 0.55)
            .Strike(0.2, ROCK, 0.4, 560, 0.3).Strike(0.33, ROCK, 0.3, 640, -0.2).Finish(-15, 0.16),
        ["pen writes"] = () => new Sketch(1.6, 39)
            .Each(0.02, 9, 0.15, (sketch, at, i) => sketch.Air(at, 0.06, [2600, 3600], 0.5, 0.6, 0.3, 0.85)
                .Air(at + 0.07, 0.05 + 0.02 * (i % 3), [3800, 2500], 0.45, 0.6, 0.5, 0.85), 0.3)
            .Strike(1.42, QUILL, 0.5, 900).Finish(-23, 0.04),
        ["broom"] = () => new Sketch(1.5, 40).Air(0.01, 0.5, [1500, 2900], 0.8, 0.9, 0.35, 0.5, -0.5, 0.4)
            .Air(0.72, 0.55, [1600, 3100], 0.8, 0.9, 0.35, 0.5, -0.4, 0.5).Finish(-21, 0.08),
    };
}
