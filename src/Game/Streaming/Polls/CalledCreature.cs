namespace Quillmere;

/// <summary>The two whom an audience can call. Both are kinder to a party of one, and have other armour the farther a party has come.</summary>
internal static class CalledCreature
{
    private const int SPRITE_INDEX = 7, HALFWAY = 9, FAR_ALONG = 15;

    // As met alone, early, halfway and late.
    private static readonly int[]
        GUESTS = [TroopIds.UNINVITED_GUEST_MET_ALONE, TroopIds.UNINVITED_GUEST, TroopIds.UNINVITED_GUEST_MET_HALFWAY, TroopIds.UNINVITED_GUEST_MET_LATE],
        GRUMBLES = [TroopIds.OLD_GRUMBLE_MET_ALONE, TroopIds.OLD_GRUMBLE, TroopIds.OLD_GRUMBLE_MET_HALFWAY, TroopIds.OLD_GRUMBLE_MET_LATE];

    internal static int UninvitedGuest => GUESTS[Stretch];

    internal static int OldGrumble => GRUMBLES[Stretch];

    private static int Stretch => MainData.PlayerData.Party is [_] ? 0 : HasSomebodyOf(FAR_ALONG) ? 3 : HasSomebodyOf(HALFWAY) ? 2 : 1;

    /// <summary>
    /// One of them makes room for whom the audience calls. A goose on the water or behind a fence could do so, but nobody would ever arrive.
    /// For who is in the water it waits at the shore.
    /// </summary>
    internal static List<GameEvent> WhoseWayIsOpen(GameMap map)
    {
        var player = MainData.GamePlayer;
        bool isInWater = player.IsSwimming || player.IsWading;
        HashSet<(int X, int Y)> swum = isInWater ? [(player.X, player.Y)] : [];
        HashSet<(int X, int Y)> reached = [(player.X, player.Y)];
        Queue<(int X, int Y)> ahead = new(reached);
        while (ahead.TryDequeue(out var here))
            for (var direction = Direction.Up; direction <= Direction.Left; direction++)
            {
                var (dx, dy) = direction.Step();
                var there = (X: here.X + dx, Y: here.Y + dy);
                if (!map.IsValid(there.X, there.Y))
                    continue;
                bool swims = swum.Contains(here);
                if (swims && IsWater(there))
                    swum.Add(there);
                else if (!(swims || map.IsPassableTile(GameMap.DirToMask(direction), here.X + here.Y * map.Width))
                    || !map.IsPassableTile(GameMap.DirToMask(direction.Reversed()), there.X + there.Y * map.Width))
                    continue;
                if (reached.Add(there))
                    ahead.Enqueue(there);
            }
        return map.AllEnemyEvents.FindAll(enemy => reached.Contains((enemy.X, enemy.Y)) && !swum.Contains((enemy.X, enemy.Y)));

        bool IsWater((int X, int Y) tile) => map.GetTerrainTag(tile.X, tile.Y) is GameMap.TERRAIN_TAG_WATER or GameMap.TERRAIN_TAG_SHALLOW_WATER;
    }

    /// <summary>Comes for the player, fights, and is gone.</summary>
    internal static EventPage PageOf(int troop) => new()
    {
        AnimationType = GameEventAnimationType.StandingAnimation,
        EventLayer = EventLayer.SameAsCharacters,
        SpriteName = GRUMBLES.Contains(troop) ? "Shrine Stuff" : "Misc1",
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

    private static bool HasSomebodyOf(int level) => MainData.PlayerData.Party.Any(member => member.Level >= level);
}
