/*
 * Guards the format of players' files against renamed or forgotten fields. Each file in Kept is
 * parsed once as it stands and once after a trip through the game's own types, and the two trees
 * are compared both ways. Lost finds what the trip dropped or changed, Added finds what it brought
 * in, and either makes the test fail with advice on what to do.
 */
using System.Text.Json.Nodes;

namespace Quillmere.Tests;

/// <summary>The name of a saved field is its key in players' files. The folder Kept has one of each file, with every key.</summary>
public sealed class SavedTextTests
{
    /// <summary>
    /// The key is both the file's name in Kept and the test case. Reading into the type and writing
    /// again lets through only the keys that the type knows.
    /// </summary>
    private static readonly Dictionary<string, Func<string, string>> READ_AND_WRITTEN_AGAIN = new()
    {
        ["game.json"] = static text => Json.Write(Json.Read<SaveFile>(text, "")),
        ["settings.json"] = static text => Json.Write(Json.Read<SavedInputConfig>(text, "")),
        ["gamepad.json"] = static text => Json.Write(Json.Read<SavedGamepadConfig>(text, "")),
    };

    /// <summary>
    /// Built from the table, so a new entry there is tested without further ado.
    /// </summary>
    public static TheoryData<string> Files => [.. READ_AND_WRITTEN_AGAIN.Keys];

    [Theory]
    [MemberData(nameof(Files))]
    public void Whatever_players_have_saved_is_still_read(string file)
    {
        string text = File.ReadAllText(Path.Combine(GameRun.Assets, "../tests/Game.Tests/Save/Kept", file));
        // Comparing trees instead of text leaves spacing and the order of keys out of it.
        JsonNode kept = JsonNode.Parse(text)!, now = JsonNode.Parse(READ_AND_WRITTEN_AGAIN[file](text))!;

        string[] lost = [.. Lost(kept, now, "")], added = [.. Added(kept, now, "")];
        Assert.True(lost.Length == 0, $"""
            Players have this in their files, and the game would forget it: {string.Join(", ", lost)}
            Give the field its old name back, or write [JsonPropertyName("OldName")] before it.
            If nobody needs it any more, take it out of tests/Game.Tests/Save/Kept/{file}.
            """);
        Assert.True(added.Length == 0, $"""
            This is saved now, too: {string.Join(", ", added)}
            Add it to tests/Game.Tests/Save/Kept/{file} with any value, so that nobody renames it unawares.
            """);
    }

    /// <summary>
    /// Follows the kept tree. A key missing afterwards gives null, which differs from the kept
    /// value, so a lost Gold is reported as "PlayerData.Gold". Values count as well as keys, and
    /// that is why the kept files need values that the game does not correct. Arrays of different
    /// length are reported as a whole.
    /// </summary>
    private static IEnumerable<string> Lost(JsonNode? kept, JsonNode? now, string path) => (kept, now) switch
    {
        (JsonObject before, JsonObject after) => before.SelectMany(pair => Lost(pair.Value, after[pair.Key], $"{path}.{pair.Key}")),
        (JsonArray before, JsonArray after) when before.Count == after.Count => before.Zip(after).SelectMany(pair => Lost(pair.First, pair.Second, path)),
        _ => JsonNode.DeepEquals(kept, now) ? [] : [path.TrimStart('.')],
    };

    // Records of which another place has a whole one are left empty.
    private static IEnumerable<string> Added(JsonNode? kept, JsonNode? now, string path) => (kept, now) switch
    {
        (JsonObject { Count: > 0 } before, JsonObject after) =>
            after.SelectMany(pair => before.ContainsKey(pair.Key) ? Added(before[pair.Key], pair.Value, $"{path}.{pair.Key}") : [$"{path}.{pair.Key}".TrimStart('.')]),
        (JsonArray before, JsonArray after) => before.Zip(after).SelectMany(pair => Added(pair.First, pair.Second, path)),
        _ => [],
    };
}
