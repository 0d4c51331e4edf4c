/*
 * Checks how DataFileReader writes and reads saves in a temporary folder, with a FaultyDisk in
 * between that can break a chosen step. A save is a pair of files: the game in .json, and beside
 * it a .json.meta with the list entry and the picture. The constructor puts the disk into the
 * static IOWrapper and Dispose puts a plain IOHandler back. Write gives gold and picture the same
 * number, so a test can tell which version of a save it got and whether both halves belong
 * together.
 */
namespace Quillmere.Tests;

public sealed class SaveFileTests : IDisposable
{
    private const string NAME = "Save03 - epilogue";
    /// <summary>
    /// A second save in the same folder, which must come through every broken write of the first
    /// untouched.
    /// </summary>
    private const string NEIGHBOUR = "Autosave - epilogue";

    private readonly string _folder = Directory.CreateTempSubdirectory("quillmere-saves-").FullName;
    private readonly FaultyDisk _disk;
    private readonly DataFileReader _saves = new();

    /// <summary>
    /// xUnit makes a new instance for each test case, so each case gets its own folder and disk.
    /// </summary>
    public SaveFileTests() => IOWrapper.Init(_disk = new FaultyDisk(_folder));

    public void Dispose()
    {
        // IOWrapper is static and outlives the test, so it is turned away from the folder before
        // that is deleted.
        IOWrapper.Init(new IOHandler());
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void The_picture_stands_only_beside_the_save()
    {
        Write(NAME, gold: 70);

        Assert.Equal([NAME + ".json", NAME + ".json.meta"], FileNames());
        // The game file has the key but no picture, which keeps it small. The picture is found
        // only by way of the metadata.
        Assert.Contains("\"Screenshot\":\"\"", File.ReadAllText(Path.Combine(_folder, NAME + ".json")));
        Assert.Equal("picture of 70", _saves.LoadSaveMetaData(NAME)!.Screenshot);
        Assert.Equal(70, _saves.Load(NAME)!.PlayerData.Gold);
    }

    /// <summary>Whatever breaks and whenever: the game can go on from the earlier save or the new one, and is told.</summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void A_write_that_breaks_at_any_step_loses_nothing(bool slotIsTaken, bool programDies)
    {
        Write(NEIGHBOUR, gold: 5);
        // The armed step moves on by one each round until a write gets through without meeting it.
        // The number of steps need not be known here, and steps added to the writing later are
        // covered too.
        for (int step = 1; ; step++)
        {
            _disk.Repair();
            // Clears the slot with all leftovers of the round before. The pattern starts with the
            // full name, so the neighbour stays.
            foreach (string file in Directory.GetFiles(_folder, NAME + "*"))
                File.Delete(file);
            if (slotIsTaken)
                Write(NAME, gold: 1);

            _disk.Arm(step, programDies);
            bool told = Record.Exception(() => Write(NAME, gold: 2)) is IOException;
            bool failed = _disk.Failed;
            // The loads that follow must see what is really in the folder, so the disk has to work
            // again first.
            _disk.Repair();

            int? gold = _saves.Load(NAME)?.PlayerData.Gold;
            string? picture = _saves.LoadSaveMetaData(NAME)?.Screenshot;
            int? before = slotIsTaken ? 1 : null;
            // There are three outcomes. Without an exception both files are new. With one, while
            // the program lives, the earlier state is back, which for an empty slot means no save
            // at all. If the program dies nothing can be tidied, so old or new gold will do, but
            // the picture must be empty or match: gold 2 beside "picture of 1" fails.
            if (!told)
                Assert.Equal((2, "picture of 2"), (gold, picture));
            else if (!programDies)
                Assert.Equal((before, before == null ? null : "picture of 1"), (gold, picture));
            else
                Assert.True((gold == before || gold == 2) && (string.IsNullOrEmpty(picture) || picture == $"picture of {gold}"));
            Assert.Equal(5, _saves.Load(NEIGHBOUR)!.PlayerData.Gold);

            // What a broken write left behind is in nobody's way.
            Write(NAME, gold: 3);
            Assert.Equal(3, _saves.Load(NAME)!.PlayerData.Gold);
            // Two files each for the slot and its neighbour, so nothing temporary is left.
            Assert.Equal(4, FileNames().Length);
            if (!failed)
                break;
        }
    }

    [Fact]
    public void Saves_that_a_backup_brought_back_read_only_are_replaced()
    {
        Write(NAME, gold: 1);
        // Adds leftovers of broken writes, which become read-only along with the save. The next
        // write has to remove them as well, since only the pair may remain.
        foreach (string leftover in (string[])[".json.new.new", ".json.meta.old", ".json.old"])
            File.WriteAllText(Path.Combine(_folder, NAME + leftover), "");
        foreach (string file in Directory.GetFiles(_folder))
            File.SetAttributes(file, FileAttributes.ReadOnly);

        Write(NAME, gold: 2);

        Assert.Equal(2, _saves.Load(NAME)!.PlayerData.Gold);
        Assert.Equal([NAME + ".json", NAME + ".json.meta"], FileNames());
        // The system lets an administrator write into such a file, but then the mark stays on it.
        Assert.All(Directory.GetFiles(_folder), static file => Assert.False(new FileInfo(file).IsReadOnly, file));
    }

    /// <summary>
    /// An empty file, one cut off in the middle, a number too large for the gold and a file of zero
    /// characters must all end in the same InvalidDataException with the save's name in it.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("{\"PlayerData\":{\"Gold\":7")]
    [InlineData("{\"PlayerData\":{\"Gold\":1e99}}")]
    [InlineData("\0\0\0\0")]
    public void A_damaged_save_is_told_and_still_listed(string text)
    {
        Write(NAME, gold: 7);
        File.WriteAllText(Path.Combine(_folder, NAME + ".json"), text);

        Assert.Contains(NAME, Assert.Throws<InvalidDataException>(() => _saves.Load(NAME)).Message);
        // The list entry has its own file, so damage to the game file does not take the save off
        // the list.
        Assert.Equal("picture of 7", _saves.LoadSaveMetaData(NAME)!.Screenshot);
    }

    /// <summary>A file cut off anywhere or with any letter changed is either named as damaged or still a game.</summary>
    [Fact]
    public void No_damage_stops_the_game()
    {
        Write(NAME, gold: 7);
        string file = Path.Combine(_folder, NAME + ".json");
        string whole = File.ReadAllText(file);
        // Trying one place in 29 keeps the number of loads bearable. Place 0 is included, which
        // gives an empty file.
        for (int place = 0; place < whole.Length; place += 29)
        {
            // Any shorter beginning lacks at least the closing brace, so loading it must fail.
            LoadOrBeTold(whole[..place], mustBeTold: true);
            // A changed letter may still leave a readable save, such as a 0 in place of another
            // digit, so here both outcomes are right. The length stays the same.
            foreach (char damage in "0\"{],\0")
                LoadOrBeTold(string.Concat(whole.AsSpan(0, place), [damage], whole.AsSpan(place + 1)), mustBeTold: false);
        }

        void LoadOrBeTold(string text, bool mustBeTold)
        {
            File.WriteAllText(file, text);
            try
            {
                Assert.NotNull(_saves.Load(NAME));
                // A cut-off file that loads fails here. The assertion's exception is not an
                // InvalidDataException, so the catch below does not swallow it.
                Assert.False(mustBeTold);
            }
            catch (InvalidDataException problem)
            {
                Assert.Contains(NAME, problem.Message);
            }
        }
    }

    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("{\"ElapsedTime\":12,")]
    public void Without_meta_data_a_save_is_listed_from_itself(string? text)
    {
        Write(NAME, gold: 7);
        string metaData = Path.Combine(_folder, NAME + ".json.meta");
        File.Delete(metaData);
        if (text != null)
            File.WriteAllText(metaData, text);

        // The 60 seconds come from the game file, not the 12 from the broken metadata. The picture
        // is empty because the game file has none.
        Assert.Equal((60, ""), (_saves.LoadSaveMetaData(NAME)!.ElapsedTime, _saves.LoadSaveMetaData(NAME)!.Screenshot));
    }

    [Fact]
    public void A_missing_save_is_none()
    {
        Assert.Null(_saves.Load(NAME));
        Assert.Null(_saves.LoadSaveMetaData(NAME));
    }

    /// <summary>
    /// The id goes into the JSON text as it stands, so backslashes are escaped twice: four in the
    /// source are two in the file and one in the id.
    /// </summary>
    [Theory]
    [InlineData("epilogue", true)]
    [InlineData("0f8fad5b-d9cb-469f-a165-70867728950e", true)]
    [InlineData("../../.bashrc", false)]
    [InlineData("..\\\\..\\\\boot", false)]
    [InlineData("C:evil", false)]
    [InlineData("a\\u0000b", false)]
    [InlineData("", false)]
    public void A_playthroughs_id_cannot_lead_out_of_the_folder(string id, bool isKept)
    {
        File.WriteAllText(Path.Combine(_folder, NAME + ".json"), "{\"MetaData\":{\"PlaythroughId\":\"" + id + "\"}}");

        string loaded = _saves.Load(NAME)!.MetaData.PlaythroughId;

        Assert.Equal(isKept, loaded == id);
        // On loading, a refused id is replaced by a Guid, while the list entry gets an empty one.
        Assert.True(isKept || Guid.TryParse(loaded, out _));
        Assert.Equal(isKept ? id : "", _saves.LoadSaveMetaData(NAME)!.PlaythroughId);
        // The file name is checked too: one that leads to the parent folder is refused before
        // anything is written.
        Assert.Throws<ArgumentException>(() => Write("../" + NAME, gold: 1));
    }

    [Fact]
    public void An_edited_save_is_put_right()
    {
        File.WriteAllText(Path.Combine(_folder, NAME + ".json"), """
            {
                "MetaData": { "ActorIds": [1, 2, 3], "ActorLevels": [4], "ElapsedTime": -1e30 },
                "System": null,
                "MapEvents": [null, { "EventLayer": 900, "MoveRouteIndex": 2147483647, "RunningEvents": [{ "CurrentCommandIndex": -5 }] }],
                "RunningEvents": [{ "Commands": [{}, null], "CurrentCommandIndex": 99 }],
                "PlayerData": { "DifficultyMode": 77, "ElvenArtifactStatus": 9, "Items": null, "PartySaveData": [null] }
            }
            """);

        var save = _saves.Load(NAME)!;

        // Three actors but only one level: the missing levels are filled up with 1, so both arrays
        // can be walked with the same index.
        Assert.Equal([4, 1, 1], save.MetaData.ActorLevels);
        // The negative time becomes 0, and the count follows the three ids although the file has
        // none.
        Assert.Equal((0, 3), (save.MetaData.ElapsedTime, save.MetaData.ActorCount));
        Assert.Equal("(OFF)", save.System.CurrentMusic.name);
        // The null before this event keeps its place, hence index 1. An unknown layer and indexes
        // out of range fall back to the first values.
        Assert.Equal((EventLayer.BelowCharacters, 0, 0),
            (save.MapEvents[1].EventLayer, save.MapEvents[1].MoveRouteIndex, save.MapEvents[1].RunningEvents[0].CurrentCommandIndex));
        Assert.Equal(9, (int)save.PlayerData.ElvenArtifactStatus);
        // 99 is brought down to 2, the number of commands, which is just past the last one.
        Assert.Equal(2, save.RunningEvents[0].CurrentCommandIndex);
        // A null array becomes an empty one, but a null inside an array still counts as an entry.
        Assert.Equal((DifficultyMode.Normal, 0, 1), (save.PlayerData.DifficultyMode, save.PlayerData.Items.Length, save.PlayerData.PartySaveData.Length));
    }

    private void Write(string name, int gold) => _saves.WriteSaveFile(name, new SaveFile
    {
        MetaData = { Screenshot = $"picture of {gold}", ElapsedTime = 60, PlaythroughId = "epilogue" },
        PlayerData = { Gold = gold },
    });

    /// <summary>
    /// Sorted because the file system promises no order.
    /// </summary>
    private string[] FileNames() => [.. Directory.GetFiles(_folder).Select(path => Path.GetFileName(path)).Order()];
}
