namespace Quillmere;

/// <summary>What a step would make of the player: whether it can be taken, and what she would then stand in.</summary>
/// <param name="BlockedByMovableEvent">Someone is in the way who may well walk on.</param>
internal readonly record struct Footing(bool Allowed, bool Swims = false, bool Wades = false, bool WadesInBlood = false, bool BlockedByMovableEvent = false);

/// <summary>
/// Where the player may set her foot. Tiles have two layers: bridges and floors of the upper one lie over water and walls of
/// the lower. Things that lie on the ground count as part of it.
/// </summary>
internal sealed class FootingTest(GameMap map, bool canSwim, bool canWade)
{
    private const Passable ANY_SIDE_OR_ABOVE = Chipset.OPEN | Passable.Above;

    /// <param name="swims">She is in deep water now.</param>
    internal Footing Test(GamePlayer player, int x, int y, Direction direction, bool through, bool swims)
    {
        var (dx, dy) = direction.Step();
        int targetX = x + dx, targetY = y + dy;
        if (!map.IsValid(targetX, targetY))
            return new Footing(player.CanMoveOutsideMapBounds, swims);
        if (through)
            return new Footing(true, swims, player.IsWading, player.IsWadingInBlood);
        if (IsOccupied(targetX, targetY, out bool byMovableEvent))
            return new Footing(false, swims, BlockedByMovableEvent: byMovableEvent);

        var here = GetTilePassability(x, y);
        var sidesOut = SidesOf(dx, dy);
        if ((here.Upper & sidesOut) != sidesOut)
            return new Footing(false, swims);
        bool canLeave = (here.Terrain == GameMap.TERRAIN_TAG_WATER && canSwim) || here.IsShallow || (here.Lower & sidesOut) == sidesOut;
        if (!canLeave && !here.HasFloor)
            return new Footing(false, swims);

        var there = GetTilePassability(targetX, targetY);
        // A slanting step slips past the corner.
        var sideIn = direction.IsDiagonal() ? Passable.None : SidesOf(-dx, -dy);
        if ((there.Upper & sideIn) != sideIn)
            return new Footing(false, swims);
        bool isClosed = !there.IsShallow && (there.Lower & sideIn) != sideIn;
        return Enter(targetX + dx, targetY + dy, there, isClosed, canLeave, swims);
    }

    /// <summary>Whether one could stand there at all, if one got there somehow.</summary>
    internal bool IsTilePassable(int x, int y, out int terrain)
    {
        var ground = GetTilePassability(x, y);
        terrain = ground.Terrain;
        return (ground.Upper & ANY_SIDE_OR_ABOVE) != 0
            && ((ground.Lower & Chipset.OPEN) != 0 || ground.IsShallow || ground.Terrain == GameMap.TERRAIN_TAG_WATER);
    }

    /// <param name="x">The tile behind the target: whoever dives comes up there.</param>
    private Footing Enter(int x, int y, Ground there, bool isClosed, bool canLeave, bool swims)
    {
        bool isWater = there.Terrain == GameMap.TERRAIN_TAG_WATER && (swims || !there.HasFloor);
        bool changes = canSwim && isWater != swims;
        // Nobody dives from a plank.
        if (changes && !canLeave)
            return new Footing(false, swims);
        if (isClosed && !(isWater && canSwim) && (!there.HasFloor || changes))
            return new Footing(false, swims);
        if (changes)
            return swims ? new Footing(true) : Dive(x, y);
        if (there.IsShallow && !canWade)
            return new Footing(false, swims);
        return new Footing(true, swims,
            Wades: there is { Terrain: GameMap.TERRAIN_TAG_SHALLOW_WATER, HasFloor: false },
            WadesInBlood: there is { Terrain: GameMap.TERRAIN_TAG_BLOOD, HasFloor: false });
    }

    // Too narrow or too near the bank: the water is only waded through.
    private Footing Dive(int x, int y)
    {
        if (!IsDeepAround(x, y))
            return new Footing(canWade, Wades: true);
        foreach (var ev in map.Events)
            if (ev is { Active: true, EventLayer: EventLayer.SameAsCharacters } && ev.X == x && ev.Y == y)
                return new Footing(false);
        return new Footing(true, Swims: true);
    }

    private bool IsDeepAround(int x, int y)
    {
        for (int dx = -1; dx <= 1; dx += 2)
            for (int dy = -1; dy <= 1; dy += 2)
                if (IsDeep(x, y) && IsDeep(x + dx, y) && IsDeep(x, y + dy) && IsDeep(x + dx, y + dy))
                    return true;
        return false;
    }

    private bool IsDeep(int x, int y) => map.GetTerrainTag(x, y) == GameMap.TERRAIN_TAG_WATER;

    // Whoever is about to walk on gets the chance.
    private bool IsOccupied(int x, int y, out bool byMovableEvent)
    {
        byMovableEvent = false;
        foreach (var ev in map.Events)
        {
            if (ev is not { Active: true, EventLayer: EventLayer.SameAsCharacters, Visible: true, Through: false } || ev.X != x || ev.Y != y)
                continue;
            ev.UpdateParallel(false);
            if (ev.X != x || ev.Y != y)
                continue;
            byMovableEvent = ev.SpriteName.Length > 0 && ev.MoveType != MoveType.Stationary;
            return true;
        }
        return false;
    }

    private static Passable SidesOf(int dx, int dy) =>
        (dx > 0 ? Passable.Right : dx < 0 ? Passable.Left : 0) | (dy > 0 ? Passable.Down : dy < 0 ? Passable.Up : 0);

    private Ground GetTilePassability(int x, int y)
    {
        if (!map.IsValid(x, y))
            return default;
        int index = x + y * map.Width, lowerId = map.Map!.LowerLayerTiles[index], upperId = map.Map.UpperLayerTiles[index];
        var upper = map.UpperLayerPassages[upperId - GameMap.BLOCK_F];
        bool hasFloor = upperId > GameMap.BLOCK_F && !upper.HasFlag(Passable.Above);
        foreach (var ev in map.Events)
        {
            if (!ev.Active || ev.EventLayer == EventLayer.AboveCharacters || ev.TileId <= 0 || ev.X != x || ev.Y != y)
                continue;
            var tile = map.UpperLayerPassages[ev.TileId];
            if (!tile.HasFlag(Passable.Above))
                (upper, hasFloor) = (tile, true);
        }
        return new Ground(GetLowerTilePassability(lowerId), map.GetTerrainTag(x, y), upper, hasFloor);
    }

    private Passable GetLowerTilePassability(int lowerTileId)
    {
        var sides = map.LowerLayerPassages[GameMap.ChipsetIndex(lowerTileId)];
        return sides.HasFlag(Passable.Wall) && GameMap.IsWallTop(lowerTileId) ? Chipset.OPEN : sides;
    }

    /// <param name="HasFloor">Something of the upper layer to walk on.</param>
    private readonly record struct Ground(Passable Lower, int Terrain, Passable Upper, bool HasFloor)
    {
        internal bool IsShallow => Terrain is GameMap.TERRAIN_TAG_SHALLOW_WATER or GameMap.TERRAIN_TAG_BLOOD;
    }
}
