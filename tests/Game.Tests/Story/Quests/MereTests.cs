using static Quillmere.Tests.Story.Maps;

namespace Quillmere.Tests.Story;

/// <summary>What the side quests come to in the end.</summary>
public sealed class MereTests
{
    private const int STAMP_IS_DRY = 960, LAMP_IS_LIT = 961, SILENCE_SLEEPS = 963, WICKS_LAST_LINE = 220;

    private static readonly string[] WISHES = ["The flap is open.", "Take the good ones.", "I'll be by the cart."];

    [Theory]
    [InlineData(new int[0], "We promise to wait.|Slow is fine. Lost is not.|Come home.")]
    [InlineData(new[] { 2, 3, 30 }, "The flap is open.|Take the good ones.|I'll be by the cart.")]
    [InlineData(new[] { 10, 13, 21, 24, 3, 23, 25, 26, 31 }, "Come as you are.|Slow is fine. Lost is not.|It suits you.")]
    public void She_writes_only_what_she_has_heard_and_he_reads_what_she_wrote(int[] quests, string letter)
    {
        using var guide = Begin(SILL, 21, 22, quests, SILENCE_SLEEPS);
        MainData.SetVariable(WICKS_LAST_LINE, quests.Contains(30) ? 4 : 0);
        Chapter9.ToThePen(guide).Ask("First line", WISHES);
        var read = guide.Heard.SkipWhile(static page => !page.Contains("Mine was about bread.")).Where(static page => page.StartsWith('"'));
        Assert.Equal(letter.Split('|'), read.Take(3).Select(static page => page.Trim('"')));
    }

    [Fact]
    public void Those_she_helped_hold_a_post_and_only_those()
    {
        using var guide = Begin(BARE_MERE, 24, 1, [3], STAMP_IS_DRY, LAMP_IS_LIT);
        guide.GoTo(14, 24).Ask("Bess").Hears("the flap is open").Ask("OldQuince").Ask(17, 23).Hears("Still busy");
        Assert.DoesNotContain(Chart.Of(BARE_MERE)!.People, static one => one.Name == "GranPell" && one.IsInTheWay);
    }

    [Fact]
    public void Whoever_turns_back_from_the_Unsaid_is_saved_again()
    {
        using var guide = Begin(SILL, 21, 22, [], SILENCE_SLEEPS);
        guide.Ask("Slot", "Post us").IsOn(UNSAID);
        Assert.True(MainData.PlayerData.AutosaveDisabled);
        guide.Ask("Way back", "Back to the Sill").IsOn(SILL);
        Assert.False(MainData.PlayerData.AutosaveDisabled);
    }

    private static Guide Begin(int map, int x, int y, int[] quests, params int[] switches)
    {
        const int SAW_THE_MERE = 3210;
        return new MadeUpStart(map, x, y) { Switches = [SAW_THE_MERE, .. switches, .. quests.Select(static quest => 164 + 5 * quest)] }
            .Enter(MainRoad.Chapters[9]);
    }
}
