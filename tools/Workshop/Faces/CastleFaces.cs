/*
 * Draws four people of the castle, each as a single chain from Portrait.New to Finish. The chains
 * share an order: what lies behind the head, then neck and clothes, then the face with its
 * features, then hair and ornaments in front. The mood goes to Features and nowhere else, so
 * clothes, hair and spectacles are the same in each picture of a person. Details name the part
 * that they are painted on, and that part has to be added before them.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Faces;

/// <summary>Castle Ardel: those who count, those who run, and those who wait.</summary>
internal static class CastleFaces
{
    /// <summary>
    /// Tones that several people share; each is six colour names in shading order. _dark serves
    /// Arger for brows, moustache, hat and hair alike, so a change to it alters all of these at
    /// once.
    /// </summary>
    private static readonly Tone _linen = "bone1 bone3 bone4 bone5 bone6 bone6",
        _dark = "night0 night0 night1 night2 night3 night4",
        _gold = "gold1 gold2 gold3 gold4 gold5 gold6", _brownEyes = "earth0 earth0 earth1 earth3 bone5 bone6",
        _greenEyes = "leather0 leaf1 leaf2 leaf4 bone6 bone6", _blueEyes = "night0 water1 water2 water4 bone6 bone6";

    /// <summary>Bailiff. Owes four lifetimes of wages, and swells with each.</summary>
    public static Canvas Arger(Mood mood)
    {
        // The darkest name stands twice, so the robe starts deep and stops at blood4, which keeps
        // it below the bright ruff and gold.
        Tone robe = "blood0 blood0 blood1 blood2 blood3 blood4";
        // His face has an outline of its own, reaching down to y 43 for the heavy chin, and the
        // features are spread by 1.4 to suit its width. The monocle is a pattern of 11 rows
        // starting at 22,19: seven make the ring, 8 wide, and four carry the cord down from its
        // right side. The moustache comes after the face and hides part of the mouth region in all
        // moods. The gold band follows the hat because it covers the hat's lower edge.
        return Portrait.New()
            .Part(Skins.Rosy, "10,33 36,31 39,46 8,46", "neck", 1, -0.3f, bands: Form.Skin)
            .Part(robe, "-2,48! 1,40 12,37 24,44 36,37 46,40 50,48!", "robe", folds: "10,40 12,48 2.4 -2; 40,39 38,48 2.4 -2")
            .Part(_linen, "10,39 18,42 24,45 30,42 37,38 37,43 31,47 24,49 17,47 10,43", "ruff", 0.9f,
                folds: "15,41 15,47 1.2 -1.6; 20,43 20,48 1.2 -1.6; 26,44 27,48 1.2 -1.6; 32,41 33,46 1.2 -1.6")
            .Part(Skins.Rosy, "7.6,16 6.4,24 7,32 10.6,38 17,42 23,43 30,41.6 36,36.6 38.4,28 37.4,19 34,10 22,6 12,10", "face", 0.9f, 0.1f, bands: Form.Skin)
            .Features(Skins.Rosy, _brownEyes, _dark, mood, 0, 1.4f, heavyBrows: true)
            .Detail("r=rose4", "rrr\n.rr", 10, 29, "face").Detail("r=rose4", "rrrr\n.rr.", 29, 29, "face")
            .Detail("s=leather4", "s.......s\n.s.....s.\n..sssss..", 16, 38, "face")
            .Detail("g=gold5 G=gold3 w=sky6", "..gggg..\n.g....G.\ng......G\ng......G\ng......G\n.g....G.\n..GGGG..\n......g.\n......g.\n.......g\n.......g",
                22, 19, "face")
            .Locks(_dark, "18.6,31 13,29.6 8,32 2; 18.6,31 25,29.6 31,32 2.2; 30,32 33,31 34,28 1", Edge.Hard)
            .Part(_dark, "6,15 7,5 18,1 33,1 40,8 40,18 36,15 22,12 10,14", "hat", 0.8f, folds: "12,6 24,4 36,8 2.4 -2")
            .Part(_gold, "5,16 9,12.6 22,10 36,12.6 41,17 39,20 36,16 22,13.6 9,17", "band", 0.7f, casts: 2, bands: Form.Metal)
            .Finish();
    }

    /// <summary>Hare Express. Fast, and in regulation ears.</summary>
    public static Canvas Tilly(Mood mood)
    {
        // The fur of the ears and the hair have separate tones, so that the ears stand out where
        // they rise from the hair.
        Tone hair = "rust0 rust1 leather2 leather3 gold4 gold5", ears = "bone1 bone3 bone4 bone5 bone6 bone6",
            uniform = "sky0 water1 water2 water3 water4 water5";
        // Both ears precede hair and face, which cover their roots. Each has a smaller pink shape
        // over it for the inside, and the far one then gets a "tip" that folds down over its own
        // pink, so that part must stay last of the three. The scarf covers the collar of the
        // jacket. The locks all spring from about y 8, and the cap band goes on at the end to hide
        // where they start.
        return Portrait.New()
            .Part(ears, "30,13 31,4 36,-3 42,-4 43,4 38,14", "ear", 0.9f)
            .Part("rose1 rose2 rose3 rose4 rose5 rose5", "33,11 34,4 38,-1 40,-1 39,6 36,12", "pink", 0.5f, edge: Edge.Soft, casts: 0)
            // the far one never stands to attention
            .Part(ears, "15,10 12,4 13,-2 18,-4 21,1 21,9", "far ear", 0.9f)
            .Part("rose1 rose2 rose3 rose4 rose5 rose5", "17,8 15,4 16,1 18,2 19,7", "far pink", 0.5f, edge: Edge.Soft, casts: 0)
            .Part(ears, "18,-4 12,-4 6,0 3,7 5,10 10,7 14,2 19,1", "tip", 0.9f, 0.1f)
            .Part(hair, "9,15 17,6 29,5 37,11 39,21 36,31 28,34 13,29", "back", 1, -0.15f, bands: Form.Hair).Ball(hair, 40, 27, 5, 6)
            .Part(Skins.Fair, "19,32 28,31 30,45 18,45", "neck", 1, -0.35f, bands: Form.Skin)
            .Part(uniform, "4,48! 7,43 16,40.6 24,45 31,40 41,43 44,48!", "jacket", folds: "13,42 15,48 2 -2")
            .Part("rust1 rust2 rust3 rust4 rust5 rust5", "17,41 23,45 31,40.4 31,44 25,48 18,45", "scarf", 1)
            .Detail("g=gold5", "g\n.\ng", 14, 43, "jacket").Detail("w=bone6 r=blood3", "www\nwrw\nwww", 35, 43, "jacket")
            .Part(Skins.Fair, Heads.YOUNG, "face", 0.8f, 0.12f, bands: Form.Skin)
            .Features(Skins.Fair, _greenEyes, hair, mood, 0, 0.6f)
            .Detail("s=leather3", "s.s\n.s.", 12, 28, "face").Detail("s=leather3", "s.s.\n.s.s", 26, 28, "face")
            .Locks(hair, "33,10 39,17 35,26 3.6; 27,8 9,5 9,19 4; 28,8 15,8 15,17 3.6; 30,8 26,11 25,16 3; 30,8 37,8 33.6,20 4")
            .Part(uniform, "9,13 12,8.6 22,7 32,8.6 36,13.4 22,11.4", "band", 0.7f, casts: 2)
            .Finish();
    }

    /// <summary>Clerk at window seven. Her courage has been stamped.</summary>
    public static Canvas Dot(Mood mood)
    {
        // The cardigan is the only green on her, and the hair is dark enough to serve as the tone
        // of her brows as well.
        Tone hair = "night0 earth0 earth1 earth2 earth3 earth4", cardigan = "moss0 moss1 moss2 moss3 moss4 moss5";
        // The bun and the pin through it are first, so the hair at the back overlaps them. The
        // features sit one unit lower than usual, which suits the child's outline. Her spectacles
        // are 17 columns by 7 rows: a lens 7 wide, a gap of 2 and a lens 8 wide, with the bridge
        // in the second row. All rows must keep the same length, or the right lens breaks. The red
        // stamp mark is added after the locks and lies on the cheek.
        return Portrait.New()
            .Ball(hair, 34, 9, 5.6f, 5).Stroke(_gold, 5, "29,3 40,14")
            .Part(hair, "10,15 17,6 29,5 36,11 38,21 35,30 28,33 13,29", "back", 1, -0.2f, bands: Form.Hair)
            .Part(Skins.Dark, "19,32 28,31 30,45 18,45", "neck", 1, -0.3f, bands: Form.Skin)
            .Part(cardigan, "6,48! 9,43.6 17,41 24,46 31,40.6 39,43.6 42,48!", "cardigan", folds: "14,42 16,48 2 -2")
            .Part(_linen, "18,41 24,45.6 31,40.6 29,46 24,48 20,46", "collar", 0.8f)
            .Part(Skins.Dark, Heads.CHILD, "face", 0.8f, 0.1f, bands: Form.Skin)
            .Features(Skins.Dark, _brownEyes, hair, mood, 1, 0.4f)
            .Detail("g=gold5 G=gold3",
                ".ggggg....gggggg.\ng.....gggg......G\ng.....G..g......G\ng.....G..g......G\ng.....G..g......G\ng.....G..g......G\n.GGGGG....GGGGGG.", 11, 20,
                "face")
            .Locks(hair, "32,9 37,17 33,25 2.8; 26,7 12,6 10.6,18 3.4; 27,7 19,8 17.4,14 3; 28,7 34,8 32,17 3.2")
            .Detail("r=blood3 R=blood2", ".rrr.\nr.r.r\nrr.rR\n.RRR.", 12, 30, "face")
            .Finish();
    }

    /// <summary>Keeps the keys of the cells, and knits. The door is open; nobody has asked.</summary>
    public static Canvas Gisla(Mood mood)
    {
        // Grey hair also colours her brows, through the third argument of Features.
        Tone hair = "stone0 stone1 stone2 stone3 stone4 stone5", wool = "violet0 violet1 violet2 violet3 violet4 violet5";
        // The wrinkles are painted on the face before the locks, so hair can fall across the upper
        // ones. The two needles are strokes added after the hair and seem to be stuck through it.
        // The dots of the shawl are two patterns, one on each side, which leave the middle free
        // for the key. The keyhole comes right after the key, and unlike the other details here it
        // names no part.
        return Portrait.New()
            .Part(hair, "8,17 14,7 30,5 39,12 41,24 38,33 12,33", "back", 1, -0.2f, bands: Form.Hair)
            .Part(Skins.Tanned, "15,33 32,31 35,45 14,45", "neck", 1, -0.35f, bands: Form.Skin)
            .Part(wool, "-1,48! 3,42 14,39 24,44 35,38.6 44,42 49,48!", "shawl", 0.9f, folds: "8,43 20,45 24,48 1.8 -2; 40,42 30,44 27,48 1.8 -2")
            .Detail("d=violet5", "d.d.d.d.\n.d.d.d.d", 5, 44, "shawl").Detail("d=violet5", "d.d.d.d\n.d.d.d.", 35, 44, "shawl")
            .Part(Skins.Tanned, Heads.SQUARE, "face", 0.8f, 0.1f, bands: Form.Skin)
            .Features(Skins.Tanned, _blueEyes, hair, mood, 0, 0.6f)
            .Detail("s=leather3", "s..\n.s.", 28, 29, "face").Detail("s=leather3", "ssss.ssss", 14, 13, "face")
            .Locks(hair, "33,10 41,17 36,30 3.8; 27,7 9,6 8,20 4; 28,7 16,8 15,16 3.4; 30,7 38,9 34,20 4")
            .Stroke("gold2 gold2 gold3 gold4 gold5 gold6", 4, "30,2 44,16").Stroke("gold2 gold2 gold3 gold4 gold5 gold6", 4, "38,1 31,14")
            .Part(_gold, "20,42 24,40.6 28,42 28,46 24,48 20,46", "key", 1, bands: Form.Metal).Detail("k=night1", "k", 24, 44)
            .Finish();
    }
}
