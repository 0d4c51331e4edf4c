using static Quillmere.Tests.Story.Maps;

namespace Quillmere.Tests.Story;

public sealed class HolyLandQuestTests
{
    [Fact]
    public void Miras_result_is_read_by_three_lights_even_if_one_is_left_shining()
    {
        using var guide = MainRoad.After(7);
        guide.Visit(CLOUD_STORE).Ask("Maranda").Ask("Dawn").Visit(WEATHER_OFFICE).Visit(CLOUD_STORE);
        foreach (string light in (string[])["Moonrise", "Dawn", "Winter Sun"])
            guide.Ask(light).Ask($"Where {light} falls");
        guide.Hears("Passed.").HasDone(35);
    }
}
