/*
 * Runs the workshop from the command line and ends with an exit code. If the first word names a
 * tool, such as desk, map or look, the rest of the words go to that tool and its result is
 * returned at once. Otherwise the words are gathered into a list of named fill actions, which then
 * run in order on one shared AssetFolder. The invariant culture has to be set before any of this,
 * since tools and rooms may turn numbers into text.
 */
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

// The tool words count only in first place: "sound desk" goes on to the loop below and is refused
// there as an unknown room.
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

// All wishes are understood before the first is granted.
List<(string Name, Action<AssetFolder> Fill)> wanted = [];
// Without arguments the rooms' own names serve as the words, so every room is filled.
string[] words = args.Length > 0 ? args : [.. rooms.Keys];
for (int i = 0; i < words.Length; i++)
{
    if (rooms.TryGetValue(words[i], out var fill))
        wanted.Add((words[i], fill));
    else if (words[i] == "paint")
    {
        // Takes the map names that directly follow and stops at the first word MapRoom does not
        // know. In "paint a b sound", with a and b known, maps holds two names, i moves on by two,
        // and the loop's own step reaches "sound".
        string[] maps = [.. words.Skip(i + 1).TakeWhile(MapRoom.Knows)];
        wanted.Add((string.Join(' ', ["paint", .. maps]), folder => MapRoom.Fill(folder, maps)));
        i += maps.Length;
    }
    else
    {
        // Leaves before the assets folder is opened, so one mistyped word means that no room is
        // filled.
        Console.Error.WriteLine($"There is no room or map \"{words[i]}\". Rooms: {string.Join(", ", rooms.Keys)}");
        return 1;
    }
}

// One folder for all rooms, so that the counts in the last line cover the whole run.
var assets = AssetFolder.OfThisRepository();
foreach (var (name, fill) in wanted)
{
    Console.WriteLine($"== {name}");
    fill(assets);
}
Console.WriteLine($"{assets.Written} files written, {assets.Unchanged} were right already.");
return 0;
