namespace Quillmere.Engine;

/// <summary>Sums all voices. The sound device asks it for samples from a thread of its own.</summary>
public static class Mixer
{
    // The rate of nearly all recordings: played at their own pitch they pass through untouched.
    public const int RATE = 44100;

    private static readonly Lock _lock = new();
    private static readonly List<Playback> _voices = [];

    /// <summary>A voice has begun a clip.</summary>
    public static event Action<Voice>? Started;

    /// <summary>Fills the buffer with interleaved stereo.</summary>
    /// <param name="mayWait">A device in need of samples can't wait for a clip that is still being opened: it then begins a moment later.</param>
    public static void Mix(Span<float> stereo, bool mayWait = true)
    {
        stereo.Clear();
        lock (_lock)
            foreach (var voice in _voices)
                voice.MixInto(stereo, mayWait);
        foreach (ref float sample in stereo)
            sample = Soften(sample);
    }

    /// <summary>Lets all voices play on where nobody can hear them, so that sounds still end. Costs next to nothing.</summary>
    public static void Skip(double seconds)
    {
        lock (_lock)
            foreach (var voice in _voices)
                voice.Skip(seconds);
    }

    internal static void Add(Playback voice)
    {
        lock (_lock)
            _voices.Add(voice);
    }

    internal static void Remove(Playback voice)
    {
        lock (_lock)
            _voices.Remove(voice);
    }

    internal static void Tell(Voice voice) => Started?.Invoke(voice);

    // Many loud sounds at once bend instead of breaking; up to four fifths nothing changes.
    private static float Soften(float sample)
    {
        float size = MathF.Abs(sample);
        if (size <= 0.8f)
            return sample;
        return MathF.CopySign(0.8f + 0.2f * MathF.Tanh((size - 0.8f) / 0.2f), sample);
    }
}
