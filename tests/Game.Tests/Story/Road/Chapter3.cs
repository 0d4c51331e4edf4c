using static Quillmere.Tests.Story.Maps;

namespace Quillmere.Tests.Story;

/// <summary>Dinner at Eight.</summary>
internal sealed class Chapter3() : Chapter(3, quest: 6)
{
    internal override void Play(Guide guide)
    {
        guide.Visit(BLOOD_FOREST).Ask("Footman").AskAll("A lilac parasol").Ask("Footman");
        guide.Visit(HALLOW_HOUSE).Ask("at home to nobody").Ask("LadyHallow").IsOn(LETTER_4);
        guide.AskAll("Spoon, knife, fork.").Ask("We promise to wait.").IsOn(HALLOW_HOUSE).Ask("Corin");
    }
}
