/*
 * Draws crabs, newts, an eel and a haunted lantern, with one shared body for the crabs and one for
 * the newts. MudCrab, GreatMudCrab and CrystalCrab hand Crab a shell tone and a function that adds
 * what grows on the back; ReedNewt and GreatReedNewt do the same with Newt, plus a belly tone. The
 * shared method decides when that function runs, and so which groups it may name: Crab calls it
 * after the shell exists, Newt before the body does. InkEel and Witchlight stand alone.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Anatomy;
using static Quillmere.Workshop.Fighters.Coats;
using static Quillmere.Workshop.Fighters.Gaze;

namespace Quillmere.Workshop.Fighters;

/// <summary>The shore of the mere, its bed, and Pelluna's harbour.</summary>
internal static class Shore
{
    /// <summary>
    /// Entries that share a body share its grid and Face: the crabs all have 50 by 42 and 23, 18,
    /// close to the eyes that Crab puts at 24, 15, and the newts have 40, 21 near an eye at 38, 18.
    /// Moving the eyes in Crab or Newt therefore means changing each of its entries. The great ones
    /// are set apart by Size and Beat and not by larger coordinates, so their decorations are
    /// written on the same grid as those of the small ones.
    /// </summary>
    public static readonly Creature[] All =
    [
        new("Mud Crab", 50, 42, MudCrab) { Face = (23, 18, 22), Shadow = 0.9f },
        new("Great Mud Crab", 50, 42, GreatMudCrab) { Face = (23, 18, 22), Shadow = 0.9f, Size = 1.35f, Beat = 260 },
        new("Crystal Crab", 50, 42, CrystalCrab) { Face = (23, 18, 22), Shadow = 0.9f, Size = 1.15f },
        new("Reed Newt", 50, 40, ReedNewt) { Face = (40, 21, 20), Shadow = 0.85f },
        new("Great Reed Newt", 50, 40, GreatReedNewt) { Face = (40, 21, 20), Shadow = 0.85f, Size = 1.35f, Beat = 240 },
        new("Ink Eel", 48, 50, InkEel) { Face = (35, 13, 22) },
        new("Harbour Witchlight", 38, 50, Witchlight) { Face = (20, 28, 22), Shadow = 0.45f, Beat = 150 },
    ];

    /// <summary>It has been in the mud so long that things grow on it.</summary>
    private static Model MudCrab(Model crab, int step) => Crab(crab, step, "rust0 rust1 rust2 rust3 rust4 rust5", back => back
        .Mark(Wood, "4,18 36,16 36,25 31,23 29,27 25,24 16,25 13,29 10,25 5,27", "shell")
        .Spikes(Green, "13,20 11,13 7,9 1.3; 15,19 14,12 15,6 1.3"));

    /// <summary>The inkwell that it moved into when it was small.</summary>
    private static Model GreatMudCrab(Model crab, int step) => Crab(crab, step, Lilac, back => back
        .Spikes(Paper, "12,11 8,5 2,1 2.4", 0.1f)
        .Part(Teal, "8,22! 6,15 10,12! 9,9! 15,8! 16,11! 20,13 20,20!", "inkwell", bands: Form.Metal)
        .Stripes(Dark, "12,19 12,24 11,29 1.6; 17,19 17,22 17,26 1.2", "shell")
        .Spots(Paper, "28,23 1.2; 31,26 1; 8,27 1", "shell"));

    /// <summary>
    /// The second crystal is laid down twice: first whole in shade 2, then a narrower shape in
    /// shade 4 that shares its first three points, which gives it a lit side. Edge.None keeps that
    /// inner shape from getting an edge of its own. The glint at 11, 7 is a cross of five cells on
    /// even steps and a single cell on odd ones.
    /// </summary>
    private static Model CrystalCrab(Model crab, int step) => Crab(crab, step, Blue, back => back
        .Flat(Purple, 3, "9,24 3,16 3,11 8,13 14,21", "crystal 1")
        .Flat(Ice, 2, "12,22 9,8 12,2 17,7 19,20", "crystal 2")
        .Flat(Ice, 4, "12,22 9,8 12,2 15,21", "crystal 2", Edge.None)
        .Sign("w=bone6", step % 2 == 0 ? ".w. www .w." : "w", 11, 7));

    /// <summary>One claw for fighting, and one for pointing things out.</summary>
    private static Model Crab(Model crab, int step, Tone shell, Func<Model, Model> back)
    {
        // The result of this chain is dropped and the code goes on with crab, so it relies on the
        // calls changing the model itself. The legs come before any Turn or Sink and stay planted
        // while the rest moves. Turn pivots at 33, 27, beside the start of the arm at 32, 27, so
        // arm and claw swing from the shoulder; the claw's upper tip also opens from x 45 on even
        // steps to 48 on odd ones. Sink then sets the breathing for the shell.
        crab.Limb(shell, "12,30 1.8; 4,31 1.5; 2,39 .8", "leg 1", -0.15f)
            .Limb(shell, "14,32 1.8; 9,35 1.5; 9,41 .8", "leg 2")
            .Limb(shell, "31,30 1.8; 40,33 1.5; 42,39 .8", "leg 3", -0.15f)
            .Limb(shell, "28,32 1.8; 34,35 1.5; 34,41 .8", "leg 4")
            .Turn(33, 27, Sway(step) * 5)
            .Limb(shell, "32,27 2.4; 40,25 2.6; 41,19 3", "arm")
            .Spikes(shell, $"43,15 50,11 {45 + step % 2 * 3},3 2.6")
            .Part(shell, "40,22 34,17 33,9 37,3 42,1! 40,7 42,12! 46,14 45,20", "claw", 1, 0.1f)
            .Sink(Breath(step))
            .Part(shell, "6,28! 10,21 21,18 32,21 36,28! 31,34 21,36 11,34", "shell", 1, 0.05f, folds: "8,28 21,30 35,28 1.6 -1.6")
            .Mark(Tan, "8,30 21,31 34,30 30,38 12,38", "shell");
        // The back goes on once "shell" exists, since two of the three callers mark or stripe that
        // group. Stalks, eyes, mouth and the small claw follow it, so a tall decoration cannot
        // come after the face in the chain. No new placement is set here, which leaves the
        // callers' parts breathing with the shell as long as they set none themselves.
        return back(crab)
            .Tube(shell, "21,23 1.2; 20,16 1.2", "stalk 1")
            .Tube(shell, "27,23 1.2; 28,16 1.2", "stalk 2")
            .Balls(shell, "20,15 3; 28,15 3")
            .Pair(24, 15, 8, 6)
            .Lines(shell, 0, "21,28 24,26.6 28,28", "shell")
            .Part(shell, "9,30 14,29 19,31 21,34! 17,34! 19,37! 13,37 9,34", "small claw", 1, 0.15f);
    }

    /// <summary>Its back is a bed of reeds, the only bed that it has.</summary>
    private static Model ReedNewt(Model newt, int step) => Newt(newt, step, Teal, Orange, back => back
        .Spikes(Green, "18,26 15,18 10,13 1.3; 25,24 27,16 31,11 1.3")
        .Lines(Moss, 4, "20,24 19,12; 23,24 24,8")
        .Tube(Hide, "19,14 1.5; 18.4,8 1.5", "bulrush 1")
        .Tube(Hide, "24,9 1.5; 24.6,3 1.5", "bulrush 2"));

    /// <summary>Down where the ink is, the reeds come up as quills.</summary>
    private static Model GreatReedNewt(Model newt, int step) => Newt(newt, step, Inky, Brass, back => back
        .Fan(Paper, "16,27 22,24 29,23", "8,12 17,3 28,5", 4, 2.2f, 0.1f)
        .Spikes(Pink, "35,19 31,15 31,10 1.6; 34,22 30,21 27,17 1.6"));

    /// <summary>
    /// The back function receives a model that holds only the two far legs, because its argument is
    /// built first and the body is chained onto what it returns. A back may therefore use groups of
    /// its own but cannot mark "body". The tail swings more towards its end: a Sway of 1 moves the
    /// last point by 2 and the one before it by 1. The throat swells with the breath, its last
    /// measure going from 2.6 at a Breath of 0 to 5 at a Breath of 1.
    /// </summary>
    private static Model Newt(Model newt, int step, Tone skin, Tone belly, Func<Model, Model> back) => back(newt
            .Tube(skin, "20,31 2.2; 22,35 1.7; 24,38 1.5", "far hind", -0.3f)
            .Tube(skin, "35,29 2.2; 40,33 1.7; 42,38 1.5", "far fore", -0.3f))
        .Tube(skin, $"35,24 5; 26,29 6; 15,30 5; 6,28 3.2; {3 + Sway(step)},21 2.2; {6 + Sway(step) * 2},15 .8", "body")
        .Mark(belly, "10,34 24,32 33,29 41,24 40,34 22,38", "body")
        .Spots(belly, "13,28 1.3; 19,27 1.5; 26,26 1.3; 6,25 1", "body")
        .Tube(skin, "16,31 3; 12,35 2; 13,38 1.6; 17,39 1.1", "hind", 0.1f)
        .Tube(skin, "31,29 2.6; 30,34 1.9; 32,38 1.6; 36,39 1.1", "fore", 0.1f)
        .Ball(belly, 40, 26, 5, 2.6f + Breath(step) * 2.4f)
        .Ball(skin, 44, 17, 2.6f, 2.8f)
        .Part(skin, "32,21 35,15 40,15 44,18 49,20 49,24 42,26 35,26", "head", 1, 0.12f)
        .Lines(skin, 0, "38,24 42,22.6 49,22.6", "head")
        .Eye(38, 18, 6, Weary, "gold4");

    /// <summary>Rears out of its own blot, and crackles.</summary>
    private static Model InkEel(Model eel, int step) => eel
        .Part(Inky, "2,46 10,42 26,41 42,43 46,47 34,50 12,50", "blot", 0.4f)
        .Tube(Lilac, $"10,46 3; 6,39 2.6; {6 + Sway(step) * 2},31 .8", "tail", -0.1f)
        .Turn(26, 46, Sway(step) * 3)
        .Fan(Teal, "25,38 18,28 18,16 29,8", "17,42 8,30 9,12 25,0", 9, 2.8f, 0.1f)
        .Tube(Lilac, "26,44 4.6; 28,37 5; 20,26 5; 21,15 4.8; 31,11 5", "body")
        .Stripes(Paper, "32,46 35,35 25,27 2.4; 25,28 22,18 33,15 2", "body")
        .Spots(Brass, "25,37 1.2; 20,30 1.2; 18,23 1.2; 19,16 1.2; 24,11 1.2", "body")
        .Part(Maw, "33,13! 45,13! 43,19! 33,18!", "mouth")
        .Part(Lilac, "29,14 35,17 45,19! 42,22 33,21", "jaw")
        .Part(Lilac, "27,9 33,5 41,7 47,12! 44,14 35,15 28,16", "head", 1, 0.15f)
        .Sign("w=bone6", "w.w.w.w ..w...w", 41, 15.6f)
        .Eye(36, 9.6f, 6, iris: "gold4")
        .Still()
        .Lines(Brass, 5, step % 2 == 0 ? "40,26! 37,30! 42,31! 38,37!" : "6,8! 3,13! 7,14! 3,20!");

    /// <summary>A ship's lantern that nobody needed, and what has moved into it.</summary>
    private static Model Witchlight(Model light, int step) => light
        .Sink(Breath(step) * -2)
        .Fire("teal1 teal2 teal3 teal4 teal5 teal6", "8,28 11,19 20,16 29,20 31,30 27,39 19,42 11,38",
            $"19,22 26,12 {18 + Sway(step) * 3},2 7; 12,28 4,21 {5 - Sway(step)},11 4.6; "
            + $"27,28 35,23 {33 + Sway(step)},13 4; 19,37 20,46 {11 - Sway(step)},47 4")
        .Turn(20, 14, Sway(step) * 5, Breath(step) * -2)
        .Fire("gold3 gold4 gold5 gold5 gold6 gold6", "12,22! 28,22! 27,36! 13,36!", group: "glass")
        .Tube(Brass, "11.6,22 .9; 12.6,36 .9", "bar 1")
        .Tube(Brass, "28.4,22 .9; 27.4,36 .9", "bar 2")
        .Part(Brass, "9,23! 15,17 20,14 25,17 31,23!", "roof", bands: Form.Metal)
        .Part(Brass, "11,35! 29,35! 27,39! 13,39!", "foot", bands: Form.Metal)
        .Pair(20.5f, 28, 7, 6, iris: "teal3")
        .Sign("k=gold1", ".kk. k..k", 21, 33);
}
