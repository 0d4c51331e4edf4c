/*
 * Follows the references that lead out of maps and scripts. CheckMaps loads each map, checks its
 * chipset, background and settings, and hands the commands of its event pages to CheckScript, as
 * it does with the common events. CheckScript looks up the numbers in them and notes in _troopsMet
 * which troops are fought. That set is complete only after the last script, so the troops are
 * judged at the very end.
 */
namespace Quillmere.Tests;

internal sealed partial class DataSetCheck
{
    /// <summary>Scripts name records by number: the command, where among its words the number stands, and what it names.</summary>
    private static readonly Dictionary<string, (int Place, string What, Func<int, bool> Exists)> _namedInScripts = new()
    {
        ["/item"] = (2, "item", id => Database.Items.Find(id) != null),
        ["/quest"] = (2, "quest", id => Database.Quests.Find(id) != null),
        ["/addrecipe"] = (1, "recipe", id => Database.CraftingRecipes.Find(id) != null),
        ["/vendor"] = (1, "vendor", id => Database.VendorInventories.Find(id) != null),
        ["/battle"] = (1, "troop", id => Database.Troops.Find(id) != null),
        ["/gathering"] = (1, "gathering node", id => Database.GatheringNodes.Find(id) != null),
        ["/gather"] = (2, "gathering node", id => Database.GatheringNodes.Find(id) != null),
        ["/tutorial"] = (1, "tutorial", id => Enum.IsDefined((Tutorials)id)),
    };

    /// <summary>
    /// Filled by CheckScript and read at the end of CheckMaps.
    /// </summary>
    private readonly HashSet<int> _troopsMet = [];

    private readonly HashSet<string> _music = [.. Resources.NamesIn("Music", ".ogg")];

    private void CheckMaps()
    {
        // Sorted, so that the problems come in the same order on each run.
        foreach (string name in Resources.NamesIn("Data/Maps", ".json").Order())
        {
            // Map0777 becomes 777. A name whose rest is no number throws here and ends the whole
            // check.
            int id = int.Parse(name["Map".Length..]);
            var map = MapFileReader.LoadMap(id)!;
            string what = $"Map {id}";
            Demand(Database.Chipsets.Find(map.ChipsetId) != null, $"{what} is paved with chipset {map.ChipsetId}, which does not exist");
            CheckPicture(what, PANORAMAS + map.BackgroundTextureName);
            CheckSettings(what, Database.MapSettings.Find(id));
            foreach (var place in map.Events)
                foreach (var page in place.EventPages)
                {
                    string where = $"{what}, event {place.Id} {place.Name}";
                    // A page that sets no such condition isn't judged by the number left in its
                    // field.
                    if (page.PageConditions.UsesItem)
                        CheckItem(where, page.PageConditions.ItemId);
                    CheckScript(where, page.EventCommands);
                }
        }
        foreach (var script in Database.CommonEvents)
            CheckScript($"Common event {script.Id} {script.Name}", script.EventCommands);
        // Must stay behind both loops above, or troops met in a later script would be reported.
        foreach (var troop in Database.Troops)
            Demand(_troopsMet.Contains(troop.Id) || _calledTroops.Contains(troop.Id), $"Troop {troop.Id} {troop.Name} is met nowhere");
    }

    private void CheckSettings(string what, MapSettings? settings)
    {
        Demand(settings != null, $"{what} has no settings");
        // Demand only takes note and doesn't stop, so the missing settings have to be turned away
        // before they are read.
        if (settings == null)
            return;
        CheckText(what, settings.AreaName, mayBeEmpty: true);
        CheckPicture(what, PICTURES + settings.LightFileName);
        CheckPicture(what, PICTURES + settings.ShadowFileName);
        string music = settings.BackgroundMusic.name;
        Demand(music is "" or Music.OFF || _music.Contains(music), $"{what} plays \"{music}\", which nobody has composed");
        // The ends of the map are measured against the very picture it is drawn on, which depends
        // on IsSnowMap.
        var world = ResourceUtility.LoadTexture("Menus", settings.IsSnowMap ? "MapSnow" : "MapGreen")!;
        Demand(settings.MapEndX <= world.Width && settings.MapEndY <= world.Height, $"{what} reaches over the edge of the world's map");
    }

    private void CheckScript(string where, EventCommand[] script)
    {
        foreach (var command in script)
        {
            if (command.CommandCode is (int)EventCode.ShowText or (int)EventCode.ShowMessage_2)
                CheckText(where, command.CommandText, mayBeEmpty: true);
            CheckScenery(where, command);
            // "/items add 998 2" gives "/items", "add", "998" and "2". Without its final s the
            // first word is the key "/item", whose place 2 leads to 998.
            string[] words = command.CommandText.Split(' ');
            // A troop is noted even if it has no record; the lookup below reports that.
            if (words is ["/battle", var number, ..] && int.TryParse(number, out int troop))
                _troopsMet.Add(troop);
            // TrimEnd lets singular and plural share an entry, so no key may itself end in s. A
            // command that is too short, or has a word instead of a number in that place, is
            // reported just like an unknown id.
            if (_namedInScripts.TryGetValue(words[0].TrimEnd('s'), out var named))
                Demand(words.Length > named.Place && int.TryParse(words[named.Place], out int id) && named.Exists(id),
                    $"{where} says \"{command.CommandText}\", and there is no such {named.What}");
        }
    }
}
