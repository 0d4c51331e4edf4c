namespace Quillmere.Engine;

/// <summary>Plays one clip at a time. Everything but the clip may change while it sounds.</summary>
public sealed class Voice : Node
{
    private readonly Playback _playback = new();

    public Voice(string name = "", Node? parent = null) : base(name, parent) => Mixer.Add(_playback);

    public SoundClip? Clip
    {
        get;
        set
        {
            if (field == value)
                return;
            Stop();
            field = value;
        }
    }

    /// <summary>From 0 to 1.</summary>
    public float Volume
    {
        get => _playback.Volume;
        set => _playback.Volume = Math.Clamp(value, 0, 1);
    }

    /// <summary>Speed and pitch together; 1 is as recorded.</summary>
    public float Pitch
    {
        get => _playback.Pitch;
        set => _playback.Pitch = Math.Clamp(value, 0.01f, 16);
    }

    /// <summary>-1 left, 0 both, 1 right.</summary>
    public float Pan
    {
        get => _playback.Pan;
        set => _playback.Pan = Math.Clamp(value, -1, 1);
    }

    public bool Loop
    {
        get => _playback.Loop;
        set => _playback.Loop = value;
    }

    /// <summary>False when paused, stopped or at the end.</summary>
    public bool IsPlaying => _playback.State == PlaybackState.Playing;

    public bool IsPaused => _playback.State == PlaybackState.Paused;

    /// <summary>Goes on after a pause, otherwise starts from the beginning. Without a clip it does nothing.</summary>
    public void Play()
    {
        if (!Exists || Clip == null)
            return;
        if (_playback.State == PlaybackState.Paused)
            _playback.Resume();
        else
        {
            _playback.Start(Clip);
            Mixer.Tell(this);
        }
    }

    public void Pause() => _playback.Pause();

    public void Stop() => _playback.Stop();

    private protected override void OnDestroyed()
    {
        _playback.Stop();
        Mixer.Remove(_playback);
    }
}
