using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Faces;

/// <summary>Pelluna, where everyone is up late.</summary>
internal static class PellunaFaces
{
    private static readonly Tone _white = "stone1 stone3 stone4 stone5 stone6 stone6", _linen = "bone1 bone3 bone4 bone5 bone6 bone6", _dark = "night0 night0 night1 night2 night3 night4",
        _gold = "gold1 gold2 gold3 gold4 gold5 gold6", _brownEyes = "earth0 earth0 earth1 earth3 bone5 bone6", _greenEyes = "leather0 leaf1 leaf2 leaf4 bone6 bone6", _goldEyes = "night0 gold1 gold3 gold5 bone6 bone6";

    /// <summary>Sorts everything, with one arm for each calling.</summary>
    public static Canvas Octavia(Mood mood)
    {
        Tone skin = "rose0 rose1 rose2 rose3 rose4 rose5";
        return Portrait.New()
            .Part(skin, "2,48! -2,38 3,32 8,36 7,42 12,48!", "arm1", 0.9f).Part(skin, "38,48! 42,41 47,33 51,38 49,48!", "arm2", 0.9f, -0.2f)
            .Part(skin, "6,20 8,6 20,-3 33,-2 43,8 44,22 40,34 33,41 16,42 9,34", "head", 1, 0.05f, bands: Form.Skin)
            .Part(skin, "10,22 10,28 13,34 18,38 24,38.6 30,36 34,30 34,22 26,18 16,18", "face", 0.5f, 0.2f, Edge.None, 0, Form.Skin)
            .Features(skin, _goldEyes, "rose0 rose0 rose1 rose1 rose1 rose2", mood, 1, 0.6f)
            .Detail("g=gold5 G=gold3", ".ggggg....gggggg.\ng.....gggg......G\ng.....G..g......G\ng.....G..g......G\ng.....G..g......G\n.GGGGG....GGGGGG.", 11, 21, "face")
            .Detail("s=rose5", "s.s\n.s.", 36, 14, "head").Detail("s=rose5", ".s.\ns.s", 30, 4, "head").Detail("s=rose5", "ss", 14, 8, "head")
            .Part("water0 water1 water2 water3 water4 water5", "8,11 14,2 26,-3 37,1 41,8 28,5 16,7", "cap", 0.8f, casts: 2).Part(_gold, "7,12 15,7 28,4.6 42,9 41,12 28,8 16,10", "band", 0.7f, bands: Form.Metal).Detail("w=bone6 r=blood3", "www\nwrw\nwww", 20, 0)
            .Part(_linen, "12,48! 15,43 24,45 33,42 37,48!", "collar", 0.8f).Part(_linen, "-1,34! 8,30! 9,36! 1,40!", "letter", 0.4f).Stroke(_linen, 1, "0,35 5,36 8,31")
            .Finish();
    }

    /// <summary>One of four trolls. His job title is a verb.</summary>
    public static Canvas Whip(Mood mood)
    {
        Tone skin = "moss0 moss1 moss2 moss3 moss4 moss5";
        return Portrait.New()
            .Part(skin, "33,20 42,14 47,17 45,25 37,28", "ear", 0.8f, -0.1f, bands: Form.Skin)
            .Part(skin, "12,34 35,31 39,46 9,46", "neck", 1, -0.35f, bands: Form.Skin)
            .Part(_linen, "-1,48! 2,41 12,39 24,45 36,38.6 45,41 49,48!", "jacket", folds: "11,41 13,48 2.4 -2; 38,41 36,48 2.4 -2").Detail("g=gold4", "g...g\n\n\ng...g", 20, 43, "jacket")
            .Part(skin, "7,17 5.6,26 7,34 12,40 19,43 26,42.6 33,39 37,31 37,20 33,10 22,7 12,10", "face", 0.9f, 0.1f, bands: Form.Skin)
            .Features(skin, _goldEyes, "moss0 moss0 moss1 moss1 moss2 moss3", mood, 1, 1.2f, heavyBrows: true)
            .Detail("w=bone6 v=bone5", "w...w\nv...v", 17, 35, "face").Detail("s=moss2", "s.\n.s", 30, 31, "face").Detail("w=bone6", ".ww\nwww", 11, 27, "face")
            .Part(_linen, "8,13 10,9 22,7 34,9 37,14 22,10.6", "band", 0.7f, casts: 2).Part(_linen, "7,9 4,1 11,-4 18,-6 27,-7 36,-3 41,3 36,9 22,6", "hat", 1, folds: "14,-4 15,8 2 -2; 22,-6 22,7 2 -2; 30,-5 29,8 2 -2")
            .Finish();
    }

    /// <summary>The Ririmisu aunt. Nobody has ever told her that it was good.</summary>
    public static Canvas Aunt(Mood mood)
    {
        Tone skin = "blood0 blood1 rust2 rust3 rust4 rust5", hair = "night0 violet0 violet1 violet2 violet3 violet4";
        return Portrait.New()
            .Part(_linen, "10,12 6,4 4,-4! 11,-1 15,8", "horn1", 0.9f).Part(_linen, "30,10 36,3 40,-5! 42,3 38,13", "horn2", 0.9f, -0.1f)
            .Part(hair, "6,20 11,8 30,6 40,14 43,28 38,35 10,35", "back", 1, -0.15f, bands: Form.Hair)
            .Part(skin, "15,34 32,32 35,46 13,46", "neck", 1, -0.35f, bands: Form.Skin)
            .Part("leaf0 leaf1 leaf2 leaf3 leaf4 leaf5", "0,48! 4,42 13,39.6 24,45 35,38.6 44,42 48,48!", "dress").Part(_linen, "12,48! 15,42! 18,42! 20,46 29,46 32,41! 35,41! 37,48!", "apron", 0.6f).Detail("r=blood4", "r..r\n.rr.", 23, 46, "apron")
            .Part(skin, Heads.ROUND, "face", 0.9f, 0.1f, bands: Form.Skin)
            .Features(skin, _goldEyes, hair, mood, 0, 1)
            .Detail("w=bone6", "w...w", 16, 35, "face").Detail("r=rose4", "rr\nrr", 10, 29, "face").Detail("r=rose4", "rrr\n.rr", 29, 29, "face")
            .Locks(hair, "34,11 41,18 37,28 3.8; 27,8 9,6 8,20 4; 28,8 17,8 15,16 3.4; 31,8 38,9 34,20 4").Part("blood1 blood2 blood3 blood4 blood5 blood5", "19,6! 24,8! 29,5.4! 29,11! 24,9! 19,11!", "bow", 0.8f)
            .Finish();
    }

    /// <summary>Runs the branch of the post. She has had an eye on that heap of postcards.</summary>
    public static Canvas Postmistress(Mood mood)
    {
        Tone hair = "night0 night1 night2 earth1 earth2 earth3", blue = "water0 water0 water1 water2 water3 water4";
        return Portrait.New()
            .Part(hair, "8,16 15,7 30,6 38,13 40,24 37,33 29,36 12,34", "back", 1, -0.2f, bands: Form.Hair)
            .Part(Skins.Brown, "18,33 29,31 31,45 17,45", "neck", 1, -0.35f, bands: Form.Skin)
            .Part(blue, "3,48! 6,43 15,40.6 24,46 32,40 42,43 45,48!", "jacket", folds: "13,42 15,48 2 -2; 36,42 34,48 2 -2").Part(_linen, "18,41 24,46 31,40.6 29,48! 20,48!", "blouse", 0.7f).Detail("g=gold5", "g\n.\ng", 13, 43, "jacket").Detail("g=gold5 G=gold4", "gg.\nggG\n.G.", 35, 42, "jacket")
            .Part(Skins.Brown, Heads.LEAN, "face", 0.8f, 0.12f, bands: Form.Skin)
            .Features(Skins.Brown, _brownEyes, hair, mood)
            .Locks(hair, "33,12 40,20 36,31 3.4; 28,10 10,9 10,20 3.6; 29,10 37,11 33.6,21 3.6")
            .Part(blue, "7,13 12,5 24,2 35,5 40,13 24,9", "cap", 0.8f, casts: 2).Part(_gold, "6,14 13,10 24,8.4 35,10 41,14 38,15.6 24,11.6 9,15.6", "band", 0.6f, bands: Form.Metal).Detail("w=bone6 r=blood3", ".ww.\nwrrw\n.ww.", 21, 3)
            .Finish();
    }
}
