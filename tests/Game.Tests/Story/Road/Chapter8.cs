/*
 * Plays chapter 8 in two halves: FindTheAddress goes from the STARWAY down to the drawer at
 * THREE_SEALS, and Play then takes the same guide to the kitchen door, through the letter and home
 * to the last line.
 */
using static Quillmere.MapIds;
using static Quillmere.TroopIds;


namespace Quillmere.Tests.Story;

/// <summary>The Kitchen Door.</summary>
internal sealed class Chapter8() : Chapter(8, quest: 15)
{
    internal override void Play(Guide guide)
    {
        FindTheAddress(guide);
        guide.Visit(KITCHEN_DOOR).Ask("Gate", "Wait with him").Hears("Up you get, carrier.").Ask("NashOld").IsOn(LETTER_8);
        // Each thing in the letter is followed by the paper, three pairs in all, before the line
        // about the bag is checked.
        guide.Ask("Oven").Ask("Paper").Ask("Window").Ask("Paper").Ask("Cup").Ask("Paper").Hears("The bag's empty.");
        guide.Visit(ILSES_KITCHEN).Hears("I forgot the bread.").Visit(KITCHEN_DOOR).Hears("They're having supper.");
    }

    /// <summary>
    /// Comes first in Play and ends at the drawer. The STARWAY is visited twice, because its second
    /// line and the last two bears are looked for only after Oriel has been asked.
    /// </summary>
    private static void FindTheAddress(Guide guide)
    {
        // A piece of the road stands in the witch's jars.
        guide.Visit(STARWAY).Ask("Pedlar").Hunt(STARWAY_CRABS, STARWAY_RED_BEAR).Visit(OBSERVATORY).Ask("Oriel");
        guide.Visit(STARWAY).Hears("There's our road.").Hunt(STARWAY_PATCHWORK_BEAR, STARWAY_GREEN_BEAR);
        guide.Visit(VELHARTH).Ask("Pillar").Hunt(CITY_BANSHEE).Ask("Boatman");
        // Lost Property sits on the stairs, and the drakes on the address.
        guide.Visit(ARCHIVE).Ask("Enquiries").Hunt(STACKS_WARTHOGS).Ask("HAVE YOU COME FOR ME?");
        guide.Visit(DROWNED_STACKS).Hunt(STACKS_ALLIGATOR, STACKS_HORROR, CITY_ALLIGATOR);
        guide.Visit(THREE_SEALS).Ask("Filing is done cold.").Ask("STAMPING").Ask("He asked us nicely").Ask("Drawer");
    }
}
