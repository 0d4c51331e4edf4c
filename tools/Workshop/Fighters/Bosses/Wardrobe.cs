/*
 * Holds the colour rows and face outlines that drawings share, so that cloth, metal or skin looks
 * alike wherever it is worn. A Tone is written here as six ink names whose numbers never fall from
 * first to last. Watchman takes them in by "using static" and hands them to its drawing calls.
 * They are plain strings, so the compiler does not check the spelling of an ink.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Fighters;

/// <summary>Cloth, metal and skin that those with a name wear in a fight and in talk alike.</summary>
internal static class Wardrobe
{
    /// <summary>
    /// A darker cloth is made by repeating the first ink and moving the rest up one place: Red is
    /// blood0 to blood5, Wine is blood0, blood0, blood1 to blood4. Navy stands to Blue in the same
    /// way.
    /// </summary>
    public static readonly Tone
        Linen = "bone1 bone3 bone4 bone5 bone6 bone6", White = "night1 night3 stone4 stone5 stone6 stone6", Grey = "stone0 night1 stone2 stone3 stone4 stone5",
        Black = "night0 night0 night1 night2 night3 night4", Soot = "night0 night0 stone0 night1 night2 night3",
        Red = "blood0 blood1 blood2 blood3 blood4 blood5", Wine = "blood0 blood0 blood1 blood2 blood3 blood4", Orange = "rust0 rust1 rust2 rust3 rust4 rust5",
        Blue = "water0 water1 water2 water3 water4 water5", Navy = "water0 water0 water1 water2 water3 water4", Sky = "sky0 sky2 sky3 sky4 sky5 sky6",
        Teal = "teal0 teal0 teal1 teal2 teal3 teal4", Green = "leaf0 leaf1 leaf2 leaf3 leaf4 leaf5", Moss = "moss0 moss1 moss2 moss3 moss4 moss5",
        Violet = "violet0 violet0 violet1 violet2 violet3 violet4", Pink = "rose1 rose2 rose3 rose4 rose5 rose6";

    /// <summary>
    /// Several rows change family midway, but the number goes on climbing, so the order holds: Fire
    /// goes from rust4 to gold5 and gold6, then ends on bone6.
    /// </summary>
    public static readonly Tone
        Gold = "gold0 gold2 gold3 gold4 gold5 gold6", Steel = "stone0 stone1 stone3 stone4 stone5 stone6", Iron = "stone0 stone0 stone1 stone2 stone3 stone5",
        Copper = "rust0 leather1 leather2 leather3 rust4 rust5", Wood = "earth0 earth1 earth2 earth3 earth4 earth5",
        Leather = "leather0 leather1 leather2 leather3 leather4 leather5", Boots = "night0 earth0 earth1 earth2 earth3 earth4",
        Crust = "leather1 leather2 leather3 gold4 gold5 gold6", Glass = "water1 water2 sky3 sky4 sky5 sky6",
        Fire = "rust1 rust3 rust4 gold5 gold6 bone6", Snow = "night2 night4 water5 sky6 bone6 bone6";

    /// <summary>What was never said: ink, and the light inside it.</summary>
    public static readonly Tone Abyss = "night0 night0 violet0 night1 violet2 violet4", Unsaid = "violet1 violet2 violet3 violet4 violet5 violet6";

    /// <summary>
    /// Three of these differ from a cloth by one ink: Pale is Linen with night1 first, Imp is
    /// Orange with blood0 first, Troll is Moss with leaf1 second. They are separate strings, so a
    /// change to the cloth does not reach the skin.
    /// </summary>
    public static readonly Tone
        Pale = "night1 bone3 bone4 bone5 bone6 bone6", Imp = "blood0 rust1 rust2 rust3 rust4 rust5", Troll = "moss0 leaf1 moss2 moss3 moss4 moss5",
        Octopus = "rose0 rose1 rose2 rose3 rose4 rose5", Ghost = "water0 water2 water3 sky4 sky5 sky6";

    /// <summary>Nash's hair, from the lesson to the kitchen door.</summary>
    public static readonly Tone[] NashHair =
    [
        "earth0 earth0 earth1 bone2 bone3 bone4", "earth0 earth0 bone1 bone2 bone3 stone4", "stone0 stone1 stone2 stone3 stone4 stone5",
        "stone1 stone2 stone3 stone4 stone5 stone6", "stone1 stone3 stone4 stone5 stone6 stone6",
    ];

    /// <summary>Faces in a fight, round their middle. The near eye is at 0, the far one at 6.</summary>
    public const string
        LEAN = "-7,-8 0,-10 7,-8 8.4,-2 8.2,3 6.6,8 3.6,10 -1.6,8.4 -6,3.6", YOUNG = "-7,-8 0,-10 7,-8 8.4,-2 8.4,3 6.4,7 3,8.6 -2,7.6 -6.4,3.6",
        ROUND = "-8,-7 0,-10 7,-8 9,-2 10,4 7.6,8.6 2,10 -4,8.6 -8,3.6";
}
