/*
 * Carries the state of the map into MainData.SaveData and back. PrepareSave gathers it from the
 * live objects. SetupFromSave takes the map's fresh record, lets SetupCommon reset what belongs to
 * the place, and then lays the saved state over it: nodes and main script, events, common events,
 * scenery, and last the player and the drawing order. Events and common events are matched by id,
 * so their order in the save doesn't matter.
 */
namespace Quillmere;

public sealed partial class GameMap
{
    /// <summary>Writes who is where and what is running into the live save tree.</summary>
    public void PrepareSave()
    {
        var save = MainData.SaveData;
        save.PlayerLocation = MainData.GamePlayer.GetSaveData();
        save.RunningEvents = Interpreter.GetSaveData();
        save.MapEvents = Array.ConvertAll(Events, static ev => ev.GetSaveData());
        save.RunningCommonEvents = [.. _runningCommonEvents.Select(static ev => new CommonEventSaveData { Id = ev.Id, RunningEvents = ev.GetSaveData() })];
        save.PickedGatheringNodes = _gatheringNodes.GetPickedGatheringNodesForSave();
        save.MapBorderColor = BorderColor;
        save.Panoramas = [.. Panoramas.Select(static panorama => panorama.GetSaveData())];
    }

    /// <summary>Enters the map on which a game was saved. The save is the live one already.</summary>
    public void SetupFromSave(Map newMap)
    {
        var save = MainData.SaveData;
        SetChipset(newMap.ChipsetId);
        // It empties Events and puts the default border colour back, so what the save restores has
        // to come later. With fromSave the map's own music isn't started.
        SetupCommon(newMap, fromSave: true);
        // An alpha of 0 counts as no saved colour, and the default stays.
        if (save.MapBorderColor.A > 0)
            BorderColor = save.MapBorderColor;
        _gatheringNodes = new GatheringNodeManager(_screen);
        _gatheringNodes.LoadFromSave(save.PickedGatheringNodes);
        Interpreter.SetupFromSave(save.RunningEvents, newMap.Id, 0);

        var events = new GameEvent[newMap.Events.Length];
        for (int i = 0; i < events.Length; i++)
        {
            var record = newMap.Events[i];
            // The record is converted before the event is built from it, and after the picked
            // nodes were loaded.
            _gatheringNodes.ConvertEventToGatheringNode(MapId, record);
            // Who came to the map after the save was made begins afresh.
            events[i] = Array.Find(save.MapEvents, data => data.Id == record.Id) is { } saved
                ? new GameEvent(this, _screen, MapId, record, saved, interpreterDisabled: false)
                : new GameEvent(this, _screen, MapId, record, interpreterDisabled: false, immediatelyCalculateZWeight: false);
            // The list of pending routes isn't saved. It is filled again from the events that were
            // following one.
            if (events[i].MoveRouteOverridden)
                AddPendingMove(events[i]);
        }
        Events = events;

        foreach (var commonEvent in CommonEvents)
            if (Array.Find(save.RunningCommonEvents, data => data.Id == commonEvent.Id) is { } saved)
                commonEvent.SetSaveData(saved.RunningEvents);

        foreach (var saved in save.Panoramas)
            Panoramas.Add(Panorama.FromSave(_screen, saved));
        newMap.BackgroundTextureName = save.MapBackgroundName;
        newMap.BackgroundHorizontalScrollSpeed = save.MapBackgroundScrollSpeed;
        if (MapSettings is { } settings)
        {
            // A blank name means that the save has no layer, so name and opacity are taken
            // together from the map's settings.
            if (string.IsNullOrWhiteSpace(save.ShadowLayerName))
                (save.ShadowLayerName, save.ShadowLayerOpacity) = (settings.ShadowFileName, settings.ShadowLayerOpacity);
            if (string.IsNullOrWhiteSpace(save.LightLayerName))
                (save.LightLayerName, save.LightLayerOpacity) = (settings.LightFileName, settings.LightLayerOpacity);
        }

        var player = MainData.GamePlayer;
        player.MoveTo(save.PlayerLocation.TileX, save.PlayerLocation.TileY);
        player.SetupAfterLoad();
        // The player must be in place by now, as the sorting list is built here and the numbers
        // are given out from it below.
        SortCharacters();
        RecheckTriggers();
        UpdateEventZValues();
    }
}
