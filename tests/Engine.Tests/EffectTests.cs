/*
 * Drives particle emitters and clip animators by calling Host.Frame with chosen lengths of time,
 * so that the results don't depend on a real clock. Particles are judged by the picture that a
 * camera draws of them, clips by the sprite's cell, the callbacks of their key frames and the
 * animator's own time. Dispose resets the host, as emitters and sprites live in shared state.
 */
using System.Numerics;
using SkiaSharp;

namespace Quillmere.Engine.Tests;

public sealed class EffectTests : IDisposable
{
    private static readonly Cell _white = Texture.White.Whole;

    public void Dispose() => Host.Reset();

    [Fact]
    public void Particles_belong_to_the_world_and_run_out_after_the_end()
    {
        var camera = new Camera("camera") { Position = new Vector3(10, 7.5f, 0), PixelArea = new Rect(0, 0, 320, 240) };
        // Three particles at once and none later, each living one second and flying 8 units a
        // second to the right.
        var emitter = new ParticleEmitter("rain", null,
            new ParticleRecipe { Cells = [_white], Burst = 3, Rate = 0, Life = 1, SpeedX = 8 }) { Position = new Vector3(4, 8, 0) };
        Host.Frame(0.01);
        // A quarter of a second at speed 8 is 2 units, at 16 pixels each. The slack of 0.2 units
        // leaves room for the short first frame.
        Host.Frame(0.25);
        int x = LightAt(camera);
        Assert.InRange(x, (4 + 2) * 16, (4 + 2.2) * 16);

        // Particles in flight stay where they are when the emitter's position is set, but Shift
        // takes them along. While paused they neither move nor age, so a whole second changes
        // nothing.
        emitter.Position = Vector3.Zero;
        Assert.Equal(x, LightAt(camera));
        emitter.Shift(new Vector3(1, 0, 0));
        emitter.Pause();
        Host.Frame(1);
        Assert.Equal(x + 16, LightAt(camera));

        emitter.Play();
        // Stop ends the emission and lets the living particles finish: at 0.51 seconds of age all
        // three are there, at 1.11 none.
        emitter.Stop();
        Host.Frame(0.25);
        Assert.Equal((3, false), (emitter.Count, emitter.IsPlaying));
        Host.Frame(0.6);
        Assert.Equal(0, emitter.Count);
    }

    [Fact]
    public void A_clip_runs_while_its_switch_is_on_and_tells_what_happens()
    {
        var calls = new List<string>();
        var (sprite, animator) = Animate(new Clip("Dive",
            [new KeyFrame(_white, 0.2f, () => calls.Add("splash")), new KeyFrame(_white, 0.2f, () => calls.Add("end"))], a => a.GetBool("Dive")));
        Run(0.1, 3);
        Assert.Null(sprite.Cell);

        animator.SetBool("Dive", true);
        // Six frames last 0.6 seconds, longer than the clip's 0.4. Each callback still comes once,
        // and the last cell stays while the switch is on.
        Run(0.1, 6);
        Assert.Equal(["splash", "end"], calls);
        Assert.NotNull(sprite.Cell);

        animator.SetBool("Dive", false);
        Run(0.1, 1);
        Assert.Null(sprite.Cell);
    }

    [Fact]
    public void A_pulled_trigger_starts_anew_and_never_shows_the_old_clips_time()
    {
        // Both clips share a trigger, and the number decides which of them it starts.
        var (_, animator) = Animate(
            new Clip("Ice", [new KeyFrame(_white, 0.3f)], a => a.GetInt("Kind") == 1, Trigger: "Play"),
            new Clip("Fire", [new KeyFrame(_white, 0.3f)], a => a.GetInt("Kind") == 3, Trigger: "Play"));
        animator.SetInt("Kind", 1);
        animator.SetTrigger("Play");
        Run(0.1, 2);
        Assert.InRange(animator.NormalisedTime, 0, 0.99f);
        Run(0.1, 5);
        Assert.True(animator.NormalisedTime > 1);

        animator.SetInt("Kind", 3);
        animator.SetTrigger("Play");
        // Asked before any frame has run. A caller that waits for a time above 1 would otherwise
        // take the old clip's end for the new one's.
        Assert.Equal(0, animator.NormalisedTime);
        Run(0.1, 1);
        Assert.Equal(("Fire", 0f), (animator.Playing, animator.NormalisedTime));
    }

    /// <summary>The left edge of what can be seen.</summary>
    private static int LightAt(Camera camera)
    {
        using var picture = new SKBitmap(320, 240);
        using var canvas = new SKCanvas(picture);
        camera.Draw(canvas);
        // First throws if no column holds a white pixel, so a picture without particles fails the
        // test.
        return Enumerable.Range(0, 320).First(x => Enumerable.Range(0, 240).Any(y => picture.GetPixel(x, y) == SKColors.White));
    }

    private static (Sprite, ClipAnimator) Animate(params Clip[] clips)
    {
        var sprite = new Sprite("container");
        return (sprite, sprite.Attach(new ClipAnimator(sprite, clips)));
    }

    private static void Run(double seconds, int frames)
    {
        for (int i = 0; i < frames; i++)
            Host.Frame(seconds);
    }
}
