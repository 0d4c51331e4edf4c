/*
 * Holds the quest number and the switches of chapter 7, which several pages share: Umbrath sets
 * SHOUT_SLEEPS, SkySteps CAN_FLY and TovasBay CUP_IS_FULL, and the events that test them change or
 * vanish accordingly.
 */
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

/// <summary>Chance of Rain, step by step.</summary>
internal static class Rainfall
{
    public const int QUEST = 11;

    public static readonly Switch
        SHOUT_SLEEPS = Chapter(7, 0), HEARD_OF_THE_STORE = Chapter(7, 1), HEARD_OF_THE_WAX = Chapter(7, 2), WURM_SLEEPS = Chapter(7, 3),
        LETTER_IS_READ = Chapter(7, 4), JAR_IS_CHOSEN = Chapter(7, 5), JAR_IS_OPEN = Chapter(7, 6), CUP_IS_FULL = Chapter(7, 7), IS_OVER = Chapter(7, 8),
        MARANDA_IS_TIRED = Chapter(7, 30), MARANDA_IS_ASKED = Chapter(7, 31), IS_INSPECTED = Chapter(7, 32);

    /// <summary>Duvo knows how to be folded.</summary>
    public static readonly Switch CAN_FLY = new(4988);
}
