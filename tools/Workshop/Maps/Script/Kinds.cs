namespace Quillmere.Workshop.Maps;

/// <summary>Whoever writes a new book of scenes or box of props has to enter it nowhere.</summary>
internal static class Kinds
{
    public static IEnumerable<T> OneOfEach<T>() => typeof(T).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(T)) && !type.IsAbstract)
        .OrderBy(type => type.Name, StringComparer.Ordinal)
        .Select(type => (T)Activator.CreateInstance(type)!);
}
