namespace Quillmere;

/// <summary>Puts right what no game writes but an edited or damaged save may hold, before the rest of the game trusts it.</summary>
internal static class SaveCheck
{
    public static void PutRight(SaveFile save)
    {
        PutRight(save.MetaData);
        // The game goes on as a playthrough of its own.
        if (save.MetaData.PlaythroughId.Length == 0)
            save.MetaData.PlaythroughId = Dice.NewGuid().ToString();

        PutRight(save.RunningEvents);
        foreach (var commonEvent in save.RunningCommonEvents)
            PutRight(commonEvent.RunningEvents);
        PutRight(save.PlayerLocation);
        foreach (var mapEvent in save.MapEvents)
        {
            PutRight(mapEvent);
            PutRight(mapEvent.RunningEvents);
        }
    }

    /// <summary>An id that can't be part of a file's name is dropped; there is a level for each member.</summary>
    public static void PutRight(SaveMetaData metaData)
    {
        if (!SaveNames.CanBePartOfName(metaData.PlaythroughId))
            metaData.PlaythroughId = "";
        metaData.ElapsedTime = Math.Max(metaData.ElapsedTime, 0);
        metaData.ActorCount = metaData.ActorIds.Length;
        metaData.ActorLevels = metaData.ActorLevels.Resize(metaData.ActorIds.Length, 1);
    }

    private static void PutRight(RunningEventSaveData[] scripts)
    {
        foreach (var script in scripts)
            script.CurrentCommandIndex = Math.Clamp(script.CurrentCommandIndex, 0, script.Commands.Length);
    }

    private static void PutRight(GameCharacterData character)
    {
        character.MoveRouteIndex = Math.Clamp(character.MoveRouteIndex, 0, character.MoveRoute.MoveCommands.Length);
        character.DefaultMoveRouteIndex = Math.Max(character.DefaultMoveRouteIndex, 0);
    }
}
