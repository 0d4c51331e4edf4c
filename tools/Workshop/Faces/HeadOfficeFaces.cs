/*
 * Draws the Postmaster General as one finished portrait, layered from the hair at her back to the
 * moss on top, with the mood passed to Features.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Faces;

/// <summary>Who waited at the Long Table.</summary>
internal static class HeadOfficeFaces
{
    /// <summary>Postmaster General. She promised to wait, and there is still moss in her hair.</summary>
    public static Canvas Pernel(Mood mood)
    {
        Tone hair = "stone1 stone3 stone4 stone5 stone6 stone6", gown = "teal0 teal1 teal2 teal3 teal4 teal5",
            gold = "gold1 gold2 gold3 gold4 gold5 gold6", eyes = "night0 teal1 teal2 teal4 bone6 bone6";
        // The ears begin at 12,21 and 32,21, just inside the outline of the face, which is drawn
        // after them and hides their roots. The eyeglass is eight letters wide and ten rows high,
        // the last three being its cord, and it follows Features so that the ring lies over the
        // eye. The moss waits for the locks, which would cover it.
        return Portrait.New()
            .Part(hair, "9,15 16,5 29,4 37,10 39,24 40,44 30,47 14,47 7,42", "back", 1, -0.2f, bands: Form.Hair)
            .Part(Skins.Fair, "19,33 27,32 29,46 18,46", "neck", 1, -0.35f, bands: Form.Skin)
            .Part(gown, "6,48! 9,43.6 17,41 24,45 31,40.6 39,43.6 42,48!", "gown", folds: "14,42 16,48 2 -2")
            .Part(gold, "17,39.6 24,42.6 30,39 31,42.6 24,46.4 17,43", "collar", 0.8f, bands: Form.Metal)
            .Part(Skins.Fair, "12,21 0,13! 4,24 12,30", "far ear", 0.7f, bands: Form.Skin)
            .Part(Skins.Fair, "32,21 47,11! 43,23 33,30", "ear", 0.7f, bands: Form.Skin)
            .Part(Skins.Fair, Heads.LEAN, "face", 0.8f, 0.1f, bands: Form.Skin)
            .Features(Skins.Fair, eyes, hair, mood)
            .Detail("s=leather4", "s\ns\n.s", 28, 30, "face").Detail("s=leather4", "s\ns", 14, 31, "face")
            .Detail("g=gold5 G=gold3", "..gggg..\n.g....G.\ng......G\ng......G\ng......G\n.g....G.\n..GGGG..\n......g.\n......g.\n.......g", 22, 19, "face")
            .Locks(hair, "31,9 35,14 33,21 2.6; 24,5 12,5 11,20 3.4; 24,5 19,6 16,12 3; 25,5 32,6 30.6,15 3.4")
            .Detail("a=moss4 b=moss3 w=bone6", "..aw.\n.aaba\nabbb.", 28, 5)
            .Finish();
    }
}
