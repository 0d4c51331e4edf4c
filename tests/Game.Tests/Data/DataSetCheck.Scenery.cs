/*
 * Tries to load the pictures, panoramas and weather that scripts name. CheckScript passes each
 * command to CheckScenery, which builds a path from a folder and the name in the command.
 * CheckPicture tests the path, also for the backgrounds and light layers of maps.
 */
namespace Quillmere.Tests;

internal sealed partial class DataSetCheck
{
    private const string PICTURES = "Sprites/Picture/", PANORAMAS = "Sprites/Panorama/", WEATHER = "Weather/";

    /// <summary>What scripts show by name: the command, which of its words is the name, and where that lies.</summary>
    private static readonly Dictionary<string, (int Place, string Folder)> _sceneryInScripts = new()
    {
        ["/panorama"] = (1, PANORAMAS),
        ["/shadow"] = (2, PICTURES),
        ["/lightlayer"] = (2, PICTURES),
        ["/weather"] = (1, WEATHER),
    };

    private void CheckScenery(string where, EventCommand command)
    {
        if (command.CommandCode == (int)EventCode.ShowPicture)
            CheckPicture(where, PICTURES + command.CommandText);
        else if (command.CommandCode == (int)EventCode.ChangeParallaxBack)
            CheckPicture(where, PANORAMAS + command.CommandText);
        // Parsed instead of split at blanks, because a name in quotes may contain some: /weather
        // "Hot Soup" leads to Weather/Hot Soup.
        var words = SlashCommand.Parse(command.CommandText, GameScreen.MapScreen, null, 0);
        if (!_sceneryInScripts.TryGetValue(words.Name, out var named) || words.Count < named.Place)
            return;
        string path = named.Folder + words.Text(named.Place);
        if (named.Folder != WEATHER)
            CheckPicture(where, path);
        else if (Resources.Instantiate(path) is { } weather)
            weather.Destroy();
        else
            Demand(false, $"{where} asks for \"{path}\", and there is no such weather");
    }

    /// <summary>
    /// A path that ends in a slash has no name after its folder, which means that nothing is shown.
    /// </summary>
    private void CheckPicture(string where, string path) =>
        Demand(path.EndsWith('/') || Resources.Texture(path) != null, $"{where} shows \"{path}\", and nobody has drawn it");
}
