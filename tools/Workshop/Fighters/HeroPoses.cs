namespace Quillmere.Workshop.Fighters;

/// <summary>What each of the four can do in a fight.</summary>
internal sealed record HeroPoses
{
    public required Pose Stand { get; init; }

    /// <summary>About to strike, and striking.</summary>
    public required Pose Ready { get; init; }
    public required Pose Strike { get; init; }

    public required Pose Cast { get; init; }
    public required Pose Hurt { get; init; }
    public required Pose Guard { get; init; }
    public required Pose Item { get; init; }
    public required Pose Victory { get; init; }
    public required Pose Asleep { get; init; }
}
