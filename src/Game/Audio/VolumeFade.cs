namespace Quillmere;

/// <summary>A share of the full volume on its way to silence or from it.</summary>
internal struct VolumeFade
{
    // A fade of no length still ends, with the next frame.
    private const float AT_ONCE = 0.001f;

    private float _remaining, _interval, _from, _to;

    internal readonly bool Running => _remaining > 0;

    internal readonly bool GoesOut => Running && _to == 0;

    internal readonly float Share => _to + (_from - _to) * Math.Clamp(_remaining / _interval, 0, 1);

    internal static VolumeFade Out(float from, int milliseconds) => Over(milliseconds, from, 0);

    internal static VolumeFade In(int milliseconds) => Over(milliseconds, 0, 1);

    /// <returns>True when this frame ends it.</returns>
    internal bool Advance(float seconds)
    {
        _remaining -= seconds;
        return !Running;
    }

    private static VolumeFade Over(int milliseconds, float from, float to)
    {
        float seconds = Math.Max(milliseconds / 1000f, AT_ONCE);
        return new VolumeFade { _remaining = seconds, _interval = seconds, _from = from, _to = to };
    }
}
