using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Interface;

/// <summary>Window frames: four corners with borders between them that are stretched, and joints where windows meet.</summary>
internal static class Frames
{
    private const int SIZE = 36, FAR = SIZE - 1, BORDER = 2;

    /// <summary>Where the leaf beside a ring has its pixels; the other leaf of a corner is the same one turned over.</summary>
    private static readonly (int X, int Y)[] _leaf = [(9, 0), (10, 0), (11, 0), (9, 1), (10, 1), (11, 1), (9, 2), (10, 2), (9, 3)];

    private static readonly (int Right, int Down)[] _corners = [(0, 0), (1, 0), (0, 1), (1, 1)];

    /// <summary>Corners with a stone in a ring, and the borders of every window.</summary>
    public static Canvas Ornate()
    {
        var shape = Border();
        foreach (var (right, down) in _corners)
        {
            void Set(int x, int y, Ink ink) => shape[right == 1 ? FAR - x : x, down == 1 ? FAR - y : y] = ink;
            for (int y = 0; y < Metal.Ring.Height; y++)
                for (int x = 0; x < Metal.Ring.Width; x++)
                    Set(x, y, Metal.Ring[x, y]);
            foreach (var (x, y) in _leaf)
            {
                Set(x, y, "gold4");
                Set(y, x, "gold4");
            }
        }
        var frame = Relief.Cast(shape, Material.Gold);
        foreach (var (right, down) in _corners)
            frame.Draw(Metal.Stone, 1 + right * (SIZE - Metal.Ring.Width), 1 + down * (SIZE - Metal.Ring.Width));
        return frame;
    }

    /// <summary>Plain corners, for small boxes and messages: one nail at each.</summary>
    public static Canvas Plain()
    {
        var shape = Border();
        foreach (var (right, down) in _corners)
            shape[right == 1 ? FAR - BORDER : BORDER, down == 1 ? FAR - BORDER : BORDER] = "gold4";
        return Relief.Cast(shape, Material.Gold);
    }

    private static Canvas Border()
    {
        var shape = new Canvas(SIZE, SIZE);
        for (int i = 0; i < BORDER; i++)
            shape.Frame(i, i, SIZE - 2 * i, SIZE - 2 * i, "gold4");
        foreach (var (right, down) in _corners)
            shape[right * FAR, down * FAR] = Ink.None;
        return shape;
    }

    /// <summary>
    /// Lies over the place where two frames share a border, so that they share one ring, too.
    /// Lying pieces are 24 x 12, standing ones 12 x 24; the last ones belong to the bottom and the right.
    /// </summary>
    public static Canvas Joint(bool standing, bool last)
    {
        const int LONG = 24, DEEP = 12, MIDDLE = 8;
        var joint = standing ? new Canvas(DEEP, LONG) : new Canvas(LONG, DEEP);
        for (int along = 0; along < LONG; along++)
            for (int deep = 0; deep < DEEP; deep++)
                if (deep < BORDER)
                    Set(along, deep, deep == 0 == !last ? "gold5" : "gold2");
                else if (along is LONG / 2 - 1 or LONG / 2)
                    Set(along, deep, along < LONG / 2 ? "gold5" : "gold2");
        int edge = last ? DEEP - Metal.Ring.Width : 0, left = standing ? edge : MIDDLE, top = standing ? MIDDLE : edge;
        joint.Rect(left, top, Metal.Ring.Width, Metal.Ring.Height, Ink.None);
        return joint.Draw(Relief.Cast(Metal.Ring, Material.Gold), left, top).Draw(Metal.Stone, left + 1, top + 1);

        void Set(int along, int deep, Ink ink)
        {
            deep = last ? DEEP - 1 - deep : deep;
            joint[standing ? deep : along, standing ? along : deep] = ink;
        }
    }
}
