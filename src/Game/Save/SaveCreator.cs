using System.Globalization;

namespace Quillmere;

/// <summary>Turns the game in progress into a save, with the picture that the lists show beside it.</summary>
public sealed class SaveCreator
{
    private const int SCREENSHOT_WIDTH = 213;
    private const int SCREENSHOT_HEIGHT = 120;

    private readonly DataFileReader _files = new();
    private Texture? _screenshot;
    private string _serializedScreenshot = "";

    /// <summary>Between the last doorstep and the Reply nothing is saved. What comes after is, since it replaces nothing.</summary>
    public static bool MayAutosave => !MainData.PlayerData.AutosaveDisabled || IsInTheReply;

    internal static bool IsInTheReply => GameMap.Instance?.MapId == MapIds.REPLY;

    /// <summary>Saves by hand. A failure reaches the caller, and the save that was there before is still there.</summary>
    /// <param name="fileName">See <see cref="SaveNames"/>.</param>
    public void Save(string fileName)
    {
        var save = PrepareLiveTree();
        _files.WriteSaveFile(fileName, WithScreenshot(save));
        save.LastSavedTo = fileName;
    }

    /// <summary>Replaces the playthrough's autosave. The Reply has one of its own.</summary>
    public void Autosave()
    {
        // Nobody changes the live tree before the file is written, unless another thread writes it.
        var save = PlatformSettings.CanSaveAsync ? PrepGameForSave() : PrepareLiveTree();
        string id = save.MetaData.PlaythroughId;
        _files.SaveAsync(IsInTheReply ? SaveNames.ForAutosaveOfTheReply(id) : SaveNames.ForAutosave(id), WithScreenshot(save));
    }

    /// <summary>The game as it is now, exactly as a file would hold it. The copy is the caller's own.</summary>
    public SaveFile PrepGameForSave() => Json.Copy(PrepareLiveTree());

    /// <summary>Takes the picture for the next saves. A save from the menu shows the map from which the menu was opened.</summary>
    public void CaptureScreenshotForSave()
    {
        Forget();
        // Before many a boss it flashes, the Reply begins in white, on phones the controls lie over it, and the list would show that.
        _screenshot = GameScreen.MapScreen.LookBehindCovers(static () =>
            GameManager.Find()?.InputCanvas.LookThrough(static () => Camera.Main?.Miniature(SCREENSHOT_WIDTH, SCREENSHOT_HEIGHT)));
    }

    /// <summary>A PNG as base64; empty before the first picture was taken.</summary>
    public string GetSerializedScreenshot()
    {
        if (_serializedScreenshot.Length == 0 && _screenshot != null)
            _serializedScreenshot = Convert.ToBase64String(_screenshot.ToPng());
        return _serializedScreenshot;
    }

    internal void Forget()
    {
        _screenshot?.Dispose();
        _screenshot = null;
        _serializedScreenshot = "";
    }

    /// <summary>Everyone writes their part.</summary>
    private static SaveFile PrepareLiveTree()
    {
        var live = MainData.SaveData;
        live.SaveTimestamp = Clock.Calendar();
        live.NewestSave = Math.Max(SaveMetaData.SecondsAt(live.SaveTimestamp), live.NewestSave + 1);
        MainData.PrepareSave();
        GameMap.Instance?.PrepareSave();
        GameScreen.MapScreen.PrepareSave();
        live.MetaData = Describe(live);
        return live;
    }

    private SaveFile WithScreenshot(SaveFile save)
    {
        save.MetaData.Screenshot = GetSerializedScreenshot();
        return save;
    }

    private static SaveMetaData Describe(SaveFile save)
    {
        var player = save.PlayerData;
        GameActorSaveData[] party = [.. player.PartyMembers.Select(id => player.PartySaveData.First(member => member.ActorId == id))];
        int[] levels = [.. party.Select(static member => member.Level)];
        return new SaveMetaData
        {
            ElapsedTime = save.SecondsElapsed,
            PartyLevel = levels is [var leader, ..] ? leader : 1,
            ActorCount = levels.Length,
            ActorIds = player.PartyMembers,
            ActorLevels = levels,
            ActorClasses = [.. party.Select(static member => member.SpecializationClass)],
            SavedAt = save.NewestSave,
            Timestamp = save.SaveTimestamp.ToString(SaveMetaData.TIMESTAMP_FORMAT, CultureInfo.InvariantCulture),
            PlaythroughId = MainData.PlaythroughId,
            Version = PlayerSettings.VERSION,
            AreaName = GameMap.Instance?.MapSettings?.AreaName ?? "",
            Chapter = player.Chapter,
        };
    }
}
