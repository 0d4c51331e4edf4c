namespace Quillmere;

public enum Trigger { ActionButton = 0, PlayerTouch = 1, EventTouch = 2, Autorun = 3, ParallelProcess = 4, None = 10 }

public enum MoveType
{
    Stationary = 0,
    Random = 1,
    Vertical = 2,
    Horizontal = 3,
    ApproachPlayer = 4,
    AwayFromPlayer = 5,
    Custom = 6,
}

public enum EventLayer { None = -1, BelowCharacters = 0, SameAsCharacters = 1, AboveCharacters = 2 }

public enum GameEventAnimationType
{
    StandingAnimation = 0,
    WalkingAnimation = 1,
    DirectionFixedInanimate = 2,
    DirectionFixedAnimated = 3,
    FixedGraphic = 4,
    Spin = 5,
    StepFrameFix = 6,
}

/// <summary>A person, a thing or an unseen script on a map. Its last page whose conditions hold is the one in force.</summary>
public sealed class Event
{
    public int Id;
    public string Name = "";
    public int TileX;
    public int TileY;
    public EventPage[] EventPages = [];
}

public sealed class EventPage
{
    public int PageIndex;

    /// <summary>The sprite sheet; empty when the page shows a tile.</summary>
    public string SpriteName = "";

    /// <summary>The character in the sheet, or the tile's id.</summary>
    public int SpriteIndex;

    public int SpriteDirection = 2;
    public int SpritePattern = 1;
    public bool Transparent;
    public MoveType MoveType = MoveType.Random;
    public int MoveSpeed = 3;
    public int MoveFrequency = 3;
    public Trigger Trigger;
    public EventLayer EventLayer;
    public bool CannotOverlapEvents;
    public GameEventAnimationType AnimationType;
    public EventPageCondition PageConditions = new();
    public MoveRoute MoveRoute = new();
    public EventCommand[] EventCommands = [];
}
