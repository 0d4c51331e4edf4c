/*
 * Carries floats, doubles and the engine's small values to and from JSON, turning NaN and infinity
 * into 0 in both directions. Json puts these converters into its options, and the serializer calls
 * the one that fits a value's type. NumbersConverter does the shared work of reading and writing
 * an object, while its subclasses give the names and move the numbers in and out of a span. A
 * name's position is the index of its number, so the names, FromNumbers and ToNumbers must keep
 * the same order.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quillmere;

// A file has no word for infinity or "not a number". One of them somewhere in a game's state must not keep it from being
// saved, nor come back from a save that someone has edited.

internal sealed class FloatConverter : JsonConverter<float>
{
    /// <summary>
    /// A number too large for a float, such as 1e999, is parsed as infinity and so comes back as 0.
    /// </summary>
    public override float Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => Finite(reader.GetSingle());

    /// <summary>
    /// WriteNumberValue throws on NaN and infinity, which would end the whole save, so the value
    /// passes through Finite first.
    /// </summary>
    public override void Write(Utf8JsonWriter writer, float value, JsonSerializerOptions options) => writer.WriteNumberValue(Finite(value));

    public static float Finite(float value) => float.IsFinite(value) ? value : 0;
}

internal sealed class DoubleConverter : JsonConverter<double>
{
    public override double Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => Finite(reader.GetDouble());

    public override void Write(Utf8JsonWriter writer, double value, JsonSerializerOptions options) => writer.WriteNumberValue(Finite(value));

    private static double Finite(double value) => double.IsFinite(value) ? value : 0;
}

/// <summary>A small value of the engine's, written as an object of numbers.</summary>
internal abstract class NumbersConverter<T>(params string[] names) : JsonConverter<T>
{
    /// <summary>
    /// The size of the stack buffers below. A subclass with more names than this would index past
    /// their end.
    /// </summary>
    private const int MOST_NUMBERS = 4;

    /// <summary>
    /// A name must need no escaping, because IndexOfName compares these encoded bytes with the
    /// unescaped text.
    /// </summary>
    private readonly JsonEncodedText[] _names = [.. names.Select(name => JsonEncodedText.Encode(name))];

    public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        if (reader.TokenType != JsonTokenType.StartObject)
            throw new JsonException();
        Span<float> numbers = stackalloc float[MOST_NUMBERS];
        // A name that the text lacks leaves its number at 0: {"y": 2} read as a Vector2 gives (0,
        // 2).
        numbers.Clear();
        // Ends on the closing brace, where the serializer expects a converter to leave the reader.
        // Of a name given twice, the last value counts.
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            int index = IndexOfName(ref reader);
            reader.Read();
            // Skip passes over a nested object or array as a whole, so the names inside it aren't
            // taken for this value's own.
            if (index < 0)
                reader.Skip();
            else
                numbers[index] = FloatConverter.Finite(reader.GetSingle());
        }
        return FromNumbers(numbers);
    }

    public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options)
    {
        Span<float> numbers = stackalloc float[MOST_NUMBERS];
        ToNumbers(value, numbers);
        writer.WriteStartObject();
        for (int i = 0; i < _names.Length; i++)
            writer.WriteNumber(_names[i], FloatConverter.Finite(numbers[i]));
        writer.WriteEndObject();
    }

    private int IndexOfName(ref Utf8JsonReader reader)
    {
        for (int i = 0; i < _names.Length; i++)
            if (reader.ValueTextEquals(_names[i].EncodedUtf8Bytes))
                return i;
        return -1;
    }

    protected abstract T FromNumbers(ReadOnlySpan<float> numbers);

    protected abstract void ToNumbers(T value, Span<float> numbers);
}

internal sealed class RectConverter() : NumbersConverter<Rect>("x", "y", "width", "height")
{
    protected override Rect FromNumbers(ReadOnlySpan<float> numbers) => new(numbers[0], numbers[1], numbers[2], numbers[3]);

    protected override void ToNumbers(Rect value, Span<float> numbers) =>
        (numbers[0], numbers[1], numbers[2], numbers[3]) = (value.X, value.Y, value.Width, value.Height);
}

internal sealed class Vector2Converter() : NumbersConverter<Vector2>("x", "y")
{
    protected override Vector2 FromNumbers(ReadOnlySpan<float> numbers) => new(numbers[0], numbers[1]);

    protected override void ToNumbers(Vector2 value, Span<float> numbers) => value.CopyTo(numbers);
}

internal sealed class Vector3Converter() : NumbersConverter<Vector3>("x", "y", "z")
{
    protected override Vector3 FromNumbers(ReadOnlySpan<float> numbers) => new(numbers[0], numbers[1], numbers[2]);

    protected override void ToNumbers(Vector3 value, Span<float> numbers) => value.CopyTo(numbers);
}

internal sealed class ColorConverter() : NumbersConverter<Color>("r", "g", "b", "a")
{
    protected override Color FromNumbers(ReadOnlySpan<float> numbers) => new(numbers[0], numbers[1], numbers[2], numbers[3]);

    protected override void ToNumbers(Color value, Span<float> numbers) =>
        (numbers[0], numbers[1], numbers[2], numbers[3]) = (value.R, value.G, value.B, value.A);
}
