namespace Quillmere;

/// <summary>Reads a map anew for every visit, because setting it up changes its record.</summary>
public static class MapFileReader
{
    private const int DIGITS = 4;

    /// <returns>None when there is no such map.</returns>
    public static Map? LoadMap(int mapId)
    {
        // Ids above 9999 share the files of their last four digits.
        string digits = (new string('0', DIGITS) + mapId)[^DIGITS..];
        string path = $"Data/Maps/Map{digits}";
        if (Resources.Text(path) is not { } text)
            return null;
        var map = Json.Read<Map>(text, path);
        map.Id = mapId;
        int tiles = map.Width * map.Height;
        if (map.LowerLayerTiles.Length != tiles || map.UpperLayerTiles.Length != tiles)
            throw new InvalidDataException($"{path} is damaged: a map of {map.Width} x {map.Height} needs {tiles} tiles in each layer.");
        return map;
    }
}
