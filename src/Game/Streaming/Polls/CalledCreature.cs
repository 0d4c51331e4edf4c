namespace Quillmere;

/// <summary>The two whom an audience can call. Both are kinder to a party of one.</summary>
internal static class CalledCreature
{
    private const int GUEST = 334, GRUMBLE = 335, GUEST_OF_ONE = 336, GRUMBLE_OF_ONE = 337;
    private const int SPRITE_INDEX = 7;

    internal static int UninvitedGuest => IsAlone ? GUEST_OF_ONE : GUEST;

    internal static int OldGrumble => IsAlone ? GRUMBLE_OF_ONE : GRUMBLE;

    private static bool IsAlone => MainData.PlayerData.Party.Length == 1;

    /// <summary>Comes for the player, fights, and is gone.</summary>
    internal static EventPage PageOf(int troop) => new()
    {
        AnimationType = GameEventAnimationType.StandingAnimation,
        EventLayer = EventLayer.SameAsCharacters,
        SpriteName = troop is GRUMBLE or GRUMBLE_OF_ONE ? "Shrine Stuff" : "Misc1",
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
