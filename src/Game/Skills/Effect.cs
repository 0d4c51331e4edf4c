namespace Quillmere;

/// <summary>An animation by its number, and the frame at which what it shows comes true; 0 for its end.</summary>
/// <param name="Wide">Seen once across the screen instead of on each target.</param>
public readonly record struct Effect(int Id, int Lands = 0, bool Wide = false)
{
    public Effect Main => Wide ? this : default;

    public Effect PerTarget => Wide ? new(Follows.Id, Follows.Lands) : this;

    /// <summary>For what must wait until everything has been seen.</summary>
    public Effect AtItsEnd => this with { Lands = 0 };

    private (int Id, int Lands) Follows { get; init; }

    /// <summary>
    /// A skill acts either once, at a frame of its wide animation, or at a frame of the one on each target; without that animation it
    /// would act when all is over. So some need both: as the wide one lands, the other begins.
    /// </summary>
    public Effect Then(Effect onEachTarget) => this with { Follows = (onEachTarget.Id, onEachTarget.Lands) };

    // The usual one would name what is shown within what is shown, for ever.
    public override string ToString() => $"{Id} at {Lands}";
}
