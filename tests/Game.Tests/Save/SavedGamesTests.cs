/*
 * Checks how SavedGames finds, groups and counts the saves in a folder. The constructor points the
 * static IOWrapper at a temporary folder, the tests fill it through DataFileReader or with raw
 * text, and Dispose points it away again before deleting the folder.
 */
namespace Quillmere.Tests;

public sealed class SavedGamesTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("quillmere-saves-").FullName;

    public SavedGamesTests() => IOWrapper.Init(new IOHandler(_folder));

    public void Dispose()
    {
        IOWrapper.Init(new IOHandler());
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void Saves_are_grouped_by_playthrough_and_a_damaged_one_takes_nobody_down()
    {
        Save("Save02 - a", "a", "01/02/2026 08:00:00 AM");
        Save("Autosave - a", "a", "01/02/2026 08:00:00 PM");
        Save("Save10 - epilogue", "epilogue", "03/01/2026 12:30:00 AM");
        // Without a playthrough id the save is listed under "Default", and a timestamp that is no
        // date does not keep it out.
        Save("Savegame", "", "no date");
        // Broken off within its metadata and without a .meta file beside it, so nothing can be
        // read from it. It must be missing from group "a" without an exception.
        File.WriteAllText(Path.Combine(_folder, "Save05 - a.json"), "{\"MetaData\":{\"Time");
        File.WriteAllText(Path.Combine(_folder, "Notes.json"), "{}");
        // Only outside Windows can a backslash be part of a file name. There it must not be taken
        // for a folder.
        if (!OperatingSystem.IsWindows())
            File.WriteAllText(Path.Combine(_folder, @"Saves\Save01 - a.json"), "{}");

        var playthroughs = SavedGames.LoadAllSaveFiles();

        Assert.Equal(["Default", "a", "epilogue"], playthroughs.Keys.Order(StringComparer.Ordinal));
        Assert.Equal([("Autosave", true), ("Save02", false)], playthroughs["a"].Select(save => (save.SaveDisplayName, save.IsAutosave)).Order());
        Assert.Equal("Savegame", playthroughs["Default"].Single().FileName);
        // "Default" is a group in the list but is not counted as a playthrough, hence 2 and not 3.
        Assert.Equal(2, SavedGames.GetNumberOfPlaythroughs());
        Assert.Equal("Autosave - a", SavedGames.GetLatestSaveForPlaythrough("a")?.FileName);
        Assert.Null(SavedGames.GetLatestSaveForPlaythrough(" "));
        Assert.True(SavedGames.AnyExists());
    }

    [Fact]
    public void Without_saves_there_are_no_playthroughs()
    {
        // Settings are .json files in the same folder, so the ending alone must not make a save.
        File.WriteAllText(Path.Combine(_folder, "Custom Input Config.json"), "{}");

        Assert.False(SavedGames.AnyExists());
        Assert.Empty(SavedGames.LoadAllSaveFiles());
    }

    private static void Save(string name, string playthrough, string time) =>
        new DataFileReader().WriteSaveFile(name, new SaveFile { MetaData = { PlaythroughId = playthrough, Timestamp = time } });
}
