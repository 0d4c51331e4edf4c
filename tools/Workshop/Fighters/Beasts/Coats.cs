/*
 * Holds the colour tones and grain patterns that the drawings reach by bare name through a static
 * using, so one edit here recolours each creature that uses the tone.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Fighters;

/// <summary>The tones and textures that beasts share. Their light is warm, their shade is cool.</summary>
internal static class Coats
{
    /// <summary>
    /// A line break parts the rows: SCALES is two rows of three. Grain lays the pattern on a shape
    /// by name, so that shape must already be in the model.
    /// </summary>
    public const string FUR = ".+\n+-\n-.", SCALES = "-.-\n.-.", SPECKS = "+\n-";

    /// <summary>
    /// Each text converts to a Tone of six shades, parted by spaces. Drawings that want a single
    /// shade give a number, and those run from 0, as in Lines(Dark, 0), to 5, as in Lines(Brass,
    /// 5), so keep six names in their order.
    /// </summary>
    public static readonly Tone
        Paper = "bone1 bone3 bone4 bone5 bone6 bone6",
        Down = "night1 night3 stone4 stone5 stone6 bone6",
        Grey = "stone0 night1 stone2 stone3 stone4 bone5",
        Steel = "stone0 stone1 stone2 stone3 stone5 stone6",
        Soot = "night0 night0 night1 stone1 night2 night3",
        Dark = "night0 night0 night0 night0 night1 night2",
        Inky = "night0 night0 night1 night2 night3 night4",
        Lilac = "night0 night1 night2 night3 night4 night5",
        Purple = "violet0 violet1 violet2 violet3 violet4 violet5",
        Hide = "leather0 leather1 leather2 leather3 leather4 leather5",
        Umber = "leather0 earth1 leather1 leather2 earth3 earth4",
        Wood = "earth0 earth1 earth2 earth3 earth4 earth5",
        Tan = "earth1 earth2 earth3 earth4 earth5 earth6",
        Flesh = "skin1 leather2 leather4 leather5 leather6 leather6",
        Pink = "rose1 rose2 rose3 rose4 rose5 rose6",
        Wine = "rose0 rose1 rose2 rose3 rose4 rose5",
        Red = "blood0 blood1 blood2 blood3 rust4 rust5",
        Maw = "blood0 blood0 blood0 blood1 blood1 blood2",
        Orange = "rust0 rust2 rust3 rust4 gold5 gold6",
        Brass = "gold0 gold2 gold3 gold4 gold5 gold6",
        Moss = "moss0 leaf1 moss2 moss3 moss4 moss5",
        Green = "leaf0 leaf1 leaf2 leaf3 moss4 moss5",
        Teal = "teal0 teal1 teal2 teal3 teal4 teal5",
        Sea = "sky0 sky1 sky2 sky3 sky4 teal5",
        Blue = "water0 water1 water2 water3 water4 water5",
        Ice = "water1 water3 water4 water5 water6 water6",
        Flame = "rust1 rust2 rust3 rust4 gold5 gold6";
}
