/*
 * Makes reverberation one stereo sample at a time. Next reads early reflections from a ring of
 * recent input, smears the input through the diffusers, and feeds it into the delay lines, whose
 * damped outputs are mixed and written back. All of this is remembered between calls, so a room
 * serves one tape, in order.
 */
namespace Quillmere.Workshop.Sound;

/// <summary>
/// A small wooden room: a few early reflections, then sixteen delays that feed one another through a Hadamard matrix.
/// It returns only what the walls send back.
/// </summary>
sealed class Room
{
    /// <summary>
    /// In samples, about 10 to 43 ms. No two share a factor, so their echoes seldom fall together.
    /// </summary>
    static readonly int[] LENGTHS = [443, 541, 617, 701, 787, 881, 967, 1049, 1151, 1259, 1361, 1453, 1549, 1657, 1759, 1877];
    static readonly int[] LEFT_WALLS = [311, 487, 743, 1013, 1291, 1583], RIGHT_WALLS = [353, 521, 691, 1069, 1327, 1523];
    const double EARLY = 0.5;

    readonly double[][] _lines = [.. LENGTHS.Select(length => new double[length])];
    readonly int[] _at = new int[LENGTHS.Length];
    /// <summary>
    /// Damping is a struct that changes itself, so it must be called in its place in the array; a
    /// copy would forget its last value.
    /// </summary>
    readonly Damping[] _walls;
    readonly double[] _out = new double[LENGTHS.Length];
    readonly Diffuser[] _left = [new(113, 0.7), new(197, 0.7), new(331, 0.6)], _right = [new(127, 0.7), new(211, 0.7), new(307, 0.6)];
    /// <summary>
    /// The length is a power of two so that &amp; 2047 wraps negative places too. It must exceed
    /// the longest look back, 1583 + 60 samples.
    /// </summary>
    readonly double[] _heardLeft = new double[2048], _heardRight = new double[2048];
    readonly Filter _lowLeft = Filter.LowCut(160), _lowRight = Filter.LowCut(160);
    int _time;

    /// <summary>
    /// A longer line goes round less often and so loses more each time, which lets all fade
    /// together. For 1.1 seconds, 443 samples keep 0.94 and 1877 keep 0.77 at 300 Hz. High notes
    /// fade in 0.45 of the time.
    /// </summary>
    public Room(double seconds) => _walls =
    [
        .. LENGTHS.Select(length =>
            new Damping(300, Damping.GainFor(length, seconds), 5000, Damping.GainFor(length, seconds * 0.45))),
    ];

    public (float Left, float Right) Next(float left, float right)
    {
        double inLeft = _lowLeft.Next(left), inRight = _lowRight.Next(right);
        _time = (_time + 1) & 2047;
        (_heardLeft[_time], _heardRight[_time]) = (inLeft, inRight);
        double outLeft = 0, outRight = 0;
        for (int i = 0; i < LEFT_WALLS.Length; i++)
        {
            double gain = EARLY * (i % 2 == 0 ? 1 : -1) / (1.5 + i);
            outLeft += gain * _heardLeft[(_time - LEFT_WALLS[i]) & 2047] + gain * 0.5 * _heardRight[(_time - RIGHT_WALLS[i] - 60) & 2047];
            outRight += gain * _heardRight[(_time - RIGHT_WALLS[i]) & 2047] + gain * 0.5 * _heardLeft[(_time - LEFT_WALLS[i] - 60) & 2047];
        }
        foreach (Diffuser diffuser in _left)
            inLeft = diffuser.Next(inLeft);
        foreach (Diffuser diffuser in _right)
            inRight = diffuser.Next(inRight);

        for (int i = 0; i < _out.Length; i++)
        {
            // The place about to be overwritten holds the oldest value, written one full line
            // length ago.
            _out[i] = _walls[i].Next(_lines[i][_at[i]]);
            double heard = _out[i] * (i % 4 < 2 ? 0.35 : -0.35);
            if (i % 2 == 0)
                outLeft += heard;
            else
                outRight += heard;
        }
        // Needs all outputs read and none written back yet, since every line receives a share of
        // every other.
        Scatter();
        for (int i = 0; i < _out.Length; i++)
        {
            _lines[i][_at[i]] = _out[i] + (i % 2 == 0 ? inLeft : inRight) * 0.35;
            if (++_at[i] == LENGTHS[i])
                _at[i] = 0;
        }
        return ((float)outLeft, (float)outRight);
    }

    void Scatter()
    {
        for (int half = 1; half < _out.Length; half *= 2)
            for (int from = 0; from < _out.Length; from += 2 * half)
                for (int i = from; i < from + half; i++)
                    (_out[i], _out[i + half]) = (_out[i] + _out[i + half], _out[i] - _out[i + half]);
        // The four passes above raise the energy sixteenfold. A quarter of the amplitude restores
        // it, so only the walls decide how fast the sound dies away.
        for (int i = 0; i < _out.Length; i++)
            _out[i] *= 0.25;
    }

    /// <summary>
    /// An all-pass: it spreads a click over time but leaves every frequency equally loud.
    /// </summary>
    sealed class Diffuser(int length, double gain)
    {
        readonly double[] _line = new double[length];
        int _at;

        public double Next(double input)
        {
            double late = _line[_at], stored = input - gain * late;
            _line[_at] = stored;
            _at = (_at + 1) % length;
            return late + gain * stored;
        }
    }
}
