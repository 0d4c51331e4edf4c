using System.Globalization;

namespace Quillmere;

/// <summary>What a developer needs to see a bug again: the screen, the saves and the log. It stays, whatever becomes of the upload.</summary>
internal sealed class BugReportFolder
{
    private const string ALL_REPORTS = "Bug Reports", LOG = "Player.log";

    private readonly string _bugName = DateTime.Now.ToString("yyyy-MM-dd h mm ss tt", CultureInfo.InvariantCulture);
    private readonly string _bugFolderPath;

    public BugReportFolder() => _bugFolderPath = Path.Combine(IOWrapper.GetSaveFilePath(), ALL_REPORTS, _bugName);

    public string[] Files => [.. IOWrapper.GetFiles(_bugFolderPath, "*").Order(StringComparer.Ordinal)];

    /// <summary>Takes the game as it is at this moment. The picture is packed beside the frames.</summary>
    public async Task Gather()
    {
        IOWrapper.CreateFolder(_bugFolderPath);
        using var screenshot = Display.Photograph();
        if (MainData.PlaythroughId.Length > 0)
        {
            Copy(DataFileReader.PathOf(SaveNames.ForAutosave(MainData.PlaythroughId)));
            Copy(DataFileReader.PathOf(SaveNames.ForAutosaveOfTheReply(MainData.PlaythroughId)));
            SaveNow();
        }
        Copy(IOWrapper.CombinePaths(IOWrapper.GetSaveFilePath(), LOG));
        await Task.Run(() => IOWrapper.WriteImage(Inside("Screenshot.png"), screenshot.ToPng())).ConfigureAwait(false);
    }

    private void SaveNow()
    {
        try
        {
            var save = PlayerSettings.SaveCreator.PrepGameForSave();
            save.MetaData.Screenshot = "";
            new DataFileReader().WriteSaveFile(_bugName, save);
            string path = DataFileReader.PathOf(_bugName);
            foreach (string file in (ReadOnlySpan<string>)[path, path + DataFileReader.META_DATA])
                IOWrapper.MoveFile(file, Inside(file));
        }
        catch (Exception problem)
        {
            // The bug may be the very thing that keeps the game from being saved.
            Logging.LogError("Failed to create save for bug report: " + problem.Message);
        }
    }

    private void Copy(string file)
    {
        if (IOWrapper.FileExists(file))
            IOWrapper.CopyFile(file, Inside(file));
    }

    private string Inside(string file) => Path.Combine(_bugFolderPath, IOWrapper.GetFileName(file));
}
