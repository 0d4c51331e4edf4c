/*
 * Plays the errands around Ardel, each from the chapter that gives it the right company and open
 * doors. The tests cover a party that is split and joined again, a rescue done ahead of its
 * request, and an enchantment made by hand at a bench. Quest numbers, party order, levels and
 * items are what they check.
 */
using static Quillmere.GameButton;
using static Quillmere.MapIds;

namespace Quillmere.Tests.Story;

public sealed class ArdelQuestTests
{
    private const int RELIC_SCROLL = 1277, LONG_ENOUGH = 100;

    [Theory]
    [InlineData(2, "Duvo Aldric Mira")]
    [InlineData(3, "Duvo Aldric Mira Corin")]
    public void Aldric_guards_a_pie_alone_and_everyone_comes_back_to_their_place(int chapter, string party)
    {
        using var guide = MainRoad.After(chapter);
        guide.Visit(ARDEL).Ask("Pie woman").HasDone(27);
        // The names are compared as one string, so a member who returns to the wrong place fails
        // as surely as one who is missing.
        Assert.Equal(party, string.Join(' ', MainData.PlayerData.Party.Select(static member => member.FirstName)));
    }

    [Fact]
    public void Mira_can_be_let_out_before_anybody_has_asked_for_her()
    {
        using var guide = MainRoad.Before(2).WithErrands();
        // Mira is let out before Dot is first spoken to, so Dot's quest has to cope with a request
        // already met.
        guide.Visit(ARDEL_CELLS).Ask("keeping a key warm").Ask("Mira").Visit(ARDEL_HALLS).Ask("Dot").Hears("Abolished.");
        guide.Visit(ARDEL).Ask("Tilly", "You're on.").Visit(COUNTING_HOUSE).Ask("Arger").Ask("Officer of the gate");
        guide.Ask("Desk").Ask("Wall").Ask("Gate").HasDone(5);
        Assert.All(MainData.PlayerData.Party, static member => Assert.InRange(member.Level, 12, 14));
    }

    [Fact]
    public void Dot_is_shown_something_that_was_enchanted_at_Miras_bench()
    {
        using var guide = MainRoad.After(1);
        MainRoad.Chapters[2].Play(guide);
        // Only now: a lost fight would go back to a save without them.
        guide.Visit(KOBOLD_DEEP).Ask("Chest 1442").Visit(QUARRY).Ask("Chalk").Visit(WATER_CAVES).Ask("Chest 1197");
        guide.Visit(ARDEL_HALLS).Ask("Dot").Ask("Dot").Hears("There's a bench").Visit(FORECAST_TOWER).Ask("Bench");
        // The bench is worked with raw keys, as its screen is no conversation the guide could
        // answer. The last press must be held, not tapped.
        guide.Game.Frames(2).Press(Right, Up, GameButton.Action, GameButton.Action).Hold(GameButton.Action, LONG_ENOUGH);
        guide.Visit(ARDEL_HALLS).Ask("Dot").HasDone(20).Ask("Dot").Holds(RELIC_SCROLL);
    }
}
