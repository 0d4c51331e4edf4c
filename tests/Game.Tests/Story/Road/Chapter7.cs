using static Quillmere.Tests.Story.Maps;

namespace Quillmere.Tests.Story;

/// <summary>Chance of Rain.</summary>
internal sealed class Chapter7() : Chapter(7, quest: 11)
{
    internal override MadeUpStart Start => new(ARDEL, 38, 2);

    internal override void Play(Guide guide)
    {
        guide.Visit(UMBRATH).Ask("Goatherd").Ask("Foe 3000").Ask("Foe 3002").Ask("Foe 3003").Ask("It is drawing breath.").Hears("Wait for me.");
        guide.Visit(HOLY_LAND).Ask("folded deckchair").Ask("Pillar").Visit(WEATHER_OFFICE).Ask("WeatherClerk");

        // No stamp, no sky.
        guide.Visit(SKY_STEPS).Ask("Inspector").Hears("RED WAX, WARM.");
        guide.Visit(CAVE_OF_LIFE).Ask("Foe 1960").Ask("Foe 1962").Ask("Forewoman").Ask("Foe 1963").Ask("Foe 1961").Visit(WAX_HEART).Ask("That's lunch.");
        guide.Visit(SKY_STEPS).Ask("Inspector").Ask("Foe 1930");

        guide.Visit(CLOUD_STORE).Ask("Maranda").IsOn(LETTER_7);
        guide.Ask("Well").Ask("Boat").Ask("Well").Ask("Stick").Ask("Well").Ask("Crab").Hears("So it did like me.").IsOn(HOLY_LAND);
    }
}
