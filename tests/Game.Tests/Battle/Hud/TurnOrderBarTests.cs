/*
 * Checks the bar that shows who acts in this round and in the next. One test watches the bar of a
 * running battle frame by frame while heroes fall or lose their turns. The others build a bar of
 * their own with BarOf and move single icons through Slide, or read where a crowd has been placed.
 * A slide built this way advances by the calls to Update in the test, which is how its duration
 * can be counted in frames.
 */
using static Quillmere.Tests.Battle.RoundNumbers;
using static Quillmere.TurnAnimationType;

namespace Quillmere.Tests.Battle;

public sealed class TurnOrderBarTests
{
    // What happens in Aldric's turn, the first of the round, and whose faces fade.
    private static readonly (string What, Action<Fight> Deed, string Faded)[] FALLS =
    [
        ("Corin falls", static fight => fight.Fell([fight.Corin]), "C"),
        ("Mira, the last, falls", static fight => fight.Fell([fight.Mira]), "M"),
        ("two fall", static fight => fight.Fell([fight.Corin, fight.Duvo]), "CD"),
        ("two fall, one after the other", static fight => { fight.Fell([fight.Duvo]).Game.Frames(30); fight.Fell([fight.Corin]); }, "CD"),
        ("Duvo is dazed, and Corin falls", static fight => { fight.Duvo.Daze(); fight.Fell([fight.Corin]); }, "C"),
        ("Duvo falls, and Corin is dazed", static fight => fight.Fell([fight.Duvo]).Corin.Daze(), "D"),
        ("two are dazed", static fight => { fight.Corin.Daze(); fight.Duvo.Daze(); }, ""),
        ("Duvo is stunned, and Corin falls", static fight => { CommonEffects.STUN.For(2).Apply(fight.Aldric, fight.Duvo); fight.Fell([fight.Corin]); }, "C"),
        ("Corin falls, and the foe gets help", static fight => fight.Fell([fight.Corin]).Battle.AddEnemy(Fight.MOTH, isSummon: true), "C"),
        ("Corin falls, and gets up", static fight => fight.Fell([fight.Corin]).Corin.Heal(1, canRevive: true), "C"),
        ("Corin falls when the round is over", static fight => fight.Until(() => fight.Battle.TurnQueue.IsCurrentRoundOver).Fell([fight.Corin]), "C"),
    ];

    [Fact]
    public void Whoever_falls_fades_from_the_bar_and_all_others_keep_a_place_of_their_own()
    {
        using var fight = Spar([ALDRIC, CORIN, MIRA]);
        foreach (var (what, deed, fallen) in FALLS)
        {
            // Each case meets new dummies within the same fight, and its deed is done at the
            // moment when Aldric's turn has come.
            deed(fight.AgainstEquals().UntilTurnOf(fight.Aldric));
            SortedSet<string> faded = [], covered = [];
            // Two faces may cover each other for a few frames only, so the bar is examined after
            // each frame and the findings are gathered.
            for (int frame = 0; frame < 90; frame++)
            {
                fight.Game.Frames();
                Sprite[] faces = [.. World.Find("Turn Order Icons")!.Children.OfType<Sprite>().Where(static face => face.ActiveInWorld)];
                faded.UnionWith(faces.Where(IsFading).Select(Initial));
                // Fading faces are taken out before the places are compared, since others may
                // slide over somebody who is leaving.
                faces = [.. faces.Where(face => !IsFading(face))];
                covered.UnionWith(faces.Where(face => faces.Any(other => other != face && IsOver(other, face))).Select(Initial));
            }
            // The sets are sorted and hold each initial once. Duvo falling before Corin therefore
            // still gives "CD". The name of the case stands on both sides so that a failure tells
            // which one it was.
            Assert.Equal((what, fallen, ""), (what, string.Concat(faded), string.Concat(covered)));
        }

        static bool IsFading(Sprite face) => face.Color.A < 0.9f;

        // Centers less than 4 pixels apart count as covering.
        static bool IsOver(Sprite other, Sprite face) => Vector3.Distance(other.Position, face.Position) * SpriteUtility.PIXELS_PER_UNIT < 4;

        // A face knows nothing of its battler here, so it is traced back by the area of its
        // picture. First throws if nobody has that picture.
        string Initial(Sprite face) =>
            fight.Battle.Players.Concat<Battler>(fight.Battle.Enemies).First(battler => battler.TurnIconRect == face.Cell!.Area).Name[..1];
    }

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
        // The slot counts within one row, and the type decides which: the two named here move
        // icons of the next round, all others those of the current one.
        var icon = (type is None or SlideLeftToFillGapsNextRound ? bar.NextRoundIcons : bar.CurrentRoundIcons)[slot];
        int frames = 0, arrivals = 0;
        var slide = bar.Slide(type, icon, icon.Owner, () => arrivals++);
        for (; !slide.IsDone; frames++)
            slide.Update();
        // One update too many, on purpose: a slide that is done must not report its arrival again.
        slide.Update();
        // The casts cut off fractions towards zero, so -22.9 would still pass as -22.
        Assert.Equal((x, y, 1), ((int)icon.Position.X, (int)icon.Position.Y, arrivals));
        Assert.Equal(seconds, frames * GameRun.FRAME, tolerance: 1.5 * GameRun.FRAME);
    }

    [Fact]
    public void A_slide_whose_icon_is_gone_ends_at_once_so_that_the_round_goes_on()
    {
        using var fight = new Fight().AgainstDummies();
        using var bar = BarOf(fight.Battle.AllBattlers);
        bool arrived = false;
        var slide = bar.Slide(SlideDownAndFadeOut, bar.CurrentRoundIcons[0], null, () => arrived = true);
        // Showing another round replaces the icons, and with them the one that the slide still
        // holds.
        bar.ShowCurrentRound([fight.Duvo]);
        slide.Update();
        // A single update must both report and end the slide. Whoever waits for the arrival would
        // otherwise wait forever.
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
        // The four heroes and 14 dummies make 18 battlers, and no two may share a place within a
        // row.
        Assert.Equal([18, 18], [now.Distinct().Count(), next.Distinct().Count()]);
        // The current round must end by 210 pixels from the left edge and the next may begin at
        // 220, so the rows stay at least 10 apart. The lower bounds also make sure that each row
        // runs from left to right.
        Assert.InRange(now[^1] + 18, now[0], GameScreen.MinScreenX + 210);
        Assert.InRange(next[0], GameScreen.MinScreenX + 220, next[^1]);
        Assert.InRange(next[^1] + 18, next[0], GameScreen.MaxScreenX);

        static int[] Places(IEnumerable<TurnOrderIcon> icons) => [.. icons.Select(static icon => (int)icon.Position.X)];
    }

    /// <summary>
    /// Puts the same battlers into both rows, so each has an icon in either. The caller has to
    /// dispose of the bar.
    /// </summary>
    private static TurnOrderBar BarOf(List<Battler> round)
    {
        var bar = new TurnOrderBar();
        bar.ShowCurrentRound(round);
        bar.ShowNextRound(round, round);
        return bar;
    }
}
