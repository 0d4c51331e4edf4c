using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

/// <summary>What the last chapter remembers, and who is new in it.</summary>
internal static class Ending
{
    public const int QUEST = 18, THE_DAY_STAMP = 372;

    /// <summary>The Reply: a dry stamp, a lamp that calls everybody, and the loudest thing never said.</summary>
    public static readonly Switch STAMP_IS_DRY = Chapter(9, 0), LAMP_IS_LIT = Chapter(9, 1), POSTS_ARE_HELD = Chapter(9, 2), SILENCE_SLEEPS = Chapter(9, 3);

    /// <summary>The three who walk behind Duvo, off duty and dressed for dinner.</summary>
    public static readonly Figure
        ALDRIC_AT_EASE = new("Epilogue_2", 3, "Aldric") { IsHero = true },
        MIRA_AT_EASE = new("Epilogue_2", 2, "Mira") { IsHero = true },
        CORIN_AT_EASE = new("Epilogue_2", 7, "Corin") { IsHero = true };
}
