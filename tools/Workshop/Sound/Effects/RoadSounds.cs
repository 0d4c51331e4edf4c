/*
 * Holds the sounds of the road, from post and doors to clocks, fire, water and weather, as a table
 * of functions that each build a Sketch and finish it into a Tape. The recipes follow the order of
 * a real event: latch, creak, then the blow of the door, or a splash and then its drops. Crowds
 * and rubble come from Each, with strength, pitch and place worked out from the counter.
 * Effects.All merges the table, and Desk also uses a name as a file name, so a new key must be fit
 * for that.
 */
using static Quillmere.Workshop.Sound.Materials;

namespace Quillmere.Workshop.Sound;

/// <summary>What a carrier meets on her round: doors, paper, water, clocks.</summary>
static class RoadSounds
{
    /// <summary>
    /// Strengths that shrink with i limit the count: "glass breaks" uses 0.6 - 0.035 * i, which
    /// stays positive for at most 18 pieces. "applause" swells by a half sine from 0.25 to 0.5 at
    /// clap 85 and back, while remainders of 101 and 97 scatter the pitch over 480 to 1380 and the
    /// place over -0.9 to 0.83. "rocks fall" makes each fourth stone a boulder with a base of 66
    /// instead of 300. "post horn" needs its f#5 at 0.02 + 3 * 0.14 = 0.44 to carry on the first
    /// three notes.
    /// </summary>
    public static readonly Dictionary<string, Func<Tape>> ALL = new()
    {
        // Post
        ["letterbox"] = () => new Sketch(0.8, 50).Creak(0.0, 0.1, 300, 420, 6, LEATHER).Air(0.08, 0.16, [2400, 1300], 0.8, 0.7, 0.5, 0.5)
            .Strike(0.27, FLAP, 0.75).Strike(0.335, FLAP, 0.4, 705).Strike(0.38, FLAP, 0.2, 712).Strike(0.31, PILLOW, 0.2).Finish(-18, 0.12),
        ["letter opened"] = () => new Sketch(1.1, 51).Air(0.01, 0.34, [1600, 4200], 1, 0.6, 0.8, 0.85).Air(0.5, 0.1, [2600, 5000], 0.6, 0.8, 0.5, 0.8)
            .Air(0.63, 0.2, [1300, 3000], 0.6, 0.8, 0.3, 0.5).Finish(-20, 0.06),
        ["page turn"] = () => new Sketch(0.55, 8).Air(0, 0.07, [2600, 5200], 0.7, 0.8, 0.5, 0.9, -0.4, -0.3)
            .Air(0.06, 0.28, [900, 2300], 0.3, 0.9, 0.65, 0.35, -0.3, 0.3).Air(0.29, 0.12, [4200, 1200], 1, 0.8, 0.12, 0.85, 0.3, 0.4)
            .Strike(0.3, PILLOW, 0.16).Finish(-20, 0.06),
        ["stamp"] = () => new Sketch(0.6, 9).Strike(0.004, LATCH, 0.45).Strike(0.085, COUNTER, 0.85).Air(0.09, 0.07, [2400, 1100], 0.5, 1, 0.1, 0.5)
            .Strike(0.2, LATCH, 0.25, 900).Finish(-15, 0.14),
        ["paper folds"] = () => new Sketch(1.1, 52)
            .Each(0.01, 3, 0.3, (sketch, at, i) => sketch.Air(at, 0.1, [1500, 3200], 0.6, 0.8, 0.7, 0.6)
                .Air(at + 0.11, 0.12, [4400, 5600], 0.9, 0.4, 0.3, 0.4, -0.3, 0.3))
            .Finish(-20, 0.05),
        ["parcel lands"] = () => new Sketch(0.7, 53).Strike(0.004, PILLOW, 0.6).Strike(0.01, PLANK, 0.7)
            .Air(0.01, 0.18, [2400, 900], 0.7, 0.8, 0.1, 0.5).Strike(0.17, PLANK, 0.25, 120).Finish(-17, 0.1),
        ["post horn"] = () => new Sketch(2.4, 54).Play(0.02, "horn", "d4 a4 d5", 0.14, 0.12, 0.85).Play(0.44, "horn", "f#5", 0.1, 0.3, 0.85, 1.1)
            .Play(0.76, "horn", "e5", 0.1, 0.8, 0.8).Finish(-16, 0.35, 1.4),

        // Doors and locks
        ["door"] = () => new Sketch(1.2, 6).Strike(0.01, LATCH, 0.7).Strike(0.07, LATCH, 0.5, 980).Creak(0.14, 0.5, 46, 88, 14, DOOR_WOOD)
            .Strike(0.72, PLANK, 0.75).Strike(0.75, LATCH, 0.35).Finish(-18, 0.2),
        ["knock"] = () => new Sketch(1, 55)
            .Each(0.005, 3, 0.19, (sketch, at, i) => sketch.Strike(at, PLANK, 0.75 - 0.06 * i, 170).Strike(at, MALLET, 0.55, 640), 0.1)
            .Finish(-16, 0.15),
        ["door knocker"] = () => new Sketch(1.5, 56).Creak(0, 0.16, 210, 260, 3, LEATHER)
            .Each(0.17, 3, 0.27, (sketch, at, i) => sketch.Strike(at, IRON, 0.7).Strike(at, PLANK, 0.8, 84), 0.05).Finish(-15, 0.22),
        ["gate"] = () => new Sketch(2.1, 57).Strike(0.01, IRON, 0.5).Creak(0.1, 1.1, 34, 62, 14, DOOR_WOOD).Creak(0.2, 0.9, 160, 120, 5, LEATHER)
            .Strike(1.3, IRON, 0.8, 190).Strike(1.3, PLANK, 0.9, 70).Finish(-16, 0.25),
        ["chest"] = () => new Sketch(1.2, 58).Strike(0.01, LATCH, 0.6).Strike(0.09, LATCH, 0.7, 840).Creak(0.18, 0.4, 70, 120, 10, DOOR_WOOD)
            .Strike(0.6, PLANK, 0.4, 150).Play(0.62, "celesta", "a5 e6", 0.06, 0.4, 0.4, 0.35).Finish(-18, 0.15),
        ["key turns"] = () => new Sketch(0.9, 59).Each(0.01, 4, 0.045, (sketch, at, i) => sketch.Strike(at, LATCH, 0.35, 1700 + 90 * i), 0.4)
            .Strike(0.3, LATCH, 0.8, 760).Strike(0.31, IRON, 0.35, 420).Strike(0.42, LATCH, 0.4).Finish(-18, 0.12),
        ["lever"] = () => new Sketch(1.1, 60).Creak(0.01, 0.25, 90, 150, 8, DOOR_WOOD).Strike(0.28, IRON, 0.75, 300).Strike(0.3, PLANK, 0.6)
            .Each(0.42, 5, 0.07, (sketch, at, i) => sketch.Strike(at, LATCH, 0.4 - 0.05 * i, 700)).Finish(-16, 0.18),
        ["curtain torn open"] = () => new Sketch(1.1, 61)
            .Each(0.01, 14, 0.022, (sketch, at, i) => sketch.Strike(at, COIN, 0.42, 2300 + 30 * i, -0.7 + 0.1 * i), 0.6)
            .Air(0, 0.42, [800, 2900, 1500], 1.5, 0.7, 0.6, 0.4, -0.7, 0.7).Strike(0.36, PILLOW, 0.5, 0, 0.5).Finish(-15, 0.1),
        ["shop bell"] = () => new Sketch(1.5, 62)
            .Each(0.01, 4, 0.085, (sketch, at, i) => sketch.Strike(at, SHOP_BELL, 0.65 - 0.1 * i, i % 2 == 0 ? 2349 : 2330), 0.3).Finish(-20, 0.15),

        // Time. One stroke is one hour.
        ["clock strikes"] = () => new Sketch(5, 63).Each(0.01, 3, 0.07, (sketch, at, i) => sketch.Strike(at, LATCH, 0.4, 700 + 80 * i))
            .Strike(0.3, TOWER_BELL, 0.95).Strike(0.3, IRON, 0.5, 330).Finish(-14, 0.35, 1.8),
        ["clock ticks"] = () => new Sketch(0.4, 64).Strike(0.004, LATCH, 0.55, 1480).Strike(0.006, MALLET, 0.25, 610).Finish(-22, 0.12),
        ["clock is wound"] = () => new Sketch(1.7, 65)
            .Each(0.01, 18, 0.05, (sketch, at, i) => sketch.Strike(at, LATCH, i % 6 == 0 ? 0.6 : 0.4, 1100 + 18 * i), 0.1)
            .Creak(0.9, 0.4, 300, 500, 3, LEATHER).Strike(1.15, IRON, 0.3, 640).Finish(-19, 0.12),

        // Fire and glass
        ["lamp lit"] = () => new Sketch(1.1, 66).Air(0.01, 0.1, [3000, 5000], 0.9, 0.5, 0.4, 0.6).Air(0.12, 0.5, [1800, 500], 1, 0.5, 0.12, 0.2)
            .Crackle(0.2, 0.7, 22, 1200, 4000, 0.25).Strike(0.5, GLASS, 0.35, 1500).Finish(-19, 0.08),
        ["candle blown out"] = () => new Sketch(0.9, 67).Air(0.01, 0.35, [1200, 2300], 1, 0.7, 0.3).Air(0.3, 0.5, [500, 900], 0.35, 0.6, 0.1)
            .Finish(-21, 0.08),
        ["glass breaks"] = () => new Sketch(1.3, 68).Strike(0.004, GLASS, 0.9, 1500).Strike(0.005, ICE, 0.9, 2000)
            .Each(0.03, 12, 0.045, (sketch, at, i) => sketch.Strike(at, GLASS, 0.6 - 0.035 * i, 1900 + 370 * (i * 5 % 8), 0.16 * (i % 6) - 0.4), 1.5)
            .Finish(-16, 0.15),
        ["jar opened"] = () => new Sketch(1.4, 69).Creak(0, 0.16, 220, 300, 5, LEATHER).Strike(0.18, MALLET, 0.7, 480).Strike(0.18, GLASS, 0.4, 1300)
            .Air(0.2, 0.9, [500, 1700, 3600], 0.8, 0.4, 0.3, 0, -0.2, 0.7).Finish(-18, 0.2),
        ["steam"] = () => new Sketch(1.3, 70).Air(0.01, 1.1, [3600, 5200, 4200], 1, 0.8, 0.15, 0.1).Air(0.01, 0.5, [700, 1200], 0.4, 0.8, 0.1)
            .Finish(-20, 0.1),

        // Water
        ["water1"] = () => new Sketch(0.6, 71).Air(0, 0.18, [1700, 800], 0.5, 1, 0.12, 0.3).Drops(0.01, 0.28, 16, 420, 1500, 0.3).Finish(-20, 0.08)
            .ForTempo(0.7),
        ["water_dive"] = () => new Sketch(1.5, 72).Strike(0.004, PILLOW, 0.9, 70).Air(0.004, 0.5, [2800, 900], 1.5, 1, 0.08, 0.35)
            .Air(0.05, 0.9, [1500, 350], 0.9, 0.8, 0.15, 0.2).Drops(0.1, 0.9, 70, 150, 900, 0.42).Finish(-15, 0.15),
        ["water_exit"] = () => new Sketch(1.3, 73).Air(0, 0.5, [600, 2300], 1.1, 0.9, 0.5, 0.35).Air(0.3, 0.6, [2600, 1400], 0.6, 1, 0.15, 0.6)
            .Drops(0.3, 0.8, 46, 600, 2600, 0.26, true).Finish(-17, 0.1),
        ["water_item"] = () => new Sketch(1.5, 74).Drops(0, 0.5, 26, 200, 800, 0.4).Play(0.16, "marimba", "a4 d5 e5 a5", 0.075, 0.5, 0.7)
            .Play(0.22, "celesta", "a5 e6", 0.15, 0.7, 0.5, 0.5).Drops(0.5, 0.5, 12, 600, 1500, 0.16, true).Finish(-17, 0.25),
        ["footstep in water"] = () => new Sketch(0.6, 7).Air(0, 0.2, [2600, 700], 0.4, 1.1, 0.12).Air(0.05, 0.3, [900, 2400], 0.14, 1, 0.3, 0.4)
            .Drops(0.01, 0.28, 30, 380, 2100, 0.2).Strike(0.004, PILLOW, 0.35).Finish(-20, 0.08),
        ["ink drips"] = () => new Sketch(0.8, 75).Glide(0.01, 0.09, [300, 900], 0.9, 0.1).Glide(0.13, 0.05, [700, 1500], 0.35, 0.1)
            .Finish(-22, 0.4, 1.2),

        // Feet and weight
        ["jump"] = () => new Sketch(0.5, 76).Strike(0.004, HIDE, 0.4).Air(0.01, 0.28, [500, 1700], 0.8, 0.6, 0.4).Finish(-21, 0.05),
        ["landing"] = () => new Sketch(0.5, 77).Strike(0.004, PILLOW, 0.6).Strike(0.05, HIDE, 0.35).Crackle(0.01, 0.15, 24, 800, 3000, 0.25)
            .Finish(-19, 0.06),
        ["footstep in snow"] = () => new Sketch(0.4, 78).Crackle(0, 0.16, 110, 1400, 5200, 0.3, true).Air(0, 0.18, [900, 1600], 0.5, 0.8, 0.5, 0.6)
            .Finish(-22, 0.04),
        ["rocks fall"] = () => new Sketch(2.2, 79).Strike(0.004, BOULDER, 0.8)
            .Each(0.1, 11, 0.12, (sketch, at, i) =>
                sketch.Strike(at, i % 4 == 0 ? BOULDER : ROCK, 0.8 - 0.05 * i, (i % 4 == 0 ? 66 : 300) + 27 * (i * 3 % 7), 0.2 * (i % 5) - 0.4), 0.8)
            .Crackle(0, 1.6, 180, 400, 2600, 0.4).Finish(-14, 0.25),
        ["earth trembles"] = () => new Sketch(2.4, 80).Air(0, 2.1, [60, 85, 55], 5, 0.7, 0.3).Air(0, 2.1, [180, 260, 160], 1.6, 0.7, 0.35, 0.4)
            .Crackle(0.2, 1.6, 70, 400, 2000, 0.35, true).Finish(-15, 0.2),
        ["applause"] = () => new Sketch(3, 81)
            .Each(0.02, 170, 0.0145, (sketch, at, i) =>
                sketch.Strike(at, HIDE, 0.25 + 0.25 * Math.Sin(Math.PI * i / 170.0),
                    480 + 9 * ((i * i * 31 + i * 17) % 101), 0.018 * ((i * i * 13 + i * 7) % 97) - 0.9), 2)
            .Finish(-18, 0.25),
        ["gust"] = () => new Sketch(2.4, 82).Air(0, 2.2, [300, 900, 420], 1.6, 0.3, 0.4, 0, -0.8, 0.8)
            .Air(0.1, 1.9, [700, 1700, 800], 0.7, 0.16, 0.45, 0, -0.7, 0.7).Finish(-18, 0.15),
        ["thunder"] = () => new Sketch(4, 83).Air(0.004, 0.35, [2600, 500], 3, 0.9, 0.03, 0.7).Strike(0.01, BOULDER, 1)
            .Air(0.05, 3.4, [170, 70, 45], 8, 0.7, 0.08, 0.55).Air(0.5, 2.6, [110, 60], 6, 0.7, 0.25, 0.6, -0.5, 0.5).Finish(-14, 0.3, 1.6),
    };
}
