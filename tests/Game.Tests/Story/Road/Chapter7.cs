using static Quillmere.MapIds;


namespace Quillmere.Tests.Story;

/// <summary>Chance of Rain.</summary>
internal sealed class Chapter7() : Chapter(7, quest: 11)
{
    internal override void Play(Guide guide)
    {
        // Nobody has woken the castle's pillar by hand, and on foot it is a dozen maps away.
        guide.Visit(OSTREY).Ask("Pillar").Game.UntilScene<TeleportMenu>().Choose("Castle Ardel").UntilScene<SceneMap>();
        guide.Visit(UMBRATH).Ask("Goatherd").Hunt(3000, 3001, 3002, 3003).Ask("It is drawing breath.").Hears("Wait for me.");
        guide.Visit(HOLY_LAND).Ask("folded deckchair").Ask("Pillar").Hunt(1940, 1941).Visit(WEATHER_OFFICE).Ask("WeatherClerk").Ask("WeatherClerk");

        // No stamp, no sky.
        guide.Visit(SKY_STEPS).Ask("Inspector").Hears("RED WAX, WARM.");
        guide.Visit(CAVE_OF_LIFE).Hunt(1960, 1962).Ask("Forewoman").Hunt(1963, 1961, 1942).Visit(WAX_HEART).Ask("That's lunch.");
        guide.Visit(SKY_STEPS).Ask("Inspector").Hunt(1930, 1931);

        guide.Visit(CLOUD_STORE).Ask("Maranda").Ask("Maranda").IsOn(LETTER_7);
        guide.Ask("Well").Ask("Boat").Ask("Well").Ask("Stick").Ask("Well").Ask("Crab").Hears("So it did like me.").IsOn(HOLY_LAND);
    }
}
