namespace Quillmere;

/// <summary>Harm on its way to somebody, from the dice to the number that floats up. A plain number is harm without a roll.</summary>
/// <param name="Amount">0 is shown as a dodge, also when all of it was blocked.</param>
public readonly record struct Blow(int Amount, bool IsCritical = false, bool IsBlocked = false, bool IsDodged = false)
{
    public static readonly Blow DODGED = new(0, IsDodged: true);

    public bool IsUltimate { get; init; }

    /// <summary>Effects that wait for a hit don't count it: poison, or the price of a spell.</summary>
    public bool IsNoHit { get; init; }

    public bool IgnoresInvulnerability { get; init; }

    public static implicit operator Blow(int amount) => new(amount);
}
