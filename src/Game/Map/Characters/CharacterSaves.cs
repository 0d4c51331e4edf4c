/*
 * Copies the state of a character on a map between the live GameCharacter and the record that goes
 * into a save. PopulateSaveData fills the record and LoadSaveData reads it back, so a value added
 * to one must be added to the other. Several values bear different names on the two sides, and the
 * pairs have to match.
 */
namespace Quillmere;

/// <summary>What a save keeps of whoever stands on a map.</summary>
public static class CharacterSaves
{
    public static void LoadSaveData(this GameCharacter who, GameCharacterData data)
    {
        who.SpriteName = data.SpriteName;
        who.SpriteIndex = data.SpriteIndex;
        // The save holds the enum's number, so renumbering Direction would turn the characters of
        // existing saves.
        who.Direction = (Direction)data.Direction;
        who.SpriteDirection = (Direction)data.SpriteDirection;
        who.TileId = data.TileId;
        who.SpritePattern = data.Pattern;
        who.PreviousSpritePattern = data.LastPattern;
        who.MoveFrequency = data.MoveFrequency;
        // Its place on the tile comes from the save, so nobody is piled up anew.
        who.TakeTile(data.TileX, data.TileY);
        who.MapId = data.MapId;
        who.DirectionFix = data.DirectionFix;
        who.EventLayer = data.EventLayer;
        who.IsOverlapForbidden = data.CannotOverlapEvents;
        // A saved speed of 0 becomes 1. CharacterJump looks up its table at MoveSpeed - 1, which
        // would lie before its start.
        who.MoveSpeed = Math.Clamp(data.MoveSpeed, 1, GameCharacter.FASTEST);
        who.MoveRoute = data.MoveRoute;
        who.DefaultMoveRouteIndex = data.DefaultMoveRouteIndex;
        who.MoveRouteIndex = data.MoveRouteIndex;
        who.MoveRouteOverridden = data.MoveRouteOverridden;
        who.MoveRouteRepeated = data.MoveRouteRepeated;
        who.Through = data.Through;
        who.AnimationId = data.AnimationId;
        who.AnimationType = data.AnimationType;
        // Hands over the distance that was left of a step, so that a character saved between two
        // tiles can finish it.
        who.GoOn(data.MoveDistanceRemaining);
        who.LastMoveFailed = data.LastMoveFailed;
        who.MoveFailed = data.MoveFailed;
        who.MoveType = data.MoveType;
        // The frequency belonging to the default route is kept apart from MoveFrequency, which was
        // restored above.
        who.DefaultMoveRouteMoveFrequency = data.OriginalMoveFrequency;
        who.WaitCount = data.WaitCount;
        who.MoveCount = data.MoveCount;
        who.AnimeCount = data.FramesSinceLastAnimationFrameChange;
        // StopCount and MaxStopCount go by other names in the record; PopulateSaveData pairs them
        // the same way.
        who.StopCount = data.FramesUntilStop;
        who.MaxStopCount = data.MaximumFramesUntilStop;
        who.WalkAnimation = data.WalkAnimation;
        who.ZPositionWithinTile = data.ZPositionWithinTile;
        // Comes last, so that it finds all the values above already in place.
        who.UpdateMovingStatus();
    }

    /// <summary>
    /// Overwrites the values in the record it is given and creates none itself.
    /// </summary>
    public static void PopulateSaveData(this GameCharacter who, GameCharacterData data)
    {
        data.SpriteName = who.SpriteName;
        data.SpriteIndex = who.SpriteIndex;
        data.Direction = (int)who.Direction;
        data.SpriteDirection = (int)who.SpriteDirection;
        data.TileId = who.TileId;
        data.Pattern = who.SpritePattern;
        data.LastPattern = who.PreviousSpritePattern;
        data.AnimationId = who.AnimationId;
        data.AnimationType = who.AnimationType;
        // A hop on the spot leads nowhere, so nothing of it is kept: with 120 sub-units left, the
        // record still says 0. Otherwise the rest of the step is saved as it is.
        data.MoveDistanceRemaining = who.HopsOnTheSpot ? 0 : who.RemainingStep;
        data.LastMoveFailed = who.LastMoveFailed;
        data.MoveFailed = who.MoveFailed;
        data.OriginalMoveFrequency = who.DefaultMoveRouteMoveFrequency;
        data.WaitCount = who.WaitCount;
        data.MoveCount = who.MoveCount;
        data.FramesSinceLastAnimationFrameChange = who.AnimeCount;
        data.FramesUntilStop = who.StopCount;
        data.MaximumFramesUntilStop = who.MaxStopCount;
        data.WalkAnimation = who.WalkAnimation;
        // A leap sets the position to its landing tile as it begins, so a save made in mid-air
        // holds that tile, not the one it left.
        data.TileX = who.X;
        data.TileY = who.Y;
        data.ZPositionWithinTile = who.ZPositionWithinTile;
        data.MapId = who.MapId;
        data.DirectionFix = who.DirectionFix;
        data.EventLayer = who.EventLayer;
        data.CannotOverlapEvents = who.IsOverlapForbidden;
        data.MoveType = who.MoveType;
        data.MoveSpeed = who.MoveSpeed;
        data.MoveFrequency = who.MoveFrequency;
        data.Through = who.Through;
        // A character without a route gets a new one in the record, so the record never holds null
        // here, and after loading the character has a route too.
        data.MoveRoute = who.MoveRoute ?? new MoveRoute();
        data.DefaultMoveRouteIndex = who.DefaultMoveRouteIndex;
        data.MoveRouteIndex = who.MoveRouteIndex;
        data.MoveRouteOverridden = who.MoveRouteOverridden;
        data.MoveRouteRepeated = who.MoveRouteRepeated;
    }
}
