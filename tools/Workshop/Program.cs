using Quillmere.Workshop.Data;
using Quillmere.Workshop.Faces;
using Quillmere.Workshop.Field;
using Quillmere.Workshop.Icons;
using Quillmere.Workshop.Interface;
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.Lettering;
using Quillmere.Workshop.People;
using Quillmere.Workshop.Records;
using Quillmere.Workshop.Sound;
using Quillmere.Workshop.Splash;
using Quillmere.Workshop.Texts;
using Quillmere.Workshop.Title;
using Quillmere.Workshop;

// Every room of the workshop fills its own part of the assets folder:
//   dotnet run --project tools/Workshop             everything
//   dotnet run --project tools/Workshop -- type     one room
//   dotnet run --project tools/Workshop -- desk     tries out one piece of music or one sound
//   dotnet run --project tools/Workshop -- look     enlarges a picture, to judge it
//   dotnet run --project tools/Workshop -- sample   draws a small map from a finished tile sheet
Dictionary<string, Action<AssetFolder>> rooms = new()
{
    ["sound"] = SoundRoom.Fill,
    ["type"] = TypeRoom.Fill,
    ["splash"] = SplashRoom.Fill,
    ["interface"] = InterfaceRoom.Fill,
    ["icons"] = IconRoom.Fill,
    ["gamepads"] = GamepadMaps.Fill,
    ["faces"] = FaceRoom.Fill,
    ["data"] = DataRoom.Fill,
    ["texts"] = TextRoom.Fill,
    ["title"] = TitleRoom.Fill,
    ["field"] = FieldRoom.Fill,
    ["people"] = PeopleRoom.Fill,
};

if (args is ["desk", .. string[] wishes])
    return Desk.Work(wishes);
if (args is ["look", .. string[] view])
    return Magnifier.Look(view);

if (args is ["sample", var wish, var file])
    return Samples.Draw(wish, file);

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
