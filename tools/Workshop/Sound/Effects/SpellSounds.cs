/*
 * Builds short sound effects from code, one recipe for each name, with no recorded files in the
 * recipes themselves. A recipe makes a Sketch from a length in seconds and a seed, then chains
 * calls that each mix a layer into the sketch's one tape at a given moment and hand the same
 * sketch back. Finish must close the chain, because it mixes in the room, softens the treble,
 * scales the tape to the loudness in its first argument, fades the end and returns a Tape instead
 * of a Sketch. Since that scaling measures the whole mix, the gains inside a recipe set the
 * balance between its layers rather than the final loudness.
 */
using static Quillmere.Workshop.Sound.Materials;

namespace Quillmere.Workshop.Sound;

/// <summary>Weather, ink and moods: what is done without touching.</summary>
static class SpellSounds
{
    /// <summary>
    /// Nothing is rendered until an entry is invoked, and every invocation builds a new Sketch and
    /// does all the work again. The layers of a sketch draw from one seeded random source in call
    /// order, so adding, removing or moving a step also changes the random details of the steps
    /// after it. A key written twice raises no error: the later entry replaces the earlier. Times
    /// inside Each must fit the steps around it: in "ice", eight strikes 0.032 apart from 0.05
    /// start the last near 0.274, falling from 3800 to 2190 hertz, just before the heavy blow at
    /// 0.31.
    /// </summary>
    public static readonly Dictionary<string, Func<Tape>> ALL = new()
    {
        ["casting"] = () => new Sketch(0.8, 160).Play(0.01, "glass", "d5 a5", 0.05, 0.35, 0.7).Air(0, 0.5, [900, 3800], 0.5, 0.4, 0.7, 0, -0.3, 0.3)
            .Finish(-20, 0.15),

        // Weather
        ["fire"] = () => new Sketch(1.5, 161).Air(0.004, 0.3, [400, 1500], 2, 0.7, 0.5, 0.2).Air(0.15, 1.1, [900, 420, 260], 2.4, 0.8, 0.12, 0.4)
            .Crackle(0.1, 1, 110, 900, 5000, 0.55).Finish(-14, 0.1),
        ["fire bursts"] = () => new Sketch(1.7, 162).Strike(0.004, BOULDER, 0.8, 70).Air(0.004, 1.2, [1900, 380, 160], 3.6, 0.8, 0.05, 0.35)
            .Crackle(0.05, 1.1, 140, 900, 5200, 0.6).Finish(-13, 0.15),
        ["lava"] = () => new Sketch(1.8, 163).Air(0.004, 1.5, [140, 320, 120], 4, 0.7, 0.2, 0.3).Drops(0, 1.2, 40, 70, 260, 0.7)
            .Air(0.3, 1.1, [2800, 4200], 0.6, 0.8, 0.2, 0.3).Finish(-14, 0.12),
        ["ice"] = () => new Sketch(1.5, 164).Air(0, 0.3, [5200, 2600], 0.7, 0.4, 0.8)
            .Each(0.05, 8, 0.032, (sketch, at, i) => sketch.Strike(at, ICE, 0.4 + 0.06 * i, 3800 - 230 * i, 0.16 * i - 0.6))
            .Strike(0.31, ICE, 0.95, 1500).Strike(0.31, GLASS, 0.6, 1760).Crackle(0.32, 0.7, 70, 2500, 8000, 0.5).Finish(-15, 0.22),
        ["ice bursts"] = () => new Sketch(1.4, 165).Strike(0.004, PILLOW, 0.7).Strike(0.004, ICE, 1, 1300)
            .Each(0.01, 14, 0.035, (sketch, at, i) => sketch.Strike(at, ICE, 0.75 - 0.04 * i, 1900 + 310 * (i * 5 % 9), 0.25 * (i % 7) - 0.75), 1.2)
            .Crackle(0.02, 0.8, 120, 2500, 9000, 0.5).Finish(-14, 0.2),
        ["blizzard"] = () => new Sketch(2.8, 166).Air(0, 2.5, [500, 1500, 800], 2, 0.25, 0.45, 0, -0.9, 0.9)
            .Air(0.1, 2.3, [1300, 2600, 1500], 1, 0.14, 0.5, 0, 0.8, -0.8).Crackle(0.1, 2.3, 320, 3500, 9000, 0.3, true).Finish(-15, 0.2),
        ["lightning"] = () => new Sketch(1.8, 167).Air(0.004, 0.13, [6500, 2600], 4, 0.9, 0.03, 0.9).Crackle(0.004, 0.18, 70, 1500, 7000, 1.3)
            .Strike(0.02, BOULDER, 0.9, 80).Air(0.06, 1.4, [300, 90], 9, 0.8, 0.06, 0.5).Finish(-13, 0.2),
        // A small private thunderstorm is ready to be let out.
        ["Thunder4"] = () => new Sketch(2, 168).Crackle(0.004, 0.12, 40, 2000, 7000, 0.8).Air(0.004, 0.12, [5800, 1800], 2, 0.9, 0.04, 0.8)
            .Air(0.05, 1.5, [260, 80], 8, 0.8, 0.08, 0.5).Play(0.08, "horn", "d4 a4 d5", 0.05, 0.9, 0.85, 0.9)
            .Play(0.12, "celesta", "d6 a6 d7", 0.06, 0.7, 0.7, 0.7).Finish(-15, 0.22),
        ["earth"] = () => new Sketch(1.8, 169).Air(0, 0.5, [70, 130], 5, 0.6, 0.8).Strike(0.34, BOULDER, 1).Strike(0.35, ROCK, 1)
            .Each(0.42, 7, 0.09, (sketch, at, i) => sketch.Strike(at, ROCK, 0.75 - 0.07 * i, 300 + 60 * (i * 3 % 5), 0.3 * (i % 4) - 0.45), 0.8)
            .Crackle(0.36, 1, 110, 400, 2600, 0.6).Finish(-13, 0.14),
        ["wind"] = () => new Sketch(1.7, 170).Air(0, 1.5, [400, 1900, 700], 2, 0.3, 0.4, 0, -0.9, 0.9)
            .Air(0.08, 1.2, [1200, 3400, 1500], 0.7, 0.2, 0.4, 0, -0.8, 0.8).Finish(-16, 0.12),
        ["wave"] = () => new Sketch(2.4, 171).Air(0, 1.1, [300, 1100], 2.2, 0.9, 0.85, 0.2, -0.8, 0.1)
            .Air(0.95, 1.2, [2600, 900], 2.6, 1, 0.06, 0.3, 0, 0.4).Strike(0.95, PILLOW, 0.9, 60).Drops(1, 1, 80, 250, 1600, 0.35).Finish(-14, 0.15),
        ["whirlpool"] = () => new Sketch(2.6, 172)
            .Each(0, 5, 0.44, (sketch, at, i) =>
                sketch.Air(at, 0.6, [350 + 60 * i, 1000 + 100 * i, 400], 1.4, 0.7, 0.5, 0.2, i % 2 == 0 ? -0.9 : 0.9, i % 2 == 0 ? 0.9 : -0.9))
            .Drops(0, 2.2, 120, 180, 900, 0.35, true).Finish(-15, 0.12),

        // Light and time
        ["light"] = () => new Sketch(1.9, 173).Play(0.004, "voices", "d5 a5", 0, 0.9, 0.7, 0.6)
            .Play(0.004, "harp", "d4 a4 d5 f#5 a5 d6", 0.03, 1, 0.75).Play(0.16, "celesta", "f#6 a6 d7", 0.05, 0.9, 0.7)
            .Air(0.1, 1.1, [3000, 7000], 0.35, 0.7, 0.15).Finish(-15, 0.25),
        ["starlight"] = () => new Sketch(2.1, 174)
            .Each(0.01, 11, 0.09,
                (sketch, at, i) => sketch.Strike(at, GLASS, 0.55 - 0.02 * i, new[] { 2349, 3520, 2960, 3951, 2637 }[i % 5], 0.3 * (i % 6) - 0.75), 0.8)
            .Play(0.02, "glass", "d5 a5 e6", 0.12, 1, 0.6, 0.7).Finish(-18, 0.35, 1.4),
        ["moonlight"] = () => new Sketch(2.3, 175).Play(0.02, "glass", "db5 f5 ab5 c6", 0.13, 1.2, 0.6)
            .Play(0.02, "celesta", "c6 ab5 f5", 0.2, 1, 0.5, 0.6).Air(0.1, 1.8, [2200, 4200, 2600], 0.18, 0.5, 0.5).Finish(-18, 0.3, 1.4),
        ["time stops"] = () => new Sketch(2.4, 176)
            .Each(0.01, 9, 0.06, (sketch, at, i) => sketch.Strike(at + 0.012 * i * i, LATCH, 0.65 - 0.03 * i, 1480 - 90 * i))
            .Glide(0.1, 1.5, [1300, 320, 110], 0.5, 0.1, 25, 5, 0.4).Air(0.1, 1.5, [3200, 300], 0.7, 0.5, 0.1).Strike(1.7, MALLET, 0.5, 560)
            .Finish(-17, 0.25),
        ["slower"] = () => new Sketch(1.2, 177).Glide(0.01, 0.95, [620, 420, 190], 0.8, 0.15, 60, 7, 0.3)
            .Play(0.01, "bassoon", "a3 f3 d3", 0.22, 0.2, 0.6, 0.8).Finish(-18, 0.12),

        // Better and worse
        ["healing"] = () => new Sketch(2.6, 12).Play(0.1, "strings", "a4 d5 f#5", 0, 1.1, 0.5, 0.8)
            .Play(0.02, "harp", "d4 f#4 a4 e5 f#5 a5", 0.09, 1.4, 0.6).Play(0.3, "celesta", "e6 f#6 a6 d7", 0.11, 1, 0.55)
            .Air(0, 1.3, [1500, 5200], 0.04, 0.8, 0.6).Finish(-17, 0.3),
        ["wakes again"] = () => new Sketch(2.6, 179).Air(0, 0.5, [500, 2600], 0.7, 0.6, 0.85).Play(0.4, "horn", "a4 d5", 0.14, 0.16, 0.7, 0.8)
            .Play(0.68, "horn", "f#5", 0.1, 0.9, 0.75, 0.8).Play(0.4, "harp", "d3 a3 d4 f#4 a4 d5 f#5 a5", 0.035, 1.3, 0.7)
            .Play(0.68, "celesta", "a6 d7", 0.1, 1, 0.6, 0.7).Finish(-16, 0.28),
        ["stronger"] = () => new Sketch(1.1, 180).Play(0.004, "trombone", "d3 a3 d4", 0.07, 0.35, 0.85)
            .Play(0.004, "xylophone", "d5 a5 d6", 0.07, 0.1, 0.8, 0.6).Air(0, 0.45, [400, 2400], 0.8, 0.4, 0.8).Strike(0.15, DRUM, 0.6)
            .Finish(-16, 0.15),
        ["shielded"] = () => new Sketch(1.2, 181).Strike(0.01, IRON, 0.5, 294).Play(0.01, "glass", "d5 f#5 a5", 0.04, 0.6, 0.7)
            .Play(0.02, "harp", "a3 d4 f#4", 0.02, 0.7, 0.7).Finish(-17, 0.2),
        ["weaker"] = () => new Sketch(1.1, 182).Play(0.004, "bassoon", "a3 ab3 g3 f#3", 0.11, 0.1, 0.75)
            .Glide(0.01, 0.6, [700, 240], 0.45, 0.1, 80, 9).Air(0.05, 0.6, [1500, 300], 0.7, 0.6, 0.1).Finish(-17, 0.12),
        ["marked"] = () => new Sketch(0.8, 183).Strike(0.004, QUILL, 0.8, 1175).Strike(0.12, QUILL, 0.8, 1175)
            .Air(0.2, 0.1, [3400, 2400], 0.7, 0.6, 0.2, 0.8).Strike(0.3, COUNTER, 0.5).Finish(-18, 0.1),
        ["poison"] = () => new Sketch(1.3, 184).Drops(0, 0.9, 44, 110, 480, 0.7).Air(0.1, 0.9, [900, 2600], 0.7, 0.5, 0.4, 0.3)
            .Glide(0.05, 0.7, [240, 215, 250, 200], 0.4, 0.3, 90, 5, 0.5).Finish(-16, 0.1),
        ["poison mist"] = () => new Sketch(1.8, 185).Air(0, 1.5, [2200, 4000, 1800], 1, 0.7, 0.25, 0.15, -0.7, 0.7).Drops(0.1, 1.1, 34, 130, 420, 0.5)
            .Finish(-17, 0.1),

        // Ink and the Unsaid
        ["ink"] = () => new Sketch(1, 186).Air(0, 0.14, [700, 1800], 1, 0.7, 0.8).Strike(0.13, PILLOW, 0.7, 110)
            .Air(0.13, 0.2, [1500, 500], 1.3, 1, 0.06, 0.4).Drops(0.15, 0.5, 26, 160, 700, 0.5).Finish(-15, 0.08),
        ["darkness"] = () => new Sketch(2, 187).Play(0.01, "contrabass", "d2 eb2", 0, 1.2, 0.85)
            .Air(0, 1.6, [110, 220, 80], 3.6, 0.5, 0.5, 0, 0.8, -0.8).Glide(0.05, 1.4, [147, 156, 110], 0.5, 0.5, 30, 4, 0.6).Finish(-15, 0.3),
        ["dark fire"] = () => new Sketch(1.8, 188).Air(0.004, 1.5, [190, 900, 130], 3.4, 0.6, 0.25, 0.4).Crackle(0.1, 1.1, 90, 500, 2600, 0.6)
            .Voice(0.1, 1.1, "uou", [98, 90, 70], 0.7, 0.7, 0.3, 0.6, 0.4).Finish(-14, 0.18),
        ["drained"] = () => new Sketch(1.6, 189).Glide(0.01, 1.1, [880, 660, 990, 330], 0.5, 0.75, 50, 8, 0.2)
            .Air(0, 1.2, [2800, 500], 1.1, 0.35, 0.88, 0, 0.8, -0.3).Strike(1.2, PILLOW, 0.5).Finish(-16, 0.15),
        ["curse"] = () => new Sketch(1.7, 190).Play(0.01, "trombone", "d3 ab3", 0, 0.8, 0.7)
            .Play(0.01, "celesta", "ab5 d5 g5 c#5", 0.16, 0.4, 0.6, 0.6).Voice(0.05, 1.1, "uou", [147, 139], 0.5, 0.8, 0.1, 0.7, 0.5)
            .Finish(-16, 0.25),
        ["wail"] = () => new Sketch(2.4, 191).Voice(0.01, 2, "oaiao", [392, 622, 587, 311], 1, 0.95, 0.05, 0.35, 0.35, -0.3)
            .Voice(0.08, 1.9, "oaeao", [370, 659, 554, 294], 0.8, 0.8, 0.05, 0.4, 0.4, 0.3).Finish(-14, 0.5, 2),
        ["summoned"] = () => new Sketch(1.7, 192).Strike(0.01, DRUM, 0.8).Air(0, 1, [160, 700], 2, 0.5, 0.85)
            .Play(0.3, "trombone", "d3 f3 ab3 b3", 0.11, 0.3, 0.8).Strike(0.95, PILLOW, 0.8).Air(0.95, 0.3, [1800, 600], 0.9, 0.8, 0.08)
            .Finish(-15, 0.2),
        ["ritual"] = () => new Sketch(2.3, 193).Each(0.01, 4, 0.3, (sketch, at, i) => sketch.Strike(at, DRUM, 0.6 + 0.08 * i))
            .Play(0.05, "voices", "d3 a3 eb4", 0, 1.5, 0.75).Finish(-15, 0.3, 1.4),

        // Stone creeps up, closes and is still. It is played at half speed.
        ["Sword1"] = () => new Sketch(1.9, 195).Crackle(0, 1, 150, 500, 3000, 0.6, true).Creak(0.05, 0.9, 90, 40, 12, DOOR_WOOD).Strike(1, BOULDER, 1)
            .Strike(1, ROCK, 1, 340).Strike(1.01, IRON, 0.3, 147).Finish(-14, 0.2).ForTempo(0.5),

        // Airmail: Duvo is folded, and takes off.
        ["Holy3"] = () => new Sketch(1.8, 196)
            .Each(0.01, 4, 0.19, (sketch, at, i) => sketch.Air(at, 0.07, [1600, 3400], 0.8, 0.8, 0.7, 0.6)
                .Air(at + 0.08, 0.08, [4400, 5800], 1, 0.4, 0.3, 0.4, -0.4, 0.4))
            .Play(0.1, "harp", "d4 f#4 a4 b4 d5 f#5 a5 b5 d6", 0.08, 0.7, 0.65).Play(0.6, "flute", "a5", 0.1, 0.6, 0.6, 0.5).Finish(-16, 0.2),
        ["Wind2"] = () => new Sketch(1.3, 197).Strike(0.004, PILLOW, 0.5).Air(0.004, 0.9, [500, 2200, 3600], 1.5, 0.4, 0.25, 0, -0.3, 0.5)
            .Each(0.12, 3, 0.16, (sketch, at, i) => sketch.Air(at, 0.1, [1100, 2600], 0.7, 0.7, 0.5, 0.5)).Finish(-17, 0.12).ForTempo(1.3),
    };
}
