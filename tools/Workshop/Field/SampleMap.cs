/*
 * Composes a picture of a map from a TileSet. Fill, Lay and Put write tile ids into a lower and an
 * upper grid, and later calls overwrite earlier ones, so the base comes first and the things last.
 * Draw turns the ids into pixels by cutting quarters out of the sheet.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Field;

/// <summary>A small map that is drawn from the finished sheet alone, by the ids that the game would have. For judging a sheet.</summary>
internal sealed class SampleMap(TileSet tiles, int width, int height)
{
    private const int TILE = ChipsetLayout.TILE, QUARTER = ChipsetLayout.QUARTER;

    private readonly int[,] _lower = new int[width, height], _upper = new int[width, height];

    public SampleMap Fill(params string[] things)
    {
        // A hash of the cell picks the thing, so the same list gives the same map. An empty list
        // throws at the first cell.
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                _lower[x, y] = tiles[things[(int)(Noise.Hash(x, y, 9) * things.Length)]].Lower[0, 0];
        return this;
    }

    /// <summary>Lays a ground wherever it is wanted; the pieces follow from the neighbours.</summary>
    public SampleMap Lay(string ground, Func<int, int, bool> at)
    {
        var first = tiles.Ground(ground);
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                if (at(x, y))
                {
                    var rim = Rim.None;
                    // The neighbours may lie outside the map, from -1 up to width or height, and
                    // at must answer there too: true lets the ground run off the edge, false gives
                    // it a rim.
                    foreach (var (side, dx, dy) in new[] { (Rim.North, 0, -1), (Rim.East, 1, 0), (Rim.South, 0, 1), (Rim.West, -1, 0), (Rim.NorthWest, -1, -1), (Rim.NorthEast, 1, -1), (Rim.SouthEast, 1, 1), (Rim.SouthWest, -1, 1) })
                        if (!at(x + dx, y + dy))
                            rim |= side;
                    var piece = AutoTile.PieceFor(rim);
                    _lower[x, y] = first + (piece == 0 && first >= ChipsetLayout.GROUND && Noise.Hash(x, y, 3) < 0.25 ? AutoTile.FIRST_VARIANT + x % 2 : piece);
                }
        return this;
    }

    /// <param name="only">Just one column of it.</param>
    public SampleMap Put(string name, int left, int top, int? only = null)
    {
        // With only = 1 just column 1 is laid, still at left + 1. Cells beyond the map are
        // skipped, and an id of 0 leaves what was there.
        var thing = tiles[name];
        for (var y = 0; y < thing.Height; y++)
            for (var x = 0; x < thing.Width; x++)
                if ((only ?? x) == x && left + x >= 0 && top + y >= 0 && left + x < width && top + y < height)
                {
                    if (thing.Lower[x, y] != 0)
                        _lower[left + x, top + y] = thing.Lower[x, y];
                    if (thing.Upper[x, y] != 0)
                        _upper[left + x, top + y] = thing.Upper[x, y];
                }
        return this;
    }

    public Canvas Draw(int frame = 0)
    {
        var picture = new Canvas(width * TILE, height * TILE);
        Span<(int X, int Y)> quarters = stackalloc (int, int)[4];
        foreach (var layer in new[] { _lower, _upper })
            for (var y = 0; y < height; y++)
                for (var x = 0; x < width; x++)
                {
                    // In the upper layer 0 means empty; in the lower one it is drawn like any
                    // other id.
                    if (layer == _upper && layer[x, y] == 0)
                        continue;
                    ChipsetLayout.Quarters(layer[x, y], frame, quarters);
                    // The quarters go row by row: 0 and 1 on top, 2 and 3 below.
                    for (var i = 0; i < quarters.Length; i++)
                        picture.Draw(tiles.Picture.Cut(quarters[i].X, quarters[i].Y, QUARTER, QUARTER), x * TILE + i % 2 * QUARTER, y * TILE + i / 2 * QUARTER);
                }
        return picture;
    }
}
