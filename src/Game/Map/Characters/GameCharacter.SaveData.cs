/*
 * Copies a figure's state out of a save and back into one. PopulateSaveData and LoadSaveData
 * mirror each other, so a field added to one needs its partner in the other. Both routes' indexes,
 * the pause and the rest of a step are kept, which lets the figure go on in the middle of its way;
 * whether it is moving is worked out anew at the end of loading.
 */
namespace Quillmere;

public abstract partial class GameCharacter
{
    public virtual void LoadSaveData(GameCharacterData data)
    {
        SpriteName = data.SpriteName;
        SpriteIndex = data.SpriteIndex;
        Direction = (Direction)data.Direction;
        SpriteDirection = (Direction)data.SpriteDirection;
        TileId = data.TileId;
        SpritePattern = data.Pattern;
        PreviousSpritePattern = data.LastPattern;
        MoveFrequency = data.MoveFrequency;
        // Its place on the tile comes from the save, so nobody is piled up anew.
        X = data.TileX;
        Y = data.TileY;
        MapId = data.MapId;
        DirectionFix = data.DirectionFix;
        EventLayer = data.EventLayer;
        IsOverlapForbidden = data.CannotOverlapEvents;
        // Speed serves as a table index and a shift, so one out of range is pulled in: 0 becomes 1
        // and 9 becomes 6.
        MoveSpeed = Math.Clamp(data.MoveSpeed, 1, FASTEST);
        MoveRoute = data.MoveRoute;
        // Counts within DefaultMoveRoute, which isn't read here; only the script's route comes
        // with the save.
        DefaultMoveRouteIndex = data.DefaultMoveRouteIndex;
        MoveRouteIndex = data.MoveRouteIndex;
        MoveRouteOverridden = data.MoveRouteOverridden;
        MoveRouteRepeated = data.MoveRouteRepeated;
        Through = data.Through;
        AnimationId = data.AnimationId;
        AnimationType = data.AnimationType;
        RemainingStep = data.MoveDistanceRemaining;
        LastMoveFailed = data.LastMoveFailed;
        MoveFailed = data.MoveFailed;
        MoveType = data.MoveType;
        DefaultMoveRouteMoveFrequency = data.OriginalMoveFrequency;
        WaitCount = data.WaitCount;
        MoveCount = data.MoveCount;
        AnimeCount = data.FramesSinceLastAnimationFrameChange;
        // In spite of the saved name this counts upwards, from the last step or turn until it
        // reaches MaxStopCount.
        StopCount = data.FramesUntilStop;
        MaxStopCount = data.MaximumFramesUntilStop;
        WalkAnimation = data.WalkAnimation;
        ZPositionWithinTile = data.ZPositionWithinTile;
        // Must come after RemainingStep is set, since a step that isn't finished is what makes the
        // figure count as moving.
        UpdateMovingStatus();
    }

    protected void PopulateSaveData(GameCharacterData data)
    {
        data.SpriteName = SpriteName;
        data.SpriteIndex = SpriteIndex;
        // Directions are saved as bare numbers, so renumbering the enum would turn figures in
        // existing saves.
        data.Direction = (int)Direction;
        data.SpriteDirection = (int)SpriteDirection;
        data.TileId = TileId;
        data.Pattern = SpritePattern;
        data.LastPattern = PreviousSpritePattern;
        data.AnimationId = AnimationId;
        data.AnimationType = AnimationType;
        data.MoveDistanceRemaining = RemainingStep;
        data.LastMoveFailed = LastMoveFailed;
        data.MoveFailed = MoveFailed;
        data.OriginalMoveFrequency = DefaultMoveRouteMoveFrequency;
        data.WaitCount = WaitCount;
        data.MoveCount = MoveCount;
        data.FramesSinceLastAnimationFrameChange = AnimeCount;
        data.FramesUntilStop = StopCount;
        data.MaximumFramesUntilStop = MaxStopCount;
        data.WalkAnimation = WalkAnimation;
        data.TileX = X;
        data.TileY = Y;
        data.ZPositionWithinTile = ZPositionWithinTile;
        data.MapId = MapId;
        data.DirectionFix = DirectionFix;
        data.EventLayer = EventLayer;
        data.CannotOverlapEvents = IsOverlapForbidden;
        data.MoveType = MoveType;
        data.MoveSpeed = MoveSpeed;
        data.MoveFrequency = MoveFrequency;
        data.Through = Through;
        // A figure without a script's route gets an empty one, and has that instead of null after
        // loading. MoveRouteOverridden tells whether it is in force.
        data.MoveRoute = MoveRoute ?? new MoveRoute();
        data.DefaultMoveRouteIndex = DefaultMoveRouteIndex;
        data.MoveRouteIndex = MoveRouteIndex;
        data.MoveRouteOverridden = MoveRouteOverridden;
        data.MoveRouteRepeated = MoveRouteRepeated;
    }
}
