using System.Text;

namespace Quillmere.Workshop;

/// <summary>Writes the game's records where the game looks for them. One record a line, so that a change can be read.</summary>
public static class RecordFiles
{
    /// <example>assets.Write(new ItemsContainer { Data = [new() { Id = 1, Name = "Herb" }] });</example>
    public static void Write<TContainer, T>(this AssetFolder assets, DataContainer<TContainer, T> table)
        where TContainer : DataContainer<TContainer, T>
        where T : class =>
        assets.Write($"Data/{table.FileName}.json", "{\"Data\":[\n" + string.Join(",\n", table.Data.Select(Json.WriteShort)) + "\n]}\n");

    public static void Write(this AssetFolder assets, Map map) => assets.Write($"Data/Maps/Map{map.Id:0000}.json", Json.WriteShort(map) + "\n");

    private static void Write(this AssetFolder assets, string name, string text) => assets.Write(name, Encoding.UTF8.GetBytes(text));
}
