using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What the land is made of. A ground paints itself wherever it is laid, with its own edge to what lies below.</summary>
internal abstract class Ground
{
    /// <summary>How many pixels its edge wanders.</summary>
    public virtual float Rough => 2.4f;

    /// <summary>The same ground in other inks: a meadow by night, a wood in red.</summary>
    public InkTable? Dye { get; init; }

    /// <summary>What walking on it means; none leaves it as it was.</summary>
    public virtual Terrain? Terrain => null;

    /// <summary>Water has three pictures, everything else one.</summary>
    public virtual bool Flows => false;

    /// <summary>What becomes of lamplight on it.</summary>
    public virtual Gleam Gleam => Flows ? Gleam.Water : Gleam.Ground;

    /// <summary>Tells how one walks where it lies.</summary>
    public virtual void Settle(Ways ways, Field inside)
    {
        if (Terrain is { } terrain)
            for (var y = 0; y < ways.Height; y++)
                for (var x = 0; x < ways.Width; x++)
                    if (Covers(inside.Has, x, y))
                        ways[x, y] = terrain;
    }

    /// <summary>Where the wall or rock that is seen at a place meets the floor; none where it lies flat.</summary>
    public virtual int? FootOf(Field inside, int x, int y) => null;

    /// <summary>Rooms say which of their pixels are the tops of walls; a map that has such is lit as a room.</summary>
    public virtual Func<int, int, bool>? WallTops(Field inside) => null;

    public abstract void Paint(Canvas land, Field inside, int frame, int seed);

    /// <summary>Whether so much of a tile is covered. Its upper rows count less: feet are what gets wet.</summary>
    protected static bool Covers(Func<int, int, bool> has, int column, int row, double most = 0.5)
    {
        const int TILE = Landscape.TILE;
        int covered = 0, all = 0;
        for (var y = 4; y < TILE; y += 2)
            for (var x = 2; x < TILE; x += 2, all++)
                covered += has(column * TILE + x, row * TILE + y) ? 1 : 0;
        return covered > all * most;
    }

    /// <summary>Lays a small drawing where there is nothing yet but one plain ink.</summary>
    protected static bool Mark(Canvas land, Canvas mark, int x, int y, Ink on, bool flip = false)
    {
        for (var j = -1; j <= mark.Height; j++)
            for (var i = -1; i <= mark.Width; i++)
                if (land[x + i, y + j] != on)
                    return false;
        land.Draw(mark, x, y, flip);
        return true;
    }
}
