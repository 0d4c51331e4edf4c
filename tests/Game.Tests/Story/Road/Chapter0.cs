using static Quillmere.MapIds;


namespace Quillmere.Tests.Story;

/// <summary>Four O'Clock.</summary>
internal sealed class Chapter0() : Chapter(0, quest: 1)
{
    internal override void Play(Guide guide)
    {
        guide.Listen().Hears("Up, parcel! It's four o'clock.").Ask("Shelf").Ask("Shelf").Hears("Got you.");
        guide.Visit(AMBREN).Hears("come and find me by the clock");

        // One for the baker, one for the lodger under the inn, one for a boat on stilts.
        guide.Visit(BAKERY).Ask("Baker").Visit(UNDER_AMBREN).Ask("Lodger").Visit(AMBREN).Ask("Skipper Odile?");
        guide.Hears("Now to Nash").Ask("Nash").Hears("A seal makes one skill stronger");

        // Somebody lost a bag, and somebody guards a letterbox.
        guide.Visit(LOW_SHORE).Ask("Put it back, Duvo.").Visit(ORCHARDS).Ask("Letterbox").Hears("Post for the Orchards.");
        guide.Ask("The ink is still wet.").IsOn(LETTER_1);
        guide.Ask("He's whistling.").IsOn(ORCHARDS);
    }
}
