/*
 * Draws the hawks and bears of the gully from two shared bodies and lists them in All. Hawk takes
 * its colours as arguments, and the drawing method Bear also takes a gaze and an optional coat
 * callback, so a variant is mostly a choice of tones plus a few extras. Extras for a bear's body
 * go into the callback, which runs before the near arm and the head exist; extras for the head are
 * chained onto the result. The cub and the sleeping Old Grumble are drawn from scratch. Sink and
 * Turn move what follows them, and Still ends that movement.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Anatomy;
using static Quillmere.Workshop.Fighters.Coats;
using static Quillmere.Workshop.Fighters.Gaze;

namespace Quillmere.Workshop.Fighters;

/// <summary>Dian's Gully, and every other place where bears have a headache.</summary>
internal static class Gully
{
    /// <summary>
    /// The young hawk needs a lambda because Hawk wants two tones besides the model and the step,
    /// while OldHawk already has the shape of a drawing method. Old Grumble is copied from the
    /// common bear with three changes: Size goes from 0.88 to 1.6, Beat from 240 to 280, and Asleep
    /// gets a picture of its own. That picture takes no step, so it does not vary with one. Its
    /// head is written high up and lowered by Sink(39), which brings the muzzle's lowest point from
    /// y 28 to 67, just inside the height of 68.
    /// </summary>
    public static readonly Creature[] All =
    [
        new("Gully Hawk", 50, 50, (hawk, step) => Hawk(hawk, step, Hide, Tan)) { Face = (39, 21, 20), Shadow = 0.45f, Beat = 150 },
        new("Old Gully Hawk", 50, 50, OldHawk) { Face = (39, 21, 20), Shadow = 0.45f, Size = 1.2f },
        new("Bear Cub", 40, 42, Cub) { Face = (24, 14, 24), Shadow = 0.8f },
        Bear("Its Mother", Mother),
        Bear("Red Bear", RedBear),
        Bear("Green Bear", GreenBear),
        Bear("Pale Bear", PaleBear),
        Bear("Patchwork Bear", PatchworkBear),
        Bear("Old Grumble", OldGrumble) with { Size = 1.6f, Beat = 280, Asleep = GrumbleAsleep },
    ];

    /// <summary>
    /// Gives the bears one set of measurements, so the Face point at 43, 17 fits them all only
    /// while the shared drawing keeps its eye near 43, 15. Whoever moves the head there has to move
    /// this point too. The name Bear is overloaded: this one takes a name and a drawing method and
    /// makes a list entry, the other takes a model and draws. A bear that differs, like Old
    /// Grumble, changes its copy using a with expression and leaves the others alone.
    /// </summary>
    private static Creature Bear(string name, Func<Model, int, Model> draw) =>
        new(name, 62, 68, draw) { Face = (43, 17, 28), Size = 0.88f, Shadow = 0.85f, Beat = 240 };

    /// <summary>Can't see the mice any more without them.</summary>
    private static Model OldHawk(Model hawk, int step) => Hawk(hawk, step, Grey, Down)
        .Spikes(Down, "41,17 36,13 30,13 1.6", 0.2f)
        .Lines(Brass, 4, "36,20 39,17 43,20 40,24 36,21; 37,23 35,28 37,31");

    /// <summary>The wind of the gully has frozen the tips of its wings.</summary>
    private static Model Hawk(Model hawk, int step, Tone coat, Tone breast) => hawk
        .Turn(31, 24, Breath(step) * -8, -Breath(step) * 2)
        .Fan(coat, "26,24 29,22", "17,4 23,2 29,5", 3, 3, -0.3f)
        .Sink(-Breath(step) * 2)
        .Fan(coat, "22,33 23,35", "7,37 9,43 16,46", 4, 2.6f, -0.1f)
        .Tube(Brass, "31,35 1.4; 38,39 1.2", "far leg", -0.2f)
        .Spikes(Soot, "38,39 42,37 43,41 1; 38,39 40,42 39,44 1")
        .Shag(breast, "20,32 25,24 34,20 39,26 35,34 27,38", "body", 0.05f, 2)
        .Grain("-.-\n.-.", "body", 4)
        .Tube(Brass, "28,37 1.6; 32,42 1.3", "leg")
        .Spikes(Soot, "32,42 36,41 37,45 1; 32,42 33,45 31,47 1")
        .Shag(coat, "32,20 36,15 42,16 45,20 42,26 35,26", "head", 0.15f, 2)
        .Mark(breast, "37,23 46,21 44,28 36,28", "head")
        .Part(Brass, "43,18! 48,19 50,23 48,27! 46,24 43,23!", "beak")
        .Eye(39.6f, 20, 6, iris: "gold4")
        .Turn(28, 27, Breath(step) * -26, -Breath(step) * 2)
        .Fan(Ice, "19,29 20,16", "4,27 2,14 10,2", 6, 2.6f)
        .Fan(coat, "24,30 21,15", "9,28 7,16 12,6", 6, 2.8f)
        .Shag(coat, "18,11 25,16 31,26 27,31 20,25", "wing", 0.2f, 2.4f, Edge.Soft);

    /// <summary>Up long past its bedtime, with its blanket.</summary>
    private static Model Cub(Model cub, int step) => cub
        .Part(Ice, "9,26! 12,32 11,41! 0,41! 4,35", "blanket", folds: "9,28 6,40 1.4 -1.6")
        .Tube(Hide, "17,34 4; 15,39 3", "far leg", -0.2f)
        .Tube(Hide, "15,23 3; 9,27 2.4", "far arm", -0.1f)
        .Shag(Hide, "12,29 16,20 26,20 30,29 27,37 15,37", "body", 0, 2)
        .Spots(Tan, "24,30 5.4", "body")
        .Tube(Hide, $"24,35 3.6; 27,{39 - step % 2 * 2} 2.8; 30,{39.6f - step % 2 * 2} 2.2", "leg", 0.05f)
        .Sink(Breath(step))
        .Balls(Hide, "15,5 3.8; 29,4 3.4")
        .Shag(Hide, "13,13 16,6 24,4 32,8 33,16 28,22 17,21", "head", 0.12f, 2)
        .Part(Tan, "26,15 31,12 37,14 36,19 29,21", "muzzle", 1, 0.1f)
        .Ball(Dark, 35.6f, 14, 2, 1.6f)
        .Lines(Tan, 0, "29,19 32,17.6 35,18", "muzzle")
        .Eye(24, 12, 6)
        .Tube(Hide, "22,25 3; 29,27 2.6; 33,24 2.6", "arm", 0.15f);

    /// <summary>With a wet cloth round her head.</summary>
    private static Model Mother(Model bear, int step) => Bear(bear, step, Hide, Tan, Cross)
        .Tube(Ice, "31,12 2; 40,8 2.2; 49,9 1.8", "cloth")
        .Spikes(Ice, "31,12 25,10 21,14 2.2; 31,12 27,15 27,20 2");

    /// <summary>The Great Bear's relations wear their stars.</summary>
    private static Model RedBear(Model bear, int step) => Bear(bear, step, "rust0 rust1 rust2 rust3 rust4 rust5", Brass, Cross, coat => coat
        .Lines(Brass, 4, "14,30! 19,35! 17,42! 11,44! 12,51! 19,50! 17,42!", "body")
        .Sign("w=gold6", ".w. www .w.", 14, 30)
        .Sign("w=gold6", ".w. www .w.", 17, 42)
        .Sign("w=gold6", ".w. www .w.", 12, 51));

    /// <summary>Stood still for a decade once, hoping.</summary>
    private static Model GreenBear(Model bear, int step) => Bear(bear, step, Moss, Paper, Weary, coat => coat
        .Tube(Paper, "17,22 1.5; 14,16 1.4", "stem")
        .Part(Red, "7,18! 9,12 15,10 20,13! 14,16", "toadstool")
        .Spots(Paper, "11,14 1.2; 16,12.6 1", "toadstool")
        .Fan(Green, "11,32 18,22 29,18", "6,40 14,33 26,28", 6, 3, 0.2f, 0.4f));

    /// <summary>Ready for bed.</summary>
    private static Model PaleBear(Model bear, int step) => Bear(bear, step, Down, Paper, Weary)
        .Spikes(Blue, $"41,8 26,-2 {19 + Sway(step)},13 6")
        .Balls(Brass, $"{19 + Sway(step)},13 2.4")
        .Tube(Brass, "32,11 1.8; 40,8 1.8; 48,8.6 1.6", "rim");

    /// <summary>Somebody used to take it to bed.</summary>
    private static Model PatchworkBear(Model bear, int step) => Bear(bear, step, Purple, Pink, Wide, coat => coat
            .Mark(Teal, "4,26! 21,28! 19,42! 4,42!", "body")
            .Mark(Brass, "4,42! 19,42! 25,44! 24,60! 4,60!", "body")
            .Lines(Paper, 4, "10,40 10,44; 14,40 14,44; 18,40 18,44; 18,32 22,32; 18,36 22,36; 22,48 26,48", "body")
            .Balls(Down, "13,25 2.6; 16,22 2.2"))
        .Mark(Orange, "26,4! 38,4! 35,30! 26,30!", "head")
        .Lines(Paper, 4, "35,11 39,11; 34,20 38,20; 34,24 37,24", "head");

    /// <summary>A hundred years of headache, under a bag of ice that has long been tepid.</summary>
    private static Model OldGrumble(Model bear, int step) => Bear(bear, step, Umber, Grey, Cross, coat => coat
            .Shag(Grey, "11,29 18,20 29,17 32,24 24,30 16,34", "mantle", 0.1f, 3.2f, Edge.Soft)
            .Grain(FUR, "mantle")
            .Lines(Pink, 3, "11,43 16,50; 14,42 19,49; 17,41 21,47", "body"))
        .Part(Blue, "31,10 33,4 40,2 47,4 49,9 41,9", "ice bag", 1, 0.1f, folds: "40,2 35,9 1 -1.4; 40,2 45,8 1 -1.4")
        .Part(Steel, "38,0! 43,0! 42.6,3! 38.4,3!", "stopper")
        .Tube(Paper, "34,9 1.3; 35,19 1.5; 40,27 1.3", "bandage")
        .Spikes(Down, "47,14 42,11 38,11 1.3", 0.2f)
        .Lines(Red, 4, step % 2 == 0 ? "53,7 56,3; 55,10 60,8; 50,4 51,1" : "");

    /// <summary>On his belly, with both paws over his ears.</summary>
    private static Model GrumbleAsleep(Model bear) => bear
        .Shag(Umber, "2,58 6,46 18,39 32,41 42,50 40,65 22,67 6,66", "body", 0, 3.2f)
        .Shag(Grey, "16,42 24,37 34,41 34,48 24,50", "mantle", 0.1f, 3.2f, Edge.Soft)
        .Tube(Umber, "11,59 6.6; 14,64 3.6; 21,65.4 2.6", "leg", 0.05f)
        .Tube(Umber, "52,56 4; 53,48 3.6", "far arm", -0.15f)
        .Sink(39)
        .Shag(Umber, "32,17 35,9 43,6 51,10 53,19 48,27 37,27", "head", 0.15f, 2.4f)
        .Part(Grey, "46,22 51,18 59,19 60,25 53,28 47,27", "muzzle", 1, 0.1f)
        .Ball(Dark, 58, 20, 2.4f, 1.9f)
        .Lines(Grey, 4, "42,16 44,18 47,18 49,16")
        .Part(Blue, "37,9 39,3 45,1 51,4 52,9 45,9", "ice bag", 1, 0.1f)
        .Still()
        .Tube(Umber, "26,53 6; 30,63 4.6; 36,52 4.4", "arm", 0.2f)
        .Fan(Paper, "35,49 39,51", "36,44 42,47", 3, 1.2f, 0.2f, 0.3f);

    /// <summary>On its hind legs, with a paw raised.</summary>
    private static Model Bear(Model bear, int step, Tone fur, Tone bib, Gaze gaze, Func<Model, Model>? coat = null)
    {
        // The result of this chain is dropped and the method goes on with bear itself, so it
        // relies on the calls changing the model in place. The order decides what moves. The far
        // leg comes before any movement, and Still comes before the near leg, so both feet stay
        // planted while the body between them breathes. The toes reach y 68, the full height given
        // to a bear, and leave no room below. The last Sink brings the breathing back for the coat
        // and the near arm.
        bear.Tube(fur, "36,52 7; 40,60 5; 40,64 3.6; 46,64.6 2.6", "far leg", -0.25f)
            .Turn(42, 32, Sway(step) * 5)
            .Tube(fur, "40,33 5.6; 51,37 4.4; 56,31 4", "far arm", -0.15f)
            .Fan(Paper, "54,28 59,30", "55,23 62,26", 3, 1.1f, 0.1f, 0.3f)
            .Sink(Breath(step))
            .Shag(fur, "8,47 10,32 18,22 31,18 42,26 47,41 44,54 32,60 15,58", "body", 0, 3.2f)
            .Mark(bib, "34,29 44,28 50,42 45,56 35,57 31,44", "body")
            .Grain(FUR, "body", 7)
            .Still()
            .Tube(fur, "20,54 7.6; 19,61 5; 19,64.6 3.4; 26,65.4 2.6", "leg", 0.05f)
            .Fan(Paper, "26,64 27,66.6", "31,65 31,68", 2, 1, 0.2f, 0.3f)
            .Sink(Breath(step));
        // Without a coat the callback is null and the chain simply goes on with bear. A coat can
        // decorate "body", which exists by now, but not "head", which is drawn further down; that
        // is why PatchworkBear marks its body inside the callback and its head after the call. The
        // Turn round 38, 24 starts the movement of the head and is still in force on return, so
        // the wet cloth, the nightcap and the ice bag that callers add nod along with it.
        return (coat?.Invoke(bear) ?? bear)
            .Tube(fur, "27,31 6.4; 28,42 5; 36,46 4.4", "arm", 0.12f)
            .Fan(Paper, "39,43 38,49", "45,45 43,53", 3, 1.2f, 0.2f, 0.3f)
            .Turn(38, 24, Sway(step) * 2, Breath(step) * 1.6f)
            .Balls(fur, "46,6.6 3.4; 32,8 4")
            .Shag(fur, "30,17 33,9 41,6 49,10 51,19 46,27 35,27", "head", 0.15f, 2.4f)
            .Part(Maw, "45,21! 56,20! 54,26! 45,26!", "mouth")
            .Part(bib, "42,23 47,25 55,25.6! 52,29 45,28", "jaw")
            .Part(bib, "44,18 49,14 57,15 58,20 51,22 45,23", "muzzle", 1, 0.1f)
            .Ball(Dark, 56, 16, 2.4f, 1.9f)
            .Spikes(Paper, "53,21 53.6,23 53,25 .9; 48,22 48.6,24 48,25 .8", 0.4f)
            .Eye(43, 15, 6, gaze);
    }
}
