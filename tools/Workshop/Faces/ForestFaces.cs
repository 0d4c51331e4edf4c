/*
 * Draws four portraits by laying named shapes over one another, roughly from back to front, so
 * that a later shape hides the earlier ones where they meet. LadyHallow and Crisp add themselves
 * to a model the caller hands in, let a dress function clothe them, and give the model back
 * unfinished. Ziam and Brenna begin with Portrait.New, call Finish themselves and return a canvas.
 * In all four the shape called face goes in before Features, the details that name it and the
 * front locks.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Faces;

/// <summary>House Hallow, who wished never to see tomorrow, and the smith above their wood.</summary>
internal static class ForestFaces
{
    /// <summary>
    /// Each tone lists six shades from dark to light. A shade may be repeated, which keeps that
    /// stretch flat: _dark begins with night0 twice, so its two deepest steps look the same.
    /// </summary>
    private static readonly Tone _linen = "bone1 bone3 bone4 bone5 bone6 bone6",
        _dark = "night0 night0 night1 night2 night3 night4",
        _gold = "gold1 gold2 gold3 gold4 gold5 gold6", _redEyes = "night0 blood1 blood3 blood4 bone6 bone6",
        _greenEyes = "leather0 leaf1 leaf2 leaf4 bone6 bone6", _velvet = "violet0 violet0 violet1 violet2 violet3 violet4",
        _pale = "violet2 violet4 bone4 bone5 bone6 bone6";

    /// <summary>Dressed for a dinner a hundred years ago. It will surely begin soon.</summary>
    public static Model LadyHallow(Model on, Mood mood, Func<Model, Model>? dress = null)
    {
        Tone hair = "stone1 stone3 stone4 stone5 stone6 bone6", collar = "blood0 blood1 blood2 blood3 blood4 blood5";
        // A caller's own function replaces the gown whole, but not the red collar, which is added
        // further down the chain and stands over either.
        dress ??= bust => bust
            .Part(_velvet, "0,48! 4,43 12,41 24,47 36,41 44,43 48,48!", "gown", folds: "10,43 12,48 2 -2; 38,43 36,48 2 -2");
        // Dress receives the model once back hair and neck are on it, and must return a model,
        // since the chain goes on with its result. So the clothes cover the foot of the neck, and
        // the face, added later, covers its top.
        return dress(on
            .Part(hair, "9,16 10,5 18,-2 30,-2 38,5 40,16 37,28 28,33 13,29", "back", 1, -0.1f, bands: Form.Hair,
                folds: "12,9 24,0 36,7 2 -2; 10,14 24,5 39,14 2 -2")
            .Part(_pale, "20,32 28,31 30,45 18,45", "neck", 1, -0.3f, bands: Form.Skin))
            .Part(collar, "8,48! 9,33 15,37 20,44 16,48!", "collar1", 0.6f)
            .Part(collar, "40,48! 41,31 34,36 29,44 33,48!", "collar2", 0.6f)
            .Part(_pale, Heads.YOUNG, "face", 0.8f, 0.14f, bands: Form.Skin)
            .Features(_pale, _redEyes, hair, mood)
            .Detail("r=blood3", "r", 14, 28, "face").Detail("w=bone6", "w..w", 18, 35, "face")
            .Locks(hair, "32,9 39,15 35,27 3.2; 28,6 11,4 10,17 3.8; 29,6 18,7 17,13 3.2; 30,6 37,7 33.4,18 3.6")
            .Part(_gold, "14,6 18,0 22,4 25,-3 28,4 32,0 35,7 25,5", "tiara", 0.7f, casts: 1, bands: Form.Metal)
            .Ball("blood1 blood2 blood3 blood4 blood5 blood6", 25, 3, 1.8f, 1.8f).Ball(_gold, 24, 44, 2.6f, 2.6f, bands: Form.Metal);
    }

    /// <summary>The butler. He would rather starve his masters than see them hope.</summary>
    public static Model Crisp(Model on, Mood mood, Func<Model, Model>? dress = null)
    {
        // Tails, shirt and tie all belong to the default dress, so a caller's function replaces
        // the three together. The tie comes last because it lies on the shirt.
        dress ??= bust => bust
            .Part(_dark, "1,48! 5,42 14,39.6 24,46 32,39 42,42 47,48!", "tails", folds: "13,41 16,48 2 -2; 36,41 33,48 2 -2")
            .Part(_linen, "17,41 24,45.6 31,40.6 30,48! 19,48!", "shirt", 0.6f).Part(_dark, "19,42 24,44.4 29,42 29,46 24,45 19,46", "tie", 0.9f);
        // Open eyes are lowered, and any other value passes as it came. The with expression makes
        // a copy, so the caller's mood keeps its own eyes.
        return dress(on
            .Part(_dark, "11,14 15,6 28,4 35,9 37,18 35,28 30,32 14,28", "back", 1, -0.25f, bands: Form.Hair)
            .Part(_pale, "19,34 28,32 30,46 18,46", "neck", 1, -0.35f, bands: Form.Skin))
            .Part(_pale, Heads.LONG, "face", 0.8f, 0.1f, bands: Form.Skin)
            .Features(_pale, _redEyes, _dark, mood.Eyes == "open" ? mood with { Eyes = "low" } : mood, 0, -0.4f, heavyBrows: true)
            .Detail("s=violet4", "s\ns\n.s", 27, 30, "face").Detail("s=violet4", "s\ns", 15, 31, "face")
            .Locks(_dark, "32,8 35,14 31.6,22 2.4; 30,4 14,2 11.8,14 3.2; 30,4 20,2 16,9 2.8; 30,4 35,6 32,14 2.6");
    }

    /// <summary>Apothecary. A cure is bad for business.</summary>
    public static Canvas Ziam(Mood mood)
    {
        Tone hair = "moss0 moss1 moss2 moss3 moss4 moss5", robe = "teal0 teal0 teal1 teal2 teal3 teal4";
        // The spectacles are spelled in letters, five rows of seventeen, and follow Features so
        // that the rims lie over the eyes. The cork shares the edge from 35,35 to 40,35 with the
        // neck of the flask; move one and the other must go along.
        return Portrait.New()
            .Part(hair, "5,24 7,12 16,5 33,5 42,13 44,26 40,36 8,35", "back", 1, -0.1f, bands: Form.Hair)
            .Part(_pale, "19,33 29,32 31,46 17,46", "neck", 1, -0.35f, bands: Form.Skin)
            .Part(robe, "0,48! 4,42 13,39.6 24,46 34,39 43,42 48,48!", "robe", folds: "12,41 15,48 2 -2")
            .Part(_pale, Heads.LEAN, "face", 0.8f, 0.08f, bands: Form.Skin)
            .Features(_pale, _greenEyes, hair, mood, 0, 0.4f)
            .Detail("g=gold5 G=gold3 l=moss6", ".ggggg....gggggg.\ng.....gggg......G\ng.l...G..g.l....G\ng.....G..g......G\n.GGGGG....GGGGGG.", 11, 21, "face")
            .Part(hair, "16,36! 20,38 25,37.6 27,35! 24,42 21,48! 18,42", "goatee", 0.8f, bands: Form.Hair)
            .Locks(hair, "34,12 46,14 43,24 3.4; 33,16 45,26 39,34 3.4; 11,14 1,16 5,25 3; 28,7 12,3 9,17 4; 29,7 20,3 18,12 3.4; 31,7 40,6 34,19 3.8")
            .Part("blood1 blood2 blood3 blood4 blood5 blood6", "35,40! 35,35! 40,35! 40,40! 43,47! 32,47!", "flask", 0.8f)
            .Part(_linen, "35,35! 35,33! 40,33! 40,35!", "cork", 0.6f)
            .Finish();
    }

    /// <summary>Carried post for thirty years, and now keeps it. Huge.</summary>
    public static Canvas Brenna(Mood mood)
    {
        Tone hair = "rust0 blood1 rust2 rust3 rust4 rust5", leather = "earth0 earth1 leather1 leather2 leather3 leather4";
        // The shoulders run from -2 to 50, two units further out on each side than Ziam's robe.
        // The plait follows the face and so falls before the shoulder, and the kerchief comes last
        // to lie over the locks.
        return Portrait.New()
            .Part(Skins.Tanned, "-2,48! 0,42 12,38 24,40 37,37 47,41 50,48!", "shoulders", 0.9f, bands: Form.Skin)
            .Part(Skins.Tanned, "14,32 34,30 36,41 25,43 13,41", "neck", 1, -0.35f, bands: Form.Skin)
            .Part(leather, "10,48! 12,43 17,42 31,41 36,42 38,48!", "apron", 0.6f).Part(leather, "12,44! 12,38! 16,38! 17,44!", "strap1", 0.6f)
            .Part(leather, "32,43! 33,37! 37,37! 37,43!", "strap2", 0.6f)
            .Part(hair, "7,17 13,7 30,5 39,12 41,24 38,32 12,32", "back", 1, -0.15f, bands: Form.Hair)
            .Part(Skins.Tanned, Heads.SQUARE, "face", 0.8f, 0.12f, bands: Form.Skin)
            .Features(Skins.Tanned, _greenEyes, hair, mood, 0, 0.6f, heavyBrows: true)
            .Detail("s=stone2", "s.s\n.ss", 27, 30, "face").Detail("s=stone2", "ss", 12, 31, "face").Detail("s=leather3", ".s\ns.\n.s", 31, 23, "face")
            .Locks(hair, "34,11 41,18 36,28 3.6; 27,8 9,6 8,19 4; 28,8 17,8 15,15 3.4; 31,8 38,9 34,20 3.8")
            .Part(hair, "37,26 43,28 44,36 42,44 38,46 38,38 35,31", "plait", 1, folds: "36,30 43,31 1.4 -2; 38,35 44,36 1.4 -2; 38,40 43,41 1.4 -2",
                bands: Form.Hair)
            .Part("blood0 blood1 blood2 blood3 blood4 blood5", "7,14 12,7 24,4.6 34,7 40,13 34,12 23,10 12,12.6", "kerchief", 0.8f, casts: 2,
                folds: "12,10 24,7 36,10 1.6 -1.6")
            .Finish();
    }
}
