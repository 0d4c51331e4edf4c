using NVorbis;

namespace Quillmere.Engine;

/// <summary>A recording. Short ones are kept unpacked, long ones are unpacked while they play.</summary>
public sealed class SoundClip
{
    // Unpacking more than this at once would be felt as a missed frame.
    private const double LONGEST_KEPT_UNPACKED = 3;

    private readonly byte[]? _packed;
    private float[]? _samples;
    private int _voices;

    /// <summary>A sound made in memory, its channels interleaved.</summary>
    public SoundClip(string name, float[] samples, int channels, int rate)
    {
        Name = name;
        Channels = channels;
        Rate = rate;
        Length = samples.Length / channels / (double)rate;
        _samples = samples;
    }

    /// <exception cref="InvalidDataException">It is no Ogg Vorbis file.</exception>
    public SoundClip(string name, byte[] ogg)
    {
        Name = name;
        _packed = ogg;
        try
        {
            using var reader = Open();
            Rate = reader.SampleRate;
            Channels = reader.Channels;
            Length = reader.TotalTime.TotalSeconds;
        }
        catch (Exception problem) when (problem is not IOException)
        {
            throw new InvalidDataException("not an Ogg Vorbis sound (" + problem.Message + ")");
        }
    }

    public string Name { get; }

    /// <summary>In seconds.</summary>
    public double Length { get; }

    internal int Rate { get; }

    internal int Channels { get; }

    internal ISampleSource OpenSource()
    {
        Interlocked.Increment(ref _voices);
        if (_samples == null && Length > LONGEST_KEPT_UNPACKED)
            return new StreamedSamples(Open(), Close);
        return new KeptSamples(_samples ??= Unpack(), Channels, Close);
    }

    internal void LetGoUnlessPlaying()
    {
        if (_packed != null && Volatile.Read(ref _voices) == 0)
            _samples = null;
    }

    private void Close() => Interlocked.Decrement(ref _voices);

    private VorbisReader Open() => new(new MemoryStream(_packed!, writable: false), closeOnDispose: true);

    private float[] Unpack()
    {
        using var reader = Open();
        var samples = new float[reader.TotalSamples * reader.Channels];
        int filled = 0;
        for (int read; filled < samples.Length && (read = reader.ReadSamples(samples, filled, samples.Length - filled)) > 0;)
            filled += read;
        return samples;
    }
}

/// <summary>Interleaved samples from the start to the end, and again from the start when rewound.</summary>
internal interface ISampleSource : IDisposable
{
    /// <returns>How many samples were written; fewer than asked only at the end.</returns>
    int Read(Span<float> into);

    void Rewind();
}

internal sealed class KeptSamples(float[] samples, int channels, Action closed) : ISampleSource
{
    private int _next;

    public int Read(Span<float> into)
    {
        int count = Math.Min(into.Length, samples.Length - _next);
        count -= count % channels;
        samples.AsSpan(_next, count).CopyTo(into);
        _next += count;
        return count;
    }

    public void Rewind() => _next = 0;

    public void Dispose() => closed();
}

internal sealed class StreamedSamples(VorbisReader reader, Action closed) : ISampleSource
{
    public int Read(Span<float> into)
    {
        int filled = 0;
        for (int read; filled < into.Length && (read = reader.ReadSamples(into[filled..])) > 0;)
            filled += read;
        return filled;
    }

    public void Rewind() => reader.SeekTo(0);

    public void Dispose()
    {
        reader.Dispose();
        closed();
    }
}
