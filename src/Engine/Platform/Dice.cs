namespace Quillmere.Engine;

/// <summary>The one source of chance. Seeded alike, a whole battle falls out alike.</summary>
public static class Dice
{
    private static Random _random = new();

    /// <summary>Says what whole numbers fall, given their range; where it answers nothing, chance does. A new seed ends that.</summary>
    public static Func<int, int, int?>? Loaded { get; set; }

    public static void Seed(int seed) => (_random, Loaded) = (new Random(seed), null);

    /// <summary>A whole number from <paramref name="low"/> up to, but not including, <paramref name="high"/>.</summary>
    public static int Range(int low, int high) => high <= low ? low : Loaded?.Invoke(low, high) ?? _random.Next(low, high);

    public static bool Chance(double percent) => Range(0, 100) < percent;

    /// <summary>Any of them; none of none.</summary>
    public static T? Pick<T>(IReadOnlyList<T> choices) where T : class => choices.Count == 0 ? null : choices[Range(0, choices.Count)];

    /// <summary>A real number between both, both included.</summary>
    public static float Range(float low, float high) => low + (high - low) * (_random.Next(0x1000001) / (float)0x1000000);

    public static Guid NewGuid()
    {
        Span<byte> bytes = stackalloc byte[16];
        _random.NextBytes(bytes);
        bytes[7] = (byte)(bytes[7] & 0x0f | 0x40);
        bytes[8] = (byte)(bytes[8] & 0x3f | 0x80);
        return new Guid(bytes);
    }
}
