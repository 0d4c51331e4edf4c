/*
 * Makes the voices of animals, ghosts and the beaten, as a table of functions that each return a
 * fresh Tape. Most are built on Voice, which gets a string of mouth sounds and a list of pitches
 * to pass through; wings are made of air alone or air with a soft strike. Thuds and breaths are
 * placed around the voice, and Finish closes the sketch. The table is merged into Effects.All,
 * where the names must not clash with those of the other tables.
 */
using static Quillmere.Workshop.Sound.Materials;

namespace Quillmere.Workshop.Sound;

/// <summary>Those who have not slept. Whoever is beaten yawns, and that is the end of the fight.</summary>
static class CreatureSounds
{
    /// <summary>
    /// The letters and the pitches of a Voice are separate lists and need not be equally long:
    /// "maaom" has five letters over four pitches, and "snore" breathes out on a single "u" over
    /// two. A thud waits for the voice to end: in "great yawn" the voice lasts until 0.4 + 1.7 =
    /// 2.1 and the body falls at 2.2. "ghost" is two voices a few hertz apart, 310 against 315 and
    /// 350 against 356, started 0.08 apart and set to opposite sides, so that they waver against
    /// each other.
    /// </summary>
    public static readonly Dictionary<string, Func<Tape>> ALL = new()
    {
        ["Damage1"] = () => new Sketch(1.25, 90).Voice(0.01, 0.62, "maaom", [250, 400, 330, 190], 1, 1.25, 0.05, 0.45, 0.35).Strike(0.72, PILLOW, 0.6)
            .Air(0.74, 0.3, [1400, 600], 0.5, 0.8, 0.15).Finish(-17, 0.12),
        ["great yawn"] = () => new Sketch(3, 91).Voice(0.02, 0.5, "mm", [110, 120], 0.4, 0.7, 0.2, 0.5)
            .Voice(0.4, 1.7, "uaaaom", [120, 210, 180, 120, 75], 1.1, 0.68, 0.15, 0.4, 0.35).Strike(2.2, PILLOW, 0.9, 55).Strike(2.25, BOULDER, 0.4)
            .Finish(-14, 0.25),
        ["snore"] = () => new Sketch(2.4, 92).Voice(0.02, 0.85, "oee", [62, 74, 70], 0.8, 0.9, 0.75, 0.55, 0.6)
            .Air(1.15, 0.95, [900, 500], 0.5, 0.6, 0.2).Voice(1.2, 0.7, "u", [180, 150], 0.1, 1, 0, 0.9).Finish(-21, 0.12),
        ["woof"] = () => new Sketch(0.75, 93).Voice(0.005, 0.2, "uao", [150, 250, 130], 1.4, 0.85, 0.4, 0.2, 0.25).Strike(0.02, HIDE, 0.25)
            .Finish(-15, 0.18),
        ["great woof"] = () => new Sketch(1.2, 94).Voice(0.005, 0.36, "uaao", [75, 130, 62], 1.6, 0.62, 0.5, 0.2, 0.25).Strike(0.03, DRUM, 0.5)
            .Finish(-13, 0.25),
        ["goose"] = () => new Sketch(0.9, 95).Voice(0.005, 0.2, "aea", [420, 560, 430], 1, 1.45, 0.45, 0.1, 0.2)
            .Voice(0.27, 0.3, "aeea", [430, 590, 390], 1.1, 1.45, 0.5, 0.1, 0.2).Finish(-17, 0.12),
        ["hen"] = () => new Sketch(1.2, 96).Each(0.01, 3, 0.17, (sketch, at, i) => sketch.Voice(at, 0.07, "uo", [420, 480], 0.6, 1.6, 0.2, 0.1), 0.3)
            .Voice(0.55, 0.34, "oaie", [460, 820, 560], 0.9, 1.6, 0.25, 0.1, 0.4).Finish(-19, 0.1),
        ["cock crows"] = () => new Sketch(2.7, 97).Voice(0.01, 0.14, "oa", [620, 700], 0.8, 1.4, 0.1, 0.1)
            .Voice(0.2, 0.14, "oa", [700, 760], 0.8, 1.4, 0.1, 0.1).Voice(0.4, 0.28, "aei", [820, 1050, 980], 1, 1.4, 0.1, 0.1)
            .Voice(0.7, 1.1, "iiaoo", [980, 1080, 900, 600], 1.1, 1.4, 0.2, 0.1, 0.2).Finish(-18, 0.3, 1.3),
        ["meow"] = () => new Sketch(1, 98).Voice(0.01, 0.62, "miaou", [520, 760, 700, 480], 1, 1.5, 0.03, 0.08, 0.35).Finish(-19, 0.1),
        ["growl"] = () => new Sketch(1.5, 99).Voice(0.01, 1.2, "moaom", [58, 74, 66, 50], 1.3, 0.65, 0.85, 0.25, 0.4).Finish(-15, 0.15),
        ["howl"] = () => new Sketch(2.6, 100).Voice(0.01, 1.9, "uoouu", [230, 420, 440, 400, 260], 1, 0.85, 0.05, 0.15, 0.4).Finish(-17, 0.4, 1.8),
        ["squeak"] = () => new Sketch(0.45, 101).Voice(0.005, 0.12, "ei", [1100, 1500], 0.8, 1.9).Voice(0.15, 0.1, "ie", [1500, 1100], 0.7, 1.9)
            .Finish(-20, 0.08),
        ["ghost"] = () => new Sketch(2.6, 102).Voice(0.02, 2.2, "uoaou", [310, 350, 294, 233], 0.8, 0.95, 0, 0.5, 0.5, -0.4)
            .Voice(0.1, 2.2, "uoaou", [315, 356, 290, 228], 0.8, 1.05, 0, 0.6, 0.6, 0.4).Finish(-18, 0.6, 2.2),
        ["insects"] = () => new Sketch(1.4, 103).Voice(0.01, 1.2, "eiei", [190, 235, 200, 220], 0.6, 1.7, 0.12, 0.05, 0.4, -0.3)
            .Voice(0.05, 1.1, "ieie", [215, 198, 240, 205], 0.6, 1.8, 0.12, 0.05, 0.5, 0.4).Finish(-20, 0.08),
        ["wings"] = () => new Sketch(1.2, 104)
            .Each(0.01, 4, 0.21, (sketch, at, i) => sketch.Air(at, 0.17, [260, 700, 300], 1.6, 0.7, 0.4, 0.2).Strike(at + 0.06, PILLOW, 0.22))
            .Finish(-18, 0.1),
        ["paper wings"] = () => new Sketch(1.1, 105)
            .Each(0.01, 5, 0.16, (sketch, at, i) => sketch.Air(at, 0.08, [1100, 2600], 0.7, 0.7, 0.5, 0.5)
                .Air(at + 0.08, 0.07, [3200, 1600], 0.6, 0.6, 0.3, 0.6))
            .Finish(-20, 0.08),
    };
}
