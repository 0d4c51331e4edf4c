namespace Quillmere.Workshop.Maps;

/// <summary>Every thing that maps ask for by name.</summary>
internal static class Stock
{
    private const int VARIANTS = 6;

    private static readonly Dictionary<string, Func<int, Thing>> _things = new(
    [
        .. new[] { "yard.txt", "beasts.txt", "waterside.txt", "underground.txt", "indoors.txt", "quarry.txt", "castle.txt", "manor.txt", "town.txt" }
            .SelectMany(Drawn.Things).Select(thing => KeyValuePair.Create(thing.Name, thing.Make)),
        .. Trees.All, .. Greens.All, .. Yard.All, .. Harbour.All, .. Furniture.All, .. Underground.All, .. Wilds.All,
        .. Stoneworks.All, .. Laundry.All, .. Nest.All,
        .. Market.All, .. Offices.All, .. Sorting.All,
        .. Manor.All, .. Shipping.All, .. Jungle.All, .. Statues.All,
    ]);

    private static readonly Dictionary<(string Name, int Variant), Thing> _made = [];

    public static IEnumerable<string> Names => _things.Keys;

    /// <param name="seed">Another number, another tree.</param>
    public static Thing Find(string name, int seed = 0)
    {
        var key = (name, (seed % VARIANTS + VARIANTS) % VARIANTS);
        if (!_made.TryGetValue(key, out var thing))
            _made[key] = thing = _things.TryGetValue(name, out var make) ? make(key.Item2) : throw new KeyNotFoundException($"There is no \"{name}\" in stock.");
        return thing;
    }

    public static KeyValuePair<string, Func<int, Thing>> As(string name, Func<int, Thing> make) => new(name, make);
}
