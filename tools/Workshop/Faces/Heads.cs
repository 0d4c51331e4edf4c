/*
 * Holds the face outlines and skin tones that the portraits and whole figures share, so a change
 * here alters each face that uses them.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Faces;

/// <summary>Outlines of the face itself.</summary>
internal static class Heads
{
    /// <summary>
    /// Each outline has thirteen points in the same order: from the left temple down the cheek,
    /// with the chin sixth and the crown twelfth. YOUNG has them at 21,38 and 22,6.
    /// </summary>
    public const string
        YOUNG = "11.6,14 11,21 11.6,27 14,32.4 18,36.6 21,38 24.6,36.8 30,32 32.6,26 33.4,19 32,10 22,6 14,9",
        LEAN = "11.6,14 11,21 11.6,27 13.6,32.6 17.6,37.4 20.6,39 24,37.8 29.6,32.6 32.4,26 33.2,19 32,10 22,6 14,9",
        SQUARE = "10.6,14 10,21 10.2,28 11.4,34.4 15.4,38.6 21,39.8 27,38.6 32.2,34 33.8,27 34.2,19 33,10 22,6 14,9",
        ROUND = "9.6,15 8.8,22 9,29 11.4,35 16.6,39 21.6,40 27.6,38.8 33,34.4 35,27 34.8,19 33,10 22,6 13,10",
        LONG = "12.6,12 12,20 12.2,28 13.8,34.6 17.4,39.6 20.6,41 24,39.6 28.8,34 31,27 31.8,18 30.8,9 22,5 15,8",
        CHILD = "10.8,17 9.8,23 10.2,29 13,34 17.6,37.2 21.4,38 26,37 31.4,33 34,27 34.2,21 33,12 22,8 14,11";
}

/// <summary>Skins, from the palest clerk to the darkest bather.</summary>
internal static class Skins
{
    /// <summary>
    /// A skin may cross from one material to another, as Fair does by ending five leathers with
    /// skin6.
    /// </summary>
    public static readonly Tone Fair = "leather1 leather3 leather4 leather5 leather6 skin6", Rosy = "rust1 rose3 leather4 skin5 leather6 skin6",
        Tanned = "skin1 skin2 leather3 leather4 leather5 leather6", Brown = "skin0 skin1 skin2 skin3 skin4 skin5",
        Dark = "earth0 skin1 earth1 skin2 skin3 skin4",
        Ash = "bone0 bone2 bone3 bone4 bone5 bone6";
}
