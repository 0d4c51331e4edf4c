/*
 * Draws four people by laying shapes, locks and small letter drawings over one another, from the
 * back hair to the hat. Tova and Brand draw on a model they are given, accept another dress and
 * return the model unfinished, which is the shape of the Head delegate; Portrait.Of supplies the
 * model and finishes it. Anselm and Gull start with Portrait.New and return a finished Canvas. The
 * mood acts through Features, and for Brand a second time through Mouth, because of his beard.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Faces;

/// <summary>People of a plain that used to be a sea.</summary>
internal static class NorwickFaces
{
    /// <summary>
    /// Shared by the people below, so a changed tone shows on several: _white is hair for Tova and
    /// Anselm, _linen is cloth for Brand, Anselm and Gull. Features reads eye tones by position:
    /// places 0 to 3 for the lines and the iris, place 4 for the white. That makes the white bone5
    /// in _brownEyes and bone6 in the other two.
    /// </summary>
    private static readonly Tone _white = "stone1 stone3 stone4 stone5 stone6 stone6", _linen = "bone1 bone3 bone4 bone5 bone6 bone6",
        _dark = "night0 night0 night1 night2 night3 night4",
        _gold = "gold1 gold2 gold3 gold4 gold5 gold6", _brownEyes = "earth0 earth0 earth1 earth3 bone5 bone6",
        _greenEyes = "leather0 leaf1 leaf2 leaf4 bone6 bone6", _blueEyes = "night0 water1 water2 water4 bone6 bone6";

    /// <summary>A hundred and seven, and she would like a word with him.</summary>
    public static Model Tova(Model on, Mood mood, Func<Model, Model>? dress = null)
    {
        Tone shawl = "teal0 teal1 teal2 teal3 teal4 teal5";
        // Used when the caller passes null, as Portrait.Of does. A dress that is passed in
        // replaces the shawl altogether.
        dress ??= bust => bust.Part(shawl, "3,48! 6,44 15,42 24,47 33,41.6 42,44 46,48!", "shawl", 0.9f, folds: "12,44 18,48 1.8 -2; 36,43 30,48 1.8 -2");
        // The dress wraps the model once back hair and neck are on it, so cloth covers the neck
        // and the face covers the cloth. Features gets 3 for down: eyes start at row 24 instead of
        // 21, the nose at 30, the mouth at 35. The wrinkles have fixed places and must be moved by
        // hand if that 3 changes.
        return dress(on
            .Part(_white, "10,18 16,9 29,8 36,14 38,24 35,32 28,35 14,32", "back", 1, -0.1f, bands: Form.Hair)
            .Part(Skins.Tanned, "19,36 28,35 30,46 18,46", "neck", 1, -0.35f, bands: Form.Skin))
            .Part(Skins.Tanned, "10.8,20 9.8,26 10.6,32 13.6,37 18,40 22,40.6 26.6,39.4 31.6,35 34,29 34,22 32,14 22,11 14,14", "face", 0.8f, 0.12f,
                bands: Form.Skin)
            .Features(Skins.Tanned, _blueEyes, _white, mood, 3)
            .Detail("s=leather3", "s.s\n.s.\ns.s", 28, 29, "face").Detail("s=leather3", "s.\n.s\ns.", 11, 29, "face")
            .Detail("s=leather3", "ssss.sssss\n..........\n.sss.ssss.", 14, 16, "face").Detail("s=leather3", "s.s.s", 17, 38, "face")
            .Locks(_white, "32,13 38,19 34,28 2.8; 26,11 12,10 10.6,21 3.2; 28,11 19,11 17,17 2.8; 29,11 35,13 33,21 2.8")
            .Part(_white, "36,26 42,28 43,35 41,42 37,45 36,37 34,31", "plait", 1, folds: "35,29 42,30 1.4 -2; 36,34 43,35 1.4 -2; 37,39 42,40 1.4 -2",
                bands: Form.Hair).Part("blood1 blood2 blood3 blood4 blood5 blood5", "36,43! 42,42! 41,46! 37,46!", "ribbon", 0.7f)
            .Part(_dark, "6,15 12,8 17,2 29,1 36,7 42,14 33,12 23,10 13,12", "hat", 0.8f, casts: 2)
            .Detail("w=bone6 k=night1", ".www.\nwkwkw\nwwwww\n.w.w.", 20, 5);
    }

    /// <summary>Captain Brand. A man without a sea needs an excuse.</summary>
    public static Model Brand(Model on, Mood mood, Func<Model, Model>? dress = null)
    {
        // Serves the back hair, the beard and the brows. Heavy brows take place 1, rust0, where
        // ordinary ones take place 2, rust1.
        Tone beard = "night0 rust0 rust1 rust2 rust3 rust4";
        // The coat runs from x -1 to 49, beyond both sides of the cell, so Portrait.Fitted bends
        // its ends inwards when it cuts.
        dress ??= bust => bust
            .Part("blood0 blood0 blood1 blood2 blood3 blood4", "-1,48! 2,41 13,38.6 24,46 35,38 45,41 49,48!", "coat",
                folds: "12,40 14,48 2.4 -2; 38,40 36,48 2.4 -2")
            .Part(_linen, "18,41 24,46 31,40.6 29,48! 20,48!", "jabot", 0.9f, folds: "21,43 22,48 1.2 -1.6; 26,43 26,48 1.2 -1.6");
        // The patch has to follow Features, because it lies where the near eye is drawn, from x
        // 22.4 and row 21; the far eye at x 12 is left to show the mood. The beard is laid over
        // the first mouth, so Mouth draws it again on the group "beard" one row lower, at 33, or
        // 32 when sad.
        return dress(on
            .Part(beard, "6,20 11,9 30,7 40,14 43,28 40,38 34,36 10,34", "back", 1, -0.2f, bands: Form.Hair)
            .Part(Skins.Tanned, "14,33 33,31 36,46 12,46", "neck", 1, -0.35f, bands: Form.Skin))
            .Part(Skins.Tanned, Heads.SQUARE, "face", 0.8f, 0.1f, bands: Form.Skin)
            .Features(Skins.Tanned, _greenEyes, beard, mood, 0, 0.4f, heavyBrows: true)
            .Part(_dark, "21,18.6! 30.4,18! 30.6,24 27,27 22.6,25!", "patch", 0.7f, casts: 1).Stroke(_dark, 1, "10,17 21,19").Stroke(_dark, 1, "30,18 35,15")
            .Part(beard, "10,26! 12.4,31 16,32.6 20,31.4 25,32.6 30,30 34,22! 37,26 36,36 30,43 22,46 14,42 10.4,36", "beard", 0.8f, bands: Form.Hair,
                folds: "14,35 16,43 1.6 -1.4; 21,37 22,45 1.6 -1.4; 28,34 28,42 1.6 -1.4")
            .Mouth(Skins.Tanned, mood, 1, "beard").Ball(_gold, 35.6f, 30, 2, 2, bands: Form.Metal)
            .Part(_dark, "1,16 6,8 12,1 24,-2 35,0 41,7 46.6,15 39,13.4 24,8 9,13.4", "hat", 0.8f, casts: 3).Stroke(_gold, 4, "2,15.4 12,9 24,5.6 37,9 46,14.6")
            .Part("bone1 bone3 bone4 bone5 bone6 bone6", "33,6 40,0 48,-1! 46,6 39,10", "feather", 0.7f);
    }

    /// <summary>Beekeeper. The wasps have built their nests from his letters.</summary>
    public static Canvas Anselm(Mood mood)
    {
        Tone straw = "gold1 gold2 earth3 gold4 gold5 gold6";
        // A calm brow is exchanged for the sad one, which also sits a row higher, at 16 instead of
        // 17; the other brows pass unchanged, and the caller's mood is not touched, since "with"
        // makes a copy. The 0.4 taken from wide moves the near eye alone, from x 22 to 21.6. The
        // moustache follows Features and the brim follows the hat, whose lower edge it covers.
        return Portrait.New()
            .Part(_white, "9,18 14,11 31,10 37,16 39,26 35,33 13,33", "back", 1, -0.15f, bands: Form.Hair)
            .Part(Skins.Rosy, "19,34 28,32 30,46 18,46", "neck", 1, -0.35f, bands: Form.Skin)
            .Part(_linen, "3,48! 6,43 15,40.6 24,46 32,40 41,43 45,48!", "smock", folds: "13,42 15,48 2 -2; 36,42 34,48 2 -2")
            .Detail("g=gold5 k=night1 w=bone6", ".ww.\ngkgk\n.kg.", 12, 43).Detail("g=gold5 k=night1 w=bone6", "ww.\ngkg", 35, 42)
            .Part(Skins.Rosy, Heads.LONG, "face", 0.8f, 0.12f, bands: Form.Skin)
            .Features(Skins.Rosy, _brownEyes, _white, mood with { Brow = mood.Brow == "calm" ? "sad" : mood.Brow }, 0, -0.4f)
            .Detail("r=rose4", "rr\n.r", 13, 29, "face").Detail("r=rose4", "rrr\n.rr", 26, 29, "face")
            .Locks(_white, "18.6,31 13,30.6 10,34 1.8; 18.6,31 25,30.6 29,34 2; 32,14 36,21 32,30 2.8; 13,14 8,20 11,28 2.4", Edge.Hard)
            .Part(straw, "11,13 14,4 21,1 28,2 33,7 35,13", "hat", 0.9f, bands: Form.Hair)
            .Part(straw, "0,16 9,11.6 23,10 38,11.6 47,16.6 36,17 23,14.6 10,17", "brim", 0.9f, 0.1f, casts: 3, bands: Form.Hair)
            .Detail("w=bone5", "w...w...w...w...w...w\n..w...w...w...w...w..\nw...w...w...w...w...w\n..w...w...w...w...w..", 12, 36, "smock")
            .Detail("g=gold5 k=night1 w=bone6", "ww..\nkgkg\n.gk.", 32, 4)
            .Finish();
    }

    /// <summary>Carries the rum, and the captain's moods.</summary>
    public static Canvas Gull(Mood mood)
    {
        Tone hair = "earth0 leather1 earth2 leather3 gold4 gold5";
        // The empty rows in the shirt's drawing count: its first stripe falls on row 43, the next
        // two rows stay bare, and the second stripe falls on row 46. The scarf goes over the
        // locks, then the knot over the scarf's end.
        return Portrait.New()
            .Part(hair, "8,16 15,8 29,7 37,12 40,24 38,35 30,36 11,34", "back", 1, -0.2f, bands: Form.Hair)
            .Part(Skins.Tanned, "18,33 29,31 31,45 17,45", "neck", 1, -0.35f, bands: Form.Skin)
            .Part(_linen, "4,48! 7,43 16,40.6 24,45 31,40 41,43 44,48!", "shirt")
            .Detail("b=water3", "bbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbb\n\n\nbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbb", 6, 43, "shirt")
            .Part(Skins.Tanned, Heads.YOUNG, "face", 0.8f, 0.12f, bands: Form.Skin)
            .Features(Skins.Tanned, _blueEyes, hair, mood)
            .Detail("r=rose4", "rrr\n.rr", 11, 28, "face").Detail("r=rose4", "rrrr\n.rr.", 25, 28, "face")
            .Detail("s=leather2", "s.s.s\n.s.s.\n..s..", 17, 36, "face")
            .Locks(hair, "33,12 40,20 36,30 3.4; 29,10 37,12 33.6,22 3.6; 27,10 10,10 10,20 3.4")
            .Part("blood0 blood1 blood2 blood3 blood4 blood5", "8,15 12,7 22,3 32,5 38,12 36,15 23,11 11,15", "scarf", 0.8f, casts: 2)
            .Part("blood0 blood1 blood2 blood3 blood4 blood5", "36,13 44,14 46,20 41,20 38,17", "knot", 0.8f)
            .Ball(_gold, 34.6f, 29, 1.8f, 1.8f, bands: Form.Metal)
            .Finish();
    }
}
