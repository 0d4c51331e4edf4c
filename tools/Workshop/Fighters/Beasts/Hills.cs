/*
 * Draws four creatures and lists them in one table. Each drawing method takes a model and a step
 * number, adds shapes in one chain of calls and returns the model, so one method serves for every
 * step of its creature. Sway(step) and Breath(step) feed the turns and shifts, while plain
 * arithmetic moves single points: the llama's drop, at 24 + step * 5, stands at 24, 29 and 34 on
 * steps 0, 1 and 2. Order matters: a Turn or Sink is written before the shapes it is meant to
 * move, and Mark or Stripes after the part they name.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Anatomy;
using static Quillmere.Workshop.Fighters.Coats;
using static Quillmere.Workshop.Fighters.Gaze;

namespace Quillmere.Workshop.Fighters;

/// <summary>The bare hills of Umbrath.</summary>
internal static class Hills
{
    /// <summary>
    /// Every entry pairs a name with the drawing method itself, not with a finished model, so a new
    /// creature needs a method of the form (Model, int) returning a Model. The two numbers after
    /// the name go with the drawing: the goat's 60 and 54 match coordinates that reach 59 at the
    /// muzzle and 54 at the hoofs. The first two Face numbers lie near the eye, as with the llama's
    /// 42, 13 against an eye at 43, 13, so move them together. Beat is set for the heron alone; the
    /// others keep what Creature gives.
    /// </summary>
    public static readonly Creature[] All =
    [
        new("Rolling Badger", 50, 44, RollingBadger) { Face = (37, 23, 24), Shadow = 0.8f },
        new("Acid Llama", 54, 60, AcidLlama) { Face = (42, 13, 22), Shadow = 0.75f },
        new("Crying Heron", 56, 60, CryingHeron) { Face = (39, 12, 22), Shadow = 0.5f, Beat = 240 },
        new("Mountain Goat", 60, 54, MountainGoat) { Face = (47, 19, 28), Shadow = 0.8f },
    ];

    /// <summary>Tosses and turns, and has rolled itself up in the quilt.</summary>
    private static Model RollingBadger(Model badger, int step) => badger
        .Turn(22, 26, Sway(step) * 9)
        .Spikes(Grey, "8,32 3,35 1,30 2.6")
        .Shag(Grey, "5,25 10,12 22,7 34,12 39,25 34,38 22,43 10,38", "body", 0.05f, 2.6f)
        .Part(Red, "5,22 11,10 22,6 31,9! 26,19 25,31 27,42! 17,42 8,35", "quilt", 1, 0.05f)
        .Stripes(Brass, "18,4 8,22 16,46 2; 27,5 16,24 24,46 1.6; 3,19 16,14 32,19 1.6; 3,30 16,27 32,33 1.6", "quilt")
        .Tube(Paper, "31,9 2; 26,19 2.2; 25,31 2.2; 27,41 2", "hem")
        .Tube(Soot, "31,39 3; 38,40 2.6", "foot", 0.1f)
        .Balls(Soot, "32,14 2.8")
        .Part(Down, "28,22 32,15 39,15 44,22 50,28! 45,31 36,31 30,28", "head", 1, 0.15f)
        .Stripes(Soot, "30,17 39,21 48,29 4.2", "head")
        .Ball(Dark, 48.4f, 27.6f, 1.8f, 1.6f)
        .Eye(38, 22, 6)
        .Tube(Soot, "29,31 3; 35,34 2.6", "paw", 0.15f)
        .Fan(Paper, "37,33 36,36", "42,34 41,38", 2, 1, 0.2f, 0.3f);

    /// <summary>Chews lemons to stay awake, and thinks little of you.</summary>
    private static Model AcidLlama(Model llama, int step) => llama
        .Tube(Tan, "16,44 2.6; 17,52 1.7; 17,58 1.5", "far hind", -0.3f)
        .Tube(Tan, "34,44 2.4; 37,52 1.7; 38,58 1.5", "far fore", -0.3f)
        .Tube(Tan, "11,43 3; 8,52 1.8; 9,59 1.6", "hind")
        .Tube(Tan, "29,44 2.6; 29,52 1.8; 30,59 1.6", "fore")
        .Shag(Paper, "2,31 4,27 8,29 7,35", "tail", 0, 2)
        .Shag(Paper, "5,37 10,30 22,30 34,29 39,37 35,45 22,46 9,46", "body", 0, 2.6f)
        .Part(Wine, "13,29! 20,30 27,29! 27,41! 13,41!", "blanket", 0.6f, 0.1f)
        .Mark(Teal, "12,34! 28,34! 28,37! 12,37!", "blanket")
        .Balls(Brass, "14,42.6 1.4; 20,42.6 1.4; 26,42.6 1.4")
        .Turn(34, 34, Sway(step) * 2)
        .Shag(Paper, "29,34 31,22 33,13 41,13 41,24 40,36 34,39", "body", 0.1f, 2.4f)
        .Spikes(Tan, "40,9 42,4 40,0 1.8; 37,10 33,6 30,2 2")
        .Part(Tan, "35,13 38,8 44,8 48,11 53,13 52,17 44,18 38,18", "head", 1, 0.2f)
        .Shag(Paper, "35,9 39,5 45,7 42,10 37,12", "fringe", 0.2f, 1.8f)
        .Ball(Brass, 51, 19, 3, 2.2f)
        .Part(Tan, $"42,17 {49 + step % 2},{20 + step % 2}! 46,22 41,20", "jaw")
        .Lines(Tan, 0, "45,17 48,16.4 52,17; 51,13 51,14", "head")
        .Eye(43, 13, 6, Weary, "leaf3")
        .Balls("moss1 leaf3 leaf4 leaf5", $"51,{24 + step * 5} 1.4");

    /// <summary>Overtired, and on its last handkerchief.</summary>
    private static Model CryingHeron(Model heron, int step) => heron
        .Part(Ice, "14,58 22,56 36,56 44,58 36,60 22,60", "puddle", 0.4f)
        .Limb(Brass, "24,39 1.2; 23,48 1.2; 25,58 .9", "leg")
        .Limb(Brass, "27,39 1.2; 36,45 1.2; 28,49 .9", "raised leg", -0.1f)
        .Lines(Brass, 3, "21,58 31,58")
        .Sink(Breath(step))
        .Fan(Inky, "16,32 18,36", "2,40 4,45 9,46", 3, 2.6f)
        .Part(Down, "10,37 16,27 27,23 35,27 34,36 25,41", "body")
        .Fan(Blue, "27,29 25,33", "9,33 7,39 14,42", 4, 3)
        .Shag(Lilac, "16,29 24,24 30,28 27,34 19,35", "wing", 0.25f, 2.4f, Edge.Soft)
        .Turn(31, 28, Sway(step) * 3, Breath(step))
        .Tube(Down, "31,29 4; 37,23 2.8; 31,17 2.4; 31,11 2.4; 36,8 3", "body", 0.1f)
        .Spikes(Inky, "36,6 28,1 21,6 1.8; 35,7 28,5 24,11 1.4")
        .Spikes(Orange, "40,10 48,12 56,17 2.4")
        .Ball(Down, 37, 9, 5, 4.4f)
        .Eye(38, 9, 6, Weary, "water3")
        .Part(Pink, "49,14! 53,17! 53,25! 50,23! 46,26!", "handkerchief", 0.5f, 0.2f)
        .Balls(Ice, $"40,{14 + step * 2} 1.3; 42,{26 + step * 7} 1.5");

    /// <summary>Its own bell keeps it awake.</summary>
    private static Model MountainGoat(Model goat, int step) => goat
        .Tube(Grey, "18,38 3; 20,46 1.9; 20,52 1.7", "far hind", -0.2f)
        .Tube(Grey, $"37,38 3; 44,{42 - step % 2 * 2} 2; 42,{49 - step % 2 * 2} 1.7", "far fore", -0.1f)
        .Tube(Grey, "12,37 3.6; 8,46 2; 9,52 1.8", "hind", 0.1f)
        .Tube(Grey, "32,38 3; 32,46 2; 33,52 1.8", "fore", 0.1f)
        .Flat(Soot, 2, "7,51 11,51 13,54 6,54", "hoof")
        .Flat(Soot, 2, "31,51 35,51 37,54 30,54", "hoof")
        .Spikes(Down, $"8,27 3,25 {3 + Sway(step)},19 2.4")
        .Shag(Down, "5,31 10,24 22,22 32,16 41,20 42,32 36,42 22,40 9,41", "body", 0, 3.2f)
        .Grain(FUR, "body", 7)
        .Turn(40, 24, Sway(step) * 3, Breath(step))
        .Tube(Red, "38,21 1.4; 40,29 1.5; 44,32 1.4", "collar")
        .Part(Brass, $"42,32! 46,32! {49 + Sway(step)},39! {40 + Sway(step)},39!", "bell", bands: Form.Metal)
        .Spikes(Wood, "49,16 52,5 45,2 2.2", -0.2f)
        .Spikes(Down, "53,28 54,33 51,38 2.2")
        .Part(Down, "40,19 45,13 51,15 55,22 59,26 56,30 49,29 42,25", "head", 1, 0.15f)
        .Tube(Tan, "46,15 3.2; 42,6 3.2; 34,4 2.8; 29,10 2.4; 32,16 1.8; 37,15 .9", "horn", 0.05f)
        .Lines(Tan, 1, "42,12 47,10; 39,8 42,3; 35,7 34,1; 31,9 27,7; 32,13 28,15", "horn")
        .Ball(Pink, 57.6f, 25.6f, 1.4f, 1.2f)
        .Eye(49, 20.6f, 6, iris: "gold4");
}
