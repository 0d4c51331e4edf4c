/*
 * Builds one portrait from a mood by laying shapes from back to front, with the mood reaching it
 * through Features alone; since Clerk starts its own model and finishes it, the method can stand
 * as a Func<Mood, Canvas> without Portrait.Of.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Faces;

/// <summary>The Holy Land, where the weather is administered.</summary>
internal static class HolyLandFaces
{
    /// <summary>Oilskins are the uniform. His have never been wet.</summary>
    public static Canvas Clerk(Mood mood)
    {
        Tone hair = "rust0 rust0 rust1 rust2 rust3 rust4", oilskin = "gold1 gold2 gold4 gold5 gold5 gold6", eyes = "night0 water1 water2 sky4 bone6 bone6";
        // The flap comes before the neck and so hangs behind it, while crown and brim come after
        // the locks and press them down.
        return Portrait.New()
            .Part(oilskin, "4,20 12,8 32,7 42,16 47,32 38,36 10,33", "flap", 1, -0.3f)
            .Part(Skins.Tanned, "18,33 29,31 31,45 17,45", "neck", 1, -0.35f, bands: Form.Skin)
            .Part(oilskin, "3,48! 6,43 14,38! 24,46 34,37! 42,43 45,48!", "coat", folds: "13,42 15,48 2 -2; 36,42 34,48 2 -2")
            .Part(Skins.Tanned, Heads.LEAN, "face", 0.8f, 0.12f, bands: Form.Skin)
            .Features(Skins.Tanned, eyes, hair, mood)
            .Locks(hair, "33,13 38,19 36,27 3; 26,11 13,12 11,20 3; 27,11 31,14 29,19 3")
            .Part(oilskin, "9,12 13,3 24,0 34,3 38,12 24,9", "crown", 0.9f)
            .Part(oilskin, "2,16! 10,10 24,7.6 37,10 45,19! 36,15 24,12.6 11,14", "brim", 0.6f, casts: 2)
            .Finish();
    }
}
