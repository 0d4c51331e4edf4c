/*
 * Leads one guide through chapter 5, from the gully over PELLUNA and the kitchens into the letter,
 * and back to PELLUNA for the end at the pier.
 */
using static Quillmere.MapIds;
using static Quillmere.TroopIds;


namespace Quillmere.Tests.Story;

/// <summary>The Review.</summary>
internal sealed class Chapter5() : Chapter(5, quest: 8)
{
    internal override void Play(Guide guide)
    {
        guide.Visit(BRENNAS).Ask("Pillar").Visit(GULLY).Hears("Put them to bed for me.");
        guide.Hunt(GULLY_CUB).Ask("B-b-bok.").Ask("BOKTCHOO").Hunt(GULLY_PHANTOM_AND_HAWKS, GULLY_CUB_AND_HAWK, GULLY_HAWKS).Ask("nobody has relieved her");
        guide.Visit(PELLUNA).Hears("They've invented the lamp.").Ask("Pillar");
        guide.Visit(KITCHENS).Ask("Whip").Visit(TABLE_OF_SIX).Ask("Aunt").Ask("Aunt").IsOn(LETTER_5);
        // CrossroadsTests expects all four to have a class after this chapter, so it too depends
        // on the answer given here.
        guide.AskAll("Word").Ask("Table", "Cleric").IsOn(TABLE_OF_SIX).Hears("end of the pier");
        guide.Visit(PELLUNA).Ask("Pier").Hears("He did not want to win.");
    }
}
