namespace Quillmere;

/// <summary>
/// One piece of music, one ambient loop and as many sound effects as needed. Music that is asked for while
/// other music fades out waits until that has ended.
/// </summary>
public static class AudioInterface
{
    public const string MUSIC_FOLDER = "Music";
    public const string SOUND_FOLDER = "Sound";

    private const int MAX_INSTANCES_OF_SAME_SOUND_ALLOWED = 8;
    private const int CENTRE = 50;
    private const int CHANGE_MILLISECONDS = 600;

    private static readonly List<AdjustableAudioSource> _audioSources = [];
    private static readonly List<AdjustableAudioSource> _ambientAudioSources = [];
    private static readonly int[] _levels = new int[3];

    private static int _overallVolumeLevel;
    private static Node? _parentAudioSource;
    private static AdjustableAudioSource? _bgmAudioSource;
    private static VolumeFade _ambientFade, _soundsFade, _musicFade;
    private static Music? _musicToPlayAfterFade;
    private static Music? _cachedMusic;
    private static Sound? _cachedAmbient;
    private static int _frame;

    // The last one asked for, even if it still waits.
    private static Music _currentMusic = new();

    public static int OverallVolumeLevel
    {
        get => _overallVolumeLevel;
        set
        {
            _overallVolumeLevel = value;
            ApplyVolumes();
        }
    }

    public static int MusicVolumeLevel { get => _levels[(int)VolumeLevel.Music]; set => SetLevel(VolumeLevel.Music, value); }

    public static int SoundEffectsVolumeLevel { get => _levels[(int)VolumeLevel.SoundEffects]; set => SetLevel(VolumeLevel.SoundEffects, value); }

    public static int AmbientVolumeLevel { get => _levels[(int)VolumeLevel.Ambient]; set => SetLevel(VolumeLevel.Ambient, value); }

    public static AdjustableAudioSource BgmAudioSource =>
        _bgmAudioSource ??= new AdjustableAudioSource(new Voice("Music", World.Find("GameManager"))) { Level = VolumeLevel.Music };

    public static Guid PlaySound(Sound sound) => PlaySound(sound.name, sound.volume, sound.tempo, sound.balance);

    /// <summary>Plays an effect, or lets an ambient loop take the place of the one before it.</summary>
    /// <param name="stereoPan">0 left, 50 both, 100 right.</param>
    /// <returns>What <see cref="StopSpecificSound"/> wants to hear. Empty when nothing was started.</returns>
    public static Guid PlaySound(string name, int volume = 100, int tempo = 100, int stereoPan = CENTRE)
    {
        if (string.IsNullOrEmpty(name))
            return Guid.Empty;
        var request = new Sound { name = name, volume = volume, tempo = tempo, balance = stereoPan };
        return AudioTracks.IsAmbientTrack(name) ? PlayAmbient(request) : PlayEffect(request);
    }

    public static void StopSpecificSound(Guid instanceId)
    {
        foreach (var source in _audioSources)
            if (source.Id == instanceId)
                source.Stop();
    }

    public static void StopAllSounds()
    {
        foreach (var source in _audioSources)
            source.Stop();
    }

    public static void PauseAllAmbient()
    {
        foreach (var source in _ambientAudioSources)
            source.Output.Pause();
    }

    public static void ResumeAllAmbient()
    {
        foreach (var source in _ambientAudioSources)
            source.Output.Play();
    }

    public static void StopAllAmbient()
    {
        foreach (var source in _ambientAudioSources)
            source.Stop();
    }

    /// <summary>Maps and scripts let what plays fade away before theirs begins. They may also ask for silence.</summary>
    public static void PlayOrStopMusic(Music music)
    {
        if (music.name == Music.OFF)
        {
            // In a battle it is meant for the map as well.
            _cachedMusic = null;
            StopMusic();
            return;
        }
        if (BgmAudioSource.Output.IsPlaying)
            MakeRoomFor(music);
        PlayMusic(music);
    }

    /// <summary>Also after silence the music waits a moment. A scene that begins just then may want none, or other music.</summary>
    public static void PlayOrStopMusicSoon(Music music)
    {
        if (music.name != Music.OFF)
            MakeRoomFor(music);
        PlayOrStopMusic(music);
    }

    public static void PlayMusic(Music music) => PlayMusic(music.name, music.volume, music.tempo, music.fadein, true);

    /// <summary>Music that plays already goes on as it is. While music fades out, the new one waits, and will loop whatever was asked.</summary>
    public static void PlayMusic(string name, int volume, int tempo, int fadeInMilliseconds, bool loop)
    {
        _currentMusic = new Music { name = name, volume = volume, tempo = tempo, fadein = fadeInMilliseconds };
        if (_musicFade.GoesOut)
        {
            _musicToPlayAfterFade = _currentMusic;
            return;
        }
        var source = BgmAudioSource;
        if (source.Plays(name))
            return;
        _musicFade = fadeInMilliseconds > 0 ? VolumeFade.In(fadeInMilliseconds) : default;
        source.OriginalVolumeLevel = volume / 100f;
        source.FadeShare = fadeInMilliseconds > 0 ? 0 : 1;
        source.SetAudioClip(MUSIC_FOLDER, new Sound { name = name, volume = volume, tempo = tempo });
        source.Output.Loop = loop;
        ApplyVolume(source);
        source.Start();
    }

    /// <summary>Silence is then what a battle comes back to.</summary>
    public static void StopMusic()
    {
        _musicFade = default;
        _musicToPlayAfterFade = null;
        BgmAudioSource.Output.Clip = null;
        _currentMusic = new Music();
    }

    /// <summary>Lets the music end at its end.</summary>
    public static void DoNotLoopCurrentSong() => BgmAudioSource.Output.Loop = false;

    public static void FadeMusic(int milliseconds, bool playPendingMusicAfterFade)
    {
        if (!playPendingMusicAfterFade)
            _musicToPlayAfterFade = null;
        _musicFade = FadeOut(BgmAudioSource, milliseconds);
    }

    public static void FadeThenPlayMusic(int fadeMilliseconds, Music? music)
    {
        if (music == null || music.name == _currentMusic.name)
            return;
        FadeMusic(fadeMilliseconds, false);
        PlayMusic(music);
    }

    public static void FadeAmbient(int fadeMilliseconds)
    {
        foreach (var source in _ambientAudioSources)
            _ambientFade = FadeOut(source, fadeMilliseconds);
    }

    public static void FadeSounds(int fadeMilliseconds)
    {
        foreach (var source in _audioSources)
            if (source.Output.IsPlaying)
                _soundsFade = VolumeFade.Out(1, fadeMilliseconds);
    }

    /// <summary>Keeps the map's music in mind while a battle has its own.</summary>
    public static void CacheCurrentMusic() =>
        _cachedMusic = new Music { name = _currentMusic.name, volume = _currentMusic.volume, tempo = _currentMusic.tempo };

    public static void RestoreCachedMusic(int fadeMilliseconds)
    {
        if (_cachedMusic == null || _cachedMusic.name == _currentMusic.name)
            return;
        _musicToPlayAfterFade = _cachedMusic;
        _cachedMusic = null;
        FadeMusic(fadeMilliseconds, true);
    }

    /// <summary>Keeps the ambient loop in mind, also when it is paused already.</summary>
    public static void CacheCurrentAmbient()
    {
        // A lost battle never asks for its own back.
        _cachedAmbient = null;
        foreach (var source in _ambientAudioSources)
            if (source.Output.IsPlaying || source.Output.IsPaused)
                _cachedAmbient = source.Request;
    }

    public static void RestoreCachedAmbient()
    {
        if (_cachedAmbient == null)
            return;
        PlaySound(_cachedAmbient);
        _cachedAmbient = null;
    }

    /// <summary>Moves the fades on, once a frame.</summary>
    public static void Update()
    {
        float seconds = GameTime.DeltaTime;
        _frame++;
        UpdateFade(ref _ambientFade, _ambientAudioSources, seconds);
        UpdateFade(ref _soundsFade, _audioSources, seconds);
        if (_musicFade.Running)
            UpdateMusicFade(seconds);
    }

    /// <summary>Silence, and nothing kept in mind.</summary>
    internal static void StartOver()
    {
        _audioSources.Clear();
        _ambientAudioSources.Clear();
        Array.Clear(_levels);
        _overallVolumeLevel = _frame = 0;
        _parentAudioSource = null;
        _bgmAudioSource = null;
        _ambientFade = _soundsFade = _musicFade = default;
        _musicToPlayAfterFade = _cachedMusic = null;
        _cachedAmbient = null;
        _currentMusic = new Music();
        AudioTracks.StartOver();
    }

    private static Guid PlayAmbient(Sound request)
    {
        _ambientFade = default;
        var source = _ambientAudioSources.FindLast(candidate => candidate.Plays(request.name));
        bool plays = source != null;
        if (source == null)
        {
            StopAllAmbientThatPlay();
            source = FreeSource(_ambientAudioSources);
            source.Output.Loop = true;
            source.Level = VolumeLevel.Ambient;
        }
        Prepare(source, request);
        if (!plays)
            source.Start();
        return source.Id;
    }

    private static Guid PlayEffect(Sound request)
    {
        int same = 0;
        foreach (var source in _audioSources)
        {
            if (!source.Plays(request.name))
                continue;
            if (source.BeganIn == _frame && source.Request.tempo == request.tempo && source.Request.balance == request.balance)
                return PlayTogether(source, request);
            same++;
        }
        if (same >= MAX_INSTANCES_OF_SAME_SOUND_ALLOWED)
            return Guid.Empty;
        var free = FreeSource(_audioSources);
        free.Level = AudioTracks.IsMusicTrack(request.name) ? VolumeLevel.Music : VolumeLevel.SoundEffects;
        Prepare(free, request);
        free.BeganIn = _frame;
        free.Start();
        return free.Id;
    }

    // Four heroes rise to the next level at once. Wave upon wave they would be four times as loud, so one is heard for all.
    private static Guid PlayTogether(AdjustableAudioSource source, Sound request)
    {
        if (request.volume > source.Request.volume)
            Prepare(source, request);
        return source.Id;
    }

    private static void MakeRoomFor(Music music)
    {
        if (!_musicFade.GoesOut && !BgmAudioSource.Plays(music.name))
            _musicFade = VolumeFade.Out(BgmAudioSource.FadeShare, CHANGE_MILLISECONDS);
    }

    // A paused loop is not stopped: asked for again, it goes on where it was.
    private static void StopAllAmbientThatPlay()
    {
        foreach (var source in _ambientAudioSources)
            if (source.Output.IsPlaying)
                source.Stop();
    }

    private static AdjustableAudioSource FreeSource(List<AdjustableAudioSource> sources)
    {
        foreach (var source in sources)
            if (!source.Output.IsPlaying)
                return source;
        _parentAudioSource ??= World.Find("Audio Sources") ?? new Node("Audio Sources");
        var created = new AdjustableAudioSource(new Voice("Audio Source " + _audioSources.Count, _parentAudioSource));
        sources.Add(created);
        return created;
    }

    private static void Prepare(AdjustableAudioSource source, Sound request)
    {
        source.SetAudioClip(SOUND_FOLDER, request);
        // Only the outermost places are heard on one side; what lies between is softer on both.
        source.Output.Pan = (request.balance - CENTRE) / CENTRE;
        source.OriginalVolumeLevel = (int)((1 - Math.Abs(request.balance - CENTRE) / 100f) * request.volume) / 100f;
        source.FadeShare = 1;
        ApplyVolume(source);
    }

    private static VolumeFade FadeOut(AdjustableAudioSource source, int milliseconds) =>
        VolumeFade.Out(source.FadeShare, source.Output.IsPlaying ? milliseconds : 0);

    private static void UpdateFade(ref VolumeFade fade, List<AdjustableAudioSource> sources, float seconds)
    {
        if (!fade.Running)
            return;
        bool ends = fade.Advance(seconds);
        foreach (var source in sources)
        {
            source.FadeShare = fade.Share;
            ApplyVolume(source);
            if (ends)
                source.Stop();
        }
    }

    private static void UpdateMusicFade(float seconds)
    {
        bool goesOut = _musicFade.GoesOut;
        bool ends = _musicFade.Advance(seconds);
        BgmAudioSource.FadeShare = _musicFade.Share;
        ApplyVolume(BgmAudioSource);
        if (!ends || !goesOut)
            return;
        var next = _musicToPlayAfterFade;
        StopMusic();
        if (next != null)
            PlayMusic(next);
    }

    private static void SetLevel(VolumeLevel level, int value)
    {
        _levels[(int)level] = value;
        ApplyVolumes();
    }

    private static void ApplyVolumes()
    {
        ApplyVolume(BgmAudioSource);
        foreach (var source in _audioSources)
            ApplyVolume(source);
        foreach (var source in _ambientAudioSources)
            ApplyVolume(source);
    }

    private static void ApplyVolume(AdjustableAudioSource source) =>
        source.Output.Volume = source.OriginalVolumeLevel * source.FadeShare * (_levels[(int)source.Level] / 100f) * (_overallVolumeLevel / 100f);
}
