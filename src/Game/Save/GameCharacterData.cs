namespace Quillmere;

/// <summary>A figure on the map: how it looks, where it stands and where it is going.</summary>
public abstract class GameCharacterData
{
    public string SpriteName = "";
    public int SpriteIndex;
    public int Direction = 2;
    public int SpriteDirection = 2;
    public int TileId;
    public int Pattern;
    public int LastPattern;
    public int Opacity;
    public int AnimationId;
    public GameEventAnimationType AnimationType = GameEventAnimationType.WalkingAnimation;
    public int MoveDistanceRemaining;
    public bool LastMoveFailed;
    public bool MoveFailed;
    public int OriginalMoveFrequency;
    public int WaitCount;
    public int MoveCount;
    public int FramesSinceLastAnimationFrameChange;
    public int FramesUntilStop;
    public int MaximumFramesUntilStop;
    public bool WalkAnimation;
    public float UpdateTimestamp;
    public int TileX = -1;
    public int TileY = -1;
    public int ZPositionWithinTile;
    public int MapId;
    public bool DirectionFix;
    public EventLayer EventLayer = EventLayer.SameAsCharacters;
    public bool CannotOverlapEvents;
    public MoveType MoveType;
    public int MoveSpeed = 4;
    public int MoveFrequency = 2;
    public bool Through;
    public MoveRoute MoveRoute = new();
    public int DefaultMoveRouteIndex;
    public int MoveRouteIndex;
    public bool MoveRouteOverridden;
    public bool MoveRouteRepeated;
}

public sealed class EventSaveData : GameCharacterData
{
    public int Id;
    public bool Active;
    public RunningEventSaveData[] RunningEvents = [];
}

/// <summary>The player's figure. Its <see cref="GameCharacterData.MapId"/> says which map to load.</summary>
public sealed class PlayerLocationSaveData : GameCharacterData
{
    public bool IsSwimming;
    public bool IsWading;
    public bool IsWadingInBlood;
    public bool IsFlying;
    public int FlyingRemainingAscent;
    public int FlyingRemainingDescent;
    public bool IsCrawlingLocked;

    /// <summary>What lies under her doesn't happen again. False in saves from before it was stored.</summary>
    public bool HasTouchedTile;

    /// <summary>By a scene that will show her again. False in saves from before it was stored.</summary>
    public bool IsHidden;
}

/// <summary>Where the player stood.</summary>
public sealed class PlaceSaveData
{
    public int MapId;
    public int TileX;
    public int TileY;
}
