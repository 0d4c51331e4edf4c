/*
 * Lays a list of the unlocked places over the world map and sends the party to the one that is
 * picked. The map follows the selection: ShowSelectedLocation centres it whenever the list is
 * built or its index changes. Update replaces the inherited one without calling it, so the base's
 * scrolling and zooming don't run here; only turning to the other map is offered again.
 */
namespace Quillmere;

/// <summary>The map of the world with a list of the places that the party can go to at once. The map follows the list.</summary>
public sealed class TeleportWindow : MapWindow
{
    private const int WIDTH = 80, HEIGHT = 154, ROW_HEIGHT = 12, Z_OFFSET = 60;

    private readonly Window _teleportLocationListBackground = new("Teleport Location List", Z_OFFSET) { ShowFrameAndBackground = true };
    private OptionListWindow<MapTeleportLocation> _teleportLocationList;

    /// <param name="teleporterId">The location where the player stands.</param>
    public TeleportWindow(int teleporterId)
    {
        // The index counts among the unlocked places and is not the Id. It is -1 when the player's
        // own place isn't among them.
        _teleportLocationList = CreateList(Array.FindIndex(UnlockedLocations, location => location.Id == teleporterId));
        ShowSelectedLocation();
    }

    // The list stands at the edge of the screen, and the player may change the window's shape meanwhile.
    private static int Left => GameScreen.MinScreenX + 1;

    public override void Update()
    {
        // The background keeps the X it was last given, so a difference means that the screen edge
        // has moved and the list must be rebuilt there.
        if (_teleportLocationListBackground.X != Left)
        {
            _teleportLocationList.Dispose();
            // The argument is read before the assignment, so the old list still supplies the
            // selection.
            _teleportLocationList = CreateList(_teleportLocationList.SelectedIndex);
            ShowSelectedLocation();
        }
        // Only a changed index moves the map. Centring in every Update would switch straight back
        // after TurnOver, because CenterOn also shows the map that the place belongs to.
        int before = _teleportLocationList.SelectedIndex;
        _teleportLocationList.Update();
        if (_teleportLocationList.SelectedIndex != before)
            ShowSelectedLocation();
        if (TurnsOver)
            TurnOver();
        else if (GameInput.Instance.IsTriggered(GameButton.Action) && _teleportLocationList.SelectedValue is { } location)
            TeleportPlayer(location.TeleportDestinationMapId, location.TeleportDestinationMapX, location.TeleportDestinationMapY);
    }

    public override void Dispose()
    {
        base.Dispose();
        _teleportLocationList.Dispose();
        _teleportLocationListBackground.Dispose();
    }

    private static void TeleportPlayer(int mapId, int tileX, int tileY)
    {
        AudioInterface.PlaySound("Recovery5", 80);
        TransitionManager.Transition(() =>
        {
            GameScreen.Instance.StopWeather();
            // This menu's scene is removed before the map scene is asked to move the party.
            // Without a map scene nothing more happens.
            GameScene.RemoveCurrentScene(0, 0);
            if (SceneMap.Instance is not { } scene)
                return;
            // The player keeps facing the same way. An autosave is requested only if the move
            // succeeded; otherwise the failed destination is logged.
            if (scene.TeleportPlayer(mapId, tileX, tileY, MainData.GamePlayer.Direction))
                scene.AutosaveSoon();
            else
                Logging.LogError($"The teleporter leads nowhere: there is no place {tileX}, {tileY} on a map {mapId}.");
        });
    }

    private OptionListWindow<MapTeleportLocation> CreateList(int selectedIndex)
    {
        _teleportLocationListBackground.UpdatePositionAndBounds(Left, 0, WIDTH, HEIGHT);
        var list = new OptionListWindow<MapTeleportLocation>(1, Left + 8, 8, WIDTH, GameScreen.Height, Z_OFFSET + 1, ROW_HEIGHT);
        list.SetOptions(UnlockedLocations.Select(static location => new UsableOption<MapTeleportLocation>(location, text: location.Name)), selectedIndex);
        return list;
    }

    private void ShowSelectedLocation()
    {
        if (_teleportLocationList.SelectedValue is { } location)
            CenterOn(location);
    }
}
