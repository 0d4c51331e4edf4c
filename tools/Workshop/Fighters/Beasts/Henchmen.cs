/*
 * Draws the thieves, bailiffs and servants and lists them in All with their measurements. There is
 * no common body here: each method builds its figure from start to finish on the model it is
 * given, with the far leg laid down before the near one. Steps before the first Sink or Turn stay
 * put, and what follows moves, so feet are drawn early and trunks and heads later. Marks, spots
 * and stripes name the part they belong to and must come after it. The step number only enters
 * through Breath, Sway and a little arithmetic, so the same step gives the same offsets.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Anatomy;
using static Quillmere.Workshop.Fighters.Coats;
using static Quillmere.Workshop.Fighters.Gaze;

namespace Quillmere.Workshop.Fighters;

/// <summary>People who are only doing their job, or somebody else's.</summary>
internal static class Henchmen
{
    /// <summary>
    /// Two skins for people who have not seen the sun. _pale takes the place of Flesh on the
    /// Footman's head, which keeps the Form.Skin bands the other Flesh heads use, so only the
    /// colours differ. _mould covers the Sleepwalker's legs, fingers and head alike, and a change
    /// to it alters all of them together. Both list six names by position and repeat the last, so
    /// the two final shades are equal; _mould also leaps from teal0 to teal2. Keep the order when
    /// swapping a name, because the position is all that tells one shade from another.
    /// </summary>
    private static readonly Tone _pale = "night1 stone3 stone4 stone5 stone6 stone6", _mould = "teal0 teal2 teal3 teal4 teal5 teal5";
    /// <summary>
    /// The one cloth of the Curtain Chief: her train, both sleeves, robe and hood use it, so a new
    /// pattern is changed here and nowhere else. Unlike the two tones above, it runs through six
    /// different shades without repeating the last. The Paper spots are added separately to
    /// "train", "robe" and "hood" and have to be moved by hand when one of those outlines changes.
    /// The train is drawn before her Sink and only sways at its edge, while the robe, sleeves and
    /// hood breathe.
    /// </summary>
    private static readonly Tone _chintz = "rose0 rose1 rose2 rose3 rose4 rose5";

    /// <summary>
    /// Face lies close to the drawn eye, as with the Footman's 23, 15 and his eye at 26, 14, and
    /// has to follow it. Some figures move in their own way. The Curtain Thief's steel tips stand
    /// at y 22 and 30 on even steps and close to 24 and 28 on odd ones. The Pikeman turns only his
    /// head, round 22, 22, and his helmet nods along because it is drawn after that Turn. The
    /// Sleepwalker swings round 20, 52, down by her shins, so her legs, drawn earlier, stay where
    /// they are.
    /// </summary>
    public static readonly Creature[] All =
    [
        new("Curtain Thief", 58, 56, CurtainThief) { Face = (38, 17, 22), Shadow = 0.75f },
        new("Curtain Chief", 60, 60, CurtainChief) { Face = (32, 15, 24), Shadow = 0.8f, Beat = 240 },
        new("Bailiff's Pike", 48, 60, Pikeman) { Face = (25, 14, 22), Shadow = 0.7f, Beat = 320 },
        new("Bailiff's Blade", 58, 58, Swordsman) { Face = (29, 15, 24), Shadow = 0.75f },
        new("Footman", 50, 60, Footman) { Face = (23, 15, 22), Shadow = 0.6f, Beat = 260 },
        new("Deep Sleepwalker", 52, 60, Sleepwalker) { Face = (24, 16, 24), Shadow = 0.7f, Beat = 300 },
    ];

    /// <summary>On tiptoe, with somebody's darkness over his shoulder, rings and all.</summary>
    private static Model CurtainThief(Model thief, int step) => thief
        .Sink(Breath(step))
        .Part(Wine, $"32,20 20,14 10,20 {3 + Sway(step)},36 {1 + Sway(step)},47! 8,45! 12,50! 18,45! 23,47! 26,34", "curtain", 0.9f, 0.1f,
            folds: "22,18 12,30 8,45 2 -2.6; 25,22 19,34 18,45 2 -2.6")
        .Spots(Paper, "12,24 1.4; 8,35 1.4; 15,33 1.4; 13,43 1.4; 19,22 1.4; 4,43 1.2", "curtain")
        .Still()
        .Limb(Inky, "27,38 3.2; 26,47 2.4; 19,51 1.8", "far leg", -0.1f)
        .Tube(Umber, "18,50 2.2; 21,54 1.8; 25,55 1.2", "far shoe")
        .Limb(Inky, $"30,38 3.4; 40,{41 - Breath(step)} 2.6; 38,50 1.8", "leg", 0.15f)
        .Tube(Umber, "37,50 2.2; 41,54 1.8; 46,54 1", "shoe", 0.1f)
        .Sink(Breath(step))
        .Part(Down, "24,36 26,26 33,21 39,25 36,34 32,40", "jersey")
        .Stripes(Inky, "24,24 32,25 44,30 1.6; 22,29 30,30 42,35 1.6; 20,34 28,35 40,40 1.6", "jersey")
        .Part(Flesh, "31,15 35,10 43,11 45,16 50,20! 45,21 42,25 34,23", "head", bands: Form.Skin)
        .Mark(Inky, "30,13! 47,12! 46,18! 30,19!", "head")
        .Part(Teal, "29,16 31,8 38,5 44,8 46,12! 36,12", "cap", 1, 0.1f)
        .Spikes(Teal, $"33,9 27,4 23,{9 + Sway(step)} 2.6")
        .Eye(41, 16, 6)
        .Lines(Flesh, 0, "38,21.6 42,22.6", "head")
        .Tube(Down, "32,27 2.6; 38,33 2.1; 45,31 1.8", "arm", 0.1f)
        .Spikes(Steel, $"48,30 53,27 58,{22 + step % 2 * 2} 1.6; 48,31 54,31 58,{30 - step % 2 * 2} 1.6", 0.3f)
        .Balls(Flesh, "47,31 2.3");

    /// <summary>Wears her good curtain, hood, tie-back and tassel, and carries the rail.</summary>
    private static Model CurtainChief(Model chief, int step) => chief
        .Part(_chintz, $"22,20 12,26 {5 + Sway(step)},44 {2 + Sway(step)},57! 10,55! 16,58! 24,54! 36,30", "train", folds: "17,28 11,42 10,55 2.2 -2.8")
        .Spots(Paper, "8,44 1.4; 14,49 1.4; 6,52 1.3", "train")
        .Tube(Brass, "51,59 1.2; 53,6 1.2", "rail", bands: Form.Metal)
        .Balls(Brass, "53,4 3.4")
        .Part(Wine, $"53,9! 59,10! {60 + Sway(step)},24! 56,22! 53,24!", "pennant", folds: "56,10 56,22 1 -1.4")
        .Tube(Inky, "24,47 4; 22,56 2.8", "far leg")
        .Tube(Inky, "36,47 4; 38,56 2.8", "leg", 0.1f)
        .Tube(Umber, "21,57.6 2.4; 27,58 1.8", "far shoe")
        .Tube(Umber, "37,57.6 2.4; 44,58 1.8; 47,55 .9", "shoe", 0.1f)
        .Sink(Breath(step))
        .Tube(_chintz, "38,26 3.2; 45,32 2.6; 50,30 2.2", "far arm", -0.1f)
        .Balls(Flesh, "52,29.6 2.8")
        .Part(_chintz, "22,38 21,26 30,21 39,25 40,37 45,51! 30,53 17,51!", "robe", 1, folds: "26,40 25,50 1.8 -2; 36,41 37,50 1.8 -2")
        .Spots(Paper, "30,34 1.4; 22,48 1.4; 31,47 1.4; 41,48 1.3", "robe")
        .Tube(Brass, "22,38 1.3; 31,40 1.4; 40,38 1.3", "cord")
        .Spikes(Brass, $"38,41 38,46 {39 + Sway(step)},51 2.2")
        .Tube(_chintz, "22,27 3.4; 14,33 2.8; 20,37 2.2", "arm", 0.15f)
        .Balls(Flesh, "22,37 2.6")
        .Part(_chintz, "17,27! 18,12 23,3 32,1 40,5 43,14 42,26! 31,30", "hood", 0.9f, 0.1f, folds: "23,8 21,17 22,27 1.6 -2")
        .Spots(Paper, "22,12 1.3; 28,4.6 1.3; 21,22 1.3; 37,5 1.2", "hood")
        .Part(Flesh, "27,14 30,9 38,9 41,14 41,20 36,25 29,22", "head", bands: Form.Skin)
        .Mark(Inky, "26,12! 42,12! 42,17! 26,18!", "head")
        .Spikes(Umber, "35,8 28,11 27,23 2.2; 35,8 39,9 41,12 1.6")
        .Spots(Red, "37,21.4 1.3", "head")
        .Balls(Brass, "35,28 2")
        .Eye(36, 15, 6);

    /// <summary>A beanpole who hangs on his pike, and nearly nods off.</summary>
    private static Model Pikeman(Model guard, int step) => guard
        .Tube(Wood, "39,59 1.1; 39,12 1.1", "shaft")
        .Part(Steel, "39,0! 42,9! 39,14! 36,9!", "pike", bands: Form.Metal)
        .Flat(Paper, 4, $"40,14 47,14 {48 + Sway(step)},25 {41 + Sway(step)},24", "summons")
        .Spots(Red, "44,21 1.5", "summons")
        .Limb(Grey, "15,40 2.8; 14,49 2.2; 10,56 1.8", "far leg", -0.1f)
        .Tube(Soot, "9,57.6 2.2; 16,58.4 1.6", "far shoe", 0.1f)
        .Limb(Grey, "20,40 2.8; 25,48 2.2; 22,56 1.8", "leg", 0.1f)
        .Tube(Soot, "22,57.6 2.2; 29,58.4 1.6", "shoe", 0.2f)
        .Tube(Steel, "25,25 2.4; 32,27 2; 37,23 1.8", "far arm", -0.1f)
        .Part(Red, "13,28 17,21 26,22 26,32 26,44! 19,42! 10,44!", "tabard", 0.9f, 0.05f)
        .Tube(Umber, "12,35 1.2; 26,36 1.2", "belt")
        .Spots(Brass, "22,30 2.6", "tabard")
        .Tube(Steel, "18,25 3; 25,34 2.2; 36,32 1.9", "arm", 0.2f)
        .Balls(Flesh, "39,31.6 2.4; 39,22.6 2.2")
        .Turn(22, 22, Breath(step) * 12)
        .Part(Flesh, "18,13 22,9 29,10 30,14 35,18! 30,19 28,24 21,22", "head", bands: Form.Skin)
        .Spikes(Orange, "29,19 26,20 24,24 1.5")
        .Eye(26, 15, 6, Weary)
        .Part(Steel, "17,11 18,4 24,1 29,4 31,10", "helmet", bands: Form.Metal)
        .Part(Steel, "11,13! 18,9 30,8 36,11! 29,11.6 19,12.4", "brim", 0.8f, 0.2f);

    /// <summary>A barrel in a helmet that is too big, who serves his writs on the point.</summary>
    private static Model Swordsman(Model guard, int step) => guard
        .Limb(Grey, "20,44 4; 15,50 3; 14,54 2.6", "far leg", -0.1f)
        .Tube(Soot, "12,55.6 2.4; 19,56 2", "far shoe", 0.1f)
        .Limb(Grey, "31,44 4; 37,49 3; 36,54 2.6", "leg", 0.1f)
        .Tube(Soot, "35,55.6 2.4; 43,56 2", "shoe", 0.2f)
        .Turn(42, 33, Sway(step) * 4, Breath(step))
        .Flat(Steel, 4, "44,28 51,5 55,1 56,6 48,30", "blade")
        .Flat(Paper, 4, "46,11 57,14 55,21 44,18", "writ")
        .Spots(Red, "53,18 1.5", "writ")
        .Tube(Brass, "41,28 1.2; 51,31 1.2", "hilt")
        .Tube(Steel, "34,27 3.4; 39,34 2.8; 44,33 2.4", "far arm")
        .Balls(Flesh, "45.4,33 2.8")
        .Sink(Breath(step))
        .Part(Brass, "13,34 17,23 27,20 36,24 40,35 38,47! 26,48 14,47!", "tabard")
        .Mark(Red, "28,18! 44,18! 44,50! 29,50! 30,34", "tabard")
        .Tube(Umber, "14,39 1.5; 27,42 1.6; 39,39 1.5", "belt")
        .Balls(Brass, "31,42 2.2")
        .Part(Flesh, "20,15 25,10 34,11 36,16 36,22 30,25 22,22", "head", bands: Form.Skin)
        .Ball(Pink, 37, 17.6f, 2.6f, 2.2f)
        .Spikes(Umber, "35,20 30,20 26,24 2; 36,20 39,21 41,24 1.6")
        .Eye(31, 15.6f, 6)
        .Part(Steel, "18,13 19,5 26,1 33,4 36,11", "helmet", bands: Form.Metal)
        .Part(Steel, "12,16! 19,11 34,9 41,11! 34,12.6 21,14.4", "brim", 0.8f, 0.2f)
        .Spikes(Red, $"24,3 16,-1 11,{7 + Sway(step)} 2.6")
        .Part(Steel, "8,28! 15,26 23,28! 22,38 16,44! 9,38", "shield", bands: Form.Metal)
        .Balls(Brass, "15.6,33.6 3.4");

    /// <summary>Nose in the air, under a parasol against the last of the sun. He has held that tray for a hundred years.</summary>
    private static Model Footman(Model footman, int step) => footman
        .Spikes(Red, $"18,36 11,42 {6 + Sway(step)},50 3.4", -0.15f)
        .Limb(Paper, "19,40 2.6; 18,49 2; 17,56 1.4", "far leg", -0.2f)
        .Tube(Soot, "16,58 1.8; 22,58.6 1.3", "far shoe", 0.1f)
        .Limb(Paper, "23,40 2.6; 25,49 2; 25,56 1.4", "leg")
        .Tube(Soot, "25,58 1.8; 32,58.6 1.2", "shoe", 0.2f)
        .Sink(Breath(step))
        .Tube(Red, "25,26 2.2; 32,31 1.9; 39,27 1.7", "far arm", -0.1f)
        .Part(Steel, "31,23! 50,23! 47,26! 34,26!", "tray", 0.6f, 0.3f)
        .Part(Ice, "38,13! 45,13! 44,18 42,19! 43,23! 40,23! 41,19! 39,18", "glass")
        .Mark(Red, "37,15! 46,15! 46,19! 37,19!", "glass")
        .Part(Red, "15,26 20,22 27,23 30,29 26,36 27,42! 15,42! 17,35", "coat")
        .Lines(Brass, 4, "27,29 24,36 25,41; 16,41 25,41", "coat")
        .Spikes(Paper, "25,23 29,25 28,31 2.2", 0.2f)
        .Lines(Wood, 3, "14,33 10,8")
        .Part(Purple, "0,14! 2,5 9,1 18,1 25,5! 18,7! 13,9! 7,10!", "parasol", folds: "9,1 7,10 1.2 -1.6; 10,1 18,7 1.2 -1.6")
        .Part(_pale, "18,14 21,9 27,9 29,11 33,11! 30,15 29,21 22,22", "head", bands: Form.Skin)
        .Balls(Paper, "24,8.6 3; 19.6,10.6 3; 18,15 2.7; 18,19 2.5")
        .Eye(26, 14, 4, Weary, "blood3")
        .Sign("k=night1 w=bone6", "kkkk w.w.", 27, 19.6f)
        .Tube(Red, "19,26 2.6; 17,34 2.1; 14,32 1.9", "arm", 0.15f)
        .Balls(Paper, "13.6,31 2");

    /// <summary>Went to bed at four, in the rock, and has been looking for the bed ever since.</summary>
    private static Model Sleepwalker(Model walker, int step) => walker
        .Tube(_mould, "16,48 2.2; 12,55 1.7", "far leg", -0.2f)
        .Tube(Wine, "11,57.6 2; 17,58 1.8", "far slipper")
        .Tube(_mould, "24,48 2.2; 28,55 1.7", "leg")
        .Tube(Wine, "27,57.6 2; 34,58 1.8", "slipper", 0.1f)
        .Turn(20, 52, Sway(step) * 2.5f)
        .Tube(Paper, "24,26 2.6; 38,25 2.6", "far arm", -0.25f)
        .Spikes(_mould, "40,25 46,23 48,28 2", -0.1f)
        .Part(Paper, "13,28 18,22 26,23 28,34 31,50! 25,49! 21,52! 15,49! 9,51! 12,39", "gown", 0.9f)
        .Stripes(Ice, "16,22 15,38 12,58 1.2; 21,22 20,38 19,58 1.2; 25,22 25,38 27,58 1.2", "gown")
        .Tube(Paper, "19,28 3; 28,31 2.8; 37,31 3", "arm", 0.1f)
        .Spikes(_mould, "39,31 47,29 50,35 2.2", 0.1f)
        .Part(_mould, "17,15 21,10 29,10 31,15 35,18 31,20 29,25 21,23", "head", 1, 0.1f)
        .Eye(27, 15.6f, 6, Shut)
        .Ball(Dark, 28, 21.6f, 1.4f, 1 + Breath(step))
        .Spikes(Blue, $"24,9 10,-4 {5 + Sway(step)},16 5.6")
        .Balls(Paper, $"{5 + Sway(step)},17 2.4")
        .Tube(Paper, "16,13 1.8; 23,10.4 1.8; 30,10 1.6", "rim", 0.1f)
        .Part(Orange, "10,24! 11,20 15,19 18,22! 14,23", "toadstool")
        .Sign("w=sky6", "wwww ..w. .w.. wwww", 38 + step, 13 - step * 3);
}
