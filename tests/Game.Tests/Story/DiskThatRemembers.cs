namespace Quillmere.Tests.Story;

/// <summary>Knows every autosave that was ever written, also those that were replaced long ago.</summary>
internal sealed class DiskThatRemembers : IOHandler
{
    /// <summary>By their names, the oldest first.</summary>
    internal List<(string Name, string Text)> Autosaves { get; } = [];

    public override void MoveFile(string path, string newPath)
    {
        base.MoveFile(path, newPath);
        string name = GetFileNameWithoutExtension(newPath);
        if (newPath.EndsWith(".json", StringComparison.Ordinal) && SaveNames.IsOfAutosave(name))
            Autosaves.Add((name, GetFileContents(newPath)));
    }
}
