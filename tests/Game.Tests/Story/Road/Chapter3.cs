/*
 * Leads one guide through chapter 3 in a fixed order: the forest, the house and its cellars, the
 * letter, and back to the forest, where the last check is made.
 */
using static Quillmere.MapIds;
using static Quillmere.TroopIds;


namespace Quillmere.Tests.Story;

/// <summary>Dinner at Eight.</summary>
internal sealed class Chapter3() : Chapter(3, quest: 6)
{
    internal override void Play(Guide guide)
    {
        guide.Visit(BLOOD_FOREST).Ask("Footman").Hears("The spiders have the guests' parasols.").AskAll("Parasol").Hunt(FOREST_SERPENT, FOREST_SPIDER_AND_SERPENT).Ask("Footman");
        guide.Visit(HALLOW_HOUSE).Hears("dodged, or reflected").Ask("Corin").Visit(HALLOW_CELLARS).Hunt(HALLOW_FOOTMEN, HALLOW_WISPS, HALLOW_FOOTMAN);

        // The butler stands in the only way.
        guide.Visit(HALLOW_HOUSE).Ask("LadyHallow").Hears("at home to nobody").IsOn(LETTER_4);
        // Out from GoTo(4, 9) to GoTo(15, 9), then back from GoTo(15, 6) to GoTo(4, 6): place 12
        // gives 27 - 12 = 15.
        for (int place = 0; place < 24; place++)
            guide.GoTo(place < 12 ? 4 + place : 27 - place, place < 12 ? 9 : 6);
        guide.Ask("We promise to wait.", "Ranger");
        guide.Hears("Even heroes need a chorus.").Hears("only a hundred years late").IsOn(BLOOD_FOREST);
    }
}
