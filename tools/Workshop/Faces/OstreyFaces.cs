/*
 * Draws Ane, and Renzo in as many moods as Mood.All has. Ane returns a finished Canvas for the
 * mood she is given. Renzo follows the Head delegate, taking a model and perhaps a dress, and is
 * finished by Portrait.Of. RowOfRenzo stands between him and a sheet that knows four moods to a
 * row: it uses the mood it is handed only as a column number.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Faces;

/// <summary>Ostrey, where nobody's breath shows.</summary>
internal static class OstreyFaces
{
    /// <summary>
    /// Multiplies the row in RowOfRenzo, so it must equal the number of moods a row is drawn with.
    /// With 4, row 2 and a face numbered 2 give 2 * 4 + 2 = 10, the laughing mood. Rows 0 to 3
    /// cover the sixteen; row 4 would run past the end of Mood.All, and throw only when the
    /// returned function is called.
    /// </summary>
    private const int IN_A_ROW = 4;

    private static readonly Tone _linen = "bone1 bone3 bone4 bone5 bone6 bone6", _red = "blood0 blood1 blood2 blood3 blood4 blood5";

    /// <summary>Rings the bells, and keeps her ears warm for an answer.</summary>
    public static Canvas Ane(Mood mood)
    {
        Tone hair = "bone1 bone2 bone3 bone4 bone5 bone6", blue = "water0 water1 water2 water3 water4 water5";
        // The red band is a single lock drawn after the hair, and the two muffs come last to cover
        // its ends.
        return Portrait.New()
            .Part(hair, "8,16 15,6 30,5 38,12 40,24 37,33 29,35 12,33", "back", 1, -0.2f, bands: Form.Hair)
            .Part(blue, "3,48! 6,43 15,40 32,39 42,43 45,48!", "dress")
            .Part(_linen, "12,38 16,34 32,32 36,37 33,43 23,46 14,43", "scarf", 0.9f, folds: "14,39 24,42 34,37 2 -2")
            .Part(Skins.Rosy, Heads.YOUNG, "face", 0.8f, 0.12f, bands: Form.Skin)
            .Features(Skins.Rosy, "night0 water1 water2 water4 bone6 bone6", hair, mood)
            .Detail("r=rose5", "rr", 12, 30, "face").Detail("r=rose5", "rrr", 27, 30, "face")
            .Locks(hair, "37,26 41,36 38,48 3.6; 9,27 7,37 9,47 2.8; 24,7 10,8 10,20 3.8; 24,7 35,9 34,21 4.2")
            .Detail("r=blood4 R=blood3", "rrrrr\n.RRR.", 37, 42).Detail("r=blood4 R=blood3", "rrrr\n.RR.", 6, 42)
            .Locks(_red, "8,18 20,-6 38,18 1.4")
            .Part(_red, "33,21 37,17 42,20 43,26 38,30 34,27", "muff", 1).Part(_red, "6,20 9,17 11,21 11,27 8,28 5,25", "far muff", 1, -0.2f)
            .Finish();
    }

    /// <summary>He has a sheet to himself.</summary>
    public static Func<Mood, Canvas> RowOfRenzo(int row) => mood => Portrait.Of(Renzo)(Mood.All[row * IN_A_ROW + (int)mood.Face]);

    /// <summary>In white, for the wedding; his scarf is on the pass. The snow in his hair doesn't melt.</summary>
    public static Model Renzo(Model on, Mood mood, Func<Model, Model>? dress = null)
    {
        Tone hair = "night0 night0 night1 night1 night2 night3", plum = "violet0 violet1 violet2 violet3 violet4 violet5";
        // The coat is two parts with names of their own, so that the flower can be bound to
        // "coat2". It belongs to this default and goes when another dress is passed.
        dress ??= bust => bust
            .Part(plum, "13,48! 15,41! 24,45 33,39.6! 36,48!", "shirt")
            .Part(_linen, "0,48! 3,43 15,39! 20,48!", "coat1", folds: "11,41 14,48 2 -1.6")
            .Part(_linen, "29,48! 33,38! 44,42 48,48!", "coat2", folds: "38,40 35,48 2 -1.6")
            .Detail("r=blood4 R=blood2 g=leaf3", ".rr.\nrRrr\nrrR.\n.g..", 38, 42, "coat2");
        // The ear lies on the face but before the locks, so hair can fall over it. The snow comes
        // after the locks, or they would bury it.
        return dress(on
            .Part(hair, "8,16 10,7 20,2 32,3 39,10 39,21 34,29 28,30 12,24", "back", 1, -0.2f, bands: Form.Hair)
            .Part(Skins.Tanned, "17,33 31,30 32,45 16,45", "neck", 1, -0.35f, bands: Form.Skin))
            .Part(Skins.Tanned, Heads.SQUARE, "face", 0.8f, 0.12f, bands: Form.Skin)
            .Part(Skins.Tanned, "32,23 36,21 37,26 33,30", "ear", 0.7f, bands: Form.Skin)
            .Features(Skins.Tanned, "earth0 earth0 earth1 earth3 bone6 bone6", hair, mood)
            .Detail("k=night1 n=night2", ".nkk.kkn.\nk.......k", 15, 31, "face").Detail("k=night1 n=night2", "nkkkn", 17, 38, "face")
            .Locks(hair, "33,9 37,14 32,23 3; 24,5 8,5 9,16 3.8; 25,5 14,6 15,14 3.4; 26,5 21,9 25,13 3.2; 28,5 36,7 31,15 3.6; 24,5 27,0 33,1 2.2")
            .Detail("w=bone6 s=sky5", "ww.......\n.s....w..\n.........\n........w", 14, 4).Detail("w=bone6 s=sky5", "ww\n.s", 33, 9);
    }
}
