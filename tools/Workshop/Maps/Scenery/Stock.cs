using System.Reflection;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// Every thing that maps ask for by name. It finds them by itself: in every sheet that is called "….things.txt", and in every
/// static list of <see cref="As"/> entries, wherever these stand.
/// </summary>
internal static class Stock
{
    private const int VARIANTS = 6;
    private const string SHEETS = ".things.txt";

    private static readonly Dictionary<string, (string Source, Func<int, Thing> Make)> _things = Gather();
    private static readonly Dictionary<(string Name, int Variant), Thing> _made = [];

    /// <summary>Each with the class or sheet that it comes from.</summary>
    public static IEnumerable<(string Name, string Source)> Names => _things.Select(thing => (thing.Key, thing.Value.Source));

    /// <param name="seed">Another number, another tree.</param>
    public static Thing Find(string name, int seed = 0)
    {
        var key = (name, Variant: (seed % VARIANTS + VARIANTS) % VARIANTS);
        if (_made.TryGetValue(key, out var thing))
            return thing;
        return _made[key] = _things.TryGetValue(name, out var entry)
            ? Nightlights.Bring(name, WithLid(name, entry.Make(key.Variant)), key.Variant)
            : throw new KeyNotFoundException($"There is no \"{name}\" in stock.");
    }

    private static Thing WithLid(string name, Thing thing) =>
        name is "chest" or "strongbox" or "trunk" or "cellar hatch" ? thing with { Lids = [.. Enumerable.Range(0, thing.Plan[0].Length)] } : thing;

    public static KeyValuePair<string, Func<int, Thing>> As(string name, Func<int, Thing> make) => new(name, make);

    /// <summary>The static fields of a kind in the whole workshop.</summary>
    public static IEnumerable<(FieldInfo Field, T Value)> Fields<T>() => typeof(Stock).Assembly.GetTypes()
        .SelectMany(type => type.GetFields(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static))
        .Where(field => field.FieldType == typeof(T))
        .Select(field => (field, (T)field.GetValue(null)!));

    private static Dictionary<string, (string Source, Func<int, Thing> Make)> Gather()
    {
        var drawn = typeof(Stock).Assembly.GetManifestResourceNames().Where(sheet => sheet.EndsWith(SHEETS, StringComparison.Ordinal))
            .SelectMany(sheet => Drawn.Things(sheet).Select(thing => (thing.Name, Source: sheet[..^SHEETS.Length], thing.Make)));
        var built = Fields<KeyValuePair<string, Func<int, Thing>>[]>()
            .SelectMany(list => list.Value.Select(thing => (Name: thing.Key, Source: list.Field.DeclaringType!.Name, Make: thing.Value)));
        var things = new Dictionary<string, (string Source, Func<int, Thing> Make)>();
        foreach (var (name, source, make) in drawn.Concat(built))
            if (!things.TryAdd(name, (source, make)))
                throw new InvalidDataException($"\"{name}\" is in stock twice: from {things[name].Source} and from {source}.");
        return things;
    }
}
