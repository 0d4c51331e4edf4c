namespace Quillmere;

/// <summary>For tests: a finger that nobody has.</summary>
public sealed class TouchSimulator
{
    public int FingerId { get; set; }

    /// <summary>Display pixels from the lower left corner.</summary>
    public Vector2 Position { get; set; }

    public Vector2 RawPosition { get; set; }

    public Vector2 DeltaPosition { get; set; }

    public float DeltaTime { get; set; }

    public int TapCount { get; set; }

    public TouchPhase Phase { get; set; }

    /// <summary>What the screen would report of it.</summary>
    public Touch Create() => new(FingerId, Phase, Position.X, Position.Y);
}
