using static Quillmere.Tests.Story.Maps;

namespace Quillmere.Tests.Story;

/// <summary>Four O'Clock.</summary>
internal sealed class Chapter0() : Chapter(0, quest: 1)
{
    internal override void Play(Guide guide)
    {
        guide.Listen().Hears("Up, parcel! It's four o'clock.").Ask("Got you.");

        // One for the baker, one for the lodger under the inn, one for a boat on stilts.
        guide.Visit(AMBREN_INDOORS).Ask("Baker").Ask("A letter for the Lodger").Visit(AMBREN).Ask("Skipper Odile?").Ask("Nash");

        // Somebody lost a bag, and somebody sits on a letterbox.
        guide.Visit(LOW_SHORE).Ask("Put it back, Duvo.").Visit(ORCHARDS).Ask("Post for the Orchards.").IsOn(LETTER_1);
        guide.Ask("He's whistling.").IsOn(ORCHARDS);
    }
}
