namespace Quillmere;

/// <summary>A save as the load menu lists it.</summary>
public sealed class SaveFileInfo
{
    public bool IsAutosave { get; init; }

    public required string PlaythroughId { get; init; }

    /// <summary>The name of its files, without extension.</summary>
    public required string FileName { get; init; }

    public required string SaveDisplayName { get; init; }

    public required SaveMetaData SaveTitle { get; init; }
}
