/*
 * Builds the pictures of the restless dead and lists them in All, where an entry joins a
 * creature's measurements to the method that draws it. A drawing method takes a model and a step
 * number and chains shapes onto the model. Names such as "cloak" or "hymnal" are how a later Mark,
 * Grain or Stripes finds the part it decorates, so the part has to be drawn first. Sink and Turn
 * move what is drawn after them, and each figure begins by sinking with its breath, which makes it
 * hover. The two Ostrey figures share Sheet and dress it differently.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Anatomy;
using static Quillmere.Workshop.Fighters.Coats;
using static Quillmere.Workshop.Fighters.Gaze;

namespace Quillmere.Workshop.Fighters;

/// <summary>Those whom not even dying has put to sleep.</summary>
internal static class Ghosts
{
    /// <summary>
    /// Each string lists six palette names by position, and the last name stands twice, so the two
    /// final shades are the same. Several ghosts share these tones: _frost is the whole sheet of
    /// the Ostrey Ghost but also the Banshee's face and the fingers of the Unkept Promise, while
    /// _mist makes the Choir's sheet, the veil and the Tired Spirit's body. A change here therefore
    /// shows in more than one figure. Static fields are initialised from top to bottom, so both are
    /// set before All is built.
    /// </summary>
    private static readonly Tone _frost = "water1 sky3 sky4 sky5 sky6 sky6", _mist = "night1 night3 night4 night5 night6 night6";

    /// <summary>
    /// The two numbers after a name are the width and height the drawing has to fit, with y growing
    /// downwards. Face starts with a point close to the drawn eyes, so it has to follow when a head
    /// is moved: the Tired Spirit has 30, 19 here and its eyes at 32, 19. An entry without Beat,
    /// like the Gully Phantom, keeps the default of Creature. The Body of the Unkept Promise ends
    /// at 52 of 60, which leaves the points of its hem at y 54 and 58 outside.
    /// </summary>
    public static readonly Creature[] All =
    [
        new("Gully Phantom", 50, 58, GullyPhantom) { Face = (30, 19, 24), Shadow = 0.45f },
        new("Ostrey Ghost", 46, 56, OstreyGhost) { Face = (24, 18, 24), Shadow = 0.45f, Beat = 240 },
        new("Ostrey Choir", 46, 56, OstreyChoir) { Face = (24, 18, 24), Shadow = 0.45f, Beat = 240 },
        // Where it charges, somebody may stand before its train.
        new("Unkept Promise", 54, 60, UnkeptPromise) { Face = (27, 17, 24), Shadow = 0.5f, Beat = 280, Body = new(0, 0, 54, 52) },
        new("Tired Spirit", 50, 50, TiredSpirit) { Face = (30, 19, 24), Shadow = 0.5f, Beat = 340 },
        new("Banshee", 58, 60, Banshee) { Face = (36, 16, 22), Shadow = 0.45f, Beat = 160 },
    ];

    /// <summary>A walker's hat, cloak and stick, still looking for the bridge.</summary>
    private static Model GullyPhantom(Model phantom, int step) => phantom
        .Sink(Breath(step) * -2)
        .Tube(Wood, "43,52 1; 44,22 1.1; 45,16 1.2; 48,18 1", "stick")
        .Part(Lilac, $"21,20 35,22 39,33 35,44 31,53! 27,46! {19 + Sway(step)},55! 18,46! {7 + Sway(step) * 2},52! 11,42! {1 + Sway(step)},42! 12,31", "cloak",
            folds: "24,28 19,38 12,47 2 -2.4; 30,30 28,40 22,50 2 -2.4")
        .Mark(Teal, "17,35! 23,36! 22,42! 16,41!", "cloak")
        .Ball(Dark, 30, 19, 8, 7)
        .Balls(Ice, "28,19 1.8; 34.6,19 1.6")
        .Tube(Orange, "22,24 2.2; 29,27 2.4; 37,24 2", "scarf")
        .Spikes(Orange, $"23,24 14,{20 + Sway(step) * 2} 4,{25 - Sway(step) * 2} 2.8")
        .Part(Moss, "22,13 23,5! 29,6 35,4! 37,13", "hat", 1, 0.1f)
        .Part(Moss, "13,17! 21,11 34,11 44,14! 34,16 22,16", "brim", 0.7f, 0.2f)
        .Spikes(Paper, "24,11 17,8 14,3 1.8")
        .Tube(Lilac, "31,32 3; 36,35 3.2; 40,33 3.4", "sleeve", 0.15f)
        .Ball(_frost, 43.6f, 32, 2.4f, 2.6f);

    /// <summary>Dressed for the feast, with its lantern ready.</summary>
    private static Model OstreyGhost(Model ghost, int step) => Sheet(ghost, step, _frost)
        .Part(Brass, "14,15 16,7 23,4 30,7 33,13 23,12", "cap", 1, 0.1f)
        .Tube(Blue, "14,15 2; 23,12.6 2; 33,13.6 1.8", "rim")
        .Balls(Blue, "20,4 2.6")
        .Spikes(Red, $"19,28 11,{27 + Sway(step)} 3,{33 + Sway(step) * 2} 2.8")
        .Tube(Red, "15,27 2; 23,29.6 2.4; 32,28 2", "scarf")
        .Tube(_frost, "27,35 3; 34,35 2.4; 39,30 2", "arm", 0.1f)
        .Turn(39, 30, Sway(step) * 8, Breath(step) * -2)
        .Lines(Brass, 2, "40,31 40,36")
        .Fire(Flame, "35,41 37,36 43,36 45,41 43,46 37,46");

    /// <summary>Has been holding its first note.</summary>
    private static Model OstreyChoir(Model ghost, int step) => Sheet(ghost, step, _mist)
        .Fan(Green, "14,14 22,9 32,12", "11,9 22,4 36,8", 7, 2.2f, 0.1f, 0.4f)
        .Balls(Red, "17,11 1.4; 27,9 1.4")
        .Ball(Dark, 27, 25, 2.2f, 2.4f + Breath(step))
        .Flat(Red, 2, "22,33 31,36 41,31 40,41 31,45 23,42", "hymnal")
        .Flat(Paper, 4, "23,31 31,33 39,29 40,32 31,36 23,34", "pages")
        .Lines(Brass, 4, "31,37 31,44", "hymnal")
        .Balls(_mist, "22,39 2.6; 40,38 2.2")
        .Sign("w=gold6", "..ww ..w. ..w. www. ww..", 41, 20 - step * 3);

    /// <summary>
    /// Returns with the hovering Sink still in force, so the cap, wreath and hymnal that the
    /// callers add rise and fall with the sheet. OstreyGhost then turns its lantern on its own and
    /// has to pass Breath(step) * -2 again to keep it in time with the body. The hem swings more
    /// towards its trailing end: when Sway gives 1, the point at x 15 moves to 16 and the one at x
    /// 3 moves to 5. Only the tone of the cloth is left to the caller.
    /// </summary>
    private static Model Sheet(Model ghost, int step, Tone mist) => ghost
        .Sink(Breath(step) * -2)
        .Part(mist, $"13,20 16,11 24,8 32,12 34,23 35,35 32,45 26,50! 24,47! {15 + Sway(step)},53! 15,48! {3 + Sway(step) * 2},50! 10,41 13,31",
            "sheet", 1, 0.05f,
            folds: "20,32 18,42 12,48 2 -2; 28,36 27,44 22,49 2 -1.6")
        .Pair(26, 19.6f, 8, 6, Weary, "water2");

    /// <summary>A veil with nobody under it, an envelope for a face, and the ring still held out.</summary>
    private static Model UnkeptPromise(Model promise, int step) => promise
        .Sink(Breath(step) * -2)
        .Part(_mist, $"17,11 26,4 35,9 38,24 41,42 40,54! 34,49! 29,58! 24,50! {14 + Sway(step)},58! 14,49! {2 + Sway(step) * 2},52! 10,36 14,23", "veil",
            folds: "18,18 15,36 8,49 2 -2.4; 22,30 20,42 16,54 2 -2.4; 34,34 35,48 2 -2")
        .Grain(SPECKS, "veil", 5)
        .Part(Dark, "21,13 28,9 35,13 35,26 31,42! 25,29", "hollow")
        .Flat(Paper, 4, "21,12 29,11 27,16 29,19 27,24 21,24", "left half")
        .Flat(Paper, 3, "31,12 38,13 37,25 30,25 32,20 30,17", "right half")
        .Lines(Inky, 0, "23,16 26,17.6; 23,17 26,18.6; 33,18.6 36,17.6; 33,19.6 36,18.6")
        .Lines(Ice, 2, "24,19 24,23; 35,20 35,27")
        .Balls(Wine, "19,9 2.4; 34,8 2.2; 24,6 2.6; 29,5.6 2.4")
        .Tube(_mist, "30,32 2.6; 39,37 3; 45,34 3.4", "sleeve", 0.1f)
        .Spikes(_frost, "46,34 51,34 53,30 1.6")
        .Sign("g=gold4 w=gold6", step == 2 ? "..w.. .www. .gwg. g...g g...g .ggg." : "..w.. .ggg. g...g g...g .ggg.", 50, 26);

    /// <summary>Has brought its own pillow to heaven, and even the halo has slipped.</summary>
    private static Model TiredSpirit(Model spirit, int step) => spirit
        .Sink(Breath(step) * -2)
        .Fan(Down, "18,24 19,21", "3,27 3,18 9,11", 4, 2.6f)
        .Part(_mist, $"18,21 23,11 32,9 39,15 39,26 33,37 22,42 {13 + Sway(step)},46 {4 + Sway(step) * 2},43! 13,39 17,31", "body", 1, 0.05f)
        .Turn(28, 8, -18 + Sway(step) * 5, Breath(step) * -2)
        .Tube(Brass, "19,7 1; 27,4.6 1; 36,7 1; 28,10 1.1; 19,7 1", "halo", 0.3f)
        .Sink(Breath(step) * -2)
        .Pair(32, 19, 8, 6, Weary, "water3")
        .Ball(Maw, 33, 25, 2, 1 + Breath(step) * 2)
        .Part(Down, "27,30! 37,30 47,26! 46,34 49,42! 38,42 28,45! 29,37", "pillow", 1, 0.1f)
        .Stripes(Ice, "33,28 34,38 34,50 1.4; 38,27 39,38 39,50 1.4; 43,26 44,36 44,48 1.4", "pillow")
        .Tube(_mist, "23,29 2.8; 27,35 2.4; 33,36 2.2", "arm", 0.15f);

    /// <summary>A librarian, screaming for quiet.</summary>
    private static Model Banshee(Model banshee, int step) => banshee
        .Sink(Breath(step) * -2)
        .Spikes(Down, $"31,10 20,{1 + Sway(step)} 8,7 4; 30,14 16,{10 - Sway(step) * 2} 2,17 4.4; 30,18 18,{20 + Sway(step) * 2} 7,28 3.8")
        .Tube(Purple, "38,28 2.2; 46,31 2; 50,24 1.8", "far arm", -0.1f)
        .Spikes(_frost, "50,24 52,19 51,14 1.7")
        .Part(Purple, $"28,25 39,25 39,33 37,37 39,46 34,55! 30,50! {22 + Sway(step)},58! 21,51! {9 + Sway(step) * 2},54! 19,44 28,36", "gown", 0.9f, 0.1f,
            folds: "31,38 26,46 21,51 1.8 -2.2; 35,39 33,50 1.6 -2")
        .Balls(Down, "30,6 4")
        .Lines(Brass, 4, "25,2 35,8")
        .Part(_frost, "30,12 35,7 41,9 44,16! 42,18 41,26 36,26 31,19", "face", 1, 0.1f)
        .Spikes(Down, "39,8 31,7 29,18 2.8", 0.2f)
        .Ball(Dark, 39, 22, 2.2f, 2.4f + Breath(step))
        .Eye(38, 14, 6, iris: "blood3")
        .Flat(Red, 3, "29,36 43,35 43,39 29,40", "book 1")
        .Flat(Teal, 3, "31,32 44,31 44,35 31,36", "book 2")
        .Lines(Paper, 4, "36,33.6 43,33; 35,37.6 42,37")
        .Tube(Purple, "29,28 2.4; 26,36 2; 32,41 1.8", "arm", 0.2f)
        .Balls(_frost, "35,41 2");
}
