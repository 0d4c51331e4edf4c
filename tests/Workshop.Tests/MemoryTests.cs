/*
 * Searches the static fields of the assembly that holds Story, gathers the switches and variables
 * in them through MemoriesIn, and fails with the names of the fields wherever two memories are
 * equal.
 */
using System.Collections;
using System.Reflection;
using Quillmere.Workshop.Maps;

namespace Quillmere.Workshop.Tests;

/// <summary>What the story remembers, it remembers by number: two things under one would undo each other.</summary>
public sealed class MemoryTests
{
    private const BindingFlags ALL = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance;

    [Fact]
    public void Everything_that_the_story_remembers_has_a_number_of_its_own()
    {
        // The statics of an open generic type cannot be read, so such types are passed over.
        // GetValue takes null because a static field has no instance.
        var named = from type in typeof(Story).Assembly.GetTypes()
                    from field in type.GetFields(ALL)
                    where field.IsStatic && !type.ContainsGenericParameters
                    from memory in MemoriesIn(field.GetValue(null))
                    select (Memory: memory, Name: $"{type.Name}.{field.Name}");
        var shared = named.GroupBy(one => one.Memory).Where(alike => alike.Count() > 1);
        Assert.Empty(shared.Select(alike => $"{alike.Key}: {string.Join(", ", alike.Select(one => one.Name))}"));
    }

    /// <summary>
    /// Arrays are walked to any depth, but an object from Story's namespace only one level down,
    /// and there only for fields declared as exactly Switch or Variable. Null and whatever else is
    /// left yield nothing.
    /// </summary>
    private static IEnumerable<object> MemoriesIn(object? value) => value switch
    {
        Switch or Variable => [value],
        string => [],
        IEnumerable several when value.GetType().IsArray => several.Cast<object?>().SelectMany(MemoriesIn),
        not null when value.GetType().Namespace == typeof(Story).Namespace => value.GetType().GetFields(ALL)
            .Where(field => !field.IsStatic && (field.FieldType == typeof(Switch) || field.FieldType == typeof(Variable))).Select(field => field.GetValue(value)!),
        _ => [],
    };
}
