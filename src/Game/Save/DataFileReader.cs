namespace Quillmere;

/// <summary>Reads the game's data files.</summary>
public sealed class DataFileReader
{
    /// <returns>None when there is no such file.</returns>
    public T? LoadData<T>(string fileName) where T : class
    {
        string path = $"Data/{fileName}";
        return Resources.Text(path) is { } text ? Json.Read<T>(text, path) : null;
    }
}
