/*
 * Plays two side quests from the state after chapter 7 through a scripted guide that walks, asks
 * and listens, and checks them by quest number, item count and weather. Each test owns and
 * disposes its guide, and the chained calls depend on order, since a step starts from what the one
 * before it left behind.
 */
using static Quillmere.MapIds;


namespace Quillmere.Tests.Story;

public sealed class HolyLandQuestTests
{
    [Fact]
    public void Miras_result_is_read_by_three_lights_even_if_one_is_left_shining()
    {
        using var guide = MainRoad.After(7);
        guide.Visit(CLOUD_STORE).Ask("Maranda").Ask("Dawn").Visit(WEATHER_OFFICE).Visit(CLOUD_STORE);
        // Dawn has already been asked once above, so it has one more ask behind it than the other
        // two lights, and the reading must still pass.
        foreach (string light in (string[])["Moonrise", "Dawn", "Winter Sun"])
            guide.Ask(light).Ask($"Where {light} falls");
        guide.Hears("Passed.").HasDone(35);

        // She meant to open it on a hill, and has nothing left to open there.
        guide.Visit(NIRO_THICKET).Ask(8, 22, "Fog").Ask(15, 22, "Wind").GoTo(25, 21).Hears("I only wanted to see the hill.").HasDone(28);
    }

    [Fact]
    public void Airmail_reaches_six_roofs_and_the_last_parcel_waits_its_turn()
    {
        using var guide = MainRoad.After(7);
        guide.Visit(WORKSHOP).Ask("Brenna").Holds(404, 6).Visit(BRENNAS).Ask("Roof").Ask("Roof").Holds(404, 5);
        guide.Visit(GULLY).Ask("Roof").Visit(PELLUNA).Ask("Roof").Visit(AMBREN).Ask("Roof").Hears("LAST.");
        // Read from the live screen, so it must come before the next Visit leaves Ambren.
        Assert.Equal(WeatherType.Rain, MainData.GamePlayer.GameScreen.WeatherType);
        guide.Visit(SPRINGS).Ask("Roof").Visit(ARDEL).Ask("Roof").Visit(AMBREN).Ask("Roof").Hears("Look up").HasDone(26).Holds(404, 0).Holds(1275);
    }
}
