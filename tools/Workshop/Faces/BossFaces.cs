/*
 * Draws the portraits of people who also appear as opponents, one method for each, with the mood
 * choosing eyes, mouths and sometimes whole parts. Most methods start a Sketch with New, stack
 * parts from back to front, call Head for face and features, and end with Finish, which gives the
 * Canvas. Nash and Watchman work on a model handed to them and return it, so that a caller can
 * supply other clothes. The private extensions at the end pass the same Sketch along, which is why
 * many results can be dropped: the parts are already on its model.
 */
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Wardrobe;
using Face = Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Faces;

/// <summary>Those who are talked to and then fought, in the colours that they wear in the fight.</summary>
internal static class BossFaces
{
    /// <summary>
    /// Eye tones end in two light names for the white of the eye. _hollowEyes turns the order round
    /// after its first entry and ends dark, which gives the Watchman pale lights in black sockets.
    /// </summary>
    private static readonly Tone
        _greyEyes = "night0 stone1 stone2 stone3 bone6 bone6", _goldEyes = "night0 gold1 gold3 gold5 bone6 bone6",
        _skyEyes = "night0 water1 sky3 sky4 bone6 bone6", _violetEyes = "night0 violet1 violet2 violet4 bone6 bone6",
        _brownEyes = "earth0 earth0 earth1 earth3 bone5 bone6", _hollowEyes = "night0 sky6 sky4 water2 water0 water0";

    /// <param name="age">0 in Ambren, 1 on the pier, 2 in the churchyard, 4 at the end.</param>
    public static Head Nash(int age) => (on, mood, dress) =>
    {
        // The age is an index into NashHair as well as a measure of wear, so a new age needs an
        // entry there. It is caught by the returned function, and one call of Nash serves all
        // moods.
        var hair = NashHair[age];
        // Hair and neck lie behind everything else, so they come before the clothes. A given dress
        // replaces the coat and scarf below completely, and it works on the same model that this
        // sketch holds.
        var s = On(on).Hair(hair, "10,14 18,4 29,3 37,9 39,20 37,30 30,34 14,28").Neck(Skins.Fair);
        if (dress != null)
            dress(on);
        else
            s.Part(Grey, "0,48! 3,42 13,37.6 20,43 30,42 35,37 44,41 49,48!", "12,39 15,48 2.4 -2; 38,39 36,48 2.4 -2", -0.1f)
                .Part(Navy, "14,40 20,39 26,41.6 32,37.6 35,40 33,44.6 26,47 18,46", "15,43 24,45 33,41 1.6 -1.6")
                .Part(Grey, "8,40! 14,37! 19,48! 12,48!", lift: 0.1f).Part(Grey, "34,36.6! 40,39.4! 37,48! 30,48!");
        // His eyes are never fully open: "open" becomes "low", and other eyes pass unchanged. Only
        // Head gets the altered mood, while the beard further down uses the one that came in.
        s.Head(Skins.Fair, Heads.LEAN, _greyEyes, hair, mood.Eyes == "open" ? mood with { Eyes = "low" } : mood)
            .Rows("s=leather4", "s.s.s.s.s/.s.s.s.s./..s.s.s.s", 18, 35);
        // The marks of age add up, as each test includes the later ages: 1 gets this one, 2 also
        // gets the next pair, and 4 has them all under a beard.
        if (age > 0)
            s.Rows("s=leather4", "..s/ss./..s", 29, 23);
        if (age > 1)
            s.Rows("s=leather4", ".ssssssssss/.........../...ssssss..", 14, 13).Rows("s=leather3", "s../.s./.s./..s", 23, 29);
        // The beard replaces the full fringe with fewer and longer locks. It has to come after
        // Head, because its outline covers the lower face.
        if (age > 2)
            s.Beard(hair, "11,28! 14,32 18,30.6 24,32 29,30 33,24! 33,34 28,43 20,48! 14,42", "16,36 18,45 1.4 -1.4; 25,36 23,45 1.4 -1.4", Skins.Fair, mood)
                .Locks(hair, "31,6 40,14 35,28 3.6; 20,5 12,5 9,17 2.2");
        else
            s.Locks(hair, "33,8 39,16 34.4,27 3.6; 28,5 12,1 9.6,18 4; 29,5 17,6 17,15 4; 28,5 25,8 25,14.6 3.4; 30,5 36,8 33.6,19 4.2");
        // At 1 and 2 a few strands take the hair colour of age 4, so that he greys by degrees. At
        // 0 there is nothing to show yet, and at 4 the whole head has that colour already.
        return (age is 1 or 2 ? s.Locks(NashHair[4], "33,13 36,19 32.6,28 2.8; 12,11 10,15 10.4,21 1.6") : s).Model;
    };

    /// <summary>Nose, jaw and tusks, and somewhere behind them a cook.</summary>
    public static Canvas Troll(Mood mood, Tone hide, Tone kerchief, bool wearsPot = false)
    {
        // How far the lower jaw drops, in the units of the drawing. Moods not named here keep the
        // mouth shut.
        int jaw = mood.Face switch { Face.Glad => 3, Face.Surprised => 4, _ => 0 };
        // The mouth is a Wine patch from y 31 to 40, put down before the jaw. With a surprised
        // face the jaw's upper edge moves from about 32 to 36, and the patch shows in the gap.
        // Tusks and teeth are added before At(0, 0) and ride along with the jaw; the nose comes
        // after it and stays where it is.
        var s = New().Part(Linen, "-2,48! 0,36 12,31 38,29 48,34 50,48!").Part(kerchief, "8,40 40,36 38,46 24,50 10,47")
            .Locks(hide, "12,19 4,16 1,7 4.4", Edge.Hard)
            .Head(hide, "8,16 7,26 10,34 24,36 37,33 39,22 35,11 22,8 12,10", _goldEyes, hide, mood, -4, 2)
            .Part(hide, "8,16 14,13 20,16 28,13 35,15 30,11 12,11", lift: 0.2f)
            .Part(Wine, "7,31! 32,31! 30,40! 8,40!", lift: -0.4f)
            .Then(0, jaw).Skin(hide, "38,27! 31,32 18,32.6 5,31 2,35 6,42 20,44 33,41 39,34").Marks("+./.-", "27,38 12,39 33,35")
            .Locks(Linen, "27,35 30,29 30,23 2.8; 7,34 4,30 4,24 2.4", Edge.Hard).Rows("w=bone5", "ww.ww", 16, 31)
            .At(0, 0).Part(hide, "21,18 17,18 13,23 8,27 11,31 19,31.4 23,28", lift: 0.15f, casts: 2).Marks("--/--", "16,29").Marks("+", "13,25")
            .Locks(hide, "35,22 44,20 47,8 5.4", Edge.Hard).Thread(hide, 1, "38,21 43,18 45,13");
        // The pot takes the place of the cloth cap, and so this way out leaves before the cap is
        // added.
        if (wearsPot)
            return s.Metal(Copper, "5,13! 8,10! 8,-2! 37,-2! 37,10! 40,13!", "12,3 16,7 3 -2").Finish();
        return s.Part(Linen, "9,11! 10,5! 35,5! 37,12! 22,9.6").Puffs(Linen, "11,3 4.6; 22,2 5; 34,3 4.8", 0.15f).Finish();
    }

    /// <summary>The fight's own head, turned round, with lids that say what she thinks of your address.</summary>
    public static Canvas Octavia(Mood mood)
    {
        // The head is built in layers: the large bag first, then collar and arms, then the lower
        // face, which the eyes need beneath them.
        var s = New().Part(Octopus, "10,24 11,8 22,-2 38,-2 48,8 48,22 40,34 22,34", round: 1).Marks(".++./++++/.++.", "36,6 41,15 29,9")
            .Marks("++", "42,9 35,14")
            .Curl(Octopus, "36,48 5; 44,42 3.4; 45,34 2; 41,33 1", 0, Pink, -1)
            .Part(Navy, "6,39! 38,38! 37,48! 8,48!").Part(Linen, "10,41! 19,43! 12,48!").Part(Linen, "30,41! 20,43! 27,48!")
            .Part(Octopus, "2,25 7,17 22,16 36,18 41,28 35,39 20,43 7,39", lift: 0.15f, casts: 2);
        // Each eye gets its place from At, and its look from the face alone; the other fields of
        // the mood play no part here.
        Fighters.Octavia.Eye(s.At(9, 25), 5.6f, -1, mood.Face);
        Fighters.Octavia.Eye(s.At(27, 26), 7, -1, mood.Face);
        // Half the height of the mouth, which is a ball 1.8 to each side: glad or surprised makes
        // it 5.2 high, anything else 2.8.
        float open = mood.Face is Face.Glad or Face.Surprised ? 2.6f : 1.4f;
        // At(0, 0) undoes the place of the last eye before spectacles and mouth are added. The hat
        // then has its own origin, so its points count from the middle of its brim and it tilts as
        // one piece.
        return s.At(0, 0).Thread(Gold, 4, "15,25 17,23 19,25; 34,29 39,37 36,44").Limb(Octopus, "17,35 3.2; 14,37 3.4", 0.25f).Ball(Wine, 13, 37, 1.8f, open)
            .At(20, 9, -18).Part(Blue, "-11,0! -13,-7 0,-10 13,-7 11,0!", casts: 2).Part(Gold, "-11,1! -11,-2! 11,-2! 11,1!")
            .Part(Black, "0,1! -12,0! -18,4! -7,4").Rows("w=bone6 r=blood3", "wwww/wrrw/wwww", -4, -7).Finish();
    }

    /// <summary>
    /// The far horn goes in before the head and the near one after it, and the tall hat comes last
    /// to cover the roots of the hair.
    /// </summary>
    public static Canvas Cook(Mood mood) => New().Neck(Imp).Part(Linen, "3,48! 7,42 16,40 32,40 41,42 45,48!").Part(Red, "15,39 24,42 33,38 31,45 23,48 17,45")
        .Locks(Linen, "13,14 3,10 4,0 3", Edge.Hard).Hair(Violet, "12,14 30,8 38,16 37,30 30,32")
        .Head(Imp, Heads.CHILD, _goldEyes, Violet, mood, 1).Rows("w=bone6", "w...w", 17, 35)
        .Locks(Imp, "32,27 40,26 45,20 3.4", Edge.Hard).Locks(Linen, "32,15 44,12 43,0 3.6", Edge.Hard)
        .Part(Linen, "11,15! 10,-2! 34,-2! 33,15! 22,13", "17,0 17,13 1.4 -1.6; 26,0 26,13 1.4 -1.6", casts: 2).Finish();

    /// <summary>
    /// The patch and its strap need the face beneath them, and the kerchief then covers the upper
    /// end of the strap.
    /// </summary>
    public static Canvas Bomber(Mood mood) => New().Neck(Skins.Brown).Part(Skins.Brown, "0,48! 4,42 16,39 32,39 44,42 48,48!")
        .Part(Black, "6,48! 9,40! 16,39! 19,48!").Part(Black, "29,48! 32,39! 39,40! 42,48!")
        .Head(Skins.Brown, Heads.ROUND, _brownEyes, Soot, mood, 0, 1).Part(Soot, "10,19! 18,19! 18,25 14,27 10,25").Thread(Soot, 1, "18,19 34,14")
        .Locks(Teal, "34,11 44,6 46,14 3.2", Edge.Hard).Part(Teal, "8,17! 11,7 22,3 33,6 37,18! 23,13", lift: 0.2f, casts: 2)
        .Ball(Skins.Brown, 35, 26, 2.6f, 3.6f).Puffs(Linen, "36,26 2", 0.3f).Finish();

    /// <summary>
    /// Without a dress he gets his own coat. As with Nash, a dress changes the model directly and
    /// what it returns is not used.
    /// </summary>
    public static Model Watchman(Model on, Mood mood, Func<Model, Model>? dress = null)
    {
        var s = On(on).Part(Soot, "7,14 38,12 41,36 24,44 7,36");
        if (dress != null)
            dress(on);
        else
            s.Part(Navy, "-2,48! 1,39 8,33! 16,44 30,44 39,31! 47,38 50,48!", "8,38 12,48 2 -2; 39,36 36,48 2 -2");
        // A calm face still gets sad brows, so he looks mournful even at rest; other moods keep
        // their own. Hat, brim and snow follow the head in that order, each resting on the one
        // before.
        return s.Head(Ghost, Heads.LONG, _hollowEyes, Snow, mood with { Brow = mood.Face == Face.Calm ? "sad" : mood.Brow })
            .Locks(Snow, "18,31 9,31 9,47 3.2; 19,31 29,31 29,47 3.6", Edge.Hard).Part(Snow, "36,36 42,33 49,39 48,45! 44,41 40,43!")
            .Part(Black, "10,11 12,0! 33,0! 35,11").Part(Black, "1,18! 9,10 22,8 36,10 46,18! 36,15 22,13.6 9,15", casts: 2, lift: 0.1f)
            .Part(Snow, "10,4! 14,-2 32,-2 35,5! 28,3 24,6! 18,3").Part(Snow, "34,11! 39,10 45.4,16! 39,14")
            .Locks(Snow, "4,17 4,21 4,26 1.4; 42,16 42,21 42,27 1.5; 39,15 39,18 39,21 1.2").Model;
    }

    /// <summary>
    /// Her hair is in two lots: the puffs before the head form the mass behind it, and those at the
    /// end fall over the forehead. The spectacles are one pattern of rows, in which a dot leaves
    /// the face showing.
    /// </summary>
    public static Canvas Maranda(Mood mood) => New().Puffs(White, "34,22 7; 35,12 7; 12,13 6; 22,9 8", -0.1f).Puffs(White, "33,4 5; 25,2 4.6", 0.1f)
        .Part(Sky, "1,48! 5,41 16,38 33,37 43,41 47,48!", "4,45 44,45 1.2 -1.4", -0.1f)
        .Head(Skins.Brown, Heads.LEAN, _skyEyes, White, mood).Rows("s=skin2", "s./.s/.s", 23, 30)
        .Rows("g=gold5 G=gold3", "ggggggggggggggggggggg/g.....G...g......G.../.GGGGG.....GGGGGG....", 11, 25)
        .Part(Gold, "11,37 21,40 34,34 37,41 26,48 12,45", "12,41 23,44 36,38 1.6 -1.8", 0.1f)
        .Puffs(White, "13,12 3.6; 19,10 4", 0.2f).Puffs(White, "26,10 4; 32,14 4", 0.1f).Ball(Red, 35, 26, 4.6f, 5.6f).Finish();

    /// <summary>
    /// The stars are strewn over the robe before the head is added. The crown of the hat goes on
    /// before its brim, and the tassel hangs from the brim's end at 44,18.
    /// </summary>
    public static Canvas Oriel(Mood mood) => New().Hair(Fighters.Observatory.Hair, "8,18 22,9 37,16 42,32 40,48! 6,48! 6,32").Neck(Skins.Fair)
        .Part(Blue, "5,48! 9,42 17,40 24,44 32,40 40,42 44,48!", lift: 0.15f).Strew("w=gold6", "w", "12,45 35,44 30,46 17,43")
        .Head(Skins.Fair, Heads.YOUNG, _violetEyes, Fighters.Observatory.Hair, mood, 1).Rows("g=gold5", ".g./ggg/.g.", 27, 29)
        .Locks(Fighters.Observatory.Hair, "30,12 38,22 33,42 3.8; 24,11 10,11 9,28 3.4; 26,11 24,15 20,19 2.4")
        .Part(Navy, "11,11 15,0 32,-2 35,11", lift: 0.1f).Seam(Gold, 4, "12,6 23,4 35,6")
        .Part(Navy, "1,12! 10,8 24,8 37,11 46.4,18.6! 36,16 23,13 10,14", lift: 0.2f, casts: 2)
        .Thread(Gold, 3, "44,18 44,24").Rows("g=gold5 w=bone6", "..g../ggwgg/.ggg./.g.g.", 42, 24).Finish();

    /// <summary>The hands of his dial are a moustache, and all the expression that he has.</summary>
    public static Canvas Husband(Mood mood)
    {
        // How far the ends of the hands stand below the hub at y 28; a negative number lifts them.
        // Glad gives -6, so the ends are at 22 and the middles at 26, a smile. The usual 4 gives
        // 32 and, as whole numbers divide without a remainder, 29.
        int tips = mood.Face switch { Face.Glad => -6, Face.Cross => 0, Face.Surprised => 8, _ => 4 };
        // The places of the hands are built as text. As tips is an int, no culture can put a
        // decimal comma where a comma parts x from y. The hub goes on after the hands and covers
        // the point where both begin.
        return New().Part(Teal, "1,48! 5,42 16,40 32,40 43,42 47,48!", lift: 0.25f).Part(White, "15,41! 22,44! 29,41! 29,48! 22,46! 15,48!")
            .Ball(Gold, 23, 25, 17, 17).Ball(Linen, 21, 25, 13.6f, 13.6f, 0.35f)
            .Strew("s=bone3", "s", "20,13 9,25 32,25 20,37 14,15 27,15 14,35 27,35")
            .Strew("k=night0 w=bone6", mood.Face == Face.Glad ? "..../.kk./k..k" : ".kk./kwkk/kkkk/.kk.", "13,19 23,19")
            .Locks(Soot, $"20,28 15,{28 + tips / 3} 10,{28 + tips} 1.6; 20,28 25,{28 + tips / 3} 30,{28 + tips} 1.6").Ball(Gold, 20, 28, 1.8f, 1.8f)
            .At(25, 10, 8).Part(Grey, "-10,0! -11,-12! 11,-12! 10,0!").Seam(Teal, 4, "-10,-3 10,-3; -10,-4 10,-4")
            .Limb(Grey, "-16,0 1.8; 16,0 1.8").Finish();
    }

    public static Canvas Inspector(Mood mood)
    {
        // The radius of the pupil. It sits one unit left of the middle of a glass with radius 7.6,
        // so anything above 6.6 would run over the rim.
        float pupil = mood.Face switch { Face.Surprised => 1.6f, Face.Glad => 5, _ => 3.4f };
        // The large eye is four layers, each smaller than the last: gold rim, glass, pupil, glint.
        // Everything that a mood adds below relies on these being there.
        var s = New().Metal(Red, "6,49! 6,12! 44,12! 44,49!", round: 0.95f).Strew("g=gold5", "g", "40,26 40,34 40,42")
            .Part(Gold, "9,38! 33,38! 33,46! 9,46!", round: 0.4f).Flat(Soot, "11,40! 31,40! 31,44! 11,44!", -0.5f)
            .Locks(Iron, "20,35 12,32 3,38 2.8; 20,35 28,32 37,38 2.8", Edge.Hard).Ball(Gold, 31, 25, 4.6f, 4.6f).Ball(Soot, 31, 25, 2.6f, 2.6f)
            .Ball(Gold, 13, 24, 10, 10).Ball(Glass, 13, 24, 7.6f, 7.6f, 0.2f).Ball(Soot, 12, 24, pupil, pupil).Rows("w=bone6", "ww/w.", 8, 19);
        // These additions come after the eye because they cover it: a slanting lid when cross, a
        // full shutter when the eyes are shut. The shutter has the size of the glass, so pupil and
        // glint vanish while the gold rim stays.
        if (mood.Face == Face.Cross)
            s.Part(Iron, "4,20! 10,15 20,17 22,25!");
        if (mood.Face == Face.EyesShut)
            s.Ball(Iron, 13, 24, 7.6f, 7.6f, 0.2f).Thread(Soot, 0, "7,24 13,28 19,24");
        if (mood.Face == Face.Glad)
            s.Flat(Linen, "14,42! 28,42! 27,49! 13,49!", 0.3f);
        return s.Part(Navy, "6,11! 2,2 22,-2 46,2 44,11!", lift: 0.15f).Part(Gold, "5,14! 5,10! 45,10! 45,14!")
            .Part(Soot, "26,13! 5,12! -2,17! 10,16", lift: 0.3f).Rows("g=gold5 G=gold3", "gg.g.gg/.ggggg./..GgG..", 14, 4).Finish();
    }

    /// <summary>For moods he has how far the seal has cracked.</summary>
    public static Canvas Baramon(Mood mood)
    {
        // Glad is the mood in which his seal is whole, and the same test passes sleeps to the new
        // portrait. Horns and hood are added before the envelope and so stay behind it.
        var s = On(Portrait.New(sleeps: mood.Face == Face.Glad))
            .Locks(Abyss, "12,20 1,14 5,3 6; 34,20 47,14 43,3 6; 22,16 18,8 26,1 6").Hair(Abyss, "-2,49! 0,24 10,8 36,8 47,22 50,49!");
        // Glad is 0, calm 1, cross 2, and all other faces, shut eyes among them, share the 3.
        Fighters.Baramon.Envelope(s.At(23, 26, 0, 1.05f), mood.Face switch { Face.Glad => 0, Face.Calm => 1, Face.Cross => 2, _ => 3 });
        return s.Finish();
    }

    private static Sketch New() => On(Portrait.New());

    /// <summary>
    /// Wraps a model without copying its parts, so what is added through the sketch and what a
    /// dress adds to the model end up in one picture.
    /// </summary>
    private static Sketch On(Model model) => new Sketch(model, model.Bone.At, 0).At(0, 0);

    private static Canvas Finish(this Sketch s) => s.Model.Finish();

    private static Sketch Neck(this Sketch s, Tone skin) => s.Part(skin, "18,32 30,30 32,45 17,45", lift: -0.3f);

    /// <summary>
    /// Puts the face on as a part named "face" and adds the features at once, since they lie on it.
    /// The values down and wide shift the features for heads of unusual shape, as the troll's -4
    /// and 2 do, and are 0 for the rest.
    /// </summary>
    private static Sketch Head(this Sketch s, Tone skin, string outline, Tone eyes, Tone brows, Mood mood, float down = 0, float wide = 0)
    {
        s.Model.Part(skin, outline, "face", 0.8f, 0.1f, bands: Form.Skin).Features(skin, eyes, brows, mood, down, wide);
        return s;
    }

    /// <summary>
    /// Covers the mouth and so has to add one again, this time on the part named "beard". Without
    /// that the mood would be lost under the hair.
    /// </summary>
    private static Sketch Beard(this Sketch s, Tone hair, string outline, string folds, Tone skin, Mood mood)
    {
        s.Model.Part(hair, outline, "beard", bands: Form.Hair, folds: folds).Mouth(skin, mood, 1, "beard");
        return s;
    }
}
