/*
 * Follows the game-over scene to what comes next: the last save if there is one, otherwise the
 * title.
 */
namespace Quillmere.Tests.Frontend;

public sealed class GameOverTests
{
    [Theory]
    [InlineData(true, typeof(SceneMap))]
    [InlineData(false, typeof(TitleScreen))]
    public void The_player_goes_on_from_the_last_save_or_begins_anew(bool hasSaved, Type next)
    {
        using var game = SmallMap.Enter("@..");
        MainData.PlaythroughId = "one";
        MainData.PlayerData.AddActor(1);
        if (hasSaved)
            PlayerSettings.SaveCreator.Save("Save01 - one");
        // The walk has to come after the save. It leads away from column 0, so X = 0 at the end
        // shows that the saved position came back.
        game.Hold(GameButton.Right, 8);
        TransitionManager.EraseScreen();
        game.Seconds(1);

        GameScene.ReplaceAllScenes(new SceneGameOver(), skipTransition: true);
        game.UntilScene<SceneGameOver>();
        Assert.False(TransitionManager.ScreenErased);
        game.Press(GameButton.Cancel, GameButton.Action, GameButton.Action).Seconds(6);
        Assert.IsType(next, GameScene.CurrentScene);
        Assert.Equal(0, MainData.GamePlayer.X);
    }
}
