/*
 * Holds the shown pictures in a dictionary, at most one for each number, and owns them: whatever
 * leaves the dictionary is disposed of. Scripts show, move and erase by number, and Update moves
 * every picture on. For saving, the data of the pictures is gathered into a list, from which Load
 * builds them anew.
 */
namespace Quillmere;

/// <summary>The pictures that scripts show, by their numbers.</summary>
internal sealed class ScreenPictures(GameScreen screen)
{
    private const string CHAPTER_CARD = "Chapter0";

    private readonly Dictionary<int, GamePicture> _pictures = [];

    /// <summary>
    /// The last character of a chapter card's name becomes the player's chapter, so "Chapter03"
    /// sets "3". Load goes straight to the other Show and leaves the chapter alone.
    /// </summary>
    internal void Show(int pictureId, string textureName, Vector2 position, Color color, ZLayer zLayer,
        bool scrollWithMap, bool affectedByTint, bool affectedByFlash, bool affectedByScreenShake)
    {
        // A chapter begins with its title.
        if (textureName.StartsWith(CHAPTER_CARD, StringComparison.Ordinal))
            MainData.PlayerData.Chapter = textureName[^1..];
        Show(new PictureSaveData
        {
            Id = pictureId,
            TextureName = textureName,
            Color = color,
            Position = position,
            ZLayer = (int)zLayer,
            ScrollWithMap = scrollWithMap,
            AffectedByTint = affectedByTint,
            AffectedByFlash = affectedByFlash,
            AffectedByScreenShake = affectedByScreenShake,
        });
    }

    /// <summary>
    /// A number without a picture is passed over.
    /// </summary>
    internal void Move(int pictureId, Vector2 position, Color? color, float time) =>
        _pictures.GetValueOrDefault(pictureId)?.Move(position, color, time);

    internal void Erase(int id)
    {
        if (_pictures.Remove(id, out var picture))
            picture.Dispose();
    }

    internal void Clear()
    {
        foreach (var picture in _pictures.Values)
            picture.Dispose();
        _pictures.Clear();
    }

    internal void ShowAll() => SetVisible(true);

    internal void HideAll() => SetVisible(false);

    internal void Load()
    {
        // Pictures from before the load would otherwise stay beside the saved ones wherever their
        // numbers differ.
        Clear();
        foreach (var saved in MainData.SaveData.Pictures)
            if (saved.TextureName.Length > 0)
                Show(saved);
    }

    internal void PrepareSave() => MainData.SaveData.Pictures = [.. _pictures.Values.Select(static picture => picture.Data)];

    private void Show(PictureSaveData data)
    {
        // A number that is in use gets a new picture. The old one has to be disposed of first, as
        // the assignment below would only drop it.
        Erase(data.Id);
        _pictures[data.Id] = new GamePicture(screen, data);
    }

    private void SetVisible(bool visible)
    {
        // Pictures shown after this call aren't reached by it.
        foreach (var picture in _pictures.Values)
            picture.Visible = visible;
    }

    internal void Update()
    {
        foreach (var picture in _pictures.Values)
            picture.Update(screen);
    }
}
