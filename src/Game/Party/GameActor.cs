namespace Quillmere;

/// <summary>A member of the party.</summary>
public sealed class GameActor
{
    public string Name { get; set; } = "";
}
