/*
 * Builds the models for a dog, a parcel, a potion and a biting envelope, each as one chain of
 * calls on the Model handed in. An entry in All pairs a name and a drawing size with a function
 * that takes a model and a step number and returns the model with its parts added. A part may
 * carry a group name such as "tail", and later calls use that name to put marks or lines on it, so
 * the part has to come first. Movement comes from putting Sway, Breath or step % 2 into
 * coordinates and turns. ButtonsAsleep stays outside All and ignores its step, so it holds one
 * pose.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Anatomy;
using static Quillmere.Workshop.Fighters.Coats;
using static Quillmere.Workshop.Fighters.Gaze;

namespace Quillmere.Workshop.Fighters;

/// <summary>What a carrier meets on a round: dogs, parcels, and paper that wants something.</summary>
internal static class Post
{
    private const string FRAGILE = "rrr.rr...r...rr.r.r...rrr r...r.r.r.r.r...r.r...r.. rr..rr..rrr.r.r.r.r...rr. "
        + "r...r.r.r.r.r.r.r.r...r.. r...r.r.r.r..rr.r.rrr.rrr";

    /// <summary>
    /// The two numbers after a name are the extent of the grid its function draws on, so the
    /// potion's coordinates keep close to 36 by 40. Face lies near the eyes and has to follow them
    /// if they move: Buttons has Face at 73, 27 and his Eye at 72, 22. The potion needs a lambda
    /// because Potion takes a third argument, the drink, and the lambda fixes it as Pink. It also
    /// sets no Beat, so it keeps whatever a Creature starts with. The private methods here are
    /// reached only through this table.
    /// </summary>
    public static readonly Creature[] All =
    [
        new("Buttons", 100, 86, Buttons) { Face = (73, 27, 46), Shadow = 0.9f, Beat = 150 },
        new("Fragile", 80, 78, Fragile) { Face = (42, 32, 46), Shadow = 0.8f, Beat = 110 },
        new("Floating Potion", 36, 40, (potion, step) => Potion(potion, step, Pink)) { Face = (18, 22, 24), Shadow = 0.4f },
        new("Return to Sender", 50, 50, ReturnToSender) { Face = (27, 21, 32), Shadow = 0.8f, Beat = 160 },
    ];

    /// <summary>Only ever seen on the map.</summary>
    public static readonly Creature ButtonsAsleep = new("Buttons asleep", 56, 48, (dog, _) => dog
        .Spikes(Hide, "10,42 3,44 1,36 3")
        .Tube(Hide, "18,34 3.4; 20,25 2.4; 17,21 2.4", "far hind", -0.25f)
        .Tube(Hide, "33,33 3; 35,24 2.4; 39,23 2.4", "far fore", -0.25f)
        .Shag(Hide, "7,40 12,31 24,27 36,30 42,38 37,46 14,46", "body", 0, 2)
        .Mark(Paper, "14,30 24,25 38,29 36,36 22,36", "body")
        .Tube(Hide, "14,38 5; 10,29 2.8; 7,24 2.8", "hind", 0.1f)
        .Spots(Inky, "6.6,23.6 3.6", "hind")
        .Tube(Hide, "30,38 3.8; 27,28 2.6; 30,23 2.6", "fore", 0.1f)
        .Spots(Inky, "30.6,22.6 3.4", "fore")
        .Tube(Red, "38,32 1.6; 38,44 1.6", "collar")
        .Part(Hide, "39,38 43,32 51,33 54,41 49,47 41,46", "head", 1, 0.1f)
        .Part(Paper, "43,34 45,27 51,25 55,29 53,37 47,38", "muzzle", 1, 0.1f)
        .Ball(Dark, 52.6f, 26.6f, 2.6f, 2)
        .Tube(Pink, "45,31 1.4; 42,29 1.5", "tongue")
        .Eye(48, 40, 6, Shut)
        .Spikes(Umber, "43,44 50,48 56,45 2.6"));

    /// <summary>The size of a cart, with a piece of the last postman's trousers. He has been in the ink.</summary>
    private static Model Buttons(Model dog, int step) => dog
        .Turn(18, 46, Sway(step) * 14)
        .Shag(Hide, "18,52 9,44 6,32 11,21 14,32 22,42", "tail", 0.05f)
        .Mark(Paper, "2,18 18,16 15,31 4,33", "tail")
        .Still()
        .Tube(Hide, "30,60 7; 33,72 4.6; 31,80 4; 37,81.6 3.4", "far hind", -0.3f)
        .Tube(Hide, "68,58 7; 75,70 5; 77,80 4.6; 84,81 3.8", "far fore", -0.25f)
        .Mark(Inky, "70,76 78,74 90,77 90,88 70,88", "far fore")
        .Sink(Breath(step))
        .Shag(Hide, "12,55 18,42 34,37 52,31 68,36 74,52 68,67 50,70 34,66 18,68", "body", 0, 3.6f)
        .Mark(Umber, "20,36 48,28 48,42 40,52 28,48", "body")
        .Grain(FUR, "body", 7)
        .Shag(Paper, "58,46 72,42 78,52 73,66 64,72 58,60", "bib", 0.05f, 3.2f)
        .Still()
        .Tube(Hide, "22,59 10; 19,71 5.6; 13,77 4; 14,82 3.8; 21,82.6 3.4", "hind", 0.05f)
        .Mark(Inky, "6,78 16,77 28,79 28,88 6,88", "hind")
        .Tube(Hide, "52,56 8.6; 51,69 6; 54,80 5.2; 62,82 4", "fore", 0.08f)
        .Mark(Inky, "44,75 50,77 54,73 58,77 70,77 70,88 44,88", "fore")
        .Lines(Inky, 0, "59,82 59,85; 63,82 63,85", "fore")
        .Turn(66, 42, Sway(step) * 2, Breath(step))
        .Tube(Red, "53,36 2.8; 61,47 3; 76,49 2.8", "collar")
        .Balls(Brass, "69,54 4")
        .Sign("k=gold1", "k.k ... k.k", 69, 54)
        .Spikes(Umber, "78,12 87,12 88,25 4.4", -0.1f)
        .Part(Maw, "70,33! 94,32! 91,44! 72,42!", "mouth")
        .Part(Paper, "68,37 78,42 92,41! 90,47 78,49 69,44", "jaw")
        .Part(Blue, $"82,38! 91,37! {96 + Sway(step)},52! 92,50! {89 + Sway(step)},57! 86,51! 83,53!", "trouser", 0.6f, 0.1f)
        .Stripes(Brass, "86,36 88,46 90,58 1.2", "trouser")
        .Part(Hide, "53,26 57,12 68,7 79,10 84,20 84,34 72,43 59,39", "head", 1, 0.1f, folds: "66,15 73,17 78,21 2 -2")
        .Mark(Paper, "74,6 79,8 86,20 80,26 77,17", "head")
        .Part(Paper, "72,30 78,23 88,21 97,24 98,33 92,38 83,37 76,42 71,38", "muzzle", 1, 0.1f)
        .Part(Dark, "90,22 97,21 100,25 96,29 91,26", "nose", 1, 0.2f, bands: Form.Hair)
        .Sign("k=bone3", "k..k. ..k..", 85, 31)
        .Spikes(Paper, "92,37 93,40 92,43 1.4; 80,39 81,42 80,44 1.3", 0.4f)
        .Eye(72, 22, 9)
        .Turn(62, 12, Sway(step) * 4, Breath(step))
        .Shag(Umber, "63,11 62,24 57,38 49,36 48,22 54,11", "ear", 0.1f, 2.6f);

    /// <summary>Afraid of being opened. It has a point: there are a good many in there.</summary>
    private static Model Fragile(Model parcel, int step) => parcel
        .Tube(Red, "26,64 2; 22,70 1.8; 25,75 1.8; 19,76 2", "far leg", -0.1f)
        .Tube(Red, "52,64 2; 56,70 1.8; 53,75 1.8; 61,76 2", "leg")
        .At(step % 2, 0)
        .Tube(Red, "62,48 1.8; 73,44 1.6; 75,34 1.6", "far arm")
        .Spikes(Red, "75,34 72,30 71,26 1.4; 75,34 77,30 79,27 1.4")
        .Flat(Wood, 2, "10,36 22,40 22,69 11,62", "side")
        .Flat(Maw, 1, "12,22 66,20 66,42 22,44 11,37", "inside")
        .Pair(45, 32, 15, 9, Wide, "water3")
        .Fan(Ice, "25,42 45,43 64,41", "24,35 45,39 65,33", 7, 2.2f, 0.2f, 0.1f)
        .Flat(Wood, 4, "22,41 67,40 66,67 22,69", "box")
        .Flat(Red, 3, "57,40 61,40 61,67.4 57,67.6", "box", Edge.None)
        .Flat(Paper, 4, "24,47 55,46 55,57 24,58", "label")
        .Sign("r=blood3", FRAGILE, 39.6f, 52)
        .Lines(Wood, 2, "25,66! 30,62! 33,65!; 44,63 52,63; 44,65 49,65", "box")
        .Sign("w=bone4", "w...w w...w .www. ..w.. ..w.. .www.", 16, 51)
        .Turn(10, 26, Breath(step) * -4)
        .Fan(Ice, "26,25 46,24 65,22", "26,31 46,26 66,30", 6, 2, 0.2f, 0.1f)
        .Flat(Wood, 2, "7,15 20,17 21,26 8,25", "lid side")
        .Flat(Wood, 5, "7,15 52,9 69,14 20,18", "lid top")
        .Flat(Wood, 4, "20,18 69,14 69,23 21,26", "lid")
        .Flat(Red, 3, "42,11 46,10.4 61,14.6 61,23.4 57,23.6 57,15.4", "lid", Edge.None)
        .Spikes(Red, "41,12 27,-2 23,12 4; 41,12 54,-2 58,9 4")
        .Balls(Red, "41,11 3.2")
        .At(step % 2, 0)
        .Tube(Red, "14,44 1.8; 4,39 1.6; 4,28 1.6; 11,22 2", "arm", 0.1f)
        .Balls(Ice, $"73,{14 + step * 2} 1.6");

    /// <summary>
    /// The drink is an argument, so one bottle can be filled with different tones. Wings flap on
    /// the parity of step: % and * bind before +, so 9 + step % 2 * 5 gives 9 on even steps and 14
    /// on odd ones, while the lower tips go from 20 to 23. The drink's surface tilts because Sway
    /// is added on the left and taken away on the right: a Sway of 1 gives 21 and 19, with the
    /// middle fixed at 18. Its outline reaches past the glass on both sides and is tied to the
    /// group "glass", so that part must be added before the mark.
    /// </summary>
    public static Model Potion(Model potion, int step, Tone drink) => potion
        .Sink(Breath(step) * -2)
        .Fan(Down, "11,20 11,22", $"2,{9 + step % 2 * 5} 1,{20 + step % 2 * 3}", 3, 2.2f)
        .Fan(Down, "25,20 25,22", $"34,{9 + step % 2 * 5} 35,{20 + step % 2 * 3}", 3, 2.2f)
        .Part(Wood, "14,3! 22,3! 21,9! 15,9!", "cork")
        .Part(Ice, "14,8! 22,8! 21,14 27,19 28,27 23,34 13,34 8,27 9,19 15,14", "glass", 1, 0.1f)
        .Mark(drink, $"6,{20 + Sway(step)} 18,20 30,{20 - Sway(step)} 30,38 6,38", "glass")
        .Stroke(Down, 5, "12,20 14,17", "glass")
        .Pair(19, 25, 8, 6, Wide, "water2");

    /// <summary>An envelope that bites, on a spring of red tape.</summary>
    private static Model ReturnToSender(Model trap, int step) => trap
        .Flat(Paper, 3, "8,46 34,44 42,49 12,50", "foot")
        .Limb(Red, $"24,46 1.6; 15,{43 + Breath(step)} 1.6; 30,{40 + Breath(step)} 1.6; 21,36 1.6", "spring")
        .Sink(Breath(step) * 2)
        .Flat(Maw, 2, "8,22 40,12 42,26", "mouth")
        .Fan(Down, "16,25 43,25", "17,21 44,18", 6, 2, 0.3f, 0.1f)
        .Flat(Paper, 3, "5,22 45,24 43,37 6,36", "envelope")
        .Lines(Paper, 1, "6,35! 17,27!; 43,36! 34,27!", "envelope")
        .Sign("r=blood3", "..r...... .rrrrrrr. rrrrrrrrr .rr....rr ..r...rr.", 25, 31)
        .Turn(6, 22, Breath(step) * 9, Breath(step) * 2)
        .Fan(Down, "17,18 44,10", "18,22 46,17", 6, 2, 0.3f, 0.1f)
        .Flat(Paper, 4, "5,22 6,9 32,1 47,10", "flap")
        .Stripes(Blue, "7,9 9,10 11,13 1.4; 19,5 21,6 23,8 1.4", "flap")
        .Stripes(Red, "13,7 15,8 17,10 1.4; 25,3 27,4 29,6 1.4", "flap")
        .Eye(31, 9.6f, 6, iris: "blood3");
}
