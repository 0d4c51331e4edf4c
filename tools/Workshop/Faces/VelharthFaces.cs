/*
 * Draws Ilse on a model that is handed in, in the shape of the Head delegate, and leaves the
 * finishing to the caller, as Portrait.Of does.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Faces;

/// <summary>Behind the one lit window.</summary>
internal static class VelharthFaces
{
    /// <summary>An elf with her sleeves rolled up, and flour on one cheek.</summary>
    public static Model Ilse(Model on, Mood mood, Func<Model, Model>? dress = null)
    {
        Tone hair = "earth0 earth1 earth2 earth3 earth4 earth5", eyes = "leather0 leaf1 leaf2 leaf4 bone6 bone6";
        // Stands in when no dress is passed; the apron comes second, to lie on the dress.
        dress ??= bust => bust
            .Part("water0 water1 water2 water3 water4 water5", "4,48! 7,43 16,40 23,45 31,39.6 41,43 44,48!", "dress", folds: "37,42 35,48 2 -2")
            .Part("bone1 bone3 bone4 bone5 bone6 bone6", "13,48! 14,41! 17,40.6! 18,46! 29,46! 31,40! 34,41! 35,48!", "apron", 0.6f, 0.1f);
        // The far ear is laid before the face, which hides its root; the near ear is laid last, so
        // that it sticks out through the locks. Bun, back hair, far ear and neck go under the
        // dress, whichever one is worn.
        return dress(on
            .Ball(hair, 33, 7, 7, 6)
            .Part(hair, "9,18 15,8 28,6 36,11 39,22 36,32 28,35 13,30", "back", 1, -0.2f, bands: Form.Hair)
            .Part(Skins.Fair, "11,23 2,16! 5,25 11,30", "far ear", 0.7f, -0.15f, bands: Form.Skin)
            .Part(Skins.Fair, "19,32 28,30 30,46 18,46", "neck", 1, -0.35f, bands: Form.Skin))
            .Part(Skins.Fair, Heads.YOUNG, "face", 0.8f, 0.06f, bands: Form.Skin)
            .Features(Skins.Fair, eyes, hair, mood)
            .Detail("w=bone6", ".ww\nww.\nw..", 27, 29, "face")
            .Locks(hair, "32,11 37,18 35,25 3.2; 24,9 11,8 9.6,23 3.6; 25,9 17,10 15,17 2.8; 26,9 33,10 32,19 3.6")
            .Part(Skins.Fair, "34,24 46,15! 42,25 35,31", "ear", 0.7f, bands: Form.Skin);
    }
}
