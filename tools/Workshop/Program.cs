using Quillmere.Workshop;

// Every room of the workshop fills its own part of the assets folder:
//   dotnet run --project tools/Workshop             everything
//   dotnet run --project tools/Workshop -- type     one room
Dictionary<string, Action<AssetFolder>> rooms = new()
{
};

var assets = AssetFolder.OfThisRepository();
string[] wanted = args.Length > 0 ? args : [.. rooms.Keys];
foreach (string name in wanted)
{
    if (!rooms.TryGetValue(name, out var fill))
    {
        Console.Error.WriteLine($"There is no room \"{name}\". Rooms: {string.Join(", ", rooms.Keys)}");
        return 1;
    }
    fill(assets);
}
Console.WriteLine($"{assets.Written} files written, {assets.Unchanged} were right already.");
return 0;
