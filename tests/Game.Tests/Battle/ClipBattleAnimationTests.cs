/*
 * Follows battle clips through their life, from the delay to IsDone. Play lets the game run one
 * frame and then updates the clips, so a clip advances only while it is passed in. The counts of
 * frames add up over the calls: the prompt clip ends between frames 30 and 60, the delayed one
 * between 60 and 85.
 */
using System.Numerics;

namespace Quillmere.Tests;

public sealed class ClipBattleAnimationTests
{
    private static readonly Vector2 _target = new(80, 120);

    [Theory]
    [InlineData(BattleAnimations.Ice)]
    [InlineData(BattleAnimations.Earth)]
    [InlineData(BattleAnimations.Fire)]
    [InlineData(BattleAnimations.Thunder)]
    public void A_clip_waits_plays_once_and_stays_done_when_the_next_takes_its_place(BattleAnimations element)
    {
        using var game = GameRun.FromTitle();
        var (prompt, late) = (Clip(element), Clip(element, delay: 300));

        Play(game, 30, prompt, late);
        Assert.False(prompt.IsDone);
        Play(game, 30, prompt, late);
        Assert.Equal((true, false), (prompt.IsDone, late.IsDone));

        // Made after the others have started, for the same element and place; they must still be
        // done when it plays.
        var next = Clip(element);
        Play(game, 25, prompt, late, next);
        Assert.Equal((true, true, false), (prompt.IsDone, late.IsDone, next.IsDone));

        // It is not finished yet, so IsDone can only come from Dispose.
        next.Dispose();
        Assert.True(next.IsDone);
        Assert.DoesNotContain(game.Logged, line => line.Contains("Failed to load"));
    }

    private static ClipBattleAnimation Clip(BattleAnimations element, int delay = 0) => new(element, _target, 44, 44, delay);

    private static void Play(GameRun game, int frames, params ClipBattleAnimation[] clips)
    {
        for (int frame = 0; frame < frames; frame++)
        {
            game.Frames();
            Array.ForEach(clips, clip => clip.Update());
        }
    }
}
