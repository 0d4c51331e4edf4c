/*
 * Draws six creatures, two of which also have a second, sleeping drawing. The table hands the
 * drawing methods to Creature; those for the waking creature take a model and a step, while
 * ShoutAsleep and SilenceAsleep take only the model and so have one fixed pose. Head shapes that
 * both poses need sit in ShoutsSkull and Hood, extension methods called in the middle of a chain.
 * They keep the waking coordinates, so a sleeping pose calls Turn first to tilt and lower the
 * head. The colours _ink and _glow are shared by the drawings.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Anatomy;
using static Quillmere.Workshop.Fighters.Coats;
using static Quillmere.Workshop.Fighters.Gaze;

namespace Quillmere.Workshop.Fighters;

/// <summary>What people never told each other. It is made of ink, and it climbs out of the lake bed.</summary>
internal static class Horrors
{
    /// <summary>
    /// Two colour lists, each turned from a string into a Tone once, by an implicit conversion, and
    /// then reused by the drawings below. Each has six names, and one end is doubled: night0 opens
    /// _ink twice and violet6 closes _glow twice, which leaves five different colours in each. The
    /// names violet2 and violet4 stand in both lists, so changing what either name means shifts ink
    /// and glow together. An edit to _ink recolours legs, bodies, robe and pool alike, across
    /// several creatures.
    /// </summary>
    private static readonly Tone _ink = "night0 night0 night1 violet1 violet2 violet4", _glow = "violet2 violet3 violet4 violet5 violet6 violet6";

    /// <summary>
    /// The last two entries also set Asleep, whose methods have another form: they take no step, so
    /// a sleeping drawing can't vary with it. The two numbers after the name have to suit both
    /// poses: First Shout has 106 and 100, and its claws reach 100 waking and sleeping; Loudest
    /// Silence has 106 and 120, and its pool ends at 120 in both. A property left out keeps
    /// Creature's own value, as Shadow does for Loudest Silence. Static fields are set in written
    /// order, so _ink and _glow are ready before these entries are built.
    /// </summary>
    public static readonly Creature[] All =
    [
        new("Drowned Word", 46, 56, DrownedWord) { Face = (23, 24, 28), Shadow = 0.5f, Beat = 260 },
        new("Loose Horror", 50, 50, LooseHorror) { Face = (27, 23, 28), Shadow = 0.85f, Beat = 110 },
        new("Swallowed Word", 40, 42, SwallowedWord) { Face = (21, 21, 28), Shadow = 0.85f, Beat = 150 },
        new("Word Let Out", 50, 50, WordLetOut) { Face = (26, 23, 30), Shadow = 0.5f, Beat = 120 },
        new("First Shout", 106, 100, FirstShout) { Face = (75, 38, 52), Shadow = 0.9f, Beat = 150, Asleep = ShoutAsleep },
        new("Loudest Silence", 106, 120, LoudestSilence) { Face = (60, 33, 44), Beat = 300, Asleep = SilenceAsleep },
    ];

    /// <summary>A message that is still in its bottle, and trails its ink like a jellyfish.</summary>
    private static Model DrownedWord(Model word, int step) => word
        .Sink(Breath(step) * -2)
        .Tube(Purple, $"14,36 2.4; {9 + Sway(step)},43 1.9; {11 - Sway(step)},49 1.4; 5,52 .7", "trail 1")
        .Tube(Purple, $"22,37 2.6; {23 - Sway(step) * 2},44 2; {19 + Sway(step)},50 1.4; 22,55 .7", "trail 2")
        .Tube(Purple, $"30,36 2.4; {35 + Sway(step)},42 1.9; {33 - Sway(step)},48 1.4; 39,51 .7", "trail 3")
        .Turn(23, 26, 8 + Sway(step) * 3, Breath(step) * -2)
        .Part(Wood, "19,3! 26,3! 25,9! 20,9!", "cork")
        .Part("teal0 teal2 teal3 teal4 teal5 teal6", "18,7! 27,7! 27,13 35,18 36,28 34,38! 11,38! 9,28 10,18 18,13", "bottle", bands: Form.Metal)
        .Part(Paper, "14,18! 31,17! 31,35! 14,35!", "note", 0.4f, 0.1f, Edge.Soft)
        .Mark(Purple, $"8,{30 + Sway(step)} 22,30 38,{30 - Sway(step)} 38,42 8,42", "note")
        .Mark(Purple, $"8,{30 + Sway(step)} 22,30 38,{30 - Sway(step)} 38,42 8,42", "bottle")
        .Pair(23.6f, 23, 8, 6, Wide, "violet3")
        .Lines(Purple, 2, "19,27 19,31; 28,27 28,31", "note")
        .Still()
        .Balls(Ice, $"37,{13 - step * 3} 1.8; 41,{21 - step * 3} 1.2");

    /// <summary>Fell out of a book of them, and has no story to be in.</summary>
    private static Model LooseHorror(Model horror, int step) => horror
        .Limb(_ink, $"17,33 2; 7,{35 + step % 2} 1.6; 4,48 .8", "leg 1", 0.2f)
        .Limb(_ink, "22,35 2; 16,41 1.6; 18,49 .8", "leg 2", 0.2f)
        .Limb(_ink, $"33,33 2; 44,{36 - step % 2} 1.6; 46,48 .8", "leg 3", 0.2f)
        .Limb(_ink, "29,35 2; 35,41 1.6; 32,49 .8", "leg 4", 0.2f)
        .At(Sway(step) * 0.8f, step % 2)
        .Fan(_ink, "16,28 18,18 30,16 34,24", "2,26 5,12 20,4 38,5 48,20", 11, 3.4f, 0.2f, 0.2f)
        .Ball(_ink, 26, 25, 14, 12)
        .Part(Maw, "19,30! 28,31 38,28! 34,35 25,36", "mouth")
        .Fan(Paper, "22,30 29,31 36,29", "22,34 29,35 35,33", 5, 1.2f, 0.3f, 0.2f)
        .Eye(24, 22, 9, Wide, "gold4")
        .Eye(35, 22, 6, Wide, "gold4")
        .Eye(14, 25, 4, Wide)
        .Flat(Paper, 3, "10,14 25,3 42,12 40,15 25,8 13,17", "pages")
        .Flat(Red, 3, "8,13 25,0 44,10 43,12 25,4 10,15", "cover");

    /// <summary>A lump in the throat, with its cheeks full and its mouth sewn up. It won't hold.</summary>
    private static Model SwallowedWord(Model word, int step)
    {
        // Worked out once so that outline and cheeks swell by the same amount. It is subtracted on
        // the left and at the top and added on the right, while the lower points stay put, so the
        // lump grows up and sideways from a fixed base. With a Breath of 1, swell is 1.5: the left
        // point goes from 4 to 2.5, the top from 6 to 4.5, the right from 37 to 38.5, and the
        // cheeks from 5 and 3.6 to 6.5 and 5.1. With a Breath of 0 the numbers stand as written.
        float swell = Breath(step) * 1.5f;
        // The ink strokes on the lump depend on the step itself, not on swell. Step 2 gives a
        // longer first stroke, through 13,9 and 15,13 to 12,16, and after the semicolon a second
        // one from 33,15 to 30,17; any other step gives just the short stroke from 13,10 to 15,13.
        // Eyes, mouth and stitches have fixed coordinates, so they hold still while the lump grows
        // round them. The red stitches near 20, 24 and 28 cross a mouth line that runs from 18 to
        // 30, so a moved mouth needs its stitches moved too.
        return word
            .Part(Down, $"{4 - swell},25 8,{12 - swell} 20,{6 - swell} 32,{11 - swell} {37 + swell},25 32,37 20,40 9,41! 2,42! 7,35",
                "lump", 1, 0.05f, bands: Form.Hair)
            .Lines(_ink, 3, step == 2 ? "13,9! 15,13! 12,16!; 33,15! 30,17!" : "13,10! 15,13!", "lump")
            .Pair(23, 17, 10, 6, iris: "gold4")
            .Balls(Pink, $"12,27 {5 + swell}; 34,27 {3.6f + swell}")
            .Lines(Dark, 0, "18,28 24,27 30,28")
            .Lines(Red, 2, "20,25 20,30; 24,24 24,30; 28,25 28,30");
    }

    /// <summary>Once out, it is all mouth and exclamation mark.</summary>
    private static Model WordLetOut(Model word, int step) => word
        .Turn(25, 25, Sway(step) * 4, -Breath(step))
        .Part(_glow, "25,2! 31,10! 42,5! 41,15! 49,22! 42,28! 46,39! 35,38! 29,46! 22,39! 6,48! 11,35! 1,29! 9,22! 4,11! 16,11!", "burst", 0.5f)
        .Ball(_ink, 25, 24, 14, 13)
        .Pair(27, 17, 10, 6, iris: "gold4")
        .Ball(Maw, 28, 29, 8, 5.4f + Breath(step))
        .Fan(Paper, "23,24 28,23 34,25", "23,28 28,27 33,29", 4, 1.4f, 0.3f, 0.2f)
        .Ball(Pink, 27, 33, 4, 1.8f)
        .Flat(Brass, 4, "3,1 9,0 9,12 7,12", "mark")
        .Balls(Brass, "8.6,15.6 1.8");

    /// <summary>The first shout that nobody heard: a lion of ink, hoarse and still at it.</summary>
    private static Model FirstShout(Model shout, int step) => shout
        .Tube(_ink, $"20,62 4; 8,56 3; {5 + Sway(step)},42 2.2; {10 + Sway(step) * 2},33 1.6", "tail", 0.2f)
        .Fire(_glow, "7,32 10,27 15,29 13,35", $"11,30 15,24 {10 + Sway(step) * 3},17 3.6")
        .Tube(_ink, "32,70 8; 37,83 5; 32,92 3.6; 39,96 3", "far hind", -0.1f)
        .Tube(_ink, "68,66 8; 80,80 5.6; 85,93 4.6; 92,95 3.6", "far fore")
        .Shag(_ink, "14,68 22,55 38,48 54,40 70,50 70,72 56,80 38,76 22,80", "body", 0.2f, 4)
        .Lines(_glow, 2, "32,58 36,56 38,59 44,55; 34,64 39,62 41,65 46,62; 36,70 40,68 44,70", "body")
        .Tube(_ink, "23,70 9; 19,83 5; 11,90 3.6; 12,96 3.4; 19,97 3", "hind", 0.25f)
        .Tube(_ink, "55,66 9; 54,81 6; 59,94 5; 67,96 4", "fore", 0.25f)
        .Fan(Paper, "69,94 65,98", "75,98 70,100", 2, 1.6f, 0.2f, 0.3f)
        .Fan(Paper, "94,93 91,97", "99,97 96,99", 2, 1.4f, 0, 0.3f)
        .Turn(62, 54, Sway(step) * 1.5f, Breath(step))
        .Fan(Purple, "62,56 52,42 60,26 72,24", "62,78 38,62 30,38 42,12 62,2 80,6", 12, 6.4f, -0.05f, 0.3f)
        .Fan(_glow, "64,54 58,42 62,30 72,26", "68,70 48,58 42,38 52,18 72,10", 10, 4.6f, -0.25f, 0.3f)
        .Spikes(Paper, "66,24 58,14 62,4 3.2")
        .Part(Maw, "66,38! 94,34! 92,48 92,62! 68,56!", "throat")
        .Spots(_glow, $"76,47 {4 + Breath(step) * 2}", "throat")
        .Tube(Pink, $"74,55 2.6; 84,54 2.8; 92,{51 + Sway(step)} 1.4", "tongue")
        .Fan(Paper, "79,59 93,62", "81,54 95,53", 4, 1.8f, 0.3f, 0.2f)
        .Part(_ink, "60,44! 68,47 76,57 95,61! 93,68 78,68 64,60", "jaw", 1, 0.25f)
        .Fan(Paper, "76,39 94,34", "78,44 97,44", 5, 1.8f, 0.3f, 0.2f)
        .ShoutsSkull()
        .Tube(Ice, $"71,35 1; 69,{40 + step} 1.4", "tear")
        .Still()
        .Lines(_glow, 4, $"{98 + step * 2},{44 - step} {100 + step * 2},49 {98 + step * 2},{54 + step}");

    /// <summary>With its mouth shut, for the first time.</summary>
    private static Model ShoutAsleep(Model shout) => shout
        .Shag(_ink, "8,88 16,74 34,68 54,66 70,76 68,96 40,99 16,98", "body", 0.2f, 4)
        .Lines(_glow, 2, "24,78 28,76 30,79 36,75; 26,84 31,82 33,85 38,82", "body")
        .Tube(_ink, "20,88 9; 26,95 4.6; 36,97 3", "hind", 0.25f)
        .Tube(_ink, "11,88 4; 4,82 3; 4,72 2.2; 9,66 1.6", "tail", 0.2f)
        .Fire(_glow, "7,65 10,61 14,63 12,68")
        .Fan(Purple, "64,88 56,80 62,68 74,66", "52,98 38,86 36,68 48,52 64,45 82,50", 11, 6.4f, -0.05f, 0.3f)
        .Fan(_glow, "66,88 60,80 64,72 74,68", "58,96 46,84 46,70 58,56 76,54", 9, 4.6f, -0.25f, 0.3f)
        .Tube(_ink, "56,93 6; 70,96 4; 90,96 3.6", "fore", 0.25f)
        .Fan(Paper, "93,94 90,98", "99,98 95,100", 2, 1.6f, 0.2f, 0.3f)
        .Turn(62, 44, 12, 43)
        .Spikes(Paper, "66,24 58,14 62,4 3.2")
        .Part(_ink, "60,44! 70,38 84,34 96,33! 93,41 78,47 66,50", "jaw", 1, 0.25f)
        .ShoutsSkull()
        .Lines(_glow, 4, "69,28 72,32 77,32 80,28");

    /// <summary>
    /// Head and eye of First Shout, the same for waking and sleeping. It takes no step, so its
    /// movement comes from the Turn that the caller makes beforehand. The head's points lie between
    /// 19 and 49 in height, and the sleeping pose gives Turn a final 43, which brings them to
    /// roughly 62 to 92, level with the lowered mane. The jaw is left to the callers because it is
    /// open in one pose and shut in the other. If the eye at 74,29 moves, move the tear at 71,35 in
    /// FirstShout and the curve from 69,28 to 80,28 in ShoutAsleep as well.
    /// </summary>
    private static Model ShoutsSkull(this Model shout) => shout
        .Part(_ink, "56,38 60,25 72,19 83,22 96,24 99,32! 90,36 76,40 66,49! 59,47", "head", 1, 0.3f, folds: "82,23 85,29 1.6 -2; 87,24 89,29 1.6 -2")
        .Ball(_glow, 96, 26, 2.6f, 2)
        .Eye(74, 29, 9, iris: "gold4");

    /// <summary>A mountain in a hood, its lips sewn up, with a finger before them. The bell round its neck has no tongue.</summary>
    private static Model LoudestSilence(Model silence, int step) => silence
        .Part(_ink, "2,115 16,108 52,106 90,108 104,114 84,120 24,120", "pool", 0.4f)
        .Spikes(_ink, $"14,113 2,102 {8 + Sway(step) * 2},88 4; 92,113 104,104 {99 - Sway(step) * 2},92 3.6", 0.25f)
        .Sink(Breath(step) * 1.5f)
        .Part(_ink, "14,62 22,46 42,38 72,40 87,50 88,72 80,92 88,112! 74,110! 66,117! 54,111! 42,117! 34,110! 18,114! 26,92", "robe", 1, 0.15f,
            folds: "40,70 38,92 32,110 4 -4; 56,84 55,110 4 -4; 70,76 70,94 76,110 4 -3")
        .Lines(_glow, 1, "42,92 47,91 50,93; 58,96 62,95 67,97; 40,99 45,98 51,100; 59,103 66,102; 39,106 47,105", "robe")
        .Hood()
        .Tube(Wood, "42,55 1.3; 50,65 1.3; 56,67 1.3; 70,57 1.3", "rope")
        .Turn(54, 66, Sway(step) * 5, Breath(step) * 1.5f)
        .Part(Brass, "48,71 54,66 60,71 61,80 65,86! 43,86! 47,80", "bell", bands: Form.Metal)
        .Ball(Dark, 54, 86, 9, 2)
        .Lines(Brass, 0, "57,70! 55,75! 58,78! 56,83!", "bell")
        .Sink(Breath(step) * 1.5f)
        .Tube(_ink, "83,54 8; 94,74 7.6; 78,69 6.6", "far arm", 0.25f)
        .Part(Down, "61,57 66,53 76,56 78,65 72,69 63,65", "hand")
        .Tube(Down, "75,55 2; 74,60 2", "little finger")
        .Tube(Down, "71,53 2.2; 70.6,60 2.1", "ring finger")
        .Tube(Down, "67,52 2.2; 66.6,59 2.1", "middle finger")
        .Tube(Down, "62,59 2.4; 62,49 2.1; 62.6,40 1.8", "finger", 0.1f)
        .Tube(Down, "64,65 2.6; 59,61 2.2; 57,56 1.8", "thumb", 0.1f)
        .Tube(Brass, "80,62 1.6; 77,73 1.6", "cuff")
        .Tube(_ink, "24,54 9; 12,74 8; 15,90 8.4", "arm", 0.3f)
        .Tube(Brass, "7,94 1.6; 15,96 1.6; 23,92 1.6", "near cuff")
        .Lines(_glow, 1, "16,55 20,53 23,55 28,53; 13,61 17,60 21,62; 9,68 13,66 18,68; 8,75 12,74 16,76; 9,82 14,81 19,83", "arm")
        .Lines(_glow, 1, "82,53 85,52 88,54; 86,60 90,58 93,60; 89,67 93,66 97,68; 86,75 90,74 96,76", "far arm")
        .Flat(Paper, 3, "20,109 33,105 36,113 23,117", "letter 1")
        .Lines(Paper, 1, "21,110! 28,112! 33,106!", "letter 1")
        .Flat(Paper, 3, "72,106 85,109 83,117 70,114", "letter 2")
        .Lines(Paper, 1, "73,107! 77,113! 84,110!", "letter 2")
        .Fan(Down, "10,95 16,97 22,94", "7,108 17,112 27,105", 4, 2.4f);

    /// <summary>Sunk into its own robe, with a cheek on its hands and the bell put down.</summary>
    private static Model SilenceAsleep(Model silence) => silence
        .Part(_ink, "2,115 16,108 52,106 90,108 104,114 84,120 24,120", "pool", 0.4f)
        .Part(_ink, "8,104 16,82 36,68 62,68 84,84 92,112! 74,113! 66,118! 54,114! 42,118! 30,114! 10,116!", "robe", 1, 0.15f,
            folds: "34,78 26,96 24,112 4 -4; 48,84 44,112 4 -4")
        .Lines(_glow, 1, "18,94 23,91 26,93; 30,84 34,82 39,84; 30,102 35,100 41,103; 16,106 24,104", "robe")
        .Turn(60, 52, 28, 48)
        .Hood()
        .Still()
        .Tube(_ink, "32,90 9; 44,108 7.6; 66,110 6", "arm", 0.3f)
        .Tube(Brass, "68,104 1.6; 68,116 1.6", "cuff")
        .Part(Down, "69,106 80,103 93,106 94,112 80,116 69,115", "hand")
        .Lines(Down, 1, "82,108 93,108; 82,112 92,112")
        .Part(Brass, "6,104 12,99 18,104 19,113 23,119! 1,119! 5,113", "bell", bands: Form.Metal);

    /// <summary>
    /// Head of Loudest Silence for both poses, built in nested layers: the hood runs from 34 to 81
    /// across, the shade from 45 to 77 and the face from 48 to 75, so each leaves a rim of the one
    /// before. The stripes and stitches name the face and therefore follow it. LoudestSilence calls
    /// this after Sink, so the head breathes with the robe; SilenceAsleep calls it after a Turn
    /// that tilts and lowers it, then uses Still before the arm. The raised finger in
    /// LoudestSilence ends at 62.6,40, over the mouth line at 62,41.6, so the two have to move
    /// together.
    /// </summary>
    private static Model Hood(this Model silence) => silence
        .Spikes(Paper, "44,16 28,14 27,1 4.4; 70,14 84,12 84,1 3.8", -0.05f)
        .Part(Purple, "34,38 38,18 52,6 66,7 77,18 81,38 76,54 58,60 40,54", "hood", 1, -0.05f, folds: "46,14 40,32 42,50 2.6 -2.6")
        .Part(Dark, "45,32 49,18 60,13 72,19 77,34 72,50 60,55 49,48", "shade")
        .Part(Down, "48,29 52,20 62,17 72,22 75,33 71,46 62,52 53,46", "face", 1, 0.05f)
        .Stripes(Purple, "56,32 55,38 56,47 1.4; 69,32 70,37 69,44 1.2", "face")
        .Pair(62.6f, 30, 13, 9, Weary, "violet3")
        .Spikes(Inky, "60,22 56,23 51,26 1.2; 65,22 69,23 73,26 1.2")
        .Lines(Dark, 0, "56,43 62,41.6 69,43")
        .Lines(Red, 3, "57,40 58,45; 60,39 60,45; 66,39 66,45; 69,40 68,45", "face");
}
