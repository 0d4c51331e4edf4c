namespace Quillmere.Workshop.Fighters;

/// <summary>Everybody who can be met in a fight, by the name of their picture.</summary>
internal static class Menagerie
{
    private static readonly Dictionary<string, Creature> _all = Beasts.All.Concat(Named.All).ToDictionary(creature => creature.Name);

    public static Creature Of(string name) => _all.GetValueOrDefault(name) ?? throw new KeyNotFoundException($"Nobody has drawn \"{name}\".");
}
