using static Quillmere.MapIds;


namespace Quillmere.Tests.Story;

/// <summary>Back Pay.</summary>
internal sealed class Chapter2() : Chapter(2, quest: 5)
{
    internal override void Play(Guide guide)
    {
        guide.Visit(ARDEL_HALLS).Ask("Dot").Hears("Abolished.");

        // The key went down the drain with the wool.
        guide.Visit(ARDEL_CELLS).Ask("Gisla").Ask("keeping a key warm").Ask("Mira");

        // A form, a race, and four lifetimes of wages.
        guide.Visit(ARDEL_HALLS).Ask("Dot").Visit(ARDEL).Ask("Tilly", "You're on.");
        guide.Visit(COUNTING_HOUSE).Ask("Arger").Ask("Officer of the gate").IsOn(LETTER_3);
        guide.Ask("Desk").Ask("Wall").Ask("Gate", "Paladin").IsOn(COUNTING_HOUSE).Hears("I like what stands behind it.");
    }
}
