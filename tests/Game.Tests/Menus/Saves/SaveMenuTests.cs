/*
 * Saves with differing amounts of gold and reads the files back, so the amount tells which save
 * went where. `Press` goes as far as confirming a place; `Save` also waits for the party menu,
 * which is reached only if no question stands in the way. Tests of the question therefore call
 * `Press` and answer themselves.
 */
namespace Quillmere.Tests.Menus;

public sealed class SaveMenuTests : IDisposable
{
    private const string QUESTION = "Another save is here. Replace it?";

    private readonly GameRun _game = Town.Enter();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Only_ones_own_place_is_saved_over_without_a_question()
    {
        MainData.PlaythroughId = "one";
        Save(gold: 1);
        Save(gold: 2, GameButton.Down);
        // No direction is given: the list opens on place 2, the last one saved, and the game may
        // replace its own save unasked.
        Save(gold: 3);
        Assert.Equal((1, 3), (GoldIn(1), GoldIn(2)));

        // An hour ago. The list opens on the save from which one comes, not on the newest.
        PlayerSettings.LoadSavegame(SaveNames.GetSaveSlotFileName(1, "one"));
        _game.Frames(2);
        Press(gold: 4, GameButton.Down);
        Assert.Contains(QUESTION, _game.Texts);
        _game.Screenshot("menu-save-replace");
        // Confirming at once takes the preselected answer, which must leave the old save alone.
        _game.Press(GameButton.Action).Seconds(1);
        Assert.Equal(3, GoldIn(2));

        _game.Press(GameButton.Up, GameButton.Action).UntilScene<PartyMenu>().Press(GameButton.Cancel).UntilScene<SceneMap>();
        Assert.Equal((4, 3), (GoldIn(1), GoldIn(2)));
        Press(gold: 5, GameButton.Down);
        _game.Choose("Yes").UntilScene<PartyMenu>();
        Assert.Equal((4, 5), (GoldIn(1), GoldIn(2)));
    }

    [Fact]
    public void A_folder_that_was_tidied_away_is_no_reason_to_lose_a_game()
    {
        MainData.PlaythroughId = "one";
        Directory.Delete(_game.PersistentFolder, recursive: true);
        Save(gold: 1);
        Assert.Equal(1, GoldIn(1));
    }

    /// <summary>
    /// Reads the file itself and not the running game; a save that is missing fails the test here.
    /// </summary>
    private static int GoldIn(int slot) => new DataFileReader().Load(SaveNames.GetSaveSlotFileName(slot, "one"))!.PlayerData.Gold;

    private void Press(int gold, params ReadOnlySpan<GameButton> way)
    {
        MainData.PlayerData.Gold = gold;
        _game.OpenMenu("Save").UntilScene<SaveMenu>().Press(way).Press(GameButton.Action).Frames(2);
    }

    private void Save(int gold, params ReadOnlySpan<GameButton> way)
    {
        Press(gold, way);
        _game.UntilScene<PartyMenu>().Press(GameButton.Cancel).UntilScene<SceneMap>();
    }
}
