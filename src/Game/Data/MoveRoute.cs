namespace Quillmere;

public enum MoveRouteCommand
{
    MoveUp = 0,
    MoveRight = 1,
    MoveDown = 2,
    MoveLeft = 3,
    MoveUpperRight = 4,
    MoveLowerRight = 5,
    MoveLowerLeft = 6,
    MoveUpperLeft = 7,
    MoveAtRandom = 8,
    MoveTowardPlayer = 9,
    MoveAwayFromPlayer = 10,
    MoveForward = 11,
    TurnUp = 12,
    TurnRight = 13,
    TurnDown = 14,
    TurnLeft = 15,
    Turn90DegreesRight = 16,
    Turn90DegreesLeft = 17,
    Turn180Degrees = 18,
    Turn90DegreesRandomly = 19,
    TurnAtRandom = 20,
    TurnTowardPlayer = 21,
    TurnAwayFromPlayer = 22,
    Wait = 23,
    Jump = 24,
    Land = 25,
    DirectionFixOn = 26,
    DirectionFixOff = 27,
    IncreaseSpeed = 28,
    DecreaseSpeed = 29,
    IncreaseFrequency = 30,
    DecreaseFrequency = 31,
    SwitchOn = 32,
    SwitchOff = 33,
    ChangeGraphic = 34,
    PlaySoundEffect = 35,
    ThroughOn = 36,
    ThroughOff = 37,
    AnimationOff = 38,
    AnimationOn = 39,
    DecreaseOpacity = 40,
    IncreaseOpacity = 41,
}

/// <summary>Steps that a character takes one after the other.</summary>
public sealed class MoveRoute
{
    public MoveCommand[] MoveCommands = [];

    /// <summary>Starts again at its end.</summary>
    public bool Repeat;

    /// <summary>A step that can't be taken is left out instead of waited for.</summary>
    public bool IsSkippable;
}

public sealed class MoveCommand
{
    public MoveRouteCommand MoveRouteCommand;

    /// <summary>The name of a sprite sheet or a sound.</summary>
    public string Parameters = "";

    public int AdditionalParameter1;
    public int AdditionalParameter2;
    public int AdditionalParameter3;
}
