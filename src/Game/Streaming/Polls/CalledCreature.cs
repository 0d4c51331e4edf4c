namespace Quillmere;

/// <summary>The two whom an audience can call. Both are kinder to a party of one, and have other armour for one that has come far.</summary>
internal static class CalledCreature
{
    private const int SPRITE_INDEX = 7, FAR_ALONG = 15;

    internal static int UninvitedGuest =>
        IsAlone ? TroopIds.UNINVITED_GUEST_MET_ALONE : IsFarAlong ? TroopIds.UNINVITED_GUEST_MET_LATE : TroopIds.UNINVITED_GUEST;

    internal static int OldGrumble => IsAlone ? TroopIds.OLD_GRUMBLE_MET_ALONE : IsFarAlong ? TroopIds.OLD_GRUMBLE_MET_LATE : TroopIds.OLD_GRUMBLE;

    private static bool IsAlone => MainData.PlayerData.Party.Length == 1;

    private static bool IsFarAlong => MainData.PlayerData.Party.Any(static member => member.Level >= FAR_ALONG);

    /// <summary>One of them makes room for whom the audience calls. A goose on the water or behind a fence could do so, but nobody would ever arrive.</summary>
    internal static List<GameEvent> WhoseWayIsOpen(GameMap map)
    {
        HashSet<(int X, int Y)> reached = [(MainData.GamePlayer.X, MainData.GamePlayer.Y)];
        Queue<(int X, int Y)> ahead = new(reached);
        while (ahead.TryDequeue(out var here))
            for (var direction = Direction.Up; direction <= Direction.Left; direction++)
            {
                var (dx, dy) = direction.Step();
                var there = (X: here.X + dx, Y: here.Y + dy);
                if (map.IsValid(there.X, there.Y)
                    && map.IsPassableTile(GameMap.DirToMask(direction), here.X + here.Y * map.Width)
                    && map.IsPassableTile(GameMap.DirToMask(direction.Reversed()), there.X + there.Y * map.Width)
                    && reached.Add(there))
                    ahead.Enqueue(there);
            }
        return map.AllEnemyEvents.FindAll(enemy => reached.Contains((enemy.X, enemy.Y)));
    }

    /// <summary>Comes for the player, fights, and is gone.</summary>
    internal static EventPage PageOf(int troop) => new()
    {
        AnimationType = GameEventAnimationType.StandingAnimation,
        EventLayer = EventLayer.SameAsCharacters,
        SpriteName = troop is TroopIds.OLD_GRUMBLE or TroopIds.OLD_GRUMBLE_MET_ALONE or TroopIds.OLD_GRUMBLE_MET_LATE ? "Shrine Stuff" : "Misc1",
        SpriteIndex = SPRITE_INDEX,
        MoveType = MoveType.ApproachPlayer,
        MoveSpeed = 3,
        MoveFrequency = 4,
        Trigger = Trigger.EventTouch,
        EventCommands =
        [
            new() { CommandCode = (int)EventCode.Comment, CommandText = $"/battle {troop}" },
            new() { CommandCode = (int)EventCode.EraseEvent },
        ],
    };
}
