/*
 * Draws three hens from one shared bird. Hen picks the pose from hen.Sleeps: awake, it adds Legs
 * and uses the caller's shiver, flap and nod; roosting, it leaves the legs out, lowers the rest
 * and uses fixed angles. Both poses run Body, Wing and Head in that order, and the head's Turn is
 * still in force on return. Scarves and compresses chained after Hen therefore follow the head,
 * and a caller uses Still before adding something that should not, such as the stone egg.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Anatomy;
using static Quillmere.Workshop.Fighters.Coats;
using static Quillmere.Workshop.Fighters.Gaze;

namespace Quillmere.Workshop.Fighters;

/// <summary>Brenna's three. Hens roost at dusk, and until then they grow.</summary>
internal static class Hens
{
    /// <summary>How much lower she is without her legs.</summary>
    private const int ROOSTING = 14;

    /// <summary>
    /// The three share one canvas and one Face point, which sits beside the eye that Head draws at
    /// 65.6, 22, so moving that eye means changing all three entries. The drawing methods are used
    /// for sleep as well, since Hen reads the pose from the model.
    /// </summary>
    public static readonly Creature[] All =
    [
        new("Cold Hen", 88, 92, Cold) { Face = (64, 23, 36), Shadow = 0.75f, Beat = 90 },
        new("Sick Hen", 88, 92, Sick) { Face = (64, 23, 36), Shadow = 0.75f, Beat = 320 },
        new("Cross Hen", 88, 92, Furious) { Face = (64, 23, 36), Shadow = 0.75f, Size = 1.1f, Beat = 140 },
    ];

    /// <summary>Shivers in a scarf, with an icicle on her beak.</summary>
    private static Model Cold(Model hen, int step) => Hen(hen, step % 2, 0, Down, Ice, Blue, Wide, 8)
        .Spikes(Red, $"52,40 40,{34 + step % 2} 28,{38 - step % 2} 4.4")
        .Tube(Red, "49,37 4; 60,43 4.6; 71,40 3.6", "scarf")
        .Tube(Red, "64,45 3.6; 66,54 3.6; 65,62 3.8", "scarf end", 0.1f)
        .Stripes(Paper, "55,34 53,42 51,50 1.8; 63,36 62,44 61,50 1.8", "scarf")
        .Stripes(Paper, "58,52 66,52 76,52 1.6; 58,59 66,59 76,59 1.6", "scarf end")
        .Spikes(Ice, "81,27 81,32 81,39 1.7; 76,29 76,32 76,35 1.2", 0.3f)
        .Shag(Pink, "51,22 55,18 59,22 58,28 53,28", "earmuff", 0.1f, 1.8f);

    /// <summary>Green, spotted, and taking her temperature.</summary>
    private static Model Sick(Model hen, int step) => Hen(hen, 0, Breath(step) * 6 + 3, "moss0 moss2 moss3 moss4 moss5 moss6", Green, Purple, Weary, -14)
        .Spots(Purple, "56,26 1.4; 60,33 1.6; 54,36 1.3; 64,41 1.6; 57,44 1.2; 58,18 1.1", "neck")
        .Flat(Ice, 5, "75,26 85,30 84,35 74,30", "thermometer")
        .Lines(Red, 3, "76,28.6 82,31.6")
        .Sign("k=water1", "k.k.k", 81, 29)
        .Part(Paper, "53,16! 70,11! 71,16! 54,21!", "compress", 0.7f, 0.15f)
        .Still()
        .Spots(Purple, "60,58 2; 54,66 1.6; 64,52 1.4; 47,72 1.6", "body")
        .Balls("leaf1 leaf3 leaf4 leaf5", $"{78 + step},{16 - step * 4} {1.4f + step * 0.4f}");

    /// <summary>Her last egg was a stone, and she holds you responsible.</summary>
    private static Model Furious(Model hen, int step) =>
        Hen(hen, 0, Sway(step) * 5, "rust0 rust1 rust2 rust3 rust4 gold5", Teal, Red, Cross, 30 + step % 2 * 10)
        .Balls(Down, $"{78 + step},{13 - step * 2} {1.6f + step * 0.5f}")
        .Still()
        .Part(Grey, "66,85 68,77 73,73 78,77 80,85 77,91 69,91", "egg", 1, 0.1f)
        .Lines(Grey, 0, "72,74! 74,79! 71,82! 74,85!", "egg");

    /// <param name="nod">How far the head is bent, in degrees. What is drawn afterwards moves with it.</param>
    /// <param name="flap">How far the wing is raised.</param>
    private static Model Hen(Model hen, float shiver, float nod, Tone coat, Tone tail, Tone comb, Gaze gaze, float flap) => hen.Sleeps
        ? hen.Sink(ROOSTING).Body(coat, tail).Turn(50, 50, -8, ROOSTING).Wing(coat, tail).Turn(58, 46, 24, ROOSTING + 10).Head(coat, comb, gaze)
        : hen.Legs().At(shiver, 0).Body(coat, tail).Turn(50, 50, flap).Wing(coat, tail).Turn(58, 46, nod).Head(coat, comb, gaze);

    /// <summary>
    /// Runs before At(shiver, 0), so the feet stay put when the body shivers. The claws reach y 92,
    /// the full height of the canvas, and carry the name of their leg.
    /// </summary>
    private static Model Legs(this Model hen) => hen
        .Limb(Brass, "36,72 2.4; 32,81 2; 34,89 1.8", "far leg", -0.25f)
        .Spikes(Brass, "34,89 39,88 44,91 1.8; 34,89 30,89 27,91 1.4", -0.25f, "far leg")
        .Limb(Brass, "48,72 2.6; 47,81 2.2; 51,89 2", "leg")
        .Spikes(Brass, "51,89 57,87 63,91 2; 51,90 55,91 58,92 1.6; 51,89 47,89 43,92 1.5", 0, "leg");

    /// <summary>
    /// The tail feathers come first and the coat covers their roots. The name "body" is what the
    /// Sick Hen's later spots refer to.
    /// </summary>
    private static Model Body(this Model hen, Tone coat, Tone tail) => hen
        .Spikes(tail, "26,46 28,12 12,8 5.6; 24,48 16,16 2,22 5.6; 22,52 6,30 1,42 5; 22,56 8,46 4,58 4")
        .Shag(coat, "15,50 20,38 32,42 46,38 62,38 71,50 67,66 54,76 36,77 22,67", "body", 0, 3.4f)
        .Grain(SCALES, "body");

    /// <summary>
    /// Holds no angle of its own: the caller's Turn round 50, 50 sets it. The Cross Hen passes 30
    /// on even steps and 40 on odd ones, and a roosting hen gets -8.
    /// </summary>
    private static Model Wing(this Model hen, Tone coat, Tone tail) => hen
        .Fan(tail, "42,50 44,62", "19,50 20,60 28,70", 5, 3.8f)
        .Shag(coat, "32,50 42,44 53,48 54,58 45,65 34,61", "wing", 0.15f);

    /// <summary>
    /// Has to stay last, because what callers add next moves with it. When roosting it drops by
    /// ROOSTING + 10, which is 24, so the head sinks 10 further than the body. The name "neck" must
    /// remain for the Sick Hen's spots.
    /// </summary>
    private static Model Head(this Model hen, Tone coat, Tone comb, Gaze gaze) => hen
        .Balls(comb, "54,12 4; 60,7.6 5; 67,7 4.6; 72,11.6 3.6")
        .Shag(coat, "48,40 52,24 56,14 65,11 73,16 74,27 71,38 70,48 58,50", "neck", 0.1f)
        .Part(comb, "69,29 75,29 76,37 72,41 68,36", "wattle")
        .Part(Brass, "72,26! 81,29! 77,31 72,30!", "lower beak", lift: -0.15f)
        .Part(Brass, "71,19! 78,20 84,27! 72,27!", "beak", 1, 0.1f)
        .Spots(comb, "66,22 6", "neck")
        .Eye(65.6f, 22, 9, gaze, "gold4");
}
