using System.Text.RegularExpressions;

namespace Quillmere.Tests;

/// <summary>Some players open their saves and write what they like.</summary>
public sealed partial class EditedSaveTests
{
    private const string NAME = "Save01 - edited";
    /// <summary>The game goes on from there, or is back at the title. It never gets stuck.</summary>
    [Theory]
    [InlineData("-1")]
    [InlineData("2147483647")]
    public void A_number_changed_by_hand_never_stops_the_game(string number)
    {
        using var game = GameRun.FromTitle();
        PlayerSettings.DebugStartOnMap(playerPresetsId: 5, MapIds.AMBREN, 20, 20);
        game.UntilScene<SceneMap>();
        PlayerSettings.SaveCreator.Save(NAME);
        string file = Path.Combine(game.PersistentFolder, NAME + ".json"), save = File.ReadAllText(file);

        // Once for every name that has a number.
        foreach (var place in Numbers().Matches(save).DistinctBy(match => match.Groups["name"].Value))
        {
            var old = place.Groups["number"];
            File.WriteAllText(file, string.Concat(save.AsSpan(0, old.Index), number, save.AsSpan(old.Index + old.Length)));

            PlayerSettings.LoadSavegame(NAME);
            game.Frames(2);

            Assert.True(GameScene.CurrentScene is SceneMap or TitleScreen or ErrorNotificationScene, $"{place.Value} ended in {GameScene.CurrentScene}");
            PlayerSettings.SaveCreator.PrepGameForSave();
        }
    }

    [GeneratedRegex("""
        "(?<name>\w+)":(?<number>-?\d+)\b
        """)]
    private static partial Regex Numbers();
}
