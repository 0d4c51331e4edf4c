/*
 * Decides whether a figure may step onto, leave or land on a tile by weighing the events there
 * against the passage flags of the chipset. MakeWay judges a whole step: TestCollisionDuringMove
 * sorts the events on both tiles into those that block, carry or don't matter, IsPlayerInTheWay
 * looks for the player, and IsPassableTile settles what no event has settled. IsPassable and
 * IsLandable judge a single tile and update nobody. MakeWay is more than a question: it may update
 * whoever is in the way, so that they can clear the tile first.
 */
using static Quillmere.GameMap;

namespace Quillmere;

/// <summary>What a step means to an event that may be in its way.</summary>
internal enum CollisionResult { NoCollision = 0, Collision = 1, CanStepOffCurrentTile = 2, CanStepOntoNewTile = 3 }

/// <summary>Where one may walk: what the tiles allow, and who is in the way.</summary>
internal sealed class Passability(GameMap map)
{
    /// <summary>
    /// One shared side is enough when the mask holds several. The upper tile can refuse alone; the
    /// lower one is asked only when the upper one has the Above flag.
    /// </summary>
    internal bool IsPassableTile(Passable sides, int tileIndex)
    {
        if (map.Map == null || tileIndex < 0 || tileIndex >= map.Map.UpperLayerTiles.Length)
            return false;
        var upper = map.UpperLayerPassages[map.Map.UpperLayerTiles[tileIndex] - BLOCK_F];
        if ((upper & sides) == 0)
            return false;
        if (!upper.HasFlag(Passable.Above))
            return true;
        int lowerId = map.Map.LowerLayerTiles[tileIndex];
        var lower = map.LowerLayerPassages[ChipsetIndex(lowerId)];
        return (lower.HasFlag(Passable.Wall) && IsWallTop(lowerId)) || (lower & sides) != 0;
    }

    internal bool MakeWay(int x, int y, Direction direction, GameCharacter self, bool through)
    {
        // A slanting direction gives no offset, so only the tile underfoot is judged.
        // GameCharacter.MakeWay splits slanting steps into straight ones before it asks the map.
        var (dx, dy) = direction.IsDiagonal() ? default : direction.Step();
        int newX = x + dx, newY = y + dy;
        // This comes before the test for through: walking through things doesn't lead off the map,
        // only CanMoveOutsideMapBounds does.
        if (!map.IsValid(newX, newY))
            return self.CanMoveOutsideMapBounds;
        if (through)
            return true;

        bool mayLeave = false, mayEnter = false;
        // Without an offset both tiles are the same, and the empty array keeps its events from
        // being tested twice.
        GameEvent[] here = map.Places[x, y], there = (dx, dy) == default ? [] : map.Places[newX, newY];
        for (int i = 0; i < here.Length + there.Length; i++)
        {
            var other = i < here.Length ? here[i] : there[i - here.Length];
            switch (TestCollisionDuringMove(x, y, newX, newY, direction, self, other))
            {
                case CollisionResult.CanStepOffCurrentTile:
                    mayLeave = true;
                    break;
                case CollisionResult.CanStepOntoNewTile:
                    mayEnter = true;
                    break;
                case CollisionResult.Collision:
                    // Whoever blocks gets an update of its own first and may walk off in it. Only
                    // if it still blocks afterwards does the step fail.
                    other.UpdateParallel(false);
                    if (TestCollisionDuringMove(x, y, newX, newY, direction, self, other) == CollisionResult.Collision)
                        return false;
                    break;
            }
        }
        // An event that carries the figure overrules the map tile beneath it. Otherwise both tiles
        // must agree: on a map 20 wide, a step right from (3, 5) needs the right side of tile 103
        // and the left side of tile 104.
        return !IsPlayerInTheWay(newX, newY, self)
            && (mayLeave || IsPassableTile(DirToMask(direction), x + y * map.Width))
            && (mayEnter || IsPassableTile(DirToMask(direction.Reversed()), newX + newY * map.Width));
    }

    internal bool IsPassable(int x, int y, Direction direction, GameCharacter? self)
    {
        if (!map.IsValid(x, y))
            return false;
        bool mayEnter = false;
        if (self != null)
            foreach (var other in map.Places[x, y])
            {
                if (!other.Active || other == self || other.Through)
                    continue;
                // The ban on overlapping doesn't bind the player.
                if (self != MainData.GamePlayer && (self.IsOverlapForbidden || other.IsOverlapForbidden))
                    return false;
                if (other.EventLayer == self.EventLayer)
                {
                    // Someone of the same layer blocks a tile that the figure isn't on yet. If it
                    // already shares the tile, it may go on whatever the map tile says.
                    if (!self.IsInPosition(x, y))
                        return false;
                    mayEnter = true;
                }
                else if (other.EventLayer == EventLayer.BelowCharacters)
                {
                    var tile = map.UpperLayerPassages[other.TileId];
                    if (tile.HasFlag(Passable.Above))
                        continue;
                    if ((tile & DirToMask(direction)) == 0)
                        return false;
                    mayEnter = true;
                }
            }
        return mayEnter || IsPassableTile(DirToMask(direction), x + y * map.Width);
    }

    internal bool IsLandable(int x, int y, GameCharacter? self)
    {
        if (!map.IsValid(x, y))
            return false;
        if (self != null)
            foreach (var other in map.Places[x, y])
            {
                if (other == self || other.Through)
                    continue;
                if (other.EventLayer == EventLayer.SameAsCharacters)
                    return false;
                // The first such event decides alone; neither later events nor the map tile are
                // asked.
                if (other.EventLayer == EventLayer.BelowCharacters && other.TileId >= 0)
                    return (map.UpperLayerPassages[other.TileId] & Chipset.OPEN) != 0;
            }
        return IsPassableTile(Chipset.OPEN, x + y * map.Width);
    }

    private static bool IsPlayerInTheWay(int x, int y, GameCharacter self)
    {
        var player = MainData.GamePlayer;
        if (self == player || self.EventLayer != EventLayer.SameAsCharacters || player.Through || !player.IsInPosition(x, y))
            return false;
        // The player may be about to leave, so it is updated before its position is tested again.
        player.Update();
        return player.IsInPosition(x, y);
    }

    private CollisionResult TestCollisionDuringMove(int x, int y, int newX, int newY, Direction direction, GameCharacter self, GameEvent other)
    {
        // Positions are compared anew because an update during MakeWay's loop may have moved the
        // event since the tiles were read.
        if ((other.X != x && other.X != newX) || (other.Y != y && other.Y != newY) || !other.Active || other == self || other.Through)
            return CollisionResult.NoCollision;
        bool isOnTarget = other.X == newX && other.Y == newY;
        if (isOnTarget && ((self != MainData.GamePlayer && (self.IsOverlapForbidden || other.IsOverlapForbidden)) || other.EventLayer == self.EventLayer))
            return CollisionResult.Collision;
        if (other.EventLayer != EventLayer.BelowCharacters)
            return CollisionResult.NoCollision;

        // It is part of the ground: a plank, a carpet.
        var tile = map.UpperLayerPassages[other.TileId];
        if (tile.HasFlag(Passable.Above))
            return CollisionResult.NoCollision;
        if (other.X == x && other.Y == y && (tile & DirToMask(direction)) != 0)
            return CollisionResult.CanStepOffCurrentTile;
        // An event underfoot that reaches this point refuses the side the figure leaves by. One on
        // the target must be open on the side facing the figure: the left one for a step right.
        return !isOnTarget ? CollisionResult.Collision
            : (tile & DirToMask(direction.Reversed())) != 0 ? CollisionResult.CanStepOntoNewTile
            : CollisionResult.Collision;
    }
}
