/*
 * Makes the sounds of menus, purchases, rewards and travel by post pillar, mostly from notes of
 * real instruments with small strikes and air around them. Each entry is a function that fills a
 * Sketch and finishes it, so nothing is rendered until somebody calls it. Two of the short ones
 * pass the finished tape on through ForTempo, which therefore has to stay after Finish.
 * Effects.All looks them up by these exact names, odd ones included.
 */
using static Quillmere.Workshop.Sound.Materials;

namespace Quillmere.Workshop.Sound;

/// <summary>Menus and rewards. They take their notes from the letter, so that they suit any music.</summary>
static class MenuSounds
{
    /// <summary>
    /// Several entries hand over from one Play to the next by sums that must be kept. In "Flash2"
    /// the horn's four short notes start at 0.01 and step by 0.12, so its long e5 belongs at 0.01 +
    /// 4 * 0.12 = 0.49, together with the celesta's fifth note and the harp. In "Pollen" the run of
    /// four from 0.47 at 0.085 leads to the last chord at 0.81. "Charge Up" lets harp and clicks
    /// end together, at 1.125 and 1.102. "menu_yes" rises and "menu_no" falls through the same two
    /// note names.
    /// </summary>
    public static readonly Dictionary<string, Func<Tape>> ALL = new()
    {
        ["Cursor1"] = () => new Sketch(0.11, 1).Strike(0.002, QUILL, 0.6, 880).Finish(-22, 0.05).ForTempo(1.5),
        ["menu_yes"] = () => new Sketch(0.8, 2).Play(0.002, "celesta", "a5 d6", 0.07, 0.3).Play(0.002, "harp", "a4 d5", 0.07, 0.4, gain: 0.8)
            .Finish(-18, 0.12),
        ["menu_no"] = () => new Sketch(0.5, 3).Play(0.002, "pizzicato", "d5 a4", 0.065, 0.25).Play(0.002, "celesta", "d6 a5", 0.065, 0.15, 0.5, 0.35)
            .Finish(-19, 0.1).ForTempo(1.5),
        ["Button_3"] = () => new Sketch(0.5, 4).Play(0.02, "bassoon", "eb3 d3", 0.16, 0.1, 0.8).Strike(0.01, PLANK, 0.3).Strike(0.17, PLANK, 0.3)
            .Finish(-17, 0.08),

        // Something is wound up while the bar fills; then it is stamped.
        ["Charge Up"] = () => new Sketch(1.5, 20).Play(0.02, "harp", "d4 e4 f#4 a4 b4 d5 e5 f#5 a5 b5 d6 e6 f#6 a6", 0.085, 0.5, 0.6)
            .Each(0.01, 22, 0.052, (sketch, at, i) => sketch.Strike(at, LATCH, 0.24 + 0.012 * i, 900 + 45 * i), 0)
            .Air(0, 1.25, [500, 3800], 0.35, 0.5, 0.92).Finish(-19, 0.12),
        ["Skill Purchase"] = () => new Sketch(1.9, 21).Strike(0.004, LATCH, 0.45).Strike(0.06, COUNTER, 0.9)
            .Play(0.08, "harp", "d3 a3 d4 f#4 a4", 0.012, 1.2, 0.75).Play(0.1, "celesta", "a5 d6 f#6", 0.06, 1.1).Finish(-15, 0.2),
        ["Item1"] = () => new Sketch(2, 5).Play(0.005, "harp", "d4 a4 d5 f#5 a5", 0.06, 1.2).Play(0.12, "celesta", "a5 d6 f#6 a6", 0.075, 1)
            .Finish(-16, 0.2),

        // The letter itself, in a hurry and under a lamp: it waits on its last note as it always does.
        ["Flash2"] = () => new Sketch(2.8, 22).Play(0.01, "celesta", "a5 d6 c#6 f#6 e6", 0.12, 1.2, 0.75)
            .Play(0.01, "horn", "a4 d5 c#5 f#5", 0.12, 0.11, 0.75, 0.7).Play(0.49, "horn", "e5", 0.1, 0.9, 0.75, 0.7)
            .Play(0.49, "harp", "d3 a3 d4 f#4 a4 e5", 0.025, 1.6, 0.7).Air(0.3, 1.3, [3000, 6500], 0.12, 0.7, 0.2).Finish(-16, 0.25),
        ["Coins"] = () => new Sketch(0.95, 23)
            .Each(0.005, 6, 0.06, (sketch, at, i) => sketch.Strike(at, COIN, 0.75 - 0.05 * i, 2350 + 170 * (i * 5 % 7), 0.1 * i - 0.25), 0.5)
            .Strike(0.4, COIN, 0.5, 2800).Strike(0.47, COIN, 0.4, 2830).Strike(0.52, COIN, 0.3, 2850).Strike(0.01, COUNTER, 0.25).Finish(-18, 0.12),

        // The post pillars work with air: a door, a breath, gone.
        ["Recovery5"] = () => new Sketch(1.5, 24).Strike(0.004, FLAP, 0.5, 520).Air(0.05, 0.7, [260, 900, 4200], 1.1, 0.35, 0.75)
            .Air(0.62, 0.5, [4200, 700], 0.5, 0.5, 0.05).Glide(0.08, 0.7, [220, 440, 1320], 0.3, 0.7, second: 0.3)
            .Play(0.7, "celesta", "a6 e6 b5", 0.05, 0.6, 0.5, 0.6).Strike(0.72, PILLOW, 0.4).Finish(-17, 0.2),
        ["Magic Whoosh 1 (0.05)"] = () => new Sketch(2, 25).Air(0.02, 1.3, [350, 1600, 900], 1, 0.5, 0.4, 0, -0.7, 0.7)
            .Air(0.1, 1.4, [1800, 5200, 3000], 0.25, 0.6, 0.45, 0, -0.5, 0.8).Play(0.35, "glass", "d5 a5 e6", 0.07, 0.6, 0.5, 0.5)
            .Drops(0.6, 0.25, 5, 500, 1300, 0.12).Finish(-19, 0.25),

        // Curtain up, sleeves up: somebody is cross.
        ["Pollen"] = () => new Sketch(1.7, 26).Air(0.0, 0.3, [700, 3400], 1.2, 0.5, 0.85, 0.3, -0.6, 0.4).Strike(0.27, DRUM, 0.9)
            .Play(0.27, "trombone", "d3 a3 f4", 0, 0.2, 0.9).Play(0.27, "pizzicato", "d4 a4 d5", 0.004, 0.2, 0.95)
            .Play(0.47, "violins", "a4 d5 c#5 f5", 0.085, 0.08, 0.9, 0.9).Play(0.47, "xylophone", "a5 d6 c#6 f6", 0.085, 0.1, 0.8, 0.7)
            .Strike(0.81, DRUM, 0.95, 62).Play(0.81, "trombone", "d3 ab3 f4", 0, 0.28, 0.95).Finish(-14, 0.2),
    };
}
