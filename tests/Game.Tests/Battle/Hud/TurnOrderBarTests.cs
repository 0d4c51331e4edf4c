using static Quillmere.TurnAnimationType;

namespace Quillmere.Tests.Battle;

public sealed class TurnOrderBarTests
{
    [Theory]
    [InlineData(SlideDownAndFadeOut, 1, -22, 30, 1.0)]
    [InlineData(MoveToEndOfCurrentRound, 0, 41, 19, 0.3)]
    [InlineData(SlideLeftAndRemove, 0, -73, 24, 0.2)]
    [InlineData(SlideLeftToFillGapsCurrentRound, 2, -22, 24, 0.2)]
    [InlineData(SlideLeftToFillGapsNextRound, 1, 176, 24, 0.2)]
    [InlineData(None, 2, -1, 24, 0.3)]
    public void A_slide_arrives_in_its_time_and_says_so_once(TurnAnimationType type, int slot, int x, int y, double seconds)
    {
        using var fight = new Fight().AgainstDummies();
        using var bar = BarOf(fight.Battle.AllBattlers);
        var icon = (type is None or SlideLeftToFillGapsNextRound ? bar.NextRoundIcons : bar.CurrentRoundIcons)[slot];
        int frames = 0, arrivals = 0;
        var slide = bar.Slide(type, icon, icon.Owner, () => arrivals++);
        for (; !slide.IsDone; frames++)
            slide.Update();
        slide.Update();
        Assert.Equal((x, y, 1), ((int)icon.Position.X, (int)icon.Position.Y, arrivals));
        Assert.Equal(seconds, frames * GameRun.FRAME, tolerance: 1.5 * GameRun.FRAME);
    }

    [Fact]
    public void A_slide_whose_icon_is_gone_ends_at_once_so_that_the_round_goes_on()
    {
        using var fight = new Fight().AgainstDummies();
        using var bar = BarOf(fight.Battle.AllBattlers);
        bool arrived = false;
        var slide = bar.Slide(SlideDownAndFadeOut, bar.CurrentRoundIcons[^1], null, () => arrived = true);
        bar.ShowCurrentRound([fight.Duvo]);
        slide.Update();
        Assert.True(arrived && slide.IsDone);
    }

    [Theory]
    [InlineData(AspectRatio.Ratio4x3)]
    [InlineData(AspectRatio.Ratio16x9)]
    public void A_crowd_moves_up_so_that_each_round_keeps_to_its_part_of_the_bar(AspectRatio ratio)
    {
        using var fight = new Fight();
        CustomSettings.ForcedAspectRatio = ratio;
        fight.Game.Frames(5);
        fight.AgainstDummies(14);
        using var bar = BarOf(fight.Battle.AllBattlers);
        int[] now = Places(bar.CurrentRoundIcons), next = Places(bar.NextRoundIcons);
        Assert.Equal([18, 18], [now.Distinct().Count(), next.Distinct().Count()]);
        Assert.InRange(now[^1] + 18, now[0], GameScreen.MinScreenX + 210);
        Assert.InRange(next[0], GameScreen.MinScreenX + 220, next[^1]);
        Assert.InRange(next[^1] + 18, next[0], GameScreen.MaxScreenX);

        static int[] Places(IEnumerable<TurnOrderIcon> icons) => [.. icons.Select(static icon => (int)icon.Position.X)];
    }

    private static TurnOrderBar BarOf(List<Battler> round)
    {
        var bar = new TurnOrderBar();
        bar.ShowCurrentRound(round);
        bar.ShowNextRound(round, round);
        return bar;
    }
}
