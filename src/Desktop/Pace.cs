using System.Diagnostics;
using static SDL.SDL3;

namespace Quillmere.Desktop;

/// <summary>
/// Spaces the frames evenly: the game counts them, whatever the display's own rate is. Where painting takes too long,
/// some frames aren't shown, and the game keeps its speed.
/// </summary>
internal sealed class Pace
{
    private const int MOST_UNSHOWN = 3;

    private long _due = Stopwatch.GetTimestamp();
    private long _frame;
    private int _unshown;

    /// <summary>False when this frame came so late that its picture is left out.</summary>
    internal bool MayPaint()
    {
        bool late = _frame > 0 && Stopwatch.GetTimestamp() - _due > _frame / 2;
        _unshown = late && _unshown < MOST_UNSHOWN ? _unshown + 1 : 0;
        return _unshown == 0;
    }

    /// <summary>Until the next frame is due.</summary>
    /// <param name="rate">Frames a second; 0 never waits.</param>
    internal void Wait(int rate)
    {
        long now = Stopwatch.GetTimestamp();
        _frame = rate <= 0 ? 0 : Stopwatch.Frequency / rate;
        _due += _frame;
        // After a long one the beat starts anew instead of catching up in a rush.
        if (rate <= 0 || _due < now - MOST_UNSHOWN * _frame)
            _due = now;
        if (_due > now)
            SDL_DelayPrecise((ulong)((_due - now) * 1_000_000_000.0 / Stopwatch.Frequency));
    }
}
