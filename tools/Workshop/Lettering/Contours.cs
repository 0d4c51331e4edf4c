namespace Quillmere.Workshop.Lettering;

/// Walks round the filled cells of a letter. Outlines run clockwise and holes anticlockwise
/// (seen with y upwards), which is what a TrueType rasteriser expects.
public static class Contours
{
    public static List<List<(int X, int Y)>> Trace(Glyph glyph)
    {
        // Every edge starts at a corner and keeps the filled cell on its right hand.
        var edges = new Dictionary<(int X, int Y), List<(int X, int Y)>>();
        void Edge(int x0, int y0, int x1, int y1)
        {
            if (!edges.TryGetValue((x0, y0), out var ends))
                edges[(x0, y0)] = ends = [];
            ends.Add((x1, y1));
        }
        foreach (var (x, row) in glyph.Filled())
        {
            int y = -row; // the cell lies between y - 1 and y
            if (!glyph[x, row - 1]) Edge(x, y, x + 1, y);
            if (!glyph[x + 1, row]) Edge(x + 1, y, x + 1, y - 1);
            if (!glyph[x, row + 1]) Edge(x + 1, y - 1, x, y - 1);
            if (!glyph[x - 1, row]) Edge(x, y - 1, x, y);
        }

        var contours = new List<List<(int X, int Y)>>();
        while (edges.Count > 0)
        {
            var start = edges.Keys.Min();
            var contour = new List<(int X, int Y)>();
            (int X, int Y) at = start, came = (0, 0);
            do
            {
                var next = TakeNext(edges, at, came);
                var step = (next.X - at.X, next.Y - at.Y);
                if (step != came)
                    contour.Add(at);
                came = step;
                at = next;
            }
            while (at != start);
            contours.Add(contour);
        }
        return contours;
    }

    /// Where two cells touch at a corner only, the right turn keeps to the same cell.
    private static (int X, int Y) TakeNext(Dictionary<(int X, int Y), List<(int X, int Y)>> edges, (int X, int Y) at, (int X, int Y) came)
    {
        var ends = edges[at];
        var right = (X: at.X + came.Y, Y: at.Y - came.X);
        var next = ends.Count > 1 && ends.Contains(right) ? right : ends[0];
        ends.Remove(next);
        if (ends.Count == 0)
            edges.Remove(at);
        return next;
    }
}
