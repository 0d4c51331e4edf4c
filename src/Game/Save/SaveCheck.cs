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

        save.PlayerData.DifficultyMode = save.PlayerData.DifficultyMode.OrIfUnknown(DifficultyMode.Normal);
        save.Screen.WeatherType = save.Screen.WeatherType.OrIfUnknown(WeatherType.None);
        foreach (var member in save.PlayerData.PartySaveData)
            PutRight(member);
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
        // No save could come after one from beyond all calendars.
        if (metaData.SavedAt > SaveMetaData.SecondsAt(DateTime.MaxValue))
            metaData.SavedAt = 0;
        metaData.ActorCount = metaData.ActorIds.Length;
        metaData.ActorLevels = metaData.ActorLevels.Resize(metaData.ActorIds.Length, 1);
        if (metaData.Chapter == PlayerData.EPILOGUE)
            ShowHowFarTheyCame(metaData);
    }

    /// <summary>What can't be put right without guessing.</summary>
    /// <exception cref="InvalidDataException">Nobody could play on from there.</exception>
    public static void RefuseUnplayable(SaveFile save, Map map)
    {
        var (player, place) = (save.PlayerData, save.PlayerLocation);
        if (!Array.Exists(player.PartySaveData, member => player.PartyMembers.Contains(member.ActorId)))
            throw new InvalidDataException("Nobody is in the party.");
        // Who flies is drawn a row higher than she is, and may be a row lower for it.
        if (place.TileX < 0 || place.TileY < 0 || place.TileX >= map.Width || place.TileY >= map.Height + (place.IsFlying ? 1 : 0))
            throw new InvalidDataException($"There is no place {place.TileX}, {place.TileY} on map {map.Id}.");
        if (place.MoveSpeed is < 1 or > GameCharacter.FASTEST)
            throw new InvalidDataException($"Nobody walks with a speed of {place.MoveSpeed}.");
    }

    // The epilogue is a game of its own, whose heroes have only just joined. For the player they have come all the way.
    private static void ShowHowFarTheyCame(SaveMetaData epilogue)
    {
        epilogue.PartyLevel = Math.Max(epilogue.PartyLevel, PlayerData.LEVEL_AT_THE_END);
        epilogue.ActorLevels = Array.ConvertAll(epilogue.ActorLevels, static level => Math.Max(level, PlayerData.LEVEL_AT_THE_END));
    }

    private static void PutRight(GameActorSaveData member)
    {
        member.BaseCharacterClassId = member.BaseCharacterClassId.OrIfUnknown(default);
        member.SpecializationClass = member.SpecializationClass.OrIfUnknown(default);
        member.Enchantment = member.Enchantment.OrIfUnknown(default);
        member.EnchantmentTier2 = member.EnchantmentTier2.OrIfUnknown(default);
        member.EnchantmentTier3 = member.EnchantmentTier3.OrIfUnknown(default);
        member.EnchantmentTier4 = member.EnchantmentTier4.OrIfUnknown(default);
    }

    private static void PutRight(RunningEventSaveData[] scripts)
    {
        foreach (var script in scripts)
            script.CurrentCommandIndex = Math.Clamp(script.CurrentCommandIndex, 0, script.Commands.Length);
    }

    private static void PutRight(GameCharacterData character)
    {
        character.EventLayer = character.EventLayer.OrIfUnknown(EventLayer.BelowCharacters);
        character.MoveDistanceRemaining = Math.Clamp(character.MoveDistanceRemaining, 0, GameCharacter.TILE);
        character.MoveRouteIndex = Math.Clamp(character.MoveRouteIndex, 0, character.MoveRoute.MoveCommands.Length);
        character.DefaultMoveRouteIndex = Math.Max(character.DefaultMoveRouteIndex, 0);
    }
}
