namespace Quillmere.Workshop.Kit;

/// <summary>Chance that belongs to a place instead of a turn. All values lie between 0 and 1.</summary>
public static class Noise
{
    /// <summary>A fixed value for a pixel, a tile, a leaf.</summary>
    public static double Hash(int x, int y, int seed = 0)
    {
        uint hash = (uint)(x * 374761393 + y * 668265263 + seed * 974634777);
        hash = (hash ^ (hash >> 13)) * 1274126177u;
        hash ^= hash >> 16;
        hash *= 2246822519u;
        hash ^= hash >> 13;
        return (hash >> 8) / 16777216.0;
    }

    /// <summary>Soft hills, one wide. With a period they repeat, so that tiles meet without a seam.</summary>
    public static double At(double x, double y, int seed = 0, int period = 0)
    {
        int column = (int)Math.Floor(x), row = (int)Math.Floor(y);
        double u = Ease(x - column), v = Ease(y - row);
        double Corner(int dx, int dy) => Hash(Wrap(column + dx), Wrap(row + dy), seed);
        int Wrap(int value) => period == 0 ? value : (value % period + period) % period;
        double top = Corner(0, 0) + (Corner(1, 0) - Corner(0, 0)) * u, bottom = Corner(0, 1) + (Corner(1, 1) - Corner(0, 1)) * u;
        return top + (bottom - top) * v;
    }

    /// <summary>Hills with smaller hills on them.</summary>
    public static double Rough(double x, double y, int seed = 0) =>
        (At(x, y, seed) * 4 + At(x * 2.1, y * 2.1, seed + 7) * 2 + At(x * 4.3, y * 4.3, seed + 13)) / 7;

    private static double Ease(double t) => t * t * (3 - 2 * t);
}
