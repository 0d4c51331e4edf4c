/*
 * Plays chapter 6 in three stretches on the same guide: the fights on the pass and under the snow,
 * then the letter, then the churchyard. The last two are methods that rely on being called in this
 * order.
 */
using static Quillmere.MapIds;
using static Quillmere.TroopIds;


namespace Quillmere.Tests.Story;

/// <summary>Snow Before Dark.</summary>
internal sealed class Chapter6() : Chapter(6, quest: 9)
{
    internal override void Play(Guide guide)
    {
        guide.Visit(SNOW_PASS).Ask("Milestone").Hunt(PASS_GHOST, PASS_SLIMES);
        guide.Visit(OSTREY).Hears("Now look where she ran.").Ask("Pillar").Visit(FEAST_HALL).Ask("Ane").Ask("Ladder");
        guide.Visit(UNDER_THE_SNOW).Hunt(SNOW_SLIMES);
        ToTheLetter(guide);
        ToTheChurchyard(guide);
    }

    /// <summary>
    /// Starts with a Visit of its own and leaves the guide on OSTREY.
    /// </summary>
    internal static void ToTheLetter(Guide guide)
    {
        guide.Visit(UNDER_THE_SNOW).Ask("RETURN TO SENDER.", "Tear it down.").Ask("Ladder").IsOn(OSTREY);
        guide.Ask("Watchman", "\"Sign here.\"").Hears("Bring it here");
        guide.Ask("Watchman").IsOn(LETTER_6).Ask("Pole").Ask("Carrier").IsOn(OSTREY).Hears("Leave now.");
    }

    /// <summary>
    /// Asks for the tree before any Visit, so the guide must already stand on OSTREY, as
    /// ToTheLetter leaves it.
    /// </summary>
    internal static void ToTheChurchyard(Guide guide)
    {
        guide.Ask("Lantern tree").Visit(FEAST_HALL).Ask("Ladder").IsOn(OSTREY).Hears("I kept the afternoon for you.");
        guide.Visit(CHURCHYARD).GoTo(14, 13).Hears("He's missed one.");
    }
}
