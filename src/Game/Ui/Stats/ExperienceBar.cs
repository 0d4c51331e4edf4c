namespace Quillmere;

/// <summary>How far a member of the party has come on the way to the next level.</summary>
public sealed class ExperienceBar(GameActor? owner, int x, int y, int z, int width)
    : ShortHudBar<GameActor>(owner, x, y, z, width, static actor => actor.ExperienceThisLevel, static actor => actor.ExperienceForNextLevel, COLOR)
{
    private static readonly Color COLOR = new(0.34f, 0.89f, 1);
}
