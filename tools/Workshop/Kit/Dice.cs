namespace Quillmere.Workshop.Kit;

/// <summary>Variation that is the same on every run: one seed always draws the same thing.</summary>
public sealed class Dice(int seed)
{
    private uint _state = (uint)seed * 2654435761u + 12345u;

    /// <summary>From 0 up to, but not including, 1.</summary>
    public double Next()
    {
        _state ^= _state << 13;
        _state ^= _state >> 17;
        _state ^= _state << 5;
        return (_state >> 8) / 16777216.0;
    }

    /// <summary>A whole number; both ends can come up.</summary>
    public int Roll(int from, int to) => from + (int)(Next() * (to - from + 1));

    public double Between(double from, double to) => from + Next() * (to - from);

    public bool Chance(double part) => Next() < part;

    public T Pick<T>(params ReadOnlySpan<T> choices) => choices[(int)(Next() * choices.Length)];
}
