namespace Quillmere.Workshop.Maps;

/// <summary>What the whole story remembers, by name.</summary>
internal static class Story
{
    /// <summary>The hour: 16 since a hundred years, one more with each letter, 24 after the eighth, 31 on Wednesday.</summary>
    public static readonly Variable CLOCK = new(10);

    /// <summary>She goes on her hands and knees.</summary>
    public static readonly Switch CRAWLING = new(64);

    /// <summary>Buried parcels sparkle.</summary>
    public static readonly Switch COMPASS = new(4876);

    /// <summary>A chapter's own switches, forty each.</summary>
    public static Switch Chapter(int chapter, int number) => new(600 + 40 * chapter + number);

    /// <summary>A quest's own switches, five each; the last one: its sentence was heard.</summary>
    public static Switch Quest(int quest, int number) => new(160 + 5 * quest + number);
}
