using static Quillmere.MapIds;

namespace Quillmere.Tests.Story;

internal static class Maps
{
    /// <summary>One reads in these, and nothing else.</summary>
    internal static readonly int[] LETTERS = [LETTER_1, LETTER_2, LETTER_3, LETTER_4, LETTER_5, LETTER_6, LETTER_7, LETTER_8, REPLY];
}
