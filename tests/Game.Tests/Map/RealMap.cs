namespace Quillmere.Tests;

/// <summary>A map of the game itself, with the player put on one of its tiles. Until the first letter arrives it is 16 o'clock.</summary>
internal static class RealMap
{
    private const int DUVO = 1, CLOCK = 10;

    public static GameRun Enter(int id, int x, int y, int hour = 16)
    {
        var game = GameRun.FromTitle();
        GameMap.Instance!.Setup(MapFileReader.LoadMap(id)!);
        MainData.SetVariable(CLOCK, hour);
        MainData.GamePlayer.MapId = id;
        MainData.GamePlayer.MoveTo(x, y);
        MainData.GamePlayer.Visible = true;
        MainData.PlayerData.AddActor(DUVO);
        MainData.GamePlayer.Refresh();
        GameScene.ReplaceAllScenes(new SceneMap(loadedFromSave: false, GameMap.Instance, GameScreen.MapScreen), skipTransition: true);
        return game.Seconds(1);
    }
}
