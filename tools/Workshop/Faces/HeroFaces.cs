/*
 * Draws the heads of the four heroes onto a model that the caller supplies and later finishes.
 * Each method adds the back hair and neck, hands the model to a dress function, and goes on from
 * its result with the face, features, front locks and headwear. Without a dress it puts on bust
 * clothing of its own. Mira and Corin have public methods that differ only in the hat or feather
 * they choose, and share a private one that does the drawing.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Faces;

/// <summary>
/// The four who carry the letters. Their heads fit on a bust for messages and on a whole figure: whoever draws that says how
/// they are dressed below the neck.
/// </summary>
internal static class HeroFaces
{
    /// <summary>
    /// The three strings belong together: folds are laid on the crown, and the brim must meet the
    /// crown's lower edge, so a new hat needs all of them fitted to one another.
    /// </summary>
    private sealed record Hat(string Crown, string Folds, string Brim);

    /// <summary>
    /// BRIM serves two hats and CREASES two, with _hanging using both, so an edit to either shows
    /// in more than one.
    /// </summary>
    private const string BRIM = "0,17 6,12.4 16,10 27,9.8 38,12 47,18! 38,16 28,14 17,14 7,16.4", CREASES = "15,8 24,6 33,8 2.4 -2; 24,2 29,1 34,3 1.8 -2.4";

    /// <summary>A portrait has no room for the point, so it hangs down behind her.</summary>
    private static readonly Hat
        _pointed = new("8,13 12,5 17,-2 22,-12 30,-18 38,-19! 34,-14 32,-9 34,-2 36,5 38,13", "16,4 24,3 34,6 2.6 -2.4; 21,-8 27,-8 33,-4 2 -2", BRIM),
        _hanging = new("8,13 13,8 17,3 22,-1 29,-3 37,-2 43,2 46.4,9! 41,6 36,4.6 34,7 38,13", CREASES, BRIM),
        _narrow = new("8,13 13,8 18,3 23,-1 29,-3 35,-1.6 40.4,6! 36,3.6 32.6,4 33,8 38,13", CREASES, "5.6,18! 10,12.4 16,10 27,9.8 35,12 40.4,18! 35,15.6 28,14 17,14 10,16");

    /// <summary>
    /// Shared by several heroes: the gold makes Duvo's and Mira's clasps and her hat band.
    /// </summary>
    private static readonly Tone _gold = "gold1 gold2 gold3 gold4 gold5 gold6", _shirt = "bone1 bone3 bone4 bone5 bone6 bone6";

    public static Model Duvo(Model on, Mood mood, Func<Model, Model>? dress = null)
    {
        Tone hair = "rust0 rust1 rust2 rust3 rust4 rust5", cloak = "leaf0 leaf1 leaf2 leaf3 moss4 moss5";
        // The cloak and clasp are for a bust only, ending near 48. FullFigures passes its own
        // dress, and then neither is drawn.
        dress ??= bust => bust
            .Part(cloak, "2,48! 4,42 12,38.5 19,41 25,42.6 31,38 40,40 46,44 47,48!", "cloak", folds: "12,39 18,44 20,48 2.4 -2; 34,39 32,44 30,48 2.4 -2")
            .Part(_gold, "21,43 23.6,41 26.4,43 26.4,46 23.6,47.6 21,46", "clasp", 1);
        // The model is kept in a variable because the loop below adds to it in place, after the
        // clothes and before the face.
        var face = dress(on
            .Part(hair, "10,12 18,3 28,2 37,8 40,20 38,32 34,40 26,34 14,30 10,22", "back", 1, -0.3f, bands: Form.Hair)
            .Part(Skins.Fair, "19,32 29,30 31,44 17,44", "neck", 1, -0.35f, bands: Form.Skin));
        // Five balls make a braid, drawn from the bottom up so that each overlaps the one below.
        // The odd ones sit 1.6 to the right, and they shrink downwards: i = 4 gives 36.5,47.2 with
        // a half width of 3.2, and i = 0 gives 36.5,32 with 4.
        for (int i = 4; i >= 0; i--)
            face.Ball(hair, 36.5f + i % 2 * 1.6f, 32 + i * 3.8f, 4 - i * 0.2f, 3.2f, 0.5f);
        // The face goes over the upper end of the braid, and the locks come last so that they fall
        // over the brow.
        return face
            .Part(Skins.Fair, Heads.YOUNG, "face", 0.8f, 0.12f, bands: Form.Skin)
            .Features(Skins.Fair, "leather0 leaf1 leaf2 leaf4 bone6 bone6", hair, mood)
            .Locks(hair, "33,9 38,22 33,38 4.4; 26,5 8,3 9.6,27 4.2; 27,5 15,7 14,18 4.2; 28,5 22,9 20.6,17 4; 28,5 33,10 29,18 4; 28,4.6 36,7 34,25 4.4");
    }

    /// <summary>Square, with the moustache that four Rowans have worn at the gate.</summary>
    public static Model Aldric(Model on, Mood mood, Func<Model, Model>? dress = null)
    {
        Tone hair = "earth0 earth0 earth1 earth2 earth3 earth4", steel = "stone0 stone1 stone2 stone3 stone5 stone6",
            red = "rust0 rust1 blood2 rust2 rust3 rust4";
        // Scarf and shoulder plates are replaced together by a caller's dress, so that one has to
        // cover the neck itself.
        dress ??= bust => bust
            .Part(red, "8,48! 10,41 17,39.4 24,43 32,38.4 40,41 42,48!", "scarf", 0.9f, folds: "14,41 22,46 26,48 2.2 -2; 36,40 30,44 26,47 2.2 -2")
            .Part(steel, "-1,48! 0,42 6,38.6 11,41 13,48!", "plate1", 1, bands: Form.Metal)
            .Part(steel, "37,48! 38,41 43,38.6 48,42 50,48!", "plate2", 1, bands: Form.Metal);
        // The first Locks call is the moustache, two strands parting near 18.5,29.4 with a hard
        // edge. It has to follow Features, or the mouth would be drawn over it. The second call is
        // the hair on the head.
        return dress(on
            .Part(hair, "10,14 18,4 28,3 36,9 38,20 36,28 28,32 14,26", "back", 1, -0.2f, bands: Form.Hair)
            .Part(Skins.Tanned, "15,32 32,30 35,44 13,44", "neck", 1, -0.35f, bands: Form.Skin))
            .Part(Skins.Tanned, Heads.SQUARE, "face", 0.8f, 0.1f, bands: Form.Skin)
            .Features(Skins.Tanned, "earth0 earth0 earth1 earth3 bone5 bone6", hair, mood, heavyBrows: true)
            .Locks(hair, "18.6,29.4 13,29 8.6,34.6 2.6; 18.4,29.4 25,28.6 29.6,34.4 2.8", Edge.Hard)
            .Locks(hair, "33,8 38,14 34.6,25 3; 27,5 10,2 9.4,17 4; 29,5 17,5 15,13 4; 30,5 26,8 22,13 4; 29,5 36,6 33.4,17 4");
    }

    /// <summary>Her weather face: a hat against every forecast, and ink on her cheek.</summary>
    public static Model Mira(Model on, Mood mood, Func<Model, Model>? dress = null) => Mira(on, mood, dress, dress == null ? _hanging : _pointed);

    /// <summary>As there is room for her in a row of the pause menu.</summary>
    public static Model MiraInARow(Model on, Mood mood, Func<Model, Model>? dress = null) => Mira(on, mood, dress, _narrow);

    /// <summary>
    /// Does the drawing for both public methods. Mira passes _hanging when dress is null, whose
    /// crown rises no higher than -3, and _pointed otherwise, which needs room up to -19.
    /// MiraInARow passes _narrow with or without a dress; its brim spans 5.6 to 40.4 where the
    /// others take 0 to 47.
    /// </summary>
    private static Model Mira(Model on, Mood mood, Func<Model, Model>? dress, Hat shape)
    {
        Tone hair = "night1 night2 night3 night4 night5 night6", hat = "night0 violet1 violet1 violet2 violet3 violet4",
            robe = "violet0 violet1 violet2 violet3 violet4 violet5";
        // The robe's default is settled here, after the public Mira has already looked at dress to
        // choose the hat. Filling it in earlier would make each portrait wear the pointed one.
        dress ??= bust => bust
            .Part(robe, "5,48! 8,42.6 16,40 23,43.6 31,39.6 40,42 43,48!", "robe", folds: "15,40 19,45 22,48 2.4 -2; 33,40 28,44 26,48 2.4 -2")
            .Part(_gold, "21,44 23.4,42 26,44 23.4,47.6", "clasp", 1);
        // Her face has its own outline, close to Heads.YOUNG but with the crown at 8 in place of
        // 6, since the hat covers that part. Crown, band and brim come last in this order: the
        // band hides where the crown ends, and the brim lies over the band and the locks.
        return dress(on
            .Part(hair, "9,14 20,8 34,10 40,22 41,36 38,46 28,40 10,42 7,34 8,22", "back", 1, -0.25f, bands: Form.Hair)
            .Part(Skins.Fair, "19,32 28,30 30,44 17,44", "neck", 1, -0.35f, bands: Form.Skin))
            .Part(Skins.Fair, "11.4,16 10.8,22 11.4,28 14,33 18,36.8 21,38 24.6,36.8 30.4,32.6 33,26 33.4,19 32,10 22,8 14,11", "face", 0.8f, 0.12f,
                bands: Form.Skin)
            .Features(Skins.Fair, "night0 violet1 violet3 violet4 bone6 bone6", hair, mood, 1)
            .Detail("a=night2 b=night3", "ab\n.a", 29, 31, "face")
            .Locks(hair,
                "33,13 39,26 34,43 4.6; 13,12 6,24 10.6,38 3; 24,11 12,12 12.6,21 3.8; 25,11 18,14 18.6,20.6 3.8; 27,11 25,15 25,20.4 3.6; 29,11 34,15 32,25 4")
            .Part(hat, shape.Crown, "hat", 0.9f, folds: shape.Folds)
            .Part(_gold, "8,10! 22,6.4 38,9! 39,13! 22,10 8,14!", "band", 0.5f, edge: Edge.Soft, casts: 0)
            .Part(hat, shape.Brim, "brim", 0.9f, 0.12f, casts: 3);
    }

    /// <summary>Evening dress, worn thin, at four in the afternoon.</summary>
    public static Model Corin(Model on, Mood mood, Func<Model, Model>? dress = null) =>
        Corin(on, mood, dress, "33,14 36,6 41,0 46,-2! 45,5 41,11 36,16");

    /// <summary>
    /// The feather stops at 38.6 here, against 46 in Corin, and the rest of him is the same.
    /// </summary>
    public static Model CorinInARow(Model on, Mood mood, Func<Model, Model>? dress = null) =>
        Corin(on, mood, dress, "32,14 32,7 34,1 38.6,-2! 40,4 39,10 36,15");

    /// <summary>
    /// The feather is an outline in the coordinates of the face, so it stays in place on busts and
    /// whole figures alike.
    /// </summary>
    private static Model Corin(Model on, Mood mood, Func<Model, Model>? dress, string feather)
    {
        Tone hair = "gold1 gold2 gold3 gold4 gold5 gold6", coat = "teal0 teal0 teal1 teal2 teal3 teal4", lapel = "teal0 teal1 teal2 teal3 teal4 teal5",
            plume = "rust0 rust1 rust2 rust3 rust4 rust5";
        // The shirt goes in first and the two halves of the coat leave its middle open. The lapels
        // then cover the inner edges of the coat, and the tie lies on top.
        dress ??= bust => bust
            .Part(_shirt, "13,48! 15,40 20,42.6 27,42.6 33,39 36,48!", "shirt", lift: 0.2f)
            .Part(coat, "2,48! 5,42.6 15,38.6 18,42 16.6,48!", "coat1", folds: "12,40 13,48 2 -1.6")
            .Part(coat, "30,48! 30.4,42 33,38.2 42,41.6 47,48!", "coat2", folds: "38,40 37,48 2 -1.6")
            .Part(lapel, "12,40! 16,39! 20,48! 14,48!", "lapel1", 0.6f, casts: 0)
            .Part(lapel, "33,38.4! 37,40! 35,48! 29,48!", "lapel2", 0.6f, casts: 0)
            .Part("night0 night0 night1 night2 night3 night4", "20,44! 23.6,45 27,44! 27,47.6! 23.6,46.6 20,47.6!", "tie", 0.9f);
        // The back hair reaches down to 44, below the chin at 39, and the clothes cover its ends.
        // The plume's folds are fixed while its outline varies, so a new feather should pass near
        // 34,14 and 39,6 to be creased.
        return dress(on
            .Part(hair, "10,14 18,4 28,3 37,9 39,20 38,32 40,42 32,44 26,34 14,30", "back", 1, -0.25f, bands: Form.Hair)
            .Part(Skins.Fair, "19,32 29,30 31,45 18,45", "neck", 1, -0.35f, bands: Form.Skin))
            .Part(Skins.Fair, Heads.LEAN, "face", 0.8f, 0.12f, bands: Form.Skin)
            .Features(Skins.Fair, "night0 water1 water2 water4 bone6 bone6", hair, mood, 0.4f)
            .Locks(hair, "33,8 39,22 34,42 4.2; 25,4.6 7,2 8.6,23 3.8; 27,4.6 13,5 13,16 4; 24,4.6 22,11 27,14.6 3.8; 26,4.6 35,6 34,22 4.6")
            .Part(plume, feather, "plume", 0.7f, folds: "34,14 39,6 45,-1 1.2 -1.4");
    }
}
