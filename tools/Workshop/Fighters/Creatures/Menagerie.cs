namespace Quillmere.Workshop.Fighters;

/// <summary>Everybody who can be met in a fight, by the name of their picture.</summary>
internal static class Menagerie
{
    /// <summary>An empty cell, for whoever is not drawn.</summary>
    public static readonly Creature Nobody = new("", 32, 32, (model, _) => model);

    private static readonly Dictionary<string, Creature> _all = Beasts.All.Concat(Named.All).ToDictionary(creature => creature.Name);

    public static Creature? Find(string name) => _all.GetValueOrDefault(name);

    public static Creature Of(string name) => Find(name) ?? throw new KeyNotFoundException($"Nobody has drawn \"{name}\".");
}
