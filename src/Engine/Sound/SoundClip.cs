using NVorbis;

namespace Quillmere.Engine;

/// <summary>
/// A recording. Opening an Ogg Vorbis file costs more than a frame has to give, so it happens beside the game. Short
/// recordings then stay unpacked, long ones are unpacked while they play.
/// </summary>
public sealed class SoundClip
{
    // Seconds. Unpacking more than this at once could be heard as a delay.
    private const double LONGEST_KEPT_UNPACKED = 3;

    private readonly string? _file;
    private byte[]? _packed;
    private volatile Recording? _unpacked;
    private double? _seconds;
    private int _voices;

    /// <summary>A sound made in memory, its channels interleaved.</summary>
    public SoundClip(string name, float[] samples, int channels, int rate)
    {
        Name = name;
        _unpacked = new Recording(samples, channels, rate);
    }

    /// <param name="file">An Ogg Vorbis file. One that can't be used is logged when it is first played, and silent.</param>
    public SoundClip(string name, string file)
    {
        Name = name;
        _file = file;
    }

    public string Name { get; }

    /// <summary>How long it lasts at its own pitch.</summary>
    internal double Seconds => _seconds ??= _unpacked is { } recording ? recording.Seconds : OggFile.Seconds(_file!);

    internal Task<ISampleSource> Open()
    {
        Interlocked.Increment(ref _voices);
        return _unpacked is { } recording ? Task.FromResult<ISampleSource>(new KeptSamples(recording, Close)) : Task.Run(Unpack);
    }

    internal void LetGoUnlessPlaying()
    {
        if (_file != null && Volatile.Read(ref _voices) == 0)
            _unpacked = null;
    }

    private void Close() => Interlocked.Decrement(ref _voices);

    private ISampleSource Unpack()
    {
        try
        {
            _packed ??= File.ReadAllBytes(_file!);
            var reader = new VorbisReader(new MemoryStream(_packed, writable: false), closeOnDispose: true);
            if (reader.TotalTime.TotalSeconds > LONGEST_KEPT_UNPACKED)
                return new StreamedSamples(reader, Close);
            using (reader)
                _unpacked = Recording.From(reader);
        }
        catch (Exception problem)
        {
            // The decoder has no exception of its own for files that it can't read.
            Log.Error($"The sound \"{Name}\" can't be played: {problem.Message}");
            _unpacked = new Recording([], 1, Mixer.RATE);
        }
        return new KeptSamples(_unpacked, Close);
    }
}

/// <param name="Samples">The channels interleaved.</param>
internal sealed record Recording(float[] Samples, int Channels, int Rate)
{
    internal double Seconds => Samples.Length / Channels / (double)Rate;

    internal static Recording From(VorbisReader reader)
    {
        float[] samples = new float[reader.TotalSamples * reader.Channels];
        int filled = 0;
        for (int read; filled < samples.Length && (read = reader.ReadSamples(samples, filled, samples.Length - filled)) > 0;)
            filled += read;
        return new Recording(samples, reader.Channels, reader.SampleRate);
    }
}
