/*
 * Pulls samples straight out of the mixer, without a sound device, and checks them one by one.
 * Most tests set up the one voice through Play and then call Hear, which moves the sound on by
 * exactly as many frames as it returns. The clips are made so that their samples give the answer:
 * a steady value shows any change of loudness, a rising one the place in the clip. Dispose resets
 * the host, since voices sound in a shared mixer.
 */
namespace Quillmere.Engine.Tests;

public sealed class SoundTests : IDisposable
{
    private const int FRAMES = 300;

    // A tone whose 480 frames hold exactly ten waves, so that it joins on to itself.
    private const int TONE_FRAMES = 480;

    /// <summary>
    /// A hundredth of a second, the time that fading out or rising takes.
    /// </summary>
    private const int FADE_FRAMES = Mixer.RATE / 100;

    private readonly Voice _voice = new("voice");

    public void Dispose() => Host.Reset();

    [Theory]
    [InlineData(1)]
    [InlineData(0.7f)]
    [InlineData(2)]
    public void A_loop_joins_without_a_seam_at_any_pitch(float pitch)
    {
        Play(Tone(), pitch: pitch, loop: true);
        // The steepest step of a sine is its amplitude times the angle per frame: 0.5 * 2π / 48 is
        // about 0.065 at pitch 1 and twice that at pitch 2. A bad seam would jump further. One
        // percent is left for rounding.
        float steepest = MathF.Tau / 48 * pitch * 0.5f;

        float last = 0;
        foreach (float sample in Hear(TONE_FRAMES * 5))
        {
            Assert.InRange(Math.Abs(sample - last), 0, steepest * 1.01f);
            last = sample;
        }
        Assert.True(_voice.IsPlaying);
    }

    [Theory]
    [InlineData(1, TONE_FRAMES)]
    [InlineData(2, TONE_FRAMES / 2)]
    [InlineData(0.5f, TONE_FRAMES * 2)]
    public void A_sound_ends_by_itself_the_sooner_the_higher_its_pitch(float pitch, int length)
    {
        Play(Tone(), pitch: pitch);
        // Pitch 2 uses up the 480 frames in 240. The voice must still play four frames before that
        // and be finished four frames after.
        Hear(length - 4);
        Assert.True(_voice.IsPlaying);
        Hear(8);
        Assert.False(_voice.IsPlaying);
        Assert.All(Hear(FRAMES), sample => Assert.Equal(0, sample));
    }

    [Fact]
    public void A_paused_sound_goes_on_where_it_was_and_a_stopped_one_starts_anew()
    {
        Play(Rising());
        float before = Hear(100)[^1];
        _voice.Pause();
        Assert.False(_voice.IsPlaying);
        // The pause takes effect after a fade, so these frames are heard out before silence is
        // demanded.
        Hear(FADE_FRAMES);
        Assert.All(Hear(FRAMES), sample => Assert.Equal(0, sample));

        _voice.Play();
        Assert.InRange(Hear(FRAMES)[^1], before, before + 0.002f * (FADE_FRAMES + FRAMES));

        _voice.Stop();
        Hear(FADE_FRAMES);
        _voice.Play();
        Assert.Equal(0, Hear(1)[0]);
    }

    /// <summary>Each of them could be heard as a click.</summary>
    [Fact]
    public void Whatever_breaks_off_fades_and_whatever_goes_on_rises()
    {
        // Constant, so that any difference between two samples comes from fading.
        var steady = new SoundClip("steady", Enumerable.Repeat(0.5f, 48000).ToArray(), 1, Mixer.RATE);
        Action[] changes =
        [
            () => Play(steady, loop: true),
            _voice.Pause,
            _voice.Play,
            _voice.Stop,
            () => Play(steady, loop: true),
            () => Play(new SoundClip("another", [0, 0], 1, Mixer.RATE)),
        ];
        // Kept from one change to the next, so that the step across the change is measured as
        // well. Going from 0 to 0.5 in an even line over the fade is the steepest allowed.
        float last = 0;
        foreach (var change in changes)
        {
            change();
            foreach (float sample in Hear(FADE_FRAMES * 2))
            {
                Assert.InRange(Math.Abs(sample - last), 0, 0.5f / FADE_FRAMES * 1.01f);
                last = sample;
            }
        }
        Assert.Equal(0, last);
    }

    [Theory]
    [InlineData(0, 0.5f, 0.5f)]
    [InlineData(-1, 0.5f, 0)]
    [InlineData(1, 0, 0.5f)]
    public void Pan_silences_the_other_side_only(float pan, float left, float right)
    {
        Play(new SoundClip("steady", Enumerable.Repeat(0.5f, 1000).ToArray(), 1, Mixer.RATE), pan: pan);
        float[] stereo = new float[2];
        Mixer.Mix(stereo);
        // In the middle both sides keep the full 0.5 instead of sharing it. It is there from the
        // first frame: a sound that isn't looped starts at full strength, unlike the loops above.
        Assert.Equal([left, right], stereo);
    }

    [Fact]
    public void Fades_glide_and_many_loud_voices_never_break()
    {
        var loud = new SoundClip("loud", Enumerable.Repeat(0.9f, 4800).ToArray(), 1, Mixer.RATE);
        Play(loud);
        Hear(100);
        // The volume glides to its new value: no sample may rise again or fall by more than 0.01.
        _voice.Volume = 0;
        float[] fading = Hear(FRAMES);
        for (int i = 1; i < FRAMES; i++)
            Assert.InRange(fading[i - 1] - fading[i], 0, 0.01f);

        // Eight voices of 0.9 add up to 7.2, and the mixer has to hold that within 1 without
        // becoming quieter than a single voice.
        for (int i = 0; i < 8; i++)
            new Voice("another") { Clip = loud }.Play();
        Assert.All(Hear(FRAMES), sample => Assert.InRange(sample, 0.9f, 1));
    }

    [Fact]
    public void Nothing_plays_without_a_clip_or_after_the_end_of_the_voice()
    {
        _voice.Play();
        Assert.False(_voice.IsPlaying);
        Play(Tone(), loop: true);
        _voice.Destroy();
        Assert.Equal(0, Hear(10)[^1]);
        _voice.Play();
        Assert.False(_voice.IsPlaying);
    }

    [Fact]
    public void A_damaged_file_is_named_in_the_log_and_then_silent()
    {
        string file = Path.GetTempFileName();
        File.WriteAllText(file, "no sound at all");
        var lines = new List<string>();
        Log.Written += lines.Add;
        try
        {
            // Looped, so that silence and a stopped voice can't be put down to the clip's ordinary
            // end.
            Play(new SoundClip("broken", file), loop: true);
            Assert.All(Hear(FRAMES), sample => Assert.Equal(0, sample));
            Assert.False(_voice.IsPlaying);
            Assert.Contains("broken", Assert.Single(lines));
        }
        finally
        {
            // The event is static and would go on calling this list if an assertion failed before
            // the removal.
            Log.Written -= lines.Add;
            File.Delete(file);
        }
    }

    /// <summary>
    /// Sets every property on each call, so that no pitch, pan or loop is left over from an earlier
    /// one.
    /// </summary>
    private void Play(SoundClip clip, float pitch = 1, float pan = 0, bool loop = false)
    {
        (_voice.Clip, _voice.Pitch, _voice.Pan, _voice.Loop) = (clip, pitch, pan, loop);
        _voice.Play();
    }

    /// <summary>What comes out of the left speaker.</summary>
    private static float[] Hear(int frames)
    {
        float[] stereo = new float[frames * 2];
        Mixer.Mix(stereo);
        // Left and right alternate in the buffer, so the left samples have the even places.
        return [.. Enumerable.Range(0, frames).Select(frame => stereo[frame * 2])];
    }

    private static SoundClip Tone() =>
        new("tone", [.. Enumerable.Range(0, TONE_FRAMES).Select(frame => MathF.Sin(frame * MathF.Tau / 48) * 0.5f)], 1, Mixer.RATE);

    private static SoundClip Rising() => new("rising", [.. Enumerable.Range(0, 2000).Select(frame => frame * 0.0004f)], 1, Mixer.RATE);
}
