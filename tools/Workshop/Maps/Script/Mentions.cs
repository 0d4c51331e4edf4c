namespace Quillmere.Workshop.Maps;

/// <summary>What scripts name and somebody else has to supply.</summary>
internal sealed class Mentions
{
    public HashSet<int> Switches { get; } = [];
    public HashSet<int> CommonEvents { get; } = [];
    public HashSet<int> Items { get; } = [];
    public HashSet<int> Quests { get; } = [];
    public HashSet<int> Troops { get; } = [];
    public HashSet<int> Vendors { get; } = [];

    /// <summary>With their folder, below Sprites.</summary>
    public HashSet<string> Pictures { get; } = [];

    public HashSet<string> Sounds { get; } = [];
    public HashSet<string> Music { get; } = [];
    public HashSet<(int Map, int X, int Y)> Transfers { get; } = [];
}
