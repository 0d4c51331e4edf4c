/*
 * Draws a caped spider, a metal snake, a propped-open eye and two living candles, each from a
 * model and a step number. All holds the functions, and whoever runs one gets back the same kind
 * of model with the parts added. The spider's body comes from Underground.Spider, which calls back
 * into the lambda here for cape and collar, so a change to that shared body shows here too. The
 * other four are complete chains of their own, in which Sink, Turn and At place the calls that
 * come after them.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Anatomy;
using static Quillmere.Workshop.Fighters.Coats;
using static Quillmere.Workshop.Fighters.Gaze;

namespace Quillmere.Workshop.Fighters;

/// <summary>Where the leaves are so thick that it is always dusk.</summary>
internal static class RedWood
{
    /// <summary>
    /// One Tone, converted from the string when the class is initialised and shared by the
    /// serpent's tail, coils, neck, jaw and head, so a change of colour here reaches all of them
    /// together. Static fields are set in textual order, which means this one is ready before All
    /// is built.
    /// </summary>
    private static readonly Tone _silver = "night0 night2 stone3 stone4 stone5 stone6";

    /// <summary>
    /// Vampire Spider repeats the 50 by 38 grid and the Face of Pounce Spider in Underground,
    /// because both are drawn by the same Spider method; move its eyes and both entries need the
    /// new Face. Some motion here runs on step itself: the serpent's tongue is one short line on
    /// even steps and forks on odd ones, and the wisp's second drip ends at y 29 + step, one unit
    /// lower each time. In Staring Eye, the At for iris and pupil repeats the Breath(step) * -2 of
    /// the Sink before it and adds a sideways Sway, so the gaze wanders while its height stays with
    /// the eyeball.
    /// </summary>
    public static readonly Creature[] All =
    [
        new("Vampire Spider", 50, 38, VampireSpider) { Face = (35, 21, 22), Shadow = 0.9f, Size = 1.15f },
        new("Silver Serpent", 48, 50, SilverSerpent) { Face = (33, 12, 22), Shadow = 0.9f },
        new("Staring Eye", 46, 50, StaringEye) { Face = (25, 21, 30), Shadow = 0.5f },
        new("Candle Wisp", 38, 50, CandleWisp) { Face = (19, 25, 24), Shadow = 0.5f, Beat = 150 },
        new("Candle End", 28, 36, CandleEnd) { Face = (14, 22, 22), Shadow = 0.9f, Beat = 150 },
    ];

    /// <summary>Dresses for dinner.</summary>
    private static Model VampireSpider(Model spider, int step) => Underground.Spider(spider, step, "night0 night1 stone2 stone3 stone4 stone5", back => back
        .Part(Inky, "28,14 18,4 8,6 2,15 1,22! 6,19 9,24! 14,20 19,24! 24,21", "cape", 1, 0.1f, folds: "24,13 13,13 9,22 1.6 -2; 25,15 20,18 19,23 1.6 -2")
        .Flat(Red, 3, "27,22 21,5 29,10 34,4 37,10 44,6 40,18", "collar"));

    /// <summary>Came with the cutlery, and still wears its napkin ring.</summary>
    private static Model SilverSerpent(Model serpent, int step) => serpent
        .Tube(_silver, $"14,45 3.4; 5,42 2.4; {3 + Sway(step)},33 .8", "tail", -0.1f)
        .Tube(_silver, "11,44 4.6; 24,45.6 4.4; 38,43 4.6", "coil", bands: Form.Metal)
        .Tube(_silver, "34,37 4.2; 24,39 4.2; 14,37 4", "upper coil", bands: Form.Metal)
        .Grain(SCALES, "coil", 5)
        .Turn(22, 36, Sway(step) * 4)
        .Part(Purple, "23,5 14,8 11,16 17,26! 27,22 30,12", "hood", 0.6f)
        .Spots(Paper, "15.6,15 1.8", "hood")
        .Tube(_silver, "24,34 4; 26,28 3.8; 21,19 3.6; 23,10 3.6; 30,9 3.6", "neck", 0.1f, Form.Metal)
        .Tube(Brass, "22,29 1.6; 29,26.6 1.6", "ring", 0.1f, Form.Metal)
        .Part(Maw, "31,11! 42,11! 39,18! 31,15!", "mouth")
        .Part(_silver, "28,12 33,15 41,18! 38,20 31,18", "jaw")
        .Lines(Red, 3, step % 2 == 0 ? "35,14 42,15" : "35,14 44,15 47,13; 44,15 47,17")
        .Spikes(Paper, "40,11 41,14 40,16 1", 0.3f)
        .Part(_silver, "26,8 30,4 37,4 44,9 43,12! 34,12 28,14", "head", 1, 0.15f)
        .Eye(34, 8, 6, iris: "blood3");

    /// <summary>Its lid is propped open with a match.</summary>
    private static Model StaringEye(Model eye, int step) => eye
        .Sink(Breath(step) * -2)
        .Spikes(Purple, $"14,30 8,39 {12 + Sway(step) * 2},45 3; 30,32 36,38 {33 - Sway(step) * 2},45 2.6; 22,33 {24 - Sway(step) * 2},41 20,47 3.2", -0.1f)
        .Spikes(Purple, "10,17 2,14 2,6 3; 16,10 11,6 13,2 2.4; 33,11 40,9 41,3 2.4")
        .Ball(Purple, 23, 22, 17, 16, bands: Form.Cloth)
        .Part(Paper, "12,22 17,13 27,11 37,16 38,25 31,32 19,31", "white", 1, 0.25f)
        .Lines(Red, 3, "12,22 16,22 18,20; 16,22 18,25; 18,30 21,27; 29,32 29,29; 17,14 20,17", "white")
        .At(Sway(step) * 1.5f, Breath(step) * -2)
        .Ball(Orange, 29, 21, 6, 6.6f)
        .Ball(Dark, 30, 21, 2.6f, 4)
        .Sign("w=bone6", "ww w.", 27, 18)
        .Sink(Breath(step) * -2)
        .Part(Purple, "8,20! 12,10 23,6 35,9 41,17! 32,14 20,14", "lid", 1, 0.15f)
        .Lines(Purple, 1, "15,32 24,36 33,34")
        .Tube(Tan, "21,31 .9; 21,17 .9", "match", 0.2f)
        .Balls(Red, "21,15.6 1.7");

    /// <summary>Lit for a dinner at eight.</summary>
    private static Model CandleWisp(Model wisp, int step) => wisp
        .Sink(Breath(step) * -2)
        .Fire(Flame, "12,15 15,9 23,9 26,15 22,20 15,20",
            $"19,14 24,8 {18 + Sway(step) * 3},2 5; 14,16 9,13 {9 - Sway(step)},7 2.6; 24,16 29,13 {29 - Sway(step)},8 2.2")
        .Tube(Brass, "9,40 1.1; 3,37 1.1; 3,32 1.1; 7,33 1.1", "handle")
        .Part(Paper, "10,19! 18,21 28,18! 28,39! 10,39!", "wax", 0.9f, 0.1f)
        .Tube(Paper, "11,20 2; 9.6,25 1.5; 10,30 1.8", "drip 1", 0.2f)
        .Tube(Paper, $"27,20 1.8; 31,24 1.5; 33,{29 + step} 1.7", "drip 2", 0.1f)
        .Pair(20, 27, 8, 6)
        .Part(Maw, "17,35! 19,32 22,32 24,35!", "mouth")
        .Part(Brass, "4,38! 19,39 35,38! 30,43 22,44! 23,46! 15,46! 16,44! 8,43", "saucer", bands: Form.Metal);

    /// <summary>Company for the wurm, while it lasts.</summary>
    private static Model CandleEnd(Model end, int step) => end
        .Fire(Flame, "9,13 11,8 17,8 19,13 14,17", $"14,11 17,6 {13 + Sway(step) * 3},1 3.6")
        .Part(Ice, "5,16! 13,17 23,15! 23,29 27,33 22,35.6 6,35.6 1,33 5,29", "wax", 0.9f, 0.1f)
        .Mark(Blue, "3,13 25,12 25,22 22,19 12,19.6 9,20 7,26 4,24", "wax")
        .Pair(15.6f, 24, 7, 6, Wide)
        .Sign("k=blood1", step % 2 == 0 ? "kkk" : ".k. kkk", 16, 30);
}
