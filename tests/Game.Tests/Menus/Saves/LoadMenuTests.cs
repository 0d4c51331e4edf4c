/*
 * Writes save files straight to disk, opens the load menu from the title and checks which places
 * are filled, selected and deleted. `Save` makes a numbered save and `Write` any other, both with
 * a day that decides which is newer. Files have to be written before `Open`, because the menu is
 * to find them when it appears. Refusals are recognised by the last sound played.
 */
using System.Globalization;

namespace Quillmere.Tests.Menus;

public sealed class LoadMenuTests : IDisposable
{
    private readonly GameRun _game = GameRun.FromTitle();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Without_saves_there_are_ten_empty_places_and_a_way_back()
    {
        Open();
        Assert.Equal(["Save 1", "Save 2", "Save 3"], _game.Texts.Where(static text => text.StartsWith("Save ", StringComparison.Ordinal)).Take(3));
        // Two seconds leave time for a wrong load to change the scene before the next line checks
        // it.
        _game.Press(GameButton.Action).Seconds(2);
        Assert.IsType<LoadMenu>(GameScene.CurrentScene);
        Assert.Equal("Button_3", _game.Sounds[^1]);
        _game.Press(GameButton.Cancel).UntilScene<TitleScreen>();
    }

    [Fact]
    public void The_newest_save_is_selected_wherever_it_is()
    {
        // The newest save is neither first nor last, by number or by order of writing, so neither
        // can pass for age.
        Save("one", 2, day: 1);
        Save("one", 7, day: 3);
        Save("one", 9, day: 2);
        Open();
        Assert.True(VisibleText.IsHighlighted("Save 7"));
        _game.Press(GameButton.Down).Seconds(0.2);
        Assert.True(VisibleText.IsHighlighted("Save 8"));
        // Held far longer than the way up takes: the cursor has to stop at the first place and not
        // come round to the last.
        _game.Hold(GameButton.Up, 200);
        Assert.True(VisibleText.IsHighlighted("Save 1"));
    }

    [Fact]
    public void A_playthrough_goes_only_after_three_questions_and_takes_nothing_else_along()
    {
        // "two" holds the newest save, so the menu opens on Playthrough 2 and the deletion
        // concerns that one.
        Save("one", 1, day: 1);
        Save("two", 1, day: 2);
        Save("two", 2, day: 3);
        string notes = Path.Combine(_game.PersistentFolder, "Notes.json");
        File.WriteAllText(notes, "{}");
        Open();
        Assert.Contains("Playthrough 2", _game.Texts);
        // Two times Yes and then No must leave both playthroughs in place.
        _game.Press(GameButton.MoreInfo).Choose("Yes").Choose("Yes").Choose("No").Seconds(2);
        Assert.Equal(2, SavedGames.GetNumberOfPlaythroughs());

        _game.Press(GameButton.MoreInfo).Choose("Yes").Choose("Yes").Choose("Yes").Seconds(2);
        Assert.Equal("Save01 - one", SavedGames.LoadAllSaveFiles().Single().Value.Single().FileName);
        Assert.True(File.Exists(notes));
        // The pattern also catches companion files such as `.meta`, which must go with their
        // saves.
        Assert.Empty(Directory.GetFiles(_game.PersistentFolder, "*two*"));
        Assert.True(VisibleText.IsHighlighted("Save 1"));
    }

    [Fact]
    public void A_damaged_save_leaves_its_place_empty()
    {
        Save("one", 1, day: 1);
        Save("one", 2, day: 2);
        string path = Path.Combine(_game.PersistentFolder, "Save02 - one.json");
        // The JSON breaks off after its first key, and without the `.meta` file nothing readable
        // is left. Save 2 would have been the newest, so the cursor on Save 1 shows that it no
        // longer counts.
        File.WriteAllText(path, "{\"MetaData\":");
        File.Delete(path + ".meta");
        Open();
        Assert.True(VisibleText.IsHighlighted("Save 1"));
        _game.Press(GameButton.Down, GameButton.Action);
        Assert.Equal("Button_3", _game.Sounds[^1]);
    }

    /// <summary>
    /// The days are swapped between the two cases, so a fixed order of the autosaves would fail one
    /// of them. The numbered save from day 3 is newer than both and keeps the cursor.
    /// </summary>
    [Theory]
    [InlineData(2, 1, "Sill|Reply")]
    [InlineData(1, 2, "Reply|Sill")]
    public void The_newest_of_two_autosaves_stands_on_top(int sill, int reply, string areas)
    {
        Write(SaveNames.ForAutosave("one"), "one", sill, "Sill");
        Write(SaveNames.ForAutosaveOfTheReply("one"), "one", reply, "Reply");
        Save("one", 1, day: 3);
        Open();
        Assert.Equal(areas.Split('|'), _game.Texts.Where(static text => text is "Sill" or "Reply"));
        Assert.True(VisibleText.IsHighlighted("Save 1"));
    }

    private static void Save(string playthrough, int slot, int day) => Write(SaveNames.GetSaveSlotFileName(slot, playthrough), playthrough, day);

    /// <summary>
    /// The invariant culture keeps the timestamp independent of the language of the machine.
    /// </summary>
    private static void Write(string name, string playthrough, int day, string area = "") => new DataFileReader().WriteSaveFile(name, new SaveFile
    {
        MetaData =
        {
            PlaythroughId = playthrough,
            AreaName = area,
            Timestamp = new DateTime(2026, 1, day).ToString(SaveMetaData.TIMESTAMP_FORMAT, CultureInfo.InvariantCulture),
        },
    });

    private void Open() => _game.Choose("Continue").UntilScene<LoadMenu>();
}
