/*
 * Draws the villagers by laying shapes, locks and letter drawings over one another, so the order
 * of the calls is part of the picture. MaTully and Sella take a model and perhaps a dress and
 * return the model unfinished, as the Head delegate wants it; the others take a mood, start with
 * Portrait.New and return a finished Canvas. The mood acts through Features, and on a full beard
 * again through Mouth; Buttons has a muzzle and reads the mood himself. A detail that names a part
 * comes after the part of that name. The tones at the top are shared.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Faces;

/// <summary>The people of the first hours. Each is a head, a few locks, clothes, and the one thing one remembers.</summary>
internal static class VillagerFaces
{
    /// <summary>
    /// Features picks from these by position, so the order of the six steps matters as much as the
    /// colours. An eye has its lines and iris at places 0 to 3 and its white at place 4; a brow is
    /// drawn with place 2, or with place 1 when it is heavy or angry.
    /// </summary>
    private static readonly Tone _grey = "stone0 stone1 stone2 stone3 stone4 stone5", _white = "stone1 stone3 stone4 stone5 stone6 stone6",
        _linen = "bone1 bone3 bone4 bone5 bone6 bone6",
        _brown = "earth0 earth1 earth2 earth3 earth4 earth5", _dark = "night0 night0 night1 night2 night3 night4", _red = "rust0 rust1 rust2 rust3 rust4 rust5",
        _blue = "water0 water1 water2 water3 water4 water5", _gold = "gold1 gold2 gold3 gold4 gold5 gold6",
        _leather = "leather0 leather1 leather2 leather3 leather4 leather5",
        _brownEyes = "earth0 earth0 earth1 earth3 bone5 bone6",
        _greenEyes = "leather0 leaf1 leaf2 leaf4 bone6 bone6", _blueEyes = "night0 water1 water2 water4 bone6 bone6";

    // Ambren

    /// <summary>Broad, with five pencils in her bun.</summary>
    public static Model MaTully(Model on, Mood mood, Func<Model, Model>? dress = null)
    {
        Tone hair = "earth0 bone1 earth2 bone2 bone3 bone4";
        // Replaced as a whole when a dress is passed. The embroidery is bound to "apron" and
        // therefore stays in here with it. It fills rows 46 and 47, the last of the cell, and is
        // the first thing lost when Portrait.Cells lowers the head for the pencils.
        dress ??= bust => bust
            .Part("blood0 blood1 blood2 rust2 rust3 rust4", "0,48! 3,42 12,38.6 20,43 30,42.6 36,38 44,41 49,48!", "blouse",
                folds: "10,40 13,48 2.4 -2; 40,40 38,48 2.4 -2")
            .Part(_linen, "11,48! 13,42.6 20,44.6 30,44 36,41.6 39,48!", "apron", 0.6f, 0.1f)
            .Detail("r=blood3 R=blood2 w=bone6 b=water3 B=water2", "wrRw.wbw\nwRRw.wBw", 16, 46, "apron");
        // The five pencils are drawn before the bun, which covers their lower ends and so seems to
        // hold them. Features gets 1 for wide: the near eye moves from x 22 to 23, and the far one
        // stays at 12.
        return dress(on
            .Stroke("rose1 rose2 rose3 rose4 rose5 rose6", 4, "31,1 36,9").Stroke(_gold, 5, "37,-1 38,9")
            .Stroke("leaf1 leaf2 leaf3 leaf4 leaf5 leaf6", 4, "43,1 39,9")
            .Stroke(_blue, 4, "47,6 39,10").Stroke(_red, 4, "47,13 38,11")
            .Ball(hair, 37, 11, 6, 5.6f)
            .Part(hair, "9,16 15,8 28,6 37,11 40,21 38,30 30,35 13,30", "back", 1, -0.2f, bands: Form.Hair)
            .Part(Skins.Rosy, "15,33 32,31 36,44 12,44", "neck", 1, -0.35f, bands: Form.Skin))
            .Part(Skins.Rosy, Heads.ROUND, "face", 0.8f, 0.12f, bands: Form.Skin)
            .Features(Skins.Rosy, _brownEyes, hair, mood, 0, 1)
            .Detail("r=rose4", "rr\n.r", 12, 30, "face").Detail("r=rose4", "rrr\n.rr", 28, 29, "face")
            .Locks(hair, "34,11 39,20 36.4,30 3.6; 27,8 11,5 9,20 4.2; 28,8 17,8 14.6,16 3.6; 28,8 35,9 33.4,19 4.2");
    }

    /// <summary>A grey coat, a hood, and hair of a red that one has seen before.</summary>
    public static Model Sella(Model on, Mood mood, Func<Model, Model>? dress = null)
    {
        // One tone for the hood, its rim and the default coat, so the three match.
        Tone hair = "rust0 rust1 rust2 rust3 rust4 rust5", hood = "stone0 night1 stone2 stone3 stone4 stone5";
        // Only the coat can be exchanged. The hood is laid outside the dress and stays on over
        // another one.
        dress ??= bust => bust.Part(hood, "3,48! 6,43 15,40 21,46 30,45 36,39 44,42 47,48!", "coat", folds: "14,42 18,48 2 -2");
        // The hood is laid in two goes: its back and the dark inside before the face, the rim
        // after the locks. With the rim any earlier, the hair would lie on top of the hood's edge.
        return dress(on
            .Part(hood, "5,26 8,10 19,0 31,0 41,9 44,26 42,42 36,48! 10,48! 6,40", "hood", 0.9f, -0.1f, folds: "40,12 40,30 38,46 2.4 -2")
            .Part("night0 night0 stone0 stone1 stone1 stone2", "9,20 15,8 27,6 36,12 38,24 35,38 24,44 13,38", "dark", 0.3f, casts: 0)
            .Part(Skins.Fair, "19,32 28,30 31,46 17,46", "neck", 1, -0.35f, bands: Form.Skin))
            .Part(Skins.Fair, Heads.YOUNG, "face", 0.8f, 0.06f, bands: Form.Skin)
            .Features(Skins.Fair, _greenEyes, hair, mood)
            .Detail("s=leather4", "s..\n.s.", 27, 27, "face")
            .Locks(hair, "31,10 35,22 32,36 3; 27,7 11,7 11,24 3.6; 28,7 18,9 16,17 3.4; 29,7 34,10 31.6,21 3.6")
            .Part(hood, "8,24! 9,10 19,1.4 31,1.4 40,10 41,26! 37.6,15 30,7.4 19,7.4 12,13", "rim", 0.9f, 0.1f, casts: 2);
    }

    /// <summary>Winds a clock that does not go, with a glass in his eye and a key round his neck.</summary>
    public static Canvas Wenzel(Mood mood)
    {
        // With 1 for down, the near eye starts at x 22 and row 22. The glass is drawn after it,
        // from x 21.4 and row 21, as a ring whose middle is dots, and dots leave the eye as it is.
        // Move one and the other has to follow.
        return Portrait.New()
            .Part(_white, "6,26 8,17 14,14 34,14 42,18 43,27 38,33 12,33", "back", 1, -0.1f, bands: Form.Hair)
            .Part(Skins.Rosy, "19,35 28,33 30,46 18,46", "neck", 1, -0.35f, bands: Form.Skin)
            .Part("moss0 moss1 moss2 moss3 moss4 moss5", "5,48! 9,44 17,41.6 24,46 31,41 40,44 43,48!", "waistcoat", folds: "24,46 24,48 1.6 -2")
            .Part(_gold, "22,44 25,44 26,47 24,49 21,47", "key", 1)
            .Part(Skins.Rosy, "11.4,15 10.8,23 11.6,29 14,35 18,39 21.4,40 25,39 30,34.6 33,28 33.8,20 31.6,11 22,7 14,10", "face", 0.9f, 0.12f,
                bands: Form.Skin)
            .Features(Skins.Rosy, _blueEyes, _white, mood, 1, heavyBrows: true)
            .Detail("s=leather4", "ssss.sss\n........\n.sss.sss", 14, 13, "face")
            .Locks(_white, "34,18 42,15 45,24 4; 35,22 44,23 42,33 4; 11,19 5,18 4,27 3; 18,33.6 12,33 10,39 2.2; 18.6,33.6 25,33 28,38.6 2.4", Edge.Hard)
            .Detail("g=gold5 G=gold3 k=gold1", ".ggggg..\ng.....G.\ng.....Gk\ng.....Gk\ng.....G.\n.GGGGG..", 21.4f, 21, "face")
            .Finish();
    }

    // the Orchards and the inn

    /// <summary>Long, thin, in a blue apron, and not speaking to Quinces.</summary>
    public static Canvas GranPell(Mood mood)
    {
        // The bun comes before the back hair, so only what rises beyond the head is seen. The
        // brows are _grey while the hair is _white, and the near eye moves in to x 21.4.
        return Portrait.New()
            .Ball(_white, 33, 8, 6, 5.4f)
            .Part(_white, "11,14 18,5 28,4 35,9 37,18 35,28 28,32 14,28", "back", 1, -0.15f, bands: Form.Hair)
            .Part(Skins.Fair, "19,34 27,32 29,46 18,46", "neck", 1, -0.35f, bands: Form.Skin)
            .Part(_linen, "8,48! 11,43.6 18,41 24,46 30,40.6 38,43 41,48!", "blouse")
            .Part(_blue, "12,48! 15,43! 18,43! 20,47 28,47 30,42! 33,42! 36,48!", "apron", 0.7f)
            .Part(Skins.Fair, Heads.LONG, "face", 0.8f, 0.1f, bands: Form.Skin)
            .Features(Skins.Fair, _blueEyes, _grey, mood, 0, -0.6f)
            .Detail("s=leather4", "s\ns\n.s", 28, 30, "face").Detail("s=leather4", "s\ns", 14, 31, "face").Detail("s=leather4", "sss.sss", 16, 13, "face")
            .Locks(_white, "32,9 36,16 31.6,24 2.6; 26,5 12,4 11.6,17 3.4; 27,5 19,5 17,11.4 3.2; 28,5 33,7 30.6,16 3.4")
            .Finish();
    }

    /// <summary>Round, with leaves in his hat that he doesn't know of.</summary>
    public static Canvas OldQuince(Mood mood)
    {
        Tone straw = "gold1 gold2 earth3 gold4 gold5 gold6", leaf = "leaf0 leaf1 leaf2 leaf3 moss4 moss5";
        // The beard lies over the mouth that Features has drawn, so Mouth draws it again on
        // "beard", two rows lower: at 34, or 33 when sad. Hat, band and brim follow in that order,
        // each over the lower edge of the one before, and the leaves come last to stick out on
        // top.
        return Portrait.New()
            .Part(Skins.Rosy, "14,34 34,32 37,46 12,46", "neck", 1, -0.35f, bands: Form.Skin)
            .Part("moss0 moss1 moss2 moss3 moss4 moss5", "-1,48! 3,42 13,39 24,44 36,38.6 45,42 50,48!", "shirt",
                folds: "12,41 15,48 2.4 -2; 38,41 36,48 2.4 -2")
            .Part(Skins.Rosy, Heads.ROUND, "face", 0.9f, 0.1f, bands: Form.Skin)
            .Features(Skins.Rosy, _brownEyes, _white, mood, 0, 1, heavyBrows: true)
            .Detail("r=rose4", "rr\nrr", 11, 28, "face").Detail("r=rose4", "rrr\n.rr", 29, 28, "face").Detail("r=rose4 h=rose5", "h.\nhr\nrr", 17, 27, "face")
            .Part(_white, "9.6,29! 12,32 16,33.4 22,33.6 28,32 33.4,26! 36,27 35,35 30,41.6 22,44.6 14,42 10.4,36", "beard", 0.8f, bands: Form.Hair,
                folds: "14,35 16,42 1.6 -1.4; 21,36 22,44 1.6 -1.4; 28,34 27,42 1.6 -1.4")
            .Mouth(Skins.Rosy, mood, 2, "beard")
            .Part(straw, "12,13 14,4 21,0 30,0 36,5 37,13", "hat", 0.9f, bands: Form.Hair)
            .Part(_red, "11,10! 24,7.6 37.4,9.6! 38,13! 24,11 11,13.6!", "band", 0.5f, edge: Edge.Soft, casts: 0)
            .Part(straw, "2,16 9,12 24,10.6 39,11.6 47,16 38,17.6 24,15.6 10,17.6", "brim", 0.9f, 0.1f, casts: 3, bands: Form.Hair)
            .Locks(leaf, "31,10 30,4 36,0 2.6; 33,11 39,8 42,3 2.4; 29,10 25,6 26,2 2.2", Edge.Hard)
            .Finish();
    }

    /// <summary>A dog the size of a cart. Woof.</summary>
    public static Canvas Buttons(Mood mood)
    {
        Tone fur = "leather0 leather1 leather2 leather3 leather4 leather5", light = "bone1 bone3 bone4 bone5 bone6 bone6",
            nose = "night0 night0 night1 night2 night4 night5";
        // Kept in a variable because eyes, tongue and lips depend on the mood and are added by
        // separate statements. These drop what the calls return and rely on the model itself being
        // changed.
        var dog = Portrait.New()
            .Part(fur, "8,48! 8,38 18,32 36,30 46,38 48,48!", "chest", folds: "20,40 22,48 2 -2; 36,38 36,48 2 -2")
            .Part(_red, "12,40 24,43 40,38 41,42 26,47 13,44", "collar").Part(_gold, "22,43 26,43 27,47 24,49 21,47", "tag", 1)
            .Part(fur, "10,20 12,9 21,3 33,4 41,11 43,24 38,35 26,41 14,38 8,30", "head", 1, 0.05f, bands: Form.Hair)
            .Part(light, "3,29 7,24 15,22 22,24 25,31 22,38 14,41 6,38", "snout", 1, 0.05f, bands: Form.Hair)
            .Part(light, "19,5 24,4 25,14 23,22 19,23 18,14", "blaze", 0.6f, edge: Edge.Soft, casts: 0, bands: Form.Hair)
            .Part(nose, "4,24 8,22 12.6,23 12,27 8,29 4.6,27", "nose", 1, bands: Form.Metal);
        // Features is made for human faces, so the dog has eyes of his own, a near and a far
        // drawing for each case. Eyes without a case, such as "open", "low" or "aside", take the
        // last pair. The brow of the mood isn't used.
        var (near, far) = mood.Eyes switch
        {
            "glad" => (".KKK.\nK...K", ".KK.\nK..K"),
            "wide" => ("wwww.\nwKkww\nwKKww\n.ww..", "www\nwKw\nwKw"),
            "narrow" => ("..BBB\nBBKKB\n.KkK.", "BB..\n.KKB\n.Kk."),
            _ => (".KKK.\nKkKKK\nKKKKK\n.KKK.", ".KK\nKkK\nKKK\n.K."),
        };
        // Each letter in the drawings above needs an entry here; the dots are gaps.
        const string EYES = "K=night0 k=bone6 w=bone6 B=leather0";
        // The far eye stands a row higher than the near one, as the head is turned to the left.
        dog.Detail(EYES, near, 27, 18).Detail(EYES, far, 13, 17);
        // The tongue shows for two mouths only, long for "laugh" and short for "oh". Of the first
        // four moods, that is the glad and the surprised one.
        if (mood.Mouth is "laugh" or "oh")
            dog.Part("blood0 blood1 blood2 blood3 rose4 rose5", mood.Mouth == "laugh" ? "9,35! 20,33! 19,40 16,46 11,46 9,40" : "10,35! 17,34! 16,39 12,39",
                "tongue", 1);
        // The lips are drawn after the tongue, so that it hangs out from under the line. Both
        // lines start at 8,29, the lowest point of the nose; "firm" makes the line short and turns
        // it down, and other mouths draw it back along the snout.
        dog.Stroke("leather0", 0, mood.Mouth == "firm" ? "8,29 8,33 5,36" : "8,29 8,34 14,36 21,33").Stroke("leather0", 0, "8,34 4,33");
        // Ears last, since they hang over the sides of the finished head.
        return dog
            .Part("earth0 leather0 leather1 leather2 leather3 leather4", "33,6 41,5 48,12 48,25 43,31 38,24 35,14", "ear", 0.9f, bands: Form.Hair)
            .Part("earth0 leather0 leather1 leather2 leather3 leather4", "14,7 9,5 4,10 3,20 7,23 11,16", "far ear", 0.9f, bands: Form.Hair)
            .Finish();
    }

    /// <summary>Sells darkness by the hour, and wears a sample on her forehead.</summary>
    public static Canvas Bess(Mood mood)
    {
        Tone hair = "night0 earth0 earth0 earth1 earth2 earth3";
        var face = Portrait.New();
        // Eight overlapping balls make the curls around the head. They are laid before the neck
        // and the face, which cover their inner halves. The result of Ball is dropped here, so the
        // loop counts on the model being changed in place.
        foreach (var (x, y) in new[] { (38f, 30f), (40f, 22f), (38f, 13f), (31f, 6f), (22f, 4f), (13f, 8f), (9f, 16f), (36f, 36f) })
            face.Ball(hair, x, y, 6.4f, 6);
        // Three more balls go over the forehead after Features, and the mask over them. It ends at
        // row 17, so the eyes, which start at row 21, stay free.
        return face
            .Part(Skins.Brown, "18,32 30,30 32,44 17,44", "neck", 1, -0.35f, bands: Form.Skin)
            .Part("night0 night0 night1 night2 night3 night4", "1,48! 4,42 13,39 24,46 34,38.6 43,41 48,48!", "shawl",
                folds: "12,41 17,48 2.4 -2; 36,41 32,48 2.4 -2")
            .Detail("g=gold5", "g..\n...\n..g", 8, 43, "shawl").Detail("g=gold5", "..g\n...\ng..", 37, 43, "shawl")
            .Part(Skins.Brown, Heads.YOUNG, "face", 0.8f, 0.12f, bands: Form.Skin)
            .Features(Skins.Brown, _brownEyes, hair, mood)
            .Ball(hair, 16, 8, 5, 4).Ball(hair, 29, 8, 5.4f, 4).Ball(hair, 22.6f, 6.4f, 5, 4)
            .Part("violet0 violet1 violet2 violet3 violet4 violet5", "10,11 16,8.6 22,10.4 29,8.6 34,11 33,15.4 28,17 22,14.6 16,17 11,15", "mask", 0.9f)
            .Stroke("violet1", 0, "13,13 15,14 17,13").Stroke("violet1", 0, "25,13 27,14 30,13")
            .Ball(_gold, 33.4f, 32, 1.8f, 1.8f)
            .Finish();
    }

    // the Springs

    /// <summary>Bath keeper in a towel. No diving.</summary>
    public static Canvas Hobb(Mood mood)
    {
        Tone towel = "sky1 sky3 sky4 sky5 sky6 bone6";
        // The two dark locks are his moustache: they part at 18.6,30, above the mouth on row 32,
        // and have to follow Features. The knot is laid over the side of the turban.
        return Portrait.New()
            .Part(Skins.Brown, "0,48! 4,42.6 14,39.4 24,41 35,38.6 44,42 48,48!", "shoulders", 0.9f, bands: Form.Skin)
            .Part(Skins.Brown, "15,33 32,31 34,40 25,43 15,40", "neck", 1, -0.35f, bands: Form.Skin)
            .Part(_linen, "28,48! 32,40 40,39 48,44 49,48!", "cloth", folds: "36,41 38,48 1.8 -1.8")
            .Part(Skins.Brown, Heads.ROUND, "face", 0.8f, 0.12f, bands: Form.Skin)
            .Features(Skins.Brown, _brownEyes, _dark, mood, 0, 1, heavyBrows: true)
            .Locks(_dark, "18.6,30 13,30 9.4,26.4 2; 18.6,30 25,30.6 29,26.4 2.2", Edge.Hard)
            .Part(towel, "8,17 9,7 17,0 29,-1 38,5 39,17 30,13 20,12.6", "turban", 0.9f, folds: "10,14 22,6 37,5 2 -2.2; 12,7 24,2 34,1 2 -2")
            .Part(towel, "30,8 37,5 41,10 40,18 35,17 31,13", "knot", 0.9f)
            .Finish();
    }

    /// <summary>Nine, goggles, can hold his breath till six.</summary>
    public static Canvas Jory(Mood mood)
    {
        Tone hair = "gold1 gold2 earth3 gold4 gold5 gold6";
        // The 2 for down suits the child's head and also makes room for the goggles: brows start
        // at row 19, or 18 when raised or sad, and the rims end at 18. Without it they would be
        // drawn at 17 and lie under the rims. Each glass follows its rim, or the gold would cover
        // it.
        return Portrait.New()
            .Part(hair, "8,17 16,7 30,6 38,12 40,22 37,31 28,34 12,29", "back", 1, -0.2f, bands: Form.Hair)
            .Part(Skins.Tanned, "19,33 28,32 30,46 18,46", "neck", 1, -0.3f, bands: Form.Skin)
            .Part("rust0 rust1 rust2 rust3 rust4 rust5", "8,48! 11,44 18,42 24,45.6 30,41.6 37,44 40,48!", "shirt")
            .Part(Skins.Tanned, Heads.CHILD, "face", 0.8f, 0.12f, bands: Form.Skin)
            .Features(Skins.Tanned, _blueEyes, hair, mood, 2)
            .Detail("s=leather2", "s.s\n.s.", 12, 28, "face").Detail("s=leather2", "s.s\n.s.", 27, 28, "face")
            .Locks(hair, "33,12 40,20 36,29 3.6; 27,9 9,3 8,20 4; 29,9 14,8 14.4,19 3.6; 30,9 25,12 23,18.6 3.4; 29,9 37,8 34,22 4")
            .Part(_leather, "8,13 20,11 37,12 38,15.6 20,14.6 8,16.6", "strap", 0.5f)
            .Part(_gold, "9.6,13.6 11,10 16,9 19,12 18,16 14,18 10.4,17", "rim1", 1, bands: Form.Metal)
            .Ball("water0 water2 water3 water4 water5 water6", 14.2f, 13.4f, 2.8f, 2.8f, bands: Form.Metal)
            .Part(_gold, "22,13 24,9 30,8.6 33,12 32,16 27,18 23,16.6", "rim2", 1, bands: Form.Metal)
            .Ball("water0 water2 water3 water4 water5 water6", 27.4f, 13.2f, 3.2f, 3, bands: Form.Metal)
            .Finish();
    }

    /// <summary>Darkness for all! Wears her best curtain.</summary>
    public static Canvas CurtainThief(Mood mood)
    {
        Tone curtain = "rose0 rose1 rose2 rose3 rose4 rose5";
        // The second part named "face" is her mask. It shares the name because Features draws on
        // the group "face", and eyes and nose have to appear on the mask as well as on the skin.
        // It must come after the skin and before Features. The rim follows the locks, to frame
        // them.
        var face = Portrait.New()
            .Part(curtain, "4,28 7,10 18,0 31,-1 42,9 45,28 47,48! 3,48!", "cape", 0.9f, -0.05f, folds: "40,12 42,30 42,48 2.4 -2; 9,32 10,40 8,48 2.4 -2")
            .Part("night0 night0 rose0 rose0 rose1 rose1", "9,20 15,8 27,6 36,12 38,24 35,38 24,45 13,38", "dark", 0.3f, casts: 0)
            .Part(Skins.Fair, Heads.YOUNG, "face", 0.8f, 0.04f, bands: Form.Skin)
            .Part(_dark, "8,20 14,18.6 21,21 30,18.6 36,20 34,27 27,28 21,25 14,28 10,26", "face", 0.7f, casts: 0)
            .Features(Skins.Fair, _greenEyes, _dark, mood)
            .Locks(_brown, "28,7 12,6 10.6,18 3.8; 28,7 19,9 19,16 3.4; 29,7 34,10 32,18 3.6")
            .Part(curtain, "7,26! 8,10 18,1 31,0 41,9 42,28! 37.6,16 30,8 19,8 12,14", "rim", 0.9f, 0.1f, casts: 2)
            .Part(curtain, "6,48! 9,41 19,40 25,44 32,39 42,41 45,48!", "clasped", 0.8f, folds: "19,42 22,48 2 -2; 32,41 29,48 2 -2");
        // One small flower, four columns by three rows, with petals, a middle and a leaf at its
        // right. It is stamped unchanged wherever the loop puts it.
        const string FLOWER = "f=bone6 g=gold5 l=leaf4", BLOOM = ".f.l\nfgfl\n.f..";
        // Each place goes with the part it is printed on. A new flower needs the name of a part
        // laid above, and the loop must stay behind "clasped" and "rim", or their cloth would
        // cover the pattern.
        foreach (var (x, y, part) in new[] { (7, 32, "cape"), (41, 30, "cape"), (12, 44, "clasped"), (35, 43, "clasped"), (23, 2, "rim"), (37, 11, "rim"),
            (9, 11, "rim") })
            face.Detail(FLOWER, BLOOM, x, y, part);
        // The clasp comes after the flowers and sits between the two on the gathered cloth.
        return face.Ball(_gold, 25, 43, 2.4f, 2.4f, bands: Form.Metal).Finish();
    }

    /// <summary>Has not slept since the curtains went. Bites.</summary>
    public static Canvas Mayor(Mood mood)
    {
        Tone hair = "rust0 earth1 rust2 earth3 earth4 earth5";
        // Open eyes are exchanged for low ones, which concerns the calm, smiling, talking and
        // determined moods; other eyes stay as they are. The eye tone begins with rust1 and
        // blood2, so the lines around the eyes are reddish. The shadows below them are fixed
        // drawings on "face" and appear in each mood.
        return Portrait.New()
            .Part(hair, "7,24 9,14 18,8 34,8 41,16 41,28 34,33 13,31", "back", 1, -0.2f, bands: Form.Hair)
            .Part(Skins.Fair, "17,33 31,31 33,46 16,46", "neck", 1, -0.35f, bands: Form.Skin)
            .Part("blood0 blood0 blood1 blood2 blood3 blood4", "-1,48! 3,42 14,39 24,45 34,38.6 44,42 49,48!", "robe", folds: "12,42 14,48 2.4 -2")
            .Part(_linen, "10,41 18,39.6 24,45 32,39 38,40.6 35,46 25,49 14,47", "ermine", 0.9f)
            .Detail("k=night0", "k...k....k\n..........\n..k....k..", 16, 44, "ermine")
            .Part(Skins.Fair, Heads.ROUND, "face", 0.8f, 0.1f, bands: Form.Skin)
            .Features(Skins.Fair, "rust1 blood2 earth2 earth3 bone6 bone6", hair, mood.Eyes == "open" ? mood with { Eyes = "low" } : mood)
            .Detail("v=rose3", "vvv", 13, 27, "face").Detail("v=rose3", ".vvvv\n..vv", 23, 27, "face")
            .Locks(hair,
                "35,14 46,12 46,20 3.4; 35,18 45,24 42,31 3.6; 12,16 3,13 4,22 3; 12,20 4,24 7,31 3; 31,9 36,2 42,3 3; 24,8 22,1 14,1 3; 28,9 30,1 27,-2 2.6")
            .Finish();
    }

    // the Quarry and the road

    /// <summary>Foreman, with a candle that was never lit.</summary>
    public static Canvas Dorrick(Mood mood)
    {
        Tone beard = "earth0 leather0 leather1 leather2 leather3 leather4", steel = "stone0 stone1 stone2 stone3 stone5 stone6";
        // The candle comes before the helmet, which hides its foot, and the ring after it, to hold
        // the candle from the front. The wick ends at row -3, so Portrait.Cells lowers him by
        // about 3 of the 6 pixels it allows. Mouth draws once more on the beard, at row 33 instead
        // of 32, or 32 when sad.
        return Portrait.New()
            .Part(Skins.Tanned, "14,33 33,31 36,46 12,46", "neck", 1, -0.35f, bands: Form.Skin)
            .Part("earth0 earth1 earth2 earth3 earth4 earth5", "0,48! 4,42 13,39 24,44 35,38.6 44,42 49,48!", "smock",
                folds: "12,41 14,48 2.4 -2; 38,41 36,48 2.4 -2")
            .Part(Skins.Tanned, Heads.SQUARE, "face", 0.8f, 0.1f, bands: Form.Skin)
            .Features(Skins.Tanned, _brownEyes, beard, mood, 0, 0, heavyBrows: true)
            .Detail("d=bone4", "d..d\n.d..", 26, 29, "face")
            .Part(beard, "10,26! 12.4,31 16,32 20,31 25,32 30,29 33.4,21! 36,24 35,34 30,41 22,45 14,42 10.6,36", "beard", 0.8f, bands: Form.Hair,
                folds: "14,34 16,42 1.6 -1.4; 21,36 22,44 1.6 -1.4; 28,33 27,42 1.6 -1.4")
            .Mouth(Skins.Tanned, mood, 1, "beard")
            .Part(_linen, "20,-2! 25,-2! 25,7! 20,7!", "candle", 0.9f).Stroke("night0", 0, "22.5,-1 22.5,-3")
            .Part(steel, "8,16! 9,9 16,3.4 29,3 36,8 38,16! 24,13", "helmet", 1, bands: Form.Metal)
            .Part(steel, "5,17.4 8,14 24,11.6 38,13.6 42,17 24,16", "brim", 0.9f, casts: 2, bands: Form.Metal)
            .Part(_gold, "18.6,5! 26.4,5! 26.4,8! 18.6,8!", "ring", 1, bands: Form.Metal)
            .Finish();
    }

    /// <summary>A kobold, woken in her own bedroom.</summary>
    public static Canvas Nib(Mood mood)
    {
        // This skin goes to the ears, the neck, the face and Features alike, so that the nose is
        // shaded in the same green.
        Tone skin = "teal0 teal1 moss2 moss3 moss4 moss5", cap = "water1 water3 water4 water5 water6 bone6";
        // Both ears are laid before the face, which covers their roots, and the pink inside goes
        // on the near one only. Her face has an outline of its own instead of one from Heads, so
        // the 2 for down and 0.6 for wide fit eyes and mouth to it. The two teeth stand at row 36,
        // below a mouth that starts at 34.
        return Portrait.New()
            .Part(skin, "34,24 44,16 48,18 46,27 39,33 34,32", "ear", 0.8f, -0.1f, bands: Form.Skin)
            .Part("rose0 rose2 rose3 rose4 rose4 rose5", "37,26 43,20 45,21 43,26 39,30", "inner", 0.6f, edge: Edge.Soft, casts: 0)
            .Part(skin, "12,24 4,17 0,20 2,28 9,33", "far ear", 0.8f, bands: Form.Skin)
            .Part(skin, "19,36 28,35 30,46 18,46", "neck", 1, -0.35f, bands: Form.Skin)
            .Part(_linen, "8,48! 11,44.6 18,43 24,46 30,42.6 37,45 40,48!", "nightshirt").Detail("b=water4", "b.b.b.b.b.b.b.b.b.b", 14, 46, "nightshirt")
            .Part(skin, "9.4,19 8.8,26 10,32 14,37 19,39.4 23,39.6 28,38 33,33 35,27 34.6,19 32,11 22,8 13,11", "face", 0.9f, 0.1f, bands: Form.Skin)
            .Features(skin, "night0 gold1 gold3 gold5 bone6 bone6", "moss0 moss0 moss1 moss1 moss2 moss3", mood, 2, 0.6f)
            .Detail("w=bone6", "w..w", 17, 36, "face")
            .Detail("s=moss2", "s.s\n.s.", 28, 31, "face")
            .Part(cap, "8,18 10,9 18,3 28,2 38,5 46,14 47,24 43,27 40,18 35,16 21,14", "cap", 0.9f, folds: "34,8 38,14 42,24 2.4 -2.4")
            .Part(_linen, "6,18 10,14 22,12 35,14 38,18 34,20 22,17.6 9,21", "rim", 0.9f, 0.1f, casts: 2)
            .Ball(_linen, 44, 29, 3.4f, 3.4f)
            .Finish();
    }

    /// <summary>An apprentice in love. What rhymes with baker?</summary>
    public static Canvas Wick(Mood mood)
    {
        Tone hair = "earth0 rust1 leather2 rust3 leather4 leather5";
        // Calm brows become sad ones, so he looks worried in moods that would leave another at
        // ease. The locks are one text in two pieces: the first ends with a semicolon, which must
        // stay, as it separates the last lock from the one before. The quill comes last, to lie on
        // the hair.
        return Portrait.New()
            .Part(hair, "9,15 18,5 29,4 37,10 39,20 36,30 28,33 13,28", "back", 1, -0.2f, bands: Form.Hair)
            .Part(Skins.Fair, "19,32 28,31 30,45 18,45", "neck", 1, -0.35f, bands: Form.Skin)
            .Part(_linen, "5,48! 8,43 16,40.6 24,45 31,40 40,43 43,48!", "shirt").Part(_leather, "12,48! 14,42! 18,42! 20,48!", "brace1", 0.7f)
            .Part(_leather, "29,48! 31,41! 35,41.6! 36,48!", "brace2", 0.7f)
            .Part(Skins.Fair, Heads.YOUNG, "face", 0.8f, 0.12f, bands: Form.Skin)
            .Features(Skins.Fair, _blueEyes, hair, mood with { Brow = mood.Brow == "calm" ? "sad" : mood.Brow })
            .Detail("r=rose5", "rrr\n.rr", 11, 28, "face").Detail("r=rose5", "rrrr\n.rr.", 26, 28, "face")
            .Locks(hair, "33,9 40,17 35,27 3.6; 27,6 7,2 7,18 4; 28,6 13,8 16,18 3.8; 29,6 24,10 24,17 3.6; 29,6 38,5 33.6,20 4.2; 25,6 20,-1 13,1 2.8; "
                + "29,5 33,-1 39,2 2.6")
            .Part(_linen, "33,20 38,10 45,3! 44,12 38,20 34,23", "quill", 0.7f, folds: "34,21 39,12 44,5 1 -1.2")
            .Finish();
    }

    /// <summary>Pedlar on the post road, with half his shop on his back.</summary>
    public static Canvas Oswin(Mood mood)
    {
        Tone hat = "teal0 teal1 teal2 teal3 teal4 teal5", hair = "stone0 stone1 bone2 bone3 bone4 bone5";
        // Pack and roll come first, so they stay behind his neck and coat; the coat ends at x 40
        // and leaves them in view. The goatee starts below the mouth, at rows 35 to 37 in the
        // middle against row 32, so no second call of Mouth is needed here.
        return Portrait.New()
            .Part(_leather, "30,48! 30,24 36,20 47,22 49,48!", "pack", 0.8f, folds: "40,22 40,48 1.6 -1.6")
            .Part(_red, "32,16 40,13 48,16 48,22 33,22", "roll", 1)
            .Part(Skins.Tanned, "17,33 30,31 32,45 16,45", "neck", 1, -0.35f, bands: Form.Skin)
            .Part("gold0 gold1 gold2 gold3 gold4 gold5", "2,48! 5,42.6 14,39.6 24,45 32,39.6 38,42 40,48!", "coat", folds: "13,42 16,48 2.4 -2")
            .Part(Skins.Tanned, Heads.LONG, "face", 0.8f, 0.1f, bands: Form.Skin)
            .Features(Skins.Tanned, _greenEyes, hair, mood, 0, -0.4f, heavyBrows: true)
            .Part(hair, "14,35! 18,37 24,37 28.6,33! 27,40 22,46 17,42", "goatee", 0.8f, bands: Form.Hair)
            .Locks(hair, "18.6,30.4 13,30 10,34 1.8; 18.6,30.4 25,30 29,34 2; 31,15 35,22 31,31 3", Edge.Hard)
            .Part(hat, "11,14 13,4 20,0 28,2 33,7 34,14", "hat", 0.9f, folds: "15,6 22,4 30,8 2.4 -2.4")
            .Part(hat, "-1,13 8,13 22,10.6 36,12 46,18 36,18 22,15.4 8,17.6", "brim", 0.9f, 0.12f, casts: 3)
            .Part("blood0 blood2 blood3 blood4 blood5 blood6", "30,12 33,4 40,-1! 40,6 35,13", "feather", 0.7f)
            .Finish();
    }
}
