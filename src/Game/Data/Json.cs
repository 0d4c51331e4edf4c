using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Quillmere;

/// <summary>
/// Data files, saves and settings as text. A record is written field by field, a base record's fields first;
/// its properties are never written. What the text leaves out keeps the value that a new record has.
/// </summary>
public static class Json
{
    // A stat modifier may hold another one, and that one the next. Nobody nests them this deep.
    private const int DEEPEST_NESTING = 256;

    private static readonly JsonSerializerOptions WHOLE = Options(RecordContract.KeepFields);
    private static readonly JsonSerializerOptions SHORT = Options(RecordContract.KeepFields, RecordContract.LeaveOutDefaults);

    /// <summary>The whole record on one line.</summary>
    public static string Write<T>(T record) where T : class => JsonSerializer.Serialize(record, WHOLE);

    /// <summary>Only what differs from a new record: for the data files, which people read.</summary>
    public static string WriteShort<T>(T record) where T : class => JsonSerializer.Serialize(record, SHORT);

    /// <param name="source">What the text is, for the player or engineer who has to find the fault.</param>
    /// <exception cref="InvalidDataException">The text is damaged. The message says where.</exception>
    public static T Read<T>(string text, string source) where T : class
    {
        try
        {
            return JsonSerializer.Deserialize<T>(text, WHOLE) ?? throw new InvalidDataException($"{source} is empty.");
        }
        catch (JsonException problem)
        {
            throw new InvalidDataException($"{source} is damaged: {problem.Message}", problem);
        }
    }

    /// <summary>A record of its own that holds what a file would hold.</summary>
    public static T Copy<T>(T record) where T : class => JsonSerializer.Deserialize<T>(JsonSerializer.SerializeToUtf8Bytes(record, WHOLE), WHOLE)!;

    private static JsonSerializerOptions Options(params ReadOnlySpan<Action<JsonTypeInfo>> contract)
    {
        var resolver = new DefaultJsonTypeInfoResolver();
        foreach (var rule in contract)
            resolver.Modifiers.Add(rule);
        var options = new JsonSerializerOptions
        {
            IncludeFields = true,
            MaxDepth = DEEPEST_NESTING,
            TypeInfoResolver = resolver,
            // Files are read by people, not by browsers: "ü", "+" and "'" stay what they are.
            Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
            Converters =
            {
                new FloatConverter(),
                new DoubleConverter(),
                new RectConverter(),
                new Vector2Converter(),
                new Vector3Converter(),
                new ColorConverter(),
            },
        };
        options.MakeReadOnly();
        return options;
    }
}
