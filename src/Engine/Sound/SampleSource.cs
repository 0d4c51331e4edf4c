using NVorbis;

namespace Quillmere.Engine;

/// <summary>Interleaved samples from the start to the end, and again from the start when rewound.</summary>
internal interface ISampleSource : IDisposable
{
    int Channels { get; }

    int Rate { get; }

    /// <returns>How many samples were written; fewer than asked only at the end.</returns>
    int Read(Span<float> into);

    void Rewind();
}

internal sealed class KeptSamples(Recording recording, Action closed) : ISampleSource
{
    private int _next;

    public int Channels => recording.Channels;

    public int Rate => recording.Rate;

    public int Read(Span<float> into)
    {
        int count = Math.Min(into.Length, recording.Samples.Length - _next);
        count -= count % Channels;
        recording.Samples.AsSpan(_next, count).CopyTo(into);
        _next += count;
        return count;
    }

    public void Rewind() => _next = 0;

    public void Dispose() => closed();
}

internal sealed class StreamedSamples(VorbisReader reader, Action closed) : ISampleSource
{
    public int Channels => reader.Channels;

    public int Rate => reader.SampleRate;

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
