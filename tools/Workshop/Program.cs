using System.Globalization;
using Quillmere.Workshop;
using Quillmere.Workshop.Animations;
using Quillmere.Workshop.Chapters;
using Quillmere.Workshop.CloseUps;
using Quillmere.Workshop.Data;
using Quillmere.Workshop.Faces;
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Finds;
using Quillmere.Workshop.Gallery;
using Quillmere.Workshop.Gamepads;
using Quillmere.Workshop.Icons;
using Quillmere.Workshop.Interface;
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.Lettering;
using Quillmere.Workshop.Maps;
using Quillmere.Workshop.People;
using Quillmere.Workshop.Sound;
using Quillmere.Workshop.Splash;
using Quillmere.Workshop.Texts;
using Quillmere.Workshop.Title;
using Quillmere.Workshop.Weather;
using Quillmere.Workshop.WorldMap;

// Every room fills its own part of the assets folder; README.md shows how to call them.

// Drawings are written as numbers in texts; they must come out alike on every machine.
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

Dictionary<string, Action<AssetFolder>> rooms = new()
{
    ["sound"] = SoundRoom.Fill,
    ["lettering"] = LetteringRoom.Fill,
    ["splash"] = SplashRoom.Fill,
    ["interface"] = InterfaceRoom.Fill,
    ["icons"] = IconRoom.Fill,
    ["gamepads"] = GamepadRoom.Fill,
    ["faces"] = FaceRoom.Fill,
    ["data"] = DataRoom.Fill,
    ["texts"] = TextRoom.Fill,
    ["title"] = TitleRoom.Fill,
    ["people"] = PeopleRoom.Fill,
    ["finds"] = FindRoom.Fill,
    ["fighters"] = FighterRoom.Fill,
    ["animations"] = AnimationRoom.Fill,
    ["weather"] = WeatherRoom.Fill,
    ["worldmap"] = WorldMapRoom.Fill,
    ["gallery"] = GalleryRoom.Fill,
    ["chapters"] = ChapterRoom.Fill,
    ["closeups"] = CloseUpRoom.Fill,
    ["maps"] = MapRoom.Fill,
};

if (args is ["desk", .. string[] wishes])
    return Desk.Work(wishes);
if (args is ["map", .. string[] survey])
    return MapRoom.Survey(survey);
if (args is ["creature", .. string[] parade])
    return Parade.Show(parade);
if (args is ["stock", .. string[] wares])
    return ContactSheet.Show(wares);
if (args is ["troop", .. string[] rehearsal])
    return Rehearsal.Show(rehearsal);
if (args is ["film", .. string[] films])
    return ContactStrip.Print(films);
if (args is ["look", .. string[] view])
    return Magnifier.Look(view);

var assets = AssetFolder.OfThisRepository();
if (args is ["paint", .. string[] maps])
{
    MapRoom.Fill(assets, maps);
    return 0;
}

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
