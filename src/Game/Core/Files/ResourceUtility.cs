namespace Quillmere;

/// <summary>Pictures and other things that the game brings along, by name.</summary>
public static class ResourceUtility
{
    private const string SPRITES_FOLDER = "Sprites/";
    private const int TILES_IN_A_ROW = 6;
    private const int FACE_SIZE = 48, FACES_IN_A_ROW = 4;

    private static readonly Dictionary<Type, Func<string, object?>> LOADERS = new()
    {
        [typeof(Texture)] = Resources.Texture,
        [typeof(SoundClip)] = Resources.Clip,
        [typeof(Font)] = Resources.Font,
        [typeof(string)] = Resources.Text,
        [typeof(Node)] = Resources.Instantiate,
    };

    /// <summary>A texture, sound, font, whole text or new copy of a template. None when it is missing.</summary>
    public static T? Load<T>(string path) where T : class => (T?)LOADERS[typeof(T)](path);

    /// <summary>Missing pictures are logged each time and drawn as nothing.</summary>
    public static Texture? LoadTexture(string? pathWithinSpritesFolder, string fileName)
    {
        string folder = string.IsNullOrWhiteSpace(pathWithinSpritesFolder)
            ? SPRITES_FOLDER
            : IOWrapper.CombinePaths(SPRITES_FOLDER, pathWithinSpritesFolder);
        string path = IOWrapper.CombinePaths(folder, fileName);
        var texture = Resources.Texture(path);
        if (texture == null)
            Logging.LogError("Failed to load texture: " + path);
        return texture;
    }

    /// <summary>A picture with words in it may have an edition for the player's language beside it.</summary>
    public static Texture? LoadEdition(string folder, string fileName) =>
        Resources.Texture(IOWrapper.CombinePaths(IOWrapper.CombinePaths(SPRITES_FOLDER, folder), EditionName(fileName, CustomSettings.Language)))
        ?? LoadTexture(folder, fileName);

    public static string EditionName(string fileName, Language language) => language == Language.Japanese ? $"{fileName} Japanese" : fileName;

    public static Texture? Faceset(string filename) => LoadTexture("FaceSet", filename);

    /// <summary>One of the faces on a sheet, counted from the upper left.</summary>
    public static Cell? Face(string faceset, int index) => Faceset(faceset) is { } faces
        ? new Cell(faces, new Rect(FACE_SIZE * (index % FACES_IN_A_ROW), FACE_SIZE * (FACES_IN_A_ROW - 1 - index / FACES_IN_A_ROW), FACE_SIZE, FACE_SIZE))
        : null;

    /// <summary>Where an upper tile stands on its chipset sheet. Three blocks, six tiles wide; ids outside them show the first tile.</summary>
    public static Rect Tile(int tileId)
    {
        var (x, y, index) = tileId switch
        {
            >= 1 and < 48 => (288, 128, tileId),
            >= 48 and < 96 => (384, 0, tileId - 48),
            >= 96 and < 144 => (384, 128, tileId - 96),
            _ => (288, 128, 0),
        };
        return new Rect(x + index % TILES_IN_A_ROW * PlayerSettings.TILE_SIZE,
            y + index / TILES_IN_A_ROW * PlayerSettings.TILE_SIZE, PlayerSettings.TILE_SIZE, PlayerSettings.TILE_SIZE);
    }
}
