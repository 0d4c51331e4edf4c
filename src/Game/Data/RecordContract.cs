/*
 * Shapes the serializer's view of each record type through two modifiers that Json adds to its
 * resolver. KeepFields reduces the members to ordered fields and wraps their getters and setters
 * against null. LeaveOutDefaults then compares each field with that of a new record. It must run
 * second, because it takes every member for a field and would fail on a property.
 */
using System.Reflection;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Quillmere;

/// <summary>How a record becomes text: which members, in which order, and what stands for those that hold nothing.</summary>
internal static class RecordContract
{
    /// <summary>
    /// Fields only, in the order in which they are declared. A missing record, text or array is written and read as an
    /// empty one, so that nobody has to reckon with holes in a tree that came from a file.
    /// </summary>
    public static void KeepFields(JsonTypeInfo type)
    {
        // Arrays, plain values and types with a converter of their own are not of this kind and
        // stay untouched.
        if (type.Kind != JsonTypeInfoKind.Object)
            return;
        // Base fields come first: InventoryItem has one ancestor and VendorInventoryItem two, so
        // ItemId and Quantity precede UnlimitedQuantity.
        JsonPropertyInfo[] fields =
        [
            .. type.Properties
                .Where(member => member.AttributeProvider is FieldInfo)
                .OrderBy(member => Ancestors(Field(member).DeclaringType!))
                .ThenBy(member => Field(member).MetadataToken),
        ];
        if (fields.Length == 0)
            throw new InvalidOperationException($"{type.Type} has no public fields: nothing of it would be written.");
        type.Properties.Clear();
        foreach (var field in fields)
        {
            type.Properties.Add(field);
            // A nullable value such as bool? is a value type too, so its null is kept.
            if (!field.PropertyType.IsValueType)
                FillHoles(field);
        }
    }

    public static void LeaveOutDefaults(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object)
            return;
        // One new instance serves for all comparisons, so a record needs a parameterless
        // constructor.
        object fresh = Activator.CreateInstance(type.Type)!;
        foreach (var field in type.Properties)
        {
            object? usual = Field(field).GetValue(fresh);
            field.ShouldSerialize = (_, value) => !AreAlike(usual, value);
        }
    }

    private static void FillHoles(JsonPropertyInfo field)
    {
        var type = field.PropertyType;
        var read = field.Get!;
        var write = field.Set!;
        bool mayBeMissing = Field(field).IsDefined(typeof(JsonIgnoreAttribute));
        if (!mayBeMissing)
            field.Get = record => Whole(type, read(record));
        // A null in the text is passed over, and the field keeps what the new record has.
        field.Set = (record, value) =>
        {
            if (value != null)
                write(record, Whole(type, value));
        };
    }

    private static object Whole(Type type, object? value)
    {
        if (!type.IsArray)
            return value ?? Empty(type);
        var element = type.GetElementType()!;
        if (value == null)
            return Array.CreateInstance(element, 0);
        // The value type test must come first, since an int[] can't be cast to object[].
        if (element.IsValueType || !((object?[])value).Contains(null))
            return value;
        // Filling a copy leaves the record being written unchanged: ["a", null] is written as
        // ["a", ""].
        var copy = (object?[])((object?[])value).Clone();
        for (int i = 0; i < copy.Length; i++)
            copy[i] ??= Empty(element);
        return copy;
    }

    private static object Empty(Type type) => type == typeof(string) ? "" : Activator.CreateInstance(type)!;

    private static bool AreAlike(object? one, object? other)
    {
        if (one == null || other == null)
            return one == other;
        // Arrays are alike only when both are empty. A default array with content is therefore
        // written even if unchanged.
        if (one is Array array)
            return array.Length == 0 && ((Array)other).Length == 0;
        if (one is string || one.GetType().IsValueType)
            return one.Equals(other);
        return one.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance).All(field => AreAlike(field.GetValue(one), field.GetValue(other)));
    }

    private static FieldInfo Field(JsonPropertyInfo member) => (FieldInfo)member.AttributeProvider!;

    private static int Ancestors(Type type) => type.BaseType == null ? 0 : 1 + Ancestors(type.BaseType);
}
