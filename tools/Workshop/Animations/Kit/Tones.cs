/*
 * Names the shared tones, each written as a string of six colours that becomes a Tone. The place
 * in the string carries the meaning: Heat.Paint takes places 1 to 5 from cool to hot, Signs
 * outlines with place 0, and Motions flashes with place 4 and glares with place 3. Reordering a
 * tone therefore changes all of these at once.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Animations;

/// <summary>What effects are made of, from the rim to the heart.</summary>
internal static class Tones
{
    /// <summary>
    /// A heat of 0.5 passes the steps 0, 0.17 and 0.38, so Fire gives its place 3, rust4; above
    /// 0.82 it gives gold6. Where the last two colours are equal, as in Steel, the two hottest
    /// steps melt into one.
    /// </summary>
    public static readonly Tone
        Fire = "rust1 rust2 rust3 rust4 gold5 gold6",
        Sun = "gold1 rust3 gold4 gold5 gold6 bone6",
        Steel = "stone1 water3 stone4 stone5 stone6 stone6",
        Frost = "water1 water2 water3 water4 water5 water6",
        Volt = "night2 night3 water4 water5 gold6 bone6",
        Life = "leaf1 leaf2 leaf3 leaf4 leaf5 leaf6",
        Venom = "violet1 violet2 moss3 moss4 moss5 moss6",
        Dusk = "violet1 violet2 violet3 violet4 violet5 violet6",
        Rage = "blood1 blood2 blood3 blood4 blood5 blood6",
        Rose = "rose1 rose2 rose3 rose4 rose5 rose6",
        Ghost = "teal1 teal2 teal3 teal4 teal5 teal6",
        Wind = "sky2 sky3 sky4 sky5 sky6 sky6",
        Moon = "night1 night2 night3 night4 night5 night6",
        Dust = "earth1 earth2 earth3 bone4 bone5 bone6",
        Mist = "night2 night3 stone4 stone5 stone6 stone6",
        Storm = "night0 night1 night2 night3 night4 night5",
        Wax = "blood0 blood1 blood2 blood3 rust4 gold5";

    /// <summary>These shine at the rim and are dark at heart.</summary>
    public static readonly Tone
        Abyss = "violet2 violet4 violet3 violet2 violet1 violet0",
        BlackInk = "night0 night3 night2 night1 night0 night0";

    /// <summary>For things that are lit and don't shine.</summary>
    public static readonly Tone
        Paper = "bone1 bone4 bone5 bone6 bone6 bone6",
        Iron = "stone0 stone1 stone2 stone3 stone5 stone6",
        Brass = "gold1 gold2 gold3 gold4 gold5 gold6",
        Wood = "earth0 earth1 earth2 earth3 earth4 earth5",
        Shadow = "violet3 night0 violet0 violet1 violet2 violet3",
        Stone = "stone0 stone1 bone2 bone3 bone4 bone5",
        Red = "blood0 blood1 blood2 blood3 blood4 blood5";
}
