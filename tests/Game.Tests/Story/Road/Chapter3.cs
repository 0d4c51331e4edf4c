using static Quillmere.Tests.Story.Maps;

namespace Quillmere.Tests.Story;

/// <summary>Dinner at Eight.</summary>
internal sealed class Chapter3() : Chapter(3, quest: 6)
{
    internal override void Play(Guide guide)
    {
        guide.Visit(BLOOD_FOREST).Ask("Footman").Hears("The spiders took ours.").AskAll("Parasol").Ask("Foe 3432").Ask("Foe 3431").Ask("Footman");
        guide.Visit(HALLOW_HOUSE).Hears("dodged, or reflected").Ask("Corin").Visit(HALLOW_CELLARS).Ask("Foe 3472").Ask("Foe 3470");

        // The butler stands in the only way.
        guide.Visit(HALLOW_HOUSE).Ask("LadyHallow").Hears("at home to nobody").IsOn(LETTER_4);
        guide.GoTo(3, 9).GoTo(15, 9).GoTo(16, 6).GoTo(4, 6).Ask("We promise to wait.");
        guide.Hears("Even heroes need a chorus.").Hears("only a hundred years late").IsOn(BLOOD_FOREST);
    }
}
