namespace Quillmere;

/// <summary>Which of the player's volume sliders a channel follows.</summary>
public enum VolumeLevel
{
    Music,
    SoundEffects,
    Ambient,
}

/// <summary>One channel. It knows how loud it is by itself, so that a moved slider is heard at once, also during a fade.</summary>
public sealed class AdjustableAudioSource(Voice output)
{
    /// <summary>Names what plays now: a channel that starts another sound gets another one.</summary>
    public Guid Id { get; private set; }

    public Voice Output { get; } = output;

    public VolumeLevel Level { get; set; }

    /// <summary>From 0 to 1, before the volume levels.</summary>
    public float OriginalVolumeLevel { get; set; }

    /// <summary>How much of the volume a fade leaves.</summary>
    public float FadeShare { get; set; } = 1;

    /// <summary>The frame in which it last began a sound.</summary>
    public int BeganIn { get; set; }

    /// <summary>What the channel was last asked to play.</summary>
    public Sound Request { get; private set; } = new();

    public bool Plays(string name) => Output.IsPlaying && Request.name == name;

    /// <summary>Missing clips play as silence.</summary>
    public void SetAudioClip(string folder, Sound request)
    {
        Request = request;
        Output.Clip = ResourceUtility.Load<SoundClip>(folder + "/" + request.name);
        Output.Pitch = request.tempo / 100f;
    }

    public void Start()
    {
        // Not from the game's dice: how long a sound lasts is up to the sound device, and no battle may hang on that.
        Id = Guid.NewGuid();
        Output.Play();
    }

    public void Stop() => Output.Stop();
}
