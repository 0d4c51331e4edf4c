/*
 * Moves the player between maps and darkens or restores the screen for a script. A transfer takes
 * several updates: TeleportPlayer first starts the fade, returns false until the screen is dark,
 * and only then saves and moves the player. The fields remember between these runs which fade is
 * under way and whether a save is due. PrepareAutosaveFor must run before the event's commands,
 * while the player's earlier position and the picture of the map can still be had.
 */
namespace Quillmere;

/// <summary>The player goes to another place. Whoever walks through a door by himself finds the game saved in front of it.</summary>
internal sealed class ScriptTransfer(GameInterpreter script, ScriptLines lines)
{
    /// <summary>
    /// Set only when the transfer darkened the screen itself. If the script had erased it before,
    /// it stays dark until the script shows it again.
    /// </summary>
    private bool _fadeInAfterTeleport;
    private bool _fadingScreen;
    private bool _autosaveOnTeleport;
    private (int X, int Y)? _autosavePlayerPosition;

    internal bool CommandTransferPlayer(EventCommand command)
    {
        // A missing direction, or 0, keeps the way the player is facing.
        var direction = command.CommandParameters.Length > 3 && command[3] > 0 ? PlaceCommands.DirectionOf(command[3]) : MainData.GamePlayer.Direction;
        return TeleportPlayer(command[0], command[1], command[2], direction);
    }

    internal bool CommandRecallToLocation(EventCommand command) =>
        TeleportPlayer(MainData.GetVariable(command[0]), MainData.GetVariable(command[1]), MainData.GetVariable(command[2]), MainData.GamePlayer.Direction);

    internal bool CommandEraseScreen() => FadeScreen(TransitionManager.EraseScreen);

    internal bool CommandShowScreen() => FadeScreen(TransitionManager.RestoreScreen);

    internal void ForgetFade() => _fadingScreen = false;

    internal void PrepareAutosaveFor(GameEvent ev)
    {
        ForgetAutosave();
        // Only events that start by touch and hold a transfer on their list count as doors, and
        // only in the world scene where the map allows a save.
        if (!ev.IsTouchTrigger || SceneMap.Instance is not { CanAutosave: true } scene || GameScene.CurrentSceneType != GameSceneType.World
            || !ev.List.Exists(static command => command.CommandCode == (int)EventCode.TransferPlayer))
            return;
        _autosavePlayerPosition = scene.PreviousPlayerPosition;
        // The picture is taken now, because the screen is dark by the time of the save.
        scene.CaptureScreenshotForSave();
        _autosaveOnTeleport = true;
    }

    internal void ForgetAutosave()
    {
        _autosaveOnTeleport = false;
        _autosavePlayerPosition = null;
    }

    /// <summary>Starts to darken the map, or to bring it back, and waits for it.</summary>
    private bool FadeScreen(Action fade)
    {
        // The first run starts the fade; later runs only look whether it is still going on.
        // Without the flag each run would start it anew.
        if (!_fadingScreen)
            fade();
        _fadingScreen = TransitionManager.IsErasingScreen || TransitionManager.IsRestoringScreen;
        return !_fadingScreen;
    }

    /// <returns>False as long as the command has to run again.</returns>
    private bool TeleportPlayer(int mapId, int x, int y, Direction direction)
    {
        var scene = SceneMap.Instance!;
        scene.PlayerTeleporting = true;
        if (!TransitionManager.InstantTransitions)
        {
            if (TransitionManager.IsTransitioning)
                return false;
            if (!TransitionManager.ScreenInvisible && !TransitionManager.ScreenErased && !TransitionManager.IsErasingScreen)
            {
                TransitionManager.FadeOut(null, TransitionManager.MAP_TRANSITION_TIME);
                _fadeInAfterTeleport = true;
                return false;
            }
        }
        // Still on the old map: after the move the save would no longer be in front of the door.
        if (_autosaveOnTeleport)
            AutosaveBeforeThis(scene);
        script.LoadingMapId = mapId;
        try
        {
            if (!scene.TeleportPlayer(mapId, x, y, direction))
                throw new ScriptException($"there is no place {x}, {y} on a map {mapId}");
        }
        finally
        {
            // Also when the place doesn't exist, or the player would be left in the dark.
            if (_fadeInAfterTeleport)
                TransitionManager.FadeIn(null, TransitionManager.MAP_TRANSITION_TIME);
            _fadeInAfterTeleport = false;
        }
        if (!script.IsMainInterpreter)
            return true;
        // Its update ends with the change of the map.
        lines.Index++;
        // The transfer is done although this says false. The index has been moved by hand, so the
        // command doesn't run twice.
        return false;
    }

    // Without its script, or the game would go on in the middle of the door.
    private void AutosaveBeforeThis(SceneMap scene)
    {
        var (list, index) = (lines.ToArray(), lines.Index);
        lines.Load([]);
        scene.Autosave(_autosavePlayerPosition, captureScreenshot: false);
        lines.Load(list, index);
        ForgetAutosave();
    }
}
