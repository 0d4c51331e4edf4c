using System.Text;
using System.Text.Json;

namespace Quillmere.Workshop;

/// <summary>
/// Writes the game's records where the game looks for them. A record, a row of tiles, a page and a command each get a line,
/// so that a change can be read.
/// </summary>
public static class RecordFiles
{
    private static readonly string[] LISTS = ["Data", nameof(Map.Events), nameof(Event.EventPages), nameof(EventPage.EventCommands)];
    private static readonly string[] LAYERS = [nameof(Map.LowerLayerTiles), nameof(Map.UpperLayerTiles)];

    /// <example>assets.Write(new ItemsContainer { Data = [new() { Id = 1, Name = "Herb" }] });</example>
    public static void Write<TContainer, T>(this AssetFolder assets, DataContainer<TContainer, T> table)
        where TContainer : DataContainer<TContainer, T>
        where T : class =>
        assets.WriteInLines($"Data/{table.FileName}.json", $"{{\"Data\":[{string.Join(',', table.Data.Select(Json.WriteShort))}]}}");

    public static void Write(this AssetFolder assets, Map map) => assets.WriteInLines(FileOf(map.Id), Json.WriteShort(map));

    /// <summary>A map as it was last written; an empty one if it never was.</summary>
    public static Map ReadMap(this AssetFolder assets, int id) =>
        assets.PathOf(FileOf(id)) is var path && File.Exists(path) ? Json.Read<Map>(File.ReadAllText(path), path) : new();

    private static string FileOf(int map) => $"Data/Maps/Map{map:0000}.json";

    private static void WriteInLines(this AssetFolder assets, string name, string json)
    {
        using var document = JsonDocument.Parse(json);
        assets.Write(name, Encoding.UTF8.GetBytes(InLines(document.RootElement) + "\n"));
    }

    private static string InLines(JsonElement record) =>
        $"{{{string.Join(',', record.EnumerateObject().Select(field => $"\"{field.Name}\":{InLines(field, record)}"))}}}";

    private static string InLines(JsonProperty field, JsonElement record)
    {
        if (LISTS.Contains(field.Name))
            return Lines(field.Value.EnumerateArray().Select(InLines));
        if (LAYERS.Contains(field.Name))
            return Lines(field.Value.EnumerateArray().Chunk(record.GetProperty(nameof(Map.Width)).GetInt32()).Select(row => string.Join(',', row)));
        return field.Value.GetRawText();
    }

    private static string Lines(IEnumerable<string> lines) => $"[\n{string.Join(",\n", lines)}\n]";
}
