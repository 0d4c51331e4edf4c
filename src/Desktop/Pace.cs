using System.Diagnostics;
using static SDL.SDL3;

namespace Quillmere.Desktop;

/// <summary>Spaces the frames evenly: the game counts them, whatever the display's own rate is.</summary>
internal sealed class Pace
{
    private long _next = Stopwatch.GetTimestamp();

    /// <param name="rate">Frames a second; 0 never waits.</param>
    internal void Wait(int rate)
    {
        long now = Stopwatch.GetTimestamp();
        if (rate <= 0)
        {
            _next = now;
            return;
        }
        long frame = Stopwatch.Frequency / rate;
        _next += frame;
        // After a long frame the beat starts anew instead of catching up in a rush.
        if (_next < now - frame)
            _next = now;
        if (_next > now)
            SDL_DelayPrecise((ulong)((_next - now) * 1_000_000_000.0 / Stopwatch.Frequency));
    }
}
