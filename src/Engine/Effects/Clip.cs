using System.Numerics;

namespace Quillmere.Engine;

/// <summary>One picture of a clip.</summary>
/// <param name="Seconds">How long it stays.</param>
/// <param name="Then">Called as it appears: sounds, turning points, the end.</param>
public sealed record KeyFrame(Cell? Cell, float Seconds, Action? Then = null)
{
    /// <summary>Where it is drawn, in world units from the sprite's place.</summary>
    public Vector2 Offset { get; init; }

    public bool Mirrored { get; init; }
}

/// <summary>A row of pictures and the wish to be played.</summary>
/// <param name="When">May it run with these switches and numbers? A clip without a trigger stops as soon as it may not.</param>
/// <param name="Trigger">Starts only on this call, and then runs to its end.</param>
public sealed record Clip(string Name, KeyFrame[] Frames, Func<ClipAnimator, bool> When, string? Trigger = null, bool Loops = false)
{
    internal float Length { get; } = Frames.Sum(frame => frame.Seconds);
}
