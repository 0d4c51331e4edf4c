namespace Quillmere.Engine;

internal enum PlaybackState { Stopped, Playing, Paused }

/// <summary>One voice as the mixer sees it. The game turns its knobs, the sound device's thread reads them.</summary>
internal sealed class Playback
{
    private const int BUFFER_FRAMES = 1024;

    // A hundredth of a second: too short to be noticed, long enough not to click.
    private const int FADE_FRAMES = Mixer.RATE / 100;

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

    // What is still to be heard of a clip that was cut off in the middle. Behind its length it is silent.
    private float[] _remains = [];
    private int _remainsLength;

    internal volatile float Volume = 1, Pitch = 1, Pan;

    internal volatile bool Loop;

    internal volatile PlaybackState State;

    internal void Start(SoundClip clip)
    {
        lock (_lock)
        {
            BreakOff();
            _clip = clip;
            _unheardSeconds = 0;
            State = PlaybackState.Playing;
        }
    }

    internal void Pause()
    {
        lock (_lock)
        {
            if (State != PlaybackState.Playing)
                return;
            FadeAway();
            State = PlaybackState.Paused;
        }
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
            BreakOff();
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
    internal void MixInto(Span<float> stereo, bool mayWait)
    {
        lock (_lock)
        {
            if (_remainsLength > 0)
                MixRemains(stereo);
            if (State == PlaybackState.Playing && IsOpen(mayWait) && !MixClip(stereo, Gains()))
                End();
        }
    }

    private (float Left, float Right) Gains() => (Volume * Math.Min(1, 1 - Pan), Volume * Math.Min(1, 1 + Pan));

    /// <param name="gains">Reached at the end: a turned knob is followed within one buffer, so that fades don't crackle.</param>
    /// <returns>False at the end of the clip.</returns>
    private bool MixClip(Span<float> stereo, (float Left, float Right) gains)
    {
        double step = (double)_source!.Rate / Mixer.RATE * Pitch;
        int frames = stereo.Length / 2;
        var (left, right) = (_left, _right);
        float leftStep = (gains.Left - left) / frames, rightStep = (gains.Right - right) / frames;
        for (int frame = 0; frame < frames; frame++)
        {
            // One frame more than the place itself, for the line between two samples.
            if ((int)_position + 1 >= _frames && !Refill())
                return false;
            int at = (int)_position;
            float share = (float)(_position - at);
            int here = at * _channels, next = Math.Min(at + 1, _frames - 1) * _channels, second = _channels > 1 ? 1 : 0;
            left += leftStep;
            right += rightStep;
            stereo[frame * 2] += (_buffer[here] + (_buffer[next] - _buffer[here]) * share) * left;
            stereo[frame * 2 + 1] += (_buffer[here + second] + (_buffer[next + second] - _buffer[here + second]) * share) * right;
            _position += step;
        }
        (_left, _right) = gains;
        return true;
    }

    private void MixRemains(Span<float> stereo)
    {
        int length = Math.Min(stereo.Length, _remainsLength);
        for (int i = 0; i < length; i++)
            stereo[i] += _remains[i];
        _remainsLength -= length;
        _remains.AsSpan(length, _remainsLength).CopyTo(_remains);
        _remains.AsSpan(_remainsLength).Clear();
    }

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
        // A loop may begin in the middle of a wave, which joins on to its end.
        (_left, _right) = Loop ? default : Gains();
        return true;
    }

    private void BreakOff()
    {
        FadeAway();
        End();
    }

    private void FadeAway()
    {
        if (_source == null || (_left == 0 && _right == 0))
            return;
        if (_remains.Length == 0)
            _remains = new float[FADE_FRAMES * 2];
        _ = MixClip(_remains, default);
        _remainsLength = _remains.Length;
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
