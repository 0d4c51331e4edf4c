/*
 * Checks the two screens that show the world map. MapMenu opens with a button and can be scrolled,
 * zoomed and turned from the green side to the snowy one. TeleportMenu opens through a request
 * that Open queues in GameTemp, and it lists the pillars whose game variables say that they were
 * found, so a test sets those before opening. Positions are compared in world units, with 16
 * pixels to a unit.
 */
namespace Quillmere.Tests.Menus;

public sealed class MapMenuTests : IDisposable
{
    /// <summary>
    /// Indices into GameVariables, one for each place. A place counts as found when its variable
    /// equals TELEPORTER_UNLOCKED.
    /// </summary>
    private const int AMBREN = 322, CASTLE = 323, ORCHARDS = 327, OSTREY = 328, VELHARTH = 326;

    private readonly GameRun _game = Town.Enter();

    /// <summary>
    /// Looked up anew on each use. While the snowy side is shown there is no such node, so turn
    /// back before reading it.
    /// </summary>
    private static Node GreenMap => World.Find("MapGreen")!;

    private static (bool Green, bool Snow) Shown => (World.Find("MapGreen") != null, World.Find("MapSnow") != null);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_map_is_scrolled_zoomed_and_turned_over()
    {
        _game.Press(GameButton.Map).UntilScene<MapMenu>();
        var start = GreenMap.Position;
        _game.Hold(GameButton.Right, 10).Frames();
        // Ten frames move the map by 70 pixels, 7 a frame, which is 4.375 units. It slides left
        // when the view goes right.
        Assert.Equal(start.X - 70 / 16f, GreenMap.Position.X, 0.001f);
        var place = GreenMap.Position;
        _game.Press(GameButton.Map);
        Assert.Equal((false, true), Shown);
        _game.Press(GameButton.Map);
        // Turning the map over twice keeps the place it was scrolled to.
        Assert.Equal(place, GreenMap.Position);

        // It still fills the screen when it is smallest.
        _game.Hold(GameButton.PageRight, 100);
        // The smallest scale is about 0.295, which draws 1450 pixels as 428. The hold lasts longer
        // than needed, to run into the limit.
        Assert.Equal(428 / 1450f, GreenMap.Children[0].Scale.X, 0.0001f);
        Assert.Equal(GameScreen.MinScreenX / 16f, GreenMap.Position.X, 0.001f);
        _game.Hold(GameButton.PageLeft, 300);
        Assert.Equal(1.5f, GreenMap.Children[0].Scale.X);
        _game.Press(GameButton.Cancel).UntilScene<SceneMap>();
    }

    [Fact]
    public void No_quill_reaches_over_the_upper_edge_however_small_the_map_is()
    {
        MainData.GameVariables[VELHARTH] = MainData.TELEPORTER_UNLOCKED;
        _game.Press(GameButton.Map).UntilScene<MapMenu>().Hold(GameButton.PageRight, 100);
        var picture = GreenMap.Children[0];
        // The first child is the picture and the rest are marks. At the smallest scale the upper
        // bound is about 1500 * 0.295 / 16 = 27.7 units.
        Assert.All(GreenMap.Children.Skip(1), mark => Assert.InRange(mark.LocalPosition.Y + 1, 0, 1500 * picture.Scale.Y / 16));
    }

    [Fact]
    public void A_pillar_leads_to_every_other_one_that_was_found_and_the_journey_is_saved()
    {
        MainData.PlayerData.AutosaveDisabled = false;
        foreach (int pillar in (ReadOnlySpan<int>)[AMBREN, ORCHARDS, OSTREY])
            MainData.GameVariables[pillar] = MainData.TELEPORTER_UNLOCKED;
        // A value other than the unlocked one: the castle must be missing from the list below.
        MainData.GameVariables[CASTLE] = 1;
        var player = MainData.GamePlayer;
        player.Direction = Direction.Left;

        Open(6);
        Assert.Equal(["Ambren", "Orchards", "Ostrey"], _game.Texts);
        // Resizing with the menu open must keep the selection and leave the labels on the screen.
        _game.Window.Resize(new Resolution(960, 720), false);
        _game.Frames(3);
        Assert.True(VisibleText.IsHighlighted("Orchards"));
        Assert.All(VisibleText.Find(), static label => Assert.True(label.Position.X > 0));
        // Ostrey lies on the snowy side, so moving the selection turns the map over and back.
        _game.Press(GameButton.Down);
        Assert.Equal((false, true), Shown);
        _game.Press(GameButton.Up);
        Assert.Equal((true, false), Shown);
        _game.Press(GameButton.Action).UntilScene<SceneMap>();
        // The journey changes map and tile but keeps the direction set before it.
        Assert.Equal((15, 9, 8, Direction.Left), (GameMap.Instance!.MapId, player.X, player.Y, player.Direction));

        Open(1);
        _game.Choose("Ambren").UntilScene<SceneMap>();
        Assert.Equal((9, 4, 6), (GameMap.Instance.MapId, player.X, player.Y));
        // Gives the autosave time to be written before it is read back from its file.
        _game.Seconds(1);
        Assert.Equal(9, new DataFileReader().Load(SaveNames.ForAutosave(MainData.PlaythroughId))?.PlayerLocation.MapId);
    }

    [Fact]
    public void Without_a_pillar_there_is_nowhere_to_go()
    {
        Open(1);
        // Neither button may close the menu or start a journey. Cancel is the way out.
        _game.Press(GameButton.Action, GameButton.Down).Seconds(1);
        Assert.IsType<TeleportMenu>(GameScene.CurrentScene);
        _game.Press(GameButton.Cancel).UntilScene<SceneMap>();
    }

    private void Open(int teleporter)
    {
        GameTemp.QueuedTeleportMenu = new QueuedTeleportMenu(teleporter);
        _game.UntilScene<TeleportMenu>();
    }
}
