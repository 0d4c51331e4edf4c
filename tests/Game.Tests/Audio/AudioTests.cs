/*
 * Checks what AudioInterface does with sounds, music and ambient loops by looking at the voices
 * that the Mixer starts. The constructor brings the static audio state back to silence and full
 * volume, and from then on each started Voice is added to _voices in order. The tests let time
 * pass through GameRun, and _game.Sounds keeps the names of what was started. Dispose takes the
 * handler off again, because a static event would otherwise hold on to this object. The last test
 * leaves the mixer aside and reads the loop files themselves.
 */
namespace Quillmere.Tests;

public sealed class AudioTests : IDisposable
{
    private const string FIRST = "Midnight", SECOND = "Cross And Tired";

    private readonly GameRun _game = GameRun.FromTitle();
    private readonly List<Voice> _voices = [];

    public AudioTests()
    {
        AudioInterface.StopMusic();
        // The levels are static and one test here sets the music to 50, so they must be 100 again
        // before the next one compares volumes.
        AudioInterface.OverallVolumeLevel = AudioInterface.MusicVolumeLevel = AudioInterface.SoundEffectsVolumeLevel = AudioInterface.AmbientVolumeLevel = 100;
        // What starts during these two frames is forgotten, and the handler is added only
        // afterwards, so _voices[0] is the first voice of the test itself.
        _game.Frames(2).Sounds.Clear();
        Mixer.Started += _voices.Add;
    }

    private static Voice Music => AudioInterface.BgmAudioSource.Output;

    public void Dispose()
    {
        // This makes a new delegate, but it equals the added one by target and method, so the
        // removal works.
        Mixer.Started -= _voices.Add;
        _game.Dispose();
    }

    /// <summary>
    /// Volume falls with the distance from the middle, 1 - |balance - 50| / 100: 25 gives 0.75 and
    /// 99 gives 0.51. Pan is still 0 at 99 and jumps to 1 at 100.
    /// </summary>
    [Theory]
    [InlineData(0, -1, 0.5f)]
    [InlineData(25, 0, 0.75f)]
    [InlineData(50, 0, 1)]
    [InlineData(99, 0, 0.51f)]
    [InlineData(100, 1, 0.5f)]
    public void Only_the_outermost_balance_is_heard_on_one_side(int balance, float pan, float volume)
    {
        AudioInterface.PlaySound("door", 100, 150, balance);
        Assert.Equal((pan, volume, 1.5f), (_voices[0].Pan, _voices[0].Volume, _voices[0].Pitch));
    }

    [Fact]
    public void Eight_times_the_same_sound_are_enough()
    {
        var last = Guid.Empty;
        for (int i = 0; i < 8; i++)
        {
            last = AudioInterface.PlaySound("healing");
            // Without a frame in between, the plays would count as one sound and never reach the
            // limit.
            _game.Frames(1);
        }
        // The limit goes by name: the ninth "healing" is refused with Guid.Empty while "door"
        // still gets an id.
        Assert.Equal(Guid.Empty, AudioInterface.PlaySound("healing"));
        Assert.NotEqual(Guid.Empty, AudioInterface.PlaySound("door"));

        AudioInterface.StopSpecificSound(last);
        Assert.NotEqual(Guid.Empty, AudioInterface.PlaySound("healing"));
    }

    /// <summary>Together they would be four times as loud.</summary>
    [Fact]
    public void Equal_sounds_of_one_moment_are_heard_once()
    {
        var first = AudioInterface.PlaySound("Flash2", 40);
        Assert.Equal(first, AudioInterface.PlaySound("Flash2", 70));
        Assert.Equal(first, AudioInterface.PlaySound("Flash2", 70));
        // Pitch makes a sound a different one, volume does not: the louder request only lifted the
        // first voice from 0.4 to 0.7.
        Assert.NotEqual(first, AudioInterface.PlaySound("Flash2", 70, 150));
        Assert.Equal((2, 0.7f), (_voices.Count, _voices[0].Volume));
    }

    /// <summary>A scene may begin there that wants silence, or other music.</summary>
    [Fact]
    public void Music_of_a_map_begins_only_when_nobody_objects()
    {
        AudioInterface.PlayOrStopMusicSoon(new Music { name = FIRST });
        _game.Seconds(0.3);
        // The request is still waiting after 0.3 seconds, and a fade with this flag set to false
        // drops it.
        AudioInterface.FadeMusic(1000, playPendingMusicAfterFade: false);
        _game.Seconds(2);
        Assert.Empty(_game.Sounds);

        AudioInterface.PlayOrStopMusicSoon(new Music { name = FIRST });
        // Music that is wanted at once replaces the music that waits. Asking later for SECOND,
        // which plays already, does not start it again.
        AudioInterface.PlayOrStopMusic(new Music { name = SECOND });
        _game.Seconds(2);
        AudioInterface.PlayOrStopMusicSoon(new Music { name = SECOND });
        _game.Seconds(2);
        Assert.Equal([SECOND], _game.Sounds);
        Assert.Equal(1, Music.Volume);
    }

    [Fact]
    public void Music_waits_for_the_end_of_a_fade_and_goes_on_when_it_is_asked_for_again()
    {
        AudioInterface.PlayMusic(FIRST, 80, 100, 0, loop: true);
        // The same track asked for again keeps its volume, so 0.8 stays and 0.2 is ignored.
        AudioInterface.PlayMusic(FIRST, 20, 100, 0, loop: true);
        Assert.Equal(0.8f, Music.Volume, 3);

        AudioInterface.FadeMusic(1000, false);
        AudioInterface.PlayMusic(SECOND, 100, 100, 1000, loop: false);
        _game.Seconds(0.5);
        // Half of the fade from 0.8 is over, which leaves 0.4. The level of 50 then halves that at
        // once.
        Assert.Equal(0.4f, Music.Volume, 0.02f);
        AudioInterface.MusicVolumeLevel = 50;
        Assert.Equal(0.2f, Music.Volume, 0.02f);
        _game.Seconds(1);
        Assert.Equal((SECOND, true), (Music.Clip!.Name, Music.Loop));
        // One second went into fading FIRST out, and SECOND is half a second into its own 1000 ms:
        // 0.5 times the level of 0.5 is 0.25.
        Assert.Equal(0.25f, Music.Volume, 0.02f);
        Assert.Equal([FIRST, SECOND], _game.Sounds);
    }

    [Fact]
    public void A_battle_gives_back_the_music_and_the_ambient_loop_of_the_map()
    {
        AudioInterface.PlayMusic(FIRST, 80, 100, 0, loop: true);
        AudioInterface.PlaySound("ambience_cave", 60);

        AudioInterface.PauseAllAmbient();
        // Both caches take what is current, so they must be filled before the fade and the
        // battle's music change it.
        AudioInterface.CacheCurrentAmbient();
        AudioInterface.CacheCurrentMusic();
        AudioInterface.FadeAmbient(1000);
        AudioInterface.PlayMusic(SECOND, 100, 100, 0, loop: true);
        _game.Seconds(2).Sounds.Clear();

        AudioInterface.RestoreCachedMusic(1000);
        AudioInterface.RestoreCachedAmbient();
        _game.Seconds(2);
        Assert.Equal(["ambience_cave", FIRST], _game.Sounds);
        Assert.Equal(0.8f, Music.Volume, 3);
        // The loop starts before the music although it is asked for later, so it is the last voice
        // but one.
        Assert.Equal((0.6f, true), (_voices[^2].Volume, _voices[^2].Loop));
    }

    [Fact]
    public void One_ambient_loop_takes_the_place_of_the_other()
    {
        AudioInterface.PlaySound("ambience_cave", 60);
        AudioInterface.PlaySound("ambience_cave", 90);
        Assert.Equal(0.9f, _voices.Single().Volume, 3);

        AudioInterface.PlaySound("ambience_forest");
        // The same Voice is reported twice, because the new loop takes over the voice of the old
        // one.
        Assert.Same(_voices[0], _voices[1]);
        Assert.Equal("ambience_forest", _voices[0].Clip!.Name);
    }

    /// <summary>The decoder loses a moment when it goes back to the beginning of some files.</summary>
    [Fact]
    public void Every_loop_begins_again_as_it_began()
    {
        string assets = Path.Combine(AppContext.BaseDirectory, "../../../../../assets");
        foreach (string loop in Directory.GetFiles(Path.Combine(assets, "Music")).Concat(Directory.GetFiles(Path.Combine(assets, "Sound"), "ambience_*")))
        {
            using var reader = new NVorbis.VorbisReader(loop);
            float[] first = new float[8000], again = new float[8000];
            reader.ReadSamples(first, 0, first.Length);
            reader.SeekTo(0);
            reader.ReadSamples(again, 0, again.Length);
            Assert.True(first.AsSpan().SequenceEqual(again), $"{Path.GetFileName(loop)} stumbles when it loops");
        }
    }
}
