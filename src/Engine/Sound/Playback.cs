namespace Quillmere.Engine;

internal enum PlaybackState { Stopped, Playing, Paused }

/// <summary>One voice as the mixer sees it. The game turns its knobs, the sound device's thread reads them.</summary>
internal sealed class Playback
{
    private const int BUFFER_FRAMES = 1024;

    private readonly Lock _lock = new();
    private SoundClip? _clip;
    private double _unheardSeconds;
    private Task<ISampleSource>? _opening;
    private ISampleSource? _source;
    private float[] _buffer = [];
    private int _channels;
    private int _frames;
    private double _position;
    private bool _sourceIsEmpty;
    private float _left, _right;

    internal volatile float Volume = 1, Pitch = 1, Pan;

    internal volatile bool Loop;

    internal volatile PlaybackState State;

    internal void Start(SoundClip clip)
    {
        lock (_lock)
        {
            End();
            _clip = clip;
            _unheardSeconds = 0;
            State = PlaybackState.Playing;
        }
    }

    internal void Pause()
    {
        lock (_lock)
            if (State == PlaybackState.Playing)
                State = PlaybackState.Paused;
    }

    internal void Resume()
    {
        lock (_lock)
            if (State == PlaybackState.Paused)
                State = PlaybackState.Playing;
    }

    internal void Stop()
    {
        lock (_lock)
            End();
    }

    /// <summary>Lets time pass without making a sound.</summary>
    internal void Skip(double seconds)
    {
        lock (_lock)
        {
            if (State != PlaybackState.Playing || Loop)
                return;
            _unheardSeconds += seconds * Pitch;
            if (_unheardSeconds >= _clip!.Seconds)
                End();
        }
    }

    /// <summary>Adds this voice to interleaved stereo.</summary>
    /// <param name="mayWait">False: a clip that is still being opened begins with a later call.</param>
    internal void MixInto(Span<float> stereo, int rate, bool mayWait)
    {
        lock (_lock)
        {
            if (State != PlaybackState.Playing || !IsOpen(mayWait))
                return;
            double step = (double)_source!.Rate / rate * Pitch;
            int frames = stereo.Length / 2;
            var (left, right) = Gains();
            float leftStep = (left - _left) / frames, rightStep = (right - _right) / frames;
            for (int frame = 0; frame < frames; frame++)
            {
                // One frame more than the place itself, for the line between two samples.
                if ((int)_position + 1 >= _frames && !Refill())
                {
                    End();
                    return;
                }
                int at = (int)_position;
                float share = (float)(_position - at);
                int here = at * _channels, next = Math.Min(at + 1, _frames - 1) * _channels, second = _channels > 1 ? 1 : 0;
                _left += leftStep;
                _right += rightStep;
                stereo[frame * 2] += (_buffer[here] + (_buffer[next] - _buffer[here]) * share) * _left;
                stereo[frame * 2 + 1] += (_buffer[here + second] + (_buffer[next + second] - _buffer[here + second]) * share) * _right;
                _position += step;
            }
        }
    }

    // A turned knob is followed within one buffer, so that fades don't crackle.
    private (float Left, float Right) Gains() => (Volume * Math.Min(1, 1 - Pan), Volume * Math.Min(1, 1 + Pan));

    private bool IsOpen(bool mayWait)
    {
        if (_source != null)
            return true;
        _opening ??= _clip!.Open();
        if (!mayWait && !_opening.IsCompleted)
            return false;
        _source = _opening.Result;
        _opening = null;
        _channels = _source.Channels;
        if (_buffer.Length < BUFFER_FRAMES * _channels)
            _buffer = new float[BUFFER_FRAMES * _channels];
        _frames = 0;
        _position = 0;
        _sourceIsEmpty = false;
        (_left, _right) = Gains();
        return true;
    }

    private void End()
    {
        State = PlaybackState.Stopped;
        _opening?.ContinueWith(static opening => opening.Result.Dispose(), TaskScheduler.Default);
        _opening = null;
        _source?.Dispose();
        _source = null;
    }

    /// <returns>False when nothing is left to play.</returns>
    private bool Refill()
    {
        while ((int)_position + 1 >= _frames)
        {
            if (_sourceIsEmpty)
                return (int)_position < _frames;
            int passed = Math.Min((int)_position, _frames);
            int kept = _frames - passed;
            Array.Copy(_buffer, passed * _channels, _buffer, 0, kept * _channels);
            _position -= passed;
            _frames = kept;
            int read = Read(_buffer.AsSpan(kept * _channels, (BUFFER_FRAMES - kept) * _channels));
            _frames += read / _channels;
            _sourceIsEmpty = read == 0;
        }
        return true;
    }

    private int Read(Span<float> into)
    {
        int filled = 0;
        try
        {
            filled = _source!.Read(into);
            while (filled < into.Length && Loop)
            {
                _source.Rewind();
                int read = _source.Read(into[filled..]);
                if (read == 0)
                    break;
                filled += read;
            }
        }
        catch (Exception problem)
        {
            // Damaged in the middle. Nobody above catches anything on the device's thread.
            Log.Error($"The sound \"{_clip!.Name}\" breaks off: {problem.Message}");
            Loop = false;
        }
        return filled;
    }
}
