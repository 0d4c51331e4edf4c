namespace Quillmere;

/// <summary>The pictures that scripts show, by their numbers.</summary>
public sealed partial class GameScreen
{
    private const string CHAPTER_CARD = "Chapter0";

    private readonly Dictionary<int, GamePicture> _pictures = [];

    /// <param name="position">Its middle, in virtual pixels.</param>
    /// <param name="color">Half grey leaves it as it is.</param>
    /// <param name="scrollWithMap">It lies on the map, corner on corner, wherever its position is.</param>
    public void ShowPicture(int pictureId, string textureName, Vector2 position, Color color, ZLayer zLayer,
        bool scrollWithMap, bool affectedByTint, bool affectedByFlash, bool affectedByScreenShake)
    {
        // A chapter begins with its title.
        if (textureName.StartsWith(CHAPTER_CARD, StringComparison.Ordinal))
            MainData.PlayerData.Chapter = textureName[^1..];
        ShowPicture(new PictureSaveData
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

    /// <param name="color">None: it keeps its own.</param>
    /// <param name="time">In seconds.</param>
    public void MovePicture(int pictureId, Vector2 position, Color? color, float time) =>
        _pictures.GetValueOrDefault(pictureId)?.Move(position, color, time);

    public void ErasePicture(int id)
    {
        if (_pictures.Remove(id, out var picture))
            picture.Dispose();
    }

    public void DestroyPictures()
    {
        foreach (var picture in _pictures.Values)
            picture.Dispose();
        _pictures.Clear();
    }

    public void ShowPictures() => SetPicturesVisible(true);

    /// <summary>A battle begins.</summary>
    public void HidePictures() => SetPicturesVisible(false);

    public void CreatePicturesFromSave()
    {
        DestroyPictures();
        foreach (var saved in MainData.SaveData.Pictures)
            if (saved.TextureName.Length > 0)
                ShowPicture(saved);
    }

    /// <summary>The rest of the screen's state is in the save tree all the time.</summary>
    public void PrepareSave() => MainData.SaveData.Pictures = [.. _pictures.Values.Select(static picture => picture.Data)];

    private void ShowPicture(PictureSaveData data)
    {
        ErasePicture(data.Id);
        _pictures[data.Id] = new GamePicture(this, data);
    }

    private void SetPicturesVisible(bool visible)
    {
        foreach (var picture in _pictures.Values)
            picture.Visible = visible;
    }

    private void UpdatePictures()
    {
        foreach (var picture in _pictures.Values)
            picture.Update(this);
    }
}
