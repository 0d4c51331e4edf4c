/*
 * Answers whether a character may step or land on a tile, and finds events and characters by place
 * or id. MakeWay is the main path: it checks the map's edge, asks TestCollisionDuringMove about
 * the events, then looks at the player and at last at the tiles through IsPassableTile. An event
 * on the ground layer can stand in for the map's own tile, as a plank does. Asking isn't free of
 * effects, since an event or the player in the way gets an update before the answer is final.
 */
namespace Quillmere;

/// <summary>What a step means to an event that may be in its way.</summary>
internal enum CollisionResult { NoCollision = 0, Collision = 1, CanStepOffCurrentTile = 2, CanStepOntoNewTile = 3 }

/// <summary>Where one may walk, and who stands where.</summary>
public sealed partial class GameMap
{
    public const int TERRAIN_TAG_WATER = 5;
    public const int TERRAIN_TAG_FLYING_CIRCLE = 7;
    /// <summary>
    /// GetTerrainTag also gives this for a position off the map.
    /// </summary>
    public const int TERRAIN_TAG_OUTSIDE = 9;
    public const int TERRAIN_TAG_SHALLOW_WATER = 101;
    public const int TERRAIN_TAG_BLOOD = 102;

    /// <summary>The first tile ids: of animated tiles, of tiles that fit their neighbours, of plain ones, of the upper layer.</summary>
    public const int BLOCK_C = 3000, BLOCK_D = 4000, BLOCK_E = 5000, BLOCK_F = 10000;

    /// <summary>
    /// Ids of one kind of tile follow each other in fifties: the quotient tells the kind, the
    /// remainder the piece. 4071 is piece 21 of the second kind, at index 71 / 50 + 6 = 7, and a
    /// wall top.
    /// </summary>
    private const int PIECES = 50;
    /// <summary>
    /// The last id that has a tag of its own, at index 5143 - 5000 + 18 = 161. Higher ids share the
    /// tag of entry 0.
    /// </summary>
    private const int LAST_TAGGED_TILE = 5143;

    /// <summary>
    /// A diagonal gives None, which shares no bit with any passage, so tests with it fail.
    /// </summary>
    public static Passable DirToMask(Direction direction) => direction switch
    {
        Direction.Up => Passable.Up,
        Direction.Right => Passable.Right,
        Direction.Down => Passable.Down,
        Direction.Left => Passable.Left,
        _ => Passable.None,
    };

    /// <summary>Where a lower tile stands in the chipset's tables.</summary>
    public static int ChipsetIndex(int tileId) => tileId switch
    {
        < BLOCK_C => tileId / 1000,
        < BLOCK_D => (tileId - BLOCK_C) / PIECES + 3,
        < BLOCK_E => (tileId - BLOCK_D) / PIECES + 6,
        _ => tileId - BLOCK_E + 18,
    };

    /// <summary>The pieces of a wall that are its top, so that one may walk on them.</summary>
    public static bool IsWallTop(int tileId) =>
        tileId is >= BLOCK_D and < BLOCK_E && ((tileId - BLOCK_D) % PIECES) is >= 20 and <= 23 or >= 33 and <= 37 or 42 or 43 or 45 or 46;

    /// <summary>
    /// Without a map, width and height are 0 and no position is valid. Code behind this check may
    /// therefore rely on Map.
    /// </summary>
    public bool IsValid(int x, int y) => x >= 0 && y >= 0 && x < Width && y < Height;

    /// <summary>What kind of ground it is.</summary>
    public int GetTerrainTag(int x, int y)
    {
        if (!IsValid(x, y))
            return TERRAIN_TAG_OUTSIDE;
        int tileId = Map!.LowerLayerTiles[x + y * Width];
        return Chipset.TerrainTagData[tileId <= LAST_TAGGED_TILE ? ChipsetIndex(tileId) : 0];
    }

    /// <summary>What the tiles alone allow.</summary>
    public bool IsPassableTile(Passable sides, int tileIndex)
    {
        // This guards the ends of the array, not those of a row: an x equal to Width would read
        // the first tile of the next row. Check with IsValid before making an index.
        if (Map == null || tileIndex < 0 || tileIndex >= Map.UpperLayerTiles.Length)
            return false;
        var upper = UpperLayerPassages[Map.UpperLayerTiles[tileIndex] - BLOCK_F];
        // One shared bit is enough, even if several sides are asked for.
        if ((upper & sides) == 0)
            return false;
        // Without Above the upper tile decides alone. With it, the lower tile has to agree too.
        if (!upper.HasFlag(Passable.Above))
            return true;
        int lowerId = Map.LowerLayerTiles[tileIndex];
        var lower = LowerLayerPassages[ChipsetIndex(lowerId)];
        // The top of a wall can be walked on even where the lower tile's entry closes that side.
        return (lower.HasFlag(Passable.Wall) && IsWallTop(lowerId)) || (lower & sides) != 0;
    }

    /// <summary>Whether someone may step off a tile and onto the next one. Whoever is about to leave it gets the chance.</summary>
    public bool MakeWay(int x, int y, Direction direction, GameCharacter self, bool through)
    {
        // A diagonal has no step here. The target is then the tile itself, and unless through is
        // set the answer is no.
        var (dx, dy) = direction.IsDiagonal() ? default : direction.Step();
        int newX = x + dx, newY = y + dy;
        if (!IsValid(newX, newY))
            return self.CanMoveOutsideMapBounds;
        if (through)
            return true;

        // Set when a ground event opens the way off or onto a tile. The map's own tile isn't asked
        // for that side then.
        bool mayLeave = false, mayEnter = false;
        foreach (var other in Events)
        {
            switch (TestCollisionDuringMove(x, y, newX, newY, direction, self, other))
            {
                case CollisionResult.CanStepOffCurrentTile:
                    mayLeave = true;
                    break;
                case CollisionResult.CanStepOntoNewTile:
                    mayEnter = true;
                    break;
                case CollisionResult.Collision:
                    // Whoever blocks gets its update early and is tested again, so that people
                    // walking in a row don't stop each other. If it still blocks, the step is
                    // refused.
                    other.UpdateParallel(false);
                    if (TestCollisionDuringMove(x, y, newX, newY, direction, self, other) == CollisionResult.Collision)
                        return false;
                    break;
            }
        }
        // Both tiles must agree: a step to the right needs the right side of the old tile and the
        // left side of the new one.
        return !IsPlayerInTheWay(newX, newY, self)
            && (mayLeave || IsPassableTile(DirToMask(direction), x + y * Width))
            && (mayEnter || IsPassableTile(DirToMask(direction.Reversed()), newX + newY * Width));
    }

    /// <summary>Whether a jump may end on a tile.</summary>
    public bool IsLandable(int x, int y, GameCharacter? self)
    {
        if (!IsValid(x, y))
            return false;
        // Without a character the events are left out and the tiles alone decide.
        if (self != null)
            foreach (var other in Events)
            {
                if (other == self || !other.IsInPosition(x, y) || other.Through)
                    continue;
                if (other.EventLayer == EventLayer.SameAsCharacters)
                    return false;
                // A ground event with a tile answers in place of the map. Its TileId is used as an
                // index directly, while the ids in the map's upper layer start at BLOCK_F.
                if (other.EventLayer == EventLayer.BelowCharacters && other.TileId >= 0)
                    return (UpperLayerPassages[other.TileId] & Chipset.OPEN) != 0;
            }
        return IsPassableTile(Chipset.OPEN, x + y * Width);
    }

    public GameEvent? GetEvent(int eventId)
    {
        foreach (var mapEvent in Events)
            if (mapEvent.Id == eventId)
                return mapEvent;
        return null;
    }

    /// <summary>The active ones, in a list of the caller's own.</summary>
    public List<GameEvent> GetEventsAtTile(int x, int y)
    {
        List<GameEvent> found = [];
        foreach (var mapEvent in Events)
            if (mapEvent.X == x && mapEvent.Y == y && mapEvent.Active)
                found.Add(mapEvent);
        return found;
    }

    /// <param name="characterId">An event's id, or one of <see cref="CharacterEventIds"/>.</param>
    public GameCharacter? GetCharacter(int characterId)
    {
        switch (characterId)
        {
            case CharacterEventIds.Player:
                return MainData.GamePlayer;
            // Known ids, but no character stands for them, so they give null without a warning.
            case CharacterEventIds.Boat or CharacterEventIds.Ship or CharacterEventIds.Airship:
                return null;
            case CharacterEventIds.ThisEvent:
                Logging.LogWarning("Cannot get character for 'This Event' when event ID is > 10000.  Pass the actual event ID into the GetCharacter method.");
                return null;
            default:
                return GetEvent(characterId);
        }
    }

    private static bool IsPlayerInTheWay(int x, int y, GameCharacter self)
    {
        var player = MainData.GamePlayer;
        if (self == player || self.EventLayer != EventLayer.SameAsCharacters || player.Through || !player.IsInPosition(x, y))
            return false;
        // The player may be about to leave, so the update is run out of turn and the place is
        // looked at again.
        player.Update();
        return player.IsInPosition(x, y);
    }

    private CollisionResult TestCollisionDuringMove(int x, int y, int newX, int newY, Direction direction, GameCharacter self, GameEvent other)
    {
        // For a straight step this leaves just the old and the new tile: from (4, 7) to (5, 7), X
        // must be 4 or 5 and Y must be 7.
        if ((other.X != x && other.X != newX) || (other.Y != y && other.Y != newY) || !other.Active || other == self || other.Through)
            return CollisionResult.NoCollision;
        bool isOnTarget = other.X == newX && other.Y == newY;
        // Sharing a layer blocks everyone. Across layers, a forbidden overlap on either side
        // blocks too, but not when the player is the one who moves.
        if (isOnTarget && ((self != MainData.GamePlayer && (self.IsOverlapForbidden || other.IsOverlapForbidden)) || other.EventLayer == self.EventLayer))
            return CollisionResult.Collision;
        if (other.EventLayer != EventLayer.BelowCharacters)
            return CollisionResult.NoCollision;

        // It is part of the ground: a plank, a carpet.
        var tile = UpperLayerPassages[other.TileId];
        // Such a tile has no say in the step and leaves it to the map's own.
        if (tile.HasFlag(Passable.Above))
            return CollisionResult.NoCollision;
        if (other.X == x && other.Y == y && (tile & DirToMask(direction)) != 0)
            return CollisionResult.CanStepOffCurrentTile;
        // A ground event underfoot that is closed on this side holds the character back, whatever
        // the map's tile allows. One on the target must be open on the side that is entered.
        return !isOnTarget ? CollisionResult.Collision
            : (tile & DirToMask(direction.Reversed())) != 0 ? CollisionResult.CanStepOntoNewTile
            : CollisionResult.Collision;
    }
}
