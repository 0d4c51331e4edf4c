/*
 * Plays chapter 7 as one chain, from a jump by pillar over the mountain and the holy land up to
 * the cloud store, and through the letter back to HOLY_LAND. The inspector divides it, being asked
 * once before the wax is fetched and once after.
 */
using static Quillmere.MapIds;
using static Quillmere.TroopIds;


namespace Quillmere.Tests.Story;

/// <summary>Chance of Rain.</summary>
internal sealed class Chapter7() : Chapter(7, quest: 11)
{
    internal override void Play(Guide guide)
    {
        // Nobody has woken the castle's pillar by hand, and on foot it is a dozen maps away.
        guide.Visit(OSTREY).Ask("Pillar").Game.UntilScene<TeleportMenu>().Choose("Castle Ardel").UntilScene<SceneMap>();
        guide.Visit(UMBRATH).Ask("Goatherd").Hunt(MOUNTAIN_BADGERS, MOUNTAIN_LLAMA, MOUNTAIN_BOAR, MOUNTAIN_GOATS).Ask("It is drawing breath.").Hears("Wait for me.");
        guide.Visit(HOLY_LAND).Ask("folded deckchair").Ask("Pillar").Hunt(HOLY_SPIRIT, HOLY_EARTH_SPRITE).Visit(WEATHER_OFFICE).Ask("WeatherClerk").Ask("WeatherClerk");

        // No stamp, no sky.
        guide.Visit(SKY_STEPS).Ask("Inspector").Hears("RED WAX, WARM.");
        guide.Visit(CAVE_OF_LIFE).Hunt(WAX_FIRE_SPRITE, WAX_SLIMES).Ask("Forewoman").Hunt(WAX_LIZARD, WAX_GOBLIN_AND_LIZARD, HOLY_KOBOLDS).Visit(WAX_HEART).Ask("That's lunch.");
        // Only now, with the cave and WAX_HEART behind the guide, is the inspector asked again and
        // the rest of the steps fought.
        guide.Visit(SKY_STEPS).Ask("Inspector").Hunt(STEPS_SUN_SPRITE, STEPS_WATER_SPRITES);

        guide.Visit(CLOUD_STORE).Ask("Maranda").Ask("Maranda").IsOn(LETTER_7);
        // The well is asked before each of the other things and not after the last, which leads
        // out of the letter.
        guide.Ask("Well").Ask("Boat").Ask("Well").Ask("Stick").Ask("Well").Ask("Crab").Hears("So it did like me.").IsOn(HOLY_LAND);
    }
}
