/*
 * Draws two people for a given mood, each from Portrait.New to Finish, so both methods return a
 * finished Canvas and take no dress. Parts, locks and details are laid in the order of the calls,
 * and Features puts the mood's eyes, brows and mouth on the part named "face".
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Faces;

/// <summary>Pelluna, where everyone is up late.</summary>
internal static class PellunaFaces
{
    /// <summary>
    /// _linen makes horns and apron for the one and a blouse for the other, so a change of it shows
    /// on both.
    /// </summary>
    private static readonly Tone _linen = "bone1 bone3 bone4 bone5 bone6 bone6",
        _gold = "gold1 gold2 gold3 gold4 gold5 gold6", _brownEyes = "earth0 earth0 earth1 earth3 bone5 bone6",
        _goldEyes = "night0 gold1 gold3 gold5 bone6 bone6";

    /// <summary>The Ririmisu aunt. Nobody has ever told her that it was good.</summary>
    public static Canvas Aunt(Mood mood)
    {
        // The skin is her own and goes to Features as well, which shades the nose from it by
        // position: blood1 at place 1, rust2 at 2 and rust4 at 4. Keep six steps in this order.
        Tone skin = "blood0 blood1 rust2 rust3 rust4 rust5", hair = "night0 violet0 violet1 violet2 violet3 violet4";
        // The horns come first, so the back hair hides their roots. Their tips reach rows -4 and
        // -5, above the cell; Portrait.Cells lowers the head to make room, but throws beyond 6
        // pixels, so there is hardly any height left to add.
        return Portrait.New()
            .Part(_linen, "10,12 6,4 4,-4! 11,-1 15,8", "horn1", 0.9f).Part(_linen, "30,10 36,3 40,-5! 42,3 38,13", "horn2", 0.9f, -0.1f)
            .Part(hair, "6,20 11,8 30,6 40,14 43,28 38,35 10,35", "back", 1, -0.15f, bands: Form.Hair)
            .Part(skin, "15,34 32,32 35,46 13,46", "neck", 1, -0.35f, bands: Form.Skin)
            .Part("leaf0 leaf1 leaf2 leaf3 leaf4 leaf5", "0,48! 4,42 13,39.6 24,45 35,38.6 44,42 48,48!", "dress")
            .Part(_linen, "12,48! 15,42! 18,42! 20,46 29,46 32,41! 35,41! 37,48!", "apron", 0.6f).Detail("r=blood4", "r..r\n.rr.", 23, 46, "apron")
            .Part(skin, Heads.ROUND, "face", 0.9f, 0.1f, bands: Form.Skin)
            .Features(skin, _goldEyes, hair, mood, 0, 1)
            .Detail("w=bone6", "w...w", 16, 35, "face").Detail("r=rose4", "rr\nrr", 10, 29, "face").Detail("r=rose4", "rrr\n.rr", 29, 29, "face")
            .Locks(hair, "34,11 41,18 37,28 3.8; 27,8 9,6 8,20 4; 28,8 17,8 15,16 3.4; 31,8 38,9 34,20 4")
            .Part("blood1 blood2 blood3 blood4 blood5 blood5", "19,6! 24,8! 29,5.4! 29,11! 24,9! 19,11!", "bow", 0.8f)
            .Finish();
    }

    /// <summary>Runs the branch of the post. She has had an eye on that heap of postcards.</summary>
    public static Canvas Postmistress(Mood mood)
    {
        Tone hair = "night0 night1 night2 earth1 earth2 earth3", blue = "water0 water0 water1 water2 water3 water4";
        // The band follows the cap and covers its lower edge. It ends at 15.6, just above row 16,
        // where raised and sad brows begin.
        return Portrait.New()
            .Part(hair, "8,16 15,7 30,6 38,13 40,24 37,33 29,36 12,34", "back", 1, -0.2f, bands: Form.Hair)
            .Part(Skins.Brown, "18,33 29,31 31,45 17,45", "neck", 1, -0.35f, bands: Form.Skin)
            .Part(blue, "3,48! 6,43 15,40.6 24,46 32,40 42,43 45,48!", "jacket", folds: "13,42 15,48 2 -2; 36,42 34,48 2 -2")
            .Part(_linen, "18,41 24,46 31,40.6 29,48! 20,48!", "blouse", 0.7f).Detail("g=gold5", "g\n.\ng", 13, 43, "jacket")
            .Detail("g=gold5 G=gold4", "gg.\nggG\n.G.", 35, 42, "jacket")
            .Part(Skins.Brown, Heads.LEAN, "face", 0.8f, 0.12f, bands: Form.Skin)
            .Features(Skins.Brown, _brownEyes, hair, mood)
            .Locks(hair, "33,12 40,20 36,31 3.4; 28,10 10,9 10,20 3.6; 29,10 37,11 33.6,21 3.6")
            .Part(blue, "7,13 12,5 24,2 35,5 40,13 24,9", "cap", 0.8f, casts: 2)
            .Part(_gold, "6,14 13,10 24,8.4 35,10 41,14 38,15.6 24,11.6 9,15.6", "band", 0.6f, bands: Form.Metal)
            .Detail("w=bone6 r=blood3", ".ww.\nwrrw\n.ww.", 21, 3)
            .Finish();
    }
}
