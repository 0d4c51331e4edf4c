using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Field;

/// <summary>How far a place lies inside a ground; negative is outside.</summary>
internal delegate double Depth(double x, double y);

/// <summary>
/// Grounds that meet in organic edges. The edge runs a few pixels inside the tile; its noise repeats every 16 pixels and
/// is the same for all pieces, so that any quarter fits any other.
/// </summary>
internal static class Grounds
{
    private const int TILE = ChipsetLayout.TILE;
    private const double INSET = 3.2, ROUND = 4.6;

    /// <summary>Noise between -1 and 1.</summary>
    public static double Wave(double x, double y, int period, int seed) => 2 * Noise.At(x, y, seed, period) - 1;

    public static Depth Inside(Rim rim, double rough) => (x, y) =>
    {
        if (rim == Rim.None)
            return 9;
        return Plain(rim, x + 0.5, y + 0.5) + Wave((x + 0.5) / 4, (y + 0.5) / 4, 4, 7) * rough;
    };

    /// <summary>Draws the 3 x 4 tiles of a ground over another one.</summary>
    /// <param name="piece">Draws one tile: how deep inside it is, and a number that makes tiles differ.</param>
    public static Canvas Block(Canvas below, double rough, Func<Depth, int, Canvas> piece)
    {
        var block = new Canvas(3 * TILE, 4 * TILE);
        void Put(int column, int row, Rim rim, int variant) =>
            block.Draw(below, column * TILE, row * TILE).Draw(piece(Inside(rim, rough), variant), column * TILE, row * TILE);
        Put(0, 0, Rim.None, 1);
        Put(1, 0, Rim.None, 2);
        Put(2, 0, Rim.NorthWest | Rim.NorthEast | Rim.SouthWest | Rim.SouthEast, 0);
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
                Put(column, row + 1, (column == 0 ? Rim.West : column == 2 ? Rim.East : 0) | (row == 0 ? Rim.North : row == 2 ? Rim.South : 0), 0);
        return block;
    }

    /// <summary>The block of a water: a column for each frame.</summary>
    public static Canvas Water(Canvas below, double rough, Func<Depth, int, Canvas> frame)
    {
        Rim[] rims = [Rim.North | Rim.East | Rim.South | Rim.West, Rim.East | Rim.West, Rim.North | Rim.South, Rim.NorthWest | Rim.NorthEast | Rim.SouthWest | Rim.SouthEast];
        var block = new Canvas(3 * TILE, 4 * TILE);
        for (var row = 0; row < rims.Length; row++)
            for (var column = 0; column < 3; column++)
                block.Draw(below, column * TILE, row * TILE).Draw(frame(Inside(rims[row], rough), column), column * TILE, row * TILE);
        return block;
    }

    private static double Plain(Rim rim, double x, double y)
    {
        double west = (rim & Rim.West) != 0 ? x - INSET : 99, north = (rim & Rim.North) != 0 ? y - INSET : 99,
            east = (rim & Rim.East) != 0 ? TILE - x - INSET : 99, south = (rim & Rim.South) != 0 ? TILE - y - INSET : 99;
        double side = Math.Min(west, east), lid = Math.Min(north, south);
        var depth = side < ROUND && lid < ROUND ? ROUND - Math.Sqrt(Math.Pow(ROUND - side, 2) + Math.Pow(ROUND - lid, 2)) : Math.Min(side, lid);
        if ((rim & Rim.NorthWest) != 0)
            depth = Math.Min(depth, Corner(x, y));
        if ((rim & Rim.NorthEast) != 0)
            depth = Math.Min(depth, Corner(TILE - x, y));
        if ((rim & Rim.SouthWest) != 0)
            depth = Math.Min(depth, Corner(x, TILE - y));
        if ((rim & Rim.SouthEast) != 0)
            depth = Math.Min(depth, Corner(TILE - x, TILE - y));
        return depth;
    }

    /// <summary>The other ground looks round a corner.</summary>
    private static double Corner(double x, double y) => x < 0 && y < 0 ? -INSET : Math.Sqrt(Math.Pow(Math.Max(0, x), 2) + Math.Pow(Math.Max(0, y), 2)) - INSET;
}
