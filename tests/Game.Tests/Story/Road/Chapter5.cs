using static Quillmere.Tests.Story.Maps;

namespace Quillmere.Tests.Story;

/// <summary>The Review.</summary>
internal sealed class Chapter5() : Chapter(5, quest: 8)
{
    internal override void Play(Guide guide)
    {
        // Brenna's hens sit on the bridges.
        guide.Visit(GULLY).Ask("The whole bridge is cold.").Ask("It's sick.").Ask("cross since the egg");

        guide.Visit(TABLE_OF_SIX).Ask("Waiter").Visit(KITCHENS).Ask("We do verbs.");
        guide.Visit(TABLE_OF_SIX).Ask("Aunt").IsOn(LETTER_5);
        guide.Ask("Wet.").Ask("Brave.").Ask("Hot.").Ask("Lonely.").Ask("Soup cold.").IsOn(TABLE_OF_SIX);
        guide.Visit(PELLUNA).Ask("NashGreying").Hears("He did not want to win.");
    }
}
