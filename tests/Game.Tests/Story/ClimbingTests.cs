/*
 * Climbs ledges and a ladder with short key presses and checks the tile where the player ends up.
 * Start puts the player on the wanted tile by replacing the game's configuration, and a Guide
 * reads whatever is going on before each check.
 */
namespace Quillmere.Tests.Story;

public sealed class ClimbingTests
{
    private static GamePlayer Player => MainData.GamePlayer;

    [Fact]
    public void Ledges_lead_up_and_down()
    {
        using var game = Start(MapIds.QUARRY, 17, 59);
        var guide = new Guide(game).Listen();
        foreach (var (button, y) in new[]
        {
            (GameButton.Up, 57), (GameButton.Up, 56), (GameButton.Up, 54), (GameButton.Up, 52), (GameButton.Down, 54), (GameButton.Down, 56),
        })
        {
            game.Hold(button, 4);
            guide.Listen();
            // A jump can outlast the four frames of the key, and coordinates read before the
            // landing could be those of another tile.
            game.Until(static () => !Player.IsMoving && !Player.IsJumping);
            Assert.Equal((17, y), (Player.X, Player.Y));
        }
    }

    [Fact]
    public void A_ladder_leads_into_the_water_and_out_of_it()
    {
        using var game = Start(MapIds.WATER_CAVES, 17, 9);
        var guide = new Guide(game).Listen();
        game.Hold(GameButton.Down, 4);
        guide.Listen();
        Assert.Equal((17, 12, true), (Player.X, Player.Y, Player.IsSwimming));
        game.Hold(GameButton.Up, 4);
        guide.Listen();
        Assert.Equal((17, 9, false), (Player.X, Player.Y, Player.IsSwimming));
    }

    /// <summary>
    /// With two dollar signs only doubled braces insert values; single ones stay part of the JSON.
    /// </summary>
    private static GameRun Start(int map, int x, int y) =>
        GameRun.FromStart(("Data/gameConfiguration.json",
            $$"""{"Data":[{"SkipTitleScreen":true,"StartMapId":{{map}},"StartMapTileX":{{x}},"StartMapTileY":{{y}},"PlayerPresetsId":3}]}"""))
            .UntilScene<SceneMap>();
}
