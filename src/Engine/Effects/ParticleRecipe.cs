using System.Numerics;

namespace Quillmere.Engine;

public readonly record struct Spread(float Least, float Most)
{
    public static implicit operator Spread(float value) => new(value, value);

    public static implicit operator Spread((float Least, float Most) span) => new(span.Least, span.Most);

    internal float Pick() => Least == Most ? Least : Dice.Range(Least, Most);
}

/// <summary>How an emitter's particles are born, fly and fade. Lengths are world units, times seconds.</summary>
public sealed record ParticleRecipe
{
    /// <summary>What a particle looks like; of several, each takes one by chance.</summary>
    public required Cell[] Cells { get; init; }

    /// <summary>In the course of its life each particle shows all cells instead, one after the other, so many times.</summary>
    public int Rounds { get; init; }

    public Material Material { get; init; } = Material.Plain;

    /// <summary>Particles a second.</summary>
    public float Rate { get; init; } = 10;

    /// <summary>Particles at the very start.</summary>
    public int Burst { get; init; }

    public int Most { get; init; } = 200;

    /// <summary>How long new ones come; 0 is for ever.</summary>
    public float Duration { get; init; }

    /// <summary>After so long they come again; without it they stay away.</summary>
    public Spread Rest { get; init; } = 0;

    /// <summary>Starts as if it had been running for its longest life.</summary>
    public bool Prewarmed { get; init; }

    /// <summary>The area in which particles are born, round the emitter.</summary>
    public Vector2 Area { get; init; }

    /// <summary>What leaves the area at one side comes in at the other, so that it is equally full wherever the picture scrolls.</summary>
    public bool Wraps { get; init; }

    public Spread Life { get; init; } = 1;

    public Spread SpeedX { get; init; } = 0;

    public Spread SpeedY { get; init; } = 0;

    /// <summary>Added to the speed every second.</summary>
    public Vector2 Pull { get; init; }

    /// <summary>Sideways swaying: how far, and how often a second.</summary>
    public float Sway { get; init; }

    public float SwayRate { get; init; } = 0.5f;

    public Spread Size { get; init; } = 1;

    /// <summary>The size at the end of life, as a share of that at birth.</summary>
    public float Growth { get; init; } = 1;

    /// <summary>The colours a particle passes through in its life, evenly spaced.</summary>
    public Color[] Colors { get; init; } = [Color.White];

    public Spread Angle { get; init; } = 0;

    /// <summary>Degrees a second.</summary>
    public Spread Spin { get; init; } = 0;
}
