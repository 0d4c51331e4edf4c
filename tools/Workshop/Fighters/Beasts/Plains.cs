/*
 * Draws four creatures and lists them in a table. The skunk, lily and wolf are each one chain on
 * the model passed in; in the skunk and wolf, Still ends the tail's swing before the body is
 * drawn. CadmiaWasp builds on Meadow.Wasp and reads from the inside out: its argument is worked
 * out first, so nib, drop and far arm are added before the shared wings, tail and head, and the
 * near arm and eye come last. Terms in the plain step drift one way: the skunk's first puff goes
 * from 36,13 on step 0 to 38,9 on step 2.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Anatomy;
using static Quillmere.Workshop.Fighters.Coats;
using static Quillmere.Workshop.Fighters.Gaze;

namespace Quillmere.Workshop.Fighters;

/// <summary>The plains round Norwick, and the thicket behind them.</summary>
internal static class Plains
{
    /// <summary>
    /// The first two Face numbers sit close to the eye in the drawing, such as 40, 31 for the skunk
    /// against an eye at 40,31.6, so a moved head needs a new Face. Cadmia Wasp's head comes from
    /// Meadow.Wasp, so an edit there reaches this entry too. It alone sets Body, whose last number
    /// is 43 where the entry itself has 50: the nib's tip at 44 and the falling drop, at 45, 45.7
    /// and 46.4 on steps 0, 1 and 2, lie below that. If the sting is redrawn, check both numbers
    /// against it.
    /// </summary>
    public static readonly Creature[] All =
    [
        new("Niro Skunk", 50, 48, NiroSkunk) { Face = (40, 31, 20), Shadow = 0.8f },
        new("Spitting Lily", 48, 50, SpittingLily) { Face = (31, 16, 28), Shadow = 0.75f },
        new("Plains Wolf", 64, 48, PlainsWolf) { Face = (52, 18, 24), Shadow = 0.85f },
        // It charges in the air, and another may fly before it.
        new("Cadmia Wasp", 44, 50, CadmiaWasp) { Face = (31, 16, 20), Shadow = 0.45f, Beat = 110, Body = new(0, 0, 44, 43) },
    ];

    /// <summary>Wears a clothes peg: it can't stand it either.</summary>
    private static Model NiroSkunk(Model skunk, int step) => skunk
        .Balls("moss1 moss3 moss4 moss5", $"{36 + step},{13 - step * 2} {3 - step * 0.4f}; {41 + step},{17 - step * 2} 1.6")
        .Tube(Soot, "20,39 2.6; 21,46 1.9", "far hind", -0.2f)
        .Tube(Soot, "35,39 2.4; 38,46 1.8", "far fore", -0.2f)
        .Turn(14, 34, Sway(step) * 4)
        .Shag(Soot, "12,36 5,27 4,14 10,5 20,2 29,6 30,14 24,14 19,17 18,25 20,32", "tail", 0.15f)
        .Stripes(Down, "14,35 2,8 20,6 3.6; 14,9 24,2 28,12 3", "tail")
        .Still()
        .Shag(Soot, "10,36 14,29 24,27 34,29 37,37 31,42 16,42", "body", 0.15f, 2.2f)
        .Stripes(Down, "36,30 22,27 10,35 2.8", "body")
        .Tube(Soot, "15,38 4; 13,44 2.2; 16,46.4 1.7", "hind", 0.2f)
        .Tube(Soot, "30,38 2.8; 30,44 2; 33,46.4 1.7", "fore", 0.2f)
        .Sink(Breath(step))
        .Part(Inky, "32,30 36,25 42,26 45,31 50,34! 46,37 38,38 33,36", "head", 1, 0.1f)
        .Stripes(Down, "34,25 43,24 47,32 2", "head")
        .Balls(Inky, "34,26 2.6")
        .Eye(40, 31.6f, 6, Weary)
        .Flat(Tan, 4, "45,36 44,25 46,25 47,30 48,25 50,25 48,36", "peg");

    /// <summary>Lilies shut at night. This one has had its mouth open for a century.</summary>
    private static Model SpittingLily(Model lily, int step) => lily
        .Spikes(Green, "21,47 9,34 1,41 4; 24,47 36,35 45,41 4", -0.1f)
        .Tube(Green, $"22,47 3; 18,38 2.4; {14 + Sway(step)},27 2.2; {17 + Sway(step)},18 2.4; 24,16 3", "stalk")
        .Spikes(Green, $"18,37 26,29 34,{33 + Sway(step)} 2.8; 16,31 9,23 3,{25 - Sway(step)} 2.6; 21,48 13,43 8,49 3; 23,48 31,43 37,49 3", 0.15f)
        .Turn(18, 20, Sway(step) * 5)
        .Spikes(Pink, "28,12 26,3 17,2 4; 33,11 38,2 45,4 3.8; 28,21 26,29 19,30 3.6; 33,21 38,29 44,28 3.6")
        .Part(Paper, "19,16 24,10 32,8 41,7! 41,16 41,25! 32,24 24,22", "cup", 1, 0.15f)
        .Mark(Green, "16,10 22,11 25,14! 22,16! 25,19! 21,23 16,22", "cup")
        .Spots(Pink, "28,21 1; 32,21.6 1; 35,10 1", "cup")
        .Part(Pink, "36,16 38,8 42,6 45,16 42,26 38,24", "lip", 1, 0.2f)
        .Ball(Maw, 41.4f, 16, 2.2f, 6)
        .Lines(Brass, 4, "41,15 45,13 47,11; 41,17 47,17")
        .Eye(30, 14.6f, 6, iris: "leaf3")
        .Balls("moss1 moss3 moss4 moss5", $"43,{23 + step * 4} 1.6");

    /// <summary>Has never had a moon to howl at, and has a sore throat from practising.</summary>
    private static Model PlainsWolf(Model wolf, int step) => wolf
        .Turn(15, 23, Sway(step) * 6)
        .Shag(Grey, "15,20 16,25 11,29 8,36 3,38 3,29 8,22", "tail", -0.05f, 2.2f)
        .Still()
        .Tube(Grey, "22,27 4; 24,35 2.4; 21,40 1.7; 23,45 1.6; 26,45.6 1.4", "far hind", -0.3f)
        .Tube(Grey, "42,28 3.4; 46,37 2; 49,44 1.6; 52,45.6 1.4", "far fore", -0.3f)
        .Shag(Grey, "13,23 19,18 29,17 39,14 46,21 44,32 35,33 26,29 17,30", "body", 0.05f, 2.4f)
        .Mark(Inky, "10,16 40,10 38,21! 34,19! 31,24! 27,20! 23,24! 19,21! 12,24", "body")
        .Tube(Grey, "18,26 5; 17,34 2.8; 12,39 1.8; 12,46 1.7; 16,46.6 1.4", "hind", 0.1f)
        .Tube(Grey, "38,27 4.2; 37,36 2.4; 39,45 1.8; 43,46.6 1.5", "fore", 0.1f)
        .Sink(Breath(step))
        .Shag(Down, "37,15 44,11 50,17 50,27 44,32 38,25", "ruff")
        .Tube(Red, "41,15 2; 43,23 2.4; 49,26 2", "scarf")
        .Spikes(Red, $"42,21 36,{19 + Sway(step)} 30,{23 + Sway(step)} 2.2")
        .Spikes(Grey, "52,13 54,8 53,3 2.4", -0.2f)
        .Part(Maw, "52,20! 62,20! 59,26! 51,23!", "mouth")
        .Part(Down, "48,21 53,24 61,26! 58,28 51,26", "jaw")
        .Part(Grey, "44,16 47,11 53,11 57,15 63,17 63,21! 54,22 47,23", "head", 1, 0.2f)
        .Mark(Down, "46,20 55,19 64,19 64,24 46,25", "head")
        .Spikes(Grey, "47,14 45,8 45,2 3", 0.15f)
        .Ball(Dark, 62.4f, 17.6f, 1.6f, 1.5f)
        .Sign("w=bone6", "w.w.w.w w.....w", 58, 22.6f)
        .Eye(53, 15.6f, 6, iris: "gold4");

    /// <summary>Its sting is a pen, and dripping.</summary>
    private static Model CadmiaWasp(Model wasp, int step) => Meadow.Wasp(wasp.Sink(Breath(step))
            .Part(Steel, "7,35! 13,33! 18,37 25,44! 15,42 10,40", "nib", bands: Form.Metal)
            .Lines(Steel, 0, "14,38 24,43.6", "nib")
            .Balls(Red, $"25.6,{45 + step * 0.7f} 1")
            .Limb(Soot, "26,23 1; 33,28 .9; 40,25 .6", "far arm"), step, Orange)
        .Spikes(Red, "29,12 26,7 27,2 1.8; 32,11 32,7 34,4 1.4")
        .Spikes(Paper, "36,21 41,22 40,27 1.3; 32,22 32,27 37,28 1.3")
        .Limb(Soot, "24,23 1.1; 26,31 1; 33,33 .6", "arm", 0.2f)
        .Eye(32.6f, 16, 6, iris: "blood3");
}
